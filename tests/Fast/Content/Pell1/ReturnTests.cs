using BrindleCove.Content.Baking;
using BrindleCove.Playthrough;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Whoever returns to a close-up, perhaps from a lock that he has just opened in it, sees what is new and isn't told once more what he came for.</summary>
public sealed class ReturnTests
{
    public static TheoryData<string> Levels => [.. Enumerable.Range(1, 12).Select(level => $"Pell1/Level{level:00}")];

    [Theory, MemberData(nameof(Levels))]
    public void NoCloseUpRepeatsItself(string level)
    {
        using var run = new LevelRun(level, PlannedScenes.Open(level));
        var caption = run.Hub.AlphaTextManager!.AlphaText!;
        var repeated = new List<string>();
        foreach (var view in run.Hub.ZoomShotManager!.ZoomShots)
        {
            view.OnZoomShotOpened.Raise();
            caption.LocalizationKey = "";
            view.OnZoomShotOpened.Raise();
            if (caption.LocalizationKey.Length > 0)
                repeated.Add($"{view.Name}: {caption.LocalizationKey}");
        }
        Assert.Equal("", string.Join(", ", repeated));
    }
}
