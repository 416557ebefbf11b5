/*
 * Paints a lane of houses at noon, with the truck, the animals, the hat and the people as loose
 * parts to be laid over it. Light sets the sun and the sky; Build puts down the ground, then the
 * houses through House, the washing between them, and the parts. Things stand at Road, and up is
 * negative. The names given to Apart have to match those asked of View, and parts that replace
 * each other share one place.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A lane at noon. A truck comes by, and takes everything with fur.</summary>
internal sealed class LaneAtNoon() : WideSet(centimetre: 2.3f, above: 5, far: 1000)
{
    private const float Road = 150;

    /// <summary>
    /// Shared by the stand, which belongs to the background, and the hat, which is a part, so that
    /// the hat stays on its hook when the stand is moved.
    /// </summary>
    private static readonly Vector3 HatStand = new(84, Road, -96);

    private static readonly LaneAtNoon View = new();
    public static Painting Ground { get; } = View.Background("lane-at-noon");
    public static Painting Truck { get; } = View.Part("truck-with-nets");
    public static Painting Cat { get; } = View.Part("cat-on-the-wall");
    public static Painting Rabbit { get; } = View.Part("rabbit-in-the-lane");
    public static Painting Hat { get; } = View.Part("hat-on-its-hook");
    public static Painting Together { get; } = View.Part("velmira-and-button");
    public static Painting Alone { get; } = View.Part("velmira-alone");

    protected override Finish Finish { get; } = new(new SKColor(60, 44, 110), Contrast: 0.16f, Bloom: 0.46f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(88, 100, 178), new(90, 82, 142));
        // The sun: so far off to the upper left that its shadows fall almost parallel along the
        // whole lane.
        s.Lamp(-7400, -4700, 1500, new(255, 226, 168), 1.02f, reach: 24000, size: 300);
        s.Lamp(1010, 660, 340, new(255, 218, 160), 1.25f, reach: 400, size: 240);        // past the lighthouse
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 700), new(132, 182, 206), new(206, 220, 210), new(246, 224, 184));
            Lit(p, Whole, 0.8f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Shape(c =>
        {
            // Two slabs of ground, both with their top at Road. They overlap from -80 to -60, so
            // no gap opens between them.
            foreach (var (from, to, wide) in new[] { (330f, -80f, 920f), (-60, -500, 1300) })
                c.Block(new(new(222, 190, 146), Grain.Stone, 1.5f, 0.6f), new(0, Road + 30, (from + to) / 2), new(wide, 60, from - to), 0.05f, from > 300 ? 0 : 0.01f);
        });
        set.Shape(c => c.Block(Material.Plaster, new(-600, Road - 170, 60), new(160, 340, 300), 4));        // a house that only throws its shadow
        House(set, -560, new(206, 150, 124), new(86, 128, 130), 262);
        House(set, 596, new(236, 220, 188), new(112, 92, 84), 270);
        House(set, -330, new(232, 206, 168), new(188, 84, 62), 268);
        // The wider step to the next house leaves a gap from -5 to 61, each house being 214 wide.
        // The lighthouse shows through it at 34, and the washing hangs across it.
        House(set, -112, new(206, 150, 124), new(112, 92, 84), 296, open: 2);
        House(set, 168, new(236, 220, 188), new(86, 128, 130), 258, isDoorOpen: true);
        set.Put(Machines.LighthouseAsleep, 34, Road, -460, scale: 1.7f);
        set.Shape(Washing);
        House(set, 396, new(222, 172, 110), new(188, 84, 62), 286);
        set.Shape(c =>
        {
            // Nine stones, 30 wide and 31 apart, with their top at Road - 50. The cat sits at that
            // height and depth, so wall and cat have to move together.
            for (var i = 0; i < 9; i++)
                c.Block(new(new SKColor(206, 176, 142).Lit(i % 3 * 0.05f), Grain.Stone), new(-360 + i * 31, Road - 25, -92), new(30, 50, 16), 3);
            // Somebody has put his hat stand into the sun, with a scarf on its hook.
            using (c.At(HatStand.X, Road, HatStand.Z))
                c.Turned(Material.Walnut, "M0 0L17 0L14 -5L3.4 -9L3 -118L7 -122L0 -124Z", 1);
            using (c.At(HatStand.X, Road - 96, HatStand.Z))
            {
                foreach (var side in new[] { -1, 1 })
                    c.Bend(Material.Walnut, 1.8f, 1.6f, 0, default, new(side * 13, 1, 2), new(side * 19, -8, 3));
                // Eight stripes in two colours make the scarf. Each is 6.6 high at steps of 6.4,
                // so they overlap a little and no light comes through.
                for (var i = 0; i < 8; i++)
                    c.Block(Makings.Cloth(i % 2 == 0 ? new(206, 66, 60) : new(240, 222, 190)), new(15, 4 + i * 6.4f, 4), new(11, 6.6f, 4), 1);
                // The fringe starts at 51, inside the last stripe, which ends at about 52, and
                // spreads slightly on its way down.
                for (var i = 0; i < 4; i++)
                    c.Rod(Makings.Cloth(new(206, 66, 60)), 0.9f, 0.7f, 0, new(11 + i * 2.7f, 51, 4), new(10.6f + i * 2.9f, 58, 4));
            }
        });
        set.Put(Finds.Cactus, -180, Road, -84, scale: 2);
        set.Put(Finds.Sunflower, 200, Road, -130, scale: 2.6f);
        set.Put(Finds.Bicycle, 262, Road, -116, scale: 3.2f);
        set.Apart("cat-on-the-wall", Critter.Cat.Sitting, -262, Road - 50, -92, 14, scale: 1.1f);
        set.Apart("rabbit-in-the-lane", Critter.Rabbit.Sitting, -6, Road, 14, 24, scale: 1.4f);
        set.Apart("hat-on-its-hook", CageWall.FurHat, HatStand.X, Road - 120, HatStand.Z, scale: 1.2f);
        // She stands in the same place and turn with Button and without, so the second picture can
        // take over from the first.
        set.Apart("velmira-and-button", Companions.VelmiraWithButton(Pose.Standing with { Look = -14 }), 252, Road, 30, -38);
        set.Apart("velmira-alone", Puppets.Velmira.In(Pose.Standing with { Look = -34, Nod = -6, Face = Feeling.Surprised }), 252, Road, 30, -38);
        set.Apart("truck-with-nets", new(c =>
        {
            c.Put(Machines.Truck);
            // The nets belong to the truck's sculpture: they come and go with it and are enlarged
            // 3 times with it. Each ring has its middle at 43 and a radius of 9, so its lower edge
            // meets the end of the pole at 34.
            foreach (var (x, tilt) in new[] { (-36f, -34f), (-12, -18), (16, 22) })
                using (c.At(x, -52, 30, 0, -24, tilt, 0.9f))
                {
                    c.Rod(Material.Oak, 1.1f, 1, 0, new(0, 8, 0), new(0, -34, 0));
                    c.Ring(Material.Steel, new(0, -43, 0), 9, 0.9f);
                    for (var i = -2; i <= 2; i++)
                        c.Bend(CatcherFinds.Twine, 0.5f, 0.5f, 0, new(i * 3.6f, -51, 0), new(i * 2.4f, -43, -9), new(i * 3.6f, -35, 0));
                }
        }), 0, Road, 92, -4, scale: 3);
    }

    /// <summary>From house to house, above the doors.</summary>
    private static void Washing(Clay c)
    {
        c.Bend(CatcherFinds.Twine, 0.9f, 0.9f, 0, new(-62, Road - 178, -138), new(22, Road - 170, -132), new(106, Road - 178, -138));
        // Each thing is set down high * size below the line at Road - 173, so its top stays on the
        // line at any size. The large shirt goes 20 * 1.7 = 34 lower, to Road - 139.
        foreach (var (thing, x, high, size) in new[] { (Finds.Shirt, -30f, 20f, 1.7f), (Finds.Sock, 4, 27, 1.1f), (Finds.Sock, 20, 27, 1.1f), (Finds.Shirt, 58, 20, 1.4f) })
            using (c.At(x, Road - 173 + high * size, -132, scale: size))
                c.Put(thing);
    }

    /// <param name="open">The window where somebody is at home.</param>
    /// <param name="isDoorOpen">Somebody has just been called to the door; his bowl still stands there.</param>
    private static void House(Set set, float x, SKColor wall, SKColor roof, float high, int open = -1, bool isDoorOpen = false)
    {
        set.Shape(c =>
        {
            // From here on 0 is the road at the middle of the house, and the front wall is at z
            // 45. The upper windows reach up to about 233, so high has to be more than that; the
            // lowest house has 258.
            using var place = c.At(x, Road, -190);
            Material plaster = new(wall, Grain.Plaster, 1.4f, 0.6f), tiles = new(roof, Grain.Stone, 1.2f, 0.7f), shutter = Makings.Glaze(roof.Lit(0.16f));
            c.Block(plaster, new(0, -high / 2, 0), new(214, high, 90), 4);
            using (c.At(0, -high, 0, 90))
                c.Cut(plaster, "M-44 2L0 -44L44 2Z", 206);
            // Four rows from ridge to eaves, each 14 lower and 14.4 further out, about 20 along
            // the slope. A tile is longer than that, so each row reaches over the next.
            for (var i = 0; i < 4; i++)
                using (c.At(0, -high - 48 + i * 14, 4 + i * 14.4f, nod: -52))
                    c.Cut(tiles.Lit(i % 2 * 0.1f), RowOfTiles, 6, 1.6f);
            c.Rod(tiles.Lit(-0.1f), 6, 6, 0, new(-112, -high - 49, 2), new(112, -high - 49, 2));
            // The chimney takes its place from the height, so houses of different height differ
            // here too: 262 leaves 22 by 60 and gives -16, while 296 leaves 56 and gives 52. The
            // result stays from -60 to below 60, well within the walls.
            c.Block(plaster.Lit(-0.12f), new(high % 60 * 2 - 60, -high - 62, 6), new(26, 52, 22), 3);
            c.Block(Makings.Glaze(new(186, 96, 70)), new(high % 60 * 2 - 60, -high - 94, 6), new(14, 16, 14), 3);
            // Counted from lower left to upper right, 0 to 3, so open: 2 is the upper left window.
            // The default of -1 meets none of them.
            foreach (var (i, (at, up)) in new[] { (-62f, -98f), (62, -98), (-62, -208), (62, -208) }.Index())
            {
                c.Block(i == open ? new(new(255, 206, 126), Grain.None) { Glow = 0.4f } : Makings.Dark.Of(new(66, 74, 104)), new(at, up, 44), new(36, 48, 6), 2);
                if (i == open)
                    AtHome(c, at, up);
                else
                {
                    c.Block(Makings.White.Lit(-0.1f), new(at, up, 47), new(2.4f, 48, 2.4f), 0.5f);
                    c.Block(Makings.White.Lit(-0.1f), new(at, up - 6, 47), new(36, 2.4f, 2.4f), 0.5f);
                }
                c.Block(Makings.White, new(at, up + 27, 47), new(48, 5, 10), 1.4f);
                foreach (var side in new[] { -1, 1 })
                    c.Block(shutter, new(at + side * 27, up, 47), new(17, 50, 4), 1.2f);
            }
            if (isDoorOpen)
            {
                using (c.At(0, -6, 47))
                    c.Glimpse(48, 148, new(214, 150, 104), new(150, 92, 66));
                // The origin is at the hinge, on the left edge of the doorway, and the leaf begins
                // there, 24 from its own middle. So it swings about its edge; shut, the same 48 by
                // 150 fills the opening.
                using (c.At(-24, -80, 48, -112))
                    c.Block(shutter.Lit(-0.1f), new(24, 0, 0), new(48, 150, 5), 2);
            }
            else
                c.Block(shutter.Lit(-0.2f), new(0, -80, 45), new(48, 150, 6), 2);
            c.Block(Makings.White, new(0, -157, 47), new(56, 6, 10), 1.4f);
            c.Block(plaster.Lit(-0.1f), new(0, -3, 54), new(62, 8, 22), 1.4f);
            if (!isDoorOpen)
                c.Ball(Material.Brass, new(16, -76, 49), 2.6f);
        });
    }

    /// <summary>Curtains, and flowers before them.</summary>
    private static void AtHome(Clay c, float x, float y)
    {
        // Three folds a side, 3.8 wide at steps of 3.4, run from about 7 to 18 off the middle.
        // They close up to the frame and leave some 14 of the bright pane free.
        foreach (var side in new[] { -1, 1 })
            for (var fold = 0; fold < 3; fold++)
                c.Block(Makings.Cloth(new SKColor(244, 206, 196).Lit(fold * 0.05f)), new(x + side * (9 + fold * 3.4f), y, 48 + fold % 2), new(3.8f, 46, 2), 1);
        c.Block(Material.Oak, new(x, y + 33, 56), new(46, 10, 13), 1.4f);
        for (var i = 0; i < 9; i++)
        {
            // Nine tufts from x - 20 to x + 20, every other one further out. Each blossom sits
            // higher than its leaves and in front of them, or the leaves would hide it.
            c.Ball(Makings.Glaze(new(92, 146, 84)), new(x - 20 + i * 5, y + 25, 56 + i % 2 * 4), 4.4f);
            c.Ball(Makings.Glaze(i % 3 == 0 ? new(240, 190, 80) : new(216, 70, 78)), new(x - 20 + i * 5, y + 21 - i % 2 * 3, 59 + i % 2 * 3), 3);
        }
    }

    /// <summary>Nine tiles side by side, round at their lower ends.</summary>
    private static string RowOfTiles { get; } = "M117 0L-117 0L-117 20" + string.Concat(Enumerable.Repeat("c8 13 18 13 26 0", 9)) + "Z";
}
