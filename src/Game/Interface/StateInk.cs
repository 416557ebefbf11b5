using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Gives the text or symbol on a control the colour of the control's state.</summary>
public sealed class StateInk : Component
{
    private static readonly Colour faded = Colour.Hex("#A9A2A0");

    private Feel? feel;
    private Drawable? ink;
    private TextStyle? style;

    public Colour Normal { get; set; }

    /// <summary>Under the pointer; without it nothing changes.</summary>
    public Colour? Lit { get; set; }

    protected override void Enabled()
    {
        feel = Object.GetAbove<Feel>();
        ink = Get<Drawable>();
        Frame();
    }

    protected override void Frame()
    {
        if (feel is null || ink is null)
            return;
        ink.Colour = feel.IsOff ? faded : Lit is { } lit && feel.Hover > 0.5f ? lit : Normal;
        if (feel.IsOff == style is null)
            FadeShadow(feel.IsOff);
    }

    private void FadeShadow(bool isOff)
    {
        if (ink is not Label label)
            return;
        if (!isOff)
            label.Style = style!;
        style = isOff ? label.Style : null;
        if (isOff)
            label.Style = label.Style with { Shadow = 0 };
    }
}
