using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>The coloured things on counters and buttons. The bake paints each by its name; "silver" before it gives another metal.</summary>
public static class Things
{
    private const int Size = 128;
    private static readonly List<string> names = [];

    public static readonly Picture
        Bulb = Thing("light-bulb"), Coin = Thing("coin"), Gift = Thing("wrapped-gift"), Key = Thing("key"), Pig = Thing("pig-face"),
        PuzzlePiece = Thing("puzzle-piece"), SilverCoin = Thing("silver coin"), SilverKey = Thing("silver key"), Star = Thing("star"),
        Ticket = Thing("admission-tickets");

    /// <summary>Those that the bake must supply.</summary>
    public static IReadOnlyList<string> All => names;

    private static Picture Thing(string name)
    {
        names.Add(name);
        return new Picture($"{InterfaceBook.Template}/{name}", Size, Size);
    }
}
