/*
 * Keeps one saved record per chapter, filled from the shell's wallet and settings. A setter writes
 * to the shell first, then UpdateSaveData reads all the copied values back, saves them and raises
 * OnUIUpdate. The shell's own OnUIUpdate takes the same path, so both sources of change end in one
 * refresh.
 */
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>
/// A level's view of the player's wallet and settings. The shell owns them; this copy is kept with the chapter's saves, together
/// with the chapter's current level.
/// </summary>
[RunOrder(RunOrder.Framework)]
public sealed class PellDataManager : Component
{
    private BaseDataManager? shell;

    /// <summary>Displays must refresh.</summary>
    public Action? OnUIUpdate;

    [Runtime] public PellGameData PellGameData { get; private set; } = new();
    [Runtime] public EnumLevelCategory SaveFolderName { get; private set; }

    /// <summary>
    /// Depends on SaveFolderName, so Created has to set that before it loads.
    /// </summary>
    private string File => $"{SaveFolderName}/{SaveFolderName}_GameData.json";

    public void SaveGameData() => PlayerFiles.Current.SaveAtEndOfFrame(File, PellGameData);

    /// <summary>
    /// Belongs to the chapter alone: the shell isn't told and OnUIUpdate isn't raised.
    /// </summary>
    public void SetCurrentLevel(int currentLevel)
    {
        PellGameData.CurrentLevel = currentLevel;
        SaveGameData();
    }

    /// <summary>
    /// The setters need the shell, which is null until Created has run.
    /// </summary>
    public void SetMusicAudioVolume(float newMusicVolume) => Change(shell!.SetMusicAudioVolume, newMusicVolume);
    public void SetSFXAudioVolume(float newSFXVolume) => Change(shell!.SetSFXAudioVolume, newSFXVolume);
    public void SetIsVoiceOverOn(bool Value) => Change(shell!.SetIsVoiceOverOn, Value);
    public void SetNeedHintConfirmation(bool Value) => Change(shell!.SetNeedHintConfirmation, Value);

    protected override void Created()
    {
        SaveFolderName = DataManager.Instance.gameData.CurrentLevelCategory;
        PellGameData = PlayerFiles.Current.Load<PellGameData>(File).Record ?? new();
        // Set after loading, since the loaded record would replace it; a chapter that the table
        // lacks gets 0.
        PellGameData.numTotalLevels = ChapterTable.Find(SaveFolderName)?.Levels ?? 0;
        shell = DataManager.Instance;
        shell.OnUIUpdate += UpdateSaveData;
        UpdateSaveData();
    }

    protected override void Destroyed() => shell!.OnUIUpdate -= UpdateSaveData;

    /// <summary>
    /// Reads back from the shell instead of storing the value, so the copy holds what the shell
    /// reports.
    /// </summary>
    private void Change<T>(Action<T> setting, T value)
    {
        setting(value);
        UpdateSaveData();
    }

    /// <summary>Takes over what the shell has.</summary>
    private void UpdateSaveData()
    {
        // CurrentLevel, SilverKeyCount and the arrays aren't touched here and keep what the file
        // had.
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
        OnUIUpdate?.Invoke();
    }
}
