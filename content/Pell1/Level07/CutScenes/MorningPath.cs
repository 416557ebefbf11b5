using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07.CutScenes;

/// <summary>Grey mist beside the river, before the sun. Far off stands a gate.</summary>
internal sealed class MorningPath : Room
{
    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(60, 78, 96), Contrast: 0.18f, Bloom: 0.16f, Corners: 0.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(226, 230, 232), new(214, 220, 222));
        s.OnBack(p =>
        {
            var all = new SKRect(0, 0, 1920, 1080);
            p.Blend(all, new(112, 132, 156), new(184, 194, 198), new(140, 156, 156));
            foreach (var (x, height, fade) in new[] { (1180f, 300f, 0.24f), (1560, 420, 0.3f), (820, 340, 0.24f), (1790, 560, 0.45f), (120, 620, 0.3f) })
            {
                p.SoftLine(Paths.Parse($"M{x} 720L{x + 8} {720 - height}"), new SKColor(82, 104, 112).Fade(fade), height * 0.06f, 6);
                for (var i = 0; i < 5; i++)
                    p.SoftFill(Paths.Circle(x + (i - 2) * height * 0.12f, 700 - height + i % 2 * height * 0.14f, height * 0.2f), new SKColor(92, 118, 120).Fade(fade * 0.8f), 22);
            }
            House(p);
            Gate(p, 1330, 700, 0.9f);
            using (var river = Paths.Parse("M-20 760C300 730 620 740 900 716L1100 712C900 800 700 960 640 1100L-20 1100Z"))
                p.Blend(river, new SKPoint(0, 700), new SKPoint(0, 1080), new(196, 210, 216), new(130, 156, 170));
            using (var bank = Paths.Parse("M640 1100C720 930 980 790 1240 706L1420 702C1440 800 1560 960 1940 1000L1940 1100Z"))
                p.Blend(bank, new SKPoint(0, 700), new SKPoint(0, 1080), new(166, 184, 166), new(92, 124, 110));
            using (var path = Paths.Parse("M900 1100C980 940 1160 800 1310 704L1360 704C1340 810 1350 960 1440 1100Z"))
                p.Blend(path, new SKPoint(0, 700), new SKPoint(0, 1080), new(216, 214, 198), new(170, 164, 144));
            for (var i = 0; i < 6; i++)
                p.SoftFill(Paths.Oval(Paths.Rect(-200 + i * 380, 640 + i % 3 * 90, 760, 90)), new SKColor(216, 224, 226).Fade(0.4f), 34);
            Pole(p);
            p.Shining(Paths.Box(all), 0.75f);
        });
        s.Apart("red-window", p =>
        {
            p.Fill(Paths.Rect(316, 430, 44, 74), new SKColor(236, 84, 66), 20);
            p.Shining(Paths.Box(Paths.Rect(316, 430, 44, 74), 20));
            p.Later(q => q.Glow(338, 466, 90, ClinicLight.Red, 0.7f));
        });
        s.Apart("velmira-in-the-mist", p => p.WalkingAway(Cast.Velmira, 1160, 960, 330));
    }

    /// <summary>White, and behind her.</summary>
    private static void House(Painter p)
    {
        p.Fill(new SKRect(120, 380, 620, 730), new SKColor(222, 230, 232));
        p.Form("M96 384L150 300L590 300L644 384Z", new(new(90, 108, 130), Grain.None), 3);
        for (var i = 0; i < 5; i++)
            p.Fill(Paths.Rect(146 + i * 85, 430, 44, 74), new SKColor(96, 116, 134), 20);
    }

    private static void Gate(Painter p, float x, float foot, float scale)
    {
        using var place = p.At(x, foot, 0, scale);
        var iron = new SKColor(92, 112, 118).Fade(0.85f);
        for (var i = -3; i <= 3; i++)
            p.Line(i * 16, 0, i * 16, -110 + i * i * 4, iron, 5);
        p.Line(-54, -20, 54, -20, iron, 5);
        p.Line(-54, -70, 54, -70, iron, 5);
        foreach (var side in new[] { -64f, 64 })
            p.Line(side, 0, side, -130, iron, 16);
    }

    private static void Pole(Painter p)
    {
        p.Form(Paths.Rect(1596, 330, 20, 640), ClinicLight.Steel.Lit(-0.1f), 6, upright: true);
        using (p.At(1606, 340))
        {
            p.Ball(0, 0, 66, ClinicLight.Steel);
            using var grille = Paths.Circle(0, 0, 50);
            p.Fill(grille, new(52, 74, 82));
            for (var i = 0; i < 19; i++)
                p.Fill(Paths.Circle(MathF.Sin(i * 2.4f) * MathF.Sqrt(i) * 10, MathF.Cos(i * 2.4f) * MathF.Sqrt(i) * 10, 4), new SKColor(150, 226, 220));
        }
    }
}
