using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level19.WorkshopClay;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>The door to the tunnel: an enamel collar on steel, and neither keyhole nor handle. 160 across.</summary>
internal static class TunnelDoor
{
    public const float Radius = 80;

    /// <summary>Its ring in the wall; the floor is at 0.</summary>
    public static Sculpture Frame { get; } = new(c =>
    {
        var middle = new Vector3(0, -Radius - 4.6f, 0);
        c.Ring(Brass, middle, Radius + 3.4f, 4.6f);
        c.Ring(Night.Lit(0.1f), middle - new Vector3(0, 0, 2), Radius + 9.6f, 4);
        for (var i = 0; i < 20; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 20);
            c.Ball(Gold.Lit(0.1f), middle + new Vector3(sin * (Radius + 3.4f), cos * (Radius + 3.4f), 4.4f), new Vector3(2, 2, 1.2f));
        }
        c.Ball(new(new(126, 232, 255), Grain.None) { Glow = 0.5f }, middle - new Vector3(0, Radius + 10, -4), new Vector3(3, 3, 2));        // it listens
    });

    /// <summary>The part that goes up; its lowest point is at 0.</summary>
    public static Sculpture Leaf { get; } = new(c =>
    {
        using var there = c.At(0, -Radius, 0);
        using (c.At(0, 0, 0, nod: 90))
            c.Turned(Tin.Lit(-0.12f), "M0 3L80 3L80 -1L76 -2L0 -2Z", 1);
        for (var i = 0; i < 3; i++)
            c.Ring(Tin.Lit(-0.02f), new(0, 0, 1.6f), 74 - i * 2.4f, 0.7f);
        c.Ring(Leather.Lit(0.1f), new(0, -6, 2), 38, 6.6f);
        for (var i = 0; i < 18; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 18);
            c.Ball(Ivory, new(sin * 38, -6 + cos * 38, 8), new Vector3(1.6f, 1.6f, 1));
        }
        c.Block(Gold, new(0, -44, 4), new(19, 16, 8), 2);
        c.Block(Leather, new(0, -44, 7), new(9, 9, 4), 1);
        c.Ring(Gold, new(0, 42, 6), 4, 1.2f);
        c.Ball(Gold.Lit(0.1f), new(0, 54, 5), new Vector3(10, 10, 3));
        c.Sign(Black, "paw-print", new(0, 54, 8), 12, 0.8f);
    });
}
