/*
 * Models the things that stand in and around the ticket office, and the glazes they share with the
 * close-ups. Each sculpture is a recipe that adds shapes to the clay; y grows downwards and z
 * towards the viewer, so what stands on the ground has its foot at y 0 and rises into negative
 * numbers, while the ticket machine and the tin elephant are built around their middle. A frame
 * opened with At moves whatever is added until it is disposed, which is why the scope of each
 * using matters. Arch, Turnstile and Button are methods, so that they can take a choice or be set
 * into another sculpture's frame.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>What stands before the zoo, in true centimetres: small in the room, and the same from near.</summary>
internal static class OfficeClay
{
    /// <summary>The last one, and who got a seat in it.</summary>
    public static Sculpture FullBus { get; } = new(c =>
    {
        c.Put(Finds.Bus);
        (SKColor Skin, SKColor Coat, SKColor Hair, bool Hat, bool Sleeps)[] guests =
        [
            (new(226, 164, 128), new(92, 124, 172), new(128, 84, 62), true, false),
            (new(156, 104, 78), new(232, 176, 84), new(52, 38, 42), false, true),
            (new(240, 186, 150), new(178, 84, 96), new(226, 222, 214), false, true),
            (new(206, 146, 110), new(88, 138, 118), new(204, 90, 70), true, true),
        ];
        // Four seats 4.6 apart, from x -8 to 5.8. The half turn makes faces modelled towards +z
        // look out on the far side of the bus, and it mirrors x too: the waving hand at 1.04 comes
        // out at -9.04 for the first guest.
        foreach (var (i, who) in guests.Index())
            using (c.At(i * 4.6f - 8, -7.62f, -4.7f, 180))
            {
                Material skin = new(who.Skin, Grain.None);
                c.Cut(new(who.Coat, Grain.Cloth), "M-1.28 0C-1.28 -0.8 -0.7 -1 -0.3 -1.1L0.3 -1.1C0.7 -1 1.28 -0.8 1.28 0Z", 0.6f, 0.28f);
                if (!who.Sleeps)          // he waves to the one who has got off
                {
                    c.Ball(skin, new(1.04f, -1.4f, 0.2f), new Vector3(0.24f, 0.28f, 0.18f));
                    // Four fingers in a fan: their roots lie between 0.9 and 1.2, their tips
                    // between 0.83 and 1.28.
                    for (var finger = -1; finger < 3; finger++)
                        c.Rod(skin, 0.085f, 0.07f, 0, new(1 + finger * 0.1f, -1.56f, 0.2f), new(0.98f + finger * 0.15f, -1.92f, 0.2f));
                }
                // Opened after coat and hand, so only what belongs to the head tilts, the hat
                // included. A sleeper's head sinks by 12 degrees, the other one leans 4 the
                // opposite way.
                using var head = c.At(0, 0, 0, 0, 0, who.Sleeps ? 12 : -4);
                c.Ball(new(who.Hair, Grain.None), new(0, -1.76f, -0.05f), new Vector3(0.86f, 0.88f, 0.4f));
                c.Ball(skin, new(0, -1.6f, 0.06f), new Vector3(0.74f, 0.82f, 0.5f));
                c.Ball(skin.Lit(-0.1f), new(0, -1.5f, 0.58f), new Vector3(0.17f, 0.16f, 0.16f));
                foreach (var side in AnimalParts.Sides)
                    if (who.Sleeps)
                        c.Bend(Dark, 0.035f, 0.035f, 0, new(side * 0.3f - 0.13f, -1.74f, 0.52f - side * 0.03f), new(side * 0.3f, -1.66f, 0.51f), new(side * 0.3f + 0.13f, -1.74f, 0.52f + side * -0.04f));
                    else
                        c.Ball(Dark, new(side * 0.28f, -1.72f, 0.51f), new Vector3(0.085f, 0.12f, 0.05f));
                // The middle of the mouth hangs 0.12 below its corners for the one who is awake
                // and 0.05 for a sleeper, so the smile is wider awake.
                c.Bend(Dark, 0.035f, 0.035f, 0, new(-0.22f, -1.26f, 0.49f), new(0, who.Sleeps ? -1.21f : -1.14f, 0.48f), new(0.22f, -1.26f, 0.49f));
                if (who.Hat)
                    c.Cut(new(who.Hair.Lit(0.1f), Grain.Cloth), "M-1.1 -2.06L1.1 -2.06L1.1 -2.22L0.7 -2.28L0.56 -2.74L-0.56 -2.74L-0.7 -2.28L-1.1 -2.22Z", 1.3f, 0.1f);
            }
    });

    /// <summary>
    /// The close-ups use these too. Another colour for Bars, for example, changes the railing, the
    /// litter cart and the notice case both in the room and from near.
    /// </summary>
    public static readonly Material
        Turquoise = Glaze(new(66, 156, 154)), Ivory = Glaze(new(232, 216, 186)), Coral = Glaze(new(222, 94, 82)), Rose = Glaze(new(234, 136, 154)),
        Stone = new(new(206, 170, 158), Grain.Stone, 1.6f, 0.7f), Wall = new(new(226, 176, 150), Grain.Plaster, 2, 0.7f), Bars = Glaze(new(58, 108, 112)),
        Slat = new(new(196, 128, 82), Grain.Wood, 1.4f, 0.7f), Unlit = Glass(new(74, 66, 92)), Black = Dark, Burning = new(new(255, 214, 110), Grain.None) { Glow = 0.85f };

    /// <summary>A ticket house like a small circus. Its front is flat, for machines.</summary>
    public static Sculpture Tent { get; } = new(c =>
    {
        // An odd number, so that the integer half, 6, puts the middle board at x 0 and both outer
        // ones get the same shade. Boards 13 wide at steps of 13.2 leave a thin seam. Their depth
        // of 104 around z -52 brings the front to z 0.
        const int boards = 13;
        for (var i = 0; i < boards; i++)
            c.Block(i % 2 == 0 ? Turquoise : Turquoise.Lit(-0.14f), new((i - boards / 2) * 13.2f, -94, -52), new(13, 188, 104), 1.6f);
        c.Block(Ivory, new(0, -8, -52), new(178, 16, 110), 2);
        c.Block(Ivory, new(0, -182, -52), new(178, 10, 110), 2);
        // An even number, otherwise two folds of one colour would meet where the circle closes.
        const int folds = 30;
        for (var i = 0; i < folds; i++)
        {
            // Half a step of offset puts the folds at 6, 18, 30 degrees and so on. The roof is an
            // ellipse around z -52, 108 wide to each side but only 76 deep, as the house is wider
            // than it is deep.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / folds);
            var cloth = i % 2 == 0 ? Coral : Ivory;
            c.Rod(cloth, 2.4f, 11.6f, 0, new(sin * 3, -334, -52 + cos * 3), new(sin * 34, -272, -52 + cos * 24), new(sin * 108, -196, -52 + cos * 76));
            // Leaves out the scallops at the back: from 114 to 246 degrees the cosine is below
            // -0.4, so 12 of the 30 folds go without one.
            if (cos > -0.4f)
                c.Ball(cloth, new(sin * 110, -186, -52 + cos * 79), new Vector3(11.6f, 13, 3.4f));
        }
        c.Ball(Brass, new(0, -340, -52), 8);
        c.Rod(Brass, 1.4f, 1, 0, new(0, -344, -52), new(0, -384, -52));
        c.Cut(Coral, "M0 -382C12 -388 20 -376 36 -380L30 -370L36 -360C20 -358 12 -368 0 -362Z", 2, 0.6f);
    });

    /// <summary>Its coins go in on the left, and there is one button. Its middle is the place.</summary>
    public static Sculpture TicketMachine { get; } = new(c =>
    {
        c.Block(Coral, default, new(62, 124, 18), 7);
        c.Block(Ivory, new(0, 4, 6), new(52, 100, 12), 4);
        using (c.At(0, -63, 2))
        {
            c.Cut(Ivory, "M-31 4C-31 -26 31 -26 31 4Z", 16, 2);
            c.RisingSun(OfficeFinds.Sunny, new(0, -3, 8), 11);
        }
        // From here on each layer has to reach further out than the one below it, or it would
        // vanish inside. The dark frame ends at z 13, its glass at 14.
        c.Block(Dark, new(0, -28, 11), new(42, 20, 4), 2);                      // the display
        c.Block(Glass(new(96, 146, 140)), new(0, -28, 12), new(37, 15, 4), 1);
        c.RisingSun(Glaze(new(190, 230, 190)), new(0, -25, 14), 3.4f);
        c.Block(Brass, new(-13, 2, 12), new(17, 27, 3), 1.4f);                  // the slot
        c.Block(Dark, new(-13, -1, 13.2f), new(2.4f, 14, 2), 0.6f);
        foreach (var y in new[] { -8.6f, 12.6f })
            c.Ball(Steel, new(-13, y, 13.6f), new Vector3(1.2f, 1.2f, 0.6f));
        c.Ring(Brass, new(12, 2, 12), 10.6f, 1.6f);
        using (c.At(12, 2, 12.6f))
            Button(c, Glaze(new(176, 132, 76)));
        c.Block(Dark, new(0, 37, 11), new(40, 15, 5), 2.4f);                     // where tickets come out
        c.Block(Brass, new(0, 45.4f, 14), new(42, 3, 7), 1.2f);
    });

    /// <summary>
    /// Built around its own middle, so the caller places it with At and chooses the glaze. With a
    /// radius of 9.4 it fits into the brass ring of 10.6 on the ticket machine.
    /// </summary>
    public static void Button(Clay c, Material m)
    {
        c.Ball(m, default, new Vector3(9.4f, 9.4f, 3.4f));
        c.RisingSun(Ivory, new(0, 3, 3.3f), 3.4f);
    }

    /// <summary>A cash machine for children. Its ears listen for cards, and it sleeps when there is no current. Its middle is the place.</summary>
    public static Sculpture TinElephant { get; } = new(c =>
    {
        // A changed copy: Rose itself keeps its grain for everything else that is painted with it.
        var tin = Rose with { Grain = Grain.Metal, Strength = 0.3f };
        c.Block(tin.Lit(-0.06f), new(0, 34, 0), new(58, 62, 20), 9);            // the body
        c.Ball(tin, new(0, -24, 6), new Vector3(31, 31, 18));                    // the head
        foreach (var side in AnimalParts.Sides)
        {
            using (c.At(side * 33, -26, 0, side * -14))
            {
                c.Ball(tin, default, new Vector3(17, 25, 4));
                c.Ball(Rose.Lit(0.3f), new(0, 1, 2.6f), new Vector3(12, 19, 3));
            }
            c.Ball(tin, new(side * 17, 64, 8), new Vector3(11, 7, 14));
            for (var toe = -1; toe <= 1; toe++)
                c.Ball(Ivory, new(side * 17 + toe * 6, 66, 19.6f), new Vector3(2.5f, 2.6f, 1.6f));
        }
        // The same place and the same turn of 14 degrees as the left ear in the loop above, only
        // 5.4 further out. If the ears move, this slot has to move with them.
        using (c.At(-33, -26, 5.4f, 14))
        {
            c.Block(Brass, default, new(5.4f, 21, 2), 1);
            c.Block(Dark, new(0, 0, 0.9f), new(1.6f, 15, 1), 0.4f);
        }
        c.Block(Brass, new(0, 30, 9), new(44, 40, 6), 3);                        // a screen, and six keys below it
        c.Block(Glass(new(70, 92, 108)), new(0, 20, 11), new(37, 14, 4), 1.4f);
        // Two rows of three: x is -12, 0 and 12, and y is 34 for the first row and 43 for the
        // second.
        for (var i = 0; i < 6; i++)
            c.Ball(Ivory, new(i % 3 * 12 - 12, 34 + i / 3 * 9, 12), new Vector3(4.6f, 3.6f, 2));
        // Fold after fold, and at its end the first coin that somebody gave it.
        foreach (var (fold, (x, y, z, angle)) in new[] { (0f, -17f, 22f, 90f), (0, -11.4f, 26, 90), (0.5f, -6, 29, 82), (2.4f, -1, 31, 62), (6, 2.8f, 32, 36), (10.6f, 4.6f, 32, 8), (15.2f, 3.8f, 32, -22), (19.2f, 1, 32, -42), (22.2f, -2.6f, 32, -58) }.Index())
            using (c.At(x, y, z, 0, 0, angle))
                c.Ball(tin, default, new Vector3(5f, 8.8f - fold * 0.44f, 8.8f - fold * 0.44f), join: fold == 0 ? 0 : 2);
        using (c.At(25, -5, 33, 0, 0, 20))
        {
            c.Ball(Brass.Lit(0.1f), default, new Vector3(7, 7, 1.3f));
            c.Ring(Brass.Lit(-0.2f), new(0, 0, 1), 5.4f, 0.5f);
            c.Cut(Brass.Lit(-0.3f), "M0 -3.4L1 -1L3.4 -1L1.5 0.6L2.2 3L0 1.6L-2.2 3L-1.5 0.6L-3.4 -1L-1 -1Z", 3, 0.2f);
        }
        for (var i = 0; i < 3; i++)
            c.Ball(Steel, new(i * 14 - 14, -49.4f + (i == 1 ? -4 : 0), 14), new Vector3(1.4f, 1.4f, 1.4f));
    });

    /// <summary>
    /// The elephant is modelled without eyes. These lids and the open eyes are separate pieces in
    /// its coordinates, with the same centres, so one can replace the other without a jump if they
    /// are placed exactly where the elephant is.
    /// </summary>
    public static Sculpture SleepingEyes { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Rose.Lit(-0.12f), new(side * 12.4f, -28, 20), new Vector3(6.6f, 6, 4));
            c.Bend(Dark, 0.8f, 0.8f, 0, new(side * 12.4f - 5.4f, -26.8f, 23.4f), new(side * 12.4f, -24, 24.6f), new(side * 12.4f + 5.4f, -26.8f, 23.4f));
        }
    });

    public static Sculpture OpenEyes { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(new Material(new(250, 240, 206), Grain.None, 1, 0, 0.4f) { Glow = 0.25f }, new(side * 12.4f, -28, 20), new Vector3(7, 7.4f, 4.6f));
            c.Ball(Dark, new(side * 11.4f, -27, 24), new Vector3(3.2f, 3.6f, 1.4f));
            // Shifted to the left on both eyes instead of mirrored, so both seem to catch the same
            // light.
            c.Ball(Ivory, new(side * 11.4f - 1.2f, -28.6f, 25.2f), 0.9f);
        }
    });

    /// <summary>Slats, and in front of it a view of the evening.</summary>
    public static Sculpture Bench { get; } = new(c =>
    {
        for (var i = 0; i < 5; i++)
            c.Block(Slat.Lit(i % 2 * 0.08f), new(0, -46, i * 10.4f - 20), new(148, 3.6f, 8), 1.4f);
        // The back leans: each slat is 12 higher and 3.4 further back than the one before, along
        // the iron that ends at z -40.
        for (var i = 0; i < 3; i++)
            c.Block(Slat.Lit(i % 2 * 0.08f), new(0, -61 - i * 12, -28 - i * 3.4f), new(148, 9, 3.6f), 1.4f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Bars, 2.2f, 2.2f, 0, new(side * 62, 0, 20), new(side * 62, -30, 16), new(side * 62, -43, 22));
            c.Bend(Bars, 2.2f, 2.2f, 0, new(side * 62, 0, -30), new(side * 62, -40, -24), new(side * 62, -92, -40));
            c.Bend(Bars, 2, 2, 0, new(side * 68, -44, 22), new(side * 68, -62, 22), new(side * 68, -64, 0), new(side * 68, -66, -30));
        }
    });

    /// <summary>Behind the animals of the timetable.</summary>
    public static readonly SKColor[] Badges = [Apricot, Mint, Sky];

    /// <summary>Open at the top, for whoever has long arms: 124 wide, with a roof of its own.</summary>
    public static Sculpture NoticeCase { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            c.Rod(Bars, 3.4f, 3.4f, 0, new(side * 64, 0, 0), new(side * 64, -232, 0));
        c.Block(Bars, new(0, -160, -5), new(126, 100, 5), 2);
        c.Block(Cork, new(0, -160, -2), new(116, 90, 3), 1);
        // The same grid as in the close-up, set around the board's middle at -160: -171 here is
        // -11 there. Whoever moves the cards has to do it in both places.
        for (var i = 0; i < 6; i++)        // the timetable
            using (c.At(i % 3 * 37 - 42, i / 3 * 31 - 171, 0))
            {
                c.Block(OfficeFinds.Sheet, default, new(34, 28, 1), 0.4f);
                c.Ball(Glaze(Badges[i % 3]), new(0, -3.4f, 0.4f), new Vector3(10, 9.4f, 1));
                c.Block(Dark, new(0, 10, 0.4f), new(14, 3, 0.8f), 0.3f);
                // The namespace is needed, since a plain NoticeCase would mean the sculpture being
                // defined here and not the class with the breakfasts.
                using (c.At(0, 4, 1.4f, scale: 0.74f))
                    c.Put(Level18.NoticeCase.Breakfasts[i].Who);
            }
        foreach (var (y, high) in new[] { (-110f, 5f), (-206, 4) })
            c.Block(Bars.Lit(0.1f), new(0, y, 4), new(130, high, 8), 1.6f);
        // Nine rolls of roof, coral at both ends. The test against 0 also holds for negative
        // numbers, where -3 % 2 gives -1 and a test against 1 would fail.
        for (var i = -4; i <= 4; i++)
            c.Rod(i % 2 == 0 ? Coral : Ivory, 8.6f, 8.6f, 0, new(i * 17, -246, -14), new(i * 17, -232, 16));
    });

    /// <summary>Two bins, three brooms, and something longer than a broom.</summary>
    public static Sculpture LitterCart { get; } = new(c =>
    {
        foreach (var (x, paint) in new[] { (-17f, Turquoise), (17, OfficeFinds.Sunny) })
            using (c.At(x, -20, 0))
            {
                c.Turned(paint, "M0 0L14 0L17 -52L0 -52Z", 1.4f);
                // Hollows out the bin. The cut begins 12 below the rim and goes on 2 above it, so
                // that no skin is left over the opening.
                c.Turned(Dark, "M0 -40L15 -40L16 -54L0 -54Z", 0.6f, cut: true);
                c.Hoop(paint.Lit(0.2f), -52, 16.6f, 1.6f);
                c.Hoop(paint.Lit(-0.2f), -26, 15.4f, 1);
            }
        c.Block(Bars, new(0, -17, 0), new(76, 4, 34), 1.4f);
        foreach (var side in AnimalParts.Sides)
            using (c.At(side * 26, -12, 20))
            {
                c.Ring(Dark, default, 10, 2.4f);
                c.Ball(Brass, default, new Vector3(3, 3, 1.6f));
                // Each rod runs right through the hub, so three of them at 0, 60 and 120 degrees
                // make six spokes.
                for (var i = 0; i < 3; i++)
                    using (c.At(0, 0, 0, roll: i * 60))
                        c.Rod(Steel, 0.7f, 0.7f, 0, new(-9, 0, 0), new(9, 0, 0));
            }
        c.Bend(Bars, 2, 2, 0, new(-38, -18, -14), new(-44, -70, -20), new(-46, -88, -26), new(46, -88, -26), new(44, -70, -20), new(38, -18, -14));
    });

    /// <summary>Box, clipped by somebody with a sense of humour. It yawns.</summary>
    public static Sculpture Hippopotamus { get; } = new(c =>
    {
        c.Block(Stone, new(0, -6, -8), new(86, 12, 74), 3);
        // Lifts everything that follows by 10. The base is 12 high, so the hedge grows out of it
        // instead of only touching it.
        using var up = c.At(0, -10, 0);
        c.Bush(new(0, -38, -34), new(44, 37, 38), 190);
        c.Ball(Rose.Lit(-0.3f), new(0, -50, 2), new Vector3(25, 26, 10));        // somebody has planted a throat, and a tongue
        c.Bush(new(0, -20, 20), new(31, 10, 27), 110);                           // the lower jaw
        // Tips the upper jaw open by 24 degrees. The nostrils are added inside this frame and so
        // stay on the jaw whatever the angle.
        using (c.At(0, -74, 4, nod: -24))
        {
            c.Bush(new(0, 0, 14), new(32, 13, 27), 130);                         // the upper one
            foreach (var side in AnimalParts.Sides)
            {
                c.Bush(new(side * 15, -11, 26), new(9, 7, 9), 26);
                c.Ball(Rose.Lit(-0.5f), new(side * 15, -13, 34), new Vector3(3.6f, 3, 2));
            }
        }
        // The lower jaw reaches up to -30, so the tongue at -31 rests on it and shows in the open
        // mouth.
        c.Ball(Rose, new(0, -31, 20), new Vector3(20, 5, 20));
        foreach (var side in AnimalParts.Sides)
        {
            c.Bush(new(side * 27, -118, -14), new(7, 10, 6), 26);
            c.Bush(new(side * 14, -106, -4), new(11, 12, 10), 44);
            c.Rod(OfficeFinds.Pole.Lit(0.3f), 4, 2.2f, 0, new(side * 19, -27, 36), new(side * 18, -44, 38));
            c.Rod(OfficeFinds.Pole.Lit(0.3f), 3, 1.6f, 0, new(side * 8, -28, 41), new(side * 8, -37, 42));
        }
        c.HedgeEyes(new(0, -107, -4), new(27, 12, 12), 0.56f, 6);
    });

    /// <summary>The arch, and below it a turnstile that gets up with the sun.</summary>
    public static void Arch(Clay c, bool isOpen)
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Ivory, new(side * 66, -92, 0), new(24, 184, 30), 4);
            c.Block(Turquoise, new(side * 66, -10, 0), new(32, 20, 38), 4);
            c.Block(Turquoise, new(side * 66, -176, 0), new(30, 12, 36), 3);
            for (var i = 0; i < 4; i++)
                c.Block(Coral, new(side * 66, -46 - i * 32, 14), new(25, 7, 4), 1.6f);
        }
        c.Cut(Turquoise, "M-84 -182L84 -182L84 -206C50 -236 -50 -236 -84 -206Z", 34, 4);
        c.Raise(Ivory, "ZOO", new(0, -191, 18), 31, 5);
        // Nine bars from x -48 to 48 close the passage, whose pillars begin at 54 on either side.
        // They stand at z -14, behind the turnstile at 8, which is there whether the arch is open
        // or not.
        if (!isOpen)
            for (var i = -4; i <= 4; i++)
                c.Rod(Bars, 1.7f, 1.7f, 0, new(i * 12, 0, -14), new(i * 12, -182, -14));
        using (c.At(-30, 0, 8))
            Turnstile(c);
    }

    /// <summary>
    /// Its foot is at the origin, so it can be set up by itself as well as in the arch.
    /// </summary>
    public static void Turnstile(Clay c)
    {
        c.Block(Coral, new(0, -48, 0), new(26, 96, 26), 6);
        c.Block(Brass, new(0, -98, 0), new(29, 6, 29), 2);
        c.Block(Dark, new(0, -74, 12.4f), new(17, 12, 3), 1.4f);
        c.Ball(Ivory, new(0, -106, 4), new Vector3(8, 8, 7));                    // an eye that looks up
        c.Ball(Dark, new(0, -110.6f, 8.6f), new Vector3(3.4f, 3, 2.6f));
        // The post ends at x 13 and the hub, 6 in radius, sits at 18, so it sticks in by 1. The
        // three arms start from its middle and need no position of their own.
        using var hub = c.At(18, -80, 4);
        c.Ball(Brass, default, 6);
        foreach (var way in new Vector3[] { new(46, 6, 6), new(14, 34, 22), new(16, 30, -30) })
            c.Rod(Steel.Lit(0.2f), 2.4f, 2.4f, 0, default, way);
    }

    /// <summary>Iron bars, and leaves that nobody can reach with a broom.</summary>
    public static Sculpture Railing { get; } = new(c =>
    {
        c.Block(Stone, new(0, -11, 0), new(260, 22, 24), 3);
        foreach (var y in new[] { -38f, -158 })
            c.Block(Bars, new(0, y, 0), new(260, 5, 5), 1.4f);
        // Seventeen bars, 15.6 apart, run from -125 to 124.6 and stay within the base, which is
        // 260 wide. They begin at -20, which is 2 below its top, so no gap shows.
        for (var i = 0; i < 17; i++)
        {
            c.Rod(Bars, 1.9f, 1.9f, 0, new(i * 15.6f - 125, -20, 0), new(i * 15.6f - 125, -176, 0));
            c.Ball(Brass, new(i * 15.6f - 125, -181, 0), new Vector3(3, 6, 3));
        }
    });

    /// <summary>For those who queue: tomorrow there are more.</summary>
    public static Sculpture Queue { get; } = new(c =>
    {
        Vector3[] posts = [new(0, 0, 0), new(62, 0, -34), new(124, 0, -58)];
        foreach (var at in posts)
        {
            using var post = c.At(at.X, at.Y, at.Z);
            c.Turned(Brass, "M0 0L13 0L12 -3L2.4 -6L2.2 -84L0 -84Z", 0.8f);
            c.Ball(Brass.Lit(0.1f), new(0, -88, 0), 5);
        }
        // One rope fewer than there are posts, as each reads the next post too; a fourth post
        // needs a 3 here. The rope is tied at -80 and hangs to -56 halfway, so the first one is
        // lowest at 31, -56, -17.
        for (var i = 0; i < 2; i++)
            c.Bend(Coral, 3, 3, 0, posts[i] + new Vector3(0, -80, 0), (posts[i] + posts[i + 1]) / 2 + new Vector3(0, -56, 0), posts[i + 1] + new Vector3(0, -80, 0));
    });

    public static Sculpture BusStop { get; } = new(c =>
    {
        c.Turned(Stone, "M0 0L15 0L13 -7L0 -7Z", 1.4f);
        c.Rod(Bars, 2.4f, 2.4f, 0, new(0, -6, 0), new(0, -236, 0));
        using (c.At(0, -214, 2))
        {
            c.Ball(OfficeFinds.Sunny, default, new Vector3(27, 27, 3));
            c.Ring(Turquoise, new(0, 0, 1), 26, 2.4f);
            // The whole bus serves as the picture on the sign. At z 4 it stands clear of the disc,
            // which is 3 deep to each side.
            using (c.At(0, 10, 4, scale: 1.4f))
                c.Put(Finds.Bus);
        }
    });

    public static Sculpture FuseBox { get; } = new(c =>
    {
        c.Rod(Bars, 3, 3, 0, new(0, 0, -7), new(0, -206, -7));
        // 72 high around -170, so its top is at -206, where the post ends and the cable begins.
        // All three have to change together. The front has the same steel colour as the box in the
        // close-up.
        c.Block(Steel.Of(new(120, 142, 156)), new(0, -170, 0), new(36, 72, 13), 3);
        c.Block(Steel.Of(new(142, 164, 176)), new(0, -170, 6), new(31, 66, 3), 2);
        c.Cut(OfficeFinds.Sunny, "M3 -190L-9 -168L-1 -168L-4 -150L9 -174L1 -174Z", 18, 0.6f);
        c.Ball(Dark, new(12, -166, 8), 1.6f);
        c.Bend(Dark, 1.1f, 1.1f, 0, new(0, -206, -3), new(-10, -224, -12), new(-34, -216, -30));
    });
}
