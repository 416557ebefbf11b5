using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>A nose of glass like half an umbrella, over a sea of clouds.</summary>
internal sealed class CockpitRoom : Room
{
    private static readonly Material Copper = ShipLight.Copper, Deck = Material.Painted.Of(new(52, 60, 92)),
        White = Material.Painted.Of(new(226, 228, 232));
    private static readonly SKPoint Sun = new(1000, 400);
    private static readonly string[] Signs = ["knapsack", "cartwheel", "compass", "boat-propeller", "open-book"];

    /// <summary>She looks ahead. How one lands stands in the second volume.</summary>
    private static readonly Sculpture AtTheWheel = Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-24, -108, 32),
        RightHand = new(24, -108, 32), Grip = 0.9f, LeftFoot = (new(-12, -8, 1), 0), RightFoot = (new(12, -8, -1), 0) })
        .Seen(178, 4);

    private static readonly CockpitRoom View = new();
    public static Painting Ground { get; } = View.Background("cockpit");
    /// <summary>The mooring mast.</summary>
    public static Painting MooringMast { get; } = View.Part("mast");
    /// <summary>Copper ribs, and the door: all that stands before the sky and the mast.</summary>
    public static Painting RibsAndDoor { get; } = View.Part("cockpit-ribs");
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
        s.Ambient = (new(188, 196, 216), new(150, 160, 190));
        s.Lamp(Sun.X, Sun.Y, 330, new(255, 230, 176), 0.7f, reach: 900, size: 120);

        s.OnBack(Clouds);
        s.Apart("mast", () => s.OnBack(Mast));
        s.Floor((p, r) => p.Planks(r, Deck, 110, upright: true));
        s.ApartBehind("cockpit-ribs", () =>
        {
            s.On(s.Stage.Facing(30), new SKRect(0, -100, 1920, 800), Ribs);
            s.On(s.Stage.Facing(40), new SKRect(60, 300, 420, 800), p =>
            {
                p.Plate(new SKRect(196, 372, 368, 774), Copper.Lit(-0.12f), 10, 8);
                p.Door(new SKRect(212, 392, 352, 770), Material.Brass.Lit(-0.14f), rise: 40, panels: 1);
            });
        });
        Board(s);
        s.Stand(ShipFittings.SteeringWheel, 1060, 150, 320);
        s.Apart("velmira-at-the-wheel",
            () => s.On(s.Stage.Facing(190), new SKRect(800, 200, 1300, 800), p => p.Put(AtTheWheel, 1062, 780, 430)));
        Stand(s);
        Bench(s);
        s.Motes(new SKRect(300, 160, 1600, 900), 40, new(255, 244, 214));
    }

    private static void Clouds(Painter p)
    {
        var r = new SKRect(0, -40, 1920, 820);
        var dice = p.Dice(r);
        p.Blend(r, new(66, 120, 196), new(126, 166, 216), new(236, 196, 160), new(232, 176, 160));
        p.Later(q => q.Glow(Sun.X, Sun.Y, 380, new(255, 226, 160), 0.4f));
        p.Fill(Paths.Circle(Sun.X, Sun.Y, 62), new(255, 252, 234));
        p.Clouds(new SKRect(-100, 480, 2020, 640), 16, new(246, 214, 190, 235), 620, dice);
        p.Clouds(new SKRect(-100, 600, 2020, 800), 18, new(196, 170, 200, 240), 700, dice);
        using var all = Paths.Box(r);
        p.Shining(all, 0.86f);
    }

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
        foreach (var (y, half) in new[] { (180f, 560f), (420, 940) })
            p.Line(Paths.Parse($"M{1000 - half} {y + 60}"
                + $"C{1000 - half * 0.5f} {y - 20} {1000 + half * 0.5f} {y - 20} {1000 + half} {y + 60}"),
                Copper.Color.Lit(-0.1f), 9);
        p.Form(new SKRect(-20, 742, 1940, 790), Copper.Lit(-0.16f), 6);
    }

    /// <summary>Five lamps over five small pictures.</summary>
    private static void Board(Scenery s)
    {
        var r = new SKRect(830, 150, 1270, 272);
        s.On(s.Stage.Facing(80), r.Shrink(-60), p =>
        {
            p.Line(860, 90, 860, 160, Copper.Color, 9);
            p.Line(1240, 90, 1240, 160, Copper.Color, 9);
            p.Plate(r, ShipLight.Petrol, 12, 6);
            for (var i = 0; i < Signs.Length; i++)
            {
                var x = r.Left + 52 + i * 84;
                Light(p, x, r.Top + 34, i < 4 ? new(110, 240, 130) : new(96, 60, 60), i < 4);
                p.Plate(Paths.Rect(x - 28, r.Top + 56, 56, 52), Material.Brass, 5, 2);
                p.Print($"game-icons:{Signs[i]}", x, r.Top + 82, 40, new(64, 36, 40));
            }
        });
        s.Apart("fifth-lamp",
            () => s.On(s.Stage.Facing(81), r.Shrink(-60),
                p => Light(p, r.Left + 52 + 4 * 84, r.Top + 34, new(110, 240, 130), true)));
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
        s.Apart("hood",
            () => s.On(s.Stage.Facing(z + 2), r.Shrink(-200),
                p => ShipFittings.Hood(p, new SKRect(r.Left - 16, r.Top - 186, r.Right + 16, r.Top + 60))));

        void On(Action<Painter> draw) => s.On(s.Stage.Facing(z - 60), r.Shrink(-200), draw);
    }

    private static void Bench(Scenery s)
    {
        const float z = 170;
        var r = s.Stage.FromPicture(new SKRect(1190, 742, 1780, 0), z) with { Bottom = s.Stage.Floor };
        s.Add(new Box(r, z, 120, White) { OnFront = p => p.Panel(r.Shrink(14), White.Lit(-0.05f), 4) });
        s.Slab(r, z, 120, Material.Steel.Lit(0.2f), 12);
        var top = r.Top - 12;
        s.Stand(ShipFittings.Microscope, r.Left + 196, z - 50, 204, top);
        s.On(s.Stage.Facing(z - 30), new SKRect(r.Left, top - 60, r.Left + 130, top + 4), p =>
        {
            p.Form(Paths.Rect(r.Left + 10, top - 14, 104, 14), Material.Steel, 4);
            p.Form(Paths.Rect(r.Left + 22, top - 26, 70, 16), Material.Linen.Lit(0.2f), 7);
        });
        var cabinet = new SKRect(r.Left + 330, top - 300, r.Left + 462, top);
        var glass = new SKRect(cabinet.Left + 12, cabinet.Top + 12, cabinet.Right - 12, cabinet.Top + 178);
        s.Add(new Box(cabinet, z - 30, 70, White)
        {
            OnFront = p =>
            {
                p.Panel(new SKRect(cabinet.Left + 12, glass.Bottom + 16, cabinet.Right - 12, cabinet.Bottom - 12),
                    White.Lit(-0.05f), 4);
                p.Fill(glass, new(96, 74, 74), 4);
                p.Form(new SKRect(glass.Left, glass.MidY - 4, glass.Right, glass.MidY + 4), White, 2);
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
