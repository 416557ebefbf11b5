using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Ivory drums behind windows of polished brass.</summary>
internal static class SignStripsPaintings
{
    public const int Step = 130, Width = 176, Height = 360;

    private static readonly Material Ivory = new(new(232, 214, 176), Grain.Paper, 1, 0.5f);

    /// <summary>Begins again at both ends: the drum goes round.</summary>
    public static Painting Strip(int number, IReadOnlyList<string> signs)
    {
        var height = Step * (signs.Count + 4);
        return Cutout.Of($"sign-strips-{number}", Width, height, p =>
        {
            p.Shape(new SKRect(0, 0, Width, height), Ivory, depth: 0);
            for (var i = 0; i < signs.Count + 4; i++)
            {
                p.Line(20, Step * i, Width - 20, Step * i, new SKColor(150, 112, 76).Fade(0.5f), 2);
                p.Cut(signs[(i - 2 + signs.Count) % signs.Count], Width / 2f, Step * (i + 0.5f), 84, new(84, 48, 44));
            }
        }, brightness: 0.92f);
    }

    public static Painting Shade { get; } = DrumShade.Of("sign-strips-shade", Width, Height);

    /// <param name="windows">Where the bolt above each window comes from.</param>
    public static Action<Painter> Plate(IReadOnlyList<(int Place, SKRect Window)> windows) => p =>
    {
        var r = Paths.Rect(200, 34, 860, 786);
        p.Plate(r, Material.Brass.Lit(-0.12f), 30, 7);
        p.Sink(r.Shrink(20), 3, 18);
        p.Raise(r.Shrink(23), 2, 16);
        p.Rivets(r, 38, 10, Material.Brass);
        foreach (var (place, window) in windows)
        {
            Bolt(p, window.MidX, 126, place);
            p.Plate(window.Shrink(-13), Material.Brass, 16, 4);
            p.Fill(window.Shrink(-3), Tone.Shade, 6);
            foreach (var side in new[] { -1, 1 })
                using (var pointer = Paths.Polygon(new(side * -3, 0), new(side * 15, -13), new(side * 15, 13)))
                using (p.At(window.MidX + side * (window.Width / 2 + 6), window.MidY))
                {
                    p.Shadow(pointer, 3);
                    p.Fill(pointer, Knobs.Claret.Lit(0.2f));
                    p.Raise(pointer, 2);
                }
        }
    };

    public static void Bolt(Painter p, float x, float y, int place)
    {
        using var head = Paths.Make(b => b.AddPoly([.. Enumerable.Range(0, 6)
            .Select(i => new SKPoint(x + 52 * MathF.Cos(i * MathF.PI / 3), y + 52 * MathF.Sin(i * MathF.PI / 3)))],
            true));
        p.Shadow(head, 7, 0.7f);
        p.Shape(head, Material.Brass.Lit(0.08f));
        p.Raise(head, 5);
        p.Press(place, x, y, 62);
    }
}
