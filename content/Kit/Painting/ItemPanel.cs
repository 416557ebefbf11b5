using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>An item from the bag, seen large on dark velvet. What it holds is laid in its middle.</summary>
public sealed class ItemPanel : CloseUp
{
    private readonly Prop prop;
    private readonly SKColor velvet;

    private ItemPanel(Prop prop, SKColor velvet) => (this.prop, this.velvet) = (prop, velvet);

    public static Painting Of(string name, Prop prop, SKColor velvet) => new ItemPanel(prop, velvet).Background(name);

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.VelvetGround(Whole, velvet);
        var height = MathF.Min(620, 900 * prop.Bounds.Height / prop.Bounds.Width);
        p.Put(prop, Whole.MidX, Whole.MidY + height / 2, height, Footing.Lying);
    });
}
