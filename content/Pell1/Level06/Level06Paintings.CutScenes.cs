using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

// The pictures of the cut-scenes, and what moves in them.
public static partial class Level06Paintings
{
    private static readonly RoadSide RoadSideView = new();
    private static readonly Breakdown BreakdownView = new();
    private static readonly Dunes DunesView = new();
    private static readonly InTheCar InTheCarView = new();
    private static readonly Launch LaunchView = new();
    private static readonly Arrival ArrivalView = new();

    /// <summary>Between two pictures.</summary>
    public static Painting Night { get; } = Cutout.Of("between-two-pictures", 1920, 1080, p => p.Fill(new SKRect(0, 0, 1920, 1080), Tone.Shade));

    /// <summary>A road in white heat.</summary>
    public static Painting RoadSide { get; } = RoadSideView.Background("road-side");

    public static Painting RoadDriver { get; } = RoadSideView.Part("road-driver", SKRectI.Create(899, 415, 221, 576));

    public static Painting RoadVelmira { get; } = RoadSideView.Part("road-velmira", SKRectI.Create(594, 387, 192, 656));

    /// <summary>The road to the filling station.</summary>
    public static Painting Breakdown { get; } = BreakdownView.Background("breakdown");

    public static Painting BreakdownSmoke { get; } = BreakdownView.Part("breakdown-smoke", SKRectI.Create(629, 308, 681, 383));

    public static Painting BreakdownCar { get; } = BreakdownView.Part("breakdown-car", SKRectI.Create(623, 562, 671, 310));

    public static Painting BreakdownHubcap { get; } = BreakdownView.Part("breakdown-hubcap", SKRectI.Create(760, 792, 80, 80));

    /// <summary>Large dunes.</summary>
    public static Painting Dunes { get; } = DunesView.Background("dunes");

    public static Painting DunesCar { get; } = DunesView.Part("dunes-car", SKRectI.Create(1281, 743, 575, 126));

    /// <summary>The evening road, from the back seat.</summary>
    public static Painting InTheCar { get; } = InTheCarView.Background("in-the-car");

    /// <summary>It belongs to somebody.</summary>
    public static Painting TinyLock { get; } = InTheCarView.Part("tiny-lock", SKRectI.Create(810, 209, 190, 296));

    public static Painting TinyLockShines { get; } = InTheCarView.Part("tiny-lock-shines", SKRectI.Create(727, 237, 298, 298));

    /// <summary>The slip, down to the river.</summary>
    public static Painting Launch { get; } = LaunchView.Background("launch");

    public static Painting LaunchBoat { get; } = LaunchView.Part("launch-boat", SKRectI.Create(889, 803, 482, 147));

    public static Painting LaunchSplash { get; } = LaunchView.Part("launch-splash", SKRectI.Create(843, 640, 594, 350));

    /// <summary>A green lamp at night.</summary>
    public static Painting Arrival { get; } = ArrivalView.Background("arrival");

    public static Painting ArrivalBoat { get; } = ArrivalView.Part("arrival-boat", SKRectI.Create(454, 678, 612, 300));
}
