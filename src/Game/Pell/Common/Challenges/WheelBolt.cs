using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Lies across the wheels of a lock until the player knows what to set. Who comes back with the answer sees how it gives way.</summary>
public sealed class WheelBolt : Component
{
    private const float RattleDegrees = 1.2f, RattleSeconds = 0.3f, Way = 170, DrawSeconds = 0.5f;

    /// <summary>Until the close-up has opened.</summary>
    private const float Patience = 0.5f;

    private Tween? rattle, draws;
    private bool wasSeen;

    /// <summary>Clip 0 is the bolt that holds, clip 1 the bolt that is drawn.</summary>
    public AudioManager? AudioManager;

    /// <summary>The player looks at the lock.</summary>
    internal void Meet(bool isHeld)
    {
        if (isHeld)
            wasSeen = true;
        else if (wasSeen)
            Draw();
        else if (draws is not { IsRunning: true })
            Object.Hide();
    }

    internal void Rattle()
    {
        if (rattle is { IsRunning: true })
            return;
        rattle = Object.ShakeAngle(RattleDegrees, RattleSeconds);
        AudioManager?.StartPlayingAudio(0);
    }

    private void Draw()
    {
        wasSeen = false;
        After(Patience, () => AudioManager?.StartPlayingAudio(1));
        draws = Object.SlideTo(Object.Box!.Offset - new Vector2(Way, 0), DrawSeconds).After(Patience).Then(Object.Hide);
        Object.Get<Image>()!.FadeTo(0, DrawSeconds).After(Patience);
    }
}
