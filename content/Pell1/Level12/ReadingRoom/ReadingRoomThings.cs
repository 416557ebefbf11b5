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
        p.Form(Paths.Rect(93, 76, 14, 124), Brass, 4, upright: true);
        using (var foot = Paths.Oval(new SKRect(50, 186, 150, 220)))
            p.Form(foot, Brass, 4, 5);
        p.Line(128, 84, 128, 128, Brass.Color.Lit(0.3f), 3);
        p.Ball(128, 132, 5, Brass);
        using (var shade = Paths.Parse("M10 78C14 22 60 12 100 12C140 12 186 22 190 78Z"))
        {
            p.Blend(shade, new(0, 12), new(0, 84), new(38, 130, 92), new(60, 176, 120), new(150, 226, 150));
            p.Raise(shade, 4);
            p.Shining(shade, 0.55f);
        }
        using (var light = Paths.Oval(new SKRect(14, 68, 186, 90)))
        {
            p.Fill(light, new(255, 240, 196));
            p.Shining(light);
        }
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
