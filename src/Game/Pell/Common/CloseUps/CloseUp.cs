using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>What the scene holds of a view that opens over the level: a zoom shot or an inner panel.</summary>
public abstract class CloseUp
{
    public string Name = "";

    /// <summary>Names the view in scripts, hints and saves.</summary>
    public int UniqueID = -1;

    public PushButton? TriggerButton;

    /// <summary>It opens only while this is set.</summary>
    public bool CanClick;

    /// <summary>Pieces that are still in it. When the last one is taken, its trigger goes and what follows runs.</summary>
    public int NumberOfCollectableObjects;

    public InteractionState InteractionState = new();
    public DoNextOnComplete DoNextOnComplete;
    public int NextID = -1;
    public float DelayTime;

    /// <summary>Who sees it for the first time learns something: new zoom shots can be opened from then on.</summary>
    public bool IsHaveClue;

    public List<int> TurnOnNewZooms = [];
    public InteractionState ClueViewedZS = new();

    internal abstract SceneObject? Content { get; }
    internal abstract SceneEvent Closed { get; }

    /// <summary>Switches the trigger. One that goes off takes its highlight along: the child of its first child.</summary>
    public void SetTriggerButtonState(bool value)
    {
        if (!TriggerButton.Exists())
            return;
        TriggerButton.IsOn = value;
        // An area without a picture or a word would cover what lies under it for nothing.
        if (TriggerButton.Get<Image>() is { Picture: null } area && TriggerButton.Get<HeldCaption>() is null)
            area.TakesHits = value;
        if (!value && TriggerButton.Object.Children is [{ Children: [var highlight, ..] }, ..])
            highlight.Hide();
    }
}

/// <summary>The frame that all views of a kind share.</summary>
public abstract class CloseUpFrame
{
    public PushButton? closeButton;

    /// <summary>The close button answers.</summary>
    public bool canClick = true;

    internal abstract void SetShown(bool shown);
}
