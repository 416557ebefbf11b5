using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Thin old bed sheets over things that wait.</summary>
internal static class DustSheets
{
    public static readonly Material Linen = new(new(190, 208, 218), Grain.Cloth, 0.5f, 0.35f),
        Hem = new(new(70, 132, 146), Grain.Cloth, 0.5f, 0.35f);

    /// <summary>What hangs down in front: flat above, in folds below, with a coloured hem.</summary>
    /// <param name="top">The edge over which it falls, the middle of it.</param>
    public static void Fall(this Clay c, Vector3 top, float wide, float high, float size = 1)
    {
        using var there = c.At(top.X, top.Y, top.Z, scale: size);
        (wide, high) = (wide / size, high / size);
        Curtain(Linen, 0, high + 4);
        Curtain(Hem, 0.12f, 2);

        void Curtain(Material cloth, float more, float shown)      // both are cut straight, so that the folds show at the hem
        {
            c.Block(cloth, new(0, high / 2, 0), new(wide + more, high + 4, 1.4f + more * 2), 0.6f);
            foreach (var (from, to, thick) in Folds(wide, high + 2))
                c.Rod(cloth, 0.3f + more, thick + more, 1.6f, from, to);
            c.Block(cloth, new(0, high + 10, 0), new(wide + 20, 20, 20), 0.2f, cut: true);
            c.Block(cloth, new(0, high - shown - 50, 0), new(wide + 20, 100, 20), 0.2f, cut: true);
        }
    }

    private static IEnumerable<(Vector3 From, Vector3 To, float Thick)> Folds(float wide, float high)
    {
        var x = -wide / 2 + 1.4f;
        for (var i = 0; x < wide / 2 - 1; x += 4.4f + i * 7 % 5 * 0.9f, i++)
            yield return (new(x + i * 3 % 4 * 0.5f - 0.8f, i * 5 % 4 * high * 0.1f, 0),
                new(x, high, 0.9f + i % 2 * 0.5f), 1.2f + i * 3 % 4 * 0.3f);
    }

    /// <summary>A sheet over something flat that stands or hangs, such as a board: its place is the middle of the upper edge.</summary>
    public static void Over(this Clay c, Vector3 top, float wide, float high, float deep, float size = 1)
    {
        c.Block(Linen, top + new Vector3(0, 0.8f * size, -deep / 2), new(wide, 1.8f * size, deep + 1.4f * size), 0.8f * size);
        c.Fall(top, wide, high, size);
    }

    /// <summary>A sheet over something that stands: one sees what it might be.</summary>
    /// <param name="peep">How much looks out at its foot.</param>
    public static void Over(this Clay c, Sculpture thing, float peep = 0.3f) => c.Cover(thing, Linen, Hem, -peep, 1.3f, 0.6f);

    /// <summary>What is guessed of a bell.</summary>
    public static Sculpture Bell { get; } = new(c =>
    {
        c.Turned(Linen, "M0 0L6.4 0L6 -1.4L5 -2.8C5 -6 2.4 -7.4 0 -7.4Z", 0.4f);
        c.Ball(Linen, new(0, -9, 0), 1.5f, join: 1);
    });
}
