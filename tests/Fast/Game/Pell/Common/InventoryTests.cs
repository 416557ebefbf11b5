using BrindleCove.Engine;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Things go into the bar, out of it, and come back as they were after a reload.</summary>
public sealed class InventoryTests
{
    /// <summary>Candles (three pieces), a lamp with two uses, a letter with a panel, a hook for all of them, and a bell to strike with the lamp.</summary>
    private static void Build(LevelStage stage)
    {
        stage.Thing(0, [.. Enumerable.Range(0, 3).Select(i => LevelStage.Button(stage.Background, $"candle {i}", 150 * i, 300))]);
        stage.Thing(1, LevelStage.Button(stage.Background, "lamp", 0, 100)).Collectables[0].ObjectLifeTime = 2;
        var letter = stage.Thing(2, LevelStage.Button(stage.Background, "letter", 150, 100));
        (letter.HasInnerPanel, letter.InnerPanelIDToOpen) = (true, 0);
        stage.Panel(0, thing: 2);
        stage.Sequence(0, LevelStage.Picture(stage.Background, "hook", 300, -300, 200, 200),
            [.. Enumerable.Range(0, 6).Select(i => new AnimationType
            {
                AnimationTriggerType = AnimationTriggerType.DragDrop, CanDragDrop = true, InventoryUniqueID = i < 2 ? 0 : i < 4 ? 1 : 2,
            })]);
        stage.Sequence(1, LevelStage.Picture(stage.Background, "bell", 600, -300), new AnimationType { CanDragDrop = true, InventoryUniqueID = 1 });
    }

    /// <summary>What the player does, and how the bar looks then and after a reload: each slot from the top with its pieces.</summary>
    public static TheoryData<string, Action<LevelStage>, string> Ways => new()
    {
        { "the newest thing comes last", stage => stage.Click("lamp").Click("letter").Click("candle 0"), "thing 1 ×1, thing 2 ×1, thing 0 ×1" },
        { "also one that was there before", stage => Use(stage.Click("candle 0").Click("lamp"), 0).Click("candle 1"), "thing 1 ×1, thing 0 ×1" },
        { "pieces share a slot", stage => stage.Click("candle 0").Click("lamp").Click("candle 2"), "thing 0 ×2, thing 1 ×1" },
        { "a piece that is used leaves", stage => Use(stage.Click("candle 0").Click("candle 1"), 0), "thing 0 ×1" },
        { "the last one takes its slot along", stage => Use(stage.Click("candle 0").Click("lamp"), 0), "thing 1 ×1" },
        { "what can be used twice comes back once", stage => Use(stage.Click("lamp"), 1), "thing 1 ×1" },
        { "and then no more", stage => Use(Use(stage.Click("lamp"), 1), 1), "" },
        { "a thing that nobody takes flies back", stage => stage.Click("lamp").Drag("thing 1", "background"), "thing 1 ×1" },
        {
            "a step that waits for no thing doesn't use it up", stage => Use(stage.Click("lamp").Drag("thing 1", "bell").Settle(), 1),
            "thing 1 ×1"
        },
        { "a thing with a panel stays in the bar", stage => stage.Click("letter").Drag("thing 2", "hook"), "thing 2 ×1" },
        { "a script takes the oldest piece that is held", stage => TakeAway(Use(stage.Click("candle 0").Click("candle 1").Click("candle 2"), 0), 0), "thing 0 ×1" },
        { "what is not there can't be taken", stage => TakeAway(TakeAway(stage.Click("candle 0"), 0), 0), "" },
        {
            "a piece may be given and taken at once", stage =>
            {
                stage.Things.MoveInventoryObjectToSlot(0, 0);
                stage.Things.MoveInventoryObjectToSlot(1, 0);
                stage.Things.RemoveInventoryObject(0);
            },
            "thing 1 ×1"
        },
        {
            "a piece may be given again after its use", stage =>
            {
                Use(stage.Click("candle 0"), 0);
                stage.Things.FindInventoryObjectCollectable(0, 0)!.ObjectLifeTime = 1;
                stage.Things.AddInventoryObjectToSlot(0, 0);
            },
            "thing 0 ×1"
        },
    };

    [Theory]
    [MemberData(nameof(Ways))]
    public void TheBarHoldsWhatThePlayerHas(string way, Action<LevelStage> act, string expected)
    {
        var disk = new MemoryDisk();
        using (var stage = new LevelStage(Build, disk))
        {
            act(stage);
            stage.Settle().Hand.Wait(0.3f);
            Assert.True(expected == Contents(stage), $"{way}: {Contents(stage)}");
            Assert.True(stage.IsFree && stage.Bar.CurrentInventoryItem is null, $"{way}: the level stays covered");
        }
        using var reopened = new LevelStage(Build, disk);
        Assert.Equal(expected, Contents(reopened));
    }

    [Fact]
    public void APieceThatIsGivenAgainLeavesTheOthersInTheirCloseUp()
    {
        using var stage = new LevelStage(stage =>
        {
            var cupboard = stage.Zoom(0, LevelStage.Button(stage.Background, "cupboard", -300, 300), pieces: 2).ZoomShotObject!;
            foreach (var piece in stage.Thing(0, LevelStage.Button(cupboard, "key", 200, 0), LevelStage.Button(cupboard, "ring", 0, 0)).Collectables)
                piece.ZoomShotIndex = 0;
        });
        TakeAway(stage.Click("cupboard").Click("key").Click("close"), 0).Things.AddInventoryObjectToSlot(0, 0);
        stage.Settle().Click("cupboard").Click("ring");
        Assert.True(stage.Things.FindInventoryObjectCollectable(0, 1)!.IsCollected);
    }

    [Fact]
    public void PiecesAreShownOneAfterTheOtherUnderOneCover()
    {
        using var stage = new LevelStage(Build);
        var wasCovered = true;
        stage.Managers.Add(new EachFrame(() => wasCovered &= !stage.IsFree || stage.Things.InventoryObject[0].InventorySlot!.CurrentCount == 3));
        for (var i = 0; i < 3; i++)
            stage.Things.CollectInventoryObject(0, i);

        // All three are the player's at once, whatever is still to be seen of it.
        Assert.Equal([0, 1, 2], SaveManager.LevelData.JSONCollectedInventoryID.Of(0).values);
        var start = stage.Host.Clock.Seconds;
        stage.Settle();
        Assert.InRange(stage.Host.Clock.Seconds - start, 4.4, 4.8);     // a second to look and half a second to fly, for each
        Assert.True(wasCovered);
        Assert.Equal("thing 0 ×3", Contents(stage));
    }

    [Fact]
    public void AThingLiesUnderThePointerUntilItIsDroppedOrPutDown()
    {
        using var stage = new LevelStage(Build);
        var slot = stage.Click("lamp").Things.FindInventoryObject(1)!.InventorySlot!;
        stage.Hand.Click(slot.Object).PointAt(stage.Background);
        var item = stage.Bar.CurrentInventoryItem!;
        Assert.True(item.Object.IsShown && item.Object.IsAt(stage.Background.Position));
        stage.Hand.Click(stage.Bar.InventoryUI[3]).Wait(0.3f);
        Assert.Null(stage.Bar.CurrentInventoryItem);

        stage.Hand.Click(slot.Object).Click(stage.Background.Child("hook")!);
        Assert.Equal(1, stage.Settle().Things.FindInventoryObjectCollectable(1, 0)!.ObjectLifeTime);
    }

    [Fact]
    public void AFullBarMovesByItsArrowsAndShowsWhatIsNew()
    {
        using var stage = new LevelStage(stage =>
        {
            for (var thing = 0; thing < 5; thing++)
                stage.Thing(thing, LevelStage.Button(stage.Background, $"piece {thing}", 150 * thing, 0));
            stage.Bar.Object.Box!.Size = new(150, 450);     // three cells
            (stage.Bar.UpButton, stage.Bar.DownButton) = (LevelStage.Button(stage.Background, "up", 0, 300), LevelStage.Button(stage.Background, "down", 0, -300));
        });
        for (var thing = 0; thing < 4; thing++)
            stage.Click($"piece {thing}");
        Assert.Equal("123", Seen());
        stage.Click("up").Hand.Wait(0.4f);
        Assert.Equal("012", Seen());
        Assert.False(stage.Bar.UpButton!.Object.IsShown);
        stage.Click("piece 4");
        Assert.Equal("234", Seen());
        stage.Hand.Wait(1.5f);          // the player gets his place back
        Assert.Equal("012", Seen());
        stage.Click("down").Hand.Wait(1.5f);
        Assert.Equal("234", Seen());

        string Seen() => string.Concat(stage.Things.InventoryObject.Where(thing => thing.InventorySlot is { CurrentSlotIndex: not -1 } slot
                && Math.Abs(slot.Object.Position.Y - stage.Bar.Object.Position.Y) * Screen.UnitsPerWorld < 225)
            .OrderByDescending(thing => thing.InventorySlot!.Object.Position.Y).Select(thing => thing.UniqueID));
    }

    /// <summary>What a touch has laid open was found, and waits for the player's hand.</summary>
    [Theory]
    [InlineData(AnimationTriggerType.DragDrop, false, "thing 2 ×1, thing 3 ×1")]
    [InlineData(AnimationTriggerType.DragDrop, true, "thing 2 ×1, thing 3 ×1")]
    [InlineData(AnimationTriggerType.Clicking, false, "thing 2 ×1")]
    [InlineData(AnimationTriggerType.Clicking, true, "thing 2 ×1, thing 3 ×1")]
    public void WhatWasMadeInThePanelOfAThingIsNotLeftThere(AnimationTriggerType trigger, bool isClosed, string expected)
    {
        using var stage = new LevelStage(stage =>
        {
            Build(stage);
            var stamp = LevelStage.Button(stage.Panels.InnerPanels[0].InnerPanel!, "stamp", 0, 0);
            stage.Thing(3, stamp).Collectables[0].InnerPanelIndex = 0;
            stage.Sequence(0, LevelStage.Picture(stage.Background, "press", 300, 300),
                new AnimationType { AnimationTriggerType = trigger, InteractionState = { objectsToShow = { stamp.Object } } });
        });
        stage.Click("letter").Click("thing 2");
        if (isClosed)
            stage.Click("close panel");
        else
            stage.Hand.Wait(3);
        Assert.Equal(expected, Contents(stage.Settle()));
    }

    /// <summary>The hint for the piece counts as answered by the same click.</summary>
    [Fact]
    public void AQuickHandMayCollectWhileAThingStillFliesBack()
    {
        using var stage = new LevelStage(Build);
        stage.Click("lamp").Drag("thing 1", "background");
        stage.Hand.Click(stage.Things.FindInventoryObjectCollectable(0, 0)!.TriggerButton!.Object);
        Assert.NotNull(stage.Bar.CurrentInventoryItem);
        Assert.Equal("thing 1 ×1, thing 0 ×1", Contents(stage.Settle()));
        Assert.Equal("thing 1 ×1, thing 0 ×1", Contents(Use(stage, 1)));     // what can be used again keeps its place
    }

    [Fact]
    public void WhoClicksFromOneThingToAnotherHoldsTheOther()
    {
        using var stage = new LevelStage(Build);
        stage.Click("lamp").Things.CollectInventoryObject(0, 0);
        stage.Settle();
        var (first, other) = (stage.Things.FindInventoryObject(1)!.InventorySlot!, stage.Things.FindInventoryObject(0)!.InventorySlot!);
        stage.Hand.Click(first.Object).Click(other.Object).PointAt(stage.Background);
        Assert.Equal((0, 1, 1), (stage.Bar.CurrentInventoryItem!.UniqueID, first.CurrentCount, other.CurrentCount));
    }

    private static LevelStage Use(LevelStage stage, int thing) => stage.Drag($"thing {thing}", "hook").Settle();

    private static LevelStage TakeAway(LevelStage stage, int thing)
    {
        stage.Things.RemoveInventoryObject(thing);
        return stage;
    }

    private static string Contents(LevelStage stage) => string.Join(", ", stage.Things.InventoryObject
        .Select(thing => thing.InventorySlot!)
        .Where(slot => slot.CurrentSlotIndex != -1)
        .OrderByDescending(slot => slot.Object.Position.Y)
        .Select(slot => $"{slot.InventoryObject.Name} ×{slot.CurrentCount}"));
}
