using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>What gathers where nobody cleans.</summary>
public static class Cobwebs
{
    private static readonly SKColor Thread = new(226, 230, 236);

    /// <summary>A web in a corner, or around a point.</summary>
    /// <param name="from">Direction of its first thread in degrees; 0 is right, 90 down.</param>
    /// <param name="to">Direction of its last thread.</param>
    public static void Cobweb(this Painter p, float x, float y, float radius, float from, float to, int threads = 7, float strength = 0.75f)
    {
        var dice = p.Dice(SKRect.Create(x, y, radius, threads));
        var ends = Enumerable.Range(0, threads).Select(i =>
        {
            var (sin, cos) = MathF.SinCos((from + (to - from) * (i + dice.Between(-0.15f, 0.15f)) / (threads - 1)) * MathF.PI / 180);
            var reach = radius * dice.Between(0.82f, 1.12f);
            return new SKPoint(cos * reach, sin * reach);
        }).ToArray();
        SKPoint At(int thread, float part) => new(x + ends[thread].X * part, y + ends[thread].Y * part);
        using var web = Paths.Make(b =>
        {
            for (var i = 0; i < threads; i++)
            {
                b.MoveTo(x, y);
                b.LineTo(At(i, 1));
            }
            for (var part = 0.16f; part < 0.98f; part += dice.Between(0.08f, 0.13f))
                for (var i = 1; i < threads; i++)
                {
                    if (dice.Below(9) == 0)
                        continue;      // torn
                    b.MoveTo(At(i - 1, part));
                    var middle = At(i - 1, part * 0.86f) + At(i, part * 0.86f);
                    b.QuadTo(new SKPoint(middle.X / 2, middle.Y / 2), At(i, part));
                }
        });
        using (p.At(radius * 0.008f, radius * 0.016f))
            p.Line(web, Tone.Shade.Fade(0.3f * strength), radius * 0.007f);
        p.Line(web, Thread.Fade(strength), MathF.Max(1, radius * 0.0055f));
    }

    /// <summary>Dust on a level edge, thicker in some places.</summary>
    public static void Dust(this Painter p, SKRect r, float strength = 0.35f)
    {
        var dice = p.Dice(r);
        using var heaps = Paths.Make(b =>
        {
            for (var i = 0; i < r.Width / 26; i++)
                b.AddOval(SKRect.Create(dice.Between(r.Left, r.Right - 60), r.Top + dice.Between(0, r.Height * 0.4f), dice.Between(50, 150), r.Height * dice.Between(0.3f, 0.6f)));
        });
        using (p.Inside(r))
            p.SoftFill(heaps, new SKColor(214, 204, 190).Fade(strength), r.Height * 0.2f);
    }
}
