using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>The picture of a piece while it flies into its slot or is dragged out of it.</summary>
public sealed class InventoryItem : FlyingPicture, IDroppedThing
{
    public const float FlyingSize = 150;
    private const float DraggedSize = 100;

    public Image? InventoryImage;

    public InventorySlot Slot { get; private set; } = null!;
    public InventoryObjectCollectable Piece { get; private set; } = null!;

    /// <summary>It lies in its slot, or is dragged out of it and may come back.</summary>
    public bool IsHeld => Slot.Items.Contains(this);

    /// <summary>A step plays with it.</summary>
    public bool IsInUse { get; private set; }

    public int UniqueID => Piece.InventoryObjectUniqueID;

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

    public void Follow(PointerEvent pointer)
    {
        Object.Show();
        InventoryImage!.FitInto(DraggedSize);
        HangAbove(pointer);
    }

    /// <summary>Out of sight, where its next flight begins.</summary>
    public void Rest()
    {
        StopFlight();
        Object.Hide();
        (Object.LocalPosition, Object.LocalScale) = (Vector2.Zero, Vector2.One);
        InventoryImage!.FitInto(FlyingSize);
    }

    /// <summary>It is gone from the bar and stays, unseen, where it was dropped.</summary>
    public void BeginUse()
    {
        IsInUse = true;
        Slot.Bar.TakeOut(this, animate: true);
        Hub.InventoryObjectManager!.CountUse(Piece);
    }

    /// <summary>What can be used again comes back.</summary>
    public void EndUse()
    {
        IsInUse = false;
        if (Piece.ObjectLifeTime >= 1)
            Hub.InventoryObjectManager!.Return(Piece);
    }
}
