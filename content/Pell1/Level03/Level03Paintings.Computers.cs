using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The close-ups of the computer room. Each background has its parts below it, the farthest first.
public static partial class Level03Paintings
{
    private static readonly CloseUps.ToolBox ToolBoxView = new();
    private static readonly CloseUps.CompassDoor CompassDoorView = new();
    private static readonly CloseUps.Rack RackView = new();
    private static readonly CloseUps.RackLock RackLockView = new();

    /// <summary>The empty toolbox.</summary>
    public static Painting ToolBox { get; } = ToolBoxView.Background("tool-box");

    /// <summary>The screwdriver.</summary>
    public static Painting ToolBoxScrewdriver { get; } = ToolBoxView.Part("tool-box-screwdriver", SKRectI.Create(277, 472, 305, 175));

    /// <summary>Five compasses in the door.</summary>
    public static Painting CompassDoor { get; } = CompassDoorView.Background("compass-door");

    /// <summary>None of them points up.</summary>
    public static Painting CompassesAsFound { get; } = CompassDoorView.Part("compass-door-compasses", SKRectI.Create(134, 334, 992, 194));

    /// <summary>The cover plate.</summary>
    public static Painting CompassDoorPlate { get; } = CompassDoorView.Part("compass-door-plate", SKRectI.Create(263, 69, 754, 753));

    /// <summary>Its two screws.</summary>
    public static Painting CompassDoorScrews { get; } = CompassDoorView.Part("compass-door-screws", SKRectI.Create(302, 392, 670, 97));

    /// <summary>The plate without screws, hanging askew.</summary>
    public static Painting CompassDoorPlateLoose { get; } = CompassDoorView.Part("compass-door-plate-loose", SKRectI.Create(248, 94, 783, 770));

    /// <summary>The open rack.</summary>
    public static Painting Rack { get; } = RackView.Background("rack");

    /// <summary>The cable in its socket.</summary>
    public static Painting RackCable { get; } = RackView.Part("rack-cable", SKRectI.Create(129, 599, 364, 265));

    /// <summary>A disk in the first bay.</summary>
    public static Painting RackDisk1 { get; } = RackView.Part("rack-disk-1", SKRectI.Create(125, 94, 345, 102));

    /// <summary>In the second.</summary>
    public static Painting RackDisk2 { get; } = RackView.Part("rack-disk-2", SKRectI.Create(126, 245, 345, 103));

    /// <summary>In the third.</summary>
    public static Painting RackDisk3 { get; } = RackView.Part("rack-disk-3", SKRectI.Create(127, 395, 344, 103));

    /// <summary>The monitor, awake.</summary>
    public static Painting RackScreenOn { get; } = RackView.Part("rack-screen-on", SKRectI.Create(636, 66, 538, 408));

    /// <summary>The printed slip.</summary>
    public static Painting RackSlip { get; } = RackView.Part("rack-slip", SKRectI.Create(741, 613, 346, 249));

    /// <summary>Its glass door with the lock.</summary>
    public static Painting RackDoor { get; } = RackView.Part("rack-door", SKRectI.Create(36, 26, 1188, 808));

    /// <summary>The lock of the rack.</summary>
    public static Painting RackLock { get; } = RackLockView.Background("rack-lock");

    /// <summary>Marks the name that was chosen.</summary>
    public static Painting ChosenName { get; } = RackView.Part("chosen-name", SKRectI.Create(814, 208, 174, 70));

    /// <summary>Prints a slip for whoever is chosen.</summary>
    public static Painting PrintButton { get; } = RackView.Part("print-button", SKRectI.Create(789, 400, 243, 78));
}
