/*
 * Models the furniture and small things of a laboratory as sculptures, built by lambdas that add
 * shapes to a Clay. Heights are negative, since y grows downwards; standing pieces have their foot
 * near zero, and their fronts lie at positive z. Round things are turned from an outline whose x
 * is the radius and whose y is the height. Variants of one thing share a builder, as with Vial,
 * JugOf and Door, while TeaShelf and Vase put other sculptures inside themselves. Materials are
 * declared first because some properties read them while the class is being initialised.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What stands in the laboratory of Station 48: glass that is stacked like a town, and all that Dorric needs to apologise to it.</summary>
internal static class LabClay
{
    public static readonly Mood Night = new(new(166, 176, 196), new(146, 138, 170), new(255, 236, 204), new(30, 30, 86), 0.9f);

    /// <summary>
    /// Keep these above the sculptures. GreyDoor, for one, calls Plate.Lit while the class is being
    /// initialised, and static fields are filled from top to bottom, so Plate has to be there by
    /// then.
    /// </summary>
    public static readonly Material
        Turquoise = Glaze(new(60, 164, 166)), Enamel = Glaze(new(206, 220, 222)), Raspberry = Glaze(new(206, 52, 98)), Indigo = Glaze(new(62, 70, 140)), Soot = Glaze(new(44, 40, 66)),
        Plate = new(new(138, 152, 184), Grain.Metal, 1, 0.4f, 0.6f), Tile = new(new(98, 128, 170), Grain.Plaster, 1, 0.4f, 0.3f), Shine = new(new(110, 246, 232), Grain.None) { Glow = 0.6f };

    public static readonly Material Wall = new(new(74, 88, 134), Grain.Plaster, 1, 0.5f);

    /// <summary>
    /// Thin pieces such as bridges and stirring rods take a copy through "with" and a lower Clear;
    /// the vial takes a higher one. The copies leave this material as it is, so a change here
    /// reaches them in all but Clear.
    /// </summary>
    public static readonly Material Glass = new(new(176, 222, 228), Grain.None, 1, 0, 1) { Clear = 0.66f };

    /// <summary>
    /// The yellow of lamplight, for windows, the looking lamp and the keyhole. It shares its name
    /// with the Lit method that makes a material lighter or darker, so Lit without brackets is this
    /// field.
    /// </summary>
    private static readonly Material Lit = new(new(255, 214, 128), Grain.None) { Glow = 0.5f };

    // ---- the town

    /// <summary>One house of it. Its windows are lit: somebody has put them there with a very small brush.</summary>
    private static void House(Clay c, float x, float z, SKColor brew, string outline, string filled, params (float X, float Y)[] windows)
    {
        // Moves the origin to the foot of this house until the method returns, so both outlines
        // and the window heights are counted from there.
        using var there = c.At(x, 0, z);
        c.Turned(new Material(brew, Grain.None, 1, 0, 0.8f) { Glow = 0.14f }, filled, 0.3f);
        c.Turned(Glass, outline, 0.5f);
        foreach (var (at, high) in windows)
        {
            // The spot is looked up on the turned shape, so brew and glass have to be there first.
            // The second vector is level and at only leans it sideways: -4 against a depth of 10
            // is about 22 degrees to the left. That keeps windows on the surface however the
            // outline bulges.
            var skin = c.Skin(new(0, high, 0), new(at, 0, 10));
            c.Ball(Lit, skin, new Vector3(1.6f, 2.1f, 0.8f));
        }
    }

    /// <summary>Towers, domes and a cathedral. A street of lamps runs before it.</summary>
    public static Sculpture GlassTown { get; } = new(c =>
    {
        SKColor blue = new(70, 120, 206), green = new(70, 186, 150), lilac = new(136, 112, 210), rose = new(216, 82, 132), teal = new(54, 168, 184);
        // Gabled flasks.
        House(c, -112, 2, green, "M0 0L13 0L3.4 -30L3.4 -42L0 -42Z", "M0 -1L12 -1L7.6 -15L0 -15Z", (-4, -6), (3, -6), (0, -11));
        House(c, -88, -8, lilac, "M0 0L9 0L9 -62L10 -63L0 -63Z", "M0 -1L8 -1L8 -44L0 -44Z", (-3, -10), (3, -10), (-3, -20), (3, -20), (-3, -30), (3, -30), (0, -38));
        House(c, -66, 4, teal, "M0 0L6 0C18 -3 18 -24 8 -29C4 -31 3.6 -33 3.6 -36L3.6 -46L0 -46Z", "M0 -1L6 -1C16.6 -4 16.6 -14 15 -18L0 -18Z", (-6, -9), (0, -9), (6, -9));
        House(c, -42, -9, blue, "M0 0L8 0L8 -50L2.4 -66L2.4 -78L0 -78Z", "M0 -1L7 -1L7 -34L0 -34Z", (-3, -8), (3, -8), (-3, -17), (3, -17), (-3, -26), (3, -26));
        // The cathedral: a still with two spires and a window like a rose.
        House(c, 0, -6, rose, "M0 0L10 0C27 -4 27 -36 11 -44C5 -47 4.6 -52 4.6 -58L4.6 -88L1.6 -104L0 -104Z", "M0 -1L10 -1C25 -5 25 -20 23 -26L0 -26Z", (-9, -10), (0, -10), (9, -10), (-5, -18), (5, -18));
        foreach (var side in AnimalParts.Sides)
        {
            House(c, side * 24, 3, teal, "M0 0L6 0L6 -46L1.4 -64L0 -64Z", "M0 -1L5 -1L5 -30L0 -30Z", (0, -8), (0, -16), (0, -24));
            // A tube from the cathedral's neck to the tip of the side spire. It starts at -62,
            // where the neck runs from -58 to -88, and ends at -62 as well, just under the spire's
            // top at -64. Move the spire and the last two points must follow.
            c.Bend(Glass with { Clear = 0.4f }, 1.6f, 1.6f, 0, new(side * 4, -62, -6), new(side * 14, -74, -4), new(side * 24, -72, 1), new(side * 24, -62, 3));
        }
        House(c, 48, -8, green, "M0 0L11 0L11 -34L10 -35L0 -35Z", "M0 -1L10 -1L10 -22L0 -22Z", (-5, -7), (0, -7), (5, -7), (-5, -15), (0, -15), (5, -15));
        // Stands on the house before it, at the same x and z: that one ends at -35 and this one
        // begins at -36. It is given no windows, so the loop in House has nothing to do.
        House(c, 48, -8, lilac, "M0 -36L12 -36C12 -48 6 -54 0 -55Z", "M0 -37L6 -37L6 -40L0 -40Z");       // a dome
        House(c, 72, 2, blue, "M0 0L13 0L3.2 -34L3.2 -44L0 -44Z", "M0 -1L12 -1L8 -13L0 -13Z", (-4, -6), (3, -6));
        House(c, 92, -9, teal, "M0 0L7 0L7 -70L8 -71L0 -71Z", "M0 -1L6 -1L6 -58L0 -58Z", (0, -9), (0, -18), (0, -27), (0, -36), (0, -45), (0, -54));
        House(c, 112, 3, rose, "M0 0L5 0C15 -3 15 -20 7 -24C3.4 -26 3 -28 3 -31L3 -38L0 -38Z", "M0 -1L5 -1C13.6 -4 13.6 -11 12 -15L0 -15Z", (-5, -7), (0, -7), (5, -7));
        // Bridges.
        c.Bend(Glass with { Clear = 0.4f }, 1.3f, 1.3f, 0, new(-88, -60, -8), new(-80, -72, -8), new(-62, -70, -4), new(-66, -44, 3));
        c.Bend(Glass with { Clear = 0.4f }, 1.3f, 1.3f, 0, new(48, -54, -8), new(52, -66, -6), new(66, -62, 0), new(72, -44, 2));
    });

    /// <summary>As tall as they should be for somebody the size of a rat.</summary>
    public static Sculpture StreetLamp { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L4 0L3 -1.6L1.4 -3L0 -3Z", 0.4f);
        c.Bend(Brass, 0.8f, 0.7f, 0, new(0, -2, 0), new(0, -22, 0), new(1, -33, 0), new(6, -36, 0), new(10, -33, 0));
        // The lantern hangs from the end of the bent post, at x 10 and -33. Its glass is 13 high,
        // so with its foot at -19 it reaches up to -32 and just meets the brass.
        using var hangs = c.At(10, -19, 0);
        c.Turned(Shine, "M0 -0.4L1.6 -0.4C4.8 -1.4 4.8 -6.6 3 -8.4L0 -8.4Z", 0.3f);
        c.Turned(Glass, "M0 0L2 0C6 -1 6 -8 2.6 -9.6L1.7 -13L0 -13Z", 0.3f);
    });

    public const float BenchWide = 268, BenchHigh = 84, BenchDeep = 62;

    /// <summary>White top, turquoise drawers. One of them is for letters of apology.</summary>
    public static Sculpture Bench { get; } = new(c =>
    {
        c.Block(Indigo.Lit(-0.1f), new(0, -40, -2), new(BenchWide - 14, 74, BenchDeep - 10), 2);
        // BenchHigh is the height of the working surface: the slab is 6 thick and centred on -81,
        // so it runs from -84 to -78. The brass strip below hides the joint with the body, which
        // ends at -77.
        c.Block(Enamel.Lit(-0.04f), new(0, -BenchHigh + 3, 0), new(BenchWide, 6, BenchDeep), 1.8f);
        c.Block(Brass.Lit(-0.1f), new(0, -BenchHigh + 6.6f, BenchDeep / 2 - 0.6f), new(BenchWide, 1.6f, 1.6f), 0.5f);
        for (var i = 0; i < 6; i++)
            for (var row = 0; row < 2; row++)
            {
                // Six columns around the middle, from -104 to 104. A front is 38.6 wide in a step
                // of 41.6, which leaves 3 between neighbours. The upper row spans -73 to -49 and
                // the lower one -47 to -9, so there are 2 between the rows.
                var (x, y) = ((i - 2.5f) * 41.6f, row == 0 ? -61f : -28);
                // Gives neighbouring drawers slightly different shades without chance, so the
                // bench looks the same each time. The remainder is 0 to 3, which makes -0.05 to
                // 0.07: the first upper drawer gets -0.05, the second 0.07.
                c.Block(Turquoise.Lit((i * 3 + row * 5) % 4 * 0.04f - 0.05f), new(x, y, BenchDeep / 2 - 6), new(38.6f, row == 0 ? 24 : 38, 3), 1.6f);
                c.Ball(Brass, new(x, y - (row == 0 ? 0 : 8), BenchDeep / 2 - 3.4f), new Vector3(2.2f, 2.2f, 1.6f));
            }
        // The fourth upper drawer is centred on 20.8 and its front ends at -73. The papers are 8
        // high around -72.4, so about 3.4 of them shows above the edge, and the depth keeps the
        // rest inside the front. They lean by -14, 2 and 18 degrees.
        for (var i = 0; i < 3; i++)                     // white corners look out of the fourth
            using (c.At(19 + i * 5, -72.4f, BenchDeep / 2 - 5.6f, 0, 0, i * 16 - 14))
                c.Block(Paper.Lit(0.1f), default, new(10, 8, 0.6f), 0.2f);
    });

    // ---- a ring that waits for something round

    /// <summary>Where the flask stands, above the ground.</summary>
    public const float Ring = -17;

    public static Sculpture RingStand { get; } = new(c =>
    {
        c.Block(Plate.Lit(-0.2f), new(4, -1.2f, -2), new(26, 2.4f, 18), 0.9f);
        c.Rod(Plate, 0.9f, 0.9f, 0, new(14, -1, -6), new(14, -44, -6));
        c.Ball(Raspberry, new(14, -45, -6), 1.8f);
        c.Block(Brass, new(14, Ring + 0.6f, -6), new(4, 4, 4), 1);
        c.Rod(Plate, 0.8f, 0.8f, 0, new(14, Ring + 0.6f, -6), new(4.6f, Ring + 0.6f, -2));
        c.Hoop(Plate.Lit(0.1f), Ring + 0.6f, 5.4f, 0.8f);
        // The cushions are centred on -16 and 1.1 high to either side, so their tops come to
        // -17.1. That is the height Ring promises to whatever stands here; change their size and
        // Ring no longer fits.
        foreach (var at in Circle(3, 5, Ring + 1))         // a soft bed: it has been expected
            c.Ball(Cloth(new(226, 110, 146)), at, new Vector3(1.5f, 1.1f, 1.5f));
    });

    /// <summary>For stirring. It is long, so that one can apologise from a distance.</summary>
    public static Sculpture GlassRod { get; } = new(c =>
    {
        // The tip that stirs is the origin and the handle is at the top, so turning the rod swings
        // it about its tip. Vase relies on that when it leans three of them.
        c.Rod(Glass with { Clear = 0.2f }, 0.6f, 0.6f, 0, new(0, 0, 0), new(0, -27, 0));
        c.Block(Glaze(new(246, 200, 80)), new(0, -28.6f, 0), new(4.2f, 3.4f, 0.9f), 0.4f);
        c.Ball(Glass with { Clear = 0.2f }, new(0, 0, 0), 0.9f);
    });

    /// <summary>Whatever is held before it shows what it is made of.</summary>
    public static Sculpture LookingLamp { get; } = new(c =>
    {
        c.Turned(Indigo, "M0 0L8 0L7 -2L2 -3L1.4 -20L0 -20Z", 0.5f);
        // Nodding by 90 degrees lays the axis of turning level, so the heights in these two
        // outlines become depth. The wide end, at 3 to 6, is the shining one.
        using (c.At(0, -25, 0, 0, 90))
        {
            c.Turned(Indigo.Lit(0.06f), "M0 -6L5 -5C9 -3 11 0 11 4L0 4Z", 0.6f);
            c.Turned(Lit, "M0 3L10 3L10 5L0 6Z", 0.4f);
        }
    });

    // ---- a computer with one round eye

    /// <summary>Where the middle of its screen is, and how large that is.</summary>
    public static readonly Vector3 Screen = new(0, -30, 15);

    public const float ScreenRadius = 15.4f;

    /// <summary>What the first four of its five switches are for.</summary>
    public static readonly string[] Switches = ["light-bulb", "hot-meal", "candle-flame", "spyglass"];

    /// <summary>
    /// Middle of a switch, counted from the middle of the computer. Numbers 0 to 4 give -17.2,
    /// -8.6, 0, 8.6 and 17.2; the number is not checked, and beyond that range there is no socket.
    /// </summary>
    public static float SwitchAt(int number) => (number - 2) * 8.6f;

    public static Sculpture Computer { get; } = new(c =>
    {
        c.Block(Enamel.Lit(-0.02f), new(0, -27, -4), new(48, 50, 34), 6);
        c.Block(Turquoise, new(0, -2, -2), new(52, 4.4f, 38), 1.4f);
        using (c.At(Screen.X, Screen.Y, Screen.Z - 3))
        {
            c.Ring(Brass, default, ScreenRadius + 1.4f, 1.9f);
            // The disc reaches 16.4 and so ends beneath the brass ring, which is centred on 16.8.
            // Its middle is at 1.6 and its rim at 1, which makes the eye bulge a little. Invariant
            // is needed because a decimal comma from the local culture would spoil the outline.
            using (c.At(0, 0, 0, 0, 90))
                c.Turned(new(new(30, 74, 96), Grain.None, 1, 0, 0.7f) { Glow = 0.2f }, FormattableString.Invariant($"M0 -2L{ScreenRadius + 1} -2L{ScreenRadius + 1} 1L0 1.6Z"), 0.4f);
        }
        // Runs one further than Switches, so there are five sockets but four levers. The fifth
        // stays empty here, and Switches[4] does not exist.
        for (var i = 0; i <= Switches.Length; i++)
        {
            c.Block(Soot, new(SwitchAt(i), -7.6f, 13), new(5.4f, 5.6f, 1.2f), 0.7f);
            if (i < Switches.Length)
                Switch(c, i, isOn: true);
        }
        foreach (var side in AnimalParts.Sides)                 // cooling slits, warm as toast
            for (var i = 0; i < 4; i++)
                c.Rod(Soot, 0.5f, 0.5f, 0, new(side * 19 - 2, -46 + i * 2, 13), new(side * 19 + 2, -46 + i * 2, 13));
    });

    /// <summary>
    /// Draws the lever and lamp of one switch, in either state, onto whatever clay it is given.
    /// Computer draws its four as on. The clay must have the computer's own origin, since the
    /// position comes straight from SwitchAt.
    /// </summary>
    public static void Switch(Clay c, int number, bool isOn)
    {
        using var there = c.At(SwitchAt(number), -7.6f, 14);
        c.Rod(Plate.Lit(0.2f), 0.7f, 1, 0, default, new(0, isOn ? -2.2f : 2.2f, 2.2f));
        c.Ball(isOn ? Shine : new Material(new(206, 60, 70), Grain.None) { Glow = 0.2f }, new(0, isOn ? 4.4f : -4.4f, -0.4f), 0.9f);
    }

    // ---- tea for nobody

    public static Sculpture Burner { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L6 0L5 -2L1.8 -3L1.8 -8L2.4 -9L0 -9Z", 0.4f);
        c.Rod(Brass, 0.7f, 0.7f, 0, new(1.6f, -5, 0), new(6, -5, 1));
        c.Ball(Raspberry, new(6.6f, -5, 1), 1.3f);
        foreach (var at in Circle(3, 8, 0))
            c.Rod(Soot, 0.8f, 0.8f, 0, at, at with { Y = -15.4f });
        c.Hoop(Soot, -15.4f, 8, 0.9f);
    });

    /// <summary>
    /// Where the foot of something on the burner belongs: the hoop is centred on -15.4, and its
    /// thickness brings the top to about -16.3.
    /// </summary>
    public const float OnBurner = -16.4f;

    public static Sculpture Flame { get; } = new(c =>
    {
        c.Turned(new(new(70, 170, 255), Grain.None) { Glow = 0.9f }, "M0 0L1.7 -0.6C2.6 -2.4 1.4 -4.6 0 -6.4Z", 0.2f);
        c.Turned(new(new(255, 220, 150), Grain.None) { Glow = 1 }, "M0 -1L0.9 -1.4C1.3 -2.4 0.7 -3.4 0 -4.4Z", 0.1f);
    });

    /// <summary>It whistles through its nose, and is sorry about that.</summary>
    public static Sculpture Kettle { get; } = new(c =>
    {
        c.Turned(Turquoise, "M0 0L8.6 0C13 -1 13.4 -11 7 -15L0 -15.6Z", 0.8f);
        c.Bend(Turquoise, 2.6f, 1.5f, 1.6f, new(9, -5, 0), new(14, -7, 0), new(16, -12, 0), new(19, -14, 0));
        c.Turned(Turquoise.Lit(0.1f), "M0 -14.6L6.6 -14.6C5.6 -17 3 -17.8 0 -18Z", 0.4f);
        c.Ball(Raspberry, new(0, -19.2f, 0), 1.6f);
        c.Bend(Plate, 0.7f, 0.7f, 0, new(-8, -13, 0), new(-8, -24, 0), new(0, -28, 0), new(8, -24, 0), new(8, -13, 0));
        c.Rod(Walnut, 1.5f, 1.5f, 0, new(-4, -27.4f, 0), new(4, -27.4f, 0));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(White, new(side * 3 + 2, -9, 10.4f), new Vector3(1.8f, 2, 0.8f));
            c.Ball(Soot, new(side * 3 + 2.4f, -8.7f, 11.1f), new Vector3(0.9f, 1, 0.4f));
        }
    });

    /// <summary>Others have their name on it.</summary>
    public static Sculpture Cup { get; } = new(c =>
    {
        c.Turned(White, "M0 0L4.6 0L6.4 -11L0 -11Z", 0.5f);
        // Hollows the cup. The outline goes on to -12, past the rim at -11, so that no lid of
        // white is left over the opening; the floor stays 1.4 thick.
        c.Turned(Soot, "M0 -1.4L4 -1.4L5.6 -12L0 -12Z", 0.2f, cut: true);
        c.Bend(White, 0.9f, 0.8f, 0, new(5.6f, -9, 0), new(10, -8.4f, 0), new(9.4f, -3.6f, 0), new(5, -3, 0));
        c.Hoop(Raspberry, -10.9f, 6.2f, 0.4f);
        foreach (var (i, letter) in "SORRY".Index())
        {
            // Spreads five letters round the front, with the third in the middle. The place is in
            // radians and the turn below in degrees, and 0.4 radians is about 23 degrees, so both
            // must change together. The nod of 9 degrees follows the slope of the wall, which
            // widens by 1.8 over a height of 11.
            var (sin, cos) = MathF.SinCos((i - 2) * 0.4f);
            using (c.At(sin * 5.9f, -5.6f, cos * 5.9f, (i - 2) * 23, 9))
                c.Raise(Raspberry, letter.ToString(), default, 3.4f, 0.5f);
        }
    });

    public static Sculpture Strainer { get; } = new(c =>
    {
        c.Turned(Plate.Lit(0.14f), "M0 0C3.6 -0.2 5.6 -2 6 -5L0 -5Z", 0.2f);
        c.Turned(Plate.Lit(0.3f), "M0 -1C3 -1.2 4.8 -3 5.2 -6L0 -6Z", 0.2f, cut: true);
        foreach (var (count, far, y) in new[] { (1, 0f, -0.9f), (6, 1.6f, -1.1f), (11, 3f, -1.9f), (15, 4.2f, -3.2f) })         // its holes
            for (var i = 0; i < count; i++)
            {
                // Adding far to the step turns each ring by a different amount, so the holes don't
                // line up in spokes. In the ring of 6 the first hole sits at 1.6 times 60, or 96
                // degrees. The single hole has far 0 and lands in the middle.
                var (sin, cos) = MathF.SinCos((i + far) * MathF.Tau / count);
                c.Ball(Soot, new(sin * far, y, cos * far), 0.42f);
            }
        c.Hoop(Brass, -5, 6.2f, 0.7f);
        c.Bend(Brass, 0.7f, 0.7f, 0, new(6.4f, -5, 0), new(10, -5.6f, 0), new(16, -5.4f, 0));
        c.Ball(Raspberry, new(17, -5.4f, 0), 1.3f);
        c.Rod(Brass, 0.6f, 0.5f, 0, new(-6.4f, -5, 0), new(-9, -5, 0));
    });

    /// <summary>Strictly speaking, one drop.</summary>
    public static Sculpture TeaDrop { get; } = Vial(isFull: true);

    public static Sculpture EmptyVial { get; } = Vial(isFull: false);

    /// <summary>
    /// Both vials come from here, so glass, rim and the white gleam match exactly when one is
    /// exchanged for the other. A full one adds the drop and the cork.
    /// </summary>
    private static Sculpture Vial(bool isFull) => new(c =>
    {
        if (isFull)
        {
            c.Ball(new(new(226, 132, 40), Grain.None, 1, 0, 1) { Glow = 0.55f }, new(0, -3.4f, 0), new Vector3(2.2f, 2.5f, 2.2f));
            c.Turned(new(new(226, 132, 40), Grain.None, 1, 0, 1) { Glow = 0.55f }, "M0 -8.4L0.5 -7.2L1.9 -4.4L0 -4.4Z", 0.2f);
        }
        c.Turned(Glass with { Clear = 0.78f }, "M0 0L2 0C4 -0.6 4 -3 3.8 -5L3.6 -12L0 -12Z", 0.3f);
        c.Hoop(Glass with { Clear = 0.2f }, -12, 3.6f, 0.4f);
        // The cork begins at -11, inside the rim at -12, and rises to -14.6, so 1 of it is in the
        // neck and 2.6 above.
        if (isFull)
            c.Turned(Cork, "M0 -11L2.8 -11L3.4 -14.6L0 -14.6Z", 0.3f);
        c.Rod(White, 0.22f, 0.2f, 0, new(-2.6f, -10, 2.6f), new(-2.7f, -6, 2.7f));
    });

    /// <summary>Waves, foam, and a fish that has been told nothing.</summary>
    public static Sculpture Jug { get; } = JugOf(isFull: true);

    public static Sculpture EmptyJug { get; } = JugOf(isFull: false);

    /// <summary>
    /// Full and empty jug share this body, so they line up when exchanged. isFull adds the sea and
    /// its foam; the hollow is there in both.
    /// </summary>
    private static Sculpture JugOf(bool isFull) => new(c =>
    {
        Material sea = new(new(44, 138, 178), Grain.None, 1, 0, 1);
        c.Turned(Enamel, "M0 0L7 0C10 -3 10 -10 7.4 -14C6 -17 7 -20 8 -22L0 -22Z", 0.6f);
        c.Turned(Indigo, "M0 -18L5.6 -18C5.4 -20 6 -21.6 6.6 -24L0 -24Z", 0.2f, cut: true);
        if (isFull)
            c.Turned(sea, "M0 -18L6 -18L6.6 -20.4L0 -20.4Z", 0.3f);
        // With isFull false the condition fails at once and there is no foam. Otherwise five balls
        // run from -5.2 to 5.2 and step between depth 0 and 2.4, which keeps them from standing in
        // a straight row.
        for (var i = 0; isFull && i < 5; i++)
            c.Ball(White.Lit(0.04f), new(i * 2.6f - 5.2f, -20.8f, i % 2 * 2.4f), 1.3f);
        c.Bend(Enamel, 1.2f, 1.1f, 0, new(7, -19, 0), new(13, -17, 0), new(12, -8, 0), new(8.6f, -5, 0));
        foreach (var (row, y) in new[] { -5f, -9 }.Index())
            for (var i = -2; i <= 2; i++)
            {
                // Five waves to a row, 0.34 radians apart. The second row is shifted by half a
                // step, 0.17, so its crests stand over the gaps of the first.
                var (sin, cos) = MathF.SinCos((i + row * 0.5f) * 0.34f);
                c.Bend(Indigo, 0.4f, 0.4f, 0, new(sin * 9.2f - 1.4f, y, cos * 9.4f), new(sin * 9.2f, y - 1.2f, cos * 9.7f), new(sin * 9.2f + 1.4f, y, cos * 9.4f));
            }
    });

    // ---- the way to Father

    /// <summary>Grey steel, a flap for soup, and a square hole where a handle was.</summary>
    public static Sculpture GreyDoor { get; } = Door(Plate.Lit(-0.04f));

    /// <summary>The same, from so near that one sees who has polished it.</summary>
    public static Sculpture GreyDoorNear { get; } = Door(new(new(138, 148, 176), Grain.None, 1, 0, 0.35f));

    /// <summary>
    /// Builds frame, leaf and fittings in the steel it is given, so the door from afar and from
    /// near can't differ in shape. The front of the leaf is at depth 7, and rivets, note and
    /// keyhole plate are set from about there; move the leaf and they must move too.
    /// </summary>
    private static Sculpture Door(Material grey) => new(c =>
    {
        c.Block(Indigo.Lit(-0.1f), new(0, -106, -4), new(112, 216, 12), 3);
        c.Block(grey, new(0, -101, 3), new(90, 200, 8), 3);
        foreach (var y in new[] { -186f, -16 })
            for (var i = 0; i < 6; i++)
                c.Ball(grey.Lit(0.2f), new(i * 15 - 37.5f, y, 7.4f), new Vector3(1.8f, 1.8f, 1));
        c.Block(grey.Lit(-0.16f), new(0, -152, 6), new(62, 46, 3), 2);
        Flap(c, 0);
        using (c.At(-22, -106, 7.2f, 0, 0, -7))                          // somebody has asked, in writing
        {
            c.Block(Paper.Lit(0.12f), default, new(21, 15, 0.5f), 0.3f);
            c.Sign(Raspberry, "hot-meal", new(-3.6f, 0, 0.4f), 10, 0.4f);
            c.Raise(Raspberry, "?", new(6, 0, 0.4f), 9, 0.4f);
        }
        using (c.At(31, -96, 7.4f))
        {
            c.Block(Glaze(new(168, 126, 66)), default, new(12, 20, 1.6f), 1.4f);
            c.Block(Lit with { Glow = 0.35f }, new(0, 0, 0.8f), new(3.6f, 3.6f, 1.2f), 0.2f);            // there is a candle behind it
            c.Ring(Soot, new(0, 0, 1), 2.6f, 0.5f);
        }
        foreach (var y in new[] { -164f, -40 })
            c.Rod(Soot, 2.6f, 2.6f, 0, new(-46, y - 9, 6), new(-46, y + 9, 6));
    });

    /// <summary>Soup at seven.</summary>
    private static void Flap(Clay c, float x)
    {
        // The flap is 20 high around -70, so its upper edge is at -80, and the brass hinges below
        // sit there at -80.4.
        c.Block(Soot, new(x, -70, 7), new(50, 24, 1.6f), 1.4f);
        c.Block(Glaze(new(112, 122, 156)), new(x, -70, 8), new(46, 20, 1.6f), 1.2f);
        foreach (var side in AnimalParts.Sides)
            c.Rod(Brass, 1.1f, 1.1f, 0, new(x + side * 15 - 4, -80.4f, 8.6f), new(x + side * 15 + 4, -80.4f, 8.6f));
    }

    /// <summary>Its leaf alone, from the other side.</summary>
    public static Sculpture GreyLeaf { get; } = new(c =>
    {
        c.Block(Plate.Lit(-0.04f), new(0, -101, 0), new(88, 200, 8), 3);
        Flap(c, 0);
    });

    // ---- a cupboard as full as a tram

    public const float CupboardWide = 76, CupboardHigh = 124;

    public static Sculpture Cupboard { get; } = new(c =>
    {
        // CupboardHigh is the top of this body, which runs from -124 to -6. The board above it
        // reaches -128, so anything set on the cupboard has to go 4 higher than the constant says.
        c.Block(Indigo, new(0, -CupboardHigh / 2 - 3, -12), new(CupboardWide, CupboardHigh - 6, 26), 3);
        c.Block(Indigo.Lit(0.08f), new(0, -CupboardHigh - 1, -10), new(CupboardWide + 8, 6, 34), 2);
        foreach (var x in AnimalParts.Sides)
            c.Ball(Brass, new(x * 32, -2.4f, -4), 3.4f);
        // Nothing is hollowed out. The body's front is at depth 1, this glowing panel lies on it,
        // and the shelves and jars stand before it, in the space up to the door frames at about
        // 8.7.
        c.Block(new(new(64, 168, 172), Grain.None) { Glow = 0.16f }, new(0, -64, 1.2f), new(CupboardWide - 9, 106, 1), 1);
        Material[] looks = [Raspberry, White, Brass, Glaze(new(120, 196, 150)), Glaze(new(246, 200, 80)), Soot, Glaze(new(150, 126, 200))];
        for (var shelf = 0; shelf < 3; shelf++)
        {
            var y = -14 - shelf * 35;
            c.Block(Indigo.Lit(0.1f), new(0, y + 1, 4), new(CupboardWide - 8, 2.4f, 7), 0.5f);
            for (var i = 0; i < 8; i++)
            {
                // Jars stand 8.4 apart and are 7.6 wide, so they don't touch. Their heights run
                // from 11 to 25.4, which fits under the next shelf, 35 further up.
                var (x, high) = (i * 8.4f - 29.4f, 11 + (i * 7 + shelf * 5) % 5 * 3.6f);
                // Each shelf starts two colours further on, and the 7 has to match the length of
                // looks. Straight jars and necked bottles take turns, and the order swaps from
                // shelf to shelf.
                using (c.At(x, y, 4.4f))
                    c.Turned(looks[(i + shelf * 2) % 7], (i + shelf) % 2 == 0 ? FormattableString.Invariant($"M0 0L3.8 0L3.4 {-high}L0 {-high}Z") : FormattableString.Invariant($"M0 0L3.8 0L3.6 {-high * 0.5f}L1.4 {-high * 0.7f}L1.4 {-high}L0 {-high}Z"), 0.5f);
            }
        }
        foreach (var side in AnimalParts.Sides)                         // glass doors
        {
            // The doors are frames alone, with no pane in them, so the jars stay in plain view.
            foreach (var x in new[] { 1.6f, 34 })
                c.Block(Turquoise, new(side * x, -64, 10), new(3.4f, 112, 2.6f), 0.8f);
            foreach (var y in new[] { -10f, -118 })
                c.Block(Turquoise, new(side * 18, y, 10), new(36, 4, 2.6f), 0.8f);
            c.Ball(Brass, new(side * 4.4f, -62, 12.4f), 1.7f);
        }
    });

    /// <summary>Tins of tea, each a little more exact than the one before.</summary>
    public static Sculpture TeaTin(string name, SKColor colour, float high = 15) => new(c =>
    {
        c.Block(Glaze(colour), new(0, -high / 2, 0), new(13, high, 10), 1);
        c.Block(Glaze(colour).Lit(0.12f), new(0, -high - 1, 0), new(13.6f, 3, 10.6f), 1);
        c.Block(Paper.Lit(0.08f), new(0, -high * 0.48f, 5), new(11, 6, 0.5f), 0.4f);
        // A name of more than four letters is set smaller to stay on the label, which is 11 wide:
        // "TEA*" still gets 3, "*NO TEA" gets 2.1.
        c.Raise(Soot, name, new(0, -high * 0.48f, 5.4f), name.Length > 4 ? 2.1f : 3, 0.4f);
    });

    /// <summary>Three tins, a cup, and a hook for whatever holds tea back.</summary>
    public static Sculpture TeaShelf { get; } = new(c =>
    {
        c.Block(Turquoise, new(0, 1.6f, 4), new(74, 3.4f, 24), 1);
        foreach (var side in AnimalParts.Sides)
            c.Bend(Brass, 1.2f, 1, 0, new(side * 30, 3, 13), new(side * 30, 8, 8), new(side * 30, 14, -7));
        // Tins is filled further down than this property, so the lambda may run only after that;
        // during initialisation it would still find null.
        foreach (var (i, tin) in Tins!.Index())
            using (c.At(i * 17 - 27, 0, 3, i * 8 - 10))
                c.Put(tin);
        using (c.At(26, 0, 5, -14))
            c.Put(Cup);
    });

    public static Sculpture Tea { get; } = TeaTin("TEA", new(60, 150, 130), 19);

    /// <summary>
    /// Tea must be declared before this line, because the array takes its value at once. The first
    /// tin on the shelf is therefore the same sculpture as Tea, not a second one like it.
    /// </summary>
    public static readonly Sculpture[] Tins = [Tea, TeaTin("TEA*", new(206, 96, 72), 16), TeaTin("*NO TEA", new(226, 180, 84), 13)];

    /// <summary>He may sit on it while he apologises.</summary>
    public static Sculpture Stool { get; } = new(c =>
    {
        // The feet stand on a circle of 17 and the legs lean inwards to 0.4 of that, 6.8, at the
        // top. They end at -46, just inside the seat, which begins at -45.
        foreach (var at in Circle(4, 17, 0))
            c.Rod(Plate, 1.4f, 1.4f, 0, at, new(at.X * 0.4f, -46, at.Z * 0.4f));
        c.Hoop(Plate.Lit(0.1f), -16, 14, 0.9f);
        c.Turned(Raspberry, "M0 -45L16 -45C19 -46 19 -52 15 -53L0 -54Z", 1.4f);
    });

    /// <summary>In an hour it will be joined by another bottle.</summary>
    public static Sculpture LemonadeCrate { get; } = new(c =>
    {
        Material wood = new(new(226, 170, 96), Grain.Wood, 1, 0.6f);
        for (var i = 0; i < 8; i++)
            using (c.At(i % 4 * 11 - 16.5f, -3, i / 4 * 12 - 6))
            {
                // Two rows of four: the remainder by 4 gives the column and the whole division the
                // row, so bottle 5 stands at -5.5 and depth 6. The colours go round in threes,
                // which puts different ones behind each other.
                c.Turned(Glaze(i % 3 == 0 ? new(246, 206, 84) : i % 3 == 1 ? new(232, 118, 142) : new(126, 206, 160)) with { Gloss = 0.9f }, "M0 0L4.4 0L4.4 -17C4.4 -21 1.8 -22 1.8 -25L1.8 -30L0 -30Z", 0.5f);
                c.Turned(Brass, "M0 -29.6L2.3 -29.6L2.3 -31.6L0 -31.6Z", 0.3f);
            }
        foreach (var side in AnimalParts.Sides)
        {
            for (var row = 0; row < 2; row++)
                c.Block(wood.Lit(row * 0.06f), new(0, -5.4f - row * 10.6f, side * 14), new(50, 9.6f, 2), 0.6f);
            c.Block(wood.Lit(-0.08f), new(side * 25, -10.6f, 0), new(2, 20, 30), 0.6f);
        }
    });

    /// <summary>For glass rods. It used to be for flowers.</summary>
    public static Sculpture Vase { get; } = new(c =>
    {
        // The tips rest 4 above the foot, inside the vase. A quarter turn between the rods and
        // leans of -20, -7 and 6 degrees make them fan out.
        for (var i = 0; i < 3; i++)
            using (c.At(i - 1, -4, 1 - i, i * 90, 0, i * 13 - 20))
                c.Put(GlassRod);
        c.Turned(Raspberry, "M0 0L4.4 0C8 -3 8 -9 5.4 -13C4.6 -15 5 -16 6 -17L0 -17Z", 0.5f);
        c.Turned(Soot, "M0 -13L4 -13C4 -15 4.4 -16 5 -18L0 -18Z", 0.2f, cut: true);
    });

    /// <summary>Raspberry, like most of what he has spilled on it.</summary>
    public static Sculpture Rug { get; } = new(c =>
    {
        using var flat = c.At(0, 0, 0, nod: 90);
        foreach (var (i, size) in new[] { 94f, 82, 64, 46, 26 }.Index())
        {
            // Sixty points round an oval half as deep as it is wide; the largest starts at "0 47".
            // Numbers are written here with a decimal point whatever the culture, so the string
            // below only has to join them.
            var edge = Enumerable.Range(0, 60).Select(step => MathF.SinCos(step * MathF.Tau / 60)).Select(at => FormattableString.Invariant($"{at.Sin * size:0.#} {at.Cos * size * 0.5f:0.#}"));
            // The pieces lie on one another with the same middle, so each smaller one is 0.8
            // thicker, from 2.4 to 5.6. With equal thickness their surfaces would fall together
            // and the rings couldn't be told apart.
            c.Cut((i % 2 == 0 ? Cloth(new(186, 58, 104)) : Cloth(new(236, 196, 186))) with { IsMatt = true }, $"M{string.Join('L', edge)}Z", 2.4f + i * 0.8f, 0.5f);
        }
    });

    /// <summary>White coats are for special explosions.</summary>
    public static Sculpture CoatOnItsHook { get; } = new(c =>
    {
        // The hook is the origin and the coat hangs down from it to 88, so its heights are
        // positive, unlike those of the pieces that stand on the ground.
        c.Ball(Brass, new(0, 0, 4), 2.4f);
        c.Garment(Cloth(new(214, 222, 226)), 2.4f, 0, (new(0, 3, 4), 5, 3), (new(0, 12, 5), 15, 6), (new(0, 44, 5), 16, 7), (new(0, 88, 5), 20, 8));
        c.Block(Cloth(new(226, 110, 146)), new(8, 58, 12.6f), new(9, 9, 1), 1);
        for (var i = 0; i < 4; i++)
            c.Ball(Soot, new(0, 22 + i * 12, 12.4f), 1.3f);
    });
}
