using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The pictures of level 1, room by room.</summary>
public static class Level01Paintings
{
    private static readonly KitchenShelf Shelf = new();
    private static readonly DeskDrawer Drawer = new();
    private static readonly MainSwitches Switches = new();
    private static readonly CellarRoom CellarRoom = new();
    private static readonly GarageRoom GarageRoom = new();

    public static Painting Kitchen { get; } = new KitchenRoom().Background("kitchen");

    /// <summary>The kitchen before the lamp hangs: the hook, the stand, the niche and the shelf can be found by moonlight.</summary>
    public static Painting KitchenDark { get; } = Veil.Over("kitchen-dark", 0.8f,
        SKRect.Create(900, 120, 90, 170), SKRect.Create(250, 640, 110, 260), SKRect.Create(400, 240, 150, 420), SKRect.Create(710, 240, 180, 230), SKRect.Create(560, 300, 140, 160));

    public static Painting Attic { get; } = new AtticRoom().Background("attic");

    public static Painting Cellar { get; } = CellarRoom.Background("cellar");

    /// <summary>The dog in his basket.</summary>
    public static Painting BiscuitAsleep { get; } = CellarRoom.Part(CellarRoom.Dog, SKRectI.Create(686, 744, 232, 96));

    public static Painting Workshop { get; } = new WorkshopRoom().Background("workshop");

    public static Painting Garage { get; } = GarageRoom.Background("garage");

    /// <summary>The dust sheet over the car.</summary>
    public static Painting CarCloth { get; } = GarageRoom.Part(GarageRoom.Cloth, SKRectI.Create(554, 530, 1004, 350));

    public static Painting KitchenShelf { get; } = Shelf.Background("kitchen-shelf");

    public static Painting ShelfScrewdriver { get; } = Shelf.Part(Level01.KitchenShelf.Screwdriver, SKRectI.Create(158, 575, 77, 273));

    public static Painting ShelfOilCan { get; } = Shelf.Part(Level01.KitchenShelf.OilCan, SKRectI.Create(550, 615, 187, 240));

    public static Painting ShelfBattery { get; } = Shelf.Part(Level01.KitchenShelf.Battery, SKRectI.Create(1013, 646, 175, 202));

    public static Painting DeskDrawer { get; } = Drawer.Background("desk-drawer");

    public static Painting DrawerNotebook { get; } = Drawer.Part(Level01.DeskDrawer.Notebook, SKRectI.Create(576, 291, 238, 291));

    public static Painting MainSwitches { get; } = Switches.Background("main-switches");

    public static IReadOnlyList<Painting> SwitchesUp { get; } = [.. Enumerable.Range(0, 4).Select(i => Switches.Part(Level01.MainSwitches.Up(i), SKRectI.Inflate(SKRectI.Round(Level01.MainSwitches.PlaceOf(i)), 30, 40)))];

    public static Painting RadioPanel { get; } = ItemPanel.Of("radio", "radio", new SKColor(62, 34, 72));
}
