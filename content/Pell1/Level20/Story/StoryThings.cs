/*
 * Models the small objects that illustrate the tasks: two boards in mud, a map of the line, a
 * screen and a vault door. The boards share Board, and Door takes its parts from VaultClay.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>What the tasks show.</summary>
internal static class StoryThings
{
    private static readonly Material Plank = new(new(176, 138, 104), Grain.Wood, 1, 0.9f), Mud = new(new(132, 118, 126), Grain.None, 1, 0, 0.5f);

    /// <summary>It has an opinion about visitors.</summary>
    public static Sculpture TippedBoard { get; } = new(c => Board(c, -34));

    public static Sculpture QuietBoard { get; } = new(c =>
    {
        Board(c, 0);
        c.Put(Finds.Sock);
    });

    private static void Board(Clay c, float roll)
    {
        c.Ball(Mud, new(0, 4, 0), new Vector3(34, 8, 16));
        // Only the plank is rolled, for the frame ends with this statement and the mud stays
        // level. When flat, its underside lies at -2.8 and the mound's top at -4, so it sits
        // pressed into the mud.
        using (c.At(0, -5, 0, 0, 0, roll))
            c.Block(Plank, default, new(56, 4.4f, 18), 1.6f);
        c.Ball(Mud.Lit(0.1f), new(0, -1, 10), new Vector3(12, 5, 6));
    }

    /// <summary>Seven stops, and nobody who says who runs them.</summary>
    public static Sculpture LineMap { get; } = new(c =>
    {
        c.Block(RadioClay.Enamel, new(0, -20, 0), new(56, 40, 3), 3);
        c.Rod(RadioClay.Signal, 1.8f, 1.8f, 0, new(-21, -13, 2), new(-7, -13, 2), new(7, -27, 2), new(21, -27, 2));
        // The third dot sits on the slope: halfway between (-7, -13) and (7, -27) is (0, -20).
        foreach (var (x, y) in new[] { (-21f, -13f), (-10, -13), (0, -20), (10, -27), (21, -27) })
            c.Ball(RadioClay.Black, new(x, y, 2.6f), new Vector3(3, 3, 1.6f));
    });

    public static Sculpture DotOnAScreen { get; } = new(c =>
    {
        c.Put(RadioClay.Monitor());
        using var glass = c.At(-5, -23, 14.4f);
        c.Cut(new(new(36, 138, 118), Grain.None) { Glow = 0.4f }, RadioClay.Rounded(29, 24, 6), 0.8f, 0.3f);
        c.Ball(RadioClay.Light, new(0, 0, 0.8f), new Vector3(4, 4, 1));
    });

    /// <summary>
    /// Each call makes a new sculpture; frame and rings are the same, and only the eye depends on
    /// isOpen.
    /// </summary>
    public static Sculpture Door(bool isOpen) => new(c =>
    {
        using var middle = c.At(0, -140, 0);
        c.Put(VaultClay.Frame);
        for (var i = 0; i < VaultClay.Count; i++)
            c.Put(VaultClay.Ring(i));
        using (c.At(0, 0, 6, scale: 1.5f))
            c.Put(isOpen ? VaultClay.EyeLit : VaultClay.EyeShut);
    });
}
