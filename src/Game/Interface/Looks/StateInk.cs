using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Gives the text or symbol on a control the colour of the control's state.</summary>
public sealed class StateInk : Component
{
    private static readonly Colour faded = Colour.Hex("#A9A2A0");

    private Feel? feel;
    private Drawable? ink;
    private TextStyle? carved;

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
        if (ink is Label label && feel.IsOff != carved is not null)
            Flatten(label, feel.IsOff);
    }

    /// <summary>Text that is off casts no shadow.</summary>
    private void Flatten(Label label, bool isFlat)
    {
        if (isFlat)
            (carved, label.Style) = (label.Style, label.Style with { Shadow = 0 });
        else
            (label.Style, carved) = (carved!, null);
    }
}
