/*
 * Builds the star lock and ties it to the manager around it. Arrange lays the nodes, joins
 * neighbours with segments and gives Board its cursor, while Join wires reset, skip, stop,
 * continue and completion. Arrange must run before Join, which reads Board and gate, both null
 * until then.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common;
using Pell_Common.Pell_Level_1;
using Pell_Common.Pell_Level_1.Solving_2;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The lock of the notebook: nine stars, to be joined as the star chart shows it, from the double star on.</summary>
public sealed class StarLine : SolvingDesign
{
    private const int Columns = 3;
    private const float Between = 196;

    /// <summary>
    /// Must match StarChart.Line, from which the player learns the way. It also stands above Lit,
    /// which reads it during static initialisation.
    /// </summary>
    internal static readonly int[] Answer = [0, 4, 6, 7, 8, 5, 1];

    internal static readonly Painting Plate = BoardPlate.Of("star-line-plate", Mood.Board,
        StarLinePaintings.Plate([.. Enumerable.Range(0, Columns * Columns).Select(Star)]));

    /// <summary>The stars of the line, gold at last.</summary>
    private static readonly Painting Lit =
        BoardPlate.Of("star-line-lit", Mood.Board, StarLinePaintings.Lit([.. Answer.Select(Star)]));

    private Manage gate = null!;

    public DragButton Board { get; private set; } = null!;

    public override void Join(SolvingManager wrapper)
    {
        wrapper.OnSolvingReset.Calls(Board.ResetBoard);
        wrapper.OnSolvingSkipped.Calls(Board.Skip);
        wrapper.OnSolvingStop.Calls(gate.canClick, false);
        wrapper.OnSolvingContinue.Calls(gate.canClick, true);
        Board.Completed.Calls(wrapper.Complete);
    }

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<DragButton>();
        gate = Field.Add<Manage>();
        gate.Board = Board;
        (Board.Reach, Board.AudioManager, Board.WinSound) = (62, Audio(Chimes.Notes), Use(HouseSounds.LockOpens));
        var stars = Enumerable.Range(0, Columns * Columns).Select(i => Node($"star {i}", Star(i))).ToList();
        // Starting at from + 1 takes each pair once. Neighbours off the answer get a segment too,
        // flagged false: 20 in all, 6 of them true.
        for (var from = 0; from < stars.Count; from++)
            for (var to = from + 1; to < stars.Count; to++)
                if (AreNeighbours(from, to))
                    Strokes.Segment(Field, stars, from, to, IsAnswer(from, to));
        Board.Shine = Put(Lit);
        Strokes.Hand(Board, Put("cursor", StarLinePaintings.Cursor, Star(Answer[0]), takesHits: true), Answer[0], Answer[^1]);
    }

    /// <summary>
    /// IndexOf gives -1 for a star off the line, one away from index 0. Without the Contains
    /// checks, stars 0 and 3 would pass as part of the answer.
    /// </summary>
    private static bool IsAnswer(int one, int other) => Math.Abs(Array.IndexOf(Answer, one) - Array.IndexOf(Answer, other)) == 1
        && Answer.Contains(one) && Answer.Contains(other);

    /// <summary>
    /// Diagonals count, as the answer needs them from 0 to 4. Stars 2 and 3 follow in number but
    /// lie two columns apart, so they are no neighbours.
    /// </summary>
    private static bool AreNeighbours(int one, int other) =>
        Math.Abs(one % Columns - other % Columns) <= 1 && Math.Abs(one / Columns - other / Columns) <= 1;

    /// <summary>
    /// Counts row by row from the top left, with star 4 in the middle: star 5 lies at (826, 430).
    /// </summary>
    internal static SKPoint Star(int number) =>
        new(630 + (number % Columns - 1) * Between, 430 + (number / Columns - 1) * Between);
}
