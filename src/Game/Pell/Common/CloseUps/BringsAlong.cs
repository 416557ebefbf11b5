using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Once it is seen, what opens its close-up lies over it: a ladder that has rolled on is still the ladder.</summary>
public sealed class BringsAlong : Component
{
    public SceneObject? Area;

    /// <summary>The area's new place in its room.</summary>
    public Vector2 Place;

    protected override void Enabled() => Area!.Box!.Offset = Place;
}
