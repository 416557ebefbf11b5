using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

public enum ShakeEffect { ShakeRotation, Shakeposition, Shakevelocity, ShakeScale }

/// <summary>Something that moves a little when it is touched, for the fun of it.</summary>
public class TapMotion : Component
{
    private const float HopHeight = 0.4f, ShakenBy = 12;

    private Tween? motion;

    public SceneObject objectToAnimate = null!;

    /// <summary>Degrees to the first side; it swings twice as far to the other.</summary>
    public float swingAngle = 15;

    public float swingDuration = 0.5f;

    /// <summary>How much larger it becomes for a moment.</summary>
    public float Punch = 0.2f;

    public ShakeEffect Effect;

    /// <summary>Clip 0 is heard when it swings or shakes.</summary>
    public AudioManager? audioManager;

    public bool Ishappening => motion is { IsRunning: true };

    public void OnButtonClick()
    {
        if (Ishappening)
            return;
        motion = Effect switch
        {
            ShakeEffect.ShakeRotation => SwingObject(),
            ShakeEffect.Shakeposition => MakeJump(),
            ShakeEffect.Shakevelocity => DoShakeRotation(),
            ShakeEffect.ShakeScale => PunchScale(),
            _ => null,
        };
    }

    private Sequence SwingObject()
    {
        audioManager?.StartPlayingAudio(0);
        return Object.Sequence()
            .Next(objectToAnimate.TurnTo(swingAngle, swingDuration / 2).With(Ease.OutQuad))
            .Next(objectToAnimate.TurnTo(-2 * swingAngle, swingDuration).With(Ease.InOutQuad))
            .Next(objectToAnimate.TurnTo(0, swingDuration / 2).With(Ease.OutQuad));
    }

    private ValueTween MakeJump() => objectToAnimate.HopTo(objectToAnimate.Position, HopHeight, swingDuration);

    private ValueTween DoShakeRotation()
    {
        audioManager?.StartPlayingAudio(0);
        return objectToAnimate.ShakeAngle(ShakenBy, swingDuration);
    }

    private ValueTween PunchScale() => objectToAnimate.PunchScale(Punch, swingDuration, vibrations: 1);
}
