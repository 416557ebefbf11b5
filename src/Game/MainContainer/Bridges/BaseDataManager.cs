using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// The player's wallet and settings as a level sees them. There is one in a running game, and it outlives scenes.
/// </summary>
/// <remarks>
/// The actions carry answers back into the level: whoever asks the player raises them, and the level's game manager
/// listens while it lives.
/// </remarks>
[RunOrder(RunOrder.DataHub)]
public abstract class BaseDataManager : Persistent<BaseDataManager>
{
    /// <summary>Key and vector of every save file, 16 bytes each.</summary>
    public static byte[] encryptionKey => Convert.FromHexString(Deployment.Current.SaveKey);
    public static byte[] iv => Convert.FromHexString(Deployment.Current.SaveVector);

    /// <summary>Counters and displays must refresh.</summary>
    public Action? OnUIUpdate;

    public Action? OnLevelReset, OnHome, OpenStorePage, OnSettingsPageClosed, OnStorePageClosed;

    /// <summary>Raised by every way to close the pop-up page, also by an answer: puzzles rest until then.</summary>
    public Action? OnPopUpPageClosed;

    public Action? OnHint, ShowLevelWalkthrough, OnWalkthrough, ShowLevelSkip;
    public Action? OnPuzzleSkipYes, OnPuzzlePaidHintYes, ShowPuzzleVideo, OnPuzzleVideoPayYes, OnPuzzleEasyYes, OnPuzzleMediumYes;
    public Action? OnSolvingSkipYes, OnMiniGamePaidHintYes, OnMiniGameSkipYes, OnMiniGameBuyYes, OnHiddenGameSkipYes, OnHiddenGameHintYes;
    public Action? OnPuzzleOutOfMovesWatchAds, OnMiniGameOutOfMovesWatchAds;

    /// <summary>With the new value of "ask before a hint".</summary>
    public Action<bool>? OnToggleNeedHint;

    /// <summary>With the index of the help that lacked skips.</summary>
    public Action<int>? OnNeedSkipAdWatched;

    public abstract bool DeductGoldCoinCount(DeductGoldCoinCountID goldCoinCountID);
    public abstract bool DeductHintCount(DeductHintCountID hintCountID);
    public abstract bool DeductVideoCount(DeductVideoCountID videoCountID);
    public abstract bool DeductSkipCount(DeductSkipCountID skipCountID);
    public abstract void SaveGameData();
    public abstract void LoadGameData();
    public abstract void SetMusicAudioVolume(float newMusicVolume);
    public abstract float GetMusicVolume();
    public abstract void SetSFXAudioVolume(float newSFXVolume);
    public abstract float GetSFXVolume();
    public abstract void SetIsVoiceOverOn(bool Value);
    public abstract bool GetIsVoiceOverOn();
    public abstract int GetGoldCoinCount();
    public abstract int GetSilverCoinCount();
    public abstract int GetHintCount();
    public abstract int GetVideoCount();
    public abstract int GetSkipCount();
    public abstract void AddGoldCoinCount(int addGoldCoin, int delayTime);
    public abstract void RemoveGoldCoinCount(int removeGoldCoin, int delayTime);
    public abstract void AddSilverCoinCount(int addSilverCoin, int delayTime);
    public abstract void RemoveSilverCoinCount(int removeSilverCoin, int delayTime);
    public abstract void AddSilverKeyCount(int addSilverKey, int delayTime);
    public abstract void RemoveSilverKeyCount(int removeSilverKey, int delayTime);
    public abstract void AddHintCount(int addHint, int delayTime);
    public abstract void RemoveHintCount(int removeHint, int delayTime);
    public abstract void AddVideoCount(int addVideo, int delayTime);
    public abstract void RemoveVideoCount(int removeVideo, int delayTime);
    public abstract void AddSkipCount(int addSkip, int delayTime);
    public abstract void RemoveSkipCount(int removeSkip, int delayTime);
    public abstract void SetNeedHintConfirmation(bool Value);
    public abstract bool GetNeedHintConfirmation();
    public abstract int GetCurrentLevel();
    public abstract void SetCurrentLevel(int currentLevel);
}
