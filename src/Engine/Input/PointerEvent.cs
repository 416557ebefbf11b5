using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>What a handler learns of the pointer. Places are screen units with the origin at the bottom left.</summary>
public readonly record struct PointerEvent
{
    public Vector2 Position { get; init; }

    /// <summary>Since the last event of this press, or of this frame when nothing is pressed.</summary>
    public Vector2 Movement { get; init; }

    /// <summary>Where the press began.</summary>
    public Vector2 PressPosition { get; init; }

    /// <summary>The pointer in the world, seen through the camera that draws the receiver.</summary>
    public Vector2 World { get; init; }

    /// <summary>The object that is dragged, when a drag has begun.</summary>
    public SceneObject? Dragged { get; init; }

    /// <summary>The object that the press would click, had it not become a drag.</summary>
    public SceneObject? ClickTarget { get; init; }

    /// <summary>Turn of the wheel, 0.1 a notch.</summary>
    public float Wheel { get; init; }
}
