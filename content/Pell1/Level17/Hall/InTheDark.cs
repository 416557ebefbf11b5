using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>The hall before its fires burn. Each of them shows what is around it, and a little of somebody large.</summary>
internal static class InTheDark
{
    /// <summary>It has few details, and needs fewer pixels than the lit one.</summary>
    public static Painting Dark { get; } = new("dark-hall", 1280, 720, scale => HallRoom.Unlit.Render(scale * 2 / 3));

    /// <summary>What is seen by each fire.</summary>
    public static Painting[] Pools { get; } = [.. HallRoom.Flames.Select((fire, i) => Lit($"firelight-{i}", SKRectI.Create((int)fire.X - 230, (int)fire.Y - 250, 460, 560), Round))];

    /// <summary>With the first fire, the second and the third: eyes, teeth, and a bow.</summary>
    public static Painting[] Glimpses { get; } =
    [
        Lit("eyes-in-the-dark", new(870, 310, 1010, 384), Eyes), Lit("teeth-in-the-dark", new(862, 380, 1010, 440), Round), Lit("bow-in-the-dark", new(720, 250, 1226, 690), Bow),
    ];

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
