using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>A background that the player can zoom into.</summary>
public sealed class PellScrollRect : Component
{
    public Action? OnPinchZoom;

    /// <summary>Shows the whole picture again.</summary>
    public void RevertPinchZoom() { }
}
