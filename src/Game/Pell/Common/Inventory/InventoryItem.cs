using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>The picture of a piece while it flies into its slot or is dragged out of it.</summary>
public sealed class InventoryItem : CarriedThing
{
    public const float FlyingSize = 150;
    private const float DraggedSize = 130;

    public Image? InventoryImage;

    public InventorySlot Slot { get; private set; } = null!;
    public InventoryObjectCollectable Piece { get; private set; } = null!;

    /// <summary>It lies in its slot, or is dragged out of it and may come back.</summary>
    public bool IsHeld => Slot.Items.Contains(this);

    /// <summary>A step plays with it.</summary>
    public bool IsInUse { get; private set; }

    public override int UniqueID => Piece.InventoryObjectUniqueID;

    /// <summary>A thing with a panel still has something to be done with.</summary>
    public override bool IsReady => Slot.InventoryObject is { HasInnerPanel: false } or { IsWhole: true };

    public void SetUp(InventorySlot slot, InventoryObjectCollectable piece)
    {
        (Slot, Piece, Object.Name) = (slot, piece, piece.Name);
        InventoryImage ??= Object.Require<Image>();
        InventoryImage.TakesHits = false;
        InventoryImage.Show(piece.Sprite, FlyingSize);
        Object.Hide();
    }

    /// <summary>Flies to its slot from where it is, and shrinks on the way to its size there.</summary>
    public void FlyHome(float seconds, Action landed, float fromSize = FlyingSize)
    {
        InventoryImage!.FitInto(fromSize);
        FlyTo(Slot.Object.Parent!.Position, seconds, landed, InventorySlot.RestingSize / fromSize);
    }

    /// <summary>Flies back from where the player has let it go.</summary>
    public void FlyBack(Action landed) => FlyHome(ReturnSeconds, landed, DraggedSize);

    public override void Return() => Slot.Bar.LetGo(Slot);

    public void Follow(PointerEvent pointer)
    {
        Object.Show();
        InventoryImage!.FitInto(DraggedSize);
        Object.Position = pointer.World;
    }

    /// <summary>Out of sight, where its next flight begins.</summary>
    public void Rest()
    {
        StopFlight();
        Object.Hide();
        (Object.LocalPosition, Object.LocalScale) = (Vector2.Zero, Vector2.One);
        InventoryImage!.FitInto(FlyingSize);
    }

    /// <summary>It is gone from the bar and stays, unseen, where it was dropped. What can be used again keeps its place there.</summary>
    public override void BeginUse()
    {
        IsInUse = true;
        Hub.AlphaTextManager?.Forget(Slot.InventoryObject.LocalizationText);
        Slot.Bar.TakeOut(this, animate: true, comesBack: Piece.ObjectLifeTime > 1);
        Hub.InventoryObjectManager!.CountUse(Piece);
    }

    /// <summary>What can be used again comes back.</summary>
    public override void EndUse()
    {
        IsInUse = false;
        if (Piece.ObjectLifeTime >= 1)
            Hub.InventoryObjectManager!.Return(Piece);
        else
            Slot.Bar.RemoveIfEmpty(Slot, animate: true);
    }
}
