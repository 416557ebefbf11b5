using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>A nose of glass like half an umbrella, over a sea of clouds.</summary>
internal sealed class CockpitRoom : Room
{
    private static readonly Material Copper = ShipLight.Copper, Deck = Material.Painted.Of(new(52, 60, 92)),
        White = Material.Painted.Of(new(226, 228, 232)), Petrol = Material.Painted.Of(new(86, 118, 140));
    private static readonly SKPoint Sun = new(1000, 400);
    private static readonly Sign[] Signs = [Sign.Sack, Sign.Flywheel, Sign.Compass, Sign.Propeller, Sign.Book];

    /// <summary>She looks ahead. How one lands stands in the second volume.</summary>
    private static readonly Sculpture AtTheWheel = Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-24, -108, 32),
        RightHand = new(24, -108, 32), Grip = 0.9f, LeftFoot = (new(-12, -8, 1), 0), RightFoot = (new(12, -8, -1), 0) })
        .Seen(178, 4);

    private static readonly CockpitRoom View = new();
    public static Painting Ground { get; } = View.Background("cockpit");
    /// <summary>What lies behind the microscope.</summary>
    public static Painting WithoutMicroscope { get; } = View.Background("cockpit-without-microscope", without: "microscope-on-the-bench");
    /// <summary>The mooring mast.</summary>
    public static Painting MooringMast { get; } = View.Part("mast");
    /// <summary>Copper ribs, and the door: all that stands before the sky and the mast.</summary>
    public static Painting RibsAndDoor { get; } = View.Part("cockpit-ribs");
    /// <summary>The captain's chair. It stands before the ribs and the mast.</summary>
    public static Painting Chair { get; } = View.Part("captains-chair");
    public static Painting HoneyLockSolved { get; } = View.Part("wheels-of-the-honey-lock");
    public static Painting LogOnItsStand { get; } = View.Part("log-on-its-stand");
    public static Painting GlassOverTheLog { get; } = View.Part("glass-over-the-log");
    /// <summary>Full glasses on the lock of the dome, one for each wheel.</summary>
    public static IReadOnlyList<Painting> HoneyInTheLock { get; } =
        [.. Enumerable.Range(0, 4).Select(i => View.Part($"honey-in-the-lock-{i + 1}"))];
    /// <summary>Four flasks behind the glass of their cabinet.</summary>
    public static IReadOnlyList<Painting> HoneyInTheCabinet { get; } =
        [.. Enumerable.Range(0, 4).Select(i => View.Part($"honey-in-the-cabinet-{i + 1}"))];
    public static Painting VelmiraAtTheWheel { get; } = View.Part("velmira-at-the-wheel");
    /// <summary>The fifth lamp, green.</summary>
    public static Painting FifthLamp { get; } = View.Part("fifth-lamp");
    /// <summary>A hood of leather.</summary>
    public static Painting Hood { get; } = View.Part("hood");
    /// <summary>A tiny key.</summary>
    public static Painting Glint { get; } = View.Part("glint");

    protected override Stage Stage { get; } =
        new(Left: 60, Ceiling: -200, Right: 1860, Floor: 770) { Eye = new SKPoint(1000, 420) };

    protected override Finish Finish { get; } = new(new SKColor(30, 56, 118), Contrast: 0.14f, Bloom: 0.55f, Corners: 0.45f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(140, 144, 192), new(120, 118, 160));
        s.Lamp(Sun.X, Sun.Y, 230, new(255, 190, 118), 1.7f, reach: 900, size: 120);

        s.OnBack(Clouds);
        s.Apart("mast", () => s.OnBack(Mast));
        s.Floor((p, r) => p.Planks(r, Deck, 110, upright: true));
        // The sun through the glass, and between its panes the shadows of the ribs.
        s.LightOnFloor(new(255, 168, 92), 0.62f, 5, [.. Enumerable.Range(-4, 8).Select(i => new SKPoint[]
            { new(1000 + i * 150 + 12, 20), new(1000 + i * 150 + 138, 20), new(1000 + i * 290 + 276, 900), new(1000 + i * 290 + 14, 900) })]);
        s.ApartBehind("cockpit-ribs", () =>
        {
            s.On(s.Stage.Facing(30), new SKRect(0, -100, 1920, 800), Ribs);
            s.On(s.Stage.Facing(40), new SKRect(-240, -400, 520, 800), p =>
            {
                Bulkhead(p);
                p.Door(new SKRect(212, 392, 352, 770), Material.Brass.Lit(-0.14f), rise: 40, panels: 1);
            });
        });
        Board(s);
        Stand(s);
        Bench(s);
        s.Furnish(ShipFittings.SteeringWheel, 1064, 300, 0, 12.2f);
        Front(s);
        s.Apart("velmira-at-the-wheel",
            () => s.On(s.Stage.Facing(420), new SKRect(700, 100, 1400, 800), p => p.Put(AtTheWheel, 1052, 776, 470)));
        s.Motes(new SKRect(300, 160, 1600, 900), 40, new(255, 244, 214));
    }

    /// <summary>Where the glass ends begins the ship: white boards, a rib of copper, and a frame for the door.</summary>
    private static void Bulkhead(Painter p) => p.Sculpt(280, 776, (c, _) =>
    {
        c.Cut(White, "M-60 0L-60 -130L-8 -130C4 -100 11.6 -60 13.4 0Z", 3, 0.6f);
        for (var board = 0; board < 5; board++)
            c.Groove(White.Lit(-0.4f), 0.34f, new(-12 - board * 9, -124, 1.5f), new(-12 - board * 9, 0, 1.5f));
        c.Bend(Copper.Lit(0.06f), 1.7f, 1.7f, 0, new(-9, -130, 1), new(2.6f, -98, 1), new(10.6f, -54, 1), new(13.4f, 0, 1));
        c.Block(Makings.Glaze(new(66, 122, 140)), new(-24, -7, 1.4f), new(66, 14, 2), 0.8f);
        c.Rod(Copper, 0.9f, 0.9f, 0, new(-60, -14.4f, 2.4f), new(11, -14.4f, 2.4f));
        c.Cut(Copper.Lit(-0.06f), "M-9.6 0L-9.6 -32C-9.6 -43.6 10 -43.6 10 -32L10 0Z", 5.6f, 0.9f);
        for (var i = 0; i < 7; i++)
            foreach (var x in new[] { -8.4f, 8.8f })
                c.Ball(Material.Brass.Lit(0.2f), new(x, -3 - i * 4.8f, 3), new Vector3(0.5f, 0.5f, 0.3f));
        using (c.At(0.2f, -56, 2.4f))          // a lamp above it
        {
            c.Ball(new(new(255, 222, 150), Grain.None) { Glow = 0.7f }, new(0, 1.6f, 1), 2.4f);
            c.Turned(Copper, "M0 0L4 0L2.4 -3.4L0 -4Z", 0.4f);
        }
    });

    /// <summary>A sea of clouds like cotton wool. Two mountains look out of it, and the sun.</summary>
    private static void Clouds(Painter p)
    {
        var r = new SKRect(0, -40, 1920, 820);
        p.Blend(r, new(38, 56, 120), new(112, 112, 176), new(240, 154, 128), new(255, 198, 134));
        using (var rays = Paths.Polygon([.. Enumerable.Range(0, 11).SelectMany(i => new[] { Ray(i * 18 + 1), Ray(i * 18 + 7), Sun })]))
            p.SoftFill(rays, new SKColor(255, 226, 170).Fade(0.2f), 16);
        p.Fill(Paths.Circle(Sun.X, Sun.Y, 74), new(255, 244, 206));
        using var all = Paths.Box(r);
        p.Shining(all, 0.7f);
        p.Later(q => q.Glow(Sun.X, Sun.Y, 260, new(255, 196, 120), 0.3f));
        foreach (var (x, high) in new[] { (726f, 300f), (1330, 380) })
            p.Put(Machines.Mountain, x, 720, high, Footing.Free);
        foreach (var (seed, x, y, high) in new (int, float, float, float)[]
            { (1, 1520, 300, 74), (2, 620, 372, 60), (3, 330, 640, 150), (4, 1000, 610, 120), (5, 1640, 640, 170),
            (6, 640, 720, 190), (7, 1290, 716, 180), (8, 1860, 770, 210), (11, 1436, 548, 120), (9, 960, 790, 170), (10, 100, 790, 220) })
            p.Put(Bank(seed), x, y, high, Footing.Free);
    }

    /// <summary>One end of a ray, so many degrees round.</summary>
    private static SKPoint Ray(float angle)
    {
        var (sin, cos) = MathF.SinCos((angle - 90) * MathF.PI / 180);
        return new(Sun.X + sin * 1900, Sun.Y - cos * 1900);
    }

    /// <summary>One bank of clouds.</summary>
    private static Sculpture Bank(int seed) => new Sculpture(c =>
    {
        var dice = new Dice(default, seed);
        var wool = new Material(new(190, 160, 186), Grain.Cloth, 0.9f, 1);
        for (var i = 0; i < 13; i++)
        {
            var middle = 1 - MathF.Abs(i - 6) / 7f;
            var size = dice.Between(5, 8) + middle * dice.Between(4, 9);
            c.Ball(wool, new(i * 9 - 54, -size * 0.6f - middle * dice.Between(0, 8), dice.Between(-5, 5)),
                new Vector3(size * 1.25f, size, size), join: i == 0 ? 0 : 3);
        }
    }).Seen(0, 4);

    private static void Mast(Painter p)
    {
        var steel = new SKColor(70, 76, 116);
        foreach (var x in new[] { 452f, 520 })
            p.Line(x, 776, x, 90, steel, 11);
        for (var y = 776f; y > 120; y -= 62)
        {
            p.Line(452, y, 520, y - 62, steel, 5);
            p.Line(520, y, 452, y - 62, steel, 5);
        }
        p.Form("M440 60L532 60L520 100L452 100Z", new(steel, Grain.None), 2);
        p.Line(520, 84, 760, 120, steel, 5);
    }

    /// <summary>Thin ribs from one point above the sun.</summary>
    private static void Ribs(Painter p)
    {
        for (var i = -5; i <= 5; i++)
        {
            using var rib = Paths.Parse($"M1000 -110C{1000 + i * 90} 60 {1000 + i * 190} 380 {1000 + i * 205} 780");
            p.Line(rib, Tone.Shade.Fade(0.35f), 17);
            p.Line(rib, Copper.Color, 12);
            using (p.At(-2, -2))
                p.Line(rib, Copper.Color.Lit(0.5f).Fade(0.6f), 3);
        }
        foreach (var (y, half) in new[] { (150f, 1040f), (420, 1040) })
            p.Line(Paths.Parse($"M{1000 - half} {y + 60}"
                + $"C{1000 - half * 0.5f} {y - 20} {1000 + half * 0.5f} {y - 20} {1000 + half} {y + 60}"),
                Copper.Color.Lit(-0.1f), 9);
        p.Form(new SKRect(-20, 742, 1940, 790), Copper.Lit(-0.16f), 6);
    }

    /// <summary>Five lamps over five small pictures.</summary>
    private static void Board(Scenery s)
    {
        var r = new SKRect(830, 188, 1270, 310);
        s.On(s.Stage.Facing(80), r.Shrink(-60), p =>
        {
            p.Line(860, 60, 860, 200, Copper.Color, 9);
            p.Line(1240, 60, 1240, 200, Copper.Color, 9);
            p.Plate(r, ShipLight.Petrol, 12, 6);
            for (var i = 0; i < Signs.Length; i++)
            {
                var x = r.Left + 52 + i * 84;
                Light(p, x, r.Top + 34, i < 4 ? new(110, 240, 130) : new(96, 60, 60), i < 4);
                p.Badge(Signs[i], x, r.Top + 82, 64, Makings.Glaze(new(74, 50, 66)));
            }
        });
        s.Apart("fifth-lamp",
            () => s.On(s.Stage.Facing(81), r.Shrink(-60),
                p => Light(p, r.Left + 52 + 4 * 84, r.Top + 34, new(110, 240, 130), true)));
    }

    /// <summary>The captain's place: his chair, a coil of rope, and where he has been.</summary>
    private static void Front(Scenery s)
    {
        s.Lamp(1100, 100, 1100, new(214, 220, 244), 0.5f, reach: 700, size: 160);
        s.Lamp(760, 330, 1060, new(255, 214, 178), 0.8f, reach: 330, size: 90);
        s.Apart("captains-chair", () => s.StandIn(new SKRect(330, 670, 640, 1210), ShipFittings.CaptainsChair, 30));
        s.Furnish(ShipFittings.Rope, 1104, 640, 0, 1.7f);
        s.Furnish(Furniture.SeaChest.Whole(0.5f), 1222, 700, -16, 1.9f);
    }

    private static void Light(Painter p, float x, float y, SKColor color, bool isLit)
    {
        p.Ball(x, y, 15, new(color, Grain.None, Gloss: 0.4f));
        if (isLit)
            p.Later(q => q.Glow(x, y, 52, color, 0.7f));
    }

    /// <summary>The log under its dome, and beside it the lock: four glasses over four wheels.</summary>
    private static void Stand(Scenery s)
    {
        const float z = 200;
        var r = s.Stage.FromPicture(new SKRect(560, 660, 932, 0), z) with { Bottom = s.Stage.Floor };
        var (log, lid) = (new SKRect(r.Left + 10, r.Top - 118, r.Left + 142, r.Top),
            new SKRect(r.Left + 150, r.Top - 138, r.Right - 8, r.Top));
        s.Add(new Box(r, z, 130, Copper.Lit(-0.1f)) { OnFront = p => p.Panel(r.Shrink(16), Copper, 6) });
        On(p =>
        {
            p.Form(Paths.Rect(log.MidX - 44, log.Bottom - 16, 88, 12), Material.Brass, 3);
            ShipFittings.HoneyLock(p, lid);
        });
        s.Apart("wheels-of-the-honey-lock", () => On(p => ShipFittings.HoneyWheels(p, lid, HoneyKeypad.Code)));
        s.Apart("log-on-its-stand", () => On(p =>
        {
            p.Form(Paths.Rect(log.MidX - 50, log.Bottom - 46, 98, 30), new(new(34, 62, 124), Grain.Cloth), 4);
            p.Form(Paths.Rect(log.MidX - 42, log.Bottom - 38, 92, 14), Material.Parchment, 2);
        }));
        s.Apart("glass-over-the-log", () => On(p =>
        {
            using var dome = Paths.Box(log, 56);
            p.Fill(dome, new SKColor(206, 230, 244).Fade(0.2f));
            p.Hollow(dome, 9, 0.3f);
            p.Line(dome, SKColors.White.Fade(0.8f), 4);
            p.SoftLine(Paths.Parse("M0 64L34 0", log.Left + 24, log.Top + 28), SKColors.White.Fade(0.6f), 12, 4);
        }));
        for (var i = 0; i < ShipThings.Honeys.Length; i++)
        {
            var number = i;
            s.Apart($"honey-in-the-lock-{i + 1}",
                () => On(p => ShipFittings.HoneyGlass(p, ShipFittings.GlassOfLock(lid, number), number, isFull: true)));
        }
        s.ApartBehind("hood",
            () => s.On(s.Stage.Facing(z + 2), r.Shrink(-200),
                p => p.Put(ShipFittings.LeatherHood.Seen(0, 6), r.MidX, r.Top + 22, 204, Footing.Free)));

        void On(Action<Painter> draw) => s.On(s.Stage.Facing(z - 60), r.Shrink(-200), draw);
    }

    private static void Bench(Scenery s)
    {
        const float z = 170;
        var r = s.Stage.FromPicture(new SKRect(1190, 742, 1780, 0), z) with { Bottom = s.Stage.Floor };
        s.Add(new Box(r, z, 120, Petrol) { OnFront = p => p.Panel(r.Shrink(14), Petrol.Lit(-0.05f), 4) });
        s.Slab(r, z, 120, Material.Oak.Lit(0.1f), 12);
        var top = r.Top - 12;
        s.Named("microscope-on-the-bench", () => s.Stand(ShipFittings.Microscope, r.Left + 196, z - 50, 204, top));
        s.On(s.Stage.Facing(z - 30), new SKRect(r.Left, top - 60, r.Left + 130, top + 4), p =>
        {
            p.Form(Paths.Rect(r.Left + 10, top - 14, 104, 14), Material.Steel, 4);
            p.Form(Paths.Rect(r.Left + 22, top - 26, 70, 16), Material.Linen.Lit(0.2f), 7);
        });
        var cabinet = new SKRect(r.Left + 330, top - 300, r.Left + 462, top);
        var glass = new SKRect(cabinet.Left + 12, cabinet.Top + 12, cabinet.Right - 12, cabinet.Top + 178);
        s.Add(new Box(cabinet, z - 30, 70, Petrol)
        {
            OnFront = p =>
            {
                p.Panel(new SKRect(cabinet.Left + 12, glass.Bottom + 16, cabinet.Right - 12, cabinet.Bottom - 12),
                    Petrol.Lit(-0.05f), 4);
                p.Fill(new SKRect(cabinet.Left, cabinet.Bottom - 9, cabinet.Right, cabinet.Bottom), Tone.Shade.Fade(0.75f));          // its foot
                p.Fill(glass, new(96, 74, 74), 4);
                p.Form(new SKRect(glass.Left, glass.MidY - 4, glass.Right, glass.MidY + 4), Petrol.Lit(0.2f), 2);
                for (var i = 0; i < 4; i++)
                {
                    var x = PlaceInTheCabinet(i);
                    p.Form(Paths.Rect(x - 11, glass.MidY - 56, 22, 52),
                        new(ShipThings.Honeys[i].Lit(-0.1f), Grain.None, Gloss: 0.6f), 5, upright: true);
                    p.Form(Paths.Rect(x - 12, glass.MidY - 64, 24, 10), Material.Linen, 3);
                }
                using var pane = Paths.Box(glass, 4);
                p.Blend(pane, new SKPoint(glass.Left, glass.Top), new SKPoint(glass.Right, glass.Bottom), new(255, 255, 255, 70),
                    new(255, 255, 255, 6), new(255, 255, 255, 30));
            },
        });
        for (var i = 0; i < 4; i++)
        {
            var (x, colour) = (PlaceInTheCabinet(i), new[] { 1, 3, 0, 2 }[i]);
            s.Apart($"honey-in-the-cabinet-{i + 1}", () => s.On(s.Stage.Facing(z - 29), cabinet, p =>
            {
                p.Form(Paths.Rect(x - 4, glass.Bottom - 42, 8, 24), Material.Oak.Lit(0.2f), 2);
                p.Ball(x, glass.Bottom - 16, 12, new(ShipThings.Honeys[colour], Grain.None, Gloss: 0.6f));
            }));
        }
        s.Apart("glint", () => s.On(s.Stage.Facing(z - 20), new SKRect(r.Left + 230, top - 90, r.Left + 340, top + 6), p =>
        {
            p.Put(Keys.Old(new(new(255, 224, 110), Grain.None, Gloss: 0.6f)), r.Left + 284, top, 34, Footing.Lying);
            p.Later(q => q.Glow(r.Left + 284, top - 15, 60, new(255, 214, 110), 0.9f));
        }));

        float PlaceInTheCabinet(int number) => glass.Left + glass.Width * (number + 0.5f) / 4;
    }
}
