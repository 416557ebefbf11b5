/*
 * Models the small things that lie in the lost property drawer, out of balls, rods, blocks and
 * turned profiles. Each sculpture stands about x = 0 with its foot near y = 0, and up is negative,
 * so whoever places one gives the spot it stands on. LostThings hides them among the jumble,
 * except the whale, which WhaleOnTheCoin paints by itself.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>What people forget in a library.</summary>
internal static class LostFinds
{
    /// <summary>
    /// Declared before the sculptures, because static members are set from top to bottom and the
    /// recipes below use both.
    /// </summary>
    private static readonly Material Steel = Material.Steel.Lit(0.1f), Brass = Material.Brass;

    /// <summary>A money box: a slot in its back, and a smile.</summary>
    public static Sculpture Whale { get; } = new(c =>
    {
        Material china = new(new(176, 208, 236), Grain.None, Gloss: 0.6f), belly = china.Lit(0.5f),
            dark = new(new(44, 50, 78), Grain.None, Gloss: 0.5f);
        // The middle lies at -11 and the half height is 11, so the belly just touches the ground
        // and the back ends at -22.
        c.Ball(china, new(0, -11, 0), new Vector3(17, 11, 10));
        c.Rod(china, 6, 2.4f, 6, new(11, -10, 0), new(21, -13, 0), new(26, -21, 0));
        foreach (var side in new[] { -1, 1 })
            c.Ball(china, new(26 + side * 4.6f, -24, 0), new Vector3(5.4f, 2.6f, 2.4f), join: 2);
        c.Ball(belly, new(-2, -6.4f, 1.4f), new Vector3(14, 6.4f, 9.4f), join: 0.4f);
        c.Ball(china.Lit(-0.1f), new(3, -5.6f, 10.4f), new Vector3(5, 2.4f, 1.6f), join: 0.6f);
        c.Ball(dark, new(-9.4f, -13, 8), 1.5f);
        // One high about -21.8, so it cuts through the top of the back at -22 and shows as a slot.
        c.Block(dark, new(0, -21.8f, 0), new(8, 1, 2), 0.3f);
    });

    /// <summary>It snows on one tree.</summary>
    public static Sculpture SnowGlobe { get; } = new(c =>
    {
        c.Turned(Material.Mahogany.Lit(0.1f), "M0 0L8 0L6.4 -4.6L0 -4.6Z", 0.5f);
        c.Ball(Makings.White, new(0, -6.4f, 0), new Vector3(5.6f, 2.4f, 5.6f));
        // Three cones, each 4 high. The second starts at -9.6, below the first one's tip at -11,
        // so no gap shows between the tiers. Invariant keeps a decimal point in the path where the
        // computer's language would write a comma.
        foreach (var (y, wide) in new[] { (-7f, 3.6f), (-9.6f, 2.8f), (-12, 1.9f) })
            c.Turned(Makings.Glaze(new(44, 128, 84)), FormattableString.Invariant($"M0 {y}L{wide} {y}L0.4 {y - 4}L0 {y - 4}Z"), 0.3f);
        for (var i = 0; i < 12; i++)
        {
            // A step of 2.4 radians, about 137.5 degrees, spreads the flakes without lining them
            // up. The highest, at -16.8, has its middle 7.53 from that of the glass, whose radius
            // is 7.6, so there is hardly room for more.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            c.Ball(Makings.White, new(sin * 4.8f, -8 - i * 0.8f, cos * 4.8f), 0.4f);
        }
        c.Ball(Material.Glass with { Clear = 0.8f }, new(0, -11, 0), 7.6f);
    });

    public static Sculpture Needle { get; } = new(c =>
    {
        c.Rod(Makings.Glaze(new(196, 96, 200)), 0.75f, 0.75f, 0, new(0, -3, 0), new(0, -26, 0));
        c.Rod(Makings.Glaze(new(196, 96, 200)), 0.75f, 0.2f, 0, new(0, -26, 0), new(0, -29, 0));
        c.Ball(Makings.Glaze(new(240, 200, 96)), new(0, -2, 0), 2);
    });

    public static Sculpture MouthOrgan { get; } = new(c =>
    {
        c.Block(Makings.Glaze(new(160, 44, 44)), new(0, -3, 0), new(19, 3, 5), 0.5f);
        foreach (var y in new[] { -4.8f, -1.2f })
            c.Block(Steel, new(0, y, -0.4f), new(20, 1.7f, 5.4f), 0.8f);
        // Nine holes, 2 apart, from -8 to 8; at 1.2 wide they leave 0.8 between them.
        for (var i = 0; i < 9; i++)
            c.Block(Makings.Dark, new(i * 2 - 8, -3, 2.4f), new(1.2f, 1.5f, 0.7f), 0.1f);
    });

    public static Sculpture Peg { get; } = new(c =>
    {
        // The side turns the lean round as well as the place, so the two halves mirror each other.
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 1.2f, 0, 0, 0, 0, side * 5))
                c.Block(Material.Oak.Lit(0.2f), new(0, -7.6f, 0), new(1.9f, 15, 2.8f), 0.5f);
        c.Ring(Steel, new(0, -8, 0), 1.7f, 0.5f);
        c.Rod(Steel, 0.4f, 0.4f, 0, new(-2.4f, -8, 1.5f), new(2.4f, -8, 1.5f));
    });

    public static Sculpture OperaGlasses { get; } = new(c =>
    {
        foreach (var x in new[] { -4.4f, 4.4f })
            using (c.At(x, 0, 0))
            {
                c.Turned(Makings.Glaze(new(40, 96, 120)), "M0 -1L4 -1L2.8 -12L0 -12Z", 0.5f);
                c.Turned(Brass, "M0 0L4.4 0L4.2 -2.4L0 -2.4Z", 0.4f);
                c.Turned(Brass, "M0 -11L3.2 -11L3.2 -13.4L0 -13.4Z", 0.4f);
                // The hollow is 2.2 wide in an eyepiece of 3.2, which leaves a rim of 1. It runs
                // on to -14, past the end at -13.4, so the eyepiece is open.
                c.Turned(Makings.Dark, "M0 -12L2.2 -12L2.2 -14L0 -14Z", 0.2f, cut: true);
            }
        c.Rod(Brass, 0.9f, 0.9f, 0, new(-3, -6, 0), new(3, -6, 0));
        c.Ball(Brass, new(0, -7, 0), 1.5f);
    });

    public static Sculpture ButterKnife { get; } = new(c =>
    {
        c.Cut(Makings.White, "M-1.3 0C-2 -3 -1.6 -8 -1 -11L1 -11C1.6 -8 2 -3 1.3 0Z", 1.5f, 0.5f);
        // The blade begins at -10.6, inside the handle that ends at -11, so they hold together.
        c.Cut(Steel, "M-0.8 -10.6L0.9 -10.6L1.8 -13L1.9 -21C1.6 -24.4 -0.6 -24 -1.4 -21.4Z", 0.8f, 0.2f);
    });

    public static Sculpture ChristmasBall { get; } = new(c =>
    {
        c.Ball(Makings.Glaze(new(196, 36, 48)) with { Gloss = 1 }, new(0, -5.6f, 0), 5.6f);
        c.Hoop(Brass, -5.6f, 5.5f, 0.5f);
        c.Turned(Brass, "M0 -10.4L1.7 -10.4L1.7 -12.6L0 -12.6Z", 0.3f);
        c.Ring(Brass, new(0, -13.8f, 0), 1.3f, 0.35f);
    });

    public static Sculpture TuningFork { get; } = new(c =>
    {
        c.Ball(Steel, new(0, -1, 0), 1.2f);
        c.Rod(Steel, 0.8f, 0.8f, 0, new(0, -1, 0), new(0, -8, 0));
        // The middle point is the top of the stem, (0, -8, 0), which joins both prongs to it.
        c.Bend(Steel, 0.85f, 0.85f, 0, new(-2.6f, -23, 0), new(-2.6f, -12, 0), new(-1.6f, -9, 0), new(0, -8, 0), new(1.6f, -9, 0), new(2.6f, -12, 0), new(2.6f, -23, 0));
    });

    /// <summary>With an owl, as the machine wants it.</summary>
    public static Sculpture Coin { get; } = new(c =>
    {
        using var up = c.At(0, -4, 0);
        // The disc is turned lying flat, and 90 stands it up to face the viewer. This placing ends
        // with the disc; the rim and the owl are already drawn upright.
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Brass.Lit(0.06f), "M0 -0.6L3.9 -0.6L3.9 0.6L0 0.6Z", 0.2f);
        c.Ring(Brass, default, 3.8f, 0.55f);
        c.Sign(Brass.Lit(-0.34f), "owl", new(0, 0, 0.7f), 4.8f, 0.5f);
    });
}
