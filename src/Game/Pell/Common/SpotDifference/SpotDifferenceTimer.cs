using System.Globalization;
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>Counts down the seconds of a spot-the-difference game.</summary>
public sealed class SpotDifferenceTimer : Component
{
    private const float Seconds = 21, LastSeconds = 5;

    private static readonly Colour Warning = new(1, 0, 0);

    private bool isRunning;

    public TextManager? TimerText;

    /// <summary>Told when the time is over.</summary>
    public SpotDifferenceManager? SpotDifferenceManager;

    [Runtime] public float Timer { get; private set; } = Seconds;

    public void StartTimer()
    {
        ResetTimer();
        isRunning = true;
    }

    public void StopTimer() => isRunning = false;

    public void ResetTimer() => SetTime(Seconds);

    protected override void Frame()
    {
        if (!isRunning)
            return;
        SetTime(Timer - Clock.Delta);
        if (Timer > 0)
            return;
        StopTimer();
        SpotDifferenceManager?.OnTimerComplete();
    }

    private void SetTime(float seconds)
    {
        Timer = seconds;
        TimerText?.SetTextValue(((int)seconds).ToString(CultureInfo.InvariantCulture));
        TimerText?.TextUI?.Colour = seconds < LastSeconds ? Warning : Colour.White;
    }
}
