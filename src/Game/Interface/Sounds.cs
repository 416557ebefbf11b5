using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>The sounds of the interface by their names in its bundle. Hover is silent.</summary>
public static class Sounds
{
    public const string
        Latch = "brass-latch", Knock = "wood-knock", Click = "small-click", SwitchUp = "switch-up", SwitchDown = "switch-down",
        Tick = "slider-tick", PageTurn = "page-turn", PanelOpen = "panel-open", PanelShut = "panel-shut", Refused = "refused",
        ItemTaken = "item-taken", Coins = "coins", Star1 = "star-1", Star2 = "star-2", Star3 = "star-3";

    /// <summary>Plays one of these sounds; a bundle without it keeps silent.</summary>
    public static void Sound(this GameHost host, string name)
    {
        if (InterfaceStore.Of(host).Sound(name) is { } clip)
            host.Audio.Play(clip);
    }
}
