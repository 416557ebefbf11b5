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
        p.Blocks(Whole, Material.Tile.Of(new(92, 148, 156)), 280, 190, 8, vary: 0.06f);
        p.Shadow(Opening.Shrink(-104), 16, 0.7f, 40);
        p.Sculpt((c, plan) =>
        {
            plan.Slab(c, ClinicLight.Enamelled(new(232, 240, 226)), Opening.Shrink(-110), 0, 3, 1.4f);
            plan.Slab(c, Makings.Glaze(new(30, 48, 84)), Opening, 0.6f, 9, 0.6f, cut: true);
            const int slats = 9;
            for (var slat = 0; slat < slats; slat++)
            {
                using var bar = plan.From(c, Opening.MidX, Opening.Top + Opening.Height * (slat + 0.5f) / slats, 1.4f, nod: 34);
                c.Block(ClinicLight.Enamelled(new(150, 206, 196)), default, new(Opening.Width / plan.Unit - 1, 5.4f, 1), 0.4f);
            }
        });
        p.Later(q => q.Glow(Opening.MidX, Opening.MidY, 220, new(150, 200, 255), 0.14f));
    });
}
