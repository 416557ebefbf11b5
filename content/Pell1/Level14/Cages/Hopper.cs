using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Somebody who goes by hops. He is seen as soon as he goes.</summary>
/// <param name="who">Was put there.</param>
internal sealed class Hopper(AnimationClip clip, Thing who, SKPoint start, float time)
{
    private readonly SKPoint start = start;
    private SKPoint here = start;

    /// <summary>When he has arrived.</summary>
    public float Time { get; private set; } = time;

    /// <param name="high">How far above the higher one of both places.</param>
    public Hopper Hop(float x, float y, float seconds, float high)
    {
        var (top, middle, until) = (MathF.Min(here.Y, y) - high, Time + seconds * 0.4f, Time + seconds);
        clip.Shift(who, here.X + (x - here.X) * 0.45f - start.X, start.Y - top, Time, middle, Ease.OutQuad).Shift(who, x - start.X, start.Y - y, middle, until, Ease.InQuad);
        (here, Time) = (new(x, y), until);
        return this;
    }

    /// <summary>In hops of the same length.</summary>
    public Hopper GoTo(SKPoint to, float length, float seconds, float high)
    {
        var (from, hops) = (here, (int)MathF.Ceiling(SKPoint.Distance(here, to) / length));
        for (var i = 1; i <= hops; i++)
            Hop(from.X + (to.X - from.X) * i / hops, from.Y + (to.Y - from.Y) * i / hops, seconds, high);
        return this;
    }

    public Hopper Waits(float seconds)
    {
        Time += seconds;
        return this;
    }
}
