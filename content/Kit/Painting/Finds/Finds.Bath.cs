/*
 * Builds bathroom and sickroom objects by the same means: static properties whose Sculpture gets a
 * delegate that adds solids to the builder c. Many recipes open with a using declaration on c.At,
 * which stays in force to the end of the delegate, so the object is described upright and leans as
 * a whole. Hollows and slanted faces come from solids passed with cut: true, placed ahead of
 * whatever must remain whole. Small details such as hearts, marks and faces are set slightly in
 * front of the surface that carries them, so their depths depend on the sizes of the solids
 * beneath.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for from bathroom and sickroom.</summary>
public static partial class Finds
{
    /// <summary>
    /// Shared by the soap, the sponge and the bathtub. Static initializers run in the order of the
    /// text within a file, so standing above those properties it is set before they are created.
    /// </summary>
    private static readonly Material Foam = Glass(new(222, 236, 240));

    public static Sculpture Soap { get; } = new(c =>
    {
        c.Block(Glaze(Sky), new(0, -1.6f, 0), new(19, 2.4f, 13), 1.1f);
        // The cut is 2.6 smaller than the dish both ways, which leaves a rim of 1.3, and it
        // reaches from the top at -2.8 down to -2. The soap dips into this space, so it has to
        // follow the cut.
        c.Block(Glaze(Sky), new(0, -3, 0), new(16.4f, 2, 10.4f), 0.8f, cut: true);
        using (c.At(0, -4.8f, 0, 0, 22, -5))
        {
            c.Block(Glaze(Pink), default, new(14, 5, 9), 2.2f);
            c.Block(Glaze(Pink).Lit(0.16f), new(0, -2.2f, 0), new(10, 1, 5.6f), 0.5f);
            // A second frame inside the tilted one lays the heart flat on the soap. Its height of
            // -2.9 is just above the light panel, whose top is at -2.7.
            using (c.Lying(0, -2.9f, 0))
                c.Heart(Glaze(Pink).Lit(-0.1f), default, 1.9f);
        }
        foreach (var (x, y, z, size) in new[] { (-6.4f, -7f, 3f, 2.1f), (-4, -8.4f, 1, 1.5f), (-7.8f, -4.6f, 4.4f, 1.5f),
            (6.6f, -6.6f, 2, 1.7f), (5, -11, 0, 1.2f), (-2.6f, -11.6f, 0, 1),
            (8.4f, -4, 4, 1.2f), (7.6f, -14, 0, 0.8f) })
            c.Ball(Foam, new(x, y, z), size);
    });

    public static Sculpture Sponge { get; } = new(c =>
    {
        var sponge = new Material(new(246, 196, 82), Grain.None);
        // Without braces this frame lasts until the delegate ends, so holes, lower layer and
        // bubbles tilt with the sponge.
        using var leaning = c.At(0, -0.4f, 0, 0, -6, -4);
        c.Block(sponge, new(0, -5.6f, 0), new(15, 6.4f, 8.4f), 1.2f);
        // Each third hole opens in the top, the others in the front at z = 4.2. Since 5 and 13
        // share no factor, i * 5 % 13 visits thirteen different columns before it repeats. For i =
        // 4 that is column 7, so x is -6.4 + 7 + 0.3 = 0.9, at height -3.6 with a radius of 0.45.
        for (var i = 0; i < 24; i++)
            c.Ball(sponge, new(-6.4f + i * 5 % 13 + i % 3 * 0.3f, i % 3 == 0 ? -8.9f : -3.6f - i % 4 * 1.4f, i % 3 == 0
                ? i * 3 % 7 - 3 : 4.2f), 0.45f + i % 4 * 0.17f, cut: true);
        // Added after the holes, so no cut touches it.
        c.Block(new(Moss, Grain.Stone, 1, 1), new(0, -1.2f, 0), new(15.2f, 2.2f, 8.6f), 0.5f);
        foreach (var (x, y, z, size) in new[] { (4.6f, -9.4f, 1.6f, 1.9f), (6.6f, -9, 0.6f, 1.5f), (2.6f, -9.4f, 2.4f, 1.2f),
            (5.4f, -11.4f, 1, 1.3f), (7, -6.6f, 4, 1.3f), (5.4f, -7.6f, 4.6f, 0.9f) })
            c.Ball(Foam, new(x, y, z), size);
    });

    public static Sculpture Toothbrush { get; } = new(c =>
    {
        var handle = Glaze(Mustard);
        using var leaning = c.At(0, -1, 0, 0, 0, 30);
        c.Bend(handle, 1.5f, 1, 0, new(0, -0.6f, 0), new(1, -6, 0), new(0, -12, 0), new(0, -16, 0));
        c.Block(handle, new(0, -19.6f, 0), new(2.6f, 8, 2.6f), 0.9f, join: 0.6f);
        // Seven rows of two: i / 2 is the row, i % 2 the side. Rows 1 and 4 are blue. The roots
        // start at x = 0.8, inside the head, whose half width is 1.3.
        for (var i = 0; i < 14; i++)
            c.Rod(i / 2 % 3 == 1 ? Glaze(Sky) : White, 0.62f, 0.6f, 0, new(0.8f, -16.4f - i / 2 * 1.1f, i % 2 * 1.3f - 0.65f),
                new(4.8f, -16.2f - i / 2 * 1.13f, i % 2 * 1.4f - 0.7f));
        // The first blob gets a join of 0, as there is no paste before it to run into. The later
        // ones melt into their neighbours by 0.2.
        for (var i = 0; i < 6; i++)
            c.Ball(i % 2 == 0 ? Glaze(Mint) : White, new(5.6f - i * 0.05f, -16.6f - i * 1.15f, 0), new Vector3(1.2f, 1, 1.3f),
                i == 0 ? 0 : 0.2f);
        c.Bend(Glaze(Mint), 0.9f, 0.2f, 0, new(5.6f, -22.8f, 0), new(6.6f, -24, 0), new(8, -23.8f, 0));
        c.Heart(White, new(0.5f, -6, 1.4f), 0.8f);
    });

    public static Sculpture Lotion { get; } = new(c =>
    {
        c.Turned(Glaze(Lilac), "M0 0L4.4 0C5 -1 5 -10 4.6 -11.6C3.6 -13 2 -13.2 1.6 -14L0 -14Z", 0.3f);
        // The bottle bulges to about 4.88 here, so a label of radius 4.9 just covers it. Blossom
        // and leaves lie on it at a depth near 5.
        c.Turned(White, "M0 -3L4.9 -3L4.9 -9L0 -9Z", 0.25f);
        c.Turned(White, "M0 -14L2.1 -14L1.9 -16L0 -16Z", 0.25f);
        c.Rod(White, 0.7f, 0.7f, 0, new(0, -15, 0), new(0, -19, 0));
        c.Bend(White, 1.3f, 0.8f, 0, new(1.8f, -19.4f, 0), new(-2, -19.6f, 0), new(-5, -19.2f, 0), new(-6, -17.8f, 0));
        c.Ball(Glaze(Pink), new(-6, -16.4f, 0), new Vector3(0.7f, 1.1f, 0.7f));
        c.Blossom(Glaze(Lilac), Glaze(Mustard), new(0, -6, 5), 2.4f);
        // With side in the turn and the roll as well as in x, the second leaf is a true mirror
        // image of the first.
        foreach (var side in new[] { -1, 1 })
            c.Leaf(Green, new(side * 1.6f, -4.4f, 4.9f), 2.2f, side * 20, 0, side * 100);
    });

    public static Sculpture HandMirror { get; } = new(c =>
    {
        var frame = Glaze(Lilac);
        using var leaning = c.At(0, -0.4f, 0, 0, 0, 12);
        // A turned shape has an upright axis; tipping it by 90 degrees points the axis forward and
        // makes a standing disc. Heights in these two profiles become depths, so the glass from -1
        // to -1.9 ends up in front, at z 1 to 1.9.
        using (c.At(0, -19, 0, 0, 90))
        {
            c.Turned(frame, "M0 -0.8L6.8 -0.8L6.8 0.8L0 0.8Z", 0.6f);
            c.Turned(Glass(new(176, 210, 224)), "M0 -1.9L5.6 -1.9L5.6 -1L0 -1Z", 0.1f);
        }
        c.Ring(Brass, new(0, -19, 1.4f), 5.9f, 0.45f);
        c.Turned(frame, "M0 0L1.3 0C2.4 -2.4 1 -6 1 -8C1 -9.6 2.6 -10.6 2.8 -12L0 -12Z", 0.4f);
        c.Ball(Brass, new(0, 0, 0), 1.2f);
        c.Heart(Brass, new(0, -26.8f, 0.4f), 1.9f);
        // Eyes and mouth lie at z = 2, just ahead of the glass at 1.9.
        foreach (var side in new[] { -1, 1 })            // somebody drew in the steam
            c.Ball(White, new(side * 1.7f, -20.8f, 2), new Vector3(0.5f, 0.8f, 0.25f));
        c.Bend(White, 0.35f, 0.35f, 0, new(-2.8f, -17.8f, 2), new(0, -15.9f, 2), new(2.8f, -17.8f, 2));
    });

    public static Sculpture Thermometer { get; } = new(c =>
    {
        var liquid = Glass(new(216, 76, 58));
        using var leaning = c.At(0, -0.4f, 0, 0, 0, 10);
        c.Cut(Oak.Lit(0.15f), "M-3.6 0L3.6 0L3.6 -20C3.6 -24.4 -3.6 -24.4 -3.6 -20Z", 1.6f, 0.5f);
        // Both boards share a middle plane, so the white one, 2.4 thick against 1.6, stands out
        // from the wood by 0.4.
        c.Cut(White, "M-2.6 -1.4L2.6 -1.4L2.6 -19.6C2.6 -22.6 -2.6 -22.6 -2.6 -19.6Z", 2.4f, 0.2f);
        c.Rod(Glass(new(206, 224, 228)), 0.9f, 0.9f, 0, new(0, -5, 1.5f), new(0, -20, 1.5f));
        // The liquid is thinner than the tube but lies further forward: its front is at 1.8 + 0.85
        // = 2.65, the tube's at 2.4. Otherwise the glass would hide it. Its upper end at -14 is
        // the reading.
        c.Rod(liquid, 0.85f, 0.85f, 0, new(0, -4, 1.8f), new(0, -14, 1.8f));
        c.Ball(liquid, new(0, -3.8f, 1.8f), 2);
        // Eight heights, 1.5 apart, with a mark on either side of the tube; even ones are longer,
        // as on a scale.
        for (var i = 0; i < 8; i++)
            foreach (var side in new[] { -1, 1 })
                c.Block(Dark, new(side * 1.9f, -8.6f - i * 1.5f, 1.2f), new(i % 2 == 0 ? 1.3f : 0.8f, 0.36f, 0.4f), 0.1f);
        // It feels the cold first.
        c.Bend(Cloth(Mustard), 0.6f, 0.6f, 0, new(-1, -6.4f, 1.4f), new(-0.8f, -6, 2.8f), new(0.8f, -6, 2.8f),
            new(1, -6.4f, 1.4f));
        // Both ends of the scarf start from the same point, which makes it look like a knot.
        c.Rod(Cloth(Mustard), 0.6f, 0.8f, 0, new(0.8f, -5.8f, 2.8f), new(2.4f, -3.6f, 3), new(2.8f, -1.6f, 2.8f));
        c.Rod(Cloth(Mustard), 0.6f, 0.8f, 0, new(0.8f, -5.8f, 2.8f), new(3.4f, -4.8f, 2.6f));
    });

    public static Sculpture Plunger { get; } = new(c =>
    {
        var rubber = Glaze(new(206, 104, 62));
        c.Turned(rubber, "M0 0L6.4 0C7 -1 6.8 -2 6 -2.4C6 -5.6 4 -7.4 1.6 -8L0 -8Z", 0.4f);
        c.Hoop(rubber.Lit(0.08f), -0.7f, 6.6f, 0.7f);
        c.Turned(rubber, "M0 -8L1.9 -8L1.7 -10.4L0 -10.4Z", 0.4f);
        // The stick begins at -9, within the rubber collar that reaches up to -10.4, so the two
        // hold together.
        c.Turned(Glaze(Moss), "M0 -9L1 -9L1 -28L0 -28Z", 0.15f);
        c.Bow(Cloth(Sky), new(0, -11.6f, 1.2f), 3.4f);          // for great occasions
    });

    public static Sculpture Plaster { get; } = new(c =>
    {
        var cloth = new Material(new(236, 184, 146), Grain.None);
        using var leaning = c.At(0, -6.4f, 0, 0, -8, -34);
        c.Bend(cloth, 2.6f, 2.6f, 0, new(-7, 0.3f, 0), new(0, -0.3f, 0), new(7, 0.3f, 0));
        // The strip starts as a round bar of radius 2.6. This box and the next remove what lies
        // beyond z = -0.9 and 0.9, which leaves a slab 1.8 thick that keeps its rounded ends. The
        // pad and dots rise above 0.9, so they must come after both cuts.
        c.Block(cloth, new(0, 0, -3.9f), new(30, 14, 6), 0.1f, cut: true);
        c.Block(cloth, new(0, 0, 3.9f), new(30, 14, 6), 0.1f, cut: true);
        c.Block(cloth.Lit(0.25f), new(0, -0.2f, 0.7f), new(5.4f, 4.4f, 1), 0.4f);
        // Dots come in pairs, with i / 2 as the column and i % 2 as the upper or lower place. The
        // seventh, i = 6, stands alone at 8.3, where the strip narrows.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 7; i++)
                c.Ball(cloth.Lit(-0.35f), new(side * (4.4f + i / 2 * 1.3f), (i % 2 - 0.5f) * 1.8f, 0.95f), 0.33f);
        c.Heart(Glaze(Pink), new(0, -0.2f, 1.2f), 1.4f);
    });

    public static Sculpture Bathtub { get; } = new(c =>
    {
        var (tub, skin) = (Glaze(Sky), Glaze(new(236, 186, 150)));
        c.Garment(tub, 0, 0, (new(0, -12, 0), 13, 7), (new(0, -7, 0), 12.4f, 6.8f), (new(0, -2.4f, 0), 8.4f, 4.8f));
        // Seventeen points at sixteenths of a turn: the last falls on the first and closes the
        // rim. With sixteen a gap would remain.
        c.Bend(White, 0.9f, 0.9f, 0, [.. Enumerable.Range(0, 17).Select(i => MathF.SinCos(i * MathF.Tau / 16))
            .Select(at => new Vector3(at.Sin * 13.2f, -12, at.Cos * 7.2f))]);
        // The lower ends are moved out by a factor of 1.2, so the feet splay.
        foreach (var (x, z) in new[] { (-7f, 3f), (7, 3), (-7, -3), (7, -3) })
            c.Rod(Brass, 1.4f, 0.8f, 0, new(x, -3, z), new(x * 1.2f, -0.8f, z * 1.2f));
        // Turning by 2.4 radians while the distance grows with the root of i spreads the foam
        // evenly, without spokes. The furthest bubble, i = 33, is centred within 11.5 by 6.1,
        // inside the tub's 13 by 7. The first takes no join, so the foam does not blend into the
        // tub.
        for (var i = 0; i < 34; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            c.Ball(Foam, new(sin * MathF.Sqrt(i) * 2, -12.4f - i % 3 * 0.6f, cos * MathF.Sqrt(i) * 1.05f), 1.9f - i % 4 * 0.25f,
                i == 0 ? 0 : 0.2f);
        }
        foreach (var x in new[] { 6.4f, 10 })          // nobody is at home
        {
            c.Ball(skin, new(x, -15.4f, 1), new Vector3(1.5f, 2.6f, 1.1f));
            // The term with i - 1 makes the second toe the highest, at -18.2; the first is 0.25
            // lower and the fourth 0.5.
            for (var i = 0; i < 4; i++)
                c.Ball(skin, new(x - 1.3f + i * 0.85f, -18.2f + MathF.Abs(i - 1) * 0.25f, 1), 0.62f, join: 0.2f);
        }
        c.Bend(Brass, 0.8f, 0.8f, 0, new(-13.4f, -10, 0), new(-14.6f, -17, 0), new(-12, -19.6f, 0), new(-9.6f, -17.4f, 0));
        c.Ball(Brass, new(-9.6f, -17, 0), new Vector3(1.3f, 0.8f, 1.3f));
    });

    public static Sculpture BabyBottle { get; } = new(c =>
    {
        c.Turned(Glaze(new(230, 224, 210)), "M0 0L3.8 0C4.4 -1 4.2 -9 3.8 -11L0 -11Z", 0.3f);
        c.Turned(Glass(new(196, 220, 224)), "M0 -9.4L4.2 -9.4L3.6 -12.4L0 -12.4Z", 0.2f);
        c.Turned(Glaze(Navy), "M0 -12L4 -12L4 -14.4L0 -14.4Z", 0.3f);
        c.Turned(Glaze(Apricot), "M0 -14.4L3 -14.4C2.8 -16 1.2 -16.4 1.1 -18C1.2 -19.6 0.6 -20 0 -20Z", 0.25f);
        // Long and short marks alternate up the left of the bottle, which leaves the right side
        // free for the heart.
        for (var i = 0; i < 5; i++)
            c.Block(Glaze(Navy), new(-1.4f, -2.4f - i * 1.6f, 4), new(i % 2 == 0 ? 2.6f : 1.6f, 0.4f, 0.5f), 0.1f);
        c.Heart(Glaze(Pink), new(1.5f, -5, 4.1f), 1.3f);
    });

    public static Sculpture Lipstick { get; } = new(c =>
    {
        var stick = Glaze(new(214, 84, 110));
        c.Turned(stick, "M0 -8L1.9 -8L1.9 -15L0 -15Z", 0.3f);
        // The frame turns about the middle of the tip, and the box begins 0.4 beyond that point.
        // The centre of the tip therefore stays, and one edge is sliced off at 36 degrees.
        using (c.At(0, -15, 0, 0, 0, 36))
            c.Block(stick, new(0, -2.4f, 0), new(12, 4, 12), 0.3f, join: 0.3f, cut: true);
        c.Turned(Brass, "M0 -5L2.5 -5L2.5 -9L0 -9Z", 0.2f);
        c.Turned(Glaze(Navy), "M0 0L3.2 0L3.2 -5.4L0 -5.4Z", 0.3f);
        c.Hoop(Brass, -1, 3.5f, 0.25f);
        // The profile runs from -3.4 to 3.4 around its own middle, so a roll of 90 lays the cap
        // down in place. Its radius of 2.4 equals its height above the ground, so it rests on y =
        // 0.
        using (c.At(6, -2.4f, 1.4f, 16, 0, 90))
            c.Turned(Glaze(Navy), "M0 -3.4L2.4 -3.4L2.4 3.4L0 3.4Z", 0.5f);
    });

    public static Sculpture Tooth { get; } = new(c =>
    {
        var enamel = Glaze(new(230, 224, 208));
        // The first root has nothing to blend with and takes a join of 0. The two after it take 1,
        // and the larger joins of the body then draw the roots together.
        foreach (var (x, z) in new[] { (-2.6f, 1.4f), (2.6f, 1.4f), (0, -2) })
            c.Rod(enamel, 1, 2.2f, x < -1 ? 0 : 1, new(x * 1.1f, -1, z), new(x, -7, z));
        c.Ball(enamel, new(0, -8.6f, 0), new Vector3(5.2f, 3.6f, 3.8f), join: 1.6f);
        foreach (var x in new[] { -2.5f, 2.5f })
            c.Ball(enamel, new(x, -11, 0), new Vector3(2.6f, 2.2f, 3), join: 1);
        using (c.At(0.8f, -13, 0, 0, 0, 8))            // a crown
        {
            c.Turned(Brass, "M2.5 0L2.8 0L3 -2L2.7 -2Z", 0.2f);
            // Multiplying by 1.12 moves each point outwards but scales its height too: -2 becomes
            // -2.24, so a spike ends at -3.84 and at a radius of about 3.25. The bead sits 0.2
            // higher.
            foreach (var at in Circle(6, 2.9f, -2))
            {
                c.Rod(Brass, 0.8f, 0.2f, 0, at, at * 1.12f + new Vector3(0, -1.6f, 0));
                c.Ball(Glaze(Teal), at * 1.12f + new Vector3(0, -1.8f, 0), 0.45f);
            }
        }
    });

    public static Sculpture Capsules { get; } = new(c =>
    {
        // Each capsule is built around its own middle, so turn and roll leave it in place. The
        // coloured half is 0.2 wider than the white one, like a cap pushed over it, and the hoop
        // marks the seam.
        foreach (var (x, y, z, turn, roll, tint) in new[] { (-3f, -2.4f, 2f, 10f, 70f, Teal), (4, -2.4f, 3, -30, 100, Apricot),
            (0.6f, -6, 0.6f, 0, 34, Lilac) })
            using (c.At(x, y, z, turn, 0, roll))
            {
                c.Rod(Glaze(tint), 2.1f, 2.1f, 0, new(0, -3, 0), new(0, 0, 0));
                c.Rod(White, 1.9f, 1.9f, 0, new(0, 0, 0), new(0, 3, 0));
                c.Hoop(Glaze(tint), 0.1f, 2, 0.25f);
            }
    });

    public static Sculpture Stethoscope { get; } = new(c =>
    {
        var tube = Glaze(Teal);
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Steel, 0.6f, 0.6f, 0, new(side * 3, -24, 0), new(side * 6, -22.4f, 0), new(side * 6.4f, -18, 0),
                new(side * 4, -13, 0));
            c.Ball(Dark, new(side * 2.6f, -24.2f, 0), 1.1f);
            // Both tubes end at the same point on the middle line, where the single thicker tube
            // below picks them up.
            c.Bend(tube, 0.9f, 0.9f, 0, new(side * 4.4f, -14, 0), new(side * 2, -10.4f, 0), new(0, -8.4f, 0));
        }
        c.Bend(tube, 1, 1, 0, new(0, -8.6f, 0), new(-0.4f, -4, 1), new(-4, -1, 2), new(-9, -1.4f, 2), new(-11.4f, -6, 2),
            new(-10.4f, -11, 2));
        // Tipped by 90 degrees, the disc faces forward. Its white plate reaches z = 2.4 + 1.6 = 4,
        // so the heart is set at 4.2.
        using (c.At(-10.2f, -13, 2.4f, 0, 90))
        {
            c.Turned(Steel, "M0 -1L3 -1L3 0.6L0 1.4Z", 0.3f);
            c.Turned(White, "M0 -1.6L2.4 -1.6L2.4 -1L0 -1Z", 0.1f);
        }
        c.Heart(Glaze(Pink), new(-10.2f, -13, 4.2f), 1.5f);
    });

    public static Sculpture Syringe { get; } = new(c =>
    {
        using var leaning = c.At(-5, -4, 0, 0, 0, 52);
        c.Turned(Glass(new(206, 226, 230)), "M0 -4L3 -4L3 -16L0 -16Z", 0.3f);
        // The fluid is wider than the barrel, 3.3 against 3, so that it shows on the outside
        // instead of being buried in the glass.
        c.Turned(Glass(new(104, 194, 168)), "M0 -9.4L3.3 -9.4L3.3 -15.6L0 -15.6Z", 0.2f);
        c.Block(Steel, new(0, -4, 0), new(11, 1.4f, 3.4f), 0.6f);
        c.Rod(Steel, 0.9f, 0.9f, 0, new(0, -5, 0), new(0, 3, 0));
        c.Block(Steel, new(0, 3.4f, 0), new(7, 1.6f, 4), 0.7f);
        c.Turned(Steel, "M0 -16L2.4 -16L1 -18.4L0 -18.4Z", 0.25f);
        c.Rod(Steel.Lit(0.2f), 0.55f, 0.3f, 0, new(0, -18, 0), new(0, -27, 0));
        // The marks reach from z 2.7 to 3.5 and so come through the fluid's surface at 3.3.
        for (var i = 0; i < 6; i++)
            c.Block(Dark, new(0.9f, -6.4f - i * 1.6f, 3.1f), new(i % 2 == 0 ? 2.6f : 1.5f, 0.4f, 0.8f), 0.1f);
        // The drop spans -26.8 to -29.2 and so just takes in the needle's point at -27.
        c.Ball(Glass(new(104, 194, 168)), new(0, -28, 0), new Vector3(0.8f, 1.2f, 0.8f));
    });
}
