/*
 * Models the card machine in clay, in pieces that can be shown apart: a fixed body, and over it
 * the lit bulbs, the face and the lever. The pieces share one space, with the floor at 0 and up
 * being negative, and take their places from the same vectors, so moving a vector moves the
 * fitting and what belongs to it. Body ends by calling Stations, which adds the holders and the
 * small drawings above them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>The machine that makes cards: as big as an organ, with pipes for its opinions. It sleeps until somebody talks to it.</summary>
internal static class CardMachine
{
    /// <summary>Where it has its face, and what it needs, above the floor.</summary>
    public static readonly Vector3 Face = new(0, -136, 25), Socket = new(-51, -152, 24), Spools = new(-51, -110, 24), Press = new(51, -152, 24), Lever = new(51, -108, 25);

    /// <summary>
    /// A multiple of 3, so that Lit with 0, 1 and 2 lights six bulbs each time and leaves none out.
    /// </summary>
    private const int Bulbs = 18;

    /// <summary>
    /// Stays above Body, whose drawing uses these: static fields are filled from top to bottom.
    /// </summary>
    private static readonly Material Cream = Glaze(new(222, 208, 176)), Green = Cloth(new(44, 104, 80)), Wood = StationLight.Cocoa, Black = new(new(46, 34, 40), Grain.None);

    public static Sculpture Body { get; } = new(c =>
    {
        c.Block(Wood, new(0, -43, 0), new(196, 82, 54), 5);
        c.Block(Wood.Lit(-0.2f), new(0, -2.4f, 2), new(204, 5, 60), 1.6f);
        c.Block(Wood.Lit(0.1f), new(0, -85, 4), new(246, 6, 66), 2.4f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Wood.Lit(0.06f), new(side * 48, -42, 27), new(78, 56, 3), 2);
            c.Ball(Brass, new(side * 14, -44, 30), 2.6f);
            c.Bend(Wood.Lit(0.05f), 5, 4, 0, new(side * 112, -84, 10), new(side * 112, -50, 16), new(side * 98, -24, 8));
            Pipe(c, side * 96, 262);
            Pipe(c, side * 113, 218);
        }
        // Seventeen keys, 10.4 apart and centred, from -83.2 to 83.2. The black ones are 2, 5, 9,
        // 12 and 16, by their remainder after 7.
        for (var i = 0; i < 17; i++)
            c.Block(i % 7 is 2 or 5 ? Black : Cream, new(i * 10.4f - 83.2f, -89.6f, 27), new(9.6f, 4, 20), 1.4f);
        c.Cut(Cream, "M-84 -88L84 -88L84 -196C84 -226 48 -228 30 -236C16 -243 -16 -243 -30 -236C-48 -228 -84 -226 -84 -196Z", 40, 5);
        using (c.At(0, -136, 20))
            c.Cut(Green, HouseFinds.Plate(152, 86, 14), 4, 1.4f);
        c.Ring(Brass, Face with { Z = 23 }, 33, 2.2f);
        for (var i = 0; i < Bulbs; i++)
            c.Ball(Glaze(new(176, 124, 76)), BulbAt(i), 2.6f);
        // High up a sun, for it makes the cards that go everywhere.
        using (c.At(0, -208, 20))
        {
            c.Ball(Brass.Lit(0.06f), default, new Vector3(11, 11, 3));
            // Nine rays in a fan around straight up: i - 4 runs from -4 to 4, which is about 78
            // degrees to either side. They begin at 15, clear of the sun's radius of 11.
            for (var i = 0; i < 9; i++)
            {
                var (sin, cos) = MathF.SinCos((i - 4) * 0.34f);
                c.Rod(Brass, 1.8f, 0.9f, 0, new(sin * 15, -cos * 15, 0), new(sin * 25, -cos * 25, 0));
            }
        }
        Stations(c);
    });

    /// <summary>
    /// High counts from the floor, though the pipe is drawn from its foot at -86. For 262 the path
    /// ends at 86 - 262 = -176, and -86 - 176 is -262 again. It has to be more than 102, or the end
    /// would fall below the shoulder at -16.
    /// </summary>
    private static void Pipe(Clay c, float x, float high)
    {
        using var there = c.At(x, -86, -4);
        c.Turned(Brass, FormattableString.Invariant($"M0 0L3 0L7.4 -16L7.4 {86 - high}L0 {86 - high}Z"), 0.6f);
        c.Cut(Black, "M-4 -24L4 -24L3 -18L-3 -18Z", 16, 0.6f);
        c.Hoop(Brass.Lit(0.1f), 87 - high, 7.4f, 1);
    }

    /// <summary>
    /// Bulb 0 is at the top, and the next ones follow 20 degrees apart. The radius is that of the
    /// brass ring in Body, so both must change together.
    /// </summary>
    private static Vector3 BulbAt(int i)
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / Bulbs);
        return Face + new Vector3(sin * 33, -cos * 33, 0.6f);
    }

    /// <summary>Every third of its bulbs.</summary>
    public static Sculpture Lit(int first) => new(c =>
    {
        // The glowing ball shares its middle with the dull one in Body and has to be larger, 3.1
        // against 2.6, or it would be hidden inside.
        for (var i = first; i < Bulbs; i += 3)
            c.Ball(new(new(255, 208, 104), Grain.None) { Glow = 1 }, BulbAt(i), 3.1f);
    });

    public static Sculpture FaceThat(TalkingDoors.Mind mind) => new(c =>
    {
        // Body has only the ring and the plate here, so that the face can be exchanged for another
        // mind without modelling the rest again.
        using (c.At(Face.X, Face.Y, Face.Z - 2, scale: 0.96f))
            c.Face(mind);
    });

    /// <summary>A place for each thing, and a drawing over it.</summary>
    private static void Stations(Clay c)
    {
        using (c.At(Socket.X, Socket.Y + 6, Socket.Z - 1))
            c.Socket();
        // The using matters: Drawing leaves the clay moved to the little plate, and what follows
        // would land there too.
        using (Drawing(c, Socket))
        {
            c.Cut(Black, HouseFinds.Plate(10, 6, 1.6f), 1.6f, 0.3f);
            foreach (var side in new[] { -1, 1 })
                c.Ball(Glaze(new(110, 220, 120)), new(side * 2.4f, -0.6f, 0.8f), new Vector3(1, 1, 0.5f));
        }
        // Nodding by 90 lays the turned shapes over, so that the pins stick out of the front
        // instead of standing up.
        foreach (var side in new[] { -1, 1 })
            using (c.At(Spools.X + side * 9, Spools.Y + 5, Spools.Z - 2, nod: 90))
            {
                c.Turned(Brass, "M0 0L7.6 0L7.6 -1.4L0 -1.4Z", 0.4f);
                c.Turned(Steel, "M0 0L1.5 0L1.5 -6L0 -6Z", 0.4f);
            }
        using (Drawing(c, Spools))
        {
            c.Block(Black, new(0, 1.8f, 0), new(7, 0.7f, 1.4f), 0.2f);
            foreach (var side in new[] { -1, 1 })
                c.Ring(Black, new(side * 3.4f, -0.2f, 0), 1.8f, 0.6f);
        }
        using (c.At(Press.X, Press.Y + 6, Press.Z - 2))
        {
            c.Cut(Brass, HouseFinds.Plate(30, 24, 4), 3, 1);
            c.Cut(Black, HouseFinds.Plate(14, 18, 3), 3.6f, 0.4f);
            foreach (var side in new[] { -1, 1 })
                c.Rod(Steel, 1.6f, 1.6f, 0, new(side * 10.6f, -10, 3), new(side * 10.6f, 10, 3));
        }
        // The second move counts from the first, so the outline shrinks to a tenth on the plate
        // itself.
        using (Drawing(c, Press))
        using (c.At(0, 0.4f, 0, scale: 0.1f))
            c.Cut(Black, Engraving.SwallowOutline, 14, 1);
        using (c.At(Lever.X, Lever.Y + 2, Lever.Z - 3))
        {
            c.Cut(Brass, HouseFinds.Plate(15, 30, 5), 3, 1);
            c.Cut(Black, HouseFinds.Plate(4.4f, 23, 2), 3.6f, 0.4f);
        }
        using (c.At(0, Face.Y - 38.6f, 23))
        {
            c.Cut(Cream, HouseFinds.Plate(12, 7.4f, 1.4f), 1.6f, 0.3f);
            c.Ring(Glaze(new(226, 122, 62)), new(-2.4f, -0.6f, 0.8f), 1.6f, 0.5f);
            c.Block(Glaze(new(70, 116, 158)), new(0, 2.2f, 0.8f), new(9.4f, 1, 0.6f), 0.2f);
        }
    }

    /// <summary>
    /// Puts a cream plate 14 above the station and hands back a position 1 nearer than the plate's,
    /// for the caller to draw in and then dispose. The plate's own move has ended by then, so the
    /// two don't add up.
    /// </summary>
    private static Clay.Restore Drawing(Clay c, Vector3 station)
    {
        using (c.At(station.X, station.Y - 14, station.Z - 1))
            c.Cut(Cream, HouseFinds.Plate(17, 10, 3), 1.6f, 0.5f);
        return c.At(station.X, station.Y - 14, station.Z);
    }

    /// <param name="down">Whether it has been pulled.</param>
    public static Sculpture LeverThat(bool down) => new(c =>
    {
        // Turns about the same point that the slot in Stations is built around. Rod and knob are
        // drawn from there and swing together, from -12 at rest to 66 when pulled.
        using var there = c.At(Lever.X, Lever.Y + 2, Lever.Z, nod: down ? 66 : -12);
        c.Rod(Steel.Lit(0.1f), 1.5f, 1.3f, 0, new(0, 4, 0), new(0, -10, 4), new(0, -13, 7));
        c.Ball(Glaze(new(206, 54, 46)), new(0, -14, 8.4f), 4.2f);
    });
}
