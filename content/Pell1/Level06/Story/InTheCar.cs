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
                (1240, 570), (1420, 510), (1540, 540), (1740, 480), (1920, 530));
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
                p.Shape(frame, new(new(124, 80, 82), Grain.Leather));
            using (var screen = Paths.Box(new SKRect(130, 90, 1790, 780), 120))
                p.Line(screen, Material.Steel.Color, 13);
            using (var seam = Paths.Box(new SKRect(84, 44, 1836, 826), 150))
                p.Line(seam, new(76, 44, 58), 5);
            p.Form(Paths.Rect(-20, 800, 1960, 300), DesertThings.Enamel(DesertCars.Turquoise.Lit(-0.2f)), 40);
            foreach (var x in new[] { 940f, 1080 })
                p.Gauge(x, 890, 54, x > 1000 ? 0.7f : 0.4f);
            p.PutAt(SteeringWheel, 700, 826, 9.4f, Footing.Free);
            // She drives on the left, whoever asks.
            Behind(p, Puppets.Driver, 700, -14, 9);
            Behind(p, Puppets.Velmira, 1270, 24, 8.4f);
            p.Form(Paths.Rect(890, 96, 26, 46), Material.Steel, 6);
            p.Form(Paths.Rect(750, 130, 310, 86), DesertThings.Enamel(new(70, 80, 104)), 36);
            var mirror = Paths.Rect(772, 146, 266, 54);
            p.Blend(mirror, new(236, 190, 170), new(190, 140, 150));
            using (p.Inside(mirror))          // she sees who is asking
                p.PutAt(Puppets.Driver.In(Pose.Driving with { Look = 14, Face = Feeling.Glad },
                    (c, pose) => c.CutBelow(pose.Neck.Y)),
                    905, 844, 5.2f, Footing.Free);
        });
        s.Apart("tiny-lock", p =>
        {
            const float tiny = 0.6f;
            using var place = p.At(905 * (1 - tiny), 216 * (1 - tiny), 0, tiny);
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
            q.Glow(888, 318, 110, new(255, 236, 170), 0.9f);
            using var star = Paths.Parse("M0 -80L6 -6L80 0L6 6L0 80L-6 6L-80 0L-6 -6Z", 888, 318);
            q.Fill(star, new(255, 250, 226));
        }));
    }

    /// <summary>Its middle is the place.</summary>
    private static Sculpture SteeringWheel { get; } = new(c =>
    {
        c.Ring(Makings.Glaze(new(116, 62, 50)), default, 24, 2);
        foreach (var side in new[] { -1, 1 })
            c.Rod(Material.Steel, 1, 1.4f, 0, new(side * 23, 0, 0), new(0, 4, -2));
        c.Ball(Makings.Glaze(DesertCars.Turquoise), new(0, 4, -1), new System.Numerics.Vector3(5, 5, 2));
    });

    /// <param name="look">Towards the other one.</param>
    private static void Behind(Painter p, Puppet who, float x, float look, float centimetre) =>
        p.PutAt(who.In(Pose.Driving with { Look = look }, (c, pose) => c.CutBelow(pose.Hips.Y - 10)).Seen(180, 4), x,
            430 + 146 * centimetre, centimetre, Footing.Free);
}
