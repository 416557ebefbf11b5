using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>
/// A long list that has only as many row objects as are in sight and fills them anew while it scrolls. It stands on the content of a
/// scroll view and gives that its height.
/// </summary>
[RunOrder(RunOrder.Engine)]
public sealed class RowList : Component
{
    private readonly Dictionary<int, SceneObject> shown = [];
    private readonly Stack<SceneObject> spare = new();
    private readonly List<int> gone = [];

    /// <summary>Fills a row object with the row of an index.</summary>
    public event Action<SceneObject, int>? RowWanted;

    /// <summary>What each row is a copy of.</summary>
    public SceneObject? Template { get; set; }

    public float RowHeight { get; set; } = 80;
    public float Spacing { get; set; }

    [Runtime] public int Count { get; private set; }

    /// <summary>Shows so many rows, all filled anew.</summary>
    public void Fill(int count)
    {
        Count = count;
        Object.AddBox().Height = Math.Max(0, count * Step - Spacing);
        foreach (var index in shown.Keys)
            gone.Add(index);
        PutAway();
        // A list that has become shorter may stand beyond its end.
        if (Object.GetAbove<ScrollView>() is { } view)
            view.Position = Vector2.Clamp(view.Position, Vector2.Zero, Vector2.One);
        ShowRows();
    }

    protected override void LateFrame() => ShowRows();

    private float Step => RowHeight + Spacing;

    private void ShowRows()
    {
        if (Count == 0 || Object.GetAbove<ScrollView>() is not { } view)
            return;
        var top = Object.AddBox().Max.Y - Object.WorldToLocal(view.Object.LocalToWorld(view.Object.AddBox().Max)).Y;
        var first = Math.Max(0, (int)MathF.Floor(top / Step));
        var last = Math.Min(Count - 1, (int)MathF.Floor((top + view.Object.AddBox().Height) / Step));
        foreach (var index in shown.Keys)
        {
            if (index < first || index > last)
                gone.Add(index);
        }
        PutAway();
        for (var index = first; index <= last; index++)
        {
            if (!shown.ContainsKey(index))
                Show(index);
        }
    }

    private void Show(int index)
    {
        var row = spare.Count > 0 ? spare.Pop() : NewRow();
        row.AddBox().PutAt(0, index * Step, new(Object.AddBox().Width, RowHeight));
        shown.Add(index, row);
        RowWanted?.Invoke(row, index);
        row.Show();
    }

    private SceneObject NewRow()
    {
        var row = TreeCopier.Copy(Template ?? throw new InvalidOperationException($"{this} has no template for its rows."));
        row.Hide();
        row.SetParent(Object, keepPlace: false);
        return row;
    }

    private void PutAway()
    {
        foreach (var index in gone)
        {
            if (!shown.Remove(index, out var row))
                continue;
            row.Hide();
            spare.Push(row);
        }
        gone.Clear();
    }
}
