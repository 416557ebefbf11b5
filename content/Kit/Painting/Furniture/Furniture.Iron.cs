/*
 * Builds stoves, cabinets, plumbing and telephones as lists of simple solids laid onto a Clay,
 * with y growing downwards, so that a piece stands on y 0, its heights are negative and its front
 * faces +z. A Sculpture gets one drawing routine; a Fitted gets a second, which receives open and
 * draws the door, lid or drawer that moves. The swing is multiplied by open, so 0 leaves the part
 * shut. Each At opens a local frame that lasts as long as its using, and a hollow is cut after its
 * solid and before whatever lies inside. The filing cabinet's two routines share File.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Carpentry;
using static BrindleCove.Content.Kit.Colours;

namespace BrindleCove.Content.Kit;

/// <summary>Stoves, sinks, lockers, safes and what else comes from a smith or a plumber, in true sizes.</summary>
public static partial class Furniture
{
    /// <summary>A kitchen range in enamel. Something is always in its oven.</summary>
    public static Fitted Range { get; } = new(c =>
    {
        c.Feet(Iron, 92, 54, 6);
        c.Case(Butter, new(0, -46, 0), new(96, 72, 56), 6, 4);
        c.Block(Iron, new(0, -84, 1), new(102, 5, 62), 2);
        c.Block(Butter, new(0, -98, -28), new(100, 26, 4), 1.8f);
        c.Block(Butter.Lit(0.1f), new(0, -110, -24), new(100, 3, 14), 1.4f);
        // The four hobs are rings pitched by 90 degrees, since a ring otherwise stands upright and
        // faces the front.
        foreach (var (x, z) in new[] { (-26, 10), (26, 10), (-26, -14), (26, -14) })
            using (c.At(x, -87, z, 0, 90))
                c.Ring(Iron.Lit(0.3f), default, 9, 1.3f);
        c.Block(Butter, new(0, -75, 27), new(94, 15, 5), 1.8f);
        // With a step of 18 and a start of -27 the knobs land at x -27, -9, 9 and 27, centred on
        // the panel.
        for (var i = 0; i < 4; i++)
            c.Gauge(White, Tomato, new(i * 18 - 27, -75, 30.4f), 4.6f, 1);
        c.Rod(Steel, 0.8f, 0.8f, 0, new(-42, -34, 20), new(42, -34, 20));
        c.Block(Iron, new(0, -33, 8), new(60, 2, 34), 0.8f);
        c.Ball(Material.Oak.Of(new(208, 136, 66)) with { Grain = Grain.Leather }, new(0, -40, 10), new Vector3(24, 10, 14));
        for (var i = -1; i < 2; i++)
            c.Bend(Cream, 0.9f, 0.9f, 0, new(i * 11 - 4, -46, 19), new(i * 11, -49.6f, 13), new(i * 11 + 4, -48, 6));
        c.Turned(Tomato, "M0 -87L14 -87L15 -104L13 -104L12 -90L0 -90Z", 0.8f);
    }, (c, open) =>
    {
        // The frame sits on the door's lower edge, and the door is drawn upwards from it, from
        // about -0.5 to -53.5. Pitching the frame therefore drops the door forwards, and at open 1
        // it hangs 6 degrees past level.
        using (c.At(0, -13, 29, 0, 96 * open))
        {
            c.Block(Butter.Lit(0.08f), new(0, -27, 0), new(86, 53, 4), 2);
            c.Block(Dark, new(0, -24, 1.6f), new(56, 26, 2.4f), 1.4f);
            c.Rod(Brass, 1.5f, 1.5f, 0, new(-34, -47, 6), new(34, -47, 6));
            foreach (var x in new[] { -32, 32 })
                c.Rod(Brass, 1.2f, 1.2f, 0, new(x, -47, 1), new(x, -47, 6));
        }
    });

    /// <summary>Of tiles, warm all night. It has a bench for a cat.</summary>
    public static Fitted TileStove { get; } = new(c =>
    {
        c.Block(Navy.Lit(-0.2f), new(0, -6, 0), new(84, 12, 56), 2.4f);
        c.Block(Navy, new(0, -44, 0), new(76, 68, 50), 2);
        c.Ball(Dark, new(0, -34, 26), new Vector3(15, 15, 12), cut: true);
        c.Fire(new(0, -21, 18), 1);
        c.Block(Navy.Lit(0.14f), new(0, -81, 1), new(84, 6, 58), 2.6f);
        c.Block(Navy, new(0, -118, -4), new(62, 68, 40), 2);
        c.Block(Navy.Lit(0.14f), new(0, -155, -3), new(72, 7, 48), 3);
        c.Turned(Navy.Lit(0.06f), "M0 -158L26 -158C22 -168 8 -170 5 -176L0 -176Z", 0.8f);
        c.Ball(Brass, new(0, -178, 0), 4);
        // Rows 0 to 2 tile the wide lower body with four columns, rows 3 to 6 the narrow upper one
        // with three. Without the four places kept free for the door that makes 8 + 12 = 20 tiles.
        for (var row = 0; row < 7; row++)
            for (var i = 0; i < (row < 3 ? 4 : 3); i++)
            {
                // The two middle columns of rows 1 and 2 lie where the fire door closes, so a tile
                // there would stick through it.
                if (row is 1 or 2 && i is 1 or 2)
                    continue;
                // z is the front face of the body behind the tile: 50 / 2 = 25 below and -4 + 40 /
                // 2 = 16 above. Whoever moves or deepens a body has to change these too.
                var (x, y, z) = row < 3 ? (i * 18 - 27f, -66 + row * 18f, 25f) : (i * 19.4f - 19.4f, -141 + (row - 3) * 16f, 16f);
                c.Block((row + i) % 2 == 0 ? White : Mint, new(x, y, z),
                    new(row < 3 ? 16.4f : 17.6f, row < 3 ? 16.4f : 14.4f, 2.6f), 1.2f);
                // The remainder gives a thin diagonal of red dots: the first tile of row 0, then
                // column 0 in row 4, column 1 in row 5 and column 2 in row 6. The rest are navy.
                c.Ball((row * 3 + i) % 4 == 0 ? Tomato : Navy, new(x, y, z + 1.2f), new Vector3(3.4f, 3.4f, 0.7f));
            }
    }, (c, open) =>
    {
        // The hinge is the door's left edge, so its parts are drawn from x 0 to 34 rather than
        // around the middle.
        using (c.At(-17, -34, 27, -116 * open))
        {
            c.Block(Brass, new(17, 0, 0), new(34, 33, 2.6f), 1.2f);
            c.Block(Brass.Lit(0.2f), new(17, 0, 1), new(26, 25, 2.6f), 1.2f);
            c.Ball(White, new(30, 0, 4), 2);
        }
    });

    /// <summary>On one foot, with soap and a rubber duck.</summary>
    public static Sculpture Washbasin { get; } = new(c =>
    {
        c.Turned(Mint, "M0 0L17 0L16 -4L9 -8L7 -30L9 -58L0 -60Z", 1);
        c.Ball(Mint, new(0, -70, 2), new Vector3(34, 14, 25), join: 3);
        // This box reaches down to y -75 and takes the top off the ball, which leaves a level rim
        // for the basin.
        c.Block(Mint, new(0, -84, 0), new(80, 18, 60), 1, cut: true);
        // The hollow is centred 2 further forward than the bowl, so the rim is wider at the back,
        // where the tap stands at z -19.
        c.Ball(Mint.Lit(0.2f), new(0, -75, 4), new Vector3(28, 12, 19), cut: true);
        using (c.At(0, -75, 2, 0, 90, 0))
            c.Ring(Mint.Lit(0.1f), default, 25, 1);
        c.Bend(Steel, 1.8f, 1.6f, 0, new(0, -74, -19), new(0, -88, -18), new(0, -90, -8), new(0, -84, -3));
        c.Ball(Butter, new(17, -77, 8), new Vector3(6, 4.4f, 4.4f));
        c.Ball(Butter, new(20.6f, -82.6f, 8), 3.3f, join: 1);
        c.Ball(Tomato, new(24, -82, 8.6f), new Vector3(1.8f, 0.8f, 1.3f));
        c.Ball(Dark, new(21.6f, -83.6f, 11), 0.6f);
    });

    /// <summary>A tin locker that somebody has kicked.</summary>
    public static Fitted TinLocker { get; } = new(c =>
    {
        c.Feet(Iron, 46, 42, 4);
        c.Case(Olive, new(0, -92, 0), new(48, 172, 44), 2.4f);
        c.Block(Olive.Lit(-0.1f), new(0, -144, 2), new(43, 2, 38), 0.6f);
        // Index pairs each layer with its number, which sets its height, 3 above the one before.
        // The two outer layers are the thick ones, and the remainders shift and widen the others a
        // little so that the stack looks made by hand.
        foreach (var (i, layer) in new[] { Material.Linen.Of(new(224, 168, 100)), Olive.Lit(0.1f), Tomato, Butter,
            Material.Linen.Of(new(224, 168, 100)) }.Index())
            c.Block(layer, new(-4 + i % 2, -147.4f - i * 3, 6), new(24 + i % 3, i is 0 or 4 ? 4.4f : 2.6f, 22), 1.2f);
        var wool = Sock.Of(new(78, 110, 164));
        c.Bend(Steel, 0.8f, 0.8f, 0, new(4, -142, 4), new(4, -136, 6), new(4, -133, 4));
        // The garment is given as cross-sections from top to bottom, each with a centre and two
        // half-widths. The first lies at y -134, where the steel hook ends, so the two must move
        // together.
        c.Garment(wool, 1.6f, 0, (new(4, -134, 4), 4, 4), (new(4, -126, 4), 14, 7), (new(4, -96, 4), 12, 8),
            (new(4, -66, 4), 15, 9));
        foreach (var side in new[] { -1, 1 })
            c.Bend(wool.Lit(0.08f), 4.4f, 3.6f, 1, new(4 + side * 11, -124, 5), new(4 + side * 14, -100, 8),
                new(4 + side * 12, -80, 10));
        foreach (var (x, turn) in new[] { (-6f, -66f), (12, -82) })
            using (c.At(x, -10, 0, turn, 0, 0, 0.9f))
                c.Put(Finds.Boot);
    }, (c, open) =>
    {
        // The hinge runs up the left front edge of the case. The door is drawn from x 0.5 to 45.5
        // beside it, so it closes centred, and it stays 3 short of the case at top and bottom.
        using (c.At(-23, -8, 22, -112 * open))
        {
            c.Block(Olive.Lit(0.1f), new(23, -84, 0), new(45, 166, 2.8f), 1.2f);
            // The dent is shallow by its numbers: the ball reaches back to z 10 - 9.6 = 0.4, while
            // the door's front is at 1.4 and its back at -1.4. It bites 1 deep and doesn't break
            // through.
            c.Ball(Olive.Lit(0.1f), new(27, -34, 10), new Vector3(12, 10, 9.6f), join: 2, cut: true);
            foreach (var y in new[] { -152f, -24 })
                for (var i = 0; i < 4; i++)
                    c.Rod(Dark, 0.8f, 0.8f, 0, new(12, y + i * 4.4f, 1.6f), new(34, y + i * 4.4f, 1.6f));
            c.Block(Cream, new(23, -124, 1.8f), new(17, 8, 1), 0.3f);
            c.Block(Steel, new(39, -86, 3), new(3.4f, 13, 4), 1.2f);
        }
    });

    /// <summary>A cash box with a slot. It rattles, but not with money.</summary>
    public static Fitted CashBox { get; } = new(c =>
    {
        c.Block(Mint, new(0, -8, 0), new(32, 16, 23), 1.8f);
        // The cut runs from y -21 to -3, past the top of the box at -16, so the box is open above
        // and keeps a floor of 3 and walls of 2.
        c.Block(Mint, new(0, -12, 0), new(28, 18, 19), 1, cut: true);
        foreach (var (i, x) in new[] { -8f, 0, 8 }.Index())
            c.Ball(new[] { Tomato, Butter, Navy }[i], new(x, -12, i % 2 * 4 - 1), 4.4f);
        c.Ball(Brass, new(0, -9, 11.8f), new Vector3(2.4f, 3, 1));
        c.Block(Dark, new(0, -8.6f, 12.6f), new(0.9f, 2.6f, 0.6f), 0.2f);
    }, (c, open) =>
    {
        // The hinge is at the back edge and the lid is drawn 11.4 in front of it, which centres it
        // over the box when shut. The angle is negative because this lid lifts backwards, unlike
        // the range's door.
        using (c.At(0, -16, -11.4f, 0, -104 * open))
        {
            c.Block(Mint.Lit(0.06f), new(0, -1.6f, 11.4f), new(33, 4.4f, 24), 1.6f);
            // The slot is a dark strip set at the lid's top face, -1.6 - 4.4 / 2 = -3.8, and
            // nothing is cut out for it.
            c.Block(Dark, new(0, -3.8f, 8), new(9, 0.8f, 1.4f), 0.2f);
            c.Bend(Brass, 0.9f, 0.9f, 0, new(-6, -3.4f, 14), new(-5, -8, 14), new(5, -8, 14), new(6, -3.4f, 14));
        }
    });

    /// <summary>Four drawers, each heavier than the last. The third one has eaten a tie.</summary>
    public static Fitted FilingCabinet { get; } = new(c =>
    {
        c.Case(Mint, new(0, -68, 0), new(50, 134, 58), 2.6f);
        c.Block(Mint, new(0, -136, 1), new(54, 4, 62), 1.8f);
        // Drawer 0 is left out here because the second routine draws it with open; starting at 0
        // would leave a shut drawer in front of the moving one.
        for (var i = 1; i < 4; i++)
            File(c, i, 0);
        // The tie hangs from y -37, about midway between the third drawer at -52.8 and the fourth
        // at -20.2, so it seems caught in the gap.
        using (c.At(12, -37, 32.6f, 0, 0, -6))
            c.Cut(Sock, "M-2.4 0L2.4 0L4.4 19L0 25L-4.4 19Z", 1.6f, 0.6f);
    }, (c, open) => File(c, 0, open));

    /// <summary>
    /// Draws drawer i, counted from the top, with its label, handle and papers. The drawers are
    /// 32.6 apart and 30.6 high, which leaves a gap of 2 between them.
    /// </summary>
    private static void File(Clay c, int i, float open)
    {
        var at = new Vector3(0, -118 + i * 32.6f, 29);
        c.Drawer(Mint.Lit(0.06f), at, 45, 30.6f, 52, open, 0);
        // Drawer has already been given the shut position and open, so the shift comes only now,
        // for the parts added below. It is 60 percent of the depth, 31.2 at open 1, and has to
        // match how far Drawer slides its front.
        at.Z += 52 * 0.6f * open;
        c.Block(Steel, at + new Vector3(0, -7, 2.6f), new(17, 7, 1.4f), 0.6f);
        c.Block(Cream, at + new Vector3(0, -7, 3), new(14, 4.6f, 1.4f), 0.3f);
        c.Bend(Steel, 1.2f, 1.2f, 0, at + new Vector3(-8, 4, 2), at + new Vector3(-6, 6, 5), at + new Vector3(6, 6, 5),
            at + new Vector3(8, 4, 2));
        // The papers are drawn only for a drawer that is at least a little open. They stand 5
        // apart behind the front, from z -5 to -35, and follow it through at.
        if (open > 0)
            for (var n = 0; n < 7; n++)
                c.Block(n % 3 == 0 ? Sock : Cream, at + new Vector3(n % 2 * 2, -9 - n % 3 * 2, -5 - n * 5), new(38, 24, 1.6f),
                    0.5f);
    }

    /// <summary>One sock is dry, the other isn't there.</summary>
    public static Sculpture Radiator { get; } = new(c =>
    {
        for (var i = 0; i < 9; i++)
        {
            // The ribs are 9 apart with a radius of 4.6, so neighbours overlap by 0.2 and can run
            // together. The first gets 0 for its join, as no rib comes before it.
            c.Rod(White.Lit(-0.04f), 4.6f, 4.6f, i == 0 ? 0 : 0.8f, new(i * 9 - 36, -13, 0), new(i * 9 - 36, -62, 0));
            if (i is 0 or 8)
                c.Ball(White, new(i * 9 - 36, -4, 0), new Vector3(4, 6, 6), join: 2);
        }
        c.Rod(Brass, 2, 2, 0, new(36, -13, 0), new(48, -13, 0), new(48, 0, 0));
        // The pipe's upper side is at -13 - 2 = -15, which is where the valve's foot is set.
        using (c.At(48, -15, 0))
            c.Turned(Tomato, "M0 0L4.6 0L5.4 -5L0 -6Z", 0.8f);
        c.Block(Material.Linen, new(-9, -66.8f, 1), new(8.4f, 1.8f, 13), 0.8f);          // a sock over the edge
        using (c.At(-5.4f, -37, 7.4f, scale: 1.16f))
            Makings.Sock(c, Sock, Material.Linen);
    });

    /// <summary>One speaks into it and somebody else, floors away, jumps.</summary>
    public static Fitted SpeakingTube { get; } = new(c =>
    {
        c.Block(Material.Mahogany, new(0, -20, -2), new(30, 38, 5), 2.2f);
        foreach (var (x, y) in new[] { (-11, -35), (11, -35), (-11, -5), (11, -5) })
            c.Screw(new(x, y, 1), 1.4f);
        c.Ring(Brass, new(-9, -30, 1), 4.6f, 1.4f);                 // it comes out of the wall, and ends in a trumpet
        c.Bend(Brass, 2.6f, 3, 0, new(-9, -30, 0), new(-9, -29, 8), new(-5, -21, 12), new(1, -17, 12));
        using (c.At(1, -17, 12, 0, 58))
        {
            c.Turned(Brass, "M0 3L3 3L3.4 -4L6 -9L13 -13L12 -14.4L4.6 -9.6L2.2 -4L0 -4Z", 0.5f);
            c.Turned(Dark, "M0 -3.4L2.8 -3.4L2.8 -4.4L0 -4.4Z", 0.3f);
        }
    }, (c, open) =>
    {
        // This frame must be the same as the trumpet's in the first routine, or the lid parts from
        // its mouth. It stays open to the end of the routine, so the lid's own frame is nested in
        // it.
        using var mouth = c.At(1, -17, 12, 0, 58);
        // The hinge is just outside the rim, whose radius is 13. The lid is drawn 13 to its left,
        // so it covers the mouth when shut and rolls off sideways.
        using (c.At(13.4f, -14.6f, 0, roll: 112 * open))            // its lid turns aside
        {
            c.Ball(Tomato, new(-13, 0, 0), new Vector3(13, 1.6f, 13));
            c.Ball(Brass, new(-13, -1.6f, 0), new Vector3(2.4f, 1.4f, 2.4f));
            c.Rod(Brass, 1.2f, 1.2f, 0, new(0, 0, -4), new(0, 0, 4));
        }
    });

    /// <summary>Of wood, with two bells for eyes and a horn for a mouth.</summary>
    public static Sculpture BoxTelephone { get; } = new(c =>
    {
        // The with makes a copy, so the shared Material.Oak keeps its own strength for other
        // models.
        var oak = Material.Oak.Of(new(170, 104, 62)) with { Strength = 0.5f };
        c.Block(oak, new(0, -30, 0), new(30, 56, 14), 2.4f);
        c.Block(oak.Lit(0.14f), new(0, -59, 1), new(35, 4, 19), 1.8f);
        using (c.At(0, -12, 10, 0, -28))
            c.Block(oak.Lit(0.14f), default, new(33, 3, 16), 1.4f);
        foreach (var side in new[] { -1, 1 })
            c.Ball(Brass, new(side * 7, -48, 8), new Vector3(5.6f, 5.6f, 4));
        using (c.At(0, -30, 7, 0, 78))
            c.Turned(Dark, "M0 0L3 0L2.4 -8L6.6 -14L5.4 -14L0 -9Z", 0.6f);
        c.Rod(Brass, 1, 1, 0, new(-15, -40, 2), new(-21, -40, 3));
        using (c.At(-21, -40, 5))
            c.Turned(Dark, "M0 12L4.4 12L3 6L2.2 -7L0 -8Z", 0.6f);
        // The cord begins at y -32, inside the receiver, which reaches from -48 to -28, so no gap
        // shows between them.
        c.Bend(Tomato.Of(new(150, 60, 52)), 0.7f, 0.7f, 0, new(-21, -32, 5), new(-25, -14, 8), new(-17, -4, 8), new(-10, -9, 6));
        c.Rod(Brass, 1, 1, 0, new(15, -34, 0), new(20, -34, 0), new(20, -28, 4));
        c.Ball(Dark, new(20, -28, 6), 2);
    });

    /// <summary>
    /// Lays a ring level around an upright part at height y. The ring is set 0.8 inside the given
    /// radius, so 10 gives 9.2, and a radius has to be more than 0.8.
    /// </summary>
    private static void Collar(this Clay c, Material m, float y, float radius, float z)
    {
        using (c.At(0, y, z, 0, 90))
            c.Ring(m, default, radius - 0.8f, 1.3f);
    }
}

/// <summary>
/// The file modifier keeps this palette local, which lets another file of the same namespace have a
/// Colours with other shades.
/// </summary>
file static class Colours
{
    public static readonly Material
        Iron = new(new(74, 78, 92), Grain.Stone, 0.6f, 0.3f, 0.35f), Mint = Glaze(142, 190, 170), Tomato = Glaze(202, 74, 58),
            Butter = Glaze(232, 194, 108), Navy = Glaze(64, 84, 130), Olive = Glaze(122, 132, 82),
        White = Glaze(236, 232, 220), Ember = new(new(255, 150, 54), Grain.None, 1, 0, 1) { Glow = 0.7f },
        Sock = new(new(206, 84, 92), Grain.Cloth, 1.4f);
}
