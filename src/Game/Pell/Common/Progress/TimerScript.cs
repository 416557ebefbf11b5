using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Shows how long an earn-coin game has been played.</summary>
public sealed class TimerScript : Component
{
    private float timer;

    public Label? timerText;

    public void resetTime() => timer = 0;

    protected override void Frame()
    {
        timer += Clock.Delta;
        timerText?.Text = $"{(int)timer / 60:00}:{(int)timer % 60:00}";
    }
}
