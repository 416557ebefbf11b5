using Orvel_Kestrin;
using Pell_Common;
using UTF;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Hidden things are found group by group, and the scene ends once.</summary>
public sealed class HiddenGameTests
{
    private const string Completed = "everything found";

    private static readonly string[] Things = ["hat", "cup", "bell", "coin"];

    /// <summary>Hat and cup are searched for first, then bell and coin. The level's script would remember each find; here the test does.</summary>
    private static void Build(LevelStage stage)
    {
        var manager = stage.Managers.Add<HiddenGameManager>();
        (manager.MaxCount, manager.HiddenGameCompletedSaveString) = (Things.Length, Completed);
        manager.HiddenGame = LevelStage.Hidden(LevelStage.Picture(stage.Background, "picture", 0, 0, 1500, 900));
        manager.HiddenGameClickBlock = LevelStage.Hidden(LevelStage.Picture(manager.HiddenGame, "behind the things", 0, 0, 1500, 900));
        manager.HiddenGameClickBlock.Add<HiddenGameClickBlocker>();
        manager.CollectObjectPanel = LevelStage.Hidden(LevelStage.Empty(stage.Background, "panel"));
        LevelStage.Button(manager.CollectObjectPanel, "go on", 0, -400).Clicked.Calls(manager.ShowDirectCollect);
        manager.SkipButton = LevelStage.Button(stage.Background, "skip", 500, 480);
        manager.SkipButton.Clicked.Calls(manager.HiddenGameSkip);

        var hints = stage.Managers.Add<BaseHiddenGameHintManager>();
        (manager.BaseHiddenGameHintManager, hints.HiddenGameManager) = (hints, manager);
        hints.HintGameObject = LevelStage.Hidden(LevelStage.Empty(stage.Background, "marker"));
        for (var i = 0; i < Things.Length; i++)
        {
            var button = LevelStage.Button(manager.HiddenGame, Things[i], 200 * i - 300, 0);
            button.Clicked.Calls(manager.OnHiddenObjectSplitCollected, i % 2);
            manager.HiddenGameObjects.Add(new()
            {
                HiddenGameObject = button.Object,
                SlotGameObject = LevelStage.Hidden(LevelStage.Empty(manager.HiddenGame, $"found {Things[i]}", 200 * i - 300, -350)),
                AlphaSlotObject = LevelStage.Empty(manager.HiddenGame, $"wanted {Things[i]}", 200 * i - 300, -350),
            });
            hints.HintClueObjects.Add(new()
            {
                UniqueID = i, Button = button, HintType = HintType.DirectCollect, IsLast = true, OrderIDs = [i],
            });
        }
        manager.HiddenGameSplits = [new() { HiddenGameObjectIndex = [0, 1] }, new() { HiddenGameObjectIndex = [2, 3] }];
        manager.OnCompleted.Add(() => stage.Log.Add("completed"));
        manager.OnClosed.Add(() => stage.Log.Add("closed"));
    }

    private static HiddenGameManager Manager(LevelStage stage) => stage.Managers.Get<HiddenGameManager>()!;

    private static string Wanted(LevelStage stage) => string.Join(", ",
        Manager(stage).HiddenGameObjects.Where(thing => thing.AlphaSlotObject!.IsShown && thing.HiddenGameObject!.IsShown)
            .Select(thing => thing.HiddenGameObject!.Name));

    private static void Find(LevelStage stage, params string[] things)
    {
        foreach (var thing in things)
            stage.Click(thing);
        stage.Hand.Wait(1.2f);
    }

    private static string Hinted(LevelStage stage)
    {
        var hints = Manager(stage).BaseHiddenGameHintManager!;
        hints.OnClickHintButton();
        return hints.HintClueObjects.Find(clue => clue.Button!.Object.IsAt(hints.HintGameObject!.Position))!.Button!.Object.Name;
    }

    [Fact]
    public void GroupsFollowEachOtherUntilAllIsFound()
    {
        using var stage = new LevelStage(Build);
        Manager(stage).HiddenGameOpen();
        Assert.Equal("hat, cup", Wanted(stage));
        Find(stage, "coin");
        Find(stage, "cup");
        Assert.Equal(("hat", "hat"), (Wanted(stage), Hinted(stage)));
        Find(stage, "hat");
        Assert.Equal(("bell, coin", "bell"), (Wanted(stage), Hinted(stage)));
        Find(stage, "bell");

        // Who leaves right after the last find has found everything.
        stage.Click("coin");
        Assert.True(stage.Has(Completed));
        stage.Hand.Wait(1.2f);
        Manager(stage).CheckAllHiddenGameObjectCollected();
        stage.Click("go on").Hand.Wait(3);
        Manager(stage).CheckAllHiddenGameObjectCollected();
        Manager(stage).HiddenGameOpen();
        Assert.Equal(["completed", "closed"], stage.Log);
        Assert.False(Manager(stage).CollectObjectPanel!.IsShown || Manager(stage).HiddenGame!.IsShown);
    }

    [Fact]
    public void ALevelsScriptPutsBackWhatWasFound()
    {
        using var stage = new LevelStage(Build);
        Manager(stage).LoadOnSplitObjectCollected(1, 0);
        Manager(stage).LoadOnSplitObjectCollected(0, 0);
        Manager(stage).LoadOnSplitObjectCollected(0, 1);
        Manager(stage).HiddenGameOpen();
        Assert.Equal(("coin", "coin"), (Wanted(stage), Hinted(stage)));
        Find(stage, "coin");
        Assert.True(Manager(stage).CollectObjectPanel!.IsShown);
    }

    /// <summary>His save comes from when the level asked for more.</summary>
    [Fact]
    public void WhoHasFoundAllThatIsStillWantedGoesOn()
    {
        using var stage = new LevelStage(Build);
        for (var i = 0; i < Things.Length; i++)
            Manager(stage).LoadOnSplitObjectCollected(i % 2, i / 2);
        Manager(stage).HiddenGameOpen();
        stage.Hand.Wait(1.2f);
        Assert.True(Manager(stage).CollectObjectPanel!.IsShown);
    }

    [Fact]
    public void ASkippedSceneCanBeginAnew()
    {
        using var stage = new LevelStage(Build);
        Manager(stage).HiddenGameOpen();
        var place = Manager(stage).HiddenGameObjects[0].HiddenGameObject!.Position;
        stage.Hand.Click(Manager(stage).HiddenGameObjects[0].HiddenGameObject!);
        stage.Click("skip");
        Assert.True(Manager(stage).CollectObjectPanel!.IsShown);
        Manager(stage).HiddenGameReset();
        stage.Hand.Wait(2);
        Assert.Equal(("hat, cup", "hat"), (Wanted(stage), Hinted(stage)));
        Assert.True(Manager(stage).HiddenGameObjects[0].HiddenGameObject!.IsAt(place));
        Assert.False(Manager(stage).CollectObjectPanel!.IsShown);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void WhoPlaysALevelAgainFindsTheThingsElsewhere(bool wasFinished)
    {
        using var stage = new LevelStage(stage =>
        {
            Build(stage);
            var manager = Manager(stage);
            manager.Ground = LevelStage.Picture(manager.HiddenGame!, "ground", 0, 0, 100, 100);
            manager.GroundNextTime = LevelStage.Hidden(LevelStage.Picture(manager.HiddenGame!, "ground next time", 0, 0, 100, 100));
            foreach (var thing in manager.HiddenGameObjects)
                thing.NextTime = LevelStage.Hidden(LevelStage.Picture(manager.HiddenGame!, "next time", 0, 300, 80, 80));
            if (wasFinished)
                DataManager.Instance!.levelData.Find(EnumLevelCategory.Pell1)!.LevelCompleted = [UtilityData.COMPLETED_STATE];
        });
        Manager(stage).HiddenGameOpen();
        Assert.All(Manager(stage).HiddenGameObjects, thing => Assert.Equal(wasFinished ? 300 : 0, thing.HiddenGameObject!.Box!.Offset.Y));
    }

    [Fact]
    public void WhatTheListDoesNotNameYetIsAMiss()
    {
        using var stage = new LevelStage(Build);
        Manager(stage).HiddenGameOpen();
        stage.Click("bell");
        Assert.Equal((1, 0), (Manager(stage).HiddenGameClickBlock!.Get<HiddenGameClickBlocker>()!.TouchCount, Manager(stage).CurrentCount));
        Find(stage, "hat", "cup");
        Find(stage, "bell");
        Assert.Equal(3, Manager(stage).CurrentCount);
    }

    [Fact]
    public void ADoubleClickIsNoMiss()
    {
        HiddenGameClickBlocker blocker = null!;
        using var stage = new LevelStage(stage =>
        {
            var ground = LevelStage.Picture(stage.Background, "ground", 0, 0, 1500, 900);
            var view = ground.Add<PellScrollRect>();
            view.m_canDoubleTapZoom = true;
            blocker = ground.Add<HiddenGameClickBlocker>();
            (blocker.View, blocker.CountPanel) = (view, LevelStage.Hidden(LevelStage.Empty(stage.Background, "misses left")));
        });
        foreach (var misses in new[] { 1, 0, 1 })
        {
            stage.Hand.Click(new System.Numerics.Vector2(0, 3));
            Assert.Equal((misses, misses > 0), (blocker.TouchCount, blocker.CountPanel!.IsShown));
        }
    }

    [Fact]
    public void WhoClicksAtRandomHasToPauseAlsoWhenHeLeaves()
    {
        using var stage = new LevelStage(Build);
        Manager(stage).HiddenGameOpen();
        var blocker = Manager(stage).HiddenGameClickBlock!.Get<HiddenGameClickBlocker>()!;
        Miss(4);
        stage.Hand.Wait(1.6f);
        Miss(4);
        Assert.True(blocker.CanTouch);      // who thinks in between isn't punished
        Miss(1);
        Assert.False(blocker.CanTouch);
        Manager(stage).HiddenGameClose();
        stage.Hand.Wait(5.2f);
        Assert.Equal((true, 0), (blocker.CanTouch, blocker.TouchCount));

        void Miss(int times)
        {
            for (var i = 0; i < times; i++)
                stage.Hand.Click(new System.Numerics.Vector2(0, 3));
        }
    }
}
