using BrindleCove.Engine;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Which step plays, and what follows from it.</summary>
public sealed class SequenceTests
{
    private static AnimationType Takes(int thing, bool isOpen = true) =>
        new() { AnimationTriggerType = AnimationTriggerType.DragDrop, InventoryUniqueID = thing, CanDragDrop = isOpen };

    private static AnimationType Waits(bool isArmed = false) => new() { CanPlay = isArmed };

    private static AnimationType Leads(AnimationType step)
    {
        step.DoNextOnComplete = DoNextOnComplete.CanDoNextAnim;
        return step;
    }

    /// <summary>The steps, whether they keep their order, what happens, and what is noted.</summary>
    public static TheoryData<string, AnimationType[], bool, Action<LevelStage>, string[]> Ways => new()
    {
        {
            "in order, only the step whose turn it is counts", [Takes(0), Takes(1)], true, stage => stage.Drag("thing 1", "chest"),
            ["0 refused"]
        },
        {
            "without an order, each step before the right one refuses", [Takes(0), Takes(2, isOpen: false), Takes(1)], false,
            stage => stage.Drag("thing 1", "chest"), ["0 refused", "2 started", "2 completed"]
        },
        {
            "steps that wait play in a chain", [Leads(Waits()), Leads(Waits()), Waits()], false,
            stage => stage.Sequences.PlayAnimation(0, 0, true),
            ["0 started", "1 started", "0 completed", "2 started", "1 completed", "2 completed"]
        },
        {
            "an armed step plays when any close-up opens", [Waits(), Waits()], false, stage =>
            {
                stage.Sequences.PlayAnimation(0, 1, false);
                stage.Zooms.OpenNewZoomShot(0);
            },
            ["1 started", "1 completed"]
        },
        {
            "or when the player looks up from one", [Waits()], false, stage =>
            {
                stage.Zooms.OpenNewZoomShot(0);
                stage.Settle().Sequences.PlayAnimation(0, 0, false);
                stage.Click("close");
            },
            ["0 started", "0 completed"]
        },
        {
            "but not when its thing is hidden itself", [Waits(isArmed: true)], false, stage =>
            {
                stage.Sequences.Animations[0].Animator!.Object.Hide();
                stage.Zooms.OpenNewZoomShot(0);
            },
            []
        },
        {
            "step -1 is the one whose id is the current index", [Waits(), Waits()], false, stage =>
            {
                stage.Sequences.PlayAnimation(0, -1, true);
                stage.Settle().Sequences.PlayAnimation(0, -1, true);
                stage.Settle().Sequences.PlayAnimation(0, -1, true);
            },
            ["0 started", "0 completed", "1 started", "1 completed"]
        },
    };

    [Theory]
    [MemberData(nameof(Ways))]
    public void TheRightStepPlays(string way, AnimationType[] steps, bool followsOrder, Action<LevelStage> act, string[] expected)
    {
        using var stage = new LevelStage(stage =>
        {
            stage.Zoom(0, null);
            foreach (var thing in Enumerable.Range(0, 2))
                stage.Thing(thing, LevelStage.Button(stage.Background, $"piece {thing}", 150 * thing, 300)).Collectables[0].IsCollected = true;
            stage.Sequence(0, LevelStage.Picture(stage.Background, "chest", 300, -300), steps).FollowOrder = followsOrder;
            foreach (var step in steps)
            {
                step.OnStarted.Add(() => stage.Log.Add($"{step.UniqueID} started"));
                step.OnCompleted.Add(() => stage.Log.Add($"{step.UniqueID} completed"));
                step.OnDroppedWrong.Add(() => stage.Log.Add($"{step.UniqueID} refused"));
            }
        });
        act(stage);
        stage.Settle().Hand.Wait(0.5f);
        Assert.True(expected.SequenceEqual(stage.Log), $"{way}: {string.Join(", ", stage.Log)}");
        Assert.True(stage.IsFree, $"{way}: the level stays covered");
    }

    /// <summary>The key that was left out would be refused for ever. Two hasps beside each other have no order.</summary>
    [Fact]
    public void InAnOrderATouchWaitsForWhatIsWanted()
    {
        using var stage = new LevelStage(static stage =>
        {
            stage.Thing(0, LevelStage.Button(stage.Background, "piece", 0, -300)).Collectables[0].IsCollected = true;
            var steps = new[] { "left hasp", "right hasp", "key", "lid" }.Select((name, i) =>
            {
                var step = name == "key" ? Takes(0)
                    : new AnimationType { AnimationTriggerType = AnimationTriggerType.Clicking, CanClick = true };
                if (name != "key")
                    step.TriggerButton = LevelStage.Button(stage.Background, name, 150 * i, 300);
                step.OnStarted.Add(() => stage.Log.Add(name));
                return step;
            });
            stage.Sequence(0, LevelStage.Picture(stage.Background, "chest", 300, -300), [.. steps]).FollowOrder = true;
        });
        stage.Settle().Click("lid").Settle().Click("right hasp").Settle().Click("lid").Settle().Click("left hasp");
        stage.Settle().Drag("thing 0", "chest").Settle().Click("lid");
        Assert.Equal(["right hasp", "left hasp", "key", "lid"], stage.Settle().Log);
    }

    /// <summary>It would count as the next step, and what that waits for would be refused for ever.</summary>
    [Fact]
    public void ASecondTouchOfWhatIsOnItsWayIsNoStep()
    {
        using var stage = new LevelStage(static stage =>
        {
            stage.Thing(0, LevelStage.Button(stage.Background, "piece", 0, -300)).Collectables[0].IsCollected = true;
            var poster = LevelStage.Button(stage.Background, "poster", 0, 300);
            stage.Sequence(0, LevelStage.Picture(stage.Background, "wall", 300, -300),
                new() { AnimationTriggerType = AnimationTriggerType.Clicking, TriggerButton = poster, CanClick = true }, Takes(0)).FollowOrder = true;
        });
        var steps = stage.Sequences.Animations[0].AnimationTypes;
        steps[0].TriggerButton!.Press();
        steps[0].TriggerButton!.Press();
        stage.Settle().Drag("thing 0", "wall").Settle();
        Assert.True(steps[1].IsDone);
    }

    [Fact]
    public void WhatWaitsInAnotherRoomIsNotMissed()
    {
        using var stage = new LevelStage(static stage =>
        {
            stage.Zoom(0, null);
            var strikes = Waits(isArmed: true);
            strikes.OnStarted.Add(() => stage.Log.Add("strikes"));
            stage.Sequence(0, LevelStage.Picture(stage.AddBackground("attic"), "clock", 0, 0), strikes);
        });
        stage.Zooms.OpenNewZoomShot(0);
        Assert.Empty(stage.Settle().Log);
        stage.Hub.ChangeToBG(1, useEffect: false);
        stage.Hub.ZoomShotFullyOpened();
        Assert.Equal(["strikes"], stage.Settle().Log);
    }

    [Fact]
    public void AThingStaysAsItsStepsHaveLeftIt()
    {
        var disk = new MemoryDisk();
        using (var stage = new LevelStage(BuildLid, disk))
        {
            var lid = stage.Settle().Click("lid").Sequences.Animations[0].Animator!.Object;
            Assert.True(lid.Child("hinge")!.IsShown);
            Assert.Equal(320, lid.Box!.Offset.X);
            lid.Hide();
            Assert.Equal(300, lid.Box!.Offset.X);
            lid.Show();
            Assert.Equal(320, lid.Box!.Offset.X);
        }
        using var reopened = new LevelStage(BuildLid, disk);
        Assert.Equal(320, reopened.Sequences.Animations[0].Animator!.Object.Box!.Offset.X);
        Assert.Empty(reopened.Log);
    }

    [Fact]
    public void WhoLeavesDuringAStepMissesNothingAndSeesNothingTwice()
    {
        var disk = new MemoryDisk();
        using (var stage = new LevelStage(BuildChain, disk))
        {
            stage.Sequences.PlayAnimation(0, 0, true);
            stage.Hand.Wait(0.1f);
        }
        using var reopened = new LevelStage(BuildChain, disk);
        reopened.Hand.Wait(2);
        Assert.Equal(["1 started", "0 completed", "1 completed"], reopened.Log);
    }

    [Fact]
    public void ASetPieceIsSeenFromItsBeginningByWhoLeftInTheMiddle()
    {
        var disk = new MemoryDisk();
        using (var stage = new LevelStage(BuildFlight, disk))
        {
            stage.Sequences.PlayAnimation(0, 0, true);
            stage.Hand.Wait(0.4f);
        }
        using var reopened = new LevelStage(BuildFlight, disk);
        reopened.Hand.Wait(0.3f);
        Assert.Empty(reopened.Log);
        Assert.False(reopened.IsFree);
        reopened.Hand.Wait(2);
        Assert.Equal(["0 completed"], reopened.Log);
        Assert.True(reopened.IsFree);
    }

    private static void BuildFlight(LevelStage stage)
    {
        BuildChain(stage);
        stage.Sequences.Animations[0].AnimationTypes[0].IsSetPiece = true;
        stage.Sequences.Animations[0].AnimationTypes[0].DoNextOnComplete = DoNextOnComplete.Nothing;
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-60)]
    public void ALeverIsClickedOrPulled(float way)
    {
        using var stage = new LevelStage(stage =>
        {
            var lever = LevelStage.Picture(stage.Background, "lever", 300, -300);
            var pull = new AnimationType { AnimationTriggerType = AnimationTriggerType.Clicking, TriggerButton = lever.Add<PushButton>(), CanClick = true };
            pull.OnStarted.Add(() => stage.Log.Add("pulled"));
            stage.Sequence(0, lever, pull);
        });
        stage.Hand.PointAt(stage.Sequences.Animations[0].AnimationTypes[0].TriggerButton!.Object).Press().MoveBy(0, way).Release().Wait(1);
        Assert.Equal(["pulled"], stage.Log);
    }

    /// <summary>A latch that is turned, and a door behind it that opens by itself as soon as it can.</summary>
    private static void BuildChain(LevelStage stage)
    {
        AnimationType[] steps = [Leads(Waits()), Waits(), Waits()];
        stage.Sequence(0, LevelStage.Picture(stage.Background, "door", 300, -300), steps).AnimationsControllerScript!.IsBG = true;
        foreach (var step in steps)
        {
            step.OnStarted.Add(() => stage.Log.Add($"{step.UniqueID} started"));
            step.OnCompleted.Add(() => stage.Log.Add($"{step.UniqueID} completed"));
        }
    }

    /// <summary>A lid that is opened by a click, and before that springs up by itself as soon as its background is seen.</summary>
    private static void BuildLid(LevelStage stage)
    {
        var lid = LevelStage.Picture(stage.Background, "lid", 300, -300);
        var button = lid.Add<PushButton>();
        stage.Sequence(0, lid, Leads(Waits(isArmed: true)), new()
            {
                AnimationTriggerType = AnimationTriggerType.Clicking, TriggerButton = button, Entering = [LevelStage.Hidden(LevelStage.Empty(lid, "hinge"))],
            })
            .AnimationsControllerScript!.IsBG = true;
    }
}
