using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_1.Puzzle_2;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The harbour above the cellar door, cut into eight tiles and a gap.</summary>
public sealed class PictureTiles : PuzzleDesign
{
    /// <summary>What stands on each place at first, row by row; -1 is the gap.</summary>
    internal static readonly IReadOnlyList<int> Mixed = [2, 4, 1, 0, 3, 5, 6, 7, -1];

    private static readonly WayMap Places = WayMap.Cells(
        new(630 - PictureTilesPaintings.Cell, 430 - PictureTilesPaintings.Cell), PictureTilesPaintings.Cell, "...", "...", "...");

    public GridP2 Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Board = Field.Add<GridP2>();
        (Board.AudioManager, Board.WinSound) = (Audio(InterfaceSounds.WoodKnock), Use(InterfaceSounds.Hint));
        Nodes(Places, PictureTilesPaintings.Cell);
        for (var i = 0; i < Mixed.Count - 1; i++)
        {
            var tile = Put($"tile {i}", PictureTilesPaintings.Tile(i), Places.Places[i], takesHits: true).Object.Add<Walker>();
            (tile.Home, tile.Answer) = (Mixed.ToList().IndexOf(i), i);
        }
        Board.Shine = Put("whole picture", PictureTilesPaintings.Whole, new(630, 430));
    }
}
