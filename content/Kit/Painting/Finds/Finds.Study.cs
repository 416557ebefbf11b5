/*
 * Models things from desk, laboratory and post office, each a get-only static property whose
 * Sculpture takes a lambda as its recipe. The recipe places parts through c: Turned spins a
 * profile round the local y axis, Cut gives a flat outline depth on both sides of z = 0, and Ball,
 * Block, Rod and Bend add the rest. Height runs towards negative y, and positive z is the front.
 * No recipe here uses another, so each can change alone. Inside one, order counts: a frame from At
 * holds until it is disposed, and Skin and cut: true need their target built first.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for from laboratory, desk and post office.</summary>
public static partial class Finds
{
    public static Sculpture Microscope { get; } = new(c =>
    {
        c.Cut(Dark, "M-7 0L9 0L9 -2L4 -2L-3 -3L-7 -2Z", 12, 0.6f);
        c.Bend(Dark, 1.8f, 1.4f, 0, new(-4, -2, 0), new(-7.4f, -8, 0), new(-6, -16, 0), new(-1, -19, 0));
        c.Block(Brass, new(2.4f, -8, 0), new(11, 1, 9), 0.3f);
        // Block sizes are full sizes around the centre. The stage below tops out at -8 - 0.5 =
        // -8.5 and this slide starts at -8.8 + 0.25 = -8.55, so raising the stage means raising
        // the slide and the drop on it too.
        c.Block(Glass(new(170, 210, 220)), new(3.4f, -8.8f, 0), new(6, 0.5f, 2.4f), 0.1f);
        c.Ball(Glaze(Teal), new(3.4f, -9.2f, 0), new Vector3(1, 0.4f, 0.8f));
        // The tube leans as one piece: the parts inside stack upwards from a local y of 0 to -19,
        // and the roll swings them together about the foot.
        using (c.At(3.2f, -11, 0, roll: -14))
        {
            c.Turned(Steel, "M0 0L0.7 0L1.2 -2L0 -2Z", 0.2f);
            c.Turned(Brass, "M0 -2L2.1 -2L2.1 -13L0 -13Z", 0.2f);
            c.Hoop(Brass, -5, 2.3f, 0.4f);
            c.Turned(Brass.Lit(0.1f), "M0 -13L1.6 -13L1.6 -17L0 -17Z", 0.2f);
            c.Turned(Dark, "M0 -17L2.3 -17L1.8 -19L0 -19Z", 0.25f);
        }
        // A nod of 90 lays the lathe axis along z, with local -y pointing to the front, so the
        // profile becomes a knob seen face on.
        using (c.At(-5.6f, -14.4f, 2, 0, 90))
            c.Turned(Brass, "M0 -1.6L2 -1.6L2 0L0 0Z", 0.3f);
        c.Ball(Glass(new(150, 186, 220)), new(3, -4.4f, 1), new Vector3(2, 0.6f, 1.8f));
        c.Rod(Brass, 0.5f, 0.5f, 0, new(3, -2, 0), new(3, -4.2f, 0));
    });

    public static Sculpture Flask { get; } = new(c =>
    {
        var (glass, brew) = (new Material(new(196, 220, 222), Grain.None, 1, 0, 0.8f), Glass(new(108, 190, 74)));
        // The liquid is the lower body itself and not a filling inside the glass. The glass takes
        // over at -6.8 with radius 4.5, carrying on the slope that ends here at 4.6, so both
        // profiles must change together.
        c.Turned(brew, "M0 0L6.6 0L7 -1L4.6 -6.6L0 -6.6Z", 0.4f);
        c.Turned(glass, "M0 -6.8L4.5 -6.8L2 -12L2 -17L0 -17Z", 0.3f);
        c.Hoop(glass, -17, 2.3f, 0.5f);
        foreach (var (x, y, size) in new[] { (0.4f, -18.6f, 1.5f), (-1.2f, -17.8f, 1), (1.7f, -18, 0.9f), (0.9f, -21.4f, 1),
            (-0.6f, -24, 0.65f) })
            c.Ball(brew, new(x, y, 0), size);
        // The wall slopes from radius 6.7 at the lowest mark to 4.9 at the highest, so Skin finds
        // the depth of both ends. Even marks run to x = 1.4 and odd ones to 0.6, long and short in
        // turn.
        for (var i = 0; i < 4; i++)
            c.Rod(White, 0.2f, 0.2f, 0, c.Skin(new(-0.6f, -1.8f - i * 1.4f, 0), new(-0.2f, 0, 1)),
                c.Skin(new(i % 2 == 0 ? 1.4f : 0.6f, -1.8f - i * 1.4f, 0), new(0.2f, 0, 1)));
        c.Bend(brew, 0.6f, 0.9f, 0, new(1.6f, -17.6f, 1.4f), new(1.7f, -14, 1.7f), new(2, -11.4f, 2.1f));
    });

    public static Sculpture Magnet { get; } = new(c =>
    {
        var paint = Glaze(Red);
        c.Bend(paint, 2, 2, 0, new(-5, -6, 0), new(-5, -10, 0), new(-3.4f, -14.4f, 0), new(0, -16, 0), new(3.4f, -14.4f, 0),
            new(5, -10, 0), new(5, -6, 0));
        // The steel tips are 2.05 thick against 2 for the paint, so that where the two overlap the
        // steel lies outermost.
        c.Rod(Steel, 2.05f, 2.05f, 0, new(-5, -5.4f, 0), new(-5, -3.4f, 0));
        c.Rod(Steel, 2.05f, 2.05f, 0, new(5, -5.4f, 0), new(5, -3.4f, 0));
        // Nobody finds these nails again.
        foreach (var (x, z, turn) in new[] { (-6f, 1.4f, 30f), (-4.4f, 0.6f, -20), (5.4f, 1.2f, 40), (4, -1, -34) })
            using (c.At(x, -1.6f, z, 0, 0, turn))
            {
                // The head lies at the local origin, so the turn swings the point and leaves the
                // head where the list put it.
                c.Rod(Brass, 0.3f, 0.15f, 0, new(0, 0, 0), new(0, 4.4f, 0));
                c.Ball(Brass, default, new Vector3(0.8f, 0.3f, 0.8f));
            }
        using (c.At(0, -2.6f, 1.6f, 0, 20))
            c.Cut(Brass, Cog(8, 1.6f, 2.4f), 0.8f, 0.2f);
    });

    public static Sculpture Hourglass { get; } = new(c =>
    {
        var (glass, sand) = (new Material(new(188, 216, 222), Grain.None, 1, 0, 0.8f),
            new Material(new(232, 176, 92), Grain.Stone, 1, 1, 0.2f));
        // The sign of up makes both lids grow inwards: 0 to -1.6 below, and -18 to -16.4 above.
        // The text is formatted in the current culture, which may write 1,6. Replace turns that
        // into a point, and works only while the path has no commas of its own.
        foreach (var (y, up) in new[] { (0, 1), (-18, -1) })
            c.Turned(Walnut, $"M0 {y}L5.4 {y}L4.6 {y - up * 1.6f:0.0}L0 {y - up * 1.6f:0.0}Z".Replace(',', '.'), 0.4f);
        // Sand and glass are stacked, not nested: -1.8 to -5, -12.4, -14.2 and -16.2. Each profile
        // starts at the height where the last one stopped, so moving a sand level means editing
        // two paths.
        c.Turned(sand, "M0 -1.8L3.7 -1.8C4 -3 4 -4 3.6 -5L0 -5Z", 0.2f);
        c.Turned(glass, "M0 -5L3.5 -5C3 -7 0.7 -8 0.6 -9C0.7 -10 2.6 -10.6 3.4 -12.4L0 -12.4Z", 0.2f);
        c.Turned(sand, "M0 -12.4L3.5 -12.4C3.9 -13 3.9 -13.6 3.9 -14.2L0 -14.2Z", 0.2f);
        c.Turned(glass, "M0 -14.2L3.8 -14.2L3.6 -16.2L0 -16.2Z", 0.2f);
        // Only X and Z of the circle are used. The posts run from -1.4 to -16.6, which sinks them
        // 0.2 into the lids at -1.6 and -16.4.
        foreach (var at in Circle(3, 4.9f, -1))
            using (c.At(at.X, -1.4f, at.Z))
                c.Turned(Brass, "M0 0L0.8 0L0.4 -3L0.7 -7.6L0.4 -12L0.8 -15.2L0 -15.2Z", 0.15f);
    });

    public static Sculpture RubberStamp { get; } = new(c =>
    {
        c.Block(Cloth(Red), new(0, -0.7f, 0), new(8, 1.4f, 5), 0.3f);
        // The wood spans -1.3 to -3.5. It bites 0.1 into the red pad below, and the handle starts
        // at -3, inside it, so no gap shows.
        c.Block(Walnut, new(0, -2.4f, 0), new(8.6f, 2.2f, 5.6f), 0.5f);
        c.Turned(Oak, "M0 -3L1.8 -3L1 -5C1 -7 2.8 -7.6 2.8 -9.4C2.8 -11.4 1.4 -12.2 0 -12.2Z", 0.3f);
        c.Hoop(Brass, -4.8f, 1.3f, 0.3f);
        using (c.At(7.4f, -3.6f, 0.6f, 8, -26, -5))
        {
            c.Block(new(new(244, 232, 202), Grain.None), default, new(8.4f, 7, 0.5f), 0.1f);
            c.Ring(Glaze(Red), new(0.6f, 0, 0.25f), 2.5f, 0.26f);
            // At 0.8 deep in a card of 0.5, the star stands 0.15 proud on the front and on the
            // back.
            c.Cut(Glaze(Red), Cog(5, 0.8f, 1.9f, 0.05f), 0.8f, 0.05f);
        }
    });

    public static Sculpture LetterScale { get; } = new(c =>
    {
        c.Turned(Walnut, "M0 0L7 0L6.4 -1.8L0 -1.8Z", 0.4f);
        c.Turned(Brass, "M0 -1.6L2.2 -1.6L0.9 -3.4L0.9 -17L0 -17Z", 0.25f);
        c.Ball(Glaze(Red), new(0, -19.4f, 0), 1.1f);
        c.Rod(Brass, 0.7f, 0.7f, 0, new(-10, -15.4f, 0), new(0, -17.6f, 0), new(10, -19.8f, 0));
        foreach (var (x, y) in new[] { (-10f, -15.4f), (10, -19.8f) })
        {
            // Threads and pan both hang from the beam end (x, y). The circle brings its own
            // height, so only x is added. The threads end at radius 4, 0.6 above the pan's origin,
            // where the sloping dish meets them.
            foreach (var at in Circle(3, 4, y + 10.4f))
                c.Rod(Brass, 0.22f, 0.22f, 0, new(x, y, 0), at + new Vector3(x, 0, 0));
            using (c.At(x, y + 11, 0))
                c.Turned(Brass, "M0 0L3 0L4.8 -1.2L4.4 -1.2L2.8 -0.5L0 -0.5Z", 0.25f);
        }
        using (c.At(-10, -7.4f, 1, 0, 22, 8))        // a love letter weighs more
        {
            c.Block(Paper, default, new(8.4f, 5.8f, 0.9f), 0.2f);
            c.Rod(Paper.Lit(-0.35f), 0.16f, 0.16f, 0, new(-4, -2.7f, 0.45f), new(0, 0.4f, 0.45f), new(4, -2.7f, 0.45f));
            c.Heart(Glaze(Red), new(0, 0.4f, 0.5f), 1.5f);
        }
        // Placed by hand, not from the beam: the right pan's floor is at -19.8 + 11 - 0.5 = -9.3.
        // If the beam's tilt changes, this weight and the letter must be moved as well.
        using (c.At(10, -9.4f, 0))
            c.Turned(Steel, "M0 0L1.9 0L1.6 -2.8L0.6 -3.2L1 -4.4L0 -4.6Z", 0.2f);
    });

    public static Sculpture Typewriter { get; } = new(c =>
    {
        var paint = Glaze(Teal);
        // The outline is the side view. Turned by 90, its x runs from front to back, with -13 at
        // the front, and its depth of 28 becomes the width.
        using (c.At(0, 0, 0, 90))
            c.Cut(paint, "M-13 0L11 0L11 -13L3 -13L-1 -8L-13 -3Z", 28, 1);
        // Rolled by 90, the lathe axis runs from side to side. The knobs start 1.4 beyond the
        // roller's ends, and the steel shaft bridges that gap.
        using (c.At(0, -14.4f, -6, roll: 90))
        {
            c.Turned(Dark, "M0 -14L2 -14L2 14L0 14Z", 0.3f);
            c.Turned(Brass, "M0 -17L1.7 -17L1.7 -15.4L0 -15.4Z", 0.3f);
            c.Turned(Brass, "M0 15.4L1.7 15.4L1.7 17L0 17Z", 0.3f);
            c.Rod(Steel, 0.6f, 0.6f, 0, new(0, -16, 0), new(0, 16, 0));
        }
        using (c.At(0, -21, -7.4f, 0, -10))
        {
            c.Block(new(new(244, 236, 214), Grain.Paper, 1, 0.5f), default, new(18, 14, 0.5f), 0.15f);
            // Lines of typing at a height of 0.3, just above the sheet's face at 0.25. They end at
            // 6.4, 4.4, 6.4 and then -1, where the typist stopped.
            for (var i = 0; i < 4; i++)
                c.Rod(Dark, 0.22f, 0.22f, 0, new(-6.6f, -3.4f + i * 2, 0.3f),
                    new(i == 3 ? -1 : 6.4f - i % 2 * 2, -3.4f + i * 2, 0.3f));
        }
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 8; i++)
            {
                // Each row is 2 higher and 3.6 further back, to follow the slope of the body, and
                // the middle row shifts 0.6 sideways. The stem reaches 3 below its cap to end
                // inside the body: in the front row at -2.4, where the surface is near -4.25.
                var key = new Vector3(-9.8f + i * 2.8f + row % 2 * 0.6f, -5.4f - row * 2, 10 - row * 3.6f);
                c.Rod(Steel, 0.35f, 0.35f, 0, key + new Vector3(0, 3, 0), key);
                c.Ball(row == 1 && i == 5 ? Glaze(Red) : White, key, new Vector3(1.15f, 0.5f, 1.15f));
            }
        c.Rod(White, 0.7f, 0.7f, 0, new(-6, -3.4f, 13), new(6, -3.4f, 13));
        c.Bend(Steel, 0.5f, 0.5f, 0, new(-14, -14.4f, -4), new(-17, -16, -2), new(-18, -19, 0));
        c.Ball(Glaze(Red), new(-18, -19.4f, 0), 1);
    });

    public static Sculpture Goggles { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 4.8f, -4.4f, 2, side * 14, 90))
            {
                c.Turned(Hide, "M0 1.4L4.4 1.4L3.8 -1.4L0 -1.4Z", 0.4f);
                // The brass rim has a recess of radius 3.3 for the lens of 3.2. The lens bulges to
                // -3.2, a little past the rim at -3.
                c.Turned(Brass, "M0 -1.4L4 -1.4L4 -3L3.3 -3L3.3 -2.4L0 -2.4Z", 0.25f);
                c.Ball(Glass(new(96, 164, 158)), new(0, -2.2f, 0), new Vector3(3.2f, 1, 3.2f));
                foreach (var at in Circle(6, 4.1f, -2.2f))
                    c.Ball(Brass, at, 0.45f);
            }
        c.Rod(Brass, 0.7f, 0.7f, 0, new(-1.4f, -4.8f, 4), new(1.4f, -4.8f, 4));
        // Two strands follow one route, 1 to 1.4 apart in height. Each is 1.6 thick, so they
        // overlap and read as one broad strap.
        c.Bend(Hide.Lit(-0.15f), 0.8f, 0.8f, 0, new(-8.8f, -4.4f, 1), new(-11, -3, -4), new(-7, -1, -10), new(0, -0.9f, -12),
            new(7, -1, -10), new(11, -3, -4), new(8.8f, -4.4f, 1));
        c.Bend(Hide.Lit(-0.15f), 0.8f, 0.8f, 0, new(-8.8f, -5.4f, 1), new(-11, -4.4f, -4), new(-7, -2.4f, -10),
            new(0, -2.3f, -12), new(7, -2.4f, -10), new(11, -4.4f, -4), new(8.8f, -5.4f, 1));
    });

    public static Sculpture Globe { get; } = new(c =>
    {
        c.Turned(Walnut, "M0 0L7 0L6 -1.6L2 -2.4L1.4 -6L0 -6Z", 0.4f);
        // Without a block of its own, this frame lasts to the end of the recipe: what follows
        // leans, while the foot above stays upright.
        using var leaning = c.At(0, -16, 0, roll: 20);
        var (sea, land) = (Glaze(new(84, 146, 170)), new Material(new(216, 178, 96), Grain.Paper, 1, 0.6f, 0.2f));
        c.Ball(sea, default, 8);
        foreach (var (x, y, z, wide, high) in new[] { (-3f, -4f, 6f, 3.4f, 2.6f), (-1, 0, 8, 2.2f, 3), (-0.6f, 3, 7, 1.6f, 2.4f),
            (4.4f, -4, 5, 3.6f, 2.4f), (6, 1.4f, 5, 1.8f, 2), (-7, -2, 3, 2, 3.4f), (2, -7.4f, 2, 3, 1.2f), (6, 5, -3, 3, 2),
            (-4, 2, -7, 3, 3.4f), (4, -3, -7, 4, 3) })
        {
            // The listed points give only a direction, so their lengths don't matter. Each patch
            // is centred at 7.4 and 0.9 thick, reaching 8.3, so it stands 0.3 above the sea. The
            // double cross product keeps its height pointing to the pole, and would be zero for a
            // point exactly on the y axis.
            var at = Vector3.Normalize(new Vector3(x, y, z));
            using (c.Along(at * 7.4f, Vector3.Cross(at, Vector3.Cross(Vector3.UnitY, at)) * -1, at))
                c.Ball(land, default, new Vector3(wide, high, 0.9f));
        }
        c.Hoop(Glaze(Red), 0, 8.05f, 0.14f);
        // The lean pivots on the globe's centre, so this ring keeps its lowest point: -16 + 9.4 +
        // 0.55 = -6.05, just at the top of the foot.
        c.Ring(Brass, default, 9.4f, 0.55f);
        c.Rod(Brass, 0.5f, 0.5f, 0, new(0, -10.6f, 0), new(0, 10, 0));
        c.Ball(Brass, new(0, -10.8f, 0), 1);
        // The pin starts about 7.8 from the centre, under the surface at 8, so that it is stuck in
        // and does not hover.
        c.Rod(Steel, 0.18f, 0.18f, 0, new(2.6f, -3.6f, 6.4f), new(3.8f, -7.4f, 9.4f));            // here, or very near
        using (c.At(3.8f, -7.2f, 9.4f, 20))
            c.Cut(Glaze(Red), "M0 -1.4L4 0L0 1.4Z", 0.4f, 0.1f);
    });

    /// <summary>A goose has lost it.</summary>
    public static Sculpture Plume { get; } = new(c =>
    {
        var down = new Material(new(222, 226, 232), Grain.Cloth);
        c.Cut(down, "M-0.4 -6C-4.6 -9 -4.4 -18 0.8 -25C4.4 -18 3.6 -9 -0.4 -6Z", 1, 0.4f);
        // The whole-number i / 2 comes first, so barbs 0 and 1 share a height, as do 2 and 3. Even
        // ones go left and odd ones right.
        for (var i = 0; i < 12; i++)
            c.Rod(down.Lit(-0.22f), 0.22f, 0.12f, 0, new(0, -7 - i / 2 * 2.6f, 0.7f),
                new(i % 2 == 0 ? -2.9f : 2.6f, -9.8f - i / 2 * 2.5f, 0.6f));
        c.Bend(Cork, 0.55f, 0.2f, 0, new(-0.8f, 0, 0), new(-0.3f, -7, 0.6f), new(0.7f, -23, 0.6f));
    });

    /// <summary>For anything that runs by clockwork: a butterfly cut out of sheet brass, on a square pipe.</summary>
    public static Sculpture WindingKey { get; } = new(c =>
    {
        c.Cut(Brass, "M0 -11.6C2.6 -10.6 5.4 -10.2 9.4 -8C9.8 -10.6 9 -12.4 7.6 -13.4C11.4 -14 13.6 -18.6 12.4 -21.4C8.4 -22 3 -20 0 -15.6"
            + "C-3 -20 -8.4 -22 -12.4 -21.4C-13.6 -18.6 -11.4 -14 -7.6 -13.4C-9 -12.4 -9.8 -10.6 -9.4 -8C-5.4 -10.2 -2.6 -10.6 0 -11.6Z", 1.7f, 0.4f);
        // These holes must follow the sheet they are cut from, and a depth of 5 goes right through
        // its 1.7. Invariant keeps a point in the decimals whatever the culture.
        foreach (var side in new[] { -1, 1 })
            c.Cut(Brass.Lit(-0.2f), FormattableString.Invariant($"M{side * 3.2f} -15C{side * 5} -17.6 {side * 8} -19.4 {side * 10.6f} -19.4C{side * 10.8f} -17.4 {side * 8} -14.8 {side * 3.2f} -15Z"),
                5, 0.2f, cut: true);
        c.Block(Brass.Lit(-0.08f), new(0, -6.4f, 0), new(2.5f, 12.8f, 2.5f), 0.3f);
        c.Block(Brass.Lit(0.1f), new(0, -8, 0), new(4, 1.3f, 4), 0.3f);
        c.Block(Brass.Lit(0.1f), new(0, -1.2f, 0), new(3.4f, 2.4f, 3.4f), 0.3f);
    });

    public static Sculpture Inkwell { get; } = new(c =>
    {
        c.Turned(Glass(Navy), "M0 0L4.6 0L4.6 -3.4L2 -5L2 -6.4L0 -6.4Z", 0.4f);
        c.Hoop(Brass, -6.4f, 2.2f, 0.45f);
        c.Ball(Dark, new(0, -6.6f, 0), new Vector3(1.9f, 0.4f, 1.9f));
        c.Ball(Glass(Navy), new(6.6f, -0.1f, 2), new Vector3(1.7f, 0.25f, 1.3f));
        // The quill's frame begins at -5.4, below the ink surface at -6.6, so its point is dipped.
        // It stays in force to the end.
        using var leaning = c.At(0.6f, -5.4f, 0, roll: 24);
        var (vane, tip) = (new Material(new(236, 234, 222), Grain.None, 1, 0, 0.1f), new Material(Red, Grain.None, 1, 0, 0.1f));
        c.Cut(vane, "M0 -6C-2 -8 -2.6 -9 -2.8 -12L-1.6 -11.6L-3 -14C-3 -18 -1 -22 2.6 -26C3.6 -22 4 -18 3.6 -15L2.4 -14.4L3.2 " +
            "-12.6C2.8 -10 1.6 -8 0 -6Z", 0.8f, 0.2f);
        // The tip lies over the vane's upper end. Its depth of 1 against 0.8 lets the red show on
        // both faces.
        c.Cut(tip, "M2.6 -26C3.5 -23 3.9 -20.6 3.8 -18.6L-1.1 -20.8C-0.2 -22.8 1 -24.4 2.6 -26Z", 1, 0.2f);
        c.Bend(Brass, 0.35f, 0.18f, 0, new(0, 0, 0.2f), new(0, -12, 0.4f), new(1.8f, -24, 0.4f));
    });
}
