/*
 * Builds the paintings of four rooms, each from its own view object: the view gives one background
 * and then the parts that belong to it. A part's rectangle is x, y, width and height, in numbers
 * that can be compared between parts of the same room. Things that change have one painting for
 * each state, and their rectangles are matched so that a shared edge stays where it is when one
 * replaces the other. Everything is made once, in the static initializer of the class, so an
 * exception in one of these calls makes the whole class unusable.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

// The rooms. Each background has its parts below it, the farthest first.
public static partial class Level08Paintings
{
    /// <summary>
    /// The four views come before the properties because static initializers run in the order of
    /// the text. C# fixes no such order between the files of a partial class, so the properties
    /// here lean only on views declared here.
    /// </summary>
    private static readonly Rooms.TunnelRoom TunnelView = new();
    private static readonly Rooms.CourtRoom CourtView = new();
    private static readonly Rooms.OrchardRoom OrchardView = new();
    private static readonly Rooms.WaterfallRoom WaterfallView = new();

    /// <summary>A block of slate with a black hole in it.</summary>
    public static Painting Tunnel { get; } = TunnelView.Background("tunnel");

    public static Painting StairToWaterfall { get; } = TunnelView.Part("stair-to-the-waterfall", SKRectI.Create(1686, 529, 128, 279));

    /// <summary>
    /// Begins at x 842, while the shut gate ends at 592 + 244 = 836, so the two rectangles never
    /// meet.
    /// </summary>
    public static Painting GateOpen { get; } = TunnelView.Part("gate-open", SKRectI.Create(842, 330, 113, 501));

    public static Painting RopeEndAtGate { get; } = TunnelView.Part("rope-end-at-the-gate", SKRectI.Create(840, 590, 40, 124));

    public static Painting GateShut { get; } = TunnelView.Part("gate-shut", SKRectI.Create(592, 334, 244, 440));

    public static Painting TrayAtLedge { get; } = TunnelView.Part("tray-at-the-ledge", SKRectI.Create(1105, 252, 152, 103));

    /// <summary>
    /// This tray, the loaded one and the monkey in the basket share x 1108, width 151 and the
    /// bottom edge: 680 + 106 = 654 + 132 = 590 + 196 = 786. A fuller tray only grows upwards, so
    /// change all three together.
    /// </summary>
    public static Painting TrayBelow { get; } = TunnelView.Part("tray-below", SKRectI.Create(1108, 680, 151, 106));

    public static Painting TrayLoaded { get; } = TunnelView.Part("tray-loaded", SKRectI.Create(1108, 654, 151, 132));

    public static Painting MonkeyInBasket { get; } = TunnelView.Part("monkey-in-the-basket", SKRectI.Create(1108, 590, 151, 196));

    public static Painting WinchOpen { get; } = TunnelView.Part("winch-open", SKRectI.Create(1016, 480, 112, 152));

    public static Painting MonkeyOnLedge { get; } = TunnelView.Part("monkey-on-the-ledge", SKRectI.Create(916, 137, 220, 194));

    /// <summary>
    /// Wider than the monkey on the ledge, but both end at y 331, so it keeps its seat when the
    /// pose changes.
    /// </summary>
    public static Painting MonkeyAsks { get; } = TunnelView.Part("monkey-asks", SKRectI.Create(906, 138, 257, 193));

    public static Painting Lantern { get; } = TunnelView.Part("lantern", SKRectI.Create(1232, 342, 240, 240));

    public static Painting LiftLever { get; } = TunnelView.Part("lift-lever", SKRectI.Create(1259, 681, 50, 137));

    public static Painting RopeFromMotor { get; } = TunnelView.Part("rope-from-the-motor", SKRectI.Create(537, 631, 184, 148));

    public static Painting Apron { get; } = TunnelView.Part("apron", SKRectI.Create(1242, 443, 114, 233));

    /// <summary>
    /// The pincers and the rags both lie inside the apron's rectangle and end at y 602. If the
    /// apron moves, they must move with it.
    /// </summary>
    public static Painting PincersInApron { get; } = TunnelView.Part("pincers-in-the-apron", SKRectI.Create(1265, 556, 33, 46));

    public static Painting RagsInApron { get; } = TunnelView.Part("rags-in-the-apron", SKRectI.Create(1303, 579, 36, 23));

    public static Painting ShedOpen { get; } = TunnelView.Part("shed-open", SKRectI.Create(1379, 416, 215, 410));

    public static Painting KeyInBirdHouse { get; } = TunnelView.Part("key-in-the-bird-house", SKRectI.Create(1599, 386, 40, 23));

    public static Painting WildVine { get; } = TunnelView.Part("vine", SKRectI.Create(536, 102, 376, 339));

    /// <summary>
    /// Lies wholly inside the rectangle of the uncut vine.
    /// </summary>
    public static Painting VineCut { get; } = TunnelView.Part("vine-cut", SKRectI.Create(616, 211, 239, 138));

    public static Painting Bucket { get; } = TunnelView.Part("bucket", SKRectI.Create(512, 398, 69, 141));

    public static Painting TeapotAtGate { get; } = TunnelView.Part("teapot-at-the-gate", SKRectI.Create(805, 754, 101, 66));

    public static Painting MotorWheel { get; } = TunnelView.Part("motor-wheel", SKRectI.Create(248, 723, 107, 114));

    public static Painting MotorExhaust { get; } = TunnelView.Part("motor-exhaust", SKRectI.Create(391, 778, 164, 56));

    /// <summary>
    /// Its rectangle, x 244 to 572 and y 641 to 846, encloses those of the wheel and the exhaust,
    /// which is why it comes after them in the order from far to near.
    /// </summary>
    public static Painting MotorTarpaulin { get; } = TunnelView.Part("motor-tarpaulin", SKRectI.Create(244, 641, 328, 205));

    public static Painting SuitcaseOpen { get; } = TunnelView.Part("suitcase-open", SKRectI.Create(554, 738, 205, 88));

    /// <summary>A ring of wall, one full-moon door, and a bed of stone.</summary>
    public static Painting Court { get; } = CourtView.Background("court");

    public static Painting RoundDoor { get; } = CourtView.Part("round-door", SKRectI.Create(823, 285, 317, 317));

    /// <summary>
    /// Lies inside the ivy's rectangle, and is listed before it as the farther of the two.
    /// </summary>
    public static Painting HookInNiche { get; } = CourtView.Part("hook-in-its-niche", SKRectI.Create(661, 408, 53, 80));

    public static Painting IvyHeap { get; } = CourtView.Part("ivy-heap", SKRectI.Create(579, 576, 227, 125));

    public static Painting Ivy { get; } = CourtView.Part("ivy", SKRectI.Create(571, 328, 231, 292));

    public static Painting Swan { get; } = CourtView.Part("swan", SKRectI.Create(1358, 545, 104, 141));

    public static Painting CogwheelInFountain { get; } = CourtView.Part("cogwheel-in-the-fountain", SKRectI.Create(1344, 658, 35, 35));

    public static Painting HatOnBench { get; } = CourtView.Part("hat-on-the-bench", SKRectI.Create(1546, 636, 117, 98));

    public static Painting OuterBolt { get; } = CourtView.Part("outer-bolt", SKRectI.Create(1100, 525, 76, 32));

    /// <summary>
    /// The shut bolt moved 42 to the right, with the same height and size. The round door ends at
    /// 823 + 317 = 1140: the shut bolt starts at 1100 and reaches over that edge, the open one
    /// starts at 1142 and clears it.
    /// </summary>
    public static Painting OuterBoltOpen { get; } = CourtView.Part("outer-bolt-open", SKRectI.Create(1142, 525, 76, 32));

    public static Painting Swarm { get; } = CourtView.Part("swarm", SKRectI.Create(1120, 379, 176, 228));

    /// <summary>
    /// One small rectangle inside that of the swarm.
    /// </summary>
    public static Painting BeeOnItsWay { get; } = CourtView.Part("bee-on-its-way", SKRectI.Create(1180, 450, 34, 32));

    public static Painting KeyCaseOpen { get; } = CourtView.Part("key-case-open", SKRectI.Create(1020, 808, 136, 64));

    public static Painting QuiltInHollow { get; } = CourtView.Part("quilt-in-the-hollow", SKRectI.Create(885, 824, 58, 38));

    public static Painting Bed { get; } = CourtView.Part("bed", SKRectI.Create(816, 597, 457, 324));

    /// <summary>
    /// The bed moved 420 to the left, 816 - 396, with the same size. It now ends at x 853, which
    /// clears the quilt at 885 and the key case at 1020; both lie inside the rectangle of the bed
    /// in its first place.
    /// </summary>
    public static Painting BedAside { get; } = CourtView.Part("bed-aside", SKRectI.Create(396, 597, 457, 324));

    public static Painting RopeToTunnel { get; } = CourtView.Part("rope-to-the-tunnel", SKRectI.Create(271, 629, 594, 218));

    public static Painting RakeInLeaves { get; } = CourtView.Part("rake-in-the-leaves", SKRectI.Create(320, 666, 78, 182));

    public static Painting MonkeyOnWall { get; } = CourtView.Part("monkey-on-the-wall", SKRectI.Create(1282, 165, 174, 158));

    /// <summary>One wide tree, and bee houses like small villas.</summary>
    public static Painting Orchard { get; } = OrchardView.Background("orchard");

    public static Painting GardenDoorOpen { get; } = OrchardView.Part("garden-door-open", SKRectI.Create(1500, 339, 262, 474));

    /// <summary>
    /// Shares its left edge, x 1500, with the open door, whose rectangle encloses it. The knob has
    /// a painting of its own and lies inside this one.
    /// </summary>
    public static Painting GardenDoor { get; } = OrchardView.Part("garden-door", SKRectI.Create(1500, 366, 188, 408));

    public static Painting KnobOnDoor { get; } = OrchardView.Part("knob-on-the-door", SKRectI.Create(1576, 579, 35, 36));

    public static Painting SignOnWall { get; } = OrchardView.Part("sign-on-the-wall", SKRectI.Create(1294, 444, 156, 128));

    public static Painting PeachInNet { get; } = OrchardView.Part("peach-in-its-net", SKRectI.Create(891, 261, 80, 117));

    /// <summary>
    /// Hangs lower than the peach: it starts 8 below the peach's top edge and ends at y 400, where
    /// the peach ends at 378.
    /// </summary>
    public static Painting Net { get; } = OrchardView.Part("net", SKRectI.Create(881, 269, 102, 131));

    public static Painting LadderAtTree { get; } = OrchardView.Part("ladder-at-the-tree", SKRectI.Create(831, 354, 288, 496));

    public static Painting BeeHouse { get; } = OrchardView.Part("bee-house", SKRectI.Create(381, 424, 254, 365));

    /// <summary>
    /// Same rectangle as the house with its bell, so one can take the place of the other without a
    /// shift.
    /// </summary>
    public static Painting BeeHouseWithoutBell { get; } = OrchardView.Part("bee-house-without-a-bell", SKRectI.Create(381, 424, 254, 365));

    public static Painting RungsInWood { get; } = OrchardView.Part("rungs-in-the-wood", SKRectI.Create(642, 758, 157, 58));

    public static Painting OldLadder { get; } = OrchardView.Part("old-ladder", SKRectI.Create(211, 610, 238, 296));

    /// <summary>
    /// Same left edge, width and bottom as the old ladder, but only 116 high against 296, so it
    /// spans just the ladder's foot. It follows the ladder because it is nearer.
    /// </summary>
    public static Painting Nettles { get; } = OrchardView.Part("nettles", SKRectI.Create(211, 790, 238, 116));

    /// <summary>
    /// Keeps the x of the sign on the wall, 1294, so the sign lies straight below its old place.
    /// </summary>
    public static Painting SignInGrass { get; } = OrchardView.Part("sign-in-the-grass", SKRectI.Create(1294, 751, 175, 154));

    public static Painting SheetInGrass { get; } = OrchardView.Part("sheet-in-the-grass", SKRectI.Create(1269, 800, 76, 87));

    public static Painting PeachInGrass { get; } = OrchardView.Part("peach-in-the-grass", SKRectI.Create(854, 779, 84, 89));

    public static Painting MonkeyInTree { get; } = OrchardView.Part("monkey-in-the-tree", SKRectI.Create(1143, 207, 110, 132));

    /// <summary>Bamboo and water.</summary>
    public static Painting Waterfall { get; } = WaterfallView.Background("waterfall");

    public static Painting Fall { get; } = WaterfallView.Part("fall", SKRectI.Create(704, -4, 268, 733));

    /// <summary>
    /// Same top and height as the full fall, but it ends at x 786 instead of 972, which leaves the
    /// strip between them free.
    /// </summary>
    public static Painting FallAside { get; } = WaterfallView.Part("fall-aside", SKRectI.Create(625, -4, 161, 733));

    public static Painting PatternInHammock { get; } = WaterfallView.Part("pattern-in-the-hammock", SKRectI.Create(521, 540, 61, 59));

    public static Painting CabinetOpen { get; } = WaterfallView.Part("cabinet-open", SKRectI.Create(1324, 421, 192, 334));

    public static Painting CheeseInSpring { get; } = WaterfallView.Part("cheese-in-the-spring", SKRectI.Create(264, 765, 108, 63));

    public static Painting ChestOpen { get; } = WaterfallView.Part("chest-open", SKRectI.Create(698, 696, 190, 85));

    public static Painting LeavesOnSlate { get; } = WaterfallView.Part("leaves-on-the-slate", SKRectI.Create(1148, 704, 122, 32));

    /// <summary>
    /// Its rectangle encloses the leaves on the slate, so it comes after them.
    /// </summary>
    public static Painting Rat { get; } = WaterfallView.Part("rat", SKRectI.Create(1133, 639, 165, 111));

    public static Painting Stumps { get; } = WaterfallView.Part("stumps", SKRectI.Create(1483, 688, 189, 76));

    /// <summary>
    /// Ends at y 764, as the stumps do, and encloses their rectangle; cut canes therefore stand on
    /// the same ground line.
    /// </summary>
    public static Painting GreenCanes { get; } = WaterfallView.Part("green-canes", SKRectI.Create(1447, -4, 281, 768));

    public static Painting FrameOnBench { get; } = WaterfallView.Part("frame-on-the-bench", SKRectI.Create(1534, 739, 115, 106));

    /// <summary>
    /// Encloses the rectangle of the weaving frame on the same bench.
    /// </summary>
    public static Painting BasketOnBench { get; } = WaterfallView.Part("basket-on-the-bench", SKRectI.Create(1504, 731, 232, 133));

    public static Painting MonkeyOnRock { get; } = WaterfallView.Part("monkey-on-the-rock", SKRectI.Create(973, 203, 175, 156));
}
