using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>The Patience at her mast, before sunrise. She takes no passengers.</summary>
internal sealed class AboveTheClouds : Room
{
    /// <summary>Where the mast ends, unseen behind the clouds.</summary>
    private const float Foot = 966;

    private static readonly SKColor Rim = new(255, 186, 130);

    private static readonly AboveTheClouds View = new();
    public static Painting Ground { get; } = View.Background("above-the-clouds");
    public static Painting Mast { get; } = View.Part("patience-mast");
    public static Painting Patience { get; } = View.Part("patience-ship");
    public static Painting Clouds { get; } = View.Part("patience-clouds");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(34, 34, 96), Contrast: 0.16f, Bloom: 0.5f, Corners: 0.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(190, 180, 206), new(170, 160, 196));
        s.OnBack(p =>
        {
            var all = new SKRect(0, 0, 1920, 1080);
            var dice = p.Dice(all);
            p.Blend(all, new(38, 52, 112), new(108, 104, 164), new(236, 156, 134), new(255, 206, 150));
            p.Stars(new SKRect(0, 0, 1920, 260), 60, dice);
            p.Later(q => q.Glow(1500, 820, 420, new(255, 210, 150), 0.6f));
            p.Clouds(new SKRect(-100, 700, 2020, 840), 12, new(250, 190, 170, 230), 640, dice);
            using var sky = Paths.Box(all);
            p.Shining(sky, 0.9f);
        });
        s.Apart("patience-mast", p =>
        {
            var steel = new SKColor(40, 42, 86);
            foreach (var x in new[] { 1540f, 1620 })
                p.Line(x, Foot, x, 360, steel, 13);
            for (var y = Foot; y > 400; y -= 76)
            {
                p.Line(1540, y, 1620, y - 76, steel, 6);
                p.Line(1620, y, 1540, y - 76, steel, 6);
            }
            p.Form("M1520 330L1640 330L1620 372L1540 372Z", new(steel, Grain.None), 3);
        });
        s.Apart("patience-ship", p => Ship(p, 880, 380, 1));
        s.Apart("patience-clouds", p =>
        {
            p.Clouds(new SKRect(-200, 860, 2120, 1080), 16, new(226, 166, 176, 245), 760, p.Dice(new SKRect(0, 0, 9, 9)));
            p.Blend(new SKRect(0, 900, 1920, 1080), new(226, 166, 176, 0), new(216, 158, 172, 245), new(196, 146, 168));
            p.Shining(Paths.Box(new SKRect(0, 700, 1920, 1080)), 0.9f);
        });
    }

    /// <summary>A whale of canvas and copper, with a nose of glass.</summary>
    internal static void Ship(Painter p, float x, float y, float scale)
    {
        using var place = p.At(x, y, 0, scale);
        foreach (var fin in new[] { "M-330 -150L-600 -290L-690 -280L-610 -30Z", "M-330 150L-600 290L-690 280L-610 30Z",
            "M-500 -24L-730 -50L-770 0L-730 50L-500 24Z" })
            p.Form(fin, new(new(150, 78, 84), Grain.Cloth), 14, 6);
        using (var hull = Paths.Parse("M-640 0C-560 -170 -200 -220 120 -200C420 -180 600 -100 650 0"
            + "C600 110 420 180 120 196C-200 210 -560 160 -640 0Z"))
        {
            p.Blend(hull, new SKPoint(0, -200), new SKPoint(0, 200), new(128, 92, 116), new(196, 130, 110), new(94, 60, 92));
            using (p.Inside(hull))
                for (var i = -6; i < 7; i++)
                {
                    using var rib = Paths.Parse($"M{i * 96} -210C{i * 96 + 40} -90 {i * 96 + 40} 90 {i * 96} 210");
                    p.Line(rib, new SKColor(74, 44, 70).Fade(0.6f), 7);
                }
            p.Line(hull, Rim.Fade(0.7f), 4);
            p.Shining(hull, 0.55f);
        }
        using (var nose = Paths.Parse("M520 -96C600 -70 650 -20 650 0C640 40 590 84 520 104C560 40 560 -40 520 -96Z"))
        {
            p.Fill(nose, new(255, 232, 190));
            p.Line(nose, new(96, 56, 60), 6);
            p.Shining(nose, 0.9f);
        }
        p.Form("M-200 200L220 192L180 268L-160 272Z", new(new(84, 50, 70), Grain.None), 5, 6);
        for (var i = 0; i < 7; i++)
            p.Fill(Paths.Rect(-140 + i * 48, 216, 26, 24), new(255, 206, 130), 4);
        p.Line(0, 270, 10, 470, new(196, 150, 110), 5);
        for (var step = 0; step < 8; step++)
            p.Line(-10, 290 + step * 23, 22, 290 + step * 23, new(196, 150, 110), 4);
    }
}
