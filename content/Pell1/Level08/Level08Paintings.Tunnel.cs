using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

// The close-ups before the tunnel. Each background has its parts below it, the farthest first.
public static partial class Level08Paintings
{
    private static readonly CloseUps.BirdHouse BirdHouseView = new();
    private static readonly CloseUps.GardenApron GardenApronView = new();
    private static readonly CloseUps.Suitcase SuitcaseView = new();
    private static readonly CloseUps.ShedDoor ShedDoorView = new();
    private static readonly CloseUps.WinchBox WinchBoxView = new();
    private static readonly CloseUps.NumberPlate NumberPlateView = new();
    private static readonly CloseUps.GardenMotorNear GardenMotorNearView = new();
    private static readonly CloseUps.TunnelWall TunnelWallView = new();
    private static readonly CloseUps.WildVine WildVineView = new();
    private static readonly CloseUps.TeaTray TeaTrayView = new();

    /// <summary>A villa in small, its roof off. Somebody keeps a key in it.</summary>
    public static Painting BirdHouseCloseUp { get; } = BirdHouseView.Background("bird-house-close-up");

    public static Painting BirdKey { get; } = BirdHouseView.Part("bird-key", SKRectI.Create(446, 516, 398, 189));

    /// <summary>Two pockets: pincers in one, rags in the other.</summary>
    public static Painting GardenApronCloseUp { get; } = GardenApronView.Background("garden-apron-close-up");

    public static Painting ApronPincers { get; } = GardenApronView.Part("apron-pincers", SKRectI.Create(206, 253, 378, 551));

    public static Painting ApronRags { get; } = GardenApronView.Part("apron-rags", SKRectI.Create(676, 251, 378, 553));

    /// <summary>Leather, with a brass plate on its lid: a field with a gear, and a swallow above it.</summary>
    public static Painting SuitcaseCloseUp { get; } = SuitcaseView.Background("suitcase-close-up");

    public static Painting CaseKey { get; } = SuitcaseView.Part("case-key", SKRectI.Create(219, 351, 348, 245));

    public static Painting CaseHammer { get; } = SuitcaseView.Part("case-hammer", SKRectI.Create(725, 227, 318, 436));

    public static Painting CaseLid { get; } = SuitcaseView.Part("case-lid", SKRectI.Create(45, 30, 1190, 831));

    /// <summary>A tarred door, and behind it a full bench in the light of a lantern.</summary>
    public static Painting ShedDoorCloseUp { get; } = ShedDoorView.Background("shed-door-close-up");

    public static Painting ShedDoor { get; } = ShedDoorView.Part("shed-door", SKRectI.Create(132, 28, 1016, 836));

    /// <summary>The works of the tea lift: a hatch, a drum held by one nut, and a lever. On an enamel plate a basket and a peach.</summary>
    public static Painting WinchBoxCloseUp { get; } = WinchBoxView.Background("winch-box-close-up");

    public static Painting WinchNut { get; } = WinchBoxView.Part("winch-nut", SKRectI.Create(645, 471, 120, 113));

    public static Painting WinchSpanner { get; } = WinchBoxView.Part("winch-spanner", SKRectI.Create(646, 414, 353, 168));

    public static Painting WinchLever { get; } = WinchBoxView.Part("winch-lever", SKRectI.Create(956, 312, 108, 396));

    public static Painting WinchTray { get; } = WinchBoxView.Part("winch-tray", SKRectI.Create(128, 489, 362, 141));

    public static Painting WinchHand { get; } = WinchBoxView.Part("winch-hand", SKRectI.Create(270, 246, 82, 285));

    public static Painting WinchLid { get; } = WinchBoxView.Part("winch-lid", SKRectI.Create(-4, -4, 1268, 868));

    public static Painting WinchNumbers { get; } = WinchBoxView.Part("winch-numbers", SKRectI.Create(410, 440, 430, 140));

    /// <summary>The lock of the winch, very near.</summary>
    public static Painting NumberPlateCloseUp { get; } = NumberPlateView.Background("number-plate-close-up");

    /// <summary>Under a tarpaulin: a saddle, an engine, and an empty fork.</summary>
    public static Painting GardenMotorNearCloseUp { get; } = GardenMotorNearView.Background("garden-motor-near-close-up");

    public static Painting NearLeverDrill { get; } = GardenMotorNearView.Part("near-lever-drill", SKRectI.Create(977, 485, 74, 106));

    public static Painting NearLeverHook { get; } = GardenMotorNearView.Part("near-lever-hook", SKRectI.Create(1025, 485, 74, 106));

    public static Painting NearExhaust { get; } = GardenMotorNearView.Part("near-exhaust", SKRectI.Create(625, 645, 472, 150));

    public static Painting NearWheel { get; } = GardenMotorNearView.Part("near-wheel", SKRectI.Create(206, 484, 300, 320));

    public static Painting NearChain { get; } = GardenMotorNearView.Part("near-chain", SKRectI.Create(748, 568, 184, 103));

    public static Painting NearPlug { get; } = GardenMotorNearView.Part("near-plug", SKRectI.Create(658, 329, 37, 106));

    public static Painting NearBall { get; } = GardenMotorNearView.Part("near-ball", SKRectI.Create(361, 464, 116, 137));

    public static Painting NearWedge { get; } = GardenMotorNearView.Part("near-wedge", SKRectI.Create(676, 730, 123, 74));

    public static Painting NearKey { get; } = GardenMotorNearView.Part("near-key", SKRectI.Create(467, 301, 102, 111));

    public static Painting NearRope { get; } = GardenMotorNearView.Part("near-rope", SKRectI.Create(1050, 490, 214, 134));

    public static Painting NearTarpaulin { get; } = GardenMotorNearView.Part("near-tarpaulin", SKRectI.Create(205, 242, 950, 591));

    /// <summary>Chalk at a child's height; beside it the gate, and a teapot that holds it open.</summary>
    public static Painting TunnelWallCloseUp { get; } = TunnelWallView.Background("tunnel-wall-close-up");

    public static Painting WallGateOpen { get; } = TunnelWallView.Part("wall-gate-open", SKRectI.Create(995, -4, 269, 868));

    public static Painting WallRopeEnd { get; } = TunnelWallView.Part("wall-rope-end", SKRectI.Create(930, 315, 100, 310));

    public static Painting WallGateShut { get; } = TunnelWallView.Part("wall-gate-shut", SKRectI.Create(858, -4, 406, 868));

    public static Painting WallRope { get; } = TunnelWallView.Part("wall-rope", SKRectI.Create(894, 233, 356, 281));

    public static Painting WallTeapot { get; } = TunnelWallView.Part("wall-teapot", SKRectI.Create(888, 631, 376, 233));

    /// <summary>A curtain of leaves, and one stem as thick as a thumb.</summary>
    public static Painting WildVineCloseUp { get; } = WildVineView.Background("wild-vine-close-up");

    public static Painting VineStem { get; } = WildVineView.Part("vine-stem", SKRectI.Create(446, -4, 305, 868));

    public static Painting VineCoil { get; } = WildVineView.Part("vine-coil", SKRectI.Create(409, 278, 469, 428));

    /// <summary>A round tray on two ropes, seen from above. Somebody leans over.</summary>
    public static Painting TeaTrayCloseUp { get; } = TeaTrayView.Background("tea-tray-close-up");

    public static Painting TrayPeach { get; } = TeaTrayView.Part("tray-peach", SKRectI.Create(513, 381, 231, 255));

    public static Painting TrayBasket { get; } = TeaTrayView.Part("tray-basket", SKRectI.Create(325, 323, 617, 395));

    public static Painting TrayFull { get; } = TeaTrayView.Part("tray-full", SKRectI.Create(322, 149, 630, 574));

    public static Painting TrayMonkey { get; } = TeaTrayView.Part("tray-monkey", SKRectI.Create(498, -4, 263, 221));
}
