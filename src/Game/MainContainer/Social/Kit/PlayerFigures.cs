using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>What a player has reached, and where he lives. What only the service knows follows when it answers.</summary>
public sealed class PlayerFigures : Component
{
    public Label? Stars, Levels, Country, Rank, Friends, Wins, Losses, WinRate;
    public Flag? Flag;

    public void Show(PlayerRecord player)
    {
        (Stars!.Text, Levels!.Text) = ($"{player.Stars}", $"{player.Levels} / {DataManager.Instance.GetTotalLevelsCount()}");
        (Country!.Text, Flag!.Country) = (player.Country is "" ? "-" : player.Country, player.Country);
    }

    /// <summary>Asks for the rest.</summary>
    public void Fetch(string player)
    {
        Ask(DatabaseLink.URLGetPlayerRankFromDBLink, rank => Rank!.Text = int.TryParse(rank, out _) ? rank : "-",
            ("SearchBy", "00"), ("PlayerCountry", ""), ("PlayerState", ""), ("PlayerCity", ""));
        Ask(DatabaseLink.URLGetFriendsListFromDBLink, friends => Friends!.Text = $"{PlayerRecord.ReadList(friends).Count}");
        Ask(DatabaseLink.URLGetPlayerChallengeInfoFromDB, reply =>
        {
            var score = ChallengeScore.Read(reply);
            (Wins!.Text, Losses!.Text, WinRate!.Text) = ($"{score.Wins}", $"{score.Losses}", $"{score.WinRate}%");
        });

        void Ask(string script, Action<string> answer, params (string, string)[] fields) =>
            Run(Backend.Post(script, answer, [("PlayerID", player), .. fields]));
    }
}
