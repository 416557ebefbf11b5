using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>How long the interface takes for its motions, in seconds.</summary>
public static class Pace
{
    public const float Hover = 0.12f;
    public const float Press = 0.08f;
    public const float PanelOpens = 0.24f;
    public const float PanelCloses = 0.16f;
    public const float PageChange = 0.3f;
    public const float Counter = 0.6f;
    public const float Star = 0.35f;

    private const float LeastReading = 2, ReadingALetter = 0.07f;

    /// <summary>Setting of who wants less motion.</summary>
    public const string LessMotion = "Less Motion";

    /// <summary>Seconds that a slow reader needs for a line.</summary>
    public static float ToRead(string line) => Math.Max(LeastReading, ReadingALetter * line.Length);

    /// <summary>The player wants less motion: only fades remain.</summary>
    public static bool IsCalm(GameHost host) => host.Settings.IsOn(LessMotion);
}
