using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A thing that the player drags and that flies by itself: in the bar, in the bag or loose in a scene.</summary>
public abstract class FlyingPicture : LevelComponent
{
    /// <summary>Seconds in which it flies back when nobody takes it.</summary>
    protected const float ReturnSeconds = 0.25f;

    /// <summary>World units above the pointer.</summary>
    private static readonly Vector2 Lift = new(0, 100f / Screen.UnitsPerWorld);

    private Tween? flight, growth;
    private Action? landing;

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

    /// <summary>Hangs it above the pointer, where no finger would hide it.</summary>
    protected void HangAbove(PointerEvent pointer) => Object.Position = pointer.World + Lift;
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
