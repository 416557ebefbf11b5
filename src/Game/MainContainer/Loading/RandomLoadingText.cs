using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Shows another tip each time it comes up.</summary>
public sealed class RandomLoadingText : Component
{
    // Some tips come up more often than others.
    private static readonly string[] loadingTextLocalize =
        ["Text_115", "Text_116", "Text_116", "Text_115", "Text_115", "Text_120", "Text_121", "Text_121", "Text_123", "Text_123"];

    public LocalizeText? loadingLocalizedText;

    protected override void Enabled() =>
        loadingLocalizedText!.LocalizationKey = loadingTextLocalize[Host.Random.Next(loadingTextLocalize.Length)];
}
