namespace BrindleCove.Engine;

/// <summary>Chooses a number by a knob on a track. It answers on its whole box; beside the track the knob moves along.</summary>
public sealed class Slider : Control, IDragHandler
{
    /// <summary>What an arrow key changes, as a share of the whole.</summary>
    private const float KeyStep = 0.05f;

    private float startShare;

    /// <summary>Every real change, by hand or by code.</summary>
    public SceneEvent<float> Changed { get; } = new();

    /// <summary>The object whose width the knob travels; without one its own.</summary>
    public SceneObject? Track { get; set; }

    public float Min { get; set; }
    public float Max { get; set; } = 1;

    /// <summary>Values lie so far apart; 0 for any value.</summary>
    public float Step { get; set; }

    public float Value
    {
        get;
        set
        {
            if (Step > 0)
                value = Min + MathF.Round((value - Min) / Step) * Step;
            value = Math.Clamp(value, Math.Min(Min, Max), Math.Max(Min, Max));
            if (field == value)
                return;
            field = value;
            LookChanged();
            Changed.Raise(value);
        }
    }

    /// <summary>The value as a share of its range, 0 to 1.</summary>
    [Runtime]
    public float Share
    {
        get => Max == Min ? 0 : (Value - Min) / (Max - Min);
        set => Value = Min + (Max - Min) * Math.Clamp(value, 0, 1);
    }

    protected override bool KeepsPress => true;

    public override void Pressed(PointerEvent pointer)
    {
        base.Pressed(pointer);
        if (!Answers)
            return;
        if (ShareAt(pointer) is >= 0 and <= 1 and var share)
            SetByHand(share);
        startShare = Share - ShareAt(pointer);
    }

    public void Dragged(PointerEvent pointer)
    {
        if (Answers)
            SetByHand(startShare + ShareAt(pointer));
    }

    protected internal override bool TakeKey(KeyPress key)
    {
        var forward = TrackBox.IsMirrored ? Key.Left : Key.Right;
        var back = TrackBox.IsMirrored ? Key.Right : Key.Left;
        var step = Math.Max(KeyStep, Max == Min ? 0 : Step / (Max - Min));
        if (key.Key == forward)
            SetByHand(Share + step);
        else if (key.Key == back)
            SetByHand(Share - step);
        else if (key.Key == Key.Home)
            SetByHand(0);
        else if (key.Key == Key.End)
            SetByHand(1);
        else
            return false;
        return true;
    }

    private Box TrackBox => (Track ?? Object).AddBox();

    private float ShareAt(PointerEvent pointer)
    {
        var box = TrackBox;
        var share = ((Track ?? Object).WorldToLocal(pointer.World).X - box.Min.X) / Math.Max(1, box.Width);
        return box.IsMirrored ? 1 - share : share;
    }

    private void SetByHand(float share)
    {
        var before = Value;
        Share = share;
        if (Value != before)
            TellUsed();
    }
}
