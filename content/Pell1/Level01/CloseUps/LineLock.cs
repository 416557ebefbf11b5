using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The oak of the cellar door, nearer. The line lock lies on it.</summary>
internal sealed class LineLock() : CloseUp(HouseLight.Kitchen)
{
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Planks(Whole, Material.Oak, 250, upright: true, length: 3000);
        p.Hollow(Whole, 60, strength: 0.6f);
    });
}
