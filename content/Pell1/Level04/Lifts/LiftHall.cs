/*
 * Paints the round lift hall as one background and four separate pictures: the gates, the lever,
 * and the liftboy asleep and awake. Furnish sets the lamps and then calls the painting methods
 * from the back forwards: wall and floor, lilies, door, clock, glass shaft, cabin, and the things
 * that stand in front. What is painted later covers what came before, so the order of the calls is
 * part of the picture. The rectangles Shaft and Gate are shared, and keep cabin, gates and lever
 * in line. FoldingGates also serves the close-up of the cabin.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>Round, tall and bottle green. All its light comes through the coloured glass of the lift and lies on the floor in
/// pieces.</summary>
internal sealed class LiftHall : Room
{
    private const float Floor = 720;

    /// <summary>
    /// Both rectangles have their middle at 1440, with 34 pixels of shaft on either side of the
    /// gate. The glows in GlassShaft and the row of lamps in Cabin count on that middle, so move
    /// them together.
    /// </summary>
    private static readonly SKRect Shaft = new(1268, -40, 1612, 800), Gate = new(1302, 318, 1578, 790);
    private static readonly SKColor Emerald = new(74, 222, 150), Honey = new(255, 194, 88);

    /// <summary>
    /// It must stand above the pictures, which call it, and below the rectangles and colours that
    /// painting reads, since static members are filled in the order of the text.
    /// </summary>
    private static readonly LiftHall View = new();
    public static Painting Ground { get; } = View.Background("lift-hall");
    public static Painting Gates { get; } = View.Part("lift-hall-gates");
    public static Painting Lever { get; } = View.Part("lift-hall-lever");
    public static Painting BoyAsleep { get; } = View.Part("lift-hall-boy-asleep");
    public static Painting BoyAwake { get; } = View.Part("lift-hall-boy-awake");

    /// <summary>
    /// A property and not a field, because a field's initial value could not read Stage, which
    /// belongs to the instance. Each use makes a new wall.
    /// </summary>
    private RoundWall Tower => new(Stage, 880, 700);

    /// <summary>
    /// The walls and ceiling reach well beyond the picture of 1920 by 1080, so their ends are not
    /// seen.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: -300, Ceiling: -400, Right: 2220, Floor: Floor) { Eye = new SKPoint(900, 470) };

    protected override Finish Finish { get; } =
        new(new SKColor(4, 62, 62), Contrast: 0.26f, Bloom: 0.6f, Corners: 0.35f, Grain: 2.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(212, 232, 220), new(206, 220, 208));
        s.Lamp(1330, 300, 640, new(214, 244, 160), 1.1f, reach: 640, size: 120);
        s.Lamp(330, 480, 420, new(255, 146, 112), 0.55f, reach: 230, size: 60);

        s.Lamp(720, 380, 660, new(255, 226, 190), 0.62f, reach: 330, size: 60);
        s.Lamp(1120, 480, 300, new(255, 226, 180), 0.9f, reach: 260, size: 60);         // the clock

        s.OnBack(Marble);
        s.OnBack(Lilies);
        s.OnBack(WayBack);
        // The picture rectangle settles the sides and top of the clock at its depth of 70. Its
        // bottom is then replaced by Floor, which stands the clock on the ground.
        s.LongCaseClock(Stage.FromPicture(new SKRect(1066, 236, 1186, 0), 70) with { Bottom = Floor }, 70, 50,
            HotelMaterials.Mahogany, 3.4f);
        s.OnBack(GlassShaft);
        s.OnBack(Cabin);
        // Painted apart, under the name that Part asks for, because the scene takes the gates away
        // once they are open. The cabin behind them is already complete in the background.
        s.Apart("lift-hall-gates", () => s.OnBack(p => FoldingGates(p, Gate)));
        s.Apart("lift-hall-lever", () => s.OnBack(p => p.Put(HotelItems.LiftLever, Gate.MidX, 590, 92, Footing.Hanging)));
        Boy(s);
        s.Furnish(PalmSofa.Whole, 860, 300, centimetre: 2.12f);
        Pieces(s);
        s.Lamp(760, 420, 1120, new(255, 226, 170), 0.9f, reach: 260, size: 60);
        s.StandIn(new SKRect(14, 776, 494, 1066), Luggage.Waiting, 14);
        s.Motes(new SKRect(500, 100, 1500, 900), 60, Honey);
    }

    private void Marble(Painter p)
    {
        var tower = Tower;
        // Laid first, so that a seam between two slabs shows dark marble and not an empty picture.
        p.Fill(SKRect.Create(1920, 1080), HotelMaterials.DarkMarble.Color);
        // Twelve columns of 15 degrees, each with three slabs one above the other. The shade of a
        // slab is shifted by up to 0.06 either way, with dice taken from its bounds, so that
        // neighbours differ a little.
        for (var turn = -90; turn < 90; turn += 15)
            foreach (var (top, bottom, m) in new[] { (-400f, 120f, HotelMaterials.GreenMarble.Lit(-0.1f)),
                (120, 560, HotelMaterials.GreenMarble), (560, Floor, HotelMaterials.DarkMarble.Lit(0.08f)) })
                using (var slab = tower.Field(turn, turn + 15, top, bottom))
                {
                    p.Shape(slab, m.Lit(p.Dice(slab.Bounds).Between(-0.06f, 0.06f)), upright: true, depth: 0.4f);
                    p.Raise(slab, 2, 0.5f);
                }
        // The gold bands hide the joints of the slabs: 108 to 128 covers the one at 120, 552 to
        // 566 the one at 560, and the last ends on the floor. Move them along with the heights
        // above.
        foreach (var (y, height) in new[] { (108f, 20f), (552, 14), (Floor - 24, 24) })
            using (var band = tower.Field(-88, 88, y, y + height))
            {
                p.Shadow(band, 6, 0.6f);
                p.Blend(band, new SKPoint(0, band.Bounds.Top), new SKPoint(0, band.Bounds.Bottom),
                    HotelMaterials.Gold.Color.Lit(0.3f), HotelMaterials.Gold.Color, HotelMaterials.Gold.Color.Lit(-0.4f));
            }
        // Shares of the way from the middle of the floor to its edge. Six borders make five rings,
        // so the loop stops one short of the length.
        float[] rings = [0, 0.2f, 0.42f, 0.66f, 0.86f, 1];
        // A chequered floor: the shade follows whether ring plus segment is even. Steps of 20
        // degrees give 18 segments, an even number, so the last and the first differ where the
        // circle closes. An odd number would put two equal slabs side by side there.
        for (var ring = 0; ring < 5; ring++)
            for (var turn = -180; turn < 180; turn += 20)
                using (var slab = tower.Ring(turn, turn + 20, rings[ring], rings[ring + 1]))
                {
                    p.Shape(slab,
                        ((ring + (turn + 180) / 20) % 2 == 0 ? HotelMaterials.DarkMarble.Lit(0.17f)
                            : HotelMaterials.PaleMarble.Lit(-0.2f)),
                        depth: 0.1f);
                    p.Line(slab, HotelMaterials.Gold.Color.Fade(0.5f), 2.4f);
                }
    }

    /// <summary>They climb the wall between the slabs.</summary>
    private void Lilies(Painter p)
    {
        for (var turn = -60; turn <= 60; turn += 15)
        {
            // The wall is round, so one height lies at a different place in the picture for each
            // turn. Top and foot are therefore asked for separately, while x is taken once, at
            // 300, to keep the stem upright.
            var (x, top, foot) = (Tower.At(turn, 300).X, Tower.At(turn, 190).Y, Tower.At(turn, 540).Y);
            // Leaves out stems near the edge of the picture, at the shaft, which begins at 1268,
            // and around the swing door, which spans 206 to 392.
            if (x is < 60 or > 1250 || x is > 190 and < 560)
                continue;
            p.Line(x, foot, x, top, HotelMaterials.Gold.Color.Lit(-0.5f), 8);
            p.Line(x, foot, x, top, HotelMaterials.Gold.Color.Lit(0.1f), 4);
            foreach (var side in new[] { -1, 1 })
            {
                // The angles -50 and -130 lie 40 to either side of -90, so the two leaves mirror
                // each other.
                p.Leaf(x, foot - 60, 80, side > 0 ? -50 : -130, HotelMaterials.Gold.Color.Lit(-0.1f));
                p.Form(Bloom(x, top, side), HotelMaterials.Gold, 2, 3);
            }
            p.Form($"M{x - 7} {top + 4}C{x - 12} {top - 34} {x - 3} {top - 54} {x} {top - 60}"
                + $"C{x + 3} {top - 54} {x + 12} {top - 34} {x + 7} {top + 4}Z",
                HotelMaterials.Gold.Lit(0.12f), 2, 2);
        }

        static string Bloom(float x, float y, int side) =>
            $"M{x} {y + 10}C{x + side * 8} {y - 20} {x + side * 14} {y - 34} {x + side * 36} {y - 42}"
                + $"C{x + side * 30} {y - 20} {x + side * 20} {y + 2} {x} {y + 10}Z";
    }

    /// <summary>The swing door, and the red of the reception behind its glass.</summary>
    private static void WayBack(Painter p)
    {
        // The left side is 484 high and the right one 438, which makes the door seem to turn away
        // into the curve of the wall.
        using var frame = Paths.Parse("M206 318C240 286 356 300 392 330L392 768L206 802Z");
        // The line is drawn before the wood, which covers its inner half and leaves 10 of its 20
        // pixels as a gold rim.
        p.Line(frame, HotelMaterials.Gold.Color.Lit(-0.2f), 20);
        p.Shape(frame, HotelMaterials.Mahogany, upright: true);
        foreach (var leaf in new[] { "M222 350C240 330 276 326 290 330L290 706L222 724Z",
            "M308 332C330 330 366 336 378 346L378 686L308 700Z" })
            using (var glass = Paths.Parse(leaf))
            {
                p.Blend(glass, new SKPoint(0, 320), new SKPoint(0, 720), new(255, 170, 96), new(222, 70, 66), new(126, 30, 48));
                p.Shining(glass, 0.85f);
                p.Hollow(glass, 12, 0.6f);
            }
        // The gap lies halfway between the leaves, which end at 290 and begin at 308. The two
        // handles stand 8 pixels to each side of it.
        p.Line(299, 326, 299, 784, Tone.Shade.Fade(0.8f), 4);
        foreach (var x in new[] { 291f, 307 })
            p.Line(x, 540, x, 620, HotelMaterials.Gold.Color, 6);
        p.Later(q => q.Glow(300, 540, 250, new(255, 110, 70), 0.3f));
    }

    /// <summary>A tower of glass, green and gold.</summary>
    private static void GlassShaft(Painter p)
    {
        p.Shadow(Shaft, 20, 0.8f);
        p.Blend(Shaft, new(40, 150, 108), new(210, 186, 80), new(60, 176, 120));
        using (var whole = Paths.Box(Shaft))
            p.Shining(whole, 0.9f);
        SKColor[] glass = [new(44, 176, 118), new(255, 206, 96), new(120, 208, 110), new(30, 128, 108), new(255, 232, 150)];
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 4; i++)
            {
                // Panes are 79 apart and 76 wide, which leaves 3 pixels between them. The rows are
                // 88 apart, just the height of a pane, so the tips meet. The lowest tips reach
                // 328, behind the cabin's frame, which is painted later.
                var (x, y) = (Shaft.Left + 14 + (i + 0.5f) * (Shaft.Width - 28) / 4, -20 + row * 88f);
                using var pane =
                    Paths.Parse("M0 -44C26 -30 38 -8 38 14C38 30 22 42 0 44C-22 42 -38 30 -38 14C-38 -8 -26 -30 0 -44Z",
                    x, y + 40);
                // One step sideways moves on by 2 and one row down by 3, so with five colours no
                // pane matches the one beside, above or below it. Row 0 takes 0, 2, 4, 1 and row 1
                // takes 3, 0, 2, 4.
                var color = glass[(i * 2 + row * 3) % glass.Length];
                p.Blend(pane, new SKPoint(0, y), new SKPoint(0, y + 84), color.Lit(0.4f), color, color.Lit(-0.2f));
                p.Shining(pane);
                // A wide dark line under a narrow bright one leaves 2 dark pixels on each side,
                // which reads as a rounded gold strip. The lilies' stems are made in the same way.
                p.Line(pane, HotelMaterials.Gold.Color.Lit(-0.5f), 7);
                p.Line(pane, HotelMaterials.Gold.Color.Lit(-0.1f), 3);
            }
        foreach (var x in new[] { Shaft.Left - 4, Shaft.Right - 20 })
        {
            p.Form(Paths.Rect(x, Shaft.Top, 24, Shaft.Height), HotelMaterials.Gold.Lit(-0.1f), 5, upright: true);
            p.Form(Paths.Rect(x - 8, Shaft.Bottom - 34, 40, 34), HotelMaterials.Gold, 6);
        }
        p.Later(q =>
        {
            q.Glow(1440, 120, 460, Honey, 0.3f);
            q.Glow(1440, 320, 420, Emerald, 0.25f);
        });
    }

    private static void Cabin(Painter p)
    {
        // The frame is wider than the opening by 22 on each side and reaches down to 800, the foot
        // of the shaft. The opening is painted over it next.
        p.Form(Gate.Shrink(-22, -24) with { Bottom = 800 }, HotelMaterials.Gold.Lit(-0.1f), 10);
        p.Blend(Gate, new(255, 226, 160), new(206, 132, 74), new(110, 58, 44));
        using (p.Inside(Gate))
        {
            p.Panel(new SKRect(Gate.Left + 34, Gate.Top + 60, Gate.Right - 34, Gate.Bottom - 60),
                HotelMaterials.Mahogany.Lit(0.2f), 12);
            p.Fill(new SKRect(Gate.Left, Gate.Bottom - 44, Gate.Right, Gate.Bottom), HotelMaterials.Plush.Color);
            p.Plate(Paths.Rect(Gate.MidX - 26, 520, 52, 96), HotelMaterials.Gold, 10);
            p.Fill(Paths.Rect(Gate.MidX - 5, 536, 10, 64), Tone.Shade, 5);
        }
        using (var whole = Paths.Box(Gate))
            p.Shining(whole, 0.55f);
        p.Hollow(Gate, 26);
        p.Plate(new SKRect(Gate.Left + 40, Gate.Top - 62, Gate.Right - 40, Gate.Top - 14), HotelMaterials.Gold, 22, 4);
        // Seven small lamps from 1368 to 1512, centred on the gate, with the first one alight.
        for (var i = 0; i < 7; i++)
            p.Ball(Gate.Left + 66 + i * 24, Gate.Top - 38, 8,
                new(i < 1 ? new(255, 222, 130) : new(96, 74, 60), Grain.None, Gloss: 0.5f));
    }

    /// <summary>Seven gates, one behind the other.</summary>
    internal static void FoldingGates(Painter p, SKRect r)
    {
        using var clip = p.Inside(r);
        p.Fill(r, Tone.Shade.Fade(0.42f));
        // Three lattices, the darkest first, so that the bright one ends up in front. Each is
        // shifted by a third of the distance between bars: at a width of 276 the bars are 55.2
        // apart and the shifts are 36.8, 18.4 and 0.
        foreach (var (gate, light) in new[] { (2, -0.74f), (1, -0.58f), (0, 0.06f) })       // the others are behind these
        {
            var (step, wide, shift) = (r.Width / 5, r.Width * 0.017f, gate * r.Width / 15);
            var (metal, across) = (HotelMaterials.Gold.Color.Lit(light), r.Height * 0.42f);
            // The bars slant by 0.42 of the height, so the row starts and ends a full height
            // outside the rectangle to leave no bare corner; the clip cuts off the rest. Sizes are
            // shares of the rectangle, which lets one method serve both the hall and the larger
            // cabin.
            for (var x = r.Left - r.Height + shift; x < r.Right + r.Height; x += step)
                foreach (var (from, to) in new[] { (x, x + across), (x + across, x) })
                    foreach (var (off, colour, width) in new[] { (wide * 0.5f, Tone.Shade.Fade(0.5f), wide * 1.3f), (0, metal, wide), (-wide * 0.24f, metal.Lit(0.3f), wide * 0.26f) })
                        p.Line(from + off, r.Top, to + off, r.Bottom, colour, width);
        }
        var post = Paths.Rect(r.Right - r.Width * 0.08f, r.Top, r.Width * 0.08f, r.Height);
        p.Form(post, HotelMaterials.Gold, 4, upright: true);
        p.Line(post.Left + post.Width * 0.3f, r.Top, post.Left + post.Width * 0.3f, r.Bottom, HotelMaterials.Gold.Color.Lit(0.5f), post.Width * 0.09f);
        p.Line(post.Left + post.Width * 0.72f, r.Top, post.Left + post.Width * 0.72f, r.Bottom, HotelMaterials.Gold.Color.Lit(-0.4f), post.Width * 0.07f);
    }

    private static void Boy(Scenery s)
    {
        // Both figures stand at the same place and in the same size, so that changing one picture
        // for the other does not make him jump.
        s.Apart("lift-hall-boy-asleep", () => s.Stand(new Prop(Liftboys.Asleep), 604, 250, 400));
        s.Apart("lift-hall-boy-awake", () => s.Stand(new Prop(Liftboys.Awake), 604, 250, 400));
    }

    /// <summary>Coloured light, lying about.</summary>
    private static void Pieces(Scenery s) => s.InAir(p =>
    {
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5);
        for (var row = 0; row < 5; row++)
            for (var i = 0; i < 5; i++)
            {
                // Each row lies further left, lower and wider than the last, as light does on its
                // way from the shaft. Row 0 starts at 1330 with 62 between patches, row 4 at 850
                // with 102.
                var (x, y) = (1330 - row * 120f + i * (62 + row * 10), 850 + row * 46f);
                using var patch =
                    Paths.Parse("M0 -20C30 -14 44 -4 44 6C44 16 26 20 0 20C-26 20 -44 16 -44 6C-44 -4 -30 -14 0 -20Z",
                    x, y, 0.7f + row * 0.12f);
                // Plus adds the colour to what is already painted, so the floor brightens and its
                // pattern stays visible. The strength falls from 0.42 in the first row to 0.22 in
                // the last.
                using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, MaskFilter = blur,
                    Color = ((i + row) % 2 == 0 ? Emerald : Honey).Fade(0.42f - row * 0.05f) };
                p.Canvas.DrawPath(patch, paint);
            }
    });
}
