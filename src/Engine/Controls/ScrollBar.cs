namespace BrindleCove.Engine;

/// <summary>Shows which part of a scroll view is in sight, and moves it.</summary>
public sealed class ScrollBar : Control, IDragHandler
{
    private float grip;

    public ScrollView? View { get; set; }
    public bool IsVertical { get; set; } = true;

    /// <summary>Length of the knob as a share of the bar.</summary>
    [Runtime] public float KnobShare => View is null ? 1 : Math.Clamp(Part(View.ShownShare), 0.08f, 1);

    /// <summary>Where the knob begins, as a share of the bar from its start or top.</summary>
    [Runtime]
    public float KnobStart
    {
        get
        {
            var position = View is null ? 0 : Part(View.Position);
            return Math.Clamp(IsVertical ? 1 - position : position, 0, 1) * (1 - KnobShare);
        }
    }

    protected override bool KeepsPress => true;

    public override void Pressed(PointerEvent pointer)
    {
        base.Pressed(pointer);
        var at = ShareAt(pointer);
        // Beside the knob the bar takes it under the pointer.
        grip = at >= KnobStart && at <= KnobStart + KnobShare ? at - KnobStart : KnobShare / 2;
        Move(at);
    }

    public void Dragged(PointerEvent pointer) => Move(ShareAt(pointer));

    private void Move(float at)
    {
        if (View is null || !Answers || KnobShare >= 1)
            return;
        var share = Math.Clamp((at - grip) / (1 - KnobShare), 0, 1);
        View.Position = IsVertical ? View.Position with { Y = 1 - share } : View.Position with { X = share };
    }

    private float ShareAt(PointerEvent pointer)
    {
        var box = Object.AddBox();
        var place = Object.WorldToLocal(pointer.World) - box.Min;
        var along = place.X / Math.Max(1, box.Width);
        return IsVertical ? 1 - place.Y / Math.Max(1, box.Height) : box.IsMirrored ? 1 - along : along;
    }

    private float Part(System.Numerics.Vector2 pair) => IsVertical ? pair.Y : pair.X;
}
