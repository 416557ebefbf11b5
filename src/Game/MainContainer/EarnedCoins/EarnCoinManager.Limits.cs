using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

// Toys that take a life for each lost try, or play time.
public sealed partial class EarnCoinManager
{
    private const int SavedEvery = 15;      // seconds

    public PlayLimits? Limits;
    public HeartBroken? heartBrokenEffect;

    private bool isStopped;

    protected override void Started()
    {
        Limits!.Show(UtilityData.dailyPuzzleState);
        StopIfOver();
    }

    /// <summary>Play time runs as long as nothing lies over the toy.</summary>
    protected override void Frame()
    {
        if (isStopped || !UtilityClass.IsInTimerState(UtilityData.dailyPuzzleState) || Interlude.IsGoingOn(Host))
            return;
        var time = Data.gameData.easyMemoryGameTimeData;
        var before = (int)time.timeDuration / SavedEvery;
        time.timeDuration = Math.Max(0, time.timeDuration - Clock.Delta);
        if ((int)time.timeDuration / SavedEvery != before)
            Data.SaveGameData();
        StopIfOver();
    }

    private void TakeLife()
    {
        if (!UtilityClass.IsInLifeLeft(UtilityData.dailyPuzzleState))
            return;
        var lives = Data.gameData.lifeLeftBallShooterGame;
        lives.lifeleft = Math.Max(0, lives.lifeleft - 1);
        Data.SaveGameData();
        heartBrokenEffect!.EnableObj();
        StopIfOver();
    }

    /// <summary>Whoever has nothing left hears when there will be more, and goes home.</summary>
    private void StopIfOver()
    {
        if (isStopped || Data.LimitOf(UtilityData.dailyPuzzleState) is not { } limit)
            return;
        isStopped = true;
        OnPuzzlePause?.Invoke();
        PopUpPage.ShowPopup(limit)!.Gone.Add(OpenHomePage);
    }
}
