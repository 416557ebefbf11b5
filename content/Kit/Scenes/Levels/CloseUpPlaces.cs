using System.Numerics;
using BrindleCove.Engine;
using Pell_Common;

namespace BrindleCove.Content.Kit;

/// <summary>A spot of a background, seen from near.</summary>
public sealed class ZoomShot : Place, IDeed
{
    internal ZoomShot(LevelScene level, SceneObject item, Thing trigger, ZoomShots record) : base(level, item) => (Trigger, Record) = (trigger, record);

    /// <summary>What opens it. Steps that show or hide the zoom shot show or hide this.</summary>
    public Thing Trigger { get; }

    public ZoomShots Record { get; }

    /// <summary>It can still be looked at when all was taken out of it: it holds a clue or a lock, too.</summary>
    public ZoomShot Stays()
    {
        Record.NumberOfCollectableObjects++;
        return this;
    }

    /// <summary>Once the thing is seen elsewhere, so far to the right, it is opened there: a ladder has rolled on.</summary>
    public ZoomShot RollsOn(Thing later, int right)
    {
        var along = later.Object.Add<BringsAlong>();
        (along.Area, along.Place) = (Trigger.Object, Trigger.Object.Box!.Offset + new Vector2(right, 0));
        return this;
    }

    /// <summary>Said when the player comes near. Who is back from something within it, or has just opened a lock there, sees what is new.</summary>
    /// <param name="of">What it speaks of: once a step has taken that away, the next line holds, or none.</param>
    public ZoomShot Greets(string text, Thing? of = null)
    {
        var greeting = Object.Add<Greeting>();
        (greeting.Text, greeting.Of) = (text, of?.Object);
        return this;
    }

    /// <summary>Said when something is dropped into it, or on what opens it.</summary>
    /// <param name="items">Only these; all, if none is named.</param>
    public ZoomShot Refuses(string text, params int[] items)
    {
        var refusal = Object.Add<DropRefusal>();
        (refusal.Text, refusal.Items) = (text, [.. items]);
        if (items.Length > 0)
            Trigger.Refuses(text, items);
        return this;
    }

    public Moment Opened => new(Level, Record.OnZoomShotOpened);
    public Moment Closed => new(Level, Record.OnZoomShotClosed);

    internal override void Keep(InventoryObjectCollectable piece)
    {
        piece.ZoomShotIndex = Record.UniqueID;
        Record.NumberOfCollectableObjects++;
    }

    /// <summary>What changes when the last piece in it is taken.</summary>
    InteractionState IChange.Begin() => Record.InteractionState;

    void IDeed.Follow(DoNextOnComplete next, int id, float seconds) => (Record.DoNextOnComplete, Record.NextID, Record.DelayTime) = (next, id, seconds);

    public static implicit operator Thing(ZoomShot zoom) => zoom.Trigger;
    public static implicit operator SceneObject(ZoomShot zoom) => zoom.Trigger.Object;
}

/// <summary>A thing of the bar seen from near, or whatever else pops up over the scene.</summary>
public sealed class InnerPanel : Place, IDeed
{
    internal InnerPanel(LevelScene level, SceneObject item, Thing? trigger, InnerPanels record) : base(level, item) => (Trigger, Record) = (trigger, record);

    /// <summary>What opens it, if it is no thing of the bar.</summary>
    public Thing? Trigger { get; }

    public InnerPanels Record { get; }

    /// <summary>Said when something is dropped beside the places that want it.</summary>
    public InnerPanel Refuses(string text)
    {
        Object.Add<DropRefusal>().Text = text;
        return this;
    }

    public Moment Opened => new(Level, Record.OnInnerPanelOpened);
    public Moment Closed => new(Level, Record.OnInnerPanelClosed);

    internal override void Keep(InventoryObjectCollectable piece)
    {
        piece.InnerPanelIndex = Record.UniqueID;
        Record.NumberOfCollectableObjects++;
    }

    InteractionState IChange.Begin() => Record.InteractionState;

    void IDeed.Follow(DoNextOnComplete next, int id, float seconds) => (Record.DoNextOnComplete, Record.NextID, Record.DelayTime) = (next, id, seconds);
}
