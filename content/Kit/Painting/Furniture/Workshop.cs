using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>What hangs and stands in workshops.</summary>
public static class Workshop
{
    /// <summary>A wooden ladder, upright.</summary>
    public static void Ladder(this Painter p, SKRect r, Material m)
    {
        var rail = r.Width * 0.16f;
        for (var y = r.Top + rail * 2; y < r.Bottom - rail; y += r.Width * 0.56f)
        {
            var rung = new SKRect(r.Left + rail / 2, y, r.Right - rail / 2, y + rail * 0.8f);
            p.Shadow(rung, rail * 0.6f);
            p.Form(rung, m.Lit(0.08f), rail * 0.4f);
        }
        foreach (var x in new[] { r.Left, r.Right - rail })
        {
            p.Shadow(Paths.Rect(x, r.Top, rail, r.Height), rail * 0.7f);
            p.Form(Paths.Rect(x, r.Top, rail, r.Height), m, rail * 0.3f, upright: true);
        }
    }

    /// <summary>A chart of stars on old paper, held by two wooden rods.</summary>
    /// <param name="stars">Places as parts of the paper; a line joins them in this order.</param>
    public static void StarChart(this Painter p, SKRect r, IReadOnlyList<SKPoint> stars)
    {
        p.Plate(r, Material.Parchment.Of(new(48, 62, 96)), 2, 2);
        var gold = new SKColor(232, 200, 130);
        var dice = p.Dice(r);
        SKPoint At(SKPoint star) => new(r.Left + r.Width * star.X, r.Top + r.Height * star.Y);
        foreach (var radius in new[] { 0.46f, 0.34f, 0.2f })
            using (var circle = Paths.Circle(r.MidX, r.MidY, r.Height * radius))
                p.Line(circle, gold.Fade(0.3f), 1.5f);
        for (var i = 0; i < 60; i++)
            using (var speck = Paths.Circle(dice.Between(r.Left + 8, r.Right - 8), dice.Between(r.Top + 10, r.Bottom - 10), dice.Between(0.5f, 1.4f)))
                p.Fill(speck, gold.Fade(0.6f));
        for (var i = 1; i < stars.Count; i++)
            p.Line(At(stars[i - 1]).X, At(stars[i - 1]).Y, At(stars[i]).X, At(stars[i]).Y, gold.Fade(0.75f), 2);
        foreach (var star in stars)
            p.Star(At(star).X, At(star).Y, r.Height * 0.045f, gold);
        foreach (var y in new[] { r.Top - 5, r.Bottom - 5 })
        {
            p.Shadow(Paths.Rect(r.Left - 12, y, r.Width + 24, 11), 4, radius: 5);
            p.Shape(Paths.Rect(r.Left - 12, y, r.Width + 24, 11), Material.Oak with { Gloss = 0.3f }, 5);
        }
    }

    public static void Star(this Painter p, float x, float y, float radius, SKColor color)
    {
        using var star = Paths.Parse("M0 -10L2 -2L10 0L2 2L0 10L-2 2L-10 0L-2 -2Z", x, y, radius / 10);
        p.Fill(star, color);
    }
}
