/*
 * Builds a maze in which a snail walks to a strawberry. One letter map gives the painted
 * corridors, the nodes, the start and the goal, so a change to it moves them together. The map
 * field is called Paths and hides the kit's class, hence the longer Kit.Paths in the painting.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Samples.Boards;

/// <summary>Steps on two axes: a snail goes round the hedges to the strawberries. Arrows steer it, and so does the hand.</summary>
public sealed class HedgeMaze : PuzzleDesign
{
    private const float Cell = 120;

    /// <summary>
    /// The way from S to G takes eight steps. The three open cells at the lower left are cut off
    /// from it.
    /// </summary>
    private static readonly WayMap Paths = WayMap.Cells(new(250, 190), Cell,
        "S.#..",
        "#.#.#",
        "#....",
        ".#.#.",
        "..##G");

    private static readonly Painting Plate = BoardPlate.Of("hedge-maze-plate", Mood.Lamplight, p =>
    {
        var tray = Kit.Paths.Rect(120, 60, 740, 740);
        p.Plate(tray, Material.Walnut, 30, 7);
        var hedges = tray.Shrink(36);
        p.Shape(hedges, new Material(new(62, 104, 58), Grain.Leather, 1.6f, 1), 16);
        p.Hollow(hedges, 12);
        p.Corridors(Paths, new Material(new(206, 182, 134), Grain.Plaster), 92);
        var goal = Paths.PlaceOf('G');
        p.Cut("strawberry", goal.X, goal.Y, 74, new(176, 44, 50));
        p.Plate(Kit.Paths.Rect(890, 300, 260, 260), Material.Walnut, 130, 6);
    });

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound) = ("Snail fed", Audio(InterfaceSounds.WoodKnock), Use(InterfaceSounds.Hint));
        Nodes(Paths, Cell);
        var snail = Put("snail", Knobs.Sign("hedge-maze-snail", 88, Knobs.Claret, "snail"), Paths.PlaceOf('S'), takesHits: true).Object.Add<Walker>();
        (snail.Home, snail.Answer) = (Paths.Find('S'), Paths.Find('G'));
        // This is the middle of the 260 square plate painted at (890, 300), so move both together.
        Steering(new(1020, 430));
    }
}
