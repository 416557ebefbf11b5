using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>The best results of one toy, level by level.</summary>
public sealed class MinigameLevelSelectionPage : Component, IPage
{
    public static string Scene => "Shell/ToyRecords";

    public MiniGameType.MiniGameName miniGameName;

    /// <summary>From the first level on.</summary>
    public List<LevelStop> miniGameLevels = [];

    public void updateminiGamesDatas()
    {
        var best = DataManager.Instance.gameData.miniGames.Where(result => result.minigameName == miniGameName)
            .GroupBy(result => result.LevelNumber).ToDictionary(level => level.Key, level => level.Max(result => result.star));
        for (var i = 0; i < miniGameLevels.Count; i++)
            miniGameLevels[i].Show(i + 1, best.ContainsKey(i + 1) ? StopState.Done : StopState.Locked, best.GetValueOrDefault(i + 1));
    }

    protected override void Enabled() => updateminiGamesDatas();
}
