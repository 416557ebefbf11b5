using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Writes the chosen option on an option list.</summary>
public sealed class ChoiceLook : Component
{
    public Label? Text { get; set; }

    protected override void Enabled() => LateFrame();

    protected override void LateFrame() => Text?.Text = Get<OptionList>()?.SelectedText ?? "";
}
