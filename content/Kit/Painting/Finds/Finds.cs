/*
 * Models household objects as static properties, each keeping one Sculpture whose recipe adds
 * rods, bends, turned profiles, blocks and cuts to a surface c. Paired parts are often drawn in a
 * loop over side -1 and 1, which mirrors their x. Round parts that face the viewer, such as the
 * clock and the camera lens, are built inside an At frame tipped by 90 degrees, where local -y
 * points along +z. Two members serve the recipes: a shared enamel material, and a lookup for
 * points on the boot's surface, used once its leather is in place.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for, in their true sizes. They stand on the ground and face the viewer.</summary>
public static partial class Finds
{
    /// <summary>
    /// Static initialisers run in the order they are written, so this stays above the sculptures
    /// whose recipes use it. Teapot takes it as it is; AlarmClock recolours it through Of.
    /// </summary>
    private static readonly Material Enamel = Glaze(new(120, 168, 172));

    public static Sculpture Teapot { get; } = new(c =>
    {
        c.Turned(Enamel, "M0 0L6 0C13 -3 13 -13 6 -16L0 -16Z");
        c.Bend(Enamel, 2.4f, 1.5f, 1.6f, new(8, -5, 0), new(14, -7.4f, 0), new(16, -13, 0), new(19.4f, -17, 0));
        // Trims the spout level at y -20.2 + 4 = -16.2. The block starts at x 14, beyond the
        // belly's widest radius of 11.25, so only spout is lost. The narrow dark cutter then opens
        // the mouth at that same height.
        c.Block(Enamel, new(20, -20.2f, 0), new(12, 8, 8), 0.2f, cut: true);
        using (c.At(18.7f, -16.2f, 0, roll: 40))
            c.Turned(Dark, "M0 3L1 3L1 -3L0 -3Z", 0.1f, cut: true);          // open, and ready to pour
        c.Bend(Enamel, 1.1f, 1.1f, 1, new(-8.6f, -13, 0), new(-15, -14.4f, 0), new(-17, -9, 0), new(-10.4f, -4, 0));
        c.Turned(Enamel.Lit(0.16f), "M0 -15.6L6.6 -15.6C6 -18 3 -19.4 0 -19.6Z");
        c.Ball(Brass, new(0, -20.8f, 0), 1.7f);
        c.Turned(Brass, "M6 -15.2L7.4 -15.2L7.4 -16.2L6 -16.2Z", 0.2f);
    });

    public static Sculpture Boot { get; } = new(c =>
    {
        c.Rod(Hide, 6.4f, 5, 0, new(-5, -26, 0), new(-5, -8, 0));
        c.Ball(Hide, new(1, -5.4f, 0), new Vector3(10, 5.6f, 4.8f), join: 4);
        c.Ball(Hide, new(8.6f, -4.6f, 0), new Vector3(6, 4.6f, 5.2f), join: 3);
        // Hollows the top of the leg down to -33 + 9 = -24, with a radius of 5.4 inside leather of
        // 6.4. The dark ball further down spans -27.4 to -23.4 and covers the floor of the hollow,
        // so it has to come after this cut.
        c.Ball(Hide, new(-5, -33, 0), new Vector3(5.4f, 9, 5.4f), join: 0.6f, cut: true);
        using (c.At(-5, -27.4f, 0, 0, 90))
            c.Ring(Hide.Lit(-0.25f), default, 5.8f, 0.9f);
        c.Ball(Dark, new(-5, -25.4f, 0), new Vector3(5.2f, 2, 5.2f));
        c.Block(Dark, new(2.4f, -1, 0), new(25, 2, 10.4f), 0.9f);
        c.Block(Dark, new(-6.4f, -1.6f, 0), new(7, 3.2f, 9.6f), 0.6f);
        // Six pairs of eyelet points are looked up on the leather. ToArray makes all twelve
        // lookups finish before the first lace is added, so the laces cannot alter the surface
        // being measured.
        var lace = Enumerable.Range(0, 6).Select(i => (Left: Instep(c, i, -1.9f), Right: Instep(c, i, 1.9f))).ToArray();
        // Each step crosses to the pair above, so five steps use up six pairs; running to i = 5
        // would read past the end.
        for (var i = 0; i < 5; i++)
        {
            c.Rod(White, 0.4f, 0.4f, 0, lace[i].Left, lace[i + 1].Right);
            c.Rod(White, 0.4f, 0.4f, 0, lace[i].Right, lace[i + 1].Left);
            c.Ball(Brass, lace[i].Left, 0.6f);
            c.Ball(Brass, lace[i].Right, 0.6f);
        }
        c.Bend(White, 0.4f, 0.4f, 0, lace[5].Right, lace[5].Right + new Vector3(2, 2, 2),
            lace[4].Right + new Vector3(1.4f, 2, 2.6f), lace[3].Right + new Vector3(1, 2, 2));
    });

    /// <summary>
    /// Asks c.Skin for a surface point, starting inside the leg and heading forward and slightly
    /// up. Steps climb by 2.4, from y -9 at step 0 to -21 at step 5. The answer depends on what c
    /// already holds, so call it after the leather is added.
    /// </summary>
    private static Vector3 Instep(Clay c, int step, float z) => c.Skin(new(-5, -9 - step * 2.4f, z), new(1, -0.3f, 0));

    public static Sculpture AlarmClock { get; } = new(c =>
    {
        using (c.At(0, -8.4f, 0, 0, 90))
        {
            c.Turned(Enamel.Of(new(178, 58, 50)), "M0 -3L6.8 -3C8 -3 8 3 6.8 3L0 3Z", 0.4f);
            c.Turned(Brass, "M6 -3.8L7.3 -3.8L7.3 -2.8L6 -2.8Z", 0.3f);
            c.Turned(White, "M0 -3.5L6.2 -3.5L6.2 -3L0 -3Z", 0.1f);
        }
        // Turning the frame by i x 30 moves one local point round the dial, and marks 0, 3, 6 and
        // 9 come out larger. They sit at z 3.6, just in front of the white face, which local y
        // -3.5 puts at z 3.5.
        for (var i = 0; i < 12; i++)
            using (c.At(0, -8.4f, 3.6f, roll: i * 30))
                c.Ball(Dark, new(0, -5.1f, 0), i % 3 == 0 ? 0.5f : 0.3f);
        c.Rod(Dark, 0.4f, 0.2f, 0, new(0, -8.4f, 4), new(2.4f, -10.2f, 4));
        c.Rod(Dark, 0.3f, 0.2f, 0, new(0, -8.4f, 4.2f), new(-1.4f, -12.4f, 4.2f));
        foreach (var side in new[] { -1, 1 })
        {
            using (c.At(side * 4.6f, -17, 0, roll: side * 28))
                c.Turned(Brass, "M0 0L3.5 0.6C3.3 -2.4 1.6 -3.4 0 -3.4Z", 0.2f);
            c.Rod(Brass, 0.5f, 0.5f, 0, new(side * 3.4f, -15, 0), new(side * 4.6f, -17.4f, 0));
            c.Rod(Brass, 0.9f, 0.6f, 0, new(side * 4, -3, 0), new(side * 6, -0.6f, 0));
        }
        c.Rod(Steel, 0.3f, 0.3f, 0, new(0, -15, 0), new(0, -19, 0));
        c.Ball(Steel, new(0, -19, 0), new Vector3(1.4f, 0.8f, 0.8f));
        c.Bend(Brass, 0.4f, 0.4f, 0, new(-4.4f, -20, 0), new(-3, -23, 0), new(3, -23, 0), new(4.4f, -20, 0));
    });

    public static Sculpture Trumpet { get; } = new(c =>
    {
        // The roll of -90 points the bell to the right: its lip lands at x 25 and its narrow end
        // at 24 - 14 = 10, overlapping the tube that starts at 12. The profile goes out and back
        // along two curves, which leaves a thin open shell.
        using (c.At(24, -7, 0, roll: -90))
            c.Turned(Brass, "M5.6 1L6.3 1C4.2 -2 2.4 -5 1.2 -14L0.5 -14C1.4 -5 3.4 -1 5.6 1Z", 0.15f);
        c.Bend(Brass, 0.8f, 0.8f, 0, new(12, -7, 0), new(-8, -7, 0), new(-12, -5, 0.6f), new(-8, -2.4f, 1), new(8, -2.4f, 1),
            new(11.4f, -5, 1), new(8, -7.6f, 1.6f), new(-20, -7.6f, 1.6f));
        using (c.At(-21, -7.6f, 1.6f, roll: 90))
            c.Turned(Steel, "M0 -2L0.7 -2L1.3 2L0 2Z", 0.15f);
        for (var i = 0; i < 3; i++)
        {
            c.Rod(Brass.Lit(0.1f), 1.15f, 1.15f, 0, new(-3.4f + i * 2.9f, -9.4f, 1), new(-3.4f + i * 2.9f, -1.2f, 1));
            c.Rod(Steel, 0.4f, 0.4f, 0, new(-3.4f + i * 2.9f, -12, 1), new(-3.4f + i * 2.9f, -9, 1));
            c.Ball(White, new(-3.4f + i * 2.9f, -12.2f, 1), new Vector3(1.1f, 0.5f, 1.1f));
        }
    });

    public static Sculpture Binoculars { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 4.3f, 0, 0, roll: side * 3))
            {
                c.Turned(Dark, "M0 0L3.7 0L3.7 -4L2.9 -9L2.6 -14L0 -14Z", 0.3f);
                c.Turned(Brass, "M0 0.2L4 0.2L4 -1.4L0 -1.4Z", 0.2f);
                c.Turned(Brass, "M0 -8.6L3.2 -8.6L3.2 -9.4L0 -9.4Z", 0.2f);
                c.Turned(Dark.Lit(0.1f), "M0 -14L2.4 -14L2.9 -17L0 -17Z", 0.3f);
            }
        c.Block(Brass, new(0, -11.4f, 0), new(5, 1.4f, 1.8f), 0.5f);
        c.Block(Brass, new(0, -6, 0), new(5, 1.4f, 1.8f), 0.5f);
        c.Rod(Brass, 1.1f, 1.1f, 0, new(0, -13.6f, 0), new(0, -5, 0));
        c.Bend(Hide, 0.6f, 0.6f, 0, new(-6.8f, -11, 0), new(-11, -7, 3), new(-9, -1, 7), new(0, -0.7f, 9), new(8, -0.7f, 6),
            new(10, -6, 2), new(6.8f, -11, 0));
    });

    public static Sculpture Umbrella { get; } = new(c =>
    {
        var cloth = Cloth(new(58, 104, 92));
        c.Rod(Steel, 0.5f, 0.3f, 0, new(0, -12, 0), new(0, 0, 0));
        c.Garment(cloth, 1.3f, 0, (new(0, -58, 0), 2.4f, 2.4f), (new(0, -50, 0), 4.4f, 4.4f), (new(0, -30, 0), 3.4f, 3.4f),
            (new(0, -8, 0), 1.1f, 1.1f));
        // The strap must stay wider than the cloth beneath it, or it would vanish inside. Between
        // 4.4 at y -50 and 3.4 at -30, the cloth's radius is about 4.15 at -45, against the
        // strap's 4.5.
        c.Garment(cloth.Lit(-0.2f), 0, 0, (new(0, -45, 0), 4.5f, 4.5f), (new(0, -42.6f, 0), 4.3f, 4.3f));
        c.Ball(Brass, new(1.6f, -43.8f, 4), 0.8f);
        c.Bend(Oak, 1, 1.1f, 0, new(0, -56, 0), new(0, -70, 0), new(3, -76, 0), new(8, -76, 0), new(10, -70, 0));
    });

    public static Sculpture KeyRing { get; } = new(c =>
    {
        c.Ring(Steel, new(0, -13, 0), 3.6f, 0.35f);
        // The turn also shifts each key in depth, from -0.56 to 0.6, so the fanned keys do not lie
        // in one plane. Scaling both offset and width by bit keeps the teeth rooted in the shaft:
        // at 0.7 the lower one runs from 0.14 to 1.54.
        foreach (var (turn, metal, bit) in new[] { (-28, Brass, 1f), (2, Steel, 0.7f), (30, Material.Copper, 1.2f) })
            using (c.At(0, -10, turn * 0.02f, 20 - turn, 0, turn))
            {
                c.Ring(metal, new(0, 1.4f, 0), 1.7f, 0.5f);
                c.Rod(metal, 0.55f, 0.5f, 0.6f, new(0, 3.2f, 0), new(0, 10, 0));
                c.Block(metal, new(1.2f * bit, 8.8f, 0), new(2 * bit, 1, 0.7f), 0.2f);
                c.Block(metal, new(1 * bit, 6.9f, 0), new(1.6f * bit, 0.9f, 0.7f), 0.2f);
            }
    });

    public static Sculpture Honey { get; } = new(c =>
    {
        c.Turned(new(new(190, 98, 22), Grain.None, 1, 0, 1), "M0 0L4.6 0C5.2 -0.6 5.2 -8.4 4.2 -10L0 -10Z", 0.5f);
        c.Garment(Cloth(Red), 0.7f, 0, (new(0, -13.4f, 0), 3.6f, 3.6f), (new(0, -12.4f, 0), 4.3f, 4.3f),
            (new(0, -9.6f, 0), 5.8f, 5.8f));
        using (c.At(0, -11.4f, 0, 0, 90))
            c.Ring(White, default, 4.5f, 0.35f);
        c.Garment(Material.Parchment, 0, 0, (new(0, -8, 0), 5.65f, 5.65f), (new(0, -2, 0), 5.8f, 5.8f));
        // The block reaches forward to z -4 + 7 = 3, so of the paper sleeve only the part in front
        // of that stays as a label, about 5 to each side of the middle.
        c.Block(Brass, new(0, -5, -4), new(14, 10, 14), 0.2f, cut: true);
        using (c.At(0, -5, 5.7f))
            c.Cut(Brass.Lit(-0.1f), "M0 -1.9L1.6 -0.95L1.6 0.95L0 1.9L-1.6 0.95L-1.6 -0.95Z", 0.5f, 0.1f);
    });

    public static Sculpture Camera { get; } = new(c =>
    {
        c.Block(Dark, new(0, -4.4f, 0), new(14.4f, 8.2f, 4.4f), 0.9f);
        c.Block(Steel, new(0, -8.9f, 0), new(14, 1.8f, 4), 0.6f);
        c.Block(Steel, new(0, -0.6f, 0), new(14, 1.1f, 4), 0.4f);
        c.Block(Steel, new(0, -10.2f, 0), new(4.6f, 2, 3.4f), 0.5f);
        c.Block(Dark, new(0, -10.2f, 1.6f), new(2.6f, 1.1f, 0.6f), 0.2f);
        c.Turned(Steel, "M0 -11L1.2 -11L1.2 -9L0 -9Z", 0.2f);
        using (c.At(0, -4.6f, 2, 0, 90))
        {
            c.Turned(Steel, "M0 0L3.5 0L3.5 -1.6L3 -1.6L3 -3.4L2.4 -3.4L2 -2L0 -2Z", 0.15f);
            c.Ball(new(new(56, 66, 120), Grain.None, 1, 0, 1), new(0, -1.6f, 0), new Vector3(2.1f, 1.2f, 2.1f));
        }
        foreach (var x in new[] { -5.2f, 5.2f })
            using (c.At(x, -10.2f, 0))
                c.Turned(Steel, "M0 0L1.4 0L1.4 -1.2L0 -1.2Z", 0.2f);
        c.Bend(Hide, 0.5f, 0.5f, 0, new(-7, -8, 0), new(-10, -5, 2), new(-9, -0.6f, 6), new(0, -0.5f, 8), new(9, -0.6f, 5),
            new(10, -4, 2), new(7, -8, 0));
    });

    public static Sculpture Doll { get; } = new(c =>
    {
        var (skin, yarn, dress) = (Material.Linen.Of(new(236, 200, 166)), Cloth(new(190, 84, 44)), Cloth(new(92, 124, 172)));
        c.Garment(dress, 1, 0, (new(0, -14.6f, 0), 2, 1.8f), (new(0, -12.4f, 0), 3.8f, 2.8f), (new(0, -8.6f, 0), 3.4f, 3),
            (new(0, -1, 1.6f), 6.6f, 6.4f));
        c.Ball(skin, new(0, -18.8f, 0), new Vector3(4.8f, 4.7f, 4.2f));
        // The hair is larger than the head but set 0.9 back, so its front stops at z 3.3 while the
        // face comes out to 4.2.
        c.Ball(yarn, new(0, -19.8f, -0.9f), new Vector3(5.2f, 4.9f, 4.2f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(White, 1.7f, 1.5f, 0, new(side * 2.2f, -4, 1), new(side * 4, -1.8f, 10));
            c.Ball(Dark, new(side * 4.2f, -2.4f, 11.4f), new Vector3(1.8f, 2.6f, 1.8f));
            c.Rod(skin, 1.4f, 1.5f, 0, new(side * 3.4f, -12.4f, 0), new(side * 6.4f, -7, 2.4f));
            c.Ball(dress, new(side * 3.8f, -12.4f, 0.2f), 2);
            c.Bend(yarn, 1.3f, 0.6f, 0, new(side * 0.6f, -23.8f, 2), new(side * 3.6f, -22.4f, 2.6f), new(side * 5, -19, 1.6f));
            for (var i = 0; i < 3; i++)
                c.Ball(yarn, new(side * (5.6f + i * 0.3f), -17 + i * 2.1f, 1), 1.4f - i * 0.1f, join: 0.4f);
            c.Ball(Cloth(Red), new(side * 6.2f, -11.2f, 1.2f), new Vector3(1.5f, 0.7f, 1));
            c.Ball(Dark, new(side * 1.8f, -18.6f, 4), new Vector3(0.75f, 0.75f, 0.35f));
            c.Blush(skin, new(224, 96, 84, 170), new(side * 2.8f, -17, 3.4f), 1.6f);
        }
        c.Bend(Cloth(Red), 0.2f, 0.2f, 0, new(-1.2f, -16.8f, 4), new(0, -16.3f, 4.1f), new(1.2f, -16.8f, 4));
    });

    public static Sculpture Padlock { get; } = new(c =>
    {
        c.Bend(Steel, 0.8f, 0.8f, 0, new(-2.5f, -6, 0), new(-2.5f, -9.4f, 0), new(-1.4f, -11.4f, 0), new(1.4f, -11.4f, 0),
            new(2.5f, -9.4f, 0), new(2.5f, -6, 0));
        c.Block(Brass, new(0, -3.6f, 0), new(8.4f, 7.2f, 3), 1.1f);
        c.Block(Brass.Lit(-0.3f), new(0, -6.4f, 0), new(8.7f, 0.8f, 3.3f), 0.3f);
        c.Ball(Dark, new(0, -4, 1.5f), new Vector3(0.8f, 0.8f, 0.3f));
        c.Block(Dark, new(0, -2.7f, 1.5f), new(0.7f, 2.2f, 0.5f), 0.1f);
    });

    public static Sculpture Thread { get; } = new(c =>
    {
        c.Turned(Oak, "M0 0L2.7 0L2.7 -0.8L1.6 -1.6L1.6 -6.4L2.7 -7.2L2.7 -8L0 -8Z", 0.2f);
        c.Ball(Dark, new(0, -8.2f, 0), new Vector3(0.7f, 0.6f, 0.7f), cut: true);
        // Nine windings lie between the flanges, at y -1.9 to -6.06. Even ones are tipped by 87
        // degrees and odd ones by 93, so neighbours slant opposite ways, and the sine swells the
        // radius from 2.2 at the ends to 2.4 in the middle.
        for (var i = 0; i < 9; i++)
            using (c.At(0, -1.9f - i * 0.52f, 0, 0, 90 + (i % 2 * 2 - 1) * 3))
                c.Ring(Cloth(Red), default, 2.2f + 0.2f * MathF.Sin(i * 0.4f), 0.34f);
        c.Bend(Cloth(Red), 0.17f, 0.17f, 0, new(2.4f, -3, 0.6f), new(4, -0.4f, 2), new(6.4f, -0.2f, 0.6f), new(8, -0.2f, 2.4f),
            new(10.6f, -0.2f, 1.4f));
    });
}
