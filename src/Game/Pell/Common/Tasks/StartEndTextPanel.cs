using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>Tells the story before and after a level.</summary>
public sealed class StartEndTextPanel
{
    public SceneObject? StartEndGameObject;
    public LocalizeText? CharacterNameText, StartEndText;
    public PushButton? StartEndCloseButton;
    public string StartCharNameLocalizationText = "", EndCharNameLocalizationText = "";
    public string StartLocalizationText = "", EndLocalizationText = "";

    public void ShowStartText() => Show(StartCharNameLocalizationText, StartLocalizationText);
    public void ShowEndText() => Show(EndCharNameLocalizationText, EndLocalizationText);
    public void HideStartEndText() => StartEndGameObject?.Hide();

    private void Show(string speaker, string text)
    {
        StartEndGameObject?.Show();
        CharacterNameText?.LocalizationKey = speaker;
        StartEndText?.LocalizationKey = text;
    }
}
