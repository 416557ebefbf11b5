/*
 * Models the furniture of the laboratory as sculptures, which LaboratoryRoom sets into the room
 * and the close-ups borrow from. A piece is shaped around its own zero, with height as negative y,
 * and whoever puts it gives the place. Some numbers are public because others must meet them:
 * BenchTop is where glass is put down, Arm is where a scarf hangs. Pieces drawn by a method taking
 * Clay, such as Cup and Straw, go into whatever place is open at that moment. The small hat shelf
 * takes its bust and portrait from the close-up's class, so these two depend on each other.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Honey wood, white tiles, and glass necks. Each stands on its ground.</summary>
internal static class LabFurniture
{
    /// <summary>
    /// Wood is also the shell of the room, the drawer and the wall behind the hat shelf. Another
    /// tone here changes them all together, and the Lit steps below are relative to it.
    /// </summary>
    public static readonly Material Wood = LabFinds.Honey, Cream = Glaze(new(226, 216, 192)), Tile = Glaze(new(214, 222, 220)), Linen = new(new(222, 212, 194), Grain.Cloth),
        Teal = new(new(66, 128, 128), Grain.Wood, 1, 0.5f), Rope = new(new(214, 178, 116), Grain.Wood, 1, 0.7f);

    /// <summary>Where the top of the bench is.</summary>
    public const float BenchTop = -84;

    /// <summary>Greener than what is full: it has to stand out from the sky.</summary>
    private static readonly Material Neck = new(new(128, 186, 184), Grain.None, 1, 0, 1) { Clear = 0.42f };

    // ---- the bench

    public static Sculpture Bench { get; } = new(c =>
    {
        // Four planks, 12 apart and 11.7 deep, so a thin gap shows between them. The middle lies
        // 2.4 under BenchTop and the plank is 4.8 high, which puts its upper face exactly at
        // BenchTop.
        for (var i = 0; i < 4; i++)
            c.Block(Wood.Lit(i % 2 * 0.06f), new(0, BenchTop + 2.4f, -18 + i * 12), new(146, 4.8f, 11.7f), 0.8f);
        // Worked out from BenchTop: with -84 a leg is 80 high around -40, so it goes from the
        // ground to -80 and ends inside the planks, which reach down to -79.2.
        foreach (var x in new[] { -66f, 66 })
            foreach (var z in new[] { -18f, 18 })
                c.Block(Wood.Lit(-0.14f), new(x, BenchTop / 2 + 2, z), new(7, -BenchTop - 4, 7), 1);
        c.Block(Wood.Lit(-0.1f), new(0, -22, 0), new(134, 4, 40), 0.8f);
        for (var i = 0; i < 3; i++)
        {
            c.Block(Teal, new(-42 + i * 42, BenchTop + 13, 20), new(39, 15, 4), 1);
            c.Ball(Brass, new(-42 + i * 42, BenchTop + 13, 23), 2);
        }
        // The jars stand at -24, the upper face of the board above (middle -22, 4 high). Every
        // second one is moved 8 nearer, so that they don't stand in a row like soldiers.
        foreach (var (i, (x, high, colour)) in new (float, float, SKColor)[] { (-48, 24, new(196, 60, 50)), (-24, 17, new(220, 160, 58)), (2, 27, new(66, 128, 128)), (26, 19, new(150, 126, 186)), (48, 23, new(226, 216, 192)) }.Index())
            using (c.At(x, -24, -2 + i % 2 * 8))
            {
                // Half an outline, turned around the upright axis: x is the radius and y the
                // height. Invariant is needed because a culture with a decimal comma would write
                // 18,9 for 18.9, and the path would read two numbers.
                c.Turned(Glaze(colour), FormattableString.Invariant($"M0 0L8 0L9 {-high * 0.7f}L6 {-high}L0 {-high}Z"), 1);
                c.Turned(Cork, FormattableString.Invariant($"M0 {-high + 1}L5 {-high + 1}L5.4 {-high - 3}L0 {-high - 3}Z"), 0.5f);
            }
    });

    /// <summary>A flask for giants, on three legs. Its neck is a swan's.</summary>
    public static Sculpture Swan { get; } = new(c =>
    {
        // Three legs, a third of a circle apart. They start at the hoop and end 4 further out to
        // the side and 2 to the front, so the stand is wider at the ground.
        foreach (var turn in new[] { 30f, 150, 270 })
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            c.Rod(LabFinds.Iron, 1.5f, 1.5f, 0, new(sin * 19, -21, cos * 17), new(sin * 23, 0, cos * 19));
        }
        c.Hoop(LabFinds.Iron, -21, 19, 1.8f);
        // From here on zero is the middle of the bulb, and it stays so to the end. The legs and
        // their hoop had to come before, since they are measured from the ground.
        using var up = c.At(0, -36, 0);
        c.Ball(new(new(248, 186, 84), Grain.None, 1, 0, 0.8f) { Glow = 0.12f }, new(0, 3, 0), new Vector3(23.4f, 19, 23));
        c.Ball(new(new(255, 222, 146), Grain.None) { Glow = 0.2f }, new(0, -5.4f, 0), new Vector3(22.4f, 2.4f, 22));
        c.Ball(Neck with { Clear = 0.78f }, default, 26);
        // It starts at -23, inside a bulb whose radius is 26, so no gap can show at the root. From
        // there it thins from 5 to 1.5.
        c.Bend(Neck, 5, 1.5f, 3, new(0, -23, 0), new(-3, -40, 0), new(4, -62, 0), new(22, -70, 0), new(36, -58, 0), new(41, -36, 0), new(44, -6, 0));
        c.Bend(White, 0.8f, 0.6f, 0, new(-15, -16, 15), new(-20, -8, 15), new(-21, 2, 14));
        c.Hoop(Brass, -24.6f, 6.6f, 1.2f);
    });

    /// <summary>One of many. No two necks look the same way.</summary>
    /// <param name="bend">How far the neck leans to the right.</param>
    public static Sculpture Necked(SKColor brew, float size, float bend) => new(c =>
    {
        // The size scales the bend as well. With size 1.9 and bend 9 the tip ends 9 * 1.8 * 1.9,
        // about 31, to the right of the foot. Each call makes a new sculpture, where the
        // properties here keep theirs.
        using var place = c.At(0, 0, 0, scale: size);
        c.Turned(new(brew, Grain.None, 1, 0, 0.8f) { Glow = 0.16f }, "M0 -0.6L4 -0.6C8 -1.6 8.4 -6.4 7.4 -8.4L0 -8.4Z", 0.3f);
        c.Turned(LabFinds.Clear, "M0 0L4.4 0C9.6 -1 9.6 -10 5 -13L0 -14Z", 0.4f);
        // All points follow the bend: with 10 they lie at 0, 1, 6, 13 and 18, and with -10 the
        // same to the left. The drop below uses 1.84 to hang at the very end, so the two factors
        // go together.
        c.Bend(Neck, 1.9f, 0.55f, 1.4f, new(0, -12, 0), new(bend * 0.1f, -19, 0), new(bend * 0.6f, -24, 0), new(bend * 1.3f, -20, 0), new(bend * 1.8f, -14, 0));
        c.Ball(new(brew, Grain.None, 1, 0, 0.8f), new(bend * 1.84f, -12.2f, 0), new Vector3(0.7f, 1.1f, 0.7f));
    });

    /// <summary>Washed flasks on a rail, head down. They were never put away.</summary>
    public static Sculpture HungUpToDry { get; } = new(c =>
    {
        c.Rod(Wood.Lit(-0.1f), 2, 2, 0, new(-66, 0, 0), new(54, 0, 0));
        foreach (var x in new[] { -58f, 46 })
            c.Rod(Rope, 0.7f, 0.7f, 0, new(x, 0, 0), new(x, -52, 0));
        // The outline has its narrow end at 0 and its wide end at -26.6. The roll of 180 turns the
        // wide end down below the rail, and every second flask gets 6 degrees more, so they hang a
        // little untidily.
        foreach (var (i, (tint, size)) in new (SKColor, float)[] { (new(120, 186, 196), 1.1f), (new(214, 164, 96), 1.5f), (new(150, 200, 150), 1), (new(196, 140, 176), 1.35f), (new(120, 170, 214), 1.1f) }.Index())
            using (c.At(-46 + i * 22, 2, 2, i * 40, 0, 180 + i % 2 * 6, size))
            {
                c.Turned(new(tint, Grain.None, 1, 0, 1) { Clear = 0.4f }, "M0 0L1.6 0L1.8 -12C8 -14 9 -23 5 -26L0 -26.6Z", 0.4f);
                c.Hoop(Rope, -2, 2, 0.6f);
            }
    });

    // ---- the cabin

    /// <summary>White tiles up to the ceiling, warm day and night.</summary>
    public static Sculpture Stove { get; } = new(c =>
    {
        c.Block(Cream.Lit(-0.1f), new(0, -4, 0), new(48, 8, 40), 1.4f);
        c.Block(Cream.Lit(-0.2f), new(0, -66, -1), new(41, 118, 33), 1);
        // Seven rows of three, less one: row 5, column 1 has its middle at x 0, y -36, and that is
        // where the iron door goes. Move the door or the grid and the gap has to move along.
        for (var row = 0; row < 7; row++)
            for (var column = 0; column < 3; column++)
                if (row != 5 || column != 1)
                    c.Block((row + column) % 2 == 0 ? Tile : Tile.Lit(0.04f), new(column * 14 - 14, -116 + row * 16, 16), new(13.4f, 15.4f, 3), 1.6f);
        c.Block(LabFinds.Iron, new(0, -36, 16.6f), new(14, 15, 4), 1);
        for (var i = 0; i < 3; i++)
            c.Block(new(new(255, 150, 60), Grain.None) { Glow = 0.9f }, new(i * 3.4f - 3.4f, -35, 18.6f), new(1.7f, 8, 1), 0.4f);
        c.Block(Cream, new(0, -126, 0), new(48, 7, 40), 2);
        // These are the middles of two tiles: row 0 on the left, and row 1 on the right.
        foreach (var (x, y) in new[] { (-14f, -116f), (14, -100) })
            c.Blossom(Glaze(new(58, 116, 196)), Brass, new(x, y, 18), 4);
        using (c.At(0, -78, 17, scale: 0.5f))
            c.Put(TiledStove.WarmPlace);
        // Longer than it looks. With the floor at 108 the pipe ends at -128, while the round of
        // the roof over it is at about -94, so it goes through the planks and no end shows.
        c.Rod(LabFinds.Iron, 6, 6, 0, new(0, -128, -4), new(0, -236, -4));
        c.Hoop(LabFinds.Iron.Lit(0.2f), -150, 6.6f, 1, z: -4);
    });

    /// <summary>Behind its upper door something has to stay cool. That one is as near by, so much smaller, and so high.</summary>
    public const float CabinetSize = 0.69f, CabinetDoor = -90;

    public static Sculpture Cabinet { get; } = new(c =>
    {
        c.Block(Teal.Lit(-0.1f), new(0, -30, 0), new(60, 60, 24), 1);
        // The boards at -59 and -120 frame the upper compartment. Their middle is -89.5, and
        // CabinetDoor at -90 puts the inside right between them.
        foreach (var y in new[] { -2f, -59, -120 })
            c.Block(Teal.Lit(y < -100 ? 0.1f : 0), new(0, y, 1), new(66, 4, 30), 1.2f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Teal.Lit(0.08f), new(side * 14, -30, 12), new(26, 50, 3), 1);
            c.Ball(Brass, new(side * 4, -34, 14), 1.7f);
        }
        using (c.At(0, CabinetDoor, 0, scale: CabinetSize))
            c.Put(CupCabinet.Inside);
    });

    /// <summary>Enamel, with a sign.</summary>
    /// <param name="handle">On its right, or -1: so it stays there when the cup is turned over. Then it shines.</param>
    public static void Cup(Clay c, Stripe stripe, int handle = 1)
    {
        // Only the sign of handle matters to the glow, but its value is multiplied into the handle
        // below, so anything except 1 and -1 would stretch it.
        var enamel = Glaze(stripe.Colour()) with { Glow = handle < 0 ? 0.3f : 0 };
        c.Turned(enamel, "M0 0L4.2 0L4.2 -9L0 -9Z", 0.5f);
        // Hollows the cup. It begins 1 above the foot, which leaves a bottom, and goes to -11,
        // past the rim at -9, so that no skin stays over the opening. The wall keeps 4.2 - 3.6 =
        // 0.6.
        c.Turned(White, "M0 -1L3.6 -1L3.6 -11L0 -11Z", cut: true);
        c.Hoop(White, -9, 4.1f, 0.45f);
        c.Bend(enamel, 0.7f, 0.7f, 0, new(handle * 4, -7, 0), new(handle * 7.2f, -6.4f, 0), new(handle * 7.2f, -2.6f, 0), new(handle * 4, -2, 0));
        c.Sign(stripe, new(0, -4.4f, 4.75f), 2.4f);
    }

    /// <summary>How far its long arm reaches to the right.</summary>
    public const float Arm = 27;

    /// <summary>With a tray for hats.</summary>
    public static Sculpture CoatStand { get; } = new(c =>
    {
        c.Turned(Wood.Lit(-0.2f), "M0 0L16 0L15 -4L3 -7L2.4 -12L0 -12Z", 0.6f);
        c.Rod(Wood.Lit(-0.2f), 2.6f, 2, 0, new(0, -8, 0), new(0, -176, 0));
        c.Ball(Brass, new(0, -178, 0), 3.4f);
        // The tray. Its upper side is near -106, the height at which LaboratoryRoom lays the wound
        // scarf.
        c.Turned(Wood, "M0 -104L16 -104L17 -107L0 -106Z", 0.6f);
        // The end of this arm is where the hanging scarf is put: Arm to the right, 164 up and 7
        // nearer than the stand. Change one of these and the scarf hangs in the air.
        c.Bend(Wood.Lit(-0.14f), 1.6f, 1.2f, 0, new(0, -150, 1), new(14, -157, 5), new(Arm, -164, 7));
        c.Ball(Wood, new(Arm, -165, 7), 2.2f);
        // Four hooks, a quarter turn apart. The extra 12 degrees keep them from pointing straight
        // at the viewer or straight to the side.
        for (var i = 0; i < 4; i++)
            using (c.At(0, -162, 0, i * 90 + 12))
            {
                c.Bend(Wood.Lit(-0.14f), 1.5f, 1.2f, 0, new(0, 4, 1), new(0, 5, 10), new(0, -2, 15), new(0, -7, 15));
                c.Ball(Wood, new(0, -8, 15), 2.2f);
            }
    });

    /// <summary>His bunk: as long as he is, and no longer.</summary>
    public static Sculpture Bunk { get; } = new(c =>
    {
        // Zero is the left post here, not the middle: the bunk goes 196 to the right of where it
        // is put.
        foreach (var x in new[] { 0f, 196 })
            c.Block(Wood.Lit(-0.1f), new(x, -116, 32), new(8, 232, 8), 1.4f);
        c.Block(Wood, new(98, -54, 33), new(196, 17, 5), 1.4f);
        c.Block(Wood.Lit(-0.3f), new(98, -50, 0), new(196, 4, 62), 0.6f);
        c.Block(Linen, new(100, -60, 0), new(188, 16, 58), 4);
        c.Ball(Linen.Lit(0.1f), new(42, -75, -4), new Vector3(25, 8, 19));
        // two blankets, and they are good
        Material red = new(new(190, 62, 54), Grain.Cloth, 1.4f), blue = new(new(62, 96, 160), Grain.Cloth, 1.4f);
        // The blue one begins at 79 and the red one over it at 90, so a strip of blue shows
        // towards the pillow.
        c.Block(blue, new(138, -70, 1), new(118, 15, 64), 5);
        c.Block(red, new(144, -78, 1), new(108, 11, 62), 5);
        // As deep as the red blanket but moved 0.5 forward, and 1 higher, so that their faces
        // don't fall into one another.
        foreach (var x in new[] { 104f, 122, 140 })
            c.Block(Cream, new(x, -78, 1.5f), new(5, 12, 62), 3);
        c.Rod(Brass, 1.4f, 1.4f, 0, new(-2, -196, 32), new(200, -196, 32));
        // whose it is
        c.Rod(Rope, 0.5f, 0.5f, 0, new(0, -118, 36), new(0, -104, 37));
        c.Block(Wood.Lit(0.2f), new(0, -96, 37.4f), new(16, 15, 2), 1.4f);
        c.Raise(Dark, "48", new(0, -91.6f, 38.6f), 12, 0.6f);
    });

    private static readonly Material BunkCurtain = new(new(196, 186, 196), Grain.Cloth, 1.2f);

    /// <summary>Half drawn, so that somebody can read in the sun.</summary>
    public static Sculpture Curtain { get; } = new(c =>
    {
        // Nine folds, 6.3 apart, cover about 50 of the bunk's 196. Every second one is lighter and
        // hangs nearer, which makes the waves; the rings sit at the height of the rod on the bunk.
        for (var i = 0; i < 9; i++)
        {
            var x = i * 6.3f;
            c.Rod(BunkCurtain.Lit(i % 2 * 0.05f), 3.6f, 4.8f, i == 0 ? 0 : 1.8f, new(x, -194, i % 2 * 3), new(x + i * 0.1f, -130, i % 2 * 4), new(x - i * 0.2f, -58, i % 2 * 5));
            c.Ring(Brass, new(x, -196.6f, 0), 2.3f, 0.5f);
        }
    });

    public static Sculpture Desk { get; } = new(c =>
    {
        c.Block(Wood.Lit(-0.06f), new(0, -74, 0), new(94, 5, 46), 1);
        foreach (var x in new[] { -42f, 42 })
            foreach (var z in new[] { -18f, 18 })
                c.Rod(Wood.Lit(-0.2f), 3, 2.2f, 0, new(x, -72, z), new(x, 0, z));
        c.Block(Wood.Lit(-0.14f), new(0, -64, 16), new(86, 15, 8), 1);
        c.Block(Wood.Lit(0.08f), new(0, -64, 20.6f), new(48, 11.6f, 3), 1);
        c.Ball(Brass, new(0, -64, 23), 2);
        using (c.At(-22, -77, 0, 14))
            c.Put(Finds.OpenBook);
        using (c.At(32, -77, -4, -20))
            c.Put(Finds.Inkwell);
        using (c.At(14, -77, 12, -10))
            c.Put(Finds.Mug);
    });

    /// <summary>Three drops, a flask and an hour. He has underlined it twice.</summary>
    public static Sculpture Blackboard { get; } = new(c =>
    {
        Material slate = new(new(56, 80, 78), Grain.Stone, 1, 0.5f), chalk = new(new(232, 232, 222), Grain.Stone);
        c.Block(Wood, new(0, -28, 0), new(86, 56, 4), 1.4f);
        c.Block(slate, new(0, -28, 1.6f), new(78, 48, 3), 0.4f);
        // A drop starts and ends in its point, and both handles lie 9 below, to the left and the
        // right. Such a curve sinks three quarters of that way, so the first goes from -38 to
        // -31.25. The middle one hangs 4 lower.
        foreach (var (i, x) in new[] { -28f, -20, -12 }.Index())
            c.Cut(chalk, FormattableString.Invariant($"M{x} {-38 + i % 2 * 4}C{x - 5} {-29 + i % 2 * 4} {x + 5} {-29 + i % 2 * 4} {x} {-38 + i % 2 * 4}Z"), 7, 0.2f);
        c.Rod(chalk, 0.7f, 0.7f, 0, new(-4, -32, 3.4f), new(6, -32, 3.4f), new(3, -35, 3.4f));
        c.Raise(chalk, "1 h", new(23, -24, 3.2f), 19, 0.8f, Writing.OldHand);
        foreach (var y in new[] { -17f, -13 })
            c.Bend(chalk, 0.7f, 0.6f, 0, new(8, y, 3.4f), new(22, y - 1, 3.4f), new(37, y + 0.6f, 3.4f));
        c.Block(Wood.Lit(-0.1f), new(0, 0, 4), new(86, 2.4f, 7), 0.6f);
        c.Rod(chalk, 1, 1, 0, new(-20, -2, 5), new(-13, -2, 5.6f));
    });

    /// <summary>A feather has left its mark in the band.</summary>
    public static Sculpture Hat { get; } = new(c =>
    {
        Material felt = new(new(122, 88, 62), Grain.Cloth, 1.2f), band = new(new(60, 44, 50), Grain.Cloth);
        c.Turned(felt, "M0 -1L15 -1.6C18 -2 18.4 -0.4 16 0.6L0 0Z", 0.5f);
        c.Ball(felt, new(0, -4, 0), new Vector3(10.4f, 9, 9.4f));
        // The crease. The crown ends at -13 and this cut reaches down to -11.2, so it takes 1.8
        // out of the top.
        c.Ball(felt, new(0, -13.6f, 0), new Vector3(5, 2.4f, 9), cut: true);
        c.Hoop(band, -2.8f, 10, 1.3f);
        c.Bend(felt.Lit(0.4f), 0.5f, 0.3f, 0, new(8, -4, 6), new(10, -9, 3), new(9.6f, -13, -1));
    });

    /// <summary>What lies on it is smaller than near by.</summary>
    public const float HatShelfSize = 0.66f;

    /// <summary>For his spare hat, which comes and goes.</summary>
    public static Sculpture HatShelf { get; } = new(c =>
    {
        // The middle is at 1.4 and the board 2.8 high, so its upper face is at 0 and things can be
        // put at height 0.
        c.Block(Wood, new(0, 1.4f, 0), new(72, 2.8f, 24), 0.8f);
        foreach (var x in new[] { -24f, 24 })
            c.Bend(Brass, 1, 1, 0, new(x, 2, 9), new(x, 9, 2), new(x, 14, -9));
        // Inside this scale the close-up's own x, z and turns can be used as they are. A thing
        // moved there has to be moved here too, or the two views disagree.
        using var things = c.At(0, 0, 0, scale: HatShelfSize);
        using (c.At(-31, 0, 0, 12))
            c.Put(Level16.HatShelf.Listener);
        using (c.At(33, 0, -3, -78))
            c.Put(Finds.Books);
        // The photograph is measured from the zero of the close-up, whose board is at 17. Here the
        // board is at 0, so it goes up by the same 17.
        using (c.At(0, -17, 0))
            Level16.HatShelf.Photograph(c);
    });

    /// <summary>Knitted, too. The winter was very long.</summary>
    public static Sculpture Rug { get; } = new(c =>
    {
        SKColor[] wool = [new(186, 62, 54), new(226, 208, 170), new(62, 110, 128), new(226, 208, 170), new(204, 140, 62), new(84, 66, 92)];
        // Whole division gives three rings to a colour: rings 0 to 2 take the first, 15 to 17 the
        // last. An 18th index would run past the six colours.
        for (var ring = 0; ring < 18; ring++)
            c.Hoop(new Material(wool[ring / 3], Grain.Cloth, 1.4f).Lit(ring % 2 * 0.06f), -1, 4 + ring * 4.2f, 2.5f);
        c.Ball(new(wool[0], Grain.Cloth), new(0, -1, 0), new Vector3(4, 2, 4));
    });

    // ---- by hand

    /// <summary>A bare winch. On its plate a door goes up.</summary>
    public static Sculpture Winch { get; } = new(c =>
    {
        c.Block(Wood.Lit(-0.26f), new(-4, -4, 0), new(86, 8, 34), 1.4f);
        foreach (var x in new[] { -36f, 26 })
        {
            // A cheek that carries the shaft, 16 wide at the foot and 10 at the axle. The handles
            // lie 11 above the axle, so the round top ends at about -56.
            c.Cut(LabFinds.Iron, FormattableString.Invariant($"M{x - 8} -7L{x - 5} {Axle}C{x - 5} {Axle - 11} {x + 5} {Axle - 11} {x + 5} {Axle}L{x + 8} -7Z"), 16, 1.2f);
            c.Ring(Material.Brass, new(x, Axle, 8.6f), 4.2f, 1.1f);
        }
        c.Rod(Material.Steel, 2.6f, 2.6f, 0, new(-42, Axle, 0), new(48, Axle, 0));
        c.Rod(Wood, 9, 9, 0, new(-26, Axle, 0), new(16, Axle, 0));
        foreach (var x in new[] { -29f, 19 })
            using (c.At(x, Axle, 0, 90))
                c.Cut(Wood.Lit(-0.2f), Makings.Cog(20, 13.6f, 14, 0.2f), 3, 0.8f);
        // the square end, and the hole that misses its bolt
        c.Block(Material.Steel.Lit(0.14f), new(49, Axle, 0), new(7, 4.6f, 4.6f), 0.4f);
        c.Ball(Makings.Dark, new(26, Axle + 17, 8), new Vector3(2.6f, 2.6f, 0.8f));
        c.Ring(Material.Brass, new(26, Axle + 17, 8.2f), 3.2f, 0.7f);
        // a door goes up
        using var plate = c.At(-5, -18, 17, nod: -6);
        c.Block(Makings.White, default, new(44, 21, 2), 1.4f);
        // Three pictures of one door. Its upper edge stays at -6.8, because the middle rises by
        // half of what the height loses, and its lower edge goes from 6.8 to 3.4 and then to -1.2.
        foreach (var (i, up) in new[] { 0f, 3.4f, 8 }.Index())
        {
            c.Block(Makings.Dark, new(i * 13.4f - 13.4f, 0, 1), new(9.4f, 15, 1), 0.4f);
            c.Block(Material.Steel.Lit(0.16f), new(i * 13.4f - 13.4f, -up / 2, 1.7f), new(8, 13.6f - up, 1), 0.3f);
        }
        c.Cut(Makings.Glaze(new(200, 60, 46)), "M18.4 -2L20 -5.4L21.6 -2L20.6 -2L20.6 6L19.4 6L19.4 -2Z", 2.4f, 0.2f);
    });

    /// <summary>Where its shaft turns, above the ground.</summary>
    public const float Axle = -48;

    /// <summary>Its lock has the weather on it.</summary>
    public static Sculpture GearBox { get; } = new(c =>
    {
        GearCase(c);
        c.Block(Steel.Of(new(88, 128, 152)), new(0, -31, 0), new(49, 5, 35), 1.6f);
        c.Bend(Brass, 1.3f, 1.3f, 0, new(-9, -33, 0), new(-8, -39, 0), new(8, -39, 0), new(9, -33, 0));
    });

    public static Sculpture GearBoxOpen { get; } = new(c =>
    {
        GearCase(c);
        // A cut takes from what is already there, so it follows GearCase and comes before the
        // lining and the oil can, which would otherwise be cut away with it.
        c.Block(Steel.Of(new(50, 76, 98)), new(0, -24, 0), new(41, 26, 27), 1, cut: true);
        c.Block(new(new(150, 50, 56), Grain.Cloth), new(0, -16, 0), new(41, 2, 27), 0.4f);
        using (c.At(-12, -17, -2, 30, scale: 0.7f))
            c.Put(Finds.OilCan);
        // The hinge is the upper back edge of the case (30 up, 16 back), and the lid is the one of
        // the shut box, tipped over it.
        using (c.At(0, -30, -16, nod: -104))
            c.Block(Steel.Of(new(88, 128, 152)), new(0, 0, 17), new(49, 5, 35), 1.6f);
    });

    /// <summary>
    /// Shared by the shut and the open box. They replace one another on the same spot, so the case
    /// and its keys must not differ.
    /// </summary>
    private static void GearCase(Clay c)
    {
        c.Block(Steel.Of(new(70, 108, 134)), new(0, -15, 0), new(46, 30, 32), 2);
        c.Block(Brass, new(0, -15, 16.4f), new(32, 17, 2), 0.8f);
        // Keys at -10.5, -3.5, 3.5 and 10.5. The four signs above them use the same places,
        // written out by hand, so a new spacing has to be carried over.
        for (var i = 0; i < 4; i++)
            c.Block(White, new(i * 7 - 10.5f, -13, 17.4f), new(5, 8, 1.6f), 0.6f);
        c.Ball(Glaze(new(240, 190, 52)), new(-10.5f, -20.4f, 17.4f), 1.8f);
        c.Ball(White, new(-3.5f, -20.4f, 17.4f), 1.6f);
        c.Ball(Steel.Lit(0.2f), new(3.5f, -20.4f, 17.4f), new Vector3(2.2f, 1.4f, 1));
        c.Bend(Dark, 0.5f, 0.4f, 0, new(8.4f, -20, 17.6f), new(10.4f, -21.6f, 17.6f), new(12.4f, -20, 17.6f));
    }

    public static Sculpture StrawCrate { get; } = new(c =>
    {
        for (var i = 0; i < 3; i++)
        {
            foreach (var z in new[] { -18f, 18 })
                c.Block(Wood.Lit(i % 2 * 0.08f - 0.06f), new(0, -5 - i * 9.4f, z), new(56, 8.6f, 2.4f), 0.7f);
            foreach (var x in new[] { -27f, 27 })
                c.Block(Wood.Lit(i % 2 * 0.08f - 0.1f), new(x, -5 - i * 9.4f, 0), new(2.4f, 8.6f, 36), 0.7f);
        }
        foreach (var x in new[] { -22f, 22 })
            c.Block(Wood.Lit(-0.2f), new(x, -14, 19.6f), new(6, 28, 2), 0.6f);
        Straw(c, -22, 50, 32, 150);
    });

    /// <summary>A bed of it, so wide and deep.</summary>
    public static void Straw(Clay c, float y, float wide, float deep, int stalks, int seed = 0)
    {
        Material hay = new(new(228, 186, 96), Grain.Wood, 1, 0.6f);
        c.Ball(hay.Lit(-0.16f), new(0, y + 3, 0), new Vector3(wide * 0.52f, 7, deep * 0.52f));
        for (var i = 0; i < stalks; i++)
        {
            // Nothing here is random: the remainders of these multiples spread the stalks evenly,
            // and the bed comes out the same each time. Stalk 1 with seed 0 gets x 0.51 and z
            // 0.14, out of -1 to 1. The seed only moves x, and turn is in radians.
            var (x, z, turn) = ((i * 0.7549f + seed * 0.31f) % 1 * 2 - 1, i * 0.5698f % 1 * 2 - 1, i * 2.4f);
            var (sin, cos) = MathF.SinCos(turn);
            // A low dome: a stalk in the middle lies about 5.3 above y, one in a corner about 0.9.
            // Max matters for a negative seed, which can push x below -1 and the root below zero;
            // Sqrt would then give NaN.
            var high = y + 1 - 6 * MathF.Sqrt(MathF.Max(0, 1.1f - (x * x + z * z) / 2));
            var at = new Vector3(x * wide * 0.46f, high, z * deep * 0.46f);
            c.Rod(hay.Lit(i % 4 * 0.08f - 0.08f), 0.5f, 0.4f, 0, at - new Vector3(cos * 5, i % 3 - 1, sin * 4), at + new Vector3(cos * 5, 1 - i % 4, sin * 4));
        }
    }
}
