using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05.CutScenes;

/// <summary>A long, soft dune. You are on the ground.</summary>
internal sealed class Landing : Room
{
    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(70, 36, 80), Contrast: 0.16f, Bloom: 0.5f, Corners: 0.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(206, 196, 196), new(190, 176, 180));
        s.OnBack(p =>
        {
            var all = new SKRect(0, 0, 1920, 1080);
            p.Blend(all, new(92, 150, 214), new(206, 216, 224), new(255, 226, 176));
            p.Later(q => q.Glow(420, 240, 340, new(255, 240, 190), 0.7f));
            p.Fill(Paths.Circle(420, 240, 60), new(255, 252, 232));
            Dune(p, "M-20 640C300 520 700 690 1060 600C1400 520 1700 560 1940 640L1940 1100L-20 1100Z", new(236, 176, 116), new(206, 132, 92));
            using var sky = Paths.Box(all);
            p.Shining(sky, 0.9f);
        });
        s.Apart("landing-ship", p =>
        {
            using (p.At(1080, 620, 11, 0.94f))
                AboveTheClouds.Ship(p, 0, 0, 1);
        });
        s.Apart("landing-sand", p =>
        {
            Dune(p, "M-20 820C260 700 620 800 900 720C1240 640 1600 760 1940 700L1940 1100L-20 1100Z", new(246, 192, 130), new(214, 138, 94));
            p.Shining(Paths.Box(new SKRect(0, 600, 1920, 1080)), 0.8f);
        });
        s.Apart("landing-loudspeaker", p =>
        {
            p.Put(ShipFittings.Loudspeaker, 420, 900, 150, Footing.Free);
            using var drift = Paths.Parse("M300 916C350 862 490 856 548 916C500 934 350 936 300 916Z");
            p.SoftFill(drift, new(226, 158, 108), 8);
            p.Shining(drift, 0.8f);
        });
        s.Apart("landing-wheel", p => p.Wheel(1300, 880, 62, ShipLight.Copper, 6));
    }

    private static void Dune(Painter p, string outline, SKColor light, SKColor dark)
    {
        using var dune = Paths.Parse(outline);
        p.Blend(dune, new SKPoint(0, 560), new SKPoint(0, 1080), light, dark);
        using (p.Inside(dune))
            for (var i = 0; i < 16; i++)
                p.SoftLine(Paths.Parse($"M{-100 + i * 30} {760 + i * 22}C{500 + i * 20} {700 + i * 24} {1100 + i * 10} {830 + i * 20} 2000 {740 + i * 24}"), dark.Lit(-0.2f).Fade(0.3f), 8, 3);
    }
}
