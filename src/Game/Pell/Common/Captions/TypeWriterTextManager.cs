using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>Writes a text letter by letter, anew each time it is shown.</summary>
[RunOrder(RunOrder.Framework)]
public sealed class TypeWriterTextManager : Component
{
    private const float RestSeconds = 0.15f;

    /// <summary>Between two letters.</summary>
    public float LetterSeconds = 0.1f;

    public string LocalizationKey = "";

    /// <summary>Written when there is no key.</summary>
    public string TextValue = "";

    public Label? Text;
    public SceneEvent OnCompleted = new();

    /// <summary>Clip 0 is a key that is struck.</summary>
    public AudioManager? AudioManager;

    public void StartShowingText()
    {
        StopRoutines();
        Run(Write());
    }

    /// <summary>For whoever reads faster than it writes.</summary>
    public void ShowAll()
    {
        if (Text!.ShownLetters >= Text.LetterCount)
            return;
        StopRoutines();
        Text.ShownLetters = Text.LetterCount;
        AudioManager?.StopPlayingAudio();
        OnCompleted.Raise();
    }

    protected override void Enabled()
    {
        if (LocalizationKey.Length > 0)
            TextValue = LocalizationManager.Localize(LocalizationKey);
        StartShowingText();
    }

    private IEnumerator<Wait> Write()
    {
        (Text!.Text, Text.ShownLetters) = (TextValue, 0);
        for (var letter = 0; letter < Text.LetterCount; letter++)
        {
            if (letter % 2 == 0)
                AudioManager?.StartPlayingAudio(0);
            yield return Wait.Seconds(LetterSeconds);
            Text.ShownLetters = letter + 1;
        }
        AudioManager?.StopPlayingAudio();
        yield return Wait.Seconds(RestSeconds);
        OnCompleted.Raise();
    }
}
