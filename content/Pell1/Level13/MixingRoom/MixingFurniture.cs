/*
 * Holds the materials and the furniture around the still: bench, door, popcorn stand, plant,
 * bottles and small things. Properties keep one Sculpture each, while methods that take a choice,
 * such as a turn, a year or a cut pod, make a new one on each call. Each drawing has its own
 * origin, often the foot or a joint, with y falling upwards, and whoever places it gives the
 * scale. Some drawings name pieces declared further down, so they may run only once the static
 * members are set.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>What stands in the mixing room. The same pieces are in the room and in its close-ups.</summary>
internal static partial class MixingFurniture
{
    public static readonly Material
        Copper = new(new(214, 122, 82), Grain.Metal, 1, 0.35f, 0.9f), Teal = Glaze(new(46, 120, 126)),
        Enamel = Glaze(new(224, 226, 220)), Iron = Material.Iron.Of(new(88, 104, 124)), Wood = new(new(96, 132, 134), Grain.Wood, 1, 0.4f),
        WallPaint = new(new(44, 98, 110), Grain.Plaster, 1, 0.5f), FloorTile = new(new(104, 138, 148), Grain.Plaster, 1, 0.3f, 0.3f),
        Green = Glaze(new(76, 150, 66));

    private static readonly Material Wire = Steel.Of(new(196, 206, 214)), Red = Glaze(new(206, 48, 52));

    /// <summary>The top of the bench in a close-up, with its brass edge.</summary>
    public static void BenchTop(this Set set, float y) => set.Shape(c =>
    {
        // Here y is the height of the working surface, not of the slab's middle: the slab spans y
        // to y + 4 and the wooden front starts where it ends. Things can therefore stand at y
        // itself.
        c.Block(Enamel.Lit(-0.1f), new(0, y + 2, -4), new(150, 4, 54), 0.8f);
        c.Block(Brass, new(0, y + 2, 23.6f), new(150, 1.8f, 1.4f), 0.4f);
        c.Block(Wood, new(0, y + 20, 16), new(150, 32, 10), 0.6f);
    });

    /// <summary>White tiles on teal doors. It is as long as the room.</summary>
    public static Sculpture Bench { get; } = new(c =>
    {
        const int doors = 9;
        c.Block(Wood.Lit(-0.2f), new(0, -42, 0), new(440, 80, 50), 2);
        c.Block(Enamel.Lit(-0.05f), new(0, -87, 0), new(452, 6, 58), 1.6f);
        c.Block(Brass.Lit(-0.1f), new(0, -83.4f, 28.6f), new(452, 1.6f, 1.6f), 0.5f);
        for (var i = 0; i < doors; i++)
        {
            // Centres the row whatever the count: doors 0, 4 and 8 stand at -194.4, 0 and 194.4.
            // Nine steps of 48.6 make 437.4, which just fits the 440 of the body behind them.
            var x = (i - (doors - 1) / 2f) * 48.6f;
            c.Block(Wood.Lit(i % 3 * 0.03f), new(x, -42, 25.6f), new(45, 68, 2.6f), 1.4f);
            c.Block(Wood.Lit(-0.14f), new(x, -42, 27), new(35, 56, 1.2f), 0.8f);
            c.Ball(Brass, new(x + (i % 2 * 2 - 1) * 18, -46, 29), 2);
        }
    });

    /// <summary>Glass rods, kept as others keep flowers.</summary>
    public static Sculpture RodVase(int rods) => new(c =>
    {
        // Remainders spread the rods, so a vase with the same count looks the same each time. Rod
        // 1 stands at x -0.1 and z 1.1 and leans 47 % 44 - 22 = -19.
        for (var i = 0; i < rods; i++)
            using (c.At(i * 2.3f % 5 - 2.4f, -4, i * 3.1f % 4 - 2, i * 67, 0, i * 47 % 44 - 22))
            {
                c.Rod(new(new(196, 226, 232), Grain.None, 1, 0, 1) { Clear = 0.3f }, 0.55f, 0.55f, 0, default, new(0, -27 - i % 3 * 2, 0));
                c.Ball(Glaze(new[] { new SKColor(246, 200, 80), new(106, 176, 214), new(150, 126, 200), new(120, 196, 150) }[i % 4]), new(0, -28 - i % 3 * 2, 0), 1.9f);
            }
        c.Turned(Teal.Lit(0.1f), "M0 0L5 0C9 -4 9.4 -11 6 -15C5 -17 5.6 -18 7 -19L0 -19Z", 0.5f);
        // The hollow of the neck. It reaches up to -20, one beyond the vase's own top at -19, so
        // that it opens the top instead of leaving a skin over it.
        c.Turned(Teal.Lit(-0.3f), "M0 -14L4.4 -14C4.4 -16.6 5 -17.6 6 -20L0 -20Z", 0.2f, cut: true);
        for (var i = 0; i < 7; i++)
            c.Ball(Enamel, c.Skin(new(0, -8, 0), new(MathF.Sin(i * 0.5f - 1.5f), i % 2 * 0.2f, MathF.Cos(i * 0.5f - 1.5f))), 0.8f);
    });

    /// <summary>A brass plate over a tea light.</summary>
    public static Sculpture Warmer { get; } = new(c =>
    {
        c.Turned(Iron, "M0 0L13 0L12 -2.4L0 -2.4Z", 0.6f);
        for (var i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 3);
            c.Bend(Iron.Lit(0.06f), 1, 0.9f, 0, new(sin * 11, -2, cos * 11), new(sin * 13.6f, -8, cos * 13.6f), new(sin * 10.4f, -14.6f, cos * 10.4f));
        }
        c.Turned(Brass, "M0 -14L13 -14L14.4 -16.6L13 -16.2L0 -15.6Z", 0.4f);
        c.Put(TeaLight!);
    });

    public static Sculpture TeaLight { get; } = new(c =>
    {
        // Starts at -2.4, the top of the iron foot of Warmer, so it needs no shift when put there.
        // The wick ends at -7, and the room sets its flame by that.
        c.Turned(LabThings.Silver, "M0 -2.4L4.6 -2.4L4.6 -5.4L0 -5.4Z", 0.3f);
        c.Turned(Glaze(new(238, 230, 210)), "M0 -3L4.1 -3L4.1 -5.8L0 -5.6Z", 0.3f);
        c.Rod(Dark, 0.24f, 0.2f, 0, new(0, -5.4f, 0), new(0.2f, -7, 0));
    });

    public static Sculpture Flame(float size = 1) => new(c =>
    {
        using var there = c.At(0, 0, 0, scale: size);
        c.Turned(new(new(255, 158, 60), Grain.None) { Glow = 1 }, "M0 0C2 -0.6 2 -3 0 -7Z", 0.3f);
        c.Turned(new(new(255, 236, 170), Grain.None) { Glow = 1 }, "M0 0.2C1.3 -0.4 1.2 -2 0 -4Z", 0.2f);
    });

    /// <summary>Where the popcorn stand takes what it needs, from its foot.</summary>
    public static readonly Vector3 Ring = new(0, -47, 2), Dish = new(0, -36, 3), CrankAxle = new(27, -44, 4);

    /// <summary>A red frame with stripes, and a ring in it that lacks its glass. It runs on one drop.</summary>
    public static Sculpture PopcornStand { get; } = new(c =>
    {
        var cream = Glaze(new(238, 226, 204));
        c.Block(Red, new(0, -12, 0), new(50, 18, 32), 2.4f);
        c.Block(cream, new(0, -12, 15.4f), new(40, 11, 1.8f), 1);
        c.Block(Red.Lit(0.06f), new(0, -22, 0), new(56, 3.4f, 37), 1.2f);
        for (var i = 0; i < 7; i++)                                     // popcorn, for those who can't read
            LabThings.Popped(c, new(i * 5 - 15, -12 + i % 2 * 1.6f, 17), 1.7f);
        foreach (var side in new[] { -1, 1 })
            foreach (var z in new[] { -13, 13 })
                c.Rod(Red, 1.5f, 1.5f, 0, new(side * 25, -22, z), new(side * 25, -78, z));
        for (var i = 0; i < 8; i++)
        {
            // Eight stripes of 7.6 lie side by side about the middle, from -26.6 to 26.6, the even
            // ones red. The scallops hang at z 19, the front edge of an awning 38 deep.
            var x = (i - 3.5f) * 7.6f;
            c.Block(i % 2 == 0 ? Red : cream, new(x, -82, 0), new(7.6f, 5, 38), 1.4f);
            using (c.At(x, -80, 19))
                c.Cut(i % 2 == 0 ? Red : cream, "M-3.8 -2L3.8 -2L3.8 3C2 7.4 -2 7.4 -3.8 3Z", 1.6f, 0.5f);
        }
        c.Turned(Red, "M0 -84L27 -84C22 -93 9 -96 0 -97Z", 1);
        c.Ball(Brass, new(0, -98.6f, 0), 3);
        // The ring, held by an arm, and the dish below it.
        c.Rod(Brass, 1.2f, 1.2f, 0, new(-25, Ring.Y, -13), new(-10, Ring.Y, -6), new(-6.6f, Ring.Y, 0));
        c.Hoop(Brass, Ring.Y, 6.4f, 1, Ring.X, Ring.Z);
        c.Turned(Dish, Brass.Lit(0.06f), "M0 3L2 3L2 1.4L7 -0.6L7.6 -2.4L0 -1Z");
        // These numbers follow Dish by hand: -33 is the underside of a dish at -36, and 3 is its
        // z. Move Dish and this post must move with it.
        c.Rod(Brass, 1, 1, 0, new(0, -33, 3), new(0, -24, 3));
        c.Badge(Sense.Tongue, new(0, -29, 8.6f), 4.4f);
        c.Block(Brass, CrankAxle - new Vector3(1, 0, 0), new(3.4f, 8, 8), 1);
        // The axle ends 2 past CrankAxle and Crank begins 2.4 past it, so the handle can be turned
        // as a piece of its own while the stand stays as it is.
        c.Rod(Brass.Lit(-0.2f), 1.1f, 1.1f, 0, CrankAxle - new Vector3(9, 0, 0), CrankAxle + new Vector3(2, 0, 0));
    });

    /// <summary>The handle of the stand, turned so far.</summary>
    public static Sculpture Crank(float turn) => new(c =>
    {
        using var there = c.At(CrankAxle.X + 2.4f, CrankAxle.Y, CrankAxle.Z, 0, turn);
        c.Rod(Brass.Lit(0.1f), 1.1f, 1.1f, 0, default, new(1, 0, 0), new(1.6f, 9, 2));
        c.Rod(Red, 1.9f, 1.7f, 0, new(2, 9, 2), new(8.6f, 9, 2));
    });

    /// <summary>Inspector drinks from silver. He has two sizes of thirst.</summary>
    public static Sculpture CupShelf { get; } = new(c =>
    {
        c.Block(Wood.Lit(0.1f), new(0, 1.4f, 0), new(62, 2.8f, 18), 0.9f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(Brass, 1, 0.8f, 0, new(side * 22, 3, 6), new(side * 22, 9, 2), new(side * 22, 13, -8));
        c.Block(Wood, new(0, -14, -8.4f), new(58, 32, 1.8f), 1);
    });

    /// <summary>Chillies in raspberry light. They think it is always summer.</summary>
    public static Sculpture ChilliPlant(bool isCut = false) => new(c =>
    {
        var green = new Material(new(70, 146, 80), Grain.None, 1, 0, 0.3f);
        c.Turned(Teal, "M0 0L11 0L15 -19L0 -19Z", 0.6f);
        c.Turned(Teal.Lit(0.1f), "M0 -18L16.4 -18L16.4 -22L0 -22Z", 0.6f);
        c.Turned(Cocoa(), "M0 -19L14.6 -19L14 -23L0 -24Z", 0.5f);
        c.Badge(Sense.Tongue, new(0, -10, 14), 5);
        c.Bend(Stalk, 1.7f, 1, 0, new(0, -22, 0), new(1.4f, -38, 0), new(-1, -58, 0));
        for (var i = 0; i < 13; i++)
        {
            // An angle of 2.4 radians is about 137.5 degrees, the golden angle, so no twig stands
            // right over the one below it.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var (from, far) = (new Vector3(0.6f, -31 - i * 2.3f, 0), 17 - i * 0.5f);
            var to = from + new Vector3(sin * far, -8 - i % 3 * 2, cos * far * 0.8f);
            c.Bend(Stalk, 0.7f, 0.5f, 0, from, (from + to) / 2 + new Vector3(0, 1.4f, 0), to);
            for (var leaf = 0; leaf < 3; leaf++)
                c.Feather(green.Lit((i + leaf) % 3 * 0.07f - 0.05f), to, to + new Vector3(sin * 7 + (leaf - 1) * 6, 4 - leaf * 2.4f, cos * 6 + (leaf - 1) * 3), new(0, -0.5f, 1), 3.1f);
            // Every third twig stays bare, which leaves nine pods on thirteen twigs. With isCut,
            // number 4 is left out too and eight remain.
            if (i % 3 != 2 && (i != 4 || !isCut))
                HangingPod(c, to + new Vector3(0, 1, 1.4f), i);
        }
    });

    /// <summary>
    /// This method's name hides the Cocoa that comes in by using static, so the colour has to be
    /// named through Makings.
    /// </summary>
    private static Material Cocoa() => new(Makings.Cocoa, Grain.Stone, 1, 0.8f);

    public static void HangingPod(Clay c, Vector3 at, int number, float size = 1)
    {
        // The number sets both lean and colour. Pod 4 leans 92 % 30 - 15 = -13, and a remainder of
        // 3 by five makes a pod orange. On the plant that is pod 3 alone, since twig 8 bears none.
        using var there = c.At(at.X, at.Y, at.Z, 0, 0, number * 23 % 30 - 15, size);
        c.Ball(Glaze(new(76, 150, 66)), new(0, 0.6f, 0), new Vector3(1.5f, 1, 1.5f));
        c.Bend(Glaze(number % 5 == 3 ? new(240, 150, 50) : new(222, 34, 44)), 1.7f, 0.4f, 0, new(0, 1, 0), new(0.4f, 5.4f, 0), new(-0.8f, 10.6f, 0));
    }

    /// <summary>A small round table that never wobbles. Its feet are on four different books.</summary>
    public static Sculpture PlantTable { get; } = new(c =>
    {
        c.Turned(Enamel, "M0 -56L22 -56L22 -60L0 -60Z", 1);
        c.Hoop(Brass, -58, 22, 0.9f);
        c.Bend(Iron.Lit(0.1f), 3.2f, 3, 0, new(0, -56, 0), new(0, -20, 0));
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 4);
            c.Bend(Iron.Lit(0.1f), 2.2f, 1.7f, 0, new(0, -22, 0), new(sin * 12, -19, cos * 12), new(sin * 18, -4, cos * 18));
            // The books reach up to -3.2 and the legs end at -4, so each foot rests on its book.
            // There is one colour for each leg, and a fifth leg would run past the array.
            c.Block(Glaze(new[] { new SKColor(176, 66, 78), new(222, 170, 76), new(86, 116, 170), new(96, 150, 112) }[i]), new(sin * 18, -1.6f, cos * 18), new(11, 3.2f, 9), 0.5f);
        }
    });

    /// <summary>One for each spring. All are crossed out.</summary>
    public static Sculpture SpringBottle(int year) => new(c =>
    {
        var glass = Glass(new[] { new SKColor(120, 196, 206), new(196, 120, 160), new(236, 190, 90), new(126, 186, 120), new(150, 140, 214), new(226, 140, 100), new(206, 214, 214) }[year % 7]);
        // Steps of five modulo seven give seven different heights: years 0 to 6 stand 16, 21, 19,
        // 17, 22, 20 and 18 tall. Height and colour both repeat after seven years, and the year
        // must not be negative.
        var high = 16 + year * 5 % 7;
        // Invariant keeps the decimal point. Under a culture that writes a comma, the numbers in
        // the outline would be read apart.
        c.Turned(glass, FormattableString.Invariant($"M0 0L4.4 0L4.6 {-high * 0.6f}L1.8 {-high * 0.78f}L1.8 {-high}L0 {-high}Z"), 0.5f);
        c.Turned(Cork, FormattableString.Invariant($"M0 {-high + 1}L1.5 {-high + 1}L2 {-high - 2.6f}L0 {-high - 2.6f}Z"), 0.3f);
        c.Block(Paper.Lit(0.1f), new(0, -5.4f, 4.3f), new(6, 6, 1), 0.3f);
        foreach (var side in new[] { -1, 1 })
            c.Rod(Red, 0.5f, 0.5f, 0, new(side * -2.2f, -7.4f, 5), new(side * 2.2f, -3.4f, 5));
    });

    /// <summary>No handle, no lock: only the time.</summary>
    public static Sculpture IronDoor { get; } = new(c =>
    {
        c.Put(DoorFrame!);
        // Moves the origin to the hinge, the right edge of the opening, because Leaf draws from 0
        // leftwards to -84. The open door differs only by a turn of 74 about this same line.
        using var leaf = c.At(42, 0, 4);
        Leaf(c);
    });

    /// <summary>The same at six.</summary>
    public static Sculpture IronDoorOpen { get; } = new(c =>
    {
        c.Put(DoorFrame!);
        using var leaf = c.At(42, 0, 4, 74);
        Leaf(c);
    });

    private static Sculpture DoorFrame { get; } = new(c =>
    {
        c.Block(Iron.Lit(-0.1f), new(0, -104, 0), new(100, 208, 12), 2);
        // The cut is 40 deep in a frame of 12 and reaches 2 below the floor, so it goes right
        // through and leaves no sill.
        c.Block(Iron, new(0, -100, 0), new(84, 204, 40), 1, cut: true);
        // The remainder picks the jamb and the whole-number half picks the row, so 28 studs make
        // 14 pairs from -196 down to -8.8. At 46 they sit in the middle of jambs that run from 42
        // to 50.
        for (var i = 0; i < 28; i++)
            c.Ball(Iron.Lit(0.2f), new(i % 2 * 92 - 46, -196 + i / 2 * 14.4f, 6), new Vector3(1.7f, 1.7f, 1));
    });

    private static void Leaf(Clay c)
    {
        var door = Iron.Lit(0.18f);
        c.Block(door, new(-42, -100, 0), new(84, 198, 7), 3);
        foreach (var y in new[] { -172f, -30 })
        {
            c.Block(door.Lit(-0.12f), new(-42, y, 3.6f), new(84, 13, 2), 0.6f);
            for (var i = 0; i < 6; i++)
                c.Ball(door.Lit(0.2f), new(-7 - i * 14, y, 5), new Vector3(2, 2, 1.2f));
            c.Rod(Brass.Lit(-0.1f), 2.4f, 2.4f, 0, new(0, y - 9, 4), new(0, y + 9, 4));
        }
        c.Ball(door.Lit(-0.16f), new(-42, -128, 3), new Vector3(19, 19, 2.4f));
        c.Dial(new(-42, -128, 6), 14, Brass, 0.5f, 0);
        c.Cut(door.Lit(-0.1f), "M-60 -92L-24 -92L-24 -52L-60 -52Z", 9, 0.6f);
    }
}
