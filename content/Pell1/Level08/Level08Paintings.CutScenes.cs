using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

// The pictures of the cut-scenes, and what moves in them.
public static partial class Level08Paintings
{
    private static readonly CutScenes.RiverGate RiverGateView = new();
    private static readonly CutScenes.Theft TheftView = new();
    private static readonly CutScenes.Trade TradeView = new();
    private static readonly CutScenes.Handover HandoverView = new();
    private static readonly CutScenes.VillaSteps VillaStepsView = new();

    /// <summary>A path by the river, mist, and an iron gate. On its post sits somebody who likes brass.</summary>
    public static Painting RiverGate { get; } = RiverGateView.Background("river-gate");

    public static Painting MonkeyAtTheGate { get; } = RiverGateView.Part("monkey-at-the-gate", SKRectI.Create(1208, 150, 154, 198));

    public static Painting VelmiraAtTheGate { get; } = RiverGateView.Part("velmira-at-the-gate", SKRectI.Create(620, 598, 140, 473));

    /// <summary>Her hand with the lock, and a gatepost that is just high enough for somebody.</summary>
    public static Painting Theft { get; } = TheftView.Background("theft");

    public static Painting TheftLock { get; } = TheftView.Part("theft-lock", SKRectI.Create(771, 359, 162, 162));

    public static Painting TheftMonkey { get; } = TheftView.Part("theft-monkey", SKRectI.Create(861, 80, 627, 773));

    public static Painting TheftMonkeyReaches { get; } = TheftView.Part("theft-monkey-reaches", SKRectI.Create(803, 83, 775, 769));

    public static Painting TheftMonkeyHasIt { get; } = TheftView.Part("theft-monkey-has-it", SKRectI.Create(861, 80, 627, 773));

    /// <summary>The ledge from near. A basket on two ropes comes up, and business begins.</summary>
    public static Painting Trade { get; } = TradeView.Background("trade");

    public static Painting TradeMonkey { get; } = TradeView.Part("trade-monkey", SKRectI.Create(251, 233, 586, 553));

    public static Painting TradeMonkeyAsks { get; } = TradeView.Part("trade-monkey-asks", SKRectI.Create(188, 234, 717, 552));

    public static Painting TradeMonkeyWonders { get; } = TradeView.Part("trade-monkey-wonders", SKRectI.Create(251, 250, 602, 536));

    public static Painting TradeBasket { get; } = TradeView.Part("trade-basket", SKRectI.Create(1052, 372, 448, 396));

    public static Painting TradeMonkeyInTheBasket { get; } = TradeView.Part("trade-monkey-in-the-basket", SKRectI.Create(1052, 251, 448, 517));

    public static Painting TradePebble { get; } = TradeView.Part("trade-pebble", SKRectI.Create(867, 441, 58, 58));

    public static Painting TradeSpoon { get; } = TradeView.Part("trade-spoon", SKRectI.Create(865, 355, 61, 176));

    /// <summary>Below, a paw and a hand.</summary>
    public static Painting Handover { get; } = HandoverView.Background("handover");

    public static Painting HandoverLock { get; } = HandoverView.Part("handover-lock", SKRectI.Create(879, 365, 162, 162));

    /// <summary>Steps in the mist. When it opens there is a villa, and one amber window.</summary>
    public static Painting VillaSteps { get; } = VillaStepsView.Background("villa-steps");

    public static Painting StepsMist { get; } = VillaStepsView.Part("steps-mist", SKRectI.Create(-4, -4, 1928, 782));

    public static Painting StepsVelmira { get; } = VillaStepsView.Part("steps-velmira", SKRectI.Create(562, 481, 202, 526));

    public static Painting StepsMonkeyPoints { get; } = VillaStepsView.Part("steps-monkey-points", SKRectI.Create(562, 481, 235, 526));
}
