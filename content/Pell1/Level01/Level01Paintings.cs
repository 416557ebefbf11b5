using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The pictures of level 1, room by room.</summary>
public static class Level01Paintings
{
    private static readonly GarageRoom GarageRoom = new();

    public static Painting Kitchen { get; } = new KitchenRoom().Background("kitchen");

    public static Painting Attic { get; } = new AtticRoom().Background("attic");

    public static Painting Cellar { get; } = new CellarRoom().Background("cellar");

    public static Painting Workshop { get; } = new WorkshopRoom().Background("workshop");

    public static Painting Garage { get; } = GarageRoom.Background("garage");

    /// <summary>The dust sheet over the car.</summary>
    public static Painting CarCloth { get; } = GarageRoom.Part(GarageRoom.Cloth, SKRectI.Create(554, 530, 1004, 350));
}
