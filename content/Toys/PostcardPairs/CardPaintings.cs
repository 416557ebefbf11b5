/*
 * Paints the faces, backs and marks for the games of pairs. Nearly all faces go through Card,
 * which makes the paper, scales the painter and clips it, so that each motif is drawn in plain
 * units of 150 by 200. Crowd, View, Ribbon and On are the four kinds of motif, and the public
 * lists feed them from the tables at the top. The lists are built once, when the class is first
 * used, and names are formed from their entries, so the tables must stand above the lists.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Toys.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Toys.PostcardPairs;

/// <summary>The cards of both tables, painted for the largest size in which they lie there.</summary>
internal static class CardPaintings
{
    /// <summary>Size on the largest table.</summary>
    public const int Width = 150, Height = 200;

    /// <summary>Left free around each card, so that one that lies crooked has smooth edges.</summary>
    public const int Margin = 3;

    /// <summary>How much larger cards can lie on a small table.</summary>
    public const float Largest = 1.3f;

    private const float Middle = Width / 2f;

    /// <summary>
    /// Drawn around its own origin, so that Velvet can use it at full size and Seal at 0.3.
    /// </summary>
    private const string BowlerHat = "M-29 6C-36 -54 36 -54 29 6C38 5 44 2 47 -4C53 9 38 20 0 20C-38 20 -53 9 -47 -4C-44 2 -38 5 -29 6Z";

    private static readonly SKColor ink = new(44, 52, 98), cream = new(250, 241, 220);

    /// <summary>
    /// Each of these grounds meets each of the four numbers and each of the four signs, which gives
    /// twelve cards in ColouredNumbers and twelve in ColouredSigns.
    /// </summary>
    private static readonly ToySign[] grounds = [ToySign.Sun, ToySign.Wave, ToySign.Anchor];

    /// <summary>Seldom mixed up alone, easily in a hurry.</summary>
    private static readonly int[] alike = [3, 6, 8, 9];

    private static readonly string[] signs = ["seagull", "key", "paper-boat", "umbrella"];

    /// <summary>
    /// The thing becomes part of the card's name, so it may stand here only once.
    /// </summary>
    private static readonly (string Thing, SKColor Sky, SKColor Ground)[] views =
    [
        ("dove", new(92, 142, 196), new(206, 226, 232)), ("old-key", new(118, 58, 62), new(214, 150, 104)), ("bell", new(60, 84, 128), new(184, 176, 200)),
        ("sailboat", new(244, 186, 124), new(84, 134, 160)), ("tropical-fish", new(34, 110, 128), new(126, 200, 184)), ("mantelpiece-clock", new(96, 74, 116), new(222, 188, 168)),
        ("feather", new(198, 214, 178), new(244, 232, 196)), ("teacup-without-handle", new(188, 106, 92), new(246, 212, 176)), ("top-hat", new(208, 172, 96), new(248, 232, 184)),
        ("umbrella", new(116, 130, 148), new(196, 206, 212)), ("snail", new(110, 150, 92), new(222, 224, 158)), ("diya-lamp", new(32, 32, 74), new(128, 74, 96)),
    ];

    /// <summary>How many things stand in each row, for one thing up to twelve.</summary>
    private static readonly int[][] crowds = [[1], [1, 1], [1, 2], [2, 2], [2, 1, 2], [2, 2, 2], [2, 3, 2], [3, 2, 3], [3, 3, 3], [3, 4, 3], [4, 3, 4], [4, 4, 4]];

    /// <summary>One sailboat, two gulls, and so on.</summary>
    public static IReadOnlyList<Painting> Numbers { get; } = Crowds(
        ("sailboat", new(250, 206, 140), new(88, 150, 178)), ("dove", new(86, 142, 204), new(190, 222, 236)), ("umbrella-on-ground", new(150, 206, 226), new(240, 214, 160)),
        ("crab", new(244, 222, 172), new(216, 176, 118)), ("balloon", new(176, 214, 240), new(250, 232, 208)), ("tropical-fish", new(40, 126, 148), new(18, 76, 112)),
        ("spiral-shell", new(110, 188, 186), new(226, 220, 180)), ("bell", new(96, 70, 116), new(196, 140, 150)), ("cherries", new(226, 236, 206), new(170, 206, 160)),
        ("old-key", new(244, 226, 176), new(226, 184, 120)), ("butterfly", new(206, 228, 160), new(124, 176, 110)), ("snail", new(248, 226, 190), new(222, 164, 140)));

    /// <summary>What a burglar counts.</summary>
    public static IReadOnlyList<Painting> Loot { get; } = Crowds(
        ("crown", new(122, 34, 56), new(66, 18, 44)), ("candle", new(54, 44, 92), new(24, 22, 54)), ("trophy", new(40, 92, 84), new(20, 50, 56)),
        ("spoon", new(134, 52, 46), new(82, 26, 36)), ("ring", new(44, 64, 112), new(24, 32, 70)), ("gem-stone", new(92, 58, 40), new(52, 30, 28)),
        ("old-key", new(204, 184, 122), new(150, 122, 72)), ("wine-glass", new(196, 170, 126), new(146, 112, 84)), ("coin", new(78, 46, 104), new(40, 24, 64)),
        ("bell", new(36, 88, 108), new(18, 46, 68)), ("game-die", new(150, 118, 60), new(98, 70, 38)), ("top-hat", new(186, 186, 176), new(128, 130, 132)));

    /// <summary>
    /// First one ribbon of a single cloth for each sign, then four that mix two cloths and so
    /// resemble two of the plain ones.
    /// </summary>
    public static IReadOnlyList<Painting> Ribbons { get; } =
    [
        .. ToySign.All.Select(sign => Ribbon(sign, sign)),
        Ribbon(ToySign.Sun, ToySign.Wave), Ribbon(ToySign.Anchor, ToySign.Star), Ribbon(ToySign.Leaf, ToySign.Shell), Ribbon(ToySign.Moon, ToySign.Drop),
    ];

    public static IReadOnlyList<Painting> Views { get; } = [.. views.Select(view => Card($"view-{view.Thing}", p => View(p, view.Thing, view.Sky, view.Ground)))];

    /// <summary>
    /// All numbers on the first ground come first, then those on the next. The ink belongs to the
    /// ground, so cards of one ground differ by the figure alone.
    /// </summary>
    public static IReadOnlyList<Painting> ColouredNumbers { get; } =
        [.. grounds.SelectMany(ground => alike.Select(number => Card($"number-{number}-{ground.Name}", p => On(p, ground, () => Figure(p, $"{number}", 134, 104, ground.Ink)))))];

    public static IReadOnlyList<Painting> ColouredSigns { get; } =
        [.. grounds.SelectMany(ground => signs.Select(sign => Card($"sign-{sign}-{ground.Name}", p => On(p, ground, () => p.Print($"game-icons:{sign}", Middle, 100, 88, ground.Ink)))))];

        /// <summary>The cove with its lighthouse.</summary>
    public static Painting Cove { get; } = Card("cove", p =>
    {
        // The harbour is painted 290 wide, far beyond the card on the left; the clip keeps just
        // the part inside the frame of 9.
        using (p.Inside(new SKRect(9, 9, Width - 9, Height - 9)))
            p.Harbour(new(-125, 9, 165, Height - 9), boats: 2, gulls: 3, clouds: 3);
        p.Sink(new SKRect(9, 9, Width - 9, Height - 9), 1.5f);
    });

    /// <summary>A round postmark with the lighthouse, and the waves beside it.</summary>
    public static Painting Postmark { get; } = Cutout.Of("postmark", 116, 68, p =>
    {
        // Everything below is drawn in larger units and shrunk: 116 by 68 leaves room for about
        // 152 by 89, and the waves end at 140.
        using var place = p.At(0, 0, scale: 0.76f);
        var tone = new SKColor(40, 34, 66).Fade(0.62f);
        foreach (var (radius, width) in new[] { (36f, 3f), (27, 1.6f) })
            using (var ring = Paths.Circle(46, 45, radius))
                p.Line(ring, tone, width);
        // Twelve strokes, 30 degrees apart, from 29.5 to 34 off the centre; that is between the
        // two rings, without touching either.
        for (var i = 0; i < 12; i++)
            using (p.At(46, 45, i * 30))
                p.Line(0, -34, 0, -29.5f, tone, 2.4f);
        p.Print("game-icons:lighthouse", 46, 45, 36, tone);
        for (var i = 0; i < 4; i++)
            using (var wave = Paths.Parse("M0 0C8 -8 14 -8 20 0C26 8 32 8 40 0C46 -6 50 -7 54 -4", 86, 24 + i * 14))
                p.Line(wave, tone, 2.8f);
    }, brightness: 1);

    /// <summary>The soft dark below a card.</summary>
    public static Painting Shadow { get; } = Cutout.Of("card-shadow", Width + 24, Height + 24, p =>
    {
        // The picture is 12 larger than the card on each side, so that the soft edge can fade out
        // before the picture ends.
        using var shape = Paths.Box(Paths.Rect(12, 12, Width, Height), 8);
        p.SoftFill(shape, Tone.Shade.Fade(0.62f), 5);
    }, brightness: 1);

    /// <summary>Red velvet with a bowler hat in gold thread.</summary>
    public static Painting Velvet { get; } = Card("velvet", p =>
    {
        var cloth = new Material(new(128, 22, 38), Grain.Cloth, 0.7f, 0.8f);
        p.Shape(new SKRect(0, 0, Width, Height), cloth);
        // Each cord is drawn twice, first dark and slightly down to the right, then in brass, so
        // that it seems to lie on the cloth.
        foreach (var (inset, width) in new[] { (10f, 2.6f), (16, 1.2f) })
            using (var cord = Paths.Box(new SKRect(0, 0, Width, Height).Shrink(inset), 7))
            {
                using (p.At(0.8f, 1.4f))
                    p.Line(cord, Tone.Shade.Fade(0.6f), width);
                p.Line(cord, Material.Brass.Color.Lit(0.2f), width);
            }
        using var hat = Paths.Parse(BowlerHat, Middle, Height / 2f);
        p.Shadow(hat, 3, 0.8f);
        p.Shape(hat, Material.Brass);
        p.Raise(hat, 2);
        // Painted after the hat has been raised, so the band lies flat over it.
        using var band = Paths.Parse("M-31 -6C-14 0 14 0 31 -6L30 5C14 10 -14 10 -30 5Z", Middle, Height / 2f);
        p.Fill(band, new SKColor(84, 12, 26));
    });

    /// <summary>Sealing wax with the same hat.</summary>
    public static Painting Seal { get; } = Cutout.Of("seal", 90, 90, p =>
    {
        using var drop = Paths.Parse("M2 -33C14 -35 20 -27 29 -22C38 -16 33 -6 34 3C35 15 28 21 20 27C11 34 2 31 -7 33C-18 35 -22 26 -29 19C-36 11 -32 2 -34 -7C-35 -18 -26 -23 -18 -28C-11 -33 -6 -32 2 -33Z", 45, 44);
        var wax = new Material(new(168, 24, 36), Grain.None, Gloss: 0.25f);
        p.Shadow(drop, 4, 0.7f);
        p.Shape(drop, wax);
        p.Raise(drop, 4);
        // The hollow has a radius of 22, while the hat at 0.3 reaches less than 16 to either side,
        // so it stays within the dish.
        using (var dish = Paths.Circle(45, 44, 22))
        {
            p.Fill(dish, new SKColor(138, 16, 28));
            p.Sink(dish, 2.5f);
        }
        using var hat = Paths.Parse(BowlerHat, 45, 46, 0.3f);
        p.Fill(hat, new SKColor(226, 96, 92));
    }, brightness: 1);

    /// <summary>
    /// The number of a card is its place in the list plus one, and it goes into the name: the
    /// second entry of Numbers is "card-2-dove". Moving an entry changes both. The table crowds
    /// ends at twelve, so a thirteenth kind would fail when it is painted.
    /// </summary>
    private static List<Painting> Crowds(params (string Thing, SKColor Sky, SKColor Ground)[] kinds) =>
        [.. kinds.Select((kind, i) => Card($"{i + 1}-{kind.Thing}", p => Crowd(p, i + 1, kind.Thing, kind.Sky, kind.Ground)))];

    /// <summary>
    /// With margins the card is 156 by 206; times 1.3 and cut to whole numbers that is 202 by 267.
    /// The origin moves in by the scaled margin, 3.9, so that draw can count from the corner of the
    /// card itself.
    /// </summary>
    private static Painting Card(string name, Action<Painter> draw) => Cutout.Of($"card-{name}", (int)((Width + 2 * Margin) * Largest), (int)((Height + 2 * Margin) * Largest), p =>
    {
        using var place = p.At(Margin * Largest, Margin * Largest, scale: Largest);
        using var sheet = Paths.Box(new(0, 0, Width, Height), 7);
        p.Shape(sheet, new Material(cream, Grain.Paper, 0.7f, 0.35f), depth: 0.25f);
        using (p.Inside(sheet))
            draw(p);
        // Comes after the clip has ended and the motif is done, so that the raised edge lies over
        // the picture too.
        p.Raise(sheet, 1.6f);
    }, brightness: 0.96f);

    /// <summary>A picture postcard with so many things of one kind. The number stands where neither postmark nor seal lands.</summary>
    private static void Crowd(Painter p, int number, string thing, SKColor sky, SKColor ground)
    {
        var window = new SKRect(10, 10, Width - 10, 152);
        using (p.Inside(window))
        {
            p.Blend(window, sky, ground);
            // Row counts add up to the number, so the picture can be counted: ten is 3, 4 and 3.
            var rows = crowds[number - 1];
            // The tighter direction decides. For ten, the window of 130 by 142 offers 47.3 for
            // each of three rows but 32.5 for each of four columns, so the size is 32.5 * 0.96 =
            // 31.2.
            var size = Math.Min(window.Height / rows.Length, window.Width / rows.Max()) * 0.96f;
            var prop = new Prop(thing) { Saturation = 1 };
            // A thing wider than it is high is made lower in proportion, so that its width keeps
            // to 0.94 of the size and neighbours do not overlap. One twice as wide as high gets
            // 0.47 of the size as its height.
            var height = size * 0.94f * Math.Min(1, prop.Bounds.Height / prop.Bounds.Width);
            for (var row = 0; row < rows.Length; row++)
            {
                // Counts rows from the middle: -1, 0 and 1 for three, -0.5 and 0.5 for two.
                var down = row - (rows.Length - 1) / 2f;
                // With a single column the things would stand stiffly above each other. Two are
                // therefore moved 22 to the left and 22 to the right; one alone has down = 0 and
                // stays in the middle.
                var aside = rows.Max() == 1 ? 44 * down : 0;
                // Each row is centred by itself, so shorter rows stand in the gaps of longer ones:
                // four things lie at -1.5, -0.5, 0.5 and 1.5 sizes from the middle, three at -1, 0
                // and 1.
                for (var i = 0; i < rows[row]; i++)
                    p.Put(prop, Middle + aside + (i - (rows[row] - 1) / 2f) * size, window.MidY + down * 0.96f * window.Height / rows.Length + height / 2, height, Footing.Free);
            }
        }
        p.Sink(window, 1.5f);
        Figure(p, $"{number}", 189, 42, ink, x: 36);
        p.Line(70, 171, 112, 171, ink.Fade(0.4f), 1.6f);
        p.Line(70, 181, 98, 181, ink.Fade(0.4f), 1.6f);
        p.Print("game-icons:lighthouse", 128, 176, 20, ink.Fade(0.6f));
    }

    private static void Figure(Painter p, string text, float baseline, float size, SKColor color, float x = Middle)
    {
        // The pale copy goes first and a little down to the right, so that the figure covers most
        // of it and keeps a light edge on dark grounds.
        p.Text(text, x + 1.2f, baseline + 1.6f, size, SKColors.White.Fade(0.5f));
        p.Text(text, x, baseline, size, color);
    }

    /// <summary>
    /// A ribbon of one cloth carries one name, not the same twice, so its name differs in form from
    /// those of mixed ribbons.
    /// </summary>
    private static Painting Ribbon(ToySign first, ToySign second) => Card(first == second ? $"ribbon-{first.Name}" : $"ribbon-{first.Name}-{second.Name}", p =>
    {
        // The order is that of painting: tails, then loops over them. The outlines are drawn for
        // the left side, and a way of -1 mirrors them. Each cloth has its loop on one side and its
        // tail on the other, as if it ran through the knot.
        foreach (var (outline, way, cloth) in new[]
        {
            ("M-3 2L-40 74L-25 72L-15 84L11 10Z", 1, second), ("M-3 2L-40 74L-25 72L-15 84L11 10Z", -1, first),
            ("M2 0C-18 -44 -62 -46 -63 -12C-64 22 -18 22 2 0Z", 1, first), ("M2 0C-18 -44 -62 -46 -63 -12C-64 22 -18 22 2 0Z", -1, second),
        })
            Band(outline, way, cloth);
        // Centred on the point where all four bands meet and painted last, so it hides their ends.
        using var knot = Paths.Box(Paths.Rect(Middle - 13, 80 - 14, 26, 28), 9);
        p.Shadow(knot, 2, 0.6f);
        p.Weave(knot, first);
        p.Raise(knot, 3);

        void Band(string outline, int way, ToySign cloth)
        {
            using var band = Paths.Parse(outline, Middle, 80, way, 1);
            p.Shadow(band, 3, 0.5f);
            p.Weave(band, cloth);
            p.Raise(band, 2.4f);
        }
    });

    /// <summary>A picture postcard: a thing before a sky.</summary>
    private static void View(Painter p, string thing, SKColor sky, SKColor ground)
    {
        var window = new SKRect(10, 10, Width - 10, 164);
        using (p.Inside(window))
        {
            p.Blend(window, sky, sky.Mix(ground, 0.7f));
            // The strip runs from 128 to 164, and the thing is put at 146, halfway down, so that
            // it stands on the ground and not on its edge.
            p.Fill(new SKRect(window.Left, 128, window.Right, window.Bottom), ground.Lit(-0.12f));
            p.Put(new Prop(thing) { Saturation = 1 }, Middle, 146, 104);
        }
        p.Sink(window, 1.5f);
        p.Line(26, 177, 90, 177, ink.Fade(0.4f), 1.6f);
        p.Line(26, 185, 70, 185, ink.Fade(0.4f), 1.6f);
        p.Print("game-icons:lighthouse", 124, 181, 18, ink.Fade(0.6f));
    }

    /// <summary>
    /// Lays a woven field, sinks it, and sets a plain oval on it as a calm place for the motif. The
    /// motif must be drawn last, or the oval would cover it.
    /// </summary>
    private static void On(Painter p, ToySign ground, Action draw)
    {
        using var field = Paths.Box(new(10, 10, Width - 10, Height - 10), 4);
        p.Weave(field, ground);
        p.Sink(field, 1.5f);
        // Its middle is at a height of 100, the same at which the signs are printed; move one and
        // the other must follow.
        using (var oval = Paths.Oval(new(24, 42, Width - 24, 158)))
        {
            p.Shape(oval, new Material(ground.Colour, Grain.Cloth, 0.6f, 0.4f), depth: 0.4f);
            p.Line(oval, ground.Ink.Fade(0.7f), 2);
        }
        draw();
    }
}
