using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level08;

// Things as the bar and the telephone show them.
public static partial class Level08Paintings
{
    /// <summary>By the numbers of the items.</summary>
    internal static IReadOnlyList<Painting> Icons { get; } = [.. new Prop[]
    {
        TunnelThings.Rope, TunnelThings.ShedKey, new(TunnelThings.Pincers) { Turn = 30 }, TunnelThings.Rags,
        TunnelThings.Teapot(), new(TunnelThings.SparkPlug) { Turn = 30 }, TunnelThings.Spanner with { Turn = 42 },
        TunnelThings.GreaseGun(), TunnelThings.GreaseGun(hasCap: false), TunnelThings.MotorKey,
        new(TunnelThings.Hammer) { Turn = 35 }, TunnelThings.HornBall, new(CourtThings.Rake) { Turn = 42 },
        CourtThings.Matches, CourtThings.Hat,
        CourtThings.Cogwheel, CourtThings.Hook, CourtThings.HookedRope, TunnelThings.Teapot(hasBall: true, smokes: true),
        CourtThings.WhiteKey, new(OrchardThings.Ladder(false)) { Turn = 30 }, OrchardThings.TwoRungs,
        OrchardThings.Knob, OrchardThings.Peach, OrchardThings.Nails, new(WaterfallThings.Sticks) { Turn = 30 },
        new(OrchardThings.Ladder(true)) { Turn = 30 }, OrchardThings.Sheet, WaterfallThings.Cheese,
        new(WaterfallThings.CheeseKnife) { Turn = 35 }, WaterfallThings.Slice, WaterfallThings.Pattern,
        new(WaterfallThings.Shears) { Turn = 25 }, WaterfallThings.Saw, TunnelThings.Vine, TunnelThings.FrontWheel,
        TunnelThings.ExhaustPipe, WaterfallThings.Basket(),
    }.Select((thing, item) => ItemIcon.Of($"garden-item-{item}", thing))];

    /// <summary>He has it, and then she has.</summary>
    public static Painting MonkeyTask { get; } =
        ItemIcon.Of("monkey-task", Monkey.Sitting(hasButton: false, inArms: Padlocks.FromFather));

    public static Painting LockTask { get; } = ItemIcon.Of("lock-task", new Figure(new(-28, -52, 28, 22), Padlocks.FromFather));
}
