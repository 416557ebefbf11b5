using BrindleCove.Content.Baking;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>Ben has lost against Ada's time, which earns her five coins and a star.</summary>
public sealed class ClaimTests : TwoPlayers
{
    public ClaimTests() : base(PlannedScenes.Open(ChallengesPage.Scene, RaceClaimPage.Scene))
    {
        Befriend();
        Assert.True(Do(Ada, () => Ada.Data.SendChallenge(Id(Ben), 3, 95)));
        var letter = Assert.Single(Do(Ben, () => ChallengeFriends.Mail.Load(Id(Ben)))!);
        letter.Content.ChallengeID = letter.Id;
        Do(Ben, () => Ben.Data.CloseChallenge(letter.Content, ChallengeFriends.Quit));
    }

    /// <summary>Her line is cut while she claims it, before or behind the service, and then her game ends.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AClaimStaysUntilItHasPaid(bool hasArrived)
    {
        Open<ChallengesPage>(Ada);
        LineOf(Ada).Trouble = async send =>
        {
            if (hasArrived)
                (await send()).Dispose();
            throw new HttpRequestException("The line is cut.");
        };
        Press(Ada, Claim()!.ClaimButton!);
        Assert.Equal(0, Ada.Data.gameData.GoldCoinCount);
        Kill();
        Open<ChallengesPage>(Ada);
        Assert.Equal(!hasArrived, Claim() is not null);
        if (!hasArrived)
            Press(Ada, Claim()!.ClaimButton!);
        Kill();
        Open<ChallengesPage>(Ada);
        Assert.Equal((5, 1, 0), (Ada.Data.gameData.GoldCoinCount, Ada.Data.gameData.TotalStarCount, Ada.Data.gameData.raceClaims.Count));
    }

    private RaceClaimPage? Claim() => Ada.Host.Scenes.Find<RaceClaimPage>();
}
