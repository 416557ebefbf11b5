/*
 * Lays a node on each corner, joins the nodes with segments and hands Board the cursor with the
 * corners where the stroke starts and ends. The same arrays feed the painted plate, so picture and
 * play stay in step.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_1.Solving_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The lock of the key cabinet: the house on its sign, drawn in one stroke.</summary>
public sealed class HousePath : SolvingDesign
{
    /// <summary>Floor, walls and roof.</summary>
    internal static readonly SKPoint[] Corners = [new(420, 690), new(840, 690), new(840, 396), new(420, 396), new(630, 200)];

    internal static readonly (int From, int To)[] House = [(0, 1), (1, 2), (2, 3), (0, 3), (2, 4), (3, 4)],
        Others = [(0, 2), (1, 3)];

    /// <summary>One way to draw it.</summary>
    internal static readonly int[] Solution = [2, 1, 0, 3, 2, 4, 3];

    /// <summary>
    /// Must stay below the arrays: static fields are filled in written order, and these are passed
    /// on here.
    /// </summary>
    internal static readonly Painting Plate =
        BoardPlate.Of("house-path-plate", Mood.Board, HousePathPaintings.Plate(Corners, House, Others));

    public Manager Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<Manager>();
        (Board.Reach, Board.AudioManager, Board.WinSound) = (66, Audio(Chimes.Notes), Use(HouseSounds.LockOpens));
        var corners = Corners.Select((corner, i) => Node($"corner {i}", corner)).ToList();
        // The six lines of the house are flagged true, the two diagonals false.
        foreach (var (from, to) in House.Concat(Others))
            Strokes.Segment(Field, corners, from, to, House.Contains((from, to)));
        Board.Shine = Halo(new(630, 480), 900);
        // Corners 2 and 3 have three house lines each, an odd number, so a single stroke over all
        // six must run from one to the other.
        Strokes.Hand(Board, Put("cursor", HousePathPaintings.Cursor, Corners[Solution[0]], takesHits: true),
            Solution[0], Solution[^1]);
    }
}
