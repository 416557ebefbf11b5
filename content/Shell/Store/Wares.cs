/*
 * Holds the pictures of the wares as shared static paintings, each made by Ware from a paper
 * colour and the things laid before it.
 */
using BrindleCove.Content.Interface;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Shell.Chapters;
using BrindleCove.Content.Shell.EarnedCoins;
using BrindleCove.Content.Shell.Wheels;
using SkiaSharp;

namespace BrindleCove.Content.Shell.Store;

/// <summary>What lies in the shop, each in its own light.</summary>
internal static class Wares
{
    /// <summary>
    /// Has to stay above the paintings: static fields are set in the order they are written, and
    /// Heap(Gold) would otherwise be given null.
    /// </summary>
    private static readonly Prop Gold = new("coin") { Relief = 0.4f };

    public static readonly Painting
        Coins = Ware("ware-coins", new(134, 58, 68), Heap(Gold)),
        SilverCoins = Ware("ware-silver", new(60, 74, 122), Heap(InterfaceTemplate.Silvered("coin"))),
        Exchange = Ware("ware-exchange", new(62, 98, 94),
            new(InterfaceTemplate.Silvered("coin"), -150, 84), new(Gold, 150, 84), new("balance-scale", 0, 226)),
        Keys = Ware("ware-keys", new(92, 110, 66), new(new Prop("old-key") { Turn = 18, Relief = 0.4f }, -66, 190), new(new Prop("key") { Turn = -14, Relief = 0.4f }, 76, 150)),
        KeyForGold = Ware("ware-key", new(122, 96, 58), new(Gold, -116, 84), new(Gold, -70, 84, 54), new(Gold, -24, 84), new(new Prop("key") { Turn = -14, Relief = 0.4f }, 104, 160)),
        Wishes = Ware("ware-wishes", new(110, 74, 96), new("door", -76, 230), new("love-letter", 84, 110)),
        Hints = Ware("ware-hints", new(92, 66, 118), new("light-bulb", -36, 206), new("light-bulb", 96, 140)),
        Skips = Ware("ware-skips", new(74, 92, 124), new("hiking-boot", -76, 164), new("hiking-boot", 84, 164)),
        Wheel = Ware("ware-wheel", new(70, 60, 120), [new(new Prop(WheelPaintings.Small) { Relief = 0.2f }, 0, 230)]),
        Toys = Ware("ware-toys", new(116, 84, 62), new(Toy(6), -96, 196), new(Toy(2), 84, 180)),
        Pig = Ware("ware-pig", new(84, 96, 120), [new(new(new Figure(new SKRect(-310, -510, 310, 30), p => p.Copy(PigPaintings.Whole, -310, -510, 1))) { Relief = 0.2f }, 0, 226)]),
        Videos = Ware("ware-videos", new(108, 78, 88), [new("film-projector", 0, 212)]);

    /// <summary>
    /// The ! checks nothing at run time, so game must be a number that Find knows.
    /// </summary>
    private static Prop Toy(int game) => new(new Figure(new SKRect(-190, -318, 190, 0), p => p.Copy(CupboardToys.Find(game)!, -190, -318, 1))) { Relief = 0.2f };

    /// <summary>
    /// A pile of 4 + 3 + 2 + 1 = 10 coins. Each row is centred: the lowest stands at -111, -37, 37
    /// and 111, the next at -74, 0 and 74, and the last holds one at 0, raised by 54 * 3 = 162.
    /// Dividing by 2f keeps the half that whole numbers would lose.
    /// </summary>
    private static CoverThing[] Heap(Prop coin) =>
        [.. from row in Enumerable.Range(0, 4) from i in Enumerable.Range(0, 4 - row) select new CoverThing(coin, (i - (3 - row) / 2f) * 74, 84, 54 * row)];

    private static Painting Ware(string name, SKColor paper, params CoverThing[] things) => new Cover(CoverPlace.Room(paper), things).Background(name);
}
