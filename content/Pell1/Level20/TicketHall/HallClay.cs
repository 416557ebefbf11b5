/*
 * Builds the furniture and fittings of the ticket hall as sculptures, each from a lambda that
 * places blocks, rods, balls and turned profiles on the Clay it is handed. Y grows downwards, so
 * heights are negative, and z grows towards the viewer. Larger pieces put smaller ones whole:
 * Scales takes body, needle and footplate, and Lattice carries LineMap. Shutter and Grille work on
 * the caller's clay and fit an arch given by half its width and the height where its curve
 * springs. Static initialisers run from top to bottom, and materials, parts, Stops and Names stand
 * above the pieces that use them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>What stands in the ticket hall.</summary>
internal static class HallClay
{
    /// <summary>
    /// HallView lays its wall tiles in Reed, Milk and Butter and its floor in Milk and Reed, so a
    /// change to these shows there too.
    /// </summary>
    public static readonly Material
        Butter = new(new(226, 196, 126), Grain.Plaster, 1, 0.25f, 0.4f), Reed = new(new(80, 140, 104), Grain.Plaster, 1, 0.25f, 0.4f), Milk = new(new(214, 214, 192), Grain.Plaster, 1, 0.25f, 0.35f),
        Pine = new(new(38, 82, 72), Grain.Metal, 1, 0.3f, 0.35f), Wood = new(new(170, 108, 66), Grain.Wood, 1, 0.8f), Enamel = Glaze(new(222, 220, 204)), Sea = Glaze(new(44, 74, 98)),
        Signal = Glaze(new(202, 66, 52)), Night = new(new(26, 44, 60), Grain.Plaster, 1, 0.4f);

    public static Sculpture Footplate { get; } = new(c =>
    {
        c.Block(Steel.Lit(0.06f), new(0, -11.6f, 16), new(46, 3, 32), 1.5f);
        // Ribs every 5 from z 4 to 29, within the plate's 0 to 32. Their tops reach -13.7 and the
        // plate's -13.1, so 0.6 stands proud.
        for (var i = 0; i < 6; i++)
            c.Block(Steel.Lit(-0.25f), new(0, -13.2f, 4 + i * 5), new(40, 1, 1.6f), 0.4f);
    });

    public static Sculpture ScalesNeedle { get; } = new(c =>
    {
        // The origin moves to the middle of the dial, the same x and y as the face in ScalesBody,
        // so the needle's pivot is at 0 and turns on the right spot.
        using var face = c.At(0, -108, 14.6f);
        c.Rod(Signal, 1.3f, 0.5f, 0, new(0, 0, 0), new(0, -18.4f, 0));
        c.Rod(Signal, 1.3f, 1.9f, 0, new(0, 0, 0), new(0, 7, 0));
        c.Ball(Brass, new(0, 0, 0.6f), 2.3f);
    });

    /// <summary>Without needle and footplate. At its breast it has a bowl for coins.</summary>
    public static Sculpture ScalesBody { get; } = new(c =>
    {
        c.Block(Pine, new(0, -5, 4), new(56, 10, 60), 3);
        c.Turned(Pine.Lit(0.06f), "M0 -8L17 -8L12 -16L9 -26L8.4 -70L12 -80L0 -84Z", 2);
        // The hoops sit where the column's profile has a radius of about 9.6 and 9.1; move them or
        // the profile and the radii here have to follow.
        foreach (var y in new[] { -24f, -72 })
            c.Hoop(Brass, y, y == -72 ? 9.4f : 9, 1);
        using (c.At(0, -50, 15))
        {
            c.Turned(Brass, "M0 0L5 0L10 -5L10.6 -7L0 -7Z", 0.6f);
            // Cuts the hollow out of the bowl. It reaches up to -7.4, past the rim at -7, so no
            // skin of brass is left over the opening.
            c.Turned(Brass.Lit(-0.35f), "M0 -2.6L5 -3L9 -7.4L0 -7.4Z", 0.3f, cut: true);
            // The arm starts at z 5 of the body, inside the column, whose radius is about 8.6 at
            // this height, so no gap shows.
            c.Rod(Brass, 2, 2, 0, new(0, -3, -10), new(0, -3, -4));
        }
        using (c.At(0, -108, 0, 0, 90))
            c.Turned(Signal, "M0 -9L27 -9L30 -5L30 5L27 9L0 9Z", 2);
        // Holds to the end of the lambda: everything after it is measured from the middle of the
        // dial, so parts of the foot must be added before.
        using var face = c.At(0, -108, 12);
        c.Ring(Brass, default, 26, 2.2f);
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Enamel, "M0 -1L24.6 -1L24.6 1L0 1Z", 0.3f);
        // A tick every 15 degrees; each fourth starts further in, at 18.5 instead of 20.5, which
        // gives six long ones.
        for (var i = 0; i < 24; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 24);
            c.Rod(Dark, 0.5f, 0.5f, 0, new(sin * (i % 4 == 0 ? 18.5f : 20.5f), cos * (i % 4 == 0 ? 18.5f : 20.5f), 1.2f), new(sin * 22.6f, cos * 22.6f, 1.2f));
        }
        foreach (var (i, sign) in new[] { "feather", "sitting-dog", "elephant" }.Index())          // whoever can't read finds himself
        {
            // Angles run clockwise from the top, because y is -cos: 60, 160 and 260 degrees. That
            // leaves the widest gap around the top, where the needle points at rest.
            var (sin, cos) = MathF.SinCos((i * 100 + 60) * MathF.PI / 180);
            c.Sign(i == 0 ? Reed : i == 1 ? Wood : Sea, sign, new(sin * 13, -cos * 13, 1.2f), 8.4f, 0.6f);
        }
    });

    /// <summary>It weighs, and gives the money back: a round face on an iron foot. 138 high.</summary>
    public static Sculpture Scales { get; } = new(c =>
    {
        c.Put(ScalesBody);
        c.Put(ScalesNeedle);
        c.Put(Footplate);
    });

    /// <summary>A grey coat whose owner meant to come back. It hangs by its collar; its highest point is at 0.</summary>
    public static Sculpture Coat { get; } = new(c =>
    {
        Material cloth = Cloth(new(116, 128, 142)), dark = cloth.Lit(-0.2f);
        c.Garment(cloth, 2.4f, 0, (new(0, 3, 0), 6, 3.4f), (new(0, 9, 0), 20, 6.4f), (new(0, 34, 0), 19, 8), (new(0, 66, 0), 22, 9), (new(0, 100, 0), 26, 10));
        // Remembers the garment, so that later calls of Skin with on: body measure its cloth and
        // not the folds and sleeves added since.
        var body = c.Last;
        // Four points run from (-13.6, 36) to about (-18.2, 97), each laid on the front of the
        // cloth and then sunk by 0.4, so the fold follows the coat if its shape changes.
        c.Bend(cloth, 0.5f, 1.8f, 1.2f, [.. Enumerable.Range(0, 4).Select(i => c.Skin(new(-17 * (0.8f + i * 0.09f), 36 + 61 * i / 3f, 0), Vector3.UnitZ, on: body) - new Vector3(0, 0, 0.4f))]);        // a fold, deeper towards the hem
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(cloth.Lit(0.05f), 5.8f, 4.8f, 0, new(side * 17, 12, 0), new(side * 22, 28, 1), new(side * 23, 40, 3), new(side * 25, 49, 2));
            using (c.At(side * 25, 57, 2))        // a cuff, and the dark of the sleeve
            {
                c.Turned(cloth.Lit(-0.08f), "M0 0L5.8 0L6 -9L0 -9Z", 0.7f);
                // The cut goes 2 below the cuff's lower edge, which opens the sleeve, and stops 4
                // short of its upper end. A radius of 5 within 5.8 leaves a thin wall of cloth.
                c.Turned(dark.Lit(-0.3f), "M0 2L5 2L4.8 -5L0 -5Z", cut: true);
            }
            // Mirrored lapels: side flips the place, the turn and the roll, but not the tilt,
            // which has to be the same left and right.
            using (c.At(side * 6, 12, 6.6f, side * 14, -8, side * -24))
                c.Block(dark, default, new(9, 17, 1.6f), 0.8f);
        }
        c.Rod(dark, 0.5f, 0.5f, 0, [.. new[] { 20f, 36, 56, 76, 96 }.Select(y => c.Skin(new(0.4f, y, 0), Vector3.UnitZ))]);
        foreach (var y in new[] { 27f, 45, 86 })
            c.Ball(Material.Walnut.Lit(0.1f), c.Skin(new(2.6f, y, 0), Vector3.UnitZ, on: body) - new Vector3(0, 0, 1.6f), new Vector3(1.6f, 1.6f, 0.8f));
        c.Block(cloth.Lit(0.08f), c.Skin(new(11, 62, 0), Vector3.UnitZ), new(12, 13, 1.4f), 0.8f);
        // The flap covers the pocket's upper edge at 55.5 and is a little wider and thicker than
        // the pocket, so it stands out in front of it.
        c.Block(dark, c.Skin(new(11, 56.6f, 0), Vector3.UnitZ), new(13, 3, 2), 0.7f);
        c.Bend(Cloth(new(214, 96, 74)), 2.6f, 2, 0, AnimalParts.Flow(new(-5, 4, 4.6f), new(0, 8, 7.4f), new(5, 4, 4.6f)));      // a scarf as well
        c.Bend(Cloth(new(214, 96, 74)), 2.4f, 2.8f, 0, AnimalParts.Flow(new(-2, 8, 7.6f), new(-4.6f, 20, 9.4f), new(-4, 33, 10)));
    });

    /// <summary>The desk of the ticket office, as wide as its arch.</summary>
    public static Sculpture Counter { get; } = new(c =>
    {
        c.Block(Wood.Lit(-0.06f), new(0, -43, 0), new(146, 86, 24), 2);
        // Four panels 35 apart, at -52.5, -17.5, 17.5 and 52.5, so the row is centred. Each frame
        // stands 1 out of the desk's front at z 12, and its filling 0.9 further.
        for (var i = 0; i < 4; i++)
        {
            c.Block(Wood.Lit(0.1f), new(i * 35 - 52.5f, -42, 11), new(30, 62, 4), 1.4f);
            c.Block(Wood.Lit(-0.02f), new(i * 35 - 52.5f, -42, 12.4f), new(22, 54, 3), 1.2f);
        }
        c.Block(Wood.Lit(0.22f), new(0, -88, 4), new(158, 6, 38), 2);
        // The ball's middle lies on the surface of the top, at -91, so the cut leaves a dish 2
        // deep in a board 6 thick.
        c.Ball(Brass, new(-44, -91, 12), new Vector3(13, 2, 8), cut: true);            // worn by forty years of change
        c.Rod(Brass, 1.6f, 1.6f, 0, new(-74, -14, 16), new(74, -14, 16));
    });

    /// <summary>Slats in an arch, and a lock that knows its maker: a swallow flies in. Its foot is at 0.</summary>
    public static void Shutter(Clay c, float half, float spring)
    {
        var slat = Reed.Lit(0.06f);
        for (var y = 0f; y < spring + half; y += 9)
        {
            // How far the slat's upper edge lies above the spring line. The width is taken at that
            // edge, the narrower one, so the corners stay within the arch. With half 60 and spring
            // 90, the slat at 135 has up 54 and wide about 26.
            var up = MathF.Max(0, y + 9 - spring);
            var wide = up <= 0 ? half : MathF.Sqrt(MathF.Max(0, half * half - up * up));
            // Leaves out slivers at the crown. Where the upper edge passes the arch, wide is 0 and
            // the block would get a negative width.
            if (wide > 6)
                c.Block(slat.Lit((int)(y / 9) % 2 * 0.05f), new(0, -y - 4.5f, 0), new(wide * 2 - 2, 8.4f, 4), 1.8f);
        }
        // The lock keeps its size and place whatever the arch: its plate is 46 wide, so half must
        // be at least 24 for the slats to carry it.
        c.Block(Brass, new(0, -24, 3), new(46, 22, 2), 2);
        using (c.At(-10, -24, 4.2f, roll: 90, scale: 0.17f))
            c.Cut(Dark, Engraving.SwallowOutline, 5, 1);
        c.Block(Dark, new(14, -24, 4), new(10, 5, 1), 0.8f);
        c.Block(Steel, new(17, -24, 4.6f), new(10, 3, 1.4f), 0.8f);
    }

    /// <summary>A round-headed door, narrow and thin: for brooms.</summary>
    public static Sculpture BroomDoor { get; } = new(c =>
    {
        // The curve's control points lie at -174, but the door itself only reaches -163.5 at its
        // crown.
        c.Cut(Reed.Lit(-0.06f), "M-32 0L-32 -132C-32 -174 32 -174 32 -132L32 0Z", 5, 1.4f);
        // The lower edge comes first: low - high is the panel's height, 58 and 54, and would turn
        // negative if the pair were swapped.
        foreach (var (low, high) in new[] { (-8f, -66f), (-74, -128) })
            c.Block(Reed.Lit(0.06f), new(0, (low + high) / 2, 2.4f), new(46, low - high, 2.4f), 1.2f);
        c.Ball(Brass, new(24, -70, 5), 3);
        c.Sign(Enamel, "broom", new(0, -144, 2.6f), 17, 0.8f);
        foreach (var y in new[] { -28f, -120 })
            c.Rod(Brass, 1.6f, 1.6f, 0, new(-32, y - 6, 3), new(-32, y + 6, 3));
    });

    public static Sculpture BroomDoorOpen { get; } = new(c =>
    {
        // Read from the inside out: the door moves 32 to the right so that its hinged edge is on
        // the axis, turns by -108 degrees, and goes back. Without the inner step it would spin
        // about its middle.
        using (c.At(-32, 0, 4, -108))
        using (c.At(32, 0, 0))
            c.Put(BroomDoor);
    });

    /// <summary>Bars in an arch; its foot is at 0.</summary>
    public static void Grille(Clay c, float half, float spring)
    {
        // Each bar ends on the arch. With half 42 and spring 100, the bars at -35 and 35 reach
        // -123.2, those at -7 and 7 reach -141.4. The bars only lie evenly on both sides if the
        // whole width is a multiple of 14.
        for (var x = -half + 7; x < half; x += 14)
            c.Rod(Brass.Lit(-0.1f), 1.1f, 1.1f, 0, new(x, 0, 0), new(x, -spring - MathF.Sqrt(half * half - x * x), 0));
        // Cross bars go no higher than the spring line, since above it the arch is narrower than
        // their full width.
        foreach (var y in new[] { -2f, -spring * 0.5f, -spring })
            c.Rod(Brass, 1.5f, 1.5f, 0, new(-half, y, 0), new(half, y, 0));
    }

    /// <summary>Where each of the seven stops lies on the red line, in centimetres of the enamel.</summary>
    public static readonly Vector2[] Stops = [new(-39, 1), new(-26, 4), new(-13, 1), new(0, -3), new(13, 0), new(26, -2), new(39, 2)];

    /// <summary>The second and the fourth were taken down, and the last one never had any.</summary>
    private static readonly string?[] Names = ["lighthouse", null, "anchor", null, "teapot", "frog", null];

    /// <summary>The line, on white enamel as wide as two arms. Two stops wait for their plates, and the last one never had any.</summary>
    public static Sculpture LineMap { get; } = new(c =>
    {
        c.Block(Sea, default, new(104, 56, 2.4f), 3);
        c.Block(Enamel, new(0, 0, 0.8f), new(99, 51, 2.4f), 2.4f);
        c.Bend(Signal, 1.3f, 1.3f, 0, [.. Stops.Select(stop => new Vector3(stop.X, stop.Y, 2))]);
        foreach (var (i, stop) in Stops.Index())
        {
            c.Ring(Sea, new(stop.X, stop.Y, 2.3f), 2.4f, 0.8f);
            c.Ball(Enamel, new(stop.X, stop.Y, 2.3f), new Vector3(2, 2, 0.9f));
            var at = PlateAt(i);
            // A stop with a name gets its plate, moved down by 8 * 0.62 = 4.96, half the height of
            // the empty field below, so that a plate with its foot at its origin fills the same
            // field.
            if (Names[i] is { } sign)
                using (c.At(at.X, at.Y + 8 * PlateSize, 2.4f, scale: PlateSize))
                    c.Put(StationPlates.Of(sign));
            else
            {
                // Both gaps get a dark border 0.62 wide around a darker field; the last stop gets
                // only a pale one, without a border. Screw holes go on all three.
                var isGap = i < Stops.Length - 1;
                if (isGap)
                    c.Block(Sea, new(at.X, at.Y, 1.8f), new(32 * PlateSize, 18 * PlateSize, 0.9f), 1);
                c.Block(Enamel.Lit(isGap ? -0.24f : 0.12f), new(at.X, at.Y, isGap ? 2 : 1.7f), new(30 * PlateSize, 16 * PlateSize, 0.9f), 0.5f);
                foreach (var side in AnimalParts.Sides)
                    c.Ball(Dark, new(at.X + side * 11.6f * PlateSize, at.Y, 2.2f), 0.8f);
                LeftBehind(c, i, at);
            }
        }
    });

    /// <summary>What tells the name of a stop that has lost its plate: a reed has grown behind one, and a ticket was stuck behind the other.</summary>
    private static void LeftBehind(Clay c, int stop, Vector2 at)
    {
        using var place = c.At(at.X, at.Y, 2.2f);
        // The indices 1 and 3 match the gaps in Names and must move with them. The last stop comes
        // here as well and gets nothing.
        if (stop == 1)
            foreach (var (x, high, lean) in new[] { (-7.4f, 7f, -1.4f), (-5.6f, 10, 0.4f), (-4.2f, 6, 1.8f) })
            {
                c.Bend(Reed.Lit(-0.1f), 0.5f, 0.3f, 0, new(x, -2, 0.4f), new(x + lean * 0.4f, -4 - high * 0.4f, 0.6f), new(x + lean, -4 - high, 0.6f));
                c.Rod(Hide, 0.9f, 0.9f, 0, new(x + lean * 0.8f, -2.6f - high, 0.7f), new(x + lean, -4.6f - high, 0.7f));
            }
        else if (stop == 3)
            using (c.At(7.4f, 4.6f, 0.5f, roll: -16))
            {
                c.Block(Signal.Lit(0.3f), default, new(9, 4.6f, 0.5f), 0.2f);
                for (var i = 0; i < 3; i++)
                    c.Ball(Dark, new(i * 1.8f - 0.4f, 0.4f, 0.3f), new Vector3(0.5f, 0.5f, 0.2f));
            }
    }

    /// <summary>A gate that folds: thin bars cross each other between two posts.</summary>
    public static Sculpture Lattice { get; } = new(c =>
    {
        // Half the width is four cells, so columns -4 to 3 reach from post to post. The arch
        // springs at 108 and has a radius of 76, which makes 184.
        const float half = 76, high = 184, cell = 19;
        for (var row = 0; row < 9; row++)
            for (var column = -4; column < 4; column++)
            {
                var (x, y) = (column * cell, -8 - row * cell);
                // Only the upper corners are tested, since the arch never widens upwards. In the
                // row from -103 to -122 the outermost cells drop out: 76 * 76 + 14 * 14 is more
                // than 76 * 76.
                if (Fits(x, y - cell) && Fits(x + cell, y - cell))
                {
                    c.Rod(Brass.Lit(-0.16f), 1.2f, 1.2f, 0, new(x, y, 0), new(x + cell, y - cell, 0));
                    c.Rod(Brass.Lit(0.04f), 1.2f, 1.2f, 0, new(x + cell, y, 1.8f), new(x, y - cell, 1.8f));
                }
            }
        c.Rod(Pine, 3, 3, 0, new(-half, 0, 0), new(-half, -108, 0));
        c.Rod(Pine, 3, 3, 0, new(half, 0, 0), new(half, -108, 0));
        c.Block(Pine, new(0, -4, 0), new(half * 2, 7, 5), 1.5f);
        using (c.At(0, -98, 4, scale: 1.12f))
            c.Put(LineMap);

        static bool Fits(float x, float y) => y > -108 || x * x + (y + 108) * (y + 108) < half * half && y > -high;
    });

    /// <summary>The same, folded up below its arch.</summary>
    public static Sculpture FoldedLattice { get; } = new(c =>
    {
        for (var i = 0; i < 9; i++)
        {
            var y = -176 + i * 2.6f;
            // Half the arch's width at this height, for the same arch as in Lattice: about 34 for
            // the top bar and 60 for the lowest.
            var half = MathF.Sqrt(MathF.Max(0, 76 * 76 - (y + 108) * (y + 108)));
            c.Rod(i % 2 == 0 ? Brass : Brass.Lit(-0.2f), 1.3f, 1.3f, 0, new(-half, y, i % 2 * 2), new(half, y, i % 2 * 2));
        }
        c.Block(Pine, new(0, -150, 0), new(126, 6, 5), 1.5f);
    });

    /// <summary>
    /// Scales plates, empty fields and screw holes on LineMap together. The 12.4 in PlateAt doesn't
    /// follow it, so a larger plate comes closer to the line.
    /// </summary>
    public const float PlateSize = 0.62f;

    /// <summary>The plate of a stop lies above it or below, wherever the line leaves room.</summary>
    public static Vector2 PlateAt(int stop) => Stops[stop] + new Vector2(0, stop % 2 == 0 ? -12.4f : 12.4f);

    /// <summary>It hangs from a rib, and it's always right twice a day. Its highest point is at 0.</summary>
    public static Sculpture NoonClock { get; } = new(c =>
    {
        // Ends 3 inside the case, whose upper edge is at 23, so clock and rod hold together.
        c.Rod(Brass, 1.4f, 1.4f, 0, new(0, 0, 0), new(0, 26, 0));
        using (c.At(0, 50, 0, 0, 90))
            c.Turned(Pine, "M0 -5L25 -5L27 0L25 5L0 5Z", 1.6f);
        c.Dial(new(0, 50, 6), 24, Brass, 0, 0);
    });

    /// <summary>He has been waiting for the half past. 34 high.</summary>
    public static Sculpture Frog { get; } = new(c => TheFrog(c, croaks: false));

    public static Sculpture FrogCroaks { get; } = new(c => TheFrog(c, croaks: true));

    /// <summary>
    /// Both poses come from here and share body, head and legs, so one can replace the other
    /// without a jump. Only eyes, throat and scarf depend on croaks.
    /// </summary>
    private static void TheFrog(Clay c, bool croaks)
    {
        var skin = Glaze(new(122, 176, 74));
        c.Ball(skin, new(0, -12, 0), new Vector3(10, 11, 9));
        c.Ball(skin, new(0, -24, 2), new Vector3(10, 7, 8.6f), join: 3);
        c.Ball(Glaze(new(222, 222, 160)), new(0, -12, 4), new Vector3(7, 8.6f, 6));
        c.Bend(Dark, 0.5f, 0.5f, 0, new(-7.4f, -23, 7), new(0, -20.6f, 11), new(7.4f, -23, 7));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(skin, new(side * 5.6f, -30, 3), 3.8f);
            // Shut eyes: the middle of each line hangs 1.2 below its ends.
            if (croaks)
                c.Bend(Dark, 0.5f, 0.5f, 0, new(side * 5.8f - 2.4f, -30, 6), new(side * 5.8f, -28.8f, 7), new(side * 5.8f + 2.4f, -30, 6));
            else
            {
                c.Ball(White, new(side * 5.8f, -30.6f, 5), 2.9f);
                c.Ball(Dark, new(side * 5.6f, -30.8f, 7.2f), 1.4f);
            }
            c.Bend(skin, 4.4f, 2.6f, 0, new(side * 8, -7, 0), new(side * 14, -9, 3), new(side * 11, -1.6f, 8));
            c.Ball(skin, new(side * 12, -1.4f, 11), new Vector3(4.4f, 1.4f, 4));
            c.Bend(skin, 2.2f, 1.8f, 0, new(side * 8, -16, 4), new(side * 9, -9, 9), new(side * 6, -2, 11));
        }
        if (croaks)
        {
            // The blown-up throat reaches z 16, so the scarf below is led further out, to 14.4
            // instead of 9.4, and lies along its upper edge.
            c.Ball(Glaze(new(232, 232, 170)), new(0, -14, 9), new Vector3(8.4f, 5.6f, 7));
            c.Striped(Signal, Enamel, 2.2f, new(-9.4f, -19.6f, 1), new(-6, -19.6f, 10), new(0, -19.4f, 14.4f), new(6, -19.6f, 10), new(9.4f, -19.6f, 1));
        }
        else
            c.Striped(Signal, Enamel, 2.2f, new(-8, -18.4f, 2), new(-4, -17.4f, 8), new(0, -17, 9.4f), new(5, -17.6f, 8), new(8, -18.4f, 2));
    }
}
