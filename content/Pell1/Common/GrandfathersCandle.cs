using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>For the way to bed, at home and in his bag: a saucer with a handle, and a green candle with stripes, not yet lit.</summary>
public static class GrandfathersCandle
{
    public static Sculpture Candlestick { get; } = new(c =>
    {
        var cream = Glaze(new(236, 222, 190)) with { Gloss = 0.2f };
        c.Turned(Brass, "M0 0L7 0L10 -2.8L9 -2.8L6.6 -1L0 -1Z", 0.25f);
        c.Turned(Brass, "M0 -1L4.2 -1L3 -2.4L3.6 -5L0 -5Z", 0.25f);
        c.Ring(Brass, new(12, -3, 0), 2.4f, 0.6f);
        c.Turned(Glaze(new(66, 150, 124)) with { Gloss = 0.2f }, "M0 -4L2.6 -4L2.4 -15L1.6 -16L0 -16.2Z", 0.2f);
        for (var i = 0; i < 3; i++)
            using (c.At(0, -7.4f - i * 3, 0, 0, 0, 9))
                c.Hoop(cream, 0, 2.4f, 0.5f);
        c.Rod(cream, 0.3f, 0.26f, 0, new(0, -16, 0), new(0.4f, -18, 0));
    });
}
