/*
 * Lays out a picture puzzle of three by three places. Arrange makes a node for each place and a
 * tile for each piece, and the GridP2 board runs the game with them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.Pell_Level_1.Puzzle_2;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Boards;

/// <summary>The harbour above the cellar door, cut into eight tiles and a gap.</summary>
public sealed class PictureTiles : PuzzleDesign
{
    private const int Columns = 3;

    /// <summary>What stands on each place at first, row by row; -1 is the gap.</summary>
    internal static readonly IReadOnlyList<int> Mixed = [2, 4, 1, 0, 3, 5, 6, 7, -1];

    public GridP2 Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put("frame", PictureTilesPaintings.Frame, new(630, 430));
        Board = Field.Add<GridP2>();
        // Reaches a direct neighbour, one cell away, but not a diagonal one at 1.41 cells.
        Board.Distanse = PictureTilesPaintings.Cell * 1.1f;
        (Board.AudioManager, Board.WinSound) = (Audio(InterfaceSounds.WoodKnock), Use(InterfaceSounds.Hint));
        for (var i = 0; i < Mixed.Count; i++)
            Node($"place {i}", PlaceOf(i));
        for (var i = 0; i < Mixed.Count - 1; i++)
        {
            // Each tile is put at its solved place, and Home names its place at the start: tile 0
            // stands fourth in Mixed, so its Home is 3.
            var tile = Put($"tile {i}", PictureTilesPaintings.Tile(i), PlaceOf(i), takesHits: true).Object.Add<Tile>();
            (tile.Home, tile.Answer) = (Mixed.ToList().IndexOf(i), i);
        }
        Board.Shine = Put("whole picture", PictureTilesPaintings.Whole, new(630, 430));
    }

    /// <summary>
    /// Place 5 is column 2 of row 1, one cell right of the centre at 630, 430.
    /// </summary>
    private static SKPoint PlaceOf(int place) => new(630 + (place % Columns - 1) * PictureTilesPaintings.Cell, 430 + (place / Columns - 1) * PictureTilesPaintings.Cell);
}
