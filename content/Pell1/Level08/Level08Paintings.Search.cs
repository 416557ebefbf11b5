/*
 * Builds the bench with its twelve loose things, and two lists for code that goes through them by
 * position. The first list gathers the paintings on the bench, and the second makes an icon for
 * each entry in the bench's own list of wanted things. The lists read what stands above them, so
 * they have to stay last.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

// The shed's bench, and twelve things on it.
public static partial class Level08Paintings
{
    /// <summary>
    /// The field's type is the bench class, although a property below has the same name.
    /// </summary>
    private static readonly ShedBench BenchView = new();

    /// <summary>More than two shelves can hold.</summary>
    public static Painting ShedBench { get; } = BenchView.Background("shed-bench");

    /// <summary>
    /// None of the twelve rectangles overlaps another, so each thing has its own spot.
    /// </summary>
    public static Painting SpareEngine { get; } = BenchView.Part("spare-engine", SKRectI.Create(1332, 475, 181, 161));

    public static Painting SpareGreaseGun { get; } = BenchView.Part("spare-grease-gun", SKRectI.Create(1207, 241, 151, 95));

    public static Painting SparePushRod { get; } = BenchView.Part("spare-push-rod", SKRectI.Create(943, 527, 67, 145));

    public static Painting SpareBallBearing { get; } = BenchView.Part("spare-ball-bearing", SKRectI.Create(1024, 805, 88, 113));

    public static Painting SpareFanWheel { get; } = BenchView.Part("spare-fan-wheel", SKRectI.Create(490, 502, 130, 137));

    public static Painting SpareBattery { get; } = BenchView.Part("spare-battery", SKRectI.Create(169, 525, 162, 108));

    public static Painting SpareChainWheel { get; } = BenchView.Part("spare-chain-wheel", SKRectI.Create(100, 692, 146, 122));

    public static Painting SpareFrontWheel { get; } = BenchView.Part("spare-front-wheel", SKRectI.Create(130, 107, 221, 243));

    public static Painting SpareExhaustPipe { get; } = BenchView.Part("spare-exhaust-pipe", SKRectI.Create(1211, 797, 241, 90));

    public static Painting SpareSpanner { get; } = BenchView.Part("spare-spanner", SKRectI.Create(1387, 20, 80, 163));

    public static Painting SpareSideCover { get; } = BenchView.Part("spare-side-cover", SKRectI.Create(530, 785, 164, 136));

    public static Painting SpareDrillPoint { get; } = BenchView.Part("spare-drill-point", SKRectI.Create(1710, 440, 94, 194));

    /// <summary>In the order of the list.</summary>
    internal static IReadOnlyList<Painting> Spares { get; } =
        [SpareEngine, SpareGreaseGun, SparePushRod, SpareBallBearing, SpareFanWheel, SpareBattery, SpareChainWheel, SpareFrontWheel, SpareExhaustPipe, SpareSpanner, SpareSideCover, SpareDrillPoint];

    /// <summary>
    /// Follows the order of Wanted by itself, while the list above is written by hand; reorder both
    /// or their positions drift apart. A Name of "engine" gives "spare-engine-icon", distinct from
    /// the bench part "spare-engine". The namespace is spelled out because plain ShedBench would
    /// mean the painting here.
    /// </summary>
    internal static IReadOnlyList<Painting> SpareIcons { get; } = [.. Level08.ShedBench.Wanted.Select(thing => ItemIcon.Of($"spare-{thing.Name}-icon", thing.Thing))];
}
