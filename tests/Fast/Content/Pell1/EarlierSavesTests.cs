using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Playthrough;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Games that an earlier version has saved go on.</summary>
public sealed class EarlierSavesTests
{
    /// <summary>The menu on the trolley had the number of the crumpled letters: who joined it first could never smooth the last one.</summary>
    [Fact]
    public void WhoJoinedTheMenuOfLevel24CanSmoothAllLetters()
    {
        const int letters = 41, menu = 43;
        using var run = Open("Pell1/Level24");
        SaveManager.LevelData.JSONCompletedAnimationTypesID.AddOnce(letters, 0);
        SaveManager.LevelData.completedAnimationsID.Add(letters);
        Return(run, "Menu Is Joined");

        Assert.False(run.Hub.AnimationManager!.FindAnimations(letters)!.IsDone);
        Assert.True(run.Hub.AnimationManager.FindAnimations(menu)!.IsDone);
    }

    private static LevelRun Open(string level) => new(level, PlannedScenes.Open(level) with { Disk = new MemoryDisk() });

    /// <summary>Opens the level again as it was left with these markers.</summary>
    private static void Return(LevelRun run, params string[] markers)
    {
        SaveManager.LevelData.customSave.AddRange(markers);
        run.Hub.Save();
        run.Hand.Wait(1);
        run.Reopen();
        run.Hand.Wait(3);
    }
}
