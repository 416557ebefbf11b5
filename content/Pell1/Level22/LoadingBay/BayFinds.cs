using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>What is found in the loading bay: the same in its place, from near, and in the bar.</summary>
internal static class BayFinds
{
    /// <summary>A band of steel with a screw that pulls it tight.</summary>
    public static Sculpture Clamp { get; } = new(c =>
    {
        for (var i = 0; i < 4; i++)
            c.Ring(Steel.Lit(0.1f), new(0, -7, i * 0.9f - 1.4f), 6, 0.6f);
        c.Block(Steel.Lit(-0.1f), new(0, -13.6f, 0), new(6.4f, 3, 4.4f), 0.6f);
        c.Rod(Brass, 1.1f, 1.1f, 0, new(-5, -14, 0), new(6, -14, 0));
        using (c.At(7, -14, 0, 90))
            c.Cut(Brass, Hexagon, 1.8f, 0.3f);
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(0.7f + i * 0.34f);
            c.Ball(Dark, new(sin * 6.4f, -7 + cos * 6.4f, 0), new Vector3(0.5f, 0.5f, 0.9f));
        }
    });

    /// <summary>Black, soft, and never there when it drips.</summary>
    public static Sculpture Washer { get; } = new(c =>
    {
        c.Ring(BayClay.Rubber, new(0, -6, 0), 4.4f, 1.6f);
        c.Ring(BayClay.Rubber.Lit(0.25f), new(0, -6, 1.2f), 4.4f, 0.4f);
    });

    /// <summary>White, with a thumb's print in soup.</summary>
    public static Sculpture Card { get; } = new(c =>
    {
        c.Block(Glaze(new(226, 230, 236)), new(0, -4.6f, 0), new(14, 9, 0.7f), 0.8f);
        c.Block(Glaze(new(70, 108, 168)), new(0, -7.6f, 0.3f), new(13.6f, 1.8f, 0.5f), 0.2f);
        c.Raise(Dark, "48", new(-3.6f, -2, 0.4f), 3.6f, 0.2f);
        for (var i = 0; i < 3; i++)
            c.Ring(BayClay.Soup.Lit(0.1f), new(3.6f, -3.2f, 0.4f), 0.5f + i * 0.7f, 0.2f);
    });
}
