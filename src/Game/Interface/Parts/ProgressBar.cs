using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>A groove with warm light in it up to a share.</summary>
public sealed class ProgressBar : Component
{
    private const float Edge = 3;

    /// <summary>The light, a child that covers the groove from its start.</summary>
    public SceneObject? Fill { get; set; }

    /// <summary>0 to 1.</summary>
    public float Value
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            Show();
        }
    }

    /// <summary>Runs to a value instead of jumping.</summary>
    public void RunTo(float value) => this.Change(Value, value, Pace.Counter, share => Value = share).InRealTime();

    protected override void Enabled() => Show();

    private void Show()
    {
        if (Fill is null || !IsOnAndShown)
            return;
        var box = Fill.AddBox();
        var groove = Object.AddBox();
        // As long as it is high at least, or it would have no round ends.
        var least = groove.Width > 0 ? groove.Height / groove.Width : 0;
        box.AnchorMin = new(0, 0);
        box.AnchorMax = new(Math.Max(least, Value), 1);
        box.SizeDelta = new(-2 * Edge, -2 * Edge);
        Fill.SelfShown = Value > 0;
    }
}
