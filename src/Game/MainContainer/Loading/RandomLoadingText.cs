/*
 * Swaps the label's key for a randomly drawn tip on enabling and again after each eight seconds of
 * real time, in a loop without an end of its own.
 */
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Shows one tip after the other, as long as the player has to wait.</summary>
public sealed class RandomLoadingText : Component
{
    private const float SecondsToRead = 8;

    private static readonly string[] loadingTextLocalize = ["Text_115", "Text_116", "Text_120", "Text_121", "Text_123", "Text_124"];

    public LocalizeText? loadingLocalizedText;

    protected override void Enabled() => Run(ShowTips());

    private IEnumerator<Wait> ShowTips()
    {
        while (true)
        {
            // Without the key on show no tip follows itself: with Text_115 up, five remain; a key
            // from outside the list leaves six.
            var others = loadingTextLocalize.Where(tip => tip != loadingLocalizedText!.LocalizationKey).ToArray();
            loadingLocalizedText!.LocalizationKey = others[Host.Random.Next(others.Length)];
            yield return Wait.RealSeconds(SecondsToRead);
        }
    }
}
