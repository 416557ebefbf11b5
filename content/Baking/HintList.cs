/*
 * Lists a level's hints as text, one line for each clue in the hint manager's order. Of composes
 * the scene's design and gathers its components, then joins the clue's room, the action from
 * Describe, the links from Follow and the rules that name the clue. It is an iterator, so
 * composing and its exceptions wait until the caller enumerates.
 */
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Baking;

/// <summary>The hints of a level in words: numbers alone can't be reviewed, nor tell why somebody got stuck.</summary>
public static class HintList
{
    /// <exception cref="BakeException">It is no level, or has no hints.</exception>
    public static IEnumerable<string> Of(string scene)
    {
        var design = ScenePlanner.AllDesigns.First(design => design.Name == scene).Compose();
        var parts = design.Roots.SelectMany(root => root.AllBelow<Component>(includeHidden: true)).ToList();
        if (parts.OfType<BaseHintManager>().FirstOrDefault() is not { } hints)
            throw new BakeException($"{scene} has no hints.");
        var hub = parts.OfType<BaseLevelManager>().First();
        var rules = (hints as LevelHints)?.ListRules().ToList() ?? [];
        foreach (var (place, clue) in hints.HintClueObjects.Index())
        {
            // The last room whose first clue isn't after this one: with starts 0, 5, 5, clue 5
            // falls in room 2, and room 1 has none.
            var room = hints.HintBGStartIndex.FindLastIndex(start => start <= place);
            var speaking = rules.Where(rule => rule.Hints.Contains(clue.UniqueID)).GroupBy(rule => rule.Place, rule => rule.Row)
                .Select(rows => $"{rows.Key} {string.Join(' ', rows)}");
            yield return $"{clue.UniqueID,4}  {hub.BGs[room].Name,-16} {Describe(clue, hub),-44} {string.Join("; ", [.. Follow(clue), .. speaking])}".TrimEnd();
        }
    }

    private static string Describe(HintClueObjects clue, BaseLevelManager hub)
    {
        // A button on an "anchor" object is called by its parent's name, which tells more.
        var thing = clue.Button?.Object is { Name: "anchor", Parent: { } owner } ? owner.Name : clue.Button?.Object.Name;
        var item = hub.InventoryObjectManager!.FindInventoryObject(clue.InventoryObjectUniqueID)?.Name;
        // The null check keeps a clue without a button from matching a zoom shot without one.
        return clue.HintType switch
        {
            HintType.Inventory => $"use {item} on {thing}",
            HintType.InnerPanel => $"look at {item}",
            HintType.Solving => $"lock {clue.SolvingHintID}",
            HintType.Nothing => "nothing",
            _ when hub.ZoomShotManager!.ZoomShots.Find(zoom => zoom.TriggerButton == clue.Button && clue.Button is not null) is { } zoom => $"open zoom shot {zoom.UniqueID}, {thing}",
            _ => $"touch {thing}",
        };
    }

    private static IEnumerable<string> Follow(HintClueObjects clue)
    {
        // Silent in the plain case: clue 7 with order [7] adds nothing, with [7, 8] it gives "ends
        // 7 8".
        if (clue.IsLast || clue.OrderIDs is not [var own] || own != clue.UniqueID)
            yield return $"ends {string.Join(' ', clue.OrderIDs)}";
        if (clue.IsClose)
            yield return "closes";
        else if (clue.NextHintID != -1)
            yield return $"then {clue.NextHintID}";
        if (clue.RedirectHints.Count > 0)
            yield return $"after {string.Join(' ', clue.RedirectHints.Select(other => other.HintID))}";
    }
}
