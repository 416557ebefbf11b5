using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A sequence: what can be done with one thing of the scene, step by step.</summary>
public sealed class Animations
{
    public string Name = "";
    public int UniqueID = -1;

    /// <summary>Has a clip for each step.</summary>
    public Animator? Animator;

    /// <summary>Only the step whose turn it is can be started on the thing itself.</summary>
    public bool FollowOrder;

    public List<AnimationType> AnimationTypes = [];
    public AnimationController? AnimationsControllerScript;

    /// <summary>Steps played so far.</summary>
    public int CurrentIndex;

    /// <summary>All steps have been played.</summary>
    public bool IsDone;

    /// <summary>The first step that qualifies, of those whose turn it is.</summary>
    public AnimationType? FindStep(Predicate<AnimationType> qualifies)
    {
        if (IsDone)
            return null;
        if (!FollowOrder)
            return AnimationTypes.Find(step => !step.IsDone && qualifies(step));
        // A script may have played a later one: what was left out still has its turn.
        return AnimationTypes.Find(step => !step.IsDone) is { } next && qualifies(next) ? next : null;
    }

    public AnimationType? StepAfter(AnimationType step) => AnimationTypes.ElementAtOrDefault(AnimationTypes.IndexOf(step) + 1);

    /// <summary>Plays a step's clip and returns its seconds. A step without one is over at once.</summary>
    internal float PlayClip(AnimationType step)
    {
        if (Animator is null || step.TriggerName.Length == 0)
            return 0;
        step.Entering.ForEach(item => item.Show());
        Animator.Play(step.TriggerName);
        return Animator.LengthOf(step.TriggerName);
    }

    /// <summary>Shows the thing as a step has left it, if it is shown at all.</summary>
    internal void ShowEndOf(AnimationType step)
    {
        if (Animator is { Object.IsShown: true } && step.TriggerName.Length > 0)
            Animator.JumpToEnd(step.TriggerName);
    }
}
