/*
 * Sets up the harbour painting over the cellar door, from its hidden start to the solved tile
 * puzzle. AtHarbourPicture lets the lights reveal lamp, dust and close-up, opens the puzzle from
 * the mixed picture, and ties its solution to the script and to the lift's code. HarbourPicture
 * shapes the frame in Build, and Air paints the mixed and the ordered canvas as two parts, which
 * are swapped once the puzzle is done.
 */
using System.Numerics;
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
        // The list must be filled before it is added here. The dust starts hidden and comes with
        // the lamp.
        script.TurnOnAllLights.objectsToShow.AddRange(script.FXinFirstBG);

        view.Refuses("Pell_L1_NothingOfMine");
        var mixed = view.Part(HarbourPicture.Mixed);
        var harbour = view.Part(HarbourPicture.Ordered).Says("Pell_L1_Harbour").Hidden();
        // The button lies over the mixed picture and opens the puzzle, so it has to go together
        // with that picture when the puzzle is done.
        tilesButton = view.Over(HarbourPicture.Mixed);
        tiles = Puzzle(2, tilesButton, HarbourPicture.Ground, new PictureTiles())
            .Tips("Pell_L1_Hint_Tiles", "Pell_L1_Hint_Tiles_2", PuzzleTips.UpperRow, PuzzleTips.WholeHarbour);
        tiles.Solved.Calls(script.BG1PuzzleHasCompleted);
        liftCode.Clue(tiles.Solved).KnownAs("Bg1PuzzleHasCompleted");
        tiles.Manager.OnPuzzleClosed.Calls(script.BG1AfterPuzzleFXHide);
        // Changes both views at once: the ordered harbour in the close-up and the small one in the
        // room.
        script.PuzzleHasCompleted.Hides(mixed, tilesButton).Shows(harbour, inOrder);
    }
}

/// <summary>The large frame above the cellar door. Its canvas is in nine pieces at first, and one of them is missing.</summary>
internal sealed class HarbourPicture() : SmallSet(HouseLight.Kitchen, centimetre: 10, above: 3, far: 260)
{
    private static readonly Elevation Plan = new(10);
    private static readonly SKRect Canvas = new(290, 90, 970, 770);

    private static readonly HarbourPicture View = new();
    public static Painting Ground { get; } = View.Background("harbour-picture");
    /// <summary>The canvas as the tile puzzle stands at first.</summary>
    public static Painting Mixed { get; } = View.Part("harbour-picture-mixed");
    /// <summary>The harbour: 3 boats, 7 gulls, 1 lighthouse, 5 clouds.</summary>
    public static Painting Ordered { get; } = View.Part("harbour-picture-ordered");

    protected override void Build(Set set) => set.Shape(c =>
    {
        var (frame, gilt) = (new SKRect(212, 12, 1048, 848), Material.Gilt.Lit(0.1f));
        c.Block(HouseMaterials.KitchenWall with { IsMatt = true, Strength = 0.25f }, new(0, 0, -8), new(180, 130, 4), 0.2f);
        // Order matters: the slab at 22 closes the opening again, so the cut at 74 is made twice.
        // The last cut, at 78, runs from 290 to 970 and from 90 to 770, which is exactly Canvas.
        // The walnut backing comes after the cuts, or they would take it away.
        Plan.Slab(c, gilt, frame, -6, 1, 1.6f);
        Plan.Slab(c, gilt, frame.Shrink(74), -30, 20, 0.6f, cut: true);
        Plan.Slab(c, gilt.Lit(0.1f), frame.Shrink(22), 0, 2.4f, 1.4f);
        Plan.Slab(c, gilt, frame.Shrink(74), -30, 20, 0.6f, cut: true);
        Plan.Slab(c, gilt.Lit(-0.2f), frame.Shrink(56), 0, 1.6f, 0.6f);
        Plan.Slab(c, gilt, frame.Shrink(78), -30, 20, 0.5f, cut: true);
        Plan.Slab(c, Material.Walnut.Lit(-0.4f), frame.Shrink(60), -4, -0.4f, 0.2f);
        // 630 and 430 are the middle of the frame. The signs and angles mirror one fan into four
        // corners; its five ribs stand 24 degrees apart, from -48 to 48.
        foreach (var (x, y) in new[] { (252f, 52f), (1008, 52), (252, 808), (1008, 808) })      // a shell in each corner
            for (var i = -2; i <= 2; i++)
                using (Plan.From(c, x, y, 2.4f, roll: (x < 630 ? 1 : -1) * (y < 430 ? 135 : 45) + i * 24))
                    c.Ball(gilt.Lit(0.16f - MathF.Abs(i) * 0.05f), new(0, -2.6f, 0), new Vector3(1, 3.2f, 1));
        Plan.Slab(c, Material.Brass, new(570, 800, 690, 832), 2, 3, 0.5f);
        c.Screw(Plan.At(584, 816, 3), 0.5f);
        c.Screw(Plan.At(676, 816, 3), 0.5f);
    });

    protected override void Air(Scenery s)
    {
        s.Apart("harbour-picture-mixed", p => PaintMixed(p, Canvas));
        s.Apart("harbour-picture-ordered", p => p.PaintHarbour(Canvas));
    }

    /// <summary>The picture as it is at first.</summary>
    public static void PaintMixed(Painter p, SKRect canvas)
    {
        // Painted first, so that the dark wood shows where a tile is missing.
        p.Shape(canvas, Material.Walnut.Lit(-0.55f));
        // The index is the place in the 3 by 3 grid, the value is the tile that lies there; a
        // negative value leaves the place empty. Tiles are scaled to the given canvas: one 340
        // wide gets them at 340 / 680 = 0.5.
        for (var place = 0; place < PictureTiles.Mixed.Count; place++)
            if (PictureTiles.Mixed[place] is >= 0 and var tile)
                p.Copy(PictureTilesPaintings.Tile(tile), canvas.Cell(place, 3, 3).Left,
                    canvas.Cell(place, 3, 3).Top, canvas.Width / Canvas.Width);
        p.Hollow(canvas, canvas.Width * 0.027f);
    }
}
