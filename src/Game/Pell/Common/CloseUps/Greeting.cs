using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Said when the player comes near a close-up, as long as what it speaks of is there.</summary>
public sealed class Greeting : Component
{
    public string Text = "";

    /// <summary>A step takes it away.</summary>
    public SceneObject? Of;

    /// <summary>The first of a close-up that still holds.</summary>
    internal static string? In(SceneObject? content) => content?.GetAll<Greeting>().FirstOrDefault(greeting => greeting.Of is not { SelfShown: false })?.Text;
}
