using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A square vault, like the inside of a box, and one slanting line of light in which dust turns.</summary>
internal sealed class TreasuryRoom : Room
{
    private static readonly Material Marble = Material.Painted.Of(new(54, 66, 124)) with { Grain = Grain.Stone },
        Silver = LibraryLight.Silver, Gold = Material.Gilt.Lit(0.06f);
    private static readonly SKColor Ray = new(206, 224, 255);

    private static readonly SKRect Case = Paths.Rect(838, 484, 236, 256), LeftStand = Paths.Rect(364, 450, 132, 304),
        RightStand = Paths.Rect(1128, 450, 132, 304);
    private static readonly SKPoint Slit = new(980, 150), LeftMirror = new(430, 514), RightMirror = new(1194, 514);

    private static readonly TreasuryRoom View = new();
    public static Painting Ground { get; } = View.Background("treasury");
    public static Painting ArmourWithScrewdriver { get; } =
        View.Part("armour-with-screwdriver");
    public static Painting Armour { get; } = View.Part("armour");
    public static Painting FirstStandEmpty { get; } = View.Part("first-stand-empty");
    public static Painting FirstStandMirror { get; } = View.Part("first-stand-mirror");
    public static Painting SecondStandCovered { get; } = View.Part("second-stand-covered");
    public static Painting SecondStandMirror { get; } = View.Part("second-stand-mirror");
    public static Painting CaseShut { get; } = View.Part("case-shut");
    public static Painting CaseOpen { get; } = View.Part("case-open");
    public static Painting BookOnItsCushion { get; } = View.Part("book-on-its-cushion");
    public static Painting SecondBeam { get; } = View.Part("second-beam");
    public static Painting ThirdBeam { get; } = View.Part("third-beam");
    public static Painting BeetleCabinetOpen { get; } = View.Part("beetle-cabinet-open");
    public static Painting OilOnTheWall { get; } = View.Part("oil-on-the-wall");
    public static Painting WindowLit { get; } = View.Part("window-lit");
    public static Painting DarkroomDoorOpen { get; } = View.Part("darkroom-door-open");
    public static Painting GlovesWithCloth { get; } = View.Part("gloves-with-cloth");
    public static Painting Gloves { get; } = View.Part("gloves");
    public static Painting DustyMirror { get; } = View.Part("dusty-mirror");
    public static Painting Gramophone { get; } = View.Part("gramophone");
    public static Painting GramophoneOpen { get; } = View.Part("gramophone-open");
    public static Painting Press { get; } = View.Part("press");
    public static Painting PressWithBar { get; } = View.Part("press-with-bar");
    public static Painting ShowcaseFull { get; } = View.Part("showcase-full");
    public static Painting ShowcaseLongLamp { get; } = View.Part("showcase-long-lamp");
    public static Painting Showcase { get; } = View.Part("showcase");
    public static Painting ChestShut { get; } = View.Part("chest-shut");
    public static Painting ChestOpen { get; } = View.Part("chest-open");
    public static Painting ChestEmpty { get; } = View.Part("chest-empty");

    protected override Stage Stage { get; } =
        new(Left: 356, Ceiling: 76, Right: 1544, Floor: 744) { Eye = new SKPoint(956, 420) };

    protected override Finish Finish { get; } = new(new SKColor(8, 12, 70), Contrast: 0.2f, Bloom: 0.55f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(122, 132, 176), new(98, 104, 152));
        s.Lamp(930, 190, 160, new(214, 226, 255), 0.6f, reach: 520, size: 90);
        s.Lamp(470, 540, 160, new(206, 222, 255), 0.7f, reach: 260, size: 50);
        s.Lamp(1380, 560, 460, new(255, 206, 130), 0.5f, reach: 330);
        s.Lamp(860, 380, 900, new(222, 226, 255), 0.85f, reach: 480, size: 80);

        s.Floor(Floor);
        s.Ceiling((p, r) => p.Blocks(r, Marble.Lit(-0.2f), 198, 198, 6, shift: 0));
        s.Walls((p, r) =>
        {
            p.Blocks(r, Marble, 198, 167, 6, shift: 0, vary: 0.07f);
            for (var y = r.Top; y <= r.Bottom; y += 167)
                p.Fill(new SKRect(r.Left, y - 3, r.Right, y + 3), Silver.Color.Fade(0.55f));
            for (var x = r.Left; x <= r.Right; x += 198)
                p.Fill(new SKRect(x - 3, r.Top, x + 3, r.Bottom), Silver.Color.Fade(0.55f));
        });
        s.OnBack(SlitOfLight);
        WayBack(s);
        DarkroomDoor(s);
        OnTheWall(s);
        s.Fit(Paths.Rect(532, 462, 200, 280), 30, 400, p => TreasuryThings.BeetleCabinet(p), stands: true);
        s.Apart("beetle-cabinet-open",
            () => s.Fit(Paths.Rect(532, 462, 200, 280), 30, 400, p => TreasuryThings.BeetleCabinet(p, isOpen: true)));
        DrawArmour(s, "armour-with-screwdriver", hasScrewdriver: true);
        DrawArmour(s, "armour", hasScrewdriver: false);
        s.Apart("first-stand-empty",
            () => s.Fit(LeftStand, 90, 260, p => TreasuryThings.MirrorStand(p, TreasuryThings.Stand.Empty), stands: true));
        s.Apart("first-stand-mirror",
            () => s.Fit(LeftStand, 90, 260, p => TreasuryThings.MirrorStand(p, TreasuryThings.Stand.Mirror), stands: true));
        s.Apart("second-stand-covered",
            () => s.Fit(RightStand, 90, 260, p => TreasuryThings.MirrorStand(p, TreasuryThings.Stand.Covered), stands: true));
        s.Apart("second-stand-mirror",
            () => s.Fit(RightStand, 90, 260, p => TreasuryThings.MirrorStand(p, TreasuryThings.Stand.Mirror), stands: true));
        s.Apart("case-shut", () => s.Fit(Case, 120, 500, p => TreasuryThings.GlassCase(p, isOpen: false), stands: true));
        s.Apart("case-open", () => s.Fit(Case, 120, 500, p => TreasuryThings.GlassCase(p, isOpen: true), stands: true));
        s.Apart("book-on-its-cushion",
            () => s.Fit(Case, 122, 500, p => p.Put(LibraryThings.Book with { Turn = -10 }, 250, 268, 150, Footing.Lying)));
        InFront(s);
        s.InAir(p => Beam(p, Slit, 66, LeftMirror, 44, 0.46f));
        s.Apart("second-beam", () => s.OnBack(p => p.Later(q => Beam(q, LeftMirror, 30, RightMirror, 34, 0.55f))));
        s.Apart("third-beam", () => s.OnBack(p => p.Later(q =>
        {
            Beam(q, RightMirror, 30, new(Case.MidX + 10, 550), 70, 0.6f);
            q.Glow(Case.MidX, 580, 150, new(255, 226, 160), 0.55f);
        })));
        s.Motes(new SKRect(400, 150, 1100, 560), 90, new(226, 236, 255), 1.8f);
    }

    private static void Beam(Painter p, SKPoint from, float half, SKPoint to, float wide, float strength)
    {
        var way = to - from;
        var across = new SKPoint(-way.Y / way.Length, way.X / way.Length);
        foreach (var (size, blur) in new[] { (1f, 14f), (0.5f, 6f) })
        {
            using var beam = Paths.Polygon(
                new(from.X + across.X * half * size, from.Y + across.Y * half * size),
                new(from.X - across.X * half * size, from.Y - across.Y * half * size),
                new(to.X - across.X * wide * size, to.Y - across.Y * wide * size),
                new(to.X + across.X * wide * size, to.Y + across.Y * wide * size));
            p.SoftFill(beam, Ray.Fade(strength * 0.6f), blur);
        }
    }

    private static void Floor(Painter p, SKRect r)
    {
        const float side = 148.5f;
        for (var row = 0; row * side < r.Height; row++)
            for (var i = 0; r.Left + i * side < r.Right; i++)
                p.Form(Paths.Rect(r.Left + i * side, r.Top + row * side, side - 2, side - 2),
                    (i + row) % 2 == 0 ? Marble.Lit(0.14f)
                        : Silver.Of(new(150, 160, 192)) with { Gloss = 0, Grain = Grain.Stone },
                    2);
    }

    private static void SlitOfLight(Painter p)
    {
        var slit = Paths.Rect(Slit.X - 84, Slit.Y - 28, 168, 52);
        p.Plate(slit.Shrink(-14), Silver, 6, 5);
        using var day = Paths.Box(slit);
        p.Blend(day, new(0, slit.Top), new(0, slit.Bottom), new(250, 252, 255), new(196, 214, 240));
        p.Shining(day);
        p.Later(q => q.Glow(Slit.X, Slit.Y, 220, Ray, 0.7f));
    }

    /// <summary>The round door from within: lantern light behind it.</summary>
    private static void WayBack(Scenery s) => s.LeftWall((p, _) =>
    {
        var r = new SKRect(60, 300, 330, 744);
        using (var frame = Paths.Arch(r.Shrink(-26), 150))
            p.Form(frame, Gold, 7, 8, upright: true);
        using var way = Paths.Arch(r, 130);
        p.Blend(way, new(0, r.Top), new(0, r.Bottom), new(92, 34, 42), new(206, 112, 66), new(255, 200, 124));
        p.Shining(way, 0.75f);
        p.Hollow(way, 26);
        p.Later(q => q.Glow(r.MidX, r.MidY + 60, 260, new(255, 170, 90), 0.35f));
    });

    /// <summary>No handle. Over it a small window stands ajar.</summary>
    private static void DarkroomDoor(Scenery s)
    {
        s.RightWall((p, _) =>
        {
            DoorLeaf(p, new SKRect(70, 330, 370, 744));
            using (p.At(220, 508, 0, 0.32f))
                Knocker(p);
            SmallWindow(p, new SKRect(130, 176, 310, 286));
        });
        s.Apart("window-lit", () => s.RightWall((p, _) =>
        {
            var gap = new SKRect(206, 176, 234, 286);
            p.Blend(gap, new(60, 110, 96), new(150, 236, 190));
            p.Shining(Paths.Box(gap), 0.8f);
            p.Later(q => q.Glow(gap.MidX, gap.MidY, 110, new(120, 240, 180), 0.45f));
        }));
        s.Apart("darkroom-door-open", () => s.RightWall((p, _) =>
        {
            var way = new SKRect(70, 330, 370, 744);
            p.Blend(way, new(60, 4, 14), new(190, 26, 30), new(96, 10, 22));
            p.Shining(Paths.Box(way), 0.75f);
            p.Hollow(way, 26);
            p.Later(q => q.Glow(way.MidX, way.MidY, 260, new(255, 50, 40), 0.45f));
        }));
    }

    public static void DoorLeaf(Painter p, SKRect r)
    {
        var steel = LibraryLight.Midnight.Lit(-0.16f);
        p.Plate(r.Shrink(-20), Silver.Lit(-0.3f), 5, 5);
        p.Form(r, steel, 4, upright: true);
        p.Panel(new SKRect(r.Left + r.Width * 0.12f, r.Top + r.Height * 0.06f,
            r.Right - r.Width * 0.12f, r.Top + r.Height * 0.42f),
            steel.Lit(0.1f), r.Width * 0.03f, upright: true);
        p.Panel(new SKRect(r.Left + r.Width * 0.12f, r.Top + r.Height * 0.56f,
            r.Right - r.Width * 0.12f, r.Bottom - r.Height * 0.05f),
            steel.Lit(0.1f), r.Width * 0.03f, upright: true);
        p.Keyhole(r.Right - r.Width * 0.16f, r.Top + r.Height * 0.49f, r.Width * 0.06f);
        using var lamp = Paths.Circle(r.MidX, r.Top + r.Height * 0.24f, r.Width * 0.09f);
        p.Fill(lamp, new(214, 44, 40));
        p.Shining(lamp);
        p.Later(q => q.Glow(r.MidX, r.Top + r.Height * 0.24f, r.Width * 0.34f, new(255, 50, 40), 0.6f));
    }

    /// <summary>Wrapped in felt, so that it is only felt. It hangs from the middle of its plate's upper edge, 240 wide.</summary>
    public static void Knocker(Painter p)
    {
        var felt = new Material(new(154, 70, 96), Grain.Cloth);
        p.Plate(Paths.Rect(-96, 0, 192, 74), Material.Brass, 24, 8);
        using (var ring = Paths.Parse("M-70 44C-120 250 120 250 70 44"))
        {
            p.Line(ring, felt.Color.Lit(-0.5f), 44);
            p.Line(ring, felt.Color, 35);
            using (p.At(-7, -5))
                p.Line(ring, felt.Color.Lit(0.3f), 8);
        }
        p.Ball(0, 200, 38, felt);
    }

    private static void SmallWindow(Painter p, SKRect r)
    {
        p.Plate(r.Shrink(-14), Silver.Lit(-0.2f), 5, 4);
        p.Fill(r, new(36, 8, 20));
        p.Form(r with { Right = r.Left + r.Width * 0.42f }, new(new(170, 190, 214), Grain.Plaster, Gloss: 0.2f), 3);
        p.Form(new SKRect(r.Left + r.Width * 0.58f, r.Top, r.Right, r.Bottom),
            new(new(170, 190, 214), Grain.Plaster, Gloss: 0.2f), 3);
    }

    private static void OnTheWall(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Form(Paths.Rect(382, 356, 148, 14), Silver, 4);
            p.Put(Lanterns.Storm(Material.Copper, isLit: false), 434, 358, 158);
            foreach (var (x, width) in new[] { (1128f, 132f), (1440, 100) })
            {
                p.Form(Paths.Rect(x, 366, width, 16), Silver, 3);
                p.Form($"M{x + 14} 382L{x + width - 14} 382L{x + width / 2} 412Z", Silver.Lit(-0.2f), 3);
            }
        });
        s.Apart("oil-on-the-wall", () => s.OnBack(p => p.Put(LibraryThings.LampOil, 502, 358, 82)));
        foreach (var (round, both) in new[] { (true, true), (false, true), (false, false) })
            s.Apart(round ? "showcase-full" : both ? "showcase-long-lamp" : "showcase",
                () => s.Fit(Paths.Rect(590, 192, 180, 140), 12, 360, p => TreasuryThings.Showcase(p, round, both)));
        s.Fit(Paths.Rect(1136, 204, 116, 162), 20, 260, p => TreasuryThings.Bust(p, hasHat: true));
        s.Fit(Paths.Rect(1446, 242, 90, 125), 20, 260, p => TreasuryThings.Bust(p, hasHat: false, hasNose: false));
    }

    private static void DrawArmour(Scenery s, string name, bool hasScrewdriver) =>
        s.Apart(name,
            () => s.Fit(Paths.Rect(1296, 330, 144, 427), 40, 270, p => TreasuryThings.Armour(p, hasScrewdriver), stands: true));

    private static void InFront(Scenery s)
    {
        s.Apart("gloves-with-cloth",
            () => s.Fit(Paths.Rect(246, 776, 168, 112), 330, 330, p => TreasuryThings.GloveBox(p, hasCloth: true), stands: true));
        s.Apart("gloves",
            () =>
                s.Fit(Paths.Rect(246, 776, 168, 112), 330, 330, p => TreasuryThings.GloveBox(p, hasCloth: false), stands: true));
        s.Apart("dusty-mirror", () => s.Fit(Paths.Rect(530, 836, 144, 84), 360, 200, p =>
        {
            using (var ground = Paths.Oval(new SKRect(6, 24, 196, 112)))
                p.SoftFill(ground, Tone.Shade.Fade(0.7f), 8);
            using (p.In(SKMatrix.CreateScale(0.94f, 0.5f)))
            using (p.At(104, 112))
                LibraryThings.DrawMirror(p, 1);
        }));
        foreach (var lid in Enum.GetValues<TreasuryThings.Lid>())
            s.Apart($"chest-{lid}".ToLowerInvariant(),
                () => s.Fit(Paths.Rect(800, 802, 250, 150), 430, 500, p => TreasuryThings.Chest(p, lid), stands: true));
        s.Apart("gramophone",
            () =>
                s.Fit(Paths.Rect(1098, 782, 164, 149), 400, 330, p => TreasuryThings.Gramophone(p, isOpen: false), stands: true));
        s.Apart("gramophone-open",
            () => s.Fit(Paths.Rect(1098, 782, 164, 149), 400, 330,
                p => TreasuryThings.Gramophone(p, isOpen: true, hasCrank: false), stands: true));
        s.Apart("press",
            () =>
                s.Fit(Paths.Rect(1300, 742, 196, 186), 380, 400, p => TreasuryThings.BookPress(p, hasBar: false), stands: true));
        s.Apart("press-with-bar",
            () => s.Fit(Paths.Rect(1300, 742, 196, 186), 380, 400, p => TreasuryThings.BookPress(p, hasBar: true), stands: true));
    }
}
