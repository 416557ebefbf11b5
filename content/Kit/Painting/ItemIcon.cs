using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Things as the inventory bar shows them.</summary>
public static class ItemIcon
{
    /// <summary>Width and height in units.</summary>
    public const int Size = 128;

    public static Painting Of(string name, Prop prop) => Cutout.Of(name, Size, Size, p =>
    {
        var thing = prop with { Saturation = 1 };
        if (thing.Sculpture is { } body && body.Lumps.Any(lump => lump.Shines && lump.Radius > 0.25f * MathF.Max(body.Bounds.Width, body.Bounds.Height)))
            DrawShining(p, thing);
        else
            Draw(p, thing);
    }, brightness: 1);

    /// <summary>It leaves room for its glow, which ends before the picture does.</summary>
    private static void DrawShining(Painter p, Prop prop)
    {
        const float middle = Size / 2f, smaller = 0.8f, rim = 8;
        using (p.In(SKMatrix.CreateScale(smaller, smaller, middle, middle)))
            Draw(p, prop);
        p.Later(q =>
        {
            using var layer = new SKPaint { BlendMode = SKBlendMode.DstIn };
            using var soft = new SKPaint { MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, rim / 2) };
            q.Canvas.SaveLayer(layer);
            q.Canvas.DrawRoundRect(rim, rim, Size - 2 * rim, Size - 2 * rim, 36, 36, soft);
            q.Canvas.Restore();
        });
    }

    /// <summary>As large as fits when it is turned.</summary>
    private static void Draw(Painter p, Prop prop)
    {
        var (width, height) = (prop.Bounds.Width, prop.Bounds.Height);
        var box = SKMatrix.CreateRotationDegrees(prop.Turn).MapRect(new SKRect(-width / 2, -height / 2, width / 2, height / 2));
        var scale = (Size - 16) / MathF.Max(box.Width, box.Height);
        p.Put(prop, Size / 2f, (Size + height * scale) / 2, height * scale, Footing.Lying);
    }
}
