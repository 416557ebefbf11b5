using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_8;

/// <summary>Keys that fly to the next free hook. One that doesn't belong there takes all of them home again.</summary>
public sealed class KeyHooks : OrderBoard
{
    /// <summary>In the order in which they are filled.</summary>
    public List<Vector2> Hooks = [];

    internal Vector2 LastFilled => Hooks[Count - 1];

    internal Vector2 HookOf(HookKey key) => Hooks[Order.IndexOf(Pieces.IndexOf(key))];
}

/// <summary>A key that is pressed, and flies.</summary>
public sealed class HookKey : OrderKey
{
    /// <summary>Where it lies at first.</summary>
    public Vector2 Rest;

    private KeyHooks Keys => (KeyHooks)Board;

    private Vector2 Goal => At switch { Lit => Keys.HookOf(this), Refused => Keys.LastFilled, _ => Rest };

    protected override void Stand()
    {
        if (At != Refused)
            Object.LocalPosition = Goal;
    }

    protected override Tween Travel(float seconds) => Object.MoveLocalTo(Goal, MathF.Max(seconds, 0.4f)).With(Ease.InOutSine);
}
