using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A kind of thing that can be collected, of one or more pieces. It has one slot in the bar.</summary>
public sealed class InventoryObjects
{
    public Picture? Sprite;
    public string Name = "";
    public int UniqueID = -1;

    /// <summary>The name that is shown while its slot is pressed.</summary>
    public string LocalizationText = "";

    /// <summary>Pieces that complete it.</summary>
    public int TotalCount;

    public List<InventoryObjectCollectable> Collectables = [];

    /// <summary>A click on its slot opens an inner panel, and it stays in the bar.</summary>
    public bool HasInnerPanel;

    /// <summary>Its panel only shows it from near: it can be used all the same.</summary>
    public bool IsWhole;

    public int InnerPanelIDToOpen = -1;
    public bool ShowInnerPanelIcon;

    /// <summary>What is said when something is dropped on it that doesn't belong there.</summary>
    public List<WrongItemText> WrongItemTexts = [];

    public SceneEvent OnAllCollected = new();

    /// <summary>It needs no place of its own: this comes of it wherever it is dropped.</summary>
    [Runtime] public Action? UsedAnywhere;

    /// <summary>Pieces collected so far, those used up included.</summary>
    [Runtime] public int CurrentCount;

    [Runtime] public bool IsAllCollected;
    [Runtime] public InventorySlot? InventorySlot;

    public string? RefusalOf(int item) => WrongItemTexts.Find(refusal => refusal.Item == item)?.Text;
}

/// <summary>One piece of a thing.</summary>
public sealed class InventoryObjectCollectable
{
    /// <summary>Without one, the thing's.</summary>
    public Picture? Sprite;

    public string Name = "";
    public int UniqueID = -1;

    /// <summary>Whose piece it is; set by the manager.</summary>
    public int InventoryObjectUniqueID = -1;

    /// <summary>Shown when it is collected. Without one, the thing's.</summary>
    public string LocalizationText = "";

    /// <summary>A caption comes when the piece lands in its slot.</summary>
    public bool HasEndText;

    public string OnendLocalizationText = "";

    /// <summary>The piece as it lies in the scene.</summary>
    public PushButton? TriggerButton;

    /// <summary>How often it can still be used.</summary>
    public int ObjectLifeTime = -1;

    /// <summary>The zoom shot that it lies in.</summary>
    public int ZoomShotIndex = -1;

    /// <summary>The inner panel that it lies in, when it is in no zoom shot.</summary>
    public int InnerPanelIndex = -1;

    public bool CanClick;

    /// <summary>Its picture flies from its place to the middle, where the level's manager does that.</summary>
    public bool FromBG;

    /// <summary>True in a scene: the player has it from the start.</summary>
    public bool IsCollected;

    /// <summary>Collecting it applies <see cref="InteractionState"/>.</summary>
    public bool IsChangeVisual;

    public InteractionState InteractionState = new();
    public SceneEvent OnCollected = new();
    [Runtime] public InventoryItem? InventoryItem;
}
