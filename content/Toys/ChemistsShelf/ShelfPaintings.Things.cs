/*
 * Draws the things in the cells that act on the jars or give way under them: crate, biscuit and
 * tin, stove, jam, lamps, flaps, tubes, magnet and scales. Nearly all go through Thing, so x runs
 * from -Half to Half and y from -Cell at the top to 0 at the foot; the beam alone has its own
 * canvas. Variants share one method with a side, angle or flag: Ray, Turned, Flap and Balance.
 * Parts are painted from back to front, and glows are handed to Later instead of being drawn at
 * once.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Toys.ChemistsShelf;

internal static partial class ShelfPaintings
{
    private static readonly Material Enamel = new(new(222, 216, 200), Grain.Plaster, 1, 0.1f, 0.12f);
    private static readonly SKColor Band = new(70, 196, 214), WireRed = new(206, 74, 52);

    public static Painting Crate { get; } = Thing("crate", p =>
    {
        var r = new SKRect(-70, -128, 70, 0);
        Standing(p, 136);
        var dice = p.Dice(r);
        // The straws come first and are rooted at -112, below the top of the dark filling at -124,
        // so filling and boards hide their lower ends. The tips end between -152 and -128, at or
        // above the crate's edge.
        for (var i = 0; i < 70; i++)
        {
            var x = dice.Between(-64, 64);
            using var straw = Paths.Make(s =>
            {
                s.MoveTo(x, -112);
                s.QuadTo(x + dice.Between(-10, 10), -134, x + dice.Between(-26, 26), dice.Between(-152, -128));
            });
            p.Line(straw, new SKColor(226, 188, 96).Lit(dice.Between(-0.35f, 0.3f)), 3);
        }
        p.Fill(r.Shrink(4), new(70, 44, 30));
        // A board is 27 high and the next starts 32 further down, so 5 of the dark filling shows
        // between them. The last one ends 2 above the floor.
        for (var i = 0; i < 4; i++)
            p.Form(new SKRect(r.Left + 3, r.Top + 3 + i * 32, r.Right - 3, r.Top + 30 + i * 32), Material.Oak.Of(new(190, 138, 84)), 3);
        // The posts cover the ends of the boards, so they have to be drawn after them. Both are 22
        // wide, which puts the rivets at x + 11 in their middle.
        foreach (var x in new[] { r.Left, r.Right - 22 })
        {
            var post = new SKRect(x, r.Top, x + 22, r.Bottom);
            p.Shadow(post, 3);
            p.Form(post, Material.Oak.Of(new(172, 120, 70)), 3, upright: true);
            foreach (var y in new[] { r.Top + 14, r.Bottom - 14 })
                p.Rivet(x + 11, y, 4, Material.Iron);
        }
    });

    // ---- what gives way

    public static Painting Biscuit { get; } = Thing("biscuit", p =>
    {
        // A square of 152 by 152, as Scalloped needs it. The scallops stand out about 1.5 further,
        // to 77.5, and so stay inside the cell's 81.
        using var outline = Scalloped(new SKRect(-Half + 5, -Cell + 5, Half - 5, -5), 9);
        p.Shadow(outline, 8, 0.6f);
        p.Shape(outline, new Material(new(224, 164, 88), Grain.Stone, 0.5f, 0.5f), depth: 0.7f);
        using (p.Inside(outline))
            p.Hollow(outline, 10, 0.35f);
        p.Raise(outline, 4);
        var field = new SKRect(-52, -133, 52, -29);
        p.Sink(field, 2, 10, 0.7f);
        // A grid of three by three without its middle, so eight holes. The place at (0, -81), the
        // middle of the cell, is kept free for the mark drawn after them.
        foreach (var y in new[] { -110, -81, -52 })
            foreach (var x in new[] { -32, 0, 32 })
                if (x != 0 || y != -81)
                    using (var hole = Paths.Circle(x, y, 5))
                    {
                        p.Fill(hole, new(134, 80, 40));
                        p.Sink(hole, 1.5f);
                    }
        p.Swallow(0, -81, 36, new(150, 92, 46), 2);
    });

    /// <summary>Lies over the biscuit when it has been stepped on.</summary>
    public static Painting Cracks { get; } = Thing("cracks", p =>
    {
        // The first line runs from top to bottom, and the other four start on its corners, for
        // example at (4, -132). Whoever moves a corner has to move the branch with it.
        foreach (var line in new[]
                 {
                     "M-8 -160L4 -132L-14 -104L10 -84L-4 -58L14 -30L4 -4", "M4 -132L34 -118L48 -92L76 -86", "M10 -84L40 -62L46 -34L72 -20",
                     "M-14 -104L-42 -98L-54 -72L-78 -66", "M-4 -58L-34 -46L-44 -20L-62 -6",
                 })
        {
            using var crack = Paths.Parse(line);
            // A pale copy, shifted right and down by 1.6, lies under the dark crack and looks out
            // as its lit edge. Drawn the other way round it would cover the crack.
            using (p.At(1.6f, 1.6f))
                p.Line(crack, new(255, 226, 170, 170), 3);
            p.Line(crack, new(96, 54, 26), 3.6f);
        }
    });

    /// <summary>Fizz powder in an open tin.</summary>
    public static Painting Powder { get; } = Thing("powder", p =>
    {
        var tin = new SKRect(-66, -126, 66, 0);
        p.Shadow(tin, 8, 0.6f, 8);
        // The heap has a flat base at -118, and the tin starts at -126. The tin therefore has to
        // be painted after it, to hide that base.
        using (var heap = Paths.Parse("M-60 -118C-54 -134 -34 -140 -22 -150C-8 -162 10 -162 22 -150C34 -140 54 -134 60 -118Z"))
        {
            p.Shape(heap, new Material(new(244, 246, 250), Grain.Stone, 0.4f, 0.5f), depth: 0.4f);
            p.Raise(heap, 3, 0.6f);
        }
        p.Shape(tin, new Material(new(232, 122, 42), Grain.Metal, 1, 0.2f, 0.35f), 8, upright: true);
        p.Raise(tin, 4, 8);
        // The two rims are 3 wider than the tin on either side and 10 high, at the very top and
        // the very bottom.
        foreach (var y in new[] { -126f, -10 })
            p.Form(new SKRect(-69, y, 69, y + 10), Material.Brass, 4);
        using (var label = Paths.Circle(0, -62, 42))
        {
            p.Shape(label, Material.Parchment.Of(new(250, 240, 214)), depth: 0.3f);
            p.Sink(label, 2);
        }
        p.Print("game-icons:explosion-rays", 0, -62, 66, new(196, 54, 34));
    });

    // ---- what is bad for jars

    public static Painting Plate { get; } = Thing("plate", p =>
    {
        var stove = new SKRect(-Half + 3, -Cell + 20, Half - 3, 0);
        p.Shadow(stove, 9, 0.6f, 8);
        p.Shape(stove, Enamel, 8, depth: 0.6f);
        p.Raise(stove, 4, 8);
        // The iron reaches down to -138 and the stove begins at -142, so they overlap by 4 and no
        // gap can open between them.
        var iron = new SKRect(-Half + 2, -Cell + 2, Half - 2, -Cell + 24);
        p.Form(iron, Material.Iron, 6);
        var hot = new SKRect(-Half + 10, -Cell + 1, Half - 10, -Cell + 13);
        using (var glow = Paths.Box(hot, 6))
        {
            p.Blend(glow, new(0, hot.Top), new(0, hot.Bottom), new(255, 206, 110), new(255, 92, 30), new(196, 34, 16));
            p.Shining(glow);
        }
        p.Later(q =>
        {
            foreach (var x in new[] { -46f, 0, 46 })
                q.Glow(x, -Cell + 6, 44, new(255, 96, 30), 0.8f);
        });
        // Three slots, each 22 wide with 10 between them: -44 to -22, -12 to 10 and 20 to 42.
        for (var i = 0; i < 3; i++)
            using (var air = Paths.Box(new SKRect(-44 + i * 32, -118, -22 + i * 32, -108), 5))
            {
                p.Fill(air, new(255, 120, 46));
                p.Shining(air, 0.7f);
                p.Sink(air, 2);
            }
        using (var dial = Paths.Circle(0, -56, 30))
        {
            p.Shadow(dial, 3);
            p.Ball(0, -56, 30, new Material(new(60, 62, 72), Grain.None, Gloss: 0.4f));
        }
        p.Line(0, -56, 17, -74, new(255, 150, 90), 5);
        p.Print("game-icons:flame", 54, -28, 30, new(206, 70, 36));
    });

    public static Painting Jam { get; } = Thing("jam", p =>
    {
        // The jam brings its own tile, the middle shade of the three, and so fills the cell by
        // itself. It must be painted first, as it covers the whole cell.
        Tile(p, 1);
        using var jam = Paths.Parse("M-80 -161C-40 -168 40 -168 80 -161C82 -148 78 -138 71 -136C62 -134 62 -122 60 -108C58 -94 44 -94 42 -108C41 -122 36 -130 28 -129C18 -128 20 -108 18 -84C16 -64 -2 -64 -4 -84C-5 -104 -6 -126 -18 -128C-28 -129 -28 -120 -30 -112C-34 -100 -46 -102 -48 -114C-50 -128 -54 -134 -64 -136C-76 -138 -82 -148 -80 -161Z");
        p.Shadow(jam, 5, 0.6f);
        var dark = new SKColor(92, 26, 84);
        p.Blend(jam, new(0, -166), new(0, -64), dark.Lit(0.3f), dark, dark.Lit(-0.25f));
        // Edge, shine and berries are clipped to the jam. Of the stroke of 6 along its outline
        // only the inner 3 is seen, which makes a dark rim without making the jam any wider.
        using (p.Inside(jam))
        {
            p.Line(jam, dark.Lit(-0.5f).Fade(0.6f), 6);
            foreach (var shine in new[] { "M-66 -155C-30 -161 20 -161 58 -156", "M4 -122L6 -90", "M-40 -122L-40 -113", "M50 -124L50 -110" })
                using (var line = Paths.Parse(shine))
                    p.SoftLine(line, SKColors.White.Fade(0.6f), 5, 1.4f);
            foreach (var (x, y) in new[] { (-58, -146), (-12, -142), (30, -145), (66, -147), (8, -104) })
                using (var berry = Paths.Circle(x, y, 6))
                    p.Fill(berry, dark.Lit(-0.35f).Fade(0.7f));
        }
        p.Raise(jam, 2.5f, 0.8f);
    });

    /// <summary>A lamp behind a burning glass, to the right.</summary>
    public static Painting RayRight { get; } = Thing("ray-right", p => Ray(p, 1));
    public static Painting RayLeft { get; } = Thing("ray-left", p => Ray(p, -1));

    public static Painting RayUp { get; } = Thing("ray-up", p => Turned(p, -90));
    public static Painting RayDown { get; } = Thing("ray-down", p => Turned(p, 90));

    private static void Turned(Painter p, float degrees)
    {
        // Turns the lamp about the middle of the cell instead of its foot: go to the middle, turn,
        // then go down again by Half. At -90 the lens, at x 58 to the right, comes to lie 58 above
        // the middle. The two are undone in reverse order at the end of the method.
        using var middle = p.At(0, -Half, degrees);
        using var foot = p.At(0, Half);
        Ray(p, 1);
    }

    /// <summary>A flap at the side where nothing comes in. Its arrow tells the way out.</summary>
    public static Painting BarRight { get; } = Thing("bar-right", p => Flap(p, 1 - Half, -1));
    public static Painting BarLeft { get; } = Thing("bar-left", p => Flap(p, Half - 1, 1));

    /// <summary>
    /// The flap stands at x, and way is 1 for an arrow to the right or -1 for one to the left.
    /// BarRight is thus at the left edge, x -80, and points left; BarLeft is at x 80 and points
    /// right. The round plate reaches 24 past x, to 104, which the margin around the cell still
    /// holds.
    /// </summary>
    private static void Flap(Painter p, float x, int way)
    {
        var rod = new SKRect(x - 6, -Cell + 3, x + 6, -3);
        p.Shadow(rod, 5, 0.6f);
        p.Shape(rod, Material.Brass, 5, upright: true);
        foreach (var y in new[] { -Cell + 16, -16 })
            p.Form(new SKRect(x - 11, y - 7, x + 11, y + 7), Material.Brass.Lit(-0.2f), 3);
        using (var plate = Paths.Circle(x, -Half, 24))
            p.Form(plate, Material.Brass, 4, 5);
        using (var enamel = Paths.Circle(x, -Half, 18))
            p.Shape(enamel, new Material(new(34, 120, 92), Grain.None, Gloss: 0.6f));
        // The arrow is drawn pointing right and way is its scale, so -1 turns it round. It is the
        // same above and below its axis and loses nothing by that.
        using var arrow = Paths.Parse("M-13 -4H0V-12L14 0L0 12V4H-13Z", x, -Half, way);
        p.Fill(arrow, new(255, 244, 214));
    }

    /// <summary>
    /// side is 1 for light to the right and -1 for light to the left; the angles for up and down
    /// come from Turned. Foot and box are moved 8 away from the lens to make room for it.
    /// </summary>
    private static void Ray(Painter p, int side)
    {
        var box = new SKRect(-62 - 8 * side, -134, 62 - 8 * side, -18);
        p.Form(new SKRect(-50 - 8 * side, -20, 50 - 8 * side, 0), Material.Walnut, 5);
        p.Shadow(box, 8, 0.6f, 14);
        p.Shape(box, Material.Brass.Of(new(176, 124, 58)), 14);
        p.Raise(box, 5, 14);
        for (var i = 0; i < 4; i++)
            p.Line(-34 - 8 * side - 8 + i * 16, -150, -34 - 8 * side - 8 + i * 16, -134, Material.Brass.Color.Lit(-0.3f), 7);
        p.Form(new SKRect(-44 - 8 * side, -158, 44 - 8 * side, -148), Material.Brass, 5);
        var window = new SKRect(-44 - 8 * side, -116, 30 - 8 * side, -36);
        if (side < 0)
            window = new SKRect(-window.Right, window.Top, -window.Left, window.Bottom);
        using (var fire = Paths.Box(window, 10))
        {
            p.Blend(fire, new(window.MidX, window.Top), new(window.MidX, window.Bottom), new(255, 226, 150), new(255, 150, 50));
            p.Shining(fire);
            p.Sink(fire, 4);
        }
        p.Print("game-icons:candle-flame", window.MidX, window.MidY, 60, new(200, 76, 20));
        // The lens overlaps the end of the box, so it has to be painted after it. For side 1 the
        // box ends at 54 and the lens runs from 42 to 74.
        using (var lens = Paths.Oval(new SKRect(58 * side - 16, -122, 58 * side + 16, -30)))
        {
            p.Shadow(lens, 4);
            p.Blend(lens, new(58 * side - 16, 0), new(58 * side + 16, 0), new(255, 250, 226), new(255, 196, 110), new(255, 246, 210));
            p.Shining(lens);
            p.Line(lens, Material.Brass.Color.Lit(-0.1f), 6);
        }
        p.Later(q => q.Glow(64 * side, -76, 40, new(255, 176, 74), 0.8f));
    }

    /// <summary>Light that is stretched as long as it has to be.</summary>
    public static Painting Beam { get; } = Cutout.Of("beam", 16, 44, p => p.Later(q =>
    {
        // The five colours read the same from both ends: clear at the edges, strongest in the
        // middle. The light thus fades out at both edges and has no hard border.
        q.Blend(new SKRect(0, 0, 16, 44), new SKColor(255, 190, 90, 0), new SKColor(255, 196, 96, 120), new SKColor(255, 246, 214, 255), new SKColor(255, 196, 96, 120), new SKColor(255, 190, 90, 0));
    }), brightness: 1);

    // ---- speaking tube, magnet, scales

    /// <summary>Takes what is pushed against it from either side or from above.</summary>
    public static Painting Funnel { get; } = Thing("funnel", p =>
    {
        // Horn opens upwards, so a turn of 90 makes the mouth on the right and -90 the one on the
        // left. There is none below. All three are turned about the middle of the cell.
        foreach (var (turn, off) in new[] { (0f, -Half), (90, -Half), (-90, -Half) })
            using (p.At(0, off, turn))
                Horn(p);
        // The horns end 30 from the middle, and the ball with its radius of 40 covers those ends
        // and joins them. It has to come after them.
        p.Ball(0, -Half, 40, Material.Brass);
        Ring(p, 0, -Half, 29);
        using var hole = Paths.Circle(0, -Half, 17);
        p.Fill(hole, new(26, 40, 48));
        p.Sink(hole, 3);
    });

    /// <summary>Lets it out below.</summary>
    public static Painting Bend { get; } = Thing("bend", p =>
    {
        // The half turn puts the mouth at the foot of the cell. The pipe enters from above, 48
        // wide like the neck of the horn, and the ball hides where the two meet.
        using (p.At(0, -Half, 180))
            Horn(p);
        var pipe = new SKRect(-24, -Cell - 2, 24, -Half);
        p.Shadow(pipe, 5);
        p.Shape(pipe, Material.Brass, upright: true);
        p.Ball(0, -Half, 40, Material.Brass);
        Ring(p, 0, -Half, 29);
        p.Print("game-icons:plain-arrow", 0, -Half, 30, new(30, 62, 74));
    });

    /// <summary>A mouth that opens upwards.</summary>
    private static void Horn(Painter p)
    {
        // Measured from the middle of the cell, not from its foot. The rim lies at 70 to 82, so
        // with Half at 81 the mouth ends at the edge of the cell whichever way it is turned.
        using var horn = Paths.Mirrored("M0 -79L52 -79C50 -62 30 -56 24 -30L0 -30Z");
        p.Shadow(horn, 6);
        p.Shape(horn, Material.Brass, upright: true);
        p.Raise(horn, 3);
        using var mouth = Paths.Oval(new SKRect(-50, -82, 50, -70));
        p.Fill(mouth, new(56, 36, 30));
        p.Line(mouth, Material.Brass.Color.Lit(0.25f), 3);
    }

    private static void Ring(Painter p, float x, float y, float radius)
    {
        using var enamel = Paths.Circle(x, y, radius);
        p.Shape(enamel, new Material(Band, Grain.None, Gloss: 0.1f));
        p.Sink(enamel, 3);
    }

    public static Painting Magnet { get; } = Thing("magnet", p =>
    {
        p.Form(new SKRect(-Half + 4, -Cell + 2, Half - 4, -Cell + 22), Material.Oak, 4);
        using var iron = Paths.Mirrored("M0 -148C44 -148 66 -118 66 -84L66 -14L30 -14L30 -84C30 -100 18 -112 0 -112Z");
        p.Shadow(iron, 9, 0.6f);
        p.Shape(iron, new Material(new(212, 48, 40), Grain.Metal, 1, 0.2f, 0.3f));
        p.Raise(iron, 5);
        // The steel tips are 36 wide like the legs, which run from 30 to 66 on either side. They
        // go down to -8, past the red iron's end at -14, and so cap it.
        foreach (var x in new[] { -66f, 30 })
            p.Form(new SKRect(x, -40, x + 36, -8), Material.Steel.Lit(0.3f), 3);
        p.Form(new SKRect(-15, -160, 15, -110), Material.Brass, 5);
        p.Rivet(0, -134, 7, Material.Steel);
    });

    public static Painting Scales { get; } = Thing("scales", p => Balance(p, isDown: false));
    public static Painting ScalesDown { get; } = Thing("scales-down", p => Balance(p, isDown: true));

    private static void Balance(Painter p, bool isDown)
    {
        // Only the post and the pan sink by 9. The body stays, and as the post reaches to -108,
        // behind the body's top at -118, its lower end is hidden in both states.
        var sunk = isDown ? 9 : 0;
        p.Form(new SKRect(-13, -150 + sunk, 13, -108), Material.Steel, 4);
        using (var body = Paths.Mirrored("M0 -118L44 -118C56 -118 60 -106 64 -88L72 -12C72 -4 68 0 60 0L0 0Z"))
        {
            p.Shadow(body, 8, 0.6f);
            p.Shape(body, new Material(new(64, 122, 108), Grain.Plaster, 1, 0.15f, 0.15f), depth: 0.8f);
            p.Raise(body, 5);
        }
        using (var face = Paths.Circle(0, -56, 40))
        {
            p.Shape(face, Material.Parchment.Of(new(248, 242, 222)), depth: 0.3f);
            p.Line(face, Material.Brass.Color, 5);
        }
        // Seven marks over the upper half of the dial, from -90 to 90 degrees in steps of 30. Each
        // is the same short upright line, turned about the dial's middle.
        for (var i = 0; i <= 6; i++)
            using (p.At(0, -56, -90 + 30 * i))
                p.Line(0, -33, 0, -26, new(70, 60, 60), 3);
        // The hand points up before it is turned, so 72 lays it over to the right when the pan is
        // down and -72 to the left when it is up. The 4 below the middle is its short tail.
        using (p.At(0, -56, isDown ? 72 : -72))
            p.Line(0, 4, 0, -28, WireRed, 5);
        p.Ball(0, -56, 6, Material.Brass);
        using var pan = Paths.Mirrored($"M0 {-161 + sunk}L78 {-161 + sunk}C76 {-150 + sunk} 62 {-143 + sunk} 44 {-143 + sunk}L0 {-143 + sunk}Z");
        p.Shadow(pan, 4);
        p.Shape(pan, Material.Brass);
        p.Raise(pan, 2);
        // Everything above belongs to both states; only the pressed scales light up.
        if (!isDown)
            return;
        p.Later(q => q.Glow(0, -56, 58, new(255, 206, 120), 0.4f));
    }

    /// <summary>
    /// A rectangle with circles along its edge, count to a side. The step comes from the width and
    /// is used for the height as well, so r has to be square. Skia winds rectangles and circles the
    /// same way by default, so with its usual winding fill the overlaps stay solid.
    /// </summary>
    private static SKPath Scalloped(SKRect r, int count) => Paths.Make(edge =>
    {
        edge.AddRect(r.Shrink(6));
        var step = r.Width / count;
        for (var i = 0; i < count; i++)
        {
            // For the biscuit, 152 wide with 9 scallops, a step is about 16.9 and the first circle
            // sits 8.4 along. The radius is 0.56 of a step, a little over half, so neighbours
            // overlap and leave no gap.
            var along = step * (i + 0.5f);
            foreach (var (x, y) in new[] { (r.Left + along, r.Top + 8), (r.Left + along, r.Bottom - 8), (r.Left + 8, r.Top + along), (r.Right - 8, r.Top + along) })
                edge.AddCircle(x, y, step * 0.56f);
        }
    });
}
