using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>The crate in which Velmira goes to sea: one more than is on the list.</summary>
internal static class CrateFortyOne
{
    private static readonly Material Wood = Material.Oak.Lit(0.22f);

    /// <summary>Without a lid, and with nobody in it.</summary>
    public static Sculpture Unmarked { get; } = new(Boards);

    public static Sculpture Number { get; } = new(Chalk);

    public static Sculpture Open { get; } = new(c =>
    {
        Boards(c);
        Chalk(c);
    });

    /// <summary>With its lid on. Out of a knot-hole hangs a red thread.</summary>
    public static Sculpture Shut { get; } = new(c =>
    {
        Boards(c);
        for (var i = 0; i < 5; i++)
            c.Block(Wood.Lit(0.06f - i % 2 * 0.05f), new(0, -78, i * 15 - 30), new(98, 5, 14.4f), 1.2f);
        Chalk(c);
        c.Bend(new(new(206, 40, 46), Grain.Cloth), 1.3f, 0.9f, 0, new(27, -26, 36), new(29, -19, 41), new(26, -8, 40), new(30, 2, 41));
    });

    private static void Boards(Clay c)
    {
        for (var i = 0; i < 5; i++)
        {
            foreach (var z in new[] { -34, 34 })
                c.Block(Wood.Lit(i % 2 * -0.07f), new(0, -8 - i * 15, z), new(92, 14, 4), 1.2f);
            foreach (var x in new[] { -45, 45 })
                c.Block(Wood.Lit(i % 2 * -0.06f - 0.06f), new(x, -8 - i * 15, 0), new(4, 14, 66), 1.2f);
        }
        c.Block(new(new(64, 46, 58), Grain.None), new(0, -10, 0), new(86, 6, 64), 1);
        c.Ball(new(new(54, 38, 46), Grain.None), new(27, -26, 36), new Vector3(4, 4.6f, 0.8f));
    }

    /// <summary>In her own hand.</summary>
    private static void Chalk(Clay c) => c.Raise(new(new(244, 240, 228), Grain.Plaster, 1, 0.8f), "41", new(-8, -26, 36.6f), 42, 0.7f, Writing.YoungHand);
}
