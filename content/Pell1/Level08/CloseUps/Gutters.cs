/*
 * Fills the whole close-up with one blue-green cliff face; Cliff takes a path, so the full
 * rectangle becomes one first.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level08.Rooms;

namespace BrindleCove.Content.Pell1.Level08.CloseUps;

/// <summary>The channels, very near.</summary>
internal sealed class Gutters() : CloseUp(GardenLight.Waterfall)
{
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        using var wall = Paths.Box(Whole);
        p.Cliff(wall, new(62, 98, 106), 76);
    });
}
