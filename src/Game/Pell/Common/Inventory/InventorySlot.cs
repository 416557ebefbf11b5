using System.Globalization;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Pell_Common;

/// <summary>The place of a thing in the bar: its picture, how many pieces are held, and the pointer on it.</summary>
public sealed class InventorySlot : HeldCaption, IClickHandler, IDragHandler, ICarrier
{
    /// <summary>Of the pictures in the bar.</summary>
    public const float RestingSize = 88;

    private const float SizeBehindDragged = 100;

    /// <summary>The thing's picture.</summary>
    public Image? InventoryObjectImage;

    public SceneObject? InventoryCountPanel;
    public Label? InventoryCountText;

    /// <summary>The sign of a thing that opens a panel.</summary>
    public SceneObject? InnerPanelIcon;

    public InventoryObjects InventoryObject { get; private set; } = null!;
    public InventoryManager Bar { get; private set; } = null!;

    /// <summary>Its cell from the top; -1 while it is not in the bar.</summary>
    [Runtime] public int CurrentSlotIndex { get; set; } = -1;

    /// <summary>The pieces that it holds, the oldest first: that is the one to be dragged.</summary>
    [Runtime] public List<InventoryItem> Items { get; } = [];

    public int CurrentCount => Items.Count;

    CarriedThing? ICarrier.Carried => Bar.CurrentInventoryItem is { } item && item.Slot == this ? item : null;

    public void SetUp(InventoryManager bar, InventoryObjects thing)
    {
        (Bar, InventoryObject, Object.Name) = (bar, thing, thing.Name);
        var name = Object.GetOrAdd<Tip>();
        (name.Text, name.IsBeside) = (thing.LocalizationText, true);
        ShowContents();
    }

    /// <summary>Shows what it holds; of what is being dragged only the rest.</summary>
    public void ShowContents()
    {
        var isPulledFrom = Bar.CurrentInventoryItem?.Slot == this;
        Object.SelfShown = Items.Count > 0;
        InventoryObjectImage?.Show(InventoryObject.Sprite, !isPulledFrom ? RestingSize : Items.Count > 1 ? SizeBehindDragged : 0);
        InventoryCountPanel?.SelfShown = Items.Count > 1;
        InventoryCountText?.Text = Items.Count.ToString(CultureInfo.InvariantCulture);
        InnerPanelIcon?.SelfShown = InventoryObject is { HasInnerPanel: true, ShowInnerPanelIcon: true };
    }

    public override string ChooseText() => InventoryObject.LocalizationText;

    /// <summary>What can be looked at from near is. Anything else is picked up, and the next click drops it.</summary>
    public void Clicked(PointerEvent pointer) => Open();

    /// <summary>A click comes here instead of to the thing that was picked up before.</summary>
    public void Choose()
    {
        Hub.ShowAlphaText(ChooseText());
        Open();
    }

    private void Open()
    {
        if (InventoryObject.HasInnerPanel)
            Hub.InnerPanelManager!.LookInto(InventoryObject.InnerPanelIDToOpen);
        else
            Host.Pointer.Carry(Object);
    }

    public void DragBegan(PointerEvent pointer)
    {
        EndCaption();
        Bar.PickUp(this);
    }

    public void Dragged(PointerEvent pointer) => ((InventoryItem?)((ICarrier)this).Carried)?.Follow(pointer);
    public void DragEnded(PointerEvent pointer) => Bar.LetGo(this);
}
