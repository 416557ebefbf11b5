using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Shows what this device holds beside the copy that is kept with the player's account, and lets one replace the other.</summary>
public sealed class RestoreProgressPage : Component, IPage
{
    public static string Scene => "Shell/Restore";

    /// <summary>Says that the copy is being fetched, that there is none, or that nobody answers.</summary>
    public LocalizeText? retriveText;

    /// <summary>The two sides, shown once the copy is there.</summary>
    public SceneObject? Sides;

    public Label? CoinsOffline, KeysOffline, LevelsCompletedOffline;
    public Label? totalCashOnline, totalKeysOnline, totalLevelCompletedOnline;
    public PushButton? LoadFromOnlineButton, LoadFromDeviceButton;

    private static DataManager Data => DataManager.Instance;

    /// <summary>Looks for the copy. Whatever comes of it, the page says so and can be closed.</summary>
    public async void RestoreProgress()
    {
        Say("Restore_Wait");
        var (isReached, copy) = await GooglePlaySaveManager.Load();
        if (!this.Exists())
            return;
        if (copy is null)
            Say(isReached ? "Restore_Nothing" : "Account_Silent");
        else
            ShowCopies(copy);
    }

    public void ShowCopies(CloudCopy copy)
    {
        Fill(CoinsOffline!, KeysOffline!, LevelsCompletedOffline!, new(Data.gameData, Data.levelData, new()));
        Fill(totalCashOnline!, totalKeysOnline!, totalLevelCompletedOnline!, copy);
        retriveText!.Object.Hide();
        Sides!.Show();
    }

    protected override void Created()
    {
        LoadFromOnlineButton!.Clicked.Add(() => PopUpPage.ShowPopup(POPUPID.CONFIRMATION_CLOUD_LOADING_PANEL));
        LoadFromDeviceButton!.Clicked.Add(() => PopUpPage.ShowPopup(POPUPID.CONFIRMATION_DEVICE_LOADING_PANEL));
        Data.showConfirmationLoadingCloud += LoadingCloud;
        Data.showConfirmationLoadingDevice += LoadingDevice;
    }

    protected override void Destroyed()
    {
        if (BaseDataManager.Instance is not DataManager data)
            return;
        data.showConfirmationLoadingCloud -= LoadingCloud;
        data.showConfirmationLoadingDevice -= LoadingDevice;
    }

    private void LoadingCloud() => Finish(LoadFromOnlineButton!, GooglePlaySaveManager.LoadGame());

    private void LoadingDevice() => Finish(LoadFromDeviceButton!, GooglePlaySaveManager.KeepDevice());

    /// <summary>The page stays until it is done; if it can't be done, the player reads why.</summary>
    private async void Finish(PushButton chosen, Task<bool> work)
    {
        (LoadFromOnlineButton!.IsInteractable, LoadFromDeviceButton!.IsInteractable, chosen.IsBusy) = (false, false, true);
        var isDone = await work;
        if (!this.Exists())
            return;
        if (isDone)
            Page.Of(this).Close();
        else
            Say("Account_Silent");
    }

    private void Say(string key)
    {
        Sides!.Hide();
        retriveText!.Object.Show();
        retriveText.LocalizationKey = key;
    }

    private static void Fill(Label coins, Label keys, Label levels, CloudCopy side)
    {
        coins.Text = coins.Host.Language.Write(side.Game.GoldCoinCount);
        keys.Text = $"{side.Game.KeyCount}";
        levels.Text = $"{side.Levels.Chapters.Sum(chapter => chapter.CompletedLevels)}";
    }
}
