using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>Three drops that were given, each in a vial that says by whom. 18 high.</summary>
internal static class WinterFinds
{
    public static Sculpture GorillasDrop { get; } = Drop(new(236, 170, 60), "gorilla");

    public static Sculpture OctopussDrop { get; } = Drop(new(70, 122, 220), "octopus");

    public static Sculpture BirdsDrop { get; } = Drop(new(92, 190, 110), "feather");

    /// <summary>On a finger, an arm or a foot: it faces the viewer. 9 long.</summary>
    public static Sculpture Strip { get; } = new(c =>
    {
        Material cloth = new(new(240, 196, 158), Grain.None);
        c.Bend(cloth, 1.5f, 1.5f, 0, new(-3.6f, 0.3f, -0.6f), new(0, 0, 0.4f), new(3.6f, 0.3f, -0.6f));
        c.Block(cloth.Lit(0.3f), new(0, 0, 1.4f), new(2.6f, 2.4f, 0.8f), 0.3f);
        c.Heart(Glaze(Red), new(0, 0, 1.9f), 0.9f);
    });

    private static Sculpture Drop(SkiaSharp.SKColor colour, string from) => new(c =>
    {
        Material glass = new(new(214, 232, 236), Grain.None, 1, 0, 0.9f) { Clear = 0.7f };
        c.Turned(new(colour, Grain.None, 1, 0, 0.8f) { Glow = 0.25f }, "M0 -0.8L2.6 -1.4L2.6 -6L0 -6Z", 0.4f);
        c.Turned(glass, "M0 0C2 0 3.2 -1 3.2 -3L3.2 -14L0 -14Z", 0.3f);
        c.Hoop(glass.Lit(0.1f), -13.8f, 3.2f, 0.5f);
        c.Turned(Cork, "M0 -13L2.6 -13L2.9 -17.4L0 -17.4Z", 0.4f);
        c.Block(Paper.Lit(0.1f), new(0, -9.6f, 3), new(5.6f, 5.6f, 0.6f), 0.2f);
        c.Sign(Makings.Dark, from, new(0, -9.6f, 3.3f), 4.6f, 0.4f);
    });
}
