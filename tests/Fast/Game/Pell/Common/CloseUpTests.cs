using BrindleCove.Engine;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Zoom shots and inner panels: one view at a time, and the player is never locked out.</summary>
public sealed class CloseUpTests
{
    /// <summary>Zoom 0 holds the triggers of zoom 1 and of panel 5; zoom 2 stands beside it and can't be opened; panel 6 belongs to a thing.</summary>
    private static void Build(LevelStage stage)
    {
        var outer = stage.Zoom(0, LevelStage.Button(stage.Background, "outer", -300, 300));
        stage.Zoom(1, LevelStage.Button(outer.ZoomShotObject!, "inner", -200, 0));
        stage.Zoom(2, LevelStage.Button(stage.Background, "locked", 300, 300)).CanClick = false;
        stage.Panel(5, trigger: LevelStage.Button(outer.ZoomShotObject!, "to panel", 200, 0));
        stage.Panel(6, thing: 0);
        var box = stage.Thing(0, LevelStage.Button(stage.Background, "thing", 0, -300));
        (box.HasInnerPanel, box.InnerPanelIDToOpen) = (true, 6);
        foreach (var zoom in stage.Zooms.ZoomShots)
            stage.Logs($"zoom {zoom.UniqueID}", zoom.OnZoomShotOpened, zoom.OnZoomShotClosed);
        foreach (var panel in stage.Panels.InnerPanels)
            stage.Logs($"panel {panel.UniqueID}", panel.OnInnerPanelOpened, panel.OnInnerPanelClosed);
        stage.Hub.OnZoomShotFullyOpened += () => stage.Log.Add("hub told");
        var music = stage.Managers.Add<AudioManager>();
        music.IsMusic = true;
        stage.Hub.BGAudioManagers.Add(music);
    }

    public static TheoryData<string, Action<LevelStage>, string[]> Ways => new()
    {
        {
            "a view inside a view: closing returns to the outer one", stage =>
            {
                stage.Click("outer").Click("inner").Click("close").Hand.Wait(0.5f);
                stage.Click("close");
            },
            ["hub told", "zoom 0 opened", "hub told", "zoom 1 opened", "zoom 1 closed", "zoom 0 opened", "hub told", "zoom 0 closed"]
        },
        {
            "closing all doesn't return", stage =>
            {
                stage.Click("outer").Click("inner").Zooms.CloseAllZoomShots();
            },
            ["hub told", "zoom 0 opened", "hub told", "zoom 1 opened", "zoom 1 closed"]
        },
        {
            "nor does leaving a board that was opened there", stage => stage.Click("outer").Click("inner").Hub.BackToRoom(),
            ["hub told", "zoom 0 opened", "hub told", "zoom 1 opened", "zoom 1 closed"]
        },
        {
            "a script that opens another view puts the open one away without a word", stage =>
            {
                stage.Click("outer").Zooms.OpenNewZoomShot(1);
                stage.Settle().Click("close");
            },
            ["hub told", "zoom 0 opened", "hub told", "zoom 1 opened", "zoom 1 closed"]
        },
        {
            "a view that is closed while it grows never counts as opened", stage =>
            {
                stage.Zooms.OpenNewZoomShot(0);
                stage.Hand.Wait(0.2f);
                stage.Hub.ChangeToBG(0);
            },
            ["zoom 0 closed"]
        },
        {
            "the next view may be opened while the last one shrinks", stage =>
            {
                stage.Click("outer").Zooms.CloseCurrentZoomShot();
                stage.Hand.Wait(0.2f);
                stage.Zooms.OpenNewZoomShot(1);
            },
            ["hub told", "zoom 0 opened", "zoom 0 closed", "hub told", "zoom 1 opened"]
        },
        { "what can't be opened leaves the player free", stage => stage.Zooms.OpenNewZoomShot(2, 0.5f), [] },
        { "so does closing what isn't open", stage => stage.Zooms.CloseCurrentZoomShot(0.5f), [] },
        {
            "who shuts a panel is back in the zoom shot that it was opened from", stage => stage.Click("outer").Click("to panel").Click("close panel"),
            ["hub told", "zoom 0 opened", "zoom 0 closed", "panel 5 opened", "hub told", "panel 5 closed", "zoom 0 opened", "hub told"]
        },
        {
            "a zoom shot ends an open panel", stage =>
            {
                stage.Panels.OpenNewInnerPanel(5);
                stage.Settle().Zooms.OpenNewZoomShot(0, true);
            },
            ["panel 5 opened", "hub told", "panel 5 closed", "hub told", "zoom 0 opened"]
        },
        {
            "a click on a thing in the bar opens its panel, a second one does nothing", stage =>
            {
                stage.Click("thing").Click("thing 0");
                stage.Panels.OpenNewInnerPanel(6);
            },
            ["panel 6 opened", "hub told"]
        },
    };

    [Theory]
    [MemberData(nameof(Ways))]
    public void ViewsComeAndGo(string way, Action<LevelStage> act, string[] expected)
    {
        using var stage = new LevelStage(Build);
        act(stage);
        stage.Settle();
        Assert.True(expected.SequenceEqual(stage.Log), $"{way}: {string.Join(", ", stage.Log)}");
        Assert.True(stage.IsFree, $"{way}: the level stays covered");
        Assert.Equal(stage.Zooms.OpenedZoomShot is not null, stage.Hub.IsInZoomShot);
        Assert.Equal(stage.Panels.OpenedInnerPanel is not null, stage.Hub.IsInInnerPanel);
        Assert.Equal(stage.Hub.IsInZoomShot || stage.Hub.IsInInnerPanel ? 0.5f : 1, stage.Managers.Get<AudioSource>()!.Volume);
    }

    [Fact]
    public void OneClickTooManyOnTheClosingButtonOpensNothing()
    {
        using var stage = new LevelStage(stage =>
        {
            Build(stage);
            stage.Zoom(3, LevelStage.Button(stage.Background, "below the button", 460, 300));
            stage.Hub.SpentPlace = LevelStage.Hidden(LevelStage.Picture(stage.Background.Parent!, "spent", 0, 0));
        });
        stage.Click("outer").Click("close").Click("below the button");
        Assert.False(stage.Hub.IsInZoomShot);
        stage.Hand.Wait(1);
        Assert.Equal(3, stage.Click("below the button").Zooms.OpenedZoomShot?.UniqueID);
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]       // something else is left to do there
    public void WhoTurnsAwayFromADoorThatStandsAjarOpensIt(bool isLocked, bool isOpen)
    {
        using var stage = new LevelStage(stage =>
        {
            var view = stage.Zoom(0, LevelStage.Button(stage.Background, "gate", -300, 300)).ZoomShotObject!;
            var way = LevelStage.Hidden(LevelStage.Picture(stage.Background, "way", 300, 300));
            way.Add<Passage>();
            var push = new AnimationType { AnimationTriggerType = AnimationTriggerType.Clicking, CanClick = true, TriggerButton = LevelStage.Button(view, "leaf", 0, 0), DoNextOnComplete = DoNextOnComplete.CloseZS };
            push.InteractionState.objectsToShow.Add(way);
            stage.Sequence(0, LevelStage.Picture(view, "hinge", 0, 200), push);
            if (isLocked)
                stage.Sequence(1, LevelStage.Picture(view, "bolt", 0, -200), new AnimationType { AnimationTriggerType = AnimationTriggerType.DragDrop });
        });
        stage.Click("gate").Click("close");
        Assert.Equal((false, isOpen), (stage.Hub.IsInZoomShot, stage.Background.Subtree().First(static item => item.Name == "way").IsShown));
    }

    [Fact]
    public void OfMakingTappableAndNotTheLastCallHoldsAlsoAfterAReload()
    {
        var disk = new MemoryDisk();
        using (var stage = new LevelStage(Build, disk))
        {
            stage.Zooms.AddClickToZoomShot(2);
            stage.Zooms.RemoveClickToZoomShot(2);
            stage.Zooms.AddClickToZoomShot(2);
            stage.Zooms.RemoveClickToZoomShot(0);
            stage.Hand.Frame();
        }
        using var reopened = new LevelStage(Build, disk);
        Assert.True(reopened.Zooms.FindZoomShot(2)!.CanClick);
        Assert.False(reopened.Zooms.FindZoomShot(0)!.CanClick);
    }

    [Fact]
    public void AClueTurnsOnOtherZoomShotsOnceAndForGood()
    {
        var disk = new MemoryDisk();
        using (var stage = new LevelStage(BuildClues, disk))
        {
            stage.Zooms.OpenNewZoomShot(0, false);      // too quick to see anything
            Assert.False(stage.Settle().Zooms.FindZoomShot(2)!.CanClick);
            stage.Zooms.OpenNewZoomShot(0);
            Assert.True(stage.Settle().Zooms.FindZoomShot(2)!.CanClick);
            stage.Click("thing").Click("thing 0");
            Assert.True(stage.Zooms.FindZoomShot(3)!.CanClick);
            Assert.False(stage.Zooms.FindZoomShot(0)!.IsHaveClue);

            // A script's word counts more than the clue.
            stage.Zooms.RemoveClickToZoomShot(3);
            stage.Hand.Frame();
        }
        using var reopened = new LevelStage(BuildClues, disk);
        Assert.Equal([true, true, true, false], reopened.Zooms.ZoomShots.Select(zoom => zoom.CanClick));
        Assert.Equal([2], SaveManager.LevelData.JSONZoomClickEnable.Of(0).values);
        Assert.True(reopened.Zooms.FindZoomShot(0)!.ClueViewedZS.objectsToShow[0].SelfShown);
    }

    private static void BuildClues(LevelStage stage)
    {
        Build(stage);
        stage.Zoom(3, null).CanClick = false;
        var seen = stage.Zooms.FindZoomShot(0)!;
        (seen.IsHaveClue, seen.TurnOnNewZooms) = (true, [1, 2, 99]);
        seen.ClueViewedZS.objectsToShow.Add(LevelStage.Hidden(LevelStage.Empty(stage.Background, "tick")));
        var panel = stage.Panels.FindInnerPanel(6)!;
        (panel.IsHaveClue, panel.TurnOnNewZooms) = (true, [3]);
    }

    [Fact]
    public void TheLastPieceFinishesAView()
    {
        using var stage = new LevelStage(stage =>
        {
            Build(stage);
            var zoom = stage.Zooms.FindZoomShot(0)!;
            (zoom.NumberOfCollectableObjects, zoom.DoNextOnComplete, zoom.NextID, zoom.DelayTime) = (2, DoNextOnComplete.OpenZS, 1, 0.5f);
        });
        var trigger = stage.Zooms.FindZoomShot(0)!.TriggerButton!;
        stage.Zooms.OnZoomShotProcessed(0, true);
        Assert.True(trigger.IsOn && stage.IsFree);
        stage.Zooms.OnZoomShotProcessed(0, true);
        Assert.False(trigger.IsOn || stage.IsFree);
        Assert.Equal(1, stage.Settle().Zooms.OpenedZoomShot!.UniqueID);
    }
}
