/*
 * Models the harbour scene as layers of clay, from the sky at the back to the boats in front.
 * Shape places everything by shares of a square, which X turns into centimetres around the middle,
 * and gives each layer its depth: sky bands, hill, sea bands, lighthouse, boats. Band and Hill cut
 * the flat strips; Lighthouse, Boat, Gull and Cloud build one figure around its own origin, and
 * Shape moves and scales it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static System.FormattableString;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The cove in evening light: 3 boats, 7 gulls, 1 lighthouse, 5 clouds. Players count them, so each stands free.</summary>
internal static class HarbourRelief
{
    /// <summary>Its width and height in centimetres, around the middle.</summary>
    private const float Side = 68;

    /// <summary>
    /// Listed from the top down. The loops in Shape run over the length of these arrays, so another
    /// colour adds another band and moves the lower end.
    /// </summary>
    private static readonly SKColor[]
        Sky = [new(66, 112, 180), new(88, 138, 196), new(122, 138, 190), new(196, 124, 146), new(232, 134, 108), new(250, 182, 104)],
        Sea = [new(238, 176, 140), new(126, 164, 178), new(74, 138, 164), new(50, 112, 150), new(40, 90, 134)];

    private static readonly Material Wood = Makings.Glaze(new(132, 70, 50)), White = Makings.Glaze(new(232, 226, 210));

    public static void Shape(Clay c)
    {
        // Bands start 0.104 apart but are 0.14 high, so each reaches under the next, which lies
        // 0.26 further forward. The sea does the same with steps of 0.084 and ends at 1.076, below
        // the lower edge.
        for (var i = 0; i < Sky.Length; i++)
            Band(c, Sky[i], i * 0.104f - 0.04f, 0.14f, i * 0.26f, i * 1.7f);
        Hill(c, new(158, 132, 168), 1.6f, "M-36 9L-36 1C-26 -5 -20 -1 -13 0C-6 -6 2 -2 8 3C18 -3 28 0 36 -2L36 9Z");
        for (var i = 0; i < Sea.Length; i++)
            Band(c, Sea[i], 0.6f + i * 0.084f, 0.14f, 1.9f + i * 0.34f, 2 + i * 2.3f);
        using (c.At(X(0.82f), X(0.63f), 3.4f, scale: 0.68f))
            Lighthouse(c);
        // An entry more or less here, or in the lists of boats and gulls, changes what players
        // count.
        foreach (var (x, y, size) in new[] { (0.16f, 0.12f, 1f), (0.5f, 0.09f, 0.85f), (0.85f, 0.13f, 0.95f), (0.33f, 0.27f, 0.75f), (0.64f, 0.25f, 0.8f) })
            using (c.At(X(x), X(y), 1.8f, scale: size * 0.68f))
                Cloud(c);
        foreach (var (x, y, size, sail) in new[] { (0.5f, 0.77f, 1.05f, new SKColor(214, 74, 56)), (0.17f, 0.69f, 0.75f, new(238, 230, 208)), (0.25f, 0.91f, 1.25f, new(244, 186, 70)) })
            using (c.At(X(x), X(y), 4.4f, scale: size * 0.68f))
                Boat(c, Makings.Glaze(sail));
        // The gull at 0.935 has little room: its wings span about 26 to 33, between the
        // lighthouse, which ends near 25, and the edge at 34.
        foreach (var (x, y, roll) in new[] { (0.1f, 0.36f, -8f), (0.2f, 0.44f, 6), (0.45f, 0.41f, -4), (0.55f, 0.49f, 10), (0.36f, 0.5f, 0), (0.66f, 0.4f, -10), (0.935f, 0.38f, 8) })
            using (c.At(X(x), X(y), 2.6f, roll: roll, scale: 0.4f))
                Gull(c);
    }

    /// <summary>
    /// Serves for x and y alike, as the picture is square: 0.5 gives 0, and 0.82 gives 0.32 * 68 =
    /// 21.76.
    /// </summary>
    private static float X(float share) => (share - 0.5f) * Side;

    /// <summary>A strip of clay with a soft wave along its upper edge; the next one lies over its foot.</summary>
    private static void Band(Clay c, SKColor color, float top, float high, float front, float shift)
    {
        // Fifteen points from -37 to 37.2 draw the wave, beyond the edges at 34 so that no end
        // shows. For a top of 0.6 it swings by 0.7 around 6.8. Invariant keeps the decimal point;
        // a culture with a decimal comma would spoil the path.
        var wave = string.Concat(Enumerable.Range(0, 15).Select(i => Invariant($"L{-37 + i * 5.3f:0.0} {X(top) + 0.7f * MathF.Sin(i * 1.1f + shift):0.00}")));
        using (c.At(0, 0, front))
            c.Cut(new(color, Grain.Plaster, 1, 0.4f), Invariant($"M-37 {X(top + high) + 2:0.0}{wave}L38 {X(top + high) + 2:0.0}Z"), 1.2f, 0.5f);
    }

    private static void Hill(Clay c, SKColor color, float front, string outline)
    {
        using (c.At(0, 0, front))
            c.Cut(new(color, Grain.Plaster, 1, 0.4f), outline, 1.6f, 0.7f);
    }

    /// <summary>42 high.</summary>
    public static void Lighthouse(Clay c)
    {
        // The test on x singles out the leftmost rock, which gets 0 where the others get 1.2. Move
        // it to the right of -9, and it loses that.
        foreach (var (x, y, radius) in new[] { (-10f, 1f, 6f), (0, -1.6f, 8), (11, 1, 6.4f) })
            c.Ball(Makings.Glaze(new(112, 98, 126)), new(x, y, 0), new Vector3(radius, radius * 0.66f, 3), x < -9 ? 0 : 1.2f);
        // Up is negative. The parts above overlap a little, such as the lamp up to -38 and the
        // roof from -37.6, so no gap opens between them. The red ring at -20 has a radius of 3.9,
        // about 0.3 more than the tower there.
        c.Turned(White, "M0 -4L4.6 -4L2.9 -32L0 -32Z", 0.4f);
        c.Wrap(Makings.Glaze(new(206, 58, 48)), -15, -9, 0.3f);
        c.Turned(Makings.Glaze(new(206, 58, 48)), "M0 -20L3.9 -20L3.6 -26L0 -26Z", 0.4f);
        c.Turned(Makings.Dark, "M0 -32L4.4 -32L4.4 -33.6L0 -33.6Z", 0.3f);
        c.Turned(new(new(255, 226, 130), Grain.None) { Glow = 0.7f }, "M0 -33L2.4 -33L2.4 -38L0 -38Z", 0.3f);
        c.Turned(Makings.Glaze(new(168, 48, 46)), "M0 -37.6L3.8 -37.6L0 -42.6Z", 0.3f);
    }

    public static void Boat(Clay c, Material sail)
    {
        c.Rod(Wood, 0.4f, 0.3f, 0, new(0.2f, -1, 0), new(0.2f, -19, 0));
        // The sails start at 0.9 and -0.7, which leaves a narrow gap on both sides of the mast.
        c.Cut(sail, "M0.9 -18C7 -12 9 -7 10 -3.6L0.9 -3.6Z", 1.4f, 0.5f);
        c.Cut(sail.Lit(-0.12f), "M-0.7 -15C-4 -10 -6 -6 -6.6 -3.6L-0.7 -3.6Z", 1.4f, 0.5f);
        c.Cut(Wood, "M-9.4 -2.8C-4 -1.8 4 -1.8 11 -3.2C9 1.6 7 2.8 4 2.8L-5 2.8C-7.6 2.4 -8.8 0.4 -9.4 -2.8Z", 3, 1);
    }

    public static void Gull(Clay c)
    {
        c.Bend(White, 0.6f, 1.1f, 0, new(-8.6f, -3, 0), new(-4.4f, -4.8f, 0), new(0, 0, 0));
        c.Bend(White, 1.1f, 0.6f, 0.4f, new(0, 0, 0), new(4.4f, -4.8f, 0), new(8.6f, -3, 0));
        // The body covers the point where the wings meet.
        c.Ball(White, new(0, 0.6f, 0.3f), new Vector3(1.3f, 2, 1.2f), 0.4f);
    }

    public static void Cloud(Clay c)
    {
        foreach (var (x, y, radius) in new[] { (-8f, 0.6f, 3.2f), (-3.6f, -1.8f, 4.4f), (2.5f, -2.4f, 4.8f), (7.5f, 0, 3.5f), (0, 1, 3.8f) })
            c.Ball(White, new(x, y, 0), new Vector3(radius, radius * 0.9f, 2.2f), x < -7 ? 0 : 0.6f);
    }
}
