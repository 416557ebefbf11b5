using System.Globalization;
using BrindleCove.Engine;
using Pell_Common;
using UTF;

namespace Orvel_Kestrin;

// The way of a challenge: sent, played, decided, and out of the mail.
public sealed partial class DataManager
{
    /// <summary>Sends a challenge. False when it didn't arrive: then the other knows nothing of it.</summary>
    public async Task<bool> SendChallenge(string receiver, int level, int seconds)
    {
        var challenge = ChallengeFriends.Of(level, seconds);
        if (await ChallengeFriends.Mail.Add(receiver, challenge) is not { } id)
            return false;
        challenge.ChallengeID = id;
        UtilityClass.AnalyticsChallengeFriends();
        Tell(receiver, NotificationRequestType.ChallengeFriends, challenge);
        await Backend.Ask(DatabaseLink.URLAddChallengeLink,
            ("ChallengeID", id), ("PlayerID", receiver), ("ChallengerID", challenge.ChallengerID), ("LevelNo", Text(level)),
            ("TargetName", challenge.TargetName), ("TargetTimer", Text(seconds)), ("TargetType", challenge.TargetType),
            ("ChallengeDescription", challenge.ChallengeDescription), ("ChallengeStatus", challenge.ChallengeStatus));
        return true;
    }

    /// <summary>Opens the level of a challenge, wherever the player is in his own story.</summary>
    public void PlayChallenge(ChallengeFriends challenge, bool isRetry = false)
    {
        if (UtilityData.isLoading)
            return;         // a second click
        CurrentActiveChallenge.Begin(challenge, isRetry);
        placeBefore = null;
        gameData.CurrentLevelCategory = UtilityClass.GetCategoryFromLevelNumber(challenge.LevelNo);
        (gameData.CurrentLevel, gameData.currentlyPlayingLevel, gameData.isPlayerInLevel) = (challenge.LevelNo, challenge.LevelNo, 1);
        SaveGameData();
        Tell(challenge.ChallengerID, isRetry ? NotificationRequestType.RetryChallengeFriends : NotificationRequestType.AcceptChallengeFriends, challenge);
        if (isRetry)
            UtilityClass.AnalyticsChallengeFriendsRetry();
        else
            UtilityClass.AnalyticsChallengeFriendsStarted();
        LoadingPage.Open(Host, Destination.Level(challenge.LevelNo));
    }

    /// <summary>Notes how a challenge went, for its challenger.</summary>
    /// <param name="mark">That of the claim which follows from it, if any.</param>
    public Task<string> UpdateChallengeStatus(ChallengeFriends challenge, string status, string mark = "")
    {
        challenge.ChallengeStatus = status;
        Tell(challenge.ChallengerID, status switch
        {
            ChallengeFriends.Victory => NotificationRequestType.ChallengeFriendsVictory,
            ChallengeFriends.Defeat => NotificationRequestType.ChallengeFriendsDefeat,
            ChallengeFriends.Declined => NotificationRequestType.DeclineChallengeFriends,
            _ => NotificationRequestType.ChallengeFriendsQuit,
        }, challenge);
        return challenge.Answer = Backend.Ask(DatabaseLink.URLUpdateChallengeLink,
            ("ChallengeID", challenge.ChallengeID), ("PlayerID", userData.PlayerID), ("ChallengerID", challenge.ChallengerID),
            ("LevelNo", Text(challenge.LevelNo)), ("ChallengeStatus", status), ("Mark", mark));
    }

    /// <summary>
    /// Settles won races at the service, and pays as soon as it agrees. Until then the claim stays in the player's record, and on disk before
    /// the service hears of it: neither a lost answer nor the game's end costs anything, and nobody is paid twice.
    /// </summary>
    /// <returns>What the service says; nothing when it doesn't answer.</returns>
    public async Task<string> Claim(RaceClaim claim, Func<Task<string>> settle)
    {
        gameData.raceClaims.AddOnce(claim);
        SaveGameData();
        await LiveDocuments.Instance!.Saved();
        var answer = await settle();
        if (answer is "" || !gameData.raceClaims.Remove(claim))
            return answer;
        if (answer == "Successful")
        {
            Pay(StorePageID.EarnedCoins, claim.stars);
            Earn(StorePageID.Coin, claim.coins);
        }
        SaveGameData();
        return answer;
    }

    /// <summary>Asks for what was claimed when no answer came. The service knows by the marks what it has settled.</summary>
    public async Task ClaimAgain()
    {
        foreach (var claim in gameData.raceClaims.ToArray())
            await Claim(claim, () => Backend.Ask(DatabaseLink.URLUpdatePlayerChallengeClaimCountInDB,
                ("PlayerID", userData.PlayerID), ("SetCount", "Again"), ("Mark", claim.mark)));
    }

    /// <summary>Ends a challenge: its result is told, and it goes out of the mail. False when it is still there.</summary>
    public Task<bool> CloseChallenge(ChallengeFriends challenge, string status)
    {
        UpdateChallengeStatus(challenge, status);
        return PutAway(challenge);
    }

    /// <summary>A challenge goes out of the mail, but only if the service knows its result. False when it is still there.</summary>
    public async Task<bool> PutAway(ChallengeFriends challenge) =>
        challenge.Answer is { } answer && await answer is not "" && await ChallengeFriends.Mail.Remove(userData.PlayerID, challenge.ChallengeID);

    /// <summary>The level of a challenge doesn't open after all. The challenge stays in the mail.</summary>
    public void PutOffChallenge()
    {
        if (CurrentActiveChallenge.CurrentChallenge is { } challenge)
            Run(EndWithItsLevel(challenge));
    }

    /// <summary>The player gives up the challenge that he is playing, if any.</summary>
    public async Task OnChallengeLeftAsync()
    {
        if (!CurrentActiveChallenge.IsInChallenge || CurrentActiveChallenge.CurrentChallenge is not { } challenge)
            return;
        challenge.ChallengeStatus = ChallengeFriends.Quit;
        Run(EndWithItsLevel(challenge));
        await CloseChallenge(challenge, ChallengeFriends.Quit);
    }

    // Until its scene has closed, the level goes on saving, and must not reach the files of the level as it is played for
    // oneself.
    private IEnumerator<Wait> EndWithItsLevel(ChallengeFriends challenge)
    {
        var level = Host.Scenes.All.FirstOrDefault();
        yield return Wait.Until(() => level is not { IsOpen: true });
        if (CurrentActiveChallenge.CurrentChallenge == challenge)
            CurrentActiveChallenge.End();
    }

    private void Tell(string receiver, NotificationRequestType what, ChallengeFriends challenge) =>
        SendNotification(receiver, what, $" ({challenge.TargetName})");

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
