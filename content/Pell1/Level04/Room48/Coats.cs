/*
 * Builds five coats with one method, whose number chooses the cloth, the length and whether there
 * is a bow. All is filled first, and Plum and Blue are its first two entries, not copies. The rail
 * is y 0 and larger y is further down.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>What guests have left behind. They hang from the rail, which is their ground.</summary>
internal static class Coats
{
    private static readonly SKColor[] Cloths = [new(112, 62, 88), new(70, 92, 116), new(170, 92, 72), new(88, 108, 82), new(150, 120, 92)];

    /// <summary>
    /// Cloths must be declared above and hold at least as many colours as are counted here, or Coat
    /// indexes past its end.
    /// </summary>
    public static IReadOnlyList<Sculpture> All { get; } = [.. Enumerable.Range(0, 5).Select(Coat)];

    public static Sculpture Plum { get; } = All[0];
    public static Sculpture Blue { get; } = All[1];

    /// <summary>Each has a cloth and a length of its own.</summary>
    private static Sculpture Coat(int number) => new(c =>
    {
        // The remainders 0, 7, 3, 10 and 6 give hems at 62, 69, 65, 72 and 68, so no two are
        // alike.
        var (cloth, hem) = (new Material(Cloths[number], Grain.Cloth, 1.2f, 0.9f), 62 + number * 7 % 11);
        c.Bend(Steel, 0.7f, 0.7f, 0, new(0, 5, 0), new(0, 1, 0), new(2.4f, -1.6f, 0), new(0, -3.4f, 0), new(-2.4f, -1.4f, 0));
        c.Rod(Oak, 1.3f, 1.3f, 0, new(-13, 9, 0), new(0, 5, 0), new(13, 9, 0));
        c.Garment(cloth, 1.6f, 0, (new(0, 5.4f, 0), 4.4f, 3.6f), (new(0, 10, 0), 15, 5.6f), (new(0, 30, 0), 13.4f, 6.6f),
            (new(0, hem, 0), 18.6f, 9));
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(cloth.Lit(-0.08f), 4.6f, 5, 0, new(side * 13, 12, 0), new(side * 17.6f, 26, 1.4f), new(side * 18.4f, 44, 3));
            c.Hoop(cloth.Lit(-0.3f), 44, 4.4f, 1.1f, side * 18.4f, 3);
            using (c.At(side * 4.6f, 17, 6.4f, side * 10, 0, side * 17))
                c.Cut(cloth.Lit(0.12f), "M-3 -9L3 -9L3.6 2L0 10L-3.6 2Z", 1.4f, 0.5f);
            // Skin looks for the front of the clay made so far, so the garment has to come first.
            // The pocket's height follows the hem: about 41 at 62, 47.5 at 72.
            c.Block(cloth.Lit(-0.14f), c.Skin(new(side * 8, hem * 0.66f, 0), Vector3.UnitZ), new(8, 2.4f, 1.4f), 0.6f);
        }
        // Buttons sit at y 30, 38, 46 and 54, still above the shortest hem.
        for (var i = 0; i < 4; i++)
            c.Ball(HotelMaterials.Gold, c.Skin(new(1.6f, 30 + i * 8, 0), Vector3.UnitZ), new Vector3(1.3f, 1.3f, 0.7f));
        if (number % 2 == 0)
            c.Bow(Cloth(new(226, 196, 120)), c.Skin(new(-7, 22, 0), Vector3.UnitZ), 3);
    });
}
