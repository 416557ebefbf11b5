/*
 * Registers the washroom's four finds with the scene and models them as sculptures in code.
 * WashroomItems ties an item to its sculpture; the jug and the hot water share one shape from
 * WashroomClay.JugOf, the second with steam. Up is negative y, so a part at -9 stands above one at
 * -1. CageKey and SolderMachine are also set into the close-ups of the locker and the towel
 * cabinet, so a change of size here shows there too.
 */
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    private void WashroomItems()
    {
        Item(Jug, WashroomFinds.Jug);
        Item(HotWater, WashroomFinds.HotWater);
        Item(CageKey, WashroomFinds.CageKey, turn: 20);
        Item(SolderMachine, WashroomFinds.SolderMachine);
    }
}

/// <summary>What is taken along from the washroom.</summary>
internal static class WashroomFinds
{
    public static Sculpture Jug { get; } = WashroomClay.JugOf(1);

    public static Sculpture HotWater { get; } = WashroomClay.JugOf(1, steams: true);

    /// <summary>For a door that a bird could open. 11 high.</summary>
    public static Sculpture CageKey { get; } = new(c =>
    {
        c.Ring(Brass, new(0, -9, 0), 2.6f, 0.8f);
        c.Heart(Brass, new(0, -9, 0), 1.1f);
        c.Rod(Brass, 0.8f, 0.7f, 0, new(0, -6.4f, 0), new(0, -0.6f, 0));
        // The two teeth of the key. Half the width as x puts the inner edge at 0, on the shaft, so
        // they stick out to 2.6 and to 1.8.
        foreach (var (y, wide) in new[] { (-0.9f, 2.6f), (-2.7f, 1.8f) })
            c.Block(Brass, new(wide / 2, y, 0), new(wide, 1, 1), 0.2f);
        c.Bend(WashroomClay.YellowTowel, 0.4f, 0.4f, 0, new(0, -11.4f, 0), new(-3, -14, 0), new(-1, -17, 0), new(2, -14, 0), new(0.4f, -11.4f, 0));
    });

    /// <summary>As large as a toaster, and as patient. 26 wide.</summary>
    public static Sculpture SolderMachine { get; } = new(c =>
    {
        foreach (var (x, z) in new[] { (-9f, -5f), (9, -5), (-9, 5), (9, 5) })
            c.Ball(Dark, new(x, -1, z), 1.6f);
        c.Block(WashroomClay.Mint, new(0, -9, 0), new(25, 15, 16), 3.4f);
        c.Block(Steel, new(0, -17, 0), new(19, 2, 10), 0.8f);
        c.Ball(WashroomClay.Red, new(4, -6, 8.2f), 1.7f);
        c.Ball(WashroomClay.Yellow with { Glow = 0.4f }, new(8, -6, 8.2f), 1.3f);
        c.Rod(Steel, 0.8f, 0.8f, 0, new(2.6f, -11.4f, 8.2f), new(9.4f, -11.4f, 8.2f));
        c.Bend(Dark, 0.9f, 0.9f, 0, new(12, -8, 0), new(17, -9, 3), new(17, -18, 3), new(13, -21, 2));
        // Handle, shaft and tip share their end points, (4, -24, 1) and (-4, -26.4, 0), and the
        // glowing ball sits on the last one. Move one and its neighbours have to follow.
        c.Rod(WashroomClay.Red, 2.4f, 2.2f, 0, new(14, -21, 2), new(4, -24, 1));
        c.Rod(Steel, 1.6f, 1.4f, 0, new(4, -24, 1), new(-4, -26.4f, 0));
        c.Rod(Steel.Lit(0.1f), 1.1f, 0.3f, 0, new(-4, -26.4f, 0), new(-10, -28, 0));
        c.Ball(new(new(255, 150, 60), Grain.None) { Glow = 0.8f }, new(-10, -28, 0), 0.9f);
    });
}
