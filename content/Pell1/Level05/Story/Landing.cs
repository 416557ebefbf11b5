using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>A long, soft dune. You are on the ground.</summary>
internal sealed class Landing : Room
{
    private static readonly Landing View = new();
    public static Painting Ground { get; } = View.Background("landing");
    public static Painting Ship { get; } = View.Part("landing-ship");
    public static Painting Sand { get; } = View.Part("landing-sand");
    public static Painting Loudspeaker { get; } = View.Part("landing-loudspeaker");
    public static Painting WheelShadow { get; } = View.Part("landing-wheel-shadow");
    public static Painting Wheel { get; } = View.Part("landing-wheel");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(70, 36, 80), Contrast: 0.16f, Bloom: 0.5f, Corners: 0.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(176, 172, 186), new(190, 156, 140));
        s.Lamp(420, 240, 420, new(255, 236, 190), 0.9f, reach: 1500, size: 120);
        s.OnBack(p =>
        {
            var all = new SKRect(0, 0, 1920, 1080);
            p.Blend(all, new(92, 150, 214), new(206, 216, 224), new(255, 226, 176));
            p.Later(q => q.Glow(420, 240, 340, new(255, 240, 190), 0.7f));
            p.Fill(Paths.Circle(420, 240, 60), new(255, 252, 232));
            Dune(p, "M-20 640C300 520 700 690 1060 600C1400 520 1700 560 1940 640L1940 1100L-20 1100Z",
                new(236, 176, 116), new(206, 132, 92));
            using var sky = Paths.Box(all);
            p.Shining(sky, 0.9f);
        });
        s.Apart("landing-ship", p => p.Put(Machines.PatienceLanded.Seen(-16, 4), 1080, 900, 800, Footing.Free));
        s.Apart("landing-sand", p =>
        {
            Dune(p, "M-20 850C260 760 560 830 860 768C1200 690 1560 730 1940 690L1940 1100L-20 1100Z",
                new(246, 192, 130), new(214, 138, 94));
            p.Shining(Paths.Box(new SKRect(0, 600, 1920, 1080)), 0.8f);
        });
        s.Apart("landing-loudspeaker", p =>
        {
            Shade(p, 470, 922, 130);
            p.Put(new Prop(ShipFittings.Loudspeaker) { Turn = -14 }, 420, 946, 170, Footing.Free);
            using var drift = Paths.Parse("M290 930C340 872 400 900 450 884C500 872 540 900 570 930C500 972 350 972 290 930Z");
            p.SoftFill(drift, new(230, 164, 112), 14);
            p.Shining(drift, 0.8f);
        });
        s.Apart("landing-wheel-shadow", p => Shade(p, 1330, 944, 110));
        s.Apart("landing-wheel", p => p.Wheel(1300, 880, 62, ShipLight.Copper, 6));
    }

    /// <summary>A shadow on the sand. The sun stands at the left.</summary>
    private static void Shade(Painter p, float x, float y, float half)
    {
        using var shade = Paths.Oval(new SKRect(x - half, y - 16, x + half, y + 16));
        p.SoftFill(shade, new SKColor(120, 62, 70).Fade(0.55f), 10);
    }

    private static void Dune(Painter p, string outline, SKColor light, SKColor dark)
    {
        using var dune = Paths.Parse(outline);
        p.Blend(dune, new SKPoint(0, 560), new SKPoint(0, 1080), light, dark);
        using (p.Inside(dune))
            for (var i = 0; i < 16; i++)
                p.SoftLine(Paths.Parse($"M{-100 + i * 30} {760 + i * 22}"
                    + $"C{500 + i * 20} {700 + i * 24} {1100 + i * 10} {830 + i * 20} 2000 {740 + i * 24}"),
                    dark.Lit(-0.2f).Fade(0.3f), 8, 3);
    }
}
