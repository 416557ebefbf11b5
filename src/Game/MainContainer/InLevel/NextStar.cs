using BrindleCove.Engine;
using Pell_Common;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Tells in what time the level wins the most stars that it still can, as long as the player hasn't got them.</summary>
public sealed class NextStar : Component
{
    private const int Most = 3, Least = 2;      // one comes at any time

    private int won, shown;
    private TimerManager? clock;

    public Label? Text;

    protected override void Created()
    {
        var game = DataManager.Instance.gameData;
        won = DataManager.Instance.levelData.Find(game.CurrentLevelCategory)?.LevelStars
            .ElementAtOrDefault(UtilityClass.GetCurrentLevelNumberFromCategory(game.CurrentLevelCategory, game.CurrentLevel) - 1) ?? 0;
        Show(Most);
    }

    protected override void LateFrame()
    {
        if ((clock ??= Find<TimerManager>()) is { Timer: var played } && played > LevelScore.SecondsFor(shown))
            Show(shown - 1);
    }

    private void Show(int stars)
    {
        shown = stars;
        Text!.Text = UtilityClass.SecondsToMinutesFormat(LevelScore.SecondsFor(stars));
        Object.SelfShown = stars >= Least && stars > won && !CurrentActiveChallenge.IsInChallenge;
    }
}
