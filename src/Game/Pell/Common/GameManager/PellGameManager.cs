using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>
/// The door between a level and the shell. Pages, help and the end of the level all go through it; without the shell's pages it
/// shows its own.
/// </summary>
[RunOrder(RunOrder.Framework)]
public sealed partial class PellGameManager : Component
{
    /// <summary>What each level, whatever its chapter, takes its game manager from.</summary>
    public const string Template = "Game Manager/Pell 1 Game Manager";

    /// <summary>The settings and the store of a level without the shell's pages. Others never make them.</summary>
    public const string OwnPages = "Game Manager/Pages";

    private BaseDataManager? shell;
    private SceneObject? pages;

    public PellDataManager? PellDataManager;
    public PellPopUpPage? PopUpPage;

    [Runtime] public PellSettingsPage PellSettingsPage => Pages.Require<PellSettingsPage>();
    [Runtime] public PellStorePage PellStorePage => Pages.Require<PellStorePage>();

    /// <summary>The shell's pages, if the level has them.</summary>
    [Runtime] public BaseGameManager? BaseGameManager { get; private set; }

    public Action? OnSettingsPageOpened, OnSettingsPageClosed, OnStorePageOpened, OnStorePageClosed;
    public Action? OnUIUpdate;

    // The player leaves the level
    public Action? OnLevelSkip, OnLevelReset, OnHome;

    // A page covers the level, and goes
    public Action? OnPuzzleStop, OnSolvingStop, OnMiniGameStop;
    public Action? OnPuzzleContinue, OnSolvingContinue, OnMiniGameContinue;

    protected override void Created()
    {
        BaseGameManager = Find<BaseGameManager>();
        PellDataManager!.OnUIUpdate += UpdateUI;
        shell = BaseDataManager.Instance!;
        shell.OpenStorePage += OpenStorePage;
        shell.OnSettingsPageClosed += CloseSettingsPage;
        shell.OnStorePageClosed += CloseStorePage;
        shell.OnPopUpPageClosed += ClosePopUpPage;
        shell.OnHint += GiveWhatWasAskedFor;
        shell.ShowLevelWalkthrough += ShowLevelWalkthrough;
        shell.ShowPuzzleVideo += ShowPuzzleVideo;
        shell.OnToggleNeedHint += PellDataManager.SetNeedHintConfirmation;
        shell.OnPuzzleOutOfMovesWatchAds += ShowPuzzleOutOfMovesWatchAds;
        shell.OnMiniGameOutOfMovesWatchAds += ShowMiniGameOutOfMovesWatchAds;
    }

    protected override void Destroyed()
    {
        shell!.OpenStorePage -= OpenStorePage;
        shell.OnSettingsPageClosed -= CloseSettingsPage;
        shell.OnStorePageClosed -= CloseStorePage;
        shell.OnPopUpPageClosed -= ClosePopUpPage;
        shell.OnHint -= GiveWhatWasAskedFor;
        shell.ShowLevelWalkthrough -= ShowLevelWalkthrough;
        shell.ShowPuzzleVideo -= ShowPuzzleVideo;
        shell.OnToggleNeedHint -= PellDataManager!.SetNeedHintConfirmation;
        shell.OnPuzzleOutOfMovesWatchAds -= ShowPuzzleOutOfMovesWatchAds;
        shell.OnMiniGameOutOfMovesWatchAds -= ShowMiniGameOutOfMovesWatchAds;
    }

    private SceneObject Pages => pages ??= MakePages();

    private SceneObject MakePages()
    {
        var made = Host.Scenes.Make(OwnPages) ?? throw new InvalidOperationException($"There is no template '{OwnPages}'. Bake it.");
        made.Require<PellSettingsPage>().GameManager = made.Require<PellStorePage>().GameManager = this;
        Object.Scene!.AddRoot(made);
        return made;
    }

    // ---- pages: solvings rest under the settings, everything under the store and under questions

    public void OpenSettingsPage()
    {
        if (BaseGameManager.Exists())
            BaseGameManager.OpenSettingsPage();
        else
            PellSettingsPage.OpenSettingsPage();
        OnSettingsPageOpened?.Invoke();
        OnSolvingStop?.Invoke();
    }

    public void CloseSettingsPage()
    {
        OnSettingsPageClosed?.Invoke();
        OnSolvingContinue?.Invoke();
    }

    public void OpenStorePage()
    {
        if (BaseGameManager.Exists())
            BaseGameManager.OpenStorePage();
        else
            PellStorePage.OpenStorePage();
        OnStorePageOpened?.Invoke();
        Stop();
    }

    public void CloseStorePage()
    {
        OnStorePageClosed?.Invoke();
        Continue();
    }

    public void ShowPopUp(PopUpPageID popUpPageID)
    {
        if (BaseGameManager.Exists())
            BaseGameManager.ShowPopUpPage(popUpPageID);
        else
            PopUpPage!.ShowPopUpPage(popUpPageID);
        Stop();
    }

    public void ClosePopUpPage() => Continue();

    private void Stop()
    {
        OnPuzzleStop?.Invoke();
        OnSolvingStop?.Invoke();
        OnMiniGameStop?.Invoke();
    }

    private void Continue()
    {
        OnPuzzleContinue?.Invoke();
        OnSolvingContinue?.Invoke();
        OnMiniGameContinue?.Invoke();
    }

    // ---- the level and the player's wallet

    /// <param name="levelID">Number within the chapter, from 1.</param>
    public void SetCurrentLevel(int levelID) => PellDataManager!.SetCurrentLevel(levelID);

    /// <summary>Ends the level.</summary>
    /// <param name="id">0 completed, 1 skipped.</param>
    /// <param name="time">Play time in seconds.</param>
    public void LoadCongratulationsPage(int id, int time)
    {
        SetCurrentLevel(PellDataManager!.PellGameData.CurrentLevel + 1);
        if (BaseGameManager.Exists())
            BaseGameManager.LoadCongratulationsPage(id, time);
        else
            Host.Scenes.Load(BasePellCommonClass.PellMainMenuSceneName);
    }

    public void ResetCurrentLevel() => OnLevelReset?.Invoke();
    public void GoHome() => OnHome?.Invoke();
    public void UpdateUI() => OnUIUpdate?.Invoke();

    /// <summary>Tells the shell how many gold coins the help that was used is worth. The player pays nothing.</summary>
    public void OnCoinUsed(int addCoinUsed)
    {
        if (BaseGameManager.Exists())
            BaseGameManager.OnCoinUsed(addCoinUsed);
    }

    /// <summary>Pays a reward.</summary>
    public void OnGoldCoinCollectEffectMove(int goldCoinAmount)
    {
        if (BaseGameManager.Exists())
            BaseGameManager.OnGoldCoinCollectEffectMove(goldCoinAmount);
        else
            shell!.AddGoldCoinCount(goldCoinAmount, 1);
    }
}
