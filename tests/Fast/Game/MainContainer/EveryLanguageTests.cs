using BrindleCove.Content.Baking;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>All pages outside the levels, in all languages.</summary>
public sealed class EveryLanguageTests
{
    private static readonly SceneDesign[] pages =
        [.. ScenePlanner.AllDesigns.Where(design => design.GetType().Namespace!.StartsWith("BrindleCove.Content.Shell", StringComparison.Ordinal))];

    private static readonly HostOptions content = PlannedScenes.Open(pages.Select(page => page.Name));

    public static TheoryData<string> Pages => [.. pages.Select(page => page.Name)];

    [Theory]
    [MemberData(nameof(Pages))]
    public void TextsFitTheirPlaces(string page)
    {
        var faults = new SortedSet<string>();
        string[] states = ["", .. pages.Single(design => design.Name == page).States.Keys];
        foreach (var state in states)
        {
            using var game = new ShellGame(content: content);
            var load = game.Host.Scenes.Load(page);
            game.Hand.Wait(1);
            if (state != "")
                pages.Single(design => design.Name == page).States[state](load.Scene!);
            foreach (var language in Enum.GetValues<Languages>())
            {
                LocalizationManager.LoadTexts(language);
                LocalizationManager.Language = language.ToString();
                game.Step(2);
                foreach (var label in Labels(load.Scene!).Where(label => label.IsCramped || label.LacksGlyphs))
                    faults.Add($"{label.Object.Path} ({state}): {language} {label.Text}");
            }
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>What can be read. A template on its own may be no page yet.</summary>
    private static IEnumerable<Label> Labels(Scene scene) =>
        scene.Roots.SelectMany(root => root.AllBelow<Label>()).Where(label => label.Text.Length > 0 && label.Object.GetAbove<Canvas>() is not null);
}
