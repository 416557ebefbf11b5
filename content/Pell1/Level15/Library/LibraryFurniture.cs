/*
 * Shapes the furniture of a ship's library: each piece is a lambda that models a Clay when it is
 * run, and LibraryRoom places the results. y grows downwards, so a standing piece has its feet at
 * y = 0 and its height in negative numbers. Parts that change, such as the cabinet's front or the
 * globe's upper half, are sculptures of their own, built round the same origin as the piece they
 * belong to, and both must be put in the same spot. Static initialisers run from top to bottom,
 * but some lambdas read members declared below them, so those must not run before the class is
 * fully initialised.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>What stands and hangs in the captain's library, in centimetres. All of it has felt under its feet.</summary>
internal static class LibraryFurniture
{
    /// <summary>
    /// Wood is mixed here and lent to LibraryRoom and LibraryPanels, so a change of its tone shows
    /// on shelves, vault and table alike. The other four are handed on from LibraryThings.
    /// </summary>
    public static readonly Material Leather = LibraryThings.RedLeather, Felt = LibraryThings.Felt, Gold = LibraryThings.Gold, Lacquer = LibraryThings.Black, Wood = Walnut.Lit(0.08f);
    private static readonly Material Sea = new(new(40, 112, 122), Grain.Wood, 1, 0.7f);

    /// <summary>
    /// Books wraps its index round the length, but AtlasShelf reads entries 1, 2, 4 and 5 directly,
    /// so at least six colours must stay. LibraryRoom repeats the second one by hand for the fallen
    /// atlas.
    /// </summary>
    private static readonly SKColor[] Backs = [new(150, 48, 44), new(58, 92, 96), new(196, 152, 84), new(86, 62, 92), new(66, 96, 70), new(206, 186, 148), new(120, 66, 44), new(52, 66, 104)];

    /// <summary>Books on a board, held by a brass rail: at sea they would go for a walk.</summary>
    public static void Books(Clay c, float left, float right, float foot, float z, float high, int seed)
    {
        // The seed is the number of the first book, and i alone decides width, height and colour,
        // so the same seed gives the same row. It must not be negative, or the colour index would
        // be too. A space of 3 cm or less stays empty, though the rail is still drawn.
        for (var (x, i) = (left, seed); x < right - 3; i++)
        {
            // Widths run from 4 to 8.4 cm, and the last book is trimmed to end at the right edge.
            // With seed 3 the first book has 3 * 7 % 5 = 1, so it is 5.1 cm wide.
            var wide = MathF.Min(right - x, 4 + i * 7 % 5 * 1.1f);
            // Between 0.74 and 0.98 of the height allowed, so a book stays below the given height.
            // Half of it is taken off the foot because a block is placed by its middle.
            var tall = high * (0.74f + i * 5 % 4 * 0.08f);
            // The added i / 4 shifts the sequence by one colour after every four books, which
            // keeps the pattern from repeating every eight.
            var colour = new Material(Backs[(i * 3 + i / 4) % Backs.Length], Grain.Leather, 1, 0.5f);
            // The book is drawn 0.4 cm narrower than the space it takes, which leaves a dark line
            // between neighbours.
            c.Block(colour, new(x + wide / 2, foot - tall / 2, z), new(wide - 0.4f, tall, 15), 0.9f);
            if (i % 2 == 0)
                c.Block(Gold, new(x + wide / 2, foot - tall * 0.76f, z + 7.4f), new(wide - 0.8f, 1, 0.8f), 0.2f);
            x += wide;
        }
        // A book is 15 deep and so ends at z + 7.5. The rail at z + 10 therefore runs clear of the
        // backs, a third of the way up.
        c.Rod(Gold, 0.8f, 0.8f, 0, new(left - 1, foot - high * 0.34f, z + 10), new(right + 1, foot - high * 0.34f, z + 10));
    }

    /// <summary>Atlases, with a gap for two boots. Its front is at z = 16.</summary>
    public static Sculpture AtlasShelf { get; } = new(c =>
    {
        c.Block(Leather.Lit(-0.2f), new(0, -38, -8), new(66, 76, 2), 0.5f);
        // The middle board at -42 carries the boots. LibraryRoom puts the shelf at y = 24 and the
        // boots at 24 - 42 = -18, so the two have to move together.
        foreach (var y in new[] { -1.5f, -42, -76 })
            c.Block(Wood, new(0, y, 3), new(68, 3, 24), 0.9f);
        foreach (var side in new[] { -1, 1 })
            c.Block(Wood, new(side * 34, -38, 3), new(3, 78, 24), 0.9f);
        // Two atlases stand at each end, 29 and 23 cm from the middle, which leaves about 40 cm
        // free between them. The inner one is 2 cm shorter and its middle 1 cm lower, so both feet
        // come out at -43.4, on the middle board.
        foreach (var (side, seed) in new[] { (-1, 1), (1, 4) })
            for (var i = 0; i < 2; i++)
                c.Block(new(Backs[seed + i], Grain.Leather), new(side * (29 - i * 6), -58.4f + i, 3), new(5.6f, 30 - i * 2, 18), 0.9f);
        // The foot of -3 is the upper face of the lowest board, which is 3 thick round -1.5. Books
        // of at most 33 cm end below the middle board.
        Books(c, -31, 31, -3, 2, 33, 3);
    });

    /// <summary>Without its northern half, it is a bowl of red velvet.</summary>
    public static Sculpture GlobeStand { get; } = new(c =>
    {
        c.Turned(Wood, "M0 0L22 0L20 -4L6 -7L4 -26L7 -30L0 -30Z", 0.8f);
        // The two arms end at the height of GlobeMiddle and 29 cm out, just beyond the globe's
        // radius of 25.
        foreach (var side in new[] { -1, 1 })
            c.Bend(Gold, 1.6f, 1.4f, 0, new(0, -30, 0), new(side * 17, -34, 0), new(side * 28, -48, 0), new(side * 29, -62, 0));
        HalfGlobe(c, isNorth: false);
    });

    /// <summary>
    /// The upper half in its closed place. It shares the origin of GlobeStand, so it fits when both
    /// are put at the same position.
    /// </summary>
    public static Sculpture GlobeNorth { get; } = new(c => HalfGlobe(c, isNorth: true));

    /// <summary>It has been opened, and leans back in its hinge.</summary>
    public static Sculpture GlobeNorthOpen { get; } = new(c =>
    {
        // The outer step goes to the hinge, at the back of the equator, and tips there; the inner
        // one moves that same point of the globe to the origin. Together they turn the half about
        // its hinge. In the other order, it would swing round a point elsewhere and come away from
        // the stand.
        using (c.At(0, GlobeMiddle, -25, nod: -104))
        using (c.At(0, -GlobeMiddle, 25))
            HalfGlobe(c, isNorth: true);
    });

    /// <summary>
    /// The height of the equator above the foot of the stand. HalfGlobe builds round it and
    /// GlobeNorthOpen takes its hinge from it; the arms of GlobeStand repeat the number by hand.
    /// </summary>
    public const float GlobeMiddle = -62;

    /// <summary>
    /// Builds either half round the same middle, so that the two meet at the equator. It begins
    /// with a whole ball, hollows it and takes the unwanted half away, and only then adds land, rim
    /// and fittings.
    /// </summary>
    private static void HalfGlobe(Clay c, bool isNorth)
    {
        // GlobeNorthOpen writes this radius out as 25 for its hinge, so a new size must be entered
        // there as well.
        const float radius = 25;
        using var middle = c.At(0, GlobeMiddle, 0);
        Material sea = new(new(70, 132, 144), Grain.Paper, 1, 0.6f, 0.3f), land = new(new(224, 178, 100), Grain.Paper, 1, 0.6f, 0.2f);
        c.Ball(sea, default, radius);
        // The hollow is 2 cm smaller in radius, which leaves a shell 2 cm thick, and it is cut
        // with velvet for the lining.
        c.Ball(Velvet, default, radius - 2, cut: true);
        // The cutting block has one face exactly on the equator. For the northern half it fills y
        // from 0 to 100 and removes what is below; for the southern it fills -100 to 0.
        c.Block(Velvet, new(0, isNorth ? 50 : -50, 0), new(120, 100, 120), 0.1f, cut: true);
        // Up is negative, so the north takes -1. The sign mirrors both the tilt of the lands and
        // the place of the rim.
        var sign = isNorth ? -1 : 1;
        // Each entry holds degrees round the globe, degrees away from the equator and a size. The
        // bracketed list has no type of its own and takes it from the array in the other branch,
        // so that array must keep its explicit tuple type.
        foreach (var (i, (turn, up, size)) in (isNorth ? [(-40f, 30f, 6f), (-30, 40, 5), (-22, 28, 4), (-34, 18, 3), (16, 24, 5), (26, 34, 7), (40, 40, 6), (36, 24, 4), (52, 30, 4), (74, 18, 4), (86, 28, 6), (-84, 20, 5), (-74, 30, 6), (-4, 52, 3), (0, 12, 2)]
            : new (float, float, float)[] { (-26, 10, 4), (-24, 22, 5), (-20, 34, 4), (-16, 44, 2.4f), (32, 14, 4), (42, 20, 5), (54, 16, 3), (-80, 14, 5), (-72, 26, 4), (84, 30, 5), (12, 40, 2) }).Index())
            using (c.At(0, 0, 0, turn: turn))
            using (c.At(0, 0, 0, nod: up * sign))
                c.Ball(land.Lit(i % 3 * 0.06f - 0.06f), new(0, 0, radius - 0.1f), new Vector3(size, size * 0.8f, 0.8f + size * 0.05f));
        // Each half has its rim 0.9 cm inside its own side, so the closed globe shows two hoops
        // lying against each other.
        c.Hoop(Gold, sign * 0.9f, radius + 0.5f, 0.9f);
        // The north gets a knob on its pole and the south the hinge plate, at the back where
        // GlobeNorthOpen turns.
        if (isNorth)
            c.Ball(Gold, new(0, -radius - 1, 0), 1.8f);
        else
            c.Block(Gold, new(0, -0.6f, -radius - 1), new(7, 4, 2), 0.6f);
    }

    /// <summary>
    /// HalfGlobe reads this from inside lambdas that are declared above it, which works only if
    /// they run after this line has been initialised.
    /// </summary>
    private static readonly Material Velvet = Material.Velvet.Lit(0.1f);

    /// <summary>Slim, with a lyre of brass.</summary>
    public static Sculpture MusicStand { get; } = new(c =>
    {
        // Three legs, 120 degrees apart, with the first turned by 30. Each is modelled once,
        // pointing forwards, and the frame does the rest.
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, i * 120 + 30))
            {
                c.Bend(Gold, 1, 1.4f, 0, new(0, -16, 0), new(0, -8, 9), new(0, -1.4f, 17));
                c.Ball(Felt, new(0, -1.2f, 17.4f), new Vector3(2.6f, 1.3f, 2.6f));
            }
        c.Rod(Gold, 1.3f, 1.1f, 0, new(0, -14, 0), new(0, -104, 0));
        // This frame lasts to the end of the lambda, so ledge, lyre and strings all tilt with the
        // desk. The songbook in LibraryRoom repeats the tilt of -14 and rests at about the height
        // of the ledge; change them together.
        using var desk = c.At(0, -108, 2, nod: -14);
        c.Block(Wood, new(0, 12.4f, 3), new(42, 2.4f, 7), 0.8f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(Gold, 1, 0.9f, 0, new(0, 11, 0), new(side * 13, 8, 0), new(side * 16, -4, 0), new(side * 9, -13, 0), new(side * 14, -19, 0));
        // Five strings, 3.4 cm apart, from -6.8 to 6.8, and the bar at the top reaches past them
        // on both sides.
        for (var i = -2; i <= 2; i++)
            c.Rod(Gold, 0.4f, 0.4f, 0, new(i * 3.4f, 10, 0), new(i * 3.4f, -12, 0));
        c.Rod(Gold, 0.8f, 0.8f, 0, new(-10, -12, 0), new(10, -12, 0));
    });

    /// <summary>Black lacquer with golden reeds. The front, with its five lines, is a part of its own.</summary>
    public static Sculpture Cabinet { get; } = new(c =>
    {
        c.Block(Lacquer, new(0, -66, 0), new(84, 114, 40), 2);
        // The opening runs from z = -7 to 23 while the body ends at 20, so the cut breaks through
        // the front and leaves a back wall. Front is 2 cm larger than the opening each way and
        // covers its edge.
        c.Block(Lacquer.Lit(0.1f), new(0, -76, 8), new(74, 60, 30), 1, cut: true);
        c.Block(Gold, new(0, -125, 1), new(90, 4, 46), 1.6f);
        c.Block(Lacquer.Lit(0.08f), new(0, -128, 1), new(86, 4, 42), 1.4f);
        c.Block(Gold, new(0, -10, 1), new(88, 2.4f, 43), 0.9f);
        foreach (var side in new[] { -1, 1 })
            foreach (var z in new[] { -15f, 16 })
                using (c.At(side * 37, 0, z))
                {
                    c.Turned(Lacquer, "M0 -1L2.6 -1L4 -9L0 -9Z", 0.5f);
                    c.Turned(Felt, "M0 0L3.4 0L3.4 -1.8L0 -1.8Z", 0.3f);
                }
        c.Block(Lacquer.Lit(0.06f), new(0, -27, 20.4f), new(70, 24, 1.6f), 0.8f);
        // The reeds fan out: their feet are 3 cm apart and their tips 6.4. Every other one is 4 cm
        // shorter.
        for (var i = 0; i < 5; i++)
            c.Bend(Gold, 0.5f, 0.3f, 0, new(i * 3 - 26, -16, 21.6f), new(i * 4 - 27, -27, 21.8f), new(i * 6.4f - 26, -37 + i % 2 * 4, 21.6f));
        c.Ball(Gold, new(15, -32, 21), new Vector3(4, 4, 1));                                                  // a moon over reeds
        foreach (var x in new[] { 8f, 24 })
            c.Bend(Gold, 0.4f, 0.4f, 0, new(x - 4, -23, 21.6f), new(x - 2, -24.4f, 21.6f), new(x, -23, 21.6f), new(x + 2, -24.4f, 21.6f), new(x + 4, -23, 21.6f));
    });

    /// <summary>Shut: five lines, and a track for each note of felt.</summary>
    public static Sculpture CabinetFront { get; } = new(c => Front(c));

    /// <summary>Folded down, with a bed for a key on its inner side.</summary>
    public static Sculpture CabinetFlap { get; } = new(c =>
    {
        // This cloth is the back of the open compartment, not of the flap. It is 2 cm smaller than
        // the opening and stands just before its rear wall at -7.
        c.Block(Cloth(new(66, 112, 124)), new(0, -76, -5), new(72, 58, 1), 0.4f);
        // The flap lies level in front of the body and is 76 wide, like Front. CabinetFlap
        // replaces CabinetFront, so only one of them should be shown at a time.
        c.Block(Lacquer, new(0, -47, 36), new(76, 2.4f, 34), 0.9f);
        c.Block(Velvet, new(0, -48.6f, 36), new(68, 0.8f, 28), 0.3f);
        // The bed for the key is a darker patch of velvet, 19 by 14, raised a little above the
        // lining so that it isn't swallowed by it.
        c.Block(Velvet.Lit(-0.4f), new(0, -49, 36), new(19, 0.6f, 14), 0.2f);
        foreach (var side in new[] { -1, 1 })
            c.Rod(Gold, 0.5f, 0.5f, 0, new(side * 37, -76, 14), new(side * 37, -49, 50));
    });

    /// <summary>It lies on the flap until the tin ship has come through.</summary>
    public static Sculpture ChartOnTheFlap { get; } = new(c =>
    {
        // The paper has the same length and width as the velvet on the flap and lies slightly
        // higher, so it hides the key's bed completely.
        c.Block(Paper, new(0, -49, 36), new(68, 0.8f, 28), 0.3f);
        c.Block(new(new(110, 166, 170), Grain.Paper), new(0, -49.5f, 36), new(62, 0.6f, 23), 0.3f);
        foreach (var (x, z) in new[] { (-20f, 30f), (-8, 40), (4, 28), (14, 38), (22, 30), (-26, 42) })
            c.Ball(Steel, new(x, -50, z), new Vector3(2.4f, 1.6f, 1.8f));
        c.Cut(LibraryThings.RedLeather, "M-18 -51L-10 -51L-9 -53L-19 -53Z", 2, 0.3f);
    });

    private static void Front(Clay c)
    {
        // Each layer is smaller than the last and reaches a little further forward (21.3, 21.8,
        // then 22.2), so the lacquer and the gold stay visible as frames.
        c.Block(Lacquer.Lit(0.04f), new(0, -76, 20), new(76, 62, 2.6f), 1.2f);
        c.Block(Gold, new(0, -76, 21), new(71, 50, 1.6f), 1.4f);
        c.Block(new(new(40, 108, 118), Grain.Wood, 1, 0.4f, 0.3f), new(0, -76, 21.4f), new(68, 47, 1.6f), 1.2f);
        for (var i = -2; i <= 2; i++)
        {
            // Five upright tracks, 11.5 cm apart. They are 23 high and the lines span 17.6, so
            // every track crosses all five lines and sticks out above and below.
            c.Block(Lacquer.Lit(-0.1f), new(i * 11.5f, -76, 22), new(2.4f, 23, 1), 0.8f);
            c.Rod(Gold, 0.5f, 0.5f, 0, new(-31.6f, -76 + i * 4.4f, 22.6f), new(31.6f, -76 + i * 4.4f, 22.6f));
        }
    }

    /// <summary>It lies on its back.</summary>
    public static Sculpture LogBook { get; } = new(c =>
    {
        c.Block(Paper, new(0, -5, 0), new(37, 5, 27), 0.5f);
        // The covers lie 0.7 cm either side of -2 and -8, closing over pages that fill -7.5 to
        // -2.5. They are also larger than the pages all round.
        foreach (var y in new[] { -2, -8f })
            c.Block(Leather, new(0, y, 0), new(40, 1.4f, 30), 0.6f);
        c.Block(Gold, new(0, -9, 0), new(6, 1, 31), 0.4f);
        c.Block(Gold, new(0, -5.4f, 15.4f), new(7, 7, 1.6f), 0.6f);
        // The nod of 90 lays the upright cut-out flat on the cover. The star is drawn 60 units
        // each way and shrunk by 0.11 to 6.6 cm, and its thickness of 8 shrinks with it.
        using (c.At(0, -9, 0, nod: 90, scale: 0.11f))
            c.Cut(Gold, "M0 -60L14 -14L60 0L14 14L0 60L-14 14L-60 0L-14 -14Z", 8, 1);
    });

    /// <summary>The log-book on its chain. A clasp holds it shut.</summary>
    public static Sculpture Lectern { get; } = new(c =>
    {
        c.Turned(Felt, "M0 0L20 0L20 -1.6L0 -1.6Z", 0.4f);
        c.Turned(Wood, "M0 -1L19 -1L17 -5L6 -8L4.4 -30L7 -44L4 -58L4 -78L9 -84L0 -84Z", 0.8f);
        // From here on all is in the tilted frame of the desk. LogOnTheLectern repeats the same
        // position and nod, and the book would float or sink if only one of them changed.
        using var desk = c.At(0, -88, 2, nod: 34);
        c.Block(Wood.Lit(0.06f), default, new(50, 3, 38), 1.2f);
        c.Block(Wood, new(0, -2.4f, 19), new(50, 4, 2.4f), 0.8f);
        // Only the stand and its chain are modelled here. The book comes from LogOnTheLectern, so
        // that it can be shown shut or open.
        c.Chain(Gold, 1.3f, new(-21, -3, 10), new(-26, 10, 12), new(-23, 24, 8), new(-8, 30, 6));
    });

    /// <summary>The log-book on its lectern.</summary>
    public static Sculpture LogOnTheLectern(bool isOpen) => new(c =>
    {
        using var desk = c.At(0, -88, 2, nod: 34);
        // The shut book is LogBook itself and nothing more is needed. Leaving early also closes
        // the desk's frame, since the using ends with the lambda.
        if (!isOpen)
        {
            c.Put(LogBook);
            return;
        }
        c.Block(Leather, new(0, -2, 0), new(48, 1.4f, 30), 0.6f);
        foreach (var side in new[] { -1, 1 })
        {
            // The pages are 22.4 wide round 11.4, so they begin 0.2 from the spine on each side.
            // One is a shade lighter than the other, which keeps the fold visible.
            c.Block(Paper.Lit(side * 0.04f), new(side * 11.4f, -4, 0), new(22.4f, 2.6f, 27), 0.7f);
            // Five lines of writing to a page, 4.4 cm apart; the second and the fourth end 4 cm
            // early, as written lines do.
            for (var i = 0; i < 5; i++)
                c.Rod(Dark, 0.4f, 0.4f, 0, new(side * 11.4f - 8, -5.4f, i * 4.4f - 9), new(side * 11.4f + 8 - i % 2 * 4, -5.4f, i * 4.4f - 9));
        }
    });

    /// <summary>A board on two chains, for letters that are never sent.</summary>
    public static Sculpture Desk { get; } = new(c =>
    {
        // The board is 4 thick round -76, so its top is at -78, and that is the height at which
        // tray, paper and inkwell are put.
        c.Block(Wood, new(0, -76, 0), new(66, 4, 44), 1.4f);
        c.Block(Leather.Lit(-0.1f), new(-3, -78.3f, 4), new(44, 0.8f, 30), 0.3f);
        c.Block(Wood.Lit(-0.05f), new(0, -68, -2), new(60, 12, 36), 1.2f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Gold, new(side * 14, -68, 17), 1.6f);
            c.Block(Wood.Lit(0.05f), new(side * 14, -68, 16), new(25, 8.6f, 1), 0.5f);
            // Four legs carry the board, each on a foot of felt.
            foreach (var z in new[] { -17f, 15 })
            {
                c.Rod(Wood, 2, 2.6f, 0, new(side * 28, -2, z), new(side * 28, -64, z));
                c.Ball(Felt, new(side * 28, -1.6f, z), new Vector3(3.4f, 1.8f, 3.4f));
            }
        }
        // PenTray is declared below and is still null while Desk is being initialised. It is read
        // when the lambda runs, and the exclamation mark only silences the compiler.
        using (c.At(17, -78, 6, 10))
            c.Put(PenTray!);
        // The sheet is modelled upright and tipped by -90 degrees to lie on the leather.
        using (c.At(-13, -78.6f, 5, 14, -90, 0, 0.9f))
            c.Block(Paper, default, new(18, 24, 0.8f), 0.3f);
        using (c.At(-26, -78, -10))
            c.Put(Finds.Inkwell);
    });

    /// <summary>
    /// The foot of the tray is at y = 0, so Desk can stand it straight on its board. The pens lie
    /// above the wood, 3 cm apart and slightly askew.
    /// </summary>
    public static Sculpture PenTray { get; } = new(c =>
    {
        c.Block(Wood.Lit(0.12f), new(0, -1.2f, 0), new(12, 2.4f, 22), 0.8f);
        foreach (var (i, colour) in new SKColor[] { new(60, 90, 120), new(186, 54, 48), new(60, 110, 80) }.Index())
            c.Rod(Glaze(colour), 0.8f, 0.6f, 0, new(i * 3 - 3, -3, -8), new(i * 3 - 3.4f, -3, 8));
    });

    /// <summary>Cups tied down with ribbon, and a tin of biscuits.</summary>
    public static Sculpture TeaShelf { get; } = new(c =>
    {
        // Unlike the furniture that stands, this has its origin on the upper face of the board:
        // the wood fills 0 to 3, the brackets hang below, and cups and tin stand at 0.
        c.Block(Wood, new(0, 1.5f, 0), new(62, 3, 22), 0.9f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(Gold, 1, 0.8f, 0, new(side * 24, 3, 8), new(side * 24, 12, 4), new(side * 24, 16, -9));
        // The cups stand at x = -23, -11 and 1, each turned 20 degrees further, so their handles
        // don't line up.
        for (var i = 0; i < 3; i++)
            using (c.At(i * 12 - 23, 0, 0, 30 - i * 20))
                Cup(c, i);
        // The 17 is repeated inside TinLid, so the tin and its lid must be moved together.
        using (c.At(17, 0, 0))
            c.Put(BiscuitTin!);
        c.Rod(Gold, 0.6f, 0.6f, 0, new(-31, -6, 11), new(31, -6, 11));
        foreach (var side in new[] { -1, 1 })
            c.Rod(Gold, 0.6f, 0.6f, 0, new(side * 30, 0, 11), new(side * 30, -6.6f, 11));
    });

    /// <summary>It wears a ribbon, so that it won't clink.</summary>
    public static void Cup(Clay c, int number)
    {
        var china = Glaze(number % 2 == 0 ? new(226, 214, 190) : new(196, 84, 70));
        c.Turned(china, "M0 0L3 0L4.8 -4L5 -8L0 -8Z", 0.4f);
        // The hollow goes on to -9 though the cup ends at -8. Overshooting the rim leaves the
        // mouth open, with no thin skin across it.
        c.Turned(china.Lit(-0.3f), "M0 -3L3.6 -4.6L4.2 -9L0 -9Z", 0.2f, cut: true);
        c.Ring(china, new(6, -4.4f, 0), 2.1f, 0.6f);
        // The china is 4.8 in radius at this height, and the ribbon at 4.9 lies just outside it.
        c.Hoop(Cloth(new(70, 110, 104)), -4, 4.9f, 0.8f);
        c.Bow(Cloth(new(70, 110, 104)), new(0, -4, 5.4f), 3);
    }

    /// <summary>Of the biscuit tin, where it stands on the shelf.</summary>
    public static Sculpture TinLid { get; } = new(c =>
    {
        // Modelled in the coordinates of TeaShelf, not of the tin: x = 17 is where the tin stands,
        // and the lid closes over its top at -14. LibraryRoom gives it the same position as the
        // shelf.
        c.Block(Gold, new(17, -14.8f, 0), new(20, 2.4f, 16), 1);
        c.Ball(Gold, new(17, -17, 0), new Vector3(1.8f, 1.4f, 1.8f));
    });

    /// <summary>Its lid can be taken off.</summary>
    public static Sculpture BiscuitTin { get; } = new(c =>
    {
        c.Block(Leather.Of(new(196, 60, 48)) with { Grain = Grain.None, Gloss = 0.5f }, new(0, -7, 0), new(19, 14, 15), 1.6f);
        // The hollow reaches from -8 up to -16, 2 cm past the top of the tin, so the tin is open
        // when its lid is away.
        c.Block(Gold.Lit(-0.3f), new(0, -12, 0), new(16.4f, 8, 12.4f), 0.6f, cut: true);
        LibraryThings.Biscuit(c, new(0, -7, 7.8f), 4.6f);
    });

    /// <summary>The parrot under it only whispers.</summary>
    public static Sculpture Cage { get; } = new(c =>
    {
        var shawl = Cloth(new(96, 74, 120));
        c.Rod(Gold, 1, 1, 0, new(0, -56, 0), new(0, -100, 0));
        c.Turned(Gold, "M0 0L17 0L17 -2.4L0 -2.4Z", 0.7f);
        // The bars end at -20, hidden by the shawl, whose hem is at -13. Only the lowest part of
        // the cage is ever seen, so only that is modelled.
        for (var i = 0; i < 18; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18);
            c.Rod(Gold, 0.4f, 0.4f, 0, new(sin * 15.4f, -2, cos * 15.4f), new(sin * 15.4f, -20, cos * 15.4f));
        }
        c.Garment(shawl, 2.6f, 0, (new(0, -58, 0), 2, 2), (new(0, -55, 0), 9, 9), (new(0, -46, 0), 16, 16), (new(0, -30, 0), 18, 18), (new(0, -13, 0), 19.6f, 19.6f));
        // Tassels, just outside the hem's radius of 19.6. The 0.2 radians keep them from lining up
        // with the bars.
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12 + 0.2f);
            c.Ball(Cloth(new(222, 176, 92)), new(sin * 20.6f, -11.4f, cos * 20.6f), 1.4f);
        }
        foreach (var side in new[] { -1, 1 })                                                                  // two feet on a perch
            c.Bend(Glaze(new(120, 110, 110)), 0.7f, 0.5f, 0, new(side * 3, -13, 8), new(side * 3, -8, 9), new(side * 3.4f, -6.6f, 10.4f));
        c.Rod(Wood, 0.9f, 0.9f, 0, new(-14, -7, 8.4f), new(14, -7, 8.4f));
        // Two tail feathers pass below the floor of the cage. With the feet they are all there is
        // of the bird, since the shawl covers the rest.
        c.Bend(Glaze(new(196, 60, 48)), 1.6f, 0.8f, 0, new(0, -12, 4), new(1, -6, 3), new(2, 3, 2));
        c.Bend(Glaze(new(60, 130, 160)), 1.2f, 0.6f, 0, new(1, -12, 4), new(2.6f, -5, 3), new(4.6f, 1, 2));
    });

    /// <summary>Someone has brought it from a much louder ship. Two hinges that rust has eaten.</summary>
    public static Sculpture IronDoor { get; } = new(c =>
    {
        var iron = new Material(new(112, 124, 134), Grain.Metal, 1, 0.8f, 0.2f);
        c.Block(iron, new(0, -94, 0), new(76, 184, 6), 5);
        c.Block(iron.Lit(0.1f), new(0, -94, 3), new(62, 168, 2), 4);
        // The hinges sit on the left edge, x = -38, which is half the width of 76. LibraryRoom
        // opens the door about that edge and repeats the number.
        foreach (var y in new[] { -46f, -142 })
        {
            Hinge(c, new(-38, y, 4));
            c.Block(iron.Lit(-0.06f), new(-10, y, 4.4f), new(48, 9, 2), 1.4f);
            for (var i = 0; i < 3; i++)
                c.Ball(iron.Lit(0.16f), new(i * 15 - 22, y, 6), new Vector3(1.9f, 1.9f, 1.1f));
        }
        using (c.At(16, -94, 9))
        {
            c.Ring(Gold, default, 12, 1.4f);
            // Three bars right across the wheel, 60 degrees apart, give six spokes.
            for (var i = 0; i < 3; i++)
                using (c.At(0, 0, 0, roll: i * 60))
                    c.Rod(Gold, 0.9f, 0.9f, 0, new(-12, 0, 0), new(12, 0, 0));
            c.Ball(Gold, default, new Vector3(3, 3, 2));
        }
        // HushSign is declared below, so this lambda has to wait until the class is initialised,
        // as with PenTray.
        using (c.At(-9, -116, 5.6f, scale: 0.9f))
            c.Put(HushSign!);
    });

    public static readonly Material Rust = new(new(206, 108, 48), Grain.Stone, 0.6f, 1);

    public static void Hinge(Clay c, Vector3 at, float scale = 1)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: scale);
        var iron = new Material(new(92, 98, 108), Grain.Metal, 1, 0.8f, 0.2f);
        // Three knuckles of 9.2 cm, placed every 10, leave gaps of 0.8. The rust is laid into
        // those gaps, and the middle knuckle is darker than its neighbours.
        foreach (var (i, y) in new[] { -10f, 0, 10 }.Index())
        {
            c.Block(i == 1 ? iron : iron.Lit(0.12f), new(0, y, 0), new(10, 9.2f, 10), 1.4f);
            c.Block(Rust, new(i - 1, y + 4.4f, 0.3f), new(8.4f, 1.6f, 10), 0.6f);
        }
        // The pin is 32 long and the knuckles end at 14.6 either way, so it shows at both ends.
        c.Block(Rust.Lit(-0.2f), default, new(5, 32, 5), 0.6f);
        foreach (var (x, y, size) in new[] { (2f, -9f, 2f), (-2.4f, 1, 1.6f), (1, 9, 2.4f), (-3, -12, 1.3f) })
            c.Ball(Rust.Lit(0.14f), new(x, y, 4.8f), new Vector3(size, size * 1.3f, 0.8f));
    }

    /// <summary>No bells: one is crossed out.</summary>
    public static Sculpture HushSign { get; } = new(c =>
    {
        c.Block(Glaze(new(226, 214, 190)), default, new(24, 22, 1.4f), 1.6f);
        // This plate is 3 cm larger than the cream one and set further back, so it shows as a red
        // border.
        c.Block(Leather.Of(new(196, 50, 44)), new(0, 0, -0.4f), new(27, 25, 1.2f), 2);
        c.Cut(Gold, "M-6.4 4.6L-4.6 2.4C-4.4 -2 -4.4 -6 0 -6.4C4.4 -6 4.4 -2 4.6 2.4L6.4 4.6Z", 1.6f, 0.4f);
        c.Ball(Dark, new(0, 5.4f, 0.9f), new Vector3(1.7f, 1.3f, 0.7f));
        c.Ring(Glaze(Red), new(0, 0, 1.6f), 9, 0.9f);
        // The bar ends 6.3 across and 6.3 down, which is 8.9 from the middle, so it meets the ring
        // of radius 9 without passing it.
        c.Rod(Glaze(Red), 0.9f, 0.9f, 0, new(-6.3f, -6.3f, 2), new(6.3f, 6.3f, 2));
    });

    /// <summary>The captain knits. The next sock is for something large.</summary>
    public static Sculpture Armchair { get; } = new(c =>
    {
        var green = new Material(new(56, 98, 92), Grain.Leather, 1, 0.8f, 0.2f);
        c.Block(green, new(0, -26, 0), new(56, 22, 56), 7);
        c.Block(green.Lit(0.06f), new(0, -39, 3), new(46, 12, 50), 5.6f);
        using (c.At(0, -36, -24, nod: -10))
            c.Block(green, new(0, -28, 0), new(60, 72, 15), 7);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(green.Lit(-0.05f), new(side * 30, -36, 0), new(14, 38, 58), 6.6f);
            using (c.At(side * 30, -44, 29))
            {
                c.Ball(green.Lit(0.1f), default, new Vector3(7, 8, 2));
                // Eight studs, 45 degrees apart. Each is placed above the middle and rolled into
                // position.
                for (var i = 0; i < 8; i++)
                    using (c.At(0, 0, 0, roll: i * 45))
                        c.Ball(Gold, new(0, -6.4f, 1.4f), 0.8f);
            }
            foreach (var z in new[] { -20f, 20 })
                c.Rod(Wood, 3.4f, 2.4f, 0, new(side * 24, -16, z), new(side * 25, -2, z));
        }
        using (c.At(12, -34, 33, nod: 8, roll: 6, scale: 1.2f))
            c.Sock(Cloth(new(150, 154, 160)), Cloth(new(196, 60, 52)));
        // The needles cross: one runs from x = -2 to -20, the other from -18 to 0.
        foreach (var side in new[] { -1, 1 })
            c.Rod(Oak.Lit(0.2f), 0.7f, 0.5f, 0, new(-10 - side * 8, -56, 14), new(-10 + side * 10, -60, 8));
        using (c.At(-16, -45, 16, scale: 1.3f))
            c.Put(Finds.Yarn);
    });

    /// <summary>Slippers stand by the door, in pairs.</summary>
    public static void Slipper(Clay c, SKColor colour, float scale = 1)
    {
        var felt = Cloth(colour);
        // The scale holds to the end of the method, so callers choose a size without changing any
        // of the numbers below. The toe points along x.
        using var size = c.At(0, 0, 0, scale: scale);
        c.Sole(Felt.Lit(-0.2f), -0.9f, 1.8f, 1);
        c.Ball(felt, new(6.2f, -3.6f, 0), new Vector3(7.4f, 4.6f, 5.4f));
        c.Ball(felt.Lit(-0.4f), new(-1.6f, -5, 0), new Vector3(4.4f, 4.2f, 3.6f), cut: true);
        c.Bend(felt.Lit(0.16f), 0.8f, 0.8f, 0, new(2, -2.4f, 4.6f), new(-7, -2.6f, 4), new(-11, -2.8f, 0), new(-7, -2.6f, -4), new(2, -2.4f, -4.6f));
        c.Ball(Cloth(new(226, 214, 190)), new(8, -8, 0), 1.9f);
    }

    /// <summary>
    /// Makes a new pair at each call. The distance between the feet grows with the scale, and turns
    /// of 79 and 93 degrees set them a little askew.
    /// </summary>
    public static Sculpture Slippers(SKColor colour, float scale = 1) => new(c =>
    {
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 6.2f * scale, 0, side * 1.6f, turn: 86 + side * 7))
                Slipper(c, colour, scale);
    });

    /// <summary>Felt slippers for everybody, and in its lid the list of them.</summary>
    public static Fitted SlipperChest { get; } = new(c =>
    {
        c.Block(Sea, new(0, -21, 0), new(92, 42, 50), 2);
        // The hollow is 8 cm smaller than the chest each way, for walls of 4 cm. It leaves a floor
        // of 4 and goes past the top edge at -42, so the chest is open under its lid.
        c.Block(Sea, new(0, -26, 0), new(84, 44, 42), 1, cut: true);
        // The filling is 1 cm larger than the hollow, which leaves no gap along the walls. Its top
        // is at -32, where the slippers are put.
        c.Block(LibraryThings.Felt, new(0, -22, 0), new(85, 20, 43), 0.6f);
        foreach (var x in new[] { -34, 34 })
            c.Block(Gold, new(x, -21, 25), new(7, 43, 2.4f), 0.9f);
        c.Block(Gold, new(0, -35, 25.4f), new(13, 14, 3), 1.2f);
        c.Block(Makings.Dark, new(0, -34, 27), new(2, 5, 1), 0.3f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(Makings.Cloth(new(214, 198, 160)), 1.8f, 1.8f, 0, new(side * 46, -30, -11), new(side * 52, -22, -6), new(side * 52, -22, 6), new(side * 46, -30, 11));
        // Four pairs, 19 cm apart, from a scale of 0.9 down to 0.54.
        foreach (var (i, colour) in new SKColor[] { new(196, 84, 70), new(88, 130, 140), new(214, 170, 90), new(140, 96, 150) }.Index())
            using (c.At(i * 19 - 28, -32, 4, turn: 90))
                c.Put(Slippers(colour, 0.9f - i * 0.12f));
    }, (c, open) =>
    {
        // The frame lies on the hinge, at the upper back edge, and the lid is modelled forwards
        // from there. So open = 0 closes it exactly over the chest, and 1 tips it back by 102
        // degrees.
        using var lid = c.At(0, -42, -25, nod: -102 * open);
        c.Block(Sea.Lit(0.08f), new(0, -2, 25), new(95, 5, 52), 1.6f);
        foreach (var x in new[] { -34, 34 })
            c.Block(Gold, new(x, -2.4f, 25), new(7, 5.4f, 53), 0.9f);
        // What follows is fixed to the inner side of the lid and can't be seen while it is shut.
        if (open == 0)
            return;
        c.Block(Makings.Paper, new(-20, 1, 25), new(26, 1.4f, 32), 0.3f);
        c.Block(Makings.Cloth(new(60, 84, 150)), new(14, 1, 25), new(34, 1.4f, 26), 0.3f);
        for (var i = 0; i < 4; i++)
            c.Rod(Makings.Dark, 0.5f, 0.5f, 0, new(-30, 2, 35 - i * 6), new(-15 - i % 2 * 4, 2, 35 - i * 6));
        using var star = c.At(14, 2, 25, nod: 90);
        c.Cut(Makings.Cloth(new(236, 180, 70)), Makings.Cog(5, 4.4f, 10.6f, 0.02f), 1, 0.2f);
    });

    /// <summary>Green glass, on a rod that turns in every direction. It is the only thing aboard that knows where down is.</summary>
    public static Sculpture Lamp { get; } = new(c =>
    {
        var green = new Material(new(34, 138, 92), Grain.None, 1, 0, 0.8f) { Glow = 0.2f };
        // The origin lies near the lower rim of the shade, and the chain rises 108 cm from there,
        // so the position given to Lamp is that of the light.
        c.Chain(Gold, 1.5f, new(0, -108, 0), new(0, -28, 0));
        c.Ball(Gold, new(0, -27, 0), new Vector3(4, 3, 4));
        // The outline goes out along the top of the glass and back underneath it, which makes a
        // thin hollow shade with room for the glowing ball.
        c.Turned(green, "M0 -26L7 -26C12 -22 24 -14 27 -3L25.4 -3C21 -12 11 -20 6 -22L0 -22Z", 0.5f);
        c.Hoop(Gold, -3, 26.6f, 0.9f);
        c.Ball(new(new(255, 236, 190), Grain.None) { Glow = 1 }, new(0, -9, 0), new Vector3(8, 8, 8));
        c.Rod(Gold, 0.7f, 0.5f, 0, new(0, -2, 0), new(0, 9, 0));
        c.Turned(Gold, "M0 8L1.6 8L0.3 16L0 16Z", 0.2f);                                                      // a plumb
    });
}
