/*
 * Models and draws the ship's pictorial signs in four ways: as clay sculptures, as enamel badges,
 * as soft shadows on a wall and as pen sketches. The painter versions of Sign and Badge go through
 * Of and Badge to a Sculpture, whose clay is shaped by the large switch at the end; Shadow and
 * Sketch skip the clay and paint flat paths. They share one frame: the origin in the middle, y
 * growing downwards, and a sign about ten units long, so a caller's size is divided by ten. No
 * state is kept between calls.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

internal enum Sign
{
    Flame, Feather, Drop, Spiral, Bolt, Bulb, Propeller, Door, Flywheel, Helm, Anchor, Bell, Leaf, Waves, Sack, Compass,
        Book, Ear, Hand,
    /// <summary>
    /// These four are the signs that Shadow has outlines for; it draws a fish for any value other
    /// than swallow, boat or key.
    /// </summary>
    Swallow, Boat, Key, Fish,
}

/// <summary>What stands on this ship instead of words: signs of enamel and brass that a finger could read in the dark.</summary>
internal static class ShipSigns
{
    private static readonly Material Cream = Makings.Glaze(new(226, 214, 186));

    /// <summary>
    /// Flat outlines in the ten-unit frame. The key's bow is two arcs that stop 0.01 short of their
    /// start, because an arc that ends where it began draws nothing. The inner arc runs the
    /// opposite way round, which leaves a hole under a winding fill, while shaft and teeth run the
    /// same way and merge where they overlap. Both circles centre on y = -2.7, with radii 2.3 and
    /// 1.1, so the bow is 1.2 wide.
    /// </summary>
    private const string Hull = "M-4.8 1.8L4.8 1.8L3 4.6L-3 4.6Z", Sails = "M0.5 -5L4.2 1L0.5 1ZM-0.4 -3.8L-0.4 1L-3.6 1Z",
        FishOutline = "M0 -5C3.2 -3 3.2 0.6 0.7 3L2.8 5L-2.8 5L-0.7 3C-3.2 0.6 -3.2 -3 0 -5Z",
        KeyOutline = "M0 -5A2.3 2.3 0 1 1 -0.01 -5ZM0 -3.8A1.1 1.1 0 1 0 0.01 -3.8ZM-0.6 -0.6L0.6 -0.6L0.6 5L-0.6 5Z"
        + "M0.5 2L2.3 2L2.3 3L0.5 3Z"
            + "M0.5 3.8L2.7 3.8L2.7 5L0.5 5Z";

    /// <summary>By itself; ten of its units are as long as it is.</summary>
    public static Sculpture Of(Sign sign, Material m) => new Sculpture(c => c.Sign(sign, m)).Seen(0, 0);

    /// <summary>On a round plate of enamel, as wide as 14 units.</summary>
    public static Sculpture Badge(Sign sign, Material m, Material? field = null) => new Sculpture(c => c.Badge(sign, m, field))
        .Seen(0, 0);

    /// <summary>
    /// Builds the plate behind the sign, then the sign itself through the clay Sign below. A null
    /// field gives cream enamel.
    /// </summary>
    public static void Badge(this Clay c, Sign sign, Material m, Material? field = null)
    {
        // The plate is turned about an upright axis, so it is tipped by 90 to face the viewer and
        // set back to leave the sign in front of it.
        using (c.At(0, 0, -1.2f, 0, 90))
        {
            // In these profiles x is the radius: brass reaches 7.6 and enamel 6.8, which leaves a
            // brass rim 0.8 wide. The plate is thus 15.2 units across, and the painter's Badge
            // divides by 15: size 30 gives scale 2 and a plate 30.4 wide.
            c.Turned(Material.Brass, "M0 0.8L7.6 0.8L7.6 -0.5L0 -0.5Z", 0.3f);
            c.Turned(field ?? Cream, "M0 0.4L6.8 0.4L6.6 -0.9L0 -0.9Z", 0.25f);
        }
        // At 0.92 a sign reaching 5 units from the middle reaches 4.6, well inside the enamel's
        // 6.6 face.
        using (c.At(0, 0, 0, scale: 0.92f))
            c.Sign(sign, m);
    }

    /// <summary>Screwed onto a painted plate.</summary>
    public static void Sign(this Painter p, Sign sign, float x, float y, float size, Material? m = null) =>
        p.PutAt(Of(sign, m ?? Material.Brass), x, y, size / 10, Footing.Lying);

    /// <summary>The same on its round plate.</summary>
    public static void Badge(this Painter p, Sign sign, float x, float y, float size, Material m, Material? field = null) =>
        p.PutAt(Badge(sign, m, field), x, y, size / 15, Footing.Lying);

    /// <summary>What it throws on a wall: swallow, boat, key or fish.</summary>
    public static void Shadow(this Painter p, Sign sign, float x, float y, float size, float turn, float soft)
    {
        var ink = new SKColor(40, 30, 46).Fade(0.92f);
        // The enum needs its namespace here because a bare Sign inside this class finds the
        // methods of that name.
        if (sign == Level05.Sign.Swallow)
        {
            // The swallow's outline is drawn in a frame ten times larger, hence size / 100. The
            // softness is multiplied by 10 to make up for it: at size 200 and soft 0.5, 5 × 2
            // equals the 0.5 × 20 that the other signs get.
            using var flies = p.At(x, y, turn, size / 100);
            using var bird = Paths.Parse(Engraving.SwallowOutline);
            p.SoftFill(bird, ink, soft * 10);
            return;
        }
        // Opened only after the swallow has returned, since a second placing on top of the first
        // would multiply both scales.
        using var place = p.At(x, y, turn, size / 10);
        string[] outlines = sign switch
        {
            Level05.Sign.Boat => [Hull, Sails],
            Level05.Sign.Key => [KeyOutline],
            _ => [FishOutline],
        };
        // Hull and sails are filled one after the other, and the gap between them, from y = 1 to
        // 1.8, is what separates them in the shadow.
        foreach (var outline in outlines)
            using (var path = Paths.Parse(outline))
                p.SoftFill(path, ink, soft);
    }

    /// <summary>Drawn by hand, with a pen that had seen better days.</summary>
    public static void Sketch(this Painter p, Sign sign, float x, float y, float size, SKColor ink)
    {
        // The tilt comes from the position, so a sketch leans the same way each time it is painted
        // but differs from its neighbours. At x = 120, y = 45 the remainder of 165 by 7 is 4,
        // giving a tilt of 1; sums of zero or more stay from -3 to just under 4.
        using var place = p.At(x, y, (x + y) % 7 - 3, size / 10);
        // The cast on the first arm gives the whole switch a type, which foreach needs because a
        // bare collection expression has none. Each string becomes its own pen stroke, and a sign
        // without an arm of its own gets the last one, an open book.
        foreach (var stroke in sign switch
        {
            Level05.Sign.Anchor => (string[])["M0 -3.2L0 4.6", "M-2 -1.8L2.1 -1.9",
                "M-4 1C-3.6 4 -1.4 4.6 0 4.7C1.6 4.6 3.6 4 4.1 0.9", "M0.1 -5A1 1 0 1 1 -0.1 -5",
                "M-4.6 1.9L-4 0.8L-3 1.6", "M4.7 1.9L4.1 0.7L3.1 1.6"],
            Level05.Sign.Bell => ["M-4.3 3.2C-2.6 2 -3 0 -2.6 -1.6C-2 -4.6 2 -4.7 2.6 -1.6C3 0 2.6 2 4.4 3.1L-4.2 3.3",
                "M-0.8 3.5C-0.6 5 0.8 5 0.9 3.4", "M0 -4.2L0 -5.2", "M-1.4 -1.6C-1.6 0 -1.6 1 -2 2"],
            Level05.Sign.Leaf => ["M0 4.9C-0.3 2 0.2 -1 0 -4.6", "M0 -4.8C3.4 -2.6 4 0.6 0.2 3C-4 0.6 -3.3 -2.8 0 -4.8",
                "M0 -1.6L1.7 -2.6", "M0 -0.4L-1.9 -1.7", "M0.1 1L2.1 -0.4", "M0 1.8L-2 0.6"],
            Level05.Sign.Waves =>
                ["M-4.8 -2C-3.6 -3.6 -2.6 -3.4 -1.6 -2C-0.6 -0.9 0.6 -1.2 1.5 -2.2" + "C2.6 -3.5 3.8 -3.2 4.8 -1.9",
                "M-4.7 0.8C-3.5 -0.7 -2.5 -0.6 -1.5 0.7C-0.5 1.9 0.7 1.6 1.6 0.5C2.7 -0.7 3.8 -0.5 4.8 0.9",
                "M-4 3.6C-3 2.4 -2 2.5 -1.2 3.5C-0.3 4.5 0.8 4.3 1.7 3.3C2.5 2.5 3.4 2.7 4.2 3.6"],
            Level05.Sign.Sack => ["M-1.5 -2.6C-4.6 -0.6 -5 3.6 -3.2 4.4C-1 5 2 5 3.4 4.3C5 3.2 4.4 -0.8 1.5 -2.7",
                "M-1.8 -2.7L1.9 -2.5", "M-1.5 -2.8C-2.6 -4.4 -1.4 -4.6 0 -4.3C1.6 -4.8 2.6 -4.2 1.5 -2.7"],
            Level05.Sign.Flywheel => ["M0 -4.6A4.6 4.6 0 1 1 -0.3 -4.6", "M0 -3.3A3.3 3.3 0 1 1 -0.2 -3.3", "M0 -3.2L0.1 3.3",
                "M-2.9 -1.7L2.8 1.7", "M-2.8 1.8L2.9 -1.6"],
            Level05.Sign.Compass => ["M0 -4.6A4.6 4.6 0 1 1 -0.3 -4.6", "M2 -2.8L0.9 0.6L-2 2.9L-0.8 -0.5Z", "M0 -4.4L0 -3.6",
                "M0 4.4L0 3.7", "M-4.4 0L-3.7 0", "M4.4 0L3.6 0"],
            Level05.Sign.Propeller => ["M0 -0.8C-2.4 -2 -1.6 -5 0.4 -4.8C2 -4.4 1.4 -2 0.3 -0.9",
                "M0.8 0.3C2.6 -1.2 5 0.6 4.2 2.4C3.2 3.8 1 2 0.6 0.8",
                "M-0.7 0.4C-0.4 2.8 -3 4.2 -4.2 2.6C-4.8 1 -2.4 -0.2 -0.8 0.1", "M0 -0.9A0.9 0.9 0 1 1 -0.1 -0.9"],
            _ => ["M0 -2.6C-1.6 -3.8 -3.4 -3.8 -4.8 -3.2L-4.7 3.2C-3.3 2.6 -1.5 2.8 0 3.8C1.6 2.7 3.2 2.6 4.8 3.1"
                + "L4.7 -3.3C3.2 -3.8 1.5 -3.8 0 -2.6L0 3.6",
                "M-3.8 -1.6L-1.2 -1.2", "M-3.8 0L-1.2 0.4", "M1.1 -1.2L3.8 -1.7", "M1.2 0.5L3.7 0"],
        })
            using (var line = Paths.Parse(stroke))
                p.Line(line, ink, 0.52f);
    }

    /// <summary>
    /// Shapes one sign around the origin, with larger z nearer the viewer. The placings opened with
    /// using must enclose the parts they move, as they end with their block.
    /// </summary>
    public static void Sign(this Clay c, Sign sign, Material m)
    {
        // Raised details use a lighter shade of the caller's own material, so they stand out
        // whatever it is.
        var light = m.Lit(0.25f);
        // There is no default case: a new enum member without a case here would add no clay and
        // raise no error.
        switch (sign)
        {
            case Level05.Sign.Flame:
                c.Cut(m, "M0.5 -5C1 -2.6 3.6 -1.4 3.6 1.6C3.6 3.8 2 5 0 5C-2 5 -3.6 3.8 -3.6 1.6C-3.6 0 -2.8 -1 -2.2 -2.2"
                    + "C-1.6 -1.4 -1.2 -1 -0.8 -0.8C-0.2 -2 0.6 -3.4 0.5 -5Z", 1.4f, 0.4f);
                using (c.At(0, 0, 0.6f))
                    c.Cut(light, "M0 0C0.8 1 1.7 1.8 1.7 3C1.7 4 0.9 4.5 0 4.5C-0.9 4.5 -1.7 4 -1.7 3C-1.7 1.8 -0.8 1 0 0Z",
                        1, 0.3f);
                break;
            case Level05.Sign.Feather:
                using (c.At(0, 0, 0, roll: 34))
                {
                    c.Cut(m, "M0 -5.2C2.8 -3.4 2.6 0.6 0.7 2.8L-0.7 2.8C-2.6 0.6 -2.8 -3.4 0 -5.2Z", 1.1f, 0.4f);
                    c.Bend(light, 0.28f, 0.34f, 0, new(0, -4.4f, 0.6f), new(0.2f, 0, 0.7f), new(0, 5.4f, 0.4f));
                    // Four pairs of barbs start at y = -2.4, -1.1, 0.2 and 1.5, and their tips lie
                    // 0.9 higher, so they slant towards the feather's point.
                    for (var i = 0; i < 4; i++)
                        foreach (var side in new[] { -1, 1 })
                            c.Rod(light, 0.16f, 0.12f, 0, new(0, -2.4f + i * 1.3f, 0.6f),
                                new(side * 1.7f, -3.3f + i * 1.3f, 0.5f));
                }
                break;
            case Level05.Sign.Drop:
                c.Cut(m, "M0 -5C1.6 -2 3.6 0 3.6 2C3.6 4 2 5 0 5C-2 5 -3.6 4 -3.6 2C-3.6 0 -1.6 -2 0 -5Z", 1.8f, 0.8f);
                c.Ball(light, new(-1.3f, 2.2f, 0.9f), new Vector3(0.7f, 1.2f, 0.3f));
                break;
            case Level05.Sign.Spiral:
                // Thirty points, half a radian apart, start just above the middle and wind
                // clockwise. The last is at 14.5 radians, about 2.3 turns, with radius 4.6.
                // Neighbouring turns lie about 1.8 apart, which limits how thick the rod can be
                // before they merge.
                c.Rod(m, 0.62f, 0.8f, 0, [.. Enumerable.Range(0, 30).Select(i =>
                {
                    var (sin, cos) = MathF.SinCos(i * 0.5f);
                    return new Vector3(sin * (0.4f + i * 0.145f), -cos * (0.4f + i * 0.145f), 0);
                })]);
                break;
            case Level05.Sign.Bolt:
                c.Cut(m, "M1.9 -5L-3.2 0.9L-0.5 0.9L-1.9 5L3.2 -1.2L0.6 -1.2Z", 1.4f, 0.25f);
                break;
            case Level05.Sign.Bulb:
                c.Ball(m, new(0, -1.5f, 0), new Vector3(3.3f, 3.4f, 1.3f));
                c.Block(m, new(0, 1.9f, 0), new(3, 1.8f, 1.8f), 0.5f, join: 1.4f);
                // The right end of each rod is 0.2 higher than the left, which makes the two read
                // as a screw thread.
                foreach (var y in new[] { 3.2f, 4.4f })
                    c.Rod(light, 0.5f, 0.5f, 0, new(-1.3f, y, 0.2f), new(1.3f, y - 0.2f, 0.2f));
                // The filament follows the front of the glass, which bulges to z = 1.3; placed
                // deeper it would vanish inside the solid ball.
                c.Bend(light, 0.24f, 0.24f, 0, new(-1, 0.6f, 1.1f), new(-0.9f, -2, 1.2f), new(0, -0.8f, 1.4f),
                    new(0.9f, -2, 1.2f), new(1, 0.6f, 1.1f));
                break;
            case Level05.Sign.Propeller:
                // The blades are shifted 0.5 sideways before rolling, so all three lean the same
                // way round the hub.
                for (var i = 0; i < 3; i++)
                    using (c.At(0, 0, 0, roll: i * 120))
                        c.Ball(m, new(0.5f, -3, 0), new Vector3(1.6f, 2.5f, 0.7f));
                c.Ball(light, new(0, 0, 0.4f), 1.2f);
                break;
            case Level05.Sign.Door:
                // The curve's handles lie at y = -5.8, but the arch itself peaks at about -4.85,
                // so the door keeps within the ten units.
                c.Cut(m, "M-3.3 5L-3.3 -2C-3.3 -5.8 3.3 -5.8 3.3 -2L3.3 5Z", 1.3f, 0.3f);
                using (c.At(0, 0, 0.6f))
                    c.Cut(light, "M-2.1 3.9L-2.1 -1.8C-2.1 -4.2 2.1 -4.2 2.1 -1.8L2.1 3.9Z", 0.8f, 0.25f);
                c.Ball(m.Lit(-0.4f), new(1.3f, 0.8f, 1.2f), 0.5f);
                break;
            case Level05.Sign.Flywheel:
                c.Ring(m, default, 4.1f, 0.85f);
                // Each rod crosses the whole wheel, so three rods 60 apart make six spokes.
                for (var i = 0; i < 3; i++)
                    using (c.At(0, 0, 0, roll: i * 60))
                        c.Rod(m, 0.45f, 0.45f, 0, new(0, -4, 0), new(0, 4, 0));
                c.Ball(light, new(0, 0, 0.3f), new Vector3(1.3f, 1.3f, 0.9f));
                break;
            case Level05.Sign.Helm:
                c.Ring(m, default, 3, 0.6f);
                // Four full-width rods make eight spokes; they run to 4.8, past the ring at 3, and
                // the ends become the handles.
                for (var i = 0; i < 4; i++)
                    using (c.At(0, 0, 0, roll: i * 45))
                        c.Rod(m, 0.42f, 0.42f, 0, new(0, -4.8f, 0), new(0, 4.8f, 0));
                c.Ball(light, new(0, 0, 0.3f), new Vector3(1.1f, 1.1f, 0.8f));
                break;
            case Level05.Sign.Anchor:
                c.Ring(m, new(0, -4, 0), 0.9f, 0.36f);
                c.Rod(m, 0.55f, 0.6f, 0, new(0, -3, 0), new(0, 4.4f, 0));
                c.Rod(m, 0.45f, 0.45f, 0, new(-2, -1.8f, 0), new(2, -1.8f, 0));
                c.Bend(m, 0.5f, 0.5f, 0, new(-4, 1, 0), new(-3, 3.6f, 0), new(0, 4.8f, 0), new(3, 3.6f, 0), new(4, 1, 0));
                // The flukes sit on the two end points of the curved arms, so they must move
                // together with them.
                foreach (var side in new[] { -1, 1 })
                    c.Ball(m, new(side * 4, 1, 0), new Vector3(0.8f, 0.9f, 0.6f));
                break;
            case Level05.Sign.Bell:
                // The clapper reaches 4.3 + 0.9 = 5.2 below the middle; the scale brings that back
                // to about 5.
                using (c.At(0, 0, 0, scale: 0.96f))
                {
                    c.Cut(m,
                        "M0 -4.4C2.6 -4.2 2.6 -0.8 3 1C3.2 2.2 4.2 2.6 4.4 3.6L-4.4 3.6C-4.2 2.6 -3.2 2.2 -3 1"
                            + "C-2.6 -0.8 -2.6 -4.2 0 -4.4Z",
                        1.9f, 0.7f);
                    c.Ball(light, new(0, 4.3f, 0), 0.9f);
                    c.Ring(m, new(0, -4.7f, 0), 0.6f, 0.28f);
                }
                break;
            case Level05.Sign.Leaf:
                c.Cut(m, "M0 -5C1 -4 1.4 -3.4 1.2 -2.6C2.4 -3 3 -2 2.4 -0.8C3.8 -0.8 3.8 0.8 2.6 1.6C3 2.8 1.6 3.2 0.5 3.2"
                    + "L-0.5 3.2C-1.6 3.2 -3 2.8 -2.6 1.6C-3.8 0.8 -3.8 -0.8 -2.4 -0.8C-3 -2 -2.4 -3 -1.2 -2.6"
                        + "C-1.4 -3.4 -1 -4 0 -5Z",
                        1.1f, 0.35f);
                c.Rod(light, 0.26f, 0.36f, 0, new(0, -3.6f, 0.6f), new(0, 5, 0.3f));
                break;
            case Level05.Sign.Waves:
                // Three equal waves, 2.7 apart. In the top row, for example, the points swing
                // between y = -2.1 and -3.4.
                for (var row = -1; row <= 1; row++)
                    c.Bend(m, 0.55f, 0.55f, 0, new(-4.6f, row * 2.7f + 0.6f, 0), new(-3, row * 2.7f - 0.7f, 0),
                        new(-1.4f, row * 2.7f + 0.6f, 0),
                        new(0.2f, row * 2.7f - 0.7f, 0), new(1.8f, row * 2.7f + 0.6f, 0), new(3.4f, row * 2.7f - 0.7f, 0),
                        new(4.6f, row * 2.7f + 0.4f, 0));
                break;
            case Level05.Sign.Sack:
                c.Ball(m, new(0, 1.4f, 0), new Vector3(3.9f, 3.6f, 1.5f));
                // The two balls only just touch, at y = -2.2 (1.4 - 3.6 and -3.4 + 1.2), so the
                // join is what gives the sack a neck. The cord on the next line lies over that
                // spot.
                c.Ball(m, new(0, -3.4f, 0), new Vector3(1.9f, 1.2f, 0.9f), join: 1.2f);
                c.Rod(light, 0.4f, 0.4f, 0, new(-1.4f, -2.1f, 0.7f), new(1.4f, -2.1f, 0.7f));
                break;
            case Level05.Sign.Compass:
                c.Ring(m, default, 4.2f, 0.65f);
                using (c.At(0, 0, 0, roll: 34))
                {
                    c.Cut(m, "M0 -3.8L1.2 0L0 3.8L-1.2 0Z", 0.9f, 0.15f);
                    c.Ball(light, new(0, 0, 0.5f), 0.6f);
                }
                break;
            case Level05.Sign.Book:
                // The pages turn in opposite directions about the spine to form an open book.
                foreach (var side in new[] { -1, 1 })
                    using (c.At(side * 2.4f, 0, 0, turn: side * 14, roll: side * 5))
                        c.Block(m, default, new(4.7f, 6.8f, 1), 0.35f);
                // The lines of writing are placed outside the pages' own frames, with their slope
                // written into the end points, so a change to the page angles has to be matched
                // here.
                for (var i = 0; i < 3; i++)
                    foreach (var side in new[] { -1, 1 })
                        c.Rod(light, 0.17f, 0.17f, 0, new(side * 1, -1.8f + i * 1.7f, 0.9f),
                            new(side * 3.8f, -2 + i * 1.7f, 1.2f));
                break;
            case Level05.Sign.Ear:
                c.Bend(m, 0.75f, 0.75f, 0, new(-0.2f, 4.6f, 0), new(1.8f, 3.2f, 0), new(2.4f, 0.8f, 0),
                    new(3.6f, -1.8f, 0), new(2.6f, -4.3f, 0),
                    new(0, -5, 0), new(-2.6f, -4, 0), new(-3.1f, -1.6f, 0));
                // The inner fold is thinner than the outer rim, so the two curves stay distinct.
                c.Bend(m, 0.55f, 0.55f, 0, new(-1.4f, -1.4f, 0), new(-0.6f, -2.9f, 0), new(1, -2.6f, 0), new(1.1f, -0.8f, 0),
                    new(-0.5f, 0.8f, 0), new(-0.2f, 2.4f, 0));
                break;
            case Level05.Sign.Hand:
                // This calls another overload, which takes the material first and a name, so the
                // method does not call itself.
                c.Sign(m, "hand", default, 10.4f, 1);
                break;
            case Level05.Sign.Swallow:
                // The swallow's outline is ten times larger than the others, so its depth and edge
                // are given in that scale too: 13 and 3.4 come out as 1.3 and 0.34.
                using (c.At(0, -0.6f, 0, scale: 0.1f))
                    c.Cut(m, Engraving.SwallowOutline, 13, 3.4f);
                break;
            case Level05.Sign.Boat:
                c.Cut(m, Hull, 1.5f, 0.3f);
                // The same two triangles as in Sails, cut singly in the lighter material; a change
                // of shape must be made in both places for the shadow to match.
                c.Cut(light, "M0.5 -5L4.2 1L0.5 1Z", 1, 0.2f);
                c.Cut(light, "M-0.4 -3.8L-0.4 1L-3.6 1Z", 1, 0.2f);
                break;
            case Level05.Sign.Key:
                // The solid key is built from simple shapes and does not use KeyOutline, so
                // editing one leaves the other as it was.
                c.Ring(m, new(0, -3.1f, 0), 1.7f, 0.62f);
                c.Rod(m, 0.62f, 0.62f, 0, new(0, -1.2f, 0), new(0, 4.6f, 0));
                c.Block(m, new(1.4f, 2.4f, 0), new(2, 1.1f, 1.1f), 0.2f);
                c.Block(m, new(1.6f, 4.4f, 0), new(2.4f, 1.2f, 1.1f), 0.2f);
                break;
            case Level05.Sign.Fish:
                // The fish stands upright, nose at y = -5 and tail at 5, and shares its outline
                // with the shadow; eye and fins exist only in clay.
                c.Cut(m, FishOutline, 1.5f, 0.4f);
                c.Ball(m.Lit(-0.5f), new(0.7f, -2.9f, 0.8f), 0.42f);
                foreach (var side in new[] { -1, 1 })
                    c.Ball(light, new(side * 2.2f, -0.6f, 0), new Vector3(0.9f, 1.4f, 0.5f));
                break;
        }
    }
}
