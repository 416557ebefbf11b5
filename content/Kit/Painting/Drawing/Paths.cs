using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Short ways to outlines and rectangles.</summary>
public static class Paths
{
    /// <summary>Water that has found the hollows of a pavement, with a few dry stones in it.</summary>
    public static SKPath Puddle(SKRect r, Dice dice)
    {
        var (first, second) = (dice.Between(0, 6), dice.Between(0, 6));
        return Make(b =>
        {
            b.AddPoly([.. Enumerable.Range(0, 90).Select(i =>
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 90);
                var far = 0.78f + 0.13f * MathF.Sin(i * 0.21f + first) + 0.09f * MathF.Sin(i * 0.49f + second)
                    + 0.05f * MathF.Sin(i * 1.19f);
                return new SKPoint(r.MidX + cos * far * r.Width / 2, r.MidY + sin * far * r.Height / 2);
            })], true);
            for (var i = 0; i < r.Width / 90; i++)
            {
                var (x, y) = (dice.Between(r.Left + r.Width * 0.2f, r.Right - r.Width * 0.2f),
                    dice.Between(r.Top + r.Height * 0.25f, r.Bottom - r.Height * 0.25f));
                b.AddOval(new SKRect(x - 26, y - 9, x + 26, y + 9));
            }
        }, SKPathFillType.EvenOdd);
    }

    /// <summary>The print of a paw, its toes up.</summary>
    /// <param name="size">From its middle to the outer edge of a toe.</param>
    public static SKPath Paw(float size) => Make(b =>
    {
        b.AddOval(new SKRect(-0.58f * size, -0.18f * size, 0.58f * size, 0.78f * size));
        foreach (var (x, y) in new[] { (-0.7f, -0.4f), (-0.26f, -0.8f), (0.26f, -0.8f), (0.7f, -0.4f) })
            b.AddOval(new SKRect((x - 0.21f) * size, (y - 0.26f) * size, (x + 0.21f) * size, (y + 0.26f) * size));
    });

    public static SKPath Make(Action<SKPathBuilder> build, SKPathFillType fill = SKPathFillType.Winding)
    {
        using var builder = new SKPathBuilder { FillType = fill };
        build(builder);
        return builder.Detach();
    }

    public static SKRect Rect(float x, float y, float width, float height) => new(x, y, x + width, y + height);

    public static SKPath Box(SKRect r, float radius = 0) => Make(b =>
    {
        if (radius > 0)
            b.AddRoundRect(r, radius, radius);
        else
            b.AddRect(r);
    });

    public static SKPath Circle(float x, float y, float radius) => Make(b => b.AddCircle(x, y, radius));

    public static SKPath Oval(SKRect r) => Make(b => b.AddOval(r));

    public static SKPath Polygon(params SKPoint[] points) => Make(b => b.AddPoly(points, true));

    /// <summary>An outline in the path language of SVG, moved to a place and scaled.</summary>
    public static SKPath Parse(string data, float x = 0, float y = 0, float scaleX = 1, float? scaleY = null)
    {
        var path = SKPath.ParseSvgPathData(data) ?? throw new FormatException($"This is no outline: {data}");
        path.Transform(SKMatrix.CreateScaleTranslation(scaleX, scaleY ?? scaleX, x, y));
        return path;
    }

    /// <summary>An even outline from its right half: from the middle axis x = 0 at the top back to the axis at the foot.</summary>
    public static SKPath Mirrored(string rightHalf, float x = 0, float y = 0, float scale = 1)
    {
        using var right = Parse(rightHalf);
        using var left = new SKPath(right);
        left.Transform(SKMatrix.CreateScale(-1, 1));
        var whole = right.Op(left, SKPathOp.Union);
        whole.Transform(SKMatrix.CreateScaleTranslation(scale, scale, x, y));
        return whole;
    }

    /// <summary>A rectangle with a round arch of the height <paramref name="rise"/> on top.</summary>
    public static SKPath Arch(SKRect r, float rise) => Make(b =>
    {
        b.MoveTo(r.Left, r.Bottom);
        b.LineTo(r.Left, r.Top + rise);
        b.ArcTo(new SKRect(r.Left, r.Top, r.Right, r.Top + rise * 2), 180, 180, false);
        b.LineTo(r.Right, r.Bottom);
        b.Close();
    });

    /// <summary>An outline that runs this far inside another one.</summary>
    public static SKPath Inset(this SKPath outline, float by)
    {
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = by * 2 };
        using var edge = Make(b => pen.GetFillPath(outline, b));
        return outline.Op(edge, SKPathOp.Difference);
    }

    /// <summary>Smaller by so much on each side; larger when negative.</summary>
    public static SKRect Shrink(this SKRect r, float by) => new(r.Left + by, r.Top + by, r.Right - by, r.Bottom - by);

    public static SKRect Shrink(this SKRect r, float across, float down) =>
        new(r.Left + across, r.Top + down, r.Right - across, r.Bottom - down);

    /// <summary>Cell number <paramref name="index"/> of a rectangle divided evenly, with gaps between the cells.</summary>
    public static SKRect Cell(this SKRect r, int index, int columns, int rows, float gap = 0)
    {
        var width = (r.Width - gap * (columns - 1)) / columns;
        var height = (r.Height - gap * (rows - 1)) / rows;
        return Rect(r.Left + index % columns * (width + gap), r.Top + index / columns * (height + gap), width, height);
    }
}
