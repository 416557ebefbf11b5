using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>Says some lines, each for so long, and changes one thing for another.</summary>
public sealed class SceneOnOff : Component
{
    private bool isSpeaking;

    public SceneObject? sceneOff, sceneOn, dialoguePanel;
    public LocalizeText? CharName, Dialog;

    /// <summary>Keys of the lines, and of who speaks each.</summary>
    public List<string> texts = [], characterText = [];

    public float displayDuration = 1;

    /// <summary>Each line is said once.</summary>
    [Runtime] public int currentIndex { get; private set; }

    public void OnDialog()
    {
        // Who asks twice would miss every second line.
        if (isSpeaking)
            return;
        dialoguePanel?.Show();
        Run(Speak());
    }

    public void offdialog() => dialoguePanel?.Hide();

    public void sceneOnOff()
    {
        sceneOff?.Hide();
        sceneOn?.Show();
    }

    // Who has left the room has heard enough.
    protected override void Disabled()
    {
        isSpeaking = false;
        offdialog();
    }

    private IEnumerator<Wait> Speak()
    {
        isSpeaking = true;
        for (; currentIndex < texts.Count; currentIndex++)
        {
            CharName?.LocalizationKey = characterText[currentIndex];
            Dialog?.LocalizationKey = texts[currentIndex];
            dialoguePanel?.Show();
            yield return Wait.Seconds(displayDuration);
        }
        isSpeaking = false;
        offdialog();
    }
}
