namespace Pell_Common;

/// <summary>The thing of a sequence in the scene: it takes drops, says its caption, and plays what waits to be looked at.</summary>
public sealed class AnimationController : HeldCaption, IDropTarget
{
    private AnimationManager? manager;

    /// <summary>It lies on a background: what waits plays when the background is shown.</summary>
    public bool IsBG;

    public Animations? Animations { get; private set; }

    Animations? IDropTarget.Steps => IsOn ? Animations : null;
    SequencePlayer IDropTarget.Player => manager!;

    public bool Takes(CarriedThing thing) => thing is InventoryItem;

    public void SetUp(AnimationManager owner, Animations sequence) => (manager, Animations) = (owner, sequence);

    // Hiding has put the thing back to how it was built.
    protected override void Enabled()
    {
        foreach (var step in Animations?.AnimationTypes.Where(step => step.IsDone) ?? [])
            Animations!.ShowEndOf(step);
        if (IsBG)
            After(0, PlayAutomatic);        // at the opening of a level its script has not started yet
    }

    private void PlayAutomatic()
    {
        if (IsOnAndShown && Animations is not null)
            manager!.PlayAutomatic(Animations);
    }

    /// <summary>The step speaks whose place is touched, if it has its turn, or else the first that has anything to say of a place that is there.</summary>
    public override string? ChooseText() =>
        (Animations?.FindStep(step => step is { CanShowText: true, CanDragDrop: true, Place: { } place } && DropSearch.IsAt(place, Host.Pointer.Position)) ?? Animations?.FindStep(step => step is { CanShowText: true, IsPlaceFree: true }))?.Caption(Host.Random);
}
