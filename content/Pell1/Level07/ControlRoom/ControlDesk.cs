/*
 * Models the night watch's desk, its computer and a small night lamp as sculptures that can be put
 * into any set. Whole, the computer and the lamp are separate, so a scene can place them at its
 * own scale and swap one computer for the other. Heights are negative, since y grows downwards.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Where the night watch sits: a desk with a basket below, and a computer.</summary>
internal static class ControlDesk
{
    /// <summary>
    /// Static initialisers run from top to bottom, so these shared materials stay above the
    /// sculptures that use them.
    /// </summary>
    private static readonly Material Case = ClinicLight.Enamelled(new(150, 148, 132)),
        Line = Lit(new(190, 250, 222)), Dot = Lit(ClinicLight.Red);

    public static Sculpture Whole { get; } = new(c =>
    {
        c.Put(ClinicFittings.Desk(ClinicLight.Enamelled(new(196, 124, 84)), Material.Oak.Lit(0.06f), 224));
        using (c.At(-22, 0, 6, turn: 24))         // somebody wants warm feet
            c.Put(Finds.WasteBasket);
    });

    /// <param name="knowsThePlan">Else it shows four moons.</param>
    public static Sculpture Computer(bool knowsThePlan) => new(c =>
    {
        c.Turned(Case.Lit(-0.2f), "M0 0L13 0L12 -2.4L5 -4L5 -9L0 -9Z", 0.8f);
        c.Block(Case, new(0, -28, -3), new(52, 40, 26), 6);
        c.Block(Case.Lit(-0.1f), new(0, -28, -17), new(38, 30, 16), 5);
        // The dark frame ends at z 11 and the glass at z 12, so the glass stands 1 proud and the
        // drawing at z 12 lies on its face.
        c.Block(Makings.Dark, new(0, -29.5f, 9), new(43, 29, 4), 3);
        c.Block(Lit(new(24, 82, 78), 0.1f), new(0, -29.5f, 10), new(40, 26, 4), 2.6f);
        if (knowsThePlan)
        {
            // Each entry is a room's centre and size. The first, 8.6 wide around x -11, gets
            // upright bars at -15.3 and -6.7.
            foreach (var (x, y, wide, high) in new[] { (-11f, -24f, 8.6f, 6.8f), (2, -35, 9.6f, 9.2f), (12.6f, -34.6f, 6.4f, 7.6f) })
                foreach (var edge in new[] { -1, 1 })
                {
                    // The extra 0.9 is one bar's thickness and closes the corners.
                    c.Block(Line, new(x, y + edge * high / 2, 12), new(wide + 0.9f, 0.9f, 0.8f), 0.2f);
                    c.Block(Line, new(x + edge * wide / 2, y, 12), new(0.9f, high, 0.8f), 0.2f);
                }
            c.Ring(Line, new(-1.2f, -24, 12), 3.8f, 0.45f);
            c.Ball(Dot, new(4.4f, -37, 12.4f), 1.4f);
        }
        else
            for (var i = 0; i < 4; i++)
            {
                c.Ball(Line, new(i * 9 - 13.5f, -36, 11.6f), new Vector3(3, 3, 1));
                // A dark ball further forward bites a crescent out of each bright one. It sits 1.2
                // to the right for even i and 1.2 to the left for odd i, so the moons face
                // alternate ways.
                c.Ball(Makings.Dark, new(i * 9 - 12.3f + i % 2 * -2.4f, -36.8f, 12.3f), new Vector3(2.2f, 2.2f, 0.8f));
                c.Block(Line, new(i * 9 - 13.5f, -25, 12), new(6, 8, 0.8f), 0.4f);
            }
        c.Ball(Lit(new(130, 255, 170)), new(20, -11.4f, 10), 1.1f);
    });

    /// <summary>
    /// Sets the glow of a glazed material, unlike the Lit method of Material, which takes a signed
    /// amount.
    /// </summary>
    private static Material Lit(SkiaSharp.SKColor colour, float glow = 0.4f) => Makings.Glaze(colour) with { Glow = glow };

    public static Sculpture NightLamp { get; } = new(c =>
    {
        c.Turned(Material.Brass, "M0 0L6 0L5 -1.6L0.9 -2.6L0.9 -20L0 -20Z", 0.4f);
        c.Turned(Makings.Glaze(new(40, 116, 110)), "M0 -28L3 -28C9 -26 11 -20 11 -17L0 -17Z", 0.6f);
        c.Ball(Makings.Glaze(new(190, 250, 226)) with { Glow = 0.8f }, new(0, -17, 0), new Vector3(6, 1.6f, 6));
    });
}
