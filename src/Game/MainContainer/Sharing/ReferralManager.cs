using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>What came of a link that the player followed.</summary>
public enum LinkResult { None, Friends, Own, Refused, NoAnswer, NeedsProfile }

/// <summary>Coins that a friend has earned by coming. Only the service leaves them.</summary>
public sealed class ReferralCoins
{
    public int Coins;
}

/// <summary>
/// Invitations: makes friends with the player whose link this one has followed, and collects what those have earned who followed his. A link
/// carries an id that stands for nothing else, so it tells nobody anything about the device.
/// </summary>
public sealed class ReferralManager : Persistent<ReferralManager>
{
    /// <summary>Gold for the one whose link has brought a new player.</summary>
    public const int GetCoinValue = 10;

    private const float Breath = 1;         // seconds

    private static readonly Mailbox<ReferralCoins> mail = new("referrals", "Coins");

    private readonly Queue<Action> news = [];
    private string heard = "";

    private static DataManager Data => DataManager.Instance;
    private static GameData Game => Data.gameData;
    private static UserData User => Data.userData;

    /// <summary>The work of each start: tells what the player hasn't heard yet, and follows the links that open the game from then on.</summary>
    public void StartInitialize()
    {
        if (Game.referralCoins > 0)
            Tell(ReferralUIManager.EnablePopUpCheck);
        Run(FollowLinks());
    }

    /// <summary>Does what takes a profile, once there is one.</summary>
    public void MeetFriends()
    {
        _ = AfterLevelCompleteGiveCoins();
        NewDailyDataFetch();
    }

    /// <summary>The player has followed somebody's link. What it says is kept until the service has heard of it.</summary>
    /// <param name="isReferral">The link was made for new players. For who has finished a level it is an ordinary one.</param>
    /// <param name="race">A time of the sender that he wants to be beaten, if it says so.</param>
    public Task<LinkResult> Follow(string playerId, string invitation, bool isReferral, ChallengeData? race = null)
    {
        if (!PlayerId.IsValid(playerId) || !PlayerId.IsInvitation(invitation))
            return Task.FromResult(LinkResult.Refused);
        if (playerId == User.PlayerID)
            return Task.FromResult(LinkResult.Own);
        (Game.referredPlayerId, Game.referredPerson, Game.referredRace, Game.submited) = (playerId, invitation, race ?? new(), false);
        if (isReferral && Game is { FirstTimeInstallRefferal: true, InstallThroughLink: 0 } && Data.GetTotalLevelsCompleted() == 0)
        {
            Game.InstallThroughLink = 1;
            UtilityClass.InstallThroughReferral();
        }
        Data.SaveGameData();
        return AfterLevelCompleteGiveCoins();
    }

    /// <summary>Makes friends with the sender of the last link, and has him rewarded if it brought this player. Doing it twice changes nothing.</summary>
    public async Task<LinkResult> AfterLevelCompleteGiveCoins()
    {
        var (inviter, invitation) = (Game.referredPlayerId, Game.referredPerson);
        if (inviter is "" || Game.submited)
            return LinkResult.None;
        if (User.PlayerID is "")
            return LinkResult.NeedsProfile;
        if (await Data.AddFriendInDB(inviter, invitation, isReferred: Game.InstallThroughLink == 1, Game.referredRace) is not { } areFriends)
            return LinkResult.NoAnswer;
        if (Game.referredPerson == invitation)          // there may be another link by now
            Game.submited = true;
        if (Game.InstallThroughLink == 1)
            Game.InstallThroughLink = areFriends ? 2 : 0;
        Data.SaveGameData();
        return areFriends ? LinkResult.Friends : LinkResult.Refused;
    }

    /// <summary>The id for the player's links; empty as long as he has none.</summary>
    public async Task<string> GetInvitation()
    {
        if (User is { PlayerInvitation: "", PlayerID: not "" }
            && await Backend.Ask(DatabaseLink.URLGetInvitationLink, ("PlayerID", User.PlayerID)) is var invitation && PlayerId.IsInvitation(invitation))
        {
            User.PlayerInvitation = invitation;
            Data.SaveUserData();
        }
        return User.PlayerInvitation;
    }

    /// <summary>Collects what friends have earned, from now on. Who never gave away a link needn't ask.</summary>
    public async void NewDailyDataFetch()
    {
        if (!Game.IsUserShareThroughLink || await GetInvitation() is not { Length: > 0 } invitation || invitation == heard)
            return;
        heard = invitation;
        mail.Listen(invitation, credits => Collect(invitation, credits));
    }

    // Events of the menu are sent, too.
    protected override void InstanceCreated() => UtilityData.analyticsInstantiated = 1;

    private IEnumerator<Wait> FollowLinks()
    {
        var links = OutsideServices.Current.OpenedLinks;
        while (true)
        {
            yield return Wait.Until(() => !links.IsEmpty);
            if (links.TryDequeue(out var link))
                Instance_LinkActivated(link);
        }
    }

    private async void Instance_LinkActivated(string link)
    {
        if (await Data.FollowLink(link) is (LinkResult.Friends or LinkResult.Refused or LinkResult.NeedsProfile) and var result)
            Tell(() => PopUpPage.ShowPopup(result));
    }

    private void Collect(string invitation, IReadOnlyList<Document<ReferralCoins>> credits)
    {
        foreach (var credit in credits.Where(credit => credit.Content.Coins > 0))
            mail.Take(invitation, credit.Id, () =>
            {
                Game.referralCoins += credit.Content.Coins;
                Data.Pay(StorePageID.Coin, credit.Content.Coins);
            });
        if (Game.referralCoins > 0)
            Tell(ReferralUIManager.EnablePopUpCheck);
    }

    /// <summary>Shows something when the player is in the menu and has nothing else before him.</summary>
    private void Tell(Action show)
    {
        news.Enqueue(show);
        if (news.Count == 1)
            Run(TellAll());
    }

    private IEnumerator<Wait> TellAll()
    {
        for (; news.TryPeek(out var show); news.Dequeue())
        {
            do
            {
                yield return Wait.Until(() => IsMenuQuiet);
                yield return Wait.RealSeconds(Breath);          // another page may be on its way
            }
            while (!IsMenuQuiet);
            show();
        }
    }

    private bool IsMenuQuiet =>
        Host.Scenes.Active?.Name == UtilityData.newMainMenuSceneName && UtilityData.MainMenuAnimShown && !PopUpPage.isPopuP && Announcement.CanBegin(Host);
}
