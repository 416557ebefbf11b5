/*
 * Models the things that hang and stand in the fish store, for the room and its close-ups to
 * place. Most are Sculptures whose code runs on a Clay, while Figure and Mitten are smaller pieces
 * that such code calls. In all of them y grows downwards and z towards the viewer; things that
 * stand have their ground at 0, and some that hang have their nail or rail there. Scatter comes
 * from remainders of the loop's counter, not from chance, so a model has the same shape each time.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>What hangs and stands in the cold.</summary>
internal static class FishStoreFurniture
{
    public static readonly Material
        Silver = new(new(178, 196, 212), Grain.None, 1, 0, 0.8f), DeepBlue = new(new(52, 84, 138), Grain.Wood, 1, 0.3f, 0.1f), IronBlue = new(new(98, 118, 146), Grain.None, 1, 0, 0.4f),
        Fur = new(new(232, 228, 214), Grain.Cloth, 1, 1.2f), Ice = new(new(168, 214, 238), Grain.None, 1, 0, 0.8f), Cloth = Makings.Cloth(new(62, 104, 168));

    /// <summary>A rail full of fish that hang by their tails, as spoons do.</summary>
    public static Sculpture Rail(int fish, int number) => new(c =>
    {
        // Each fish has 15 of the rail, and the rail sticks out by 8 at both ends. Fourteen fish
        // hang from -97.5 to 97.5 on a rail from -113 to 113; with none, a bare rail of 16 is
        // left.
        var wide = fish * 15f;
        c.Rod(IronBlue, 1.7f, 1.7f, 0, new(-wide / 2 - 8, 0, 0), new(wide / 2 + 8, 0, 0));
        for (var i = 0; i < fish; i++)
        {
            // The height steps through 8, 14.8, 21.6, 11.4 and 18.2 and then starts again, so that
            // neighbours don't hang level.
            var (x, low) = ((i - (fish - 1) / 2f) * 15, 8 + (i * 7 + number * 5) % 5 * 3.4f);
            using var there = c.At(x, low, i % 2 * 2, (i * 37 + number * 50) % 50 - 25);
            // The fish's own zero is its tail, low below the rail. Going back up by low brings the
            // hook to the rail, however deep the fish hangs.
            c.Rod(Brass, 0.5f, 0.5f, 0, new(0, -low, 0), new(0, 1, 0));
            c.Cut(Silver.Lit(-0.16f), "M0 5C-3 2 -6 0 -7 -4C-4 -3 4 -3 7 -4C6 0 3 2 0 5Z", 1.4f, 0.5f);
            c.Rod(Silver, 2.2f, 3.6f, 0, new(0, 3, 0), new(0, 16, 0));
            c.Ball(Silver, new(0, 27, 0), new Vector3(6.2f, 14, 3.6f), join: 4);
            Material back = Silver.Of(new(74, 108, 140)), fin = back.Lit(0.12f);
            c.Ball(back, new(-2.6f, 25.6f, 0), new Vector3(4.4f, 13, 3.7f));
            c.Cut(fin, "M-4 14L-11.6 21L-10 24L-11.4 27L-5 33Z", 1.2f, 0.4f);
            c.Cut(fin, "M4 20L10.4 19L5 28Z", 1.2f, 0.4f);
            c.Bend(back.Lit(-0.3f), 0.5f, 0.5f, 0, new(-5, 31, 2.2f), new(-1, 29, 3.8f), new(4.4f, 31, 2.4f));        // a gill
            c.Hoop(Silver.Lit(0.1f), 40.4f, 2, 0.9f);                                                                    // lips
            c.Ball(Dark, new(0, 40.8f, 0), new Vector3(1.8f, 1.2f, 1.8f));
            c.Ball(AnimalParts.White, new(-2, 35, 2.6f), new Vector3(2.3f, 2.3f, 1.2f));
            c.Ball(AnimalParts.Black, new(-2, 35.3f, 3.7f), new Vector3(1.2f, 1.2f, 0.6f));
        }
    });

    /// <summary>The figures on the thermometers: also above the wheels of the laboratory's lock.</summary>
    public static void Figure(this Clay c, string name)
    {
        // A name that isn't listed draws nothing and raises no error, so a new entry in Tubes
        // needs its own case here.
        switch (name)
        {
            case "fish":
                c.Cut(Brass, "M-8 0C-5 -5 2 -5 5 -1L9 -4.6L9 4.6L5 1C2 5 -5 5 -8 0Z", 2.6f, 0.9f);
                c.Ball(Dark, new(-4.4f, -0.8f, 1.3f), 0.8f);
                break;
            case "mitten":
                c.Cut(Brass, "M-4 7L-4 -2C-4 -8 4 -8 4 -2L4 -1C5 -4 9 -4 8.4 -0.6C7.6 2.6 6 3.6 4 4L4 7Z", 2.6f, 0.9f);
                c.Block(Brass.Lit(0.16f), new(0, 6.6f, 0.2f), new(9.6f, 2.6f, 3.2f), 0.8f);
                break;
            case "star":
                c.Cut(Brass, "M0 -8.6L2.4 -2.8L8.4 -2.6L3.7 1.2L5.3 7.2L0 3.8L-5.3 7.2L-3.7 1.2L-8.4 -2.6L-2.4 -2.8Z", 2.6f, 0.8f);
                break;
            case "bell":
                c.Cut(Brass, "M-7 5.4C-5 3 -5 0 -4.4 -3C-3.4 -7 3.4 -7 4.4 -3C5 0 5 3 7 5.4Z", 2.6f, 0.9f);
                c.Ball(Brass.Lit(0.16f), new(0, 6.6f, 0), 1.9f);
                c.Ball(Brass.Lit(0.16f), new(0, -7, 0), 1.4f);
                break;
        }
    }

    /// <summary>Fish, mitten, star and bell, and how warm each thinks it is.</summary>
    public static readonly (string Figure, int Degrees)[] Tubes = [("fish", 8), ("mitten", 2), ("star", 5), ("bell", 9)];

    /// <summary>Four tubes on a board, one scale from 0 to 9 for all. The ground is its middle.</summary>
    public static Sculpture Thermometers { get; } = new(c =>
    {
        // A degree d lies at zero - d * step, as up is negative: 0 is at 27 and 9 at -23.4. The
        // lines, the columns and the figures are worked out from these two, and so stay in step.
        const float step = 5.6f, zero = 27;
        var board = Glaze(new(224, 222, 210));
        c.Cut(DeepBlue, HouseFinds.Plate(112, 82, 6), 4, 1.4f);
        c.Cut(board, HouseFinds.Plate(104, 74, 4), 6, 1);
        for (var i = 0; i <= 9; i++)
        {
            c.Block(Dark, new(0, zero - i * step, 3), new(86, 0.5f, 0.6f), 0.1f);
            foreach (var side in new[] { -1, 1 })
                c.Raise(Dark, $"{i}", new(side * 47.4f, zero - i * step + 1.7f, 3), 5, 0.5f);
        }
        foreach (var (i, (figure, degrees)) in Tubes.Index())
        {
            // Four tubes stand at -33, -11, 11 and 33. A fifth would come to 55, past the edge of
            // the board at 52.
            using var tube = c.At(i * 22 - 33, 0, 4.6f);
            c.Rod(Glass(new(206, 222, 232)), 3, 3, 0, new(0, zero, 0), new(0, zero - 9.5f * step, 0));
            // The column stops 2.4 short of its mark, to leave room for its thick end of 2.5: for
            // 8 degrees the mark is at -17.8 and the column's last point at -15.4. It stands 1.4
            // forward so that it shows before the glass.
            c.Rod(Glaze(new(214, 42, 42)), 2.5f, 2.5f, 0, new(0, zero + 1, 1.4f), new(0, zero - degrees * step + 2.4f, 1.4f));
            c.Ball(Glaze(new(214, 42, 42)), new(0, zero + 4, 0.6f), 4.8f);
            using (c.At(0, zero - 9 * step - 8.4f, 0.6f, scale: 0.8f))
                c.Figure(figure);
        }
    });

    /// <summary>Painted boards with iron round them, as long as a bear's nap.</summary>
    public static Sculpture Chest { get; } = new(c =>
    {
        Material wood = new(new(82, 140, 142), Grain.Wood, 1, 0.7f), iron = IronBlue.Lit(-0.2f);
        c.Block(wood.Lit(-0.4f), new(0, -38, 0), new(120, 68, 60), 4);
        // The cut starts above the top of the box and ends at -17, while the box goes down to -4.
        // That leaves it open above, with a floor 13 thick.
        c.Block(wood.Lit(-0.5f), new(0, -48, 0), new(112, 62, 54), 3, cut: true);
        for (var i = 0; i < 4; i++)
        {
            // Boards come every 17 and are 16.4 high, so a thin gap shows between them. The
            // remainder gives the four of them four different shades.
            c.Block(wood.Lit(i * 3 % 4 * 0.05f - 0.08f), new(0, -13 - i * 17, 31), new(126, 16.4f, 5), 1.8f);
            foreach (var side in new[] { -1, 1 })
                c.Block(wood.Lit(i * 3 % 4 * 0.05f - 0.12f), new(side * 61, -13 - i * 17, 0), new(5, 16.4f, 62), 1.8f);
        }
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(iron, new(side * 46, -38, 33.4f), new(8, 72, 2.4f), 1);
            for (var i = 0; i < 4; i++)
                c.Ball(iron.Lit(0.3f), new(side * 46, -13 - i * 17, 34.6f), new Vector3(1.8f, 1.8f, 1.2f));
            c.Bend(Makings.Cloth(new(196, 168, 112)), 1.8f, 1.8f, 0, new(side * 20 - 9, -44, 34), new(side * 20 - 6, -37, 38), new(side * 20 + 6, -37, 38), new(side * 20 + 9, -44, 34));
        }
        c.Block(iron, new(0, -3, 0), new(122, 6, 62), 2);
        // The lumps keep between -48 and 47 across and -20 and 19 in depth, which holds their
        // middles inside the hollow of 112 by 54.
        for (var i = 0; i < 16; i++)
            using (c.At(i * 37 % 96 - 48, -58 - i % 3 * 3, i * 23 % 40 - 20, i * 50, i * 20 % 40, i * 30))
                c.Block(Ice.Lit(i % 3 * 0.05f), default, new(17, 14, 15), 2);
    });

    /// <summary>
    /// The place in this list is the number that Mitten takes. The names "striped" and "dotted"
    /// also choose a pattern there, so renaming them would leave plain wool.
    /// </summary>
    public static readonly (string Name, SKColor One, SKColor Other)[] Mittens =
    [
        ("red", new(208, 52, 48), new(236, 226, 206)), ("blue", new(126, 196, 226), new(236, 226, 206)), ("green", new(86, 168, 86), new(236, 226, 206)), ("yellow", new(244, 196, 62), new(208, 96, 48)),
        ("striped", new(214, 66, 62), new(240, 232, 214)), ("dotted", new(60, 60, 86), new(246, 210, 92)), ("white", new(238, 232, 218), new(206, 66, 62)), ("violet", new(150, 92, 184), new(236, 226, 206)),
    ];

    /// <summary>It faces the viewer, 13 wide and 19 high, about its middle.</summary>
    public static void Mitten(this Clay c, int pair, bool isRight = false)
    {
        // The pair has to be from 0 to 7, or the lookup throws.
        var (name, one, other) = Mittens[pair];
        Material wool = new(one, Grain.Cloth, 1, 0.9f), trim = new(other, Grain.Cloth, 1, 0.9f);
        // Only the thumb changes sides; the rest of the shape is the same for both hands.
        var side = isRight ? -1 : 1;
        c.Ball(wool, new(0, -2.4f, 0), new Vector3(5.6f, 7, 2.6f));
        c.Block(wool, new(0, 2.6f, 0), new(9, 7, 4.2f), 2, join: 1.6f);
        c.Bend(wool, 2.3f, 2, 1.2f, new(side * 3, 2, 0), new(side * 6.6f, 0, 0), new(side * 8, -3.4f, 0));
        c.Block(trim, new(0, 7.4f, 0), new(11, 4.4f, 5.2f), 1.6f);
        if (name == "striped")
            for (var i = 0; i < 3; i++)
                c.Block(trim, new(0, -5.6f + i * 3.6f, 1.6f), new(8.4f + i % 2 * 1.6f, 1.5f, 2.4f), 0.5f);
        if (name == "dotted")
            foreach (var (x, y) in new[] { (0f, -6f), (-3, -2.6f), (3, -2.6f), (0, 0.6f), (-2.8f, 3.6f), (2.8f, 3.6f) })
                c.Ball(trim, new(x, y, 2.3f), new Vector3(1.1f, 1.1f, 0.7f));
    }

    /// <summary>Blue, with mittens pinned to it. It hangs over the front of the chest.</summary>
    public static Sculpture ClothOfMittens { get; } = new(c =>
    {
        // The cloth shares the chest's ground and lies just over its top, at -78.5 to -73.5. It
        // therefore fits only when it's placed with the chest's own position, turn and scale.
        c.Block(Cloth, new(0, -76, 0), new(134, 5, 74), 2.4f);
        using (c.At(0, 0, 35.4f))
            c.Cut(Cloth, "M-67 -77L67 -77L67 -40C58 -33 50 -44 40 -38C28 -31 18 -44 6 -38C-6 -32 -18 -45 -30 -38C-42 -32 -54 -44 -67 -36Z", 4, 1.6f);
        // The eight mittens are one of each pair, with right and left by turns, from -57.4 to
        // 57.4. The 8 is fixed: a longer list wouldn't show here, and a shorter one would make
        // Mitten throw.
        for (var i = 0; i < 8; i++)
            using (c.At(i * 16.4f - 57.4f, -58 + i % 2 * 5, 38.4f, 0, 0, i * 29 % 30 - 15, 0.86f))
                c.Mitten(i, i % 2 == 0);
    });

    /// <summary>He likes wool.</summary>
    public static Sculpture Cub(bool asleep) => new(c =>
    {
        using (c.At(0, 0, 0, scale: 0.8f))
            c.Put(Critter.Fox.SittingAnd(look: -10, asleep: asleep));
    });

    /// <summary>Monday's fish, on ice, on a sledge.</summary>
    public static Sculpture Catch { get; } = new(c =>
    {
        var wood = StationLight.Honey;
        foreach (var side in new[] { -1, 1 })
            c.Bend(wood.Lit(-0.2f), 2.4f, 2.4f, 0, new(-52, -2.4f, side * 20), new(30, -2.4f, side * 20), new(50, -6, side * 20), new(60, -18, side * 20));
        c.Block(wood, new(0, -11, 0), new(104, 4, 48), 1);
        c.Block(DeepBlue.Lit(0.14f), new(-4, -26, 0), new(86, 28, 42), 2);
        // It's cut from above, down to -17, so the crate keeps a bottom 5 thick. The crate's
        // middle is at -4, which is why the ice and the fish below are shifted by -38 and not by
        // half their spread.
        c.Block(DeepBlue.Lit(-0.2f), new(-4, -32, 0), new(80, 30, 36), 1, cut: true);
        for (var i = 0; i < 12; i++)
            using (c.At(i * 29 % 70 - 38, -36 - i % 2 * 3, i * 17 % 26 - 13, i * 40, i * 20, i * 30))
                c.Block(Ice.Lit(i % 3 * 0.05f), default, new(13, 11, 12), 2);
        // The cod lie at -45 and -48, above the ice at -36 and -39, in three rows of depth: -8, 0
        // and 8.
        for (var i = 0; i < 5; i++)
            using (c.At(i * 17 - 38, -45 - i % 2 * 3, i % 3 * 8 - 8, i * 46 % 60 - 30, 0, i * 23 % 24 - 12, 0.94f))
                c.Cod();
    });

    /// <summary>Cork floats on a net that dries. The ground is the nail from which it hangs.</summary>
    public static Sculpture Net { get; } = new(c =>
    {
        var rope = Makings.Cloth(new(196, 168, 112));
        for (var i = 0; i < 9; i++)
        {
            // The strands fan out from the nail: the outermost, at 32, starts at 6.4 and ends at
            // 40.
            var x = (i - 4) * 8f;
            c.Bend(rope, 0.7f, 0.7f, 0, new(x * 0.2f, 0, 0), new(x * 0.8f, 30, 3), new(x * 1.1f, 64, 5), new(x * 1.25f, 92, 3));
        }
        for (var i = 0; i < 8; i++)
        {
            // The cross ropes widen on their way down, from 11 to 43.2 at each side, to keep up
            // with the fan of the strands. Their middle points lie further forward than their
            // ends, so that the net bulges.
            var (y, wide) = (14 + i * 10.4f, 11 + i * 4.6f);
            c.Bend(rope, 0.7f, 0.7f, 0, new(-wide, y - 2, 2), new(-wide / 2, y + 2.4f, 4), new(0, y, 4.6f), new(wide / 2, y + 2.4f, 4), new(wide, y - 2, 2));
        }
        // The second and the fifth float are red, the others plain cork.
        for (var i = 0; i < 6; i++)
            using (c.At((i - 2.5f) * 16, 92 + i % 2 * 5, 5, 0, 0, i * 40 % 50 - 20))
                c.Turned(i % 3 == 1 ? Glaze(new(204, 70, 56)) : Cork, "M0 -5L4.4 -5L5 0L4.4 5L0 5Z", 1);
        c.Ball(IronBlue, new(0, -1, 2), 2.6f);
    });

    private static readonly Material Lining = Makings.Cloth(new(60, 92, 148));

    /// <summary>For whoever has to count fish outside.</summary>
    public static Sculpture Oilskin { get; } = new(c =>
    {
        // The peg is at -112 and the hem at -14, so this model's zero lies below the coat and not
        // at the peg. Whoever hangs it gives the height of that lower point.
        c.Rod(IronBlue, 1.4f, 1.4f, 0, new(0, -112, -6), new(0, -112, 2));
        c.Garment(StationLight.Oilskin, 3, 0, (new(0, -104, 0), 8, 5), (new(0, -97, 0), 23, 8), (new(0, -60, 1), 24, 10), (new(0, -14, 2), 31, 12));
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(StationLight.Oilskin.Lit(0.05f), 7, 6.4f, 2, new(side * 21, -94, 0), new(side * 33, -72, 3), new(side * 36, -46, 5));
            c.Ball(Lining.Lit(-0.3f), new(side * 36, -40.4f, 5), new Vector3(4.6f, 1.4f, 4.6f));
            c.Rod(Lining, 2.6f, 1.8f, 0, new(side * 9, -101, 5), new(side * 5, -95, 9), new(0, -90, 11));        // its collar stands open
        }
        // The hood hangs down behind, and shows its lining.
        c.Ball(StationLight.Oilskin.Lit(-0.12f), new(0, -104, -2), new Vector3(16, 8, 5));
        // The lining is smaller than the hood but reaches 4.6 forward against the hood's 3, so it
        // shows with a rim of oilskin round it.
        c.Ball(Lining, new(0, -105, 1), new Vector3(12.6f, 5.4f, 3.6f));
        c.Bend(IronBlue, 0.9f, 0.9f, 0, new(0, -103, 3), new(0, -112, 3), new(3, -116, 1), new(0, -119, -1), new(-3, -116, 0));
        for (var i = 0; i < 4; i++)
            c.Ball(Dark, new(1, -86 + i * 17, 11.6f), new Vector3(1.9f, 1.9f, 1));
    });

    /// <summary>Honey wood, with a brass lock and a round window full of one o'clock.</summary>
    public static Fitted LaboratoryDoor { get; } = new(c =>
    {
        var frame = StationLight.Honey.Lit(-0.25f);
        c.Block(frame, new(0, -109, -4), new(104, 218, 12), 3);
        c.Block(frame.Lit(-0.3f), new(0, -102, 0), new(86, 206, 30), 2, cut: true);
    }, (c, open) =>
    {
        // At 0 the leaf fills its frame, and at 1 it has turned by 96 degrees. What follows is
        // measured from the hinge at -42, so 42 is the middle of the door, and window, bands and
        // lock swing along with the boards.
        using var hinge = c.At(-42, 0, 2, -96 * open);
        // Five boards of 16.8 fill 0 to 84, which leaves 1 free at each side of the opening of 86.
        for (var i = 0; i < 5; i++)
            c.Block(StationLight.Honey.Lit(i % 3 * 0.04f), new(8.4f + i * 16.8f, -101, 0), new(16.4f, 200, 6), 1);
        foreach (var y in new[] { -176f, -24 })
            c.Block(Brass, new(42, y, 3.4f), new(80, 7, 1.6f), 0.6f);
        c.Ball(new(new(255, 216, 140), Grain.None) { Glow = 0.4f }, new(42, -146, 2.4f), new Vector3(16, 16, 2));
        c.Ring(Brass, new(42, -146, 3.4f), 17, 2.2f);
        using (c.At(42, -92, 4))
        {
            c.Cut(Brass, HouseFinds.Plate(54, 34, 6), 3, 1);
            for (var i = 0; i < 4; i++)
            {
                // The four wheels stand at -16.5, -5.5, 5.5 and 16.5, and each carries a small
                // thermometer left of its middle.
                c.Block(White, new(i * 11 - 16.5f, 5, 1.4f), new(8.6f, 13, 2.4f), 1);
                c.Rod(Glass(new(206, 222, 232)), 1.3f, 1.3f, 0, new(i * 11 - 18, 9.6f, 2.8f), new(i * 11 - 18, 0.4f, 2.8f));
                c.Ball(Glaze(new(214, 42, 42)), new(i * 11 - 18, 9.6f, 3.2f), 1.5f);
            }
            using (c.At(0, -9, 1.6f, scale: 0.1f))
                c.Cut(Dark, Engraving.SwallowOutline, 14, 2);
        }
    });
}
