using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>The hall before its fires burn. Each of them shows what is around it, and a little of somebody large.</summary>
internal static class InTheDark
{
    private static readonly SKColor Night = new(49, 59, 117);

    /// <summary>All of it but the oil in four bowls, and the way out.</summary>
    public static Painting Dark { get; } = new("dark-hall", 480, 270, DarkHall);

    /// <summary>What is seen by each fire.</summary>
    public static Painting[] Pools { get; } = [.. HallRoom.Flames.Select((fire, i) => Lit($"firelight-{i}", SKRectI.Create((int)fire.X - 230, (int)fire.Y - 250, 460, 560), Round))];

    /// <summary>With the first fire, the second and the third: eyes, teeth, and a bow.</summary>
    public static Painting[] Glimpses { get; } =
    [
        Lit("eyes-in-the-dark", new(870, 310, 1010, 384), Eyes), Lit("teeth-in-the-dark", new(862, 380, 1010, 440), Round), Lit("bow-in-the-dark", new(720, 250, 1226, 690), Bow),
    ];

    private static SKImage DarkHall(float scale)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(480 * scale), (int)MathF.Ceiling(270 * scale)));
        var canvas = surface.Canvas;
        canvas.Scale(scale / 4);
        canvas.Clear(Night.Fade(0.94f));
        using (var deepest = new SKPaint { IsAntialias = true, Color = new SKColor(32, 40, 94).Fade(0.6f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 50) })
            canvas.DrawOval(new SKRect(700, 220, 1220, 900), deepest);
        // The moon has found two gaps in the roof. It shows dust, and nobody.
        using (var moon = new SKPaint { IsAntialias = true, Color = new SKColor(128, 152, 226).Fade(0.15f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 44) })
            foreach (var shaft in new[] { "M760 -60L860 -60L1080 1140L800 1140Z", "M1330 -60L1390 -60L1470 1140L1330 1140Z" })
                using (var light = Paths.Parse(shaft))
                    canvas.DrawPath(light, moon);
        foreach (var (at, reach, less) in HallRoom.Flames.Select(fire => (new SKPoint(fire.X, fire.Y + 54), 96f, 0.85f)).Append((new(236, 590), 260, 0.95f)))
        {
            using var hole = new SKPaint { BlendMode = SKBlendMode.DstOut, Shader = SKShader.CreateRadialGradient(at, reach, [SKColors.Black.Fade(less), SKColors.Black.Fade(less * 0.6f), SKColors.Black.Fade(0)], [0, 0.5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(hole);
        }
        // It lies on whatever can be reached: four bowls of oil, and a door at the far end.
        foreach (var (at, reach, strength) in HallRoom.Flames.Select(fire => (new SKPoint(fire.X, fire.Y + 54), 104f, 0.16f)).Append((new(1700, 540), 270, 0.24f)))
        {
            using var shine = new SKPaint { Shader = SKShader.CreateRadialGradient(at, reach, [new SKColor(178, 198, 246).Fade(strength), new SKColor(178, 198, 246).Fade(strength * 0.6f), new SKColor(178, 198, 246, 0)], [0, 0.5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(shine);
        }
        return surface.Snapshot();
    }

    /// <summary>A piece of the lit hall with soft edges.</summary>
    private static Painting Lit(string name, SKRectI area, Action<SKCanvas, SKRect, SKPaint> shape) => new(name, area.Width, area.Height, scale =>
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(area.Width * scale), (int)MathF.Ceiling(area.Height * scale)));
        var canvas = surface.Canvas;
        using (var mask = new SKPaint { IsAntialias = true, Color = SKColors.Black })
        {
            canvas.Scale(scale);
            shape(canvas, SKRect.Create(area.Width, area.Height), mask);
        }
        using var hall = HallRoom.Ground.Render(scale);
        using var seen = new SKPaint { BlendMode = SKBlendMode.SrcIn };
        canvas.DrawImage(hall, SKRect.Create(-area.Left, -area.Top, 1920, 1080), new SKSamplingOptions(SKFilterMode.Linear), seen);
        return surface.Snapshot();
    }) { Place = area.Location };

    private static void Round(SKCanvas canvas, SKRect area, SKPaint mask)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(area.Width / 2, area.Height / 2);
        mask.Shader = SKShader.CreateRadialGradient(SKPoint.Empty, 1, [SKColors.Black, SKColors.Black.Fade(0.7f), SKColors.Black.Fade(0)], [0.2f, 0.55f, 1], SKShaderTileMode.Clamp);
        canvas.DrawRect(-1, -1, 2, 2, mask);
        canvas.Restore();
    }

    private static void Eyes(SKCanvas canvas, SKRect area, SKPaint mask)
    {
        mask.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3);
        foreach (var x in new[] { 32f, area.Width - 34 })
            canvas.DrawCircle(x, area.MidY + 2, 17, mask);
    }

    private static void Bow(SKCanvas canvas, SKRect area, SKPaint mask)
    {
        mask.Shader = SKShader.CreateRadialGradient(new(216, 216), 214, [SKColors.Black.Fade(0.85f), SKColors.Black.Fade(0.7f), SKColors.Black.Fade(0)], [0, 0.55f, 1], SKShaderTileMode.Clamp);
        canvas.DrawCircle(216, 216, 214, mask);          // and who holds it
        mask.Shader = null;
        mask.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9);
        (mask.Style, mask.StrokeWidth) = (SKPaintStyle.Stroke, 46);
        using var bow = Paths.Parse("M348 16C400 62 436 102 442 162C448 232 420 312 382 374");
        canvas.DrawPath(bow, mask);
    }
}
