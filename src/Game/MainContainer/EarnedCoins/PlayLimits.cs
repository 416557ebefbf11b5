using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Why a toy can't be played for now.</summary>
public enum ToyLimit { Lives, Time }

/// <summary>
/// What the player has left of lives and of play time, and how long it is until there is more. An installation says which toys take some;
/// as it comes none does, and nothing of this is seen.
/// </summary>
public sealed class PlayLimits : Component
{
    /// <summary>Each with its sign.</summary>
    public SceneObject? Lives, Time;

    public Label? LifeText, TimeText;

    /// <summary>Until the next midnight. Only pages have it.</summary>
    public Label? RefillText;

    /// <summary>Stands there as long as there are none.</summary>
    public SceneObject? InPlaceOf;

    private static DataManager Data => DataManager.Instance;

    /// <summary>In a toy only what it takes counts; elsewhere all that any toy takes.</summary>
    public void Show(int? toy = null)
    {
        Lives!.SelfShown = toy is { } lifeToy ? UtilityClass.IsInLifeLeft(lifeToy) : UtilityData.allLifeLeftSatte.Count > 0;
        Time!.SelfShown = toy is { } timedToy ? UtilityClass.IsInTimerState(timedToy) : UtilityData.allTimerState.Count > 0;
        Object.SelfShown = Lives.SelfShown || Time.SelfShown;
        InPlaceOf?.SelfShown = !Object.SelfShown;
    }

    protected override void Enabled() => Run(Count());

    private IEnumerator<Wait> Count()
    {
        while (true)
        {
            Data.RefillEarnCoinGames();
            LifeText!.Text = $"{Data.gameData.lifeLeftBallShooterGame.lifeleft}";
            TimeText!.Text = UtilityClass.SecondsToMinutesFormat((int)Data.gameData.easyMemoryGameTimeData.timeDuration);
            RefillText?.Text = UtilityClass.SecondsToHoursFormat(Data.SecondsToRefill);
            yield return Wait.RealSeconds(0.5f);
        }
    }
}
