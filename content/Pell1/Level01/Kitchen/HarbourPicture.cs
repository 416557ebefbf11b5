using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>The clue for the lift. Its tiles can be put in order once its lamp is on.</summary>
    private void AtHarbourPicture()
    {
        var lamp = kitchen.ByLight.Part(KitchenRoom.LampOverThePicture).Hidden();
        var inOrder = kitchen.ByLight.Part(KitchenRoom.HarbourOrdered).Hidden();
        var view = ZoomShot(6, kitchen.ByLight.Area("painting", 1450, 180, 190, 150).Hidden(), HarbourPicture.Ground);
        script.TurnOnAllLights.Shows(lamp, view);
        script.FXinFirstBG = [Dust(kitchen.ByLight, 1545, 255, 190, 150).Hidden()];
        script.TurnOnAllLights.objectsToShow.AddRange(script.FXinFirstBG);

        var mixed = view.Part(HarbourPicture.Mixed);
        var harbour = view.Part(HarbourPicture.Ordered).Says("Pell_L1_Harbour").Hidden();
        tilesButton = view.Over(HarbourPicture.Mixed);
        tiles = Puzzle(2, tilesButton, HarbourPicture.Ground, new PictureTiles())
            .Tips("Pell_L1_Hint_Tiles", "Pell_L1_Hint_Tiles_2", PuzzleTips.UpperRow, PuzzleTips.WholeHarbour)
            .AgainstTheClock(seconds: 180, script.ChallengeCameselected);
        tiles.Solved.Calls(script.BG1PuzzleHasCompleted);
        tiles.Manager.OnPuzzleClosed.Calls(script.BG1AfterPuzzleFXHide);
        script.ChallengeScript = tiles.Limits;
        script.PuzzleHasCompleted.Hides(mixed, tilesButton).Shows(harbour, inOrder);
    }
}

/// <summary>The large frame above the cellar door. Its canvas is in nine pieces at first, and one of them is missing.</summary>
internal sealed class HarbourPicture() : CloseUp(HouseLight.Kitchen)
{
    private static readonly SKRect Canvas = new(290, 90, 970, 770);

    private static readonly HarbourPicture View = new();
    public static Painting Ground { get; } = View.Background("harbour-picture");
    /// <summary>The canvas as the tile puzzle stands at first.</summary>
    public static Painting Mixed { get; } = View.Part("harbour-picture-mixed");
    /// <summary>The harbour: 3 boats, 7 gulls, 1 lighthouse, 5 clouds.</summary>
    public static Painting Ordered { get; } = View.Part("harbour-picture-ordered");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, HouseMaterials.KitchenWall);
            p.Hollow(Whole, 120, strength: 0.7f);
            p.Shape(p.Frame(new SKRect(212, 12, 1048, 848), Material.Gilt.Lit(0.05f), 78), Material.Walnut.Lit(-0.4f));
            foreach (var (x, y, turn) in new[] { (254f, 54f, 0f), (1006, 54, 90), (1006, 806, 180), (254, 806, 270) })
                Corner(p, x, y, turn);
            p.Plate(new SKRect(570, 800, 690, 830), Material.Brass, 5, 2);
        });
        s.Apart("harbour-picture-mixed", p => PaintMixed(p, Canvas));
        s.Apart("harbour-picture-ordered", p => p.Harbour(Canvas));
    }

    /// <summary>The picture as it is at first.</summary>
    public static void PaintMixed(Painter p, SKRect canvas)
    {
        p.Shape(canvas, Material.Walnut.Lit(-0.55f));
        for (var place = 0; place < PictureTiles.Mixed.Count; place++)
            if (PictureTiles.Mixed[place] is >= 0 and var tile)
                p.Copy(PictureTilesPaintings.Tile(tile), canvas.Cell(place, 3, 3).Left,
                    canvas.Cell(place, 3, 3).Top, canvas.Width / Canvas.Width);
        p.Hollow(canvas, canvas.Width * 0.027f);
    }

    private static void Corner(Painter p, float x, float y, float turn)
    {
        using var place = p.At(x, y, turn);
        foreach (var (outline, shade) in new[] { ("M-34 -34L40 -34C30 -20 14 -22 4 -10C-8 0 -20 14 -34 40Z", 0.1f),
            ("M-26 -26C-10 -30 4 -24 2 -12C0 0 -14 2 -18 -8Z", 0.3f) })
            p.Form(outline, Material.Gilt.Lit(shade), 3, 4);
    }
}
