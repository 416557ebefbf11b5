using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What is found on the landing, in true centimetres. The bar shows the same.</summary>
internal static class LandingFinds
{
    /// <summary>For bicycles: a small can with a long nose, in the colour of the frame.</summary>
    public static Sculpture Oil { get; } = new(c =>
    {
        c.Turned(DorricsBicycle.Frame, "M0 0L6.4 0L6.4 -6C6 -9 3 -10 2 -12L0 -12Z", 0.6f);
        c.Hoop(Brass, -1, 6.5f, 0.5f);
        c.Turned(Brass, "M0 -11L2.3 -11L2.3 -13.4L0 -13.4Z", 0.3f);
        c.Rod(Brass, 1, 0.35f, 0, new(0, -13, 0), new(3, -17, 0), new(11, -22, 0));
        c.Bend(DorricsBicycle.Frame, 0.8f, 0.8f, 0, new(-5.6f, -3, 0), new(-10, -4, 0), new(-9, -9, 0), new(-3.4f, -9.6f, 0));
        c.Sign(White, "dutch-bike", new(0, -3.6f, 7), 6, 0.6f);
    });

    public static Sculpture Water { get; } = new(c =>
    {
        var water = Glass(new(120, 196, 222));
        c.Turned(water, "M0 0L5 0L5.2 -15C5 -19 2 -20 1.9 -23L1.9 -28L0 -28Z", 0.7f);
        c.Turned(White, "M0 -5L5.5 -5L5.5 -13L0 -13Z", 0.3f);
        c.Sign(Glaze(new(52, 108, 160)), "droplets", new(0, -9, 5.6f), 6, 0.5f);
        c.Turned(Steel, "M0 -27L2.3 -27L2.3 -29.6L0 -29.6Z", 0.4f);
        c.Bend(Steel, 0.3f, 0.3f, 0, new(-2.3f, -28, 0), new(-3, -25, 0), new(-2, -23.6f, 0));
    });

    /// <summary>Room for one drop.</summary>
    public static Sculpture Vial { get; } = new(c =>
    {
        c.Turned(new Material(new(176, 220, 226), Grain.None, 1, 0, 1) { Clear = 0.5f }, "M0 0C2 0 2.6 -0.8 2.6 -2L2.6 -11L0 -11Z", 0.3f);
        c.Turned(Glass(new(206, 236, 240)), "M0 -10.4L3 -10.4L3 -11.4L0 -11.4Z", 0.2f);
        c.Turned(Cork, "M0 -10.6L2.2 -10.6L2.5 -14L0 -14Z", 0.3f);
        c.Block(White, new(0, -5.4f, 2.4f), new(3, 3.4f, 0.6f), 0.2f);
    });

    /// <summary>A round tin. Oriska has stuck one on the lid, so that it doesn't hurt.</summary>
    public static Sculpture Plasters { get; } = new(c =>
    {
        using (c.At(0, -7, 0, 0, 90))
        {
            c.Turned(LandingClay.Enamel, "M0 -2.6L7 -2.6L7 2.6L0 2.6Z", 0.5f);
            c.Turned(Glaze(new(148, 110, 190)), "M0 -3L7.3 -3L7.3 -0.6L0 -0.6Z", 0.5f);
        }
        Strip(c, new(0, -7, 3.3f), 9.6f, 32);
        Strip(c, new(0, -7, 3.7f), 9.6f, -32);
    });

    /// <summary>One plaster, facing the viewer.</summary>
    public static void Strip(Clay c, System.Numerics.Vector3 at, float size, float roll)
    {
        using var place = c.At(at.X, at.Y, at.Z, roll: roll, scale: size / 10);
        Material skin = new(new(230, 174, 128), Grain.Cloth, 0.6f, 0.6f);
        c.Cut(skin, "M-3.6 -1.6L3.6 -1.6C5.4 -1.6 5.4 1.6 3.6 1.6L-3.6 1.6C-5.4 1.6 -5.4 -1.6 -3.6 -1.6Z", 0.5f, 0.2f);
        c.Block(skin.Lit(0.2f), new(0, 0, 0.2f), new(3, 2.8f, 0.5f), 0.2f);
        foreach (var x in new[] { -3.4f, -2.6f, 2.6f, 3.4f })
            foreach (var y in new[] { -0.7f, 0.7f })
                c.Ball(skin.Lit(-0.4f), new(x, y, 0.24f), 0.18f);
    }
}
