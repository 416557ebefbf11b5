using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The close-ups of the hall. Each background has its parts below it, the farthest first.
public static partial class Level03Paintings
{
    private static readonly CloseUps.Reception ReceptionView = new();
    private static readonly CloseUps.Crate CrateView = new();
    private static readonly CloseUps.SeaChart SeaChartView = new();
    private static readonly CloseUps.Bridge BridgeView = new();

    /// <summary>The drawer of the reception desk.</summary>
    public static Painting Reception { get; } = ReceptionView.Background("reception");

    /// <summary>The handle of the telegraph.</summary>
    public static Painting ReceptionHandle { get; } = ReceptionView.Part("reception-handle", SKRectI.Create(476, 344, 330, 217));

    /// <summary>The time card on it.</summary>
    public static Painting ReceptionTimeCard { get; } = ReceptionView.Part("reception-time-card", SKRectI.Create(464, 239, 198, 281));

    /// <summary>Wood wool, and brass that shines through.</summary>
    public static Painting Crate { get; } = CrateView.Background("crate");

    /// <summary>Post, telegraph and chart.</summary>
    public static Painting Bridge { get; } = BridgeView.Background("bridge");

    /// <summary>The sea marks, lit.</summary>
    public static Painting BridgeViewMarks { get; } = BridgeView.Part("bridge-view-marks", SKRectI.Create(208, 74, 764, 383));

    /// <summary>The steamer at sea.</summary>
    public static Painting BridgeViewSteamer { get; } = BridgeView.Part("bridge-view-steamer", SKRectI.Create(158, 156, 167, 98));

    /// <summary>The wheel on its post.</summary>
    public static Painting BridgeViewWheel { get; } = BridgeView.Part("bridge-view-wheel", SKRectI.Create(277, 375, 392, 396));

    /// <summary>The handle on the telegraph.</summary>
    public static Painting BridgeViewHandle { get; } = BridgeView.Part("bridge-view-handle", SKRectI.Create(871, 392, 137, 217));

    /// <summary>The harbour with its currents.</summary>
    public static Painting SeaChart { get; } = SeaChartView.Background("sea-chart");

    /// <summary>The beginning of the way.</summary>
    public static Painting SeaChartPencil { get; } = SeaChartView.Part("sea-chart-pencil", SKRectI.Create(169, 92, 172, 538));
}
