using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>What a touch on a level can be answered with.</summary>
public enum LevelQuestion { Again }

/// <summary>One level to choose, on the path of its chapter or in the grid.</summary>
public sealed class LevelSelect : Component
{
    public LevelStop? Stop;

    /// <summary>With it players keep the level on their device.</summary>
    public AddressableDownloadProgress? downloadProgress;

    /// <summary>Global number.</summary>
    [Runtime] public int level { get; private set; }

    private static DataManager Data => DataManager.Instance;

    public void Show(int number)
    {
        level = number;
        downloadProgress!.SetCurrentLevelNumber(number);
        updateState();
    }

    /// <summary>Shows the level as its chapter's records have it.</summary>
    public void updateState()
    {
        var chapter = ChapterTable.OfLevel(level)!;
        var (progress, index) = (Data.levelData.Find(chapter.Category)!, chapter.InChapter(level) - 1);
        var state = !DataManager.Exists(level) ? StopState.Soon
            : progress.LevelState[index] == UtilityData.LOCK_STATE && progress.LevelCompleted[index] != UtilityData.COMPLETED_STATE ? StopState.Locked
            : Data.NextLevel == level ? StopState.Current
            : progress.LevelCompleted[index] == UtilityData.COMPLETED_STATE ? StopState.Done
            : StopState.Open;
        Stop!.Show(UtilityClass.GetCurrentLevelNumber(chapter.Category, level), state, progress.LevelStars[index]);
        Stop.Invitation!.Object.Require<LocalizeText>().LocalizationKey = progress.LevelState[index] == UtilityData.UNLOCK_STATE ? "Menu_Play" : "Levels_GoOn";
        if (state is StopState.Current)
            Object.MoveToFront();           // it is larger than its neighbours
    }

    /// <summary>Opens the level, or tells why it doesn't open. One that is done asks first: it would begin anew.</summary>
    public void LevelSelection()
    {
        if (PopUpPage.isPopuP)
            return;
        if (IsDone)
        {
            Data.gameData.currentLevelForPurchase = level;
            PopUpPage.ShowPopup(LevelQuestion.Again);
            return;
        }
        UtilityClass.CheckPromotionForEnterLevels();
        switch (Data.OpenLevel(level))
        {
            case LevelAnswer.ComingSoon: PopUpPage.ShowPopup(POPUPID.COMING_SOON_PANEL); break;
            case LevelAnswer.Locked: PopUpPage.ShowPopup(POPUPID.NEXTLEVELUNLOCKPURCHASEPOPUP); break;
        }
    }

    // Once the level before it was played again it counts as open, and is done all the same.
    private bool IsDone =>
        ChapterTable.OfLevel(level) is { } chapter && Data.levelData.Find(chapter.Category) is { } progress && chapter.InChapter(level) - 1 is var index
        && progress.LevelCompleted[index] == UtilityData.COMPLETED_STATE && progress.LevelState[index] != UtilityData.CURRENTLY_PLAYING_STATE;

    protected override void Created() => Stop!.Button!.Clicked.Add(LevelSelection);

    protected override void Enabled() => AddressableDownloadManager.Instance!.OnPellLevelDownloadProgress.Add(ShowLoading);

    protected override void Disabled() => AddressableDownloadManager.Instance?.OnPellLevelDownloadProgress.Remove(ShowLoading);

    private void ShowLoading((int Level, float Percent) news)
    {
        if (news.Level == level)
            Stop!.ShowLoading(news.Percent / 100);
    }
}
