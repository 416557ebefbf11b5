/*
 * Covers the patch of grass where the bee sign has landed, with the flower sheet and two nails to
 * collect. AtFallenSheet makes the hidden things and returns them to Sign, which shows them when
 * the sign falls. It also ties the sheet to the flower riddle as its clue, so the riddle in
 * flowers must exist before this runs. FallenSheet paints the close-up.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private (ZoomShot Grass, Thing Sign, Thing Paper) AtFallenSheet()
    {
        var (inGrass, paper) = (orchard.Part(OrchardRoom.SignInGrass).Says("Pell_L8_Sign").Hidden(),
            orchard.Part(OrchardRoom.SheetInGrass).Hidden());
        var grass = ZoomShot(22, orchard.Area("grass", 1256, 800, 110, 110).Hidden(), FallenSheet.Ground);
        // Taking the sheet here also removes the paper from the room's picture, and the script is
        // told.
        grass.Collectable(Sheet, FallenSheet.GrassSheet).Hides(paper).Taken.Calls(script.SheetIsTaken);
        grass.Collectable(Nails, FallenSheet.GrassNails);
        var sheet = InnerPanel(4, Sheet, BarPanels.Ground);
        sheet.Part(BarPanels.PanelSheet);
        // Opening the grass or the sheet in the bar counts as having seen the clue, so a player
        // who reads the sheet where it lies isn't held up for leaving it there.
        flowers.Clue(grass.Opened).Or(sheet.Opened).KnownAs("IsclueViewdInBg3");
        return (grass, inGrass, paper);
    }
}

/// <summary>What has sailed into the grass, and two nails.</summary>
internal sealed class FallenSheet() : CloseUp(GardenLight.Orchard)
{
    /// <summary>
    /// Needed by the three paintings below, so it has to be initialised before them.
    /// </summary>
    private static readonly FallenSheet View = new();
    public static Painting Ground { get; } = View.Background("fallen-sheet-close-up");
    public static Painting GrassSheet { get; } = View.Part("grass-sheet");
    public static Painting GrassNails { get; } = View.Part("grass-nails");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(140, 172, 80), new(84, 120, 56));
            p.Grass(new SKRect(-20, 60, 1280, 900), 120, new(126, 160, 72), 760);
            // The sun comes through the leaves of the old tree.
            foreach (var (x, y, size) in new[] { (210f, 250f, 120f), (420, 130, 80), (520, 420, 150), (300, 600, 90), (820, 560, 130), (960, 740, 80), (690, 240, 70), (120, 480, 60), (640, 760, 70) })
                using (var dapple = Paths.Oval(new SKRect(x - size, y - size * 0.5f, x + size, y + size * 0.5f)))
                    p.SoftFill(dapple, new SKColor(255, 236, 140).Fade(0.3f), 16);
            p.Put(Finds.Toadstool.Seen(10, 40), 300, 800, 130);
            // The index varies the daisies: every third, from the first on, is yellow, and the
            // sizes go round 92, 106 and 120.
            foreach (var (i, (x, y)) in new[] { (90f, 130f), (60, 620), (560, 96), (800, 130), (1130, 190), (1190, 560),
                (760, 812), (1060, 800), (170, 830), (980, 300) }.Index())
                p.Put(GardenClay.Daisy(i % 3 == 0 ? new(238, 190, 90) : new(230, 226, 212), i).Seen(0, 50), x,
                    y, 92 + i % 3 * 14);
            p.Put(Finds.Snail.Seen(24, 30), 1130, 720, 104);
            using (p.At(1120, 330, 12))          // the sign itself, face up
                p.PutAt(OrchardThings.BeeSign, 0, 0, 8, Footing.Lying);
            p.Put(GardenClay.FernBush(30, 4).Seen(0, 50), 1200, 860, 260, Footing.Free);
        });
        // Sheet and nails are kept apart from the background because they vanish when collected,
        // while the sign stays painted in it.
        s.Apart("grass-sheet", p => p.Put(new Prop(OrchardThings.Sheet) { Turn = -9 }, 420, 740, 590, Footing.Lying));
        s.Apart("grass-nails", p => p.Put(new Prop(OrchardThings.Nails) { Turn = 16 }, 860, 610, 220, Footing.Lying));
    }
}
