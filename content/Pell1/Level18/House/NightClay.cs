/*
 * Models the clay pieces of the night house, from shutter, gate and nest to the two lamps, the
 * switchboard and the dressing-up chest. Each Sculpture wraps a builder that lays shapes into a
 * Clay; fixed pieces are static properties, while the lamps are methods because they come lit or
 * dark. Bars and Straws hold what two pieces have in common, so a gate looks the same shut and
 * open and the rim matches its nest. Height runs towards negative y, and positive z comes towards
 * the viewer. Pieces that fit into one another repeat each other's coordinates, so a socket or
 * clamp can't be moved alone.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level18.HouseClay;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>What is behind the shutter. It might be anybody's first bedroom.</summary>
internal static class NightClay
{
    /// <summary>
    /// Static initialisers run from top to bottom. These stand above the sculptures that use them,
    /// so that even a builder run at once would find them set.
    /// </summary>
    private static readonly Material Snail = Glaze(new(214, 112, 96)), Duck = Glaze(new(240, 196, 72)), Cloud = new(new(142, 88, 58), Grain.Cloth, 1, 1.4f);

    /// <summary>Slats, and what the kitchen's clock says: a sun that comes up, and a spoon.</summary>
    public static Sculpture Shutter { get; } = new(c =>
    {
        // The slats lie 15 apart, the lowest at -8 and the last at -8 - 15 * 15 = -233. Neighbours
        // differ in shade by 0.04, so that they can be told apart.
        for (var i = 0; i < 16; i++)
            c.Rod(Slat.Lit(i % 2 * 0.04f - 0.02f), 8.4f, 8.4f, 0, new(-164, -8 - i * 15, 0), new(164, -8 - i * 15, 0));
        c.RisingSun(Glaze(new(240, 180, 70)), new(0, -128, 8), 44);
        using (c.At(0, -46, 10, 0, 0, 90, 1.5f))
        {
            c.Ball(Ivory, new(0, -26, 0), new Vector3(8, 12, 2));
            c.Rod(Ivory, 2.2f, 3, 0, new(0, -16, 0), new(0, 26, 0));
        }
    });

    /// <summary>As of a cot, and as thick as an arm. In its middle a brass plate.</summary>
    public static Sculpture Gate { get; } = new(c => Bars(c));

    /// <summary>The same, turned on its hinges to the left.</summary>
    public static Sculpture GateOpen { get; } = new(c =>
    {
        // The outer step goes to the hinge and turns there; the inner one pushes the bars 88 to
        // the right. Their left end at -86 thus lands 2 from the hinge. In the other order the
        // gate would spin about its middle.
        using (c.At(-88, 0, 4, -84))
        using (c.At(88, 0, 0))
            Bars(c);
    });

    /// <summary>
    /// Shared by both gates. It hangs the plate as well, so the plate swings along when the gate
    /// stands open.
    /// </summary>
    private static void Bars(Clay c)
    {
        foreach (var y in new[] { -18f, -176 })
            c.Rod(Ivory, 7, 7, 0, new(-86, y, 0), new(86, y, 0));
        for (var i = 0; i < 6; i++)
        {
            // Centres the six uprights: 0 gives -75, 5 gives 75, well inside the crossbars, which
            // end at 86 on either side.
            var x = i * 30f - 75;
            c.Rod(Ivory.Lit(i % 2 * 0.03f), 5.6f, 5.6f, 0, new(x, -18, 0), new(x, -176, 0));
            c.Ball(Glaze(i % 2 == 0 ? new SKColor(214, 96, 84) : new SKColor(92, 156, 176)), new(x, -52, 0), new Vector3(9, 8, 9));
        }
        Plate(c);
    }

    /// <summary>Four animals walk home. In a corner a swallow, and one hook.</summary>
    private static void Plate(Clay c)
    {
        // Stays in force to the end of the method, so that all below is measured from the middle
        // of the plate. The height is negated because up is negative.
        using var place = c.At(0, -PlateHeight, 10);
        c.Block(Brass, default, new(62, 44, 4), 2.4f);
        c.Block(Brass.Lit(-0.14f), new(0, 0, 1.6f), new(54, 36, 2), 1.4f);
        foreach (var (x, y) in new[] { (-27f, -18f), (27, -18), (-27, 18), (27, 18) })
            c.Ball(Brass.Lit(0.12f), new(x, y, 2.6f), 1.4f);
        c.Bend(Steel, 0.9f, 0.7f, 0, new(0, -9, 2), new(0, -8, 7), new(0, -4, 8), new(0, -4.6f, 11));
        using (c.At(20, 11, 3, scale: 0.1f))
            c.Cut(Dark, Engraving.SwallowOutline, 8, 1);
    }

    /// <summary>Straw, pressed into the shape of somebody round.</summary>
    public static Sculpture Nest { get; } = new(c =>
    {
        Straws(c, 0, 26);
        c.Ball(Hay.Lit(-0.2f), new(0, -2, 0), new Vector3(58, 9, 29));
        // Loose straws, scattered by remainders and so the same at every build. Number 3 starts at
        // x 111 - 75 = 36, z 9, and ends at x 42, z 15, 12 higher up.
        for (var i = 0; i < 16; i++)
            c.Rod(Hay.Lit(0.12f), 0.9f, 0.6f, 0, new(i * 37 % 150 - 75, -20, i * 13 % 30), new(i * 37 % 150 - 75 + i % 5 * 6 - 12, -32, i * 13 % 30 + 6));
    });

    /// <summary>Its front alone: whoever sits in it has that before his feet.</summary>
    public static Sculpture NestRim { get; } = new(c => Straws(c, -7, 7));

    /// <summary>
    /// Lays five rows of straws from index first up to, but not including, end. A full turn has 26
    /// of them. A negative first also stands for "rim", and changes how the rows are shifted.
    /// </summary>
    private static void Straws(Clay c, int first, int end)
    {
        for (var row = 0; row < 5; row++)
            for (var i = first; i < end; i++)
            {
                // In the whole nest each row starts 0.5 radians further round, so that no joints
                // line up. The rim takes 0.02 instead: with 0.5 its fifth row would be 2 radians
                // off, and no longer in front.
                var from = i * MathF.Tau / 26 + (first < 0 ? row * 0.02f : row * 0.5f);
                // A point on the oval of this row, which widens from 60 by 30 at the bottom to 80
                // by 38 at the top. Index -7 occurs in the rim, and C# keeps the sign in a
                // remainder; adding 30 keeps it positive.
                Vector3 On(float on, float more) => new(MathF.Sin(from + on) * (60 + row * 5 + more), -5 - row * 6.4f - (i + 30) % 3 * 1.6f - more * 0.5f, MathF.Cos(from + on) * (30 + row * 2 + more));
                c.Bend(Hay.Lit(((i + 30) * 7 + row) % 5 * 0.06f - 0.14f), 2.8f, 1.6f, 0, On(0, 0), On(0.2f, 2), On(0.42f, (i + 30) % 4 * 2 - 2));
            }
    }

    /// <summary>His own, mended, over the rim of the nest.</summary>
    public static Sculpture BlanketInNest { get; } = new(c =>
    {
        c.Cover(new(n => { n.Ball(Hay, new(0, -14, 4), new Vector3(52, 17, 32)); n.Ball(Hay, new(22, -20, 0), new Vector3(24, 15, 20)); }), Cloud, Cloud.Lit(0.14f), -3, 2.4f, 2);
        c.Seam(Cloth(new(248, 204, 116)), 1.8f, 5.4f, 11, new(0, -8, 6), new Vector3(-0.8f, -0.8f, 0.7f), new Vector3(0, -0.9f, 0.8f), new Vector3(0.8f, -0.6f, 0.8f));
    });

    /// <summary>A dark room behind his room. Somebody is in it, and would rather not be.</summary>
    public static Sculpture Den { get; } = new(c =>
    {
        // A curve doesn't reach its control points: this arch peaks near -187, not at -206. The
        // dark one below peaks near -180 and is 8 narrower on each side, which leaves a pale frame
        // around it.
        c.Cut(Ivory.Lit(-0.1f), "M-62 0L-62 -130C-62 -206 62 -206 62 -130L62 0Z", 5, 1.4f);
        c.Cut(Night, "M-54 0L-54 -130C-54 -196 54 -196 54 -130L54 0Z", 7, 0.4f);
    });

    /// <summary>As much of him as the evening shows. He holds on to himself.</summary>
    public static Sculpture InTheDark { get; } = Gorilla.In(new(new(Look: new(-0.8f, 0.1f), Brows: 1, Smile: -0.5f), new(-20, -62, 48), new(20, -62, 48), Turn: -10, Nod: 2, Blanket: BlanketWorn.NotYet)).Dyed(0, -0.12f);

    /// <summary>Three legs, as high as a knee: what his lamps stand on.</summary>
    public static void Stool(this Clay c, float x, float y, float z, SKColor seat)
    {
        using var place = c.At(x, y, z);
        // The legs lean inwards, to 0.7 of their spread on the floor. They end at -54, within the
        // seat, which begins at -52, so no gap shows.
        foreach (var at in Circle(3, 22, 0))
            c.Rod(Ivory, 4, 4, 0, at, new(at.X * 0.7f, -54, at.Z * 0.7f));
        c.Turned(Glaze(seat), "M0 -52L30 -52L31 -56L29 -59L0 -59Z", 1);
    }

    /// <summary>The house is his shade. It stands on his gatepost.</summary>
    public static Sculpture SnailLamp(bool isLit) => new(c =>
    {
        var shade = new Material(new(238, 158, 120), Grain.None, 1, 0, 0.5f) { Glow = isLit ? 0.6f : 0 };
        c.Bend(Snail, 5, 4, 0, new(-20, -5, 0), new(-4, -4.6f, 0), new(14, -5, 0), new(22, -12, 0), new(24, -22, 0));
        c.Ball(Snail, new(24, -24, 0), new Vector3(6.6f, 6.4f, 6));
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(Snail, 1.1f, 1, 0, new(25, -28, side * 2.6f), new(27 + side, -38, side * 4.4f));
            c.Ball(Dark, new(27 + side, -39, side * 4.4f), 2);
        }
        c.Ball(shade, new(-3, -23, 0), new Vector3(18.6f, 18, 11));
        // Winds a line over the shell: 30 points, half a radian apart, from 0.9 of its radius in
        // to 0.03. The root lifts each point to the surface, z 4.8 for the first and nearly 11 for
        // the last. Middle and radii repeat those of the ball above, and must change with it.
        c.Bend(Snail.Lit(-0.1f), 1.7f, 1, 0, [.. Enumerable.Range(0, 30).Select(i => (Turn: i * 0.5f, Far: 0.9f - i * 0.03f)).Select(at => new Vector3(-3 + MathF.Sin(at.Turn) * at.Far * 18.6f, -23 - MathF.Cos(at.Turn) * at.Far * 18, 11 * MathF.Sqrt(1 - at.Far * at.Far)))]);
    });

    public static Sculpture DuckLamp(bool isLit) => new(c =>
    {
        var body = new Material(new(250, 214, 110), Grain.None, 1, 0, 0.5f) { Glow = isLit ? 0.2f : 0 };
        c.Ball(body, new(2, -16, 0), new Vector3(21, 15, 14));
        c.Ball(body, new(19, -22, 0), new Vector3(8, 7, 6), join: 5);
        c.Ball(body, new(-10, -36, 0), new Vector3(12.6f, 12, 11.4f), join: 4);
        // The beak points left and the snail's head right, so with the snail on the left post and
        // the duck on the right they look at each other.
        c.Ball(Glaze(new(236, 122, 60)), new(-23, -34, 1), new Vector3(6.6f, 2.8f, 5));
        c.Ball(Dark, new(-14, -39, 10), 2);
        c.Ball(Duck.Lit(-0.12f), new(6, -18, 12.4f), new Vector3(10, 6.6f, 3.4f));
        c.Turned(Brass, "M0 0L12 0L10 -3L0 -3Z", 0.4f);
    });

    /// <summary>A socket, two clamps, and drawn above them what they are for: a snail and a duck.</summary>
    public static Sculpture SwitchBoard { get; } = new(c =>
    {
        c.Block(Steel.Of(new(112, 132, 150)), default, new(36, 52, 5), 2);
        c.Block(Ivory, new(0, -15, 2), new(29, 15, 2.4f), 1);
        // The real lamps at a fifth of their size, always dark. Whoever reshapes a lamp changes
        // this picture too.
        using (c.At(-7, -10, 3.6f, scale: 0.2f))
            c.Put(SnailLamp(false));
        using (c.At(7, -10, 3.6f, scale: 0.2f))
            c.Put(DuckLamp(false));
        foreach (var side in AnimalParts.Sides)        // a wire from each clamp up to its lamp
        {
            c.Bend(side < 0 ? Glaze(new(206, 74, 66)) : Glaze(new(232, 178, 62)), 0.6f, 0.6f, 0, new(side * 11, 13, 3.4f), new(side * 12.4f, 6, 3.6f), new(side * 9, 0, 3.4f), new(side * 9, -8, 3.2f));
            foreach (var y in new[] { -23f, 23 })
                c.Screw(new(side * 15, y, 2.8f), 1.3f);
            c.Ball(Ivory, new(side * 11, 22, 2.4f), new Vector3(2.2f, 1.6f, 0.8f));
        }
        foreach (var (x, y, radius) in new[] { (-17f, -6f, 3f), (17, 10, 4), (-10, 25, 4), (16, -24, 3) })
            c.Worn(Steel.Of(new(112, 132, 150)), new(x, y, 2), radius);
        c.Ring(Brass, new(0, 3, 3), 4.4f, 1.3f);
        c.Ball(Night, new(0, 3, 2.4f), new Vector3(3.6f, 3.6f, 1));
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Brass, new(side * 11, 16, 3.4f), new(5.4f, 7, 4), 0.8f);
            c.Block(Dark, new(side * 11, 16, 5.5f), new(1, 5, 0.6f), 0.2f);
        }
    });

    /// <summary>
    /// Modelled in the coordinates of the switchboard, whose brass ring also sits at 0, 3. Put both
    /// at the same place and the bulb is in its socket.
    /// </summary>
    public static Sculpture BulbInSocket { get; } = new(c =>
    {
        using (c.At(0, 3, 2, nod: 74))
            c.Put(Finds.LightBulb);
    });

    public static Sculpture CableInClamps { get; } = new(c =>
    {
        // Both ends lie at 11 to either side, where the board has its clamps. The loop hangs down
        // to 29, below the board's lower edge at 26, and the pale strip is wrapped around that
        // lowest point.
        c.Bend(Dark, 1.5f, 1.5f, 0, new(-11, 14, 6), new(-12, 24, 9), new(0, 29, 10), new(12, 24, 9), new(11, 14, 6));
        c.Block(new(new(238, 186, 148), Grain.None), new(0, 29, 11), new(9, 5, 3.4f), 1.4f);
    });

    public static Sculpture FirstAidBox { get; } = new(c =>
    {
        c.Block(Glaze(new(232, 226, 214)), default, new(36, 28, 12), 2.4f);
        c.Heart(Glaze(Red), new(0, 0, 5.6f), 8);
        c.Bend(Steel, 1, 1, 0, new(-7, -14, 0), new(-5, -18, 0), new(5, -18, 0), new(7, -14, 0));
    });

    /// <summary>On its side, so that it can roll away.</summary>
    public static Sculpture CableDrum { get; } = new(c =>
    {
        // The axle runs from front to back, at a height of 27. That is also the radius of the
        // discs, so the drum just touches the floor.
        foreach (var z in new[] { -13f, 13 })
        {
            using (c.At(0, -27, z, 0, 90))
                c.Turned(Oak.Lit(0.06f), "M0 -2L27 -2L27 2L0 2Z", 0.8f);
            c.Ring(Oak.Lit(-0.2f), new(0, -27, z + 1.4f), 20, 1);
            for (var i = 0; i < 6; i++)
            {
                // Six bolts, 60 degrees apart, on a circle of 12 about the axle.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
                c.Ball(Steel, new(sin * 12, -27 + cos * 12, z + 2), 1.6f);
            }
        }
        c.Rod(Oak, 12, 12, 0, new(0, -27, -2), new(0, -27, 2));
        c.Block(Steel.Of(new(112, 132, 150)), new(0, -27, 15.4f), new(15, 15, 1.6f), 0.6f);
        c.Block(Dark, new(0, -27, 16), new(5, 5, 1.4f), 0.2f);
    });

    /// <summary>Full to the brim: a clown's sleeve, a crown, a nose.</summary>
    public static Sculpture DressingUpChest { get; } = new(c =>
    {
        c.Block(Glaze(new(86, 128, 170)), new(0, -16, 0), new(58, 32, 34), 2.4f);
        foreach (var x in new[] { -20f, 20 })
            c.Block(Brass, new(x, -16, 0), new(5, 33, 35), 0.8f);
        // The origin is moved to the upper back edge of the chest and tilted there. The lid lies
        // 16 in front of it, so it opens as on a hinge.
        using (c.At(0, -32, -17, 0, 66))
            c.Block(Glaze(new(96, 140, 182)), new(0, -3, 16), new(60, 6, 34), 2.4f);
        foreach (var (x, colour) in new[] { (-18f, new SKColor(240, 190, 70)), (-4, new(214, 84, 90)), (10, new(120, 176, 120)), (20, new(238, 226, 204)) })
            c.Ball(Cloth(colour), new(x, -33, x * 0.2f), new Vector3(11, 7, 11));
        c.Bend(Cloth(new(240, 190, 70)), 5, 6, 0, new(-20, -36, 8), new(-27, -32, 17), new(-28, -16, 20));
    });

    /// <summary>"Lantern walk": they set out, to the right.</summary>
    public static Sculpture Poster { get; } = new(c =>
    {
        c.Block(new(new(44, 54, 104), Grain.Paper), default, new(66, 50, 1), 0.3f);
        // Larger by 3 both ways and set 0.4 back, it shows as a border 1.5 wide around the blue
        // sheet.
        c.Block(new(new(232, 208, 160), Grain.Paper), new(0, 0, -0.4f), new(69, 53, 1), 0.3f);
        c.Bend(new(new(76, 92, 142), Grain.Paper), 2, 2, 0, new(-32, 17, 0), new(-10, 15, 0), new(12, 17.4f, 0), new(32, 15, 0));
        c.Ball(new(new(248, 224, 150), Grain.None), new(24, -15, 0.6f), new Vector3(5.4f, 5.4f, 0.6f));
        // Remainders again: x falls between -29 and 28, y between -21 and -11, in the sky above
        // the walkers. Star 2 stands at -13, -11.
        for (var i = 0; i < 9; i++)
            c.Ball(new(new(250, 236, 190), Grain.None), new(i * 37 % 58 - 29, -21 + i * 5 % 11, 0.6f), 0.6f);
        // Runs from left to right but counts the answer backwards: entry 3 stands at -27, entry 0
        // at 21. As they walk to the right, the first of the answer leads. It needs at least four
        // entries.
        for (var i = 0; i < 4; i++)
            using (c.At(i * 16 - 27, 15.6f, 1))
                c.Walker(3 - i, LanternWalk.Answer[3 - i]);
        foreach (var (x, y) in new[] { (-32f, -24f), (32, -24), (-32, 24), (32, 24) })
            c.Ball(Glaze(Red), new(x, y, 1), 1.5f);
    });
}
