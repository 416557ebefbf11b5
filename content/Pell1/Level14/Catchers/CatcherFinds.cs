/*
 * Models in clay the things that are picked up, joined and used in this level. Each sculpture is a
 * recipe that adds pieces to the Clay it is given, and things that come in two states share one
 * recipe with a flag or a material, so that their shapes agree. Joined things are built from the
 * recipes or sculptures of their parts, as the broom is from pole and fan. Up is negative y, and
 * many pieces are placed so that they rest on y 0. Moves made with At last until their using ends,
 * and a piece with cut set takes clay from what came before it, so the order of steps matters.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>What can be carried through the level, in clay: each is the same in its room, from near, and in the bar.</summary>
internal static class CatcherFinds
{
    /// <summary>
    /// These stand first because static initialisers run from top to bottom, and some of the later
    /// ones may need them.
    /// </summary>
    public static readonly Material
        Hemp = new(new(222, 186, 122), Grain.Wood, 1, 0.7f), Twine = new(new(232, 222, 196), Grain.Cloth, 1, 0.6f), Line = new(new(86, 142, 214), Grain.Cloth, 1, 0.7f),
        Palm = Glaze(new(92, 156, 62)), Rust = new(new(172, 84, 46), Grain.Stone, 1, 0.9f), Soot = new(new(74, 70, 82), Grain.Stone, 1, 0.8f, 0.2f),
        Pole = Oak.Lit(0.16f), Fresh = new(new(240, 206, 148), Grain.Wood, 1, 0.8f), Belting = new(new(142, 78, 44), Grain.Leather, 1, 0.8f, 0.25f);

    /// <summary>
    /// The flag is made of this, and so are the bands and the bow on the broom, which shows where
    /// its pole came from.
    /// </summary>
    private static readonly Material Dots = new(new(206, 56, 50), Grain.Cloth);

    // ---- the larder's lock

    /// <summary>A saucer for soup, if nobody asks.</summary>
    public static Sculpture LeftWheel { get; } = new(c => LockWheel(c, isSun: true));
    public static Sculpture RightWheel { get; } = new(c => LockWheel(c, isSun: false));

    /// <summary>
    /// Both wheels are the same but for the sign in the middle, so they differ in nothing else that
    /// a player could go by.
    /// </summary>
    private static void LockWheel(Clay c, bool isSun)
    {
        // The ring reaches 9 + 1.35 = 10.35 below its centre, so this lift sets it on the ground.
        using var up = c.At(0, -10.4f, 0);
        c.Ring(Brass, default, 9, 1.35f);
        c.Ring(Brass.Lit(0.14f), new(0, 0, 0.7f), 9, 0.6f);
        // The spokes stand at 45, 135, 225 and 315 degrees. A knob pointing straight down would
        // reach 10.2 + 1.5 = 11.7 and go through the ground; on the slant it gets to about 8.7.
        for (var i = 0; i < 4; i++)
            using (c.At(0, 0, 0, roll: i * 90 + 45))
            {
                c.Rod(Brass, 1.1f, 0.8f, 0, default, new(0, -8.6f, 0));
                c.Ball(Brass.Lit(0.1f), new(0, -10.2f, 0), 1.5f);
            }
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Brass.Lit(-0.08f), "M0 -2L4 -2L4.6 -1L4.6 1L0 1Z", 0.4f);
        // The moon is two curves between the same two points. The outer one swings out to about x
        // -2.95 and the inner one to -0.4, which leaves a sickle some 2.5 wide.
        if (isSun)
        {
            c.Cut(Glaze(new(240, 176, 60)), Cog(10, 2.1f, 3.6f, 0.08f), 5, 0.3f);
            c.Ball(Glaze(new(246, 196, 84)), new(0, 0, 2.4f), new Vector3(1.8f, 1.8f, 0.8f));
        }
        else
            c.Cut(Glaze(new(206, 222, 238)), "M1.4 -3.2C-4.4 -3.4 -4.4 3.4 1.4 3.2C-1 1.8 -1 -1.8 1.4 -3.2Z", 5, 0.3f);
    }

    public static Sculpture Lever { get; } = new(c =>
    {
        c.Block(Brass.Lit(-0.1f), new(0, -2, 0), new(4.4f, 4, 3), 0.6f);
        c.Ring(Brass, new(0, -4, 0), 2, 0.9f);
        c.Rod(Brass, 1.2f, 0.9f, 0, new(0, -5, 0), new(0, -20, 0));
        c.Hoop(Brass.Lit(0.12f), -8, 1.6f, 0.5f);
        c.Hoop(Brass.Lit(0.12f), -18.6f, 1.5f, 0.5f);
        c.Ball(Glaze(Red), new(0, -22, 0), 3);
    });

    // ---- kitchen and store

    /// <summary>For ham.</summary>
    public static Sculpture Hook { get; } = new(c =>
    {
        var steel = Steel.Lit(0.12f);
        c.Bend(steel, 1, 1.05f, 0, new(3.6f, -18.6f, 0), new(4.2f, -22, 0), new(0.4f, -24.4f, 0), new(-3.4f, -21.6f, 0), new(-1.6f, -16, 0),
            new(1.6f, -10.4f, 0), new(4, -5.4f, 0), new(0.6f, -1.2f, 0), new(-4, -3.4f, 0), new(-4.2f, -7, 0));
        // The point starts where the bend ends and with the same thickness, 1.05, so there is no
        // step between them.
        c.Rod(steel, 1.05f, 0.15f, 0.3f, new(-4.2f, -7, 0), new(-3.6f, -11, 0));
        c.Ball(steel, new(3.6f, -18.2f, 0), 1.25f);
    });

    public static Sculpture Knife { get; } = new(c =>
    {
        c.Cut(Steel.Lit(0.2f), "M-2.2 -11L2 -11L2.2 -24C2 -28.6 0.4 -31.6 -2 -33Z", 0.8f, 0.2f);
        c.Block(Brass, new(0, -11, 0), new(5, 1.6f, 2.4f), 0.5f);
        c.Cut(Walnut.Lit(0.1f), "M-1.9 -10.6L1.9 -10.6C2.4 -7 1.4 -5 2.4 -1C1.6 0.4 -1.6 0.4 -2.2 -1Z", 2.2f, 0.7f);
        // The rivets' z of 1.1 is half the grip's thickness of 2.2: a thicker grip would swallow
        // them.
        foreach (var y in new[] { -8.4f, -5.2f, -2 })
            c.Ball(Brass, new(0, y, 1.1f), new Vector3(0.6f, 0.6f, 0.3f));
    });

    /// <summary>On a clip, for stamps that are not what they seem.</summary>
    public static Sculpture VioletLamp { get; } = new(c =>
    {
        Material shade = Glaze(new(96, 74, 158)), light = new(new(186, 96, 255), Grain.None) { Glow = 0.8f };
        // The two jaws roll 7 degrees in opposite ways, so they are closer at one end than at the
        // other, as on a clip.
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 0.9f, -2, 0, roll: side * 7))
                c.Block(Steel, new(0, 0, 0), new(1.2f, 8, 4.4f), 0.5f);
        c.Ring(Brass, new(0, -3.4f, 0), 1.5f, 0.5f);
        c.Bend(Steel.Lit(0.1f), 0.8f, 0.8f, 0, new(0, -5.4f, 0), new(-3, -9, 0), new(-2.4f, -13.4f, 0), new(1, -16.4f, 0));
        // The beads have a formula of their own and don't ask the bend for its course. For i = 2
        // it gives about (-2.9, -10.4), beside the bend's left side; change the one and the other
        // must follow.
        for (var i = 0; i < 5; i++)
            c.Ball(Steel.Lit(-0.1f), new(-1.6f - MathF.Sin(i * 0.7f) * 1.3f, -7 - i * 1.7f, 0), 1.15f);
        // Up becomes right at 90 and down at 180, so 128 lets the lamp shine down at a slant.
        // Shade, light and rim below are all modelled upright in this frame, and the light stands
        // 1.8 out of the shade.
        using var head = c.At(1.4f, -17, 0, roll: 128);
        c.Turned(shade, "M0 3L2 3C2.6 0 4.6 -2 5.6 -6L0 -6Z", 0.5f);
        c.Turned(light, "M0 -5L4.6 -5L4.2 -7.4L0 -7.8Z", 0.5f);
        c.Hoop(shade.Lit(0.24f), -5.8f, 5.6f, 0.6f);
        c.Ball(Glaze(Red), new(0, 3.4f, 0), 1);
    });

    public static Sculpture Rope { get; } = new(c => Coil(c, Hemp, 1.25f));

    public static Sculpture WashingLine { get; } = new(c =>
    {
        Coil(c, Line, 0.85f);
        using (c.At(-6.4f, -1.6f, 5.4f, 20, 0, 62))       // a peg that came along
            foreach (var side in new[] { -1, 1 })
                c.Block(Fresh, new(side * 0.9f, -4, 0), new(1.5f, 8, 1.8f), 0.4f);
    });

    /// <summary>Round and round, tied where it might run away.</summary>
    private static void Coil(Clay c, Material rope, float thick)
    {
        // Shared by the rope, the washing line and the rope on the grapnel. Depths and the binding
        // grow with the thickness, but the rings' radius doesn't, so a thick rope makes a fuller
        // coil of the same width.
        using var up = c.At(0, -9.6f, 0);
        // The shifts repeat after two and after three rings, so no two of the six lie alike.
        // Taking 2.5 from i centres them: with a thickness of 1.25 they run from about -4.1 to 4.1
        // in z.
        for (var i = 0; i < 6; i++)
            using (c.At(i % 2 * 0.5f - 0.2f, i % 3 * 0.5f - 0.5f, (i - 2.5f) * thick * 1.3f, i * 5 - 12, i % 3 * 5 - 5))
                c.Ring(rope.Lit(i % 3 * 0.07f - 0.06f), default, 7.4f + i % 2 * 0.7f, thick);
        // Turned by 90, these go across the coil and hold it together. The coil is 2.5 * 1.3 + 1 =
        // 4.25 thicknesses deep on either side, so a radius of 4.4 just goes round it whatever the
        // rope.
        for (var i = 0; i < 4; i++)
            using (c.At(0.2f, -7.6f, 0, 90, 0, i * 7 - 10))
                c.Ring(rope.Lit(0.1f), new(0, 0, (i - 1.5f) * thick * 1.5f), 4.4f * thick, thick * 0.8f);
        // Its end is whipped with red thread and doesn't fray: loose strands would look like fingers.
        var end = new Vector3(8.4f, 3.4f, thick * 4.2f);
        c.Bend(rope, thick, thick, 0, new(2, -7, thick * 4), new(6, -5, thick * 4.4f), end);
        c.Rod(new(Red, Grain.Cloth), thick * 1.16f, thick * 1.16f, 0, end - new Vector3(0.7f, 2.4f, 0), end);
    }

    /// <summary>In a heap, and softer than a net should be.</summary>
    public static Sculpture Net { get; } = new(c => Heaped(c, isHeavy: false));

    /// <summary>With something that brings it down.</summary>
    public static Sculpture HeavyNet { get; } = new(c => Heaped(c, isHeavy: true));

    private static void Heaped(Clay c, bool isHeavy)
    {
        // The heap is as high above the ground as its upright radius, 4.2, so it rests on it.
        Vector3 middle = new(0, -4.2f, 0), size = new(12.8f, 4.2f, 9);
        // A dark core under the strands, so that the gaps between them look deep.
        c.Ball(Twine.Lit(-0.5f), middle, size);
        // Kept at once, while the core is still the last piece: the strands must be laid on it and
        // not on each other.
        var pillow = c.Last;
        // Thirteen strands lean one way and thirteen the other, and where they cross they make the
        // mesh.
        foreach (var way in new[] { -1, 1 })
            for (var i = -6; i <= 6; i++)
                c.Bend(Twine.Lit(way * 0.04f), 0.42f, 0.42f, 0, [.. new[] { -100f, -70, -40, -10, 20, 50, 80, 110 }.Select(angle =>
                {
                    // Angle 0 looks up, 90 to the front and -90 to the back, so a strand starts
                    // under the back, goes over the top and ends under the front.
                    var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
                    // This is the lean: for i = 0 and way 1, x goes from -3 at -100 degrees to 3.3
                    // at 110.
                    var along = i * size.X / 6.6f + way * angle * 0.03f;
                    // The outer strands would run past the core: for i = 6 x gets to about 14.9,
                    // while the core ends at 12.8. The clamp holds them at 12.2, where there is
                    // still a surface to lie on.
                    return c.Skin(middle + new Vector3(Math.Clamp(along, 0.6f - size.X, size.X - 0.6f), 0, 0), new(0, -cos, sin), pillow);
                })]);
        // The second strand is half a turn behind the first, so they wind round each other. The
        // same number also gives it a lighter shade.
        foreach (var strand in new[] { 0, MathF.PI })         // its cord is laid of two, with a knot at the end
            c.Bend(Twine.Lit(strand * 0.04f - 0.08f), 0.36f, 0.36f, 0, [.. Enumerable.Range(0, 34).Select(i =>
            {
                // Steps of 1.15 radians make five to six points a turn, and 34 points about six
                // turns. Meanwhile way goes from 0 to 1 and carries the cord from x -11 to 13,
                // where the knot covers both ends.
                var ((sin, cos), way) = (MathF.SinCos(i * 1.15f + strand), i / 33f);
                return new Vector3(-11 + way * 24, -0.8f - sin * 0.34f, 5 + MathF.Sin(way * 3) * 5 + MathF.Sin(way * 9) * 0.9f + cos * 0.34f);
            })]);
        c.Ball(Twine.Lit(-0.04f), new(13.2f, -1, 5.8f), new Vector3(1.2f, 1, 1.1f));
        for (var i = -1; i <= 1; i++)
            c.Rod(Twine.Lit(i * 0.08f), 0.24f, 0.12f, 0, new(13.8f, -0.8f, 6), new(16, -0.4f, 6.4f + i * 0.9f));
        // The floats follow the round front of the heap: z is 9.6 in the middle and 9.6 - 4 * 0.8
        // = 6.4 at the ends. The heavy net skips the loop and gets dumbbells instead.
        for (var i = -2; i <= 2 && !isHeavy; i++)        // floats, as on any net
            using (c.At(i * 5.4f, -1.7f, 9.6f - i * i * 0.8f, i * 16, roll: 90))
            {
                c.Turned(Makings.Cork, "M0 -1.5L1.5 -1.5L1.5 1.5L0 1.5Z", 0.25f);
                c.Hoop(Glaze(Red), 0, 1.7f, 0.22f);
            }
        if (isHeavy)
            foreach (var (x, turn) in new[] { (-7.4f, 24f), (8, -20) })
                using (c.At(x, 0, 11.4f, turn, scale: 0.66f))
                    Dumbbell(c);
    }

    /// <summary>Two, hardly used.</summary>
    public static Sculpture Dumbbells { get; } = new(c =>
    {
        using (c.At(0, 0, -4.4f, 12))
            Dumbbell(c);
        using (c.At(1, 0, 5, -20))
            Dumbbell(c);
    });

    /// <summary>
    /// The pair and the heavy net both use this, so the weights on the net can be known again.
    /// </summary>
    private static void Dumbbell(Clay c)
    {
        var iron = Material.Iron.Lit(0.2f) with { Gloss = 0.45f };
        c.Rod(Steel, 1.1f, 1.1f, 0, new(-5, -3.8f, 0), new(5, -3.8f, 0));
        foreach (var side in new[] { -1, 1 })
        {
            // Rolled by 90, a disc has its axis along the bar. Its radius is 3.8 and so is the
            // bar's height, which sets it on the ground.
            using (c.At(side * 7, -3.8f, 0, roll: 90))
                c.Turned(iron, "M0 -2.2L3.8 -2.2L3.8 2.2L0 2.2Z", 0.7f);
            c.Ball(Glaze(Red), new(side * 4, -3.8f, 0), new Vector3(0.7f, 1.9f, 1.9f));
        }
    }

    /// <summary>A brass funnel, a spring and a wooden grip: it throws nets.</summary>
    public static Sculpture NetGun { get; } = new(c => Gun(c, isLoaded: false));
    public static Sculpture LoadedGun { get; } = new(c => Gun(c, isLoaded: true));

    private static void Gun(Clay c, bool isLoaded)
    {
        using (c.At(-7, -9.6f, 0, roll: 22))
            c.Cut(Walnut.Lit(0.14f), "M-3 -1L3 -1C2.6 3 3.4 6 2.6 9.6L-3.4 9.6C-4 6 -3 3 -3 -1Z", 3.4f, 1.1f);
        c.Block(Bottle, new(-5, -12.4f, 0), new(13, 5.4f, 4.4f), 1.2f);
        c.Ring(Brass, new(-2.4f, -8, 0), 2.4f, 0.5f);
        c.Bend(Steel, 0.5f, 0.4f, 0, new(-3, -10, 0), new(-2, -8.4f, 0), new(-2.6f, -6.8f, 0));
        // The spring is wound round the rod: 0.785 radians is an eighth of a turn, so 41 points
        // make five turns while x goes from 1.4 to 9.4, up to the funnel.
        c.Bend(Steel.Lit(0.2f), 0.55f, 0.55f, 0, [.. Enumerable.Range(0, 41).Select(i =>
            new Vector3(1.4f + i * 0.2f, -12.6f + MathF.Sin(i * 0.785f) * 2.3f, MathF.Cos(i * 0.785f) * 2.3f))]);
        c.Rod(Brass, 1, 1, 0, new(0, -12.6f, 0), new(10, -12.6f, 0));
        // The funnel is modelled upright and rolled on its side, so its mouth, at -9.6 here, ends
        // at x 9 + 9.6 = 18.6.
        using (c.At(9, -12.6f, 0, roll: 90))
        {
            c.Turned(Brass, "M0 0L2.4 0C2.6 -4 5 -7 8 -9.6L0 -9.6Z", 0.5f);
            // Hollows the funnel. It reaches to -10, past the mouth at -9.6, so that no skin is
            // left across the opening; the net must come after it, or it would be hollowed too.
            c.Turned(Brass.Lit(-0.3f), "M0 -4L2.4 -4C4 -6 6 -8 7.2 -10L0 -10Z", 0.3f, cut: true);
            c.Hoop(Brass.Lit(0.14f), -9.6f, 8, 0.7f);
            if (isLoaded)
            {
                c.Ball(Twine.Lit(-0.42f), new(0, -9.4f, 0), new Vector3(6.2f, 3.4f, 6.2f));
                // Each cord spans the whole mouth, so six at 30 degrees are enough: a seventh, at
                // 180, would lie along the first.
                for (var i = 0; i < 6; i++)
                    using (c.At(0, -9.4f, 0, i * 30))
                        c.Bend(Twine, 0.5f, 0.5f, 0, new(-6.6f, 0, 0), new(-4.4f, -2.8f, 1), new(0, -3.9f, 1.6f), new(4.4f, -2.8f, 1), new(6.6f, 0, 0));
                c.Hoop(Twine, -11.6f, 4.6f, 0.5f);
            }
        }
        using (c.At(-9.6f, -13.6f, 0, roll: -30, scale: 0.4f))       // the feather of its cousin
            c.Put(Finds.Plume);
    }

    /// <summary>
    /// Gun reads this when it runs, not when the two guns above are declared. Neither may be
    /// modelled before the static initialisers have come down to this line.
    /// </summary>
    private static readonly Material Bottle = Glaze(new(40, 104, 74));

    /// <summary>
    /// Nothing is modelled here: whoever asks gets the lantern from Finds.
    /// </summary>
    public static Sculpture Lantern => Finds.Lantern;

    // ---- a broom, a grapnel, a melon

    /// <summary>As long as she is.</summary>
    public static Sculpture PalmLeaf { get; } = new(Leaf);

    /// <summary>Cut straight, for sweeping.</summary>
    public static Sculpture Fan { get; } = new(SweepingFan);

    /// <summary>
    /// The broom uses this too, upside down, and counts on the blades ending about 22 above the
    /// origin.
    /// </summary>
    private static void SweepingFan(Clay c)
    {
        c.Cut(Palm.Lit(0.1f), "M-2.2 1L0 -1.2L2.2 1L1.3 -3L1.3 -9L-1.3 -9L-1.3 -3Z", 0.9f, 0.2f);        // flat, and split at its end
        for (var i = -5; i <= 5; i++)
            using (c.At(i * 0.3f, -7, i % 2 * 0.5f, i * 3, 0, i * 8.4f, 1))
            {
                // A slanting blade must be longer to end as high as an upright one. The middle one
                // is 15 long, the outermost, at 42 degrees, 15 / 0.743 = 20.2, so the middles of
                // their ends are about level.
                var (length, tilt) = (15 / MathF.Cos(i * 8.4f * MathF.PI / 180), MathF.Tan(i * 8.4f * MathF.PI / 180) * 1.5f);
                // Invariant writes a decimal point whatever the player's language; a decimal comma
                // would spoil the path.
                c.Cut(Palm.Lit((i + 5) % 3 * 0.09f - 0.1f), FormattableString.Invariant($"M-0.6 0.6L-1.6 {-length - tilt}L1.6 {tilt - length}L0.6 0.6Z"), 0.8f, 0.2f);
                c.Rod(Palm.Lit(0.26f), 0.2f, 0.2f, 0, new(0, -1, 0.5f), new(0, 1 - length, 0.5f));
            }
        // The binding gets wider towards the top, from 3.2 to 4.6, as the blades spread under it.
        for (var i = 0; i < 8; i++)
            c.Block(Twine.Lit(i % 2 * -0.12f), new(0, -2.8f - i * 0.78f, 0.1f), new(3.2f + i * 0.2f, 0.9f, 2.2f + i * 0.1f), 0.42f);
    }

    private static void Leaf(Clay c)
    {
        const int pairs = 15;
        var top = -5.4f - pairs * 2.5f;
        // The stem is drawn through seven points of Bow, from the ground to 5.4 + 15 * 2.5 = 42.9
        // above it. The leaflets ask Bow as well, which keeps them on the stem.
        c.Bend(Palm.Lit(0.24f), 1.2f, 0.4f, 0, [.. Enumerable.Range(0, 7).Select(i => new Vector3(Bow(top * i / 6), top * i / 6, 0))]);
        for (var i = 0; i < pairs; i++)
            foreach (var side in new[] { -1, 1 })
            {
                var y = -5 - i * 2.5f;
                // Leaflets lean out by 58 degrees at the bottom and by about 31 at the top. The
                // sine makes the middle ones largest: the scale is 0.92 for the first pair, 1.58
                // for the eighth and 0.92 again for the last.
                using (c.At(Bow(y), y, side * 0.1f, side * 16, 0, side * (58 - i * 1.9f), 0.58f + MathF.Sin((i + 2) * MathF.PI / (pairs + 3))))
                    c.Cut(Palm.Lit(i % 3 * 0.07f - 0.08f), "M0 0C-1.3 -2 -1.1 -5 0 -8.4C1.1 -5 1.3 -2 0 0Z", 0.7f, 0.25f);
            }

        static float Bow(float y) => MathF.Sin(y * 0.055f) * 2.4f;
    }

    public static Sculpture Grapnel { get; } = new(GrapnelIn);

    /// <summary>Three arms, black from the soup's fire.</summary>
    private static void GrapnelIn(Clay c)
    {
        c.Rod(Soot, 1.2f, 1.3f, 0, new(0, -19, 0), new(0, -4, 0));
        c.Ring(Soot.Lit(0.16f), new(0, -21, 0), 2.3f, 0.8f);
        // Three arms, a third of a turn apart, each modelled flat and then turned round the shaft.
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, i * 120 + 20))
            {
                c.Bend(Soot, 1.3f, 1, 0.5f, new(0, -4.6f, 0), new(2, -1.4f, 0), new(6, -1, 0), new(9, -4, 0), new(9.4f, -8, 0));
                // The point starts a little before the arm's end, at -7.4 and not at -8, so that
                // the two overlap.
                c.Rod(Soot.Lit(0.2f), 1.3f, 0.2f, 0.3f, new(9.4f, -7.4f, 0), new(8.6f, -12, 0));
            }
        c.Hoop(Soot.Lit(0.2f), -5.4f, 1.7f, 0.6f);
    }

    public static Sculpture GrapnelRope { get; } = new(c =>
    {
        using (c.At(-5, 0, 0))
            Coil(c, Hemp, 1.1f);
        // The rope must end in the grapnel's ring. That one is 21 high, scaled by 0.9 and set at
        // -1, so its middle is at -1 - 18.9 = -19.9; the knot below hides the meeting.
        c.Bend(Hemp, 1.1f, 1.1f, 0, new(2, -15, 3), new(8, -20, 2), new(13, -23, 0), new(15, -20, 0));
        using (c.At(15, -1, 0, roll: 0, scale: 0.9f))
            GrapnelIn(c);
        c.Ball(Hemp.Lit(0.1f), new(15, -20.4f, 0), new Vector3(1.8f, 1.5f, 1.8f));
    });

    /// <summary>Their flag is a handkerchief with spots.</summary>
    public static Sculpture Flagpole { get; } = new(c =>
    {
        PoleOf(c, 46);
        c.Bend(Twine, 0.35f, 0.35f, 0, new(0.8f, -43, 0.8f), new(0.9f, -36, 1), new(0.8f, -29, 0.8f));
        // The cloth is fifteen upright strips, 1.16 apart and 2.1 wide, so they overlap without
        // gaps. Each is turned to follow the slope of Wave, which at its steepest is 0.75, or
        // about 37 degrees.
        for (var i = 0; i < 15; i++)
            using (c.At(1.6f + i * 1.16f, -36.4f + i * 0.06f, Wave(i * 1.16f), MathF.Cos(i * 1.16f * 0.5f) * -38))
                c.Block(Dots, default, new(2.1f, 13 - i * 0.1f, 0.9f), 0.4f, i == 0 ? 0 : 1);
        for (var i = 0; i < 11; i++)
        {
            // Four spots to a row, and every other row is moved by 2. Whole-number division gives
            // the row: i = 5 is in column 1 of row 1, so x = 2 + 4 + 2 = 8 and y = -40.4 + 4.1 =
            // -36.3.
            var (x, y) = (2 + i % 4 * 4 + i / 4 % 2 * 2, -40.4f + i / 4 * 4.1f);
            // The same Wave as the cloth, plus 0.45, half the cloth's thickness, puts a spot on
            // its front.
            using (c.At(1.6f + x, y, Wave(x) + 0.45f, MathF.Cos(x * 0.5f) * -38))
                c.Ball(White, default, new Vector3(1, 1, 0.4f));
        }

        static float Wave(float x) => MathF.Sin(x * 0.5f) * 1.5f;
    });

    private static void PoleOf(Clay c, float high)
    {
        // The bends are at fractions of the height, so that the long flagpole and the shorter
        // broomstick are crooked in the same way.
        c.Bend(Pole, 1.15f, 0.95f, 0, new(0, 0, 0), new(0.3f, -high * 0.4f, 0), new(-0.2f, -high * 0.75f, 0), new(0, -high, 0));
        c.Ball(Brass, new(0, -high - 0.6f, 0), 1.8f);
    }

    /// <summary>A flagpole and a palm: it sweeps.</summary>
    public static Sculpture Broom { get; } = new(c =>
    {
        using (c.At(0, -17, 0))
            PoleOf(c, 30);
        // Turned over, the fan reaches 7 + 15 = 22 down from here, so the broom stands on its
        // blades. Pole and fan overlap between about -23 and -17, and the spotted bands cover that
        // joint.
        using (c.At(0, -22, 0.6f, roll: 180))
            SweepingFan(c);
        for (var i = 0; i < 4; i++)
            c.Hoop(Dots, -18.4f - i * 0.9f, 1.7f, 0.55f);
        c.Bow(Dots, new(0, -19.8f, 2), 3.4f);
    });

    /// <summary>Whole, with frost on it.</summary>
    public static Sculpture Melon { get; } = new(c =>
    {
        Material rind = Glaze(new(48, 132, 66)), frost = new(new(226, 236, 244), Grain.Plaster, 1, 0.8f);
        c.Ball(rind, new(0, -11, 0), new Vector3(14, 11, 11.4f));
        // Kept before anything else is added: stripes and frost are laid on the rind and need it,
        // not the piece before them.
        var skin = c.Last;
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            c.Bend(Glaze(new(26, 84, 48)), 0.4f, 0.4f, 0, [.. Enumerable.Range(0, 9).Select(step =>
            {
                // The cosine takes x from 0.99 to -0.99, so the stripes stop just short of the
                // melon's ends. The wave moves every other point sideways, across the stripe,
                // which makes it zigzag.
                var (x, wave) = (MathF.Cos((step + 0.4f) * MathF.PI / 8.8f), step % 2 * 0.16f);
                return c.Skin(new(x * 11, -11, 0), new(x * 0.6f, -cos - sin * wave, sin - cos * wave), skin);
            })]);
        }
        c.Bend(Stalk, 0.9f, 0.6f, 0, new(13, -12.6f, 0), new(16, -14, 0), new(16.6f, -17, 0));
        foreach (var (x, z, size) in new[] { (-5f, 2f, 9f), (4, 3, 8), (10, 2, 5), (-11, 3, 4) })
            c.Blush(rind, new(232, 242, 250, 235), new(x, -21, z), size);
        // 2.4 radians is close to the golden angle, so the sixteen flakes spread round the top
        // without forming rows.
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            c.Ball(frost, c.Skin(new(sin * 8, -12, 0), new(sin * 0.5f, -1, cos * 0.55f + 0.2f), skin), new Vector3(0.9f + i % 3 * 0.4f, 0.45f, 0.9f));
        }
    });

    /// <summary>Four slices, so cold that they smoke.</summary>
    public static Sculpture Slices { get; } = new(c =>
    {
        for (var i = 0; i < 4; i++)
            using (c.At(i * 6.6f - 10, 0, i % 2 * 3 - i, i * 10 - 24, 0, i * 3 - 5))
            {
                // Rind, white and red are cut from smaller and smaller outlines but get thicker,
                // 2.9, 3.1 and 3.4, so each shows on the face and leaves a rim of the one before.
                c.Cut(Glaze(new(48, 132, 66)), "M-10 -12C-9.4 -3.4 -5 0 0 0C5 0 9.4 -3.4 10 -12Z", 2.9f, 0.5f);
                c.Cut(White, "M-9.2 -12.2C-8.4 -4.4 -4.6 -1.3 0 -1.3C4.6 -1.3 8.4 -4.4 9.2 -12.2Z", 3.1f, 0.4f);
                c.Cut(Glaze(new(232, 62, 66)), "M-8.4 -12.4C-7.6 -5.2 -4.2 -2.3 0 -2.3C4.2 -2.3 7.6 -5.2 8.4 -12.4Z", 3.4f, 0.5f);
                // The seeds follow the curve of the slice: the middle one is at -8.4, the outer
                // ones 4 * 0.6 = 2.4 higher.
                for (var seed = 0; seed < 5; seed++)
                    c.Ball(Dark, new(seed * 2.7f - 5.4f, -8.4f + (seed - 2) * (seed - 2) * -0.6f, 1.8f), new Vector3(0.5f, 0.9f, 0.4f));
            }
    });

    // ---- over the gorge

    public static Sculpture RustyKey { get; } = new(c => Key(c, Rust));
    public static Sculpture BrightKey { get; } = new(c => Key(c, Steel.Lit(0.34f)));

    /// <summary>Its bow is a clover leaf.</summary>
    private static void Key(Clay c, Material metal)
    {
        // Three rings that touch make the clover. Both keys come through here and differ in their
        // metal alone, so they can be seen to be one key.
        foreach (var (x, y) in new[] { (-2.9f, -17.4f), (2.9f, -17.4f), (0f, -21.4f) })
            c.Ring(metal, new(x, y, 0), 2.4f, 0.85f);
        c.Rod(metal, 1.1f, 1, 0, new(0, -15.6f, 0), new(0, -0.6f, 0));
        c.Hoop(metal.Lit(0.1f), -14.6f, 1.4f, 0.5f);
        c.Hoop(metal.Lit(0.1f), -12.8f, 1.3f, 0.4f);
        c.Block(metal, new(2.6f, -2.6f, 0), new(4, 1.7f, 1.5f), 0.3f);
        c.Block(metal, new(2.2f, -5.4f, 0), new(3.2f, 1.7f, 1.5f), 0.3f);
        c.Block(metal, new(3.4f, -4, 0), new(1.4f, 4, 1.5f), 0.3f);
    }

    /// <summary>One of two that held a mule: bent like a bow, with a ring for the harness. It broke where it left the cart.</summary>
    public static Sculpture Shaft { get; } = new(c =>
    {
        Material pale = new(new(214, 180, 134), Grain.Wood, 1, 1), iron = Material.Iron.Lit(0.3f);
        c.Bend(pale, 3, 2, 0, new(0, -6, 0), new(1.4f, -20, 0), new(0.6f, -36, 0), new(-5, -50, 0));
        // Splinters of the broken end. They start inside the wood, at -7, and end at different
        // heights, from -1.4 to 4.4, so the break is ragged.
        foreach (var (x, z, low) in new[] { (-1.9f, 0.6f, 3f), (-0.6f, 1.6f, -1.4f), (0.7f, 1.2f, 4.4f), (2, 0.2f, 0.4f), (0, -1.4f, 2.4f) })
            c.Rod(Fresh, 1.2f, 0.15f, 0.2f, new(x * 0.8f, -7, z), new(x, low, z));
        c.Turned(iron, "M0 -12L3.5 -12L3.4 -16L0 -16Z", 0.4f);
        c.Turned(iron, "M0 -33L3.5 -33L3.3 -37L0 -37Z", 0.4f);
        // The ring hangs on the upper band: it is level with the band's middle, and its inner
        // side, at 6.4 - 3.2 = 3.2, is within the band's radius.
        c.Ring(iron.Lit(0.2f), new(6.4f, -35, 0.6f), 3.2f, 0.9f);
        // The cap leans with the wood, which goes 5.6 to the left over its last 14, or about 22
        // degrees.
        using (c.At(-5, -50, 0, 0, 0, -20))
            c.Turned(iron, "M0 4L2.6 4L2.4 -1L0 -2.4Z", 0.6f);
    });

    public static Sculpture Stick { get; } = new(c =>
    {
        c.Rod(Oak.Lit(0.06f), 1.6f, 1.6f, 0, new(0, -0.6f, 0), new(0, -19, 0));
        c.Turned(Fresh, "M0 -18.6L1.6 -18.6L1.5 -20.6L0 -20.6Z", 0.2f);
        c.Turned(Material.Iron.Lit(0.3f), "M0 0.4L2 0.4L2 -2.6L0 -2.6Z", 0.4f);
    });

    /// <summary>It kept a barrel shut, and has drunk a little.</summary>
    public static Sculpture Peg { get; } = new(c =>
    {
        c.Turned(Oak.Lit(0.18f), "M0 0L1.7 0L3 -13L0 -13Z", 0.3f);
        c.Turned(Fresh, "M0 -12.8L2.9 -12.8L2.9 -13.4L0 -13.4Z", 0.1f);
        c.Hoop(Glaze(new(140, 36, 62)), -1, 1.6f, 0.5f);
    });

    /// <summary>An iron hub with a square hole; a peg in it, and at its other end a stick to hold on to.</summary>
    public static Sculpture Crank { get; } = new(c =>
    {
        HubWithPeg(c);
        // The handle points at the viewer, near the peg's thin end, which is at -23. It is the
        // same Stick, made smaller.
        using (c.At(0, -21.2f, 0.6f, nod: 90, scale: 0.64f))
            c.Put(Stick);
    });

    public static void HubWithPeg(Clay c)
    {
        Hub(c);
        // The peg goes in with its thick end down: that end gets to about -9.6, just below the
        // hub's top at -10.5, and so the two hold together.
        using (c.At(0, -23, 0, roll: 180))
            c.Put(Peg);
    }

    /// <summary>Square outside and inside.</summary>
    public static void Hub(Clay c)
    {
        var iron = Steel.Lit(-0.1f);
        c.Block(iron, new(0, -6, 0), new(9, 9, 6), 1.2f);
        // The square hole is open at the front and ends inside the hub: it goes back to z 0.5,
        // while the hub goes back to -3. The ring round it is added later and stays whole.
        c.Block(iron.Lit(-0.7f), new(0, -6, 3), new(5, 5, 5), 0.2f, cut: true);
        c.Ring(iron.Lit(0.2f), new(0, -6, 3), 4, 0.5f);
        c.Block(iron.Lit(0.08f), new(0, -6, -8), new(5, 5, 11), 0.4f);
    }

    // ---- forty cages

    public static Sculpture Chisel { get; } = new(c =>
    {
        c.Cut(Steel.Lit(0.14f), "M-2.2 0L2.2 0L2 -11L0.9 -13L-0.9 -13L-2 -11Z", 1.1f, 0.2f);
        // The ground edge is thicker than the blade, 1.3 to 1.1, or it would be hidden inside it.
        c.Cut(Steel.Lit(0.4f), "M-2.2 0L2.2 0L2.2 -2L-2.2 -2Z", 1.3f, 0.1f);
        c.Turned(Brass, "M0 -12.6L1.7 -12.6L2.1 -14.6L0 -14.6Z", 0.3f);
        c.Turned(Glaze(new(214, 96, 54)), "M0 -14.6L1.9 -14.6C3 -17 2.9 -20.6 2.4 -23.6L0 -23.6Z", 0.5f);
        c.Turned(Steel, "M0 -23.2L2.7 -23.2L2.5 -25L0 -25.2Z", 0.4f);
    });

    /// <summary>With a flat grip, as broad as the hands here, and a string to hang it up.</summary>
    public static Sculpture Hammer { get; } = new(c =>
    {
        c.Put(Finds.Hammer);
        c.Block(Glaze(new(66, 138, 146)), new(0, -5.4f, 0), new(6.2f, 11, 3.8f), 0.8f);
        foreach (var y in new[] { -8.4f, -6.2f })
            c.Block(Glaze(Cream), new(0, y, 0), new(6.4f, 1, 4), 0.4f);
        // Both ends of the string are inside the grip, and the loop hangs below it.
        c.Bend(Twine, 0.45f, 0.45f, 0, new(-1.4f, -0.6f, 0), new(-3, 3.4f, 0), new(0, 5.4f, 0), new(3, 3.4f, 0), new(1.4f, -0.6f, 0));
    });

    /// <summary>Far too long, with more and more holes.</summary>
    public static Sculpture Belt { get; } = new(c =>
    {
        using var up = c.At(0, -8, 0);
        // One belt, rolled up: three bands scaled by 1, 0.84 and 0.68, so each fits inside the one
        // before with a gap between.
        for (var i = 0; i < 3; i++)
            using (c.At(i * 0.4f, 0, 0, 0, 90, 0, 1 - i * 0.16f))
                c.Turned(Belting.Lit(i * 0.05f), "M7.7 -2.4L8.6 -2.4L8.6 2.4L7.7 2.4Z", 0.3f);
        c.Bend(Belting, 2.2f, 2, 0, new(8.4f, 1, 2), new(11, 4, 4), new(13, 7, 7));
        using (c.At(0, 0, 8.8f))
        {
            c.Block(Brass, default, new(7, 7.4f, 1.2f), 0.8f);
            // Deeper than the buckle, 3 to 1.2, so the hole goes right through. The tongue is laid
            // across it afterwards and isn't cut.
            c.Block(Brass, default, new(4, 4.4f, 3), 0.4f, cut: true);
            c.Rod(Brass.Lit(0.1f), 0.5f, 0.5f, 0, new(-2.6f, 0, 0.5f), new(2.8f, 0, 0.9f));
        }
        for (var i = 0; i < 5; i++)
            c.Ball(Dark, new(4.6f + i * 0.9f, 0, 7.6f - i * 1.1f), new Vector3(0.45f, 0.6f, 0.5f));
    });

    /// <summary>Long, for a deep kettle.</summary>
    public static Sculpture Spoon { get; } = new(c =>
    {
        var silver = Steel.Lit(0.26f);
        c.Ball(silver, new(0, -4.8f, 0), new Vector3(3.6f, 4.9f, 1.7f));
        c.Rod(silver, 0.9f, 0.8f, 1, new(0, -9, 0), new(0, -27, -0.4f));
        // Hollows the bowl from the front, back to z 1.7 - 1.4 = 0.3; the bowl goes back to -1.7,
        // so there is metal left behind.
        c.Ball(silver, new(0, -4.8f, 1.7f), new Vector3(2.9f, 4.1f, 1.4f), join: 0.2f, cut: true);
        c.Ball(silver, new(0, -28, -0.4f), new Vector3(1.7f, 2.4f, 0.8f), join: 0.8f);
    });

    /// <summary>It has nothing to say: somebody took its clapper.</summary>
    public static Sculpture Bell { get; } = new(c =>
    {
        c.Bend(Brass.Lit(-0.1f), 0.9f, 0.9f, 0, new(-2.6f, -13.4f, 0), new(-2.4f, -16.6f, 0), new(2.4f, -16.6f, 0), new(2.6f, -13.4f, 0));
        c.Turned(Brass, "M0 0L7.8 0C6.8 -3 6.6 -9 5 -12C4 -13.6 2 -14 0 -14Z", 0.6f);
        // The hollow starts at 1, below the rim, so the bell is open underneath, and ends at -12,
        // which leaves 2 of brass at the top for the handle.
        c.Turned(Brass.Lit(-0.4f), "M0 1L6.6 1C5.8 -3 5.6 -8 4 -11L0 -12Z", 0.3f, cut: true);
        c.Hoop(Brass.Lit(0.16f), -0.6f, 7.7f, 0.7f);
        c.Hoop(Brass.Lit(0.1f), -4.6f, 6.9f, 0.35f);
        using (c.At(0, -6, 6.8f, nod: -6))
            c.Heart(Glaze(Red), default, 2.2f);
    });
}
