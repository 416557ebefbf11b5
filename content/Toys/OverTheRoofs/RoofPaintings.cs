/*
 * Draws the scenery, the bird and the curtain of a small theatre in code. Sky paints straight on
 * the painter it is given, while the properties hold one Painting each, which Cutout.Of gets from
 * a name, a size and a delegate that draws. The delegates share helpers: Card makes a cardboard
 * piece, Folds a hanging cloth, Cloud an outline, and House one house of the row. Within a
 * picture, things are painted from back to front, so the order of calls decides what covers what.
 * Many shapes run past the border of their picture, which keeps their outlines out of sight there.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Toys.OverTheRoofs;

/// <summary>A theatre of painted cardboard.</summary>
internal static class RoofPaintings
{
    /// <summary>The stage, and each piece of the rolls that run across it.</summary>
    public const int Width = 1380, Height = 880;

    /// <summary>
    /// Hills, Houses and Sea are as wide as the stage and have these heights. A new height moves
    /// the ground line of the houses, but the crests of hills and waves stay where their own
    /// numbers put them.
    /// </summary>
    public const int HillHeight = 420, HouseHeight = 400, SeaHeight = 130;

    /// <summary>
    /// Some drawings hold fixed numbers that suit just these sizes: the pots of the chimney stand
    /// at 36 and 68, 16 to either side of the middle of 104.
    /// </summary>
    public const int ChimneyWidth = 104, ChimneyHeight = 560, CloudWidth = 170, CloudHeight = 100, StickHeight = 520, ButtonSize = 64;

    /// <summary>
    /// Swallow and Wing share this square and are both drawn from its middle, 75, so the two
    /// pictures fit when one is laid on the other.
    /// </summary>
    public const int BirdSize = 150;

    /// <summary>
    /// Static initialisers run from top to bottom, so the colours stand above the paintings whose
    /// delegates read them. Card draws this one faded; chimney, cloud and stick draw it again at
    /// full strength over their inner pattern.
    /// </summary>
    private static readonly SKColor edge = new(255, 244, 214);

    private static readonly SKColor[] walls = [new(186, 108, 84), new(204, 170, 118), new(116, 138, 142), new(168, 96, 100), new(142, 150, 110), new(214, 188, 150)];

    private static readonly SKColor[] roofs = [new(120, 52, 50), new(88, 70, 92), new(64, 86, 104), new(140, 78, 48)];

    /// <summary>The back wall of the theatre, painted as a sky.</summary>
    public static void Sky(Painter p, SKRect r)
    {
        p.Blend(r, new(88, 142, 196), new(150, 190, 214), new(250, 222, 178));
        using var whole = Paths.Box(r);
        // The grain goes over the blend but under the clouds, which are flat, pale fills without a
        // shadow: they belong to the wall and are no cards.
        p.Texture(whole, new Material(SKColors.White, Grain.Paper, 1.2f, 0.7f));
        foreach (var (x, y, size) in new[] { (210f, 300f, 1.2f), (620, 210, 0.9f), (1080, 340, 1.1f), (860, 470, 0.7f) })
            using (var cloud = Cloud(x, y, size))
                p.Fill(cloud, new SKColor(255, 248, 232).Fade(0.4f));
    }

    /// <summary>Its ends fit together.</summary>
    public static Painting Hills { get; } = Cutout.Of("hills", Width, HillHeight, p =>
    {
        // The far range comes first and the near one covers its foot. With both waves at their
        // peak the far crest could rise to 110 - 54 * 1.4, about 34, so it stays inside the
        // picture.
        foreach (var (level, swing, turns, color) in new[] { (110f, 54f, 2, new SKColor(134, 150, 176)), (220, 44, 3, new SKColor(104, 134, 134)) })
        {
            using var hill = Paths.Make(b =>
            {
                b.MoveTo(-40, HillHeight + 40);
                // The outline starts 40 before the picture and ends 40 after it, so the light edge
                // that Card draws along its upright sides is not seen at the seam.
                for (var x = -40; x <= Width + 40; x += 10)
                {
                    // One Width is one full turn. Both sines below take whole multiples of it, 2
                    // and 5 for the far range, 3 and 6 for the near one, so the height at 0 equals
                    // the height at Width. A broken multiple would leave a step at the seam.
                    var turn = x * MathF.Tau / Width;
                    b.LineTo(x, level - swing * MathF.Sin(turns * turn) - swing * 0.4f * MathF.Sin((turns + 3) * turn + 1));
                }
                b.LineTo(Width + 40, HillHeight + 40);
                b.Close();
            });
            Card(p, hill, color, 8);
        }
    }, brightness: 1);

    /// <summary>A row of houses; its ends fit together.</summary>
    public static Painting Houses { get; } = Cutout.Of("houses", Width, HouseHeight, p =>
    {
        // One dice serves the whole row: width, height, then the windows of each house. A draw
        // that is added or moved changes the houses after it as well.
        var dice = p.Dice(new(0, 0, Width, HouseHeight));
        var x = 0f;
        for (var i = 0; x < Width - 60; i++)
        {
            var width = MathF.Min(dice.Between(96, 150), Width - x);
            // A rest under 60 goes to the last house. At x = 1200 a width of 130 would leave 50,
            // so the house takes all 180. The row thus ends at Width, and the loop's limit of
            // Width - 60 also absorbs rounding in the sum.
            if (Width - x - width < 60)
                width = Width - x;
            House(p, dice, x, width, dice.Between(120, 250), i);
            x += width;
        }
    }, brightness: 1);

    public static Painting Sea { get; } = Cutout.Of("sea", Width, SeaHeight, p =>
    {
        foreach (var (row, color) in new[] { (0, new SKColor(70, 128, 152)), (1, new SKColor(44, 96, 128)) })
        {
            const int count = 20;
            // 20 whole waves of 69 fill the width, so the ends fit. Another count does too, as
            // long as it is a whole number.
            var step = (float)Width / count;
            using var waves = Paths.Make(b =>
            {
                // The front row starts half a wave further left, so its crests stand between those
                // of the row behind.
                var left = -step * (1 + row * 0.5f);
                b.MoveTo(left, SeaHeight + 40);
                b.LineTo(left, 34 + row * 40);
                // Three waves more than the width needs cover the early start: the rows run from
                // -69 to 1518 and from -103.5 to 1483.5. The loop moves left along, and the line
                // after it goes down from where the last wave ended. The curve only gets three
                // quarters of the way to its control points, so the back crests lie at 11.5, not
                // 4.
                for (var i = 0; i < count + 3; i++, left += step)
                    b.CubicTo(left + step * 0.2f, 4 + row * 40, left + step * 0.8f, 4 + row * 40, left + step, 34 + row * 40);
                b.LineTo(left, SeaHeight + 40);
                b.Close();
            });
            Card(p, waves, color, 5);
        }
    }, brightness: 1);

    public static Painting Chimney { get; } = Cutout.Of("chimney", ChimneyWidth, ChimneyHeight, p =>
    {
        const float left = 16, right = ChimneyWidth - 16;
        var brick = new SKColor(190, 92, 70);
        // The pots reach down to 42 and the shaft begins at 52. The cap, from 38 to 60, is painted
        // last and hides both ends.
        foreach (var x in new[] { 36f, 68 })
            using (var pot = Paths.Parse("M-10 0H10L13 34H-13Z", x, 8))
                Card(p, pot, new(214, 128, 84), 3);
        using var shaft = Paths.Box(new(left, 52, right, ChimneyHeight + 20));
        Card(p, shaft, brick, 5);
        // The joints are drawn up to and past the sides, so they are held inside the shaft. Odd
        // rows start 14 further right, half a brick, which gives the bond.
        using (p.Inside(shaft))
            for (var row = 0; row * 22 + 62 < ChimneyHeight; row++)
            {
                var y = 62 + row * 22;
                p.Line(left, y, right, y, brick.Lit(-0.35f).Fade(0.7f), 2);
                for (var x = left + row % 2 * 14; x < right; x += 28)
                    p.Line(x, y, x, y + 22, brick.Lit(-0.35f).Fade(0.7f), 2);
            }
        // The joints have run over the light edge, so it is drawn again on top.
        p.Line(shaft, edge, 3);
        using var cap = Paths.Box(new(6, 38, ChimneyWidth - 6, 60), 4);
        Card(p, cap, new(226, 178, 120), 3);
        p.Line(cap, edge, 3);
    }, brightness: 1);

    /// <summary>The cloud that hangs from <see cref="Stick"/>.</summary>
    public static Painting CloudCard { get; } = Cutout.Of("cloud", CloudWidth, CloudHeight, p =>
    {
        // At this scale the puffs reach from about 17 to 153 across and from 16 to 99 down, just
        // inside the 170 by 100 card. A larger scale would cut off the lower ones.
        using var cloud = Cloud(CloudWidth / 2f, 62, 0.74f);
        Card(p, cloud, new(196, 204, 226), 4);
        // Shade for the underside: a soft band from 66 down, kept within the outline so that it
        // doesn't darken the air around it.
        using (p.Inside(cloud))
            p.SoftFill(Paths.Rect(0, 66, CloudWidth, 40).ToPath(), new SKColor(118, 126, 170).Fade(0.7f), 8);
        p.Line(cloud, edge, 3.4f);
    }, brightness: 1);

    public static Painting Stick { get; } = Cutout.Of("stick", 40, StickHeight, p =>
    {
        using var pole = Paths.Box(new(8, -10, 32, StickHeight + 10));
        Card(p, pole, new(196, 204, 226), 4);
        // Each stripe climbs 28 over the width of 40, and the next follows 56 lower. The first
        // starts above the picture so that the top of the pole isn't left bare.
        using (p.Inside(pole))
            for (var y = -20; y < StickHeight; y += 56)
                p.Line(0, y + 28, 40, y, new(150, 82, 92), 14);
        p.Line(pole, edge, 3);
    }, brightness: 1);

    /// <summary>A brass button off some old coat.</summary>
    public static Painting Button { get; } = Cutout.Of("button", ButtonSize, ButtonSize, p =>
    {
        const float middle = ButtonSize / 2f;
        // The radius of 25 leaves 7 free on each side of the 64 square, room for the shadow.
        using var disc = Paths.Circle(middle, middle, 25);
        p.Shadow(disc, 4, 0.5f);
        p.Ball(middle, middle, 25, Material.Brass.Lit(0.25f));
        p.Raise(disc, 4);
        using var dish = Paths.Circle(middle, middle, 17);
        p.Sink(dish, 2.5f);
        foreach (var (x, y) in new[] { (-5f, -5f), (5, -5), (-5, 5), (5, 5) })
            using (var hole = Paths.Circle(middle + x, middle + y, 2.8f))
                p.Fill(hole, new SKColor(70, 40, 16));
    }, brightness: 1);

    public static Painting Moon { get; } = Cutout.Of("moon", 190, 190, p =>
    {
        using var disc = Paths.Circle(95, 95, 62);
        Card(p, disc, new(250, 236, 190), 5);
        foreach (var (x, y, size) in new[] { (74f, 78f, 11f), (112, 104, 15), (84, 122, 8), (116, 70, 6) })
            using (var crater = Paths.Circle(x, y, size))
                p.Fill(crater, new SKColor(214, 194, 146).Fade(0.7f));
        p.Shining(disc);
        // The disc of 62 is much smaller than its picture because of this glow: with a radius of
        // 94 about the middle, 95, it just stays inside the border.
        p.Later(q => q.Glow(95, 95, 94, new(255, 236, 180), 0.5f));
    }, brightness: 1);

    /// <summary>Cut out of gold paper.</summary>
    public static Painting Stars { get; } = Cutout.Of("stars", 1200, 330, p =>
    {
        var dice = p.Dice(new(0, 0, 1200, 330));
        // The stars stand 45 apart, from 30 to 1155, and only height, size, strength and turn are
        // drawn by lot. So they spread evenly and don't crowd. The draws happen in the order of
        // the arguments.
        for (var i = 0; i < 26; i++)
            p.Print("game-icons:round-star", 30 + i * 45, dice.Between(20, 310), dice.Between(9, 20), new SKColor(255, 228, 156).Fade(dice.Between(0.55f, 0.95f)), dice.Between(0, 70));
    }, brightness: 1);

    /// <summary>A swallow of painted tin, without its wing. It flies to the right.</summary>
    public static Painting Swallow { get; } = Cutout.Of("swallow", BirdSize, BirdSize, p =>
    {
        // From here on coordinates count from the middle of the picture, so the beak at 56 lies at
        // 131.
        using var place = p.At(BirdSize / 2f, BirdSize / 2f);
        var back = new Material(new(38, 66, 132), Grain.Metal, 0.6f, 0.4f, 0.5f);
        // The tail goes first, as the body has to cover its root.
        using (var tail = Paths.Parse("M-22 -4L-66 -18L-44 -2L-68 10L-20 8Z"))
            p.Form(tail, back.Lit(-0.2f), 2, 4);
        using var body = Paths.Parse("M-34 0C-20 -22 22 -26 40 -10C46 -8 52 -4 56 0C50 2 46 3 42 5C30 24 -14 22 -34 0Z");
        p.Form(body, back, 2.5f, 5);
        // Belly and throat are cut roughly and reach beyond the bird; the body's outline trims
        // them. The raising follows after them, so that it shades these colours too.
        using (p.Inside(body))
        {
            using (var belly = Paths.Parse("M-36 4C-10 8 20 10 44 2L44 30L-36 30Z"))
                p.Fill(belly, new SKColor(250, 236, 208));
            using (var throat = Paths.Parse("M26 4C30 -4 44 -6 50 2L42 10C34 12 28 10 26 4Z"))
                p.Fill(throat, new SKColor(190, 66, 44));
        }
        p.Raise(body, 3);
        using (var eye = Paths.Circle(37, -7, 4))
            p.Fill(eye, Tone.Shade);
        using (var spark = Paths.Circle(38.2f, -8.2f, 1.4f))
            p.Fill(spark, SKColors.White);
        p.Rivet(2, -6, 4, Material.Brass);
    }, brightness: 1);

    /// <summary>It turns about the middle of its picture.</summary>
    public static Painting Wing { get; } = Cutout.Of("wing", BirdSize, BirdSize, p =>
    {
        // There is no shifted origin here, so the middle is added to each coordinate. The root
        // lies at the middle, but the tip is about 85 away from it, more than half the square, so
        // a turning wing sweeps beyond the square.
        using var wing = Paths.Parse("M12 2C2 -10 -18 -20 -58 -62C-46 -28 -34 -6 -10 10C0 14 10 10 12 2Z", BirdSize / 2f, BirdSize / 2f);
        p.Form(wing, new Material(new(54, 88, 164), Grain.Metal, 0.6f, 0.4f, 0.5f), 2.5f, 4);
        foreach (var (x, y) in new[] { (-44f, -42f), (-32, -26), (-20, -12) })
            p.Line(BirdSize / 2f + x, BirdSize / 2f + y, BirdSize / 2f + x + 20, BirdSize / 2f + y + 14, new SKColor(24, 40, 92).Fade(0.7f), 2);
        p.Rivet(BirdSize / 2f + 2, BirdSize / 2f - 2, 4, Material.Brass);
    }, brightness: 1);

    /// <summary>What frames the stage: a fringe above, drapes beside it, a board with footlights below.</summary>
    public static Painting Proscenium { get; } = Cutout.Of("proscenium", Width, Height, p =>
    {
        var cloth = new Material(new(146, 30, 44), Grain.Cloth, 0.8f, 0.7f);
        // One outline serves for both drapes: the second is mirrored by a scale of -1 and set at
        // the right border.
        foreach (var way in new[] { 1, -1 })
            using (var drape = Paths.Parse("M-20 -20H92C86 200 74 420 46 560C40 590 44 600 52 620L64 900H-20Z", way > 0 ? 0 : Width, 0, way, 1))
                Folds(p, drape, cloth, 24);
        using (var fringe = Paths.Make(b =>
        {
            const int count = 12;
            b.MoveTo(-20, -20);
            b.LineTo(-20, 44);
            for (var i = 0; i < count; i++)
                b.ArcTo(Paths.Rect(i * Width / (float)count, 8, Width / (float)count, 62), 180, -180, false);
            b.LineTo(Width + 20, 44);
            b.LineTo(Width + 20, -20);
            b.Close();
        }))
        {
            Folds(p, fringe, cloth.Lit(0.08f), 19);
            p.Line(fringe, Material.Brass.Color.Lit(0.2f), 5);
        }
        // The board comes after the drapes, which reach down to 900, and hides their feet.
        var board = new SKRect(-10, Height - 56, Width + 10, Height + 10);
        p.Shadow(board, 10, 0.7f);
        p.Shape(board, Material.Walnut.Lit(0.05f));
        p.Raise(board, 4);
        for (var i = 0; i < 9; i++)
        {
            // Nine lights from 90 to 1290 leave 90 on either side.
            var x = 90 + i * 150;
            using var shell = Paths.Parse("M-26 0C-26 -34 26 -34 26 0Z", x, Height - 18);
            p.Form(shell, Material.Brass, 2.5f, 4);
        }
    }, brightness: 0.95f);

    public static Painting Curtain { get; } = Cutout.Of("curtain", Width, Height, p =>
    {
        // Three sides lie outside the picture, but the hem ends 20 above the lower border, so that
        // it can be seen with its shadow.
        using var whole = Paths.Box(new(-20, -20, Width + 20, Height - 20));
        Folds(p, whole, new Material(new(156, 34, 48), Grain.Cloth, 0.8f, 0.7f), 46);
        // The trimmings are painted after the folds and so lie flat across them.
        p.Fill(Paths.Rect(-20, Height - 70, Width + 40, 12), Material.Brass.Color);
        p.Fill(Paths.Rect(-20, Height - 48, Width + 40, 5), Material.Brass.Color);
        p.Engrave("game-icons:lighthouse", Width / 2f, Height / 2f - 20, 260, Material.Brass.Color.Lit(0.2f), depth: 3);
    }, brightness: 0.95f);

    /// <summary>A press of a finger: what to do.</summary>
    public static Painting Finger { get; } = Cutout.Of("finger", 150, 150, p =>
        p.Put(new Prop(Finds.PointingGlove) { Turn = -14 }, 78, 136, 108, Footing.Free), brightness: 1);

    /// <summary>An attic with a window and an oil lamp; it is only seen out of focus.</summary>
    public static Painting Attic { get; } = Cutout.Of("attic", 1920, 1080, p =>
    {
        p.Blend(new SKRect(0, 0, 1920, 1080), new(66, 48, 50), new(112, 78, 60), new(60, 42, 44));
        for (var i = 0; i < 13; i++)
            p.Fill(Paths.Rect(i * 150, 0, 10, 1080), new SKColor(40, 26, 30).Fade(0.7f));
        p.Fill(Paths.Rect(20, 170, 190, 330), new SKColor(120, 160, 220), 14);
        p.Fill(Paths.Rect(108, 170, 12, 330), new SKColor(60, 40, 38));
        p.Fill(Paths.Rect(20, 326, 190, 12), new SKColor(60, 40, 38));
        p.Later(q => q.Glow(1830, 640, 520, new(255, 170, 80), 1));
    }, brightness: 1);

    private static void House(Painter p, Dice dice, float x, float width, float height, int number)
    {
        // Heights count up from the ground. The tallest house, 250, has its eaves at 150 and the
        // tip of its gable at 72, so the roofs have room.
        var top = HouseHeight - height;
        // Neighbours in the row differ in both colours. House 1 gets wall 1 and roof 3, house 2
        // gets wall 2 and roof 2; a pair comes back after 12 houses.
        var (wall, roof) = (walls[number % walls.Length], roofs[number * 3 % roofs.Length]);
        using (var body = Paths.Box(new(x, top, x + width, HouseHeight + 30)))
            Card(p, body, wall, 5);
        // A storey needs more than 24 of wall above its start: a house of 120 gets two rows of
        // windows, one of 200 gets three.
        for (var row = 0; row * 62 + 24 < height; row++)
            for (var column = 0; column < 2; column++)
            {
                var window = Paths.Rect(x + width * (0.2f + 0.36f * column), top + 22 + row * 62, width * 0.22f, 34);
                // Two windows in three are lit, and only these are also marked as shining.
                var isLit = dice.Below(3) > 0;
                p.Fill(window, isLit ? new SKColor(255, 214, 120) : new SKColor(58, 66, 92), 2);
                p.Line(window.MidX, window.Top, window.MidX, window.Bottom, wall.Lit(-0.5f), 2);
                if (isLit)
                    p.Shining(Paths.Box(window));
            }
        // Houses 1, 4, 7 and so on get a flat-topped roof, the others a pointed one. The roof
        // comes after the wall, overlaps it by 4 and juts out by 4 at the sides.
        using var gable = number % 3 == 1
            ? Paths.Polygon(new(x - 4, top + 4), new(x + width * 0.16f, top - 56), new(x + width * 0.84f, top - 56), new(x + width + 4, top + 4))
            : Paths.Polygon(new(x - 4, top + 4), new(x + width / 2, top - 78), new(x + width + 4, top + 4));
        Card(p, gable, roof, 4);
    }

    /// <summary>A piece of painted cardboard: it throws a shadow on what is behind it, and its cut edge is light.</summary>
    private static void Card(Painter p, SKPath path, SKColor color, float off)
    {
        // The shadow must come first, or it would lie on the card itself. A larger off makes the
        // piece seem to stand further from what is behind it.
        p.Shadow(path, off, 0.45f);
        p.Shape(path, new Material(color, Grain.Paper, 0.8f, 0.5f), depth: 0.4f);
        p.Line(path, edge.Fade(0.45f), 2.2f);
    }

    private static void Folds(Painter p, SKPath path, Material cloth, int count)
    {
        p.Shadow(path, 14, 0.7f);
        p.Shape(path, cloth, depth: 0.4f);
        // This holds until the method ends. The folds are plain upright boxes as high as the
        // bounds, and without it they would show beside a curved drape.
        using var clip = p.Inside(path);
        var r = path.Bounds;
        for (var i = 0; i <= count; i++)
        {
            // Each fold takes a share of the width, dark for the first 45 hundredths of it. The
            // curtain is 1420 wide with 46 folds: about 31 each, 14 of them dark.
            var x = r.Left + r.Width * i / count;
            using var fold = Paths.Box(Paths.Rect(x, r.Top, r.Width / count * 0.45f, r.Height));
            p.SoftFill(fold, cloth.Color.Lit(-0.7f).Fade(0.5f), r.Width / count * 0.2f);
        }
    }

    private static SKPath Cloud(float x, float y, float size)
    {
        using var puffs = Paths.Make(b =>
        {
            // Offsets and radii grow together, so the shape stays the same: it reaches 92 * size
            // to either side, 62 * size up and 50 * size down.
            foreach (var (at, up, radius) in new[] { (-62f, 8f, 30f), (-26, -12, 40), (20, -18, 44), (60, 6, 32), (0, 16, 34), (-40, 20, 24), (40, 20, 24) })
                b.AddCircle(x + at * size, y + up * size, radius * size);
        });
        // The circles overlap; merged into one outline, they show no inner arcs when a line is
        // drawn round them. The result is a new path, which the caller has to dispose of.
        return puffs.Simplify();
    }

    private static SKPath ToPath(this SKRect r) => Paths.Box(r);
}
