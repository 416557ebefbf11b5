using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What is found in the study, in true centimetres. The bar shows the same.</summary>
internal static class StudyFinds
{
    /// <summary>Its bow is a planet with a ring, and nobody has looked below it.</summary>
    public static Sculpture CorridorKey { get; } = new(c =>
    {
        c.Rod(Brass, 0.9f, 0.8f, 0, new(0, 0, 0), new(0, 13, 0));
        c.Block(Brass, new(2, 10.8f, 0), new(3.4f, 3.6f, 1.2f), 0.3f);
        c.Block(Brass, new(1.6f, 6.8f, 0), new(2.6f, 1.6f, 1.2f), 0.3f);
        c.Ball(Glaze(new(236, 170, 84)), new(0, -3.4f, 0), 4);
        c.Hoop(Glaze(new(206, 120, 66)), -2.4f, 3.9f, 0.5f);
        using (c.At(0, -3.4f, 0, 0, 72, 16))
            c.Ring(Brass.Lit(0.1f), default, 6.4f, 0.8f);
    });

    /// <summary>Worn once, by somebody who doesn't ask. In its middle, one drop.</summary>
    public static Sculpture Plaster { get; } = new(c =>
    {
        LandingFinds.Strip(c, default, 16, 24);
        c.Ball(Glaze(new(196, 60, 70)), new(0, 0, 0.5f), new Vector3(1, 0.9f, 0.4f));
    });

    /// <summary>The seventh sea has dried up on the way.</summary>
    public static Sculpture Salt { get; } = StudyClay.Bottle(6);
}
