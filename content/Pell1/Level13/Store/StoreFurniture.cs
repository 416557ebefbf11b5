/*
 * Models the furnishings of the store as sculptures, which can be put into a set or into one
 * another. They share one frame: y grows downwards, so a thing that stands on the ground has its
 * foot at 0 and its top at a negative y, and a larger z is nearer to the viewer. Each c.At moves
 * that frame until it is disposed, and nested ones add up. Two things come in pieces with a common
 * origin, the cabinet with its doors or flaps and the head with its jaw, so the pieces must be put
 * at the same place.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>What stands and hangs in the store, in centimetres.</summary>
internal static class StoreFurniture
{
    private static readonly Material Teal = LabLight.Teal, Enamel = Glaze(new(228, 222, 206)), Limewood = new(new(222, 178, 124), Grain.Wood, 1, 0.6f),
        Felt = new(new(58, 128, 88), Grain.Cloth), Black = Glaze(new(44, 30, 40)), Lips = Glaze(new(206, 62, 62));

    /// <summary>
    /// Users take an index modulo the length, so a colour may be added, but that deals out all the
    /// jars and flags anew.
    /// </summary>
    private static readonly SKColor[] Glasses =
        [new(64, 156, 156), new(206, 150, 62), new(120, 176, 150), new(196, 74, 96), new(86, 122, 176), new(228, 196, 120), new(40, 112, 118), new(150, 96, 156)];

    /// <summary>Wide as a wall, up into the vault. A library that has read nothing but labels.</summary>
    /// <param name="isFree">Whether something else stands there: x, and the height above the ground.</param>
    public static Sculpture JarWall(float left, float right, Func<float, float> halfWidth, Func<float, float, bool> isFree, int bays = 4, int kinds = 0) => new(c =>
    {
        // With the first board at 12 this gives heights of 12, 44, 76, 108, 140 and so on up to
        // 268. Board relies on 140 being among them.
        const int step = 32;
        c.Block(Teal.Lit(-0.42f), new((left + right) / 2, -160, -17), new(right - left, 320, 2), 0.5f);
        for (var row = 0; row < 9; row++)
        {
            var high = 12f + row * step;
            // Asks for the vault's half width 20 above the board, among the tops of the jars, so
            // that they keep inside it. Rows under 30 wide are dropped, which is also how a half
            // width of 0 switches a row off.
            var (from, to) = (MathF.Max(left, -halfWidth(high + 20)), MathF.Min(right, halfWidth(high + 20)));
            if (to - from < 30)
                continue;
            c.Block(Teal.Lit(0.06f), new((from + to) / 2, -high + 1.6f, 0), new(to - from, 3.2f, 32), 0.8f);
            for (var (i, x) = (0, from + 4); x < to - 14; i++)
            {
                // Mixes the jars without chance, so the wall is the same each time. As 7 and 11
                // share no factor, eleven places in a row get eleven kinds: the first row starts
                // 0, 7, 3, 10, 6 when kinds is 0.
                var kind = (i * 7 + row * 5 + kinds) % 11;
                // Kind 3 gives the largest: 12 + 3 × 2.6 = 19.8 wide and 14 + 4 × 2.6 = 24.4 tall.
                // With a lid of 3 it still fits into the 28.8 between two boards.
                var (wide, tall) = (12 + kind % 4 * 2.6f, 14 + kind * 3 % 5 * 2.6f);
                // A free place gets a bright back panel instead of a jar, and kind 4 leaves a
                // plain gap. In both cases x moves on by the jar's width, so the jars beside it
                // stay where they were.
                if (isFree(x + wide / 2, high + 8))
                    c.Block(Teal.Lit(0.5f), new(x + wide / 2, -high - 14, -14), new(wide + 2, 29, 2), 0.3f);
                else if (kind != 4)
                    Jar(c, new(x + wide / 2, -high, 3 - kind % 3 * 2), wide, tall, Glasses[(i * 3 + row * 2 + i / 5 + kinds) % Glasses.Length], kind);
                x += wide + 1.4f;
            }
        }
        // The extra 1 keeps the last upright when rounding carries x slightly past right. Left
        // must be less than right, or x would not advance.
        for (var x = left; x <= right + 1; x += (right - left) / bays)
        {
            // Lowers the post by 8 at a time until the vault is wide enough at its x. Board's
            // posts at 84 stop at 216, the first height under its limit of 220.
            var top = 320f;
            while (halfWidth(top) < MathF.Abs(x) && top > 20)
                top -= 8;
            c.Block(Teal.Lit(0.12f), new(x, -top / 2, 2), new(5, top, 34), 1);
        }
    });

    /// <summary>A board of it from near, with the jars above and below. Its upper side is at 16.</summary>
    public static void Board(Set set, Sculpture things, int kinds)
    {
        // Must be the height of a row, here 12 + 4 × 32. JarWall asks for widths at the height
        // plus 20, so 128, 160 and 192 pass and three rows appear; it asks for free places at plus
        // 8, so 148 clears the middle one. Put at y 156, that row comes to lie at 16, with its
        // neighbours at 48 and -16.
        const int board = 140;
        set.Put(JarWall(-84, 84, high => high is > 110 and < 220 ? 300 : 0, (_, high) => (int)high == board + 8, bays: 1, kinds), 0, board + 16, 0);
        set.Put(things, 0, 16, 2);
    }

    /// <summary>
    /// Turns half an outline round the upright axis. The remainder by 3 picks the form (shouldered,
    /// straight or bellied) and the remainder by 2 the lid, so kind 7 is a straight jar with brass
    /// on it.
    /// </summary>
    private static void Jar(Clay c, Vector3 at, float wide, float tall, SKColor colour, int kind)
    {
        using var there = c.At(at.X, at.Y, at.Z);
        var r = wide / 2;
        // Stays a FormattableString until Invariant writes it out. Under a culture with decimal
        // commas the numbers in the path would otherwise fall apart.
        FormattableString outline = (kind % 3) switch
        {
            0 => $"M0 0L{r * 0.9f} 0L{r} {-tall * 0.2f}L{r} {-tall * 0.7f}L{r * 0.6f} {-tall}L0 {-tall}Z",
            1 => $"M0 0L{r} 0L{r} {-tall}L0 {-tall}Z",
            _ => $"M0 0L{r * 0.8f} 0C{r * 1.2f} {-tall * 0.2f} {r * 1.2f} {-tall * 0.6f} {r * 0.5f} {-tall * 0.8f}L{r * 0.4f} {-tall}L0 {-tall}Z",
        };
        c.Turned(Glass(colour), FormattableString.Invariant(outline), 0.5f);
        c.Turned(kind % 2 == 0 ? Cork : Brass, FormattableString.Invariant($"M0 {-tall + 0.6f}L{r * 0.66f} {-tall + 0.6f}L{r * 0.6f} {-tall - 3}L0 {-tall - 3}Z"), 0.4f);
        // The bellied form has no straight side to carry a label.
        if (kind % 3 != 2)
            c.Label(r + 0.7f, -tall * 0.26f, -tall * 0.6f);
    }

    /// <summary>The five doors, and the bar that locks them all.</summary>
    public static Sculpture CabinetDoors { get; } = new(c =>
    {
        for (var i = 0; i < 5; i++)
            CabinetDoor(c, i, open: 0);
        // 130 is five compartments of 26, so the bar runs under all the doors, just below their
        // hinges at -111.4.
        c.Block(Brass, new(0, -105.6f, 20.4f), new(130, 4.4f, 2.4f), 0.8f);
        c.Ball(Brass.Lit(0.06f), new(0, -105.6f, 21), new Vector3(6.4f, 6.4f, 2));
        c.Ball(Black, new(0, -106.8f, 22.6f), new Vector3(1.7f, 1.7f, 0.7f));
        c.Cut(Black, "M-0.9 -106L0.9 -106L1.7 -101.6L-1.7 -101.6Z", 46.2f, 0.1f);
    });

    /// <summary>White enamel, five small doors, one lock. Over them a face that sleeps.</summary>
    public static Sculpture CabinetShut { get; } = new(c =>
    {
        Cabinet(c);
        c.Put(CabinetDoors);
    });

    /// <summary>The doors have let themselves down, like five small balconies.</summary>
    public static Sculpture CabinetOpen { get; } = new(c =>
    {
        Cabinet(c);
        // CabinetFlaps is declared further down and static initialisers run in text order, so it
        // is still null here. This holds only as long as the lambda runs after the class is
        // initialised.
        c.Put(CabinetFlaps!);
    });

    /// <summary>
    /// The cabinet without doors, so that CabinetDoors or CabinetFlaps can be put on it separately.
    /// </summary>
    public static Sculpture CabinetBody { get; } = new(Cabinet);

    public static Sculpture CabinetFlaps { get; } = new(c =>
    {
        for (var i = 0; i < 5; i++)
            CabinetDoor(c, i, open: 104);
    });

    /// <summary>The x of the middle of each compartment.</summary>
    public static float Compartment(int number) => (number - 2) * 26;

    /// <summary>Where the flasks stand, above the ground.</summary>
    public const float CompartmentFloor = 112;

    /// <summary>With five open compartments in green felt.</summary>
    private static void Cabinet(Clay c)
    {
        c.Block(Enamel, new(0, -82, 0), new(136, 156, 38), 2);
        for (var i = 0; i < 5; i++)
        {
            // Carves from y -156 to -112 and forward to z 22, past the enamel's front at 19, so
            // the compartment is open to the viewer. Its lower edge is CompartmentFloor; change
            // the two together. At 23 wide and 26 apart, walls of 3 remain.
            c.Block(Felt, new(Compartment(i), -134, 10), new(23, 44, 24), 1, cut: true);
        }
        for (var i = 0; i < 5; i++)
            c.Block(Felt.Lit(-0.1f), new(Compartment(i), -CompartmentFloor + 0.6f, 8), new(22, 1, 20), 0.4f);
        foreach (var side in new[] { -1, 1 })
            for (var row = 0; row < 3; row++)
            {
                c.Block(Enamel.Lit(-0.06f), new(side * 33, -24 - row * 28, 19.4f), new(60, 24, 2), 1);
                c.Ball(Brass, new(side * 33, -24 - row * 28, 21.8f), 2.2f);
                // The label sits nearer the middle than the knob: 33 - 17 = 16 to either side.
                c.Block(Paper, new(side * 33 - side * 17, -24 - row * 28, 20.8f), new(13, 7, 0.6f), 0.3f);
            }
        c.Block(Teal.Lit(0.1f), new(0, -162, 1), new(144, 6, 44), 2);
        c.Block(Teal.Lit(0.1f), new(0, -4, 1), new(142, 9, 42), 2);
        // The crest. It has its eyes shut, and a lamp's glow on its cheeks.
        c.Cut(Enamel, "M-62 -164C-50 -196 -34 -176 -26 -200C-10 -218 10 -218 26 -200C34 -176 50 -196 62 -164Z", 12, 2);
        // From here to the end of the method, positions count from the middle of the face.
        using var face = c.At(0, -187, 7);
        c.Ball(Brass, default, new Vector3(18, 18, 6));
        // Dividing by 14f keeps the fraction, so the rays stand 25.7 degrees apart and the ring
        // closes evenly.
        for (var i = 0; i < 14; i++)
            using (c.At(0, 0, -1, roll: i * 360 / 14f))
                c.Cut(Brass.Lit(i % 2 * 0.1f), "M-3 -17L3 -17L0 -25Z", 2, 0.5f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Black, 0.9f, 0.9f, 0, new(side * 3, -3, 6), new(side * 6.4f, -0.6f, 5.9f), new(side * 10, -3, 5));
            c.Ball(Glaze(new(222, 120, 96)), new(side * 9.6f, 4.6f, 4.2f), new Vector3(3.2f, 2.6f, 1));
        }
        c.Ball(Brass.Lit(0.1f), new(0, 2.4f, 6), new Vector3(2.2f, 3.4f, 2));
        c.Bend(Black, 0.8f, 0.8f, 0, new(-4, 8.4f, 5.2f), new(0, 10, 5.4f), new(4, 8.4f, 5.2f));
    }

    private static void CabinetDoor(Clay c, int number, float open)
    {
        // The hinge is placed and tilted first and the leaf moved within that tilted frame, so the
        // door swings about its lower edge at any angle. The leaf's -12 is cancelled by the x of
        // 12 in the blocks, which count from the door's left side.
        using var hinge = c.At(Compartment(number), -111.4f, 19, nod: open);
        using var leaf = c.At(-12, -22.6f, 0);
        c.Block(Enamel.Lit(0.02f), new(12, 0, 0.6f), new(23.4f, 45, 2), 0.8f);
        c.Block(Teal.Lit(0.2f), new(12, 0, 1.3f), new(19.4f, 41, 1), 0.6f);
        c.Block(Enamel, new(12, 0, 1.7f), new(17.6f, 39, 1), 0.6f);
        // Its inside: felt in a frame, and what dripped from the flask.
        c.Block(Brass, new(12, 0, -0.5f), new(20, 41, 0.8f), 0.3f);
        c.Block(Felt.Lit(0.1f), new(12, 0, -0.8f), new(18.6f, 39.6f, 0.9f), 0.3f);
        // Needs an entry in Senses.All for each number from 0 to 4; the same entry gives the badge
        // on the front.
        var drop = Glaze(Senses.All[number].Colour());
        foreach (var (x, y, size) in new[] { (9f, 4f, 2.6f), (13, 7.4f, 1.3f), (15.4f, -6, 1.7f) })
            c.Ball(drop, new(x, y, -1.2f), new Vector3(size, size, 0.3f));
        foreach (var x in new[] { 5f, 19 })
            c.Block(Brass.Lit(0.1f), new(x, 20.6f, -1), new(4, 3.4f, 1), 0.3f);
        // Beyond 90 degrees the front is turned to the ground, and the badge would not be seen.
        if (open < 90)
            c.Badge(Senses.All[number], new(12, -2, 3), 8.4f);
        c.Ball(Brass, new(20.6f, 16, 3), 1.2f);
    }

    /// <summary>It has seen things, and has the holes to show for them.</summary>
    public static Sculpture LabCoat { get; } = new(c =>
    {
        var linen = new Material(new(220, 216, 204), Grain.Cloth, 1.2f);
        c.Rod(Brass, 1.4f, 1.4f, 0, new(0, -140, -8), new(0, -141, 3));
        c.Ball(Brass, new(0, -142, 4), 2.2f);
        c.Garment(linen, 2.4f, 0, (new(0, -136, 0), 5, 4), (new(0, -130, 0), 17, 7), (new(0, -112, 0), 21, 8), (new(0, -80, 0), 20, 8), (new(0, -30, 0), 26, 9), (new(0, -4, 0), 29, 10));
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(linen.Lit(-0.04f), 6, 5, 0, new(side * 16, -126, 0), new(side * 24, -108, 3), new(side * 25, -80, 4), new(side * 23, -60, 6));
            c.Cut(linen.Lit(0.04f), side < 0 ? "M-2 -134L-13 -128L-9 -104L-2 -96Z" : "M2 -134L13 -128L9 -104L2 -96Z", 19, 1);
        }
        // The coat grows deeper towards the hem, so each button sits 18 lower and 0.4 further
        // forward than the one before.
        for (var i = 0; i < 4; i++)
            c.Ball(Glaze(LabThings.Raspberry), new(2, -92 + i * 18, 9.6f + i * 0.4f), new Vector3(1.5f, 1.5f, 0.9f));
        c.Block(linen.Lit(-0.08f), new(11, -82, 8.6f), new(13, 15, 2.4f), 1);
        // The last three colours are those of the pens in the close view; keep them alike.
        foreach (var (i, colour) in new[] { LabThings.Raspberry, new(236, 186, 44), new(66, 128, 214), new(84, 178, 84) }.Index())
            c.Rod(Glaze(colour), 0.9f, 0.9f, 0, new(6.6f + i * 2.8f, -84, 9.6f), new(6.2f + i * 3, -95 - i % 2 * 2, 9.8f));
        // Skin finds the depth of the cloth at x and y, so the burns need no z of their own when
        // the garment changes.
        foreach (var (x, y, size) in new[] { (-25f, -92f, 2.6f), (-24, -84, 1.4f), (24, -104, 2) })
            c.Ball(LabThings.Soot, c.Skin(new(x, y, 0), Vector3.UnitZ), new Vector3(size, size, 0.7f));
        c.Bend(new(new(66, 60, 72), Grain.Leather), 1.6f, 1.6f, 0, new(-10, -134, 6), new(-4, -122, 11), new(4, -122, 11), new(10, -134, 6));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ring(Brass, new(side * 5.4f, -119, 12), 4.4f, 1.3f);
            c.Ball(Glaze(new(108, 196, 196)), new(side * 5.4f, -119, 11.6f), new Vector3(4, 4, 1));
        }
    });

    /// <summary>A nutcracker's, for whoever wants to know where thoughts live. The jaw is a part of its own.</summary>
    public static Sculpture Head { get; } = new(c =>
    {
        c.Turned(Glaze(LabThings.Petrol), "M0 0L12 0L12 -3L8 -4.6L0 -4.6Z", 0.6f);
        c.Rod(Limewood, 7, 5.6f, 0, new(0, -4, -2), new(0, -16, -2));
        c.Ball(Limewood, new(0, -32, -1), new Vector3(12, 13, 13), join: 2);
        c.Ball(Limewood, new(0, -24, 3), new Vector3(9.4f, 6, 8), join: 3);
        c.Bend(Limewood, 1.3f, 2.2f, 1.2f, new(0, -34, 11.4f), new(0, -29, 13.4f), new(0, -27.6f, 13.8f));
        // Carves the mouth before it is filled. The lining, the teeth and the side pieces come
        // afterwards and so remain in the hollow, which Jaw closes from the front.
        c.Block(Limewood, new(0, -15, 12), new(22, 15, 17), 1, cut: true);
        c.Ball(Glaze(new(92, 30, 44)), new(0, -20, 1), new Vector3(7, 3.4f, 6));                // the mouth, when it is open
        Teeth(c, -21.4f, 9.4f);
        foreach (var side in new[] { -1, 1 })
        {
            // Their inner faces are at 8.8 - 1.1 = 7.7, and the jaw reaches 7.4 to each side, so
            // it has 0.3 of play. Widen one only with the other.
            c.Block(Limewood, new(side * 8.8f, -18, 3.6f), new(2.2f, 15, 13), 0.9f, join: 3);                  // the jaw runs between them
            Spot(c, Lips, side * 8.2f, -27.2f, 1.8f);
            Spot(c, Enamel.Lit(0.1f), side * 4.8f, -30.6f, 2.7f);
            Spot(c, Teal, side * 4.8f, -30.4f, 1.8f);
            Spot(c, Black, side * 4.8f, -30.4f, 1);
            c.Bend(Black, 0.6f, 0.4f, 0, new(side * 2.6f, -36, 11), new(side * 5, -36.8f, 10.4f), new(side * 8, -35, 9));
            c.Bend(Black, 1.5f, 0.5f, 0, new(side * 0.9f, -24.4f, 11.4f), new(side * 4, -23.4f, 10.8f), new(side * 6.2f, -23.6f, 9.8f), new(side * 7.4f, -25, 8.8f));
            c.Ball(Limewood, new(side * 12, -27, -1), new Vector3(1.8f, 3.8f, 2.8f));
        }
        c.Block(Limewood, new(0, -11.6f, -0.4f), new(19.8f, 2.6f, 9), 0.9f, join: 1.6f);
        Fields(c);
    });

    /// <summary>A round dab of paint on the face.</summary>
    private static void Spot(Clay c, Material paint, float x, float y, float size)
    {
        // Starts inside the head and goes towards the viewer to find the surface. The turn of x ×
        // 5 degrees lets the dab follow the curve of the face.
        var at = c.Skin(new(x, y, 2), Vector3.UnitZ);
        using (c.At(at.X, at.Y, at.Z, x * 5))
            c.Ball(paint, default, new Vector3(size, size, 0.5f));
    }

    /// <summary>Fields with numbers, in pencil colours. Thirteen is crossed out.</summary>
    private static void Fields(Clay c)
    {
        var inside = new Vector3(0, -33, -1);
        SKColor[] colours = [new(226, 150, 120), new(150, 190, 176), new(232, 200, 124), new(170, 150, 190)];
        for (var row = 0; row < 2; row++)
            for (var i = -2; i <= 2; i++)
            {
                // Half a step of shift sets the upper row between the fields of the lower one. Its
                // turns are then -1.5, -0.5, 0.5 and 1.5 steps, and leaving out i = 2 keeps it
                // centred.
                var turn = (i + row * 0.5f) * 0.56f;
                var way = new Vector3(MathF.Sin(turn), -0.62f - row * 0.8f, MathF.Cos(turn));
                if (row == 1 && i == 2)
                    continue;
                var at = c.Skin(inside, way);
                // Multiplying by 57 turns radians into degrees, near enough, and the tilt lays the
                // field back with the skull: 32 degrees in the lower row, 56 in the upper.
                using var place = c.At(at.X, at.Y, at.Z, turn * 57, -32 - row * 24);
                c.Ball(Glaze(colours[(i + 2 + row) % 4]) with { Gloss = 0.1f }, default, new Vector3(3.1f, 2.6f, 0.7f));
                // Scatters the numbers without repeating one. The lower row reads 7, 10, 13, 6, 9
                // and the upper 12, 5, 8, 11; the place left out would have been 4.
                c.Raise(Black, $"{(i + 3 + row * 5) * 3 % 10 + 4}", new(0, 1.2f, 0.5f), 3.4f, 0.5f);
            }
    }

    /// <param name="open">How far it hangs down, in degrees.</param>
    public static Sculpture Jaw(float open) => new(c =>
    {
        // Uses the head's own origin, so both must be put at the same place with the same turn.
        // When open, the hinge also drops by 1.6. The tongue and the lower teeth are modelled only
        // then.
        using var hinge = c.At(0, open > 0 ? -20.4f : -22, 2, nod: open);
        c.Block(Limewood, new(0, 3, 5.4f), new(14.8f, 6.6f, 12.4f), 0.9f);
        if (open > 0)
        {
            c.Ball(Glaze(new(214, 84, 88)), new(0, -0.2f, 6), new Vector3(4.6f, 1, 4.6f));
            Teeth(c, -0.6f, 10.6f);
        }
        c.Bend(Lips, 0.8f, 0.8f, 0, new(-6.2f, 1, 11.7f), new(-3, 1.7f, 11.7f), new(3, 1.7f, 11.7f), new(6.2f, 1, 11.7f));
    });

    /// <summary>One row, as dentists like to show it.</summary>
    private static void Teeth(Clay c, float y, float front)
    {
        for (var i = -2; i <= 2; i++)
        {
            // Sets the teeth on an arc of radius 8.6 whose foremost point is front. A step of 0.27
            // radians is 15.5 degrees and 2.32 along the arc, so teeth 2.34 wide just touch.
            var (sin, cos) = MathF.SinCos(i * 0.27f);
            using (c.At(sin * 8.6f, y, front - 8.6f + cos * 8.6f, i * 15.5f))
                c.Block(Enamel, default, new(2.34f, 2.5f, 1.4f), 0.5f);
        }
    }

    /// <summary>Only for tea, and it says so.</summary>
    public static Sculpture Kettle { get; } = new(c =>
    {
        var blue = Glaze(new(66, 112, 170));
        c.Turned(blue, "M0 0L10 0C14 -3 13 -11 8 -14L0 -14Z", 0.5f);
        c.Turned(Glaze(Cream), "M0 -13.6L6.8 -13.6L6.4 -15L0 -15.4Z", 0.3f);
        c.Block(Oak, new(0, -16.4f, 0), new(7, 1.8f, 2.4f), 0.5f);
        c.Bend(blue, 1.9f, 1, 0, new(10.4f, -4, 0), new(15, -6, 0), new(16, -11.4f, 0), new(19, -15, 0));
        // Repeats the last point of the spout; move both together.
        using (c.At(19, -15, 0, roll: 42))
        {
            c.Turned(Glaze(Cream), "M0 1L1.2 1L1.9 -1.4L0 -1.4Z", 0.2f);
            c.Turned(Dark, "M0 -1L1.3 -1L1.4 -1.7L0 -1.7Z", 0.1f);                                // open, and ready to pour
        }
        c.Bend(Oak, 1.1f, 1.1f, 0, new(-8.4f, -12, 0), new(-9, -21, 0), new(0, -25, 0), new(9, -21, 0), new(8.4f, -12, 0));
        using var cup = c.At(0, 0, 12.6f);
        c.Cut(Glaze(Cream), "M-3.4 -9L3 -9L2.4 -4L-2.8 -4Z", 1.6f, 0.3f);
        c.Ring(Glaze(Cream), new(4, -7, 0), 1.3f, 0.5f);
    });

    /// <summary>Two days without cake are too many. There is room for a tin on the left, and for a bottle on the right.</summary>
    public static Sculpture BakingThings { get; } = new(c =>
    {
        Put(c, Finds.CakeStand, -38, -4, 16);
        // The picture and the dial count from the tin's middle, and z 12.4 brings them just before
        // its wall of radius 12.
        using (c.At(-2, 0, -3))
        {
            c.Turned(Glaze(new(196, 74, 96)), "M0 0L12 0L12 -13L0 -13Z", 0.5f);
            c.Turned(Glaze(new(196, 74, 96)).Lit(0.1f), "M0 -12L12.5 -12L12.5 -15L0 -15.4Z", 0.5f);
            c.Label(12.5f, -2, -11.4f);
            c.Cupcake(new(-4, -3.4f, 12.4f), 2.9f);
            c.Dial(new(4, -6.6f, 12.4f), 3, Glaze(new(206, 60, 48)), 0.25f, 0);                        // for later
        }
        Put(c, Finds.SugarBowl, 42, -6, -20, 0.9f);
        Put(c, Finds.RollingPin, 12, 11, 20, 0.8f);
    });

    /// <summary>They have all been replaced by the sun lamp, and know it.</summary>
    public static Sculpture OldLamps { get; } = new(c =>
    {
        // Between the candlestick at -14 and the storm lantern at 24 there is room for the spirit,
        // which the close view adds at x 5.
        Put(c, Finds.Lantern, -36, 0, 16, 0.95f);
        Put(c, Finds.Candlestick, -14, 4, 0, 0.9f);
        Put(c, Furniture.StormLantern, 24, -2, -14, 0.62f);
        Put(c, Finds.LightBulb, 42, 4, 10, 0.8f);
        Put(c, Finds.Torch, -20, 13, 24, 0.5f);
    });

    /// <summary>Dorric paints skulls on what he likes to drink.</summary>
    public static Sculpture SkullBottles { get; } = new(c =>
    {
        // Nothing stands between -15 and 15, where the syrup goes. Each bottle is turned towards
        // the middle, the one at -40 by 12 degrees.
        foreach (var (x, z, colour, size) in new[] { (-40f, -2f, new SKColor(64, 156, 120), 1f), (-28, 4, new(92, 96, 190), 0.86f), (-15, -4, new(214, 150, 60), 1.08f),
            (15, -4, new(70, 150, 180), 1), (28, 3, new(154, 92, 170), 0.9f), (41, -3, new(120, 170, 80), 1.06f) })
            Put(c, LabThings.SkullBottle(colour), x, z, x * -0.3f, size);
    });

    /// <summary>Files, tied with string since the last inspection.</summary>
    public static Sculpture Files { get; } = new(c =>
    {
        SKColor[] colours = [new(70, 130, 130), new(206, 160, 96), new(186, 84, 84), new(222, 196, 140), new(92, 108, 150), new(206, 160, 96)];
        // Each file lies 5.2 above the last, pushed by -1, 0 or 1 and turned by -6, 0, 6, -3, 3
        // and -6 degrees, so the pile looks uneven but comes out the same each time.
        for (var i = 0; i < colours.Length; i++)
            using (c.At(i % 3 - 1, -2.6f - i * 5.2f, 0, i * 7 % 5 * 3 - 6))
            {
                c.Block(new(colours[i], Grain.Paper), default, new(36, 4.8f, 27), 0.6f);
                c.Block(Paper.Lit(0.1f), new(0, 0, 0.6f), new(35, 3.2f, 27), 0.3f);
            }
        var thread = new Material(new(236, 224, 196), Grain.Cloth);
        // Goes round the whole pile, whose top is at 31. Another file would need a longer thread.
        c.Block(thread, new(0, -15.8f, 0), new(1.1f, 32.6f, 29.4f), 0.4f);
        c.Bow(thread, new(0, -16, 15), 5);
    });

    /// <summary>From a party that nobody had time for.</summary>
    public static Sculpture PartyBox { get; } = new(c =>
    {
        var card = new Material(new(190, 140, 92), Grain.Paper);
        c.Block(card, new(0, -15, 0), new(66, 30, 44), 1);
        // Hollows the card from above the rim down to y -3, which leaves a floor of 3 and walls of
        // 2. The lanterns follow later, so they are not carved away.
        c.Block(card.Lit(-0.3f), new(0, -19, 0), new(62, 32, 40), 0.5f, cut: true);
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 33, -30, 0, roll: side * 128))
                c.Block(card.Lit(0.06f), new(0, -10, 0), new(1.4f, 20, 43), 0.5f);
        foreach (var (x, y, z, size, colour) in new[] { (-20f, -26f, -6f, 11f, LabThings.Raspberry), (20, -27, -7, 11, new SKColor(246, 186, 70)), (-3, -24, -10, 10, new(84, 178, 150)), (-12, -17, 9, 8, new(246, 140, 70)) })
            Lantern(c, x, y, z, size, colour);
        // The flags hang in a curve: the outer ones at -28.8, the middle one lowest at -24.
        for (var i = 0; i < 9; i++)
            using (c.At(i * 8.4f - 34, -24 + MathF.Abs(i - 4) * -1.2f, 23.4f))
                c.Cut(Glaze(Glasses[i * 3 % Glasses.Length]), "M-3.4 0L3.4 0L0 7.4Z", 0.7f, 0.2f);
    });

    private static void Lantern(Clay c, float x, float y, float z, float size, SKColor colour)
    {
        // All below is modelled for a lantern of size 10 and scaled from there; 11 gives 1.1.
        using var there = c.At(x, y, z, roll: x * 0.5f, scale: size / 10);
        c.Ball(Glaze(colour) with { Gloss = 0.1f }, default, new Vector3(10, 9, 10));
        // The hoops follow the body, which is 9 high and 10 wide from its middle: at i = 2 the
        // radius is 10.1 × √0.56 = 7.6, a little outside the paper.
        for (var i = -2; i <= 2; i++)
            c.Hoop(Glaze(colour.Lit(-0.2f)), i * 3, 10.1f * MathF.Sqrt(1 - i * i * 0.11f), 0.3f);
        // Open at the top, with a wire to hang it up.
        c.Turned(Glaze(Cream), "M0 -8L4.6 -8L4.6 -9.6L0 -9.6Z", 0.3f);
        c.Turned(Glaze(colour.Lit(-0.5f)), "M0 -8.6L3.6 -8.6L3.6 -10.4L0 -10.4Z", 0.1f, cut: true);
        c.Bend(Brass, 0.5f, 0.5f, 0, new(-4.2f, -9, 0), new(-4.4f, -14, 0), new(0, -18, 0), new(4.4f, -14, 0), new(4.2f, -9, 0));
    }

    /// <summary>For the jars that nobody can reach, and the one who tries.</summary>
    public static Sculpture Ladder { get; } = new(c =>
    {
        // The foot stands 40 before the wall, and 11 degrees over a length of 232 bring the top
        // back by about 44.
        using var leaning = c.At(0, 0, 40, nod: -11);
        foreach (var side in new[] { -1, 1 })
            c.Rod(Oak.Lit(0.1f), 2.3f, 2, 0, new(side * 18, -2, 0), new(side * 15, -232, 0));
        // Each rung is 0.3 shorter at either end, as the rails draw together from 18 to 15.
        for (var i = 0; i < 9; i++)
            c.Rod(Oak, 1.6f, 1.6f, 0, new(-17.6f + i * 0.3f, -20 - i * 25, 0), new(17.6f - i * 0.3f, -20 - i * 25, 0));
        c.Bend(new(new(206, 74, 84), Grain.Cloth), 1.5f, 1.5f, 0, new(-15, -120, 3), new(-18, -104, 4), new(-15, -84, 4));
    });

    /// <summary>No paws. It hangs where paws can read it.</summary>
    public static Sculpture NoAnimals { get; } = new(c =>
    {
        // Centred on its origin, not standing on it, as it hangs. The bar's z of 3.4 takes it
        // across the paw at 2.
        c.Ball(Enamel, default, new Vector3(16, 16, 2));
        c.Paw(Black, new(0, -1, 2), 9);
        c.Ring(Glaze(new(206, 36, 44)), new(0, 0, 1), 15, 2);
        c.Rod(Glaze(new(206, 36, 44)), 1.7f, 1.7f, 0, new(-10, -10, 3.4f), new(10, 10, 3.4f));
    });

    /// <summary>On the sill. Each throws its colour into the room.</summary>
    public static Sculpture BottlesInTheSun { get; } = new(c =>
    {
        // The list of scales is read with the same index, so each colour needs a scale of its own,
        // or the index runs out of range.
        foreach (var (i, colour) in new[] { LabThings.Raspberry, new(70, 190, 110), new(250, 180, 50), LabThings.Raspberry, new(80, 150, 230), new(70, 190, 110), new(250, 180, 50) }.Index())
            using (c.At(i * 16 - 48, 0, 0, scale: new[] { 1f, 1.3f, 0.9f, 1.4f, 1.1f, 0.86f, 1.2f }[i]))
            {
                var glass = new Material(colour, Grain.None, 1, 0, 1) { Glow = 0.55f };
                c.Turned(glass, i % 2 == 0 ? "M0 0L5 0L5 -11L1.8 -14L1.8 -19L0 -19Z" : "M0 0L6 0C7 -4 6 -9 2 -11L2 -16L0 -16Z", 0.4f);
            }
    });

    /// <summary>The largest jars of the house. They have never fitted on a shelf, and the evening is in them.</summary>
    public static Sculpture FloorJars { get; } = new(c =>
    {
        foreach (var (x, z, high, colour) in new[] { (-34f, 0f, 27f, LabThings.Raspberry), (5, -12, 33, new SKColor(250, 176, 50)), (40, 6, 21, new(50, 190, 150)) })
            using (c.At(x, 0, z, x * -0.4f))
            {
                c.Turned(new(colour, Grain.None, 1, 0, 1) { Glow = 0.26f }, FormattableString.Invariant($"M0 0L17 0L17 {-high}L0 {-high}Z"), 1.4f);
                // The cork begins 1 below the jar's top and ends 5 above it; for a jar of 27 that
                // is from -26 to -32.
                c.Turned(Cork, FormattableString.Invariant($"M0 {1 - high}L18.6 {1 - high}L18.6 {-high - 5}L0 {-high - 5}Z"), 1);
                c.Label(18.6f, -high * 0.3f, -high * 0.76f);
            }
    });

    /// <summary>
    /// Stands a finished sculpture on the ground at x and z, and gives the frame back afterwards.
    /// </summary>
    private static void Put(Clay c, Sculpture thing, float x, float z, float turn, float scale = 1)
    {
        using (c.At(x, 0, z, turn, scale: scale))
            c.Put(thing);
    }
}
