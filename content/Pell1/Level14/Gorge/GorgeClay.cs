/*
 * Builds the models for a mine yard, a ropeway and a boulder run, each as a recipe that adds,
 * joins and cuts simple solids on a Clay. Heights above the ground are negative y, and a larger z
 * lies nearer to the viewer. Things that belong together count from one origin, as the post and
 * its line or the cart and its near shaft do, so a change in one must be followed in the other.
 * Larger models put in smaller ones or call a helper on the same Clay, and c.At moves what is made
 * until its place is disposed. The dog takes its places and arcs from DogBoard, and what its coat
 * shows from PawLock.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Common.MachineParts;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>An old mine's yard, and a ropeway that waits for goods. All in centimetres, the same from afar and from near.</summary>
internal static class GorgeClay
{
    public static readonly SKColor Brick = new(190, 98, 78);

    /// <summary>
    /// Static members get their values from top to bottom, so these stand above the sculptures that
    /// use them: a recipe that ran earlier would find them unset.
    /// </summary>
    public static readonly Material
        Grey = new(new(166, 140, 126), Grain.Wood, 1, 1.1f), Bleached = new(new(206, 176, 146), Grain.Wood, 1, 1), Iron = Material.Iron.Lit(0.24f),
        Rust = new(new(164, 86, 54), Grain.Stone, 0.7f, 0.9f), Enamel = Glaze(236, 226, 204), Blue = Glaze(52, 92, 156), Wicker = new(new(206, 152, 84), Grain.Wood, 0.6f, 1),
        Stone = new(new(176, 166, 170), Grain.Stone, 0.8f), Signal = Glaze(204, 58, 50);

    // ---- the yard

    /// <summary>Mules stood here, and thought.</summary>
    public static Sculpture MulePost { get; } = new(c =>
    {
        // The foot goes down to y = 2, a little below the ground at 0, so that no gap shows under
        // the post. LineOnThePost is measured to this thickness, and the hat is set on this
        // height.
        c.Bend(Grey, 7.4f, 6, 0, new(0, 2, 0), new(1, -44, 0), new(-1, -88, 0), new(0, -126, 0));
        c.Ball(Grey.Lit(-0.1f), new(0, -127, 0), new Vector3(8, 5, 8));
        // A Ring stands upright and faces forwards, like the wheels of the cart; nodding it by 90
        // lays it flat round the post. Its radius of 8.6 stays outside the wood, which narrows
        // from 7.4 to 6.
        foreach (var y in new[] { -62f, -84, -104 })                        // worn by ropes
            using (c.At(0, y, 0, 0, 90))
                c.Ring(Grey, new(0, 0, 0), 8.6f, 2.6f);
        c.Ring(Iron, new(0, -112, 8), 6, 1.1f);
        c.Ball(Iron, new(0, -118, 7), 1.9f);
        c.Rubble(Brick, new(0, 2, 2), 20, 9);
    });

    /// <summary>A washing line, wound round that post.</summary>
    public static Sculpture LineOnThePost { get; } = new(c =>
    {
        // Seven turns climb from y = -74 to -87.8. The odd ones are lighter and have a radius of 9
        // instead of 8.6, so that one sees single turns and not a sleeve.
        for (var i = 0; i < 7; i++)
            c.Hoop(CatcherFinds.Line.Lit(i % 2 * 0.1f), -74 - i * 2.3f, 8.6f + i % 2 * 0.4f, 1.35f);
        // The loose end stops at y = -44. The block below is 9 high about y = -40 and so begins at
        // -44.5: if one moves, the other has to follow.
        c.Bend(CatcherFinds.Line, 1.2f, 1.2f, 0, new(6, -76, 7), new(11, -66, 8), new(8, -52, 9), new(12, -44, 9));
        using (c.At(12, -40, 10, 0, 0, 8))
            c.Block(CatcherFinds.Fresh, default, new(2, 9, 2), 0.5f);
    });

    /// <summary>Nothing has come out of it for a long time, not even mules.</summary>
    public static Sculpture MineMouth { get; } = new(c =>
    {
        // The mouth is no hole but a dark plate: c.Cut makes a solid from an outline, whereas
        // "cut: true" on a shape takes clay away.
        c.Cut(new(new(48, 30, 56), Grain.Stone), "M-52 2L-46 -118C-20 -134 20 -134 46 -118L52 2Z", 8, 2);
        foreach (var side in Sides)
            c.Rod(Grey, 7, 8, 0, new(side * 50, -132, 6), new(side * 58, 2, 8));
        c.Rod(Grey.Lit(0.08f), 8, 8, 0, new(-70, -134, 8), new(70, -130, 8));
        // The boards rise by 26, from y = -24 to -102, each 3 further to the left, and roll by -6,
        // 3, -6, 3, so that no two neighbours are parallel.
        for (var i = 0; i < 4; i++)
            using (c.At(2 - i * 3, -24 - i * 26, 11, roll: i % 2 * 9 - 6))
                c.Block(Bleached.Lit(i % 2 * -0.1f), default, new(112, 13, 3), 1.2f);
        // The rails are 32 apart at the mouth and 60 in front, and the sleepers widen with them.
        // The last is 56 + 3 * 6 = 74 wide at z = 96, where the rails are 56 apart.
        foreach (var side in Sides)
            c.Rod(Rust, 2, 2, 0, new(side * 16, 0, 12), new(side * 30, 1, 110));
        for (var i = 0; i < 4; i++)
            c.Block(Grey, new(0, 1, 24 + i * 24), new(56 + i * 6, 3, 8), 1);
    });

    /// <summary>For the other side, one day.</summary>
    public static Sculpture GoodsCrate { get; } = new(c =>
    {
        c.Put(Furniture.Crate.Whole(0));
        using (c.At(8, -62, 0, 30))
            c.Put(Finds.Pot);
    });

    /// <summary>Two posts for a long sign.</summary>
    public static Sculpture SignFrame { get; } = new(c =>
    {
        foreach (var side in Sides)
            c.Rod(Grey, 5, 5.4f, 0, new(side * 104, -236, -3), new(side * 104, 2, -3));
        // The board's middle, y = -188, is used again in ScrewedArc and in the room, which hangs
        // the dog there. The three must change together.
        c.Block(Grey.Lit(0.06f), new(0, -188, -1), new(240, 92, 4), 1.6f);
        foreach (var y in new[] { -238f, -138 })
            c.Rod(Iron, 2.2f, 2.2f, 0, new(-118, y, 2), new(118, y, 2));
        foreach (var (from, to) in DogBoard.Pairs)
            ScrewedArc(c, from, to);
    });

    /// <summary>Brass from one piece of the dog to the one with which it changes places, and a screw in the middle.</summary>
    private static void ScrewedArc(Clay c, int from, int to)
    {
        // Six places are counted from 0 to 5 and centred on 2.5, so place 0 lies two and a half
        // steps left of the middle. Dog uses the same sum, which keeps the ends of an arc on their
        // pieces.
        var (left, right) = ((from - 2.5f) * DogBoard.PieceApart, (to - 2.5f) * DogBoard.PieceApart);
        var (foot, high) = DogBoard.ArcOf(from, to);
        // Half an ellipse: On(0) is the left end, On(π) the right one, and On(π / 2) the middle,
        // where the full height is added to the foot.
        Vector3 On(float turn) => new((left + right) / 2 - MathF.Cos(turn) * (right - left) / 2, -188 + foot + MathF.Sin(turn) * high, 5);
        // Twelve strands for each step between the ends: neighbours get 12, of 15 degrees each.
        // The smaller place has to come first, since a negative count would draw no rope. Each
        // strand is 1.3 steps long and so runs into the next, which leaves no gaps.
        var strands = (to - from) * 12;
        for (var i = 0; i < strands; i++)                              // a rope, twisted of two
            c.Rod(CatcherFinds.Hemp.Lit(i % 2 * 0.2f - 0.1f), 1.9f, 1.5f, 0, On(i * MathF.PI / strands), On((i + 1.3f) * MathF.PI / strands));
        foreach (var end in new[] { 0, MathF.PI })
            c.Ball(Material.Brass, On(end), new Vector3(3.2f, 3.2f, 2.6f));
        c.Rod(Makings.Oak.Lit(0.1f), 2.8f, 2.8f, 0, On(MathF.PI / 2) - new Vector3(9, 0, 0), On(MathF.PI / 2) + new Vector3(9, 0, 0));
        c.Ball(Material.Brass.Lit(0.1f), On(MathF.PI / 2), new Vector3(4.6f, 4.6f, 3.4f));
        // The slot reaches 3.2 + 0.5 = 3.7 in front of the screw's centre and the head only 3.4,
        // so a thin edge of it can be seen.
        c.Block(Makings.Dark, On(MathF.PI / 2) + new Vector3(0, 0, 3.2f), new(5.8f, 1.1f, 1), 0.2f);
    }

    private static readonly Material Lead = Glaze(232, 178, 60);

    /// <summary>How high the dog's lead runs from one piece to the next: so each has one place only.</summary>
    private static readonly float[] LeadAt = [-37, -22, -33, -25, -38];

    /// <summary>A piece of a very long dog: 0 is its nose, 5 its tail.</summary>
    public static void DogPiece(Clay c, int piece)
    {
        // The board is centred on the origin, so rolling it by 180 degrees, as Dog does, leaves
        // its outline where it was and turns only the picture over.
        Material dog = Glaze(176, 98, 50), dark = Glaze(112, 60, 38);
        c.Block(Enamel, default, new(36, 90, 2), 2);
        c.Block(piece % 2 == 0 ? Glaze(150, 200, 200) : Glaze(162, 208, 204), new(0, 0, 0.5f), new(32, 86, 2), 1.4f);
        c.Block(Glaze(118, 150, 82), new(0, 34, 0.7f), new(32, 17, 2), 1);
        // The five heights belong to the five joints: piece n takes the lead in at LeadAt[n - 1]
        // on its left and lets it out at LeadAt[n] on its right. Piece 2 runs from -22 to -33,
        // where piece 3 begins. Nose and tail have one joint each and need their own cases, for
        // the general one would read LeadAt[-1] or LeadAt[5].
        if (piece == 0)
            c.Bend(Lead, 1.2f, 1.2f, 0, new(12, -14, 3), new(10, -26, 2), new(16, LeadAt[0], 2));
        else if (piece == 5)
        {
            c.Bend(Lead, 1.2f, 1.2f, 0, new(-16, LeadAt[4], 2), new(-10, LeadAt[4], 2), new(-5, -34, 2));
            c.Ring(Lead, new(-2, -34, 2), 3.4f, 1.1f);
        }
        else
            c.Bend(Lead, 1.2f, 1.2f, 0, new(-16, LeadAt[piece - 1], 2), new(-8, LeadAt[piece - 1], 2), new(8, LeadAt[piece], 2), new(16, LeadAt[piece], 2));
        switch (piece)
        {
            case 0:
                c.Cut(dog, "M16 -12L16 16L4 16C0 12 -2 4 -3 0C-8 0 -15 -1 -15 -6C-15 -10 -8 -12 -5 -14C-3 -20 6 -22 10 -18C13 -16 14 -14 16 -12Z", 4, 0.8f);
                c.Cut(dark, "M5 -18C12 -18 14 -6 11 4C8 8 3 4 3 -4C3 -10 2 -16 5 -18Z", 6, 0.8f);
                c.Ball(dark, new(-14.4f, -7.4f, 2), new Vector3(2.4f, 2.2f, 1.4f));
                c.Ball(AnimalParts.White, new(-2.6f, -13, 2.4f), new Vector3(2.2f, 2.4f, 0.9f));
                c.Ball(AnimalParts.Black, new(-3, -12.8f, 3.2f), 1.1f);
                Legs(c, dog, 9);
                break;
            case 5:
                c.Cut(dog, "M-16 -12L-2 -12C2 -12 4 -14 7 -20L13 -31L16 -29C13 -18 10 -6 5 0L4 16L-16 16Z", 4, 0.8f);
                Legs(c, dog, -4);
                break;
            default:
                // The body is 32 long, as wide as the coloured field, so it runs on from piece to
                // piece. The coat is 24 long and its radius 1 larger, so the dog shows on both
                // sides of it.
                Trunk(c, dog, 27, 16);
                Trunk(c, Signal, 28, 12);
                // Pieces 1 to 4 show Code[0] to Code[3], so the dog in its right order gives the
                // code from left to right. The sign sits at z = 6.4, just at the front of the
                // coat, 28 - 21.5 = 6.5.
                c.Raise(Enamel, PawLock.Code[piece - 1].ToString(), new(0, 8.4f, 6.4f), 20, 1);
                // The front legs are shared between pieces 0 and 1, the hind legs between 4 and 5.
                // Pieces 2 and 3 have none.
                if (piece is 1 or 4)
                    Legs(c, dog, piece == 1 ? -9 : 9);
                break;
        }
        foreach (var (x, y) in new[] { (-14f, -41f), (14, -41), (-14, 41), (14, 41) })
            c.Ball(Iron, new(x, y, 1.6f), new Vector3(1.3f, 1.3f, 0.8f));
    }

    /// <summary>As round as a dog is, or his coat: what is behind the sign is cut off.</summary>
    private static void Trunk(Clay c, Material m, float radius, float half)
    {
        // A turned shape has an upright axis, and the roll lays it from left to right. The axis is
        // 21.5 behind the board, so a radius of 27 stands out by 5.5. At z = 0 it spans √(27² -
        // 21.5²), about 16.3, to each side of y = 2, which nearly meets the outlines of head and
        // tail. Invariant writes the numbers the same way whatever language the computer is set
        // to, as a path needs them.
        using (c.At(0, 2, -21.5f, roll: 90))
            c.Turned(m, FormattableString.Invariant($"M0 {-half}L{radius} {-half}L{radius} {half}L0 {half}Z"), 0.4f);
        // This block fills z from -120 to 0 and takes away the rear of the body, so it has to come
        // after it.
        c.Block(m, new(0, 2, -60), new(80, 80, 120), 0.1f, cut: true);
    }

    /// <summary>
    /// The paw lies 2 to the left of the leg, towards the nose, so the dog walks that way.
    /// </summary>
    private static void Legs(Clay c, Material dog, float x)
    {
        c.Rod(dog, 4, 3.4f, 0, new(x, 14, 1.6f), new(x, 24, 1.6f));
        c.Ball(dog.Lit(-0.2f), new(x - 2, 26, 2), new Vector3(5.4f, 3, 2.4f));
    }

    /// <summary>
    /// The index in the order is the place from the left, and the value is the piece that hangs
    /// there: (0, 1, 2, 3, 4, 5) is the whole dog from nose to tail. Whether a piece hangs upside
    /// down depends on both, and DogBoard decides it. Each call makes a new sculpture.
    /// </summary>
    public static Sculpture Dog(params int[] order) => new(c =>
    {
        foreach (var (place, piece) in order.Index())
            using (c.At((place - 2.5f) * DogBoard.PieceApart, 0, 0, roll: DogBoard.IsUpright(place, piece) ? 0 : 180))
                DogPiece(c, piece);
    });

    /// <summary>An iron box with a paw on its lid.</summary>
    public static Sculpture Toolbox { get; } = new(c =>
    {
        BoxBelow(c);
        c.Block(Blue.Lit(0.1f), new(0, -33, 0), new(66, 7, 36), 2.4f);
        c.Bend(Iron, 1.8f, 1.8f, 0, new(-12, -36, 0), new(-10, -44, 0), new(10, -44, 0), new(12, -36, 0));
        c.Paw(Enamel, new(0, -18, 17.6f), 9.6f);
    });

    /// <summary>
    /// BoxBelow can't serve here: its straps run through the whole depth at 24.5 to 29.5 from the
    /// middle, and the hollow reaches to 29, so they would stand inside it. These straps lie on the
    /// front only.
    /// </summary>
    public static Sculpture ToolboxOpen { get; } = new(c =>
    {
        var velvet = Material.Velvet.Of(new(176, 44, 46));
        c.Block(Blue, new(0, -15, 0), new(64, 30, 34), 2);
        // First the box, then the hollow, then its floor. The floor, from y = -20.5 to -17.5, lies
        // within the hollow, from -33 to -15, and would vanish with the rest if it were made
        // earlier.
        c.Block(velvet, new(0, -24, 0), new(58, 18, 28), 1, cut: true);
        c.Block(velvet, new(0, -19, 0), new(58, 3, 28), 0.6f);
        foreach (var side in Sides)
            c.Block(Rust, new(side * 27, -15, 17), new(5, 31, 1.6f), 0.6f);
        // The place is the upper back edge of the box, and the lid rises from there, so the nod
        // turns it as if on a hinge.
        using (c.At(0, -30, -17, nod: -20))
            c.Block(Blue.Lit(0.1f), new(0, -17, 0), new(66, 34, 5), 2);
    });

    /// <summary>
    /// The straps reach z = 18 and the box ends at 17, so they stand out by 1 in front.
    /// </summary>
    private static void BoxBelow(Clay c)
    {
        c.Block(Blue, new(0, -15, 0), new(64, 30, 34), 2);
        foreach (var side in Sides)
            c.Block(Rust, new(side * 27, -15, 1), new(5, 31, 34), 1);
    }

    /// <summary>It has lost its mule, but not its shafts.</summary>
    public static Sculpture Cart { get; } = new(c =>
    {
        for (var i = 0; i < 5; i++)
            c.Block(i % 2 == 0 ? Bleached : Grey, new(i * 21 - 42, -56, 0), new(20.4f, 4, 70), 1);
        foreach (var side in Sides)
        {
            for (var i = 0; i < 2; i++)
                c.Block(Bleached.Lit(-0.06f + i * 0.1f), new(0, -65 - i * 14, side * 34), new(108, 12.6f, 3), 1);
            foreach (var x in new[] { -50f, 0, 50 })
                c.Block(Grey, new(x, -70, side * 36), new(5, 34, 3), 0.8f);
            // The axle is 30 above the ground and the tyre has a radius of 30, so the wheel stands
            // on it. Five rods, each right across and 36 degrees from the next, make ten spokes.
            using (c.At(4, -30, side * 43))
            {
                c.Ring(Grey.Lit(-0.1f), default, 27, 3.4f);
                c.Ring(Iron, default, 30, 1.3f);
                for (var i = 0; i < 5; i++)
                    using (c.At(0, 0, 0, roll: i * 36))
                        c.Rod(Bleached, 1.9f, 1.9f, 0, new(0, -26, 0), new(0, 26, 0));
                c.Ball(Rust, default, new Vector3(6, 6, 5));
            }
        }
        c.Rod(Iron, 3, 3, 0, new(4, -30, -43), new(4, -30, 43));
        // Two layers of three: i % 3 gives the column, at x = -28, -2 or 24, and the whole
        // division i / 3 the layer, at y = -66 or -75. The other sums only keep the stones from
        // lying as neatly as a wall.
        for (var i = 0; i < 6; i++)                                          // its last load
            using (c.At(i % 3 * 26 - 28, -66 - i / 3 * 9, i % 2 * 22 - 10, i * 40, 0, i * 12))
                c.Block(new(Brick.Lit(i % 3 * 0.1f), Grain.Stone), default, new(22, 18, 20), 5);
        // This is the far shaft only. The nearer one is NearShaft, a sculpture of its own, so that
        // the cart can be shown with it or without.
        c.Bend(Grey, 3, 2.6f, 0, new(-50, -54, -26), new(-84, -50, -26), new(-118, -36, -24), new(-136, -10, -24));
    });

    /// <summary>The nearer shaft, and the belt that holds it.</summary>
    public static Sculpture NearShaft { get; } = new(c =>
    {
        c.Bend(Bleached, 3.2f, 2.6f, 0, new(-46, -54, 40), new(-84, -50, 40), new(-118, -36, 40), new(-140, -8, 40));
        c.Rod(Material.Leather, 3.8f, 3.8f, 0, new(-62, -53, 40), new(-68, -52.4f, 40));
        c.Block(Brass, new(-65, -52.6f, 44), new(6, 7, 1.4f), 0.8f);
    });

    /// <summary>A barrel on its side. It is empty, but for a drop.</summary>
    public static Sculpture LyingBarrel { get; } = new(c =>
    {
        // The barrel is made standing and then rolled on its side. Its curve, 19, 26, 26, 19, is
        // widest at (19 + 3 * 26 + 3 * 26 + 19) / 8 = 24.25, so an axis 25 above the ground keeps
        // the belly just clear of it.
        using (c.At(0, -25, 0, roll: 90))
        {
            c.Turned(Bleached.Lit(-0.12f), "M0 -40L19 -40C26 -20 26 20 19 40L0 40Z", 1);
            // Hollows one end to a depth of 2, from -40 to -38, and leaves a rim of 19 - 16.4 =
            // 2.6. It has to follow the body it cuts.
            c.Turned(Grey.Lit(-0.3f), "M0 -42L16.4 -42L16.4 -38L0 -38Z", 0.4f, cut: true);
            foreach (var (y, r) in new[] { (-33f, 21.4f), (-15, 24.4f), (15, 24.4f), (33, 21.4f) })
                c.Hoop(Rust, y, r, 1.5f);
        }
        foreach (var x in new[] { -22f, 22 })
            foreach (var side in Sides)
                using (c.At(x, -3, side * 16, roll: 0))
                    c.Block(Grey, default, new(9, 7, 10), 1.4f);
    });

    /// <summary>
    /// The frame has no wheel, so that the wheel can also be made alone. Whetstone puts both into
    /// one clay.
    /// </summary>
    public static Sculpture WhetFrame { get; } = new(c =>
    {
        foreach (var side in Sides)
        {
            c.Rod(Grey, 3.2f, 3.4f, 0, new(side * 24, -42, -10), new(side * 30, 0, -16));
            c.Rod(Grey, 3.2f, 3.4f, 0, new(side * 24, -42, 10), new(side * 30, 0, 16));
        }
        c.Case(Grey.Lit(0.08f), new(0, -36, 0), new(56, 16, 26), 3);
        c.Block(Material.Water, new(0, -42, 0), new(50, 1.6f, 20), 0.4f);
        c.Block(Grey, new(0, -3, 24), new(30, 3, 16), 1);
        c.Rod(Iron, 1, 1, 0, new(14, -4, 24), new(18, -50, 10));
    });

    /// <summary>Stone, trough and treadle.</summary>
    public static Sculpture Whetstone { get; } = new(c =>
    {
        c.Put(WhetFrame);
        WhetWheel(c);
    });

    /// <summary>The wheel alone, about its axle.</summary>
    public static void WhetWheel(Clay c)
    {
        // The place holds until the method ends, so stone and axle share it, and the nod of 90
        // turns their axis to the front. The stone's lower edge is at -52 + 25 = -27, below the
        // water at -42 in WhetFrame, so it dips in.
        using var axle = c.At(0, -52, 0, 0, 90);
        c.Turned(Stone, "M0 -5L24 -5L25 -4L25 4L24 5L0 5Z", 0.8f);
        c.Turned(Iron, "M0 -8L3 -8L3 8L0 8Z", 0.5f);
    }

    /// <summary>A trunk, and on it a vice that still holds what somebody was making.</summary>
    public static Sculpture ViceTrunk { get; } = new(c =>
    {
        c.Turned(Grey, "M0 0L27 0L24 -10L25 -38L0 -38Z", 1.6f);
        c.Turned(Bleached, "M0 -37L23 -37L23 -39L0 -39Z", 0.6f);
        using (c.At(0, -39, 0))
            ViceJaws(c);
    });

    /// <summary>Its jaws hold a hub, 16 above its foot.</summary>
    public static void ViceJaws(Clay c)
    {
        // No hub is made here. The steel faces leave a gap from x = -5.5 to 5.5 for one, and the
        // jaws end 22 above the foot.
        var green = Glaze(66, 120, 96);
        c.Block(green, new(0, -3, 0), new(30, 6, 20), 1.6f);
        foreach (var side in Sides)
        {
            c.Block(green, new(side * 12, -12, 0), new(9, 20, 17), 2);
            c.Block(Steel, new(side * 7, -18, 0), new(3, 10, 18), 0.6f);
        }
        c.Rod(Steel, 2, 2, 0, new(10, -9, 0), new(26, -9, 0));
        c.Rod(Steel, 1, 1, 0, new(26, -17, 0), new(26, -1, 0));
        foreach (var y in new[] { -17f, -1 })
            c.Ball(Signal, new(26, y, 0), 1.9f);
    }

    // ---- the ropeway

    /// <summary>Planks, a tin roof, and behind the hatch a winch.</summary>
    public static Sculpture WinchHouse { get; } = new(c =>
    {
        // i * 7 % 5 runs 0, 2, 4, 1, 3 and starts again: it looks like chance, but the boards come
        // out the same each time. Shades go from -0.06 to 0.06, and every second board is 3
        // longer, half of it at each end.
        for (var i = 0; i < 9; i++)
            c.Block((i % 3 == 0 ? Grey : Bleached).Lit(i * 7 % 5 * 0.03f - 0.06f), new(i * 19 - 76, -94, 40), new(18.4f, 188 + i % 2 * 3, 4), 1);
        foreach (var side in Sides)
            c.Block(Grey.Lit(-0.1f), new(side * 84, -94, 0), new(4, 188, 84), 1);
        // The rods are 17 apart and 17.2 thick, so they just touch and make the waves of a tin
        // roof without a gap.
        using (c.At(0, -194, 4, nod: 10))
            for (var i = 0; i < 12; i++)
                c.Rod(i % 4 == 1 ? Rust : Material.Steel.Lit(-0.06f), 8.6f, 8.6f, i == 0 ? 0 : 1, new(i * 17 - 94, 0, -56), new(i * 17 - 94, 0, 56));
        using (c.At(0, -96, 43))
            Hatch(c);
        foreach (var side in Sides)                                          // the rope leaves through the roof
            c.Rod(Grey, 4, 4, 0, new(side * 16, -190, -20), new(side * 8, -262, -20));
        using (c.At(0, -262, -20))
        {
            c.Ring(Iron, default, 11, 3);
            c.Ball(Signal, default, new Vector3(4, 4, 4));
        }
    });

    /// <summary>What is seen of the winch from afar, once its hatch is open.</summary>
    public static Sculpture OpenHatch { get; } = new(c =>
    {
        // This is laid over the shut hatch, which stays where it is. The dark block, 69 by 63, is
        // larger than the door of 67.6 by 62, and its front at z = 47 lies before the straps,
        // which end at 45.8. If the hatch grows, this must grow too.
        using var place = c.At(0, -96, 45);
        c.Block(new(new(48, 32, 52), Grain.None), default, new(69, 63, 4), 1);
        using (c.At(0, 0, 3))
        {
            c.Ring(Rust.Lit(0.1f), default, 23, 2.4f);
            c.Ring(Straw, default, 14, 3);
            c.Block(Iron.Lit(0.14f), default, new(5, 5, 4), 0.6f);
        }
    });

    /// <summary>A door as large as a tray, with a padlock.</summary>
    public static void Hatch(Clay c)
    {
        for (var i = 0; i < 4; i++)
            c.Block(Blue.Lit(i % 2 * 0.07f) with { Grain = Grain.Wood, Strength = 0.5f }, new(i * 17 - 25.5f, 0, 0), new(16.6f, 62, 3), 1);
        foreach (var y in new[] { -20f, 20 })
            c.Block(Rust, new(-4, y, 2), new(58, 5, 1.6f), 0.8f);
    }

    /// <summary>Wicker, as large as a bathtub.</summary>
    public static Sculpture Basket { get; } = new(c =>
    {
        // The number has to be even. In and out alternate from cane to cane, and only after an
        // even number does the last end, At(34), meet the first, At(0); an odd one would leave a
        // step in each row.
        const int canes = 34;
        for (var row = 0; row < 12; row++)
        {
            // Each row is 5 higher and slightly wider, from 1 up to 1.154. Adding the row to i
            // swaps in and out from one row to the next, and that makes it look woven.
            var (y, size) = (-4f - row * 5, 1 + row * 0.014f);
            for (var i = 0; i < canes; i++)
            {
                var (a, b) = (At(i, size + (i + row) % 2 * 0.035f), At(i + 1, size + (i + row + 1) % 2 * 0.035f));
                c.Rod(Wicker.Lit((i * 3 + row * 5) % 7 * 0.035f - 0.1f), 2.7f, 2.7f, i == 0 ? 0 : 0.3f, new(a.X, y, a.Y), new(b.X, y, b.Y));
            }
        }
        // The slats follow the oval: 34 deep at the two ends, 54 in the middle.
        for (var i = 0; i < 12; i++)
            c.Block(Wicker.Lit(-0.3f), new(i * 8 - 44, -3, 0), new(8, 3, 56 - MathF.Abs(i - 5.5f) * 4), 0.6f);
        for (var i = 0; i < canes; i++)
            c.Rod(Wicker.Lit(i % 2 * 0.12f), 3.8f, 3.8f, i == 0 ? 0 : 0.6f, Rim(i), Rim(i + 1));
        foreach (var side in Sides)
            c.Bend(Material.Leather, 2.4f, 2.4f, 0, new(side * 60, -46, -9), new(side * 68, -38, -5), new(side * 68, -38, 5), new(side * 60, -46, 9));

        // A point on an oval with half axes 54 and 34, beginning in front, at the largest z. The Y
        // of this vector is a depth and becomes z where it is used.
        static Vector2 At(int i, float size)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / canes);
            return new(sin * 54 * size, cos * 34 * size);
        }

        static Vector3 Rim(int i)
        {
            var at = At(i, 1.2f);
            return new(at.X, -65, at.Y);
        }
    });

    public static Sculpture BasketWithMarmot { get; } = new(c =>
    {
        c.Put(Basket);
        using (c.At(-6, -30, 22, 6, scale: 1.3f))
            c.Put(Marmot.AtTheRim);
    });

    /// <summary>Blue line round the rim, and up to a knot.</summary>
    public static Sculpture LineOnTheBasket { get; } = new(c =>
    {
        // The rim reaches about 64.8 + 3.8 = 68.6 sideways and 44.6 in depth, so a line at 69 and
        // 45 lies just on it. The number is even here too, so the small ups and downs close.
        for (var i = 0; i < 32; i++)
        {
            var ((sin, cos), (next, on)) = (MathF.SinCos(i * MathF.Tau / 32), MathF.SinCos((i + 1) * MathF.Tau / 32));
            c.Rod(CatcherFinds.Line, 1.7f, 1.7f, i == 0 ? 0 : 0.3f, new(sin * 69, -61 + i % 2 * 1.4f, cos * 45), new(next * 69, -61 + (i + 1) % 2 * 1.4f, on * 45));
        }
        // Four lines draw together to within 2.4 of the middle at y = -128, just under the bow
        // that Knot ties at -130.
        foreach (var (x, z) in new[] { (-60f, 18f), (60, 18), (-50, -26), (50, -26) })
            c.Rod(CatcherFinds.Line, 1.6f, 1.6f, 0, new(x, -62, z), new(x * 0.04f, -128, 0));
    });

    public static Sculpture Knot { get; } = new(c =>
    {
        c.Bow(CatcherFinds.Line.Lit(0.08f), new(0, -130, 2), 13);
        c.Rod(CatcherFinds.Line, 1.6f, 1.6f, 0, new(0, -130, 0), new(0, -190, 0));
    });

    /// <summary>The basket on its rope.</summary>
    public static Sculpture HangingBasket { get; } = new(c =>
    {
        c.Put(Basket);
        c.Put(LineOnTheBasket);
        c.Put(Knot);
        c.Ring(Iron, new(0, -196, 0), 7, 2);
    });

    /// <param name="open">From 0 to 1.</param>
    public static Sculpture Barrier(float open) => new(c =>
    {
        c.Block(Grey, new(-62, -30, 0), new(12, 60, 12), 1.6f);
        c.Block(Grey, new(64, -24, 0), new(9, 48, 9), 1.4f);
        c.Ball(Signal, new(-62, -63, 0), 6);
        // The bar turns about the top of the left post. At 0 it lies level and reaches x = 74,
        // past the right post at 64; at 1 it is rolled by 62 degrees, and its tip is 136 * sin
        // 62°, about 120, higher.
        using var bar = c.At(-62, -48, 8, roll: -open * 62);
        // Starts at -1 for the short end behind the post. -1 % 2 is -1 and not 0, so that piece is
        // Enamel and the colours still alternate.
        for (var i = -1; i < 8; i++)
            c.Rod(i % 2 == 0 ? Signal : Enamel, 3.6f, 3.6f, i < 0 ? 0 : 0.2f, new(i * 17, 0, 0), new(i * 17 + 17, 0, 0));
        c.Ball(Iron, new(-24, 0, 0), 8);
    });

    /// <summary>Where the rope ends: two legs and a wheel.</summary>
    public static Sculpture RopeMast { get; } = new(c =>
    {
        foreach (var side in Sides)
            c.Rod(Grey, 4, 4.4f, 0, new(0, -128, 0), new(side * 24, 0, side * 8));
        c.Rod(Grey, 2.6f, 2.6f, 0, new(-13, -60, -4), new(13, -60, 4));
        c.Ring(Iron, new(0, -128, 5), 11, 3);
        c.Ball(Signal, new(0, -128, 6), 4);
    });

    /// <summary>A truck went through here, and took half of the tape along.</summary>
    public static Sculpture TornTape(int side) => new(c =>
    {
        c.Rod(Grey, 2.8f, 3, 0, new(0, -78, 0), new(0, 2, 0));
        // The tape sags with the square of i: it leaves the post at y = -70 and ends at -70 + 36 *
        // 1.9 = -1.6, almost on the ground, 56 away. The side, 1 or -1, says which way it lies.
        for (var i = 0; i < 6; i++)
            c.Rod(i % 2 == 0 ? Signal : Enamel, 2.2f, 2.2f, i == 0 ? 0 : 0.5f, Way(i), Way(i + 1));

        Vector3 Way(int i) => new(side * (2 + i * 9), -70 + i * i * 1.9f, 3 + MathF.Sin(i * 1.4f) * 3);
    });

    private static readonly Material Cotton = new(new(232, 222, 226), Grain.Cloth, 1, 0.5f);

    /// <summary>A ring of stones, out of which steam comes.</summary>
    public static Sculpture SteamVent { get; } = new(c =>
    {
        for (var i = 0; i < 9; i++)
        {
            // Nine steps of 0.7 make 6.3, almost exactly one full turn, so the ring closes.
            var (sin, cos) = MathF.SinCos(i * 0.7f);
            c.Ball(new(Brick.Lit(i % 3 * 0.1f - 0.1f), Grain.Stone), new(sin * 26, -4, cos * 16), new Vector3(9, 7, 8));
        }
        c.Ball(new(Brick.Lit(-0.6f), Grain.Stone), new(0, -1, 0), new Vector3(21, 3, 12));
    });

    /// <summary>Steam is cotton wool.</summary>
    public static Sculpture SteamBank { get; } = new(c =>
    {
        for (var i = 0; i < 44; i++)        // flat below, heaped up in the middle
        {
            // The remainders scatter the balls, but alike each time. With i = 1, x is 0.51 and
            // heap 0.74, so the ball lies at 53, about 44 up, with a radius near 25. At the edges
            // heap is 0, and the balls stay low and small.
            var x = i * 0.7549f % 1 * 2 - 1;
            var heap = 1 - x * x;
            c.Ball(Cotton, new(x * 104, -18 - i * 0.5698f % 1 * 62 * heap, i % 5 * 7 - 14), (19 + i * 7 % 5 * 3.6f) * (0.66f + heap * 0.42f), i == 0 ? 0 : 2.4f);
        }
    });

    // ---- only seen from near

    /// <summary>With two holes for the ears.</summary>
    public static Sculpture MuleHat { get; } = new(c =>
    {
        c.Turned(Straw, "M0 0L25 0C26 -1 26 -2 24 -2.4L12 -3C12 -9 10 -13 6 -14L0 -14Z", 0.7f);
        c.Turned(Signal with { Grain = Grain.Cloth }, "M0 -2.6L12.8 -2.6L12.4 -6L0 -6Z", 0.4f);
        foreach (var side in Sides)
            c.Ball(Straw.Lit(-0.5f), new(side * 17, -1, 6), new Vector3(4, 6, 5), cut: true);
        for (var i = 0; i < 5; i++)
            c.Hoop(Straw.Lit(-0.16f), -1.4f - i * 0.1f, 24 - i * 2.3f, 0.5f);
    });

    /// <summary>What somebody has ground before: a knife, a skate, and a spoon by mistake.</summary>
    public static Sculpture SharpThings { get; } = new(c =>
    {
        c.Put(Finds.Bucket);
        foreach (var (x, roll, thing) in new[] { (-3f, -14f, Finds.Sword), (4, 16, Finds.Ladle) })
            using (c.At(x, -12, 0, 0, 0, roll, 0.8f))
                c.Put(thing);
    });

    public static Sculpture Sparks { get; } = new(c =>
    {
        Material hot = new(new(255, 214, 110), Grain.None) { Glow = 1 };
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(2.2f + i * 0.09f);
            // The farther a spark has flown, from 6 to 32, the more far * far * 0.02 pulls it
            // down: by 0.7 at the nearest, by 20 at the farthest.
            var far = 6 + i * 7 % 11 * 2.6f;
            Vector3 at = new(sin * far * -1.2f - 4, -cos * far * 0.2f + far * far * 0.02f, i % 4 * 2);
            c.Rod(hot.Lit(i % 3 * 0.2f), 0.6f, 0.2f, 0, at, at + new Vector3(-3.6f, 1 + far * 0.08f, 0));
        }
    });

    public static Sculpture MuleShoe { get; } = new(c =>
    {
        // The bend is drawn upright, open at one end, and Lying lays it flat.
        using (c.Lying(0, -1, 0))
            c.Bend(Iron, 1.7f, 1.7f, 0, new(-6, 6, 0), new(-7, -2, 0), new(0, -9, 0), new(7, -2, 0), new(6, 6, 0));
    });

    public static Sculpture Drop { get; } = new(c =>
    {
        Material wine = Glaze(150, 36, 66, 0.8f);
        c.Ball(wine, new(0, 0, 0), new Vector3(1.5f, 1.8f, 1.5f));
        c.Rod(wine, 1, 0.2f, 0.6f, new(0, -1, 0), new(0, -4.4f, 0));
    });

    public static Sculpture HubWithPeg { get; } = new(CatcherFinds.HubWithPeg);

    /// <summary>Somebody lives here.</summary>
    public static Sculpture DoorMat { get; } = new(c =>
    {
        c.Block(new(new(150, 104, 66), Grain.Cloth, 1.4f, 1.2f), new(0, -1.4f, 0), new(58, 3, 26), 1);
        // The mat's top is at -1.4 - 1.5 = -2.9, so a paw at -3 lies just on it.
        using (c.Lying(0, -3, 0))
            c.Paw(new(new(92, 60, 48), Grain.Cloth), default, 9.6f);
    });

    /// <summary>The planks around the hatch, and darkness in it.</summary>
    public static Sculpture WinchFront { get; } = new(c =>
    {
        const float wide = 36, high = 33;
        // Boards up to 36 from the middle, i from -2 to 2, are split into a piece above and one
        // below the hole; the others are whole. The test is "greater than", so the boards at
        // exactly 36 are split as well.
        for (var i = -5; i <= 5; i++)
        {
            // A remainder keeps its sign in C#, so boards left of the middle get shades of -0.04
            // and darker, and those on the right -0.04 and lighter.
            var (x, wood) = (i * 18f, (i % 3 == 0 ? Grey : Bleached).Lit(i * 7 % 5 * 0.03f - 0.04f));
            if (MathF.Abs(x) > wide)
                c.Block(wood, new(x, 0, 0), new(17.4f, 130, 5), 1);
            else
                foreach (var side in Sides)
                    c.Block(wood, new(x, side * (high + 20), 0), new(17.4f, 40, 5), 1);
        }
        foreach (var side in Sides)
        {
            c.Block(Grey.Lit(-0.12f), new(side * (wide + 5), 0, 1), new(6, high * 2 + 12, 7), 1.2f);
            c.Block(Grey.Lit(-0.06f), new(0, side * (high + 3), 1.6f), new(wide * 2 + 18, 6, 7), 1.2f);
        }
        c.Block(new(new(74, 50, 72), Grain.Wood), new(0, 0, -44), new(110, 90, 2), 0.4f);
    });

    /// <summary>Its axle is square.</summary>
    public static Sculpture Drum { get; } = new(c =>
    {
        // A full disc closes the drum at the back, at z = -9, and the rim in front is at 10.
        // RopeOnDrum lays its turns between them, from z = -6.4 to 6.6.
        using (c.At(0, 0, -9, 0, 90))
            c.Turned(Rust.Lit(-0.1f), "M0 -1.4L27 -1.4L27 1.4L0 1.4Z", 0.5f);
        c.Ring(Rust.Lit(0.1f), new(0, 0, 10), 25, 2.4f);                     // open, so that one sees the rope
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 10, roll: i * 60 + 20))
                c.Rod(Rust.Lit(0.04f), 1.9f, 1.9f, 0, new(0, -25, 0), new(0, 25, 0));
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Grey, "M0 -9L13 -9L13 9L0 9Z", 0.5f);
        c.Block(Iron.Lit(0.14f), new(0, 0, 14), new(4.6f, 4.6f, 14), 0.6f);
    });

    public static Sculpture RopeOnDrum(bool isTaut) => new(c =>
    {
        // Taut turns have a radius of 15 and lie close on the drum, which has 13. Loose ones are
        // wider, 16.4, and hang lower by 1.2 or 2.2 in turn.
        for (var i = 0; i < 6; i++)
            using (c.At(0, isTaut ? 0 : 1.2f + i % 2, i * 2.6f - 6.4f, i % 2 * 3))
                c.Ring(Straw.Lit(i % 2 * 0.1f - 0.04f), default, isTaut ? 15 : 16.4f, 1.6f);
        if (isTaut)
            c.Rod(Straw, 1.6f, 1.6f, 0, new(15, 0, 2), new(15, -60, 2));
        else
            c.Bend(Straw, 1.6f, 1.6f, 0, new(15, 2, 8), new(19, 16, 11), new(10, 27, 12), new(-8, 24, 12), new(-18, 29, 12), new(-30, 28, 12));
    });

    // ---- the run

    private static void Ring(Clay c)
    {
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            c.Ball(new(new SKColor(178, 96, 84).Lit(i % 3 * 0.14f - 0.1f), Grain.Stone), new(sin * 24, -2 - i * 3 % 4 * 0.5f, cos * 9), new Vector3(5.4f + i * 7 % 4, 4 + i * 5 % 3, 5));
        }
        c.Ball(new(new(52, 26, 52), Grain.None), new(0, -1, 0), new Vector3(19, 2.4f, 7));
    }

    public static Sculpture Vent { get; } = new(Ring);

    /// <summary>A cloud of steam, as cotton wool.</summary>
    public static Sculpture Cloud { get; } = new(c =>
    {
        c.Ball(Cotton, default, 8);
        // Steps of 2.4 radians, about 137 degrees, send the nine puffs in different directions
        // round the first one, and the join lets them run together.
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            c.Ball(Cotton.Lit(i % 3 * 0.04f), new(sin * 6.6f, cos * 6.6f, i % 4 * 1.6f - 1), 3.4f + i * 5 % 4 * 0.7f, join: 1.6f);
        }
    });

    /// <summary>Flat enough on top to stand on it: 36 wide, 28 high.</summary>
    public static Sculpture Boulder { get; } = new(c =>
    {
        c.Tower(new(170, 96, 96), new(0, 1, 0), new(32, 26, 24), 12, 0.92f, 0.4f);
        // The slab goes up to y = -25.6 - 2.5 = -28.1 and covers the uneven top of the tower,
        // which ends at -25. This is the surface one stands on.
        c.Block(new(new(206, 130, 116), Grain.Stone, 1.2f), new(0, -25.6f, 1), new(33, 5, 25), 2.2f, join: 1.4f);
    });

    public static Sculpture WaterBottle { get; } = new(c =>
    {
        c.Ball(Blue.Lit(0.2f), new(0, -11, 0), new Vector3(10, 11, 5));
        c.Ring(Signal, new(0, -11, 0), 9.4f, 1.4f);
        c.Ball(Makings.Glass(new(190, 232, 250)), new(0, -10, 4.6f), new Vector3(3, 4, 1));
        c.Turned(Steel, "M0 -21L2.6 -21L2.6 -25L0 -25Z", 0.4f);
        c.Bend(Material.Leather, 0.9f, 0.9f, 0, new(-9, -15, 0), new(-9, -29, 0), new(9, -29, 0), new(9, -15, 0));
    });
}
