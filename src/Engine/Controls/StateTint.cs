namespace BrindleCove.Engine;

/// <summary>
/// Tints the picture of a control that has no skin of its own, by the control's state. Switched off, the picture keeps its colour.
/// </summary>
[RunOrder(RunOrder.Engine)]
public sealed class StateTint : Component
{
    /// <summary>Share of the way to the new colour in a second.</summary>
    private const float Speed = 20;

    public Colour Normal { get; set; } = Colour.White;
    public Colour Hover { get; set; } = new(0.96f, 0.96f, 0.96f);
    public Colour Pressed { get; set; } = new(0.78f, 0.78f, 0.78f);
    public Colour Off { get; set; } = new(0.78f, 0.78f, 0.78f, 0.5f);

    protected override void Frame()
    {
        if (Get<Drawable>() is not { } picture || Get<Control>() is not { } control)
            return;
        var target = control.State switch
        {
            ControlState.Hover => Hover, ControlState.Pressed => Pressed, ControlState.Disabled => Off, _ => Normal,
        };
        if (picture.Colour != target)
            picture.Colour = Near(picture.Colour, target) ? target : Colour.Blend(picture.Colour, target, Math.Min(1, Clock.RealDelta * Speed));
    }

    private static bool Near(Colour a, Colour b) =>
        Math.Abs(a.R - b.R) + Math.Abs(a.G - b.G) + Math.Abs(a.B - b.B) + Math.Abs(a.A - b.A) < 0.01f;
}
