using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>Three drops that were given, each in a vial that says by whom. 14 high.</summary>
internal static class WinterFinds
{
    public static Sculpture GorillasDrop { get; } = Drop(new(186, 96, 226), c =>
    {
        Material skin = Glaze(new(178, 150, 134));
        c.Ball(Makings.Dark, new(0, 0.2f, 0), new Vector3(2, 2.1f, 0.5f));
        c.Ball(Makings.Dark, new(0, -1.4f, 0), new Vector3(1.2f, 1.2f, 0.5f));
        c.Ball(skin, new(0, -0.5f, 0.4f), new Vector3(1.4f, 0.7f, 0.3f));
        c.Ball(skin, new(0, 1, 0.4f), new Vector3(1.3f, 1, 0.5f));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Makings.Dark, new(side * 0.6f, -0.5f, 0.7f), 0.26f);
            c.Ball(Makings.Dark, new(side * 0.4f, 0.7f, 0.9f), 0.2f);
        }
    });

    public static Sculpture OctopussDrop { get; } = Drop(new(70, 122, 220), c => c.Sign(Makings.Dark, "octopus", default, 4, 0.4f));

    public static Sculpture BirdsDrop { get; } = Drop(new(92, 190, 110), c => c.Sign(Makings.Dark, "feather", default, 4, 0.4f));

    /// <summary>On a finger, an arm or a foot: it faces the viewer. 9 long.</summary>
    public static Sculpture Strip { get; } = new(c =>
    {
        Material cloth = new(new(240, 196, 158), Grain.None);
        c.Bend(cloth, 1.5f, 1.5f, 0, new(-3.6f, 0.3f, -0.6f), new(0, 0, 0.4f), new(3.6f, 0.3f, -0.6f));
        c.Block(cloth.Lit(0.3f), new(0, 0, 1.4f), new(2.6f, 2.4f, 0.8f), 0.3f);
        c.Heart(Glaze(Red), new(0, 0, 1.9f), 0.9f);
    });

    private static Sculpture Drop(SkiaSharp.SKColor colour, Action<Clay> from) => new(c =>
    {
        Material drop = new(colour, Grain.None, 1, 0, 0.9f) { Glow = 0.7f };
        c.Ball(drop, new(0, -2.4f, 0), new Vector3(1.9f, 1.9f, 1.9f));
        c.Turned(drop, "M0 -6L0.4 -5.2L1.6 -3.2L0 -3.2Z", 0.2f);
        c.Turned(new Material(new(176, 220, 226), Grain.None, 1, 0, 1) { Clear = 0.6f }, "M0 0C2 0 2.6 -0.8 2.6 -2L2.6 -11L0 -11Z", 0.3f);
        c.Turned(Glass(new(206, 236, 240)), "M0 -10.4L3 -10.4L3 -11.4L0 -11.4Z", 0.2f);
        c.Turned(Cork, "M0 -10.6L2.2 -10.6L2.5 -14L0 -14Z", 0.3f);
        c.Block(White, new(0, -7.6f, 2.4f), new(4.6f, 4.6f, 0.6f), 0.2f);
        using var label = c.At(0, -7.6f, 2.7f);
        from(c);
    });
}
