using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Holds controls in a state, for pictures of them.</summary>
public static class Showcase
{
    /// <param name="state">"Normal", "Hover", "Pressed", "Disabled" or "Focus".</param>
    public static T Shown<T>(this T control, string state) where T : Control
    {
        control.IsInteractable = state != "Disabled";
        control.Object.Require<Feel>().Held = state;
        return control;
    }
}
