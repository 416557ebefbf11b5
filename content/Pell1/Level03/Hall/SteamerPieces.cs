/*
 * Models a toy steamer as eight separate sculptures and once more put together. Each piece is
 * built from simple solids around its own origin, with negative y going up, so that Steamer can
 * set most of them down by the foot. All pairs the pieces with the short names from which other
 * code builds its own. It reads the properties while the class is initialised, so it must stay
 * below them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The model steamer, and how it was taken apart for the journey.</summary>
internal static class SteamerPieces
{
    private static readonly Material Brass = Material.Brass, Oak = Material.Oak.Lit(0.1f),
        Red = new(new(180, 56, 46), Grain.None, 1, 0, 0.45f), Cream = new(new(232, 222, 200), Grain.None, 1, 0, 0.3f),
        Navy = new(new(58, 84, 146), Grain.Cloth), Dark = new(new(46, 42, 56), Grain.None);

    public static Sculpture Hull { get; } = new(c =>
    {
        c.Cut(Brass, "M-19 -9C-10 -7 10 -7 19 -10C18 -5 16 -2 14 0L-14 0C-17 -2 -18.4 -5 -19 -9Z", 8, 2.4f);
        c.Cut(Oak, "M-16 -9.4C-8 -7.8 8 -7.8 15 -9.8L15 -7L-16 -6Z", 6, 0.5f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Red, 0.55f, 0.55f, 0, new(-16.4f, -5, side * 3.6f), new(0, -3.8f, side * 4), new(16, -5.4f, side * 3.6f));
            // Portholes at -10, -5, 0, 5 and 10, on both sides of the hull.
            for (var i = 0; i < 5; i++)
                c.Ball(Dark, new(i * 5 - 10, -6.2f, side * 3.9f), new Vector3(0.7f, 0.7f, 0.4f));
        }
    });

    public static Sculpture Funnel { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L3.4 0L2.8 -12L0 -12Z", 0.4f);
        c.Turned(Dark, "M0 -9L2.1 -9L2.1 -13L0 -13Z", cut: true);
        // At this height the brass is just under 3 in radius, so the band at 3.3 stands out from
        // it.
        c.Turned(Red, "M0 -8.4L3.3 -8.4L3.2 -10.8L0 -10.8Z", 0.3f);
    });

    public static Sculpture Mast { get; } = new(c =>
    {
        c.Rod(Brass, 0.9f, 0.6f, 0, new(0, 0, 0), new(0, -22, 0));
        c.Ball(Brass, new(0, -22.6f, 0), 1.1f);
        foreach (var (y, half) in new[] { (-16f, 5.4f), (-10, 4) })
            c.Rod(Brass.Lit(0.1f), 0.5f, 0.5f, 0, new(-half, y, 0), new(half, y, 0));
        // The ropes run from the top through the ends of both yards, at 5.4 and 4. If a yard
        // changes its height or length, these points must follow.
        foreach (var side in new[] { -1, 1 })
            c.Rod(Cream, 0.25f, 0.25f, 0, new(0, -22, 0), new(side * 5.4f, -16, 0),
                new(side * 4, -10, 0), new(side * 2.4f, -1, 0));
    });

    public static Sculpture Anchor { get; } = new(c =>
    {
        c.Ring(Brass, new(0, -15, 0), 1.7f, 0.55f);
        c.Rod(Brass, 0.9f, 1, 0, new(0, -13, 0), new(0, -1.4f, 0));
        c.Rod(Brass, 0.7f, 0.7f, 0, new(-4, -11, 0), new(4, -11, 0));
        c.Bend(Brass, 0.8f, 1.1f, 0.5f, new(-7, -6.4f, 0), new(-4.6f, -1.6f, 0), new(0, -0.6f, 0),
            new(4.6f, -1.6f, 0), new(7, -6.4f, 0));
        foreach (var side in new[] { -1, 1 })
            c.Cut(Brass, FormattableString.Invariant($"M{side * 7.6f} -9.4L{side * 9} -5L{side * 4.6f} -6Z"), 1.6f, 0.3f);
    });

    public static Sculpture Wheelhouse { get; } = new(c =>
    {
        c.Block(Brass, new(0, -4, 0), new(15, 8, 8), 0.8f);
        c.Block(Red, new(0, -8.8f, 0), new(17.4f, 1.8f, 10), 0.7f);
        // Windows 3 wide at -4.4, 0 and 4.4, set into the front face, which lies at 4 because the
        // house is 8 deep. The navy cloth loses its weave and gains gloss to pass for glass.
        for (var i = 0; i < 3; i++)
            c.Block(Navy with { Grain = Grain.None, Gloss = 0.8f }, new(i * 4.4f - 4.4f, -4.8f, 4), new(3, 3, 0.6f), 0.3f);
    });

    public static Sculpture Propeller { get; } = new(c =>
    {
        using var up = c.At(0, -6.4f, 0);
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, roll: i * 120))
            using (c.At(0.6f, -4, 0, 30))
                c.Ball(Brass.Lit(i * 0.05f), default, new Vector3(2.7f, 3.8f, 0.7f));
        c.Ball(Brass.Lit(0.14f), default, new Vector3(1.7f, 1.7f, 2.2f));
    });

    public static Sculpture Lifebuoy { get; } = new(c =>
    {
        // The ring reaches 4.6 plus 1.5 from its centre, so raising it by 6 stands it on the
        // ground.
        using var up = c.At(0, -6, 0);
        c.Ring(Cream, default, 4.6f, 1.5f);
        for (var i = 0; i < 4; i++)
            c.Bend(Red, 1.66f, 1.66f, 0,
                [.. new[] { -0.26f, 0, 0.26f }.Select(off => MathF.SinCos(i * MathF.Tau / 4 + 0.8f + off))
                .Select(at => new Vector3(at.Sin * 4.6f, at.Cos * 4.6f, 0))]);
    });

    public static Sculpture Flag { get; } = new(c =>
    {
        c.Rod(Brass, 0.5f, 0.5f, 0, new(-5, 0, 0), new(-5, -15, 0));
        c.Ball(Brass, new(-5, -15.4f, 0), 0.9f);
        c.Cut(Navy, "M-5 -14.4C-1 -16 3 -12 7 -14L7 -6.6C3 -4.6 -1 -8.6 -5 -7Z", 1, 0.4f);
        c.Cut(Cream, "M1 -12.4C3 -12 4 -11 5 -9.4C3 -10.4 2 -10 1 -8C0 -10 -1 -10.4 -3 -9.4C-2 -11 -1 -12 1 -12.4Z", 1.5f, 0.3f);
    });

    /// <summary>In one piece again.</summary>
    public static Sculpture Steamer { get; } = new(c =>
    {
        c.Put(Hull);
        // The funnel stands at -17 because the roof of the wheelhouse, itself at -8, ends at about
        // -17.7. Anchor and propeller are not put on.
        foreach (var (x, y, piece) in new[] { (1f, -8f, Wheelhouse), (3, -17, Funnel), (-11, -8, Mast), (15, -8, Flag) })
            using (c.At(x, y, 0, scale: piece == Flag ? 0.7f : 1))
                c.Put(piece);
        using (c.At(-3, -8, 4.4f, scale: 0.4f))
            c.Put(Lifebuoy);
    });

    /// <summary>
    /// The crate picks pieces by index from 0 to 7 and knows the hull by its name, so neither the
    /// count nor "hull" can change here alone.
    /// </summary>
    public static IReadOnlyList<(string Name, Sculpture Thing)> All { get; } =
        [("hull", Hull), ("funnel", Funnel), ("mast", Mast), ("anchor", Anchor), ("wheelhouse", Wheelhouse),
            ("propeller", Propeller), ("lifebuoy", Lifebuoy), ("flag", Flag)];
}
