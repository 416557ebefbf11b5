using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

// The salt organ and its four leaves.
internal static partial class MixingFurniture
{
    /// <summary>Four pipes of glass, each with its salt, and one spout for all. From its foot.</summary>
    public static Sculpture Organ { get; } = new(c =>
    {
        c.Block(Wood.Lit(-0.08f), new(0, -64, -6), new(112, 128, 16), 3);
        c.Cut(Wood.Lit(0.1f), "M-60 -122C-60 -146 -30 -138 0 -152C30 -138 60 -146 60 -122Z", 20, 2);
        c.Block(Wood.Lit(0.1f), new(0, -7, 0), new(122, 14, 32), 2.6f);
        foreach (var side in new[] { -1, 1 })
            c.Block(Wood.Lit(0.06f), new(side * 56, -64, 0), new(8, 118, 24), 2.4f);
        c.Block(Wood.Lit(-0.28f), new(0, -68, 2.4f), new(102, 104, 2), 1);
        using (c.At(0, -133, 10.6f))
            c.Ball(Brass, default, new Vector3(7, 7, 1.4f));
        c.Bend(Glaze(new(60, 44, 52)), 0.8f, 0.8f, 0, new(2, -137, 12), new(2, -131, 12), new(0, -129.4f, 12));      // a note, more or less
        c.Ball(Glaze(new(60, 44, 52)), new(-0.8f, -129.4f, 12), new Vector3(1.8f, 1.4f, 0.8f));
        foreach (var (i, salt) in Enum.GetValues<Salt>().Index())
        {
            var (x, top) = (i * 25.4f - 38.1f, new[] { -112f, -98, -104, -116 }[i]);
            using (c.At(x, 0, 9))
            {
                c.Turned(Crystals(salt), FormattableString.Invariant($"M0 -46L7.4 -46L7.4 {top + 12 + i * 3}L0 {top + 9 + i * 3}Z"), 0.6f);
                c.Turned(LabGlass.Clear with { Clear = 0.8f }, FormattableString.Invariant($"M0 -45L8.6 -45L8.6 {top}L0 {top}Z"), 0.8f);
                c.Turned(Brass, FormattableString.Invariant($"M0 {top + 2}L9.4 {top + 2}L9.4 {top - 1}L6 {top - 4}L0 {top - 6}Z"), 0.6f);
                c.Turned(Brass, "M0 -48L9.4 -48L9.4 -44L0 -44Z", 0.6f);
                c.Turned(Brass.Lit(-0.06f), "M0 -30L2.4 -30L7.6 -47L0 -47Z", 0.5f);
                c.Rod(Enamel, 0.7f, 0.5f, 0, new(-6, -52, 6.4f), new(-6, top + 8, 6.4f));
            }
            c.Bend(Brass.Lit(-0.06f), 2.4f, 2.4f, 0, new(x, -31, 9), new(x * 0.92f, -25, 11), new(x * 0.4f, -21, 12), new(0, -19.6f, 12));
            using (c.At(x, -35.6f, 17))
            {
                c.Ball(Enamel, default, new Vector3(6.6f, 6.6f, 1));
                c.Ring(Brass, default, 6.6f, 0.9f);
                c.Leaf(salt, new(0, 0, 1), 5);
            }
        }
        c.Turned(new(0, 0, 14), Brass, "M0 -9L3 -9L4.6 -18L6 -24L0 -24Z");
        c.Turned(new(0, 0, 22), Brass.Lit(0.1f), "M0 1L11 1L11 -1.2L0 -1.2Z");
    });

    /// <summary>The end of a pipe, with its leaf.</summary>
    public static Sculpture ShortPipe(Salt salt) => new(c =>
    {
        c.Turned(Crystals(salt), "M0 -2L6.4 -2L6.4 -18L0 -19Z", 0.5f);
        c.Turned(LabGlass.Clear with { Clear = 0.8f }, "M0 -1L7.4 -1L7.4 -23L0 -23Z", 0.6f);
        c.Turned(Brass, "M0 0L8.2 0L8.2 -3L0 -3Z", 0.5f);
        c.Turned(Brass, "M0 -21L8.2 -21L8.2 -24L0 -24Z", 0.5f);
        c.Ball(Enamel, new(0, -6.4f, 8), new Vector3(5.6f, 5.6f, 1));
        c.Ring(Brass, new(0, -6.4f, 8), 5.6f, 0.8f);
        c.Leaf(salt, new(0, -6.4f, 9), 4.2f);
    });

    private static Material Crystals(Salt salt) => new(salt.Colour(), Grain.Stone, 0.6f, 1);

    /// <summary>Lavender, lemon, mint or pine.</summary>
    public static void Leaf(this Clay c, Salt salt, Vector3 at, float size)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        var (green, own) = (Glaze(new(64, 128, 70)), Glaze(salt.Colour()));
        switch (salt)
        {
            case Salt.Lavender:
                c.Rod(green, 0.07f, 0.07f, 0, new(0, 0.9f, 0), new(0, -0.7f, 0));
                for (var i = 0; i < 9; i++)
                    c.Ball(own.Lit(-0.1f), new(i == 8 ? 0 : i % 2 * 0.36f - 0.18f, 0.2f - i / 2 * 0.26f, 0.08f), new Vector3(0.18f, 0.17f, 0.14f));
                break;
            case Salt.Lemon:
                c.Ball(own, new(0, 0.12f, 0), new Vector3(0.76f, 0.56f, 0.2f));
                c.Ball(own, new(0.74f, 0.12f, 0), new Vector3(0.18f, 0.15f, 0.12f), join: 0.1f);
                c.Ball(green, new(-0.3f, -0.6f, 0.04f), new Vector3(0.44f, 0.17f, 0.1f));
                break;
            case Salt.Mint:
                foreach (var (x, y, turn) in new[] { (-0.3f, 0.2f, -58f), (0.3f, 0.2f, 58), (0, -0.1f, 0) })
                    using (c.At(x * 0.3f, 0.5f, x == 0 ? 0.1f : 0, roll: turn))
                    {
                        c.Ball(own.Lit(-0.2f), new(0, -0.58f, 0), new Vector3(0.34f, 0.58f, 0.1f));
                        c.Rod(green, 0.05f, 0.03f, 0, new(0, 0, 0.1f), new(0, -1, 0.1f));
                    }
                break;
            default:
                for (var i = 0; i < 3; i++)
                    c.Cut(own.Lit(0.04f * i), FormattableString.Invariant($"M0 {-1 + i * 0.36f}L{0.42f + i * 0.16f} {-0.16f + i * 0.4f}L{-0.42f - i * 0.16f} {-0.16f + i * 0.4f}Z"), 0.16f + i * 0.05f, 0.04f);
                c.Rod(Cork.Lit(-0.3f), 0.1f, 0.1f, 0, new(0, 0.6f, 0), new(0, 0.94f, 0));
                break;
        }
    }
}
