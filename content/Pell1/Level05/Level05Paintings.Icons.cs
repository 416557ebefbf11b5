using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level05;

public static class Level05Paintings
{
    /// <summary>The tasks: open, and done.</summary>
    internal static IReadOnlyList<(Painting Open, Painting Done)> Tasks { get; } =
    [
        (ItemIcon.Of("dark-task", Finds.Plug), ItemIcon.Of("light-task", Finds.LightBulb)),
        (ItemIcon.Of("door-task", Finds.Padlock), ItemIcon.Of("wheel-task", ShipFittings.SteeringWheel)),
        (ItemIcon.Of("shut-book-task", ShipThings.Log), ItemIcon.Of("open-book-task", Finds.OpenBook)),
    ];
}
