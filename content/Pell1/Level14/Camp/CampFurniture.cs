/*
 * Models the camp's furniture as sculptures that a set can put where it likes. The recipes work on
 * a Clay with the floor at y = 0 and negative y upwards, and share the materials declared at the
 * top. The larder comes as rock, inside and door, which fit because they use one Arch and are put
 * at the same place; the strongbox has a shut and an open model of the same size. StrawHeap draws
 * into a Clay handed in, so that other recipes can call it with their own measures.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>What stands about in the camp, in true centimetres.</summary>
internal static class CampFurniture
{
    public static readonly Material
        Dust = new(new(222, 178, 132), Grain.Stone, 1.5f, 0.6f), Hay = new(new(232, 190, 100), Grain.Wood, 1, 0.9f), Sheet = new(new(228, 224, 214), Grain.Paper, 1, 0.4f),
        Canvas = new(new(206, 84, 62), Grain.Cloth), Linen = new(new(230, 214, 182), Grain.Cloth);

    public static readonly SKColor Rock = new(184, 108, 88);

    /// <summary>As high as somebody likes to sleep on.</summary>
    public static Sculpture Straw { get; } = new(c => StrawHeap(c, 62, 52, 190));

    /// <summary>Stalks in all directions over a soft heart.</summary>
    public static void StrawHeap(Clay c, float reach, float high, int stalks, float thick = 1.1f)
    {
        c.Ball(Hay.Lit(-0.16f), new(0, 4, 0), new Vector3(reach, high, reach * 0.7f));
        c.Ball(Hay.Lit(-0.1f), new(-reach * 0.34f, 4, reach * 0.2f), new Vector3(reach * 0.7f, high * 0.66f, reach * 0.56f), join: 8);
        // Taken before the first stalk is added, because the stalks are to be rooted in the skin
        // of the heap and not in one another.
        var heart = c.Last;
        for (var i = 0; i < stalks; i++)
        {
            // 2.4 radians are about 137.5 degrees, which spreads successive stalks round the heap.
            // Meanwhile up climbs from 0.06 to nearly 1, so the places wind from the foot of the
            // heap to its top.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var up = 0.06f + i * 0.94f / stalks;
            var at = c.Skin(new(sin * reach * 0.16f, -2, cos * reach * 0.1f), new(sin * (1.1f - up), -up, cos * (1 - up) + 0.12f), heart);
            var (along, rise) = MathF.SinCos(i * 1.7f);
            // Half a stalk, since it is drawn both ways from its middle: with high = 52 it is 10.4
            // to 16.6. out_ lifts the middle off the skin, so that the stalk bows outwards.
            var (length, out_) = (high * (0.2f + i % 5 * 0.03f), new Vector3(sin, -0.6f, cos) * thick * 1.4f);
            c.Bend(Hay.Lit(i % 4 * 0.08f - 0.1f), thick, thick * 0.6f, 0, at - new Vector3(along, rise * 0.3f, rise) * length, at + out_, at + new Vector3(along, rise * 0.3f, rise) * length + out_ * 0.6f);
        }
    }

    /// <summary>Iron, and shut with a small maze.</summary>
    public static Sculpture Strongbox { get; } = new(c =>
    {
        var iron = Material.Iron.Lit(0.24f) with { Gloss = 0.4f };
        c.Block(iron, new(0, -11, 0), new(46, 22, 32), 2);
        c.Block(iron.Lit(0.14f), new(0, -23, 0), new(48, 4, 34), 1.4f);
        // The bands are 33.4 deep, between the box's 32 and the lid's 34: they stand out 0.7 from
        // the front of the box and disappear under the lid.
        foreach (var x in new[] { -17f, 17 })
            c.Block(Brass, new(x, -12, 0), new(5, 25, 33.4f), 0.8f);
        c.Block(Brass, new(0, -15, 16.6f), new(8, 9, 2), 0.8f);
    });

    public static Sculpture StrongboxOpen { get; } = new(c =>
    {
        Material iron = Material.Iron.Lit(0.24f) with { Gloss = 0.4f }, velvet = new(new(150, 44, 50), Grain.Cloth);
        c.Block(iron, new(0, -11, 0), new(46, 22, 32), 2);
        // The cut goes from y = -26, above the rim at -22, down to -10, so the box is open on top.
        // It comes after the iron that it hollows and before the lining of the floor, which it
        // would otherwise carve into.
        c.Block(velvet, new(0, -18, 0), new(40, 16, 26), 1, cut: true);
        c.Block(velvet, new(0, -9, 0), new(40, 3, 26), 1);
        // Moves the origin to the upper back edge of the box, so that the lid, modelled from z = 0
        // to 34, tips round its hinge.
        using (c.At(0, -22, -16, nod: -104))
        {
            c.Block(iron.Lit(0.14f), new(0, 0, 17), new(48, 4, 34), 1.4f);
            c.Block(velvet, new(0, 2, 17), new(40, 1, 26), 0.4f);
        }
    });

    /// <summary>It has seen them come, and kept still.</summary>
    public static Sculpture Cactus { get; } = new(c =>
    {
        Material green = new(new(84, 140, 92), Grain.Leather, 1.2f, 0.5f), spine = Makings.White;
        c.Rod(green, 13, 11, 0, new(0, 0, 0), new(0, -64, 0), new(2, -104, 0));
        c.Bend(green, 7, 6, 5, new(4, -44, 0), new(26, -46, 2), new(32, -62, 2), new(32, -84, 2));
        c.Bend(green, 6, 5, 5, new(-4, -60, 0), new(-22, -62, 4), new(-27, -74, 4), new(-27, -92, 4));
        // Taken before the spines, which are to start on green skin and not on each other.
        var skin = c.Last;
        for (var i = 0; i < 40; i++)
        {
            // The spines climb by 2.5 each, from 6 to 103.5 above the floor, just below the end of
            // the trunk at 104.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var at = c.Skin(new(i % 3 == 0 ? 0 : 0, -6 - i * 2.5f, 0), new(sin, 0, cos), skin);
            c.Rod(spine, 0.5f, 0.15f, 0, at, at + new Vector3(sin, -0.4f, cos) * 4.4f);
        }
        c.Blossom(Glaze(Pink), Glaze(Mustard), new(2, -116, 6), 9, 7, 0, -40);
    });

    /// <summary>A board on two crates, laid for three.</summary>
    public static Sculpture SoupTable { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 46, 0, 0, side * 6))
                for (var i = 0; i < 3; i++)
                    c.Block(Oak.Lit(i % 2 * 0.08f + 0.04f), new(0, -8 - i * 15.5f, 0), new(34, 14.4f, 40), 1.2f);
        for (var i = 0; i < 3; i++)
            c.Block(Oak.Lit(0.22f - i % 2 * 0.07f), new(i - 1, -49.5f, i * 16 - 16), new(150, 5, 15.6f), 1.4f);
    });

    /// <summary>
    /// The planks' middle at -49.5 less half their thickness of 5. It holds for an unscaled table,
    /// so whoever scales the table must scale this, too.
    /// </summary>
    public const float TableTop = -52;

    /// <summary>A crate with ambitions, 26 high.</summary>
    public static Sculpture LowTable { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
            c.Block(Oak, new(side * 34, -11, 0), new(6, 22, 34), 1);
        for (var i = 0; i < 3; i++)
            c.Block(Oak.Lit(0.2f - i % 2 * 0.07f), new(0, -24, i * 14 - 14), new(88, 4, 13.6f), 1.2f);
    });

    /// <summary>A fire, a tripod of branches, and a chain.</summary>
    public static Sculpture Fire { get; } = new(c =>
    {
        // Nine stones, 40 degrees apart on an oval. The remainders tilt them differently, but the
        // same way at every build.
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
            using (c.At(sin * 34, -5, cos * 26, i * 50, i * 7 % 20, i * 13 % 24 - 12))
                c.Block(new(new SKColor(150, 130, 140).Lit(i % 3 * 0.1f - 0.1f), Grain.Stone, 1.2f), default, new(20, 14, 15), 5);
        }
        c.Ball(new(new(66, 56, 64), Grain.Stone), new(0, -1, 0), new Vector3(26, 5, 20));
        for (var i = 0; i < 5; i++)
            using (c.At(0, -7, 0, i * 38))
                c.Rod(Walnut.Lit(i % 2 * 0.1f - 0.3f), 3.4f, 2.6f, 0, new(-22, 2, 0), new(14, -5, 0));
        for (var i = 0; i < 6; i++)
            c.Ball(new Material(new(255, 128, 44), Grain.None) { Glow = 0.7f }, new(i * 7 - 17, -7 - i % 2 * 3, i * 5 % 16 - 6), 3.4f);
        Vector3 top = new(0, -128, 0);
        // The last point lies beyond the middle by 0.14 of the foot's distance, so the branches
        // cross: the one that starts at x = -50 ends at 7. The hemp is wound at heights of 118 to
        // 124, close to the crossing.
        foreach (var (x, z) in new[] { (-50f, 22f), (50, 18), (2, -44) })
            c.Bend(Oak, 3.2f, 2.4f, 0, new(x, 0, z), new(x * 0.48f + 2, -66, z * 0.5f), top - new Vector3(x, -2, z) * 0.14f);
        for (var i = 0; i < 3; i++)
            c.Hoop(CatcherFinds.Hemp, -118 - i * 3, 5.6f, 1.6f);
        c.Chain(CatcherFinds.Soot.Lit(0.2f), 2.6f, new(0, -116, 0), new(0, -84, 0));
    });

    /// <summary>Black outside, soup inside.</summary>
    public static Sculpture Kettle { get; } = new(c =>
    {
        c.Turned(CatcherFinds.Soot, "M0 0L12 0C21 -3 23 -12 21 -24L0 -24Z", 1);
        // Reaches to -26, past the rim at -24, so the kettle is open. The soup comes after it, or
        // it would be cut out as well, and its surface at -19 stays 5 below the rim.
        c.Turned(CatcherFinds.Soot.Lit(-0.3f), "M0 -8L14 -8C18 -12 19 -18 18.6 -26L0 -26Z", 0.6f, cut: true);
        c.Turned(Glaze(new(216, 106, 70)), "M0 -12L18.6 -12L18.8 -19L0 -19Z", 0.4f);
        c.Hoop(CatcherFinds.Soot.Lit(0.2f), -24, 21, 1.4f);
        foreach (var (x, z) in new[] { (-8f, 5f), (5, 8), (9, -3), (-2, -6) })
            c.Ball(Green, new(x, -19.4f, z), new Vector3(2.4f, 1, 2));
        c.Bend(CatcherFinds.Soot.Lit(0.14f), 1.2f, 1.2f, 0, new(-21, -22, 0), new(-19, -34, 0), new(0, -44, 0), new(19, -34, 0), new(21, -22, 0));
    });

    /// <summary>With an awning, for notices burn easily.</summary>
    public static Sculpture NoticeBoard { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Oak, 4, 4.4f, 0, new(side * 46, -146, -4), new(side * 46, 2, -4));
            c.Rod(Oak.Lit(0.1f), 2, 2, 0, new(side * 46, -104, -2), new(side * 50, -136, 30));
        }
        c.Block(Oak.Lit(0.1f), new(0, -86, 0), new(100, 76, 5), 1.6f);
        c.Block(Cork, new(0, -86, 2.2f), new(90, 66, 3), 1);
        // Strips of 16.2 at steps of 16 overlap by 0.2, so no gap opens between them.
        for (var i = 0; i < 7; i++)
            using (c.At(i * 16 - 48, -140, 14, 0, -62))
                c.Block(i % 2 == 0 ? Canvas : Linen, new(0, 0, 0), new(16.2f, 44, 3), 1.2f, i == 0 ? 0 : 0.3f);
        using (c.At(-2, -88, 4.4f, roll: 2))
            c.Block(Sheet, default, new(40, 52, 0.8f), 0.3f);
        c.Ball(Glaze(Red), new(-3, -110, 5.4f), 1.8f);
        // Turns the places of the recipe board's scraps into centimetres, with the point (630,
        // 430) on the middle of the cork at y = -86: a scrap at X = 730 hangs 7.9 to the right.
        // Moving a scrap there moves it here, too.
        foreach (var scrap in RecipeBoard.Heap)
            using (c.At((scrap.Place.X - 630) * 0.079f, -86 + (scrap.Place.Y - 430) * 0.079f, 4, roll: scrap.Tilt))
                c.Block(Sheet, default, new(11.4f, 9.8f, 0.6f), 0.3f);
    });

    /// <summary>Cut into the rock, cool and dark.</summary>
    public static Sculpture Larder { get; } = new(c =>
    {
        foreach (var (i, (x, y, wide, high)) in new[] { (0f, -52f, 96f, 70f), (-58, -30, 52, 52), (60, -34, 56, 56), (6, -92, 74, 36), (-40, -76, 46, 34), (44, -80, 44, 34) }.Index())
            c.Ball(new(Rock.Lit(0.1f + i % 2 * 0.06f), Grain.Stone, 1.4f), new(x, y, -44), new Vector3(wide, high, 62), i == 0 ? 0 : 9);
        using (c.At(0, 0, 12))
            c.Cut(new(new(214, 186, 156), Grain.Stone, 1.2f), "M-50 1L-50 -64C-50 -100 50 -100 50 -64L50 1Z", 24, 3);
        using (c.At(0, 0, 18))
            c.Cut(new(new(58, 50, 84), Grain.Stone), Arch, 9, 1);
    });

    /// <summary>
    /// Shared by the dark opening, the inside and the door, so that their outlines agree. Its right
    /// side, x = 40, is the hinge round which the camp turns the door.
    /// </summary>
    private const string Arch = "M-40 -1L-40 -62C-40 -88 40 -88 40 -62L40 -1Z";

    /// <summary>What an open door shows from afar: a board, and ice below it.</summary>
    /// <param name="isLit">A lantern has been in there.</param>
    public static Sculpture LarderInside(bool isLit) => new(c =>
    {
        // Lies before the larder's own dark arch at 18 and behind the door at 26, so it covers the
        // one and is covered by the other.
        using (c.At(0, 0, 23.4f))
            c.Cut(new(isLit ? new SKColor(128, 104, 122) : new(30, 24, 52), Grain.None), Arch, 5, 0.6f);
        c.Block(isLit ? Oak : new(new(84, 62, 74), Grain.Wood), new(0, -38, 26), new(76, 3, 5), 0.6f);
        // -39.5 is the top of the board: its middle at -38 less half of its height of 3.
        foreach (var (thing, x) in new[] { (Finds.Ham, -26f), (Finds.Milk, -9), (Finds.Cheese, 8), (Finds.Honey, 25) })
            using (c.At(x, -39.5f, 26, scale: 0.6f))
                c.Put(thing);
        Material ice = new(isLit ? new SKColor(186, 222, 240) : new(74, 88, 128), Grain.None, 1, 0, 0.8f);
        for (var i = 0; i < 8; i++)
            using (c.At(i * 9 - 31.5f, -5 - i % 2, 27, i * 41, i * 13 % 20, i * 17 % 30))
                c.Block(ice, default, new(10, 9, 7), 1.2f);
    });

    /// <summary>The best thing in the camp: oak, brass, and a swallow. Its hinges are at x = 40.</summary>
    public static Sculpture LarderDoor { get; } = new(c =>
    {
        using var before = c.At(0, 0, 26);
        c.Cut(Oak.Lit(0.16f), Arch, 6, 1.2f);
        // Five grooves 13.4 apart make the door, 80 wide, look like six planks.
        for (var i = -2; i <= 2; i++)
            c.Rod(Oak.Lit(-0.2f), 0.7f, 0.7f, 0, new(i * 13.4f, -3, 3), new(i * 13.4f, -72, 3));
        foreach (var y in new[] { -12f, -66 })
            c.Block(Brass, new(-3, y, 3.6f), new(68, 6, 2.6f), 1);
        foreach (var side in new[] { -1, 1 })
            c.Ball(Brass.Lit(-0.1f), new(side * 15, -42, 3.6f), new Vector3(2.6f, 2.6f, 2));
        using (c.At(26, -24, 4, roll: 38, scale: 0.1f))
            c.Cut(Brass, Engraving.SwallowOutline, 14, 2);
    });

    /// <summary>A pole in a crack of the rock, and their handkerchief.</summary>
    public static Sculpture Flag { get; } = new(c =>
    {
        using (c.At(0, 0, 0, scale: 3.1f))
            c.Put(CatcherFinds.Flagpole);
    });
}
