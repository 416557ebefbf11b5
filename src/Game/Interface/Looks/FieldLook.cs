using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Writes what a text field holds, with a caret that blinks while it has the focus.</summary>
public sealed class FieldLook : Component
{
    private const double Blink = 1;

    public Label? Text { get; set; }
    public SceneObject? Caret { get; set; }

    protected override void Enabled() => LateFrame();

    protected override void LateFrame()
    {
        if (Get<TextField>() is not { } field || Text is null)
            return;
        var hasFocus = Host.Focus.Control == field;
        var isEmpty = field.Text == "" && !hasFocus;
        Text.Text = isEmpty ? field.Hint : field.Text;
        Text.Opacity = isEmpty ? 0.6f : 1;
        Caret?.SelfShown = hasFocus && Clock.RealSeconds % Blink < Blink / 2;
        Caret?.AddBox().Offset = new(Text.PlaceOf(field.Caret) + 2, 0);
    }
}
