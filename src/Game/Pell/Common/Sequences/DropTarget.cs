using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>
/// A thing with a sequence of its own, which no save knows: the level's script puts it back as it was.
/// </summary>
public abstract class DropTarget : SequencePlayer, IDropHandler, IClickHandler
{
    public Animations Animations = new();

    /// <summary>What was dropped, if it is of the kind that this thing takes.</summary>
    protected abstract IDroppedThing? Taken(PointerEvent pointer);

    public void Dropped(PointerEvent pointer)
    {
        if (Taken(pointer) is { } dropped)
            Drop(Animations, dropped);
    }

    public void Clicked(PointerEvent pointer)
    {
        if (Animations.FindStep(step => step.CanShowText) is { } step)
            Hub.ShowAlphaText(step.LocalizationText);
    }

    /// <summary>Plays the step at a place of the list, whether its turn has come or not.</summary>
    public void PlayAnimation(int animationTypeIndex)
    {
        if (Animations.AnimationTypes.ElementAtOrDefault(animationTypeIndex) is { } step)
            Play(Animations, step);
    }

    /// <summary>Shows the thing as the step at a place of the list has left it.</summary>
    public void SetAnimationEndState(int animationTypeIndex)
    {
        if (Animations.AnimationTypes.ElementAtOrDefault(animationTypeIndex) is { } step)
            Animations.ShowEndOf(step);
    }
}

/// <summary>Takes things from the bar.</summary>
public sealed class OnPlayAnimation : DropTarget
{
    protected override IDroppedThing? Taken(PointerEvent pointer) => InventorySlot.PulledOutBy(pointer);
}
