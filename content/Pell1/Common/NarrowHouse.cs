using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>A house at the end of a street, 124 wide. Two windows on each floor, and now and then one is lit.</summary>
internal static class NarrowHouse
{
    /// <param name="high">To the eaves; the gable adds half its width.</param>
    /// <param name="lit">Which windows: neighbours get different numbers.</param>
    public static Sculpture Of(Material wall, float high, int lit) => new(c =>
    {
        Material light = new(new(255, 210, 130), Grain.None) { Glow = 0.6f }, dark = new(wall.Color.Lit(-0.4f), Grain.None);
        c.Cut(wall, FormattableString.Invariant($"M-62 0L-62 {-high}L0 {-high - 62}L62 {-high}L62 0Z"), 50, 2);
        for (var row = 0; row * 62 < high - 60; row++)
            foreach (var side in AnimalParts.Sides)
                c.Block((row * 2 + side + lit) % 4 == 0 ? light : dark, new(side * 27, 40 - high + row * 62, 26), new(22, 34, 4), 1);
    });
}
