using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_10.Puzzle_2;

/// <summary>Odd shoes slide along their shelves. Two of a kind, side by side or one above the other, go home.</summary>
public sealed class Manager : NodeMover
{
    private const int PairClip = 1;
    private const float HomeSeconds = 0.35f;

    /// <summary>Places on a shelf.</summary>
    public int Columns = 6;

    /// <summary>The last node lies on no shelf.</summary>
    private int Gone => Nodes.Count - 1;

    protected override void Changed()
    {
        if (!IsAtRest || FindPair() is not { } pair)
            return;
        Play(PairClip);
        Move(pair.One, Gone, HomeSeconds);
        Move(pair.Other, Gone, HomeSeconds);
    }

    private (Box One, Box Other)? FindPair()
    {
        var shoes = Pieces.OfType<Box>().Where(box => box.At != Gone).ToList();
        foreach (var one in shoes)
            if (shoes.Find(other => other != one && other.boxId == one.boxId && AreNeighbours(one.At, other.At)) is { } other)
                return (one, other);
        return null;
    }

    private bool AreNeighbours(int one, int other) =>
        one / Columns == other / Columns ? Math.Abs(one - other) == 1 : one % Columns == other % Columns && Math.Abs(one - other) == Columns;
}

/// <summary>A shoe. Off the shelf it can't be seen any more.</summary>
public sealed class Box : Walker
{
    /// <summary>Its kind.</summary>
    public int boxId;

    public Image Picture = null!;

    /// <summary>At home nobody can touch it.</summary>
    private bool IsGone => At == Answer;

    protected override void Stand()
    {
        if (!IsGone)
            base.Stand();
        (Picture.Opacity, Picture.TakesHits) = (IsGone ? 0 : 1, !IsGone);
    }

    protected override Tween Travel(float seconds) =>
        IsGone ? Picture.FadeTo(0, seconds) : Object.Sequence().Along(base.Travel(seconds)).Along(Picture.FadeTo(1, seconds));
}
