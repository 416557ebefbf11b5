using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>A board of cells that change their looks in turn, one at a time or several at once.</summary>
public abstract class CycleCells : Board
{
    private const float ChangeSeconds = 0.15f;

    protected void Advance(CycleCell cell) => Move(cell, (cell.At + 1) % cell.Looks.Count, ChangeSeconds);
}

/// <summary>Shows one of its looks; the others fade away.</summary>
public sealed class CycleCell : Piece
{
    /// <summary>From the farthest to the nearest.</summary>
    public List<Drawable> Looks = [];

    protected override void Stand()
    {
        for (var i = 0; i < Looks.Count; i++)
            Looks[i].Opacity = i == At ? 1 : 0;
    }

    protected override Tween Travel(float seconds)
    {
        var change = Object.Sequence();
        for (var i = 0; i < Looks.Count; i++)
            change.Along(Looks[i].FadeTo(i == At ? 1 : 0, seconds));
        return change;
    }
}
