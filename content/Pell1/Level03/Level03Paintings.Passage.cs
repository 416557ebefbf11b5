using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The close-ups of the watchmen's passage. Each background has its parts below it, the farthest first.
public static partial class Level03Paintings
{
    private static readonly CloseUps.LampCabinet LampCabinetView = new();
    private static readonly CloseUps.CapRack CapRackView = new();
    private static readonly CloseUps.TimeClock TimeClockView = new();
    private static readonly CloseUps.TideMap TideMapView = new();
    private static readonly CloseUps.Corridor CorridorView = new();

    /// <summary>Three brass lamps; one lacks its lens.</summary>
    public static Painting LampCabinet { get; } = LampCabinetView.Background("lamp-cabinet");

    /// <summary>The magnifying glass in its ring.</summary>
    public static Painting LampCabinetLens { get; } = LampCabinetView.Part("lamp-cabinet-lens", SKRectI.Create(528, 147, 211, 211));

    /// <summary>What held the wheel.</summary>
    public static Painting CapRack { get; } = CapRackView.Background("cap-rack");

    /// <summary>The ship's wheel.</summary>
    public static Painting CapRackWheel { get; } = CapRackView.Part("cap-rack-wheel", SKRectI.Create(233, 35, 829, 829));

    /// <summary>Three caps and the nut.</summary>
    public static Painting CapRackCaps { get; } = CapRackView.Part("cap-rack-caps", SKRectI.Create(328, 92, 652, 693));

    /// <summary>The time clock with its locker open.</summary>
    public static Painting TimeClock { get; } = TimeClockView.Background("time-clock");

    /// <summary>The spanner.</summary>
    public static Painting TimeClockSpanner { get; } = TimeClockView.Part("time-clock-spanner", SKRectI.Create(756, 418, 250, 294));

    /// <summary>The time card in its slot.</summary>
    public static Painting TimeClockCard { get; } = TimeClockView.Part("time-clock-card", SKRectI.Create(253, 359, 153, 224));

    /// <summary>The door of the locker.</summary>
    public static Painting TimeClockDoor { get; } = TimeClockView.Part("time-clock-door", SKRectI.Create(601, 281, 558, 549));

    /// <summary>The harbour in small, with the beginning of a way.</summary>
    public static Painting TideMap { get; } = TideMapView.Background("tide-map");

    /// <summary>The end of the passage, round the corner.</summary>
    public static Painting Corridor { get; } = CorridorView.Background("corridor");
}
