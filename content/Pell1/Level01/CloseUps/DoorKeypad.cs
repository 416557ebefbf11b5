using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The wall beside the steel door, nearer. Its code lock lies on it.</summary>
internal sealed class DoorKeypad() : CloseUp(HouseLight.Workshop)
{
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Papered(Whole, HouseMaterials.WorkshopPaper, 260);
        p.Hollow(Whole, 60, strength: 0.6f);
    });
}
