/*
 * Paints the sky, the rays and the sun, then the sea of mist over the sun's lower half, then two
 * ranges of mountains and soft ovals of mist and light. Paint sets the order, and each step covers
 * some of the one before. Positions are measured from the sun, whose y is the horizon, and size
 * scales the distances for smaller pictures.
 */
using System.Globalization;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>What is painted behind the cotton wool: half a sun, its light, and mountains that look out.</summary>
internal static class DawnOverMist
{
    /// <param name="sun">On the horizon.</param>
    /// <param name="size">1 for a picture as large as a room.</param>
    public static void Paint(Painter p, SKRect all, SKPoint sun, float size = 1)
    {
        // Has to come first: Sky paints a whole disc, and the blend from the horizon down hides
        // its lower half.
        Sky(p, all, sun, size);
        var (horizon, dice) = (sun.Y, p.Dice(all, 25));
        p.Blend(new SKRect(all.Left, horizon, all.Right, all.Bottom), new(226, 170, 140), new(196, 160, 180), new(164, 150, 192), new(136, 138, 188));
        // The far range. Offsets run from -1040 to 1040, and the test leaves out -80 and 80, so
        // that no peak stands before the sun. The nearer, clearer range is painted after it and
        // overlaps it.
        for (var i = 0; i < 14; i++)            // row behind row, and each is paler
            if (MathF.Abs(i * 160 - 1040) > 170)
                Peak(p, sun, sun.X + (i * 160 - 1040) * size, horizon + 30 * size, (120 + i * 5 % 4 * 26) * size, (26 + i * 7 % 5 * 9) * size, haze: 0.62f);
        foreach (var (x, wide, high) in new[] { (-620f, 170f, 52f), (-400, 190, 66), (330, 130, 40), (520, 170, 58), (740, 230, 92) })
            Peak(p, sun, sun.X + x * size, horizon + 36 * size, wide * size, high * size, haze: 0.1f);
        // Until the method ends nothing is painted higher than 12 above the horizon, so the
        // blurred mist can't veil the sky.
        using var below = p.Inside(new SKRect(all.Left, horizon - 12 * size, all.Right, all.Bottom));
        for (var i = 0; i < 26; i++)        // too far away for cotton wool
        {
            // Squared below, so that most ovals crowd at the horizon, where they are also thin and
            // sharp. At 0.5 one lies 68 below it, 540 wide and 42 high.
            var deep = dice.Between(0, 1);
            var (x, y, half) = (dice.Between(all.Left, all.Right), horizon + (8 + deep * deep * 240) * size, (120 + deep * 300) * size);
            var sunny = MathF.Exp(-MathF.Abs(x - sun.X) / (620 * size));
            Oval(p, x - half, y, x + half, y + (12 + deep * 60) * size, new SKColor(206, 190, 220).Mix(new(255, 216, 170), sunny).Fade(0.5f), (5 + deep * 20) * size);
        }
        // The same trick, but the strays widen from 90 to 180 on either side of the sun, so the
        // path of light opens towards the viewer.
        for (var i = 0; i < 60; i++)        // the sun's way across it
        {
            var deep = dice.Between(0, 1);
            var (x, y, half) = (sun.X + dice.Between(-1, 1) * (90 + deep * 90) * size, horizon + (6 + deep * deep * 300) * size, (14 + deep * 120) * size);
            Oval(p, x - half, y, x + half, y + (3 + deep * 12) * size, new SKColor(255, 236, 186).Fade(0.5f), (2 + deep * 6) * size);
        }
    }

    private static void Sky(Painter p, SKRect all, SKPoint sun, float size)
    {
        p.Blend(new SKRect(all.Left, all.Top, all.Right, sun.Y), new(70, 96, 158), new(126, 116, 168), new(206, 138, 146), new(238, 172, 122));
        p.Clouds(new SKRect(all.Left, all.Top + 40 * size, all.Right, all.Top + 220 * size), 8, new(236, 160, 160, 90), 380 * size, p.Dice(all));
        for (var i = 0; i < 22; i++)
        {
            // Between 185 and 355 degrees, which is upwards since y grows downwards. Ray 1 points
            // to 290, up and a little right.
            var (turn, half) = ((i * 0.618f % 1 * 170 + 185) * MathF.PI / 180, 0.018f + i % 4 * 0.012f);
            using var ray = Paths.Parse(string.Create(CultureInfo.InvariantCulture, $"M{sun.X} {sun.Y}L{sun.X + MathF.Cos(turn - half) * 1300} {sun.Y + MathF.Sin(turn - half) * 1300}L{sun.X + MathF.Cos(turn + half) * 1300} {sun.Y + MathF.Sin(turn + half) * 1300}Z"));
            p.SoftFill(ray, new SKColor(255, 206, 140).Fade(0.13f), 8 * size);
        }
        using var disc = Paths.Circle(sun.X, sun.Y, 150 * size);
        p.Fill(disc, new(255, 236, 178));
    }

    /// <summary>Folded out of paper, and one side of it sees the sun.</summary>
    private static void Peak(Painter p, SKPoint sun, float x, float foot, float wide, float high, float haze)
    {
        // Makes a positive step along the foot lead towards the sun, so one set of corners serves
        // peaks on both sides.
        var side = sun.X < x ? -1 : 1;
        SKPoint At(float along, float up) => new(x + side * along * wide, foot - up * high);
        SKColor air = new(236, 176, 164);
        // Bright runs from the summit down to the sunny foot, and fold climbs back up inside the
        // mountain. Heights are shares of high, and the summit is at 1.5: a peak of 40 rises 60.
        SKPoint[] bright = [At(0, 1.5f), At(0.2f, 1.02f), At(0.34f, 0.92f), At(0.58f, 0.4f), At(1, 0)], dark = [At(-1, 0), At(-0.62f, 0.5f), At(-0.4f, 0.66f), At(-0.2f, 1.16f)], fold = [At(0.1f, 0), At(-0.04f, 0.42f), At(0.1f, 0.72f), At(-0.03f, 1.1f)];
        using var whole = Paths.Polygon([.. dark, .. bright]);
        using var sunny = Paths.Polygon([.. bright, .. fold]);
        // The whole shape gets the dark colours, then the sunny face goes over it. Haze draws both
        // towards the same air, so far peaks lose their contrast.
        p.Blend(whole, new SKPoint(x, foot - high * 1.5f), new SKPoint(x, foot), new SKColor(104, 82, 140).Mix(air, haze), new SKColor(176, 138, 170).Mix(air, haze));
        p.Blend(sunny, new SKPoint(x, foot - high * 1.5f), new SKPoint(x, foot), new SKColor(206, 132, 146).Mix(air, haze), new SKColor(226, 168, 164).Mix(air, haze));
    }

    private static void Oval(Painter p, float left, float top, float right, float bottom, SKColor colour, float blur)
    {
        using var oval = Paths.Oval(new SKRect(left, top, right, bottom));
        p.SoftFill(oval, colour, blur);
    }
}
