/*
 * Models an ice station in centimetres: a house on stilts, a hut, and the snowman, seal, sledge
 * and other things around them. A model is a Sculpture given a lambda that lays blocks, balls,
 * rods and cut outlines on a Clay, and c.At moves the origin until its using ends. The ice is y =
 * 0 and y grows downward, so heights are negative; the house front faces +z. RedDoor, EmptyWindow
 * and Hatch are measured from the house's origin, Torch from the snowman's, SealsSpoon from the
 * seal's and CoatOfIce from the woodpile's, so each pair needs the same place and turn.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>What stands on the ice, in true centimetres.</summary>
internal static class IceClay
{
    /// <summary>
    /// Iron is a copy made with "with", so the kit's own iron keeps its gloss.
    /// </summary>
    public static readonly Material
        Hull = new(new(98, 142, 168), Grain.Metal, 1.2f, 0.3f, 0.3f), Warm = new(new(255, 196, 104), Grain.None) { Glow = 0.55f }, Line = new(new(236, 218, 178), Grain.Cloth, 1, 0.6f),
        Stripe = Glaze(new(238, 224, 190)), Iron = Material.Iron.Lit(0.3f) with { Gloss = 0.4f }, Sea = new(new(26, 70, 104), Grain.None, 1, 0, 0.9f),
        Fur = new(new(150, 156, 176), Grain.Leather, 1, 0.3f, 0.45f);

    /// <summary>How high its floor is above the ice, and where its front wall stands.</summary>
    public const float Floor = 46, Front = 96;

    /// <summary>Half of its length, and where things are in its front: door, dining-room window, wood hatch.</summary>
    public const float Half = 246, DoorAt = 96, WindowAt = -44, HatchAt = 204;

    /// <summary>Long, low, round at its corners, and on stilts: a ship that has stopped.</summary>
    public static Sculpture House { get; } = new(c =>
    {
        foreach (var x in new[] { -196f, -98, 0, 98, 196 })
            foreach (var z in new[] { -64f, 64 })
            {
                // The stilts run from the ice to y = -52, which is 6 inside the hull, whose
                // underside is at -46; no gap can show between them.
                c.Rod(Iron, 6, 6, 0, new(x, -Floor - 6, z), new(x, 0, z));
                c.Turned(Iron, x, z, "M0 1L13 1L11 -5L0 -5Z");
            }
        // A block takes its centre and full size: 208 high around y = -150 gives a floor at -46
        // and a roof at -254. The rounding of 44 is repeated as corner in Belt, and the two must
        // change together.
        c.Block(Hull, new(0, -Floor - 104, 0), new(Half * 2, 208, Front * 2), 44);
        foreach (var (y, thick, m) in new[] { (-Floor - 46, 7f, Stripe), (-Floor - 34, 2.6f, Glaze(new(240, 176, 70))), (-Floor - 172, 3, Hull.Lit(0.2f)) })
            Belt(c, m, y, thick);
        foreach (var x in new[] { -200f, -136, 20, 152 })
        {
            // Seams run from y = -106 to -210, between the wide belt, whose upper edge is at -99,
            // and the thin one at -218. The seven rivets beside them, 16 apart, go from -112 to
            // -208 and so stay within the seam.
            c.Rod(Hull.Lit(-0.16f), 1.3f, 1.3f, 0, new(x, -Floor - 60, Front + 0.4f), new(x, -Floor - 164, Front + 0.4f));
            for (var i = 0; i < 7; i++)
                c.Ball(Hull.Lit(0.16f), new(x - 6, -Floor - 66 - i * 16, Front + 0.6f), 1.5f);
        }
        foreach (var x in new[] { -196f, 154 })
            Porthole(c, x, -Floor - 118, 17);
        Porthole(c, WindowAt, -Floor - 112, 38);
        // Four of eight, in their hats.
        foreach (var (i, (coat, hat)) in new (SKColor, SKColor)[] { (new(222, 160, 52), new(58, 110, 150)), (new(70, 140, 150), new(224, 96, 74)), (new(188, 70, 82), new(238, 218, 170)), (new(76, 104, 160), new(206, 74, 62)) }.Index())
        {
            // Offsets of -22.5, -7.5, 7.5 and 22.5 keep the four centred on the window. Their flat
            // shapes sit at Front + 4, because the pane bulges to Front + 3 and would swallow them
            // further back.
            var x = WindowAt - 22.5f + i * 15;
            c.Ball(Cloth(coat), new(x, -Floor - 80, Front + 4), new Vector3(7.6f, 7, 1));
            c.Ball(new(new(232, 180, 146), Grain.None), new(x, -Floor - 92, Front + 4), new Vector3(5.8f, 7, 1.2f));
            c.Ball(Cloth(hat), new(x, -Floor - 97, Front + 4.2f), new Vector3(6.4f, 4.6f, 1.3f));
            c.Ball(Cloth(hat.Lit(0.3f)), new(x, -Floor - 103, Front + 4.2f), new Vector3(2.2f, 2.2f, 1));
        }
        Bridge(c);
        // The drift's centre line lies at -253, one below the roof top, so its lower half is
        // buried. Its reach of about 222 by 81 stays inside the house's 246 by 96.
        Snow(c, 0, -Floor - 207, 0, 206, 74, 11);
        // Static initializers run in the order of the text, so Doorway is still null when House is
        // created. The line relies on this lambda running later, hence the exclamation mark.
        c.Put(Doorway!);
    });

    /// <summary>Lies over those who sat there, once they have left.</summary>
    public static Sculpture EmptyWindow { get; } = new(c =>
    {
        // Tilting by 90 turns the flat disc to face forward. It has the window's radius of 38 and
        // its back is at Front + 5.9, just ahead of the foremost hat at Front + 5.5, so it hides
        // the diners completely.
        using (c.At(WindowAt, -Floor - 112, Front + 6.4f, 0, 90))
            c.Turned(Warm, "M0 -0.5L38 -0.5L38 0.5L0 0.5Z", 0.2f);
    });

    /// <summary>
    /// Stands a turned outline on the spot (x, z). In the outline the first number is the distance
    /// from the axis and the second the height. The inner call has fewer arguments, so it reaches
    /// Clay's own method and not this one again.
    /// </summary>
    private static void Turned(this Clay c, Material m, float x, float z, string outline)
    {
        using (c.At(x, 0, z))
            c.Turned(m, outline, 0.6f);
    }

    /// <summary>Around the whole house.</summary>
    private static void Belt(Clay c, Material m, float y, float thick)
    {
        // Must equal the rounding of the hull block in House, or the belt leaves the wall at the
        // corners.
        const float corner = 44;
        var way = new List<Vector3>();
        for (var degrees = 0; degrees < 360; degrees += 18)
            foreach (var at in degrees % 90 == 0 ? new[] { degrees - 1, degrees } : [degrees])
            {
                // The sign moves a circle of radius 44 out to whichever corner the angle belongs
                // to. The extra point one degree before a right angle closes off the old corner:
                // at 89 degrees x is about 202.8, at 90 the cosine is a hair below zero and x is
                // about -202, so one straight piece spans the long wall. At 0 the sign of the sine
                // is 0, which puts that point in the middle of the end wall.
                var (sin, cos) = MathF.SinCos(at * MathF.PI / 180);
                way.Add(new(MathF.Sign(cos) * (Half - corner) + cos * corner, y, MathF.Sign(sin) * (Front - corner) + sin * corner));
            }
        // The first point is repeated at the end, since the rod would otherwise stay open between
        // the last angle and the first.
        c.Rod(m, thick, thick, 0, [.. way, way[0]]);
    }

    /// <summary>
    /// Centres a round window on the front wall. The rim is 2 wider than the pane, so it covers the
    /// pane's edge, and the bolts follow the middle of the rim.
    /// </summary>
    private static void Porthole(Clay c, float x, float y, float radius)
    {
        c.Ball(Warm, new(x, y, Front), new Vector3(radius, radius, 3));
        c.Ring(Stripe, new(x, y, Front + 1), radius + 2, 4.4f);
        for (var i = 0; i < 8; i++)
        {
            // The half step puts the eight bolts at 22.5, 67.5 degrees and so on, leaving top,
            // bottom and sides free.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 8);
            c.Ball(Brass, new(x + sin * (radius + 2), y + cos * (radius + 2), Front + 5), 1.5f);
        }
    }

    /// <summary>Where a captain would stand. There is a telescope, and a geranium.</summary>
    private static void Bridge(Clay c)
    {
        // This y is -246, 8 below the roof top, so the cabin, whose underside is at y + 2, stands
        // 10 deep in the roof and shows no gap at the hull's rounding.
        const float x = -96, y = -Floor - 200;
        c.Block(Stripe, new(x, y - 36, -10), new(132, 76, 104), 20);
        for (var i = 0; i < 3; i++)
        {
            // The frame behind is 4 larger both ways, which leaves a border of 2. The pane's front
            // is at z = 42.5 and the frame's at 42, so the frame doesn't cover the glass.
            c.Block(Warm, new(x - 38 + i * 38, y - 42, 40), new(28, 26, 5), 5);
            c.Block(Hull, new(x - 38 + i * 38, y - 42, 41), new(32, 30, 2), 6);
        }
        Snow(c, x, y - 74, -10, 58, 44, 8);
        c.Rod(Iron, 2.4f, 1.4f, 0, new(x - 40, y - 66, -10), new(x - 40, y - 150, -10));
        // Two arms go sideways, level; the middle one has index 1, so it ends 6 higher and 16
        // further forward. The balls below belong to the side arms.
        foreach (var (i, side) in new[] { -1, 0, 1 }.Index())
            c.Rod(Iron, 1, 1, 0, new(x - 40, y - 148, -10), new(x - 40 + side * 16, y - 148 - i % 2 * 6, -10 + (side == 0 ? 16 : 0)));
        foreach (var side in new[] { -1, 1 })
            c.Ball(Glaze(new(232, 84, 66)), new(x - 40 + side * 17, y - 148, -10), 4.6f);
    }

    /// <summary>
    /// Lays a drift of seven overlapping balls centred on (x, y, z). The sizes are half sizes, and
    /// the drift goes slightly beyond them: the outer centres are 0.78 of wide away and their
    /// radius is 0.3, together 1.08. For wide = 206 that is about 222. The first ball gets a join
    /// of 0 so that the drift starts afresh; the others melt together.
    /// </summary>
    public static void Snow(Clay c, float x, float y, float z, float wide, float deep, float high)
    {
        for (var i = 0; i < 7; i++)
            c.Ball(StationLight.Snow.Lit(0.04f), new(x + (i - 3) * wide * 0.26f, y + i % 2 * 2, z + (i % 3 - 1) * deep * 0.1f), new Vector3(wide * 0.3f, high * (0.9f + i % 3 * 0.2f), deep), i == 0 ? 0 : high * 0.6f);
    }

    /// <summary>A frame, three steps, a letter box, and a lamp that is never needed in summer.</summary>
    private static Sculpture Doorway { get; } = new(c =>
    {
        // From here on 0 is the floor at the front wall, so the ice is at y = 46. The shift lasts
        // until the end of the lambda.
        using var there = c.At(DoorAt, -Floor, Front);
        c.Cut(Stripe, "M-50 4L-50 -120C-50 -168 50 -168 50 -120L50 4Z", 10, 2);
        // A cut shape is centred on z = 0, so a thickness of 13 stands 1.5 out of the frame's 10
        // and shows as the dark opening.
        c.Cut(new(new(40, 46, 66), Grain.None), "M-40 2L-40 -118C-40 -156 40 -156 40 -118L40 2Z", 13, 1);
        // Each step is 14 lower and 20 further out than the last. With treads 24 deep they overlap
        // by 4, and the lowest, at y = 36, is 10 above the ice.
        for (var i = 0; i < 3; i++)
            c.Block(Iron.Lit(0.1f), new(0, 8 + i * 14, 22 + i * 20), new(100, 5, 24), 1);
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Iron, 2.2f, 2.2f, 0, new(side * 52, -50, 14), new(side * 52, -8, 74), new(side * 52, 44, 74));
            c.Rod(Iron, 2.2f, 2.2f, 0, new(side * 52, -50, 14), new(side * 52, 44, 14));
        }
        c.Block(Brass, new(0, -166, 8), new(20, 14, 12), 4);
        c.Raise(Makings.Dark, "48", new(0, -166, 15), 10, 1);
    });

    /// <summary>Red, with a small round window and a note: soup. Its hinges are at the left.</summary>
    public static Sculpture RedDoor { get; } = new(c =>
    {
        // The leaf is 6 thick, so 6 in front of the wall it fills 3 to 9 and hides the dark
        // opening, which ends at 6.5.
        using var there = c.At(DoorAt, -Floor, Front + 6);
        Door(c);
    });

    /// <summary>The same, 156 high, from its foot.</summary>
    public static void Door(Clay c)
    {
        // A curve doesn't reach its control points: the top is at 0.25 * 117 + 0.75 * 154 =
        // 144.75, below the 146.5 of the opening. With 39 against 40 at the sides, the leaf fits.
        // The panels are thicker cuts, 7.4 and 9, so they stand out by 0.7 and 1.5.
        c.Cut(StationLight.Red, "M-39 1L-39 -117C-39 -154 39 -154 39 -117L39 1Z", 6, 1.4f);
        c.Cut(StationLight.Red.Lit(-0.16f), "M-31 -8L-31 -58L31 -58L31 -8Z", 7.4f, 1);
        c.Cut(StationLight.Red.Lit(0.07f), "M-26 -13L-26 -53L26 -53L26 -13Z", 9, 1.4f);
        c.Ball(Warm, new(0, -112, 1), new Vector3(15, 15, 3));
        c.Ring(Brass, new(0, -112, 3), 16, 3);
        c.Ball(Brass, new(30, -72, 6), 4);
        using (c.At(-2, -78, 4.4f, roll: -4))
        {
            c.Block(Paper, default, new(25, 19, 1), 0.3f);
            c.Ball(Glaze(new(58, 110, 150)), new(0, 0, 0.8f), new Vector3(6.4f, 4.4f, 0.5f));
            c.Ball(Glaze(new(240, 150, 66)), new(0, -0.4f, 1.1f), new Vector3(4.6f, 2.8f, 0.5f));
        }
    }

    /// <summary>A flap for wood, and a red glow behind it.</summary>
    public static Sculpture Hatch { get; } = new(c =>
    {
        using var there = c.At(HatchAt, -Floor - 92, Front);
        c.Block(Iron, default, new(50, 44, 8), 3);
        // The glow spans y from -15 to 15 and the flap in front of it from -15 to 9, which leaves
        // a glowing strip of 6 below the flap.
        c.Block(new(new(255, 110, 52), Grain.None) { Glow = 0.5f }, new(0, 0, 3.4f), new(36, 30, 3), 2);
        c.Block(Iron.Lit(0.14f), new(0, -3, 6), new(38, 24, 3), 2);
        c.Rod(Brass, 1.8f, 1.8f, 0, new(-9, 3, 9), new(9, 3, 9));
        c.Bolts(Brass, new(0, 0, 4.4f), 42, 36, 2);
    });

    /// <summary>It heats everybody, and smokes for all. The pipe of the house leads into it.</summary>
    public static Sculpture Hut { get; } = new(c =>
    {
        var boards = new Material(new(128, 92, 78), Grain.Wood, 1.2f, 0.8f);
        c.Cut(boards, "M-92 0L-92 -112C-92 -206 92 -206 92 -112L92 0Z", 150, 4);
        // Grooves lie at z = 75.4, just on the front of a hut 150 thick. Their tops follow the
        // arch: -168 in the middle, about -140 at the outermost. Max keeps the root from a
        // negative number, which would need more than the present nine, whose ratio ends at 0.87.
        for (var i = 0; i < 9; i++)
            c.Rod(boards.Lit(-0.24f), 1.2f, 1.2f, 0, new(i * 20 - 80, -2, 75.4f), new(i * 20 - 80, -112 - 56 * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((i - 4) / 4.6f, 2))), 75.4f));
        using (c.At(0, 0, 0))
        {
            // At 168 thick, the snow overhangs the boards by 9 at front and back.
            c.Cut(StationLight.Snow.Lit(0.03f), "M-104 -104C-104 -226 104 -226 104 -104C100 -98 94 -100 92 -108C92 -204 -92 -204 -92 -108C-94 -100 -100 -98 -104 -104Z", 168, 5);
        }
        c.Cut(StationLight.Copper, "M-42 0L-42 -112C-42 -150 42 -150 42 -112L42 0Z", 156, 2);
        // Frame and door are 156 and 162 thick, so their fronts are at 78 and 81, each ahead of
        // the layer behind. The slats, the window and the knob below are placed on that 81.
        c.Cut(StationLight.Honey, "M-35 0L-35 -110C-35 -142 35 -142 35 -110L35 0Z", 162, 2);
        foreach (var x in new[] { -17f, 0, 17 })
            c.Rod(Oak.Lit(-0.2f), 0.8f, 0.8f, 0, new(x, -4, 81.2f), new(x, -124, 81.2f));
        c.Ball(new(new(255, 140, 62), Grain.None) { Glow = 0.7f }, new(0, -94, 81), new Vector3(13, 13, 3));
        c.Ring(StationLight.Copper, new(0, -94, 81), 14, 3);
        c.Ball(Brass, new(25, -62, 84), 4);
        // The chimney is the fattest thing for a thousand kilometres.
        using (c.At(34, -150, -20))
        {
            c.Turned(new(new(122, 92, 104), Grain.Stone, 1.2f, 0.7f), "M0 0L38 0L33 -150L38 -152L38 -168L27 -168L26 -150L0 -150Z", 2);
            // The hoops follow the taper: the stone narrows from 38 to 33 over 150, which is about
            // 0.6 for a step of 17. Change the outline and these numbers have to follow.
            for (var i = 0; i < 8; i++)
                c.Hoop(new(new(160, 126, 132), Grain.Stone), -12 - i * 17, 37.6f - i * 0.6f, 0.9f);
        }
    });

    /// <summary>From the roof of the house into the chimney.</summary>
    public static Sculpture SharedPipe { get; } = new(c =>
    {
        // It starts at y = 8, which is 16 below the roof top when put where the room puts it, so
        // its open end is hidden in the house.
        c.Bend(StationLight.Copper, 10, 10, 0, new(0, 8, 0), new(0, -18, 0), new(18, -36, 4), new(70, -38, 28), new(190, -38, 84));
        // Both rings lie on the last straight stretch, which runs 120 sideways for 56 forward.
        // That is about 65 degrees, hence the turn of 64 that sets them square across the pipe.
        foreach (var (x, z) in new[] { (52f, 20f), (112, 48) })
            using (c.At(x, -38, z, 64))
                c.Ring(StationLight.Copper.Lit(0.2f), default, 10, 2.4f);
        c.Hoop(StationLight.Copper.Lit(0.2f), -4, 10, 2.4f);
    });

    /// <summary>Four metres, and the flag of whoever got here first: a swallow? No, a soup plate.</summary>
    public static Sculpture Flagpole { get; } = new(c =>
    {
        c.Rod(Stripe, 5, 3.4f, 0, new(0, 0, 0), new(0, -420, 0));
        c.Ball(Brass, new(0, -426, 0), 9);
        // Eight upright rolls, 14 apart with a radius of 13, overlap and melt into one cloth. One
        // sine moves them in height and depth, and 1.6 more for each lets the free end sag by 11.
        // The "with" binds to the red alone; Stripe keeps its own grain.
        for (var i = 0; i < 8; i++)
            c.Rod(i is 2 or 5 ? Stripe : StationLight.Red with { Grain = Grain.Cloth }, 13, 13, i == 0 ? 0 : 3, new(14 + i * 14, -396 + MathF.Sin(i * 0.9f) * 7 + i * 1.6f, MathF.Sin(i * 0.9f) * 8), new(14 + i * 14, -332 + MathF.Sin(i * 0.9f) * 7 + i * 1.6f, MathF.Sin(i * 0.9f) * 8));
        c.Rod(Line, 1.2f, 1.2f, 0, new(8, -420, 4), new(10, -20, 4));
        for (var i = 0; i < 5; i++)
            c.Ball(StationLight.Snow, new(MathF.Sin(i * 1.3f) * 16, 0, MathF.Cos(i * 1.3f) * 12), new Vector3(22, 10, 20), i == 0 ? 0 : 5);
    });

    /// <summary>Two posts, a line, a shirt that has given up, and a gap for whoever marches.</summary>
    public static Sculpture WashingLine { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Oak.Lit(0.1f), 4.4f, 4, 0, new(side * 80, 2, 0), new(side * 77, -158, 0));
            c.Rod(Oak.Lit(0.1f), 2.6f, 2.6f, 0, new(side * 77 - 14, -150, 0), new(side * 77 + 14, -150, 0));
            c.Ball(StationLight.Snow, new(side * 80, 0, 0), new Vector3(18, 9, 16));
        }
        // The ends are the post tops, 77 out and not 80 because the posts lean inwards. The line
        // sags to -144, and the shirt's collar at -142 hangs just under it.
        c.Bend(Line, 1.3f, 1.3f, 0, new(-77, -152, 0), new(-28, -144, 0), new(28, -144, 0), new(77, -152, 0));
        using (c.At(-38, -92, 0))
        {
            Material shirt = new(new(236, 184, 92), Grain.Cloth);
            c.Cut(shirt, "M-15 -50L15 -50L34 -18L24 -12L16 -24L17 14L-17 14L-16 -24L-24 -12L-34 -18Z", 7, 2);
            c.Rod(shirt.Lit(-0.2f), 2, 2, 0, new(-8, -50, 2), new(0, -43, 4), new(8, -50, 2));
            for (var i = 0; i < 3; i++)
                c.Ball(Makings.Dark, new(0, -36 + i * 15, 4), 1.5f);
        }
    });

    /// <summary>Where the johns hang on their line.</summary>
    public static readonly Vector3 JohnsAt = new(38, -46, 4);

    /// <summary>He reads the station's newspaper, for he has time.</summary>
    public static Sculpture Snowman { get; } = new(c =>
    {
        var snow = StationLight.Snow.Lit(0.06f);
        c.Ball(snow, new(0, -30, 0), new Vector3(40, 36, 36));
        c.Ball(snow, new(0, -76, 0), new Vector3(29, 27, 26), join: 5);
        c.Ball(snow, new(0, -112, 2), new Vector3(20, 19, 19), join: 3);
        var coal = new Material(new(52, 50, 66), Grain.Stone);
        foreach (var side in new[] { -1, 1 })
            c.Ball(coal, new(side * 7, -115, 19.4f), 2.8f);
        c.Rod(new(new(238, 130, 50), Grain.Wood), 3.2f, 0.7f, 0, new(0, -110, 18), new(3, -107, 37));
        // The middle coals are lower, at about -100 against -103 at the ends, which makes a smile.
        // The outer ones go back by 1 to follow the round face.
        for (var i = -2; i <= 2; i++)
            c.Ball(coal, new(i * 4, -103 + (2 - MathF.Abs(i)) * 1.6f, 19.6f - MathF.Abs(i) * 0.5f), 1.4f);
        Material hat = new(new(224, 100, 70), Grain.Cloth, 1, 1), scarf = new(new(70, 140, 150), Grain.Cloth, 1, 1);
        c.Ball(hat, new(0, -126, 0), new Vector3(20, 14, 19));
        // Eighteen ribs, 20 degrees apart, close the circle; light and dark take turns, which
        // works out because the count is even.
        for (var i = 0; i < 18; i++)
            using (c.At(0, -121, 0, i * 20))
                c.Rod(hat.Lit(i % 2 * 0.16f - 0.04f), 3, 3, i == 0 ? 0 : 0.5f, new(0, 2, 18.6f), new(0, -5, 18.6f));
        c.Ball(StationLight.Snow, new(0, -143, 0), 6.4f);
        using (c.At(0, -95, 1, 0, 84))
            c.Ring(scarf, default, 18, 5);
        c.Cut(scarf.Lit(0.06f), 12, -92, 21, "M-5 0L5 0L7 30L-4 30Z", 3);
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Walnut, 2.2f, 1.4f, 0, new(side * 24, -80, 6), new(side * 40, -72, 20), new(side * 22, -70, 40));
            // The three twigs start where the arm ends, at (22, -70, 40) to either side, and reach
            // 4 further forward to the newspaper's depth of 44.
            for (var i = -1; i <= 1; i++)
                c.Rod(Walnut, 1, 0.5f, 0, new(side * 22, -70, 40), new(side * 16, -72 + i * 6, 44));
        }
        using (c.At(0, -54, 44, 0, -22, scale: 2.1f))
            c.Put(Finds.Newspaper);
    });

    /// <summary>
    /// Places a cut outline at a point, with a fixed edge of 1. The short call inside goes to
    /// Clay's own Cut.
    /// </summary>
    private static void Cut(this Clay c, Material m, float x, float y, float z, string outline, float thick)
    {
        using (c.At(x, y, z))
            c.Cut(m, outline, thick, 1);
    }

    /// <summary>Under his arm, so that both hands are free to turn the page.</summary>
    public static Sculpture Torch(bool isLit) => new(c =>
    {
        // Lit and unlit share this placing, so one picture can take the place of the other without
        // the torch moving.
        using var held = c.At(26, -94, 22, 0, 30, 22);
        c.Turned(Glaze(Mustard), "M0 0L4 0L4 24L0 24Z", 0.6f);
        c.Turned(Steel, "M0 22L4 22L7.6 30L7.6 35L0 35Z", 0.5f);
        c.Turned(isLit ? new(new(255, 236, 160), Grain.None) { Glow = 0.9f } : Glaze(new(112, 116, 134)), "M0 34L6.4 34L6.4 36.4L0 36.4Z", 0.4f);
        if (isLit)
            c.Block(Glaze(Red), new(0, 10, 4), new(2.6f, 5, 2), 0.6f);
    });

    /// <summary>A round hole that somebody keeps open, and whoever looks out of it.</summary>
    public static Sculpture IceHole { get; } = new(c =>
    {
        c.Turned(StationLight.Ice.Lit(0.14f), "M0 0L60 0L57 -5L46 -6L44 0Z", 1.4f);
        // One wider than the rim's inner edge of 44, so no gap opens between water and ice.
        c.Turned(Sea, "M0 -1L45 -1L45 -2.4L0 -2.4Z", 0.2f);
        foreach (var radius in new[] { 16f, 27 })
            c.Hoop(Glass(new(110, 176, 206)), -2.6f, radius, 0.6f, -14, 4);
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9 + 0.3f);
            // Remainders stand in for chance: the lumps look thrown down, yet come out the same at
            // each build. For i = 3 the fourth and fifth values are 141 and 51 % 20 = 11.
            using (c.At(sin * 58, -4, cos * 54, i * 47, i * 17 % 20, i * 13 % 20))
                c.Block(StationLight.Ice.Lit(0.2f + i % 3 * 0.08f), default, new(17, 9 + i % 3 * 4, 14), 2);
        }
    });

    /// <summary>In his flipper, once he has it.</summary>
    public static Sculpture SealsSpoon { get; } = new(c =>
    {
        using (c.At(20, -8, 17, 0, -6, 16, 1.4f))
            c.Put(Finds.Spoon);
    });

    /// <summary>Somebody fishes for spoons. From the string hangs a magnet.</summary>
    public static Sculpture FishingStick { get; } = new(c =>
    {
        c.Rod(Material.Oak, 2.6f, 1.8f, 0, new(74, -2, 20), new(40, -36, 10), new(22, -56, 6));
        // The string begins at the stick's last point; move one and the other has to follow.
        c.Rod(Line, 0.7f, 0.7f, 0, new(22, -56, 6), new(22, -35, 10));
        foreach (var (x, z) in new[] { (72f, 26f), (78, 14) })
            c.Ball(StationLight.Snow, new(x, 0, z), new Vector3(9, 8, 8));
    });

    /// <summary>
    /// Builds the seal from a body that begins 8 below the ice and a head melted onto it. With
    /// hasSpoon the spoon becomes part of the model; the room passes false and adds SealsSpoon as a
    /// picture of its own.
    /// </summary>
    public static Sculpture Seal(bool hasSpoon) => new(c =>
    {
        c.Bend(Fur, 20, 9.4f, 0, new(0, 8, -9), new(0, -10, -8), new(0, -30, 3));
        c.Ball(Fur, new(0, -37, 6), new Vector3(14, 12.6f, 13), join: 5);
        // Taken right after the head is laid, before eyes and whiskers follow, since the spots
        // below need the head's own surface.
        var head = c.Last;
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Fur.Lit(0.26f), new(side * 4.6f, -33, 18), new Vector3(5.8f, 4.6f, 4));
            for (var i = -1; i <= 1; i++)
                c.Bend(White, 0.5f, 0.4f, 0, new(side * 8, -33 + i, 20), new(side * 13, -33 + i * 3, 21), new(side * 17, -31 + i * 4, 19));
            c.Ball(AnimalEye, new(side * 7, -41, 16.4f), new Vector3(3.4f, 3.8f, 2.4f));
            c.Ball(White, new(side * 7 - 1, -42.6f, 18.6f), 1);
        }
        c.Ball(Makings.Dark, new(0, -36, 21), new Vector3(3, 2.2f, 1.8f));
        for (var i = -1; i <= 1; i++)         // a flipper
            c.Bend(Fur.Lit(-0.1f), 4.4f, 1.8f, i < 0 ? 0 : 1.6f, new(9, -17, 1), new(19 + i * 1.4f, -11, 9), new(23 + i * 5, -17 + i * i * 2 + i * 2, 13));
        if (hasSpoon)
            c.Put(SealsSpoon);
        for (var i = 0; i < 12; i++)
        {
            // Turning by 2.4, close to the golden angle, spreads the spots without rows. Height is
            // below zero and depth at most zero, so they land on the upper back of the head and
            // keep off the face.
            var way = new Vector3(MathF.Sin(i * 2.4f), -0.3f - i * 0.05f, -MathF.Abs(MathF.Cos(i * 2.4f)) * 0.6f);
            c.Ball(Fur.Lit(-0.24f), c.Skin(new(0, -37, 6), way, head), new Vector3(2, 1.4f, 1.6f));
        }
    });

    private static readonly Material AnimalEye = new(new(30, 26, 40), Grain.None, 1, 0, 0.9f);

    /// <summary>For post, wood, and whoever doesn't walk.</summary>
    public static Sculpture Sledge { get; } = new(c =>
    {
        foreach (var z in new[] { -22f, 22 })
        {
            c.Bend(StationLight.Red, 2.8f, 2.6f, 0, new(-62, -3, z), new(-20, -3, z), new(34, -3, z), new(56, -9, z), new(66, -25, z), new(56, -38, z));
            foreach (var x in new[] { -48f, -6, 34 })
                c.Rod(Oak, 2.2f, 2.2f, 0, new(x, -4, z), new(x, -23, z * 0.9f));
        }
        // Slats 9.4 wide at steps of 10 leave gaps of 0.6.
        for (var i = 0; i < 5; i++)
            c.Block(Oak.Lit(0.2f - i % 2 * 0.08f), new(-8, -25, i * 10 - 20), new(104, 4, 9.4f), 1.2f);
        c.Rod(StationLight.Red, 2.4f, 2.4f, 0, new(56, -38, -24), new(56, -38, 24));
        // A rug, folded twice: stripes, and a fringe at either end.
        Material rug = new(new(52, 116, 122), Grain.Cloth, 1, 1.4f), stripe = new(new(236, 186, 92), Grain.Cloth, 1, 1.4f), red = new(new(196, 70, 60), Grain.Cloth, 1, 1.4f);
        foreach (var (layer, deep) in new[] { 44f, 42, 43 }.Index())
        {
            // Layers are 2.4 apart but 2.6 thick, so they press into each other by 0.2. The lowest
            // rests at -27.1, on slats whose top is -27.
            var y = -28.4f - layer * 2.4f;
            c.Block(rug.Lit(layer * 0.05f), new(-28 + layer, y, 0), new(50, 2.6f, deep), 1.2f);
            // Stripes are 0.2 thicker than the rug and 0.1 higher, so they stand out on top and
            // stay flush below.
            foreach (var (x, wide, wool) in new[] { (-17f, 5f, stripe), (-9, 3, red), (9, 3, red), (17, 5, stripe) })
                c.Block(wool, new(-28 + layer + x, y - 0.1f, 0), new(wide, 2.8f, deep + 0.3f), 0.9f);
            // The threads begin at the rug's edge: its middle is -28 + layer and half its width is
            // 25, hence -3 + layer.
            for (var i = 0; i < 13; i++)
                c.Rod(stripe.Lit(i % 2 * 0.08f), 0.7f, 0.4f, 0, new(-3 + layer, y, i * 3.2f - 19), new(2.4f + layer + i % 3 * 0.5f, y + 1, i * 3.2f - 19.4f));
        }
        c.Bend(Line, 1.2f, 1.2f, 0, new(58, -36, 10), new(80, -20, 14), new(92, -2, 24), new(74, -1, 34), new(50, -1, 38));
    });

    /// <summary>Next winter, sorted.</summary>
    public static Sculpture Woodpile { get; } = new(c =>
    {
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 7 - row; i++)
                using (c.At(i * 17 - (6 - row) * 8.5f + row % 2, -8 - row * 15, i * 3 % 5, i * 7 % 9 - 4, 90))
                {
                    c.Turned(HutFinds.Bark.Lit((i + row) % 3 * 0.07f), "M0 -24L8.2 -24L8 24L0 24Z", 0.7f);
                    c.Turned(new(new SKColor(230, 184, 124).Lit((i * 3 + row) % 4 * 0.04f - 0.08f), Grain.Wood, 1, 0.6f), "M0 -25L7.2 -25L7.2 -24L0 -24Z", 0.3f);
                    c.Hoop(new(new(176, 122, 76), Grain.Wood), -25.1f, 4.4f, 0.4f);
                }
    });

    /// <summary>Clear as a window, and as thick as a hand.</summary>
    public static Sculpture CoatOfIce { get; } = new(c =>
    {
        var ice = new Material(new(150, 206, 240), Grain.None, 1, 0, 0.6f) { Clear = 0.5f };
        c.Cut(ice, "M-72 1C-74 -14 -64 -22 -58 -26C-54 -40 -46 -44 -40 -52C-30 -70 26 -70 36 -54C46 -46 52 -38 58 -26C66 -20 76 -12 74 1Z", 62, 4);
        for (var i = 0; i < 12; i++)        // it has dripped, and thought better of it
        {
            var x = i * 9.4f - 50;
            // Drips start on an arch, at about -58 in the middle and -43 at x = -50. The root
            // fails beyond x = 74.8; twelve drips end at 53.4, and a fifteenth would be too many.
            var top = -58 * MathF.Sqrt(1 - x * x / 5600);
            c.Rod(ice with { Clear = 0.3f }, 2.4f, 0.4f, 0, new(x, top, 33), new(x, top + 11 + i * 7 % 5 * 3, 34.4f));
        }
    });

    /// <summary>"Next collection: July."</summary>
    public static Sculpture LetterBox { get; } = new(c =>
    {
        c.Rod(Oak.Lit(0.1f), 4, 4.4f, 0, new(0, -84, 0), new(0, 2, 0));
        c.Block(Glaze(Mustard), new(0, -102, 2), new(34, 40, 24), 6);
        // The box's front is at z = 14. Slot, paper and the bars on the paper end at 15, 14.7 and
        // 15.3, so none is buried in what lies behind it.
        c.Block(Makings.Dark, new(0, -110, 14), new(22, 3.4f, 2), 1);
        c.Block(Paper, new(0, -96, 14.2f), new(18, 12, 1), 0.4f);
        c.Block(Glaze(new(58, 110, 150)), new(0, -98, 15), new(13, 1.6f, 0.6f), 0.2f);
        c.Block(Glaze(new(58, 110, 150)), new(-2, -94, 15), new(9, 1.6f, 0.6f), 0.2f);
        Snow(c, 0, -121, 2, 20, 13, 6);
    });
}
