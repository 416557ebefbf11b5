using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_15;

/// <summary>
/// A clue that is told bit by bit: each touch plays the next clip of the animator beside it. Who looks away before the last one begins anew.
/// </summary>
public sealed class ClueInSteps : Component
{
    private int next;

    /// <summary>In the order of the touches.</summary>
    public List<string> Clips = [];

    /// <summary>The last clip begins, and has ended.</summary>
    public SceneEvent Told = new(), Ended = new();

    private Animator Animator => Object.Require<Animator>();

    /// <summary>As long as a clip plays, touches do nothing.</summary>
    public void GoOn()
    {
        if (Animator.IsPlaying)
            return;
        var clip = Clips[next];
        Animator.Play(clip);
        next = (next + 1) % Clips.Count;
        if (next > 0)
            return;
        Told.Raise();
        After(Animator.LengthOf(clip), () =>
        {
            if (Object.IsShown)
                Ended.Raise();
        });
    }

    protected override void Enabled() => next = 0;
}
