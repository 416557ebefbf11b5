using BrindleCove.Game.Toys.ChemistsShelf;

namespace BrindleCove.Content.Toys.ChemistsShelf;

/// <summary>What a level is to be: its room, its jars, the special things in it, and the fewest pushes.</summary>
/// <param name="Things">As they are written in a layout.</param>
/// <param name="Teaches">Nobody gets past the first of the things.</param>
internal sealed record Recipe(int Pushes, int Colours, int Jars, int Width, int Height, string Things = "", bool Teaches = false);

/// <summary>Makes a level: fills a room at random, then changes a few cells at a time for as long as that makes it better.</summary>
internal sealed class ShelfMaker(Recipe recipe, int seed)
{
    /// <summary>All effort is counted in positions that the search has met, so that the same dice make the same level on any machine.</summary>
    private const long Effort = 60_000_000, Polish = 4_000_000, EffortOfTry = 50;

    private const int Patience = 500;
    private const double Tiles = 0.3;

    private readonly Random dice = new(seed);
    private readonly ShelfSearch search = new();
    private readonly int left = (QuickShelf.Side - recipe.Width) / 2;
    private readonly int top = QuickShelf.Side - 1 - recipe.Height;

    public Shelf? Make()
    {
        Shelf? found = null;
        var (best, bestWorth, foundWorth, sinceBetter) = (Fill(), 0.0, 0.0, 0);
        for (var effort = Effort; effort > 0; effort -= EffortOfTry + search.Seen)
        {
            // What was found is only made better; before that, a room that leads nowhere is given up.
            var isStuck = found is null && ++sinceBetter > Patience;
            var next = isStuck ? Fill() : Changed(best);
            var (worth, way) = Judge(next);
            if (worth < bestWorth && !isStuck)
                continue;
            if (worth > bestWorth || isStuck)
                sinceBetter = 0;
            (best, bestWorth) = (next, worth);
            if (worth <= foundWorth || way?.Length != recipe.Pushes || !IsWhole(next, way))
                continue;
            if (found is null)
                effort = Math.Min(effort, Polish);
            (found, foundWorth) = (new(search.Trimmed(next, recipe.Pushes), way), worth);
        }
        return found;
    }

    private static byte SlotOf(char letter) => (byte)Slots.Letters.IndexOf(letter);

    private int Place() => (top + dice.Next(recipe.Height)) * QuickShelf.Side + left + dice.Next(recipe.Width);

    private byte[] Fill()
    {
        var layout = new byte[QuickShelf.Cells];
        Array.Fill(layout, (byte)Slots.Tile);
        for (var row = top; row < top + recipe.Height; row++)
        {
            for (var column = left; column < left + recipe.Width; column++)
                layout[row * QuickShelf.Side + column] = (byte)(dice.NextDouble() < Tiles ? Slots.Tile : Slots.Empty);
        }
        List<byte> things = [.. recipe.Things.Select(SlotOf)];
        for (var jar = 0; jar < recipe.Colours * recipe.Jars; jar++)
            things.Add((byte)(Slots.Jar + jar % recipe.Colours));
        HashSet<int> taken = [];
        foreach (var thing in things)
        {
            var place = Place();
            while (!taken.Add(place))
                place = Place();
            layout[place] = thing;
        }
        return layout;
    }

    private byte[] Changed(byte[] layout)
    {
        var changed = (byte[])layout.Clone();
        for (var count = dice.Next(1, 4); count > 0; count--)
        {
            int one = Place(), other = Place();
            if (changed[one] is Slots.Empty or Slots.Tile && dice.Next(2) == 0)
                changed[one] = changed[one] == Slots.Empty ? (byte)Slots.Tile : (byte)Slots.Empty;
            else
                (changed[one], changed[other]) = (changed[other], changed[one]);
        }
        return changed;
    }

    /// <summary>Longer is better, then more things that matter, fewer walks straight on, and more ways to go wrong.</summary>
    private (double Worth, Push[]? Way) Judge(byte[] layout)
    {
        if (search.Solve(layout, recipe.Pushes) is not { } way)
            return (0, null);
        var worth = way.Length + Math.Log10(search.Seen) / 4;
        for (var i = 1; i < way.Length; i++)
            worth += way[i].Step == way[i - 1].Step && way[i].Cell == way[i - 1].Cell + way[i].Step ? 0 : 0.2;
        if (recipe.Things != "")
            worth += 3.0 * Mattering(layout, way).Count / recipe.Things.Length;
        return (worth, way);
    }

    /// <summary>The special things that take part in the solution, or end an attempt that goes another way.</summary>
    private HashSet<int> Mattering(byte[] layout, Push[] way)
    {
        var mattering = search.UsedBy(layout, way);
        mattering.UnionWith(search.Dangers);
        mattering.RemoveWhere(cell => layout[cell] is Slots.Empty or Slots.Tile or <= Slots.LastJar);
        return mattering;
    }

    private bool IsWhole(byte[] layout, Push[] way) =>
        Mattering(layout, way).Count >= recipe.Things.Length && search.FallCount > 0
        && (!recipe.Teaches || CannotPass(layout, recipe.Things[0])) && recipe.Things.All(thing => !QuickShelf.IsBar(SlotOf(thing)) || CannotPass(layout, thing));

    /// <summary>With something plain instead of the thing, the level can't be solved in as many pushes, or takes fewer.</summary>
    private bool CannotPass(byte[] layout, char letter)
    {
        var plain = (byte[])layout.Clone();
        var thing = SlotOf(letter);
        plain[Array.IndexOf(plain, thing)] = thing == Slots.Syrup ? (byte)Slots.Crate : QuickShelf.IsBar(thing) ? (byte)Slots.Empty : (byte)Slots.Tile;
        return search.Solve(plain, recipe.Pushes)?.Length != recipe.Pushes;
    }
}
