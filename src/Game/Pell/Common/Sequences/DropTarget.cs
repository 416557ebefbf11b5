using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Something with steps that takes things of one kind: from the bar, from the bag, or the one that belongs to it.</summary>
public interface IDropTarget
{
    SceneObject Object { get; }
    Animations? Steps { get; }

    /// <summary>Plays its steps.</summary>
    SequencePlayer Player { get; }

    bool Takes(CarriedThing thing);
}

/// <summary>
/// A thing with a sequence of its own, which no save knows: the level's script puts it back as it was.
/// </summary>
public abstract class DropTarget : SequencePlayer, IDropTarget, IClickHandler
{
    public Animations Animations = new();

    Animations? IDropTarget.Steps => IsOn ? Animations : null;
    SequencePlayer IDropTarget.Player => this;

    public abstract bool Takes(CarriedThing thing);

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
    public override bool Takes(CarriedThing thing) => thing is InventoryItem;
}
