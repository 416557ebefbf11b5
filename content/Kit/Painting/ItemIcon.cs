using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Things as the inventory bar shows them.</summary>
public static class ItemIcon
{
    /// <summary>Width and height in units.</summary>
    public const int Size = 128;

    public static Painting Of(string name, Prop prop) => Cutout.Of(name, Size, Size, p => Draw(p, prop with { Saturation = 1 }), brightness: 1);

    /// <summary>The same for what shines: it leaves room for its glow, which ends before the picture does.</summary>
    public static Painting Shining(string name, Prop prop) => Cutout.Of(name, Size, Size, p =>
    {
        const float middle = Size / 2f;
        using (p.In(SKMatrix.CreateScale(0.76f, 0.76f, middle, middle)))
            Draw(p, prop with { Saturation = 1 });
        p.Later(q =>
        {
            using var rim = new SKPaint { BlendMode = SKBlendMode.DstIn };
            rim.Shader = SKShader.CreateRadialGradient(new(middle, middle), middle, [SKColors.Black, SKColors.Black, SKColors.Transparent], [0, 0.76f, 1], SKShaderTileMode.Clamp);
            q.Canvas.DrawPaint(rim);
        });
    }, brightness: 1);

    /// <summary>As large as fits when it is turned.</summary>
    private static void Draw(Painter p, Prop prop)
    {
        var (width, height) = (prop.Bounds.Width, prop.Bounds.Height);
        var box = SKMatrix.CreateRotationDegrees(prop.Turn).MapRect(new SKRect(-width / 2, -height / 2, width / 2, height / 2));
        var scale = (Size - 16) / MathF.Max(box.Width, box.Height);
        p.Put(prop, Size / 2f, (Size + height * scale) / 2, height * scale, Footing.Lying);
    }
}
