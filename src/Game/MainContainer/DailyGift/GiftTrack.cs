using UTF;

namespace Orvel_Kestrin;

/// <summary>What the daily gift is made of.</summary>
public enum GiftKind { Gold, Key, Timer, Life }

/// <summary>More of a gift for those who watch some adverts.</summary>
/// <param name="Most">Where it is more than the amount, chance decides between both.</param>
public sealed record GiftSlot(int AdCount, int Amount, int Most = 0);

/// <summary>One kind of gift: a free one, and four that follow it.</summary>
public sealed record GiftTrack(GiftKind Kind, params IReadOnlyList<GiftSlot> Slots)
{
    private const int GoldCoins = 5, Minutes = 45, Lives = 5, FewKeys = 2;

    /// <summary>Gifts after which a week of them begins anew. The last one brings the mystery box.</summary>
    public const int Week = 7;

    /// <summary>Watching an advert makes the free gold so many times as much.</summary>
    public const int Tripled = 3;

    /// <summary>Gold coins on top, by the day of the week.</summary>
    private static readonly int[] bonus = [0, 0, 50, 0, 100, 0, 0];

    public static IReadOnlyList<GiftTrack> All { get; } =
    [
        new(GiftKind.Gold, new(1, 5), new(2, 10), new(3, 15), new(1, 5, 9)),
        new(GiftKind.Key, new(1, 1), new(2, 1), new(3, 2), new(1, 1)),
        new(GiftKind.Timer, new(1, 15), new(2, 20), new(2, 30), new(3, 45)),
        new(GiftKind.Life, new(1, 1), new(2, 2), new(2, 2), new(3, 3)),
    ];

    /// <summary>Play time and lives are worth something only while there are games that take them.</summary>
    public bool IsOfUse => Kind switch
    {
        GiftKind.Timer => UtilityData.allTimerState.Count > 0,
        GiftKind.Life => UtilityData.allLifeLeftSatte.Count > 0,
        _ => true,
    };

    /// <summary>What nobody has to watch anything for.</summary>
    /// <param name="keys">Those that the player has: who has none gets more.</param>
    public int Free(int keys) => Kind switch
    {
        GiftKind.Gold => GoldCoins,
        GiftKind.Key => keys < FewKeys ? FewKeys + 1 - keys : 1,
        GiftKind.Timer => Minutes,
        _ => Lives,
    };

    /// <summary>Day of the week, from 0, that brings a turn of the shop's wheel.</summary>
    public const int DayOfTurn = 3;

    /// <summary>What a gift brings besides: gold coins, turns of the shop's wheel, the mystery box.</summary>
    /// <param name="taken">Gifts that the player has had before.</param>
    public static (int Coins, int Turns, bool HasBox) ExtraOf(int taken) =>
        (bonus[taken % Week], taken % Week == DayOfTurn ? 1 : 0, taken % Week == Week - 1);

    public static int PayOf(GiftSlot slot, Random random) => slot.Most > slot.Amount ? random.Next(slot.Amount, slot.Most + 1) : slot.Amount;
}
