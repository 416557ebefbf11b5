using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>What another player shows of himself.</summary>
public sealed class OtherPlayerPage : Component, IPage
{
    public static string Scene => "Shell/Player";

    public Avatar? Avatar;
    public Label? Name, Id, Stars, Levels, Country;
    public SceneObject? Townsfolk;

    [Runtime] public PlayerRecord? Player { get; private set; }

    public void Show(PlayerRecord player)
    {
        Player = player;
        (Avatar!.Number, Name!.Text, Id!.Text) = (player.Avatar, player.Name, player.Id);
        (Stars!.Text, Levels!.Text, Country!.Text) = ($"{player.Stars}", $"{player.Levels}", player.Country is "" ? "-" : player.Country);
        Townsfolk!.SelfShown = player.IsTownsfolk;
    }
}
