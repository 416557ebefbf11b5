using Pell_Common;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Kit;

// Hints: a list for each background, in the order in which they are given.
public abstract partial class LevelScene
{
    private BaseHintManager? hints;

    /// <summary>The level's own rules for hints. Call it before the lists; without it the nearest deed is shown.</summary>
    protected T HintRules<T>() where T : BaseHintManager, new()
    {
        if (hints is not null)
            throw new InvalidDataException("the rules for hints must be chosen before the first hint.");
        var rules = Below("hints").Add<T>();
        (rules.HintButton, rules.HintGameObject, rules.HandGameObject) = (Frame.HintButton, Frame.Marker, Frame.Hand);
        Hub.BaseHintManager = hints = rules;
        return rules;
    }

    /// <summary>The hints of a background, which come in the order of the backgrounds.</summary>
    protected void Hints(Background background, params HintClueObjects[] clues)
    {
        var rules = hints ?? HintRules<NearestHints>();
        if (rules.HintBGStartIndex.Count == 0)
            rules.HintBGStartIndex.Add(0);
        if (background.Index != rules.HintBGStartIndex.Count - 1)
            throw new InvalidDataException($"the hints of background {background.Index} are out of order.");
        foreach (var clue in clues)
            Only("hint", clue.UniqueID);
        rules.HintClueObjects.AddRange(clues);
        rules.HintBGStartIndex.Add(rules.HintClueObjects.Count);
    }

    /// <param name="next">What follows in the same close-up.</param>
    /// <param name="ends">The hints that it completes; itself, if nothing is given.</param>
    /// <param name="back">What the player is busy with again when this one's close-up is closed, if it lies in another one.</param>
    /// <param name="first">Hints that come before it while they are open, wherever they lie.</param>
    /// <param name="missing">Where to look for the thing that it needs; by default, whatever comes next in the room.</param>
    protected static HintClueObjects Hint(
        int id, HintTarget at, Clue kind = Clue.None, int next = -1, int back = -1, int[]? ends = null, int[]? first = null, int missing = -1)
    {
        at.Answers?.Invoke(id);
        return new()
        {
            Name = at.Button?.Object.Name ?? "", UniqueID = id, HintType = at.Type, Button = at.Button,
            InventoryObjectUniqueID = at.Item, SolvingHintID = at.Solving, NextHintID = next, BackHintID = back, RedirectHintID = missing, OrderIDs = [.. ends ?? [id]],
            IsLast = kind.HasFlag(Clue.Last), IsClose = kind.HasFlag(Clue.Closes), IsCompleted = kind.HasFlag(Clue.Done), CanClick = !kind.HasFlag(Clue.Inert),
            UseRedirectHints = first is not null, RedirectHints = [.. (first ?? []).Select(other => new HintRedirectID { HintID = other, IsRedirect = true })],
        };
    }

    /// <summary>Something to do. Where <see cref="NearestHints"/> find the way to it, no more is needed.</summary>
    /// <inheritdoc cref="Hint"/>
    protected static HintClueObjects Deed(int id, HintTarget at, int[]? first = null) => Hint(id, at, Clue.Last, first: first);

    private void CheckHints()
    {
        if (hints is not { HintClueObjects: var clues })
            return;
        var ids = clues.Select(clue => clue.UniqueID).ToHashSet();
        if (hints.HintBGStartIndex.Count != backgrounds.Count + 1)
            throw new InvalidDataException($"{backgrounds.Count} backgrounds need as many lists of hints.");
        foreach (var clue in clues)
        {
            int[] links = [clue.NextHintID, clue.BackHintID, clue.RedirectHintID, .. clue.OrderIDs, .. clue.RedirectHints.Select(other => other.HintID)];
            if (links.FirstOrDefault(id => id != -1 && !ids.Contains(id), -1) is not -1 and var missing)
                throw new InvalidDataException($"hint {clue.UniqueID} leads to hint {missing}, which isn't there.");
        }
    }
}
