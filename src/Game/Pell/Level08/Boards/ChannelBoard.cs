using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_8;

/// <summary>Slates with channels. Water comes into the first one from the left, runs as far as it can, and is wanted at the right of the last.</summary>
public sealed class ChannelBoard : TurningChannels
{
    /// <summary>Runs out once the way is free.</summary>
    public Drawable? Outflow;

    protected override bool IsSolved() => this.Way(0) is [.., var last] && last == (Places - 1, Compass.East);

    protected override void Changed()
    {
        var wet = this.Way(0).Select(step => step.Place).ToHashSet();
        foreach (var (i, slate) in Pieces.OfType<Channel>().Index())
            slate.Water?.Opacity = wet.Contains(i) ? 1 : 0;
        Outflow?.Opacity = IsSolved() ? 1 : 0;
    }
}
