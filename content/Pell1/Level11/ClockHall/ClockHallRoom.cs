using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Three o'clock under the dome. A column of moonlight stands in the hall, and a painted sky hangs far above
/// it.</summary>
internal sealed class ClockHallRoom : Room
{
    /// <summary>The hole in the top of the dome, and the height at which it rests on the wall.</summary>
    private static readonly SKPoint Oculus = new(960, 100);

    private const float Cornice = 372;

    private static readonly Material Marble = MuseumLight.Marble, Brass = Material.Brass,
        Blue = Material.Painted.Of(new(40, 56, 116));
    private static readonly SKColor Moon = new(214, 230, 255), Ruby = new(255, 44, 62), Gold = new(255, 206, 122);

    private static readonly Stage Rotunda =
        new(Left: 250, Ceiling: -400, Right: 1690, Floor: 770) { Eye = new SKPoint(960, 420) };

    private static readonly ClockHallRoom View = new();
    public static Painting Ground { get; } = View.Background("clock-hall");
    public static Painting GreatPendulum { get; } = View.Part("great-pendulum");
    public static Painting JarsInOrder { get; } = View.Part("jars-in-order");
    public static Painting CabinetOpen { get; } = View.Part("cabinet-open");
    public static Painting CabinetEmpty { get; } = View.Part("cabinet-empty");
    public static Painting LensInItsCase { get; } = View.Part("lens-in-its-case");
    public static Painting JarBottomInTheCase { get; } = View.Part("jar-bottom-in-the-case");
    public static Painting GlassOfTheCase { get; } = View.Part("glass-of-the-case");
    public static Painting BeamsOnHigh { get; } = View.Part("beams-on-high");
    public static Painting CageOfBeams { get; } = View.Part("cage-of-beams");
    public static Painting ShiningSky { get; } = View.Part("shining-sky");
    public static Painting GoldenMoonlight { get; } = View.Part("golden-moonlight");
    /// <summary>It hides who gave the lens.</summary>
    public static Painting SlipOnThePlate { get; } = View.Part("slip-on-the-plate");
    public static Painting NoteOnThePedestal { get; } = View.Part("note-on-the-pedestal");
    public static Painting VelmiraAtThePedestal { get; } = View.Part("velmira-at-the-pedestal");
    public static Painting ButtonInTheHall { get; } = View.Part("button-in-the-hall");
    public static Painting WatchmanInTheMorning { get; } = View.Part("watchman-in-the-morning");
    public static Painting DragonflyOnTheGlass { get; } = View.Part("dragonfly-on-the-glass");
    /// <summary>"On loan."</summary>
    public static Painting LoanSign { get; } = View.Part("loan-sign");

    protected override Stage Stage => Rotunda;

    protected override Finish Finish { get; } = new(new SKColor(18, 26, 90), Contrast: 0.14f, Bloom: 0.6f, Corners: 0.46f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(142, 146, 166), new(128, 132, 154));
        s.Lamp(960, 330, 300, Moon, 0.5f, reach: 620, size: 70);
        s.Lamp(1300, 560, 500, new(255, 196, 150), 0.22f, reach: 700, size: 200);

        s.Floor(Floor);
        s.ApartBehind("shining-sky", () => s.On(s.Stage.FloorPlane, new SKRect(200, 20, 1720, 700), StarPictures));
        s.On(s.Stage.LeftWall, new SKRect(0, 300, 900, 770), p => Side(p, hasDoor: true));
        s.On(s.Stage.RightWall, new SKRect(0, 300, 900, 770), p => Side(p, hasDoor: false));
        s.OnBack(Wall);
        s.OnBack(Dome);
        s.OnBack(p =>
        {
            Balcony(p, 250, 1126);
            Balcony(p, 1374, 1690);
        });
        foreach (var side in new[] { s.Stage.LeftWall, s.Stage.RightWall })
            s.On(side, new SKRect(0, 290, 900, 450), p =>
            {
                Cornices(p, 0, 900);
                Balcony(p, 0, 900);
            });
        foreach (var (x, thing, size, cloth) in new[] { (375f, Finds.Globe, 1.6f, Makings.Teal), (839, Finds.Hourglass, 2.1f, Makings.Red),
            (1104, Finds.AlarmClock, 1.7f, Makings.Plum), (1303, Finds.MantelClock, 1.6f, Makings.Teal) })
            s.Furnish(HallPieces.Exhibit(thing, size, cloth), x, z: 34);
        s.Apart("great-pendulum", p => Pendulum(p, 665, -30, 442));
        Stair(s);
        Desk(s);
        BreakfastClock(s);
        Cabinet(s);
        s.InAir(p => Column(p, Moon, 0.17f));
        Pedestal(s);
        s.Apart("beams-on-high",
            p => Beams(p,
                [(400, 214, 1500, 150), (430, 150, 1530, 236), (700, 96, 1320, 300),
                    (1230, 110, 560, 290), (380, 290, 1560, 300)]));
        s.Apart("cage-of-beams",
            p => Beams(p,
                [.. Enumerable.Range(0, 7).Select(i => (862 + i * 38f, 330f, 842 + i * 44f, 838f)),
                    (842, 470, 1112, 470), (846, 640, 1112, 640)]));
        s.Apart("golden-moonlight", p => p.Later(q =>
        {
            Column(q, Gold, 0.55f);
            q.Glow(Oculus.X, Oculus.Y, 210, Gold, 0.9f);
            using var pool = Paths.Oval(new SKRect(690, 812, 1230, 930));
            q.SoftFill(pool, Gold.Fade(0.36f), 30);
        }));
        s.Apart("velmira-at-the-pedestal",
            () => s.On(s.Stage.Facing(330), new SKRect(900, 200, 1400, 860), p =>
                p.Put(Puppets.Velmira.Standing.Seen(-42), 1120, 770, 330, Footing.Free)));
        s.Apart("button-in-the-hall", () => s.Stand(ButtonTheMonkey.Sitting().Seen(-20), 1250, 330, 108));
        s.Apart("watchman-in-the-morning", () => s.Stand(Watchman.WithCar, 800, 330, 320));
        s.Apart("loan-sign", () => s.On(s.Stage.Facing(202), new SKRect(1000, 500, 1280, s.Stage.Floor + 20), p =>
        {
            p.Form(Paths.Rect(1134, 640, 12, s.Stage.Floor - 640), Material.Brass, 3, upright: true);
            p.Form(Paths.Rect(1060, 568, 160, 80), Material.Brass, 6);
            p.Form(Paths.Rect(1067, 575, 146, 66), Material.Parchment.Of(new(255, 248, 230)), 2);
        }));
        s.Apart("dragonfly-on-the-glass",
            () => s.On(s.Stage.Facing(206), new SKRect(800, 300, 1160, 800),
                p => p.Put(new Prop(Dragonfly.Blind) { Turn = -14 }, 972, 610, 66, Footing.Free)));
        s.Apart("note-on-the-pedestal", p => p.Put(new Prop(MuseumThings.MyNote) { Turn = -4 }, 975, 752, 50, Footing.Hanging));
        s.Furnish(MuseumClay.Barrier, s.Stage.FromPicture(new SKRect(1716, 0, 0, 0), 480).Left, 480, turned: -66, centimetre: 1.8f);
        s.Motes(new SKRect(820, 120, 1100, 900), 70, new(226, 238, 255));
    }

    /// <summary>Rings of marble about the pedestal.</summary>
    private static void Floor(Painter p, SKRect r)
    {
        p.Blocks(r, Marble.Of(new(142, 154, 190)), 140, 90, 3, vary: 0.08f);
        for (var i = 6; i > 0; i--)
        {
            using var ring = Paths.Oval(new SKRect(960 - i * 108, 290 - i * 66, 960 + i * 108, 290 + i * 66));
            p.Shape(ring, Marble.Of(i % 2 == 0 ? new(96, 110, 164) : new(206, 214, 234)), depth: 0.2f);
        }
        using var light = Paths.Oval(new SKRect(770, 150, 1150, 430));
        p.SoftFill(light, new SKColor(238, 246, 255).Fade(0.5f), 30);
        p.Shining(light, 0.3f);
    }

    private static void Side(Painter p, bool hasDoor)
    {
        var wall = new SKRect(0, Cornice, 900, 770);
        p.Blocks(wall, Marble.Lit(-0.12f), 130, 66, 3, vary: 0.08f);
        var door = new SKRect(66, 430, 266, 770);
        using (var arch = Paths.Arch(door, 70))
        {
            p.Shadow(arch, 10);
            p.Blend(arch, new(0, door.Top), new(0, door.Bottom),
                hasDoor ? [new(86, 44, 92), new(150, 84, 128), new(70, 38, 76)] : [Blue.Color.Lit(-0.2f), Blue.Color]);
            if (hasDoor)
                p.Shining(arch, 0.5f);
            p.Line(arch, Brass.Color, 10);
        }
    }

    private static void Wall(Painter p)
    {
        var wall = new SKRect(250, Cornice, 1690, 770);
        p.Blocks(wall, Marble.Lit(-0.06f), 120, 60, 3, vary: 0.08f);
        for (var i = 0; i < 6; i++)
        {
            var niche = Paths.Rect(290 + i * 232, 430, 170, 340);
            using var arch = Paths.Arch(niche, 84);
            p.Shape(arch, Blue);
            p.Hollow(arch, 24);
            p.Line(arch, Marble.Color.Lit(0.1f), 9);
            p.ClockFace(niche.MidX, 510, 40, 3, Brass.Lit(-0.2f));
        }
        for (var i = 0; i < 7; i++)
        {
            var x = 258 + i * 232f;
            p.Form(Paths.Rect(x, Cornice + 40, 34, 358), Marble.Lit(0.08f), 5, upright: true);
            p.Form(Paths.Rect(x - 8, Cornice + 26, 50, 20), Marble.Lit(0.14f), 4);
            p.Form(Paths.Rect(x - 8, 752, 50, 18), Marble.Lit(0.1f), 3);
        }
    }

    /// <summary>Ink blue, with ribs of silver and pictures of stars, too far up to be read.</summary>
    private static void Dome(Painter p)
    {
        using var shell = Paths.Box(new SKRect(-20, -20, 1940, Cornice + 10));
        using (var sky = new SKPaint { IsAntialias = true })
        {
            sky.Shader = SKShader.CreateRadialGradient(Oculus, 900, [new(74, 100, 178), new(42, 60, 134), new(22, 32, 86)],
                [0, 0.4f, 1], SKShaderTileMode.Clamp);
            p.Canvas.DrawPath(shell, sky);
        }
        using (p.Inside(shell))
        {
            for (var i = 0; i < 14; i++)
            {
                var (sin, cos) = MathF.SinCos((i - 6.5f) * 0.236f);
                using var rib = Paths.Parse($"M{Oculus.X + sin * 96} {Oculus.Y + cos * 34}"
                    + $"Q{Oculus.X + sin * 620} {Oculus.Y + cos * 40 + 10} {Oculus.X + sin * 1120} {Cornice + 30}");
                Rib(p, rib, 22);
            }
            foreach (var share in new[] { 0.42f, 0.7f })        // rings that hold them together
                using (var ring = Paths.Make(b =>
                {
                    for (var i = 0; i < 14; i++)
                    {
                        var (sin, cos) = MathF.SinCos((i - 6.5f) * 0.236f);
                        var (a, m, z) = ((1 - share) * (1 - share), 2 * share * (1 - share), share * share);
                        var at = new SKPoint(Oculus.X + sin * (96 * a + 620 * m + 1120 * z),
                            (Oculus.Y + cos * 34) * a + (Oculus.Y + cos * 40 + 10) * m + (Cornice + 30) * z);
                        if (i == 0)
                            b.MoveTo(at);
                        else
                            b.LineTo(at);
                    }
                }))
                    Rib(p, ring, 13);
            foreach (var (x, y) in new[] { (420f, 250f), (600, 230), (780, 260), (1140, 260), (1320, 230), (1500, 250) })
                for (var i = 0; i < 6; i++)
                {
                    var dice = p.Dice(Paths.Rect(x, y, i + 1, 1));
                    p.Star(x + dice.Between(-46, 46), y + dice.Between(-30, 30), dice.Between(3, 7), new(250, 226, 160));
                }
        }
        using (var rim = Paths.Oval(new SKRect(Oculus.X - 104, Oculus.Y - 42, Oculus.X + 104, Oculus.Y + 42)))
            p.Form(rim, Brass, 5);
        using (var hole = Paths.Oval(new SKRect(Oculus.X - 88, Oculus.Y - 33, Oculus.X + 88, Oculus.Y + 33)))
        {
            p.Fill(hole, new(240, 246, 255));
            p.Shining(hole);
        }
        p.Shining(shell, 0.45f);
        p.Later(q => q.Glow(Oculus.X, Oculus.Y, 240, Moon, 0.34f));
        Cornices(p, 250, 1690);
    }

    private static void Cornices(Painter p, float from, float to)
    {
        p.Form(new SKRect(from, Cornice - 4, to, Cornice + 22), Marble.Lit(0.1f), 4);
        p.Form(new SKRect(from, Cornice + 18, to, Cornice + 32), Brass.Lit(-0.1f), 3);
    }

    /// <summary>Of stone, lit from one side.</summary>
    internal static void Rib(Painter p, SKPath way, float width)
    {
        using (p.At(width * 0.3f, width * 0.3f))
            p.SoftLine(way, Tone.Shade.Fade(0.6f), width, width * 0.3f);
        p.Line(way, Marble.Color.Lit(-0.52f), width);
        using (p.At(-width * 0.12f, -width * 0.1f))
            p.Line(way, Marble.Color.Lit(-0.25f), width * 0.64f);
        using (p.At(-width * 0.26f, -width * 0.22f))
            p.Line(way, Marble.Color.Fade(0.8f), width * 0.16f);
    }

    /// <summary>It goes all the way round, below the dome.</summary>
    private static void Balcony(Painter p, float from, float to)
    {
        for (var x = from + 20; x < to; x += 116)
            p.Form($"M{x} 418L{x + 26} 418L{x + 20} 444L{x + 6} 444Z", Marble.Lit(-0.1f), 3, 3);
        p.Form(new SKRect(from, 398, to, 420), Marble.Lit(0.08f), 3);
        for (var x = from + 10; x < to; x += 19)
            p.Line(x, 398, x, 320, Brass.Color.Lit(-0.2f), 5);
        p.Form(new SKRect(from, 312, to, 322), Brass, 4);
    }

    /// <summary>From the hole in the dome down to the floor.</summary>
    private static void Column(Painter p, SKColor colour, float strength)
    {
        foreach (var (top, foot, share) in new[] { (86f, 250f, 0.5f), (56, 150, 0.5f) })
        {
            using var cone =
                Paths.Parse($"M{960 - top} 100L{960 + top} 100L{960 + foot} 872" + $"Q960 {872 + foot * 0.3f} {960 - foot} 872Z");
            using var paint = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Plus,
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16) };
            paint.Shader = SKShader.CreateLinearGradient(new(0, 90), new(0, 900),
                [colour.Fade(strength * share * 1.5f), colour.Fade(strength * share), colour.Fade(strength * share * 0.7f)],
                SKShaderTileMode.Clamp);
            p.Canvas.DrawPath(cone, paint);
        }
    }

    /// <summary>As tall as a house; only its end is seen.</summary>
    private static void Pendulum(Painter p, float x, float top, float length)
    {
        p.Form(Paths.Rect(x - 5, top, 10, length - 40), Brass, 3, upright: true);
        p.Ball(x, top + length - 44, 44, Brass);
        using var ring = Paths.Circle(x, top + length - 44, 30);
        p.Line(ring, Brass.Color.Lit(-0.4f), 4);
    }

    private static void Beams(Painter p, (float X0, float Y0, float X1, float Y1)[] lines) => p.Later(q =>
    {
        foreach (var (x0, y0, x1, y1) in lines)
        {
            using var beam = Paths.Parse($"M{x0} {y0}L{x1} {y1}");
            q.SoftLine(beam, Ruby.Fade(0.55f), 15, 7);
            q.Line(beam, new(255, 150, 150), 2.6f);
        }
    });

    /// <summary>A stair up to a gap in a railing.</summary>
    private static void Stair(Scenery s)
    {
        s.On(s.Stage.Facing(24), new SKRect(1080, 180, 1420, 790), p =>
        {
            p.Form(Paths.Rect(1126, 398, 250, 20), Material.Iron.Of(new(99, 110, 160)), 4);
            foreach (var (from, to) in new[] { (1128f, 1212f), (1272, 1374) })
            {
                for (var x = from; x <= to; x += 17)
                    p.Line(x, 398, x, 318, Brass.Color.Lit(-0.15f), 4);
                p.Line(from, 316, to, 316, Brass.Color, 8);
            }
        });
        s.Furnish(HallPieces.Stair, x: 1236, z: 60);
    }

    private static void Desk(Scenery s)
    {
        const float z = 150;
        var r = s.Stage.FromPicture(new SKRect(356, 708, 536, 0), z) with { Bottom = s.Stage.Floor };
        var wood = Material.Mahogany.Of(new(112, 62, 66));
        s.Add(new Box(r, z, 80, wood) { OnFront = p => p.Panel(r.Shrink(10), wood.Lit(0.14f), 6) });
        s.Slab(r, z, 80, wood.Lit(0.16f), 12);
        s.On(s.Stage.Facing(z - 20), new SKRect(r.Left - 10, r.Top - 120, r.Right + 20, r.Top), p =>
        {
            Book(p, new SKRect(r.Left + 14, r.Top - 62, r.Right - 40, r.Top - 8));
            p.Form(Paths.Rect(r.Right - 36, r.Top - 84, 46, 58), Material.Parchment, 3);       // ask the watchman
            p.Line(r.Right - 28, r.Top - 66, r.Right + 2, r.Top - 66, new(90, 62, 96), 4);
            p.Line(r.Right - 28, r.Top - 52, r.Right - 6, r.Top - 52, new(90, 62, 96), 4);
        });
    }

    internal static void Book(Painter p, SKRect r)
    {
        p.Form(new SKRect(r.Left - r.Width * 0.03f, r.Top + r.Height * 0.1f, r.Right + r.Width * 0.03f, r.Bottom),
            Material.Leather.Of(new(138, 52, 58)), r.Height * 0.06f);
        foreach (var side in new[] { -1, 1 })
            using (var page = Paths.Parse("M0 0C20 -12 70 -12 100 -4L100 90C70 82 20 84 0 96Z", r.MidX, r.Top + r.Height * 0.06f,
                side * r.Width / 200, r.Height / 106))
            {
                p.Form(page, Material.Parchment.Of(new(246, 236, 212)), r.Height * 0.02f);
                using (p.Inside(page))
                    for (var i = 0; i < 6; i++)
                        p.Line(r.MidX + side * r.Width * 0.08f, r.Top + r.Height * (0.22f + i * 0.11f),
                            r.MidX + side * r.Width * (0.42f - i % 3 * 0.05f), r.Top + r.Height * (0.19f + i * 0.11f),
                            new SKColor(96, 76, 104).Fade(0.6f), r.Height * 0.022f);
            }
    }

    /// <summary>It makes breakfast at seven, eight and nine, and looks like a small cathedral.</summary>
    private static void BreakfastClock(Scenery s)
    {
        const float z = 130;
        var r = s.Stage.FromPicture(new SKRect(566, 462, 790, 814), z) with { Bottom = s.Stage.Floor };
        s.On(s.Stage.Facing(z), r.Shrink(-50), p =>
        {
            using (var ground = Paths.Oval(new SKRect(r.Left - 8, r.Bottom - 12, r.Right + 16, r.Bottom + 14)))
                p.SoftFill(ground, Tone.Shade.Fade(0.7f), 10);
            Cathedral(p, r);
        });
        s.Apart("jars-in-order", () => s.On(s.Stage.Facing(z + 2), r.Shrink(-50), p => Jars(p, r, [0, 1, 2])));
    }

    internal static void Cathedral(Painter p, SKRect r)
    {
        var (w, h) = (r.Width, r.Height);
        SKRect At(float left, float top, float right, float bottom) =>
            new(r.Left + w * left, r.Top + h * top, r.Left + w * right, r.Top + h * bottom);
        foreach (var x in new[] { 0.02f, 0.8f })
        {
            p.Form(At(x, 0.24f, x + 0.18f, 1), Brass.Lit(-0.12f), w * 0.02f, upright: true);
            using var spire = Paths.Polygon(new(r.Left + w * x, r.Top + h * 0.24f),
                new(r.Left + w * (x + 0.09f), r.Top + h * 0.06f), new(r.Left + w * (x + 0.18f), r.Top + h * 0.24f));
            p.Form(spire, Material.Copper, 3, 3);
            p.Ball(r.Left + w * (x + 0.09f), r.Top + h * 0.05f, w * 0.025f, Brass);
        }
        using (var nave = Paths.Polygon(new(r.Left + w * 0.14f, r.Top + h * 0.2f), new(r.MidX, r.Top),
            new(r.Left + w * 0.86f, r.Top + h * 0.2f), new(r.Left + w * 0.86f, r.Bottom), new(r.Left + w * 0.14f, r.Bottom)))
            p.Form(nave, Brass, 5, 6);
        p.ClockFace(r.MidX, r.Top + h * 0.2f, w * 0.15f, 3, Material.Copper);
        foreach (var (x, y, radius, teeth) in new[] { (0.27f, 0.37f, 0.08f, 10), (0.72f, 0.37f, 0.1f, 12) })
            p.Cog(r.Left + w * x, r.Top + h * y, w * radius, teeth, Material.Copper);
        p.Put(Finds.Loaf, r.MidX, r.Top + h * 0.44f, h * 0.09f, Footing.Free);       // a toaster is in it, too
        p.Form(At(0.38f, 0.41f, 0.62f, 0.47f), Material.Steel, 4);
        using (var window = Paths.Arch(At(0.19f, 0.5f, 0.81f, 0.76f), h * 0.05f))
        {
            p.Fill(window, new(58, 40, 56));
            p.Hollow(window, w * 0.05f);
        }
        Jars(p, r, [1, 2, 0]);
        p.Drawer(At(0.24f, 0.81f, 0.76f, 0.93f), Material.Mahogany);
    }

    private static void Jars(Painter p, SKRect r, int[] order)
    {
        for (var i = 0; i < 3; i++)
            p.Put(MuseumClay.Jam(order[i]), r.Left + r.Width * (0.3f + i * 0.2f),
                r.Top + r.Height * 0.745f, r.Height * 0.165f, Footing.Free);
    }

    private static void Cabinet(Scenery s)
    {
        const float z = 110;
        var r = s.Stage.FromPicture(new SKRect(1446, 440, 1616, 806), z) with { Bottom = s.Stage.Floor };
        var iron = Material.Iron.Of(new(112, 122, 158));
        s.Add(new Box(r, z, 60, iron)
        {
            OnFront = p =>
            {
                p.Panel(r.Shrink(9), iron.Lit(0.1f), 7, upright: true);
                p.Rivets(r, 10, 4, iron);
                p.Plate(Paths.Rect(r.Left + 18, r.Top + 70, r.Width - 36, 74), Brass, 6, 3);
                for (var i = 0; i < 4; i++)
                {
                    p.Star(r.Left + 36 + i * (r.Width - 72) / 3, r.Top + 88, 8, new(60, 44, 60));
                    p.Form(Paths.Rect(r.Left + 27 + i * (r.Width - 72) / 3, r.Top + 102, 18, 32), Material.Steel.Lit(0.3f), 3);
                }
            },
        });
        s.Apart("cabinet-open", () => s.On(s.Stage.Facing(z + 2), r.Shrink(-40), p =>
        {
            p.Fill(r.Shrink(8), new(36, 38, 62), 4);
            p.Hollow(r.Shrink(8), 24, 4);
            p.Plate(r.Shrink(20, 46), new(new(76, 88, 100), Grain.Stone), 6, 4);
            foreach (var (x, y) in new[] { (0.32f, 0.36f), (0.66f, 0.3f), (0.4f, 0.62f), (0.7f, 0.66f) })
                p.Put(new Prop(Finds.Snail), r.Left + r.Width * x, r.Top + r.Height * y + 16, 30, Footing.Free);
        }));
        s.Apart("cabinet-empty", () => s.On(s.Stage.Facing(z + 4), r.Shrink(-40), p =>
        {
            p.Fill(r.Shrink(8), new(36, 38, 62), 4);
            p.Hollow(r.Shrink(8), 24, 4);
            p.Hook(r.MidX, r.Top + 70, 40);
        }));
    }

    /// <summary>Glass over a golden scale. What lies on it can be exchanged.</summary>
    private static void Pedestal(Scenery s)
    {
        const float z = 200;
        var r = s.Stage.FromPicture(new SKRect(892, 640, 1058, 838), z) with { Bottom = s.Stage.Floor };
        s.On(s.Stage.Facing(z), new SKRect(r.Left - 80, 200, r.Right + 80, r.Bottom + 40), p =>
        {
            using (var ground = Paths.Oval(new SKRect(r.Left - 26, r.Bottom - 14, r.Right + 26, r.Bottom + 18)))
                p.SoftFill(ground, Tone.Shade.Fade(0.6f), 9);
            p.Form(new SKRect(r.Left + 14, r.Top + 10, r.Right - 14, r.Bottom - 10), Marble.Lit(0.14f), 5, upright: true);
            p.Form(new SKRect(r.Left - 6, r.Top - 6, r.Right + 6, r.Top + 16), Marble.Lit(0.2f), 4);
            p.Form(new SKRect(r.Left - 8, r.Bottom - 20, r.Right + 8, r.Bottom), Marble.Lit(0.14f), 4);
            p.Plate(Paths.Rect(r.MidX - 36, r.Top + 46, 72, 34), new(new(240, 240, 244), Grain.None, Gloss: 0.2f), 3, 2);
            ScaleOfGold(p, r.MidX, r.Top - 8, 92);
        });
        s.Apart("lens-in-its-case",
            () => s.On(s.Stage.Facing(z + 2), new SKRect(r.Left - 80, 200, r.Right + 80, r.Bottom + 40),
                p => p.Put(new Prop(Lenses.Borrowed(hasLabel: false)), r.MidX, r.Top - 62, 62, Footing.Free)));
        s.Apart("jar-bottom-in-the-case",
            () => s.On(s.Stage.Facing(z + 2), new SKRect(r.Left - 80, 200, r.Right + 80, r.Bottom + 40),
                p => p.Put(new Prop(MuseumThings.JarBottom), r.MidX, r.Top - 58, 58, Footing.Free)));
        s.Apart("slip-on-the-plate",
            () => s.On(s.Stage.Facing(z + 2), new SKRect(r.Left - 80, 200, r.Right + 80, r.Bottom + 40), p =>
        {
            using var hangs = p.At(r.MidX, r.Top + 62, -4);
            p.Form(Paths.Rect(-43, -25, 86, 50), Material.Parchment.Of(new(246, 226, 170)), 2);
            foreach (var y in new[] { -11f, 1 })
                p.Line(-31, y, 31 - y, y, new(96, 66, 92), 3.4f);
            p.Ball(26, 13, 7, new(new(196, 50, 56), Grain.None));
        }));
        s.Apart("glass-of-the-case",
            () => s.On(s.Stage.Facing(z + 4), new SKRect(r.Left - 80, 200, r.Right + 80, r.Bottom + 40),
                p => GlassCase(p, new SKRect(r.Left + 2, r.Top - 168, r.Right - 2, r.Top - 4))));
    }

    internal static void ScaleOfGold(Painter p, float x, float foot, float height)
    {
        using var place = p.At(x, foot, 0, height / 100);
        var gold = Brass.Of(new(240, 196, 92));
        p.Form("M-34 0L34 0L22 -14L-22 -14Z", gold, 3, 3);
        p.Form(Paths.Rect(-5, -48, 10, 36), gold, 3, upright: true);
        p.Form("M-46 -56L46 -56C40 -44 20 -42 0 -42C-20 -42 -40 -44 -46 -56Z", gold.Lit(0.1f), 3);
    }

    internal static void GlassCase(Painter p, SKRect r)
    {
        var w = r.Width / 150;
        using var pane = Paths.Box(r);
        p.Fill(pane, new SKColor(196, 222, 255).Fade(0.12f));
        using (p.Inside(pane))
            foreach (var (x, width) in new[] { (0.2f, 22f), (0.36f, 9f) })
                p.SoftLine(Paths.Parse($"M{r.Left + r.Width * (x + 0.3f)} {r.Top}L{r.Left + r.Width * x} {r.Bottom}"),
                    SKColors.White.Fade(0.35f), width * w, 5 * w);
        p.Line(pane, Brass.Color, 8 * w);
        p.Line(pane, Brass.Color.Lit(0.5f), 2.4f * w);
        p.Form(new SKRect(r.Left - 6 * w, r.Top - 10 * w, r.Right + 6 * w, r.Top + 4 * w), Brass, 3 * w);
    }

    /// <summary>The six pictures of the dome, with their stars.</summary>
    internal static readonly (string Sign, int Stars)[] Sky =
        [("crown", 3), ("teapot", 4), ("kite", 5), ("ladder", 6), ("swallow", 8), ("sperm-whale", 9)];

    /// <summary>White light on marble, a lady's shoe wide.</summary>
    private static void StarPictures(Painter p)
    {
        using (var night = Paths.Oval(new SKRect(290, 30, 1630, 620)))
            p.SoftFill(night, new SKColor(20, 30, 100).Fade(0.86f), 26);
        p.Later(q =>
        {
            for (var i = 0; i < Sky.Length; i++)
                StarPicture(q, i, Cell(i));
        });
    }

    /// <summary>Two beside the pedestal, four before it.</summary>
    private static SKRect Cell(int picture) => picture < 2 ? Paths.Rect(400 + picture * 820, 110, 300, 180)
        : Paths.Rect(370 + (picture - 2) * 290, 314, 260, 170);

    /// <summary>Where a picture of the sky lands, as the player sees it.</summary>
    internal static SKPoint Landing(int picture) => Rotunda.InPicture(Cell(picture).MidX, Rotunda.Floor, Cell(picture).MidY);

    /// <summary>From there to the hole in the dome, as the game counts ways.</summary>
    internal static Vector2 UpToTheDome(int picture) => new(Oculus.X - Landing(picture).X, Landing(picture).Y - Oculus.Y);

    /// <summary>An outline of light, and the stars that belong to it.</summary>
    internal static void StarPicture(Painter p, int number, SKRect r, bool isInlaid = false)
    {
        var (sign, count) = Sky[number];
        var size = MathF.Min(r.Width, r.Height);
        var light = new SKColor(255, 226, 168).Fade(0.62f);
        var stars = Enumerable.Range(0, count).Select(i => MathF.SinCos(i * MathF.Tau / count))
            .Select(at => new SKPoint(r.MidX + at.Sin * r.Width * 0.45f, r.MidY - at.Cos * size * 0.46f)).ToArray();
        p.Glow(r.MidX, r.MidY, size * 0.6f, new(120, 160, 255), 0.4f);
        if (isInlaid)
            light = light.Fade(0.2f);
        if (sign == "swallow")
            using (var bird = Paths.Parse(Engraving.SwallowOutline))
            using (p.At(r.MidX, r.MidY, 38, size * 0.008f))
                p.Fill(bird, light);
        else
            p.Print($"game-icons:{sign}", r.MidX, r.MidY, size * 0.84f, light);
        for (var i = 0; i < count; i++)        // as maps of the sky have them
            p.Line(stars[i].X, stars[i].Y, stars[(i + 1) % count].X, stars[(i + 1) % count].Y, new SKColor(206, 224, 255).Fade(0.35f), size * 0.008f);
        foreach (var at in stars)
        {
            p.Glow(at.X, at.Y, size * 0.16f, new(220, 234, 255), 0.8f);
            p.Star(at.X, at.Y, size * 0.1f, SKColors.White);
        }
    }
}
