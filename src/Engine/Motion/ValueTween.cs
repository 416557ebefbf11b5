using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>A tween that changes a value from what it is at the beginning.</summary>
public abstract class ValueTween : Tween
{
    private readonly double duration;
    private double time;
    private bool goesBack;
    private bool hasBegun;
    private Ease ease;

    private protected ValueTween(SceneObject item, Component? component, float seconds) : base(item, component) => duration = seconds;

    public ValueTween With(Ease newEase)
    {
        ease = newEase;
        return this;
    }

    /// <summary>Goes there, back, there again: so many ways in all.</summary>
    public ValueTween BackAndForth(int ways = Endless)
    {
        goesBack = true;
        return this.Repeat(ways);
    }

    private protected sealed override double Play(double seconds)
    {
        if (!hasBegun)
        {
            hasBegun = true;
            Begin();
        }
        time += seconds;
        var left = Plays == Endless ? GoesOn : time - duration * Plays;
        if (left >= -Tolerance)
        {
            Apply(goesBack && Plays % 2 == 0 ? 0 : 1);
            return Math.Max(0, left);
        }
        Apply(ease.At(ShareOfTime()));
        return GoesOn;
    }

    private protected sealed override void Rewind()
    {
        time = 0;
        if (hasBegun)
            Apply(0);
    }

    private float ShareOfTime()
    {
        if (duration <= 0)
            return 1;
        var plays = time / duration;
        var share = plays - Math.Floor(plays);
        return (float)(goesBack && (long)plays % 2 == 1 ? 1 - share : share);
    }

    /// <summary>Reads the start value.</summary>
    private protected abstract void Begin();

    /// <summary>Sets the value for a share of the way: 0 is exactly the start, 1 exactly the end.</summary>
    private protected abstract void Apply(float share);
}

/// <summary>What the end of a blend means: a value, a change of the start value, or a direction in degrees.</summary>
internal enum BlendKind { Absolute, Relative, Angle }

/// <summary>Leads a property straight to its end.</summary>
internal sealed class Blend<T>(
    SceneObject item, Component? component, T target, Property<T> property, Vector4 end, float seconds,
    BlendKind kind = BlendKind.Absolute)
    : ValueTween(item, component, seconds)
{
    private Vector4 start;
    private Vector4 way;
    private Vector4 last;

    private protected override void Begin()
    {
        start = property.Read(target);
        way = kind switch
        {
            BlendKind.Relative => end,
            BlendKind.Angle => new(Angles.Between(start.X, end.X), 0, 0, 0),
            _ => end - start,
        };
        last = kind == BlendKind.Relative ? start + end : end;
    }

    private protected override void Apply(float share) => property.Write(target, share == 1 ? last : start + way * share);
}
