using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>The things in the bag. The level's script fills it and takes out what was used.</summary>
public sealed class BaseHiddenObjectManager : LevelComponent
{
    public HiddenObjectBagManager? HiddenObjectBagManager;
    public List<HiddenObjects> HiddenObjects = [];
    public HiddenObjectItem? HiddenObjectItemPrefab;

    /// <summary>The places in the bag.</summary>
    public List<SceneObject> BagSlotUI = [];

    /// <summary>Holds things while they are dragged, above the bag and the scene.</summary>
    public SceneObject? initialPosition;

    /// <summary>The bag is full from the start.</summary>
    public bool IsAllCollected;

    /// <summary>The thing that the player drags, also while it flies back.</summary>
    [Runtime] public HiddenObjectItem? CurrentHiddenItem { get; set; }

    protected override void Created()
    {
        if (IsAllCollected)
            AddAllHiddenObjectToUI();
    }

    public void AddAllHiddenObjectToUI()
    {
        foreach (var thing in HiddenObjects)
            Add(thing);
    }

    public void AddHiddenObjectToUI(int index) => Add(HiddenObjects[index]);

    public void RemoveHiddenObjectFromUI(int index) => HiddenObjects[index].HiddenObjectItem?.Object.Hide();

    public void RemoveAllHiddenObjectFromUI()
    {
        foreach (var thing in HiddenObjects)
            thing.HiddenObjectItem?.Object.Hide();
    }

    private void Add(HiddenObjects thing)
    {
        if (thing.HiddenObjectItem is null)
        {
            thing.HiddenObjectItem = HiddenObjectItemPrefab!.Object.Copy(initialPosition!).Require<HiddenObjectItem>();
            thing.HiddenObjectItem.SetUp(this, thing);
        }
        thing.HiddenObjectItem.Rest(SlotOf(thing));
    }

    public SceneObject SlotOf(HiddenObjects thing) => BagSlotUI[thing.SlotIndex];

    /// <summary>One thing is dragged at a time, and none while the bag slides.</summary>
    public bool TryBeginDrag(HiddenObjectItem item)
    {
        if (CurrentHiddenItem is not null || HiddenObjectBagManager is { IsSliding: true })
            return false;
        CurrentHiddenItem = item;
        return true;
    }

    /// <summary>The dragged thing is back at its place.</summary>
    public void EndDrag()
    {
        var thing = HiddenObjects.Find(thing => thing.HiddenObjectItem == CurrentHiddenItem)!;
        CurrentHiddenItem = null;
        Add(thing);
    }
}
