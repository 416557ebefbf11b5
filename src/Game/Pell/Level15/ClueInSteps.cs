using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_15;

/// <summary>
/// A clue that is told bit by bit: each touch plays the next clip of the animator beside it, and nothing can be touched meanwhile. Who
/// looks away before the last one begins anew.
/// </summary>
public sealed class ClueInSteps : LevelComponent
{
    private int next;

    /// <summary>In the order of the touches.</summary>
    public List<string> Clips = [];

    /// <summary>The last clip begins, and has ended.</summary>
    public SceneEvent Told = new(), Ended = new();

    public void GoOn()
    {
        var clip = Clips[next];
        next = (next + 1) % Clips.Count;
        var isLast = next == 0;
        Hub.Answer();
        Hub.Block(this, LevelCover.Animation);
        Object.Require<Animator>().Play(clip);
        if (isLast)
            Told.Raise();
        After(Object.Require<Animator>().LengthOf(clip), () =>
        {
            Hub.Free(this, LevelCover.Animation);
            if (isLast)
                Ended.Raise();
        });
    }

    protected override void Enabled() => next = 0;
}
