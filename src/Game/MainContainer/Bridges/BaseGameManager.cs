using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// The shell's pages as a level sees them. The level framework looks for one among the loaded objects and uses its own
/// pages without it.
/// </summary>
public abstract class BaseGameManager : Component
{
    /// <summary>Ends the level.</summary>
    /// <param name="id">0 completed, 1 skipped.</param>
    /// <param name="timer">Play time in seconds.</param>
    public abstract void LoadCongratulationsPage(int id, float timer);
    public abstract void OpenSettingsPage();
    public abstract void OpenStorePage();
    public abstract void ShowPopUpPage(PopPageID panelID);
    public abstract void ShowPopUpPage(PopUpPageID popUpPageID);
    public abstract void ShowNeededGoldCoinCount(int neededGoldCoinCount);
    public abstract void ShowNeededSkipCount(int neededSkipCount);
    public abstract void ShowRewardedAds(int id);
    public abstract void SetStorePageID(StorePageID storePageID);

    /// <summary>One hint was used in the level.</summary>
    public abstract void OnHintUsed();

    /// <summary>Help worth so many gold coins was used in the level.</summary>
    public abstract void OnCoinUsed(int addCoinUsed);
    public abstract void OnGoldCoinCollectEffect(int goldCoinAmount, bool showEffect);
    public abstract void OnSilverCoinCollectEffect(int silverCoinAmount, bool showEffect);
    public abstract void OnSilverKeyCollectEffect(int silverKeyAmount, bool showEffect);

    /// <summary>Whether the level's refund was paid already.</summary>
    public abstract bool OnLevelRewarded();
    public abstract void OnGoldCoinCollectEffectMove(int goldCoinAmount);
}
