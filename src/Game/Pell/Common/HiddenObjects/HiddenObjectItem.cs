using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A thing in the bag as the player sees and drags it.</summary>
public sealed class HiddenObjectItem : FlyingPicture, IClickHandler, IDragHandler, IDroppedThing
{
    private const float RestingSize = 100, DraggedSize = 150;

    private BaseHiddenObjectManager manager = null!;
    private HiddenObjects thing = null!;

    public Image? HiddenObjectImage;

    public int UniqueID => thing.UniqueID;

    /// <summary>The thing that a drag has taken out of the bag.</summary>
    public static HiddenObjectItem? TakenBy(PointerEvent pointer) =>
        pointer.Dragged?.Get<HiddenObjectItem>() is { IsDragged: true } item ? item : null;

    private bool IsDragged => manager.CurrentHiddenItem == this;

    public void SetUp(BaseHiddenObjectManager owner, HiddenObjects described)
    {
        (manager, thing, Object.Name) = (owner, described, described.Name);
        HiddenObjectImage ??= Object.Require<Image>();
        HiddenObjectImage.Picture = described.Sprite;
        Object.Hide();
    }

    /// <summary>Lies in its place in the bag.</summary>
    public void Rest(SceneObject slot)
    {
        StopFlight();
        Object.SetParent(slot, keepPlace: false);
        (Object.LocalPosition, Object.LocalScale) = (Vector2.Zero, Vector2.One);
        Resize(RestingSize);
        Object.Show();
    }

    public void Clicked(PointerEvent pointer) => SayName();

    public void DragBegan(PointerEvent pointer)
    {
        SayName();
        if (manager.TryBeginDrag(this))
            Object.SetParent(manager.initialPosition, keepPlace: true);
    }

    public void Dragged(PointerEvent pointer)
    {
        if (!IsDragged)
            return;
        StopFlight();
        HiddenObjectImage!.TakesHits = false;       // or nothing could be dropped on what lies below
        Resize(DraggedSize);
        HangAbove(pointer);
    }

    public void DragEnded(PointerEvent pointer)
    {
        HiddenObjectImage!.TakesHits = true;
        if (IsDragged)
            FlyTo(manager.SlotOf(thing).Position, ReturnSeconds, manager.EndDrag);
    }

    public void BeginUse()
    {
        Object.Hide();
        manager.CurrentHiddenItem = null;
    }

    public void EndUse() { }

    private void SayName() => Hub.ShowAlphaText(thing.LocalizationText);

    /// <summary>However small its picture, it can be touched as easily.</summary>
    private void Resize(float size)
    {
        HiddenObjectImage!.FitInto(size);
        HiddenObjectImage!.HitMargin = (DraggedSize - size) / 2;
    }
}
