using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

// The close-ups of the garage. Each background has its parts below it, the farthest first.
public static partial class Level01Paintings
{
    private static readonly CarDoor CarDoorView = new();

    // Z36

    /// <summary>The door of the old car with its lock.</summary>
    public static Painting CarDoor { get; } = CarDoorView.Background("car-door");

    /// <summary>Its window when the morning comes.</summary>
    public static Painting CarDoorDawn { get; } = CarDoorView.Part("car-door-dawn", SKRectI.Create(0, 0, 1260, 350));

    /// <summary>The key in the lock.</summary>
    public static Painting CarDoorKey { get; } = CarDoorView.Part("car-door-key", SKRectI.Create(461, 632, 121, 228));
}
