using System.Numerics;
using BrindleCove.Engine;

namespace Pell.ExtraPuzzle_2;

/// <summary>A sweet or a nut. It tumbles where the tin sends it.</summary>
public sealed class Colors : Component
{
    /// <summary>From side to side, as it was painted.</summary>
    public const float Size = 140;

    private const float LandSeconds = 0.12f, LeastSeconds = 0.05f;

    /// <summary>Counted from 1; 0 is a nut, which never melts.</summary>
    public int ColorCode;

    public Drawable? spriteRenderer;

    internal void Lie(Vector2 place, float size)
    {
        Object.KillTweens();
        (Object.LocalPosition, Object.LocalScale, Object.LocalAngle, spriteRenderer!.Opacity) = (place, new(size), 0, 1);
        Object.Show();
    }

    /// <returns>Seconds until it lies there.</returns>
    internal float FallTo(Vector2 place, float speed)
    {
        var way = Vector2.Distance(place, Object.LocalPosition);
        if (way < 1)
            return 0;
        var seconds = Math.Max(way / speed, LeastSeconds);
        var size = Object.LocalScale.X;
        Object.MoveLocalTo(place, seconds).With(Ease.InQuad).Then(() => Object.Sequence()
            .Next(Object.ScaleTo(new Vector2(1.1f, 0.88f) * size, LandSeconds / 2)).Next(Object.ScaleTo(size, LandSeconds / 2)));
        Object.TurnTo(0, seconds);
        return seconds;
    }

    internal void FadeOut(float seconds)
    {
        spriteRenderer!.FadeTo(0, seconds).With(Ease.Linear).Then(Object.Hide);
        Object.ScaleTo(Object.LocalScale * 1.25f, seconds);
    }
}
