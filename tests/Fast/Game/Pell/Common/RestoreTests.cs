using BrindleCove.Engine;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>A level that opens again is as it was left, and nothing of what led there happens anew.</summary>
public sealed class RestoreTests
{
    [Fact]
    public void ALevelComesBackInSilence()
    {
        var disk = new MemoryDisk();
        using (var level = new LevelStage(Build, disk))
        {
            level.Click("cupboard");
            Assert.Contains(level.Host.Audio.Hear(0.05), sample => sample != 0);
            level.Click("key").Click("close");
            level.Hand.Drag(level.Things.InventoryObject[0].InventorySlot!.Object, level.Sequences.Animations[0].Animator!.Object).Wait(10);
            Assert.Equal(["opened", "found", "all found", "closed", "chest moves", "chest open", "tasks done"], level.Log);
            Assert.Equal(100, level.Hub.ProgressManager!.ProgressBarValue);
        }

        using var next = new LevelStage(Build, disk);
        Assert.True(next.Host.Audio.Hear(0.05).All(sample => sample == 0), "The level can be heard.");
        Assert.False(next.Hub.AlphaTextManager!.IsShowingText);
        Assert.True(next.IsFree);
        next.Hand.Wait(10);
        Assert.Empty(next.Log);
        Assert.True(next.Sequences.Animations[0].IsDone);
        Assert.Equal([true], next.Hub.TaskManager!.IsTaskShown);
        Assert.Equal(100, next.Hub.ProgressManager!.ProgressBarValue);
    }

    private static void Build(LevelStage stage)
    {
        var cupboard = stage.Zoom(0, LevelStage.Button(stage.Background, "cupboard", -300, 300), pieces: 1);
        cupboard.OnZoomShotOpened.Add(() => stage.Log.Add("opened"));
        cupboard.OnZoomShotClosed.Add(() => stage.Log.Add("closed"));
        var key = stage.Thing(0, LevelStage.Button(cupboard.ZoomShotObject!, "key", 200, 0));
        (key.Collectables[0].ZoomShotIndex, key.Collectables[0].LocalizationText) = (0, "A key");
        key.Collectables[0].OnCollected.Add(() => stage.Log.Add("found"));
        key.OnAllCollected.Add(() => stage.Log.Add("all found"));

        var tasks = stage.Managers.Require<TaskManager>();
        tasks.TaskTexts.Add("Open the chest");
        tasks.OnAllTaskShown.Add(() => stage.Log.Add("tasks done"));
        var step = new AnimationType { AnimationTriggerType = AnimationTriggerType.DragDrop, InventoryUniqueID = 0, CanDragDrop = true };
        stage.Sequence(0, LevelStage.Picture(stage.Background, "chest", 300, -300), step);
        step.OnStarted.Add(() => stage.Log.Add("chest moves"));
        step.OnCompleted.Add(() => stage.Log.Add("chest open"));
        step.OnCompleted.Add(() => tasks.ShowTaskCompleted(0, -1));

        stage.Managers.Require<ProgressManager>().totalObjectCount = 2;
        var sounds = stage.Managers.Add<PellAudioManager>();
        sounds.ZoomShotOpenSound = sounds.ZoomShotCloseSound = Tones.Clip("close-up", 2);
        sounds.InventoryObjectClickSound = sounds.InventoryObjectMoveSound = Tones.Clip("thing", 2);

        stage.AddCaption();
    }
}
