using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>A player in a list: who he is, what he has reached, and what can be done with him.</summary>
public sealed class PlayerRow : Component
{
    private static readonly Colour[] cups = [Colour.Hex("#FFD24A"), Colour.Hex("#DCE4F2"), Colour.Hex("#D98A4E")];

    public Avatar? Avatar;
    public Flag? Flag;

    /// <summary>The best three have one.</summary>
    public Sign? Cup;
    public Label? Rank, Name, Detail, Stars, Levels;

    /// <summary>A word at the end of the row, for pages that have one to say.</summary>
    public Label? Mark;

    /// <summary>Beside that word, for pages about coins and keys.</summary>
    public Image? Thing;

    /// <summary>What only some rows have: the figures, the mark of townsfolk.</summary>
    public SceneObject? Figures, Townsfolk;

    /// <summary>What can be done, in the order of the page that made the row.</summary>
    public List<PushButton> Buttons = [];

    /// <summary>The row itself.</summary>
    public PushButton? Whole;

    /// <summary>Shows a player with his town as the second line, or what he does there.</summary>
    public void Show(PlayerRecord player)
    {
        (Avatar!.Number, Name!.Text) = (player.Avatar, player.Name);
        Flag!.Country = player.Country;
        ShowRank(player.Rank);
        (Stars!.Text, Levels!.Text) = ($"{player.Stars}", $"{player.Levels}");
        Townsfolk!.SelfShown = player.IsTownsfolk;
        Whole!.Object.Require<Skin>().IsLit = player.Id == PellUserProfileManager.Own.Id;
        Tell(player.Trade ?? (player.City is "" ? player.Country : player.City));
    }

    /// <summary>Another second line; without one, the name has the whole height.</summary>
    public void Tell(string detail)
    {
        Detail!.Text = detail;
        Detail.Object.SelfShown = detail is not "";
    }

    /// <summary>At the end of the row, so much of something.</summary>
    public void ShowWorth(Picture thing, int amount)
    {
        (Thing!.Picture, Mark!.Text) = (thing, $"{amount}");
        Thing.Object.Show();
        Mark.Object.Show();
    }

    public void ShowRank(int rank)
    {
        ShowRank(rank, Rank!, Cup!);
        Rank!.Object.Parent!.SelfShown = rank > 0;
    }

    /// <summary>The best three stand on a cup.</summary>
    public static void ShowRank(int rank, Label text, Sign cup)
    {
        var hasCup = rank is >= 1 and <= 3;
        (text.Text, text.Colour) = ($"{rank}", hasCup ? Palette.Ink : Palette.Brass100);
        (text.Style, text.Object.AddBox().Offset) = (text.Style.At(hasCup ? 24 : 32), new(0, hasCup ? 16 : 0));     // on the cup's bowl
        cup.Object.SelfShown = hasCup;
        if (hasCup)
            (cup.Colour, cup.Foot) = (cups[rank - 1], cups[rank - 1].Lit(-0.25f));
    }
}
