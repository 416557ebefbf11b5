/*
 * Writes a player's record into a table at once, then completes it from the service. Show needs
 * only the record; Fetch starts three separate questions, for rank, friends and challenges, whose
 * answers may come in any order and touch only their own labels.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>What a player has reached, and where he lives. What only the service knows follows when it answers.</summary>
public sealed class PlayerFigures : Component
{
    private const int LongCountry = 20;         // letters

    public Label? Stars, Levels, Country, Rank, Friends, Wins, Losses, WinRate;
    public Flag? Flag;

    public void Show(PlayerRecord player)
    {
        (Stars!.Text, Levels!.Text) = ($"{player.Stars}", $"{player.Levels}");
        (Country!.Text, Flag!.Country) = (player.Country is "" ? "-" : player.Country, player.Country);
        // Set at each call, so a short name after a long one regains its size. Exactly 20 letters
        // still count as short.
        Country.Style = Country.Style.At(player.Country.Length > LongCountry ? 19 : TextStyles.Figure.Size);       // that takes two lines
    }

    /// <summary>Asks for the rest. What isn't answered stays as it is.</summary>
    public void Fetch(string player)
    {
        // Only a whole number replaces the text. "00" asks as PlaceTabs.ToForm would for the whole
        // world and not friends alone, hence the empty places.
        Ask(DatabaseLink.URLGetPlayerRankFromDBLink, rank => Rank!.Text = int.TryParse(rank, out _) ? rank : Rank.Text,
            ("SearchBy", "00"), ("PlayerCountry", ""), ("PlayerState", ""), ("PlayerCity", ""));
        Run(CountFriends(player));
        Ask(DatabaseLink.URLGetPlayerChallengeInfoFromDB, reply =>
        {
            if (reply is "")
                return;
            var score = ChallengeScore.Read(reply);
            (Wins!.Text, Losses!.Text, WinRate!.Text) = ($"{score.Wins}", $"{score.Losses}", $"{score.WinRate}%");
        });

        void Ask(string script, Action<string> answer, params (string, string)[] fields) =>
            Run(Backend.Post(script, answer, [("PlayerID", player), .. fields]));
    }

    private IEnumerator<Wait> CountFriends(string player)
    {
        var friends = PellUserProfileData.FriendsOf(player);
        yield return Wait.For(friends);
        // No result leaves the label alone, while an empty list shows 0.
        if (friends.Result is { } known)
            Friends!.Text = $"{known.Count}";
    }
}
