/*
 * Lists the player's past challenges with the other player, the level, the time and the result.
 * Each time the component is enabled it asks the service, Read turns the reply into entries, and
 * Show hands their players to the PlayerList. Its rows are dressed by Tell, which finds the entry
 * by the row's place.
 */
using System.Globalization;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>How the player's races went, whoever of the two has begun them.</summary>
public sealed class ChallengeHistory : Component
{
    /// <param name="Status">How it went for the other player.</param>
    /// <param name="IsOwnTime">The other had to beat the player's time, and not the player his.</param>
    private sealed record Entry(string Player, string Target, int Seconds, string Status, bool IsOwnTime);

    /// <summary>
    /// Runs parallel to the shown players, so it must be replaced before Players.Show and keep the
    /// same order.
    /// </summary>
    private List<Entry> entries = [];

    public PlayerList? Players;

    public async void FetchChallengesHistoryList()
    {
        Players!.Wait();
        var reply = await Backend.Ask(DatabaseLink.URLGetChallengesFromDB, ("PlayerID", PellUserProfileManager.Own.Id));
        if (this.Exists())
            Show(reply);
    }

    /// <param name="reply">The service's records.</param>
    public void Show(string reply)
    {
        entries = Read(reply);
        // No readable entry counts as a failure, unless the reply is exactly the service's text
        // for an empty history.
        if (entries.Count == 0 && reply != "No Challenge Records")
            Players!.Fail();
        else
            Players!.Show([.. entries.Select(entry => PlayerRecord.Hearsay(entry.Player))], "Challenge_History_None");
    }

    protected override void Created()
    {
        Players!.Dress = (row, place) => Tell(row, entries[place]);
        Players.Again!.Clicked.Add(FetchChallengesHistoryList);
    }

    protected override void Enabled() => FetchChallengesHistoryList();

    /// <summary>
    /// Records with fewer than four fields or an invalid player id are dropped. Seconds take digits
    /// only, so "90" gives 90 but "-5" gives 0. A fifth field "Received" marks the other's time;
    /// without one it is the player's own.
    /// </summary>
    private static List<Entry> Read(string reply) =>
    [
        .. Backend.Records(reply).Select(Backend.Fields).Where(fields => fields.Length >= 4 && PlayerId.IsValid(fields[0])).Select(fields => new Entry(
            fields[0], fields[1], int.TryParse(fields[2], NumberStyles.None, CultureInfo.InvariantCulture, out var seconds) ? seconds : 0, fields[3],
            fields is not [_, _, _, _, "Received", ..])),
    ];

    // The other's defeat is the player's victory.
    private static void Tell(PlayerRow row, Entry entry)
    {
        var time = LocalizationManager.Localize(entry.IsOwnTime ? "Challenge_Own_Time" : "Challenge_Their_Time", UtilityClass.SecondsToHoursFormat(entry.Seconds));
        row.Tell($"{ChallengeFriends.NameOf(entry.Target)} · {time}");
        // Quit shares the colour of Defeat, as the other player gave up. Pending and unknown
        // statuses take the last case.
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
