using System.Runtime.InteropServices;

namespace BrindleCove.Game.Toys.ChemistsShelf;

/// <summary>A jar or another loose thing is pushed out of a cell: by -1, 1 or a row.</summary>
public readonly record struct Push(int Cell, int Step)
{
    public override string ToString() => $"{(char)('A' + Cell % QuickShelf.Side)}{Cell / QuickShelf.Side + 1}{(Step == 1 ? '>' : Step == -1 ? '<' : 'v')}";
}

/// <summary>Finds the fewest pushes that empty a shelf, breadth first.</summary>
public sealed class ShelfSearch
{
    private const int MostStates = 120_000;
    private static readonly int[] Steps = [-1, 1, QuickShelf.Side];

    private readonly QuickShelf shelf = new();
    private readonly HashSet<ulong> seen = [];
    private readonly List<byte> states = [];
    private readonly List<(int From, Push Push)> ways = [];

    /// <summary>The next position whose pushes are tried.</summary>
    private int next;

    /// <summary>What can end the attempt before the shortest way ends, or bars a way: the cells of plates, rays, syrup and bars.</summary>
    public HashSet<int> Dangers { get; } = [];

    /// <summary>How many positions the last search has met.</summary>
    public int Seen => ways.Count;

    /// <summary>The fewest pushes, or nothing.</summary>
    public Push[]? Solve(ReadOnlySpan<byte> layout, int longest)
    {
        Dangers.Clear();
        shelf.Barred.Clear();
        seen.Clear();
        states.Clear();
        ways.Clear();
        if (!shelf.Begin(layout))
            return null;
        Remember(-1, default);
        var (depth, lastOfDepth) = (0, 1);
        for (var at = 0; at < ways.Count; at++)
        {
            if (at == lastOfDepth)
                (depth, lastOfDepth) = (depth + 1, ways.Count);
            if (depth == longest)
                return null;
            if (ways.Count > MostStates)
                return null;
            if (Try(at) is not { } last)
                continue;
            Dangers.UnionWith(shelf.Barred);
            return Way(at, last);
        }
        return null;
    }

    /// <summary>Begins to look for any way from a position; <see cref="FindsWay"/> does the work, a little at a time.</summary>
    /// <param name="layout">As the level began.</param>
    public void Begin(ReadOnlySpan<byte> layout, ReadOnlySpan<byte> position)
    {
        seen.Clear();
        states.Clear();
        ways.Clear();
        next = 0;
        shelf.Begin(layout);
        shelf.Load(position);
        Remember(-1, default);
    }

    /// <param name="positions">How many are looked at now.</param>
    /// <returns>Whether the jars can still go; null as long as that isn't known.</returns>
    public bool? FindsWay(int positions)
    {
        for (; positions > 0 && next < ways.Count; positions--)
        {
            if (ways.Count > MostStates || Try(next++) is not null)
                return true;
        }
        return next < ways.Count ? null : false;
    }

    /// <summary>How often something fell in the solution that was last replayed.</summary>
    public int FallCount => shelf.FallCount;

    /// <summary>The layout without the holes that nothing can come to.</summary>
    public byte[] Trimmed(byte[] layout, int longest)
    {
        Array.Clear(shelf.Reached);
        Solve(layout, longest);
        return [.. layout.Select((kind, cell) => kind == Slots.Empty && !shelf.Reached[cell] ? (byte)Slots.Tile : kind)];
    }

    /// <summary>The cells of all special things that take part in a solution.</summary>
    public HashSet<int> UsedBy(ReadOnlySpan<byte> layout, Push[] pushes)
    {
        HashSet<int> used = [];
        shelf.Begin(layout);
        (shelf.Used, shelf.FallCount) = (used, 0);
        foreach (var push in pushes)
            shelf.Push(push.Cell, push.Step);
        shelf.Used = null;
        return used;
    }

    private Push? Try(int from)
    {
        Span<byte> state = stackalloc byte[QuickShelf.StateSize];
        StateAt(from).CopyTo(state);
        shelf.Load(state);
        for (var cell = 0; cell < QuickShelf.Cells; cell++)
        {
            if (state[cell] is Slots.Empty or Slots.Tile || !shelf.CanPush(cell))
                continue;
            foreach (var step in Steps)
            {
                if (!shelf.Push(cell, step))
                    continue;
                var push = new Push(cell, step);
                if (shelf.LostAt >= 0)
                    Dangers.Add(shelf.LostAt);
                else if (shelf.Jars == 0)
                    return push;
                else
                    Remember(from, push);
                shelf.Load(state);
            }
        }
        return null;
    }

    private Span<byte> StateAt(int number) =>
        CollectionsMarshal.AsSpan(states).Slice(number * QuickShelf.StateSize, QuickShelf.StateSize);

    private void Remember(int from, Push push)
    {
        Span<byte> state = stackalloc byte[QuickShelf.StateSize + 6];       // whole words
        shelf.Save(state);
        var hash = 0xCBF29CE484222325;
        foreach (var word in MemoryMarshal.Cast<byte, ulong>(state))
        {
            hash = (hash ^ word) * 0x9E3779B97F4A7C15;
            hash ^= hash >> 29;
        }
        if (!seen.Add(hash))
            return;
        states.AddRange(state[..QuickShelf.StateSize]);
        ways.Add((from, push));
    }

    private Push[] Way(int at, Push last)
    {
        List<Push> pushes = [last];
        for (; ways[at].From >= 0; at = ways[at].From)
            pushes.Add(ways[at].Push);
        pushes.Reverse();
        return [.. pushes];
    }
}
