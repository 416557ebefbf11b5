using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>A thing by itself, as the inventory bar shows it: in even light from the upper left.</summary>
public sealed class ItemIcon : Room
{
    /// <summary>Width and height in units.</summary>
    public const int Size = 128;

    private readonly string name;
    private readonly Prop prop;

    private ItemIcon(string name, Prop prop) => (this.name, this.prop) = (name, prop with { Saturation = 1 });

    protected override Stage Stage { get; } = Stage.Flat(Size, Size);

    protected override Finish Finish { get; } = new(new SKColor(50, 36, 96), Contrast: 0.16f, Corners: 0);

    public static Painting Of(string name, Prop prop) => new ItemIcon(name, prop).Part(name, SKRectI.Create(Size, Size));

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(240, 236, 246), new(222, 216, 236));
        s.Lamp(-60, -120, 240, new(255, 232, 196), 0.9f);
        s.Apart(name, () => s.On(s.Stage.BackWall, new SKRect(0, 0, Size, Size), Draw));
    }

    /// <summary>As large as fits when it is turned.</summary>
    private void Draw(Painter p)
    {
        var (width, height) = (prop.Bounds.Width, prop.Bounds.Height);
        var box = SKMatrix.CreateRotationDegrees(prop.Turn).MapRect(new SKRect(-width / 2, -height / 2, width / 2, height / 2));
        var scale = (Size - 16) / MathF.Max(box.Width, box.Height);
        p.Put(prop, Size / 2f, (Size + height * scale) / 2, height * scale, Footing.Lying);
    }
}
