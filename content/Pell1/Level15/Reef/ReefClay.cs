/*
 * Models the things of the reef from simple solids: corals, weed, animals, and what people have
 * left there. Shapes that don't vary are static properties, those with a size, colour or number
 * are methods that give a new Sculpture, and Hermit works straight into the clay it is handed. The
 * materials at the top are shared by many of them. Up is minus y, with most things standing on y =
 * 0, and plus z is the front. A place opened with c.At holds until it is disposed, so the braces
 * and using lines decide which solids move, turn and scale together.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>What grows, lies and lives on the reef.</summary>
internal static class ReefClay
{
    /// <summary>
    /// These stand before the properties because static members are set in textual order, and the
    /// shapes below read them.
    /// </summary>
    public static readonly Material
        Sand = new(new(184, 190, 176), Grain.Stone, 0.7f, 0.5f), Rock = new(new(92, 122, 140), Grain.Stone, 1.6f), Pink = new(new(244, 128, 138), Grain.Stone, 0.4f, 0.5f),
        Violet = new(new(150, 98, 190), Grain.Leather, 0.7f, 0.6f), Orange = new(new(250, 166, 92), Grain.Stone, 0.4f, 0.4f), Weed = new(new(84, 152, 96), Grain.Leather, 0.7f, 0.5f),
        Hull = new(new(146, 106, 80), Grain.Wood), Patina = new(new(112, 176, 150), Grain.Metal, 1, 0.8f, 0.3f), Canvas = new(new(226, 190, 132), Grain.Cloth, 1, 0.8f),
        Brass = Material.Brass.Lit(0.08f), Feeler = new(new(170, 255, 226), Grain.None), Sleep = new(new(74, 34, 62), Grain.None);

    /// <summary>Pipes side by side, as of an organ: each asleep below its crown of feelers, the tallest in the middle. Many bend outwards.</summary>
    public static Sculpture Organ(int number, int pipes, float wide, float high, float thick = 9) => new(c =>
    {
        // The dice are made from number alone, not from the measures. Each pipe draws three times:
        // height, shade, then lean. A draw put in between would shift those that come after it.
        var dice = new Dice(new SKRect(number, 1, number + 7, 20));
        for (var row = 0; row < 2; row++)
            for (var i = 0; i < pipes; i++)
            {
                // From -1 at the left to 1 at the right, with the second row half a pipe further
                // on. With four pipes the first row runs from -0.78 to 0.56 and the second from
                // -0.56 to 0.78, so together they are even.
                var along = (i + 0.5f + row * 0.5f) / (pipes + 0.5f) * 2 - 1;
                // The square makes an arch: full height in the middle, 0.42 of it at the very
                // ends. The second row, which stands in front, is 0.56 as tall and so leaves the
                // first in sight.
                var tall = high * (1 - 0.58f * along * along) * (row == 0 ? 1 : 0.56f) * dice.Between(0.94f, 1.04f);
                var size = thick * (0.82f + 0.2f * (1 - MathF.Abs(along)));
                var coral = (row == 0 ? Pink : Orange.Of(Orange.Color.Mix(Pink.Color, 0.4f))).Lit(dice.Between(-0.06f, 0.2f));
                // The shade above has been drawn from the dice even if violet replaces it, so the
                // choice doesn't disturb later pipes.
                if ((i + row) % 4 == 3)
                    coral = Violet.Lit(0.2f);
                using var pipe = c.At(along * wide / 2, 0, row * thick * 1.9f, 0, dice.Between(-2, 2), along * 4);
                // One pipe in three bends, and CopySign sends it away from the middle. The limit
                // of a tenth of the height keeps short pipes from folding: at size 9 and height
                // 100 it is 10, not 15.3.
                var bent = (i * 2 + row) % 3 == 0 ? MathF.CopySign(MathF.Min(size * 1.7f, tall * 0.1f), along) : 0;
                // The foot goes 8 below the ground, so that no gap shows under a leaning pipe.
                c.Bend(coral, size * 0.74f, size * 0.98f, 0, new(0, 8, 0), new(0, -tall * 0.6f, 0), new(bent * 0.4f, -tall * 0.8f, 0), new(bent, -tall + size, 0));
                using (c.At(bent, -tall + size * 0.6f, 0, 0, 0, bent * 1.2f))
                {
                    c.Ball(coral.Lit(-0.6f), new(0, -size * 0.5f, 0), new Vector3(size * 0.8f, size * 0.3f, size * 0.8f));
                    for (var feeler = 0; feeler < 12; feeler++)
                    {
                        // Feelers stand 30 degrees apart, beginning at 15; long and short ones
                        // take turns.
                        var (sin, cos) = MathF.SinCos((feeler + 0.5f) * MathF.Tau / 12);
                        c.Bend(Feeler, size * 0.3f, size * 0.05f, 0, new(sin * size * 0.7f, 0, cos * size * 0.7f), new(sin * size, -size * 0.8f, cos * size),
                            new(sin * size * 1.9f, -size * (0.9f + feeler % 2 * 0.5f), cos * size * 1.9f));
                    }
                }
                // Scaled by the pipe's size, so the points below are parts of its radius. They lie
                // 0.92 to 0.98 from the axis, close to the skin, and the small shift follows the
                // bend.
                using var face = c.At(bent * 0.14f, -tall * 0.7f, 0, scale: size);
                foreach (var side in new[] { -1, 1 })
                    c.Bend(Sleep, 0.09f, 0.09f, 0, new(side * 0.62f, -0.1f, 0.68f), new(side * 0.42f, 0.1f, 0.84f), new(side * 0.2f, -0.08f, 0.92f));
                c.Bend(Sleep, 0.08f, 0.08f, 0, new(-0.24f, 0.5f, 0.92f), new(0, 0.64f, 0.95f), new(0.24f, 0.5f, 0.92f));
            }
    });

    /// <summary>A branching coral.</summary>
    public static Sculpture Branches(Material coral, float size = 1) => new(c =>
    {
        // Four more forks after the trunk make 1 + 2 + 4 + 8 + 16 = 31 rods and 16 tips. One more
        // level would about double the work.
        Branch(default, new(0, -1, 0), 16 * size, 3.4f * size, 4, 1);

        void Branch(Vector3 from, Vector3 way, float length, float thick, int more, int seed)
        {
            var to = from + way * length;
            // The 4 is the depth the trunk starts with, so that shade begins at zero and grows
            // lighter outwards.
            c.Rod(coral.Lit((4 - more) * 0.06f), thick, thick * 0.72f, 0, from, to);
            if (more == 0)
            {
                c.Ball(coral.Lit(0.4f), to, thick * 0.9f);
                return;
            }
            // Each child begins as thick as this rod ends, 0.72 of its start, so the joint has no
            // step. The seed takes the place of dice: 3 gives 5 and 7, so branches of one level
            // differ, yet the coral comes out the same each time.
            for (var i = -1; i <= 1; i += 2)
                Branch(to, Vector3.Normalize(way + new Vector3(i * 0.62f, MathF.Sin(seed * 3f) * 0.2f, MathF.Cos(seed * 2.4f + i) * 0.5f)), length * 0.78f, thick * 0.72f, more - 1, seed * 2 + i);
        }
    });

    /// <summary>A flat one, like a leaf of lace.</summary>
    public static Sculpture Fan(Material coral, float size = 1) => new(c =>
    {
        using var whole = c.At(0, 0, 0, scale: size);
        c.Rod(coral.Lit(-0.1f), 2, 1.6f, 0, new(0, 2, 0), new(0, -12, 0));
        // Eleven ribs, 0.21 radians apart, spread about 60 degrees to either side.
        for (var i = -5; i <= 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.21f);
            // The remainder keeps its sign: odd ribs on the left go back to -1, those on the right
            // forward to 1, and even ones stay flat.
            c.Bend(coral, 1.3f, 0.7f, 0, new(0, -8, 0), new(sin * 16, -10 - cos * 16, 0), new(sin * 34, -8 - cos * 40, i % 2));
        }
        // The last ring is 37 wide and 39 high about y = -9, so in the middle it meets the ribs'
        // tips at -48.
        for (var ring = 1; ring <= 5; ring++)
            c.Bend(coral.Lit(0.16f), 0.6f, 0.6f, 0, [.. Enumerable.Range(-5, 11).Select(i => new Vector3(MathF.Sin(i * 0.21f) * (5 + ring * 6.4f), -9 - MathF.Cos(i * 0.21f) * (4 + ring * 7), 0.6f))]);
    });

    /// <summary>Long leaves that stand in the water, or hang.</summary>
    public static Sculpture Kelp(int leaves, float wide, float high, int number = 0, float sway = 8) => new(c =>
    {
        for (var i = 0; i < leaves; i++)
        {
            // Leaves stand evenly about the middle: four of them over 60 come at -22.5, -7.5, 7.5
            // and 22.5. Number shifts only the waves, so height and bend change while the places
            // stay.
            var (x, tall, turn) = (((i + 0.5f) / leaves - 0.5f) * wide, high * (0.74f + 0.26f * MathF.Abs(MathF.Sin(i * 2.3f + number))), i * 1.9f + number);
            var green = Weed.Lit(MathF.Sin(i * 1.7f) * 0.16f);
            // The sway grows from nothing at the root to its full measure at the tip, so the foot
            // of a leaf stays where it was put.
            Vector3[] way = [.. Enumerable.Range(0, 8).Select(at => new Vector3(x + MathF.Sin(at * 1.1f + turn) * sway * at / 7, -tall * at / 7, MathF.Cos(turn + at * 0.8f) * 3 + i % 3 * 2))];
            c.Bend(green, 1.2f, 0.6f, 0, way);
            // Root and tip stay bare. at * 17 % 20 goes from left to right and gives 17, 14, 11,
            // 8, 5, 2, an uneven turn. Blades shrink upwards, but centre plus half height is 0.6
            // each time, so they keep touching the stem.
            for (var at = 1; at < 7; at++)
                foreach (var side in new[] { -1, 1 })
                    using (c.At(way[at].X, way[at].Y, way[at].Z, side * 24 + at * 17 % 20, roll: side * (46 - at * 3)))
                        c.Ball(green.Lit(0.07f * side + at * 0.02f), new(0, -7.4f + at * 0.4f, 0), new Vector3(3.5f - at * 0.2f, 8 - at * 0.4f, 1));
        }
    });

    public static Sculpture Star { get; } = new(c =>
    {
        c.Ball(Orange, new(0, -1.6f, 0), new Vector3(3.4f, 1.8f, 3.4f));
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            c.Rod(Orange, 2.2f, 0.9f, 2, new(sin * 2, -1.4f, cos * 2), new(sin * 10, -0.8f, cos * 10));
            // The dots sit 4, 6 and 8 out along the arm and sink from -2.56 to -2.12, as the arm
            // gets thinner.
            for (var dot = 2; dot < 5; dot++)
                c.Ball(Makings.White, new(sin * dot * 2, -3 + dot * 0.22f, cos * dot * 2), 0.5f);
        }
    });

    /// <summary>He holds himself straight, and bows to whoever comes by.</summary>
    public static Sculpture Seahorse { get; } = new(c =>
    {
        var gold = new Material(new(248, 192, 84), Grain.Leather, 0.6f, 0.5f);
        c.Bend(gold, 3, 5, 0, new(1, -23, 0), new(3, -16, 0), new(1, -8, 0));
        c.Bend(gold, 4.8f, 1, 2, new(1, -9, 0), new(-3, 0, 0), new(-2, 8, 0), new(4, 10, 0), new(5, 5, 0), new(2, 4, 0));
        c.Ball(gold, new(0, -28, 0), new Vector3(4.4f, 4.2f, 3.6f), join: 2);
        c.Rod(gold, 1.7f, 1.3f, 1, new(-3, -27, 0), new(-9, -25, 0));
        c.Ball(gold, new(-9.4f, -25, 0), 1.7f, join: 0.5f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Makings.White, new(-1, -29, side * 3), 1.5f);
            c.Ball(Makings.Dark, new(-1.6f, -29, side * 4), 0.9f);
        }
        for (var i = 0; i < 4; i++)
            c.Rod(Pink, 0.9f, 0.4f, 0, new(i * 1.4f - 1, -31, 0), new(i * 2 - 0.4f, -35 + i * 0.8f, 0));
        for (var i = 0; i < 5; i++)
            c.Bend(Pink, 0.7f, 0.4f, 0, new(5, -19 + i * 2, 0), new(10, -21 + i * 3, 0));
        // These ridges are on the front only, so he is meant to be seen from plus z, looking left.
        for (var i = 0; i < 6; i++)
            c.Rod(gold.Lit(-0.2f), 0.5f, 0.5f, 0, new(-2.6f, -20 + i * 2.6f, 3.4f), new(3.6f, -20.4f + i * 2.6f, 3.6f));
    });

    /// <summary>A small fish that goes with others.</summary>
    public static Sculpture Fish(SKColor colour) => new(c =>
    {
        var skin = Makings.Glaze(colour);
        c.Ball(skin, new(0, -4, 0), new Vector3(7, 3.8f, 2));
        c.Cut(skin.Lit(0.2f), "M5 -4L11 -8.4L9.4 -4L11 0.4Z", 1, 0.4f, join: 1);
        c.Cut(skin.Lit(0.2f), "M-2 -7L3 -10L4 -6Z", 0.8f, 0.3f, join: 0.6f);
        // There is an eye on the front side only; turned about, the fish would have none.
        c.Ball(Makings.White, new(-4, -4.8f, 1.5f), 1.2f);
        c.Ball(Makings.Dark, new(-4.3f, -4.8f, 2.4f), 0.7f);
    });

    /// <summary>It belongs on a door. It has a swallow on it, and a neck for a rod.</summary>
    public static Sculpture Knob { get; } = new(c =>
    {
        // Half an outline, turned about the upright axis. It is widest, 7.6, at y = -12, where the
        // hoop of 7.5 goes.
        c.Turned(ClayPlates.Gold, "M0 0L4.2 0L4.2 -1.4L2.4 -2.4L2.4 -5C6 -6 7.6 -9 7.6 -12C7.6 -16 4 -19 0 -19Z", 0.4f);
        c.Hoop(Brass.Lit(0.3f), -12, 7.5f, 0.5f);
        using var sign = c.At(0, -12.4f, 7.1f, scale: 0.09f);
        c.Cut(Brass.Lit(-0.5f), Engraving.SwallowOutline, 12, 1);
    });

    /// <summary>A hermit with nothing around him but what he lives in.</summary>
    public static void Hermit(Clay c, float size, bool isGlad)
    {
        using var whole = c.At(0, 0, 0, scale: size);
        var shell = Makings.Glaze(new(236, 104, 74));
        c.Ball(shell, new(0, -4, 1), new Vector3(4.4f, 3.2f, 4));
        foreach (var side in new[] { -1, 1 })
        {
            // Three legs a side, fanned from front to back, with their feet on y = 0.
            for (var i = 0; i < 3; i++)
                c.Bend(shell.Lit(-0.08f + i * 0.05f), 0.9f, 0.4f, 0, new(side * 3, -3.6f, 3 - i), new(side * (7 + i), -6 + i * 0.6f, 4 - i * 1.4f), new(side * (9 + i * 1.3f), 0, 6 - i * 2.6f));
            // The arm's end and the claw's place below are chosen by the same isGlad: raised to -9
            // and -11, or held low at -3.4 and -5.2. Change one without the other and the claw
            // comes off.
            c.Bend(shell, 1.1f, 1.3f, 0, new(side * 2.6f, -4, 4), new(side * 5, isGlad ? -5 : -3, 8), new(side * (isGlad ? 4 : 6.4f), isGlad ? -9 : -3.4f, 10));
            using (c.At(side * (isGlad ? 4 : 7), isGlad ? -11 : -5.2f, 10.6f, 0, isGlad ? 0 : 8, side * (isGlad ? -14 : 26)))
            {
                c.Ball(shell.Lit(0.1f), default, new Vector3(2.1f, 2.9f, 1.6f));
                c.Cut(shell.Lit(-0.2f), "M0 0.6C0.5 -0.6 1 -2.6 1.1 -5L-0.5 -5C-0.5 -2.6 -0.4 -0.6 0 0.6Z", 9, 0.15f, cut: true);       // open
            }
            c.Rod(shell, 0.5f, 0.5f, 0, new(side * 1.5f, -6, 3), new(side * 2, -9.6f, 4));
            c.Ball(Makings.White, new(side * 2.1f, -10.6f, 4.2f), 1.6f);
            c.Ball(Makings.Dark, new(side * 1.9f, -10.5f, 5.5f), 0.85f);
        }
        // The square bends the mouth. If he is glad its corners rise to -3.4 - 1.96 * 0.5 = -4.38;
        // if not, they drop to about -2.8.
        c.Bend(Makings.Dark, 0.3f, 0.3f, 0, [.. new[] { -1.4f, -0.7f, 0, 0.7f, 1.4f }.Select(x => c.Skin(new(x, -3.4f - x * x * (isGlad ? 0.5f : -0.3f), 1), Vector3.UnitZ))]);
    }

    /// <summary>Blue and white, without an egg.</summary>
    public static Sculpture EggCup { get; } = new(c =>
    {
        var china = Makings.Glaze(new(240, 240, 232));
        c.Turned(china, "M0 0L4.6 0L4.2 -1.2L1.5 -2.6L1.5 -4.4C5 -5.4 6.2 -8.6 6.3 -12L0 -12Z", 0.3f);
        // Hollows the cup. The cut goes up to -12.6, past the rim at -12, so that no skin is left
        // across the opening.
        c.Turned(china.Lit(-0.3f), "M0 -7L3.6 -7.4L5.4 -12.6L0 -12.6Z", 0.3f, cut: true);
        foreach (var (y, radius) in new[] { (-11f, 6.3f), (-8, 5.96f) })
            c.Hoop(Makings.Glaze(new(54, 96, 186)), y, radius, 0.34f);
        c.Hoop(Makings.Glaze(new(54, 96, 186)), -0.7f, 4.4f, 0.34f);
        foreach (var at in Makings.Circle(9, 6.1f, -9.5f))
            c.Ball(Makings.Glaze(new(54, 96, 186)), at, 0.7f);
    });

    /// <summary>So that nobody takes it for a goblet.</summary>
    public static Sculpture EggCupWithShell { get; } = new(c =>
    {
        c.Put(EggCup);
        Material shell = new(new(236, 192, 146), Grain.None, 1, 0, 0.25f);
        c.Ball(shell, new(0, -13, 0), new Vector3(5, 6.6f, 5));
        // Squares stood on a corner, 2.2 apart, bite down to about -15.6 and leave a jagged edge;
        // the block after them takes off what is above -18.5.
        for (var i = 0; i < 6; i++)        // somebody has had the rest
            using (c.At(i * 2.2f - 5.5f, -18, 0, roll: 45))
                c.Block(shell, default, new(3.4f, 3.4f, 14), 0.1f, cut: true);
        c.Block(shell, new(0, -22, 0), new(14, 7, 14), 0.1f, cut: true);
        // The inside comes out last: half a unit less at the sides leaves a thin wall. It stays
        // within the egg's own outline, so the cup below keeps its shape.
        c.Ball(shell.Lit(-0.2f), new(0, -14, 0), new Vector3(4.5f, 6, 4.5f), cut: true);
    });

    /// <summary>Three vanes, and nothing yet in front.</summary>
    public static Sculpture Shaft { get; } = new(c =>
    {
        ShaftOf(c);
        // A clasp for a blade, and the thread that is to hold it.
        foreach (var side in new[] { -1, 1 })
            c.Block(Brass.Lit(0.1f), new(side * 2.2f, -58.4f, 0), new(1.1f, 9, 3.4f), 0.3f);
        c.Block(Brass, new(0, -54.6f, 0), new(5.4f, 1.8f, 3.6f), 0.4f);
        // The thread winds from -47 to -52.2, below the clasp, and its loose end starts at the
        // first turn.
        for (var i = 0; i < 5; i++)
            c.Hoop(Makings.Cloth(Makings.Red), -47 - i * 1.3f, 1.7f, 0.6f);
        c.Bend(Makings.Cloth(Makings.Red), 0.5f, 0.4f, 0, new(1.6f, -47, 1), new(5, -44, 1.4f), new(4, -39, 1), new(8, -36, 0.6f));
    });

    /// <summary>A short blade in a cork grip: it swims.</summary>
    public static Sculpture Knife { get; } = new(c =>
    {
        c.Rod(new(new(214, 168, 112), Grain.Leather, 0.6f, 1), 2.1f, 1.8f, 0, new(0, -2, 0), new(0, -13, 0));
        foreach (var y in new[] { -2f, -13 })
            c.Hoop(Brass, y, 2, 0.5f);
        Blade(c, -14);
        // The swallow is 136 * 0.034 = 4.6 deep, more than the grip is thick, so one cut shows on
        // both sides.
        using var sign = c.At(0, -7.6f, 0, scale: 0.034f);
        c.Cut(Makings.Glaze(Makings.Red), Engraving.SwallowOutline, 136, 1);
    });

    /// <summary>The shaft with the knife as its tip.</summary>
    public static Sculpture Arrow { get; } = new(c =>
    {
        ShaftOf(c);
        // The grip starts at -54 and swallows the last two units of the shaft, which ends at -56.
        c.Rod(new(new(214, 168, 112), Grain.Leather, 0.6f, 1), 1.9f, 1.7f, 0, new(0, -54, 0), new(0, -63, 0));
        for (var i = 0; i < 4; i++)
            c.Hoop(Makings.Cloth(Makings.Red), -55 - i * 1.2f, 2, 0.5f);
        Blade(c, -64);
    });

    /// <summary>
    /// The outline begins one unit below y, so y has to be one above the end of the grip: -14 for a
    /// grip that ends at -13, -64 for one that ends at -63.
    /// </summary>
    private static void Blade(Clay c, float y)
    {
        using var blade = c.At(0, y, 0);
        c.Cut(new(new(214, 226, 232), Grain.Metal, 1, 0.3f, 1), "M-2 1L2 1L2.2 -8C2 -12 0.6 -14.6 -1.4 -16C-2.2 -12 -2.2 -6 -2 1Z", 0.9f, 0.3f);
    }

    private static void ShaftOf(Clay c)
    {
        c.Rod(Material.Oak.Lit(0.25f), 1.3f, 1.3f, 0, new(0, 0, 0), new(0, -56, 0));
        // Vanes stand 120 degrees apart. Their inner edge is at 1, inside the shaft's 1.3, so they
        // don't float beside it.
        for (var i = 0; i < 3; i++)
            using (c.At(0, -9, 0, 30 + i * 120))
                c.Cut(Makings.Cloth(i == 0 ? Makings.Red : new(240, 232, 214)), "M1 8L4.8 10L4.8 -4L1 -11Z", 0.8f, 0.3f);
        c.Hoop(Brass, -55, 1.4f, 0.5f);
    }

    /// <summary>It was thrown to people in need.</summary>
    public static Sculpture Cord { get; } = new(c =>
    {
        var red = Makings.Cloth(new(220, 62, 56));
        // Six rings laid flat, 1.9 above one another. The remainders by two and three push them
        // about out of step, so that the coil looks thrown and not stacked.
        for (var i = 0; i < 6; i++)
            using (c.At(i % 2 * 0.8f, -1.4f - i * 1.9f, i % 3 * 0.5f, 0, 90))
                c.Ring(red.Lit(i % 2 * 0.14f), default, 11 - i % 3 * 0.7f, 1.3f);
        c.Bend(red.Lit(0.1f), 1.2f, 1.1f, 0, new(8, -12, 5), new(14, -9, 8), new(17, -1.4f, 7), new(23, -1.2f, 10));
        c.Bend(red.Lit(0.2f), 1.1f, 1.1f, 0, new(-3, -13, 9), new(0, -7, 13.6f), new(3, -1, 11));
    });

    /// <summary>A diver's hand on a long sleeve, with its fingers up.</summary>
    public static Sculpture Glove(int side) => new(c =>
    {
        var leather = new Material(new(214, 116, 70), Grain.Leather, 0.8f, 0.8f);
        // The wrist is near y = 0 and the sleeve runs down to 190, so whoever places it has to
        // hide the lower end.
        c.Bend(Canvas, 8.6f, 11, 0, new(0, -4, 0), new(side * 1, 60, 0), new(0, 190, 0));
        foreach (var y in new[] { 8f, 20, 33, 47, 66, 88, 112 })
            c.Bend(Canvas.Lit(-0.16f), 0.8f, 0.8f, 0, new(-8.4f, y, 5), new(0, y + 3, 9.4f), new(8.4f, y + 1, 5));
        using (c.At(0, -5, 0, 0, 90))
            c.Ring(Material.Copper.Lit(0.1f), default, 8.6f, 2.2f);
        c.Ball(leather, new(0, -14, 0), new Vector3(8.4f, 9, 4.6f));
        for (var i = 0; i < 4; i++)
        {
            // Fingers stand at -6, -2, 2 and 6. The distance from 1.6 makes the third the longest
            // and the first the shortest, and the last two points curl them forward.
            var x = -6 + i * 4;
            c.Bend(leather, 2.7f, 2.3f, 1.4f, new(x, -19, 0), new(x * 1.16f, -27 + MathF.Abs(i - 1.6f), 2), new(x * 1.1f, -28 + MathF.Abs(i - 1.6f), 8), new(x, -23, 11));
        }
        // Side, 1 or -1, puts the thumb to the right or the left, and so makes it one hand or the
        // other.
        c.Bend(leather, 3, 2.5f, 2, new(side * 6, -10, 2), new(side * 12, -16, 5), new(side * 9, -21, 10));
        for (var i = 0; i < 3; i++)
            c.Rod(leather.Lit(0.24f), 0.4f, 0.4f, 0, c.Skin(new(-4 + i * 4, -10, 0), Vector3.UnitZ), c.Skin(new(-4 + i * 4, -16, 0), Vector3.UnitZ));
    });

    /// <summary>A pane of her helmet.</summary>
    public static Sculpture Pane { get; } = new(c =>
    {
        // Ring and rim reach 9.6 + 2.3 = 11.9 from the centre, so raising it by 12 stands the pane
        // on the ground.
        using var up = c.At(0, -12, 0);
        c.Ring(Material.Copper.Lit(0.12f), default, 9.6f, 2.3f);
        c.Ball(Makings.Glass(new(150, 226, 232)), new(0, 0, -1), new Vector3(8.6f, 8.6f, 3));
        c.Ball(Makings.White, new(-3.4f, -3.6f, 1.6f), new Vector3(1.9f, 1.2f, 0.6f));
        // The circle's points lie flat, so their Z is used as height here to set the rivets
        // upright around the ring.
        foreach (var at in Makings.Circle(8, 9.6f, 0))
            c.Ball(Brass.Lit(0.2f), new(at.X, at.Z, 2.2f), 0.8f);
    });
}
