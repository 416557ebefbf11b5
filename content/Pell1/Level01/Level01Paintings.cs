using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The pictures of level 1, room by room.</summary>
public static partial class Level01Paintings
{
    private static readonly CellarRoom CellarRoom = new();
    private static readonly GarageRoom GarageRoom = new();

    public static Painting Kitchen { get; } = new KitchenRoom().Background("kitchen");

    /// <summary>The kitchen before the lamp hangs: the hook, the stand, the niche and the shelf can be found by moonlight.</summary>
    public static Painting KitchenDark { get; } = Veil.Over("kitchen-dark", 0.8f,
        SKRect.Create(900, 120, 90, 170), SKRect.Create(250, 640, 110, 260), SKRect.Create(400, 240, 150, 420), SKRect.Create(710, 240, 180, 230), SKRect.Create(560, 300, 140, 160));

    public static Painting Attic { get; } = new AtticRoom().Background("attic");

    public static Painting Cellar { get; } = CellarRoom.Background("cellar");

    /// <summary>The dog in his basket.</summary>
    public static Painting BiscuitAsleep { get; } = CellarRoom.Part(CellarRoom.Dog, SKRectI.Create(691, 748, 224, 90));

    public static Painting Workshop { get; } = new WorkshopRoom().Background("workshop");

    public static Painting Garage { get; } = GarageRoom.Background("garage");

    /// <summary>The dust sheet over the car.</summary>
    public static Painting CarCloth { get; } = GarageRoom.Part(GarageRoom.Cloth, SKRectI.Create(554, 530, 706, 330));
}
