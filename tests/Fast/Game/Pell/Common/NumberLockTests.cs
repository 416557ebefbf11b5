using BrindleCove.Engine;
using Orvel_Kestrin;
using Pell_Common;
using UTF;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>A lock waits for its clues, opens at the right signs, and is remembered as open at once.</summary>
public sealed class NumberLockTests : IDisposable
{
    private const string Open = "lock open";

    private readonly MemoryDisk disk = new();
    private LevelStage stage;
    private BaseNumberSolving padlock = null!;
    private SolvingManager riddle = null!;

    public NumberLockTests() => stage = new(Build, disk);

    /// <summary>Two wheels of three signs in a close-up; the answer is the last sign, then the second.</summary>
    private void Build(LevelStage level)
    {
        level.AddCaption();
        var view = level.Zoom(0, LevelStage.Button(level.Background, "safe", -300, 300)).ZoomShotObject!;
        // The help comes first in the tree, and still hears of the lock whether it can be played.
        riddle = LevelStage.Empty(view, "help").Add<SolvingManager>();
        riddle.SolvingButtonPanel = LevelStage.Empty(level.Background, "help buttons");
        padlock = LevelStage.Picture(view, "lock", 0, 0, 700, 400).Add<BaseNumberSolving>();
        for (var i = 0; i < 2; i++)
        {
            var wheel = new ClickingButton
            {
                upButton = LevelStage.Button(padlock.Object, $"up {i}", 150 * i, 130),
                downButton = LevelStage.Button(padlock.Object, $"down {i}", 150 * i, -130),
                thisObjects = new() { winIndex = 2 - i },
            };
            for (var sign = 0; sign < 3; sign++)
                wheel.thisObjects.objectsToChange.Add(LevelStage.Empty(padlock.Object, $"sign {sign}"));
            padlock.ObjButtons.Add(wheel);
        }
        padlock.LockButton = LevelStage.Button(padlock.Object, "try", -200, 0);
        padlock.AutoSolveButton = LevelStage.Button(padlock.Object, "solve", -200, 130);
        padlock.Bolt = LevelStage.Picture(padlock.Object, "bolt", 0, 60, 300, 10).Add<WheelBolt>();
        (padlock.SideSolvingManager, padlock.SaveCompleteString, padlock.NumberOfClues) = (riddle, Open, [false, false]);
        padlock.OnCompleted.Add(() => level.Log.Add("lock completed"));
        riddle.OnSolvingCompleted.Add(() => level.Log.Add("riddle completed"));
    }

    private string Shown => string.Join(' ', padlock.ObjButtons.Select(wheel => wheel.thisObjects.objectsToChange.Single(sign => sign.SelfShown).Name[^1]));

    [Fact]
    public void TheWheelsTurnOnceBothCluesWereSeen()
    {
        stage.Click("safe").Click("up 0");
        padlock.ClueViewed(1);
        padlock.ClueViewed(1);
        stage.Click("down 1");
        Assert.Equal("0 0", Shown);
        Assert.False(riddle.SolvingButtonPanel!.IsShown);
        Assert.True(padlock.Bolt!.Object.IsShown);

        padlock.ClueViewed(0);
        stage.Click("down 0").Click("up 1").Click("up 1").Click("up 1").Click("up 1");
        Assert.Equal("2 1", Shown);
        Assert.True(padlock.CheckShowLock());

        // The close-up opens anew with the wheels where they were left, and now with help.
        stage.Click("close").Click("safe");
        Assert.Equal("2 1", Shown);
        Assert.True(riddle.SolvingButtonPanel.IsShown);
        Assert.False(padlock.Bolt.Object.IsShown);

        // So it is on another day, until the player starts over.
        stage.Hub.Save();
        stage.Hand.Frame();
        stage.Dispose();
        stage = new(Build, disk);
        stage.Click("safe");
        Assert.Equal("2 1", Shown);
        padlock.StartOver();
        Assert.Equal("0 0", Shown);
    }

    [Theory]
    [InlineData("", false, "NoClue")]
    [InlineData("Who had soup?", false, "Who had soup?")]
    [InlineData("Who had soup?", true, "Who had cake?")]
    public void ALockThatIsHeldSaysWhatThePlayerDoesNotKnow(string words, bool knowsFirst, string expected)
    {
        var caption = stage.Hub.AlphaTextManager!;
        (padlock.KeyClueNotViewed, padlock.KeysLaterClueNotViewed) = (words, ["Who had cake?"]);
        if (knowsFirst)
            padlock.ClueViewed(0);
        stage.Click("safe");
        foreach (var part in new[] { "up 0", "try", "lock" })
        {
            stage.Click(part);
            Assert.Contains(part == "up 0" ? expected : "", caption.AlphaText!.LocalizationKey);
            Assert.True(caption.IsBeingRead, $"{part} is silent");
            stage.Hand.Wait(8);
        }
    }

    [Fact]
    public void TheRightSignsOpenItOnceAndForGood()
    {
        padlock.ClueViewed(0);
        padlock.ClueViewed(1);
        stage.Click("safe").Click("down 0").Click("try");
        Assert.False(padlock.IsCompleted);
        stage.Hand.Wait(0.5f);
        stage.Hand.Click(padlock.ObjButtons[1].upButton!.Object).Click(padlock.LockButton!.Object);
        Assert.Empty(stage.Log);
        Assert.True(stage.Has(Open));
        Assert.False(stage.IsFree);
        Assert.True(stage.Settle().IsFree);
        padlock.CheckWin();
        stage.Settle();
        Assert.Equal(["lock completed", "riddle completed"], stage.Log);
        Assert.False(riddle.CanShowSolvingCanvas || padlock.LockButton.Object.IsShown);
    }

    [Fact]
    public void WhoHasSeenTheSideHintCanLetItOpen()
    {
        padlock.ClueViewed(0);
        padlock.ClueViewed(1);
        stage.Click("safe");
        Assert.False(padlock.AutoSolveButton!.Object.IsShown);
        padlock.ShowSideHintClue();
        stage.Hand.Frame();
        stage.Dispose();

        stage = new(Build, disk);
        padlock.ClueViewed(0);
        padlock.ClueViewed(1);
        stage.Click("safe").Click("solve");
        Assert.True(padlock.IsCompleted);
    }

    /// <summary>Hints ask before its close-up was ever open.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void ALockWithoutCluesIsFreeFromTheStart(int clues, bool isFree)
    {
        padlock.NumberOfClues = [.. new bool[clues]];
        Assert.Equal(isFree, padlock.IsAllCluesViewed);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoHasFinishedTheLevelBeforeIsAskedForPartsButNotForClues(bool wantsParts)
    {
        var progress = DataManager.Instance;
        progress.levelData.Find(EnumLevelCategory.Pell1)!.LevelCompleted[0] = UtilityData.COMPLETED_STATE;
        progress.SaveLevelData();
        stage.Hand.Frame();
        stage.Dispose();
        stage = new(Build, disk);
        padlock.WantsParts = wantsParts;
        stage.Click("safe").Click("down 0").Click("up 1").Click("try");
        Assert.Equal(!wantsParts, padlock.IsCompleted);
    }

    public void Dispose() => stage.Dispose();
}
