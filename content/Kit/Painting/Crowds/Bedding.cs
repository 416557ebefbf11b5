using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// What lies between the things of a nest and carries them: large, soft and quiet, in any colour. Nobody looks for it. Give each its word:
/// <c>Bedding.Blanket(red, cream).Called("blanket")</c>.
/// </summary>
public static class Bedding
{
    /// <summary>Folded twice, with two stripes. 40 wide.</summary>
    public static Sculpture Blanket(SKColor colour, SKColor stripe) => new(c =>
    {
        Material wool = new(colour, Grain.Cloth), band = new(stripe, Grain.Cloth);
        for (var fold = 0; fold < 3; fold++)
        {
            var (y, wide) = (-2.2f - fold * 3.4f, 40 - fold * 1.2f);
            c.Block(wool.Lit(fold * 0.04f), new(fold * 0.5f, y, fold * -0.4f), new(wide, 4.2f, 28), 2);
            foreach (var x in new[] { -13f, -9 })
                c.Block(band, new(x + fold * 0.5f, y, fold * -0.4f), new(2.6f, 4.9f, 28.7f), 1);
        }
        for (var i = 0; i < 12; i++)            // its fringe
            c.Rod(band, 0.7f, 0.4f, 0, new(19, -3, i * 2.2f - 12), new(22.4f, -1, i * 2.3f - 12.6f));
    });

    /// <summary>Rolled up and tied with two straps. 44 long.</summary>
    public static Sculpture Roll(SKColor colour, SKColor strap) => new(c =>
    {
        Material cloth = new(colour, Grain.Cloth), leather = new(strap, Grain.Leather);
        c.Rod(cloth, 7, 7, 0, new(-16, -7, 0), new(16, -7, 0));
        foreach (var side in new[] { -1, 1 })
        {
            using (c.At(side * 20, -7, 0, 90))
                for (var turn = 0; turn < 3; turn++)
                    c.Ring(cloth.Lit(turn % 2 * -0.2f), new(0, 0, 0), 1.4f + turn * 2.1f, 1.2f);
            using (c.At(side * 9, -7, 0, 90))
                c.Ring(leather, default, 6.9f, 1);
            c.Block(Material.Brass, new(side * 9, -9.6f, 7), new(3, 3.4f, 1), 0.4f);
        }
    });

    /// <summary>With a button in its middle and a cord around it. 34 wide.</summary>
    public static Sculpture Cushion(SKColor colour, SKColor cord) => new(c =>
    {
        Material cloth = new(colour, Grain.Cloth), rim = new(cord, Grain.Cloth);
        c.Block(cloth, new(0, -5, 0), new(32, 7, 32), 3.4f);
        c.Ball(cloth, new(0, -5, 0), new Vector3(15, 7.4f, 15), join: 3);
        c.Ball(cloth, new(0, -13.4f, 0), 3, join: 2, cut: true);
        c.Ball(rim, new(0, -10.4f, 0), new Vector3(1.8f, 0.9f, 1.8f));
        Vector3[] corners = [new(-15, -5, -15), new(0, -5, -15.8f), new(15, -5, -15), new(15.8f, -5, 0), new(15, -5, 15), new(0, -5, 15.8f), new(-15, -5, 15), new(-15.8f, -5, 0), new(-15, -5, -15)];
        c.Bend(rim, 0.9f, 0.9f, 0, corners);
    });

    /// <summary>Full of something soft, and tied. 34 high.</summary>
    public static Sculpture Sack(SKColor colour, SKColor cord) => new(c =>
    {
        var jute = new Material(colour, Grain.Cloth, 1.4f);
        c.Ball(jute, new(0, -11, 0), new Vector3(14, 11, 11));
        c.Ball(jute, new(1, -20, 0), new Vector3(9, 8, 7.4f), join: 5);
        c.Turned(jute, "M0 -24L3 -25L3.4 -27L7 -33L0 -32Z", 0.8f, 2);
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.9f);
            c.Groove(jute.Lit(-0.24f), 0.7f, new(sin * 3.6f, -26, cos * 3.6f), new(sin * 8, -21, cos * 7), new(sin * 12, -14, cos * 9.6f));
        }
        using (c.At(0, -26.4f, 0, nod: 90))
            foreach (var z in new[] { -0.7f, 0.7f })
                c.Ring(new(cord, Grain.Cloth), new(0, 0, z), 4, 1.1f);
        c.Block(new(cord, Grain.Cloth), new(2, -10, 10.4f), new(8, 7, 2), 0.8f);         // a patch
    });

    /// <summary>Rope that was coiled up and laid down. 32 wide.</summary>
    public static Sculpture Coil(SKColor colour, float thick = 1.6f) => new(c =>
    {
        var rope = new Material(colour, Grain.Cloth);
        for (var i = 0; i < 7; i++)
            using (c.At(i % 2 * 0.8f - 0.4f, -thick - i / 2 * thick * 1.6f, i % 3 * 0.8f - 0.8f, i * 40, 90 + i % 3 * 4 - 4))
                c.Ring(rope.Lit(i % 3 * 0.06f - 0.06f), default, 12.4f - i % 2 * thick * 1.9f, thick);
        c.Bend(rope, thick, thick, 0, new(10, -thick * 5, 4), new(16, -thick * 2, 6), new(19, -thick, 0), new(23, -thick, 1));
    });
}
