/*
 * Loads each level that has a table of texts and writes its texts, language by language, into the
 * labels where they appear. PlacesIn pairs keys with labels from dialogues, tasks, inventory and
 * fixed texts; a key without such a place is tried in the level's caption. A label that is cramped
 * or lacks glyphs makes a fault, and the faults are gathered so that one run names them all.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Tests.Game.MainContainer;
using Orvel_Kestrin;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>All that is said, written and asked in the levels, in each language that they speak.</summary>
public sealed class LevelTextTests
{
    /// <summary>
    /// Must stand above content, since static fields are set in the order in which they are written
    /// and content is opened for these levels. Scenes without a table are left out here, which is
    /// why the test may take the table for granted.
    /// </summary>
    private static readonly string[] levels = [.. Bakery.AllScenes.Where(scene => scene.StartsWith("Pell1/", StringComparison.Ordinal) && TextSource.Find(scene) is not null)];
    private static readonly HostOptions content = PlannedScenes.Open(levels);

    public static TheoryData<string> Levels => [.. levels];

    [Theory]
    [MemberData(nameof(Levels))]
    public void TextsFitTheirPlaces(string level)
    {
        using var game = new ShellGame(content: content);
        var load = game.Host.Scenes.Load(level);
        game.Hand.Wait(1);
        var scene = load.Scene!;
        // One key may stand in several places, so this is a lookup. It also gives an empty
        // sequence for a key it doesn't know, on which the fallback to the caption rests.
        var places = PlacesIn(scene).Where(text => text.Place is not null).ToLookup(text => text.Key, text => text.Place!);
        var caption = All<AlphaTextManager>(scene).Select(captions => captions.AlphaText).First(text => text is not null)!;
        var table = TextSource.Find(level)!;
        var faults = new SortedSet<string>(StringComparer.Ordinal);
        foreach (var language in table.Languages.Select(Enum.Parse<Languages>))
        {
            LocalizationManager.LoadTexts(language);
            LocalizationManager.Language = language.ToString();
            // The union takes in both sides: keys that the scene uses, even if the table lacks
            // them, and keys of the table that no place in the scene uses.
            foreach (var key in places.Select(place => place.Key).Where(key => key.Length > 0).Union(table.Texts.Keys))
            {
                // The same key can be paired with the same label more than once, for instance by
                // two dialogues, and is then measured once.
                foreach (var place in places[key].DefaultIfEmpty(caption).Distinct())
                {
                    var label = place.TextUI ?? place.Object.Require<Label>();     // hidden ones were never shown
                    label.Text = LocalizationManager.Localize(key);
                    if (label.IsCramped || label.LacksGlyphs)
                        faults.Add($"{language} {key} in {label.Object.Path}: {label.Text}");
                }
            }
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>Where each text stands that isn't told in a caption.</summary>
    private static IEnumerable<(string Key, LocalizeText? Place)> PlacesIn(Scene scene)
    {
        // Rows are laid out only while they are seen; those of pages have tests of their own.
        foreach (var text in All<LocalizeText>(scene).Where(text => text.Object.GetAbove<Layout>() is null))
            yield return (text.LocalizationKey, text);
        foreach (var talk in All<BaseDialogueManager>(scene))
        {
            foreach (var line in talk.dialogueList.SelectMany(dialogue => dialogue.DialogueText))
                yield return (line, talk.dialogueText);
            foreach (var name in talk.dialogueList.SelectMany(dialogue => dialogue.characterNameText))
                yield return (name, talk.charNameText);
        }
        foreach (var tasks in All<TaskManager>(scene))
        {
            foreach (var task in tasks.TaskTexts)
            {
                // A task is written in two labels of the phone, which may differ in size, so it
                // has to fit both.
                yield return (task, tasks.LevelPhone.taskText);
                yield return (task, tasks.LevelPhone.NoteText);
            }
            // The texts for the start and the end share one label.
            yield return (tasks.StartEndTextPanel.StartLocalizationText, tasks.StartEndTextPanel.StartEndText);
            yield return (tasks.StartEndTextPanel.EndLocalizationText, tasks.StartEndTextPanel.StartEndText);
        }
        foreach (var items in All<InventoryObjectManager>(scene))
        {
            // Whatever is collected is named in the same frame, so each text is measured there.
            foreach (var piece in items.InventoryObject.SelectMany(item => item.Collectables))
                yield return (piece.LocalizationText, items.CollectableItemFrame.collectedItemText);
        }
    }

    /// <summary>
    /// Hidden objects count too, as much of a level isn't on show when it has just been loaded.
    /// </summary>
    private static IEnumerable<T> All<T>(Scene scene) where T : class => scene.Roots.SelectMany(root => root.AllBelow<T>(includeHidden: true));
}
