using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>One of two players who are compared.</summary>
public sealed class Contestant : Component
{
    public Avatar? Avatar;
    public Label? Name, Time;

    /// <summary>Hangs over the faster one.</summary>
    public SceneObject? Laurels;

    public void Show(PlayerRecord player, int? seconds, bool isFaster = false)
    {
        (Avatar!.Number, Name!.Text) = (player.Avatar, player.Name);
        Time!.Text = seconds is { } time ? UtilityClass.SecondsToHoursFormat(time) : "";
        Laurels!.SelfShown = isFaster;
    }
}
