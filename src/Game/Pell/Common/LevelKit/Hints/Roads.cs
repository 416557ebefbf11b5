using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>Knows how the player gets to a thing: all that he has to touch, from where he stands.</summary>
internal sealed class Roads(BaseLevelManager hub)
{
    private readonly List<Passage> passages =
        [.. hub.BGs.Concat(hub.ZoomShots).SelectMany(place => place.AllBelow<Passage>(includeHidden: true)).Where(way => way.To != -1)];

    private readonly Dictionary<int, List<Passage>?> ways = [];

    // A list made anew for each question would cost a hint 5 MB.
    private readonly CloseUp[] closeUps = [.. hub.CloseUps];

    public CloseUp? FindView(Predicate<CloseUp> test) => Array.Find(closeUps, test);

    /// <summary>The close-up that a thing lies in; none, if it lies in a room.</summary>
    public CloseUp? ViewAround(SceneObject item)
    {
        for (var place = item; place is not null; place = place.Parent)
            foreach (var view in closeUps)
                if (view.Content == place)
                    return view;
        return null;
    }

    /// <summary>Nothing that it is a part of is hidden, whether its close-up or its room is shown or not.</summary>
    public bool IsThere(SceneObject item) => PlaceAround(item) is { } place ? item.IsShownIn(place) : item.IsShown;

    /// <summary>The close-up or the room, shown or not.</summary>
    private SceneObject? PlaceAround(SceneObject item) => ViewAround(item)?.Content ?? hub.BGs.Find(item.IsInside);

    /// <summary>Something else in the same place takes the touch that is meant for it, such as the dark.</summary>
    public bool IsCovered(SceneObject item) => PlaceAround(item) is { } place
        && place.AllBelow<Image>(includeHidden: true).LastOrDefault(image => image.TakesHits && image.Object is { Box: { } box } && image.Object.IsShownIn(place) && box.Contains(item.Middle)) is { } top
        && !top.Object.IsInside(item) && !item.IsInside(top.Object);

    public bool IsInBar(int item) => hub.InventoryObjectManager!.FindInventoryObject(item) is { InventorySlot.CurrentSlotIndex: not -1 };

    /// <summary>What has to be opened for a thing, the outermost view first. None, if one of them is shut.</summary>
    public List<CloseUp>? ViewsTo(SceneObject item)
    {
        List<CloseUp> views = [];
        for (var view = ViewAround(item); view is not null; view = TriggerOf(view) is { } trigger ? ViewAround(trigger) : null)
        {
            if (!CanBeOpened(view) || views.Contains(view))
                return null;
            views.Insert(0, view);
        }
        return views;
    }

    private static SceneObject? TriggerOf(CloseUp view) => view.TriggerButton.Exists() ? view.TriggerButton.Object : null;

    private bool CanBeOpened(CloseUp view) => view == hub.OpenCloseUp || view.CanClick && (view.TriggerButton.Exists()
        ? view.TriggerButton.IsOn && IsThere(view.TriggerButton.Object)
        : view is InnerPanels panel && IsInBar(panel.InventoryObjectUniqueID));

    /// <summary>The number of the room around a thing, or around what opens its close-up; -1 for what lies in the bar.</summary>
    public int RoomOf(SceneObject item) =>
        ViewsTo(item) is [var outermost, ..] ? TriggerOf(outermost) is { } trigger ? RoomAround(trigger) : -1 : RoomAround(item);

    private int RoomAround(SceneObject item) => hub.BGs.FindIndex(item.IsInside);

    /// <summary>The fewest ways from the present room to another one, or to the bar. None, if there is no way now.</summary>
    public List<Passage>? WaysTo(int room) => room == -1 ? [] : ways.TryGetValue(room, out var known) ? known : ways[room] = FindWaysTo(room);

    /// <summary>Something may have been opened since the last hint.</summary>
    public void LookAgain() => ways.Clear();

    private List<Passage>? FindWaysTo(int room)
    {
        List<List<Passage>> found = [[]];
        HashSet<int> seen = [hub.CurrentBGIndex];
        for (var i = 0; i < found.Count; i++)
        {
            var at = found[i] is [.., var last] ? last.To : hub.CurrentBGIndex;
            if (at == room)
                return found[i];
            found.AddRange(passages.Where(way => IsOpen(way) && RoomOf(way.Object) == at && seen.Add(way.To)).Select(way => found[i].Append(way).ToList()));
        }
        return null;
    }

    private bool IsOpen(Passage way) => way.Get<PushButton>() is { IsOn: true } && IsThere(way.Object) && ViewsTo(way.Object) is not null;
}
