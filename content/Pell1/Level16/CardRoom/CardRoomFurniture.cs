/*
 * Models the furniture of the card room: lamp, table, knitting stool, cupboard and music box, with
 * the two skaters who belong on the box. Each piece is drawn around its own ground, with up being
 * negative, so sizes and heights count from there. Some parts are methods of their own because
 * they are drawn under a move or a scale, or because a different piece can use them: the
 * cupboard's contents, the case of the music box, a single skater. The materials at the top are
 * shared, so a new colour there shows on several pieces.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>What stands in the card room besides its machine.</summary>
internal static class CardRoomFurniture
{
    /// <summary>
    /// Kept above the sculptures that use them, since static fields are filled in the order in
    /// which they are written.
    /// </summary>
    private static readonly Material Baize = Cloth(new(50, 116, 84)), Wood = StationLight.Cocoa, Shade = Glaze(new(42, 122, 86)), Blue = new(new(72, 116, 158), Grain.Wood, 1, 0.3f, 0.1f);

    public static readonly Material Chair = new(new(150, 84, 62), Grain.Cloth, 1.4f, 0.8f), MirrorIce = new(new(176, 214, 228), Grain.None, 1, 0, 0.9f);

    /// <summary>Round, low, and green outside. The ground is its bulb.</summary>
    public static Sculpture Lamp { get; } = new(c =>
    {
        c.Ball(new(new(255, 232, 170), Grain.None) { Glow = 0.7f }, new(0, 0, 0), new Vector3(9, 8, 9));
        // The outline climbs outside and comes back about 2 further in, which leaves the shade
        // hollow, with the bulb in it.
        c.Turned(Shade, "M39 3L41 3C40 -14 24 -25 8 -29L0 -29L0 -27C20 -24 36 -12 39 3Z", 0.8f);
        c.Turned(Glaze(new(240, 226, 180)), "M37.6 3.4L41.4 3.4L41.4 1.4L37.6 1.4Z", 0.4f);
        c.Turned(Brass, "M0 -28L7 -28L5 -34L2 -37L0 -37Z", 0.6f);
        c.Rod(Dark, 0.9f, 0.9f, 0, new(0, -36, 0), new(0, -190, 0));
    });

    /// <summary>With a game of patience on it. The fifth ace is outside.</summary>
    public static Sculpture Table { get; } = new(c =>
    {
        c.Turned(Wood, "M0 0L30 0L27 -4L9 -8L6 -30L10 -66L0 -66Z", 1);
        c.Turned(Wood.Lit(0.12f), "M0 -66L58 -66L64 -69L64 -74L60 -75L0 -75Z", 1);
        // Narrower than the wood but higher, -76.6 against -75, so the felt stands 1.6 above the
        // table and a wooden edge is left around it.
        c.Turned(Baize, "M0 -70L57 -70L57 -76.6L0 -76.6Z", 0.3f);
        // Four cards in a row, 12 apart, from -38 to -2. Each is turned 9 more than the last, from
        // -12 to 15, and every second one lies 2 nearer.
        foreach (var (i, suit) in new[] { Red, Ink, Red, Ink }.Index())
            Card(c, -38 + i * 12, 20 + i % 2 * 2, i * 9 - 12, suit);
        // Seven more in a fan, so close that each covers most of the one before.
        for (var i = 0; i < 7; i++)
            Card(c, -34 + i * 2.2f, -8 + i * 1.3f, 12 + i * 3, i % 2 == 0 ? Ink : Red);
    });

    private static void Card(Clay c, float x, float z, float turn, SKColor suit)
    {
        // Just over the felt: a card is 0.6 thick, so its underside is at -76.7 and the felt ends
        // at -76.6. Whoever changes the table's height must change this too.
        using var there = c.At(x, -77, z, turn);
        c.Block(White, default, new(9, 0.6f, 13), 0.2f);
        // A flat drop that reaches -0.7 while the card's face is at -0.3, so the suit shows above
        // the white.
        c.Ball(Glaze(suit), new(0, -0.3f, 0), new Vector3(2, 0.4f, 2.4f));
    }

    /// <summary>For tired feet, and for a scarf that isn't finished yet.</summary>
    public static Sculpture KnittingStool { get; } = new(c =>
    {
        Material seat = Cloth(new(58, 110, 118)), wool = Cloth(new(214, 76, 66)), stripe = Cloth(new(240, 192, 108));
        // Both loops run over the two sides, which gives a foot at each corner.
        foreach (var x in AnimalParts.Sides)
            foreach (var z in AnimalParts.Sides)
                c.Ball(Wood.Lit(-0.3f), new(x * 24, -4, z * 20), 5);
        c.Turned(seat, "M0 -6L36 -6L38 -12L38 -28L34 -35L0 -39Z", 3);
        c.Hoop(seat.Lit(0.2f), -30, 37.6f, 1.2f);
        // Nine pieces make the scarf. 0 to 2 lie almost flat on the seat, at 0, 9 and 18; piece 3
        // tips by 40 over the edge; 4 to 8 hang upright, each 6.4 lower, from -31.6 to -6. The
        // small extra 0.6 lets the end drift outwards. Pieces 1, 4 and 7 are striped.
        for (var i = 0; i < 9; i++)
            using (c.At(14, -38 + MathF.Max(0, i - 3) * 6.4f, i < 4 ? i * 9 : 37 + (i - 4) * 0.6f, 8, i < 3 ? -80 : i == 3 ? -40 : 0))
                c.Block(i % 3 == 1 ? stripe : wool, default, new(25, 9.6f, 3.4f), 1.5f);
        foreach (var (x, z, size, colour) in new[] { (-17f, 4f, 14f, wool), (2, -16, 12, stripe), (-26, -18, 11, Cloth(new(226, 216, 198))) })
        {
            // Raised by only 0.8 of its radius, so the ball sinks into the seat: one of 14 has its
            // middle at -49.2 and reaches down to -35.2, below the -38 it is set on.
            c.Ball(colour, new(x, -38 - size * 0.8f, z), size);
            for (var i = 0; i < 6; i++)
                using (c.At(x, -38 - size * 0.8f, z, i * 47, i * 31))
                    c.Ring(colour.Lit(0.12f), default, size, 0.7f);
        }
        // The needles start inside the biggest ball of wool and lean apart, so only their upper
        // ends stick out.
        foreach (var lean in new[] { -24f, 14 })
            using (c.At(-16, -46, 2, 0, 0, lean))
            {
                c.Rod(Wood.Lit(0.3f), 0.8f, 0.8f, 0, new(0, 0, 0), new(0, -30, 0));
                c.Ball(Wood.Lit(0.3f), new(0, -30, 0), 2);
            }
    });

    /// <summary>Blue, on the wall. It is 84 wide and 106 high.</summary>
    public static Fitted Cupboard { get; } = new(c =>
    {
        c.Case(Blue.Lit(-0.06f), new(0, -53, 0), new(88, 106, 34), 4);
        c.Block(Blue.Lit(-0.2f), new(0, -54, 0), new(80, 3, 26), 0.8f);
        // The things spread from -40 to 44, too far for a case that is 88 wide outside. At 0.76
        // they end at 33.4 and keep clear of its walls.
        using (c.At(0, -50, 6, scale: 0.76f))
            KeptInTheCupboard(c);
        c.Block(Blue.Lit(0.08f), new(0, -107, 2), new(96, 5, 42), 1.6f);
    }, LockedDoor);

    /// <summary>What lies on its two boards, near and far. The upper one is at 0.</summary>
    public static void KeptInTheCupboard(Clay c)
    {
        // Where it lies, how it is turned and how big it is. Things at -2 are on the upper board,
        // those at 36 on the lower one.
        foreach (var (thing, x, y, z, turn, size) in new (Sculpture, float, float, float, float, float)[]
        {
            (Finds.Yarn, -40, -2, -10, 20, 1), (Finds.Books, -16, -2, -10, -10, 1), (Finds.Tin, 8, -2, -10, 20, 1), (Finds.Honey, 26, -2, -10, 0, 1), (Finds.Yarn, 44, -2, -10, 120, 1),
            (Finds.Cards, -38, 36, -8, 24, 1.2f), (HouseFinds.Cocoa, 38, 36, -12, -20, 0.9f), (Finds.Mug, 20, 36, 0, 30, 1),
        })
            using (c.At(x, y, z, turn, scale: size))
                c.Put(thing);
    }

    private static void LockedDoor(Clay c, float open)
    {
        // Hung at -42 and 84 wide, so that when shut it reaches 42 and covers the front evenly.
        c.Door(Blue, new(-42, -3, 18), -1, 84, 100, open);
        // The lock is only drawn on a door that is quite shut. Anything above 0 leaves it out,
        // since its place is fixed and would not swing along.
        if (open > 0)
            return;
        using (c.At(0, -53, 21))
        {
            c.Cut(Steel, HouseFinds.Plate(44, 22, 5), 4, 1.2f);
            // Four white wheels at -14.1, -4.7, 4.7 and 14.1, each 7.4 wide, with 2 between them.
            for (var i = 0; i < 4; i++)
                c.Block(White, new(i * 9.4f - 14.1f, 0, 1.4f), new(7.4f, 13, 3), 1.2f);
        }
    }

    /// <summary>Walnut, with a mirror in its lid, and felt below the ice.</summary>
    public static Sculpture MusicBox { get; } = new(c =>
    {
        c.MusicCase();
        c.Block(Cloth(new(150, 50, 62)), new(0, -3.4f, 0), new(35, 1.4f, 22), 0.4f);
        // Three little brass wheels, laid over by 90 so that their round faces look forward.
        for (var i = 0; i < 3; i++)
            using (c.At(-11 + i * 4.6f, -5.6f, -7, nod: 90))
                c.Turned(Brass, "M0 -1L2.2 -1L2.2 1L0 1Z", 0.3f);
    });

    /// <summary>Its ice, and two who stand on it.</summary>
    public static Sculpture Skaters { get; } = new(c =>
    {
        // The ice has its top at -10.3, a little over the case's edge at -10, so it covers the
        // felt and the wheels of MusicBox. Both sculptures count from the same ground and must be
        // put at the same spot.
        c.Block(MirrorIce, new(0, -9.6f, 0), new(34, 1.4f, 21), 0.4f);
        using (c.At(-9, -10.4f, 1, 24, scale: 0.6f))
            c.Skater(isTall: false);
        using (c.At(9, -10.4f, -1, -24, scale: 0.6f))
            c.Skater(isTall: true);
    });

    /// <summary>
    /// Draws the box without what lies in it, so that a caller can fill it.
    /// </summary>
    public static void MusicCase(this Clay c)
    {
        var walnut = Walnut with { Gloss = 0.3f };
        c.Block(walnut, new(0, -5, 0), new(40, 10, 27), 1.6f);
        // Cuts the inside out of the block before. The hollow runs from -3 up past the edge at
        // -10, which leaves the box open above a floor 3 thick; the felt in MusicBox lies on that
        // floor.
        c.Block(walnut.Lit(-0.4f), new(0, -8, 0), new(35, 10, 22), 0.8f, cut: true);
        c.Block(Brass, new(0, -5, 13.8f), new(7, 5, 0.9f), 0.3f);
        foreach (var side in new[] { -1, 1 })
            c.Ball(Brass, new(side * 17, -0.6f, 11), 1.6f);
        // The ground moves to the upper back edge, so the lid and its mirror lean back about their
        // hinge and stay together.
        using (c.At(0, -10, -13.4f, nod: -14))
        {
            c.Block(walnut, new(0, -13, 0), new(40, 26, 2.4f), 1);
            c.Block(Glass(new(186, 212, 220)), new(0, -13, 1), new(34, 20, 1.2f), 0.4f);
        }
        c.Rod(Brass, 0.8f, 0.8f, 0, new(20, -5, 4), new(25, -5, 4), new(25, -9, 4));
        c.Ball(Brass.Lit(0.1f), new(25, -10, 4), 1.6f);
    }

    /// <summary>One is small and has a red scarf, the other is tall, with a feather in his hat. Whatever one does, the other does.</summary>
    public static void Skater(this Clay c, bool isTall)
    {
        Material coat = isTall ? Cloth(new(58, 92, 138)) : Cloth(new(206, 152, 66)), skin = new(new(232, 178, 146), Grain.None), hat = isTall ? Cloth(new(70, 58, 74)) : Cloth(new(70, 132, 104)), scarf = Cloth(new(206, 48, 48));
        // What the tall one has more. Each part takes its own share of it, so legs, body, arms and
        // head stretch by different amounts and still meet.
        var high = isTall ? 5.4f : 0;
        foreach (var side in new[] { -1, 1 })
        {
            // The feet are set 1.4 forward and 1.4 back, one on each side, which makes it a
            // stride.
            var foot = new Vector3(side * 2.6f, -1.6f, side * 1.4f);
            c.Bend(Cloth(new(78, 66, 84)), 1.5f, 1.3f, 0, new(side * 1.3f, -9 - high * 0.5f, 0), new(side * 2, -5, 0.6f), foot);
            c.Ball(Dark, foot + new Vector3(0, 0, 0.8f), new Vector3(1.5f, 1.2f, 2.3f));
            c.Block(Steel.Lit(0.2f), foot + new Vector3(0, 1.5f, 0.8f), new(0.5f, 0.7f, 6), 0.2f);
        }
        // Grows upwards and in length: for the tall one the middle goes from -12 to about -16.3
        // and the half height from 4.6 to about 6.8.
        c.Ball(coat, new(0, -12 - high * 0.8f, 0), new Vector3(3.8f, 4.6f + high * 0.4f, 3.2f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(coat, 1.6f, 1.3f, 0.8f, new(side * 3, -14.4f - high, 0), new(side * 6.4f, -13.4f - high, 1), new(side * 9, -14.6f - high, 1.6f));
            // Gloves take the colour of the scarf for the tall one and of the hat for the small
            // one.
            c.Ball(isTall ? scarf : hat, new(side * 10, -14.8f - high, 1.8f), 1.6f);
        }
        // The face and both hats are placed from here, so they follow when the head moves: it is
        // at -21 for the small one and about -27.5 for the tall one.
        var head = new Vector3(0, -21 - high * 1.2f, 0.6f);
        c.Ball(skin, head, new Vector3(4, 4, 3.8f));
        c.Ball(Glaze(new(222, 116, 96)), head + new Vector3(0, 0.6f, 3.9f), 0.9f);
        foreach (var side in new[] { -1, 1 })
            c.Ball(AnimalParts.Black, head + new Vector3(side * 1.5f, -0.5f, 3.5f), 0.55f);
        if (isTall)
        {
            using (c.At(head.X, head.Y - 2, head.Z))
            {
                c.Turned(hat, "M0 0L5.6 0L5.4 -0.9L3.8 -1.2L3.4 -5.4L0 -5.8Z", 0.4f);
                c.Feather(AnimalParts.White, new(3, -1.6f, 1.6f), new(5.6f, -10, 0), new(0, 0, 1), 1.4f);
            }
            c.Ball(coat.Lit(0.2f), new(0, -16.6f - high, 0), new Vector3(3.2f, 1.2f, 3));
        }
        else
        {
            // Taking away from the height lifts things here, so the cap sits above the head's
            // middle and its bobble above the cap.
            c.Ball(hat, head - new Vector3(0, 2.4f, 0.2f), new Vector3(4.3f, 2.9f, 4.1f));
            c.Ball(scarf, head - new Vector3(0, 5.6f, 0), 1.3f);
            c.Ball(scarf, new(0, -17, 0.4f), new Vector3(3.6f, 1.5f, 3.4f));
            // The loose end trails to the side, back and up, as if the skater were moving.
            c.Bend(scarf, 1.3f, 1, 0.6f, new(-2.4f, -17, 1), new(-5, -17.6f, -2.4f), new(-8.4f, -19, -4));
        }
    }
}
