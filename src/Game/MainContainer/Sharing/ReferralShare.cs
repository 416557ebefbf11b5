using UTF;

namespace Orvel_Kestrin;

/// <summary>The links that lead others to this player, and the letter that carries one.</summary>
public static class ReferralShare
{
    private static DataManager Data => DataManager.Instance;

    public static string Subject => LocalizationManager.Localize("Invite_Subject");

    /// <summary>A link for somebody who doesn't play yet; empty as long as the player has no profile, or nobody answers.</summary>
    /// <param name="race">A time of the player's that whoever follows the link can try to beat.</param>
    public static async Task<string> GetReferralLink(ChallengeData? race = null) => race is null || await Announce(race)
        ? await Make(UtilityData.ReferralLink, invitation => new ReferralData { name = invitation, playerId = Data.userData.PlayerID, Challanged = race ?? new() })
        : "";

    /// <summary>The same for somebody who does.</summary>
    public static Task<string> GetFriendLink() =>
        Make(UtilityData.AddFriendsLink, invitation => new AddFriendsShareData { invitation = invitation, playerId = Data.userData.PlayerID });

    /// <summary>What a friend writes; his link comes after it, since it is long.</summary>
    /// <param name="race">The time that the link asks to beat, if it does.</param>
    public static string WriteLetter(string link, ChallengeData? race = null)
    {
        var words = race is null
            ? LocalizationManager.Localize("Invite_Letter")
            : LocalizationManager.Localize("Invite_Race", UtilityClass.SecondsToHoursFormat(race.Timer), ChallengeFriends.NameOf(race.LevelNumber));
        var place = string.Join(" > ", new[] { "Neighbours", "Friends", "AddFriend" }.Select(key => LocalizationManager.Localize(key)));
        return $"{words}\n\n{PellUserProfileManager.ChosenName}\n\n{Subject}: {link}\n\n{LocalizationManager.Localize("Invite_Where", place)}";
    }

    /// <summary>Copies the letter with a link, and says what to tell the player.</summary>
    public static string Copy(string link, ChallengeData? race = null) => link is "" ? "People_No_Answer"
        : OutsideServices.Current.ShareSheet.Share(Subject, WriteLetter(link, race)) is ShareResult.Nowhere ? "Share_Nowhere" : "Invite_Copied";

    /// <summary>The player gives away his link. From now on the game looks whether it has earned something.</summary>
    /// <param name="reportFirst">Reports the first time.</param>
    /// <param name="report">Reports every time.</param>
    public static void Note(Action? reportFirst = null, Action? report = null)
    {
        if (!Data.gameData.IsUserShareThroughLink)
            reportFirst?.Invoke();
        Data.gameData.IsUserShareThroughLink = true;
        report?.Invoke();
        Data.SaveGameData();
        ReferralManager.Instance!.NewDailyDataFetch();
    }

    // Nobody else can make up a race in the player's name.
    private static async Task<bool> Announce(ChallengeData race) => await Backend.Ask(DatabaseLink.URLAddRaceLink,
        ("PlayerID", Data.userData.PlayerID), ("LevelNo", $"{race.LevelNumber}"), ("TargetTimer", $"{race.Timer}")) == "Successful";

    private static async Task<string> Make(string start, Func<string, object> record) =>
        await ReferralManager.Instance!.GetInvitation() is { Length: > 0 } invitation ? start + ShareToken.Write(record(invitation)) : "";
}
