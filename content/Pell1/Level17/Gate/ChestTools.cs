using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>Tools for three. Each stands on its handle.</summary>
internal static class ChestTools
{
    private static readonly Material Pine = new(new(216, 166, 104), Grain.Wood, 0.8f, 0.6f, 0.1f), Blade = Steel.Lit(0.16f) with { Gloss = 0.7f };

    /// <summary>Two slats and a string. Its edge has been nibbled by battles.</summary>
    public static Sculpture Sword { get; } = new(c =>
    {
        c.Cut(Pine, "M-3 -13L-3 -44L0 -51L3 -44L3 -34L2.2 -33L3 -31L3 -13Z", 1.8f, 0.6f);
        c.Rod(Pine.Lit(-0.2f), 1.9f, 1.9f, 0, new(0, 0, 0), new(0, -14, 0));
        c.Block(Glaze(new(206, 58, 50)), new(0, -13.6f, 0), new(17, 3.4f, 3.4f), 1);
        for (var i = 0; i < 4; i++)
            c.Hoop(Cloth(new(244, 196, 74)), -3 - i * 2.4f, 2.1f, 0.6f);
    });

    public static Sculpture Dipper { get; } = new(c =>
    {
        c.Rod(Pine, 1, 1.2f, 0, new(0, 0, 0), new(0, -24, 0));
        c.Ball(Pine, new(0, 0, 0), 1.7f);
        for (var i = 0; i < 6; i++)
            c.Turned(Pine.Lit(i % 2 * 0.06f), FormattableString.Invariant($"M0 {-23 - i * 2.5f}L{4.6f - MathF.Abs(i - 2.5f) * 0.7f} {-23 - i * 2.5f}L{4.6f - MathF.Abs(i - 2.5f) * 0.7f} {-24.7f - i * 2.5f}L0 {-24.7f - i * 2.5f}Z"), 0.5f);
        c.Ball(Pine, new(0, -30, 0), new Vector3(2, 8, 2));
        c.Ball(Material.Honey, new(2.6f, -25, 2.6f), new Vector3(1.8f, 3.4f, 1.6f));
    });

    public static Sculpture Sickle { get; } = new(c =>
    {
        c.Rod(Oak, 2.2f, 1.8f, 0, new(0, 0, 0), new(0, -15, 0));
        c.Cut(Blade, "M-1 -14C-3 -24 -2 -38 12 -44C22 -48 30 -42 32 -34C26 -40 18 -41 12 -37C4 -32 2 -24 1.6 -14Z", 1.1f, 0.3f);
        c.Hoop(Brass, -14, 2, 0.8f);
    });

    public static Sculpture Saw { get; } = new(c =>
    {
        c.Cut(Oak.Of(new(178, 74, 48)), "M-9 0C-11 -8 -8 -15 0 -15L10 -13L8 -1C4 3 -6 4 -9 0ZM-5 -3C-3 0 2 0 4 -3L5 -9L0 -11C-4 -11 -6 -8 -5 -3Z", 3, 1);
        c.Cut(Blade, "M-6 -12" + string.Concat(Enumerable.Range(0, 11).Select(i => FormattableString.Invariant($"L{-8.4f + i * 0.3f} {-14.5f - i * 4}L{-5.4f + i * 0.3f} {-16.5f - i * 4}"))) + "L5 -60L9 -12Z", 0.9f, 0.15f);
        foreach (var x in new[] { -1, 4 })
            c.Ball(Brass, new(x, -12.4f, 1.6f), 0.9f);
    });

    public static Sculpture IceAxe { get; } = new(c =>
    {
        c.Rod(Oak.Lit(0.1f), 1.6f, 1.4f, 0, new(0, 0, 0), new(0, -42, 0));
        c.Turned(Blade, "M0 5L1.5 0L0 0Z", 0.2f);
        c.Cut(Blade, "M-22 -36C-14 -45 -4 -46 4 -46L14 -48L15 -41L4 -41.6C-6 -42 -14 -40 -22 -36Z", 1.9f, 0.5f);
        c.Bend(Cloth(new(66, 112, 158)), 0.6f, 0.6f, 0, new(0, -20, 1.4f), new(6, -10, 2), new(2, 4, 2), new(-5, -8, 2), new(0, -20, 1.4f));
    });

    public static Sculpture Pincers { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Glaze(new(56, 120, 112)), 1.5f, 1.3f, 0, new(side * 6, 0, 0), new(side * 6, -12, 0), new(side * 1.6f, -21, 0));
            c.Bend(Blade, 1.7f, 1, 0, new(side * 1.4f, -21, 0), new(side * 6, -27, 0), new(side * 4.6f, -32, 0), new(side * 0.6f, -33.4f, 0));
        }
        c.Ball(Brass, new(0, -22, 1.4f), 2);
    });

    public static Sculpture PizzaWheel { get; } = new(c =>
    {
        c.Rod(Glaze(new(206, 58, 50)), 1.8f, 2, 0, new(0, 0, 0), new(0, -13, 0));
        c.Rod(Blade, 1, 0.9f, 0, new(0, -13, 0), new(0, -22, 0));
        using (c.At(0, -24, 0, nod: 90))
            c.Turned(Blade, "M0 0.4L7.4 0.1L7.4 -0.1L0 -0.4Z", 0.1f);
        c.Ball(Brass, new(0, -24, 0.8f), 1.5f);
    });

    /// <summary>Small, red, and full of the sand of another holiday.</summary>
    public static Sculpture SandSpade { get; } = new(c =>
    {
        c.Rod(Glaze(new(244, 190, 62)), 1.3f, 1.3f, 0, new(0, -2, 0), new(0, -20, 0));
        c.Rod(Glaze(new(244, 190, 62)), 1.5f, 1.5f, 0, new(-5, -1, 0), new(5, -1, 0));
        c.Cut(Glaze(new(206, 52, 46)), "M-6.6 -19L6.6 -19L6 -33C4 -37 -4 -37 -6 -33Z", 1.6f, 0.7f);
        c.Ball(new(new(226, 200, 146), Grain.Stone), new(1, -32, 1), new Vector3(4, 2.6f, 1));
    });

}
