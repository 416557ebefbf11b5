using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>What lies about where cars are mended.</summary>
public static class Cars
{
    /// <summary>A pile of tyres; x is its middle.</summary>
    public static void Tyres(this Scenery s, float x, float z, int count) => s.On(s.Stage.Facing(z), new SKRect(x - 90, s.Stage.Floor - count * 46 - 30, x + 90, s.Stage.Floor + 20), p =>
    {
        for (var i = 0; i < count; i++)
        {
            var r = Paths.Rect(x - 70, s.Stage.Floor - 46 * (i + 1), 140, 46);
            p.Shadow(r, 5, 0.8f, 18);
            p.Shape(r, new Material(new(58, 58, 66), Grain.Leather), 18);
            for (var k = 0; k < 17; k++)
                p.Line(r.Left + 10 + k * 7.5f, r.Top + 11, r.Left + 6 + k * 7.5f, r.Bottom - 11, Tone.Shade.Fade(0.7f), 2.4f);
            p.Roundness(r);
            p.Raise(r, 3, 18, 0.6f);
        }
        using var hole = Paths.Oval(new SKRect(x - 48, s.Stage.Floor - 46 * count - 5, x + 48, s.Stage.Floor - 46 * count + 8));
        p.Fill(hole, Tone.Shade);
    });
}
