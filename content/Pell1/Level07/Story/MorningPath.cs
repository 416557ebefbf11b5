using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level06;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>The first sun beside the river. The clinic lies behind her, its gate before her, and it stands
/// open.</summary>
internal sealed class MorningPath : Room
{
    /// <summary>Where she comes from, and where she stops: her feet.</summary>
    public static readonly SKPoint Start = new(830, 1150), Stop = new(1060, 930);

    /// <summary>The path runs towards this height: whoever is as near to it is as small.</summary>
    public const float Horizon = 470;

    private static readonly SKColor Mist = new(242, 220, 206);

    private static readonly Material Stone = Material.Granite.Of(new(150, 160, 160)), Iron = new(new(62, 78, 86), Grain.Stone, 0.5f, 0.5f, 0.3f),
        Bark = new(new(128, 98, 84), Grain.Wood, 1.4f, 1, 0.06f);

    private static readonly MorningPath View = new();
    public static Painting Ground { get; } = View.Background("morning-path");
    public static Painting RedWindow { get; } = View.Part("red-window");
    public static Painting VelmiraInTheMist { get; } = View.Part("velmira-in-the-mist", new(500, 270, 1160, 1240));     // her feet are below the picture at first

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(62, 48, 96), Contrast: 0.26f, Bloom: 0.4f, Corners: 0.3f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(186, 180, 204), new(170, 164, 186));
        s.Lamp(1420, 380, 420, new(255, 206, 140), 1, reach: 1300, size: 260);
        s.OnBack(p =>
        {
            p.Blend(Whole, new(104, 148, 206), new(244, 206, 184), new(255, 222, 176));
            p.SoftFill(Paths.Circle(1420, 430, 300), new SKColor(255, 226, 160).Fade(0.8f), 110);       // the sun is on its way
            p.Shining(Paths.Box(Whole), 0.66f);
        });
        Trees(s, 0.66f, 606, (1010, 0.55f, 2), (1130, 0.5f, 1), (1600, 0.6f, 0), (1770, 0.56f, 2), (900, 0.6f, 1));
        s.OnBack(p =>
        {
            using (var lawn = Paths.Parse("M-40 700C300 640 760 590 1200 566C1500 560 1760 570 1980 580L1980 1120L-40 1120Z"))
            {
                p.Blend(lawn, new SKPoint(0, 566), new SKPoint(0, 1080), new(206, 208, 142), new(128, 172, 100), new(66, 122, 78));
                using var inside = p.Inside(lawn);
                Dew(p);
                // The sun is low: all that stands throws its shadow towards the viewer.
                foreach (var (x, y, wide, far) in new[] { (900f, 604f, 7f, 1.9f), (1010, 600, 8, 2.2f), (1130, 596, 9, 2.8f),
                    (1280, 690, 16, 3.2f), (1472, 690, 16, 3.2f), (1560, 900, 5, 0.7f), (1690, 790, 34, 1.4f) })
                {
                    var (across, down) = ((x - 1420) * far, (y - 556) * far);
                    using var shadow = Paths.Polygon(new(x - wide, y), new(x + wide, y), new(x + across + wide * (1 + far), y + down),
                        new(x + across - wide * (1 + far), y + down));
                    p.SoftFill(shadow, new SKColor(64, 70, 104).Fade(0.4f), 5);
                }
            }
            using (var path = Paths.Parse("M560 1120C760 930 1080 740 1330 590L1420 590C1430 760 1340 950 1330 1120Z"))
            {
                p.SoftLine(path, new SKColor(46, 72, 62).Fade(0.5f), 16, 8);
                p.Blend(path, new SKPoint(0, 590), new SKPoint(0, 1080), new(252, 222, 180),
                    new(214, 176, 138), new(168, 130, 112));
                using (p.Inside(path))
                {
                    var dice = p.Dice(Whole, 5);
                    for (var i = 0; i < 260; i++)          // gravel, and puddles that keep the sky
                    {
                        var near = dice.Between(0, 1);
                        var y = 600 + near * near * 480;
                        p.Fill(Paths.Oval(Paths.Rect(dice.Between(560, 1430), y, 4 + near * 16, 2 + near * 7)),
                            (i % 2 == 0 ? new SKColor(226, 224, 210) : new(84, 82, 80)).Fade(0.35f));
                    }
                    foreach (var (x, y, wide) in new[] { (1190f, 800f, 150f), (860, 1010, 220) })
                    {
                        using var puddle = Paths.Oval(Paths.Rect(x, y, wide, wide * 0.2f));
                        p.SoftFill(puddle, new(70, 74, 76), 3);
                        p.Blend(Paths.Oval(Paths.Rect(x + 3, y + 3, wide - 6, wide * 0.2f - 4)), new SKPoint(0, y),
                            new SKPoint(0, y + wide * 0.2f),
                            new(255, 232, 200), new(140, 174, 214));
                    }
                }
            }
            p.Shining(Paths.Box(new SKRect(0, 560, 1920, 1080)), 0.35f);
        });
        s.OnBack(p => p.PutAt(House, HouseAt.X, HouseAt.Y, HouseSize));
        Haze(s, 0.12f, 620, 720);
        s.OnBack(p => p.PutAt(Gate.Seen(-8, 6), 1376, 690, 1.18f));
        Haze(s, 0.26f, 590, 690);
        Trees(s, 0.2f, 790, (1690, 1.25f, 1));
        s.OnBack(p =>
        {
            for (var i = 0; i < 60; i++)            // in tufts, the farthest first
                Grass(p, 1440 + i * 0.618f % 1 * 500, 1462 + i * 0.618f % 1 * 500, 796 + i * 0.6f, 30, 2);
        });
        s.OnBack(p => p.PutAt(Loudspeaker, 1560, 900, 2.1f));
        Haze(s, 0.08f, 780, 900);
        s.Apart("red-window", p =>
        {
            p.PutAt(NightLight, HouseAt.X, HouseAt.Y, HouseSize, Footing.Free);
            p.Later(q => q.Glow(RedPane.X, RedPane.Y, 110, ClinicLight.Red, 0.6f));
        });
        s.Apart("velmira-in-the-mist", () => s.On(s.Stage.BackWall, new SKRect(0, 0, 1920, 1240), p =>
            p.PutAt(Puppets.Velmira.In(Pose.Walking with { Look = 34, Tilt = 3 }).Seen(turned: 158, above: 6), Start.X,
                Start.Y, 4.6f)));
        s.OnBack(p =>          // what stands near the viewer is dark and wet
        {
            p.PutAt(Trunk(0).Seen(0, 4), 1880, 1190, 2.9f, Footing.Free);
            Grass(p, -40, 700, 1100, 120, 110);
            Grass(p, 1400, 1960, 1104, 130, 90);
        });
    }

    private static SKRect Whole => new(0, 0, 1920, 1080);

    private static readonly SKPoint HouseAt = new(372, 690), RedPane = new(468, 438);

    private const float HouseSize = 5.7f;

    private static void Trees(Scenery s, float mist, float foot, params (float X, float Size, int Kind)[] trunks) => s.OnBack(p =>
    {
        foreach (var (x, size, kind) in trunks)
        {
            using var far = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Mist.Fade(mist), SKBlendMode.SrcATop) };
            p.Canvas.SaveLayer(far);
            p.PutAt(Trunk(kind), x, foot, size, Footing.Free);
            p.Canvas.Restore();
        }
    });

    private static void Haze(Scenery s, float strength, float top, float foot) => s.OnBack(p =>
    {
        for (var i = 0; i < 5; i++)
            p.SoftFill(Paths.Oval(new SKRect(-260 + i * 430, top + i % 3 * 16, 560 + i * 430, foot + i % 2 * 24)),
                Mist.Fade(strength), 36);
    });

    /// <summary>An old lime: roots, a rough trunk, and boughs that are lost in the mist.</summary>
    private static Sculpture Trunk(int kind) => new(c =>
    {
        var lean = kind * 16 - 14f;
        c.Bend(Bark, 30, 19, 0, new(0, 0, 0), new(lean * 0.2f, -110, 0), new(lean * 0.5f, -260, 0), new(lean, -430, 0));
        c.Bend(Bark, 20, 2, 8, new(lean, -420, 0), new(lean + 12, -490, 4), new(lean - 4, -560, 2), new(lean + 16, -640, 0));
        foreach (var (x, z, thick) in new[] { (-46f, 12f, 13f), (-18, 30, 14), (20, 30, 13), (48, 10, 13) })
            c.Bend(Bark, thick * 1.5f, thick * 0.3f, 12, new(x * 0.2f, -46, z * 0.3f),
                new(x * 0.7f, -12, z * 0.7f), new(x * 1.4f, 4, z));
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos((i - 4) * 0.34f);
            c.Bend(Bark.Lit(i % 3 * 0.1f - 0.18f), 4.4f, 2.4f, 1.4f, new(sin * 34, -8, cos * 34),
                new(sin * 26 + lean * 0.2f + i % 2 * 2, -120, cos * 26),
                new(sin * 22 + lean * 0.5f, -250, cos * 22), new(sin * 18 + lean, -420, cos * 18));
        }
        foreach (var (side, y, reach) in new[] { (-1, -250f, 150f), (1, -300, 170), (-1, -360, 130), (1, -400, 120) })
        {
            c.Bend(Bark, 12, 1.2f, 8, new(lean * 0.5f, y, 0), new(side * reach * 0.5f, y - 50, 8), new(side * reach, y - 120, 4));
            c.Bend(Bark, 4, 0.8f, 3, new(side * reach * 0.72f, y - 78, 6), new(side * reach * 0.76f, y - 116, 8), new(side * reach * 0.9f, y - 156, 6));
            c.Bend(Bark, 5, 1.6f, 4, new(side * reach * 0.6f, y - 62, 6), new(side * reach * 0.9f, y - 50, 12),
                new(side * reach * 1.3f, y - 84, 10));
        }
    });

    /// <summary>A lawn that nobody has cut this week, finer the farther it is.</summary>
    private static void Dew(Painter p)
    {
        var dice = p.Dice(Whole, 7);
        for (var i = 0; i < 2600; i++)
        {
            var near = MathF.Pow(i / 2600f, 1.7f);
            var (x, y, tall) = (dice.Between(-10, 1930), 570 + near * 510, 3 + near * 20);
            p.Line(x, y, x + dice.Between(-0.4f, 0.4f) * tall, y - tall, (i % 3 == 0 ? new SKColor(250, 240, 180) : new(46, 104, 66)).Fade(0.3f), 1.2f + near * 2.4f);
        }
    }

    /// <summary>Wet blades, dark below and light at their tips.</summary>
    private static void Grass(Painter p, float left, float right, float foot, float high, int tufts)
    {
        var dice = p.Dice(new SKRect(left, 1, right, 9));
        for (var i = 0; i < tufts * 5; i++)
        {
            var (x, tall, lean) = (dice.Between(left, right), high * dice.Between(0.5f, 1), dice.Between(-0.3f, 0.3f));
            using var blade = Paths.Parse($"M{x - high * 0.04f} {foot}Q{x + tall * lean * 0.2f} {foot - tall * 0.6f} "
                + $"{x + tall * lean} {foot - tall}Q{x + tall * lean * 0.3f + high * 0.05f} {foot - tall * 0.5f} {x + high * 0.05f} {foot}Z");
            p.Blend(blade, new SKPoint(x, foot), new SKPoint(x, foot - tall), new SKColor(40, 84, 60),
                new SKColor(120, 172, 92).Lit(dice.Between(-0.3f, 0.2f)));
        }
    }

    /// <summary>The clinic from its garden: a round glass door stands open.</summary>
    private static readonly Sculpture House = new Sculpture(c =>
    {
        c.Put(Arrival.ClinicWalls);
        for (var i = 0; i < 5; i++)
        {
            Pane(c, i, Makings.Glaze(new(92, 120, 176)));
            using var window = c.At(Arrival.Window(i).X, Arrival.Window(i).Y, 0.5f);                 // the first sun lies in it
            c.Cut(Makings.Glaze(new(255, 196, 140)) with { Glow = 0.4f }, "M-6.4 10.8L-6.4 2L6.4 -5L6.4 10.8Z", 0.5f, 0.1f);
            c.Rod(Stone.Lit(0.3f), 0.5f, 0.5f, 0, new(0, -11, 0.4f), new(0, 11, 0.4f));
            c.Rod(Stone.Lit(0.3f), 0.5f, 0.5f, 0, new(-6.6f, -1, 0.4f), new(6.6f, -1, 0.4f));
        }
        using (c.At(22, -13, 0.6f, scale: 0.15f))          // where she has come out
        {
            c.Ball(Makings.Glaze(new(236, 196, 128)) with { Glow = 0.7f }, default, new Vector3(58, 58, 5));
            c.Ring(Material.Brass, new(0, 0, 5), 60, 8);
            using (c.At(-60, 0, 8, turn: 74))
            {
                c.Ring(Material.Brass, new(-60, 0, 0), 58, 6);
                c.Ball(Makings.Glass(new(150, 184, 196)), new(-60, 0, 0), new Vector3(55, 55, 3));
            }
        }
        c.Block(Stone.Lit(0.06f), new(22, -0.8f, 5), new(24, 2.4f, 9), 0.5f);
        foreach (var (i, x) in new[] { -54f, -44, -33, -23, -12, 47, 55 }.Index())
            using (c.At(x, -4.4f, 5.4f + i % 2, scale: 0.1f))
                c.Bush(default, new Vector3(64, 54 + i % 3 * 14, 46), 60);
    }).Seen(34, 4);

    /// <summary>Somebody's night light, in its place in the house.</summary>
    private static readonly Sculpture NightLight =
        new Sculpture(c => Pane(c, Arrival.RedWindow, Makings.Glaze(new(255, 206, 116)) with { Glow = 1 })).Seen(34, 4);

    private static void Pane(Clay c, int number, Material glass)
    {
        using var window = c.At(Arrival.Window(number).X, Arrival.Window(number).Y, 0.2f);
        c.Cut(glass, "M-6.6 11L-6.6 -5C-6.6 -13.6 6.6 -13.6 6.6 -5L6.6 11Z", 0.6f, 0.1f);
    }

    /// <summary>Two posts, and two leaves that stand open.</summary>
    private static readonly Sculpture Gate = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Stone, new(side * 82, -92, 0), new(30, 184, 30), 4);
            c.Block(Stone.Lit(0.1f), new(side * 82, -188, 0), new(40, 12, 40), 3);
            c.Ball(Stone, new(side * 82, -208, 0), 16);
            using (c.At(side * 66, 0, 4, turn: side * 68))
                for (var i = 0; i < 6; i++)
                {
                    c.Rod(Iron, 2, 2, 0, new(-side * (4 + i * 12), -8, 0), new(-side * (4 + i * 12), -150 - i * 4, 0));
                    c.Ball(Iron, new(-side * (4 + i * 12), -154 - i * 4, 0), 3);
                    if (i < 5)
                        foreach (var y in new[] { 20f, 84, 140 })
                            c.Rod(Iron, 2.2f, 2.2f, 0, new(-side * (4 + i * 12), -y, 0), new(-side * (16 + i * 12), -y, 0));
                }
            for (var i = 0; i < 13; i++)
            {
                c.Rod(Iron, 2, 2, 0, new(side * (110 + i * 19), 2, 0), new(side * (110 + i * 19), -126, 0));
                c.Ball(Iron, new(side * (110 + i * 19), -130, 0), 3.4f);
            }
            foreach (var y in new[] { 16f, 110 })
                c.Rod(Iron, 2.4f, 2.4f, 0, new(side * 96, -y, 0), new(side * 344, -y, 0));
        }
    });

    /// <summary>Somebody is very polite in it.</summary>
    private static readonly Sculpture Loudspeaker = new(c =>
    {
        c.Block(Stone, new(0, -5, 0), new(30, 12, 24), 3);
        c.Rod(Iron, 4, 3.4f, 0, new(0, 0, 0), new(0, -216, 0));
        using (c.At(0, -234, 6, turn: -22, nod: -4))
        {
            c.Ball(ClinicLight.Steel.Lit(-0.1f), new(0, 0, -5), new Vector3(28, 28, 15));
            c.Ring(Material.Brass, new(0, 0, 5), 25, 3.4f);
            c.Ball(Makings.Glaze(new(40, 66, 72)), new(0, 0, 3), new Vector3(23, 23, 6));
            for (var i = 0; i < 19; i++)
                c.Ball(Makings.Glaze(new(120, 214, 206)) with { Glow = 0.4f },
                    new(MathF.Sin(i * 2.4f) * MathF.Sqrt(i) * 4.4f, MathF.Cos(i * 2.4f) * MathF.Sqrt(i) * 4.4f, 9.4f - i * 0.14f),
                    1.5f);
        }
    });
}
