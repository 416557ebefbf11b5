/*
 * Lets the player send his time on one level as a challenge to friends, or befriend others from
 * that level's board when he has none. ShowFriendsListForLevelChallenge sets the level and time
 * that the later steps use. Started shows what is known and then fetches; List picks friends or
 * rivals for the PlayerList, which calls back into ShowState to dress a row and Choose for a
 * press. The sets of player ids decide how a row's button looks, so code that changes them calls
 * Refresh afterwards.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Friends who can be challenged to beat the player's time on a level. Who has none yet sees who else has a time there, and can ask them.
/// </summary>
public sealed class ChallengeFriendsPage : Component, IPage
{
    /// <summary>
    /// Ids of friends who have the challenge, whose sending is under way, and whose mail was
    /// already looked up.
    /// </summary>
    private readonly HashSet<string> challenged = [], sending = [], looked = [];
    /// <summary>
    /// Stays empty until a fetch finds that the player has no friends.
    /// </summary>
    private IReadOnlyList<PlayerRecord> rivals = [];
    private FriendAsker? asker;
    private int level, seconds;

    public static string Scene => "Shell/ChallengeFriends";

    public Label? LevelName, LevelTime;
    public PlayerList? Friends;
    public PlaceTabs? Places;
    public TextField? SearchOurFriendsSearchInputField;
    public PassingNote? Note;

    /// <summary>Challenges all friends of the list; only for administrators.</summary>
    public PushButton? ChallengeFriendsSendAllButton;

    /// <summary>For those who aren't friends yet.</summary>
    public DailyChallengeShare? Link;

    private static PellUserProfileData Known => PellUserProfileData.Current;

    /// <param name="levelNo">Global number.</param>
    public void ShowFriendsListForLevelChallenge(int levelNo, int time)
    {
        (level, seconds) = (levelNo, time);
        Link!.GenerateTokenForUser(PellUserProfileManager.Own.Name, PellUserProfileManager.Own.Id, levelNo, time);
        (LevelName!.Text, LevelTime!.Text) = (ChallengeFriends.NameOf(levelNo), UtilityClass.SecondsToHoursFormat(time));
    }

    protected override void Created()
    {
        asker = new(Friends!, Note!);
        Friends!.Dress = ShowState;
        Friends.Chosen = Choose;
        Friends.Again!.Clicked.Add(Fetch);
        ChallengeFriendsSendAllButton!.Clicked.Add(SendChallengeToAllYourFriendsAsync);
        ChallengeFriendsSendAllButton.Object.SelfShown = UtilityData.bIsAdmin == 1;
        Places!.Tabs!.Changed.Add(_ => List());
        SearchOurFriendsSearchInputField!.Changed.Add(_ => List());
        Known.FriendsChanged += List;
    }

    /// <summary>
    /// Pairs with Created, so that the event doesn't call List on a page that has gone.
    /// </summary>
    protected override void Destroyed() => Known.FriendsChanged -= List;

    protected override void Started()
    {
        List();
        Fetch();
    }

    /// <summary>
    /// A failed sign-in skips the report of the player's time, but friends are still fetched.
    /// Friends.Again runs this again after a failure.
    /// </summary>
    private async void Fetch()
    {
        Friends!.Wait();
        if (await DataManager.Instance.SignInNeighbour())
        {
            // Comes before FindRivals, which reads the same level's board.
            await LevelBoards.Report(level, isSkipped: false);
            DataManager.Instance.LeaderBoardDataFetched?.Invoke(true);
        }
        var isTold = await Known.FetchFriends();
        // A null friend list doesn't match the empty pattern, so rivals are sought only when the
        // list is known to be empty.
        if (isTold && Known.PlayerFriends is [])
            rivals = await FindRivals();
        // The page can be closed during the awaits; nothing on it may be touched after that.
        if (!this.Exists())
            return;
        if (rivals.Count > 0)
            Note!.Say("Challenge_Rivals");
        if (isTold)
            List();
        else
            Friends.Fail();
    }

    private async Task<IReadOnlyList<PlayerRecord>> FindRivals()
    {
        await Known.FetchRequests();
        // No board gives an empty list. The player's own entry and those with invalid ids are
        // dropped.
        return await BoardView.Read(LevelBoards.NameOf(level)) is { } board
            ? [.. board.Best.Where(entry => !board.IsOwn(entry) && PlayerId.IsValid(entry.PlayerId)).Select(BoardPage.ToPlayer)]
            : [];
    }

    /// <summary>
    /// Rivals take the list only while the friends are known to be none. With friends still null
    /// nothing is shown, and what stands there stays.
    /// </summary>
    private void List()
    {
        if (Known.PlayerFriends is [] && rivals.Count > 0)
            Friends!.Show(rivals, SearchOurFriendsSearchInputField!.Text, "Friends_None");
        else if (Known.PlayerFriends is { } friends)
            Friends!.Show(Places!.Choose(friends), SearchOurFriendsSearchInputField!.Text, "Friends_None");
    }

    /// <summary>
    /// The place is an index into the players now shown, and whether that player is a friend
    /// decides between challenging and asking him.
    /// </summary>
    private void Choose(int place, int button)
    {
        var player = Friends!.Players[place].Id;
        if (Known.IsFriend(player))
            _ = SendChallenge(player);
        else
            asker!.Ask(player);
    }

    private void ShowState(PlayerRow row, int place)
    {
        var friend = Friends!.Players[place].Id;
        if (!Known.IsFriend(friend))
        {
            asker!.Dress(row, friend);
            return;
        }
        // Not awaited, so the row is dressed at once with what is known. A challenge found later
        // leads to a Refresh, and looked keeps that from starting another lookup.
        _ = CheckIsLevelAlreadyChallengedToFriend(friend);
        (row.Buttons[0].IsInteractable, row.Buttons[0].IsBusy) = (!challenged.Contains(friend), sending.Contains(friend));
        row.Buttons[0].Object.GetBelow<LocalizeText>(includeHidden: true)!.LocalizationKey = challenged.Contains(friend) ? "Pell_C_Sent" : "Pell_C_Challenge";
    }

    // Who still has such a challenge in his mail isn't asked twice. That is looked up when his row comes into sight.
    private async Task CheckIsLevelAlreadyChallengedToFriend(string friend)
    {
        // The id is added before the await, so that rows dressed meanwhile don't load the same
        // mail again.
        if (!looked.Add(friend) || await ChallengeFriends.Mail.Load(friend) is not { } open || !this.Exists())
            return;
        // A challenge from somebody else, or from the player on another level, doesn't count.
        if (open.Any(challenge => challenge.Content.ChallengerID == PellUserProfileManager.Own.Id && challenge.Content.LevelNo == level) && challenged.Add(friend))
            Friends!.Refresh();
    }

    // One after another. Where nobody answers, the others needn't be tried.
    private async void SendChallengeToAllYourFriendsAsync()
    {
        ChallengeFriendsSendAllButton!.IsBusy = true;
        // Copies the ids first, because List can change the shown players during the awaits.
        foreach (var friend in Friends!.Players.Select(player => player.Id).ToList())
        {
            await CheckIsLevelAlreadyChallengedToFriend(friend);
            // Friends already challenged or being sent to are passed over without ending the loop;
            // a send that returns false ends it.
            if (!challenged.Contains(friend) && !sending.Contains(friend) && !await SendChallenge(friend))
                break;
        }
        if (this.Exists())
            ChallengeFriendsSendAllButton.IsBusy = false;
    }

    /// <returns>False, too, when the page has gone meanwhile.</returns>
    private async Task<bool> SendChallenge(string friend)
    {
        // Marked before the Refresh, so that the row's button turns busy while the answer is
        // awaited.
        sending.Add(friend);
        Friends!.Refresh();
        var isSent = await DataManager.Instance.SendChallenge(friend, level, seconds);
        if (!this.Exists())
            return false;
        // Both sets are settled before the last Refresh: success leaves the button disabled as
        // sent, failure makes it usable again.
        sending.Remove(friend);
        if (isSent)
            challenged.Add(friend);
        else
            Note!.Say("People_No_Answer");
        Friends.Refresh();
        return isSent;
    }
}
