/*
 * Sets up the wide evening view of the cages and renders it as one ground with separate parts for
 * whatever changes. Build puts the fixed things into the set and gives each changing one a name,
 * and the paintings at the top ask for those same names. The wall has four states, shut, open,
 * staring and left, and the goat's box three; the empty boxes themselves belong to the ground.
 * Light paints the sky and places the lamps. Several props are public sculptures, so other views
 * can use them too.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Five o'clock. A low sun stands behind forty boxes, and everybody in them has a golden rim.</summary>
internal sealed class CagesRoom() : WideSet(centimetre: 2, above: 8, far: 1000)
{
    /// <summary>
    /// Height of the ground. Smaller y is higher, so things standing on it subtract from this.
    /// </summary>
    private const float Soil = 110;

    /// <summary>Where the wall of boxes stands, and where the goat.</summary>
    private static readonly Vector3 Wall = new(10, Soil - 2, -96), Goat = new(-58, Soil, 60);

    /// <summary>Of the boxes, beside those that are seen from near.</summary>
    private const float WallSize = 1.1f;

    /// <summary>It looks past the viewer, towards the sun.</summary>
    private const float WallTurn = 5;

    /// <summary>
    /// A point in the picture, used only for the painted disc and its glow. The lamp that gives the
    /// golden rims has its own place in Light, so move both together.
    /// </summary>
    private static readonly SKPoint Sun = new(1610, 236);

    /// <summary>
    /// Stands above the paintings because they call it while the type is initialised. Build reads
    /// sculptures that are set further down, such as OrderPost, so it must not run before those are
    /// filled.
    /// </summary>
    private static readonly CagesRoom View = new();
    public static Painting Ground { get; } = View.Background("cages");
    public static Painting Shut { get; } = View.Part("forty-behind-bars");
    public static Painting Open { get; } = View.Part("forty-open-doors");
    public static Painting Staring { get; } = View.Part("forty-look-at-the-goat");
    public static Painting Left { get; } = View.Part("forty-empty-boxes");
    public static Painting GoatInHerBox { get; } = View.Part("goat-in-her-box");
    public static Painting GoatFree { get; } = View.Part("goat-free");
    public static Painting GoatsEmptyBox { get; } = View.Part("goats-empty-box");
    public static Painting CarrotsInFront { get; } = View.Detail("carrots-before-the-cages");
    public static Painting CrateOfThings { get; } = View.Part("crate-without-fur");
    public static Painting LastCrate { get; } = View.Part("last-crate");

    protected override Finish Finish { get; } = new(new SKColor(84, 40, 108), Contrast: 0.18f, Bloom: 0.56f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(176, 154, 190), new(164, 132, 168));
        // Far to the right, high, and behind the wall at z = -96, so it catches edges from the
        // back.
        s.Lamp(7430, -3400, -1200, new(255, 196, 112), 1.5f, reach: 28000, size: 400);
        s.Lamp(1760, 330, 620, new(255, 194, 130), 1.6f, reach: 1300, size: 60);         // from the right into the boxes, with shadows
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 640), new(156, 138, 178), new(226, 172, 164), new(252, 212, 140));
            Lit(p, Whole, 0.8f);
            p.Clouds(new SKRect(0, 60, 1920, 240), 6, new(255, 214, 180, 110), 520, p.Dice(Whole));
            Ridge(p, new(214, 142, 140), new(222, 158, 136), 640, (0, 400), (300, 350), (620, 440), (900, 420), (1300, 400), (1600, 460), (1920, 380));
            // The glow is laid down first and the bright disc over it.
            p.Later(q =>
            {
                q.Glow(Sun.X, Sun.Y, 460, new(255, 206, 124), 0.6f);
                using var sun = Paths.Circle(Sun.X, Sun.Y, 54);
                q.Fill(sun, new(255, 246, 214));
            });
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Shape(c =>
        {
            // Three slabs from front to back, wider with distance. Each begins 20 before the last
            // one ends, so no gap shows: the first ends at -80, the second starts at -60. They are
            // 60 thick and centred 30 below Soil, which puts their tops exactly on it.
            foreach (var (from, to, wide) in new[] { (480f, -80f, 1060f), (-60, -620, 1560), (-600, -1500, 2500) })
                c.Block(new(new(226, 182, 122), Grain.Stone, 1.5f, 0.6f), new(0, Soil + 30, (from + to) / 2), new(wide, 60, from - to), 0.05f, from > 400 ? 0 : 0.01f);
        });
        set.Shape(Tracks);
        set.Shape(Strewn);
        foreach (var (x, z, size) in new[] { (-620f, -420f, 2.2f), (560, -460, 2.4f), (-120, -560, 1.8f) })
            set.Put(CampFurniture.Straw, x, Soil, z, scale: size);
        // It rolled all the way.
        set.Put(Machines.ParkedTruck, -420, Soil, -170, 150, -4, scale: 2.7f);
        set.Put(CampFurniture.Straw, -330, Soil, -96, scale: 1.25f);
        // Guests, doors and bar below repeat this place, turn and scale. If one of them differs,
        // they no longer fit their boxes.
        set.Put(CageWall.Boxes(hasNumbers: false), Wall.X, Wall.Y, Wall.Z, WallTurn, scale: WallSize);
        set.Put(OrderPost, -290, Soil, -20, 8);
        set.Put(NailBarrel, -226, Soil, 96);
        set.Put(Block, -320, Soil, 120, 16);
        set.Put(Trousers, 362, Soil, -110, -6);
        set.Put(CampFurniture.Kettle, 346, Soil - 2, 70, 20, scale: 1.1f);
        set.Put(Finds.RubberDuck, 339, Soil - 21, 75, 30, scale: 0.75f);
        // A Named thing is fetched with Detail, while those set Apart are fetched with Part.
        set.Named("carrots-before-the-cages", Carrots, -168, Soil, 236);
        set.Apart("crate-without-fur", NoFurCrate, 166, Soil, 196, -10);
        // Shut and open both pass null for the goat, so the guests hold the same poses and only
        // doors and bar change between the pictures.
        set.Apart("forty-behind-bars", new(c =>
        {
            CageWall.Guests(c, null);
            CageWall.Doors(c, areOpen: false);
            CageWall.LongBar(c);
        }), Wall.X, Wall.Y, Wall.Z, WallTurn, scale: WallSize);
        set.Apart("forty-open-doors", new(c =>
        {
            CageWall.Guests(c, null);
            CageWall.Doors(c, areOpen: true);
        }), Wall.X, Wall.Y, Wall.Z, WallTurn, scale: WallSize);
        set.Apart("forty-look-at-the-goat", new(c =>
        {
            // Guests reckons in the wall's own measure, so the goat's place is taken relative to
            // the wall and divided by its scale: about (-61.8, 1.8, 141.8).
            CageWall.Guests(c, (Goat - Wall) / WallSize);
            CageWall.Doors(c, areOpen: true);
        }), Wall.X, Wall.Y, Wall.Z, WallTurn, scale: WallSize);
        set.Apart("forty-empty-boxes", new(c =>
        {
            CageWall.WhatStays(c);
            CageWall.Doors(c, areOpen: true);
        }), Wall.X, Wall.Y, Wall.Z, WallTurn, scale: WallSize);
        // One builder makes all three states at the same place, so that the box doesn't jump when
        // the pictures change.
        set.Apart("goat-in-her-box", new(c => GoatsBox(c, isOpen: false, isThere: true)), Goat.X, Goat.Y, Goat.Z);
        set.Apart("goat-free", new(c => GoatsBox(c, isOpen: true, isThere: true)), Goat.X, Goat.Y, Goat.Z);
        set.Apart("goats-empty-box", new(c => GoatsBox(c, isOpen: true, isThere: false)), Goat.X, Goat.Y, Goat.Z);
        set.Apart("last-crate", Crate41, 60, Soil, 90, 14);
    }

    /// <summary>The truck came from where the viewer stands, and didn't come straight.</summary>
    private static void Tracks(Clay c)
    {
        // The tracks are thick round strands sunk almost wholly into the ground: with radius 60
        // and the centre 59.4 below Soil, only 0.6 shows.
        const float round = 60;
        var pressed = new Material(new(208, 158, 108), Grain.Stone, 1.5f, 0.6f) { IsMatt = true };
        // The second track lies 74 to the side, and the factors 1.1 and 1.2 spread the pair to
        // 88.8 towards the viewer.
        foreach (var aside in new[] { 0f, 74 })
            c.Bend(pressed, round, round, 0, new(-400 + aside, Soil + round - 0.6f, -100), new(-300 + aside, Soil + round - 0.6f, 20), new(-130 + aside, Soil + round - 0.6f, 170),
                new(-40 + aside * 1.1f, Soil + round - 0.6f, 320), new(-20 + aside * 1.2f, Soil + round - 0.6f, 500));
    }

    private static void Strewn(Clay c)
    {
        for (var i = 0; i < 44; i++)
        {
            // The fractions of two unrelated steps scatter the straws without chance, so each
            // rendering gets the same ones. Straw 1 lies at about x = 178, z = 151.
            var (x, z) = (i * 0.7549f % 1 * 700 - 350, i * 0.5698f % 1 * 370 - 60);
            c.Rod(CampFurniture.Hay.Lit(i % 4 * 0.07f - 0.08f), 1, 0.8f, 0, new(x, Soil - 1, z), new(x + i * 37 % 30 - 15, Soil - 1.6f, z + i * 23 % 22 - 11));
        }
    }

    /// <summary>She is the only one with a box of her own size.</summary>
    private static void GoatsBox(Clay c, bool isOpen, bool isThere)
    {
        var wood = Material.Oak.Lit(0.2f);
        c.Block(wood.Lit(-0.1f), new(0, -2, 0), new(74, 4, 84), 1);
        c.Block(wood, new(0, -122, -4), new(78, 5, 90), 1.2f);
        foreach (var x in new[] { -35f, 35 })
            foreach (var z in new[] { -38f, 38 })
                c.Block(wood.Lit(0.06f), new(x, -62, z), new(6, 120, 6), 1);
        for (var i = 0; i < 6; i++)         // a dark back: she is white
            c.Block(Material.Painted.Of(new SKColor(64, 88, 112).Lit(i % 2 * 0.08f)), new(0, -14 - i * 19, -40), new(72, 18, 3), 0.8f);
        if (isThere)
            c.Put(Animals.GoatWithoutBell);
        // Moves the origin to the left front post until the method ends, so bars and rails swing
        // as one door. What belongs to the box itself must be made before this.
        using var hinge = c.At(-33, 0, 41, isOpen ? -112 : 0);
        for (var i = 0; i < 4; i++)
            c.Rod(Material.Steel, 1.1f, 1.1f, 0, new(3 + i * 20, -4, 0), new(3 + i * 20, -118, 0));
        foreach (var y in new[] { -8f, -114 })
            c.Rod(Material.Steel, 1.6f, 1.6f, 0, new(1, y, 0), new(65, y, 0));
    }

    /// <summary>"Bring me the animals."</summary>
    public static Sculpture OrderPost { get; } = new(c =>
    {
        c.Rod(Material.Oak, 4, 4.4f, 0, new(0, -130, 0), new(0, 2, 0));
        c.Block(Material.Oak.Lit(0.16f), new(0, -104, 4), new(56, 66, 5), 1.4f);
        using (c.At(0, -104, 7.2f, roll: -3))
        {
            c.Block(CampFurniture.Sheet, default, new(42, 54, 0.8f), 0.3f);
            // Five lines of writing, each 3 shorter than the last, from 30 to 18, and every second
            // one shifted left.
            for (var i = 0; i < 5; i++)
                c.Block(Makings.Dark, new(i % 2 * -3, -18 + i * 7.4f, 0.6f), new(30 - i * 3, 1.6f, 0.4f), 0.2f);
        }
        c.Ball(Makings.Glaze(new(96, 200, 140)), new(0, -130, 8.4f), 2.4f);
    });

    public static Sculpture NailBarrel { get; } = new(c =>
    {
        c.Turned(Material.Oak.Lit(0.1f), "M0 0L21 0C26 -14 26 -32 21 -46L0 -46Z", 1);
        // Cuts a hollow instead of adding wood. It reaches to -48, past the rim at -46, so that no
        // skin is left on top; the wall stays 3 thick there.
        c.Turned(Material.Oak.Lit(-0.3f), "M0 -40L18 -40L18.6 -48L0 -48Z", 0.4f, cut: true);
        foreach (var y in new[] { -7f, -38 })
            c.Hoop(Material.Iron.Lit(0.2f), y, 22.8f, 1.5f);
        for (var i = 0; i < 15; i++)          // dark iron with flat heads, and thin
            using (c.At(i * 7 % 26 - 13, -41 - i % 3 * 0.6f, i * 11 % 24 - 12, i * 50, 82 + i * 31 % 12))
            {
                // Shaft, point and head lie along y, and the nod of 82 to 93 degrees above lays
                // the nail nearly flat.
                c.Rod(Material.Iron.Lit(-0.1f), 0.42f, 0.36f, 0, new(0, -4, 0), new(0, 3.4f, 0));
                c.Rod(Material.Iron.Lit(-0.1f), 0.36f, 0.06f, 0, new(0, 3.4f, 0), new(0, 4.8f, 0));
                c.Turned(Material.Iron.Lit(0.06f), "M0 -4.3L1.25 -4.3L1.25 -3.8L0 -3.8Z", 0.08f);
            }
    });

    /// <summary>A bucket that has fallen over, on the way to somebody.</summary>
    private static Sculpture Carrots { get; } = new(c =>
    {
        // The roll of 86 degrees tips the bucket on its side.
        using (c.At(0, -15, 0, 24, 0, 86, 1.5f))
            c.Put(Finds.Bucket);
        foreach (var (x, z, turn) in new[] { (40f, 4f, 20f), (52, 20, -30), (68, -4, 70), (34, 24, 110) })
            using (c.At(x, -3, z, turn))
                c.Put(Set.Lying(Finds.Carrot, turn));
    });

    /// <summary>Where crates are made. It begins with half a one.</summary>
    public static Sculpture Block { get; } = new(c =>
    {
        c.Turned(new(new(150, 102, 68), Grain.Wood, 1, 1), "M0 0L30 0L27 -40L0 -40Z", 1.4f);
        c.Turned(CatcherFinds.Fresh, "M0 -39L26 -39L26 -41L0 -41Z", 0.3f);
        // Year rings with radii 22, 16.6, 11.2 and 5.8, a little above the cut face at -41 so that
        // they show.
        for (var i = 0; i < 4; i++)
            c.Hoop(CatcherFinds.Fresh.Lit(-0.2f), -41.2f, 22 - i * 5.4f, 0.4f);
        using (c.At(30, 0, 10, 30))
        {
            for (var i = 0; i < 3; i++)
                c.Block(Material.Oak.Lit(0.2f), new(0, -7 - i * 12, 0), new(44, 10, 3), 0.8f);
            foreach (var x in new[] { -19f, 19 })
                c.Block(Material.Oak.Lit(0.1f), new(x, -20, -3), new(6, 40, 4), 0.8f);
        }
    });

    /// <summary>On a line. Their belt can be taken.</summary>
    public static Sculpture Trousers { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
            c.Rod(Material.Oak, 3.6f, 4, 0, new(side * 62, -182, 0), new(side * 62, 0, 0));
        // The middle point is 12 lower than the ends, so the line sags under the trousers.
        c.Bend(CatcherFinds.Twine, 1, 1, 0, new(-62, -176, 0), new(0, -164, 0), new(62, -176, 0));
        using (c.At(0, -134, 0, scale: 0.82f))
            c.Put(TrousersView.Jeans);
    });

    /// <summary>What wasn't fur, and what nobody looks for.</summary>
    public static Sculpture NoFurCrate { get; } = new(c =>
    {
        for (var i = 0; i < 4; i++)
            foreach (var z in new[] { -1, 1 })
                c.Block(Material.Oak.Lit(0.16f - i % 2 * 0.06f), new(0, -7 - i * 12, z * 26), new(92, 11, 4), 1);
        foreach (var side in new[] { -1, 1 })
            c.Block(Material.Oak.Lit(0.1f), new(side * 45, -24, 0), new(4, 48, 50), 1);
        // A dark filling below the rim, so nobody sees that the crate is hollow under the things
        // on top.
        c.Block(Makings.Dark, new(0, -30, 0), new(86, 4, 48), 1);
        c.Raise(Makings.Dark, "NO FUR", new(0, -21, 28.2f), 19, 0.8f);
        // The roll is reckoned from the turn, less 14, so the things lie askew in different ways:
        // -4 for the bowler, 26 for the shovel.
        foreach (var (thing, x, z, turn) in new[] { (Finds.Bowler, -24f, 4f, 10f), (Finds.Backpack, 20, 4, 0), (Finds.Trumpet, -2, -8, 30), (Finds.Boot, 36, -8, 20), (Finds.Shovel, 4, 10, 40) })
            using (c.At(x, -38, z, turn, 0, turn - 14, 1.1f))
                c.Put(thing);
    });

    /// <summary>Nobody has written on it yet.</summary>
    public static Sculpture Crate41 { get; } = new(c =>
    {
        // Boards 14 high at steps of 15 leave a gap of 1 between them, and i % 2 makes every
        // second one darker.
        for (var i = 0; i < 5; i++)
            c.Block(Material.Oak.Lit(0.18f - i % 2 * 0.07f), new(0, -8 - i * 15, 0), new(88, 14, 70), 1.2f);
        foreach (var side in new[] { -1, 1 })
            c.Block(Material.Oak.Lit(0.04f), new(side * 38, -38, 36), new(9, 76, 3), 1);
        // The lid is turned and rolled a little, so it lies crooked on the boards, which end at
        // -75.
        using (c.At(0, -78, -8, -8, 0, 9))
            c.Block(Material.Oak.Lit(0.22f), new(6, 0, 0), new(94, 5, 74), 1.2f);
        // A flat dark knot on the front face at z = 35, in the middle of the third board.
        c.Ball(new(new(70, 48, 44), Grain.None), new(16, -38, 35), new Vector3(4.4f, 5, 1));
    });
}
