namespace BrindleCove.Engine;

/// <summary>All running tweens of a game, in the order in which they were started.</summary>
internal sealed class TweenList(GameHost host)
{
    private readonly List<Tween> tweens = [];

    public void Add(Tween tween)
    {
        if (!tweens.Contains(tween))
            tweens.Add(tween);
    }

    /// <summary>Hands a tween over to a sequence, which plays it from now on.</summary>
    public void Release(Tween tween) => tweens.Remove(tween);

    public void Kill(SceneObject item)
    {
        foreach (var tween in tweens)
        {
            if (tween.Object == item)
                tween.Kill();
        }
    }

    /// <summary>
    /// First everything moves, then the completion calls run, so that none of them sees half a frame.
    /// What they start has its first turn in the next frame.
    /// </summary>
    public void Step()
    {
        var count = tweens.Count;
        for (var i = 0; i < count; i++)
            Guarded(tweens[i], static (tween, clock) => tween.Step(clock));
        for (var i = 0; i < count; i++)
            Guarded(tweens[i], static (tween, _) => tween.Complete());
        tweens.RemoveAll(static tween => !tween.IsRunning);
    }

    private void Guarded(Tween tween, Action<Tween, Clock> step)
    {
        var source = tween.Component ?? (object)tween.Object;
        if (!host.Log.Guard(source, (step, tween, host.Clock), static it => it.step(it.tween, it.Clock)))
            tween.Kill();
    }
}
