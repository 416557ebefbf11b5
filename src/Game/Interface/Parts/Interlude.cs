using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>While its object is shown the player reads, listens or watches: the clock of a level stands.</summary>
public sealed class Interlude : Component
{
    /// <summary>Something of that kind is shown.</summary>
    public static bool IsGoingOn(GameHost host) => CountShown(host) > 0;

    public static int CountShown(GameHost host) => host.State<Shown>().Count;

    protected override void Enabled() => Host.State<Shown>().Count++;

    protected override void Disabled() => Host.State<Shown>().Count--;

    private sealed class Shown
    {
        public int Count;
    }
}
