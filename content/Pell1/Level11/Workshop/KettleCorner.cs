using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtKettleCorner(Thing burner)
    {
        var corner = ZoomShot(14, workshop.Area("kettle corner", 768, 536, 176, 110), KettleCorner.Ground);
        TapDecoration(corner.Area("kettle", 150, 180, 560, 550).Says("Pell_L11_Kettle"), ShakeEffect.Shakeposition,
            HouseSounds.MetalClang);
        corner.Collectable(Burner, KettleCorner.Burner).Hides(burner);
    }
}

/// <summary>A kettle, asleep. Beside it stands a small flame.</summary>
internal sealed class KettleCorner() : CloseUp(MuseumLight.Workshop)
{
    private static readonly KettleCorner View = new();
    public static Painting Ground { get; } = View.Background("kettle-corner");
    public static Painting Burner { get; } = View.Part("corner-burner");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(new SKRect(0, 0, 1260, 600), MuseumLight.Green, 210, upright: true, length: 2000);
            p.Planks(new SKRect(0, 590, 1260, 870), Material.Walnut.Of(new(140, 98, 62)), 90);
            p.Put(MuseumThings.Kettle, 410, 730, 520);
        });
        s.Apart("corner-burner", p => p.Put(MuseumThings.Burner, 900, 740, 420));
    }
}
