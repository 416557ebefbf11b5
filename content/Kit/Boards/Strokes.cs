using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Kit;

/// <summary>What boards that are won by one stroke have in common.</summary>
internal static class Strokes
{
    /// <summary>A line of light between two places, dark at first.</summary>
    public static void Segment(SceneObject field, IReadOnlyList<Node> nodes, int from, int to, bool isAnswer)
    {
        var cord = field.Light($"line {from} {to}");
        cord.Span(nodes[from].Object.LocalPosition, nodes[to].Object.LocalPosition);
        var segment = cord.Object.Add<Segment>();
        (segment.From, segment.To, segment.Answer) = (nodes[from], nodes[to], isAnswer ? 1 : 0);
    }

    /// <summary>The cursor, which begins and ends the stroke, and the thread that it draws.</summary>
    public static void Hand(StrokePath board, Image picture, int from, int to)
    {
        board.Lead = picture.Object.Parent!.Light("thread");
        board.Lead.Object.Hide();
        board.Cursor = picture.Object.Add<StrokeCursor>();
        (board.Cursor.Home, board.Cursor.Answer) = (from, to);
        picture.Object.MoveToFront();
    }
}
