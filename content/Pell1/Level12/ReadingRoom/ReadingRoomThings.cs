using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>What stands in the reading room. Each is drawn from its upper left corner, large enough to be looked at from
/// near.</summary>
internal static class ReadingRoomThings
{
    private static readonly Material Brass = Material.Brass, Walnut = Material.Walnut, Green = LibraryLight.Green;

    /// <summary>A desk lamp with a green shade, 200 wide and 220 high. Its light is warm.</summary>
    public static void GreenLamp(Painter p)
    {
        p.PutAt(ReadingFurniture.GreenLamp, 100, 208, 1);
        p.Later(q =>
        {
            q.Glow(100, 96, 190, new(255, 196, 104), 0.6f);
            q.Glow(100, 60, 110, new(80, 220, 140), 0.2f);
        });
    }

    /// <summary>Forty holes, and order in all of them; 440 wide and 440 high.</summary>
    public static void Pigeonholes(Painter p)
    {
        p.Form(new SKRect(0, 0, 440, 440), Walnut, 6);
        p.Moulding(new SKRect(-10, -14, 450, 16), Walnut.Lit(0.12f));
        for (var i = 0; i < 40; i++)
        {
            var hole = new SKRect(14, 24, 426, 428).Cell(i, 8, 5, 7);
            p.Blend(hole, new(32, 22, 34), new(78, 52, 46));
            p.Hollow(hole, 10);
            if (i % 5 == 2 || i % 7 == 4)
                for (var card = 0; card < 5; card++)
                    p.Form(Paths.Rect(hole.Left + 6 + card * 6, hole.Bottom - 30 - i * card % 3 * 4, 5, 30 + i * card % 3 * 4),
                        Material.Parchment.Of(card % 3 == i % 3 ? new(150, 92, 76) : new(206, 186, 146)), 1, upright: true);
            p.Fill(Paths.Rect(hole.MidX - 11, hole.Bottom + 1, 22, 5), Brass.Color, 2);
        }
    }

    public static readonly SKRect HoleOfEnvelope = new(226, 218, 266, 246);
}
