using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>
/// Decides what comes of a thing that the player drops. It is used where it is wanted, also when a flap has to be lifted or a close-up
/// to be opened first; else he hears why not. Nothing is refused in silence.
/// </summary>
public sealed class DropRules : LevelComponent
{
    private const int MostTouches = 5;

    private bool isAnswered, isOnItsWay;

    private DropSearch Search => new(Hub);

    protected override void Created() => Hub.Answered += () => isAnswered = true;

    public void Drop(CarriedThing thing, Vector2 screen)
    {
        if (Host.Pointer.ElementsAt(screen) is not [{ Object: var met }, ..] under)
            return;
        isAnswered = false;
        if (met.IsInside(Hub.InventoryManager!.InventoryPanel!))
            DropOnBar(thing, met.GetAbove<InventorySlot>());
        else if (thing is InventoryItem { Slot.InventoryObject.UsedAnywhere: { } use })
            use();
        else if (Search.OtherAt(screen, thing) is { } other)
            Hub.Remarks!.Say(other.CanShowText ? other.Caption(Host.Random) : null, otherwise: Search.WhyNot(met, thing), other.RefusalOf(thing.UniqueID));
        else if (Search.At(met, thing) is { } way)
            Go(way, thing);
        else if (Search.Inside(thing).Any(made => Search.At(met, made) is not null))
            Hub.Remarks!.Say(null, otherwise: Refusal.NotReady, Search.RefusalNear(met, thing));
        else
            Refuse(thing, met, under.Skip(1).Select(element => element.Object));
    }

    /// <summary>Keeps a thing in the air while its place is covered, and drops it then.</summary>
    public void DropLater(CarriedThing thing, Vector2 screen)
    {
        thing.IsWaiting = true;
        Run(Later());

        IEnumerator<Wait> Later()
        {
            yield return Wait.Until(() => Host.Pointer.ElementsAt(screen) is not [{ Object: var top }, ..] || top.GetAbove<BusyCover>() is null);
            // What moved may have taken it along.
            if (thing.Object.IsShown)
                Drop(thing, screen);
            if (!isOnItsWay)
                GiveBack(thing);
        }
    }

    private void Go(DropWay way, CarriedThing thing)
    {
        if (!thing.IsReady)
            Hub.Remarks!.Say(Refusal.NotReady);
        else if (way.Target is { } target)
            Bring(thing, target, way.Touch);
        else
            way.Touch!();
    }

    /// <summary>
    /// Two things may belong together, whichever is dropped on the other. Otherwise the thing is just put down; who clicks from one to
    /// the other has changed his mind.
    /// </summary>
    private void DropOnBar(CarriedThing thing, InventorySlot? slot)
    {
        if (thing is not InventoryItem item || slot is null || slot == item.Slot)
            return;
        if (Search.InPanelOf(slot.InventoryObject, item) is { } target)
            Bring(item, target);
        else if (Search.InPanelOf(item.Slot.InventoryObject, slot.Items[0]) is { } own)
            Bring(slot.Items[0], own);
        else if (Host.Pointer.IsCarrying)
            slot.Choose();
        else
            Hub.Remarks!.Say(Search.WordsInPanelOf(slot.InventoryObject) ?? Search.WordsInPanelOf(item.Slot.InventoryObject), otherwise: Search.Meet(item, slot.Items[0]) ? Refusal.MeetLater : Refusal.NotTogether,
                slot.InventoryObject.RefusalOf(item.UniqueID) ?? item.Slot.InventoryObject.RefusalOf(slot.InventoryObject.UniqueID));
    }

    /// <summary>Uses a thing as soon as nothing stands between it and its target.</summary>
    /// <param name="touch">What the player touches before that, when it isn't plain from the target.</param>
    private void Bring(CarriedThing thing, IDropTarget target, Action? touch = null, int touches = 0)
    {
        touch ??= Search.NextTouch(target);
        if (touch is not null && touches < MostTouches)
        {
            thing.IsWaiting = isOnItsWay = true;
            Hub.Block(this, LevelCover.FullScreen);
            touch();
            Run(BringLater(thing, target, touches + 1));
            return;
        }
        if (!target.Player.Drop(target.Steps!, thing) && !isAnswered)
            Hub.Remarks!.Say(Refusal.NotYet);
        GiveBack(thing);
    }

    /// <summary>It has waited, and nobody has used it.</summary>
    private static void GiveBack(CarriedThing thing)
    {
        if (!thing.IsWaiting)
            return;
        thing.IsWaiting = false;
        thing.Return();
    }

    private IEnumerator<Wait> BringLater(CarriedThing thing, IDropTarget target, int touches)
    {
        yield return Wait.Until(() => !Hub.IsBusyFor(this));
        Hub.Free(this, LevelCover.FullScreen);
        isAnswered = isOnItsWay = false;
        // The touch itself may have done what the thing was for.
        if (DropSearch.Wants(target, thing))
            Bring(thing, target, touches: touches);
        else
            GiveBack(thing);
    }

    private void Refuse(CarriedThing thing, SceneObject met, IEnumerable<SceneObject> below)
    {
        if (met.GetAbove<IDropTarget>() is { Steps: { } steps } target && target.Takes(thing))
            target.Player.Drop(steps, thing);
        if (isAnswered)
            return;
        var isCovered = Search.PlaceOf(met) is { } place && below.Any(item => item.IsInside(place) && Search.At(item, thing) is not null);
        Hub.Remarks!.Say(Search.WordsOf(met), otherwise: isCovered ? Refusal.InTheWay : Search.WhyNot(met, thing), Search.RefusalNear(met, thing));
    }
}

/// <summary>Things can be dropped on whatever lies below its object.</summary>
public sealed class DropGround : LevelComponent, IDropHandler
{
    public void Dropped(PointerEvent pointer)
    {
        if (pointer.Dragged?.Get<ICarrier>()?.Carried is { } thing)
            Hub.DropRules!.Drop(thing, pointer.Position);
    }
}
