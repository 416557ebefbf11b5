using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using UTF;

namespace Pell_Common;

/// <summary>
/// Counts the play time of a level over all visits. What the player reads or watches costs him none, nor does looking around. The longer of
/// two ways counts as much as the shorter one.
/// </summary>
public sealed class TimerManager : LevelComponent
{
    private const float FirstSave = 1, SaveInterval = 60;

    /// <summary>Seconds after the last touch until the clock rests.</summary>
    private const float Busy = 8;

    private int shownSeconds = -1;
    private double lastTouch;

    public TextManager? TimerText;

    /// <summary>Seconds played.</summary>
    [Runtime] public float Timer { get; private set; }

    /// <summary>Neither counts nor saves.</summary>
    [Runtime] public bool IsStopTimer { get; private set; }

    public void StopTimer(bool value) => IsStopTimer = value;

    public void UpdateTimerData()
    {
        if (IsStopTimer)
            return;
        var times = SaveManager.LevelTimerData.JSONLevelTimer;
        var entry = times.Find(IsThisLevel);
        if (entry is null)
            times.Add(entry = new() { key = Hub.CurrentLevelName });
        entry.value = Timer;
        SaveManager.SaveTimerData(Hub.GetFolderName());
    }

    protected override void Created()
    {
        lastTouch = Clock.Seconds;
        SaveManager.LoadTimerData(Hub.GetFolderName());
        Timer = SaveManager.LevelTimerData.JSONLevelTimer.Find(IsThisLevel)?.value ?? 0;
        Every(FirstSave, SaveInterval, UpdateTimerData);
        Hub.Saved += UpdateTimerData;       // who is killed keeps the time of his last step
    }

    protected override void Frame()
    {
        if (Host.Pointer is { IsHeld: true } or { Wheel: not 0 } || Host.Keyboard.AnyWentDown)
            lastTouch = Clock.Seconds;
        if (!IsStopTimer && !Interlude.IsGoingOn(Host) && Clock.Seconds - lastTouch < Busy)
            Timer += Clock.Delta * (Hub.ProgressManager?.ShareOfShortestWay ?? 1);
        if (shownSeconds == (int)Timer)
            return;
        shownSeconds = (int)Timer;
        TimerText?.SetTextValue(UtilityClass.SecondsToHoursFormat(shownSeconds));
    }

    private bool IsThisLevel(JSONLevelTimer entry) => entry.key == Hub.CurrentLevelName;
}
