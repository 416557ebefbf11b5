using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>
/// A wheel of signs behind a window, one of its children each. Whichever is shown next rolls in from where it lay on the wheel; the signs
/// are painted with their neighbours.
/// </summary>
public sealed class RollingWheel : Component
{
    private const float Seconds = 0.18f, JoltLength = 20, JoltSeconds = 0.1f;

    private int last = -1;
    private Tween? jolt;

    /// <summary>From one sign to the next.</summary>
    public float Step = 96;

    /// <summary>Gives a little and falls back: something holds it.</summary>
    internal void Jolt(int way)
    {
        if (jolt is not { IsRunning: true })
            jolt = Object.MoveLocalTo(new(0, Math.Sign(way) * JoltLength), JoltSeconds).BackAndForth(2);
    }

    protected override void Disabled() => last = -1;

    protected override void LateFrame()
    {
        var signs = Object.Children;
        var now = signs.TakeWhile(sign => !sign.IsShown).Count();
        if (now == last || now == signs.Count)
            return;
        if (last >= 0)
        {
            var isNext = (now - last + signs.Count) % signs.Count <= signs.Count / 2;
            signs[now].LocalPosition = new(0, isNext ? -Step : Step);
            signs[now].MoveLocalTo(default, Seconds);
        }
        last = now;
    }
}
