using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtLetterTray(Thing wax)
    {
        var letters = ZoomShot(13, workshop.Area("letter tray", 590, 540, 150, 100), LetterTray.Ground);
        letters.Area("letters", 160, 140, 940, 430).Says("Pell_L11_Letters");
        letters.Collectable(Wax, LetterTray.Wax).Hides(wax);
    }
}

/// <summary>Letters to a museum that answers late.</summary>
internal sealed class LetterTray() : CloseUp(MuseumLight.Workshop)
{
    private static readonly LetterTray View = new();
    public static Painting Ground { get; } = View.Background("letter-tray");
    public static Painting Wax { get; } = View.Part("tray-wax");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Walnut.Of(new(140, 98, 62)), 172);
            p.Form(new SKRect(110, 90, 1150, 780), Material.Walnut.Lit(0.16f), 26);
            p.Shape(new SKRect(160, 140, 1100, 730), new(new(44, 86, 70), Grain.Cloth), 10);
            p.Hollow(new SKRect(160, 140, 1100, 730), 46, 10);
            foreach (var (x, y, turn) in new[] { (410f, 390f, -14f), (820, 400, 10), (600, 440, -3) })
                using (p.At(x, y, turn))
                {
                    p.Form(Paths.Rect(-230, -140, 460, 280), Material.Parchment.Of(new(244, 232, 204)), 6);
                    p.Line(Paths.Parse("M-228 -138L0 34L228 -138"), new SKColor(150, 120, 90).Fade(0.6f), 5);
                    p.Ball(0, 30, 34, new(new(182, 40, 44), Grain.None, Gloss: 0.4f));
                }
        });
        s.Apart("tray-wax", p => p.Put(new Prop(MuseumThings.Wax) { Turn = -14 }, 660, 690, 104, Footing.Lying));
    }
}
