using UTF;

namespace Orvel_Kestrin;

// Reports to the makers' own statistics. They are off unless the installation has a server for them.
public sealed partial class DataManager
{
    private const string Users = "/CommonAnalytics/DailyActiveUsers/";

    /// <summary>Tells how far a player has come. The callback hears whether it arrived, and the reply or the error.</summary>
    public void UpdateProgress(string playerId, int level, int progress, string game, Action<bool, string>? callback = null) =>
        Report("/CommonAnalytics/UpdateProgress/allGames_update_progress.php", callback,
            ("player_id", playerId), ("level", Text(level)), ("progress", Text(progress)), ("game_name", game),
            ("country", userData.PlayerCountry));

    /// <summary>Tells that a level was started or completed.</summary>
    public void LogLevelActivity(string userName, string game, int level, string action) =>
        Report(Users + "track_level.php", null,
            ("username", userName), ("game", game), ("level", Text(level)), ("action", action), ("country", userData.PlayerCountry));

    private void ReportStart()
    {
        if (!Deployment.Current.HasCustomAnalytics)
            return;
        (string, string)[] player = [("username", DeviceId.Current), ("game", UtilityData.gameName), ("country", userData.PlayerCountry)];
        Report(Users + "track_login.php", null, player);
        if (!gameData.FirstInstallRecord)
        {
            gameData.FirstInstallRecord = true;
            Report(Users + "track_install.php", null, player);
            SaveGameData();
        }
        if (!gameData.FirstCallForAnalytics)
            UpdateProgress(DeviceId.Current, 0, 0, UtilityData.gameName, KeepFirstReport);
    }

    // An unsent first report is tried again at the next start.
    private void KeepFirstReport(bool hasArrived, string text)
    {
        if (!hasArrived)
            return;
        gameData.FirstCallForAnalytics = true;
        SaveGameData();
    }

    private void Report(string path, Action<bool, string>? callback, params (string Name, string Value)[] fields)
    {
        if (!Deployment.Current.HasCustomAnalytics)
            return;
        var form = fields.Select(field => KeyValuePair.Create(field.Name, field.Value));
        Run(WebClient.Post(Deployment.Current.Analytics + path, form, reply =>
        {
            if (!reply.IsSuccess)
                Host.Log.Warning($"{path} failed: {reply.Error}");
            callback?.Invoke(reply.IsSuccess, reply.Error ?? reply.Text);
        }));
    }
}
