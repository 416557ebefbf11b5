using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>Ben races against Ada's time, in a small level with the shell's pages.</summary>
public sealed class RaceTests : TwoPlayers
{
    private const int LevelEnds = 180;

    public RaceTests() : base(LevelRoadTests.Content)
    {
        Befriend();
        // Her game may end as soon as the letter is there.
        Assert.NotNull(Do(Ada, () => ChallengeFriends.Mail.Add(Id(Ben), ChallengeFriends.Of(1, 95))));
    }

    private CongratulationPage End => Ben.Host.Scenes.Find<CongratulationPage>()!;
    private GameData Player => Ben.Data.gameData;
    private string Place => Ben.Host.Scenes.Active!.Name;

    /// <summary>Counted in frames from the moment when he sets out: on the way, in the level, and at its end.</summary>
    [Theory]
    [InlineData(30)]
    [InlineData(150)]
    [InlineData(LevelEnds + 1)]
    [InlineData(LevelEnds + 12)]
    [InlineData(LevelEnds + 60)]
    [InlineData(LevelEnds + 300)]
    public void ARaceIsWonOnceWheneverTheGameIsKilled(int frames)
    {
        Race(frames);
        Kill();
        if (Letters().Any())
            Race(LevelEnds + 300);
        Kill();
        Assert.Empty(Letters());
        Assert.Equal("Victory", Result());
        // Three stars and ten coins for the level, and the same for the race.
        Assert.Equal((6, 20), (Player.TotalStarCount, Player.GoldCoinCount));
        Assert.NotEqual(UtilityData.COMPLETED_STATE, Ben.Data.levelData.Find(EnumLevelCategory.Pell1)!.LevelCompleted[0]);
    }

    /// <summary>The service has heard of the victory, but the winner hears nothing of that before his game ends.</summary>
    [Fact]
    public void ALostAnswerIsPaidWithTheNextStart()
    {
        Race(LevelEnds);
        LineOf(Ben).Trouble = async send =>
        {
            (await send()).Dispose();
            throw new HttpRequestException("The line is cut.");
        };
        Ben.Hand.Wait(3);
        Assert.Equal("Victory", Result());
        Kill();
        Ben.Step(5);
        Assert.Equal((6, 20), (Player.TotalStarCount, Player.GoldCoinCount));
        Kill();
        Assert.Equal(20, Player.GoldCoinCount);
    }

    [Fact]
    public void AResultThatDoesNotArriveLeavesTheRaceInTheBook()
    {
        Race(LevelEnds);
        Silence(Ben);
        Ben.Hand.Wait(3);
        Assert.True(Ben.Host.Scenes.Find<ChallengeResultPage>()!.Note!.Object.IsShown);
        Silence(Ben, isSilent: false);
        End.LoadHomePage();
        Ben.Hand.Wait(1);
        Assert.Equal(("Pending", 1), (Result(), Letters().Count));

        Race(LevelEnds + 300);
        Assert.Equal(("Victory", 0), (Result(), Letters().Count));
    }

    /// <summary>A race may have led him to a level that he hasn't reached yet.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoHasWonPlaysTheLevelForHimself(bool isLocked)
    {
        Race(LevelEnds + 300);
        if (isLocked)
            Ben.Data.levelData.Find(EnumLevelCategory.Pell1)!.LevelState[0] = UtilityData.LOCK_STATE;
        Ben.Do(End.ResetLevel);
        Ben.Hand.Wait(2);
        if (isLocked)
        {
            Assert.NotEqual("Pell1/Level01", Place);
            Ben.Do(Ben.Data.EnableLevel);
            Ben.Hand.Wait(2);
        }
        Assert.Equal(("Pell1/Level01", false), (Place, CurrentActiveChallenge.IsInChallenge));
    }

    private void Race(int frames)
    {
        var letter = Assert.Single(Letters());
        letter.Content.ChallengeID = letter.Id;
        Ben.Do(() => Ben.Data.PlayChallenge(letter.Content));
        for (var frame = 0; frame < frames; frame++)
        {
            if (frame == LevelEnds - 1)
                Ben.Do(() => Ben.Host.Scenes.Find<Pell_Common.BaseLevelManager>()!.CompleteLevel());
            Ben.Step();
        }
    }

    private IReadOnlyList<Document<ChallengeFriends>> Letters() => Do(Ben, () => ChallengeFriends.Mail.Load(Id(Ben)))!;

    private string Result()
    {
        var result = Backend.Fields(Post(Ada, DatabaseLink.URLGetChallengesFromDB, ("PlayerID", Id(Ada))))[3];
        Ben.Host.Enter();
        return result;
    }
}
