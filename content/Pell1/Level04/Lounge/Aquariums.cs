using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>Water, gravel and weed, at any size.</summary>
internal static class Aquariums
{
    public static void Water(Painter p, SKRect r, bool isLit)
    {
        var light = isLit ? 0f : -0.42f;
        p.Blend(r, new SKColor(120, 222, 240).Lit(light), new SKColor(50, 150, 204).Lit(light),
            new SKColor(20, 74, 138).Lit(light));
        using (var whole = Paths.Box(r))
            p.Shining(whole, 0.9f);
        using var clip = p.Inside(r);
        var unit = r.Height / 100;
        var dice = p.Dice(r);
        for (var i = 0; i < 5; i++)
            using (var shaft = Paths.Polygon(new(r.Left + r.Width * (0.1f + i * 0.19f), r.Top),
                new(r.Left + r.Width * (0.17f + i * 0.19f), r.Top), new(r.Left + r.Width * (0.1f + i * 0.22f), r.Bottom),
                new(r.Left + r.Width * (-0.02f + i * 0.22f), r.Bottom)))
                p.SoftFill(shaft, new SKColor(226, 255, 250).Fade(isLit ? 0.16f : 0.06f), unit * 2);
        foreach (var (x, height, lean) in new[] { (0.05f, 66f, 6f), (0.1f, 48, -5), (0.15f, 34, 4), (0.88f, 72, -7),
            (0.93f, 54, 5), (0.82f, 30, -4) })
            Weed(p, r.Left + r.Width * x, r.Bottom - unit * 5, height * unit, lean * unit,
                new SKColor(52, 138, 96).Lit(light * 0.7f));
        for (var i = 0; i < 150; i++)
        {
            var (x, y) = (dice.Between(r.Left, r.Right), r.Bottom - unit * dice.Between(0, 9));
            p.Ball(x, y, unit * dice.Between(1, 2.3f),
                new(new SKColor(214, 190, 150).Lit(light + dice.Between(-0.3f, 0.1f)), Grain.None));
        }
        for (var i = 0; i < 16; i++)
            using (var bubble = Paths.Circle(r.Left + r.Width * 0.7f + dice.Between(-4, 4) * unit, r.Top + r.Height * i / 17,
                unit * dice.Between(0.5f, 1.4f)))
                p.Line(bubble, new SKColor(236, 255, 255).Fade(isLit ? 0.8f : 0.35f), unit * 0.3f);
    }

    /// <summary>What shines on the pane before all of it.</summary>
    public static void Glass(Painter p, SKRect r)
    {
        p.Hollow(r, r.Height * 0.06f, strength: 0.7f);
        using var clip = p.Inside(r);
        using var shine =
            Paths.Polygon(new(r.Left, r.Top), new(r.Left + r.Width * 0.2f, r.Top), new(r.Left, r.Top + r.Height * 0.5f));
        p.Fill(shine, SKColors.White.Fade(0.1f));
    }

    private static void Weed(Painter p, float x, float foot, float height, float lean, SKColor color)
    {
        using var stem = Paths.Parse("M0 0C30 -30 -30 -60 0 -100", x, foot, lean / 10, height / 100);
        p.Line(stem, color.Lit(-0.3f), height * 0.03f);
        for (var i = 1; i < 10; i++)
            foreach (var side in new[] { -1, 1 })
                p.Leaf(x + MathF.Sin(i * 0.7f) * lean * 0.5f, foot - height * i / 10, height * (0.24f - i * 0.012f),
                    side < 0 ? -150 : -30, color.Lit(i * 0.03f));
    }
}
