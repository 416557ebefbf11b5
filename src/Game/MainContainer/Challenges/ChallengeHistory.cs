using System.Globalization;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>How the challenges went that the player has sent.</summary>
public sealed class ChallengeHistory : Component
{
    private sealed record Entry(string Player, string Target, int Seconds, string Status);

    private List<Entry> entries = [];

    public PlayerList? Players;

    public async void FetchChallengesHistoryList()
    {
        Players!.Wait();
        var reply = await Backend.Ask(DatabaseLink.URLGetChallengesFromDB, ("PlayerID", PellUserProfileManager.Own.Id));
        if (!this.Exists())
            return;
        entries = Read(reply);
        if (entries.Count == 0 && reply != "No Challenge Records")
            Players.Fail();
        else
            Players.Show([.. entries.Select(entry => PlayerRecord.Hearsay(entry.Player))], "Challenge_History_None");
    }

    protected override void Created()
    {
        Players!.Dress = (row, place) => Tell(row, entries[place]);
        Players.Again!.Clicked.Add(FetchChallengesHistoryList);
    }

    protected override void Enabled() => FetchChallengesHistoryList();

    private static List<Entry> Read(string reply) =>
    [
        .. Backend.Records(reply).Select(Backend.Fields).Where(fields => fields.Length >= 4 && PlayerId.IsValid(fields[0])).Select(fields => new Entry(
            fields[0], fields[1], int.TryParse(fields[2], NumberStyles.None, CultureInfo.InvariantCulture, out var seconds) ? seconds : 0, fields[3])),
    ];

    // The service keeps how it went for the other: his defeat is the player's victory.
    private static void Tell(PlayerRow row, Entry entry)
    {
        row.Tell($"{entry.Target} · {UtilityClass.SecondsToHoursFormat(entry.Seconds)}");
        var (result, colour) = entry.Status switch
        {
            ChallengeFriends.Victory => ("Pell_C_B50", Palette.Claret.Lit(0.35f)),
            ChallengeFriends.Defeat => ("Pell_C_B10", Colour.Hex("#8FD08A")),
            ChallengeFriends.Quit => ("Pell_C_B340", Colour.Hex("#8FD08A")),
            ChallengeFriends.Declined => ("Pell_C_B341", Palette.Paper300),
            _ => ("Pell_C_B339", Palette.Paper300),
        };
        (row.Mark!.Text, row.Mark.Colour) = (LocalizationManager.Localize(result), colour);
        row.Mark.Object.Show();
    }
}
