using System.Text;
using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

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
    }

    private static DataManager Data => DataManager.Instance;
    private static OutsideServices Services => OutsideServices.Current;

    private static ref Task<bool> Latest => ref GameHost.Current.State<Run>().Latest;

    /// <summary>Begins to bring device and copy together. Does nothing without a signed-in player, or while that is under way.</summary>
    public static void SaveGame()
    {
        if (Latest.IsCompleted)
            Latest = Attempt("Saving the game online", Sync);
    }

    /// <summary>The copy becomes what this device has, whatever it was.</summary>
    /// <returns>Whether it did.</returns>
    public static async Task<bool> KeepDevice()
    {
        await Latest;
        return await (Latest = Attempt("Replacing the saved game", () => Write(ToyCopy.OfDevice())));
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
        Data.SaveGameData();
        Data.SetNewLevelData();
        Data.InvokeUIUpdate();
        return true;
    }

    private static async Task Sync()
    {
        var copy = await Read();
        if (copy is not null)
            CloudMerge.Join(Data, copy, isFirst: !Data.gameData.firstTimeLogin);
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

    private static async Task Write(ToyCopy toys)
    {
        WonStars.Count(Data.gameData, Data.levelData);
        await Write(UtilityData.onlineLevelDataSaveFileName, Data.levelData);
        await Write(UtilityData.onlineToySaveFileName, toys);
        await Write(UtilityData.onlineSaveFileName, Data.gameData);
        if (Data.gameData.firstTimeLogin)
            return;
        (Data.gameData.firstTimeLogin, Data.levelData.FirstTimeLogin) = (true, true);
        Data.SaveGameData();
        Data.SaveLevelData();
    }

    private static Task Write(string name, object record) => Services.SavedGames.Write(name, Encoding.UTF8.GetString(RecordJson.Write(record)));

    private static async Task<bool> Attempt(string what, Func<Task> step) => Services.GameService.IsSignedIn && await Data.Attempt(what, async () =>
    {
        await step();
        return true;
    });
}
