using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.Earned_Coins.P11;

/// <summary>A tile of the plate. It follows the hand into free cells, and some turn at a touch.</summary>
public sealed class Tile : Component, IPressHandler, IHoldHandler
{
    private const float PopSeconds = 0.22f, JoltSeconds = 0.16f;

    /// <summary>From side to side, as it was painted.</summary>
    public const float Size = 200;

    /// <summary>How far a bent tube leans over to its ends, to either side.</summary>
    public const float Bend = Size / 8;

    private bool hasMoved;

    public GameManager? manager;

    public Image? Picture;

    /// <summary>Stuck to the tube. The capsule takes it along.</summary>
    public Image? Stamp;

    [Runtime] public int Cell { get; private set; }

    public void Pressed(PointerEvent pointer) => hasMoved = false;

    public void Held(PointerEvent pointer)
    {
        if (manager!.CellAt(Object.Parent!.WorldToLocal(pointer.World)) is var cell and not -1)
            hasMoved |= manager.Lead(this, cell);
    }

    public void Released(PointerEvent pointer)
    {
        if (!hasMoved)
            manager!.Touch(this, Object.Parent!.WorldToLocal(pointer.World));
    }

    internal void Lie(int cell, float size, Vector2 place, Picture picture, bool hasStamp, Vector2 bend, float after)
    {
        Object.KillTweens();
        Cell = cell;
        (Picture!.Picture, Picture.Opacity) = (picture, 1);
        (Object.LocalPosition, Object.LocalAngle, Object.LocalScale) = (place, 0, new(0.1f * size));
        Object.Show();
        Object.ScaleTo(size, PopSeconds).With(Ease.OutBack).After(after);
        Stamp!.Object.KillTweens();
        (Stamp.Opacity, Stamp.Object.LocalPosition, Stamp.Object.LocalScale) = (hasStamp ? 1 : 0, bend, Vector2.One);
    }

    internal void GoTo(int cell, Vector2 place, float seconds)
    {
        Cell = cell;
        Object.MoveLocalTo(place, seconds);
    }

    /// <summary>It can't go there.</summary>
    internal void Jolt() => Object.ShakeAngle(4, JoltSeconds);

    /// <summary>Nobody needs it any more: it jumps off the plate.</summary>
    internal void JumpOff()
    {
        var (side, up) = (Object.LocalPosition.X > 0 ? 1 : -1, 120 + 160 * Host.Random.NextSingle());
        var start = Object.LocalPosition;
        this.Change(0, 1.1f, 1.1f, time => Object.LocalPosition = start + new Vector2(side * 260 * time, 4 * up * time - 1900 * time * time)).With(Ease.Linear);
        Object.TurnBy(-side * 260, 1.1f);
        Picture!.FadeTo(0, 0.35f).After(0.6f);
        Stamp!.FadeTo(0, 0.35f).After(0.6f);
    }
}
