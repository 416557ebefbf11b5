using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Shows what needs no translation: numbers and times.</summary>
public sealed class TextManager : Component
{
    /// <summary>Without one, the label of the same object.</summary>
    public Label? TextUI;

    public void SetTextValue(string value) => (TextUI ??= Get<Label>())?.Text = value;
}
