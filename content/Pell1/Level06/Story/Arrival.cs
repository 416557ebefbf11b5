/*
 * Paints the night arrival by boat: the river, a landing with a green lamp, and the clinic on its
 * island with one lit window. Furnish lays sky, banks and water first, then island and house
 * enlarged about the lit window, then the lantern, and keeps the boat as a separate painting.
 * House puts flat panes over the modelled Clinic, so the numbers in Pane, Window and Curtains have
 * to agree. Island, House, Pane, Window and ClinicWalls are internal, so other rooms can draw the
 * same place at its plain size.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Night on the river. White steps, a white post with a green lamp, and behind them a white house. Behind one pair of
/// red curtains there is light.</summary>
internal sealed class Arrival : OpenAir
{
    /// <summary>
    /// The river begins here. The sky is painted 50 pixels further down, so that no bare strip
    /// shows where they meet.
    /// </summary>
    private const float Water = 560;

    /// <summary>
    /// Light, lantern and the green shimmer on the water are placed from this point and move
    /// together.
    /// </summary>
    private static readonly SKPoint Lamp = new(926, 250);

    private static readonly SKColor White = new(224, 230, 238);

    /// <summary>
    /// Stays above Ground and Boat, which call it while the class is being initialised.
    /// </summary>
    private static readonly Arrival View = new();
    public static Painting Ground { get; } = View.Background("arrival");
    public static Painting Boat { get; } = View.Part("arrival-boat");

    protected override Finish Finish { get; } = new(new SKColor(16, 14, 66), Contrast: 0.18f, Bloom: 0.6f, Corners: 0.42f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(140, 148, 196), new(118, 130, 178));
        s.Lamp(Lamp.X, Lamp.Y, 460, new(110, 246, 166), 0.4f, reach: 900, size: 50);
        s.Lamp(1600, 420, 420, new(255, 206, 150), 0.5f, reach: 520, size: 60);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, Water + 50), new(24, 26, 72), new(50, 58, 122), new(110, 108, 158));
            p.Stars(new SKRect(0, 0, 1920, 400), 90, p.Dice(Whole));
            Lit(p, new SKRect(0, 0, 1920, Water + 50), 0.85f);
            p.PutAt(Banks, 960, Water + 8, 4, Footing.Free);
        });
        s.OnBack(River);
        s.OnBack(p =>
        {
            // Enlarges island and house by Near about RedPane: the shift is 1711 - 1711 * 1.35 =
            // -598.85, so the window's middle stays at 1711, 505. That is why the glow below can
            // use RedPane outside the enlarged block.
            using (p.At(RedPane.X - RedPane.X * Near, RedPane.Y - RedPane.Y * Near, 0, Near))
            {
                Island(p);
                House(p, RedWindow);
            }
            p.Later(q => q.Glow(RedPane.X, RedPane.Y, 170, new(255, 196, 104), 0.5f));
        });
        s.OnBack(p =>
        {
            // The shift carries the point 1546, 330 of the landing's picture onto Lamp.
            using (p.At(Lamp.X - 1546, Lamp.Y - 330))
                LandingRoom.Lantern(p);
            p.PutAt(Machines.Gull.Seen(168, 6), 1236, 742, 4.4f, Footing.Free);          // it wonders who comes so late
        });
        s.Lamp(450, 460, 150, new(255, 150, 110), 1.7f, reach: 205, size: 60);          // her own lamp keeps her face warm in all that green
        s.Apart("arrival-boat", p =>
        {
            // The wake goes down first, so the hull covers its middle.
            using (var wake = Paths.Oval(new SKRect(40, 770, 950, 838)))
                p.SoftFill(wake, new SKColor(150, 214, 220).Fade(0.3f), 12);
            p.PutAt(RiverBoat.UnderWay, 516, 806, 6.65f, Footing.Free);
        });
    }

    /// <summary>The red window, and how much nearer the house is than from its garden.</summary>
    private static readonly SKPoint RedPane = new(1711, 505);
    /// <summary>
    /// RedPane above is the middle of pane RedWindow: 1459 + 3 * 84 = 1711 and 462 + 43 = 505.
    /// Choose another window and that point must follow.
    /// </summary>
    private const float Near = 1.35f;

    private static Sculpture Banks { get; } = new Sculpture(c =>
    {
        var rock = new SKColor(66, 62, 116);
        // The rocks sink from 128 on the far left to 18 near the middle and rise again on the
        // right, which leaves the river open. In the loop -i % 3 is 0, -1 or -2, so the tint stays
        // as it is or gets darker.
        foreach (var (i, (x, wide, high)) in new[] { (-226f, 90f, 128f), (-172, 60, 92), (-128, 50, 54), (-84, 44, 30),
            (-40, 50, 18), (226, 60, 116),
            (60, 60, 22), (110, 60, 34) }.Index())
            c.Tower(rock.Lit(-i % 3 * 0.06f), new(x, 4, i % 2 * 8), new(wide, high, 40), i + 50, 0.66f, 0.7f);
    }).Seen(0, 3);

    /// <summary>The fourth of five.</summary>
    internal const int RedWindow = 3;

    /// <summary>The sleep clinic from outside.</summary>
    internal static void House(Painter p, int? redWindow)
    {
        // The walls come first because the panes are painted flat over them. At scale 4 the window
        // step of 21 becomes the 84 pixels used below, and window 0 lies at 1630 - 42.75 * 4 =
        // 1459.
        p.PutAt(Clinic, 1630, 682, 4, Footing.Free);
        for (var i = 0; i < 5; i++)
            Pane(p, i, i == redWindow ? new(255, 214, 122) : new(34, 44, 82));
        // With null the five panes stay dark, and there are neither curtains nor teddy. A number
        // has to lie between 0 and 4; any other would hang curtains where no pane is.
        if (redWindow is not { } number)
            return;
        Curtains(p, 1459 + number * 84, 462);
        p.Put(new Prop(Finds.Teddy) { Tint = new(176, 104, 60) }, 1459 + number * 84, 546, 42, Footing.Free);          // whose night light it is
    }

    /// <summary>Red, tied back, with white dots. (x, y) is the top of the pane's middle.</summary>
    private static void Curtains(Painter p, float x, float y)
    {
        // Same box and rounding as in Pane, so the clip cuts the curtains to the glass.
        using var pane = Paths.Box(Paths.Rect(x - 25, y, 50, 86), 24);
        using var inside = p.Inside(pane);
        // One half is described, the right one; a scale of -1 about x mirrors it for the left,
        // dots included.
        foreach (var side in new[] { -1, 1 })
            using (p.In(SKMatrix.CreateScale(side, 1, x, 0)))
            {
                // Invariant keeps the decimal point in the path whatever the culture, since x and
                // y may be fractions. The inner edge runs from x + 9 at the top to x + 20 at y +
                // 50, where the cloth is tied.
                p.Form(Paths.Parse(FormattableString.Invariant(
                    $"M{x + 26} {y - 2}L{x + 9} {y - 2}C{x + 11} {y + 26} {x + 14} {y + 42} {x + 20} {y + 50}C{x + 16} {y + 62} {x + 15} {y + 74} {x + 15} {y + 90}L{x + 26} {y + 90}Z")),
                    new(new(206, 58, 54), Grain.Cloth), 2);
                foreach (var (right, down) in new[] { (14f, 14f), (20, 24), (16, 34), (20, 66), (20, 80) })
                    p.Fill(Paths.Rect(x + right - 2, y + down - 2, 4, 4), White, 2);
            }
    }

    /// <summary>
    /// Read by ClinicWalls and Clinic, so it is initialised before them.
    /// </summary>
    private static Material Trim { get; } = Makings.Glaze(new(222, 226, 230));

    /// <summary>The middle of a window in the clinic's wall.</summary>
    internal static Vector3 Window(int number) => new(number * 21 - 42.75f, -43.75f, 0);

    /// <summary>The clinic without its panes, and without what stands before it.</summary>
    internal static Sculpture ClinicWalls { get; } = new(c =>
    {
        Material wall = new(new(142, 154, 180), Grain.Plaster, 1, 0.4f), roof = Makings.Glaze(new(70, 88, 132));
        c.Block(wall, new(0, -35, -12), new(115, 70, 24), 1.4f);
        // Stones alternate between 6 and 8 wide, and the wider ones sit 1 further in, so the outer
        // edge stays at 58 on both sides.
        for (var i = 0; i < 7; i++)               // dressed stones hold its corners
            foreach (var side in new[] { -1, 1 })
                c.Block(Trim.Lit(-0.2f), new(side * (55 - i % 2), -4.6f - i * 9.2f, 0), new(6 + i % 2 * 2, 8.4f, 2), 0.6f);
        // Four rows of thirteen tiles, each row 5 higher and 4 further back. The tint depends on
        // row + i, so the shades run diagonally and neighbours differ.
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 13; i++)
                using (c.At(-59 + i * 9.8f, -71 - row * 5, 2 - row * 4, 0, -40))
                    c.Block(roof.Lit((row + i) % 3 * 0.07f - 0.06f), default, new(9.6f, 8, 1.6f), 0.7f);
        c.Block(roof.Lit(-0.2f), new(0, -81, -14), new(118, 22, 14), 2);
        foreach (var x in new[] { -30f, 34 })
        {
            c.Block(new(new(172, 130, 130), Grain.Stone), new(x, -96, -14), new(8, 18, 8), 0.8f);
            c.Block(Trim, new(x, -105, -14), new(10, 2.6f, 10), 0.6f);
        }
        c.Block(Trim, new(0, -67.4f, 0.6f), new(118, 4, 3), 0.8f);
        c.Block(Trim, new(0, -24, 0.6f), new(117, 2.6f, 2.4f), 0.6f);
        // A house for sleepers: on its roof the moon, and what one hears.
        var lit = Makings.Glaze(new(255, 186, 84)) with { Glow = 0.45f };
        c.Rod(Material.Iron, 0.6f, 0.6f, 0, new(-20, -93, -8), new(24, -93, -8));
        using (c.At(-13, -102, -8, scale: 0.6f))
            c.Cut(lit, "M4 -14C-12 -14 -17 8 -2 13C4 15 11 12 14 7C4 8 -5 0 4 -14Z", 3, 0.8f);
        // The letters grow and climb to the right, and each has a thin rod from the ridge up to
        // its own height.
        foreach (var (x, y, size) in new[] { (1f, -96f, 7f), (9, -99, 9), (19.6f, -103, 12) })
        {
            c.Rod(Material.Iron, 0.4f, 0.4f, 0, new(x, -92, -8), new(x, y, -8));
            c.Raise(lit, "Z", new(x, y, -8), size, 2);
        }
        // Frames take their places from Window. Their inner edges are about 6.1 from the middle,
        // close to half the painted pane's 50 pixels at scale 4, which is 6.25.
        for (var i = 0; i < 5; i++)
            using (c.At(Window(i).X, Window(i).Y, 0))
            {
                c.Bend(Trim, 1.5f, 1.5f, 0, new(-7.6f, 11, 0.6f), new(-7.6f, -5, 0.6f), new(-5, -10.6f, 0.6f),
                    new(0, -12.6f, 0.6f), new(5, -10.6f, 0.6f),
                    new(7.6f, -5, 0.6f), new(7.6f, 11, 0.6f));
                c.Block(Trim, new(0, 12.4f, 2), new(18.4f, 2.4f, 5), 0.7f);
            }
    });

    private static Sculpture Clinic { get; } = new Sculpture(c =>
    {
        // The walls are reused whole, and what stands before them is added here, so the bare walls
        // remain available by themselves.
        c.Put(ClinicWalls);
        // The door, with a cross above it that is no clover.
        c.Cut(Makings.Glaze(new(66, 128, 118)), "M-50 0L-50 -17C-50 -22 -36 -22 -36 -17L-36 0Z", 2.4f, 0.6f);
        c.Ball(Material.Brass, new(-38.6f, -9, 1.8f), 1);
        c.Block(Trim, new(-43, -0.6f, 4), new(20, 2.4f, 9), 0.7f);
        // Bushes start at x -18 and go right, which keeps the door between -50 and -36 free.
        for (var i = 0; i < 7; i++)
            c.Ball(new(new SKColor(66, 104, 96).Lit(i % 3 * 0.08f), Grain.Cloth, 1.6f), new(-18 + i * 12, -4, 5),
                new Vector3(8, 7 + i % 3 * 2, 5));
    }).Seen(0, 3);

    internal static void Pane(Painter p, int number, SKColor light)
    {
        // Has to match Window and the scale in House: the middle of pane 0 is 1434 + 25 = 1459.
        var pane = Paths.Rect(1434 + number * 84, 462, 50, 86);
        p.Fill(pane, light, 24);
        p.Line(pane.MidX, pane.Top + 8, pane.MidX, pane.Bottom, White.Fade(0.5f), 3);
        p.Sink(pane, 3, 24);
    }

    private static void River(Painter p)
    {
        p.FeltSea(new SKRect(-20, Water, 1940, 1090), new(96, 104, 160), new(20, 30, 72), 9);
        // Two streaks on the water, each in the colour of its light: green below the lamp, amber
        // below the window.
        p.Later(q =>
        {
            LandingRoom.Shimmer(q, new(Lamp.X - 20, Water + 30), 1060, new(110, 244, 166), 44);
            LandingRoom.Shimmer(q, new(RedPane.X - 40, 880), 1060, new(255, 196, 110), 20);
        });
    }

    /// <summary>An island with a wall round it, and steps down to the water.</summary>
    internal static void Island(Painter p)
    {
        p.Blocks(new SKRect(1080, 690, 1940, 830), Material.Granite.Of(new(136, 152, 184)), 92, 36, 3);
        p.Form(Paths.Rect(1064, 676, 880, 22), Material.Granite.Of(new(176, 190, 214)), 4);
        // Each step is 32 wider than the one above and starts 16 further left, so they stay
        // centred on 1275. They are 29 high at a step of 27, so each covers the lower edge of the
        // one before, and each is a shade darker.
        for (var i = 0; i < 6; i++)
            p.Form(Paths.Rect(1150 - i * 16, 700 + i * 27, 250 + i * 32, 29), DesertThings.Enamel(White.Lit(-0.07f * i)), 4);
    }
}
