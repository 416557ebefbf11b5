using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>A player in a list: who he is, what he has reached, and what can be done with him.</summary>
public sealed class PlayerRow : Component
{
    public Avatar? Avatar;
    public Label? Rank, Name, Detail, Stars, Levels;

    /// <summary>A word at the end of the row, for pages that have one to say.</summary>
    public Label? Mark;

    /// <summary>What only some rows have: the figures, the mark of townsfolk.</summary>
    public SceneObject? Figures, Townsfolk;

    /// <summary>What can be done, in the order of the page that made the row.</summary>
    public List<PushButton> Buttons = [];

    /// <summary>The row itself.</summary>
    public PushButton? Whole;

    /// <summary>Shows a player with his town as the second line.</summary>
    public void Show(PlayerRecord player)
    {
        (Avatar!.Number, Name!.Text) = (player.Avatar, player.Name);
        (Rank!.Text, Rank.Object.SelfShown) = (player.Rank > 0 ? $"{player.Rank}" : "", player.Rank > 0);
        (Stars!.Text, Levels!.Text) = ($"{player.Stars}", $"{player.Levels}");
        Townsfolk!.SelfShown = player.IsTownsfolk;
        Tell(player.City is "" ? player.Country : player.City);
    }

    /// <summary>Another second line; without one, the name has the whole height.</summary>
    public void Tell(string detail)
    {
        Detail!.Text = detail;
        Detail.Object.SelfShown = detail is not "";
    }
}
