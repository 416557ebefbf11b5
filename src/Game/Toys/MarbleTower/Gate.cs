using BrindleCove.Engine;

namespace Pell_Common.Pell_Extra_3;

/// <summary>One of the two brass lips that are the floor of a bowl. It hangs on the hinge in its middle.</summary>
public sealed class Gate : Component
{
    /// <summary>Degrees by which a shut lip rises from its hinge.</summary>
    private const float Rise = 18.4f;

    private float shown;

    public bool isLeftGate;

    /// <summary>Is there when the lip never opens.</summary>
    public SceneObject? Screw;

    internal int Side => isLeftGate ? -1 : 1;

    internal void Show(float angle)
    {
        if (angle != shown)
            Object.LocalAngle = Side * (Rise - angle);
        shown = angle;
    }

    internal void Refuse() => Screw!.PunchScale(0.4f, 0.3f, 2);

    internal void resetGate(bool isThere, bool isLocked)
    {
        Object.SelfShown = isThere;
        Screw!.SelfShown = isLocked;
        (Object.LocalAngle, shown) = (Side * Rise, 0);
    }
}
