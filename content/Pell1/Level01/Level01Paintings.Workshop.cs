using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

// The close-ups of the workshop. Each background has its parts below it, the farthest first.
public static partial class Level01Paintings
{
    private static readonly StarChart StarChartView = new();
    private static readonly DeskDrawer DeskDrawerView = new();
    private static readonly TornCable TornCableView = new();
    private static readonly SteelDoor SteelDoorView = new();
    private static readonly WorkshopWall WorkshopWallView = new();
    private static readonly KeyCabinet KeyCabinetView = new();

    // Z8

    /// <summary>The star chart: nine stars in three rows, seven joined by a line that begins at the double star.</summary>
    public static Painting StarChart { get; } = StarChartView.Background("star-chart");

    // Z35

    /// <summary>The drawer of Grandfather's desk: pens and clock springs.</summary>
    public static Painting DeskDrawer { get; } = DeskDrawerView.Background("desk-drawer");

    /// <summary>His notebook with the swallow.</summary>
    public static Painting DeskDrawerNotebook { get; } = DeskDrawerView.Part("desk-drawer-notebook", SKRectI.Create(556, 281, 254, 305));

    // Z31

    /// <summary>The wall box: socket left, cable in the middle, a sign for gloves at the right.</summary>
    public static Painting TornCable { get; } = TornCableView.Background("torn-cable");

    /// <summary>The plug in its socket.</summary>
    public static Painting TornCablePlugIn { get; } = TornCableView.Part("torn-cable-plug-in", SKRectI.Create(144, 347, 329, 295));

    /// <summary>The plug, pulled.</summary>
    public static Painting TornCablePlugOut { get; } = TornCableView.Part("torn-cable-plug-out", SKRectI.Create(147, 535, 326, 184));

    /// <summary>The torn cable.</summary>
    public static Painting TornCableTorn { get; } = TornCableView.Part("torn-cable-torn", SKRectI.Create(391, 382, 502, 231));

    /// <summary>Sparks between its ends, while the plug is in.</summary>
    public static Painting TornCableSparks { get; } = TornCableView.Part("torn-cable-sparks", SKRectI.Create(482, 294, 336, 336));

    /// <summary>The cable, taped.</summary>
    public static Painting TornCableMended { get; } = TornCableView.Part("torn-cable-mended", SKRectI.Create(391, 396, 502, 217));

    /// <summary>The gloves, put on.</summary>
    public static Painting TornCableGloves { get; } = TornCableView.Part("torn-cable-gloves", SKRectI.Create(883, 250, 273, 249));

    // Z32

    /// <summary>The steel door of the strong room, its keypad at the right.</summary>
    public static Painting SteelDoor { get; } = SteelDoorView.Background("steel-door");

    /// <summary>What its keypad shows at first.</summary>
    public static Painting SteelDoorDigits { get; } = SteelDoorView.Part("steel-door-digits", SKRectI.Create(939, 359, 260, 104));

    /// <summary>The wheel that opens it. It can turn about the middle of its picture.</summary>
    public static Painting SteelDoorWheel { get; } = SteelDoorView.Part("steel-door-wheel", SKRectI.Create(372, 302, 336, 336));

    // Z33, Z37

    /// <summary>The wall, nearer. The boards of two locks lie on it.</summary>
    public static Painting WorkshopWall { get; } = WorkshopWallView.Background("workshop-wall");

    // Z30

    /// <summary>The cabinet in the shape of a house, open.</summary>
    public static Painting KeyCabinet { get; } = KeyCabinetView.Background("key-cabinet");

    public static Painting KeyCabinetCarKey { get; } = KeyCabinetView.Part("key-cabinet-car-key", SKRectI.Create(545, 371, 183, 291));

    /// <summary>The shut door with the path lock.</summary>
    public static Painting KeyCabinetDoor { get; } = KeyCabinetView.Part("key-cabinet-door", SKRectI.Create(331, 105, 606, 683));

    /// <summary>The same before anybody has drawn on it.</summary>
    public static Painting KeyCabinetSign { get; } = KeyCabinetView.Part("key-cabinet-sign", SKRectI.Create(331, 105, 606, 683));
}
