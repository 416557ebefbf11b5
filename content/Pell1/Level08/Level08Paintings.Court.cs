using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

// The close-ups of the court. Each background has its parts below it, the farthest first.
public static partial class Level08Paintings
{
    private static readonly CloseUps.HeapOfLeaves HeapOfLeavesView = new();
    private static readonly CloseUps.CandleNiche CandleNicheView = new();
    private static readonly CloseUps.MarbleBench MarbleBenchView = new();
    private static readonly CloseUps.GearBox GearBoxView = new();
    private static readonly CloseUps.DryFountain DryFountainView = new();
    private static readonly CloseUps.SwanNiche SwanNicheView = new();
    private static readonly CloseUps.BeeSwarm BeeSwarmView = new();
    private static readonly CloseUps.BelowTheBed BelowTheBedView = new();
    private static readonly CloseUps.KeyCase KeyCaseView = new();

    /// <summary>The handle of a rake sticks out of wet leaves.</summary>
    public static Painting HeapOfLeavesCloseUp { get; } = HeapOfLeavesView.Background("heap-of-leaves-close-up");

    public static Painting LeavesRake { get; } = HeapOfLeavesView.Part("leaves-rake", SKRectI.Create(275, 56, 713, 808));

    /// <summary>Eleven stubs in half a ring. One is still warm.</summary>
    public static Painting CandleNicheCloseUp { get; } = CandleNicheView.Background("candle-niche-close-up");

    public static Painting NicheMatches { get; } = CandleNicheView.Part("niche-matches", SKRectI.Create(537, 679, 191, 141));

    /// <summary>A hat on a cushion, as if its owner had only gone for tea.</summary>
    public static Painting MarbleBenchCloseUp { get; } = MarbleBenchView.Background("marble-bench-close-up");

    public static Painting BenchHat { get; } = MarbleBenchView.Part("bench-hat", SKRectI.Create(400, 169, 572, 513));

    /// <summary>Two bolts, two pins with one cogwheel, and a lever that all of them hold.</summary>
    public static Painting GearBoxCloseUp { get; } = GearBoxView.Background("gear-box-close-up");

    public static Painting GearCog { get; } = GearBoxView.Part("gear-cog", SKRectI.Create(402, 378, 310, 310));

    public static Painting GearBoltShut { get; } = GearBoxView.Part("gear-bolt-shut", SKRectI.Create(636, 94, 468, 105));

    public static Painting GearBoltOpen { get; } = GearBoxView.Part("gear-bolt-open", SKRectI.Create(136, 94, 468, 105));

    public static Painting GearLever { get; } = GearBoxView.Part("gear-lever", SKRectI.Create(972, 268, 116, 402));

    /// <summary>Wishes, and a cogwheel among them.</summary>
    public static Painting DryFountainCloseUp { get; } = DryFountainView.Background("dry-fountain-close-up");

    public static Painting FountainCog { get; } = DryFountainView.Part("fountain-cog", SKRectI.Create(513, 329, 261, 264));

    /// <summary>An iron hook on the neck of a stone swan.</summary>
    public static Painting SwanNicheCloseUp { get; } = SwanNicheView.Background("swan-niche-close-up");

    public static Painting NicheHook { get; } = SwanNicheView.Part("niche-hook", SKRectI.Create(543, 405, 225, 385));

    /// <summary>Bees hang on the lever's arm like a brown pear.</summary>
    public static Painting BeeSwarmCloseUp { get; } = BeeSwarmView.Background("bee-swarm-close-up");

    public static Painting SwarmBees { get; } = BeeSwarmView.Part("swarm-bees", SKRectI.Create(244, 114, 768, 721));

    public static Painting SwarmSmoke { get; } = BeeSwarmView.Part("swarm-smoke", SKRectI.Create(16, 54, 1110, 810));

    public static Painting SwarmVeil { get; } = BeeSwarmView.Part("swarm-veil", SKRectI.Create(-4, -4, 1268, 868));

    /// <summary>Between the rails a hollow lined with moss. Something was kept warm here.</summary>
    public static Painting BelowTheBedCloseUp { get; } = BelowTheBedView.Background("below-the-bed-close-up");

    public static Painting HollowKey { get; } = BelowTheBedView.Part("hollow-key", SKRectI.Create(430, 353, 403, 208));

    public static Painting HollowQuilt { get; } = BelowTheBedView.Part("hollow-quilt", SKRectI.Create(380, 280, 500, 320));

    /// <summary>An iron plate with a moon, and in the moon a keyhole.</summary>
    public static Painting KeyCaseCloseUp { get; } = KeyCaseView.Background("key-case-close-up");

    public static Painting CasePlate { get; } = KeyCaseView.Part("case-plate", SKRectI.Create(111, 89, 1066, 726));

    public static Painting CaseWhiteKey { get; } = KeyCaseView.Part("case-white-key", SKRectI.Create(585, 295, 144, 283));
}
