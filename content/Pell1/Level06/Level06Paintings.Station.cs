using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

// The close-ups of the filling station. Each background has its parts below it, the farthest first.
public static partial class Level06Paintings
{
    private static readonly Gate GateView = new();
    private static readonly Kiosk KioskView = new();
    private static readonly Bonnet BonnetView = new();
    private static readonly Engine EngineView = new();
    private static readonly FlatWheel FlatWheelView = new();
    private static readonly AirCabinet AirCabinetView = new();
    private static readonly AirLock AirLockView = new();
    private static readonly EnamelTable EnamelTableView = new();
    private static readonly PetrolPump PetrolPumpView = new();

    /// <summary>Corrugated iron, a chain, a padlock. Somebody lies on it.</summary>
    public static Painting GateCloseUp { get; } = GateView.Background("gate-close-up");

    public static Painting GateLizard { get; } = GateView.Part("gate-lizard", SKRectI.Create(454, 421, 387, 168));

    /// <summary>Twenty empty hooks, and one key that nobody pockets.</summary>
    public static Painting KioskCloseUp { get; } = KioskView.Background("kiosk-close-up");

    public static Painting KioskKey { get; } = KioskView.Part("kiosk-key", SKRectI.Create(364, 225, 489, 548));

    /// <summary>A chrome nose with two round lamps. There is sand in the catch.</summary>
    public static Painting BonnetCloseUp { get; } = BonnetView.Background("bonnet-close-up");

    public static Painting BonnetSand { get; } = BonnetView.Part("bonnet-sand", SKRectI.Create(493, 382, 276, 96));

    public static Painting BonnetUp { get; } = BonnetView.Part("bonnet-up", SKRectI.Create(146, -4, 968, 440));

    public static Painting BonnetOldFan { get; } = BonnetView.Part("bonnet-old-fan", SKRectI.Create(395, 247, 139, 104));

    public static Painting BonnetNewFan { get; } = BonnetView.Part("bonnet-new-fan", SKRectI.Create(318, 247, 282, 141));

    public static Painting BonnetCaps { get; } = BonnetView.Part("bonnet-caps", SKRectI.Create(676, 252, 263, 65));

    /// <summary>A fan with one blade left, and two caps: a drop of oil, a drop of water.</summary>
    public static Painting EngineCloseUp { get; } = EngineView.Background("engine-close-up");

    public static Painting EngineOldFan { get; } = EngineView.Part("engine-old-fan", SKRectI.Create(258, 219, 220, 329));

    public static Painting EngineLooseFan { get; } = EngineView.Part("engine-loose-fan", SKRectI.Create(242, 320, 285, 284));

    public static Painting EngineNewFan { get; } = EngineView.Part("engine-new-fan", SKRectI.Create(134, 219, 450, 454));

    public static Painting EngineCaps { get; } = EngineView.Part("engine-caps", SKRectI.Create(715, 240, 428, 189));

    public static Painting EngineCapsOff { get; } = EngineView.Part("engine-caps-off", SKRectI.Create(712, 596, 378, 206));

    public static Painting EngineOilIn { get; } = EngineView.Part("engine-oil-in", SKRectI.Create(740, 270, 120, 120));

    public static Painting EngineWaterIn { get; } = EngineView.Part("engine-water-in", SKRectI.Create(980, 270, 120, 120));

    /// <summary>Five nuts, a tyre without air, and a sill above a spot for a jack.</summary>
    public static Painting FlatWheelCloseUp { get; } = FlatWheelView.Background("flat-wheel-close-up");

    public static Painting WheelBody { get; } = FlatWheelView.Part("wheel-body", SKRectI.Create(-4, -4, 1268, 778));

    public static Painting WheelFlat { get; } = FlatWheelView.Part("wheel-flat", SKRectI.Create(172, 285, 600, 552));

    public static Painting WheelLoose { get; } = FlatWheelView.Part("wheel-loose", SKRectI.Create(141, 299, 601, 552));

    public static Painting WheelNew { get; } = FlatWheelView.Part("wheel-new", SKRectI.Create(222, 283, 501, 502));

    public static Painting WheelSoft { get; } = FlatWheelView.Part("wheel-soft", SKRectI.Create(172, 285, 600, 552));

    public static Painting WheelJack { get; } = FlatWheelView.Part("wheel-jack", SKRectI.Create(831, 634, 275, 209));

    public static Painting WheelHandle { get; } = FlatWheelView.Part("wheel-handle", SKRectI.Create(1029, 706, 235, 101));

    /// <summary>Hose, gauge and a big lever, behind a red door with a table and a lock.</summary>
    public static Painting AirCabinetCloseUp { get; } = AirCabinetView.Background("air-cabinet-close-up");

    public static Painting AirGaugeRises { get; } = AirCabinetView.Part("air-gauge-rises", SKRectI.Create(318, 115, 256, 257));

    public static Painting AirGaugeFull { get; } = AirCabinetView.Part("air-gauge-full", SKRectI.Create(318, 115, 256, 257));

    public static Painting AirLever { get; } = AirCabinetView.Part("air-lever", SKRectI.Create(816, 264, 224, 336));

    public static Painting AirDoor { get; } = AirCabinetView.Part("air-door", SKRectI.Create(118, 50, 1017, 791));

    /// <summary>The lock of the cabinet, very near.</summary>
    public static Painting AirLockCloseUp { get; } = AirLockView.Background("air-lock-close-up");

    /// <summary>It tells how much air each vehicle takes.</summary>
    public static Painting EnamelTableCloseUp { get; } = EnamelTableView.Background("enamel-table-close-up");

    /// <summary>A hose without an end, a flap for a coin, and a lever that waits.</summary>
    public static Painting PetrolPumpCloseUp { get; } = PetrolPumpView.Background("petrol-pump-close-up");

    public static Painting PumpHose { get; } = PetrolPumpView.Part("pump-hose", SKRectI.Create(125, 433, 252, 431));

    public static Painting PumpHoseOut { get; } = PetrolPumpView.Part("pump-hose-out", SKRectI.Create(-4, 607, 381, 254));

    public static Painting PumpHoseEnd { get; } = PetrolPumpView.Part("pump-hose-end", SKRectI.Create(184, 416, 86, 68));

    public static Painting PumpNozzle { get; } = PetrolPumpView.Part("pump-nozzle", SKRectI.Create(114, 249, 290, 256));

    public static Painting PumpFlap { get; } = PetrolPumpView.Part("pump-flap", SKRectI.Create(444, 460, 202, 186));

    public static Painting PumpLeverOff { get; } = PetrolPumpView.Part("pump-lever-off", SKRectI.Create(798, 678, 104, 104));

    public static Painting PumpSlot { get; } = PetrolPumpView.Part("pump-slot", SKRectI.Create(736, 466, 228, 338));

    public static Painting PumpLever { get; } = PetrolPumpView.Part("pump-lever", SKRectI.Create(751, 441, 198, 198));
}
