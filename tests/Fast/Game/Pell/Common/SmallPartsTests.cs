using BrindleCove.Engine;
using Orvel_Kestrin;
using Pell_Common;
using UTF;
using Xunit;

namespace BrindleCove.Tests;

public sealed class SmallPartsTests
{
    /// <summary>One button is clicked before the question can be read, and both in the half second before it goes.</summary>
    [Fact]
    public void AChoiceHolds()
    {
        using var level = new LevelStage(stage =>
        {
            var choice = stage.Managers.Add<DynamicGameplayManager>();
            choice.DynamicGameplayPopUp = LevelStage.Hidden(LevelStage.Picture(stage.Background, "choice", 0, 0, 900, 500));
            choice.OptionAButton = LevelStage.Button(choice.DynamicGameplayPopUp, "A", -200, 0);
            choice.OptionBButton = LevelStage.Button(choice.DynamicGameplayPopUp, "B", 200, 0);
            choice.OnOptionA.Add(() => stage.Log.Add("A"));
            choice.OnOptionB.Add(() => stage.Log.Add("B"));
        });
        level.Managers.Require<DynamicGameplayManager>().ShowDynamicGameplayPopUp();
        level.Hand.Click(level.Background.Child("choice/A")!).Wait(0.3f);
        level.Hand.Click(level.Background.Child("choice/B")!).Click(level.Background.Child("choice/A")!);
        Assert.Equal(["B"], level.Log);
        Assert.True(level.Background.Child("choice")!.IsShown);
        level.Hand.Wait(0.6f);
        Assert.False(level.Background.Child("choice")!.IsShown);
    }

    [Fact]
    public void WhatALevelHonoursCountsOnTheCardOfItsChapter()
    {
        using var level = new LevelStage(_ => { });
        level.Hub.UnlockAchievementById(23);
        Assert.Equal(1, UtilityClass.CompletedAchievement(EnumLevelCategory.Pell1));
    }

    [Fact]
    public void WipedScribblesStayAwayAndCount()
    {
        var disk = new MemoryDisk();
        using (var level = new LevelStage(Build, disk))
            level.Click("scribble 2").Click("scribble 0").Hand.Wait(5);
        using var next = new LevelStage(Build, disk);
        Assert.Equal([false, true, false], Enumerable.Range(0, 3).Select(i => next.Background.Child($"scribble {i}")!.IsShown));
        next.Click("scribble 1");
        Assert.Equal("3", next.Managers.Require<GraffitiManager>().CollectText!.Text);

        static void Build(LevelStage stage)
        {
            var scribbles = stage.Managers.Add<GraffitiManager>();
            for (var i = 0; i < 3; i++)
            {
                scribbles.Graffiti.Add(LevelStage.Button(stage.Background, $"scribble {i}", 150 * i, 0));
                scribbles.Graffiti[i].Clicked.Calls(scribbles.OnClickGraffiti, i);
            }
            scribbles.GraffitiCollectCanvas = LevelStage.Hidden(LevelStage.Empty(stage.Background, "count"));
            scribbles.GraffitiPanel = LevelStage.Empty(scribbles.GraffitiCollectCanvas, "panel", -550);
            scribbles.CollectText = scribbles.GraffitiPanel.Add<Label>();
            LevelStage.Hidden(scribbles.GraffitiPanel);
        }
    }

    /// <summary>The first level with glitter shows it; from then on the player's setting holds.</summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void GlitterIsShownToThoseWhoWantIt(bool wasShownBefore, bool isShown)
    {
        SceneObject star = null!;
        using var level = new LevelStage(stage =>
        {
            var game = DataManager.Instance.gameData;
            (game.glitterConfirmation, game.IsglitterFreeOpenedOnFirstFile) = (false, wasShownBefore);
            star = LevelStage.Empty(stage.Background, "star");
            stage.Managers.Add<Partical>().starEffects.Add(star);
        });
        Assert.Equal(isShown, star.IsShown);
        DataManager.Instance.ChangeGlitter(!isShown);
        Assert.Equal(!isShown, star.IsShown);
    }

    /// <summary>Touched twice, it still says each line once; then one thing is there in place of the other.</summary>
    [Fact]
    public void SomebodySaysSomeLinesAndIsGone()
    {
        using var level = new LevelStage(stage =>
        {
            var gull = stage.Managers.Add<SceneOnOff>();
            gull.dialoguePanel = LevelStage.Hidden(LevelStage.Empty(stage.Background, "words"));
            gull.Dialog = gull.dialoguePanel.Add<LocalizeText>();
            (gull.sceneOff, gull.sceneOn) = (LevelStage.Empty(stage.Background, "gull"), LevelStage.Hidden(LevelStage.Empty(stage.Background, "feather")));
            (gull.texts, gull.characterText) = (["Mine.", "Mine, too."], ["Gull", "Gull"]);
        });
        var (gull, heard) = (level.Managers.Require<SceneOnOff>(), new List<string>());
        for (var i = 0; i < 5; i++)
        {
            gull.OnDialog();
            heard.Add(gull.dialoguePanel!.IsShown ? gull.Dialog!.LocalizationKey : "");
            level.Hand.Wait(0.52f);
        }
        Assert.Equal(["Mine.", "Mine.", "Mine, too.", "Mine, too.", ""], heard);
        gull.sceneOnOff();
        Assert.Equal((false, true), (gull.sceneOff!.IsShown, gull.sceneOn!.IsShown));
    }

    [Fact]
    public void OneSenderOutlivesItsScene()
    {
        using var level = new LevelStage(stage =>
        {
            for (var i = 0; i < 2; i++)
                LevelStage.Empty(stage.Background, $"sender {i}").Add<NotificationSender>();
        });
        level.Hand.Wait(0.1f);
        Assert.Equal(level.Hub.Host.Scenes.Lasting, NotificationSender.Instance!.Object.Scene);
        Assert.Null(level.Background.Child("sender 1"));
    }

    [Fact]
    public void MusicComesBackAsLoudAsItWas()
    {
        AudioManager music = null!;
        using var level = new LevelStage(stage =>
        {
            music = stage.Managers.Add<AudioManager>();
            (music.IsMusic, music.audioSource) = (true, stage.Managers.Add<AudioSource>());
            music.audioSource.Volume = 0.6f;
            stage.Hub.BGAudioManagers.Add(music);
            stage.Hub.ChangeBGAudioVolume(true);        // before anything has started
        });
        Assert.Equal(0.3f, music.audioSource!.Volume);
        level.Hub.ChangeBGAudioVolume(true);
        level.Hub.ChangeBGAudioVolume(false);
        Assert.Equal(0.6f, music.audioSource.Volume);
    }
}
