using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Tests;

/// <summary>The shell's pages as a level needs them: notes what it is asked for and shows nothing.</summary>
public sealed class ShellPages : BaseGameManager
{
    [Runtime] public List<string> Log { get; set; } = [];

    public override void LoadCongratulationsPage(int id, float timer) => Log.Add($"end {id} after {timer} s");
    public override void OpenSettingsPage() => Log.Add("settings");
    public override void OpenStorePage() => Log.Add("store");
    public override void ShowPopUpPage(PopPageID panelID) => Log.Add($"{panelID}");
    public override void ShowPopUpPage(PopUpPageID popUpPageID) => Log.Add($"{popUpPageID}");
    public override void ShowNeededGoldCoinCount(int neededGoldCoinCount) => Log.Add($"needs {neededGoldCoinCount} coins");
    public override void ShowNeededSkipCount(int neededSkipCount) => Log.Add($"needs {neededSkipCount} skips");
    public override void ShowRewardedAds(int id) => Log.Add($"advert {id}");
    public override void SetStorePageID(StorePageID storePageID) => Log.Add($"store at {storePageID}");
    public override void OnHintUsed() => Log.Add("hint used");
    public override void OnCoinUsed(int addCoinUsed) => Log.Add($"worth {addCoinUsed}");
    public override void OnGoldCoinCollectEffect(int goldCoinAmount, bool showEffect) => Log.Add($"pays {goldCoinAmount}");
    public override void OnSilverCoinCollectEffect(int silverCoinAmount, bool showEffect) => Log.Add($"pays {silverCoinAmount} silver");
    public override void OnSilverKeyCollectEffect(int silverKeyAmount, bool showEffect) => Log.Add($"pays {silverKeyAmount} keys");
    public override bool OnLevelRewarded() => false;
    public override void OnGoldCoinCollectEffectMove(int goldCoinAmount) => Log.Add($"pays {goldCoinAmount}");
}
