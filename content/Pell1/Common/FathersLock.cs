using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>The lock that Father sent: small, of brass, without a keyhole, a swallow on it. It shines a little.</summary>
internal static class FathersLock
{
    public static Sculpture Shut { get; } = new(c =>
    {
        var brass = Brass with { Glow = 0.16f };
        c.Bend(Steel.Lit(0.1f), 0.85f, 0.85f, 0, new(-2.4f, -5.6f, 0), new(-2.5f, -8.6f, 0),
            new(-1.4f, -10.4f, 0), new(1.4f, -10.4f, 0),
            new(2.5f, -8.6f, 0), new(2.4f, -5.6f, 0));
        c.Block(brass, new(0, -3.2f, 0), new(8, 6.4f, 3), 1.1f);
        using (c.At(0, -3.2f, 1.5f, roll: 38, scale: 0.052f))
            c.Cut(Dark, Engraving.SwallowOutline, 8, 1);
    });

    /// <summary>For whoever hugs it.</summary>
    public static void Held(Clay c)
    {
        using var middle = c.At(0, 4.6f, 0);
        c.Put(Shut);
    }
}
