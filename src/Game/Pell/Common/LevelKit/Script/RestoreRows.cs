namespace Pell_Common.LevelKit;

/// <summary>Runs the steps of a level that is opened again, marker by marker. A later row may undo an earlier one.</summary>
public sealed class RestoreRows
{
    private readonly Func<string, bool>? isStored;
    private readonly HashSet<string> markers = [];

    internal RestoreRows(Func<string, bool> isStored) => this.isStored = isStored;

    /// <summary>Runs nothing: it only learns what is asked for.</summary>
    internal RestoreRows() { }

    /// <summary>What was asked for. Each must be stored somewhere.</summary>
    internal IReadOnlySet<string> Markers => markers;

    public void On(string marker, Action step) => OnAny([marker], step);

    /// <summary>A later marker may have settled what the step was about.</summary>
    public void On(string marker, string unless, Action step)
    {
        var wasReached = Asks(marker);
        var isSettled = Asks(unless);
        if (wasReached && !isSettled)
            step();
    }

    public void OnAny(string[] any, Action step)
    {
        if (any.Count(Asks) > 0)
            step();
    }

    /// <summary>For steps that look for themselves whether there is something to do, such as counted ones.</summary>
    public void Always(Action step)
    {
        if (isStored is not null)
            step();
    }

    /// <summary>Things that were found in a hidden-object scene, each by its own marker.</summary>
    public void Finds(HiddenGameManager game)
    {
        foreach (var (group, split) in game.HiddenGameSplits.Index())
            foreach (var (i, thing) in split.HiddenGameObjectIndex.Index())
                if (Asks(game.HiddenGameObjects[thing].Marker))
                    game.LoadOnSplitObjectCollected(i, group);
    }

    private bool Asks(string marker)
    {
        markers.Add(marker);
        return isStored?.Invoke(marker) == true;
    }
}
