using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Night on the river. White steps, a white post with a green lamp, and behind them a white house with one red
/// window.</summary>
internal sealed class Arrival : OpenAir
{
    private const float Water = 720;

    private static readonly SKPoint Lamp = new(1130, 196);

    private static readonly SKColor White = new(224, 230, 238);

    private static readonly Arrival View = new();
    public static Painting Ground { get; } = View.Background("arrival");
    public static Painting Boat { get; } = View.Part("arrival-boat");

    protected override Finish Finish { get; } = new(new SKColor(16, 14, 66), Contrast: 0.18f, Bloom: 0.6f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(128, 138, 184), new(112, 124, 168));
        s.Lamp(Lamp.X, Lamp.Y, 360, new(110, 246, 166), 0.7f, reach: 700, size: 50);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, Water), new(20, 22, 62), new(40, 48, 104), new(72, 92, 138));
            p.Stars(new SKRect(0, 0, 1920, 460), 90, p.Dice(Whole));
            Lit(p, new SKRect(0, 0, 1920, Water), 0.8f);
            foreach (var outline in new[] { "M-20 720L-20 120L110 150L160 300L280 340L330 500L440 540L520 720Z",
                "M1950 720L1950 240L1860 260L1830 420L1760 470L1740 720Z" })
                using (var cliff = Paths.Parse(outline))
                    p.Fill(cliff, new(26, 24, 62));
        });
        s.OnBack(p =>
        {
            using (var trees =
                Paths.Parse("M1000 730C1080 600 1180 560 1260 600C1320 500 1420 470 1500 540L1950 480L1950 740L1000 740Z"))
                p.Fill(trees, new(24, 32, 68));
            House(p, RedWindow);
            p.Later(q => q.Glow(1711, 505, 90, new(255, 66, 46), 0.75f));
        });
        s.OnBack(River);
        s.OnBack(Island);
        s.OnBack(p =>
        {
            using (p.At(Lamp.X - 1546, Lamp.Y - 330))
                LandingRoom.Lantern(p);
        });
        s.Apart("arrival-boat", p =>
        {
            using (var wake = Paths.Oval(new SKRect(460, 912, 1060, 962)))
                p.SoftFill(wake, new SKColor(150, 214, 220).Fade(0.3f), 12);
            p.PutAt(Machines.DriversBoat, 790, 946, 5, Footing.Free);
        });
    }

    /// <summary>The fourth of five.</summary>
    internal const int RedWindow = 3;

    /// <summary>The sleep clinic from outside.</summary>
    internal static void House(Painter p, int? redWindow)
    {
        var tiles = Material.Tile.Of(new(168, 184, 206));
        p.Blocks(new SKRect(1400, 400, 1860, 680), tiles, 46, 46, 1, vary: 0.06f);
        p.Form("M1376 404L1420 330L1840 330L1884 404Z", DesertThings.Enamel(new(62, 78, 118)), 4, 8);
        for (var i = 0; i < 5; i++)
            Pane(p, i, i == redWindow ? new(236, 70, 54) : new(34, 44, 82));
    }

    internal static void Pane(Painter p, int number, SKColor light)
    {
        var pane = Paths.Rect(1434 + number * 84, 462, 50, 86);
        p.Fill(pane, light, 24);
        p.Line(pane.MidX, pane.Top + 8, pane.MidX, pane.Bottom, White.Fade(0.5f), 3);
        p.Sink(pane, 3, 24);
    }

    private static void River(Painter p)
    {
        p.Blend(new SKRect(0, Water - 6, 1920, 1080), new(60, 92, 128), new(24, 50, 84), new(12, 24, 56));
        var dice = p.Dice(Whole, 3);
        for (var i = 0; i < 110; i++)
        {
            var near = dice.Between(0, 1);
            var (x, y, half) = (dice.Between(0, 1920), Water + near * near * 350, 8 + near * 70);
            p.Line(x - half, y, x + half, y, new SKColor(130, 168, 206).Fade(0.3f), 1.5f + near * 3);
        }
        // The lamp on the water: broken, and wider towards the viewer.
        p.Later(q =>
        {
            for (var i = 0; i < 20; i++)
            {
                var near = i / 19f;
                var (y, half) = (Water + 130 + near * near * 220, (14 + near * 110) * dice.Between(0.55f, 1));
                var x = Lamp.X - near * 60 + dice.Between(-1, 1) * near * 50;
                q.Line(x - half, y, x + half, y, new SKColor(110, 244, 166).Fade(0.6f - near * 0.4f), 3 + near * 8);
            }
        });
    }

    /// <summary>An island with a wall round it, and steps down to the water.</summary>
    internal static void Island(Painter p)
    {
        p.Blocks(new SKRect(1080, 690, 1940, 830), Material.Granite.Of(new(136, 152, 184)), 92, 36, 3);
        p.Form(Paths.Rect(1064, 676, 880, 22), Material.Granite.Of(new(176, 190, 214)), 4);
        for (var i = 0; i < 6; i++)
            p.Form(Paths.Rect(1150 - i * 16, 700 + i * 27, 250 + i * 32, 29), DesertThings.Enamel(White.Lit(-0.07f * i)), 4);
    }
}
