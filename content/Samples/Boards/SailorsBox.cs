/*
 * Builds a code pad whose plate shows the digits as groups of signs; Counted must match the code
 * by hand.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Samples.Boards;

/// <summary>A typed code: as many as stand above each window.</summary>
public sealed class SailorsBox() : CodePad("3142", "Sailor's box open")
{
    private static readonly (string Sign, int Count)[] Counted = [("sailboat", 3), ("lighthouse", 1), ("seagull", 4), ("anchor", 2)];

    protected override Painting Plate { get; } = PlateOf("sailors-box-plate", Mood.Lamplight, Material.Steel.Lit(-0.15f), Counted.Length, (p, i, x, y) =>
    {
        var (sign, count) = Counted[i];
        // Signs stand two to a row, centred: three give offsets (-26, -24), (26, -24) and (0, 24).
        for (var n = 0; n < count; n++)
            p.Cut(sign, x + (n % 2 - (Math.Min(2, count - n / 2 * 2) - 1) / 2f) * 52, y + (n / 2 - (count - 1) / 2 / 2f) * 48, 44, Material.Steel.Color.Lit(-0.7f));
    });
}
