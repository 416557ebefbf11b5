using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>Stone, and over its frame four animals that queue.</summary>
internal static class CourtDoor
{
    public static readonly string[] Queue = ["frog", "snake", "monkey", "tiger"];

    public static readonly Material[] Colours = [CourtClay.Leaf, CourtClay.Pink, CourtClay.Red, CourtClay.Yellow];

    public static Sculpture Frame { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(CourtClay.Chalk.Lit(0.03f), new(side * 70, -104, -9), new(34, 208, 74), 3);
            for (var i = 0; i < 4; i++)
                c.Block(i % 2 == 0 ? CourtClay.Blue : CourtClay.Yellow, new(side * 70, -30 - i * 46, 27), new(22, 30, 5), 2);
        }
        c.Block(CourtClay.Chalk, new(0, -228, -9), new(190, 52, 78), 3.4f);
        c.Block(CourtClay.Blue.Lit(0.08f), new(0, -228, 28), new(174, 40, 7), 2);
        foreach (var (i, animal) in Queue.Index())
            c.Sign(Colours[i], animal, new(i * 42 - 63, -228, 32), 35, 4);
        c.Block(CourtClay.Red, new(0, -259, -9), new(204, 11, 84), 2.4f);
        c.Block(new(new(40, 48, 70), Grain.None), new(0, -101, -42), new(108, 202, 4), 0.4f);
        c.Block(new(new(58, 60, 78), Grain.Stone), new(0, -1, -12), new(108, 3, 60), 0.4f);
        foreach (var (x, high) in new[] { (-27f, 96f), (20, 124) })
            using (c.At(x, 0, -46, scale: high / 100))
                StoreClay.Jar(c, 0);
    });

    /// <summary>It rolls aside.</summary>
    public static Sculpture Leaf { get; } = new(c =>
    {
        c.Block(CourtClay.Flag.Lit(-0.04f), new(0, -101, 12), new(107, 201, 14), 2.4f);
        c.Ring(CourtClay.Blue, new(0, -104, 19), 40, 3);
        for (var i = 0; i < 12; i++)
            using (c.At(0, -104, 19, roll: i * 30))
                c.Feather(i % 2 == 0 ? CourtClay.Yellow : CourtClay.Red, new(0, -44, 0), new(0, -58, 0), System.Numerics.Vector3.UnitZ, 4);
        c.Block(Material.Brass, new(0, -104, 20), new(34, 26, 4), 1.6f);
        using (c.At(0, -104, 22.4f, scale: 0.11f))
            c.Cut(Material.Brass.Lit(0.2f), Engraving.SwallowOutline, 14, 2);
    });
}
