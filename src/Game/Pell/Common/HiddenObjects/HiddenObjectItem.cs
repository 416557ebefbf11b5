using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Pell_Common;

/// <summary>A thing in the bag as the player sees and drags it.</summary>
public sealed class HiddenObjectItem : CarriedThing, IClickHandler, IDragHandler, ICarrier
{
    private const float RestingSize = 100, DraggedSize = 150;

    private BaseHiddenObjectManager manager = null!;
    private HiddenObjects thing = null!;

    public Image? HiddenObjectImage;

    public override int UniqueID => thing.UniqueID;

    CarriedThing? ICarrier.Carried => IsDragged ? this : null;

    private bool IsDragged => manager.CurrentHiddenItem == this;

    public void SetUp(BaseHiddenObjectManager owner, HiddenObjects described)
    {
        (manager, thing, Object.Name) = (owner, described, described.Name);
        var name = Object.GetOrAdd<Tip>();
        (name.Text, name.IsBeside) = (described.LocalizationText, true);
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

    /// <summary>The next click drops it.</summary>
    public void Clicked(PointerEvent pointer) => Host.Pointer.Carry(Object);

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
        Object.Position = pointer.World;
    }

    public void DragEnded(PointerEvent pointer)
    {
        HiddenObjectImage!.TakesHits = true;
        if (IsDragged && !IsWaiting)
            Return();
    }

    public override void Return() => FlyTo(manager.SlotOf(thing).Position, ReturnSeconds, manager.EndDrag);

    public override void BeginUse()
    {
        Object.Hide();
        manager.CurrentHiddenItem = null;
    }

    private void SayName() => Hub.ShowAlphaText(thing.LocalizationText);

    /// <summary>However small its picture, it can be touched as easily.</summary>
    private void Resize(float size)
    {
        HiddenObjectImage!.FitInto(size);
        HiddenObjectImage!.HitMargin = (DraggedSize - size) / 2;
    }
}
