using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>The evening road, two outlines from behind, and what hangs on the mirror.</summary>
internal sealed class InTheCar : OpenAir
{
    private static readonly InTheCar View = new();
    public static Painting Ground { get; } = View.Background("in-the-car");
    /// <summary>It belongs to somebody.</summary>
    public static Painting TinyLock { get; } = View.Part("tiny-lock");
    public static Painting TinyLockShines { get; } = View.Part("tiny-lock-shines");

    protected override Finish Finish { get; } = new(new SKColor(84, 40, 86), Contrast: 0.18f, Bloom: 0.5f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(190, 166, 180), new(150, 126, 156));
        s.Lamp(1010, 430, 500, new(255, 204, 150), 0.6f, reach: 900, size: 80);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 620), new(150, 130, 176), new(224, 166, 160), new(250, 210, 160));
            p.Later(q =>
            {
                q.Glow(1010, 520, 420, new(255, 196, 120), 0.6f);
                using var sun = Paths.Circle(1010, 520, 60);
                q.Fill(sun, new(255, 246, 214));
            });
            Ridge(p, new(206, 140, 140), new(180, 116, 130), 640, (0, 470), (300, 420), (620, 560), (960, 590),
                (1300, 550), (1600, 400), (1920, 460));
            p.Blend(new SKRect(0, 600, 1920, 1080), new(226, 170, 140), new(160, 110, 124));
            using (var road = Paths.Parse("M980 600L1040 600L1700 1080L300 1080Z"))
                p.Blend(road, new SKPoint(0, 600), new SKPoint(0, 900), new(214, 160, 146), new(120, 90, 116));
            for (var i = 0; i < 5; i++)
                p.Line(1010 - i * i * 1.2f, 612 + i * i * 15, 1009 - i * i * 1.8f, 622 + i * i * 21,
                    new(255, 236, 196), 3 + i * 4);
            Lit(p, Whole, 0.8f);
        });
        s.OnBack(p =>
        {
            // The frame of the windscreen, and the board below it.
            using (var frame = Paths.Make(b =>
            {
                b.AddRect(Whole.Shrink(-40));
                b.AddRoundRect(new SKRect(130, 90, 1790, 780), 120, 120);
            }, SKPathFillType.EvenOdd))
                p.Shape(frame, new(new(44, 62, 88), Grain.Leather));
            using (var screen = Paths.Box(new SKRect(130, 90, 1790, 780), 120))
                p.Line(screen, Material.Steel.Color, 13);
            p.Form(Paths.Rect(-20, 800, 1960, 300), DesertThings.Enamel(DesertCars.Turquoise.Lit(-0.2f)), 40);
            foreach (var x in new[] { 940f, 1080 })
                p.Gauge(x, 890, 54, x > 1000 ? 0.7f : 0.4f);
            using (var wheel = Paths.Oval(new SKRect(500, 610, 900, 1010)))
            {
                p.Line(wheel, Tone.Shade, 40);
                p.Line(wheel, DesertCars.Cream, 28);
            }
            // She drives on the left, whoever asks.
            Behind(p, 700, 1.1f, true);
            Behind(p, 1270, 0.96f, false);
            p.Form(Paths.Rect(890, 96, 26, 46), Material.Steel, 6);
            p.Form(Paths.Rect(750, 130, 310, 86), DesertThings.Enamel(new(70, 80, 104)), 36);
            p.Blend(Paths.Rect(772, 146, 266, 54), new(236, 190, 170), new(190, 140, 150));
        });
        s.Apart("tiny-lock", p =>
        {
            p.Line(905, 216, 905, 330, new(250, 230, 186), 5);
            using (var bow = Paths.Parse("M872 372L872 352C872 316 938 316 938 352L938 372"))
            {
                p.Line(bow, Material.Brass.Color.Lit(-0.4f), 19);
                p.Line(bow, Material.Brass.Color.Lit(0.2f), 12);
            }
            p.Form(Paths.Rect(846, 366, 118, 104), Material.Brass.Lit(0.1f), 18);
            p.Swallow(905, 418, 74, Material.Brass.Color.Lit(-0.45f), 2);
            p.Later(q => q.Glow(905, 410, 150, new(255, 220, 130), 0.35f));
        });
        s.Apart("tiny-lock-shines", p => p.Later(q =>
        {
            q.Glow(876, 386, 170, new(255, 236, 170), 0.9f);
            using var star = Paths.Parse("M0 -120L9 -9L120 0L9 9L0 120L-9 9L-120 0L-9 -9Z", 876, 386);
            q.Fill(star, new(255, 250, 226));
        }));
    }

    private static void Behind(Painter p, float x, float scale, bool isDriver)
    {
        using var place = p.At(x, 900, 0, scale);
        var night = new SKColor(34, 28, 58);
        using (var body = Paths.Parse("M-230 220L-230 20C-220 -110 -130 -160 -52 -176L-46 -222"
            + "C-90 -260 -98 -330 -70 -376C-40 -420 40 -420 70 -376C98 -330 90 -260 46 -222L52 -176"
            + "C130 -160 220 -110 230 20L230 220Z"))
        {
            using (p.At(isDriver ? 4 : -4, -4))
                p.Fill(body, new(255, 206, 150));
            p.Fill(body, night);
        }
        if (isDriver)
        {
            p.Form("M-106 -352C-110 -420 -50 -446 10 -444C76 -440 110 -410 104 -352C60 -330 -60 -330 -106 -352Z",
                new(new(110, 88, 84), Grain.Cloth), 4, 6);
            return;
        }
        p.Form("M-96 -196C-50 -160 50 -160 96 -196C108 -160 104 -130 80 -118C30 -100 -30 -100 -80 -118"
            + "C-104 -130 -108 -160 -96 -196ZM44 -112L96 -120L116 20L60 20Z",
            new(Cast.Velmira.Accent!.Value.Color, Grain.Cloth), 3, 5);
        p.Ball(0, -424, 44, new(night, Grain.None));
    }
}
