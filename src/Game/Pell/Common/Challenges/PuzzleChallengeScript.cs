using System.Globalization;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Pell_Common;

/// <summary>Counts the moves of a puzzle, and offers a reward for solving it in time.</summary>
public sealed class PuzzleChallengeScript : LevelComponent
{
    private const float OfferSeconds = 0.5f, LastSeconds = 30, BeatSeconds = 0.25f;
    private const float SmallClockSize = 0.35f;

    /// <summary>Scale of the clock's picture.</summary>
    public const float ClockSize = 0.45f;

    private Sequence? pulse;

    public PuzzleManager? PuzzleManager;

    /// <summary>Scripts clear it once the player was asked.</summary>
    public bool ShowTimerChallengePage;

    /// <summary>Moves allowed, and those that are left.</summary>
    public int TotalMoves, CurrentMove;

    public Label? MoveText, TimerText;

    /// <summary>Shown once the player has accepted; all about time lies on it.</summary>
    public SceneObject? ClockPlate;

    /// <summary>Shown when the time is over.</summary>
    public SceneObject? TimeOutText;

    /// <summary>The picture of a clock, which beats in the last half minute.</summary>
    public SceneObject? ClockPicture;

    /// <summary>Clip 0 ticks.</summary>
    public AudioManager? AudioManager;

    /// <summary>Seconds for the puzzle.</summary>
    public float TotalTime;

    [Runtime] public float CurrentTime { get; private set; }
    [Runtime] public bool IsTimerChallengeAccepted { get; private set; }

    protected override void Started()
    {
        PuzzleManager!.OnPuzzleChallengeAccepted.Add(OnPuzzleTimerChallengeAccepted);
        // Who has solved it has won, however long the cheers take.
        PuzzleManager.OnPlayPuzzleCompletionAnimation.Add(StopClock);
    }

    /// <summary>Who was too fast for the offer, or left before it came, hears of it the next time.</summary>
    protected override void Enabled() => After(OfferSeconds, Offer);

    private void Offer()
    {
        if (!ShowTimerChallengePage || !IsOnAndShown || PuzzleManager!.IsSkipped)
            return;
        // One question after the other.
        if (Interlude.IsGoingOn(Host))
            After(OfferSeconds, Offer);
        else
            PuzzleManager.OnPuzzleChallengeShowPanel.Raise();
    }

    // ---- moves

    public void OnMoveUsed()
    {
        SetMoves(CurrentMove - 1);
        if (CurrentMove == 0)
            PuzzleManager!.OnPuzzleOutOfMoves.Raise();
    }

    public void AddExtraMoves(int moveCount)
    {
        SetMoves(CurrentMove + moveCount);
        UtilityClass.AnalyticsPuzzleMovesBuyMoves(Hub.CurrentLevelName, PuzzleManager!.PuzzleUniqueID, moveCount);
    }

    public void OutOfMovesReset() => SetMoves(TotalMoves);

    private void SetMoves(int moves)
    {
        CurrentMove = moves;
        MoveText?.Text = moves.ToString(CultureInfo.InvariantCulture);
    }

    // ---- time

    public void OnPuzzleTimerChallengeAccepted()
    {
        (IsTimerChallengeAccepted, CurrentTime) = (true, TotalTime);
        ClockPlate?.Show();
    }

    protected override void Frame()
    {
        if (!IsTimerChallengeAccepted)
            return;
        CurrentTime -= Clock.Delta;
        if (CurrentTime <= 0)
        {
            OnPuzzleTimerEnded();
            return;
        }
        TimerText?.Text = UtilityClass.FormatTimer(TimeSpan.FromSeconds(CurrentTime));
        if (CurrentTime <= LastSeconds && pulse is null && ClockPicture is not null)
            Beat(ClockPicture);
    }

    private void Beat(SceneObject clock)
    {
        pulse = clock.Sequence().Next(clock.ScaleTo(ClockSize, BeatSeconds)).Next(clock.ScaleTo(SmallClockSize, BeatSeconds)).Repeat();
        AudioManager?.StartPlayingAudio(0);
    }

    /// <summary>The puzzle goes on; only the reward is lost.</summary>
    public void OnPuzzleTimerEnded()
    {
        StopClock();
        PuzzleManager!.GiveRewardForChallenge = false;
        TimerText?.Object.Hide();
        TimeOutText?.Show();
    }

    private void StopClock()
    {
        IsTimerChallengeAccepted = false;
        pulse?.Kill();
        pulse = null;
        ClockPicture?.LocalScale = new(ClockSize);
        AudioManager?.StopPlayingAudio();
    }
}
