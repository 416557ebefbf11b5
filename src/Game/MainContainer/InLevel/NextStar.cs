using BrindleCove.Engine;
using Pell_Common;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Tells who plays a level again in what time it wins one star more, as long as he can still do it.</summary>
public sealed class NextStar : Component
{
    private int seconds;
    private TimerManager? clock;

    public Label? Text;

    protected override void Created()
    {
        var (data, game) = (DataManager.Instance, DataManager.Instance.gameData);
        var won = data.levelData.Find(game.CurrentLevelCategory)?.LevelStars
            .ElementAtOrDefault(UtilityClass.GetCurrentLevelNumberFromCategory(game.CurrentLevelCategory, game.CurrentLevel) - 1) ?? 0;
        seconds = LevelScore.SecondsFor(won + 1);
        Text!.Text = UtilityClass.SecondsToMinutesFormat(seconds);
        Object.SelfShown = won is 1 or 2 && !CurrentActiveChallenge.IsInChallenge;
    }

    protected override void LateFrame()
    {
        if ((clock ??= Find<TimerManager>()) is { Timer: var played } && played > seconds)
            Object.Hide();
    }
}
