using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void AirShaft()
    {
        var grille = ZoomShot(31, control.Area("air shaft", ShaftPlace).Hidden(), GrilleView.Ground);
        grille.Greets(Line(35));
        clipsLock = Lock(2, grille, new ClipsBoard(), script.DynamicFalseBG2, tips: 4);
        script.ShaftChosen.Shows(grille);
        script.ShaftOpen.Hides(grille);
    }
}

/// <summary>A grille at the height of a knee.</summary>
internal sealed class GrilleView() : CloseUp(ClinicLight.Control)
{
    public static readonly SKRect Opening = new(270, 170, 990, 690);

    private static readonly GrilleView View = new();
    public static Painting Ground { get; } = View.Background("grille");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Blocks(Whole, Material.Tile.Of(new(64, 108, 118)), 280, 190, 10, vary: 0.1f);
        p.Plate(Opening.Shrink(-110), ClinicLight.Steel.Lit(-0.1f), 40, 12);
        p.Fill(Opening, new(14, 28, 44), 12);
        p.Later(q => q.Glow(Opening.MidX, Opening.MidY, 220, new(150, 200, 255), 0.18f));
        p.Slats(Opening, ClinicLight.Steel, 58);
    });
}
