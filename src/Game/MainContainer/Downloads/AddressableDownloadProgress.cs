using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Shows whether a chapter or a level lies on this device, is coming or could come, and lets the player change that. Parts that a
/// page leaves out are left alone; <see cref="DownloadParts"/> makes whole ones.
/// </summary>
public sealed class AddressableDownloadProgress : Component
{
    /// <summary>For a chapter; else for a level.</summary>
    public bool IsDownloadChapter = true;

    /// <summary>Holds all of it. Nothing shows for what doesn't exist yet, or comes with the game.</summary>
    public SceneObject? AllParent;

    public PushButton? DownloadButton, RemoveButton, CancelButton;

    /// <summary>Shown while it is coming.</summary>
    public ProgressBar? DownloadProgress;

    /// <summary>Shown while it is here.</summary>
    public SceneObject? DownloadedMark;

    public Label? BundleSizeText;

    /// <summary>The chapter, counted from 1.</summary>
    [Runtime] public int CurrentCategory { get; private set; }

    /// <summary>The level's global number.</summary>
    [Runtime] public int CurrentLevelNumber { get; private set; }

    private static AddressableDownloadManager Manager => AddressableDownloadManager.Instance!;
    private static GameData Records => DataManager.Instance.gameData;

    private int Number => IsDownloadChapter ? CurrentCategory : CurrentLevelNumber;

    private bool Exists => IsDownloadChapter
        ? AddressableDownloadManager.CanDownload(CurrentCategory)
        : !UtilityClass.CheckIsCurrentIsOfflineSendedData(CurrentLevelNumber) && DataManager.Exists(CurrentLevelNumber);

    /// <summary>Binds it to a chapter, given by its value in <see cref="EnumLevelCategory"/>.</summary>
    public void SetCurrentLevelCategory(int category)
    {
        CurrentCategory = category + 1;
        SetButtonStatus();
    }

    /// <summary>Binds it to a level, given by its global number.</summary>
    public void SetCurrentLevelNumber(int level)
    {
        CurrentLevelNumber = level;
        SetButtonStatus();
    }

    public void SetButtonStatus()
    {
        var isComing = (IsDownloadChapter ? Records.DownloadingPellChapters : Records.DownloadingPellLevels).Contains(Number);
        var isHere = !isComing && (IsDownloadChapter ? Records.DownloadedPellChapters : Records.DownloadedPellLevels).Contains(Number);
        AllParent?.SelfShown = Exists;
        DownloadButton?.Object.SelfShown = !isHere && !isComing;
        RemoveButton?.Object.SelfShown = isHere;
        DownloadedMark?.SelfShown = isHere;
        CancelButton?.Object.SelfShown = isComing;
        DownloadProgress?.Object.SelfShown = isComing;
        BundleSizeText?.Text = AddressableDownloadManager.GetChapterSize(CurrentCategory) is > 0 and var size
            ? LocalizationManager.Localize("Download_Size", size) : "";
    }

    public void DownloadAllFilesProcess()
    {
        if (!UtilityClass.IsConnectedToInternet())
            DataManager.Instance.NoInternetPopUp?.Invoke();
        else if (IsDownloadChapter)
            DownloadQuestion.DownloadChapter.Ask(Host, () => Manager.OnStartDownloadPellChapter(CurrentCategory), AddressableDownloadManager.GetChapterSize(CurrentCategory));
        else
            DownloadQuestion.DownloadLevel.Ask(Host, () => Manager.OnStartDownloadPellLevel(CurrentLevelNumber));
    }

    public void DeleteAllFilesProcess()
    {
        if (IsDownloadChapter)
            DownloadQuestion.DeleteChapter.Ask(Host, () => Manager.DeletePellChapter(CurrentCategory), AddressableDownloadManager.GetChapterSize(CurrentCategory));
        else
            DownloadQuestion.DeleteLevel.Ask(Host, () => Manager.DeletePellLevel(CurrentLevelNumber));
    }

    public void CancelAllFilesProcess() => Manager.CancelPellChapter(CurrentCategory);

    protected override void Started()
    {
        DownloadButton?.Clicked.Add(DownloadAllFilesProcess);
        RemoveButton?.Clicked.Add(DeleteAllFilesProcess);
        CancelButton?.Clicked.Add(CancelAllFilesProcess);
    }

    protected override void Enabled()
    {
        foreach (var news in News)
            news.Add(Refresh);
        Manager.OnPellChapterDownloadProgress.Add(ShowChapterProgress);
        Manager.OnPellLevelDownloadProgress.Add(ShowLevelProgress);
        SetButtonStatus();
    }

    protected override void Disabled()
    {
        foreach (var news in News)
            news.Remove(Refresh);
        Manager.OnPellChapterDownloadProgress.Remove(ShowChapterProgress);
        Manager.OnPellLevelDownloadProgress.Remove(ShowLevelProgress);
    }

    private static SceneEvent<int>[] News =>
    [
        Manager.OnPellChapterDownloadStarted, Manager.OnPellChapterDownloadCompleted, Manager.OnPellChapterDownloadFailed,
        Manager.OnPellLevelDownloadStarted, Manager.OnPellLevelDownloadCompleted, Manager.OnPellLevelDownloadFailed,
    ];

    private void Refresh(int number)
    {
        if (number == Number)
            SetButtonStatus();
    }

    private void ShowChapterProgress((int Chapter, float Percent) news) => ShowProgress(IsDownloadChapter && news.Chapter == Number, news.Percent);
    private void ShowLevelProgress((int Level, float Percent) news) => ShowProgress(!IsDownloadChapter && news.Level == Number, news.Percent);

    private void ShowProgress(bool isOurs, float percent)
    {
        if (isOurs)
            DownloadProgress?.Value = percent / 100;
    }
}
