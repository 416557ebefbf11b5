using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Said when the player comes near a close-up, as long as what it speaks of is there.</summary>
public sealed class Greeting : Component
{
    public string Text = "";

    /// <summary>A step takes it away.</summary>
    public SceneObject? Of;

    /// <summary>The first of a close-up that still holds.</summary>
    internal static string? In(SceneObject? content) => content?.GetAll<Greeting>().FirstOrDefault(greeting => greeting.Of is not { SelfShown: false } && greeting.Of?.Get<OnItsWayOut>() is null)?.Text;
}

/// <summary>It goes as soon as its close-up has opened: nobody needs to speak of it any more.</summary>
public sealed class OnItsWayOut : Component;
