using System.Globalization;
using Orvel_Kestrin;

namespace UTF;

/// <summary>Small helpers of the shell without a state of their own.</summary>
public static partial class UtilityClass
{
    public static bool IsConnectedToInternet() => OutsideServices.Current.Network.IsReachable;

    /// <summary>The program's version as one number that grows: 1.2.3 is 10203.</summary>
    public static int GetBundleVersionCode()
    {
        var version = typeof(UtilityClass).Assembly.GetName().Version!;
        return (version.Major * 100 + version.Minor) * 100 + version.Build;
    }

    /// <summary>Whether the current level comes with the game.</summary>
    public static bool CheckIsCurrentIsOffline() => CheckIsCurrentIsOfflineSendedData(DataManager.Instance.gameData.CurrentLevel);

    public static bool CheckIsCurrentIsOfflineSendedData(int level) => UtilityData.offlineLevels.Contains(level);

    /// <summary>Best time in seconds; 0 for a level that was never completed.</summary>
    public static int GetBestTimeCompletion(int level) =>
        DataManager.Instance.gameData.bestTimeCompletions.ElementAtOrDefault(level - 1)?.bestTimeCompletion ?? 0;

    // The states of earn-coin games
    public static bool IsInLifeLeft(int state) => UtilityData.allLifeLeftSatte.Contains(state);
    public static bool IsInTimerState(int state) => UtilityData.allTimerState.Contains(state);
    public static bool IsInGiveCoinsRuntime(int state) => UtilityData.allGiveCoinsRuntime.Contains(state);

    /// <summary>The text with one character replaced; unchanged for an index outside of it.</summary>
    public static string ChangeCharacterOfString(string text, int index, char character) =>
        index < 0 || index >= text.Length ? text : $"{text[..index]}{character}{text[(index + 1)..]}";

    /// <summary>The share of what a level's help has cost that its end pays back.</summary>
    public static float GetHintRewardValue() => 0.1f;

    /// <summary>In the second store, links lead to its pages.</summary>
    public static void InitSecondStore()
    {
        var here = Deployment.Current;
        (here.Referral, here.RateUs) = (here.SecondStoreReferral, here.SecondStorePage);
    }

    private static string Number(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
