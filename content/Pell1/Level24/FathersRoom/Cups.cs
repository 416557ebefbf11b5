using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>The cups at home, in the order of the lock. Father's hangs upside down until he is back.</summary>
internal enum Cup { Red, Blue, Amber, White, HisOwn, Green }

internal static class Cups
{
    private static readonly SKColor[] Colours = [new(204, 62, 52), new(64, 108, 206), new(238, 166, 58), new(240, 236, 224), new(240, 236, 224), new(76, 164, 92)];

    /// <summary>By its handle, from a hook at 0.</summary>
    public static void Hung(Clay c, Cup cup)
    {
        using var place = OnHook(c, cup, turn: 24);
        var enamel = Glaze(Colours[(int)cup]);
        using (c.At(0, 6, 0))
        {
            c.Turned(enamel, "M0 0L4.4 0L5.8 -2L6.2 -12L0 -12Z", 0.5f);
            c.Turned(White, "M0 -9.6L5.5 -9.6L5.6 -14L0 -14Z", cut: true);
            c.Hoop(cup is Cup.White or Cup.HisOwn ? Glaze(new(70, 108, 196)) : White, -12, 6, 0.5f);
        }
        c.Bend(enamel, 0.95f, 0.95f, 0, new(5.6f, -3.4f, 0), new(10, -3.4f, 0), new(9.4f, 3, 0), new(5, 2.6f, 0));
    }

    /// <summary>The same in chalk.</summary>
    public static void Drawn(Clay c, Cup cup)
    {
        using var place = OnHook(c, cup);
        Material chalk = new(Colours[(int)cup], Grain.Stone, 1, 0.5f);
        c.Cut(TowerClay.Charcoal, "M-6.4 -6.8L6.4 -6.8L5 6.8L-5 6.8Z", 0.8f, 0.1f);
        c.Bend(TowerClay.Charcoal, 0.9f, 0.9f, 0, new(5.6f, -3.4f, 0), new(10, -3.4f, 0), new(9.4f, 3, 0), new(5, 2.6f, 0));
        c.Cut(chalk, "M-5.6 -6L5.6 -6L4.2 6L-4.2 6Z", 1.6f, 0.1f);
    }

    /// <summary>Works from the middle of the cup.</summary>
    private static Clay.Restore OnHook(Clay c, Cup cup, float turn = 0) => cup == Cup.HisOwn ? c.At(2.8f, 9.5f, 0, turn, roll: -124) : c.At(-2.8f, 10, 0, turn, roll: -56);
}
