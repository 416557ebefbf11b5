using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

// The close-ups of the kitchen. Each background has its parts below it, the farthest first.
public static partial class Level01Paintings
{
    private static readonly CloseUps.UmbrellaStand UmbrellaStandView = new();
    private static readonly CloseUps.CoatNiche CoatNicheView = new();
    private static readonly CloseUps.KitchenShelf KitchenShelfView = new();
    private static readonly CloseUps.Sideboard SideboardView = new();
    private static readonly CloseUps.DryingRack DryingRackView = new();
    private static readonly CloseUps.WritingDesk WritingDeskView = new();
    private static readonly CloseUps.HarbourPicture HarbourPictureView = new();
    private static readonly CloseUps.Stove StoveView = new();
    private static readonly CloseUps.CellarDoor CellarDoorView = new();
    private static readonly CloseUps.LineLock LineLockView = new();
    private static readonly CloseUps.Lift LiftView = new();
    private static readonly CloseUps.LiftKeypad LiftKeypadView = new();

    // Z0

    /// <summary>The brass stand by the front door from above: two umbrellas, and a mask between them.</summary>
    public static Painting UmbrellaStand { get; } = UmbrellaStandView.Background("umbrella-stand");

    /// <summary>The mask that was stuck between the umbrellas.</summary>
    public static Painting UmbrellaStandMask { get; } = UmbrellaStandView.Part("umbrella-stand-mask", SKRectI.Create(513, 314, 240, 240));

    // Z1

    /// <summary>The niche with Grandfather's heavy coat.</summary>
    public static Painting CoatNiche { get; } = CoatNicheView.Background("coat-niche");

    /// <summary>The dead lantern on its peg.</summary>
    public static Painting CoatNicheLantern { get; } = CoatNicheView.Part("coat-niche-lantern", SKRectI.Create(396, 395, 173, 252));

    /// <summary>The left side of the coat as it hides the lantern.</summary>
    public static Painting CoatNicheCoatShut { get; } = CoatNicheView.Part("coat-niche-coat-shut", SKRectI.Create(376, 156, 248, 608));

    /// <summary>The same side, folded back.</summary>
    public static Painting CoatNicheCoatOpen { get; } = CoatNicheView.Part("coat-niche-coat-open", SKRectI.Create(596, 156, 78, 608));

    // Z2

    /// <summary>The shelf behind the right shutter: jars, and three things to take.</summary>
    public static Painting KitchenShelf { get; } = KitchenShelfView.Background("kitchen-shelf");

    public static Painting KitchenShelfScrewdriver { get; } = KitchenShelfView.Part("kitchen-shelf-screwdriver", SKRectI.Create(192, 558, 83, 285));

    public static Painting KitchenShelfOilCan { get; } = KitchenShelfView.Part("kitchen-shelf-oil-can", SKRectI.Create(550, 615, 187, 240));

    public static Painting KitchenShelfBattery { get; } = KitchenShelfView.Part("kitchen-shelf-battery", SKRectI.Create(978, 625, 193, 227));

    // Z3

    /// <summary>The sideboard with both doors open: a vase at the left, the sugar bowl at the right.</summary>
    public static Painting Sideboard { get; } = SideboardView.Background("sideboard");

    /// <summary>A sprig in the vase.</summary>
    public static Painting SideboardHawthorn { get; } = SideboardView.Part("sideboard-hawthorn", SKRectI.Create(227, 425, 223, 229));

    /// <summary>A fuse before the sugar bowl.</summary>
    public static Painting SideboardFuse { get; } = SideboardView.Part("sideboard-fuse", SKRectI.Create(795, 653, 214, 135));

    // Z4

    /// <summary>The rack before the lift: dry herbs, and one fresh sprig.</summary>
    public static Painting DryingRack { get; } = DryingRackView.Background("drying-rack");

    /// <summary>The fresh sprig.</summary>
    public static Painting DryingRackHawthorn { get; } = DryingRackView.Part("drying-rack-hawthorn", SKRectI.Create(571, 344, 223, 229));

    // Z5

    /// <summary>The roll-top desk in the alcove, open.</summary>
    public static Painting WritingDesk { get; } = WritingDeskView.Background("writing-desk");

    /// <summary>The rolled recipe.</summary>
    public static Painting WritingDeskRecipe { get; } = WritingDeskView.Part("writing-desk-recipe", SKRectI.Create(540, 453, 205, 202));

    /// <summary>The roof of slats that covers the opening.</summary>
    public static Painting WritingDeskFlap { get; } = WritingDeskView.Part("writing-desk-flap", SKRectI.Create(159, 150, 952, 562));

    // Z6

    /// <summary>The large frame above the cellar door, without its canvas.</summary>
    public static Painting HarbourPicture { get; } = HarbourPictureView.Background("harbour-picture");

    /// <summary>The canvas as the tile puzzle stands at first.</summary>
    public static Painting HarbourPictureMixed { get; } = HarbourPictureView.Part("harbour-picture-mixed", SKRectI.Create(286, 86, 688, 688));

    /// <summary>The harbour: 3 boats, 7 gulls, 1 lighthouse, 5 clouds.</summary>
    public static Painting HarbourPictureOrdered { get; } = HarbourPictureView.Part("harbour-picture-ordered", SKRectI.Create(286, 86, 688, 688));

    // Z7

    /// <summary>The range: a pipe with an empty spindle at the left, the copper pot at the right.</summary>
    public static Painting Stove { get; } = StoveView.Background("stove");

    /// <summary>The red wheel on its spindle.</summary>
    public static Painting StoveValveWheel { get; } = StoveView.Part("stove-valve-wheel", SKRectI.Create(188, 214, 220, 221));

    /// <summary>Water that runs into the pot.</summary>
    public static Painting StoveWater { get; } = StoveView.Part("stove-water", SKRectI.Create(636, 196, 38, 208));

    /// <summary>The first sprig in the pot.</summary>
    public static Painting StoveSprig1 { get; } = StoveView.Part("stove-sprig-1", SKRectI.Create(672, 284, 141, 146));

    /// <summary>The second.</summary>
    public static Painting StoveSprig2 { get; } = StoveView.Part("stove-sprig-2", SKRectI.Create(782, 274, 142, 145));

    /// <summary>The third.</summary>
    public static Painting StoveSprig3 { get; } = StoveView.Part("stove-sprig-3", SKRectI.Create(882, 284, 142, 145));

    /// <summary>Steam over the pot when the tonic boils.</summary>
    public static Painting StoveSteam { get; } = StoveView.Part("stove-steam", SKRectI.Create(736, 96, 228, 228));

    // Z25

    /// <summary>The oak door to the cellar, with the line lock in its middle and the winder at its right.</summary>
    public static Painting CellarDoor { get; } = CellarDoorView.Background("cellar-door");

    /// <summary>The iron shutter before the door.</summary>
    public static Painting CellarDoorShutter { get; } = CellarDoorView.Part("cellar-door-shutter", SKRectI.Create(278, 10, 633, 850));

    /// <summary>The crank in the winder.</summary>
    public static Painting CellarDoorCrank { get; } = CellarDoorView.Part("cellar-door-crank", SKRectI.Create(944, 332, 220, 221));

    /// <summary>The door open, with the stairs going down.</summary>
    public static Painting CellarDoorOpen { get; } = CellarDoorView.Part("cellar-door-open", SKRectI.Create(316, 36, 548, 824));

    // Z12

    /// <summary>The plate of the line lock, nearer. The board lies on it.</summary>
    public static Painting LineLock { get; } = LineLockView.Background("line-lock");

    // Z26

    /// <summary>The lift's cage: a rope lever for the attic, above it the plate for the workshop.</summary>
    public static Painting Lift { get; } = LiftView.Background("lift");

    /// <summary>The lever when it is pulled.</summary>
    public static Painting LiftLeverDown { get; } = LiftView.Part("lift-lever-down", SKRectI.Create(411, 411, 38, 248));

    /// <summary>The lever at rest.</summary>
    public static Painting LiftLeverUp { get; } = LiftView.Part("lift-lever-up", SKRectI.Create(411, 221, 38, 228));

    /// <summary>The light of the keypad, with power.</summary>
    public static Painting LiftKeypadLit { get; } = LiftView.Part("lift-keypad-lit", SKRectI.Create(796, 126, 228, 98));

    /// <summary>The upper button, alive.</summary>
    public static Painting LiftButtonLit { get; } = LiftView.Part("lift-button-lit", SKRectI.Create(866, 286, 88, 88));

    // Z11

    /// <summary>The code lock of the lift: four windows for wheels, a sign above each, a place for the lock button.</summary>
    public static Painting LiftKeypad { get; } = LiftKeypadView.Background("lift-keypad");
}
