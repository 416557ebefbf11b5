/*
 * Follows a challenge from Ada to Ben and its result back to her. Send puts it into Ben's mail and
 * returns it with its id; Ben's game then reports a status, and the tests ask the backend for
 * lists, scores and Ada's count of claims. The constructor befriends the two, since a challenge
 * from someone who isn't a friend is refused. Calls that need the backend go through Do or Post on
 * the game of the player who makes them.
 */
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>One player's time, and another who tries to beat it.</summary>
public sealed class ChallengeTests : TwoPlayers
{
    public ChallengeTests() => Befriend();

    /// <summary>
    /// Only a completed level can win, and only below the target: 124 beats 125, an equal 125
    /// doesn't. A skipped level loses even after 10 seconds.
    /// </summary>
    [Theory]
    [InlineData(LevelEnd.Completed, 124, true)]
    [InlineData(LevelEnd.Completed, 125, false)]
    [InlineData(LevelEnd.Skipped, 10, false)]
    [InlineData(LevelEnd.Late, 125, false)]
    public void WhoIsFasterHasWon(LevelEnd end, int seconds, bool isWon) =>
        Assert.Equal(isWon, new ChallengeFriends { TargetTimer = 125 }.IsBeatenBy(end, seconds));

    [Fact]
    public void AChallengeGoesThereAndItsResultComesBack()
    {
        var challenge = Send(seconds: 95);
        Assert.Equal((3, 95, Id(Ada)), (challenge.LevelNo, challenge.TargetTimer, challenge.ChallengerID));

        // A defeat counts once, however often it is tried; then a victory ends it.
        foreach (var status in new[] { ChallengeFriends.Defeat, ChallengeFriends.Defeat, ChallengeFriends.Victory })
            Assert.Equal("Successful", Do(Ben, () => Ben.Data.UpdateChallengeStatus(challenge, status)));
        // The victory has closed the challenge, so a further report is refused.
        Assert.Equal("ERROR", Do(Ben, () => Ben.Data.UpdateChallengeStatus(challenge, ChallengeFriends.Victory)));
        // Ada's claims are Ben's lost races: two defeats in the same challenge make one, and his
        // victory adds none.
        Assert.Equal("1", Claims());
        Assert.Contains("|--|--|95|--|--|Victory", Post(Ada, DatabaseLink.URLGetChallengesFromDB, ("PlayerID", Id(Ada))));
    }

    /// <summary>Ada has sent the challenge, Ben has raced; each reads the other's result.</summary>
    [Theory]
    [InlineData(ChallengeFriends.Defeat, "1 0", "0 1", "Defeat", "Victory")]
    [InlineData(ChallengeFriends.Quit, "1 0", "0 1", "Quit", "Victory")]
    [InlineData(ChallengeFriends.Victory, "0 1", "1 0", "Victory", "Defeat")]
    [InlineData(ChallengeFriends.Declined, "0 0", "0 0", "Declined", "")]
    public void BothHaveRunTheSameRace(string status, string adasScore, string bensScore, string adasResult, string bensResult)
    {
        var challenge = Send(seconds: 95);
        // Until Ben has raced, Ada sees her challenge as pending and Ben has no result to read.
        Assert.Equal(("Pending", ""), (Result(Ada), Result(Ben)));
        Do(Ben, () => Ben.Data.UpdateChallengeStatus(challenge, status));
        Assert.Equal((adasScore, bensScore, adasResult, bensResult), (Score(Ada), Score(Ben), Result(Ada), Result(Ben)));

        // The status is the fourth field of the list; an answer with fewer fields counts as empty.
        static string Result(ShellGame game) => Backend.Fields(Post(game, DatabaseLink.URLGetChallengesFromDB, ("PlayerID", Id(game)))).ElementAtOrDefault(3) ?? "";

        // Wins, then losses. After Ben's defeat Ada has "1 0" and Ben "0 1", while a declined
        // challenge leaves both at "0 0".
        static string Score(ShellGame game)
        {
            var score = ChallengeScore.Read(Post(game, DatabaseLink.URLGetPlayerChallengeInfoFromDB, ("PlayerID", Id(game))));
            return $"{score.Wins} {score.Losses}";
        }
    }

    /// <summary>At the first start after it came. Later the badge tells.</summary>
    [Fact]
    public void WhatWaitsOpensItsPageOnce()
    {
        Wait(1);
        // The tuple runs from left to right, and no letter is taken away in between. The first
        // start finds one letter; the second finds nothing new and counts 0 though that letter
        // still lies there; the third has a new one and counts both.
        Assert.Equal((1, 0, 2), (WaitingAfterAStart(isSent: true), WaitingAfterAStart(isSent: false), WaitingAfterAStart(isSent: true)));

        int WaitingAfterAStart(bool isSent)
        {
            if (isSent)
                Assert.True(Do(Ada, () => Ada.Data.SendChallenge(Id(Ben), 3, 95)));
            Kill();
            int? waiting = null;
            var door = new SocialDoor { Post = Orvel_Kestrin.Post.Challenges };
            Ben.Do(() => Ben.Host.Scenes.Active!.AddRoot("door").Add(door));
            Ben.Do(() => door.CountWaiting(count => waiting = count));
            Wait(6);
            // Fails if the count was never reported, so a 0 is a real answer.
            return waiting!.Value;
        }
    }

    [Fact]
    public void WhoLeavesTheLevelGivesUp()
    {
        var challenge = Send(seconds: 95);
        Ben.Do(() =>
        {
            CurrentActiveChallenge.Begin(challenge, isRetry: false);
            // The task isn't awaited: it goes on while Ben's game is stepped below.
            _ = Ben.Data.OnChallengeLeftAsync();
        });
        Ben.Step(2);
        Assert.True(CurrentActiveChallenge.IsInChallenge);      // the level is still open, and still saves
        // Only when the level's scene is gone does the challenge end. Leaving has counted as a
        // lost race, so Ada has one claim.
        Ben.Host.Scenes.Unload("first scene");
        Ben.Step(2);
        Assert.False(CurrentActiveChallenge.IsInChallenge);
        Assert.Equal("1", Claims());
    }

    [Fact]
    public void ClaimsArePaidOnce()
    {
        var challenge = Send(seconds: 95);
        Do(Ben, () => Ben.Data.CloseChallenge(challenge, ChallengeFriends.Quit));
        Assert.Empty(Do(Ben, () => ChallengeFriends.Mail.Load(Id(Ben)))!);

        // Ada has one claim, so 5 are refused. Ben can't reset her count either, and once the one
        // is taken a second try finds nothing left.
        Assert.Equal("ERROR", Reset(Ada, 5));
        Assert.Equal("ERROR", Reset(Ben, 1, of: Ada));
        Assert.Equal("Successful", Reset(Ada, 1));
        Assert.Equal("ERROR", Reset(Ada, 1));
    }

    [Fact]
    public void ForgedChallengesDontArrive()
    {
        // Ada writes into Ben's mail with Ben as the challenger; a letter must name its real
        // sender, so it isn't added.
        Assert.Null(Do(Ada, () => ChallengeFriends.Mail.Add(Id(Ben), new() { ChallengerID = Id(Ben), LevelNo = 1, TargetTimer = 9 })));
        Assert.False(Do(Ada, () => Ada.Data.SendChallenge("../../x", 1, 95)));

        // Cid has joined but is nobody's friend.
        using (var stranger = Join("Cid"))
            Assert.False(Do(stranger, () => stranger.Data.SendChallenge(Id(Ben), 1, 95)));

        // Nobody ends another's race, or counts a victory that was never sent to him.
        var challenge = Send(seconds: 95);
        // Only the one who was challenged may report how the race went, not the one who sent it.
        Assert.Equal("ERROR", Do(Ada, () => Ada.Data.UpdateChallengeStatus(challenge, ChallengeFriends.Defeat)));
        Assert.Equal("0", Claims());
    }

    /// <summary>
    /// Sends level 3 from Ada to Ben and reads it back from Ben's mail. That mail must be empty
    /// before, as exactly one letter is expected. The id is copied from the letter into the
    /// content, by which later reports find the challenge.
    /// </summary>
    private ChallengeFriends Send(int seconds)
    {
        Assert.True(Do(Ada, () => Ada.Data.SendChallenge(Id(Ben), 3, seconds)));
        var letter = Assert.Single(Do(Ben, () => ChallengeFriends.Mail.Load(Id(Ben)))!);
        letter.Content.ChallengeID = letter.Id;
        return letter.Content;
    }

    private string Claims() => Post(Ada, DatabaseLink.URLGetPlayerChallengeClaimCountFromDB, ("PlayerID", Id(Ada)));

    /// <summary>
    /// Asks in the name of one player to take claims off a count, which is the player's own unless
    /// another is named.
    /// </summary>
    private static string Reset(ShellGame game, int count, ShellGame? of = null) => Post(game, DatabaseLink.URLUpdatePlayerChallengeClaimCountInDB,
        ("PlayerID", Id(of ?? game)), ("SetCount", "Reset"), ("Count", $"{count}"));
}
