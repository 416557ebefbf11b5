using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>What the doors of Station 48 read.</summary>
internal static class StationCards
{
    private static readonly Material Card = new(new(230, 224, 208), Grain.None, 1, 0, 0.25f);

    /// <summary>White, a soup plate on it, 17 wide and 11 high: what is read by doors is held under their nose.</summary>
    public static Sculpture Guest { get; } = new(c =>
    {
        var blue = Glaze(new(58, 110, 150));
        c.Block(Card, new(0, -5.5f, 0), new(17, 11, 0.9f), 0.4f);
        c.Block(blue, new(0, -1.6f, 0.2f), new(16.2f, 2.2f, 0.9f), 0.2f);
        using (c.At(-4, -6.6f, 0.5f))
        {
            c.Ball(blue, default, new Vector3(3.5f, 3.5f, 0.4f));
            c.Ball(Glaze(new(240, 150, 66)), new(0, 0, 0.2f), new Vector3(2.4f, 2.4f, 0.4f));
            c.Ring(Card, new(0, 0, 0.3f), 2.9f, 0.3f);
        }
        c.Raise(Dark, "48", new(4, -6.6f, 0.5f), 5.4f, 0.5f);
    });
}
