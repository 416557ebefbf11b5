/*
 * Models the spur above the mist and paints it as a ground picture, with parts and details that
 * can come and go over it. The static paintings ask one shared view for pictures by name, Light
 * sets the lamps and the painted sky, Build fills the set, and Air adds mist and glows. The names
 * are the link: a string given to Part or Detail is the one under which Build or Air sets that
 * thing apart. Lens turns a picture point into a spot on the ground. Dawn repeats the sky and the
 * mist without the rock, for a close-up to copy.
 */
using System.Globalization;
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level25.CliffClay;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>A spur of rock above a white sea of mist. In the gate, before the sun, stands a man like a lighthouse.</summary>
internal sealed class CliffRoom() : WideSet(centimetre: 2, above: Above, far: Far)
{
    /// <summary>
    /// Y grows downwards: Level - 52 is 52 above the ground, and Level + 12 is inside the rock.
    /// Horizon is in pixels of the picture, not in units of the set.
    /// </summary>
    private const float Above = 5, Far = 950, Level = 130, Horizon = 374;

    private static readonly Material Flag = Stonework.Lit(0.14f) with { IsMatt = true };

    /// <summary>
    /// Its x is also that of the gate and of the man in it, so he has the disc behind him.
    /// Dawn.Behind measures from this point, too.
    /// </summary>
    public static readonly SKPoint Sun = new(1003, Horizon);

    private static StageLens Lens => new(Centimetre: 2, Above, Far, Level);

    /// <summary>
    /// Static members are filled from top to bottom, so this has to stay above the paintings that
    /// call it.
    /// </summary>
    private static readonly CliffRoom View = new();
    public static Painting Ground { get; } = View.Background("spur");
    public static Painting Powder { get; } = View.Part("powder-on-the-bench");
    public static Painting Tube { get; } = View.Part("tube-on-the-rock");
    public static Painting Tape { get; } = View.Part("tape-on-the-bench");
    public static Painting Stick { get; } = View.Part("stick-at-the-hut");
    public static Painting Hut { get; } = View.Detail("signal-hut");
    public static Painting Bench { get; } = View.Detail("bench-with-a-view");
    public static Painting InTheGate { get; } = View.Part("maltrave-in-the-gate");
    public static Painting Sits { get; } = View.Part("maltrave-sits");
    public static Painting WithCake { get; } = View.Part("maltrave-with-a-cake");
    public static Painting Cloudy { get; } = View.Part("flask-on-the-post-cloudy");
    public static Painting Gold { get; } = View.Part("flask-on-the-post-gold");
    public static Painting GoldLight { get; } = View.Part("light-of-the-flask");
    public static Painting GreenLamp { get; } = View.Part("last-green-lamp");
    public static Painting LockerShut { get; } = View.Part("round-locker-shut");
    public static Painting LockerOpen { get; } = View.Part("round-locker-open");
    public static Painting Railing { get; } = View.Detail("railing");
    public static Painting CoveIsLit { get; } = View.Part("lights-under-the-mist");

    /// <summary>All that is sky or mist, and whatever stands before it.</summary>
    public static readonly SKRectI White = SKRectI.Create(460, 70, 1440, 590);

    /// <summary>
    /// In pixels, and not worked out from Build: if the inspector on the left post moves, this has
    /// to be moved by hand.
    /// </summary>
    public static readonly SKRectI RefereeAt = SKRectI.Create(822, 446, 62, 72);

    public static readonly SKRectI DoorAt = SKRectI.Create(150, 400, 200, 440);

    protected override Finish Finish { get; } = new(new SKColor(96, 60, 118), Contrast: 0.18f, Bloom: 0.35f, Corners: 0.3f);

    public static void Behind(Painter p, float x, float y, float nearer = 2.2f) => p.BlurredAround(Ground, x, y, nearer);

    protected override void Light(Scenery s)
    {
        // Sets the ambient light and the two far lamps that Dawn needs as well. The lamp after it
        // is for the gate alone, so it stays out of Daylight.
        Daylight(s);
        s.Lamp(1003, 470, 260, new(255, 214, 176), 1.1f, reach: 190, size: 40);        // the stones throw the morning into his face
    }

    /// <summary>Half a sun behind everything, and the sky above it.</summary>
    public static void Daylight(Scenery s)
    {
        s.Ambient = (new(160, 158, 196), new(150, 126, 150));
        // This lamp shines from behind the set, and a weak violet one from the viewer's side lifts
        // the fronts. It stands higher and further right than the painted Sun, so moving Sun
        // doesn't turn the light.
        s.Lamp(1500, -500, -2600, new(255, 204, 140), 1.05f, reach: 16000, size: 300);
        s.Lamp(-1200, -1600, 3000, new(206, 200, 250), 0.36f, reach: 16000, size: 500);
        s.OnBack(p =>
        {
            DawnOverMist.Paint(p, Whole, Sun);
            Lit(p, Whole, 0.86f);
            p.Later(q => q.Glow(Sun.X, Sun.Y - 10, 460, new(255, 176, 96), 0.3f));
        });
    }

    protected override void Build(Set set)
    {
        // Reach and mist are the same in Dawn; change both, or the close-up gets another morning
        // than the room.
        set.Reach = 30;
        set.Shape(c =>
        {
            using (c.At(0, 0, 0, scale: 2.1f))
                c.Mist(118);
        });
        set.Shape(Spur);
        set.Shape(Wall);
        // The two numbers after the sculpture are the picture point of its foot; turn and scale
        // follow.
        Lens.Stand(set, Door, 214, 812, 24, 0.94f);
        Lens.Stand(set, CliffClay.Hut, 512, 724, 4, 0.96f, named: "signal-hut");
        Lens.Stand(set, CliffClay.Bench, 500, 912, 6, 0.92f, named: "bench-with-a-view");
        Lens.Stand(set, CliffClay.Railing, 1596, 776, 16, 1, named: "railing");
        // The posts are 191 pixels to either side of 1003, where the gate stands.
        foreach (var x in new[] { 812f, 1194 })
            Lens.Stand(set, GatePost, x, 800);
        // The gate is built dark, and the burning lamp is a part of its own on the same foot
        // point. Move one and the other has to follow.
        Lens.Stand(set, Gate(isLampLit: false), 1003, 800);
        Lens.Stand(set, LampOn, 1003, 800, apart: "last-green-lamp");
        Lens.Stand(set, LockerShutLook, 1376, 762, -10, 1, "round-locker-shut");
        Lens.Stand(set, LockerOpenLook, 1376, 762, -10, 1, "round-locker-open");
        Lens.Stand(set, CliffClay.InTheGate, 1003, 814, 0, 1, "maltrave-in-the-gate");
        Lens.Stand(set, CliffClay.Sits, 990, 800, 12, 1, "maltrave-sits");
        Lens.Stand(set, CliffClay.WithCake, 990, 806, 8, 1, "maltrave-with-a-cake");
        // The post's foot on the ground; Level - Post is its top. Both flasks take the same spot,
        // so that one can replace the other, and the inspector sits 24 further right.
        var (x0, z0) = Lens.On(812, 800);
        set.Apart("flask-on-the-post-cloudy", WakingDrops.Cloudy, x0 - 4, Level - Post, z0 + 4, scale: 2);
        set.Apart("flask-on-the-post-gold", WakingDrops.Gold, x0 - 4, Level - Post, z0 + 4, scale: 2);
        set.Put(Animals.Inspector, x0 + 20, Level - Post, z0 + 12, 20, scale: 0.8f);
        Lens.Stand(set, CliffClay.Stick, 664, 790, 0, 1.05f, "stick-at-the-hut");
        Lens.Stand(set, CliffFinds.Tube, 706, 960, 20, 2.2f, "tube-on-the-rock");
        // The same point as the bench above. Powder and tape lie 34 to either side of its middle
        // and don't follow by themselves if the bench is moved.
        var (xb, zb) = Lens.On(500, 912);
        set.Apart("powder-on-the-bench", CliffFinds.Powder, xb - 34, Level - 52, zb, 0, scale: 1.7f);
        set.Apart("tape-on-the-bench", CliffFinds.Tape, xb + 34, Level - 52, zb + 4, -20, scale: 1.6f);
        foreach (var (i, (px, py, size)) in new[] { (720f, 700f, 20f), (664, 980, 26), (1130, 960, 24), (1290, 1010, 36), (1700, 800, 20), (1236, 706, 24), (330, 1050, 40), (70, 1000, 64), (1480, 880, 22) }.Index())
        {
            var (x, z) = Lens.On(px, py);
            set.Put(Boulder(i), x, Level, z, i * 50, scale: size / 30);
        }
    }

    /// <summary>
    /// The number alone decides tilt and shade, so a boulder looks the same each time it is built.
    /// </summary>
    private static Sculpture Boulder(int number) => new(c =>
    {
        // Blocks are centred: 34 high at -9 reaches 8 below the ground before it is tilted, which
        // keeps its foot buried.
        using (c.At(0, -9, 0, number * 20, number * 7 % 20 - 10, number * 13 % 24 - 12))
            c.Block(Rock.Lit(number % 3 * 0.04f - 0.05f), default, new(54, 34, 44), 6);
        // The minus binds first, so this tilt is never above zero: number 4 gives -44 % 30 = -14.
        using (c.At(22, -4, 12, number * 34, 12, -number * 11 % 30))
            c.Block(Rock.Lit(0.02f), default, new(34, 22, 30), 5, 3);
        using (c.At(-12, -24, -4, number * 50, -14, 10))
            c.Block(Rock.Lit(0.05f), default, new(30, 18, 26), 5, 3);
    });

    private static Sculpture LampOn { get; } = new(c =>
    {
        using var lamp = c.At(0, -290, -1);
        c.Turned(new Material(new(110, 255, 170), Grain.None) { Glow = 0.95f }, "M0 -3L8 -3C12 -10 11 -18 7 -23L0 -23Z", 0.6f);
    });

    private static Sculpture LockerShutLook { get; } = Locker(isOpen: false);

    private static Sculpture LockerOpenLook { get; } = Locker(isOpen: true);

    /// <summary>Layer upon layer, as a heap of books that somebody has pushed towards the sun.</summary>
    private static void Spur(Clay c)
    {
        (float X, float Y)[] edge = [(-60, 1150), (1180, 1110), (1262, 1010), (1400, 962), (1470, 900), (1640, 868), (1760, 826), (1850, 812), (1836, 766), (1720, 736), (1560, 716), (1400, 690), (1180, 668), (900, 656), (-60, 650)];
        // Row 0 is the ground that one walks on, and the others lie below it. They are 25 apart
        // and 24.4 thick, which leaves a thin seam.
        for (var row = 0; row < 9; row++)
        {
            // A for loop has one variable for all its rounds, and the lambda below captures what
            // it uses; this copy belongs to one round.
            var layer = row;
            var points = edge.Index().Select(corner =>
            {
                var (x, z) = Lens.On(corner.Item.X, corner.Item.Y);
                // The top layer keeps the drawn edge, and deeper ones stray further. Layer 2,
                // corner 3: 31 % 9 = 4, less 4.6, times 5.4 is -3.2.
                var wild = layer == 0 ? 0 : ((corner.Index * 7 + layer * 5) % 9 - 4.6f) * (3 + layer * 1.2f);
                // Corners 0 and 14 lie beyond the left border and stay put. The rest shrink to the
                // left by the square of the layer, and corners 1 to 7, the front, also draw back,
                // so the top overhangs. Whoever adds a corner must adjust both 14 and 8.
                return corner.Index is 0 or 14 ? (X: x, Z: z) : (X: x + wild - layer * layer * 2.2f, Z: z - (corner.Index < 8 ? layer * 4 : 0) + wild * 0.5f);
            });
            // Turned by -90 the outline lies flat, and its second coordinate becomes depth. The
            // turn ends with each round.
            using var plate = c.At(0, Level + 12 + row * 25, 0, 0, -90);
            // The invariant culture keeps a decimal comma out of the path.
            c.Cut(Rock.Lit(row == 0 ? 0.07f : row * 5 % 7 * 0.03f - 0.14f), "M" + string.Join('L', points.Select(at => string.Create(CultureInfo.InvariantCulture, $"{at.X:0.0} {at.Z:0.0}"))) + "Z", 24.4f, 5);
        }
        foreach (var (i, (px, py)) in new[] { (330f, 880f), (440, 852), (560, 850), (690, 846), (800, 850), (920, 846), (1006, 880), (1040, 790), (1120, 756), (1240, 800), (1360, 820), (1480, 800), (1576, 810), (1004, 730) }.Index())
        {
            var (x, z) = Lens.On(px, py);
            using (c.At(x, Level - 1, z, i * 47 % 30 - 15))
                c.Block(Flag, default, new(58 + i % 3 * 8, 5, 44 + i % 2 * 10), 2.4f);
        }
        // Each shadow is 16 patches that come towards the viewer, grow wider and fade from 130 to
        // 25. Sideways they drift away from the sun: the post at 812 ends 34 to the left, the gate
        // at 1003 not at all.
        foreach (var (px, py, wide) in new[] { (1003f, 826f, 19f), (812, 822, 20), (1194, 822, 20), (1376, 790, 40) })        // the sun is low
            for (var step = 0; step < 16; step++)
            {
                var (x, z) = Lens.On(px, py);
                // The very materials of row 0 and of the flagstones; a new shade there has to be
                // repeated here.
                foreach (var ground in new[] { Rock.Lit(0.07f), Flag })
                    c.Blush(ground, new(104, 84, 136, (byte)(130 - step * 7)), new(x + (px - Sun.X) * step * 0.012f, Level, z + step * 13), wide + step * 0.8f);
            }
        for (var i = 0; i < 40; i++)        // what grows where nothing grows
        {
            // Steps of 0.618 and 0.367, with the whole part dropped, scatter the tufts without
            // dice: number 1 lands near 904, 822.
            var (x, z) = Lens.On(360 + i * 0.618f % 1 * 880, 690 + i * 0.367f % 1 * 360);
            for (var blade = 0; blade < 5; blade++)
                c.Rod(new Material(new(150, 164, 128), Grain.None), 0.9f, 0.3f, 0, new(x + blade * 2.4f - 5, Level, z + blade % 2 * 3), new(x + blade * 4.4f - 10, Level - 9 - blade % 3 * 4, z + 3));
            if (i % 3 == 0)
                c.Ball(new Material(new(250, 240, 236), Grain.None), new(x + 2, Level - 13, z + 3), new Vector3(3.2f, 2, 3.2f));
        }
    }

    /// <summary>The mountain, and the last thing that it has to say.</summary>
    private static void Wall(Clay c)
    {
        // The throws are used up in order, so one more or one fewer changes the rocks that come
        // after it.
        var dice = new Dice(new SKRect(2, 5, 25, 26));
        for (var row = 0; row < 9; row++)
        {
            // Rows climb by 52 but blocks are 60 high, so they overlap. The lowest reaches 6 below
            // the ground.
            var y = Level - 24 - row * 52;
            for (var i = 0; i < 4; i++)
            {
                // From row 4 upwards the wall leans out over the room, by 12 more in each row and
                // 60 at the top.
                var x = -620 + i * 78 + (row < 4 ? 0 : (row - 3) * 12) + dice.Between(-10, 10);
                if (i == 3 && row > 6)
                    continue;
                using (c.At(x, y, -150 - i * 26 + dice.Between(-16, 16), dice.Between(-16, 16), dice.Between(-6, 6), dice.Between(-7, 7)))
                    c.Block(Rock.Lit(dice.Between(-0.16f, 0.04f)), default, new(112, 60, 170), 13, i == 0 ? 0 : 8);
            }
        }
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            // From left to right the tongues climb by 7 each, as the front edge of the spur does
            // in the picture.
            for (var i = 0; i < 14; i++)        // mist licks at the rock
            {
                using var tongue = Paths.Oval(Paths.Rect(1150 + i * 62, 1010 - i * 7 + i % 3 * 22, 250, 120));
                p.SoftFill(tongue, new SKColor(250, 240, 246).Fade(0.5f), 34);
            }
        });
        // Kept apart from the ground, since it belongs to the gold flask on the left post.
        s.Apart("light-of-the-flask", p => p.Later(q => q.Glow(796, 490, 330, new(255, 206, 110), 0.34f)));
        s.Apart("lights-under-the-mist", p =>
        {
            p.Copy(LightsOfTheCove.Valley, 1240, 366, 0.44f);
        });
    }
}

/// <summary>The morning alone, for whoever stands before it.</summary>
internal sealed class Dawn() : WideSet(centimetre: 2, above: 5, far: 950)
{
    private static readonly Dawn View = new();
    public static Painting Ground { get; } = View.Background("dawn");

    protected override Finish Finish { get; } = new(new SKColor(96, 60, 118), Contrast: 0.1f, Bloom: 0.1f, Corners: 0);

    /// <param name="x">Where the sun is to be.</param>
    /// <param name="y">The horizon.</param>
    public static void Behind(Painter p, float x, float y, float size = 0.96f)
    {
        // Shifts the copy until its sun falls on x, y. For 630, 356 at 0.96 the left edge is 630 -
        // 962.9 = -332.9.
        p.Copy(Ground, x - CliffRoom.Sun.X * size, y - CliffRoom.Sun.Y * size, size);
        using var sun = Paths.Circle(x, y, 150 * size);
        // Keeps the half above the horizon, with one pixel more so that no gap shows. The radius
        // is that of the disc in DawnOverMist, and the half covers the copied one.
        using var half = sun.Op(Paths.Box(new SKRect(0, 0, CloseUp.Width, y + 1)), SKPathOp.Intersect);
        p.Fill(half, new(255, 226, 150));
        p.Shining(half, 0.96f);
    }

    protected override void Light(Scenery s) => CliffRoom.Daylight(s);

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Shape(c =>
        {
            using (c.At(0, 0, 0, scale: 2.1f))
                c.Mist(118);
        });
    }
}
