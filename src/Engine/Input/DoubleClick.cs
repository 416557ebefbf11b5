using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>
/// The second half of a double click is meant for what the first half met. If something else lies there by then, such as a page that has
/// come up, its controls don't take it.
/// </summary>
internal sealed class DoubleClick(GameHost host, HitTest hits)
{
    private const float Seconds = 0.5f, Reach = 30;

    private SceneObject? met;
    private Vector2 place;
    private double time = double.NegativeInfinity;

    /// <summary>A press begins. False when it is meant for something else than it meets.</summary>
    public bool MayReach(Vector2 at)
    {
        if (WhatLies(at) is not { } target)
            return true;
        var isSecond = host.Clock.RealSeconds - time < Seconds && Vector2.Distance(place, at) < Reach;
        var isGone = met is null || WhatLies(place) != met;         // or else its neighbour is wanted
        if (isSecond && isGone && target != met && target.Get<PushButton>() is not { TakesQuickTouches: true } && (target.Handles<Control>() || target.Handles<Ground>()))
            return false;
        (met, place, time) = (target, at, host.Clock.RealSeconds);
        return true;
    }

    /// <summary>The player has gone back: whatever he clicks next is meant as it is.</summary>
    public void Forget() => time = double.NegativeInfinity;

    /// <summary>A component is hidden or goes off. Its object may come back as another thing, like the row of a list.</summary>
    public void Lose(Component component)
    {
        if (component.Object == met)
            met = null;
    }

    private SceneObject? WhatLies(Vector2 at) => hits.Top(at)?.Handler<IPointerHandler>();
}
