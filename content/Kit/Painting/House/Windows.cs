using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Windows of the back wall, and what hangs before them.</summary>
public static class Windows
{
    /// <summary>How deep a window lies in its wall.</summary>
    private const float Reveal = 46;

    /// <summary>Sets a window into the back wall.</summary>
    /// <param name="r">The opening.</param>
    /// <param name="view">Paints what is seen through it; it keeps its own brightness.</param>
    public static void Window(this Scenery s, SKRect r, Material frame, Action<Painter, SKRect> view, int columns = 2, int rows = 3)
    {
        s.On(s.Stage.BackWall, r.Shrink(-40), p =>
        {
            p.Plate(r.Shrink(-20), frame, 3, 4);
            p.Sink(r.Shrink(-6), 2.5f);
        });
        s.Recess(r, 0, Reveal, frame, () => s.On(s.Stage.Facing(-Reveal), r, p => Glazed(p, r, frame, view, columns, rows)));
        s.Sill(new SKRect(r.Left - 34, r.Bottom, r.Right + 34, r.Bottom + 20), 34, frame);
    }

    /// <summary>The panes between the bars, as a beam needs them.</summary>
    public static IReadOnlyList<SKRect> Panes(SKRect r, int columns = 2, int rows = 3) =>
        [.. Enumerable.Range(0, columns * rows).Select(i => r.Shrink(8).Cell(i, columns, rows, 13))];

    /// <summary>A board that stands out from the wall.</summary>
    public static void Sill(this Scenery s, SKRect r, float depth, Material m)
    {
        s.On(s.Stage.BackWall, r.Shrink(-30), p => p.Shadow(r, depth * 0.5f, 0.7f));
        s.Add(new Box(r, depth, depth, m.Lit(0.12f)));
    }

    private static void Glazed(Painter p, SKRect r, Material frame, Action<Painter, SKRect> view, int columns, int rows)
    {
        view(p, r);
        using (var glass = Paths.Box(r))
        {
            p.Shining(glass);
            p.Blend(glass, new SKPoint(r.Left, r.Top), new SKPoint(r.Right, r.Bottom), new(255, 255, 255, 40), new(255, 255, 255, 0), new(255, 255, 255, 18));
        }
        var bars = frame.Lit(-0.25f);
        for (var i = 1; i < columns; i++)
            Bar(p, SKRect.Create(r.Left + r.Width * i / columns - 6, r.Top, 12, r.Height), bars);
        for (var i = 1; i < rows; i++)
            Bar(p, SKRect.Create(r.Left, r.Top + r.Height * i / rows - 5, r.Width, 10), bars);
        foreach (var edge in new[] { new SKRect(r.Left, r.Top, r.Left + 9, r.Bottom), new SKRect(r.Right - 9, r.Top, r.Right, r.Bottom), new SKRect(r.Left, r.Top, r.Right, r.Top + 9), new SKRect(r.Left, r.Bottom - 9, r.Right, r.Bottom) })
            Bar(p, edge, bars);
    }

    private static void Bar(Painter p, SKRect r, Material m)
    {
        p.Shape(r, m, upright: r.Height > r.Width);
        p.Raise(r, 2);
    }

    /// <summary>A pair of curtains, tied back, on a rod with two balls.</summary>
    /// <param name="opening">The window between them.</param>
    /// <param name="foot">Where the cloth ends.</param>
    public static void Curtains(this Scenery s, SKRect opening, float foot, Material cloth, Material rod)
    {
        const float away = 60;
        var (top, reach) = (opening.Top - 46, opening.Width * 0.36f);
        var left = new SKRect(opening.Left - reach * 0.85f, top, opening.MidX - opening.Width * 0.18f, foot);
        var right = new SKRect(opening.MidX + opening.Width * 0.18f, top, opening.Right + reach * 0.85f, foot);
        var bar = new SKRect(left.Left - 26, top - 18, right.Right + 26, top + 4);
        s.On(s.Stage.Facing(away), new SKRect(bar.Left - 40, bar.Top - 30, bar.Right + 40, foot + 30), p =>
        {
            Curtain(p, left, cloth, hangsLeft: true);
            Curtain(p, right, cloth, hangsLeft: false);
            p.Shadow(bar, 10);
            p.Shape(bar, rod with { Gloss = 0.5f }, 10);
            p.Knob(bar.Left, bar.MidY, 17, rod);
            p.Knob(bar.Right, bar.MidY, 17, rod);
        });
    }

    private static void Curtain(Painter p, SKRect r, Material cloth, bool hangsLeft)
    {
        var (wall, inner) = hangsLeft ? (r.Left, r.Right) : (r.Right, r.Left);
        var (sway, tie) = (inner - wall, r.Top + r.Height * 0.64f);
        using var outline = Paths.Make(b =>
        {
            b.MoveTo(wall, r.Top);
            b.LineTo(inner, r.Top);
            b.CubicTo(inner - sway * 0.02f, r.Top + r.Height * 0.32f, wall + sway * 0.46f, tie - 90, wall + sway * 0.36f, tie);
            b.CubicTo(wall + sway * 0.5f, tie + 60, wall + sway * 0.6f, r.Bottom - 60, wall + sway * 0.62f, r.Bottom);
            b.LineTo(wall, r.Bottom);
            b.Close();
        });
        p.Shadow(outline, 16, 0.75f);
        p.Blend(outline, new SKPoint(wall, 0), new SKPoint(inner, 0), cloth.Color.Lit(-0.12f), cloth.Color.Lit(0.04f), cloth.Color);
        using (p.Inside(outline))
            for (var i = 0; i <= 9; i++)
                Fold(p, r, cloth, wall, sway, tie, i / 9f, i % 2 == 0);
        p.Texture(outline, cloth);
        var cord = new SKRect(MathF.Min(wall, wall + sway * 0.4f), tie - 9, MathF.Max(wall, wall + sway * 0.4f), tie + 9);
        p.Shadow(cord, 5, radius: 7);
        p.Shape(cord, Material.Brass with { Gloss = 0.6f }, 7);
    }

    private static void Fold(Painter p, SKRect r, Material cloth, float wall, float sway, float tie, float t, bool isDark)
    {
        var (top, waist, low) = (wall + sway * t, wall + sway * 0.38f * t, wall + sway * 0.66f * t);
        using var line = Paths.Make(b =>
        {
            b.MoveTo(top, r.Top - 10);
            b.CubicTo(top, r.Top + r.Height * 0.32f, waist, tie - 90, waist, tie);
            b.CubicTo(waist, tie + 50, low, r.Bottom - 60, low, r.Bottom + 10);
        });
        var width = MathF.Abs(sway) / 9;
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width * (isDark ? 0.6f : 0.4f) };
        paint.Color = cloth.Color.Lit(isDark ? -0.62f : 0.24f).Fade(0.72f);
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, width * 0.16f);
        p.Canvas.DrawPath(line, paint);
    }
}
