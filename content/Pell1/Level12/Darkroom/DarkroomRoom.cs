using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Red light, prints that dry like washing, a bare wall, and a projector with the neck of a goose.</summary>
internal sealed class DarkroomRoom : Room
{
    /// <summary>The bare wall, and on it the photo, as tall as a man.</summary>
    public static readonly SKRect PhotoWall = Paths.Rect(268, 132, 580, 371);

    private static readonly Material Wall = Material.Plaster.Of(new(170, 132, 128)), Walnut = Material.Walnut.Lit(0.06f),
        Copper = LibraryLight.Copper, Enamel = LibraryLight.Enamel;
    private static readonly SKRect Lift = Paths.Rect(1088, 196, 188, 198), Cupboard = Paths.Rect(1388, 290, 168, 186),
        Padded = Paths.Rect(1602, 256, 166, 572);
    private static readonly SKPoint Lens = new(898, 492);

    private static readonly DarkroomRoom View = new();
    public static Painting Ground { get; } = View.Background("darkroom");
    public static Painting Picture { get; } = View.Part("picture");
    public static Painting LiftOpen { get; } = View.Part("lift-open");
    public static Painting LiftWithTheBagTooLow { get; } =
        View.Part("lift-with-the-bag-too-low");
    public static Painting LiftWithTheBag { get; } = View.Part("lift-with-the-bag");
    public static Painting CupboardOfTheFeltKey { get; } =
        View.Part("cupboard-of-the-felt-key");
    public static Painting Bars { get; } = View.Part("bars");
    public static Painting NoBars { get; } = View.Part("no-bars");
    public static Painting RedLamp { get; } = View.Part("red-lamp");
    public static Painting PlatesOpen { get; } = View.Part("plates-open");
    public static Painting PaddedDoor { get; } = View.Part("padded-door");
    public static Painting PaddedOpen { get; } = View.Part("padded-open");
    public static Painting RedCone { get; } = View.Part("red-cone");
    public static Painting WhiteCone { get; } = View.Part("white-cone");
    public static Painting PhotoOnTheWall { get; } = View.Part("photo-on-the-wall");
    public static Painting WetPrints { get; } = View.Part("wet-prints");

    protected override Stage Stage { get; } =
        new(Left: 246, Ceiling: 64, Right: 1790, Floor: 784) { Eye = new SKPoint(940, 430) };

    protected override Finish Finish { get; } = new(new SKColor(54, 0, 22), Contrast: 0.22f, Bloom: 0.55f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(146, 54, 54), new(112, 34, 42));
        s.Lamp(1450, 200, 150, new(255, 74, 58), 1.25f, reach: 620, size: 60);
        s.Lamp(560, 330, 460, new(255, 120, 92), 0.6f, reach: 420, size: 80);

        s.Floor((p, r) => p.Blocks(r, Material.Tile.Of(new(156, 120, 122)), 112, 112, 5, shift: 0));
        s.Ceiling((p, r) => p.Planks(r, Walnut.Lit(-0.3f), 100));
        s.Walls((p, r) =>
        {
            p.Shape(r, Wall, depth: 0.3f);
            p.Blocks(new SKRect(r.Left, 610, r.Right, 784), Material.Tile.Of(new(196, 160, 156)), 66, 58, 4);
            p.Moulding(new SKRect(r.Left, 598, r.Right, 616), Copper.Lit(-0.2f));
        });
        Door(s);
        s.OnBack(p => p.Form(PhotoWall.Shrink(-14), Material.Linen.Of(new(176, 146, 144)), 4));
        s.OnBack(Lines);
        s.Apart("picture", () => s.OnBack(p => LibraryThings.DrawPicture(p, Paths.Rect(890, 196, 132, 156))));
        s.OnBack(p => p.Knob(956, 206, 5));
        s.Fit(Lift, 4, 400, p => DarkroomThings.BookLift(p, DarkroomThings.Lift.Shut));
        foreach (var (part, state) in new[] { ("lift-open", DarkroomThings.Lift.Empty),
            ("lift-with-the-bag-too-low", DarkroomThings.Lift.BagTooLow),
            ("lift-with-the-bag", DarkroomThings.Lift.BagHauledUp) })
            s.Apart(part, () => s.Fit(Lift, 4, 400, p => DarkroomThings.BookLift(p, state)));
        s.Apart("cupboard-of-the-felt-key",
            () => s.Fit(Cupboard, 10, 360, p => DarkroomThings.BarredCupboard(p, hasBars: false, isOpen: true)));
        s.Apart("bars", () => s.Fit(Cupboard, 10, 360, p => DarkroomThings.BarredCupboard(p, hasBars: true)));
        s.Apart("no-bars", () => s.Fit(Cupboard, 10, 360, p => DarkroomThings.BarredCupboard(p, hasBars: false)));
        s.Apart("red-lamp", () => s.Fit(Paths.Rect(1404, 118, 110, 110), 60, 220, DarkroomThings.RedLamp));
        Bench(s);
        s.Fit(Paths.Rect(1170, 470, 188, 348), 80, 400, DarkroomThings.PlateCabinet, stands: true);
        s.Apart("plates-open", () => s.Fit(Paths.Rect(1170, 470, 188, 348), 80, 400, OpenPlates));
        s.Fit(Paths.Rect(876, 434, 254, 335), 130, 500, p => DarkroomThings.Projector(p), stands: true);
        s.Apart("padded-door", () => s.Fit(Padded, 120, 340, p => ShutPadded(p), stands: true));
        s.Apart("padded-open", () => s.Fit(Padded, 120, 340, OpenPadded, stands: true));
        s.Apart("red-cone", () => s.OnBack(p => p.Later(q => Cone(q, new(255, 90, 70), 0.16f))));
        s.Apart("white-cone", () => s.OnBack(p => p.Later(q => Cone(q, new(255, 246, 226), 0.3f))));
        s.Apart("photo-on-the-wall", () => s.OnBack(Photo));
        s.Apart("wet-prints", () => s.On(s.Stage.Facing(300), new SKRect(300, 520, 900, 800), p =>
        {
            for (var i = 0; i < 4; i++)
                Print(p, 500 + i * 62, 566, 50, i);
        }));
        s.Motes(new SKRect(320, 160, 1500, 820), 40, new(255, 130, 110));
    }

    private static void Door(Scenery s) => s.LeftWall((p, _) =>
    {
        var r = new SKRect(110, 270, 390, 784);
        p.Plate(r.Shrink(-20), Copper.Lit(-0.2f), 5, 5);
        p.Blend(r, new SKColor(60, 70, 140), new(110, 126, 200), new(196, 206, 240));
        p.Shining(Paths.Box(r), 0.6f);
        p.Hollow(r, 28);
    });

    /// <summary>Prints on a string, like washing.</summary>
    private static void Lines(Painter p)
    {
        p.Line(Paths.Parse("M846 104C1000 140 1240 140 1396 96"), new(236, 196, 180), 4);
        for (var i = 0; i < 7; i++)
            if (i is not 2)
                Print(p, 872 + i * 72, 120 - MathF.Abs(i - 3) * 3, 40, i);
    }

    private static void Print(Painter p, float x, float y, float width, int number)
    {
        using var place = p.At(x, y, number % 3 * 3 - 3, width / 50);
        p.Plate(new SKRect(0, 0, 50, 64), Material.Parchment.Of(new(250, 236, 226)), 2, 2);
        var picture = new SKRect(5, 5, 45, 50);
        p.Blend(picture, new(190, 176, 170), new(96, 80, 88));
        using (p.Inside(picture))
            p.Print(new[] { "game-icons:lighthouse", "game-icons:cat", "game-icons:swan", "game-icons:sailboat" }[number % 4],
                25, 29, 30, new(44, 30, 44));
        p.Form(Paths.Rect(20, -8, 10, 18), Material.Oak.Lit(0.1f), 2);
    }

    /// <summary>Trays in which pictures wake up.</summary>
    private static void Bench(Scenery s) => s.Fit(new SKRect(286, 660, 850, 900), 260, 564, p =>
    {
        p.Form(new SKRect(0, 70, 564, 240), Walnut.Lit(-0.1f), 6);
        for (var i = 0; i < 3; i++)
            p.Panel(new SKRect(14, 92, 550, 228).Cell(i, 3, 1, 12), Walnut, 7);
        using (var top = Paths.Polygon(new(22, 34), new(542, 34), new(570, 74), new(-6, 74)))
            p.Form(top, Walnut.Lit(0.16f), 4, 6);
        for (var i = 0; i < 3; i++)
        {
            using var tray =
                Paths.Polygon(new(52 + i * 170, 34), new(172 + i * 170, 34), new(182 + i * 170, 66), new(42 + i * 170, 66));
            p.Form(tray, Enamel, 4, 5);
            using var bath =
                Paths.Polygon(new(62 + i * 170, 40), new(162 + i * 170, 40), new(168 + i * 170, 60), new(56 + i * 170, 60));
            p.Blend(bath, new(50 + i * 170, 40), new(170 + i * 170, 60), new(176, 80, 76), new(250, 190, 176), new(150, 60, 62));
        }
    }, stands: true);

    /// <summary>Four slots, three plates.</summary>
    private static void OpenPlates(Painter p)
    {
        var r = Paths.Rect(24, 244, 352, 180);
        p.Fill(r, new(34, 18, 28), 8);
        p.Hollow(r, 24);
        for (var i = 0; i < 4; i++)
            if (i < 3)
                p.Form(Paths.Rect(48 + i * 78, 262, 62, 130), new(new(196, 214, 222), Grain.None, Gloss: 0.6f), 4);
        p.Form(Paths.Rect(14, 384, 372, 50), Copper.Lit(0.1f), 6);
    }

    private static void ShutPadded(Painter p)
    {
        DarkroomThings.PaddedDoor(p, new SKRect(0, 0, 340, 1170));
        using (p.At(92, 270, 0, 0.8f))
            DarkroomThings.Notice(p);
        p.Keyhole(282, 640, 25, new(new(154, 92, 196), Grain.Cloth));
    }

    /// <summary>Two shelves full of wool.</summary>
    public static void OpenPadded(Painter p)
    {
        p.Plate(new SKRect(0, 0, 340, 1170), Material.Walnut, 8, 7);
        var inside = new SKRect(20, 20, 320, 1150);
        p.Blend(inside, new SKColor(46, 20, 34), new(96, 44, 52));
        p.Hollow(inside, 40);
        var dice = p.Dice(inside);
        foreach (var y in new[] { 560f, 1130 })
        {
            for (var i = 0; i < 11; i++)
                p.Ball(50 + i % 6 * 48 + i / 6 * 22, y - 30 - i / 6 * 46, dice.Between(30, 42),
                    new(new[] { new SKColor(226, 96, 80), new(246, 226, 190), new(196, 130, 170) }[i % 3], Grain.Cloth));
            p.Form(Paths.Rect(14, y, 312, 22), Material.Walnut.Lit(0.16f), 4);
        }
        p.Put(Finds.Drum, 120, 482, 120, Footing.Free);
        p.Put(Finds.Trumpet, 170, 1030, 70, Footing.Free);
        using var leaf = Paths.Polygon(new(336, 0), new(410, -70), new(410, 1250), new(336, 1170));
        p.Form(leaf, new(new(142, 58, 80), Grain.Leather), 6, 8);
    }

    private static void Cone(Painter p, SKColor color, float strength)
    {
        using var cone = Paths.Polygon(new(Lens.X, Lens.Y - 16), new(Lens.X, Lens.Y + 16), new(PhotoWall.Right, PhotoWall.Bottom),
            new(PhotoWall.Left, PhotoWall.Bottom), new(PhotoWall.Left, PhotoWall.Top), new(PhotoWall.Right, PhotoWall.Top));
        p.SoftFill(cone, color.Fade(strength), 10);
    }

    private static void Photo(Painter p)
    {
        ThreeFriends.Draw(p, PhotoWall.Left, PhotoWall.Top, PhotoWall.Width);
        p.Shining(Paths.Box(PhotoWall));
        p.Later(q =>
        {
            Cone(q, new(255, 246, 226), 0.1f);
            q.Glow(PhotoWall.MidX, PhotoWall.MidY, 520, new(255, 236, 206), 0.16f);
        });
    }
}
