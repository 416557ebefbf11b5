using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level06;

public static class Level06Paintings
{
    /// <summary>On the telephone, open and done.</summary>
    public static (Painting Open, Painting Done)[] Tasks { get; } =
    [
        (ItemIcon.Of("broken-car-task", Machines.TurquoiseCarAtNoon), ItemIcon.Of("car-task", Machines.TurquoiseCar)),
        (ItemIcon.Of("pump-task", StationThings.Pump), ItemIcon.Of("coin-task", DesertThings.Coin)),
        (ItemIcon.Of("covered-boat-task", RiverBoat.Covered), ItemIcon.Of("boat-task", RiverBoat.Bare)),
    ];
}
