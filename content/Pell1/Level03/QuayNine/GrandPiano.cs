using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>
/// A grand piano with the keys to the left. Only the front of its lid is folded back: somebody played until the removal men
/// came. It will hang over the harbour.
/// </summary>
internal static class GrandPiano
{
    private const string FromAbove = "M-72 -44L-72 44L-26 44C14 44 20 16 44 12C70 8 76 -6 76 -22C76 -38 64 -44 46 -44Z",
        Lid = "M-42 -44L-42 44L-26 44C14 44 20 16 44 12C70 8 76 -6 76 -22C76 -38 64 -44 46 -44Z";

    private static readonly Material Lacquer = new(new(122, 58, 62), Grain.None, 1, 0, 0.9f),
        Inside = new(new(188, 118, 70), Grain.Wood, 1, 0.4f, 0.5f), Gold = Material.Brass.Lit(0.1f),
        Ivory = new(new(232, 224, 202), Grain.None, 1, 0, 0.4f), Ebony = new(new(40, 34, 44), Grain.None, 1, 0, 0.6f);

    public static Sculpture Whole { get; } = new(c =>
    {
        foreach (var (x, z) in new[] { (-58f, 34f), (-58, -32), (56, -26) })
            using (c.At(x, 0, z))
            {
                c.Ball(Material.Brass, new(0, -3, 0), 3);
                c.Turned(Lacquer, "M0 -5L3 -5L3.4 -16L2.6 -20L5 -34L7 -62L0 -62Z", 0.8f);
            }
        c.Rod(Lacquer, 1.4f, 1.4f, 0, new(-34, -62, 4), new(-34, -16, 4));
        c.Block(Material.Brass, new(-34, -14, 6), new(15, 3, 8), 1);
        using (c.At(0, -74, 0, 0, 90))
            c.Cut(Lacquer, FromAbove, 25, 2);
        c.Block(Inside, new(-54, -86, 0), new(26, 16, 80), 1, cut: true);
        Strings(c);
        using (c.At(0, -89.4f, 0, 0, 90, scale: 1.03f))
            c.Cut(Lacquer.Lit(0.14f), Lid, 3.4f, 1.2f);
        c.Block(Inside, new(-28, -93, 0), new(28, 2.6f, 88), 1);
        MusicDesk(c);
        c.Block(Lacquer, new(-79, -69, 0), new(17, 10, 88), 2);
        foreach (var side in new[] { -1, 1 })
            c.Block(Lacquer.Lit(0.1f), new(-79, -76, side * 42), new(16, 9, 5), 1.6f);
        c.Block(Ivory, new(-80, -74.6f, 0), new(12, 2.4f, 78), 0.4f);
        for (var i = 0; i < 21; i++)
        {
            c.Block(Ebony, new(-80, -75.4f, i * 3.7f - 37), new(12.2f, 1.2f, 0.35f), 0.1f);
            if (i % 7 is not (2 or 6))
                c.Block(Ebony, new(-77.6f, -76.6f, i * 3.7f - 35.2f), new(7.4f, 2.4f, 1.7f), 0.5f);
        }
        using var tag = c.At(52, -66, 16, 16, 0, 8);          // like everything here
        c.Rod(new(new(206, 176, 130), Grain.Cloth), 0.4f, 0.4f, 0, new(0, -8, -2), new(0, 0, 0));
        c.Block(Material.Parchment, new(0, 6, 0), new(8, 12, 0.8f), 0.3f);
    });

    /// <summary>The hook of the crane, from the foot of its chain.</summary>
    public static Sculpture Hook { get; } = new(c =>
    {
        c.Chain(Material.Steel, 2, new(0, -40, 0), new(0, -16, 0));
        c.Block(new(new(214, 156, 66), Grain.Metal, 1, 0.4f, 0.4f), new(0, -11, 0), new(11, 12, 8), 1.6f);
        c.Bend(Material.Iron.Lit(0.2f), 1.6f, 1.3f, 0, new(0, -5, 0), new(0, 0, 0), new(5, 4, 0), new(3, 10, 0),
            new(-3, 10, 0), new(-5, 5, 0));
    });

    /// <summary>Two bands of leather round it, and up to the hook.</summary>
    public static Sculpture Straps { get; } = new(c =>
    {
        var leather = new Material(new(178, 106, 62), Grain.Leather, 1, 0.6f, 0.2f);
        // The piano is narrow on the right.
        foreach (var (x, z, deep) in new[] { (-36f, 0f, 98f), (34, 17, 66) })
        {
            c.Rod(leather, 1.6f, 1.6f, 0, new(4, -102, 0), new(x, -93, z));
            c.Block(leather, new(x, -75, z), new(6, 38, deep), 1);
            c.Block(leather, new(x, -75, z), new(8, 33, deep - 5), 1, cut: true);
            c.Block(Material.Brass, new(x, -72, z + deep / 2), new(9, 8, 2), 0.8f);
        }
    });

    /// <summary>The hook as it hangs over the piano, with its cable up to the crane.</summary>
    public static Sculpture HookAbove { get; } = new(c =>
    {
        c.Put(Hook, 4, -110, 0);
        c.Rod(Material.Steel, 0.8f, 0.8f, 0, new(4, -148, 0), new(4, -360, 0));
    });

    /// <summary>Ready for its journey.</summary>
    public static Sculpture OnHook { get; } = new(c =>
    {
        c.Put(Whole);
        c.Put(Straps);
        c.Put(HookAbove);
    });

    /// <summary>A frame of gold with its strings and pins, where the lid doesn't cover it.</summary>
    private static void Strings(Clay c)
    {
        c.Block(Gold, new(-53, -79.4f, 0), new(24, 2, 78), 0.6f);
        for (var i = 0; i < 15; i++)
        {
            var z = i * 5 - 35f;
            c.Rod(Material.Steel.Lit(0.2f), 0.5f, 0.5f, 0, new(-60, -83, z), new(-42, -83, z + 1));
            c.Rod(Material.Steel, 0.9f, 0.9f, 0, new(-60, -79, z), new(-60, -84.6f, z));
        }
    }

    /// <summary>The last piece is still on it.</summary>
    private static void MusicDesk(Clay c)
    {
        using var desk = c.At(-47, -90, 0, -90, -14);
        c.Block(Lacquer.Lit(0.2f), new(0, -10, 0), new(62, 20, 2), 0.9f);
        c.Block(Gold, new(0, -1, 2), new(62, 1.6f, 4), 0.5f);
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 8.2f, -12, 2, side * -6))
            {
                c.Block(Material.Parchment, default, new(16, 21, 0.7f), 0.2f);
                for (var i = 0; i < 4; i++)
                {
                    c.Block(Ebony, new(0, i * 4.6f - 7, 0.5f), new(12, 0.4f, 0.3f), 0.1f);
                    c.Ball(Ebony, new(i * 3.1f * side % 5, i * 4.6f - 7.6f, 0.6f), new Vector3(1, 0.8f, 0.3f));
                }
            }
    }
}
