/*
 * Holds the paintings of the six rooms, each cut from one view object: a background for the whole
 * room and parts for whatever can appear, vanish or move. The rectangles give left, top, width and
 * height in the room's own pixels, so a part falls into place over its background. Things that
 * replace each other share a rectangle, or at least an edge, and must be changed together. Static
 * initialisers run downwards, which is why the views come before the paintings.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

// The rooms. Each background has its parts below it, the farthest first.
public static partial class Level10Paintings
{
    /// <summary>
    /// A painting declared above its view would call Background or Part on null and the whole class
    /// would fail to load.
    /// </summary>
    private static readonly BedroomRoom BedroomView = new();
    private static readonly BreakfastRoom BreakfastView = new();
    private static readonly OfficeRoom OfficeView = new();
    private static readonly StairsRoom StairsView = new();
    private static readonly CellarRoom CellarView = new();
    private static readonly BackDoorRoom BackDoorView = new();

    public static Painting Bedroom { get; } = BedroomView.Background("pension-bedroom");
    public static Painting Trolley { get; } = BedroomView.Part("trolley", SKRectI.Create(1488, 577, 274, 327));
    /// <summary>
    /// Tin and cup overlap between x 1618 and 1657, so the order decides which of them is in front.
    /// </summary>
    public static Painting TinOnTheTrolley { get; } = BedroomView.Part("tin-on-the-trolley", SKRectI.Create(1537, 577, 120, 112));
    public static Painting CupOnTheTrolley { get; } = BedroomView.Part("cup-on-the-trolley", SKRectI.Create(1618, 601, 128, 83));
    public static Painting CarafeOnTheWashstand { get; } = BedroomView.Part("carafe-on-the-washstand", SKRectI.Create(182, 468, 121, 123));
    /// <summary>
    /// The waiter's rectangle, from 1529 to 1859, cuts across the trolley's, from 1488 to 1762.
    /// </summary>
    public static Painting WaiterAtTheDoor { get; } = BedroomView.Part("waiter-at-the-door", SKRectI.Create(1529, 222, 330, 688));
    /// <summary>
    /// The three states of the machine have exactly the same rectangle. One can take the place of
    /// another without a jump, so enlarge all three or none.
    /// </summary>
    public static Painting OpeningsOfTheMachine { get; } = BedroomView.Part("openings-of-the-machine", SKRectI.Create(1400, 380, 170, 210));
    public static Painting EmptyPotInTheMachine { get; } = BedroomView.Part("empty-pot-in-the-machine", SKRectI.Create(1400, 380, 170, 210));
    public static Painting PotInTheMachine { get; } = BedroomView.Part("pot-in-the-machine", SKRectI.Create(1400, 380, 170, 210));
    public static Painting CupOnTheSmallTable { get; } = BedroomView.Part("cup-on-the-small-table", SKRectI.Create(1326, 655, 102, 109));

    public static Painting Breakfast { get; } = BreakfastView.Background("breakfast-room");
    public static Painting OfficeDoorOpen { get; } = BreakfastView.Part("office-door-open", SKRectI.Create(1717, 191, 145, 650));
    public static Painting SideboardOpen { get; } = BreakfastView.Part("sideboard-open", SKRectI.Create(1042, 488, 419, 287));
    /// <summary>
    /// Bread and slices share one rectangle, tin and jar the other. They meet near x 850 without
    /// covering each other.
    /// </summary>
    public static Painting BreadOnTheCounter { get; } = BreakfastView.Part("bread-on-the-counter", SKRectI.Create(692, 428, 158, 91));
    public static Painting TinOnTheCounter { get; } = BreakfastView.Part("tin-on-the-counter", SKRectI.Create(851, 430, 90, 112));
    public static Painting SlicesOnTheCounter { get; } = BreakfastView.Part("slices-on-the-counter", SKRectI.Create(692, 428, 158, 91));
    public static Painting JarOnTheCounter { get; } = BreakfastView.Part("jar-on-the-counter", SKRectI.Create(851, 430, 90, 112));
    public static Painting ToastInTheSideboard { get; } = BreakfastView.Part("toast-in-the-sideboard", SKRectI.Create(1306, 620, 102, 63));
    /// <summary>
    /// Begins at y 500, above the laid table's click area, which starts at 606; the painting is
    /// larger than what can be clicked.
    /// </summary>
    public static Painting NapkinOnTheTable { get; } = BreakfastView.Part("breakfast-napkin", SKRectI.Create(400, 500, 800, 200));
    public static Painting FeetBelowTheCurtain { get; } = BreakfastView.Part("feet-below-the-curtain", SKRectI.Create(1481, 707, 79, 48));

    public static Painting Office { get; } = OfficeView.Background("pension-office");
    public static Painting StrangeSuitcaseOpen { get; } = OfficeView.Part("strange-suitcase-open", SKRectI.Create(229, 565, 333, 298));
    /// <summary>
    /// The stool starts at the same left edge as the plant, 1321, and lies almost wholly within its
    /// rectangle.
    /// </summary>
    public static Painting StoolUnderTheCamera { get; } = OfficeView.Part("stool-under-the-camera", SKRectI.Create(1321, 577, 309, 252));
    public static Painting Plant { get; } = OfficeView.Part("plant", SKRectI.Create(1321, 346, 456, 480));
    /// <summary>
    /// The same size and height as the plant, but 126 farther right, 1447 against 1321. Keep width
    /// and height equal, or it will seem to change as it moves.
    /// </summary>
    public static Painting PlantAside { get; } = OfficeView.Part("plant-aside", SKRectI.Create(1447, 346, 456, 480));
    public static Painting ScreenLit { get; } = OfficeView.Part("screen-lit", SKRectI.Create(700, 200, 640, 620));
    public static Painting CableInTheSocket { get; } = OfficeView.Part("cable-in-the-socket", SKRectI.Create(905, 597, 87, 170));
    public static Painting ButtonOnTheKeys { get; } = OfficeView.Part("button-on-the-keys", SKRectI.Create(920, 472, 217, 130));
    public static Painting ButtonOnTheLamp { get; } = OfficeView.Part("button-on-the-lamp", SKRectI.Create(485, 8, 145, 128));
    public static Painting LaptopOnTheDesk { get; } = OfficeView.Part("laptop-on-the-desk", SKRectI.Create(712, 476, 185, 114));
    public static Painting Sugar { get; } = OfficeView.Part("sugar", SKRectI.Create(1262, 563, 81, 53));

    public static Painting Stairs { get; } = StairsView.Background("back-stairs");
    public static Painting PaperLantern { get; } = StairsView.Part("paper-lantern", SKRectI.Create(352, -4, 500, 487));
    public static Painting Washing { get; } = StairsView.Part("washing", SKRectI.Create(742, 84, 706, 203));
    public static Painting WashingOnTheFloor { get; } = StairsView.Part("washing-on-the-floor", SKRectI.Create(880, 700, 320, 140));
    public static Painting LineOnItsPeg { get; } = StairsView.Part("line-on-its-peg", SKRectI.Create(1319, 92, 163, 141));
    public static Painting LaundryBag { get; } = StairsView.Part("laundry-bag", SKRectI.Create(1244, 700, 264, 247));
    /// <summary>
    /// The empty bag keeps the left edge, the width and the floor line of the full one: 784 + 163
    /// and 700 + 247 both make 947. Only the top sinks, by 84.
    /// </summary>
    public static Painting LaundryBagEmpty { get; } = StairsView.Part("laundry-bag-empty", SKRectI.Create(1244, 784, 264, 163));
    /// <summary>
    /// Stick and line both begin at x 381, on the same step. The line's rectangle is taller, 65
    /// against 24, and starts 11 higher.
    /// </summary>
    public static Painting StickAcrossTheStairs { get; } = StairsView.Part("stick-across-the-stairs", SKRectI.Create(381, 795, 337, 24));
    public static Painting LineAcrossTheStairs { get; } = StairsView.Part("line-across-the-stairs", SKRectI.Create(381, 784, 329, 65));
    public static Painting SprungTrap { get; } = StairsView.Part("sprung-trap", SKRectI.Create(285, 786, 409, 249));
    public static Painting ShadowWithAHat { get; } = StairsView.Part("shadow-with-a-hat", SKRectI.Create(409, 320, 355, 504));

    public static Painting Cellar { get; } = CellarView.Background("pension-cellar");
    public static Painting CoffeeCabinetOpen { get; } = CellarView.Part("coffee-cabinet-open", SKRectI.Create(666, 525, 263, 216));
    public static Painting WheelOnThePipe { get; } = CellarView.Part("wheel-on-the-pipe", SKRectI.Create(1037, 366, 121, 121));
    public static Painting SteamAtTheTap { get; } = CellarView.Part("steam-at-the-tap", SKRectI.Create(1065, 369, 134, 243));
    public static Painting ShoeRack { get; } = CellarView.Part("shoe-rack", SKRectI.Create(1325, 293, 281, 440));
    /// <summary>
    /// Grows upwards and to the right, while its foot stays on the floor: 286 + 447 is 733, as 293
    /// + 440 is for the rack in its old place.
    /// </summary>
    public static Painting ShoeRackAside { get; } = CellarView.Part("shoe-rack-aside", SKRectI.Create(1326, 286, 347, 447));
    public static Painting OutlineWithAHat { get; } = CellarView.Part("outline-with-a-hat", SKRectI.Create(1351, 375, 208, 440));
    /// <summary>
    /// The same outline 950 farther left, with equal size and top, so it reads as one figure that
    /// has walked on.
    /// </summary>
    public static Painting OutlineFartherOn { get; } = CellarView.Part("outline-farther-on", SKRectI.Create(401, 375, 208, 440));
    public static Painting BasketBeforeTheHat { get; } = CellarView.Part("basket-before-the-hat", SKRectI.Create(359, 700, 340, 221));
    /// <summary>
    /// Lies over the upper part of the basket, from y 676 to 764, where the basket begins at 700.
    /// </summary>
    public static Painting HatThatFalls { get; } = CellarView.Part("hat-that-falls", SKRectI.Create(399, 676, 152, 88));
    /// <summary>
    /// The shoes raise the top by 25, and the bottom stays at 921 as for the other basket.
    /// </summary>
    public static Painting BasketWithShoes { get; } = CellarView.Part("basket-with-shoes", SKRectI.Create(359, 675, 340, 246));

    public static Painting BackDoor { get; } = BackDoorView.Background("pension-back-door");
    public static Painting KeyBoxOpen { get; } = BackDoorView.Part("key-box-open", SKRectI.Create(1225, 406, 127, 119));
    public static Painting MachineInTheClamp { get; } = BackDoorView.Part("machine-in-the-clamp", SKRectI.Create(613, 416, 177, 108));
    public static Painting ToothOnTheLamp { get; } = BackDoorView.Part("tooth-on-the-lamp", SKRectI.Create(608, 178, 63, 55));
    public static Painting ButtonInTheUmbrellaStand { get; } = BackDoorView.Part("button-in-the-umbrella-stand", SKRectI.Create(1340, 520, 163, 159));
    public static Painting ButtonGives { get; } = BackDoorView.Part("button-gives", SKRectI.Create(1270, 470, 294, 190));
    /// <summary>
    /// Lies wholly inside the rectangle of button-gives, and comes after it so that the tooth is
    /// not covered by the hand.
    /// </summary>
    public static Painting ToothInHisHand { get; } = BackDoorView.Part("tooth-in-his-hand", SKRectI.Create(1272, 571, 58, 48));
}
