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

    /// <summary>Enamel, a slot for coins, and a door the size of a cup; 380 wide and 660 high. Wool round its feet keeps it
    /// quiet.</summary>
    public static void CocoaMachine(Painter p)
    {
        foreach (var x in new[] { 30f, 290 })
        {
            p.Form(Paths.Rect(x, 590, 60, 60), Brass, 8, upright: true);
            for (var i = 0; i < 5; i++)
                p.Strand($"M{x - 10} {614 + i * 9}C{x + 10} {606 + i * 9} {x + 50} {622 + i * 9} {x + 70} {612 + i * 9}",
                    i % 2 == 0 ? new(206, 84, 66) : new(238, 214, 176), 11);
        }
        using (var body = Paths.Arch(new SKRect(8, 8, 372, 604), 90))
            p.Form(body, LibraryLight.Enamel, 8, 10, upright: true);
        using (var trim = Paths.Arch(new SKRect(24, 26, 356, 588), 80))
            p.Line(trim, Green.Color, 9);
        using (var sign = Paths.Circle(190, 136, 78))
        {
            p.Form(sign, new(Green.Color, Grain.None, Gloss: 0.3f), 5, 5);
            p.Line(sign, Brass.Color, 7);
        }
        p.Engrave("game-icons:coffee-mug", 190, 134, 104, new(250, 236, 206), depth: 2);
        p.Plate(CoinPlate, Brass, 12, 5);
        p.Fill(Paths.Rect(CoinPlate.MidX - 7, CoinPlate.Top + 22, 14, 60), Tone.Shade, 6);
        p.Line(Paths.Circle(64, 270, 16), Green.Color, 5);
        CupDoor(p, isOpen: false);
        for (var i = 0; i < 4; i++)
            p.Fill(Paths.Rect(50, 470 + i * 22, 60, 8), Tone.Shade.Fade(0.7f), 4);
    }

    public static readonly SKRect CoinPlate = new(270, 256, 334, 360), CupHatch = new(126, 380, 256, 548);

    public static void CupDoor(Painter p, bool isOpen)
    {
        p.Plate(CupHatch.Shrink(-10), Brass, 14, 5);
        if (!isOpen)
        {
            p.Panel(CupHatch, Green.Lit(0.1f), 7);
            p.Knob(CupHatch.Right - 22, CupHatch.MidY, 9);
            return;
        }
        p.Blend(CupHatch, new(60, 34, 30), new(150, 92, 60));
        p.Hollow(CupHatch, 20);
    }

    /// <summary>Forty holes with nothing in them but order; 440 wide and 440 high.</summary>
    public static void Pigeonholes(Painter p)
    {
        p.Form(new SKRect(0, 0, 440, 440), Walnut, 6);
        p.Moulding(new SKRect(-10, -14, 450, 16), Walnut.Lit(0.12f));
        for (var i = 0; i < 40; i++)
        {
            var hole = new SKRect(14, 24, 426, 428).Cell(i, 8, 5, 7);
            p.Blend(hole, new(32, 22, 34), new(78, 52, 46));
            p.Hollow(hole, 10);
            p.Fill(Paths.Rect(hole.MidX - 11, hole.Bottom + 1, 22, 5), Brass.Color, 2);
        }
    }

    public static readonly SKRect HoleOfEnvelope = new(226, 218, 266, 246);
}
