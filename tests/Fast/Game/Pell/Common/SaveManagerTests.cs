using BrindleCove.Engine;
using Orvel_Kestrin;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>What a level saved comes back, and nothing of another level ever lands in it.</summary>
public sealed class SaveManagerTests
{
    private readonly MemoryDisk disk = new();

    [Fact]
    public void ALevelsRecordSurvivesAKill()
    {
        using (var game = Start())
        {
            Open("Pell1", "Level 1");
            SaveManager.LevelData.customSave.AddOnce("lamp lit");
            SaveManager.LevelData.JSONCompletedAnimationTypesID.AddOnce(4, 2);
            SaveManager.SaveLevelData("Pell1", "Level 1");
            game.Step(0.02);
        }
        using (Start())
        {
            Open("Pell1", "Level 1");
            Assert.Equal(["lamp lit"], SaveManager.LevelData.customSave);
            Assert.True(SaveManager.LevelData.JSONCompletedAnimationTypesID.Holds(4, 2));
        }
    }

    [Fact]
    public void ADamagedFileCostsOnlyItselfAndTakesNothingFromAnotherLevel()
    {
        using (var game = Start())
        {
            Open("Pell1", "Level 2");
            game.Step(0.02);
        }
        disk.Write("Pell1/Pell1_Level 2_Data.json", [1, 2, 3]);
        using (Start())
        {
            Open("Pell1", "Level 1");
            SaveManager.LevelData.customSave.AddOnce("of level 1");
            Open("Pell1", "Level 2");
            Assert.Empty(SaveManager.LevelData.customSave);
        }
    }

    [Fact]
    public void AChallengeLeavesAllFilesAlone()
    {
        using var game = Start();
        Open("Pell1", "Level 1");
        SaveManager.LevelData.customSave.AddOnce("mine");
        SaveManager.SaveLevelData("Pell1", "Level 1");
        game.Step(0.02);

        SaveManager.ResetAllStaticData();
        CurrentActiveChallenge.IsInChallenge = true;
        SaveManager.LevelData.customSave.AddOnce("of the challenge");
        SaveManager.SaveLevelData("Pell1", "Level 1");
        SaveManager.ResetLevelData("Pell1", "Level 1");
        CurrentActiveChallenge.IsInChallenge = false;
        SaveManager.ResetAllStaticData();

        Open("Pell1", "Level 1");
        Assert.Equal(["mine"], SaveManager.LevelData.customSave);
    }

    [Theory]
    [InlineData("../GameData")]
    [InlineData("a/b")]
    public void ANameFromContentCantLeaveTheFolder(string name)
    {
        using var game = Start();
        Assert.Throws<ArgumentException>(() => SaveManager.LoadLevelData("Pell1", name));
    }

    private GameHost Start() => new(new() { IsTest = true, Disk = disk });

    private static void Open(string folder, string level)
    {
        SaveManager.LoadLevelData(folder, level);
        SaveManager.LevelData.currentLevelName = level;
    }
}
