using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_8;

/// <summary>Slates with channels. Water comes into the first one from the left, runs as far as it can, and is wanted at the right of the last.</summary>
public sealed class ChannelBoard : DialBoard
{
    private const int Up = 0, Right = 1, Down = 2, Left = 3;

    public int Columns = 4;

    /// <summary>Runs out once the way is free.</summary>
    public Drawable? Outflow;

    private List<Channel> Slates => [.. Pieces.OfType<Channel>()];

    protected override bool IsSolved() => Wet().Contains(Pieces.Count - 1) && Slates[^1].IsOpenTo(Right);

    protected override void Changed()
    {
        var wet = Wet();
        foreach (var (i, slate) in Slates.Index())
            slate.Water?.Opacity = wet.Contains(i) ? 1 : 0;
        Outflow?.Opacity = IsSolved() ? 1 : 0;
    }

    private HashSet<int> Wet()
    {
        var (slates, wet, open) = (Slates, new HashSet<int>(), new Queue<int>());
        if (slates[0].IsOpenTo(Left))
            open.Enqueue(0);
        while (open.TryDequeue(out var slate))
        {
            if (!wet.Add(slate))
                continue;
            var (column, row) = (slate % Columns, slate / Columns);
            foreach (var (side, next, isThere) in new[]
            {
                (Up, slate - Columns, row > 0), (Right, slate + 1, column < Columns - 1), (Down, slate + Columns, slate + Columns < slates.Count), (Left, slate - 1, column > 0),
            })
                if (isThere && slates[slate].IsOpenTo(side) && slates[next].IsOpenTo((side + 2) % 4))
                    open.Enqueue(next);
        }
        return wet;
    }
}

/// <summary>A slate with one channel from side to side.</summary>
public sealed class Channel : Dial
{
    /// <summary>The two open sides as it stands at 0: up, right, down and left are 0 to 3.</summary>
    public List<int> Sides = [];

    public Drawable? Water;

    public Channel() => StepDegrees = 90;

    internal bool IsOpenTo(int side) => Sides.Exists(open => ((open + At) % 4 + 4) % 4 == side);
}
