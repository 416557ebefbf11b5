using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>
/// The story of a level. Each of its steps is one method, for live play and for a level that is opened again: then the script runs the
/// steps that the record tells of once more, and its verbs leave out what was only for the moment and what was done already.
/// </summary>
[RunOrder(RunOrder.LevelScript)]
public abstract partial class LevelScript : Component
{
    /// <summary>Scenes link it by a name of the level's own.</summary>
    protected abstract BaseLevelManager Hub { get; }

    /// <summary>The level is being put back as it was left.</summary>
    protected bool IsRestoring { get; private set; }

    /// <summary>Names the step that belongs to each marker, in the order in which they are run.</summary>
    protected abstract void Restore(RestoreRows rows);

    // The framework has put back its own records by now.
    protected override void Started()
    {
        IsRestoring = true;
        try
        {
            Restore(new(Has));
        }
        finally
        {
            IsRestoring = false;
        }
    }

    /// <summary>All markers that are looked for when the level is opened again.</summary>
    public IReadOnlySet<string> ListMarkers()
    {
        var rows = new RestoreRows();
        Restore(rows);
        return rows.Markers;
    }

    // ---- the record

    protected bool Has(string marker) => Hub.HasCustomString(marker);

    /// <summary>How many of the markers are stored.</summary>
    protected int Count(params string[] markers) => markers.Count(Has);

    protected void Mark(string marker)
    {
        if (!IsRestoring && !Has(marker))
            Hub.Answer();       // a touch or a drop that brings the story on needs no remark
        Hub.AddCustomStringToSaveData(marker);
    }

    protected void Unmark(string marker) => Hub.RemoveCustomStringFromSaveData(marker);

    /// <summary>
    /// Something happens for the so-many-th time: stores the next marker of a family and returns its number, or 0 past the last one.
    /// While restoring it only counts.
    /// </summary>
    protected int Nth(params string[] markers)
    {
        var stored = Count(markers);
        if (IsRestoring)
            return stored;
        if (stored == markers.Length)
            return 0;
        Mark(markers[stored]);
        return stored + 1;
    }
}
