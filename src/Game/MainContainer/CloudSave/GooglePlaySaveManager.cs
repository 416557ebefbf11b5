using System.Diagnostics.CodeAnalysis;
using System.Text;
using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The player's progress as it is kept outside this device.</summary>
public sealed record CloudCopy(GameData Game, LevelData Levels);

/// <summary>
/// Keeps a copy of the player's progress with his account. A device that has never done so takes over what is there first: a fresh
/// installation must not overwrite years of play.
/// </summary>
public static class GooglePlaySaveManager
{
    private sealed class Run
    {
        public bool IsSaving;
    }

    private static DataManager Data => DataManager.Instance;
    private static OutsideServices Services => OutsideServices.Current;

    /// <summary>Begins to bring device and copy together. Does nothing without a signed-in player, or while that is under way.</summary>
    public static void SaveGame() => Sync(isMerging: true);

    /// <summary>The copy becomes what this device has, whatever it was.</summary>
    public static void KeepDevice() => Sync(isMerging: false);

    /// <summary>Null without a copy or without a way to it.</summary>
    public static async Task<CloudCopy?> Load()
    {
        CloudCopy? copy = null;
        if (Services.GameService.IsSignedIn)
            await Attempt("Reading the saved game", async () => copy = await Read());
        return copy;
    }

    /// <summary>The copy replaces the progress on this device. What belongs to the device stays: settings, downloads.</summary>
    public static async Task LoadGame()
    {
        if (await Load() is not { } copy)
            return;
        CloudMerge.Replace(Data.gameData, copy.Game);
        Data.levelData = copy.Levels;
        Data.SetNewLevelData();
        Data.SaveGameData();
        Data.InvokeUIUpdate();
    }

    private static async void Sync(bool isMerging)
    {
        var run = GameHost.Current.State<Run>();
        if (!Services.GameService.IsSignedIn || run.IsSaving)
            return;
        run.IsSaving = true;
        await Attempt("Saving the game online", async () =>
        {
            if (isMerging && !Data.gameData.firstTimeLogin && await Read() is { } copy)
                CloudMerge.Join(Data, copy);
            await Services.SavedGames.Write(UtilityData.onlineSaveFileName, ToText(Data.gameData));
            await Services.SavedGames.Write(UtilityData.onlineLevelDataSaveFileName, ToText(Data.levelData));
            if (Data.gameData.firstTimeLogin)
                return;
            Data.gameData.firstTimeLogin = true;
            Data.SaveGameData();
        });
        run.IsSaving = false;
    }

    private static async Task<CloudCopy?> Read()
    {
        var game = RecordJson.Read<GameData>(Encoding.UTF8.GetBytes(await Services.SavedGames.Read(UtilityData.onlineSaveFileName)));
        var levels = RecordJson.Read<LevelData>(Encoding.UTF8.GetBytes(await Services.SavedGames.Read(UtilityData.onlineLevelDataSaveFileName)));
        if (game is null || levels is null)
            return null;
        LevelTableFill.Fill(levels);        // it may come from another version
        return new(game, levels);
    }

    private static string ToText(object record) => Encoding.UTF8.GetString(RecordJson.Write(record));

    [SuppressMessage("Design", "CA1031", Justification = "A service has failures of its own, and none may end the game.")]
    private static async Task Attempt(string what, Func<Task> step)
    {
        var log = GameHost.Current.Log;
        try
        {
            await step();
        }
        catch (Exception error)
        {
            log.Warning($"{what} failed: {error.Message}");
        }
    }
}
