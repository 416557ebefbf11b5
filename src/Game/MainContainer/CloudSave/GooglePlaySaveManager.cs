using System.Text;
using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

public enum AccountQuestion { Whose }

/// <summary>The player's progress as it is kept outside this device.</summary>
public sealed record CloudCopy(GameData Game, LevelData Levels, ToyCopy Toys);

/// <summary>
/// Keeps a copy of the player's progress with his account, whoever runs that. Whenever the two meet, both have what either has earned: a
/// fresh installation must not overwrite years of play, nor one computer what was done on another.
/// </summary>
public static class GooglePlaySaveManager
{
    private sealed class Run
    {
        public Task<bool> Latest = Task.FromResult(true);
        public bool HasAsked;
    }

    /// <summary>So long a copy may fail before the player hears of it.</summary>
    private const int DaysOfPatience = 3;

    private const string FailsSince = "account copy fails since";           // a setting: number of the day

    private static DataManager Data => DataManager.Instance;
    private static OutsideServices Services => OutsideServices.Current;

    private static ref Task<bool> Latest => ref GameHost.Current.State<Run>().Latest;

    /// <summary>The player's account elsewhere. On this computer, an account is the save folder itself.</summary>
    private static string Account => Deployment.Keeper is null ? "" : Services.GameService.UserId;

    /// <summary>This device has met the copy of the account before.</summary>
    private static bool HasMet => Data.gameData.firstTimeLogin && (Account is "" || Data.gameData.metAccounts.Contains(Account));

    /// <summary>The progress on this device has belonged to somebody else's account so far.</summary>
    private static bool IsOfAnother => Account is not "" && Data.gameData.metAccounts.Count > 0 && !Data.gameData.metAccounts.Contains(Account);

    /// <summary>
    /// Begins to bring device and copy together. Does nothing without a signed-in player, or while that is under way. Another account than
    /// before takes a word from him first: two players may share a computer.
    /// </summary>
    public static void SaveGame()
    {
        if (!Latest.IsCompleted || !Services.GameService.IsSignedIn)
            return;
        if (IsOfAnother)
            AskWhose();
        else
            Latest = Watch(Attempt("Saving the game online", Sync));
    }

    /// <summary>The player says that both are his. Then device and copy meet as if for the first time.</summary>
    public static void JoinAccount()
    {
        Data.gameData.metAccounts.Add(Account);
        Data.gameData.firstTimeLogin = false;
        SaveGame();
    }

    /// <summary>The copy becomes what this device has, whatever it was.</summary>
    /// <returns>Whether it did.</returns>
    public static async Task<bool> KeepDevice()
    {
        await Latest;
        Data.gameData.purses = [];
        return await (Latest = Watch(Attempt("Replacing the saved game", () => Write(ToyCopy.OfDevice()))));
    }

    /// <summary>Looks at the copy; there may be none.</summary>
    public static async Task<(bool IsReached, CloudCopy? Copy)> Load()
    {
        CloudCopy? copy = null;
        return (await Attempt("Reading the saved game", async () => copy = await Read()), copy);
    }

    /// <summary>The copy replaces the progress on this device. What belongs to the device stays: settings, downloads.</summary>
    /// <returns>Whether it did.</returns>
    public static async Task<bool> LoadGame()
    {
        await Latest;
        if (await Load() is not { Copy: { } copy })
            return false;
        CloudMerge.Replace(Data, copy);
        NoteMeeting();
        Data.SetNewLevelData();
        Data.InvokeUIUpdate();
        return true;
    }

    private static async Task Sync()
    {
        var copy = await Read();
        if (copy is not null)
            CloudMerge.Join(Data, copy, isFirst: !HasMet);
        var toys = ToyCopy.OfDevice();
        toys.Join(copy?.Toys ?? new());
        await Write(toys);
        if (copy is not null)
            Data.InvokeUIUpdate();
    }

    /// <summary>Null when nothing is there. For a part that is missing, this device's own stands in.</summary>
    private static async Task<CloudCopy?> Read()
    {
        var (game, levels) = (await Read<GameData>(UtilityData.onlineSaveFileName), await Read<LevelData>(UtilityData.onlineLevelDataSaveFileName));
        if (game is null && levels is null)
            return null;
        if (levels is not null)
            LevelTableFill.Fill(levels);        // it may come from another version
        (game, levels) = (game ?? Data.gameData, levels ?? Data.levelData);
        WonStars.Mend(game, levels);
        DevicePurses.Mend(game);
        return new(game, levels, await Read<ToyCopy>(UtilityData.onlineToySaveFileName) ?? new());
    }

    /// <summary>A text that was cut off is as good as none, and soon replaced.</summary>
    private static async Task<T?> Read<T>(string name) where T : class, new()
    {
        var text = await Services.SavedGames.Read(name);
        try
        {
            return RecordJson.Read<T>(Encoding.UTF8.GetBytes(text));
        }
        catch (FormatException error)
        {
            Data.Host.Log.Warning($"The saved game {name} is damaged: {error.Message}");
            return null;
        }
    }

    /// <summary>The purse goes first: whatever the account refuses of the rest costs nobody his coins.</summary>
    private static async Task Write(ToyCopy toys)
    {
        WonStars.Count(Data.gameData, Data.levelData);
        DevicePurses.Count(Data.gameData);
        await Write(UtilityData.onlineSaveFileName, Data.gameData);
        if (!HasMet)
            NoteMeeting();
        await Write(UtilityData.onlineLevelDataSaveFileName, Data.levelData);
        await Write(UtilityData.onlineToySaveFileName, toys);
    }

    private static void NoteMeeting()
    {
        if (Account is not "" && !Data.gameData.metAccounts.Contains(Account))
            Data.gameData.metAccounts.Add(Account);
        (Data.gameData.firstTimeLogin, Data.levelData.FirstTimeLogin) = (true, true);
        Data.SaveGameData();
        Data.SaveLevelData();
    }

    private static void AskWhose()
    {
        ref var hasAsked = ref GameHost.Current.State<Run>().HasAsked;
        if (!hasAsked)
            MenuNews.Tell(() => PopUpPage.ShowPopup(AccountQuestion.Whose));
        hasAsked = true;
    }

    /// <summary>Tells the player when there has been no copy for days. One who relies on it may lose this computer.</summary>
    private static async Task<bool> Watch(Task<bool> copying)
    {
        var (isDone, settings, today) = (await copying, GameHost.Current.Settings, DateOnly.FromDateTime(GameHost.Current.Clock.DeviceTime).DayNumber);
        var since = settings.GetInteger(FailsSince, today);
        if (isDone && settings.Has(FailsSince))
            settings.Delete(FailsSince);
        else if (!isDone && (!settings.Has(FailsSince) || since > today || since <= today - DaysOfPatience))
            settings.Set(FailsSince, today);
        else
            return isDone;
        settings.Save();
        if (!isDone && since <= today - DaysOfPatience)
            MenuNews.Tell(() => PopUpPage.ShowPopup(ConnectionTrouble.NoCopy));
        return isDone;
    }

    private static Task Write(string name, object record) => Services.SavedGames.Write(name, Encoding.UTF8.GetString(RecordJson.Write(record)));

    private static async Task<bool> Attempt(string what, Func<Task> step) => Services.GameService.IsSignedIn && await Data.Attempt(what, async () =>
    {
        await step();
        return true;
    });
}
