using BrindleCove.Engine;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>The hint button shows what comes next, wherever that is, and whoever follows it finishes the level.</summary>
public sealed class HintTests
{
    private const string Finished = "jewel taken";
    private const int Drawer = 0, Key = 1, Up = 2, Chest = 3, Jewel = 4, Down = 5;

    /// <summary>A key in a drawer of the hall opens a chest in the attic.</summary>
    private static void Build(LevelStage stage)
    {
        var attic = stage.AddBackground("attic");
        var drawer = stage.Zoom(0, LevelStage.Button(stage.Background, "drawer", -300, 300), pieces: 1);
        stage.Thing(0, LevelStage.Button(drawer.ZoomShotObject!, "key", 200, 100)).Collectables[0].ZoomShotIndex = 0;
        stage.Zoom(1, null);
        stage.Zoom(2, LevelStage.Button(stage.Background, "window", 0, 0));
        var up = LevelStage.Button(stage.Background, "up", 500, 300);
        up.Clicked.Calls(stage.Hub.ChangeToBG, 1);
        var down = LevelStage.Button(attic, "down", 500, 300);
        down.Clicked.Calls(stage.Hub.ChangeToBG, 0);

        var jewel = LevelStage.Button(attic, "jewel", 100, -300);
        jewel.Object.Hide();
        stage.Thing(1, jewel).Collectables[0].OnCollected.Calls(stage.Hub.AddCustomStringToSaveData, Finished);
        var opening = new AnimationType
        {
            AnimationTriggerType = AnimationTriggerType.DragDrop, InventoryUniqueID = 0, CanDragDrop = true, HintUniqueID = Chest,
        };
        opening.InteractionState.objectsToShow.Add(jewel.Object);
        stage.Sequence(0, LevelStage.Picture(attic, "chest", 400, -300, 200, 200), opening);

        var hints = stage.Managers.Add<NewBaseHintManager>();
        hints.HintButton = LevelStage.Button(stage.Managers, "hint", 700, 450);
        hints.HintGameObject = LevelStage.Hidden(LevelStage.Empty(stage.Managers, "marker"));
        hints.HandGameObject = LevelStage.Hidden(LevelStage.Empty(stage.Managers, "hand"));
        hints.HintBGStartIndex = [0, 3, 6];
        hints.HintClueObjects =
        [
            new() { UniqueID = Drawer, HintType = HintType.BG, Button = drawer.TriggerButton, NextHintID = Key },
            new() { UniqueID = Key, HintType = HintType.DirectCollect, Button = Piece(0), IsLast = true, IsClose = true, OrderIDs = [Drawer, Key] },
            new() { UniqueID = Up, HintType = HintType.BG, Button = up },
            new()
            {
                UniqueID = Chest, HintType = HintType.Inventory, Button = LevelStage.Empty(attic, "lock", 400, -300).Add<PushButton>(),
                InventoryObjectUniqueID = 0, RedirectHintID = Drawer, IsLast = true, OrderIDs = [Chest],
            },
            new() { UniqueID = Jewel, HintType = HintType.DirectCollect, Button = jewel, IsLast = true, OrderIDs = [Jewel] },
            new() { UniqueID = Down, HintType = HintType.BG, Button = down },
        ];

        PushButton? Piece(int thing) => stage.Things.InventoryObject[thing].Collectables[0].TriggerButton;
    }

    private static HintClueObjects Clue(LevelStage stage, int id) => stage.Hub.BaseHintManager!.GetHintClueObject(id)!;

    /// <summary>What lies under the marker.</summary>
    private static string Marked(LevelStage stage)
    {
        var marker = stage.Hub.BaseHintManager!.HintGameObject!;
        if (!marker.IsShown)
            return "nothing";
        return stage.Hub.BaseHintManager.HintClueObjects.Select(clue => clue.Button!.Object)
            .Append(stage.Zooms.ZoomShotFramePanel.closeButton!.Object)
            .Concat(stage.Things.InventoryObject.Select(thing => thing.InventorySlot!.Object))
            .First(item => item.IsShown && item.IsAt(marker.Position)).Name;
    }

    /// <summary>What the player does before, and what is marked then.</summary>
    public static TheoryData<string, Action<LevelStage>, string> Ways => new()
    {
        { "the first open clue", _ => { }, "drawer" },
        { "in a close-up, what follows there", stage => stage.Click("drawer"), "key" },
        {
            "the same for who comes back from a view inside it", stage =>
            {
                stage.Click("drawer").Zooms.AddNewZoomShot(1);
                stage.Settle().Click("close");
            },
            "key"
        },
        {
            "the same for whom a step has led there, busy with something else", stage =>
            {
                stage.Click("drawer").Click("close").Click("up").Click("down").Zooms.OpenNewZoomShot(0);
                stage.Settle();
            },
            "key"
        },
        { "out of a close-up that no clue speaks of", stage => stage.Click("drawer").Click("close").Click("up").Click("down").Click("window"), "close" },
        { "what opens the close-up that the next thing lies in", stage => Clue(stage, Drawer).IsCompleted = true, "drawer" },
        { "what is empty can be closed", stage => stage.Click("drawer").Click("key"), "close" },
        { "then the way to the next room", stage => stage.Click("drawer").Click("key").Click("close"), "up" },
        { "the thing in the bar that is needed", stage => stage.Click("drawer").Click("key").Click("close").Click("up"), "thing 0" },
        { "who hasn't found it is sent back, also to another room", stage => stage.Click("up"), "drawer" },
        {
            "what comes first by the author's list, out of the close-up", stage =>
            {
                (Clue(stage, Key).UseRedirectHints, Clue(stage, Key).RedirectHints) =
                    (true, [new() { HintID = Jewel }, new() { HintID = Up, IsRedirect = true }]);
                Clue(stage, Jewel).IsCompleted = true;
                stage.Click("drawer");
            },
            "up"
        },
        {
            "what is shown as long as something else is open", stage =>
            {
                (Clue(stage, Drawer).UseCustomRedirectHints, Clue(stage, Drawer).CustomRedirectHints) =
                    (true, [new() { CheckHintID = Chest, RedirectHintID = Down, IsRedirect = true }]);
            },
            "down"
        },
        {
            "past clues that are done, along the chain", stage =>
            {
                stage.Click("drawer");
                (Clue(stage, Key).IsCompleted, Clue(stage, Key).IsClose, Clue(stage, Key).NextHintID) = (true, false, Up);
            },
            "up"
        },
        {
            "nothing where done clues lead in a circle", stage =>
            {
                stage.Click("drawer");
                (Clue(stage, Key).IsCompleted, Clue(stage, Key).IsClose, Clue(stage, Key).NextHintID) = (true, false, Drawer);
                Clue(stage, Drawer).IsCompleted = true;
            },
            "nothing"
        },
        {
            "nothing where a background sends to what is done", stage =>
            {
                (Clue(stage, Drawer).UseCustomRedirectHints, Clue(stage, Drawer).CustomRedirectHints) =
                    (true, [new() { CheckHintID = Chest, RedirectHintID = Down }]);
                Clue(stage, Down).IsCompleted = true;
            },
            "nothing"
        },
        {
            "nothing when all is done from here on", stage =>
            {
                stage.Click("up");
                foreach (var id in new[] { Chest, Jewel, Down })
                    Clue(stage, id).IsCompleted = true;
            },
            "nothing"
        },
    };

    [Theory]
    [MemberData(nameof(Ways))]
    public void TheButtonShowsWhatComesNext(string way, Action<LevelStage> act, string expected)
    {
        using var stage = new LevelStage(Build);
        act(stage);
        stage.Hand.Click(stage.Hub.BaseHintManager!.HintButton!.Object);
        Assert.True(expected == Marked(stage), $"{way}: {Marked(stage)} is marked, not {expected}");
        // A hand that shows the way is done after a while, and the player can go on.
        Assert.True(stage.Settle().IsFree, way);
    }

    [Fact]
    public void WhatLeadsToACloseUpIsNoLongerMarkedWithinIt()
    {
        using var stage = new LevelStage(static stage =>
        {
            Build(stage);
            stage.Managers.Get<NewBaseHintManager>()!.HintClueObjects.RemoveAt(Drawer);     // the key alone is hinted at
        });
        stage.Hand.Click(stage.Hub.BaseHintManager!.HintButton!.Object);
        Assert.Equal("nothing", Marked(stage.Click("drawer")));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoFollowsTheHintsFinishesTheLevel(bool isKilledAfterEachSave)
    {
        var disk = new MemoryDisk();
        var hasSaved = false;
        disk.Before = (_, path) => hasSaved |= path.Contains("Level 1_Data", StringComparison.Ordinal);
        var stage = new LevelStage(Build, disk);
        var steps = 0;
        while (!stage.Has(Finished))
        {
            Assert.True(steps++ < 12, $"Stuck at {Marked(stage)}");
            Follow(stage.Settle());
            if (isKilledAfterEachSave && hasSaved)
            {
                stage.Dispose();
                stage = new(Build, disk);
            }
            hasSaved = false;
        }
        Assert.All([Drawer, Key, Chest, Jewel], id => Assert.True(Clue(stage, id).IsCompleted));
        stage.Dispose();
    }

    private static void Follow(LevelStage stage)
    {
        var hints = stage.Hub.BaseHintManager!;
        stage.Hand.Click(hints.HintButton!.Object);
        var place = hints.HintGameObject!.Position;
        if (hints.HandGameObject!.IsShown)
            stage.Settle().Drag("thing 0", "lock");
        else
            stage.Hand.Click(place);
        stage.Settle();
    }

    /// <summary>Presses of the hint button, and what they show; the level is left after each.</summary>
    [Fact]
    public void AGuideExplainsFirstAndShowsItsPlaceThen()
    {
        var disk = new MemoryDisk();
        var seen = Enumerable.Range(0, 3).Select(_ =>
        {
            using var stage = new LevelStage(BuildGuide, disk);
            var hints = stage.Hub.BaseHintManager!;
            stage.Click("hint").Hand.Wait(0.5f);
            if (!hints.ShowPopUpHintGameObject!.IsShown)
                return Marked(stage);
            hints.DeactivateHintDisplay();
            stage.Hand.Wait(0.6f);
            return hints.ShowPopUpHintGameObject.IsShown ? "can't be closed" : "explained";
        });
        Assert.Equal(["explained", "up", "up"], seen);
    }

    private static void BuildGuide(LevelStage stage)
    {
        Build(stage);
        var hints = stage.Managers.Get<BaseHintManager>()!;
        hints.IsAlternateHint = true;
        hints.ShowPopUpHintGameObject = LevelStage.Hidden(LevelStage.Empty(stage.Managers, "guide"));
        hints.dynamicOrderList = [new() { CheckHintID = Drawer, RedirectID = Drawer }, new() { CheckHintID = Key, RedirectID = Up }];
        hints.GetHintClueObject(Drawer)!.HasNewHint = true;
        hints.GetHintClueObject(Drawer)!.HintOrderConfigShowingID = [7, 1];
    }

    [Fact]
    public void AClueThatWasShownIsRememberedAsSuch()
    {
        var disk = new MemoryDisk();
        using (var stage = new LevelStage(Build, disk))
            stage.Click("hint").Click("up").Click("hint");
        using var reopened = new LevelStage(Build, disk);
        Assert.Equal([Drawer], SaveManager.LevelHintData.JSONShownHint.Single().values);
        Assert.Equal([true, false], new[] { Drawer, Chest }.Select(id => Clue(reopened, id).IsShown));
    }
}
