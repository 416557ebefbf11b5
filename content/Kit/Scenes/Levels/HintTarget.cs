using BrindleCove.Engine;
using Pell_Common;

namespace BrindleCove.Content.Kit;

/// <summary>How a hint stands to its deed.</summary>
[Flags]
public enum Clue
{
    None,

    /// <summary>Doing it completes the hint, with all that it ends.</summary>
    Last = 1,

    /// <summary>Nothing is left to do in its close-up then.</summary>
    Closes = 2,

    /// <summary>Completed from the start, until a script opens it.</summary>
    Done = 4,

    /// <summary>Touching its thing doesn't count, and nothing follows from it.</summary>
    Inert = 8,
}

/// <summary>What a hint points at. Most follows from the thing itself.</summary>
public sealed record HintTarget(HintType Type, PushButton? Button = null)
{
    /// <summary>The item that is needed.</summary>
    public int Item { get; init; } = -1;

    public int Solving { get; init; } = -1;

    /// <summary>Tells the thing which hint it answers.</summary>
    internal Action<int>? Answers { get; init; }

    public static implicit operator HintTarget(Thing thing) => new(thing.Home.IsBackground ? HintType.BG : HintType.DirectCollect, thing.Touchable().Button);

    public static implicit operator HintTarget(ZoomShot zoom) => new(zoom.Trigger.Home.IsBackground ? HintType.BG : HintType.ZoomShot, zoom.Trigger.Button);

    public static implicit operator HintTarget(Collectable piece) => new(HintType.DirectCollect, piece.Record.TriggerButton);

    public static implicit operator HintTarget(InnerPanel panel) => panel.Trigger is { } trigger
        ? new(trigger.Home.IsBackground ? HintType.BG : HintType.ZoomShot, trigger.Button) { Answers = id => panel.Record.InnerPanelHintID = id }
        : new(HintType.InnerPanel) { Item = panel.Record.InventoryObjectUniqueID, Answers = id => panel.Record.InnerPanelHintID = id };

    public static implicit operator HintTarget(Step step)
    {
        if (step.Record.AnimationTriggerType != AnimationTriggerType.DragDrop)
            return step.Thing;
        var anchor = Anchor(step.Thing);
        // What is in the bag counts by other numbers than what is in the bar.
        return new(step.Sequence.IsForBag ? HintType.Custom : HintType.Inventory, anchor)
        {
            Item = step.Record.InventoryUniqueID, Answers = id => step.Record.HintUniqueID = id,
        };
    }

    public static implicit operator HintTarget(Puzzle puzzle) => new(HintType.Custom, Anchor(puzzle.OpensFrom)) { Answers = id => puzzle.Manager.HintUniqueID = id };

    /// <summary>A lock that reports by itself which hint it answers.</summary>
    public static implicit operator HintTarget(Solving solving) => new(HintType.Solving) { Solving = solving.Manager.SolvingUniqueID };

    /// <summary>The hand needs a place to lead to, which must not be touched: that would count as the deed.</summary>
    private static PushButton Anchor(Thing thing)
    {
        var anchor = thing.Object.Child("anchor") ?? thing.Object.AddChild("anchor");
        anchor.AddBox();
        return anchor.GetOrAdd<PushButton>();
    }
}
