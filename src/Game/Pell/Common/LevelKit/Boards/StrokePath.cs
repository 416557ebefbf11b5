using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>
/// A board on which the player leads a cursor from place to place in one stroke. It draws the segments between them, and is won by
/// exactly the right ones. Whoever lets go before begins anew. A click takes the cursor along without holding it, and a click beside the
/// places lets it go.
/// </summary>
public abstract class StrokePath : Board
{
    private const float FadeSeconds = 0.25f, SnapSeconds = 0.12f;

    private bool isDrawing;

    /// <summary>The cursor follows the pointer though nobody holds it.</summary>
    internal bool IsCarried { get; private set; }

    /// <summary>Where the pointer was last: it enters a place only once.</summary>
    private int? under;

    /// <summary>The player has let go too early, and what he drew is lost.</summary>
    public SceneEvent Undone = new();

    /// <summary>How near the cursor must come to a place.</summary>
    public float Reach = 50;

    /// <summary>Led by the player; its home is where each stroke begins.</summary>
    public StrokeCursor? Cursor;

    /// <summary>Hangs between the cursor and the last place.</summary>
    public Cord? Lead;

    protected override bool IsOneTry => true;

    /// <summary>The place that the stroke has come to.</summary>
    protected int Tip { get; private set; }

    protected IEnumerable<Segment> Drawn => Pieces.OfType<Segment>().Where(segment => segment.At == 1);

    /// <summary>The stroke comes to another place than the last one.</summary>
    protected abstract void Enter(int place);

    protected Segment? Between(int one, int other) => Pieces.OfType<Segment>().FirstOrDefault(segment => segment.Joins(Nodes[one], Nodes[other]));

    /// <summary>Draws a segment, or takes it back, and goes on from its other end.</summary>
    protected void Follow(Segment segment, int to)
    {
        segment.Lead(1 - segment.At, SnapSeconds);
        Tip = to;
        Play(Drawn.Count());
    }

    /// <summary>Takes the whole stroke back to where it began.</summary>
    protected void StartOver()
    {
        Tip = Cursor!.Home;
        foreach (var segment in Drawn.ToList())
            segment.Lead(0, FadeSeconds);
    }

    internal void Press()
    {
        if (IsCarried)
            return;
        isDrawing = IsReady;
        if (!isDrawing)
            return;
        StartOver();
        under = Tip;
        Play(0);
    }

    /// <summary>Follows the pointer, also over places that it passes between two frames.</summary>
    internal void LeadTo(Vector2 place)
    {
        if (!isDrawing || !IsReady)
            return;
        var from = Cursor!.Object.LocalPosition;
        var steps = (int)MathF.Ceiling(Vector2.Distance(from, place) / (Reach / 2));
        for (var i = 1; i <= steps && IsReady; i++)
            Pass(Vector2.Lerp(from, place, (float)i / steps));
        Cursor.Object.LocalPosition = place;
        Lead?.Object.Show();
        Lead?.Span(Nodes[Tip].Object.LocalPosition, place);
    }

    /// <summary>Whoever leaves the board lets go.</summary>
    internal void Carry(Vector2 world)
    {
        var isOnBoard = Object.Box!.Contains(world);
        if (isOnBoard)
            LeadTo(Object.WorldToLocal(world));
        if (!isOnBoard || IsWon)
            Release(isClick: false);
    }

    internal void Release(bool isClick)
    {
        if (!isDrawing)
            return;
        IsCarried = isClick && under >= 0;
        Check();
        if (IsCarried && !IsWon)
            return;
        LetGo();
        if (!IsWon)
        {
            if (Drawn.Any())
                Undone.Raise();
            StartOver();
        }
        Cursor!.Lead(Tip, SnapSeconds);
    }

    protected override void LetGo()
    {
        isDrawing = IsCarried = false;
        Lead?.Object.Hide();
    }

    // The cursor is the hand's, and fading segments count as drawn.
    protected sealed override bool IsSolved() => Pieces.OfType<Segment>().All(segment => segment.At == segment.Answer);

    private void Pass(Vector2 point)
    {
        var place = Nodes.FindIndex(place => Vector2.Distance(place.Object.LocalPosition, point) < Reach);
        if (place == under)
            return;
        under = place;
        if (place >= 0 && place != Tip)
            Enter(place);
    }
}

/// <summary>What the player leads over the board.</summary>
public sealed class StrokeCursor : Token, IPressHandler, IHoldHandler
{
    private StrokePath Path => (StrokePath)Board;

    public void Pressed(PointerEvent pointer) => Path.Press();
    public void Held(PointerEvent pointer) => Path.LeadTo(Object.Parent!.WorldToLocal(pointer.World));
    public void Released(PointerEvent pointer) => Path.Release(isClick: Vector2.Distance(pointer.Position, pointer.PressPosition) < Pointer.DragDistance);

    protected override void Frame()
    {
        if (Path.IsCarried && Camera.Showing(Object) is { } camera)
            Path.Carry(camera.ScreenToWorld(Host.Pointer.Position));
    }
}

/// <summary>A line between two places: drawn is 1.</summary>
public sealed class Segment : Piece
{
    public Node? From, To;

    private Group Look => Object.GetOrAdd<Group>();

    internal bool Joins(Node one, Node other) => From == one && To == other || From == other && To == one;

    protected override void Stand() => Look.Opacity = At;

    protected override Tween Travel(float seconds) => Look.FadeTo(At, seconds);
}
