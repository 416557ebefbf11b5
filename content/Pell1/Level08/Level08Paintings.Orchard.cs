using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

// The close-ups of the orchard. Each background has its parts below it, the farthest first.
public static partial class Level08Paintings
{
    private static readonly CloseUps.LadderInNettles LadderInNettlesView = new();
    private static readonly CloseUps.GardenDoor GardenDoorView = new();
    private static readonly CloseUps.FlowerPlate FlowerPlateView = new();
    private static readonly CloseUps.BeeSign BeeSignView = new();
    private static readonly CloseUps.FallenSheet FallenSheetView = new();
    private static readonly CloseUps.BeeVillaNear BeeVillaNearView = new();
    private static readonly CloseUps.LogPile LogPileView = new();
    private static readonly CloseUps.PeachBranch PeachBranchView = new();

    /// <summary>An old ladder, and nettles that have grown fond of it.</summary>
    public static Painting LadderInNettlesCloseUp { get; } = LadderInNettlesView.Background("ladder-in-nettles-close-up");

    public static Painting NettlesLadder { get; } = LadderInNettlesView.Part("nettles-ladder", SKRectI.Create(-4, 84, 1268, 780));

    /// <summary>A green door. Round the thread of a missing knob stand six enamel flowers.</summary>
    public static Painting GardenDoorCloseUp { get; } = GardenDoorView.Background("garden-door-close-up");

    public static Painting DoorLeaf { get; } = GardenDoorView.Part("door-leaf", SKRectI.Create(-4, -4, 1268, 868));

    public static Painting DoorKnob { get; } = GardenDoorView.Part("door-knob", SKRectI.Create(547, 345, 178, 179));

    /// <summary>The flowers on the door, very near.</summary>
    public static Painting FlowerPlateCloseUp { get; } = FlowerPlateView.Background("flower-plate-close-up");

    /// <summary>A painted bee, two rusty nails, and a corner of paper behind it.</summary>
    public static Painting BeeSignCloseUp { get; } = BeeSignView.Background("bee-sign-close-up");

    public static Painting SignBoard { get; } = BeeSignView.Part("sign-board", SKRectI.Create(141, 118, 1002, 746));

    public static Painting SignNail1 { get; } = BeeSignView.Part("sign-nail-1", SKRectI.Create(245, 170, 90, 176));

    public static Painting SignNail2 { get; } = BeeSignView.Part("sign-nail-2", SKRectI.Create(925, 170, 90, 176));

    /// <summary>What has sailed into the grass, and two nails.</summary>
    public static Painting FallenSheetCloseUp { get; } = FallenSheetView.Background("fallen-sheet-close-up");

    public static Painting GrassSheet { get; } = FallenSheetView.Part("grass-sheet", SKRectI.Create(137, 112, 576, 694));

    public static Painting GrassNails { get; } = FallenSheetView.Part("grass-nails", SKRectI.Create(842, 333, 229, 269));

    /// <summary>A house for bees, with curtains. Its door bell is a brass knob.</summary>
    public static Painting BeeVillaNearCloseUp { get; } = BeeVillaNearView.Background("bee-villa-near-close-up");

    public static Painting VillaFlap { get; } = BeeVillaNearView.Part("villa-flap", SKRectI.Create(506, 381, 253, 294));

    public static Painting VillaKnob { get; } = BeeVillaNearView.Part("villa-knob", SKRectI.Create(817, 482, 181, 181));

    /// <summary>Among rough logs two smooth rungs.</summary>
    public static Painting LogPileCloseUp { get; } = LogPileView.Background("log-pile-close-up");

    public static Painting PileRungs { get; } = LogPileView.Part("pile-rungs", SKRectI.Create(235, 196, 825, 366));

    /// <summary>A ripe peach in a net against birds. Its cord is tied at the left, its stalk holds on above.</summary>
    public static Painting PeachBranchCloseUp { get; } = PeachBranchView.Background("peach-branch-close-up");

    public static Painting BranchPeach { get; } = PeachBranchView.Part("branch-peach", SKRectI.Create(387, 116, 477, 643));

    public static Painting BranchNet { get; } = PeachBranchView.Part("branch-net", SKRectI.Create(326, 100, 608, 764));
}
