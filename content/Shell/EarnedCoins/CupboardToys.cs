/*
 * Paints the toys of the cupboard, with a drawing method for each, on canvases of one size. The
 * list pairs the number of a game with its drawing method, and the lookup finds a painting again
 * through the name made from that number. The drawing methods work from back to front, because
 * what is drawn later covers what came before, and they keep details within a shape through Inside
 * scopes. Many coordinates are plain numbers, so a change of canvas size would not move them
 * along.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Toys.ChemistsShelf;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Content.Toys.LighthouseQuilt;
using BrindleCove.Game.Toys.LighthouseQuilt;
using SkiaSharp;

namespace BrindleCove.Content.Shell.EarnedCoins;

/// <summary>The toys as they stand in the cupboard, each by the number of its game.</summary>
internal static class CupboardToys
{
    /// <summary>
    /// CupboardParcels takes its canvas from here too, and its outlines are fixed numbers that
    /// would not follow a change.
    /// </summary>
    public const int Width = 380, Height = 340;

    /// <summary>
    /// Ground is the y the toys stand on, 22 above the lower edge. Y grows downwards, so heights
    /// are subtracted from it. Middle is 190.
    /// </summary>
    private const float Ground = 318, Middle = Width / 2f;

    /// <summary>
    /// Static fields are set in the order they are written, so these colours and Paper stand above
    /// All, whose paintings use them.
    /// </summary>
    private static readonly SKColor Sun = ToySign.Sun.Colour, Wave = ToySign.Wave.Colour, Leaf = ToySign.Leaf.Colour, Anchor = ToySign.Anchor.Colour, Drop = ToySign.Drop.Colour;

    private static readonly Material Paper = Material.Parchment.Of(new(244, 226, 184));

    public static IReadOnlyList<Painting> All { get; } =
    [
        Toy(1, Postcards), Toy(5, BurglarCards), Toy(2, SweetTin), Toy(3, MarbleTower), Toy(4, Lanterns), Toy(9, GlassFloats),
        Toy(6, Theatre), Toy(8, HerbDrawer), Toy(10, Quilt), Toy(11, TubePost), Toy(12, ChemistsJars),
    ];

    /// <summary>
    /// Goes by name, "toy 5" for 5, so the order in All may change freely. A number that is not in
    /// the list, such as 7, gives null, and of two toys with the same number the first would win.
    /// </summary>
    public static Painting? Find(int game) => All.FirstOrDefault(toy => toy.Name == NameOf(game));

    private static Painting Toy(int game, Action<Painter> draw) => Cutout.Of(NameOf(game), Width, Height, draw, brightness: 1);

    private static string NameOf(int game) => $"toy {game}";

    private static void Postcards(Painter p)
    {
        Card(p, 142, 170, -10, 190, 236, Paper, q =>
        {
            // The card is 190 by 236, so its half sizes are 95 and 118. The picture stops at 84
            // and 107, which leaves an even paper border of 11 on each side.
            q.Blend(new SKRect(-84, -107, 84, 107), new(250, 196, 132), new(226, 140, 120), new(74, 104, 150), new(46, 70, 120));
            q.Print("game-icons:lighthouse", 0, -8, 150, new SKColor(46, 34, 66));
            // Ripples that shorten from both ends as they come down: the first runs from -76 to 80
            // at y 56, the last from -37 to 53 at y 95.
            for (var i = 0; i < 4; i++)
                q.Line(-76 + i * 13, 56 + i * 13, 80 - i * 9, 56 + i * 13, new SKColor(255, 240, 214).Fade(0.5f), 3);
        });
        Card(p, 252, 196, 9, 178, 220, Paper, q => q.Print("game-icons:seagull", 0, 0, 128, new SKColor(52, 76, 118)));
    }

    private static void BurglarCards(Painter p)
    {
        var velvet = Material.Velvet;
        // A fan of three, with the upright card last so that it lies on top. The turn also lowers
        // a card, by one unit per degree: the outer ones sit at y 196 and 194, the middle one at
        // 180.
        foreach (var (x, turn) in new[] { (128f, -18f), (252, 16), (190, -2) })
            Card(p, x, 178 + MathF.Abs(turn), turn, 178, 240, velvet, q =>
            {
                using var line = Paths.Box(new(-74, -105, 74, 105), 10);
                q.Line(line, new(226, 176, 96), 4);
                Bowler(q);
            });
    }

    /// <summary>
    /// Drawn around 0, 0, so it lands in the middle of a card only because Card has moved the
    /// origin there.
    /// </summary>
    private static void Bowler(Painter p)
    {
        var gold = new SKColor(240, 198, 120);
        using var crown = Paths.Parse("M-40 14C-44 -56 44 -56 40 14Z");
        using var brim = Paths.Parse("M-70 8C-64 16 -44 18 0 18C44 18 64 16 70 8C72 26 44 32 0 32C-44 32 -72 26 -70 8Z");
        p.Fill(crown, gold);
        p.Fill(brim, gold);
        p.Line(-40, 4, 40, 4, new(122, 28, 42), 8);
    }

    private static void SweetTin(Painter p)
    {
        var box = new SKRect(54, 44, 326, Ground);
        p.Shadow(box, 10, 0.7f, 34);
        p.Form(box, new Material(new(54, 92, 150), Grain.Metal, 1, 0.4f, 0.8f), 34);
        var glass = SKRect.Inflate(box, -26, -26);
        p.Shape(glass, new Material(new(238, 226, 204), Grain.Paper), 20);
        p.Hollow(glass, 12, 20);
        using (p.Inside(glass))
        {
            var sweets = new[] { Anchor, Leaf, Sun, Wave, Sun, Anchor, Leaf, Anchor, Wave, Leaf };
            for (var i = 0; i < sweets.Length; i++)
            {
                // Sweets fill up from the bottom left, four to a row, which gives rows of 4, 4 and
                // 2. The last, i = 9, is column 1 of row 2 and sits at 163, 158. Steps of 55 and
                // 53 leave narrow gaps between balls 50 wide.
                var (column, row) = (i % 4, i / 4);
                p.Ball(glass.Left + 28 + column * 55, glass.Bottom - 28 - row * 53, 25, new Material(sweets[i], Grain.None, Gloss: 1));
            }
        }
        using var shine = Paths.Polygon([new(glass.Left + 20, glass.Top + 14), new(glass.Left + 92, glass.Top + 14), new(glass.Left + 30, glass.Top + 120), new(glass.Left + 14, glass.Top + 120)]);
        p.SoftFill(shine, SKColors.White.Fade(0.4f), 6);
    }

    private static void MarbleTower(Painter p)
    {
        using (var back = Paths.Polygon([new(Middle - 26, 44), new(Middle + 26, 44), new(Middle + 172, Ground - 40), new(Middle - 172, Ground - 40)]))
        {
            p.Shadow(back, 8, 0.6f);
            p.Form(back, Material.Walnut, 4);
        }
        // The cups are 60 wide and their centres 80 apart, so 20 stays free between neighbours.
        foreach (var (x, colour) in new[] { (70f, Anchor), (150, Sun), (230, Leaf), (310, Wave) })
        {
            var cup = new SKRect(x - 30, Ground - 62, x + 30, Ground);
            p.Shape(cup, Material.Glass.Of(colour.Lit(0.25f)), 8);
            p.Raise(cup, 4, 8);
        }
        for (var row = 0; row < 3; row++)
            for (var i = 0; i <= row; i++)
            {
                // Row 0 has one bowl, row 1 two and row 2 three, each row centred by taking off
                // half its number. In row 2 the bowls stand at x 94, 190 and 286, all at y 224.
                var (x, y) = (Middle + (i - row / 2f) * 96, 76 + row * 74f);
                using var bowl = Paths.Make(b =>
                {
                    b.MoveTo(x - 46, y - 24);
                    b.CubicTo(x - 44, y + 34, x + 44, y + 34, x + 46, y - 24);
                    b.Close();
                });
                p.Shadow(bowl, 6, 0.6f);
                p.Form(bowl, Material.Oak, 3, upright: true);
                p.Form(new SKRect(x - 50, y - 32, x + 50, y - 20), Material.Brass, 6);
            }
        // Comes last because it overlaps the rim of the top bowl: the marble reaches down to 28 +
        // 23 = 51, and the rim begins at 76 - 32 = 44.
        p.Ball(Middle, 28, 23, new Material(Drop.Lit(-0.2f), Grain.None, Gloss: 1));
    }

    private static void Lanterns(Painter p)
    {
        p.Strand("M16 22C120 52 260 52 364 22", new(150, 116, 76), 8);
        // The large middle lantern comes last and so hangs in front. It covers 110 to 270 across,
        // which overlaps the left one, ending at 158, and the right one, beginning at 230.
        foreach (var (x, y, radius, colour) in new[] { (92f, 200f, 66f, Leaf), (290, 206, 60, Anchor), (190, 148, 80, Sun) })
        {
            p.Line(x, 40, x, y - radius + 4, new SKColor(150, 116, 76), 4);
            using var body = Paths.Oval(new(x - radius, y - radius * 0.9f, x + radius, y + radius * 0.9f));
            p.Shadow(body, 6, 0.5f);
            p.Ball(x, y, radius * 0.9f, new Material(colour.Lit(0.2f), Grain.Paper));
            p.Blend(body, new(x, y - radius), new(x, y + radius), colour.Lit(0.45f), colour.Lit(0.7f), colour.Lit(0.15f));
            using (p.Inside(body))
                for (var i = -3; i <= 3; i++)
                    p.Line(x - radius, y + i * radius * 0.24f, x + radius, y + i * radius * 0.24f, colour.Lit(-0.3f).Fade(0.4f), 2);
            // Brass caps as fractions of the radius, 0.94 to 0.82 above the middle and 0.82 to
            // 0.94 below it. They straddle the edge of the paper body at 0.9 and so hide its ends.
            foreach (var end in new[] { -0.94f, 0.82f })
                p.Form(new SKRect(x - radius * 0.36f, y + end * radius, x + radius * 0.36f, y + (end + 0.12f) * radius), Material.Brass, 4);
            p.Strand($"M{x} {y + radius}L{x} {y + radius + 34}", new(206, 158, 74), 7);
            p.Shining(body, 0.5f);
        }
    }

    private static void GlassFloats(Painter p)
    {
        var glass = new Material(new(62, 146, 128), Grain.None, Gloss: 1);
        // The large float goes first, so the small one, whose right edge at 180 passes the large
        // one's left edge at 148, lies in front.
        foreach (var (x, y, radius) in new[] { (252f, 206f, 104f), (110, 244, 70) })
        {
            using var ball = Paths.Circle(x, y, radius);
            p.Shadow(ball, 8, 0.6f);
            p.Ball(x, y, radius, glass);
            p.Glow(x + radius * 0.3f, y + radius * 0.4f, radius * 0.6f, new(170, 255, 220), 0.5f);
            // The net is seven pairs of cords that cross in the middle of the ball. For i = 0 on
            // the large float, one falls from 52 above the centre to 52 below it and the other
            // rises likewise. The cords start and end at the full radius, beyond the round edge at
            // most heights, so the scope has to trim them.
            using (p.Inside(ball))
                for (var i = -3; i <= 3; i++)
                    foreach (var way in new[] { -1, 1 })
                        p.Strand($"M{x - radius} {y + i * radius * 0.42f - way * radius * 0.5f}C{x - radius / 2} {y + i * radius * 0.5f} {x + radius / 2} {y + i * radius * 0.5f} {x + radius} {y + i * radius * 0.42f + way * radius * 0.5f}", new(176, 142, 96), 5);
            // The loop stands above the glass, so it is drawn after the scope that keeps the net
            // inside.
            p.Strand($"M{x} {y - radius}C{x - 20} {y - radius - 26} {x + 26} {y - radius - 34} {x + 6} {y - radius - 4}", new(176, 142, 96), 8);
        }
    }

    private static void Theatre(Painter p)
    {
        var stage = new SKRect(38, 34, 342, Ground);
        p.Shadow(stage, 9, 0.7f, 12);
        p.Shape(stage, new Material(new(196, 154, 106), Grain.Paper), 12);
        var view = new SKRect(66, 66, 314, Ground - 42);
        p.Blend(view, new(40, 44, 96), new(96, 76, 134), new(232, 150, 110));
        using (p.Inside(view))
        {
            p.Ball(262, 104, 20, new Material(new(255, 236, 180), Grain.None));
            foreach (var (x, y, width) in new[] { (60f, 226f, 70f), (122, 206, 60), (186, 232, 66), (248, 212, 74) })
            {
                // The walls run down to 300 although the view ends at 276, and the last house
                // reaches x 322 where the view ends at 314. The scope around them cuts both off,
                // so no lower edge shows.
                using var house = Paths.Polygon([new(x, y), new(x + width / 2, y - 30), new(x + width, y), new(x + width, 300), new(x, 300)]);
                p.Form(house, new Material(new(92, 58, 70), Grain.Paper), 2, 3);
                p.Fill(new SKRect(x + width / 2 - 8, y + 10, x + width / 2 + 8, y + 30), new(255, 206, 110));
            }
            p.Swallow(170, 132, 92, new(30, 30, 54));
        }
        p.Hollow(view, 9);
        // One curtain mirrored by the sign of side. The outer edge, 128 from the middle, lies 4
        // beyond the view, and the cloth runs from 58 to 278 against the view's 66 to 276, so it
        // hides the frame's edge. It has to be drawn outside the view's scope for that.
        foreach (var side in new[] { -1, 1 })
            p.Drape($"M{Middle + side * 128} 58L{Middle + side * 62} 58C{Middle + side * 84} 150 {Middle + side * 116} 200 {Middle + side * 120} {Ground - 40}L{Middle + side * 128} {Ground - 40}Z", Material.Velvet, 7,
                $"M{Middle + side * 84} 60C{Middle + side * 100} 150 {Middle + side * 118} 190 {Middle + side * 122} 260", $"M{Middle + side * 106} 60C{Middle + side * 114} 140 {Middle + side * 122} 190 {Middle + side * 125} 260");
    }

    private static void HerbDrawer(Painter p)
    {
        var drawer = new SKRect(26, 66, 354, Ground);
        p.Shadow(drawer, 10, 0.7f, 12);
        p.Shape(drawer, Material.Oak, 12);
        p.Raise(drawer, 5, 12);
        var things = new[] { "linden-leaf", "sprout", "dandelion-flower", "teapot-leaves", "vanilla-flower", "plant-seed", "oak-leaf", "sunflower" };
        var colours = new[] { Leaf, new(122, 150, 60), new(222, 160, 60), new(150, 92, 60), new(196, 92, 120), new(140, 104, 60), Leaf.Lit(-0.2f), Sun };
        // Runs on across the rows and picks both the plant and its colour. The row counts 3 + 2 +
        // 3 must match the eight entries of each array: with more cells the index would fail.
        var next = 0;
        foreach (var (row, count) in new[] { (0, 3), (1, 2), (2, 3) })
            for (var i = 0; i < count; i++, next++)
            {
                // The row of two is centred like the others and so falls half a step to the side:
                // x 141 and 239 between 92, 190 and 288. That gives the honeycomb.
                var (x, y) = (Middle + (i - (count - 1) / 2f) * 98, 118 + row * 76f);
                using var cell = Hexagon(x, y, 46);
                p.Shape(cell, Material.Linen, depth: 0);
                p.Hollow(cell, 9);
                p.Print($"game-icons:{things[next]}", x, y, 56, colours[next]);
            }
        p.Ball(Middle, Ground - 10, 11, Material.Brass);
    }

    private static void Quilt(Painter p)
    {
        // Brings the cloth paintings, made for hexagons with sides of QuiltPaintings.Side, down to
        // sides of 47.
        const float side = 47, scale = side / QuiltPaintings.Side;
        // Twelve cells, four columns by three rows: cell 6 is column 2 of row 1.
        var cells = Enumerable.Range(0, 12).Select(i => new HexCell(i % 4, i / 4)).ToList();
        var cloth = new HexShape(cells);
        foreach (var (i, middle) in cloth.Middles.Index())
        {
            // Cell positions are counted in side lengths with y going up, so x is multiplied by
            // side and y is subtracted from the ground. Half the cloth's width is taken off to
            // centre it on the canvas. The corners below flip y in the same way.
            var (x, y) = (Middle + (middle.X - cloth.Size.X / 2 + 1) * side, Ground - 8 - (middle.Y + HexCell.Height / 2) * side);
            // Hides the class's own Hexagon within this method. The corners come from the game's
            // shape instead, so that the patches meet as its cells do.
            SKPath Hexagon(float size) => Paths.Polygon([.. HexShape.Corners.Select(corner => new SKPoint(x + corner.X * size, y - corner.Y * size))]);
            using var patch = Hexagon(side);
            p.Shadow(patch, 4, 0.4f);
            // Stepping by 5 through 12 meets each cloth once before any repeats, as 5 and 12 share
            // no factor: 0, 5, 10, 3, 8, 1 and so on. Neighbours in a row thus differ. Cloths
            // needs at least twelve entries.
            using (p.Inside(patch))
                p.Copy(QuiltPaintings.Cloths[i * 5 % 12], x - side, y - side * HexCell.Height / 2, scale);
            using var seam = Hexagon(side - 7);
            using var stitches = SKPathEffect.CreateDash([7, 6], 0);
            using var thread = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2.6f, Color = new(255, 240, 210), PathEffect = stitches };
            p.Canvas.DrawPath(seam, thread);
        }
    }

    private static void TubePost(Painter p)
    {
        var plate = new SKRect(40, 34, 340, Ground);
        p.Shadow(plate, 10, 0.7f, 22);
        p.Form(plate, new Material(new(164, 32, 40), Grain.None, Gloss: 0.5f), 22);
        foreach (var (x, y) in new[] { (60f, 54f), (320, 54), (60, Ground - 20), (320, Ground - 20) })
            p.Screw(x, y, 8, Material.Brass);
        const string way = "M84 96L190 96C236 96 236 176 190 176L142 176C96 176 96 262 142 262L300 262";
        using var tube = Paths.Parse(way);
        // One path stroked again and again makes the tube. Each later stroke is narrower and
        // leaves a rim of the one below: 48 under 42 shows 3 of dark edge on both sides. The order
        // must stay from wide to narrow, except for the shine, which is shifted up and left before
        // the dark channel goes over it.
        p.SoftLine(tube, Tone.Shade.Fade(0.6f), 52, 6);
        p.Line(tube, new(96, 62, 24), 48);
        p.Line(tube, new(206, 158, 74), 42);
        using (p.At(-3, -8))
            p.Line(tube, new(255, 224, 150), 9);
        p.Line(tube, new(58, 40, 44), 14);
        // The capsule lies on the last straight run of the path, which goes from x 142 to 300 at y
        // 262. Moving the path means moving this too.
        using (p.At(256, 262))
        {
            p.Form(new SKRect(-30, -12, 30, 12), new Material(new(238, 226, 200), Grain.Metal, Gloss: 0.8f), 12);
            p.Fill(new SKRect(-8, -12, 8, 12), Anchor);
        }
    }

    private static void ChemistsJars(Painter p)
    {
        const float size = 0.92f;
        // Each jar is drawn from its foot, so shrinking it to 0.92 leaves it standing on the floor
        // given here. The floors 304 and 152 are the tops of the two shelves below and must change
        // together with them.
        foreach (var (jar, x, floor) in new[] { (2, 112f, Ground - 14), (3, 268, Ground - 14), (0, Middle, Ground - 166) })
            using (p.At(x, floor, scale: size))
                ShelfPaintings.Jar(p, jar);
        // The boards come after the jars and cover whatever reaches below their feet.
        foreach (var (halfWidth, top) in new[] { (160, Ground - 14), (92, Ground - 166) })
            p.Form(new SKRect(Middle - halfWidth, top, Middle + halfWidth, top + 13), Material.Walnut, 3);
    }

    /// <summary>A card by its middle.</summary>
    private static void Card(Painter p, float x, float y, float turn, float width, float height, Material m, Action<Painter> draw)
    {
        // Held until the method ends, so everything below, draw included, counts from the middle
        // of the turned card.
        using var place = p.At(x, y, turn);
        var card = new SKRect(-width / 2, -height / 2, width / 2, height / 2);
        p.Shadow(card, 7, 0.6f, 12);
        p.Shape(card, m, 12);
        p.Raise(card, 2.5f, 12);
        // Keeps the picture 8 away from the edge. On a card of 190 by 236 draw can use -87 to 87
        // across and -110 to 110 down.
        using (p.Inside(SKRect.Inflate(card, -8, -8)))
            draw(p);
    }

    /// <summary>
    /// The half step puts the first corner at 30 degrees and the next at 90, so the cell stands on
    /// a point. With radius 46 it is 92 high and about 80 wide. The caller owns the path and
    /// disposes of it.
    /// </summary>
    private static SKPath Hexagon(float x, float y, float radius) => Paths.Polygon(
        [.. Enumerable.Range(0, 6).Select(i => MathF.SinCos((i + 0.5f) * MathF.Tau / 6)).Select(corner => new SKPoint(x + radius * corner.Cos, y + radius * corner.Sin))]);
}
