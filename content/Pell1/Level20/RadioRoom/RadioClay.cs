/*
 * Holds the materials and models of the radio room, so that the room and its close-ups are built
 * from the same pieces. A model is a Sculpture around a function that adds solids to a Clay. Most
 * stand on y 0 with negative y upwards, and are moved to their place by whoever puts them into a
 * set. Screen and Monitor take a flag for their state, and Rounded draws the outlines of their
 * glass.
 */
using System.Globalization;
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>Bakelite, bottle green and red: what stands in the radio room. The same pieces are in the room and in its close-ups.</summary>
internal static class RadioClay
{
    /// <summary>
    /// This class has a Steel of its own, which hides the one imported from Makings. The full name
    /// is needed here, or the field would be read before it has a value.
    /// </summary>
    public static readonly Material
        Bakelite = Glaze(new(128, 68, 46)), Bottle = Glaze(new(52, 116, 94)), Ochre = new(new(178, 138, 88), Grain.Plaster), Slate = Glaze(new(62, 82, 104)) with { Gloss = 0.2f }, Ivory = Glaze(new(232, 222, 194)), Signal = Glaze(new(214, 62, 50)), Black = Glaze(new(48, 42, 56)),
        Steel = Makings.Steel.Of(new(136, 160, 156)), Enamel = Glaze(new(228, 230, 224)),
        Light = new(new(176, 255, 214), Grain.None) { Glow = 0.8f }, Faint = new(new(96, 208, 168), Grain.None) { Glow = 0.01f }, RedLamp = new(new(255, 92, 70), Grain.None) { Glow = 0.9f };

    /// <summary>
    /// The two states of the big glass. Only the waking one glows.
    /// </summary>
    private static readonly Material Asleep = new(new(26, 58, 62), Grain.None, 1, 0, 0.9f), Awake = new(new(36, 138, 118), Grain.None) { Glow = 0.42f };

    /// <summary>The glass of the big screen, and how high its middle is above the floor.</summary>
    public const float Wide = 222, High = 150, Middle = 186;

    /// <summary>An outline with round corners.</summary>
    public static string Rounded(float wide, float high, float corner)
    {
        // Half sizes, so the outline lies around 0, and the distance of the curve's handles from
        // the corner; 0.45 comes close to a quarter circle. Rounded(29, 24, 6) gives 14.5, 12 and
        // 2.7: the upper edge runs from -8.5 to 8.5, and the curve ends at (14.5, -6). The corner
        // should be at most half the shorter side, or the edges run backwards.
        var (x, y, near) = (wide / 2, high / 2, corner * 0.45f);
        // The invariant culture keeps the decimal points; with commas the path could not be read.
        return string.Create(CultureInfo.InvariantCulture, $"M{corner - x} {-y}L{x - corner} {-y}C{x - near} {-y} {x} {near - y} {x} {corner - y}L{x} {y - corner}C{x} {y - near} {x - near} {y} {x - corner} {y}"
            + $"L{corner - x} {y}C{near - x} {y} {-x} {y - near} {-x} {y - corner}L{-x} {corner - y}C{-x} {near - y} {near - x} {-y} {corner - x} {-y}Z");
    }

    /// <summary>As high as the wall. 254 wide, 300 high.</summary>
    public static Sculpture Screen(bool isLit) => new(c =>
    {
        c.Block(Bakelite, new(0, -150, -12), new(252, 300, 22), 8);
        foreach (var side in AnimalParts.Sides)        // fluted, like an old wireless
            for (var i = 0; i < 3; i++)
                c.Rod(Bakelite.Lit(0.1f), 2.2f, 2.2f, 0, new(side * (118 - i * 0.2f), -8 - i * 0.1f, -1 + i), new(side * 118, -292, -1 + i));
        using (c.At(0, -Middle, 0))
        {
            // Three plates on each other, each smaller and thicker than the last: 8 of bakelite
            // and then 3 of brass stay visible around the glass.
            c.Cut(Bakelite.Lit(0.2f), Rounded(Wide + 16, High + 16, 26), 7, 2);
            c.Cut(Brass, Rounded(Wide + 6, High + 6, 22), 9, 1);
            c.Cut(isLit ? Awake : Asleep, Rounded(Wide, High, 20), 11, 2);
            if (isLit)
                using (c.At(0, 0, 6))
                    Plan(c);
            else            // it is asleep, and the room lies on its glass
                foreach (var (x, wide) in new[] { (-62f, 15f), (-34, 5) })
                    c.Cut(Asleep.Lit(0.13f), FormattableString.Invariant($"M{x} 70L{x + 62} -70L{x + 62 + wide} -70L{x + wide} 70Z"), 11.4f, 0.2f);
        }
        c.Raise(Brass, "LINE 7", new(-62, -272, 0), 17, 2);
        // The seventh lamp is red whether the screen is lit or not; the other six only glow
        // faintly when it is.
        for (var i = 0; i < 7; i++)        // a lamp for each stop
            c.Ball(i == 6 ? RedLamp : isLit ? Faint : Black.Lit(0.2f), new(12 + i * 15, -278, 0), 3.4f);
        for (var i = 0; i < 11; i++)        // below it a loudspeaker, and knobs that nobody dares to turn
            c.Block(Black, new(-58, -84 + i * 7, 0), new(100, 3, 3), 1);
        // The quarter turn makes the knobs face the room. The mark sits at -2, 0 or 2, so that no
        // two are set alike.
        foreach (var (i, x) in new[] { 16f, 42, 68 }.Index())
            using (c.At(x, -72, 0, 0, 90))
            {
                c.Turned(Ivory, "M0 0L10 0L9 -6L0 -7Z", 0.6f);
                c.Block(Signal, new(i * 2 - 2, -7, 5), new(1.8f, 1.4f, 8), 0.3f);
            }
    });

    /// <summary>The last stop, seen from above, in lines of light. Its middle is at 0.</summary>
    private static void Plan(Clay c)
    {
        // A grid with a pitch of 24 in both directions. It ends at 106 and 70, within the glass,
        // whose half sizes are 111 and 75.
        for (var i = -4; i < 5; i++)
            c.Rod(Faint.Lit(-0.3f), 0.35f, 0.35f, 0, new(i * 24, -70, 0), new(i * 24, 70, 0));
        for (var i = -2; i < 3; i++)
            c.Rod(Faint.Lit(-0.3f), 0.35f, 0.35f, 0, new(-106, i * 24, 0), new(106, i * 24, 0));
        // Lower and upper wall are separate lines. They leave an opening on the left from y -20 to
        // 8, where the tunnel below joins, and one on the right from -14 to 12.
        c.Rod(Faint, 1, 1, 0, new(-84, 8, 0), new(-84, 58, 0), new(84, 58, 0), new(84, 12, 0));
        c.Rod(Faint, 1, 1, 0, new(-84, -20, 0), new(-84, -62, 0), new(84, -62, 0), new(84, -14, 0));
        c.Rod(Faint, 0.8f, 0.8f, 0, new(-40, 44, 0), new(-40, 28, 0), new(14, 28, 0), new(14, 44, 0), new(-40, 44, 0));
        c.Ring(Faint, new(58, 34, 0), 11, 0.8f);
        foreach (var side in AnimalParts.Sides)        // the tunnel comes in, and goes on
            c.Rod(Faint, 0.8f, 0.8f, 0, new(-106, -6 + side * 5, 0), new(-84, -6 + side * 5, 0));
    }

    /// <summary>It tells where she is.</summary>
    public static Sculpture Dot { get; } = new(c =>
    {
        // Flattened, and built around 0, so that it can be set down at any point of the plan.
        c.Ball(Light, default, new Vector3(5, 5, 2.4f));
        c.Ring(Light with { Glow = 0.3f }, default, 9, 0.7f);
    });

    /// <summary>A console of bakelite with a top of green leather. 118 wide, 74 high.</summary>
    public static Sculpture Desk { get; } = new(c =>
    {
        c.Block(Bakelite.Lit(-0.08f), new(0, -72, 0), new(122, 5, 58), 2);
        // The leather rises to 75.1 while the wood ends at 74.5, so it shows as a sheet on top.
        c.Block(new(new(64, 122, 98), Grain.Leather, 1, 0.6f, 0.1f), new(0, -74.4f, 0), new(112, 1.4f, 50), 0.6f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Bakelite.Lit(-0.14f), new(side * 42, -36, 0), new(34, 68, 52), 2);
            // Drawers 18 high on a pitch of 21 leave gaps of 3. The handle hangs: its middle is 3
            // lower than its ends.
            for (var i = 0; i < 3; i++)
            {
                c.Block(Bakelite.Lit(0.08f), new(side * 42, -57 + i * 21, 26), new(30, 18, 3), 1.4f);
                c.Bend(Brass, 1, 1, 0, new(side * 42 - 5, -58 + i * 21, 28), new(side * 42, -55 + i * 21, 30), new(side * 42 + 5, -58 + i * 21, 28));
            }
        }
        c.Block(Bakelite.Lit(-0.3f), new(0, -40, -20), new(54, 60, 4), 1);
    });

    /// <summary>As deep as it is wide, and warm on top. 46 wide, 42 high.</summary>
    public static Sculpture Monitor(bool showsSnow = false) => new(c =>
    {
        // Each call makes a new model.
        c.Block(Bakelite.Lit(0.06f), new(0, -22, -6), new(48, 38, 34), 6);
        c.Block(Black, new(0, -2, -4), new(34, 4, 26), 1.4f);
        // MonitorView lays its snow and its plan over this glass and repeats the middle (-5, -23)
        // and the outline 29, 24, 6. Keep them equal.
        using (c.At(-5, -23, 10))
        {
            c.Cut(Ivory, Rounded(34, 29, 7), 5, 1.4f);
            c.Cut(showsSnow ? new(new(196, 220, 214), Grain.Stone, 0.3f, 1) { Glow = 0.3f } : Asleep.Lit(0.1f), Rounded(29, 24, 6), 7, 1.4f);
        }
        foreach (var y in new[] { -33f, -24 })
            using (c.At(18, y, 11, 0, 90))
                c.Turned(Ivory, "M0 0L3 0L2.6 -2.4L0 -2.8Z", 0.4f);
        c.Ball(RedLamp with { Glow = 0.5f }, new(18, -14, 11.6f), 1.1f);
    });

    /// <summary>Four loose wires, and a socket for whatever listens. 36 wide, 26 high.</summary>
    public static Sculpture AerialBox { get; } = new(c =>
    {
        c.Block(Bakelite.Lit(0.1f), new(0, -13, 0), new(36, 26, 24), 3);
        c.Block(Dark, new(0, -12, 11), new(27, 19, 3), 1);
        // The colours are those of the wires in AerialWires, in the same order, so the box in the
        // room shows the wires of the puzzle. Change both lists together.
        foreach (var (i, colour) in new SKColor[] { new(236, 196, 70), new(64, 104, 206), new(72, 160, 84), new(206, 58, 48) }.Index())
            c.Bend(Glaze(colour), 0.9f, 0.9f, 0, new(i * 5 - 9, -20, 12), new(i * 4 - 8, -14, 15), new(i * 6 - 8, -9, 13.4f), new(i * 5 - 6, -5, 14.6f));
        // The socket reaches from 26 to 34 above the foot; the close-up sets the umbrella into it
        // at 30.
        c.Turned(Brass, "M0 -26L5 -26L4 -29L3 -34L1.6 -34L1.6 -27L0 -27Z", 0.4f);
        c.Bend(Signal, 1, 1, 0, new(-16, -6, -4), new(-26, -3, 4), new(-34, -4, -6));
    });

    /// <summary>It hides them behind star screws.</summary>
    public static Sculpture Hatch { get; } = new(c =>
    {
        // At 31 by 23 it covers the opening of AerialBox, 27 by 19 around the same height, and it
        // lies in front of it.
        c.Block(Steel, new(0, -12, 16.4f), new(31, 23, 2), 1.2f);
        c.Sign(Signal, "power-lightning", new(0, -12, 17.4f), 13, 0.8f);
        foreach (var x in AnimalParts.Sides)
            foreach (var y in AnimalParts.Sides)
                using (c.At(x * 12.6f, -12 + y * 8.6f, 17.6f))
                {
                    c.Ball(Brass, default, new Vector3(2.1f, 2.1f, 0.9f));
                    // Three bars through one middle, turned by 0, 60 and 120 degrees, make a star
                    // of six points.
                    for (var i = 0; i < 3; i++)
                        using (c.At(0, 0, 0.9f, roll: i * 60))
                            c.Block(Dark, default, new(2.6f, 0.5f, 0.3f), 0.05f);
                }
    });

    /// <summary>Green shade, warm light. 40 high.</summary>
    public static Sculpture DeskLamp { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L9 0L8 -2.4L2 -3.4L0 -3.4Z", 0.6f);
        c.Rod(Brass, 1.1f, 1.1f, 0, new(0, -3, 0), new(0, -33, 0));
        c.Rod(new(new(255, 226, 160), Grain.None) { Glow = 1 }, 2.4f, 2.4f, 0, new(-9, -31, 2), new(9, -31, 2));
        // The shade's glass is clear and glows a little, and the lit tube hangs 4 below its
        // middle, so both are seen at once.
        using (c.At(0, -35, 1))
            c.Rod(new(new(46, 150, 104), Grain.None, 1, 0, 1) { Glow = 0.2f }, 5, 5, 0, new(-12, 0, 0), new(12, 0, 0));
    });

    /// <summary>Whose umbrella is it? Whose rubber boots are they? 62 high without what stands in it.</summary>
    public static Sculpture Stand { get; } = new(c =>
    {
        // The outline goes up outside to the rim at 56 and comes back down inside to 4, which
        // makes the stand hollow with a floor 4 thick.
        c.Turned(Brass, "M0 0L15 0L14 -6L16 -52L18 -56L15 -56L13 -50L12 -4L0 -4Z", 0.8f);
        foreach (var y in new[] { -14f, -44 })
            c.Hoop(Brass.Lit(0.16f), y, 15, 0.9f);
        c.Sign(Bakelite.Lit(-0.3f), "umbrella", new(0, -28, 15.6f), 13, 2);
        foreach (var side in AnimalParts.Sides)
        {
            // Each boot gets its own shift and turn, so the pair does not stand in line. The scope
            // ends with each round, and the next boot does not start from this one.
            using var boot = c.At(29 + side * 6, 0, side * 5 + 4, 48 + side * 8);
            c.Turned(Signal, "M0 -1L5 -1L5 -12L6.6 -30L0 -30Z", 0.5f);
            c.Ball(Signal, new(0, -4.4f, 8), new Vector3(5.4f, 5, 11), join: 3);
            // Hollows the shaft from 14 up to 31, one more than its height of 30, so that no skin
            // is left over the opening.
            c.Turned(Makings.Dark, "M0 -14L4.2 -14L5.8 -31L0 -31Z", cut: true);
            c.Ball(Bakelite.Lit(-0.2f), new(0, -0.8f, 6), new Vector3(5.6f, 1.6f, 13));
            c.Hoop(Signal.Lit(0.2f), -29, 6.4f, 0.8f);
        }
    });

    /// <summary>It counts something, and never says what.</summary>
    public static Sculpture Counter { get; } = new(c =>
    {
        c.Block(Steel, new(0, -11, 0), new(30, 22, 9), 2);
        c.Block(Black, new(0, -7, 4), new(23, 9, 2), 0.8f);
        // The digits stand at z 5, which is the front of the black plate: its middle is at 4 and
        // it is 2 thick.
        c.Raise(Ivory, "2557", new(0, -4.2f, 5), 7.4f, 0.5f);
        c.Ball(RedLamp, new(0, -18, 5), 3.6f);
    });
}
