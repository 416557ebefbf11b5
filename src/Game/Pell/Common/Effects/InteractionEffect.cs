using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

public enum InteractionType { Nothing, DoShakeRotation, DoShakeScale, DoShakePosition, DoFadeInFadeOut, DoScale, DoPunchScale }

/// <summary>A motion that an object makes when it is touched, or all the time.</summary>
public abstract class InteractionEffect : Component
{
    public InteractionType objectInteractionType;

    /// <summary>Seconds.</summary>
    public float animationDuration;

    /// <summary>Strength of a shake or punch, or the scale to reach. A turn takes its degrees from x.</summary>
    public Vector2 endVectorValue;

    /// <summary>The motions that all objects know; null for any other.</summary>
    protected Tween? Move(SceneObject item) => objectInteractionType switch
    {
        InteractionType.DoShakeRotation => item.ShakeAngle(endVectorValue.X, animationDuration),
        InteractionType.DoShakeScale => item.ShakeScale(endVectorValue, animationDuration),
        InteractionType.DoPunchScale => item.PunchScale(endVectorValue.X, animationDuration),
        _ => null,
    };
}

/// <summary>Moves a button each time it is clicked, unless it still moves.</summary>
public sealed class ObjectClickEffects : InteractionEffect
{
    private Tween? running;

    /// <summary>Without one, the button of the same object.</summary>
    public PushButton? objectTriggerButton;

    public bool canAnimate;
    public float fadeInValue = 0.5f, fadeOutValue = 1;

    /// <summary>Clip 0 sounds with the effect.</summary>
    public AudioManager? AudioManager;

    public void Animate()
    {
        if (!canAnimate || running is { IsRunning: true })
            return;
        running = Start((objectTriggerButton ??= Object.Require<PushButton>()).Object);
        if (running is not null)
            AudioManager?.StartPlayingAudio(0);
    }

    protected override void Created() => (objectTriggerButton ??= Object.Require<PushButton>()).Clicked.Add(Animate);

    private Tween? Start(SceneObject item) => objectInteractionType switch
    {
        InteractionType.DoShakePosition => item.Shake(endVectorValue, animationDuration),
        InteractionType.DoFadeInFadeOut => item.Sequence().Next(FadeTo(fadeInValue)).Next(FadeTo(fadeOutValue)),
        _ => Move(item),
    };

    private ValueTween FadeTo(float opacity) => objectTriggerButton!.Object.Require<Image>().FadeTo(opacity, animationDuration / 2);
}

/// <summary>Keeps an object in motion.</summary>
public sealed class ObjectVisualEffects : InteractionEffect
{
    /// <summary>The scale to come back to.</summary>
    public Vector2 startVectorValue;

    protected override void Created()
    {
        if (objectInteractionType == InteractionType.DoScale)
            Object.Sequence().Next(Object.ScaleTo(endVectorValue, animationDuration)).Next(Object.ScaleTo(startVectorValue, animationDuration)).Repeat();
        else if (objectInteractionType == InteractionType.DoPunchScale)
            Move(Object);
        else
            Move(Object)?.Repeat();
    }
}
