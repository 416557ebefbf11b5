using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>Three animals, clipped from box. Somebody has given them eyes: saucers, and a button in each.</summary>
internal static class Hedges
{
    /// <summary>Its longest arm has caught something: 116 high, 160 wide.</summary>
    public static Sculpture Octopus { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.HedgeArm(8, 5, new(side * 12, -20, -6), new(side * 36, -12, -14), new(side * 58, -10, -10), new(side * 68, -24, -6));
            c.HedgeArm(8.4f, 5, new(side * 12, -22, 14), new(side * 26, -9, 32), new(side * 46, -8, 36), new(side * 56, -18, 30));
        }
        c.HedgeArm(9, 5.4f, new(-16, -52, 6), new(-42, -38, 10), new(-62, -50, 8), new(-62, -74, 6), new(-48, -78, 8));
        c.HedgeArm(9.4f, 5, new(16, -48, 8), new(40, -38, 14), new(64, -46, 14), new(76, -68, 8), new(66, -88, 4), new(50, -82, 8), new(52, -68, 14));
        c.Bush(new(0, -34, 0), new(26, 30, 22), 150);
        c.Bush(new(0, -82, 0), new(32, 34, 28), 230);
        c.HedgeEyes(new(0, -78, 0), new(32, 34, 28), 0.42f, 7);
    });

    public static Sculpture Gorilla { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.HedgeArm(13, 11, new(side * 15, -34, 0), new(side * 19, -12, 6));
            c.HedgeArm(13, 10, new(side * 33, -86, 2), new(side * 48, -58, 8), new(side * 46, -28, 14), new(side * 44, -12, 18));
        }
        c.Bush(new(0, -58, 0), new(36, 36, 26), 230);
        c.Bush(new(0, -98, 8), new(21, 21, 20), 130);
        c.Bush(new(0, -92, 20), new(14, 10, 11), 60);
        c.HedgeEyes(new(0, -101, 8), new(21, 21, 20), 0.42f, 4.4f);
    });

    /// <summary>Where the garden ends. Nobody clips it.</summary>
    public static Sculpture Far { get; } = new Sculpture(c =>
    {
        for (var i = 0; i < 15; i++)
            c.Bush(new(i * 18 - 126, -2 - i * 5 % 4, i % 2 * 4), new(13, 8 + i * 3 % 5, 8), 150);
    }).Seen(0, 2);

    /// <summary>With open wings, on a post.</summary>
    public static Sculpture Bird { get; } = new(c =>
    {
        c.Rod(new(new(96, 74, 72), Grain.Wood), 5, 5, 0, new(0, 0, 0), new(0, -40, 0));
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 3; i++)
                c.HedgeArm(9 - i, 4.4f, new(side * 14, -60 + i * 6, 0), new(side * 38, -70 + i * 11, 2), new(side * (58 - i * 6), -94 + i * 17, 0));
        c.Bush(new(0, -56, 0), new(21, 26, 18), 130);
        c.Bush(new(3, -88, 6), new(14, 14, 13), 80);
        c.Rod(new(new(176, 116, 60), Grain.Wood), 4, 1, 0, new(8, -87, 17), new(17, -82, 26));
        c.HedgeEyes(new(3, -90, 6), new(14, 14, 13), 0.5f, 3.4f);
    });
}
