/*
 * Lays out the close-up of the wall painting as a colouring puzzle. Arrange puts down the wall and
 * its flap, adds a GridPaintManager, makes a cell for each plume in PaintedBird.Feathers, links
 * the cells whose plumes touch, and then hands over the pots. Colours, places and patterns come
 * from PaintedBird and PaintPots, so a change to those tables changes the puzzle too.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common.Pell_Level_17;
using Pell_Common.Pell_Level_17.Puzzle_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>A bleached bird, and four pots of paint that count the feathers which want them.</summary>
public sealed class MuralBoard : PuzzleDesign
{
    private const int Width = 84, Height = 112;

    /// <summary>
    /// Sorted by value, which lets the numbers in Answer and Home point into a cell's looks as long
    /// as the values run from 0 without gaps.
    /// </summary>
    private static readonly PaletteType[] Looks = Enum.GetValues<PaletteType>();

    private static readonly Painting Glint = Cutout.Piece("feather-glint", Width, Height, p =>
    {
        // The outline of PaintedBird.Feather in pixels: its half width of 6.7 at 4.6 pixels a
        // centimetre is 31, so about the middle at 42 it runs from 11 to 73.
        using var feather = Paths.Parse("M14 18C14 8 70 8 70 18L73 68C73 86 58 98 42 102C26 98 11 86 11 68Z");
        p.Fill(feather, new(255, 248, 214, 150));
    }, brightness: 1);

    private static readonly Painting Brush = Cutout.Piece("brush-in-a-pot", 220, 240, p =>
    {
        using var around = Paths.Box(Paths.Rect(38, 97, 132, 124), 24);      // the pot lies before it
        p.SoftFill(around, new(255, 232, 110), 7);
        p.Shining(around);
        p.PutAt(new Sculpture(c =>
        {
            c.Rod(Makings.Glaze(new(64, 142, 138)), 2, 1.3f, 0, new(-2, 0, 0), new(5, -28, 0));
            c.Ball(Makings.White, new(5, -28, 0), new Vector3(1.7f, 2.2f, 1.7f));
        }).Seen(0, 0), 105, 150, PaintedBird.Centimetre, Footing.Free);
    }, brightness: 1);

    protected override void Arrange()
    {
        Put(WallPainting.Ground);
        Put(WallPainting.Flap);
        var board = Field.Add<GridPaintManager>();
        board.Delay = board.SkipDelay = 3.4f;         // a bird like that wants to be seen
        (board.Marker, board.CellSize, board.AudioManager, board.WinSound) = (LevelManager_17.MuralBoardSolved, new(Plume.Across, Plume.Height), Audio(HouseSounds.WaterDrop, HouseSounds.Cloth, Chimes.Notes[3]), Use(HouseSounds.LockOpens));
        // Feather runs while the dictionary is filled, so the sort decides what is put down first;
        // the number in the name still comes from the unsorted list.
        var cells = PaintedBird.Feathers.Index().OrderBy(feather => feather.Item.Patch).ThenByDescending(feather => feather.Item.Row)       // each row lies over the one below it
            .ToDictionary(feather => feather.Item, feather => Feather(feather.Index, feather.Item));
        // Needs all cells to exist. Touches holds both ways, so two neighbours list each other: 35
        // pixels aside is less than 70 and touches, 105 does not.
        foreach (var (plume, cell) in cells)
            cell.AdjacentCells.AddRange(cells.Where(other => plume.Touches(other.Key)).Select(other => other.Value));
        // Colours, Pots and Labels are matched by index, so their order must agree.
        board.Pots = [.. PaintPots.Colours.Select((paint, i) => Pot(paint, WallPainting.Pots[i], PaintPots.Labels[i]))];
    }

    private GridPaintCell Feather(int number, Plume plume)
    {
        var cell = Put($"feather {number}", Painted(PaletteType.None, hasKept: false), plume.Place, takesHits: true).Object.Add<GridPaintCell>();
        cell.Looks = [.. Looks.Select(paint => Use(Painted(paint, plume.Kept)))];
        (cell.Patch, cell.Answer, cell.Home) = (plume.Patch, (int)plume.Colour, plume.Kept ? (int)plume.Colour : 0);
        cell.Shine = Unlit("glint", Glint, new(Width / 2f, Height / 2f), cell.Object);
        return cell;
    }

    /// <summary>
    /// Feathers counts the kept plumes too: blue has 2 in the crest, 9 in a wing and 4 in the
    /// lowest patch, 15 in all.
    /// </summary>
    private PalettePot Pot(PaletteType paint, Painting look, SKPoint label)
    {
        var (area, name) = (look.Area, $"pot {paint.ToString().ToLowerInvariant()}");
        var pot = Field.Area(name, area).Add<PalettePot>();
        SKPoint middle = new(area.Width / 2f, area.Height / 2f);
        pot.Chosen = Unlit("brush", Brush, new(middle.X, middle.Y - 35), pot.Object);
        Put("enamel", look, middle, takesHits: true, on: pot.Object);
        // The label's y grows downwards, so it is subtracted from the middle to give an offset
        // that is positive upwards.
        pot.Count = pot.Object.Write("", TextStyles.Figure.At(36).Centred()).At(Side.Middle, (int)(label.X - area.MidX), (int)(area.MidY - label.Y), 70, 50);
        (pot.Colour, pot.Feathers) = (paint, PaintedBird.Feathers.Count(plume => plume.Colour == paint));
        return pot;
    }

    /// <summary>As warm as the wall around it.</summary>
    private static SKColor InTheSun(SKColor colour) => new((byte)Math.Min(255, colour.Red * 1.14f), (byte)Math.Min(255, colour.Green * 1.08f), (byte)Math.Min(255, colour.Blue * 1.02f));

    /// <summary>
    /// The name carries colour and gilding, so different pictures have different names. InTheSun
    /// caps what grows too bright: pink's red, 244 * 1.14 = 278, becomes 255.
    /// </summary>
    private static Painting Painted(PaletteType paint, bool hasKept) => Cutout.Piece($"feather-{paint.ToString().ToLowerInvariant()}{(hasKept ? "-kept" : "")}", Width, Height,
        p => p.PutAt(new Sculpture(c => PaintedBird.Feather(c, paint, hasKept, InTheSun)).Seen(0, 0), Width / 2f, Height / 2f, PaintedBird.Centimetre, Footing.Free), brightness: 1);
}
