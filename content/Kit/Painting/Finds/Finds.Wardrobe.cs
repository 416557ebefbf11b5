/*
 * Models clothes and keepsakes as recipes for Sculpture, with negative y as up and positive z as
 * the front. Soft things are built from overlapping balls, rods and blocks that share a material
 * and pass a join to merge with what is already there, so the first piece of a chain gets 0.
 * Trimmings are left unjoined and made slightly larger or set further forward, so that they show.
 * Loop serves the scarf alone, and the books keep a running height, which makes their order in the
 * list their order in the pile.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for that somebody wore or kept.</summary>
public static partial class Finds
{
    /// <summary>A white glove whose finger shows the way.</summary>
    public static Sculpture PointingGlove { get; } = new(c =>
    {
        var (linen, cuff) = (Glaze(new(226, 206, 176)), Glaze(new(176, 66, 62)));
        c.Ball(linen, new(0, -9, 0), new Vector3(5.2f, 5.4f, 3.2f));
        c.Bend(linen, 1.9f, 1.75f, 0.7f, new(-3, -11, 0), new(-3.3f, -17, 0), new(-3.2f, -22, 0.3f));
        // The folded fingers are short lumps pushed forward to z = 1.6. They end near -16, while
        // the pointing finger goes on to -22.
        foreach (var (x, y) in new[] { (0f, -13.6f), (2.5f, -12.6f), (4.5f, -11) })
            c.Ball(linen, new(x, y, 1.6f), new Vector3(1.7f, 2.3f, 2.4f), join: 0.35f);
        // The thumb starts at the side and crosses in front of the fist, coming forward from z = 1
        // to 4.4.
        c.Bend(linen, 1.8f, 1.5f, 0.7f, new(-4, -7, 1), new(-4, -10, 3.4f), new(0, -10.8f, 4.4f));
        c.Turned(cuff, "M0 0L4.4 0L4.8 -3.4L0 -3.4Z", 0.8f);
        c.Ball(Brass, new(0, -1.7f, 4.6f), 0.9f);
    });

    public static Sculpture Glove { get; } = new(c =>
    {
        var (wool, cuff) = (Cloth(Teal), Cloth(Mustard));
        c.Ball(wool, new(0, -9.4f, 0), new Vector3(4.4f, 4.8f, 2));
        // Lean is added to x at the tip only, so the fingers spread: the first goes from -3.2 to
        // -4.4, the last from 3.1 to 4.5.
        foreach (var (x, top, lean) in new[] { (-3.2f, -17.4f, -1.2f), (-1.1f, -19.2f, -0.3f), (1.1f, -18.8f, 0.4f),
            (3.1f, -16.6f, 1.4f) })
            c.Rod(wool, 1.25f, 1.1f, 0.5f, new(x, -11, 0), new(x + lean, top, 0));
        c.Bend(wool, 1.4f, 1.2f, 0.8f, new(3, -8, 0), new(6, -10, 0.4f), new(7, -13.4f, 0.6f));
        // Ribs fan over the front from -80 to 80 degrees. Their distance from the middle grows
        // from 2 in front to 3.6 at the sides, which follows the flat oval of the wrist (3.6 by
        // 2.2) and not a circle.
        for (var i = 0; i < 9; i++)
            using (c.At(0, 0, 0, -80 + i * 20))
                c.Rod(cuff, 0.8f, 0.8f, i == 0 ? 0 : 0.2f, new(0, -5.6f, 2 + 1.6f * MathF.Abs(i - 4) / 4),
                    new(0, -0.8f, 2.2f + 1.6f * MathF.Abs(i - 4) / 4));
        c.Ball(cuff, new(0, -3.2f, 0), new Vector3(3.6f, 3, 2.2f));
        using (c.At(-0.4f, -9.8f, 1.9f, roll: -8))        // darned at the palm
            c.Heart(Cloth(Red), default, 2);
    });

    public static Sculpture Bowler { get; } = new(c =>
    {
        var felt = Cloth(new(86, 72, 84));
        c.Turned(felt, "M0 -1L7.8 -1L8 -5C8 -10 5 -12.6 0 -12.8Z", 0.5f);
        // The brim is the same felt and joins the crown. The band after it is unjoined and wider,
        // 8.4 against 8, so it lies on top.
        c.Turned(felt, "M0 -0.6L9 -0.6L12 -1.8L12.8 -3L13.2 -2L11.6 -0.4L8 0L0 0Z", 0.45f, join: 0.7f);
        c.Turned(Cloth(Teal), "M0 -1.6L8.4 -1.6L8.4 -4L0 -4Z", 0.25f);
        // The bow stands about 8.6 from the axis, just outside the band. Its turn of -48 matches
        // the angle of that spot, so it faces outwards. Moving it round the hat means changing
        // both.
        c.Bow(Cloth(Teal), new(-6.4f, -3, 5.8f), 2.4f, turn: -48);
        using (c.At(6.4f, -4, 6, 46, -6, 16))
        {
            c.Cut(Cloth(Mustard), "M0 1C-2 -2 -1.4 -7 0.6 -10C2.4 -7 2 -2 0 1Z", 0.7f, 0.25f);
            c.Cut(Cloth(Red), "M0.6 1C-0.6 -1 0.8 -5 2.6 -7C3.6 -4 2.6 -1 0.6 1Z", 1, 0.25f);
        }
        using (c.At(2.4f, -11.4f, 6.2f, 10, -40))         // a dent from a very small door
            c.Ball(felt.Lit(-0.15f), default, new Vector3(1.9f, 1, 0.7f));
    });

    public static Sculpture TopHat { get; } = new(c =>
    {
        var silk = new Material(new(62, 54, 72), Grain.Cloth, 1, 0.6f, 0.3f);
        c.Turned(silk, "M0 -0.6L8 -0.6C7.4 -6 7.6 -12 8.8 -16L0 -16Z", 0.4f);
        c.Turned(silk, "M0 -0.4L9 -0.4L12.6 -1.8L12.8 -1L9.4 0L0 0Z", 0.4f, join: 0.8f);
        c.Turned(Cloth(Red), "M0 -1.6L8.4 -1.6L8.1 -5L0 -5Z", 0.2f);
        using (c.At(6, -6.4f, 6.6f, 40, 0, 14))
        {
            c.Block(Paper, default, new(4, 5.6f, 0.4f), 0.1f);
            c.Heart(Glaze(Red), new(0, 0, 0.2f), 1.4f);
        }
        // The crown is solid up to -16, so the opening is a dark disc laid on top and not a hole.
        c.Ball(Dark.Lit(-0.4f), new(0, -16.3f, 0), new Vector3(6.6f, 0.4f, 6.6f));
        var (fur, pink) = (Cloth(Cream), Cloth(new(236, 164, 150)));
        // The lower half of this head is buried in the crown, which is what makes it peep out.
        c.Ball(fur, new(0, -16.4f, 0.6f), new Vector3(5, 4, 4.4f));              // somebody is still at home
        foreach (var side in new[] { -1, 1 })
        {
            c.Feather(fur, new(side * 2.2f, -18.6f, 0), new(side * 4.6f, -29, 0), Vector3.UnitZ, 2.5f);
            // The inner ear is narrower and 0.9 further forward than the fur, so a pale edge shows
            // around it.
            c.Feather(pink, new(side * 2.4f, -19.6f, 0.9f), new(side * 4.4f, -27.4f, 0.9f), Vector3.UnitZ, 1.3f);
            c.Ball(Dark.Lit(-0.3f), new(side * 1.9f, -17.8f, 4.4f), new Vector3(0.8f, 1.1f, 0.6f));
        }
        c.Ball(pink, new(0, -16.5f, 5), 0.7f);
    });

    public static Sculpture Scarf { get; } = new(c =>
    {
        Material[] wool = [Cloth(Red), Cloth(Mustard), Cloth(Red), Cloth(Cream)];
        // Twenty rods close the ring, since Loop(20) comes back to Loop(0). Twenty is a multiple
        // of the four colours, so the stripes also meet properly at the seam.
        using (c.At(0, -24, 0, 0, -58, -6))
            for (var i = 0; i < 20; i++)
                c.Rod(wool[i % 4], 2.8f, 2.8f, i == 0 ? 0 : 0.1f, Loop(i), Loop(i + 1));
        foreach (var (x, z, low, lean) in new[] { (1.6f, 5.6f, 6, -9f), (-0.6f, 7.4f, 8, 5) })
            using (c.At(x, -21, z, 0, 4, lean))
            {
                // Here y grows downwards from the knot. Blocks of 2.8 follow every 2.3, so they
                // overlap by 0.5, and each is 0.16 wider than the one above.
                for (var i = 0; i < low; i++)
                    c.Block(wool[(i + 1) % 4], new(0, i * 2.3f, 0), new(5.4f + i * 0.16f, 2.8f, 2), 0.8f, i == 0 ? 0 : 0.05f);
                // The fringe starts 0.5 inside the last block: with 6 blocks the tail ends at 12.9
                // and the threads run from 12.4 to 15.4. They fan from 5 wide to 6.
                for (var i = 0; i < 6; i++)
                    c.Rod(wool[0], 0.5f, 0.4f, 0, new(-2.6f + i, low * 2.3f - 1.4f, 0),
                        new(-3 + i * 1.2f, low * 2.3f + 1.6f, i % 2 * 0.3f));
            }
        // The knot lies over the place where both tails begin and hides their upper ends.
        using (c.At(0.4f, -20, 7.4f, 0, 0, -7))
            c.Block(wool[0], default, new(9, 5, 5.4f), 2.2f);
    });

    /// <summary>
    /// An oval of 7.6 by 6 divided into 20 steps, the count used by the scarf's ring. Step 0 is the
    /// top, (0, -6, 0), and step 5 is (7.6, 0, 0).
    /// </summary>
    private static Vector3 Loop(int step) =>
        new(MathF.Sin(step * MathF.Tau / 20) * 7.6f, -MathF.Cos(step * MathF.Tau / 20) * 6, 0);

    public static Sculpture Spectacles { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Ring(Brass, new(side * 3.6f, -3.4f, 0), 2.7f, 0.42f);
            c.Ball(Glass(new(190, 216, 224)), new(side * 3.6f, -3.4f, -0.1f), new Vector3(2.6f, 2.6f, 0.4f));
            // The arm starts at 6.4, against the rim's outer edge at 3.6 + 2.7 = 6.3. Its end
            // drops to -0.5 so that it rests on the ground along with the rims.
            c.Bend(Brass, 0.32f, 0.4f, 0, new(side * 6.4f, -4, 0), new(side * 7, -4, -4), new(side * 7, -3, -10),
                new(side * 6.8f, -0.5f, -12));
        }
        c.Bend(Brass, 0.4f, 0.4f, 0, new(-1, -4, 0), new(0, -4.9f, 0.4f), new(1, -4, 0));
        for (var i = 0; i < 4; i++)         // mended with a plaster
            c.Hoop(Cloth(new(232, 180, 150)), -4, 0.5f, 0.3f, -6.9f, -1 - i * 0.01f);
        c.Block(Cloth(new(236, 186, 156)), new(-6.8f, -4, -0.6f), new(1.4f, 1.6f, 2), 0.4f);
    });

    public static Sculpture PocketWatch { get; } = new(c =>
    {
        using var up = c.At(0, -4.2f, 0);
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Brass, "M0 -0.6L3.6 -0.6L3.6 0.6L0 1Z", 0.5f);
        c.Dial(new(0, 0, 0.9f), 3.5f, Brass, 0.62f, 0.1f);
        c.Rod(Brass, 0.5f, 0.7f, 0, new(0, -3.8f, 0), new(0, -5.2f, 0));
        c.Ring(Brass, new(0, -6.4f, 0), 1.3f, 0.28f);
        // The chain begins at the top of the ring, -6.4 - 1.3 = -7.7, and then falls to about 3.7,
        // which is ground level once the lift of 4.2 is taken off.
        c.Chain(Brass, 0.6f, new(0, -7.6f, 0), new(2.6f, -8.4f, 0.4f), new(4.6f, -5, 1), new(5, 0, 1.4f), new(5.6f, 3.6f, 1.6f),
            new(9, 3.7f, 2.6f), new(11, 3.7f, 0));
    });

    public static Sculpture HairBow { get; } = new(c =>
    {
        var silk = new Material(new(212, 82, 96), Grain.None, 1, 0, 0.2f);
        c.Bow(silk, new(0, -6, 0), 9);
        // Each spot is listed once and mirrored by side. Skin finds the front of the bow at that
        // place, so the bow has to be made first.
        foreach (var (x, y) in new[] { (3.4f, -7.4f), (6, -8.4f), (5.6f, -4.8f), (8, -6.4f) })
            foreach (var side in new[] { -1, 1 })
                c.Ball(White, c.Skin(new(side * x, y, 0), Vector3.UnitZ), new Vector3(0.55f, 0.55f, 0.2f));
        c.Rod(Brass, 0.4f, 0.4f, 0, new(-5, -6, -2), new(5, -6, -2));
    });

    public static Sculpture Medal { get; } = new(c =>
    {
        Material Silk(SkiaSharp.SKColor color) => new(color, Grain.None, 1, 0, 0.15f);
        c.Cut(Silk(Navy), "M-2.6 -16L2.6 -16L2.6 -8.6L0 -7L-2.6 -8.6Z", 0.7f, 0.2f);
        // The stripe is 1 deep and the ribbon 0.7, so it shows on both faces. Both end in the same
        // point, where the ring hangs.
        c.Cut(Silk(Cream), "M-0.9 -16L0.9 -16L0.9 -7.4L0 -7L-0.9 -7.4Z", 1, 0.1f);
        c.Rod(Brass, 0.6f, 0.6f, 0, new(-2.8f, -16, 0), new(2.8f, -16, 0));
        c.Ring(Brass, new(0, -7, 0), 0.8f, 0.25f);
        // From here on the origin is the middle of the disc. The ribbon above is measured from the
        // ground, so this line must stay below it.
        using var up = c.At(0, -3.7f, 0);
        c.Cut(Brass, Cog(12, 3, 3.7f, 0.12f), 0.9f, 0.3f);
        c.Ring(Brass, new(0, 0, 0.4f), 2.5f, 0.3f);
        c.Ball(Glaze(Red), new(0, 0.5f, 0.5f), new Vector3(1, 0.85f, 0.45f));          // for the best dog: a paw
        foreach (var (x, y) in new[] { (-1.3f, -0.3f), (-0.5f, -1.1f), (0.5f, -1.1f), (1.3f, -0.3f) })
            c.Ball(Glaze(Red), new(x, y, 0.5f), new Vector3(0.42f, 0.52f, 0.4f));
    });

    public static Sculpture Album { get; } = new(c =>
    {
        using var leaning = c.At(0, 0, 0, 0, -12);
        c.Block(Cloth(Plum), new(0, -10, -1.8f), new(17, 20, 0.9f), 0.3f);
        // The pages are smaller than the covers and moved 0.4 away from the spine, leaving a rim
        // of 0.3 at the open side. At 3 thick they reach 0.15 into both covers.
        c.Block(Paper, new(0.4f, -10, 0), new(15.6f, 18.6f, 3), 0.2f);
        c.Block(Cloth(Plum), new(0, -10, 1.8f), new(17, 20, 0.9f), 0.3f);
        // The rod stops 1.9 short of the covers' edges at 0 and -20. That is its own radius, so
        // its rounded ends finish level with them.
        c.Rod(Cloth(Plum).Lit(-0.2f), 1.9f, 1.9f, 0, new(-8, -1.9f, 0), new(-8, -18.1f, 0));
        using (c.At(0.8f, -10.4f, 2.4f))
        {
            c.Cut(Brass, "M0 -6C6 -6 6 6 0 6C-6 6 -6 -6 0 -6Z", 0.6f, 0.2f);
            c.Cut(Glaze(Sky), "M0 -4.8C4.8 -4.8 4.8 4.8 0 4.8C-4.8 4.8 -4.8 -4.8 0 -4.8Z", 1, 0.1f);
            var cat = Glaze(new(214, 130, 62));
            c.Ball(cat, new(0, 2.8f, 0.4f), new Vector3(2.2f, 1.6f, 0.5f));
            c.Ball(cat, new(0, -0.2f, 0.6f), new Vector3(2, 1.7f, 0.6f));
            foreach (var side in new[] { -1, 1 })
            {
                // The ears are two written-out mirror images, so no number has to be formatted
                // into the path. At 1.6 deep they come out in front of the blue oval, which is 1
                // deep.
                c.Cut(cat, side < 0 ? "M-1.9 -0.8L-1.9 -3L-0.4 -1.6Z" : "M1.9 -0.8L1.9 -3L0.4 -1.6Z", 1.6f, 0.15f);
                c.Ball(Dark, new(side * 0.8f, -0.5f, 1.1f), new Vector3(0.25f, 0.32f, 0.15f));
            }
            c.Ball(Dark, new(0, 0.2f, 1.2f), new Vector3(0.25f, 0.18f, 0.12f));
        }
        foreach (var y in new[] { -19, -1 })
            c.Ball(Brass, new(7.6f, y, 1.8f), new Vector3(1.3f, 1.3f, 0.9f));
        // Half of each loose sheet sticks out above the album. The z of 0.4 and -0.2 keeps the
        // two, each 0.3 thick, from running through one another.
        foreach (var (x, roll) in new[] { (4f, 12f), (-2, -7) })
            using (c.At(x, -20, x * 0.1f, 0, 0, roll))
                c.Block(White, default, new(5, 4, 0.3f), 0.1f);
    });

    public static Sculpture CuckooClock { get; } = new(c =>
    {
        using var up = c.At(0, -26, 0);
        c.Cut(Walnut, "M-8 8L8 8L8 -6L0 -13L-8 -6Z", 9, 0.4f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Walnut.Lit(-0.25f), 1.3f, 1.3f, 0, new(0, -14.6f, 0), new(side * 11.4f, -5, 0));
            c.Rod(Walnut.Lit(-0.25f), 1.3f, 1.3f, 0.3f, new(0, -14.6f, 4.4f), new(side * 11.4f, -5, 4.4f));
            // The chains differ in length through side: 16 - 3 = 13 on the right and 16 + 3 = 19
            // on the left. The weight below repeats the expression, so both must change together.
            c.Rod(Brass, 0.2f, 0.2f, 0, new(side * 3, 8, 2), new(side * 3, 16 - side * 3, 2));
            using (c.At(side * 3, 16 - side * 3, 2))
                c.Turned(Walnut.Lit(-0.3f), "M0 0L1 0L1.8 2L1.3 7L0 8.4Z", 0.3f);
            using (c.At(side * 8, 7, 4.6f, roll: side * 38))
                c.Cut(Glaze(new(96, 140, 74)), "M0 -4.6C2.6 -2 2.4 1.4 0 3.4C-2.4 1.4 -2.6 -2 0 -4.6Z", 1.2f, 0.4f);
        }
        c.Dial(new(0, 2.4f, 4.8f), 4.6f, Brass, 0.25f, 0);
        // The case is 9 deep with its front at 4.5. This dark panel reaches 4.8 and stands for the
        // doorway, as nothing is cut out, and the bird is placed in front of it.
        c.Block(Dark, new(0, -6.4f, 4.4f), new(5, 5, 0.8f), 0.2f);
        using (c.At(-3.4f, -6.4f, 5.6f, 64))
            c.Block(Glaze(Red), default, new(2.6f, 5, 0.5f), 0.2f);
        using (c.At(3.4f, -6.4f, 5.6f, -64))
            c.Block(Glaze(Red), default, new(2.6f, 5, 0.5f), 0.2f);
        c.Ball(Glaze(Sky), new(0, -5.8f, 6.4f), new Vector3(1.5f, 1.6f, 2.2f));
        c.Ball(Glaze(Sky), new(0, -7.4f, 8.2f), 1.3f, join: 0.4f);
        c.Rod(Glaze(Mustard), 0.5f, 0.1f, 0, new(0, -7.2f, 9.2f), new(0.2f, -7, 10.8f));
        foreach (var side in new[] { -1, 1 })
            c.Ball(Dark, new(side * 0.8f, -7.9f, 9.1f), 0.28f);
        c.Rod(Brass, 0.3f, 0.3f, 0, new(0, 8, 0), new(1.4f, 17, 0));
        // The bob lies on the line of the rod: 1.4 sideways over 9 down carries on to about 1.6 at
        // 18.4. The nod of 90 turns its flat side to the front.
        using (c.At(1.6f, 18.4f, 0, 0, 90))
            c.Turned(Brass, "M0 -0.5L2 -0.5L2 0.5L0 0.5Z", 0.3f);
    });

    public static Sculpture Sock { get; } = new(c =>
    {
        // Empty, and so flat.
        for (var i = 0; i < 8; i++)
            c.Block(Cloth(i % 3 == 1 ? Mustard : Navy), new(-3 + i % 2 * 0.3f, -20.4f + i * 2, 0), new(7.6f, 2.6f, 2.2f), 0.9f, i == 0 ? 0 : 0.2f);
        // The foot overlaps the lowest leg block, which ends near -5.1, and joins it. Heel and toe
        // then join the foot at either end.
        c.Block(Cloth(Navy), new(0.6f, -3.4f, 0), new(9, 6.4f, 2.2f), 1, 0.3f);
        c.Ball(Cloth(Red), new(-4.6f, -3.6f, 0), new Vector3(3.2f, 3.6f, 1.3f), join: 0.3f);
        c.Ball(Cloth(Red), new(6.4f, -3.2f, 0), new Vector3(3.8f, 3.2f, 1.3f), join: 0.3f);
        c.Block(Cloth(Red), new(-2.8f, -23.2f, 0), new(9, 4, 3), 1.2f);
        // The ribs lie at z = 1.4, just inside the cuff's front at 1.5, so a strip of 0.3 stands
        // out.
        for (var i = 0; i < 5; i++)
            c.Rod(Cloth(Red).Lit(-0.14f), 0.4f, 0.4f, 0, new(-6 + i * 1.6f, -24.6f, 1.4f), new(-6 + i * 1.6f, -21.8f, 1.4f));
    });

    public static Sculpture Books { get; } = new(c =>
    {
        // The upper side of the pile so far, 0 being the ground. Each book is centred half its
        // thickness above it, which gives -2.3, -6.3 and -9.3.
        var top = 0f;
        foreach (var (color, thick, wide, turn, x) in new[] { (Teal, 4.6f, 22f, 4f, 0f), (Red, 3.4f, 19, -9, 0.6f),
            (Mustard, 2.6f, 16, 12, -0.6f) })
        {
            using (c.At(x, top - thick / 2, 0, turn))
            {
                // The pages reach into both boards: in the book of 4.6 they go to 1.9, while a
                // board fills 1.6 to 2.3. The boards' outer faces so keep the listed thickness.
                c.Block(Paper, new(0, 0, -0.5f), new(wide - 1.2f, thick - 0.8f, 14), 0.2f);
                foreach (var side in new[] { -1, 1 })
                    c.Block(Cloth(color), new(0, side * (thick / 2 - 0.35f), 0), new(wide, 0.7f, 15.4f), 0.25f);
                c.Block(Cloth(color).Lit(-0.08f), new(0, 0, 7.4f), new(wide, thick, 1.4f), 0.6f);
                // Given as a share of the width, the bands keep their proportions: 7.5 from the
                // middle on the widest book, 5.4 on the narrowest.
                foreach (var at in new[] { -0.34f, 0.34f })
                    c.Block(Brass, new(wide * at, 0, 7.5f), new(0.8f, thick + 0.1f, 1.6f), 0.4f);
            }
            // Only now may the height move up, as the whole book above was placed from the old
            // value.
            top -= thick;
        }
        // The ribbon leaves the red book, which fills -4.6 to -8, and hangs over the one below.
        // Its points are fixed, so a new thickness or order in the list means moving it by hand.
        c.Bend(Cloth(Red), 0.5f, 0.4f, 0, new(4, -6.2f, 7), new(4.6f, -4, 9.6f), new(4, -1.4f, 9), new(5, -0.5f, 11));
    });
}
