using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Nine o'clock, and rain. A tall arch, a counter like the bow of a ship, and green lamps with small golden
/// pools.</summary>
internal sealed class ReadingRoom : Room
{
    private static readonly Material Walnut = Material.Walnut, Green = LibraryLight.Green, Brass = Material.Brass;

    /// <summary>The window; eight tall books; the bay behind which they stand.</summary>
    public static readonly SKRect Window = new(706, 70, 1126, 600), Backs = new(1398, 322, 1686, 622),
        Bay = new(1384, 236, 1700, 776);

    private static readonly SKRect Hatch = new(500, 196, 650, 396), Drawer = new(872, 704, 1068, 792);

    private static readonly ReadingRoom View = new();
    public static Painting Ground { get; } = View.Background("reading-room");
    public static Painting EnvelopeInItsHole { get; } = View.Part("envelope-in-its-hole");
    public static Painting MuddledBacks { get; } = View.Part("muddled-backs");
    public static Painting OrderedBacks { get; } = View.Part("ordered-backs");
    public static Painting WheelBehindTheBooks { get; } =
        View.Part("wheel-behind-the-books");
    public static Painting OpenShelf { get; } = View.Part("open-shelf");
    public static Painting MissQuill { get; } = View.Part("miss-quill");
    public static Painting FernLimp { get; } = View.Part("fern-limp");
    public static Painting FernUpright { get; } = View.Part("fern-upright");
    public static Painting UmbrellasWithTheFullOne { get; } =
        View.Part("umbrellas-with-the-full-one");
    public static Painting Umbrellas { get; } = View.Part("umbrellas");
    public static Painting OpenDrawer { get; } = View.Part("open-drawer-of-the-counter");

    protected override Stage Stage { get; } =
        new(Left: 206, Ceiling: 10, Right: 1716, Floor: 776) { Eye = new SKPoint(916, 430) };

    protected override Finish Finish { get; } = new(new SKColor(12, 40, 54), Contrast: 0.08f, Bloom: 0.5f, Corners: 0.15f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(196, 232, 250), new(172, 180, 192));
        s.LightAll(new(255, 226, 190), 0.35f);
        s.Lamp(916, 250, 160, new(186, 212, 224), 0.7f, reach: 520, size: 160);
        s.Lamp(640, 520, 330, new(255, 196, 116), 0.6f, reach: 260);
        s.Lamp(1250, 560, 420, new(255, 196, 116), 0.95f, reach: 420);
        s.Lamp(1560, 190, 260, new(255, 200, 126), 0.5f, reach: 300);
        s.Lamp(420, 420, 900, new(255, 206, 140), 1, reach: 520, size: 80);       // umbrellas and the table in front are lit, too
        s.Lamp(1500, 480, 900, new(255, 206, 140), 0.7f, reach: 420, size: 80);

        s.Floor(Parquet);
        s.Ceiling((p, r) => p.Planks(r, Walnut.Lit(-0.3f), 120));
        s.SideBookcase(onLeft: true, 20, 720, 40, 5, Walnut);
        s.SideBookcase(onLeft: false, 20, 720, 40, 5, Walnut);
        s.OnBack(BookWalls);
        s.Apart("envelope-in-its-hole", () => s.OnBack(p =>
        {
            using (p.At(226, 196, 0, 244 / 440f))
                LibraryThings.DrawEnvelope(p, ReadingRoomThings.HoleOfEnvelope);
        }));
        s.Apart("muddled-backs", () => s.OnBack(p => BacksInBay(p, [4, 2, 7, 0, 6, 1, 3, 5], isRight: false)));
        s.Apart("ordered-backs", () => s.OnBack(p => BacksInBay(p, [0, 1, 2, 3, 4, 5, 6, 7], isRight: true)));
        s.Apart("open-shelf", () => s.OnBack(DrawOpenShelf));
        s.Apart("wheel-behind-the-books", () => s.OnBack(p => p.Put(LibraryThings.BrassWheel, 1500, 764, 84, Footing.Standing)));
        ArchedWindow(s);
        s.ApartBehind("miss-quill",
            () => s.On(s.Stage.Facing(60), new SKRect(600, 200, 1200, 1000), p => p.PutAt(Puppets.MissQuill.Standing.Seen(14), 940, 860, 3.4f, Footing.Free)));
        s.StandIn(Paths.Rect(512, 537, 182, 271), CocoaView.InTheRoom);
        Fern(s, "fern-limp", isUpright: false);
        Fern(s, "fern-upright", isUpright: true);
        Counter(s);
        s.Apart("open-drawer-of-the-counter", () => s.Fit(new SKRect(690, 470, 1250, 930), 260, 560, p =>
        {
            using var place = p.At(-690, -470);
            using (var inside = Paths.Polygon(new(Drawer.Left + 4, Drawer.Top), new(Drawer.Right - 4, Drawer.Top), new(Drawer.Right + 14, Drawer.Top + 46), new(Drawer.Left - 14, Drawer.Top + 46)))
            {
                p.Fill(inside, new(30, 44, 40));
                using (p.Inside(inside))
                    foreach (var (thing, x, high) in new[] { (Finds.Scarf, 0.2f, 52f), (Finds.Teddy, 0.5f, 56), (Finds.Cap, 0.78f, 34) })
                        p.Put(thing, Drawer.Left + Drawer.Width * x, Drawer.Top + 54, high, Footing.Lying);
            }
            p.Drawer(new(Drawer.Left - 14, Drawer.Top + 42, Drawer.Right + 14, Drawer.Bottom + 50), Walnut.Lit(0.3f), hasKeyhole: true);
        }));
        UmbrellaStand(s, "umbrellas-with-the-full-one", isFull: true);
        UmbrellaStand(s, "umbrellas", isFull: false);
        ReadingTable(s);
        s.Motes(new SKRect(520, 120, 1500, 800), 46, new(255, 226, 178));
    }

    private static void Fern(Scenery s, string name, bool isUpright) =>
        s.ApartBehind(name,
            () => s.StandIn(isUpright ? new SKRect(1176, 410, 1372, 800) : new SKRect(1176, 530, 1372, 800), ReadingFurniture.Fern(isUpright)));

    private static void UmbrellaStand(Scenery s, string name, bool isFull) =>
        s.Apart(name, () =>
        {
            var stand = ReadingFurniture.UmbrellaStand(isFull);
            var high = 290 * stand.Seen(0, 0).Bounds.Height / ReadingFurniture.UmbrellaStand(isFull: false).Seen(0, 0).Bounds.Height;
            s.StandIn(Paths.Rect(232, 942 - high, 172, high), stand);
        });

    private static void Parquet(Painter p, SKRect r)
    {
        p.Shape(r, Walnut.Lit(-0.1f), depth: 0);
        const float side = 108;
        for (var row = 0; row * side < r.Height; row++)
            for (var i = 0; r.Left + i * side < r.Right; i++)
                p.Planks(Paths.Rect(r.Left + i * side, r.Top + row * side, side, side), Walnut.Lit((i + row) % 2 * 0.12f - 0.04f),
                    27, upright: (i + row) % 2 == 0, length: 900);
        var runner = new SKRect(700, 140, 1130, 900);
        p.Form(runner, new(new(38, 84, 70), Grain.Cloth), 4);
        using (var border = Paths.Box(runner.Shrink(22)))
            p.Line(border, new(196, 156, 86), 9);
        // Somebody has come in out of the rain, and gone straight to the counter.
        for (var i = 0; i < 9; i++)
            using (p.At(556 + i * 26, 690 - i * 42, 28))
                foreach (var (y, wide, high) in new[] { (-11f, 10f, 17f), (13, 7.6f, 8) })
                {
                    using var wet = Paths.Oval(Paths.Rect(i % 2 * 34 - 17 - wide, y - high, wide * 2, high * 2));
                    p.SoftFill(wet, new SKColor(16, 14, 32).Fade(0.66f - i * 0.05f), 1.6f);
                }
    }

    private static void BookWalls(Painter p)
    {
        p.Shape(new SKRect(206, 10, 1716, 776), Walnut.Lit(-0.12f), upright: true);
        foreach (var (from, to) in new[] { (226f, 470f), (496, 664), (1160, 1368), (1388, 1696) })
        {
            var edges = new List<float> { 74, 182 };
            if (from < 300)
                edges.AddRange([438, 548, 658, 764]);
            else if (from < 500)
                edges.AddRange([408, 520, 640, 764]);
            else if (from < 1200)
                edges.AddRange([296, 410, 524, 640, 764]);
            for (var i = 1; i < edges.Count; i++)
                if (edges[i] - edges[i - 1] < 140)
                    Shelf(p, new SKRect(from, edges[i - 1] + 10, to, edges[i]));
        }
        foreach (var x in new[] { 206f, 474, 670, 1138, 1370, 1698 })
        {
            p.Form(Paths.Rect(x, 40, 20, 736), Walnut.Lit(0.08f), 3, upright: true);
            p.Fill(Paths.Rect(x + 7, 70, 6, 680), Tone.Shade.Fade(0.3f), 3);
        }
        p.Moulding(new SKRect(206, 26, 1716, 62), Walnut.Lit(0.16f));
        using (p.At(226, 196, 0, 244 / 440f))
            ReadingRoomThings.Pigeonholes(p);
        LiftHatch(p);
        Shelf(p, new SKRect(1388, 196, 1696, 300));
        p.Blend(Backs.Shrink(-8, -10), new(26, 18, 30), new(66, 42, 38));
        p.Hollow(Backs.Shrink(-8, -10), 18);
        Shelf(p, new SKRect(1388, 648, 1696, 764));
    }

    private static void Shelf(Painter p, SKRect r)
    {
        p.Blend(r, new(22, 16, 30), new(58, 38, 38));
        p.Hollow(r, 12);
        p.Row(new SKRect(r.Left + 5, r.Top, r.Right - 5, r.Bottom));
        p.Moulding(new SKRect(r.Left - 3, r.Bottom, r.Right + 3, r.Bottom + 12), Walnut.Lit(0.1f));
    }

    private static void LiftHatch(Painter p)
    {
        p.Plate(Hatch.Shrink(-12), Brass.Lit(-0.2f), 8, 5);
        for (var i = 0; i < 6; i++)
            p.Form(new SKRect(Hatch.Left, Hatch.Top + i * 33.4f, Hatch.Right, Hatch.Top + (i + 1) * 33.4f - 1),
                Green.Lit(i % 2 * 0.06f), 3);
        p.Handle(Hatch.MidX, Hatch.Bottom - 34, 52);
        p.Engrave("game-icons:open-book", Hatch.MidX, Hatch.Top + 70, 66, Brass.Color, depth: 2);
    }

    private static void BacksInBay(Painter p, int[] books, bool isRight)
    {
        var width = Backs.Width / BookPicture.Books;
        for (var i = 0; i < books.Length; i++)
            using (p.At(Backs.Left + i * width, Backs.Top))
                BookPicture.Back(p, books[i], width - 1.5f, Backs.Height, isRight);
    }

    /// <summary>The whole bay stands open like a door, on a gorge of books and gold dust.</summary>
    private static void DrawOpenShelf(Painter p)
    {
        using (p.Inside(Bay))
            p.Blurred(StacksRoom.Ground, Bay.MidX - 500, Bay.Top - 10, 0.52f, 2);
        p.Shining(Paths.Box(Bay), 0.7f);
        p.Later(q => q.Glow(Bay.MidX - 20, Bay.Bottom - 190, 170, new(255, 178, 92), 0.5f));
        p.Hollow(Bay, 26);
        using var leaf = Paths.Polygon(new(Bay.Right - 78, Bay.Top - 26), new(Bay.Right, Bay.Top), new(Bay.Right, Bay.Bottom),
            new(Bay.Right - 78, Bay.Bottom + 44));
        p.Shadow(leaf, 20, 0.8f);
        p.Shape(leaf, Walnut.Lit(0.1f), upright: true);
        using (p.Inside(leaf))
            for (var i = 0; i < 8; i++)
                p.Fill(Paths.Rect(Bay.Right - 70 + i * 9, Bay.Top + 80, 7, 300), new SKColor(132, 46, 44).Lit(i % 2 * 0.14f));
        p.Raise(leaf, 4);
        using var sill = Paths.Polygon(new(Bay.Left, Bay.Bottom - 8), new(Bay.Right - 76, Bay.Bottom - 8),
            new(Bay.Right - 76, Bay.Bottom), new(Bay.Left, Bay.Bottom));
        p.Fill(sill, new(196, 120, 70));
    }

    private static void ArchedWindow(Scenery s)
    {
        s.OnBack(p =>
        {
            using var frame = Paths.Arch(Window.Shrink(-26, -26), 216);
            p.Form(frame, Walnut.Lit(0.1f), 7, 10, upright: true);
            using var inner = Paths.Arch(Window.Shrink(-9, -9), 206);
            p.Form(inner, Brass.Lit(-0.3f), 4);
        });
        using var hole = Paths.Arch(Window, 200);
        s.Recess(s.Stage.BackWall, hole, new(new(Window.Left, Window.Top, -60), new(Window.Right, Window.Bottom, 0)), Walnut,
            () => s.On(s.Stage.Facing(-50), Window.Shrink(-40), Glass));
    }

    private static void Glass(Painter p)
    {
        var r = Window.Shrink(-30);
        var dice = p.Dice(r);
        p.Blend(r, new(134, 158, 176), new(178, 196, 204), new(206, 212, 208));
        p.Clouds(new SKRect(r.Left, r.Top, r.Right, r.Top + 200), 7, new(98, 122, 146, 150), 260, dice);
        foreach (var (x, top, width, shade) in new[] { (680f, 380f, 120f, 0f), (790, 330, 96, -0.1f), (880, 410, 130, 0.1f),
            (1000, 350, 90, -0.06f), (1080, 400, 110, 0.04f) })
        {
            p.Fill(Paths.Polygon(new(x, 700), new(x, top), new(x + width / 2, top - 50),
                new(x + width, top), new(x + width, 700)),
                new SKColor(112, 134, 152).Lit(shade));
            for (var i = 0; i < 4; i++)
                p.Fill(Paths.Rect(x + 18 + i % 2 * 46, top + 30 + i / 2 * 60, 20, 30),
                    i == 1 ? new(255, 222, 150) : new SKColor(84, 108, 130));
        }
        p.RainOnGlass(r);
        using (var all = Paths.Box(r))
            p.Shining(all, 0.92f);
        var bar = Walnut.Lit(-0.3f);
        for (var i = 1; i < 4; i++)
            p.Form(Paths.Rect(r.Left + r.Width * i / 4 - 5, r.Top, 10, r.Height), bar, 2, upright: true);
        for (var i = 1; i < 6; i++)
            p.Form(Paths.Rect(r.Left, r.Top + r.Height * i / 6, r.Width, 9), bar, 2);
    }

    /// <summary>Three sides and a keel. Where the bell stood, there is no dust.</summary>
    private static void Counter(Scenery s) => s.Fit(new SKRect(690, 470, 1250, 930), 260, 560, p =>
    {
        using (p.At(-690, -470))
        {
            using (var ground = Paths.Oval(new SKRect(740, 890, 1200, 950)))
                p.SoftFill(ground, Tone.Shade.Fade(0.85f), 18);
            foreach (var way in new[] { 1, -1 })
                using (p.In(SKMatrix.CreateScale(way, 1, 970, 0)))
                {
                    using var side = Paths.Polygon(new(846, 648), new(716, 596), new(762, 876), new(858, 926));
                    p.Shape(side, Walnut.Lit(way > 0 ? 0.02f : -0.16f), upright: true);
                    using (p.Inside(side))
                        for (var i = 1; i < 6; i++)
                            p.Line(716 + i * 3, 596 + i * 52, 860, 648 + i * 50, Tone.Shade.Fade(0.55f), 4);
                    p.Raise(side, 4);
                }
            using (var stem = Paths.Polygon(new(846, 648), new(1094, 648), new(1082, 926), new(858, 926)))
                p.Form(stem, Walnut.Lit(0.1f), 5);
            p.Panel(new SKRect(878, 810, 1062, 906), Green, 8);
            p.Engrave("game-icons:quill", 970, 858, 66, Brass.Color, depth: 2);
            p.Drawer(Drawer, Walnut.Lit(0.24f), hasKeyhole: true);
            using (var deck =
                Paths.Polygon(new(760, 560), new(1180, 560), new(1254, 596), new(1104, 648), new(836, 648), new(686, 596)))
            {
                p.Shadow(deck, 12);
                p.Shape(deck, Walnut.Lit(0.26f));
                p.Raise(deck, 3);
            }
            using (var field =
                Paths.Polygon(new(784, 570), new(1156, 570), new(1210, 596), new(1088, 634), new(852, 634), new(730, 596)))
                p.Form(field, new(new(46, 104, 80), Grain.Leather), 2);
            using (var edge = Paths.Polygon(new(686, 596), new(836, 648), new(1104, 648), new(1254, 596), new(1250, 614),
                new(1102, 670), new(838, 670), new(690, 614)))
                p.Form(edge, Brass.Lit(-0.16f), 3, 6);
            using (var dust = Paths.Oval(new SKRect(930, 574, 1130, 628)))
                p.SoftFill(dust, new SKColor(226, 222, 196).Fade(0.4f), 9);
            using (var spot = Paths.Oval(new SKRect(982, 584, 1074, 616)))
                p.Fill(spot, new(34, 88, 68));
            using (p.At(720, 474, 0, 0.56f))
                ReadingRoomThings.GreenLamp(p);
            p.Form(Paths.Polygon(new(858, 588), new(914, 582), new(926, 606), new(866, 614)), Material.Parchment, 1, 2);
        }
    });

    /// <summary>In front, where nobody has sat down yet.</summary>
    private static void ReadingTable(Scenery s) => s.Fit(new SKRect(1110, 700, 1780, 1080), 480, 670, p =>
    {
        using (p.At(-1250, -700))
        {
            using (var top = Paths.Polygon(new(1330, 904), new(1940, 904), new(1940, 1010), new(1262, 1010)))
                p.Form(top, Walnut.Lit(0.16f), 4, 10);
            p.Form(new SKRect(1258, 1006, 1940, 1160), Walnut.Lit(-0.04f), 6);
            using (p.At(1368, 738, 0, 1))
                ReadingRoomThings.GreenLamp(p);
            p.Put(Finds.Books, 1560, 972, 84);
            p.Put(Finds.Books, 1574, 900, 70);
            p.Put(Finds.OpenBook, 1706, 984, 80, Footing.Lying);
            p.Put(Finds.Inkwell, 1820, 974, 110);
        }
    });
}
