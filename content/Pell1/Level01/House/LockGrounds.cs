using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The papered wall, nearer. The locks of the steel door and of the key cabinet lie on it.</summary>
internal sealed class WorkshopWall() : CloseUp(HouseLight.Workshop)
{
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Papered(Whole, HouseMaterials.WorkshopPaper, 260);
        p.Hollow(Whole, 60, strength: 0.6f);
    });
}
