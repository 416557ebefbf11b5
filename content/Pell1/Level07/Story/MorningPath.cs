using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level06;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Grey mist beside the river, before the sun. The clinic lies behind her, its gate before her.</summary>
internal sealed class MorningPath : Room
{
    /// <summary>Where she sets out, before the gate, and beyond it.</summary>
    public static readonly SKPoint Start = new(1186, 960), BeforeTheGate = new(1278, 690), Beyond = new(1292, 616);

    /// <summary>The path runs towards this height: whoever is as near to it is as small.</summary>
    public const float Horizon = 530;

    private const float GateFoot = 660, GateX = 1286, Leaf = 70;

    private static readonly MorningPath View = new();
    public static Painting Ground { get; } = View.Background("morning-path");
    public static Painting RedWindow { get; } = View.Part("red-window");
    public static IReadOnlyList<Painting> GateLeaves { get; } =
    [
        View.Part("gate-leaf-0"),
        View.Part("gate-leaf-1"),
    ];
    public static Painting VelmiraInTheMist { get; } = View.Part("velmira-in-the-mist");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(60, 78, 96), Contrast: 0.18f, Bloom: 0.16f, Corners: 0.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(226, 230, 232), new(214, 220, 222));
        s.OnBack(p =>
        {
            var all = new SKRect(0, 0, 1920, 1080);
            p.Blend(all, new(112, 132, 156), new(184, 194, 198), new(140, 156, 156));
            // the sun is on its way
            p.SoftFill(Paths.Circle(GateX, Horizon, 330), new SKColor(255, 236, 204).Fade(0.55f), 110);
            using (var shore = Paths.Parse("M-40 566C300 548 700 560 1100 556L1960 540L1960 660L-40 660Z"))
                p.SoftFill(shore, new(146, 164, 166), 8);
            foreach (var (x, height, fade) in new[] { (1000f, 230f, 0.2f), (820, 300, 0.26f), (700, 240, 0.2f),
                (1140, 280, 0.26f), (1470, 330, 0.34f), (1760, 560, 0.5f), (1900, 470, 0.4f) })
                Tree(p, x, 566 + MathF.Max(0, height - 300) * 0.34f, height, fade);
            using (var river = Paths.Parse("M-20 600C300 590 620 596 900 586L1100 578C900 700 700 900 640 1100L-20 1100Z"))
                p.Blend(river, new SKPoint(0, 580), new SKPoint(0, 1080), new(196, 210, 216), new(130, 156, 170));
            using (p.At(HouseLeft, HouseTop))
            {
                Arrival.Island(p);
                Arrival.House(p, redWindow: null);
            }
            for (var i = 0; i < 7; i++)       // the water keeps the light of the wall
                p.SoftLine(Paths.Parse($"M{-20 + i * 22} {764 + i * 15}L{650 - i * 36} {764 + i * 15}"),
                    new SKColor(98, 118, 138).Fade(0.32f - i * 0.04f), 7, 3);
            using (var bank = Paths.Parse("M640 1100C720 880 980 680 1240 566L1960 552L1960 1100Z"))
                p.Blend(bank, new SKPoint(0, 560), new SKPoint(0, 1080), new(176, 192, 178), new(86, 118, 104));
            using (var path = Paths.Parse("M900 1100C1010 910 1190 690 1266 566L1314 566C1332 690 1370 910 1440 1100Z"))
                p.Blend(path, new SKPoint(0, 700), new SKPoint(0, 1080), new(216, 214, 198), new(170, 164, 144));
            var dice = p.Dice(all, 5);
            for (var i = 0; i < 130; i++)       // grass, larger towards the viewer
            {
                var near = dice.Between(0.2f, 1);
                var (x, y) = (dice.Between(640, 1920), 600 + near * near * 470);
                if (x < 1290 - (y - 566) * 0.86f || x > 1330 + (y - 566) * 0.24f)
                    if (x > 1250 - (y - 566) * 1.15f)
                        p.SoftLine(Paths.Parse($"M{x} {y}q{4 * near} {-14 * near} {12 * near} {-26 * near}M{x} {y}"
                            + $"q{-3 * near} {-12 * near} {-10 * near} {-20 * near}"),
                            new SKColor(64, 96, 84).Fade(0.5f), 1 + 3 * near, 0.8f);
            }
            Fence(p);
            for (var i = 0; i < 6; i++)
                p.SoftFill(Paths.Oval(Paths.Rect(-200 + i * 380, 520 + i % 3 * 90, 760, 90)),
                    new SKColor(216, 224, 226).Fade(0.32f), 34);
            Pole(p);
            p.Shining(Paths.Box(all), 0.75f);
        });
        s.Apart("red-window", p =>
        {
            using (p.At(HouseLeft, HouseTop))
                Arrival.Pane(p, Arrival.RedWindow, new(236, 70, 54));
            p.Shining(Paths.Box(Paths.Rect(340, 310, 140, 160)));
            p.Later(q => q.Glow(HouseLeft + 1711, HouseTop + 505, 90, ClinicLight.Red, 0.7f));
        });
        s.Apart("gate-leaf-0", p => GateLeaf(p, GateX - Leaf));
        s.Apart("gate-leaf-1", p => GateLeaf(p, GateX));
        s.Apart("velmira-in-the-mist", 
            p => p.Put(Puppets.Velmira.In(Pose.Walking).Seen(turned: 176, above: 6), Start.X, Start.Y, 300, Footing.Free));
    }

    /// <summary>The house of the arrival, seen from the garden.</summary>
    private const float HouseLeft = -1300, HouseTop = -84;

    private static readonly SKColor Iron = new(74, 92, 102);

    /// <summary>On both sides of the gate it runs into the mist.</summary>
    private static void Fence(Painter p)
    {
        // the step
        p.Form(Paths.Rect(GateX - Leaf - 12, GateFoot - 4, Leaf * 2 + 24, 15), Material.Granite.Of(new(196, 200, 196)), 4);
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 1; i < 13; i++)
            {
                var x = GateX + side * (Leaf + 10 + i * 20);
                p.Line(x, GateFoot, x, GateFoot - 104, Iron.Fade(0.8f - i * 0.062f), 5);
            }
            foreach (var y in new[] { 22f, 88 })
                for (var i = 0; i < 12; i++)
                    p.Line(GateX + side * (Leaf + 10 + i * 20), GateFoot - y, GateX + side * (Leaf + 30 + i * 20), GateFoot - y,
                        Iron.Fade(0.8f - i * 0.066f), 5);
            var post = GateX + side * (Leaf + 9);
            p.Form(Paths.Rect(post - 9, GateFoot - 188, 18, 192), ClinicLight.Steel.Lit(-0.2f), 3, upright: true);
            p.Ball(post, GateFoot - 196, 13, ClinicLight.Steel);
        }
    }

    private static void GateLeaf(Painter p, float left)
    {
        for (var i = 0; i < 5; i++)
        {
            var x = left + 6 + i * (Leaf - 12) / 4;
            p.Line(x, GateFoot - 8, x, GateFoot - 168, Iron, i % 4 == 0 ? 8 : 5);
        }
        foreach (var y in new[] { 18f, 84, 156 })
            p.Line(left + 4, GateFoot - y, left + Leaf - 4, GateFoot - y, Iron, 7);
    }

    /// <summary>A crown in the mist, and a trunk that stands somewhere.</summary>
    private static void Tree(Painter p, float x, float foot, float height, float fade)
    {
        p.SoftFill(Paths.Oval(new SKRect(x - height * 0.16f, foot - 7, x + height * 0.16f, foot + 9)),
            new SKColor(92, 114, 116).Fade(fade), 6);
        p.SoftLine(Paths.Parse($"M{x} {foot}L{x + 8} {foot - height}"), new SKColor(82, 104, 112).Fade(fade), height * 0.06f, 4);
        for (var i = 0; i < 5; i++)
            p.SoftFill(Paths.Circle(x + (i - 2) * height * 0.12f, foot - 20 - height + i % 2 * height * 0.14f, height * 0.2f),
                new SKColor(92, 118, 120).Fade(fade * 0.8f), 22);
    }

    private static void Pole(Painter p)
    {
        p.SoftFill(Paths.Oval(new SKRect(1548, 952, 1700, 990)), new SKColor(40, 62, 60).Fade(0.55f), 10);
        p.Form(Paths.Rect(1574, 944, 64, 30), Material.Granite.Of(new(170, 178, 176)), 8);
        p.Form(Paths.Rect(1596, 330, 20, 640), ClinicLight.Steel.Lit(-0.1f), 6, upright: true);
        using (p.At(1606, 340))
        {
            p.Ball(0, 0, 66, ClinicLight.Steel);
            using var grille = Paths.Circle(0, 0, 50);
            p.Fill(grille, new(52, 74, 82));
            for (var i = 0; i < 19; i++)
                p.Fill(Paths.Circle(MathF.Sin(i * 2.4f) * MathF.Sqrt(i) * 10, MathF.Cos(i * 2.4f) * MathF.Sqrt(i) * 10, 4),
                    new SKColor(150, 226, 220));
        }
    }
}
