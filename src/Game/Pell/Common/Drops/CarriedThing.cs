using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A thing that the player drags and drops, and that flies by itself: out of the bar, out of the bag or loose in a scene.</summary>
public abstract class CarriedThing : LevelComponent
{
    /// <summary>Seconds in which it flies back when nobody takes it.</summary>
    protected const float ReturnSeconds = 0.25f;

    private Tween? flight, growth;
    private Action? landing;

    /// <summary>What steps know it by.</summary>
    public abstract int UniqueID { get; }

    /// <summary>It can be used as it is.</summary>
    public virtual bool IsReady => true;

    /// <summary>It was dropped, and stays there, hardly seen, until the way to where it is wanted is free.</summary>
    public bool IsWaiting
    {
        get;
        set
        {
            field = value;
            Object.GetOrAdd<Group>().Opacity = value ? 0.35f : 1;
        }
    }

    /// <summary>A step begins with it.</summary>
    public abstract void BeginUse();

    /// <summary>The step is over.</summary>
    public virtual void EndUse() { }

    /// <summary>Nobody takes it: it flies back to where it came from.</summary>
    public abstract void Return();

    protected void FlyTo(Vector2 place, float seconds, Action? landed = null, float? scale = null)
    {
        StopFlight();
        Object.Show();
        flight = Object.MoveTo(place, seconds).With(Ease.InFlash);
        growth = scale is { } size ? Object.ScaleTo(size, seconds).With(Ease.InFlash) : null;
        After(seconds, landing = () =>
        {
            StopFlight();
            Object.Position = place;
            landed?.Invoke();
        });
    }

    public void StopFlight()
    {
        flight?.Kill();
        growth?.Kill();
        if (landing is not null)
            Cancel(landing);
    }
}

/// <summary>What the pointer drags when it drags a thing: the thing itself, or its place in the bar.</summary>
public interface ICarrier
{
    /// <summary>The thing that is on its way with the pointer.</summary>
    CarriedThing? Carried { get; }
}

public static class PictureSizes
{
    /// <summary>Shows a picture as large as fits a square.</summary>
    public static void Show(this Image image, Picture? picture, float side)
    {
        image.Picture = picture;
        image.FitInto(side);
    }

    /// <summary>Makes the picture as large as fits a square, with its proportions kept.</summary>
    public static void FitInto(this Image image, float side)
    {
        image.KeepsProportions = true;
        image.Object.AddBox().Size = new(side);
    }
}
