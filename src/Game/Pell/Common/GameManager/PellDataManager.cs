using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>A level's view of the player's wallet and settings: a copy of the shell's, kept with the chapter's saves.</summary>
[RunOrder(RunOrder.Framework)]
public sealed class PellDataManager : Component
{
    private BaseDataManager? shell;

    /// <summary>Displays must refresh.</summary>
    public Action? OnUIUpdate;

    [Runtime] public PellGameData PellGameData { get; private set; } = new();
    [Runtime] public EnumLevelCategory SaveFolderName { get; private set; }

    private string File => $"{SaveFolderName}/{SaveFolderName}_GameData.json";

    public void SaveGameData() => PlayerFiles.Current.SaveAtEndOfFrame(File, PellGameData);

    public void SetCurrentLevel(int currentLevel)
    {
        PellGameData.CurrentLevel = currentLevel;
        SaveGameData();
    }

    public void SetMusicAudioVolume(float newMusicVolume)
    {
        PellGameData.MusicVolume = newMusicVolume;
        Host.Audio.SetVolume(AudioMixer.Music, newMusicVolume);
        SaveGameData();
    }

    public void SetSFXAudioVolume(float newSFXVolume)
    {
        PellGameData.SFXVolume = newSFXVolume;
        Host.Audio.SetVolume(AudioMixer.Effects, newSFXVolume);
        SaveGameData();
    }

    public void SetIsVoiceOverOn(bool Value)
    {
        PellGameData.IsVoiceOverOn = Value;
        SaveGameData();
    }

    public void SetNeedHintConfirmation(bool Value)
    {
        PellGameData.NeedHintConfirmation = Value;
        SaveGameData();
    }

    // For levels that run without the shell's pages. The shell's next change replaces the counts by its own.

    public void AddGoldCoinCount(int addGoldCoin, int delayTime) => Add(ref PellGameData.GoldCoinCount, addGoldCoin, delayTime);
    public void AddHintCount(int addHint, int delayTime) => Add(ref PellGameData.HintCount, addHint, delayTime);
    public void AddVideoCount(int addVideo, int delayTime) => Add(ref PellGameData.VideoCount, addVideo, delayTime);
    public void AddSkipCount(int addSkip, int delayTime) => Add(ref PellGameData.SkipCount, addSkip, delayTime);

    protected override void Created()
    {
        SaveFolderName = DataManager.Instance.gameData.CurrentLevelCategory;
        PellGameData = PlayerFiles.Current.Load<PellGameData>(File).Record ?? new();
        PellGameData.numTotalLevels = ChapterTable.Find(SaveFolderName)?.Levels ?? 0;
        shell = BaseDataManager.Instance;
        shell!.OnUIUpdate += UpdateSaveData;
        UpdateSaveData();
    }

    protected override void Destroyed() => shell?.OnUIUpdate -= UpdateSaveData;

    /// <summary>Takes over what the shell has changed.</summary>
    private void UpdateSaveData()
    {
        var data = PellGameData;
        data.GoldCoinCount = shell!.GetGoldCoinCount();
        data.SilverCoinCount = shell.GetSilverCoinCount();
        data.HintCount = shell.GetHintCount();
        data.VideoCount = shell.GetVideoCount();
        data.SkipCount = shell.GetSkipCount();
        data.MusicVolume = shell.GetMusicVolume();
        data.SFXVolume = shell.GetSFXVolume();
        data.IsVoiceOverOn = shell.GetIsVoiceOverOn();
        data.NeedHintConfirmation = shell.GetNeedHintConfirmation();
        SaveGameData();
        UpdateUI();
    }

    private void UpdateUI() => OnUIUpdate?.Invoke();

    private void Add(ref int count, int amount, int delayTime)
    {
        count += amount;
        SaveGameData();
        After(delayTime, UpdateUI);
    }
}
