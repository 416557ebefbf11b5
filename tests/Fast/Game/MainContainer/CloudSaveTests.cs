using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>The copy of a player's progress that his account keeps.</summary>
public sealed class CloudSaveTests
{
    private sealed class Account : ISavedGames, IGameService
    {
        private readonly Dictionary<string, string> texts = [];

        public bool IsBroken { get; set; }
        public bool IsSignedIn { get; set; } = true;
        public string UserName => "Ada";
        public Task<bool> SignIn() => Task.FromResult(IsSignedIn = true);
        public Task<string> RequestServerCode() => Task.FromResult("");

        public Task<string> Read(string name) => IsBroken ? Task.FromException<string>(new IOException("The line is dead.")) : Task.FromResult(texts.GetValueOrDefault(name, ""));

        public Task Write(string name, string text)
        {
            if (IsBroken)
                return Task.FromException(new IOException("The line is dead."));
            texts[name] = text;
            return Task.CompletedTask;
        }
    }

    private readonly Account account = new();

    [Fact]
    public void ANewDeviceTakesOverWhatAnOldOneHasReached()
    {
        using (var old = Device())
        {
            (old.Data.gameData.GoldCoinCount, old.Data.gameData.HintCount) = (500, 3);
            Finish(old, level: 1, stars: 3);
            Save(old);
        }

        using var fresh = Device();
        (fresh.Data.gameData.GoldCoinCount, fresh.Data.gameData.MusicVolume) = (30, 0.2f);
        Finish(fresh, level: 2, stars: 1);
        Save(fresh);
        var chapter = fresh.Data.levelData.Chapters[0];
        Assert.Equal((500, 10, 0.2f), (fresh.Data.gameData.GoldCoinCount, fresh.Data.gameData.HintCount, fresh.Data.gameData.MusicVolume));
        Assert.Equal((2, 3, 1, 4), (chapter.CompletedLevels, chapter.LevelStars[0], chapter.LevelStars[1], fresh.Data.gameData.TotalStarCount));

        // From now on the copy follows: coins that were spent stay spent.
        fresh.Data.gameData.GoldCoinCount = 20;
        Save(fresh);
        Assert.Equal(20, Copy(fresh)?.Game.GoldCoinCount);
    }

    [Fact]
    public async Task ThePlayerChoosesWhichOneCounts()
    {
        using (var old = Device())
        {
            old.Data.gameData.GoldCoinCount = 500;
            Finish(old, level: 1, stars: 3);
            Save(old);
        }

        using var game = Device();
        game.Data.gameData.GoldCoinCount = 900;
        await GooglePlaySaveManager.LoadGame();
        Assert.Equal((500, 1), (game.Data.gameData.GoldCoinCount, game.Data.GetTotalLevelsCompleted()));

        game.Data.gameData.GoldCoinCount = 7;
        GooglePlaySaveManager.KeepDevice();
        game.Step(3);
        Assert.Equal(7, Copy(game)?.Game.GoldCoinCount);
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void WithoutAWayToTheCopyEverythingStays(bool isBroken, bool isSignedIn)
    {
        using var game = Device();
        game.Data.gameData.GoldCoinCount = 30;
        (account.IsBroken, account.IsSignedIn) = (isBroken, isSignedIn);
        Save(game);
        Assert.Null(Copy(game));
        Assert.Equal((30, false), (game.Data.gameData.GoldCoinCount, game.Data.gameData.firstTimeLogin));

        (account.IsBroken, account.IsSignedIn) = (false, true);
        Save(game);
        Assert.Equal(30, Copy(game)?.Game.GoldCoinCount);
    }

    private ShellGame Device()
    {
        var game = new ShellGame();
        (OutsideServices.Current.SavedGames, OutsideServices.Current.GameService) = (account, account);
        game.Step();
        return game;
    }

    private static void Save(ShellGame game)
    {
        GooglePlaySaveManager.SaveGame();
        game.Step(3);
    }

    private static CloudCopy? Copy(ShellGame game)
    {
        var copy = GooglePlaySaveManager.Load();
        game.Step(3);
        return copy.IsCompleted ? copy.Result : throw new TimeoutException();
    }

    private static void Finish(ShellGame game, int level, int stars)
    {
        var chapter = game.Data.levelData.Chapters[0];
        (chapter.LevelCompleted[level - 1], chapter.LevelState[level - 1], chapter.LevelStars[level - 1]) =
            (UtilityData.COMPLETED_STATE, UtilityData.COMPLETED_STATE, stars);
    }
}
