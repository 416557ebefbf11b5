using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>What goes with Velmira from level to level.</summary>
public static class Keepsakes
{
    /// <summary>A small lock of brass with a steel bow. It has no keyhole, but a dark swallow.</summary>
    public static Sculpture FathersLock { get; } = new(c =>
    {
        c.Bend(Material.Steel.Lit(0.2f), 0.75f, 0.75f, 0, new(-2.4f, -5, 0), new(-2.4f, -9.4f, 0), new(0, -11.2f, 0),
            new(2.4f, -9.4f, 0), new(2.4f, -5, 0));
        c.Block(Material.Brass, new(0, -3.4f, 0), new(8.4f, 6.8f, 3), 1);
        using var sign = c.At(0, -3.4f, 1.5f, roll: 90, scale: 0.056f);
        c.Cut(new(new(58, 40, 36), Grain.None), "M0 -36C5 -34 7 -27 7 -21C24 -24 42 -15 50 8C38 -3 24 -6 9 -4L4 19L17 48"
            + "L0 25L-17 48L-4 19L-9 -4C-24 -6 -38 -3 -50 8C-42 -15 -24 -24 -7 -21C-7 -27 -5 -34 0 -36Z", 8, 1);
    });
}
