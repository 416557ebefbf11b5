using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>
/// The porter behind frosted glass, drawn once for room and close-up. The glass has a hole to speak through, at the origin;
/// asleep he leans
/// on the pane, and his nose fills it.
/// </summary>
internal static class Porter
{
    private const float Hole = 62;

    private static readonly SKColor Shade = new(44, 80, 66), Skin = new(226, 158, 126);

    /// <summary>A lamp, a desk, and the hole in the glass.</summary>
    public static void Booth(Painter p)
    {
        p.Later(q => q.Glow(-222, -60, 260, new(255, 240, 150), 0.3f));
        Dim(p, "M-292 -72C-282 -146 -164 -146 -154 -72Z", new(34, 132, 84), 8);      // a lamp with a green shade
        Dim(p, "M-231 -72L-215 -72L-215 190L-231 190Z", Shade, 8);
        Dim(p, "M-800 186L800 186L800 420L-800 420Z", Shade.Lit(-0.1f), 12);
        using (var hole = Paths.Circle(0, 0, Hole))
        {
            p.Fill(hole, new(255, 232, 150));
            p.Hollow(hole, 20, 0.8f);
        }
    }

    /// <summary>Brass, round the hole. It lies over all that is behind the glass.</summary>
    public static void Ring(Painter p)
    {
        using var ring = Paths.Circle(0, 0, Hole);
        p.Line(ring, Material.Brass.Color.Lit(-0.45f), 24);
        p.Line(ring, Material.Brass.Color.Lit(0.1f), 17);
        using var light = Paths.Circle(-2, -3, Hole);
        p.Line(light, Material.Brass.Color.Lit(0.55f).Fade(0.7f), 4);
    }

    /// <summary>Cap, moustache, and a nose that sticks out of the hole.</summary>
    public static void Asleep(Painter p)
    {
        Dim(p, "M-330 330C-310 196 -190 142 0 142C190 142 310 196 330 330Z", Shade, 13);
        Dim(p, "M-146 -60C-158 70 -96 168 0 172C96 168 158 70 146 -60C120 -160 -120 -160 -146 -60Z", new(112, 116, 78), 12);
        foreach (var side in new[] { -1, 1 })
        {
            Dim(p, $"M{side * 146} -20C{side * 184} -30 {side * 184} 44 {side * 142} 46Z", new(112, 116, 78), 9);      // his ears
            using var lid = Paths.Parse($"M{side * 112} -50C{side * 100} -36 {side * 80} -34 {side * 68} -46");
            p.SoftLine(lid, Shade.Lit(-0.3f), 9, 3);
        }
        Dim(p, "M-164 -76C-176 -206 -90 -226 0 -226C90 -226 176 -206 164 -76C100 -112 -100 -112 -164 -76Z", new(30, 70, 74), 9);
        Dim(p, "M-150 -84C-96 -124 96 -124 150 -84C100 -66 -100 -66 -150 -84Z", new(20, 46, 52), 5);       // the peak of his cap
        Dim(p, "M0 76C40 62 100 72 128 116C88 132 32 126 0 104C-32 126 -88 132 -128 116C-100 72 -40 62 0 76Z",
            new(222, 220, 190), 5);
        Nose(p);
    }

    /// <summary>His back, and a blanket over his shoulder.</summary>
    public static void Turned(Painter p)
    {
        Dim(p, "M-300 330C-300 190 -190 110 -20 110C160 110 270 190 290 330Z", new(34, 104, 96), 12);
        for (var i = 0; i < 4; i++)
            p.SoftLine(Paths.Parse($"M{-210 + i * 130} 330C{-190 + i * 120} 240 {-150 + i * 94} 170 {-110 + i * 66} 124"),
                new SKColor(190, 206, 130).Fade(0.5f), 12, 6);
        Dim(p, "M-128 104C-164 -40 -110 -120 -8 -122C94 -120 146 -40 112 104Z", Shade, 12);
        Dim(p, "M-148 -40C-160 -176 -84 -206 -8 -206C72 -206 146 -176 134 -40C60 -66 -70 -66 -148 -40Z", new(30, 70, 74), 9);
        using (var hole = Paths.Circle(0, 0, Hole))
        {
            p.Fill(hole, new(126, 122, 104));
            for (var i = -5; i <= 5; i++)       // hair
                p.SoftLine(Paths.Parse($"M{i * 11} -70C{i * 12 - 5} -20 {i * 12 + 5} 20 {i * 11} 70"),
                    new SKColor(70, 70, 62).Fade(0.6f), 5, 1.5f);
            p.Hollow(hole, 18, 0.8f);
        }
    }

    private static void Nose(Painter p)
    {
        using (var hole = Paths.Circle(0, 0, Hole - 9))
        {
            p.Fill(hole, Skin.Lit(-0.34f));
            p.Hollow(hole, 16, 0.7f);
        }
        using var nose = Paths.Parse("M-16 -50C-22 -26 -56 -10 -56 20C-56 42 -38 50 -24 44C-14 56 14 56 24 44"
            + "C38 50 56 42 56 20C56 -10 22 -26 16 -50C8 -58 -8 -58 -16 -50Z");
        p.Shadow(nose, 9, 0.8f);
        p.Blend(nose, new SKPoint(-40, -50), new SKPoint(40, 56), Skin.Lit(0.34f), Skin, Skin.Lit(-0.26f));
        p.SoftFill(Paths.Circle(0, 22, 22), new SKColor(236, 118, 104).Fade(0.6f), 11);       // red from the night air
        p.SoftFill(Paths.Oval(new SKRect(-20, -6, 2, 12)), SKColors.White.Fade(0.6f), 5);
        foreach (var side in new[] { -1, 1 })
        {
            p.SoftLine(Paths.Parse($"M{side * 26} 12C{side * 34} 22 {side * 34} 36 {side * 24} 44"), Skin.Lit(-0.42f), 4, 1.4f);
            p.SoftFill(Paths.Oval(new SKRect(side * 22 - 11, 36, side * 22 + 11, 47)), new SKColor(110, 52, 54), 2);
        }
    }

    /// <summary>As frosted glass shows it.</summary>
    private static void Dim(Painter p, string outline, SKColor colour, float blur)
    {
        using var shape = Paths.Parse(outline);
        p.SoftFill(shape, colour.Fade(0.86f), blur);
    }
}
