using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

// The close-ups of the camp and the landing stage. Each background has its parts below it, the farthest first.
public static partial class Level06Paintings
{
    private static readonly CampKitchen CampKitchenView = new();
    private static readonly TentPole TentPoleView = new();
    private static readonly BoatOnSlip BoatOnSlipView = new();
    private static readonly Locker LockerView = new();
    private static readonly BreadBoard BreadBoardView = new();
    private static readonly OutboardMotor OutboardMotorView = new();

    /// <summary>A fire, a kettle, and a pan upside down.</summary>
    public static Painting CampKitchenCloseUp { get; } = CampKitchenView.Background("camp-kitchen-close-up");

    public static Painting KitchenFat { get; } = CampKitchenView.Part("kitchen-fat", SKRectI.Create(280, 542, 245, 231));

    public static Painting KitchenPan { get; } = CampKitchenView.Part("kitchen-pan", SKRectI.Create(81, 597, 620, 206));

    /// <summary>Her old cap hangs on the crank of the winch.</summary>
    public static Painting TentPoleCloseUp { get; } = TentPoleView.Background("tent-pole-close-up");

    public static Painting PoleCrank { get; } = TentPoleView.Part("pole-crank", SKRectI.Create(523, 232, 286, 544));

    public static Painting PoleCap { get; } = TentPoleView.Part("pole-cap", SKRectI.Create(410, 126, 463, 233));

    /// <summary>Knots like fists, dry rollers, and a winch with an empty square.</summary>
    public static Painting BoatOnSlipCloseUp { get; } = BoatOnSlipView.Background("boat-on-slip-close-up");

    public static Painting SlipBoat { get; } = BoatOnSlipView.Part("slip-boat", SKRectI.Create(282, 408, 982, 289));

    public static Painting SlipWinch { get; } = BoatOnSlipView.Part("slip-winch", SKRectI.Create(16, 442, 338, 356));

    public static Painting SlipShine { get; } = BoatOnSlipView.Part("slip-shine", SKRectI.Create(371, 660, 868, 137));

    public static Painting SlipRope { get; } = BoatOnSlipView.Part("slip-rope", SKRectI.Create(243, 401, 336, 194));

    public static Painting SlipCover { get; } = BoatOnSlipView.Part("slip-cover", SKRectI.Create(325, 216, 939, 353));

    public static Painting[] SlipKnots { get; } = [.. Enumerable.Range(0, RiverBoat.Knots).Select(i => BoatOnSlipView.Part($"slip-knot-{i}", SKRectI.Create(511 + i * 255, 221, 124, 488)))];

    public static Painting SlipCrank { get; } = BoatOnSlipView.Part("slip-crank", SKRectI.Create(164, 569, 311, 221));

    /// <summary>An iron door behind a net: five fish, and a tiny swallow.</summary>
    public static Painting LockerCloseUp { get; } = LockerView.Background("locker-close-up");

    public static Painting LockerPropeller { get; } = LockerView.Part("locker-propeller", SKRectI.Create(476, 422, 282, 306));

    public static Painting LockerDoor { get; } = LockerView.Part("locker-door", SKRectI.Create(174, 38, 928, 808));

    /// <summary>Each swims where it likes.</summary>
    public static Painting LockerFish { get; } = LockerView.Part("locker-fish", SKRectI.Create(216, 356, 840, 176));

    public static Painting LockerNet { get; } = LockerView.Part("locker-net", SKRectI.Create(118, -1, 1024, 817));

    /// <summary>Half a loaf, a knife in it, crumbs, one feather.</summary>
    public static Painting BreadBoardCloseUp { get; } = BreadBoardView.Background("bread-board-close-up");

    public static Painting BreadKnife { get; } = BreadBoardView.Part("bread-knife", SKRectI.Create(554, 162, 563, 360));

    /// <summary>Under a hood with a painted eye: a motor, a bare shaft, a cord.</summary>
    public static Painting OutboardMotorCloseUp { get; } = OutboardMotorView.Background("outboard-motor-close-up");

    public static Painting MotorStern { get; } = OutboardMotorView.Part("motor-stern", SKRectI.Create(745, 545, 519, 312));

    public static Painting MotorBody { get; } = OutboardMotorView.Part("motor-body", SKRectI.Create(276, 106, 408, 719));

    public static Painting MotorPropeller { get; } = OutboardMotorView.Part("motor-propeller", SKRectI.Create(551, 660, 197, 183));

    public static Painting MotorCord { get; } = OutboardMotorView.Part("motor-cord", SKRectI.Create(518, 178, 391, 157));

    public static Painting MotorHood { get; } = OutboardMotorView.Part("motor-hood", SKRectI.Create(196, 41, 599, 529));
}
