using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Something that leads to another room.</summary>
public sealed class Passage : Component
{
    /// <summary>The background that it leads to; -1 is out of the level.</summary>
    public int To { get; set; } = -1;

    /// <summary>Where it leads as the picture shows it: 0 is up, 90 to the left.</summary>
    public float Angle { get; set; }

    internal PointerLook Look => ((int)MathF.Round(Angles.Wrap(-Angle) / 90) % 4) switch
    {
        1 => PointerLook.WayRight, 2 => PointerLook.WayDown, 3 => PointerLook.WayLeft, _ => PointerLook.WayUp,
    };
}
