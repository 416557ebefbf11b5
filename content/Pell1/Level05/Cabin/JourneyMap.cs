using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>Where this ship has been.</summary>
internal sealed class JourneyMap() : CloseUp(ShipLight.Cabin)
{
    protected override void Arrange(Scenery s) => s.OnBack(p => CabinRoom.Map(p, Whole));
}
