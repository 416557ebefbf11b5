using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The picture on the red wall: under a cord, a cloth, and seven years of dust.</summary>
internal sealed class AnniversaryPhoto() : CloseUp(HotelLight.Reception)
{
    public static readonly SKRect Glass = new(326, 64, 934, 796);
    private static readonly AnniversaryPhoto View = new();

    public static Painting Ground { get; } = View.Background("anniversary-photo");
    public static Painting Dust { get; } = View.Part("anniversary-photo-dust", SKRectI.Create(322, 60, 616, 740));
    public static Painting Cloth { get; } = View.Part("anniversary-photo-cloth", SKRectI.Create(208, -4, 872, 868));
    public static Painting Cord { get; } = View.Part("anniversary-photo-cord", SKRectI.Create(227, -4, 806, 868));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, HotelMaterials.Silk, 190);
            DeskThings.Photo(p, p.Frame(Glass.Shrink(-52), HotelMaterials.Gold, 52));
        });
        s.Apart("anniversary-photo-dust", p =>
        {
            p.Blend(Glass, new(176, 160, 142, 246), new(150, 134, 122, 250));
            p.Texture(Paths.Box(Glass), new Material(SKColors.White, Grain.Stone, 0.7f, 1));
            p.Dust(Glass, 1);
            using var finger = Paths.Parse("M700 600C740 560 790 580 800 640");
            p.SoftLine(finger, new SKColor(120, 92, 76).Fade(0.5f), 34, 7);
        });
        s.Apart("anniversary-photo-cloth", p => DeskThings.Cloth(p, Glass.Shrink(-66, -44)));
        s.Apart("anniversary-photo-cord", p => DeskThings.Cord(p, Glass.Shrink(-62, -36)));
    }
}
