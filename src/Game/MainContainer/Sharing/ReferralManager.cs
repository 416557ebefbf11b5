using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>What came of a link that the player followed.</summary>
public enum LinkResult { None, Friends, Own, Refused, NoAnswer, NeedsProfile }

/// <summary>A friend's link that the player has followed, until the service has heard of it.</summary>
public sealed class FollowedLink
{
    public string playerId = "";        // whose it is
    public string invitation = "";
    public ChallengeData race = new();  // what it asks the player to beat; level 0 for none
    public bool hasBrought;             // it may have led this player to the game: of several such, the first counts
}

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

    /// <summary>Any web page can offer more.</summary>
    private const int MostLinks = 20;

    private static readonly Mailbox<ReferralCoins> mail = new("referrals", "Coins");

    private string heard = "";

    private static DataManager Data => DataManager.Instance;
    private static GameData Game => Data.gameData;
    private static UserData User => Data.userData;

    /// <summary>The work of each start: tells what the player hasn't heard yet, and follows the links that open the game from then on.</summary>
    public void StartInitialize()
    {
        if (Game.referralCoins > 0)
            MenuNews.Tell(ReferralUIManager.EnablePopUpCheck);
        Run(FollowLinks());
    }

    /// <summary>Does what takes a profile, once there is one.</summary>
    public void MeetFriends()
    {
        _ = AfterLevelCompleteGiveCoins();
        NewDailyDataFetch();
    }

    /// <summary>The player has followed somebody's link. What it says is kept until the service has heard of it, whatever others he follows meanwhile.</summary>
    /// <param name="isReferral">The link was made for new players. For who has finished a level it is an ordinary one.</param>
    /// <param name="race">A time of the sender that he wants to be beaten, if it says so.</param>
    public Task<LinkResult> Follow(string playerId, string invitation, bool isReferral, ChallengeData? race = null)
    {
        if (!PlayerId.IsValid(playerId) || !PlayerId.IsInvitation(invitation))
            return Task.FromResult(LinkResult.Refused);
        if (playerId == User.PlayerID)
            return Task.FromResult(LinkResult.Own);
        TakeOverOldLink();
        var known = Game.followedLinks.Find(link => link.invitation == invitation && link.race.LevelNumber == (race?.LevelNumber ?? 0));
        if (known is null && Game.followedLinks.Count >= MostLinks)
            return Task.FromResult(LinkResult.Refused);
        if (known is not null)
            Game.followedLinks.Remove(known);
        var hasBrought = isReferral && Game is { FirstTimeInstallRefferal: true, InstallThroughLink: not 2 } && Data.GetTotalLevelsCompleted() == 0;
        Game.followedLinks.Add(new() { playerId = playerId, invitation = invitation, race = race ?? new(), hasBrought = hasBrought });
        if (hasBrought && Game.InstallThroughLink == 0)
        {
            Game.InstallThroughLink = 1;
            UtilityClass.InstallThroughReferral();
        }
        Data.SaveGameData();
        return AfterLevelCompleteGiveCoins();
    }

    /// <summary>
    /// Makes friends with those whose links the player has followed, and has the one rewarded who brought him. Doing it twice changes nothing.
    /// </summary>
    /// <returns>What came of the last link.</returns>
    public async Task<LinkResult> AfterLevelCompleteGiveCoins()
    {
        TakeOverOldLink();
        var result = LinkResult.None;
        foreach (var link in Game.followedLinks.ToList())
            result = User.PlayerID is "" ? LinkResult.NeedsProfile : await Meet(link);
        return result;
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

    private static async Task<LinkResult> Meet(FollowedLink link)
    {
        if (await Data.AddFriendInDB(link.playerId, link.invitation, link.hasBrought && Game.InstallThroughLink != 2, link.race) is not { } areFriends)
            return LinkResult.NoAnswer;
        Game.followedLinks.Remove(link);
        if (link.hasBrought && Game.InstallThroughLink != 2)
            Game.InstallThroughLink = areFriends ? 2 : Game.followedLinks.Exists(other => other.hasBrought) ? 1 : 0;
        Data.SaveGameData();
        return areFriends ? LinkResult.Friends : LinkResult.Refused;
    }

    /// <summary>Older versions had room for one.</summary>
    private static void TakeOverOldLink()
    {
        if (Game.referredPlayerId is "" || Game.submited)
            return;
        Game.followedLinks.Insert(0, new() { playerId = Game.referredPlayerId, invitation = Game.referredPerson, race = Game.referredRace, hasBrought = Game.InstallThroughLink == 1 });
        Game.submited = true;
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
            MenuNews.Tell(() => PopUpPage.ShowPopup(result));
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
            MenuNews.Tell(ReferralUIManager.EnablePopUpCheck);
    }
}
