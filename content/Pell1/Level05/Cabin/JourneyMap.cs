using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtJourneyMap()
    {
        var journeys = ZoomShot(34, cabin.Area("map of journeys", 684, 214, 246, 170), JourneyMap.Ground).Refuses(Line(135));
        journeys.Opened.Calls(script.CuboardClueView).Calls(script.LapClue);
    }
}

/// <summary>Where this ship has been.</summary>
internal sealed class JourneyMap() : CloseUp(ShipLight.Cabin)
{
    private static readonly JourneyMap View = new();
    public static Painting Ground { get; } = View.Background("journey-map");

    protected override void Arrange(Scenery s) => s.OnBack(p => CabinRoom.Map(p, Whole));
}
