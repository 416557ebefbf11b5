/*
 * Pages through a toy's saved results, one leaf of level stops at a time. Show picks toy and leaf,
 * Turn moves the leaf, and both end in updateminiGamesDatas, which redraws everything from the
 * saved results. Show has to come first, since it sets the toy's name and the number of levels.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The best results of one toy, level by level.</summary>
public sealed class MinigameLevelSelectionPage : Component, IPage
{
    private int levels, leaf;

    public static string Scene => "Shell/ToyRecords";

    public MiniGameType.MiniGameName miniGameName;

    /// <summary>Those of one leaf, and the time below each.</summary>
    public List<LevelStop> miniGameLevels = [];
    public List<Label> Times = [];

    /// <summary>The points of all levels.</summary>
    public Label? ScoreText;

    public PushButton? BackButton, NextButton;

    /// <summary>Opens the leaf with the toy's last result.</summary>
    public void Show(EarnCoinGame toy)
    {
        // The toy needs both a records name and levels: without either, reading Value throws.
        var data = DataManager.Instance;
        (miniGameName, levels) = (toy.Records!.Value, toy.LevelsOf(data)!.Value.Of);
        // Leaves count from 0, levels from 1: with 10 stops, level 21 gives 20 / 10 = leaf 2. No
        // result makes the whole sum null, hence leaf 0.
        leaf = (data.gameData.miniGames.FindLast(result => result.minigameName == miniGameName)?.LevelNumber - 1) / miniGameLevels.Count ?? 0;
        updateminiGamesDatas();
    }

    public void updateminiGamesDatas()
    {
        // The quickest run of a level counts, and its score and stars come along, even if a slower
        // run had more.
        var best = DataManager.Instance.gameData.miniGames.Where(result => result.minigameName == miniGameName)
            .GroupBy(result => result.LevelNumber).ToDictionary(level => level.Key, level => level.MinBy(result => result.Timing)!);
        ScoreText!.Text = $"{best.Values.Sum(result => (long)result.score)}";
        for (var i = 0; i < miniGameLevels.Count; i++)
        {
            var level = leaf * miniGameLevels.Count + i + 1;
            var result = best.GetValueOrDefault(level);
            miniGameLevels[i].Show(level, result is null ? StopState.Locked : StopState.Done, result?.star ?? 0);
            // Blanks the places past the last level on the final leaf.
            miniGameLevels[i].Object.Parent!.SelfShown = level <= levels;
            Times[i].Text = result is null ? "" : UtilityClass.SecondsToMinutesFormat(result.Timing);
        }
        BackButton!.IsInteractable = leaf > 0;
        // With 25 levels and 10 stops, leaf 1 leads on (20 < 25) and leaf 2 doesn't (30).
        NextButton!.IsInteractable = (leaf + 1) * miniGameLevels.Count < levels;
    }

    protected override void Created()
    {
        BackButton!.Clicked.Add(() => Turn(-1));
        NextButton!.Clicked.Add(() => Turn(1));
    }

    private void Turn(int by)
    {
        // Nothing is clamped here: the buttons' interactable state keeps the leaf in range.
        leaf += by;
        updateminiGamesDatas();
    }
}
