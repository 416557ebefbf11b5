using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>A brass door in the reef with the marks of five birthdays: five rods, five knobs, five cakes, and a child that grows.</summary>
internal static class MarksDoor
{
    /// <summary>Candles on the cakes, from left to right.</summary>
    public static readonly int[] Candles = [3, 5, 1, 4, 2];

    public const float BetweenCandles = 2.1f;

    private static readonly Material Plate = ReefClay.Brass.Of(new(196, 158, 84));

    /// <summary>As it is seen in the room, 136 cm wide. Its knobs are those of the close-up.</summary>
    public static Sculpture FromAfar { get; } = new(c =>
    {
        c.Cut(Plate, "M-66 0L-66 -160C-66 -226 66 -226 66 -160L66 0Z", 9, 2.4f);
        c.Cut(ReefClay.Patina.Lit(-0.1f), "M-58 -6L-58 -158C-58 -214 58 -214 58 -158L58 -6Z", 11, 1.6f);
        using (c.At(0, -140, 7))
            c.Cut(ReefClay.Brass.Lit(0.2f), Engraving.SwallowOutline, 5, 1);
        for (var i = 0; i < 5; i++)
        {
            var x = -44 + i * 22;
            c.Rod(ReefClay.Brass.Lit(-0.2f), 1.6f, 1.6f, 0, new(x, -39, 7), new(x, -81, 7));
            using (c.At(x, -24, 6, scale: 1.3f))
                Cake(c, Candles[i]);
        }
    });

    /// <summary>With so many candles; it stands on the origin.</summary>
    public static void Cake(Clay c, int candles)
    {
        c.Block(Makings.Glaze(new(214, 112, 92)), new(0, -2.2f, 0), new(11, 4.4f, 3), 0.8f);
        c.Block(Makings.Glaze(new(248, 228, 204)), new(0, -4.4f, 0.3f), new(11.6f, 1.6f, 3.2f), 0.7f);
        for (var i = 0; i < candles; i++)
        {
            var x = (i - (candles - 1) / 2f) * BetweenCandles;
            c.Rod(Makings.Glaze(new(240, 236, 220)), 0.5f, 0.5f, 0, new(x, -5, 0.6f), new(x, -8, 0.6f));
            c.Rod(Makings.Dark, 0.16f, 0.16f, 0, new(x, -8, 0.6f), new(x, -9.2f, 0.6f));
        }
    }

    /// <summary>A girl in a skirt, scratched by somebody who loved her more than he could draw.</summary>
    public static void Child(Painter p, float x, float foot, float tall, SKColor line, float width)
    {
        void Stroke(string way)
        {
            using var path = Paths.Parse(way, x, foot, tall / 100);
            p.Line(path, line, width);
        }
        Stroke("M-11 -84C-12 -100 12 -100 11 -84C10 -70 -10 -70 -11 -84Z");
        Stroke("M0 -73L0 -62M0 -62L-16 -24L16 -24Z");
        Stroke("M-7 -24L-8 0L-13 0M7 -24L8 0L13 0");
        Stroke("M-3 -56L-20 -42M3 -56L20 -44");
        Stroke("M-4 -96C-10 -108 8 -108 3 -96");
        Stroke("M-4 -86L-4 -85M4 -86L4 -85M-4 -79C-2 -76 2 -76 4 -79");
    }
}
