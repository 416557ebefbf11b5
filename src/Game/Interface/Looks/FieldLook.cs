using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Game.Interface;

/// <summary>Writes what a text field holds, with a caret that blinks while it has the focus, and covers what goes with the next letter.</summary>
public sealed class FieldLook : Component
{
    private const double Blink = 1;
    private const float CaretRoom = 6, CaretWidth = 3, Veil = 0.35f;

    public Label? Text { get; set; }
    public SceneObject? Caret { get; set; }

    protected override void Enabled() => LateFrame();

    protected override void LateFrame()
    {
        if (Get<TextField>() is not { } field || Text is null)
            return;
        var hasFocus = Host.Focus.Control == field;
        var isEmpty = field.Text == "" && !hasFocus;
        Text.Text = isEmpty ? LocalizationManager.Localize(field.Hint) : field.Text;
        Text.Opacity = isEmpty ? 0.6f : 1;
        Caret?.SelfShown = hasFocus && (field.IsAllChosen || Clock.RealSeconds % Blink < Blink / 2);
        ShowCaret(Text, hasFocus ? Text.PlaceOf(field.Caret) : 0, field.IsAllChosen);
    }

    /// <summary>A text that is longer than its field moves so far that the caret is in sight.</summary>
    private void ShowCaret(Label text, float place, bool isWide)
    {
        var window = text.Object.Parent!.AddBox();
        var width = Math.Max(window.Width, text.PlaceOf(text.Text.Length) + CaretRoom);
        var box = text.Object.AddBox().Anchor(0, 0.5f);
        box.SizeDelta = new(width, window.Height);
        box.Offset = new(Math.Min(0, window.Width - CaretRoom - place), 0);
        if (Caret?.AddBox() is not { } caret)
            return;
        var end = isWide ? text.PlaceOf(text.Text.Length) : CaretWidth;
        caret.SizeDelta = new(end, caret.SizeDelta.Y);
        caret.Offset = new(isWide ? end / 2 : place + CaretWidth / 2, 0);
        Caret.GetOrAdd<Group>().Opacity = isWide ? Veil : 1;
    }
}
