using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

// The close-ups of the engine room. Each background has its parts below it, the farthest first.
public static partial class Level05Paintings
{
    private static readonly CabinDoor CabinDoorView = new();
    private static readonly GaugeCabinet GaugesView = new();
    private static readonly ToyBox ToyBoxView = new();
    private static readonly Hopper HopperView = new();
    private static readonly ToolChest ToolChestView = new();
    private static readonly SignalLamp SignalLampView = new();
    private static readonly RoofWinch WinchView = new();
    private static readonly Engine EngineView = new();
    private static readonly CableBox CableBoxView = new();
    private static readonly ChargingPost ChargingPostView = new();
    private static readonly Switches SwitchesView = new();
    private static readonly CentreDoor CentreDoorView = new();
    private static readonly CentreDoorFromAfar CentreDoorFromAfarView = new();
    private static readonly Port PortView = new();

    /// <summary>The green door to the cabin.</summary>
    public static Painting CabinDoor { get; } = CabinDoorView.Background("cabin-door");

    public static Painting CabinDoorAjar { get; } = CabinDoorView.Part("cabin-door-ajar", SKRectI.Create(716, -4, 548, 868));

    public static Painting CabinDoorRag { get; } = CabinDoorView.Part("cabin-door-rag", SKRectI.Create(236, 289, 398, 383));

    /// <summary>Four gauges under four signs.</summary>
    public static Painting Gauges { get; } = GaugesView.Background("gauges");

    public static Painting GaugesLever { get; } = GaugesView.Part("gauges-lever", SKRectI.Create(1017, 231, 124, 509));

    public static Painting GaugesSoot { get; } = GaugesView.Part("gauges-soot", SKRectI.Create(100, 90, 1060, 680));

    /// <summary>A tin with three rings of pictures.</summary>
    public static Painting ToyBox { get; } = ToyBoxView.Background("toy-box");

    public static Painting ToyBoxDrawer { get; } = ToyBoxView.Part("toy-box-drawer", SKRectI.Create(406, 636, 448, 228));

    public static Painting ToyBoxChip { get; } = ToyBoxView.Part("toy-box-chip", SKRectI.Create(579, 674, 103, 104));

    /// <summary>The sieve of the ballast.</summary>
    public static Painting Hopper { get; } = HopperView.Background("hopper");

    public static Painting HopperKey { get; } = HopperView.Part("hopper-key", SKRectI.Create(530, 228, 198, 146));

    public static Painting HopperSand { get; } = HopperView.Part("hopper-sand", SKRectI.Create(210, 90, 840, 380));

    public static Painting HopperRelay { get; } = HopperView.Part("hopper-relay", SKRectI.Create(172, 124, 287, 215));

    public static Painting HopperLatch { get; } = HopperView.Part("hopper-latch", SKRectI.Create(326, 585, 238, 80));

    public static Painting HopperLever { get; } = HopperView.Part("hopper-lever", SKRectI.Create(842, 270, 78, 414));

    /// <summary>Trays of a tidy mechanic.</summary>
    public static Painting ToolChest { get; } = ToolChestView.Background("tool-chest");

    public static Painting ToolChestBrush { get; } = ToolChestView.Part("tool-chest-brush", SKRectI.Create(118, 226, 210, 351));

    public static Painting ToolChestTin { get; } = ToolChestView.Part("tool-chest-tin", SKRectI.Create(465, 328, 336, 240));

    public static Painting ToolChestCutter { get; } = ToolChestView.Part("tool-chest-cutter", SKRectI.Create(924, 150, 206, 636));

    /// <summary>The signal lamp.</summary>
    public static Painting SignalLamp { get; } = SignalLampView.Background("signal-lamp");

    public static Painting SignalLampLadder { get; } = SignalLampView.Part("signal-lamp-ladder", SKRectI.Create(216, 296, 287, 568));

    public static Painting SignalLampSlide { get; } = SignalLampView.Part("signal-lamp-slide", SKRectI.Create(906, 466, 253, 121));

    public static Painting SignalLampLit { get; } = SignalLampView.Part("signal-lamp-lit", SKRectI.Create(586, 406, 678, 458));

    public static Painting SignalLampCanvas { get; } = SignalLampView.Part("signal-lamp-canvas", SKRectI.Create(342, 205, 638, 627));

    /// <summary>A drum with an empty axle.</summary>
    public static Painting Winch { get; } = WinchView.Background("winch");

    public static Painting WinchCrank { get; } = WinchView.Part("winch-crank", SKRectI.Create(460, 364, 488, 317));

    /// <summary>The engine from near.</summary>
    public static Painting Engine { get; } = EngineView.Background("engine");

    public static Painting EngineFlywheel { get; } = EngineView.Part("engine-flywheel", SKRectI.Create(134, 34, 592, 592));

    public static Painting EngineCog { get; } = EngineView.Part("engine-cog", SKRectI.Create(662, 192, 276, 276));

    public static Painting EngineRed { get; } = EngineView.Part("engine-red", SKRectI.Create(1015, 15, 190, 190));

    public static Painting EngineGreen { get; } = EngineView.Part("engine-green", SKRectI.Create(1015, 15, 190, 190));

    public static Painting EngineScrew { get; } = EngineView.Part("engine-screw", SKRectI.Create(170, 714, 119, 128));

    public static Painting EngineTape { get; } = EngineView.Part("engine-tape", SKRectI.Create(600, 724, 92, 84));

    public static Painting EngineScarf { get; } = EngineView.Part("engine-scarf", SKRectI.Create(663, 161, 451, 352));

    public static Painting EngineChain { get; } = EngineView.Part("engine-chain", SKRectI.Create(120, 165, 640, 375));

    public static Painting EngineSoot { get; } = EngineView.Part("engine-soot", SKRectI.Create(17, -4, 834, 736));

    /// <summary>The cable and its fuse.</summary>
    public static Painting CableBox { get; } = CableBoxView.Background("cable-box");

    public static Painting CableTorn { get; } = CableBoxView.Part("cable-torn", SKRectI.Create(433, 396, 265, 90));

    public static Painting CableWhole { get; } = CableBoxView.Part("cable-whole", SKRectI.Create(402, 400, 326, 86));

    public static Painting CableFuse { get; } = CableBoxView.Part("cable-fuse", SKRectI.Create(789, 551, 258, 198));

    public static Painting CableLid { get; } = CableBoxView.Part("cable-lid", SKRectI.Create(107, 40, 1071, 804));

    /// <summary>A slot, a plate and a cup.</summary>
    public static Painting ChargingPost { get; } = ChargingPostView.Background("charging-post");

    public static Painting ChargingPostCard { get; } = ChargingPostView.Part("charging-post-card", SKRectI.Create(216, 85, 285, 145));

    public static Painting ChargingPostBall { get; } = ChargingPostView.Part("charging-post-ball", SKRectI.Create(728, 432, 277, 279));

    public static Painting ChargingPostGlowing { get; } = ChargingPostView.Part("charging-post-glowing", SKRectI.Create(728, 432, 277, 279));

    public static Painting ChargingPostFlap { get; } = ChargingPostView.Part("charging-post-flap", SKRectI.Create(650, 350, 420, 420));

    /// <summary>Light, propellers, doors.</summary>
    public static Painting Switches { get; } = SwitchesView.Background("switches");

    public static Painting SwitchOn1 { get; } = SwitchesView.Part("switch-on-1", SKRectI.Create(138, 325, 286, 475));

    public static Painting SwitchOff1 { get; } = SwitchesView.Part("switch-off-1", SKRectI.Create(138, 325, 286, 475));

    public static Painting SwitchOn2 { get; } = SwitchesView.Part("switch-on-2", SKRectI.Create(491, 322, 286, 476));

    public static Painting SwitchOff2 { get; } = SwitchesView.Part("switch-off-2", SKRectI.Create(491, 322, 286, 476));

    public static Painting SwitchGuard2 { get; } = SwitchesView.Part("switch-guard-2", SKRectI.Create(483, 311, 299, 489));

    public static Painting SwitchOn3 { get; } = SwitchesView.Part("switch-on-3", SKRectI.Create(837, 316, 286, 475));

    public static Painting SwitchOff3 { get; } = SwitchesView.Part("switch-off-3", SKRectI.Create(837, 316, 286, 475));

    public static Painting SwitchGuard3 { get; } = SwitchesView.Part("switch-guard-3", SKRectI.Create(827, 306, 299, 489));

    /// <summary>The round door.</summary>
    public static Painting CentreDoor { get; } = CentreDoorView.Background("centre-door");

    public static Painting CentreDoorShadows { get; } = CentreDoorView.Part("centre-door-shadows", SKRectI.Create(351, 766, 561, 98));

    /// <summary>The same door, open.</summary>
    public static Painting CentreDoorFromAfar { get; } = CentreDoorFromAfarView.Background("centre-door-from-afar");

    public static Painting CentreDoorShut { get; } = CentreDoorFromAfarView.Part("centre-door-shut", SKRectI.Create(253, 53, 754, 754));

    /// <summary>A port that listens.</summary>
    public static Painting Port { get; } = PortView.Background("port");

    public static Painting PortDrive { get; } = PortView.Part("port-drive", SKRectI.Create(428, 639, 85, 225));

    public static Painting PortGuard { get; } = PortView.Part("port-guard", SKRectI.Create(837, 212, 334, 474));
}
