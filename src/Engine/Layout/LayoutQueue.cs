namespace BrindleCove.Engine;

/// <summary>
/// Layouts that wait for their turn, the innermost first: their sizes decide the places in the outer ones, and a width that an
/// outer one gives brings the inner one here again.
/// </summary>
internal sealed class LayoutQueue(GameLog log)
{
    /// <summary>More rounds than any sound page needs; two layouts that never agree end here.</summary>
    private const int MostRounds = 100_000;

    private readonly PriorityQueue<Layout, int> waiting = new();
    private bool isApplying;

    public void Add(Layout layout)
    {
        layout.IsPending = true;
        waiting.Enqueue(layout, -Depth(layout.Object));
    }

    public void Apply()
    {
        if (isApplying || waiting.Count == 0)
            return;
        isApplying = true;
        try
        {
            for (var rounds = 0; waiting.TryDequeue(out var layout, out _); rounds++)
            {
                layout.IsPending = false;
                if (rounds >= MostRounds)
                {
                    if (rounds == MostRounds)
                        log.Misuse(layout, "it and a layout around it never agree on a size.");
                    continue;       // the others rest, too, until something changes
                }
                log.Guard(layout, layout, static layout => layout.Apply());
            }
        }
        finally
        {
            isApplying = false;
        }
    }

    private static int Depth(SceneObject item)
    {
        var depth = 0;
        for (var parent = item.Parent; parent is not null; parent = parent.Parent)
            depth++;
        return depth;
    }
}
