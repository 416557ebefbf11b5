using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Shows an advert because the player wants what it pays. There is one at a time.</summary>
public static class RewardedAdRequest
{
    private sealed class Run
    {
        public bool IsUnderWay;
    }

    private static DataManager Data => DataManager.Instance;

    /// <param name="button">The one that was pressed. Its cog turns until the advert is over.</param>
    public static void Begin(AdvertReward reward, PushButton? button = null)
    {
        var run = Data.Host.State<Run>();
        if (run.IsUnderWay)
            return;
        // Written down before anything else: whatever was wanted earlier must not be paid instead.
        (run.IsUnderWay, Data.gameData.RewardedAdID) = (true, (int)reward);
        ReportClick(reward);
        Data.Work(Steps(run, button));
    }

    private static IEnumerator<Wait> Steps(Run run, PushButton? button)
    {
        button?.IsBusy = true;
        if (!UtilityClass.IsConnectedToInternet())
        {
            Data.NoInternetPopUp?.Invoke();
        }
        else
        {
            bool? isQuick = null;
            Data.CheckInternetSpeedGood(answer => isQuick = answer);
            yield return Wait.Until(() => isQuick is not null);
            if (button is { Object.IsShown: false })
            {
                // The player has left, and nothing shall follow him.
            }
            else if (isQuick is true)
            {
                UtilityClass.AnalyticsRewardedAdOpen();
                yield return Wait.For(Data.Attempt("Showing an advert", async () =>
                {
                    await OutsideServices.Current.Adverts.Watch(Data.OweReward);
                    return true;
                }));
            }
            else
            {
                Data.InternetSlowPopUp?.Invoke();
            }
        }

        // Free again before anybody pays: a page that fails there must not end all offers.
        run.IsUnderWay = false;
        if (button is { IsDestroyed: false })
            button.IsBusy = false;
        Data.ResumeGame();          // whatever the advert has stopped
        Data.GiveReward();
        Data.enableAdsBtn?.Invoke();
    }

    private static void ReportClick(AdvertReward reward)
    {
        Action report = reward switch
        {
            AdvertReward.Key => UtilityClass.AnalyticsRewardedKeyBtnClicked,
            AdvertReward.DailyGift or AdvertReward.TripleDailyGold => UtilityClass.AnalyticsRewardedBtnWatchAdClicked,
            AdvertReward.FreeSpin => UtilityClass.AnalyticsRewardedBtnFreeSpinWheelClicked,
            AdvertReward.DoubleLevelEnd or AdvertReward.LevelEnd => UtilityClass.AnalyticsRewardedBtnLevelEndWatchAd,
            _ => UtilityClass.AnalyticsRewardedBtnClicked,
        };
        report();
    }
}
