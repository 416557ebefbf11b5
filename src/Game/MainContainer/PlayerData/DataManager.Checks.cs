using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

// Checks at the start, whose results other pages read: where the player is, and whether adverts reach him. One goes on: the disk's.
public sealed partial class DataManager
{
    private const int GoodPing = 151;           // milliseconds; from here on a line is slow

    // As Windows calls them, and as other systems do
    private static readonly string[] RegionalTimeZones =
    [
        "Russian Standard Time", "Kaliningrad Standard Time", "Sakhalin Standard Time", "Vladivostok Standard Time", "Omsk Standard Time",
        "Samara Standard Time", "Yekaterinburg Standard Time", "Irkutsk Standard Time",
        "Europe/Moscow", "Europe/Kaliningrad", "Asia/Sakhalin", "Asia/Vladivostok", "Asia/Omsk", "Europe/Samara", "Asia/Yekaterinburg", "Asia/Irkutsk",
    ];

    private const float PingPatience = 3;       // seconds

    /// <summary>Whether the connection is quick enough for adverts and downloads. A line that doesn't answer is not.</summary>
    public void CheckInternetSpeedGood(Action<bool> answer) => Run(Ping(answer));

    private IEnumerator<Wait> Ping(Action<bool> answer)
    {
        var ping = OutsideServices.Current.Network.Ping();
        var end = Clock.RealSeconds + PingPatience;
        yield return Wait.Until(() => ping.IsCompleted || Clock.RealSeconds >= end);
        answer(ping is { IsCompletedSuccessfully: true, Result: < GoodPing });
    }

    private void CheckRegion() => Run(WebClient.Get(UtilityData.apiUrl, reply =>
    {
        if (!reply.IsSuccess)
            Host.Log.Warning($"The player's place is unknown: {reply.Error}");
        UtilityData.jsonResponseIpApi = reply.Text;
        PellUserProfileManager.SendLocation();
        // Only in the service's own writing, without a blank. Whatever else answers in its place, the clock decides.
        var isRegional = reply.Text.Contains("\"country\":\"Russia\"", StringComparison.Ordinal)
            || RegionalTimeZones.Contains(OutsideServices.Current.TimeZone);
        gameData.isInRussia = isRegional;
        if (isRegional)
            UtilityData.isInRussia = true;
        SaveGameData();
        ReportStart();
    }));

    /// <summary>Whoever plays on while nothing is saved must know it: once, and again if it happens anew.</summary>
    private IEnumerator<Wait> WatchDisk()
    {
        while (true)
        {
            yield return Wait.Until(() => Host.Files.Trouble is not null);
            var isRead = false;
            var page = PopUpPage.ShowPopup(Host.Files.Trouble!)!;
            page.Gone.Add(() => isRead = true);
            yield return Wait.Until(() => isRead || page.IsDestroyed);
            if (isRead)             // else its scene has gone, and it comes again in the next one
                yield return Wait.Until(() => Host.Files.Trouble is null);
        }
    }

    private void ProbeAdverts() =>
        Run(WebClient.Get(Deployment.Current.AdvertProbe, reply => UtilityData.bADBlockDetected = reply.IsSuccess ? 0 : 1));
}
