/*
 * Fills in time, score and stars once, at the start, from the last completed minigame in the saved
 * game data, and leads home through a page change.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>How a level of a toy went. Only toys that report their time lead here.</summary>
public sealed class MiniGameCongratulationPage : Component
{
    public StarRow? stars;
    public Label? timerText, scoreText;
    public PushButton? HomePageButton;

    public void GoHome() => PageChange.Through(Host, () => Host.Scenes.Load(UtilityData.newMainMenuSceneName));

    protected override void Created() => HomePageButton!.Clicked.Add(GoHome);

    protected override void Started()
    {
        // Without a saved result the labels and stars stay as the scene has them; the button home
        // works all the same.
        if (DataManager.Instance.gameData.LastCompletedMinigame is not { } result)
            return;
        timerText!.Text = UtilityClass.SecondsToHoursFormat(result.Timing);
        scoreText!.Text = $"{result.score}";
        stars!.Land(result.star);
    }
}
