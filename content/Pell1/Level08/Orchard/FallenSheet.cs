using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private (ZoomShot Grass, Thing Sign, Thing Paper) AtFallenSheet()
    {
        var (inGrass, paper) = (orchard.Part(OrchardRoom.SignInGrass).Says("Pell_L8_Sign").Hidden(),
            orchard.Part(OrchardRoom.SheetInGrass).Hidden());
        var grass = ZoomShot(22, orchard.Area("grass", 1256, 800, 110, 110).Hidden(), FallenSheet.Ground);
        grass.Opened.Calls(script.IsclueViewdInBg3);
        grass.Collectable(Sheet, FallenSheet.GrassSheet).Hides(paper).Taken.Calls(script.SheetIsTaken);
        grass.Collectable(Nails, FallenSheet.GrassNails);
        var sheet = InnerPanel(4, Sheet, BarPanels.Ground);
        sheet.Part(BarPanels.PanelSheet);
        sheet.Opened.Calls(script.IsclueViewdInBg3);
        return (grass, inGrass, paper);
    }
}

/// <summary>What has sailed into the grass, and two nails.</summary>
internal sealed class FallenSheet() : CloseUp(GardenLight.Orchard)
{
    private static readonly FallenSheet View = new();
    public static Painting Ground { get; } = View.Background("fallen-sheet-close-up");
    public static Painting GrassSheet { get; } = View.Part("grass-sheet");
    public static Painting GrassNails { get; } = View.Part("grass-nails");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(150, 184, 84), new(92, 130, 60));
            p.Grass(new SKRect(-20, 60, 1280, 900), 130, new(132, 168, 74), 560);
            for (var i = 0; i < 13; i++)
                p.Blossom(70 + i * 193 % 1160, 90 + i * 131 % 700, 26, i % 3 == 0 ? Honey : new(250, 248, 236));
        });
        s.Apart("grass-sheet", p => p.Put(new Prop(OrchardThings.Sheet) { Turn = -9 }, 420, 740, 590, Footing.Lying));
        s.Apart("grass-nails", p => p.Put(new Prop(OrchardThings.Nails) { Turn = 16 }, 930, 610, 280, Footing.Lying));
    }
}
