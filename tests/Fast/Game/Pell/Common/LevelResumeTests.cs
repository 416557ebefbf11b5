using BrindleCove.Engine;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>A level can be finished from every moment at which it can be left.</summary>
public sealed class LevelResumeTests
{
    private const string Finished = "jewel taken";

    [Fact]
    public void ALevelThatIsKilledAtAnyMomentCanBeFinished()
    {
        var disk = new MemoryDisk();
        var moments = new List<MemoryDisk>();
        var hasChanged = true;
        disk.Before = (_, _) => hasChanged = true;
        string end;
        using (var stage = new LevelStage(BuildLevel, disk))
        {
            stage.Host.Scenes.Lasting.AddRoot("watcher").Add(new EachFrame(() =>
            {
                if (hasChanged)
                    moments.Add(disk.Copy());
                hasChanged = false;
            }));
            PlayToTheEnd(stage);
            end = Describe(stage);
        }
        Assert.True(moments.Count >= 10, $"Only {moments.Count} moments were saved.");

        for (var i = 0; i < moments.Count; i++)
        {
            using (var resumed = new LevelStage(BuildLevel, moments[i]))
            {
                PlayToTheEnd(resumed);
                Assert.True(end == Describe(resumed), $"Left at moment {i} of {moments.Count}, the level ends otherwise:\n{Describe(resumed)}\nnot\n{end}");
            }
            using var reopened = new LevelStage(BuildLevel, moments[i]);
            Assert.True(end == Describe(reopened), $"Reopened after its end, the level is not as it was:\n{Describe(reopened)}\nnot\n{end}");
        }
    }

    /// <summary>A key of two pieces, one in a cupboard, one in a box within it, opens a chest with a jewel.</summary>
    private static void BuildLevel(LevelStage stage)
    {
        var cupboard = stage.Zoom(0, LevelStage.Button(stage.Background, "cupboard", -300, 300));
        var box = stage.Zoom(1, LevelStage.Button(cupboard.ZoomShotObject!, "box", -200, 0), pieces: 1);
        (box.DoNextOnComplete, box.DelayTime) = (DoNextOnComplete.CloseZS, 0.3f);
        var key = stage.Thing(0,
            LevelStage.Button(box.ZoomShotObject!, "bow", 0, 100),
            LevelStage.Button(cupboard.ZoomShotObject!, "bit", 200, 0));
        key.Collectables[0].ZoomShotIndex = 1;
        key.OnAllCollected.Calls(stage.Hub.AddCustomStringToSaveData, "key whole");

        var chest = LevelStage.Picture(stage.Background, "chest", 300, -300, 200, 200);
        var lid = LevelStage.Button(stage.Background, "open chest", 300, -300);
        lid.Object.Hide();
        var inside = stage.Zoom(2, lid, pieces: 1);
        var sequence = stage.Sequence(0, chest,
            new() { AnimationTriggerType = AnimationTriggerType.DragDrop, InventoryUniqueID = 0, CanDragDrop = true },
            new() { AnimationTriggerType = AnimationTriggerType.DragDrop, InventoryUniqueID = 0, CanDragDrop = true, DoNextOnComplete = DoNextOnComplete.CanDoNextAnim },
            new() { AnimationTriggerType = AnimationTriggerType.Automatic, DoNextOnComplete = DoNextOnComplete.OpenZS, NextID = 2 });
        sequence.FollowOrder = true;
        sequence.AnimationTypes[2].InteractionState.objectsToShow.Add(lid.Object);
        sequence.AnimationTypes[2].OnCompleted.Calls(stage.Hub.AddCustomStringToSaveData, "chest open");

        var jewel = stage.Thing(1, LevelStage.Button(inside.ZoomShotObject!, "jewel", 0, 0));
        jewel.Collectables[0].ZoomShotIndex = 2;
        jewel.Collectables[0].OnCollected.Calls(stage.Hub.AddCustomStringToSaveData, Finished);
    }

    /// <summary>Does what there is to do, as a player who sees the scene for the first time would.</summary>
    private static void PlayToTheEnd(LevelStage stage)
    {
        for (var step = 0; step < 30 && !(stage.Has(Finished) && stage.IsFree); step++)
        {
            var open = stage.Zooms.OpenedZoomShot;
            if (stage.Things.InventoryObject.SelectMany(thing => thing.Collectables).FirstOrDefault(IsInView) is { } piece)
                stage.Hand.Click(piece.TriggerButton!.Object);
            else if (open is null && stage.Things.InventoryObject[0].InventorySlot is { CurrentCount: > 0 } slot)
                stage.Hand.Drag(slot.Object, stage.Sequences.Animations[0].Animator!.Object);
            else if (stage.Zooms.ZoomShots.FindLast(zoom => CanTouch(zoom.TriggerButton!)) is { } zoom)
                stage.Hand.Click(zoom.TriggerButton!.Object);
            else
                stage.Hand.Click(stage.Zooms.ZoomShotFramePanel.closeButton!.Object);
            stage.Hand.Wait(0.5f);
            for (var frame = 0; frame < 300 && !stage.IsFree; frame++)
                stage.Hand.Frame();
        }
        Assert.True(stage.Has(Finished) && stage.IsFree, "The level is stuck:\n" + Describe(stage));

        bool IsInView(InventoryObjectCollectable piece) => piece.TriggerButton is { IsOnAndShown: true };
        // An open close-up covers the background.
        bool CanTouch(PushButton button) =>
            button.IsOnAndShown && (stage.Zooms.OpenedZoomShot is not { } open || button.Object.IsInside(open.ZoomShotObject!));
    }

    private static string Describe(LevelStage stage) => string.Join("\n", [
        "markers: " + string.Join(", ", SaveManager.LevelData.customSave.Order()),
        "bar: " + string.Join(", ", stage.Things.InventoryObject.Select(thing =>
            $"{thing.Name} {thing.CurrentCount} of {thing.TotalCount}, {thing.InventorySlot!.CurrentCount} in slot {thing.InventorySlot.CurrentSlotIndex}")),
        "triggers: " + string.Join(", ", stage.Zooms.ZoomShots.Select(zoom => zoom.TriggerButton!.IsOn)),
        "steps: " + string.Join(", ", stage.Sequences.Animations[0].AnimationTypes.Select(step => step.IsDone)),
        $"done: {stage.Sequences.Animations[0].IsDone} after {stage.Sequences.Animations[0].CurrentIndex}",
        $"free: {stage.IsFree}",
    ]);
}
