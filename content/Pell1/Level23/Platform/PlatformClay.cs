/*
 * Models the things on the platform from blocks, rods, bends and turned outlines: shed, lamp,
 * bench, chest, notes and the guest on the bench. X goes to the right, y downwards and z towards
 * the viewer, so heights above the ground are negative. The sculptures share the materials at the
 * top. What changes in the game has two forms made by one method with a flag, as with Quorl and
 * Chest, so that both forms keep the same measure and place.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What stands at the lower end of the cable, in true centimetres.</summary>
internal static class PlatformClay
{
    /// <summary>
    /// Static initialisers run from top to bottom, so the materials stay above the sculptures that
    /// use them.
    /// </summary>
    public static readonly Material
        Plank = new(new(120, 112, 134), Grain.Wood, 1.6f, 0.8f) { IsMatt = true }, Wall = new(new(84, 108, 138), Grain.Wood, 1.6f, 0.8f), Post = new(new(92, 82, 100), Grain.Wood, 1.4f, 0.8f),
        Iron = Material.Steel.Of(new(92, 106, 130)), Rope = Cloth(new(196, 54, 60)), Shade = Glaze(new(42, 128, 86)), Light = new(new(255, 232, 168), Grain.None) { Glow = 0.9f },
        Cardboard = new(new(232, 222, 200), Grain.Paper, 1, 0.4f), Needles = new(new(28, 62, 74), Grain.Cloth, 1.4f, 0.9f);

    private const float ShedHigh = 196;

    /// <summary>The side of a goods shed: 190 wide, its foot at the ground.</summary>
    public static Sculpture Shed { get; } = new(c =>
    {
        // Ten boards 19 apart but 18.6 wide leave a thin gap between them, and -85.5 centres the
        // row. The remainder gives neighbours different tones, from -0.06 to 0.06.
        for (var i = 0; i < 10; i++)
            c.Block(Wall.Lit(i * 7 % 5 * 0.03f - 0.06f), new(i * 19 - 85.5f, -ShedHigh / 2, 0), new(18.6f, ShedHigh, 6), 1.4f);
        foreach (var x in new[] { -94f, 94 })
            c.Block(Post, new(x, -ShedHigh / 2, 3), new(10, ShedHigh + 4, 12), 1.6f);
        // Every row of shingles lies 9 higher and 15 further back than the last. Odd rows are
        // shifted by half a shingle, so that the joints don't run through.
        for (var row = 0; row < 5; row++)
            for (var i = 0; i < 12; i++)
                using (c.At(i * 18.6f - 102 + row % 2 * 9, -ShedHigh - 2 - row * 9, 30 - row * 15, nod: 30))
                    c.Block(Wall.Lit((i * 5 + row * 3) % 7 * 0.04f - 0.3f), default, new(18, 3, 20), 1);
        c.Block(Post.Lit(-0.1f), new(0, -ShedHigh + 6, 8), new(196, 8, 10), 1.4f);
    });

    /// <summary>A lamp with a green shade on its arm. The light comes out below it.</summary>
    public static Sculpture Lamp { get; } = new(c =>
    {
        c.Bend(Iron, 2.4f, 2.2f, 0, new(0, 0, 0), new(0, -14, 8), new(0, -16, 26), new(0, -6, 34));
        using (c.At(0, 0, 34))
        {
            c.Turned(Shade, "M0 -8L4 -8L6 -4L21 6L21 8L0 8Z", 0.7f);
            // Hollows the shade from below. The bulb comes after the cut, or it would be taken
            // away with it.
            c.Turned(White, "M0 -4L4 -2L19 7L19 12L0 12Z", 0.4f, cut: true);
            c.Ball(Light, new(0, 6, 0), new Vector3(6, 7, 6));
        }
    });

    /// <summary>Slats on iron feet, 150 wide, its seat 46 high.</summary>
    public static Sculpture Bench { get; } = new(c =>
    {
        for (var i = 0; i < 3; i++)
        {
            // The slats are 4 thick around -44, so the seat is at 46. The three of the back climb
            // by 14 and step back by 3, which gives it its slant.
            c.Block(Post.Lit(0.24f + i * 0.05f), new(0, -44, i * 13 - 12), new(150, 4, 12), 1.4f);
            using (c.At(0, -58 - i * 14, -22 - i * 3, nod: 12))
                c.Block(Post.Lit(0.2f + i * 0.05f), default, new(150, 11, 4), 1.4f);
        }
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Iron, 2.6f, 2.6f, 0, new(side * 62, 0, 20), new(side * 62, -40, 14), new(side * 62, -42, -18), new(side * 62, -92, -31));
            c.Rod(Iron, 2.6f, 2.6f, 0, new(side * 62, -42, -18), new(side * 62, 0, -26));
        }
    });

    /// <summary>
    /// The top of his knees, measured from the middle of his feet. OnHisKnees uses it, so it has to
    /// follow if his sitting pose changes.
    /// </summary>
    public static readonly Vector3 Lap = new(3, -59, 30);

    /// <summary>He waits. On his knees sits a cake, and he holds out an empty cup.</summary>
    public static Sculpture QuorlWaits { get; } = Quorl(isServed: false);

    /// <summary>Both hands around it.</summary>
    public static Sculpture QuorlDrinks { get; } = Quorl(isServed: true);

    /// <summary>
    /// One body for both pictures, so that he doesn't move on the bench when he gets his cup. The
    /// flag picks face, hands and elbows, and the second function adds what depends on where the
    /// hands came to lie.
    /// </summary>
    private static Sculpture Quorl(bool isServed) => (Puppets.QuorlWith(cup: false, cuffs: 6.6f) with { Girth = 1.15f }).In(Pose.Sitting with
    {
        Lean = isServed ? -2 : 2, IsLeaning = false, Face = isServed ? Expression.Of(Feeling.Glad) with { Lids = 0.8f } : Feeling.Calm, Nod = isServed ? 6 : 0, Look = isServed ? -4 : -12,
        LeftHand = isServed ? new(-9, -92, 27) : new(-32, -85, 30), RightHand = isServed ? new(13, -91, 27) : new(22, -71, 28), LeftElbow = isServed ? new(-1, 0.5f, 0.2f) : null, RightElbow = isServed ? new(1, 0.5f, 0.2f) : null, LeftGrip = 0.7f, RightGrip = isServed ? 0.7f : 0.3f,
    }, (c, j) =>
    {
        // The cup hangs on the left fist, so it follows when that hand is moved. The offsets
        // differ because he holds it out when waiting and has it between both hands when served.
        var hand = j.Fist(-1);
        using (c.At(hand.X + (isServed ? 9 : 4), hand.Y + (isServed ? 4 : 1), hand.Z + (isServed ? 6 : 3), isServed ? 30 : -150, scale: 1.1f))
        {
            c.Put(PlatformFinds.RedCup(isServed));
            // The loop doesn't run for the empty cup. Otherwise i / 2 gives the height, -2.2, -4.2
            // and -6.2, and i % 2 the side, so the fingers come in three pairs.
            for (var i = 0; i < 6 && isServed; i++)                              // his fingers, three from each side
                using (c.At(0, -2.2f - i / 2 * 2, 0, -40))
                {
                    var side = i % 2 * 2 - 1;
                    c.Bend(Puppets.Quorl.Skin, 1.2f, 1, 0, new(side * 5.8f, 0, -1), new(side * 5.4f, 0, 2.4f), new(side * 3.8f, 0, 4.6f));
                }
        }
        foreach (var side in AnimalParts.Sides)
            if (isServed)                                                            // his sleeves reach to them
            {
                var (end, wrist) = (j.Fist(side), side < 0 ? j.LeftHand : j.RightHand);
                c.Rod(Puppets.Quorl.Sleeves.Lit(-0.16f), 6.6f, 6, 0, wrist + new Vector3(0, 1, 0), end + new Vector3(0, 2, 0));
            }
        if (isServed)
            PlatformFinds.Curls(c, new(hand.X + 9, hand.Y - 8, hand.Z + 6), 1.1f);
    });

    /// <summary>A cake in its open box, as it sits on his knees. 36 wide.</summary>
    public static Sculpture BoxedCake { get; } = new(c =>
    {
        c.Block(Cardboard, new(0, -1, 0), new(36, 2, 36), 0.4f);
        // One loop makes four walls: the first block stands left or right, the second front or
        // back.
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Cardboard, new(side * 18, -4, 0), new(1.4f, 8, 37), 0.4f);
            c.Block(Cardboard, new(0, -4, side * 18), new(37, 8, 1.4f), 0.4f);
        }
        c.Block(Rope, new(0, -4, 18.6f), new(4, 8.4f, 0.8f), 0.2f);
        c.Bow(Rope, new(0, -5, 19.6f), 7);
        // The bottom is 2 thick, so the cake stands on it at -2.
        using (c.At(0, -2, 0))
            c.Put(CableCabin.Cake);
    });

    /// <summary>The same where it sits, seen from the middle of his feet.</summary>
    public static Sculpture OnHisKnees { get; } = new(c =>
    {
        using (c.At(Lap.X, Lap.Y, Lap.Z, scale: 1.1f))
            c.Put(BoxedCake);
    });

    /// <summary>An iron box that opens in front, with two cakes on its flap. 96 wide, 66 high.</summary>
    public static Sculpture Chest(bool isOpen) => new(c =>
    {
        c.Block(Iron, new(0, -35, -4), new(96, 62, 50), 3);
        // Open to the front, with 8 left at the back. The floor of the hollow is at -35 + 25 =
        // -10, where the straw begins.
        c.Block(Iron.Lit(-0.5f), new(0, -35, 4), new(84, 50, 50), 2, cut: true);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Iron.Lit(-0.1f), new(side * 40, -3, 0), new(12, 6, 46), 1.4f);
            c.Bend(Iron.Lit(0.2f), 1.8f, 1.8f, 0, new(side * 49, -44, -12), new(side * 54, -40, -12), new(side * 54, -40, 8), new(side * 49, -44, 8));
        }
        c.Block(Iron.Lit(0.14f), new(0, -67, -4), new(100, 5, 54), 1.6f);
        if (isOpen)
        {
            for (var i = 0; i < 40; i++)
            {
                var x = (i * 0.618f % 1 - 0.5f) * 76;
                c.Bend(Glaze(Straw).Lit(i % 4 * 0.05f - 0.1f), 1, 0.7f, 0, new(x - 7, -10, i % 5 * 4), new(x, -15 - i % 3, i % 5 * 4), new(x + 7, -9, i % 5 * 4 + 2));
            }
            // Flap is built upwards from its lower edge, so this place on the front of the box
            // acts as the hinge. A nod of -86 lays it nearly flat; without it the same flap stands
            // shut.
            using (c.At(0, -9, 21, nod: -86))
                Flap(c);
        }
        else
        {
            using (c.At(0, -9, 21))
                Flap(c);
        }
    });

    private static void Flap(Clay c)
    {
        c.Block(Iron.Lit(0.08f), new(0, -26, 0), new(86, 52, 3), 2);
        foreach (var side in AnimalParts.Sides)
            using (c.At(side * 21, -14, 2.4f))
            {
                c.Block(Brass, new(0, -4.6f, 0), new(28, 10, 3), 1.6f);
                c.Block(Brass.Lit(0.2f), new(0, -9.4f, 0.4f), new(30, 3, 3.4f), 1.2f);
                c.Block(Brass.Lit(-0.2f), new(0, 1, 0.4f), new(34, 2, 3.4f), 0.8f);
            }
        c.Ball(Brass, new(0, -44, 2), new Vector3(4, 4, 3));
    }

    /// <summary>
    /// Middle of each note as x and y, four above and three below. The loop in Notes reads seven,
    /// so a missing entry would throw.
    /// </summary>
    private static readonly string[] Places = ["-24 -13", "-8 -14.4", "8.4 -13.2", "24.6 -14", "-16 10.4", "0.4 9.6", "17 10.8"];

    /// <summary>Seven delivery notes, one for each year. The oldest is as yellow as butter. 74 wide, hung up by its middle.</summary>
    public static Sculpture Notes { get; } = new(c =>
    {
        c.Block(Post.Lit(0.3f), new(0, 0, -1), new(76, 54, 3), 1.4f);
        // Note 0 is the oldest. The remainder tilts the seven by -3, 2, 0, -2, 3, 1 and -1, so no
        // two hang alike.
        for (var i = 0; i < 7; i++)
        {
            // The invariant culture is needed: where a comma marks decimals, "-14.4" would be
            // misread or refused.
            var at = Places[i].Split(' ').Select(number => float.Parse(number, System.Globalization.CultureInfo.InvariantCulture)).ToArray();
            using var note = c.At(at[0], at[1], 1.2f, roll: i * 5 % 7 - 3);
            // Divided by 6f and not by 6, so that the notes pass in even steps from 0, yellow, to
            // 1, nearly white.
            var paper = Cardboard.Of(new SkiaSharp.SKColor(226, 196, 132).Mix(new(238, 234, 226), i / 6f));
            c.Block(paper, default, new(14.6f, 20, 0.6f), 0.2f);
            var ink = Glaze(new(70, 60, 96));
            c.Block(ink, new(0, 4.6f, 0.4f), new(11.6f, 5, 0.5f), 0.7f);
            // Paper laid over the ink leaves only a rim of it, which draws the cake as an outline.
            c.Block(paper, new(0, 4.8f, 0.7f), new(10.6f, 3.8f, 0.4f), 0.5f);
            c.Block(ink, new(0, 3.6f, 0.8f), new(10.8f, 0.5f, 0.4f), 0.1f);
            // This is the clue: eleven candles in every year, the number both wheels of CandleLock
            // must reach. They run from -5.1 to 10 * 1.02 - 5.1 = 5.1, so the row is centred.
            for (var candle = 0; candle < 11; candle++)
            {
                c.Rod(ink, 0.22f, 0.22f, 0, new(candle * 1.02f - 5.1f, 1.8f, 0.5f), new(candle * 1.02f - 5.1f, -1.8f, 0.5f));
                c.Ball(Glaze(new(226, 84, 44)), new(candle * 1.02f - 5.1f, -2.9f, 0.5f), new Vector3(0.36f, 0.7f, 0.3f));
            }
            c.Raise(ink, "24 06", new(0, -5.6f, 0.3f), 2.6f, 0.3f);
            c.Ball(Glaze(new(206, 60, 52)), new(0, -9, 0.8f), 0.9f);
        }
    });

    /// <summary>For whoever is first in line: a rope between two posts of brass, 90 apart.</summary>
    public static Sculpture RedRope { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            using (c.At(side * 45, 0, 0))
            {
                c.Turned(Brass, "M0 0L13 0L12 -3L3 -5L2.4 -84L0 -84Z", 0.6f);
                c.Ball(Brass, new(0, -88, 0), 5);
            }
        // The rope is tied at 80 on either post and sags by 24 to 56 in the middle.
        c.Bend(Rope, 3, 3, 0, new(-44, -80, 0), new(-24, -62, 0), new(0, -56, 0), new(24, -62, 0), new(44, -80, 0));
    });

    /// <summary>The back of the inn: warm light behind a door that is never locked. 190 wide.</summary>
    public static Sculpture BackOfTheInn { get; } = new(c =>
    {
        Material wood = new(new(142, 92, 74), Grain.Wood, 1.6f, 0.8f), warm = new(new(255, 186, 96), Grain.None) { Glow = 0.8f };
        for (var i = 0; i < 11; i++)
            c.Block(wood.Lit(i % 3 * 0.04f - 0.06f), new(0, -i * 30 - 15, 0), new(220, 29.4f, 10), 4);
        // A glowing panel in front of the boards makes the light. The frame stands around it at
        // -36 - 43 and -36 + 43.
        c.Block(warm, new(-36, -100, 5), new(78, 196, 4), 1);
        c.Block(wood.Lit(-0.3f), new(-36, -204, 8), new(96, 12, 12), 2);
        foreach (var side in AnimalParts.Sides)
            c.Block(wood.Lit(-0.3f), new(-36 + side * 43, -100, 8), new(9, 200, 12), 2);
        // The door reaches from -76 to 0 in its own coordinates, so it turns about its right edge
        // and shows the light beside it.
        using (c.At(2, 0, 10, 62))
        {
            c.Block(wood.Lit(0.16f), new(-38, -98, 0), new(76, 190, 5), 1.6f);
            c.Ball(Brass, new(-66, -92, 4), 3.4f);
        }
        c.Ball(new(new(40, 30, 52), Grain.None), new(8, -292, 6), new Vector3(13, 13, 6));        // where the cable runs in
        c.Ring(Iron, new(8, -292, 8), 14, 3);
    });

    /// <summary>A fir below the edge of the platform: only its top looks up.</summary>
    public static Sculpture Fir { get; } = new(c =>
    {
        // The tip is at 0 and the rest hangs below, so the fir is placed by its top. Tiers are 32
        // high but only 22 apart, so they overlap by 10, and they widen from 14 to 49.
        for (var i = 0; i < 6; i++)
            using (c.At(0, i * 22, 0, i * 30))
                c.Turned(Needles.Lit(i % 2 * 0.05f), $"M0 0L{14 + i * 7} 30L{10 + i * 5} 32L0 26Z", 1.4f);
    });
}
