/*
 * Sets out the reading room and offers its pictures as static paintings. One private instance,
 * View, stands behind them: Ground is the room itself, and each other painting is a part, found by
 * the name under which Furnish sets it apart. Furnish goes from the lights to floor, ceiling and
 * back wall, then to the window, Miss Quill and the counter, and ends with the table in front. The
 * parts are the things that can change, such as muddled or ordered books, and a scene lays them
 * over Ground.
 */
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

    private static readonly SKRect Hatch = new(500, 196, 650, 396);

    /// <summary>
    /// Must stay above the paintings: static initializers run in the order of the text, and each
    /// painting below calls View, which would still be null. The names they pass have to match
    /// those in Furnish letter for letter.
    /// </summary>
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

    /// <summary>
    /// The eye's 916 is also the middle of the window, (706 + 1126) / 2, so the viewer looks
    /// straight at it. Floor is where the bay ends, too.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: 206, Ceiling: 10, Right: 1716, Floor: 776) { Eye = new SKPoint(916, 430) };

    protected override Finish Finish { get; } = new(new SKColor(12, 40, 54), Contrast: 0.08f, Bloom: 0.5f, Corners: 0.15f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(162, 177, 198), new(161, 161, 177));
        s.LightAll(new(255, 226, 190), 0.38f);
        s.Lamp(916, 250, 160, new(186, 212, 240), 0.5f, reach: 420, size: 160);
        s.Lamp(770, 500, 420, new(255, 196, 116), 1.5f, reach: 300);
        s.Lamp(1170, 560, 620, new(255, 196, 116), 1.7f, reach: 380);
        s.Lamp(420, 420, 900, new(255, 206, 140), 0.8f, reach: 460, size: 80);       // umbrellas and the table in front are lit, too

        s.Floor((p, r) => Parquet(p));
        s.Ceiling((p, r) => p.Planks(r, Walnut.Lit(-0.3f), 120));
        foreach (var x in new[] { s.Stage.Left, s.Stage.Right - 64 })
            s.Add(new Box(new(x, 40, x + 64, s.Stage.Floor), 720, 700, Walnut) { OnSide = p => p.Lay(BookWalls.Case(new(20, 40, 720, s.Stage.Floor), 5)) });
        s.Lay(BookWalls.Wall(new(206, 10, 1716, 776), [206, 474, 670, 1138, 1370, 1698], Shelves()));
        s.OnBack(InTheShelves);
        s.Apart("envelope-in-its-hole", () => s.OnBack(p =>
        {
            // Same corner and scale as the pigeonholes in InTheShelves, 440 shrunk to 244, because
            // the hole is given in their measure. Its left edge of 226 lands at 226 + 226 * 0.555,
            // about 351. Move one and the other must follow.
            using (p.At(226, 196, 0, 244 / 440f))
                LibraryThings.DrawEnvelope(p, ReadingRoomThings.HoleOfEnvelope);
        }));
        s.Apart("muddled-backs", () => s.OnBack(p => BacksInBay(p, [4, 2, 7, 0, 6, 1, 3, 5], isRight: false)));
        s.Apart("ordered-backs", () => s.OnBack(p => BacksInBay(p, [0, 1, 2, 3, 4, 5, 6, 7], isRight: true)));
        s.Apart("open-shelf", () => s.OnBack(DrawOpenShelf));
        s.Apart("wheel-behind-the-books", () => s.OnBack(p => p.Put(LibraryThings.BrassWheel, 1500, 764, 84, Footing.Standing)));
        ArchedWindow(s);
        // She stands at depth 60, while the counter set up further down takes 260 to 560, and so
        // she is behind it.
        s.ApartBehind("miss-quill",
            () => s.On(s.Stage.Facing(60), new SKRect(600, 200, 1200, 1000), p => p.PutAt(Puppets.MissQuill.Standing.Seen(14), 940, 860, 3.4f, Footing.Free)));
        s.StandIn(Paths.Rect(512, 537, 182, 271), CocoaView.InTheRoom);
        Fern(s, "fern-limp", isUpright: false);
        Fern(s, "fern-upright", isUpright: true);
        Counter(s);
        s.Apart("open-drawer-of-the-counter", () => AtCounter(s, ReadingFurniture.CounterDrawer(isOpen: true)));
        UmbrellaStand(s, "umbrellas-with-the-full-one", isFull: true);
        UmbrellaStand(s, "umbrellas", isFull: false);
        ReadingTable(s);
        s.Motes(new SKRect(520, 120, 1500, 800), 46, new(255, 226, 178));
    }

    /// <summary>
    /// Both rectangles share their sides and their foot at 800, and differ only in height, 390
    /// against 270. So the fern keeps its place when one painting is swapped for the other.
    /// </summary>
    private static void Fern(Scenery s, string name, bool isUpright) =>
        s.ApartBehind(name,
            () => s.StandIn(isUpright ? new SKRect(1176, 410, 1372, 800) : new SKRect(1176, 530, 1372, 800), ReadingFurniture.Fern(isUpright)));

    private static void UmbrellaStand(Scenery s, string name, bool isFull) =>
        s.Apart(name, () =>
        {
            var stand = ReadingFurniture.UmbrellaStand(isFull);
            // The plain stand is 290 high, and the full one gets as much more as its outline is
            // taller, so that the stand itself doesn't shrink when the umbrella is added. Were the
            // outline 1.2 times as high, this would give 348. The foot stays at 942 in both cases;
            // the plain stand's top is then 652, the same rectangle that the scene uses as its
            // clickable area.
            var high = 290 * stand.Seen(0, 0).Bounds.Height / ReadingFurniture.UmbrellaStand(isFull: false).Seen(0, 0).Bounds.Height;
            s.StandIn(Paths.Rect(232, 942 - high, 172, high), stand);
        });

    private static void Parquet(Painter p)
    {
        p.Lay(BookWalls.Parquet(new(200, 0, 1722, 900)));
        var runner = new SKRect(700, 140, 1130, 900);
        p.Shadow(runner, 5);
        p.Form(runner, new(new(38, 84, 70), Grain.Cloth), 4);
        using (var border = Paths.Box(runner.Shrink(22)))
            p.Line(border, new(196, 156, 86), 9);
    }

    /// <summary>What is left between pigeonholes, lift and the eight tall books.</summary>
    private static IEnumerable<SKRect> Shelves()
    {
        foreach (var (from, to) in new[] { (226f, 470f), (496, 664), (1160, 1368), (1388, 1696) })
        {
            // Each column has its own list of shelf edges, chosen by its left side. Gaps of 140 or
            // more are passed over, for they hold something else: in the first column 182 to 438
            // belongs to the pigeonholes, in the second 182 to 408 to the lift, in the last 300 to
            // 648 to the tall books. The 12 added to the upper edge is left for the board, so the
            // first shelf is (226, 86, 470, 182).
            float[] edges = from < 300 ? [74, 182, 438, 548, 658, 764] : from < 500 ? [74, 182, 408, 520, 640, 764] : from < 1200 ? [74, 182, 296, 410, 524, 640, 764] : [74, 182, 300, 648, 764];
            for (var i = 1; i < edges.Length; i++)
                if (edges[i] - edges[i - 1] < 140)
                    yield return new(from, edges[i - 1] + 12, to, edges[i]);
        }
    }

    private static void InTheShelves(Painter p)
    {
        using (p.At(226, 196, 0, 244 / 440f))
            ReadingRoomThings.Pigeonholes(p);
        LiftHatch(p);
        // A negative Shrink widens the rectangle, so the dark niche reaches 8 and 10 beyond the
        // books and shows around them.
        p.Blend(Backs.Shrink(-8, -10), new(26, 18, 30), new(66, 42, 38));
        p.Hollow(Backs.Shrink(-8, -10), 18);
    }

    private static void LiftHatch(Painter p)
    {
        p.Plate(Hatch.Shrink(-12), Brass.Lit(-0.2f), 8, 5);
        // Six slats of 33.4 fill the hatch's 200, and the 1 taken off each leaves a thin joint.
        for (var i = 0; i < 6; i++)
            p.Form(new SKRect(Hatch.Left, Hatch.Top + i * 33.4f, Hatch.Right, Hatch.Top + (i + 1) * 33.4f - 1),
                Green.Lit(i % 2 * 0.06f), 3);
        p.Handle(Hatch.MidX, Hatch.Bottom - 34, 52);
        p.Engrave("game-icons:open-book", Hatch.MidX, Hatch.Top + 70, 66, Brass.Color, depth: 2);
    }

    /// <summary>
    /// The place in the list is the slot from the left, and the number there is the book: in the
    /// muddled row slot 0 holds book 4. Slots are as wide as Backs divided by BookPicture.Books, so
    /// a list needs that many entries to fill the bay. The 1.5 taken off each back keeps neighbours
    /// apart.
    /// </summary>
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
        // What is seen through the opening is a piece of the stacks' own painting at about half
        // size, clipped to the bay. A change to that room shows here as well.
        using (p.Inside(Bay))
            p.Copy(StacksRoom.Ground, Bay.MidX - 500, Bay.Top - 10, 0.52f, gain: 1);
        p.Shining(Paths.Box(Bay), 0.7f);
        p.Later(q => q.Glow(Bay.MidX - 20, Bay.Bottom - 190, 170, new(255, 178, 92), 0.5f));
        p.Hollow(Bay, 26);
        // The open door in perspective: its hinge side on the bay's right edge is 540 high, while
        // the side that swings towards the viewer reaches 26 higher and 44 lower, 610 in all. Its
        // books are clipped to this outline, and the last of them ends exactly at the bay's right
        // edge.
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
            // The arches are nested and must be drawn from the outside in, wood 26 beyond the
            // opening and then brass 9 beyond it, or the wood would cover the brass.
            using var frame = Paths.Arch(Window.Shrink(-26, -26), 216);
            p.Form(frame, Walnut.Lit(0.1f), 7, 10, upright: true);
            using var inner = Paths.Arch(Window.Shrink(-9, -9), 206);
            p.Form(inner, Brass.Lit(-0.3f), 4);
        });
        using var hole = Paths.Arch(Window, 200);
        // The glass lies 50 deep in the recess and is drawn 40 beyond the opening, so that no bare
        // edge shows at the rim.
        s.Recess(s.Stage.BackWall, hole, new(new(Window.Left, Window.Top, -60), new(Window.Right, Window.Bottom, 0)), Walnut,
            () => s.On(s.Stage.Facing(-50), Window.Shrink(-40), Glass));
    }

    private static void Glass(Painter p)
    {
        var r = Window.Shrink(-30);
        var dice = p.Dice(r);
        p.Blend(r, new(84, 112, 146), new(132, 158, 182), new(178, 192, 196));
        p.Clouds(new SKRect(r.Left, r.Top, r.Right, r.Top + 200), 7, new(98, 122, 146, 150), 260, dice);
        foreach (var (x, top, width, shade) in new[] { (680f, 380f, 120f, 0f), (790, 330, 96, -0.1f), (880, 410, 130, 0.1f),
            (1000, 350, 90, -0.06f), (1080, 400, 110, 0.04f) })
        {
            p.Fill(Paths.Polygon(new(x, 700), new(x, top), new(x + width / 2, top - 50),
                new(x + width, top), new(x + width, 700)),
                new SKColor(74, 96, 126).Lit(shade));
            // Four windows to a house: i % 2 is the column, i / 2 the row. Only i = 1, the upper
            // right one, is lit.
            for (var i = 0; i < 4; i++)
                p.Fill(Paths.Rect(x + 18 + i % 2 * 46, top + 30 + i / 2 * 60, 20, 30),
                    i == 1 ? new(255, 222, 150) : new SKColor(56, 76, 106));
        }
        p.RainOnGlass(r);
        using (var all = Paths.Box(r))
            p.Shining(all, 0.8f);
        // The bars come after rain and shine because they stand before the glass. Three divide it
        // into quarters and five into sixths.
        var bar = Walnut.Lit(-0.3f);
        for (var i = 1; i < 4; i++)
            p.Form(Paths.Rect(r.Left + r.Width * i / 4 - 5, r.Top, 10, r.Height), bar, 2, upright: true);
        for (var i = 1; i < 6; i++)
            p.Form(Paths.Rect(r.Left, r.Top + r.Height * i / 6, r.Width, 9), bar, 2);
    }

    /// <summary>
    /// Counter and open drawer both go through here, so they get the same place, tilt and scale,
    /// and the drawer fits over the one that is painted shut. The first shift undoes the corner of
    /// the rectangle, which lets the drawing below use the room's own coordinates. With onTop there
    /// is also a shadow, laid before the thing, and onTop itself runs after it; the drawer passes
    /// none and so casts no second shadow.
    /// </summary>
    private static void AtCounter(Scenery s, Sculpture thing, Action<Painter>? onTop = null) => s.Fit(new SKRect(690, 470, 1250, 930), 260, 560, p =>
    {
        using var place = p.At(-690, -470);
        if (onTop != null)
            using (var ground = Paths.Oval(new SKRect(720, 868, 1220, 946)))
                p.SoftFill(ground, Tone.Shade.Fade(0.8f), 16);
        p.PutAt(thing.Seen(0, ReadingFurniture.CounterFromAbove), 970, 926, 1, Footing.Free);
        onTop?.Invoke(p);
    });

    /// <summary>Where the bell stood, there is no dust.</summary>
    private static void Counter(Scenery s) => AtCounter(s, ReadingFurniture.Counter, p =>
    {
        using (var dust = Paths.Oval(new SKRect(930, 574, 1130, 628)))
            p.SoftFill(dust, new SKColor(226, 222, 196).Fade(0.4f), 9);
        // The clean spot is painted over the dust and lies wholly inside it, so a rim of dust
        // remains all round.
        using (var spot = Paths.Oval(new SKRect(982, 584, 1074, 616)))
            p.Fill(spot, new(34, 88, 68));
        using (p.At(720, 474, 0, 0.56f))
            ReadingRoomThings.GreenLamp(p);
        p.Form(Paths.Polygon(new(858, 588), new(914, 582), new(926, 606), new(866, 614)), Material.Parchment, 1, 2);
    });

    /// <summary>In front, where nobody has sat down yet.</summary>
    private static void ReadingTable(Scenery s)
    {
        s.PutIn(ReadingFurniture.Table, 1160, 642, 950, centimetre: 1, hangs: true);
        s.Fit(new SKRect(1110, 700, 1780, 1080), 480, 670, p =>
        {
            // The rectangle begins at 1110 but the shift is 1250, so what is placed here lands 140
            // to the left of its number: the lamp's 1368 becomes 1228.
            using var place = p.At(-1250, -700);
            using (p.At(1368, 738, 0, 1))
                ReadingRoomThings.GreenLamp(p);
            p.Put(Finds.Books, 1560, 972, 84);
            p.Put(Finds.Books, 1574, 900, 70);
            p.Put(Finds.OpenBook, 1706, 984, 80, Footing.Lying);
            p.Put(Finds.Inkwell, 1820, 974, 110);
        });
    }
}
