using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

// The shed's bench, and twelve things on it.
public static partial class Level08Paintings
{
    private static readonly ShedBench BenchView = new();

    /// <summary>More than two shelves can hold.</summary>
    public static Painting ShedBench { get; } = BenchView.Background("shed-bench");

    public static Painting SpareEngine { get; } = BenchView.Part("spare-engine", SKRectI.Create(682, 742, 213, 179));

    public static Painting SpareGreaseGun { get; } = BenchView.Part("spare-grease-gun", SKRectI.Create(198, 812, 200, 95));

    public static Painting SparePushRod { get; } = BenchView.Part("spare-push-rod", SKRectI.Create(702, 588, 194, 54));

    public static Painting SpareBallBearing { get; } = BenchView.Part("spare-ball-bearing", SKRectI.Create(1341, 516, 123, 123));

    public static Painting SpareFanWheel { get; } = BenchView.Part("spare-fan-wheel", SKRectI.Create(423, 179, 172, 172));

    public static Painting SpareBattery { get; } = BenchView.Part("spare-battery", SKRectI.Create(879, 239, 160, 106));

    public static Painting SpareCogwheel { get; } = BenchView.Part("spare-cogwheel", SKRectI.Create(257, 492, 146, 147));

    public static Painting SpareFrontWheel { get; } = BenchView.Part("spare-front-wheel", SKRectI.Create(1657, 97, 255, 254));

    public static Painting SpareExhaustPipe { get; } = BenchView.Part("spare-exhaust-pipe", SKRectI.Create(1198, 820, 263, 87));

    public static Painting SpareSpanner { get; } = BenchView.Part("spare-spanner", SKRectI.Create(587, 141, 135, 202));

    public static Painting SpareSideCover { get; } = BenchView.Part("spare-side-cover", SKRectI.Create(1551, 783, 180, 137));

    public static Painting SpareDrillPoint { get; } = BenchView.Part("spare-drill-point", SKRectI.Create(1055, 424, 120, 208));

    /// <summary>In the order of the list.</summary>
    internal static IReadOnlyList<Painting> Spares { get; } =
        [SpareEngine, SpareGreaseGun, SparePushRod, SpareBallBearing, SpareFanWheel, SpareBattery, SpareCogwheel, SpareFrontWheel, SpareExhaustPipe, SpareSpanner, SpareSideCover, SpareDrillPoint];

    internal static IReadOnlyList<Painting> SpareIcons { get; } = [.. Level08.ShedBench.Wanted.Select(thing => ItemIcon.Of($"spare-{thing.Name}-icon", thing.Thing))];
}
