using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Lets its panels grow out of the bar's slot of their thing, or out of their trigger.</summary>
public sealed class NewInnerPanelManager : InnerPanelManager
{
    private Vector2 slotPlace;

    protected override Vector2? StartOf(InnerPanels panel) =>
        !panel.ShowAnimation ? null : SlotOf(panel) ?? panel.TriggerButton?.Object.Position;

    protected override Vector2? EndOf(InnerPanels panel) => StartOf(panel);

    /// <summary>The button that closes it goes along.</summary>
    protected override IEnumerable<SceneObject> PartsOf(InnerPanels panel) =>
        InnerPanelFrame.closeButton?.Object.Parent is { } beside ? [.. base.PartsOf(panel), beside] : base.PartsOf(panel);

    protected override void HasOpened(InnerPanels panel, bool hasGrown)
    {
        base.HasOpened(panel, hasGrown);
        if (hasGrown && panel.InventoryObjectUniqueID != -1)
            SeeClue(panel);
    }

    private Vector2? SlotOf(InnerPanels panel)
    {
        var slot = Hub.InventoryObjectManager?.FindInventoryObject(panel.InventoryObjectUniqueID)?.InventorySlot;
        if (slot is null)
            return null;
        // The thing may have left the bar since the panel grew from it.
        if (slot.CurrentSlotIndex != -1)
            slotPlace = slot.Object.Position;
        return slotPlace;
    }
}
