/*
 * Searches pages, toys and the surroundings of level boards for texts that don't fit or lack
 * glyphs, panels that reach beyond the screen, and rows that overflow. Faults does most of the
 * work: it loads a scene in a new game, brings it into a state, and goes through the languages
 * while collecting faults as lines of text. The tests choose scenes and states, and AssertNone
 * prints the whole list, so one failure names everything that was found. Banners have a loop of
 * their own, since they are shown by a call and not by a scene.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Content.Fixtures.KeepersHut;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>All pages and toys outside the levels, and what stands around the boards and pictures of every level, in all languages.</summary>
public sealed class EveryLanguageTests
{
    /// <summary>Until all that a page shows one after the other is there.</summary>
    private const float Settling = 1.5f;

    /// <summary>
    /// Chosen by type or namespace, so a new toy or shell page is tested without being listed here.
    /// </summary>
    private static readonly SceneDesign[] pages =
        [.. ScenePlanner.AllDesigns.Where(design => design is ToyScene || design.GetType().Namespace!.StartsWith("BrindleCove.Content.Shell", StringComparison.Ordinal))];

    private static readonly HostOptions content = PlannedScenes.Open(pages.Select(page => page.Name));

    /// <summary>
    /// Names instead of designs, so that each page becomes a test case of its own; the test finds
    /// the design again by its name, which has to be unique.
    /// </summary>
    public static TheoryData<string> Pages => [.. pages.Select(page => page.Name)];

    [Theory]
    [MemberData(nameof(Pages))]
    public void TextsFitTheirPlaces(string page)
    {
        var states = pages.Single(design => design.Name == page).States;
        // Looks at the page as it opens and then at each of its states. Every call of Faults
        // starts its own game, so no state inherits anything from the one before.
        AssertNone(Faults(page, _ => { }).Concat(states.SelectMany(state => Faults(page, state.Value).Select(fault => $"{state.Key}: {fault}"))));
    }

    [Theory]
    [InlineData("puzzle 1")]
    [InlineData("game 1")]
    [InlineData("zoom 3")]
    [InlineData("search 1")]
    [InlineData("differences")]
    public void SoDoThoseAroundTheBoardsOfLevels(string state)
    {
        var hut = new KeepersHutScene();
        AssertNone(Faults(hut.Name, scene =>
        {
            // Has to come before the state is applied: it lets every solving manager of the scene
            // show its canvas.
            scene.Host.Scenes.Find<MainContainerLevelManager>(scene)!.SolvingManagers.ForEach(solving => solving.CanShowSolvingCanvas = true);
            hut.States[state](scene);
        }));
    }

    [Fact]
    public void SoDoBannersWithLongNames()
    {
        using var game = new ShellGame(content: content);
        var faults = new SortedSet<string>();
        foreach (var language in Enum.GetValues<Languages>())
        {
            LocalizationManager.LoadTexts(language);
            LocalizationManager.Language = language.ToString();
            // The type travels as plain text, so a banner also has to cope with one that the enum
            // doesn't have.
            foreach (var kind in Enum.GetNames<NotificationRequestType>().Append("unknown"))
            {
                var banner = PushBanner.Show(game.Host, new() { Type = kind, SenderName = "Wilhelmina Hammersmith-Wyatt" });
                game.Step(2);
                var label = banner.Object.AllBelow<Label>().First();
                if (label.IsCramped || label.LacksGlyphs)
                    faults.Add($"{language} {label.Text}");
                // Takes the banner away with its parent, so that the many rounds in this one game
                // don't pile up.
                banner.Object.Parent!.Destroy();
            }
        }
        AssertNone(faults);
    }

    private static void AssertNone(IEnumerable<string> faults) => Assert.True(!faults.Any(), string.Join('\n', faults));

    private static SortedSet<string> Faults(string scene, Action<Scene> show)
    {
        // A set, so a fault that is met twice is listed once, and the list is in order.
        var faults = new SortedSet<string>();
        using var game = new ShellGame(content: content);
        var load = game.Host.Scenes.Load(scene);
        game.Hand.Wait(1);
        show(load.Scene!);
        game.Hand.Wait(Settling);
        var shown = game.Host.Scenes.All.Last(open => open.Name == scene);      // some states open it anew
        // Rows are measured once, before the languages change. Only vertical stacks and grids
        // count, and a child's lower edge is its pivot times its height minus its offset. With a
        // pivot of 0.5, a height of 100 and an offset of -380 the edge lies at 430, which is a
        // fault in a layout 400 high, as only 1 unit of excess is allowed.
        foreach (var crammed in shown.Roots.SelectMany(root => root.AllBelow<Layout>()).Where(IsCrammed))
            faults.Add($"{crammed.Object.Path}: its rows stand over its lower edge");
        foreach (var language in Enum.GetValues<Languages>())
        {
            LocalizationManager.LoadTexts(language);
            LocalizationManager.Language = language.ToString();
            game.Step(2);
            // Tests two opposite corners of the frame, the title's parent and the close button.
            // Parts that a panel lacks are left out, and a panel that no camera shows has no
            // fault.
            foreach (var panel in shown.Roots.SelectMany(root => root.AllBelow<Panel>()).Where(StandsOut))
                faults.Add($"{panel.Object.Path}: {language} doesn't lie on the screen");
            // In a button, three lines are a fault even if the label itself isn't cramped. Empty
            // labels and those outside a canvas are passed over.
            foreach (var label in Labels(shown).Where(label => label.IsCramped || label.LacksGlyphs || IsCrowded(label)))
                faults.Add($"{label.Object.Path}: {language} {label.Text}");
        }
        return faults;
    }

    /// <summary>Rows that don't fit lie on a frame, or on what comes below.</summary>
    private static bool IsCrammed(Layout layout) => layout is Stack { IsVertical: true } or Grid && layout.Object.Children.Any(child =>
        child is { SelfShown: true, Box: { } box } && child.Get<LayoutItem>() is not { IsFree: true } && box.Pivot.Y * box.Height - box.Offset.Y > layout.Object.Box!.Height + 1);

    /// <summary>A part of its frame, its title or its close button lies beside the screen.</summary>
    private static bool StandsOut(Panel panel) => Camera.Showing(panel.Object) is { } camera
        && new[] { panel.Object, panel.Title?.Object.Parent, panel.CloseButton?.Object }.OfType<SceneObject>().Any(part =>
            part.Box is { } box && new[] { box.Min, box.Max }.Any(corner => !part.Host.Screen.Holds(camera.WorldToScreen(part.LocalToWorld(corner)))));

    /// <summary>A button has room for two lines.</summary>
    private static bool IsCrowded(Label label) => label.LineCount > 2 && label.Object.GetAbove<ButtonFace>() is not null;

    /// <summary>What can be read. A template on its own may be no page yet.</summary>
    private static IEnumerable<Label> Labels(Scene scene) =>
        scene.Roots.SelectMany(root => root.AllBelow<Label>()).Where(label => label.Text.Length > 0 && label.Object.GetAbove<Canvas>() is not null);
}
