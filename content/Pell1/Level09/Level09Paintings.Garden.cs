using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

// The close-ups of the garden. Each background has its parts below it, the farthest first.
public static partial class Level09Paintings
{
    private static readonly CloseUps.BirdDial BirdDialView = new();
    private static readonly CloseUps.DoorOfTheVilla DoorOfTheVillaView = new();
    private static readonly CloseUps.FlowerPots FlowerPotsView = new();
    private static readonly CloseUps.Fountain FountainView = new();
    private static readonly CloseUps.GooseSteps GooseStepsView = new();
    private static readonly CloseUps.NestingBox NestingBoxView = new();
    private static readonly CloseUps.OctopusHedge OctopusHedgeView = new();
    private static readonly CloseUps.PathFromAbove PathFromAboveView = new();
    private static readonly CloseUps.UnderTheTree UnderTheTreeView = new();
    private static readonly CloseUps.Wheelbarrow WheelbarrowView = new();

    /// <summary>A bird for each hour that matters. Three hours have broken off.</summary>
    public static Painting BirdDial { get; } = BirdDialView.Background("bird-dial");

    public static Painting PieceInTheDial { get; } = BirdDialView.Part("piece-in-the-dial", SKRectI.Create(240, 320, 400, 500));

    /// <summary>A knocker like a fish, a square hole for a handle, and a lock that looks at feet.</summary>
    public static Painting DoorOfTheVilla { get; } = DoorOfTheVillaView.Background("door-of-the-villa");

    public static Painting Knocker { get; } = DoorOfTheVillaView.Part("knocker", SKRectI.Create(460, 8, 216, 416));

    public static Painting HandleOnTheDoor { get; } = DoorOfTheVillaView.Part("handle-on-the-door", SKRectI.Create(187, 503, 333, 113));

    public static Painting RodInTheGlass { get; } = DoorOfTheVillaView.Part("rod-in-the-glass", SKRectI.Create(610, 419, 362, 67));

    public static Painting RodPushedHome { get; } = DoorOfTheVillaView.Part("rod-pushed-home", SKRectI.Create(648, 419, 338, 67));

    public static Painting GapOfLight { get; } = DoorOfTheVillaView.Part("gap-of-light", SKRectI.Create(837, -4, 427, 868));

    /// <summary>Five pots in a row. One stands crooked.</summary>
    public static Painting FlowerPots { get; } = FlowerPotsView.Background("flower-pots");

    public static Painting HandleBelowThePot { get; } = FlowerPotsView.Part("handle-below-the-pot", SKRectI.Create(531, 677, 220, 90));

    public static Painting CrookedPot { get; } = FlowerPotsView.Part("crooked-pot", SKRectI.Create(512, 295, 342, 470));

    public static Painting PotAside { get; } = FlowerPotsView.Part("pot-aside", SKRectI.Create(792, 612, 472, 252));

    /// <summary>A basin full of yellow leaves, and something white below.</summary>
    public static Painting Fountain { get; } = FountainView.Background("fountain");

    public static Painting EnamelInTheWater { get; } = FountainView.Part("enamel-in-the-water", SKRectI.Create(538, 333, 200, 279));

    public static Painting LeavesOnTheWater { get; } = FountainView.Part("leaves-on-the-water", SKRectI.Create(136, 124, 988, 640));

    /// <summary>A goose with a red collar on iron steps, and behind her the brake with an empty square.</summary>
    public static Painting GooseSteps { get; } = GooseStepsView.Background("goose-steps");

    public static Painting CrankOnTheBrake { get; } = GooseStepsView.Part("crank-on-the-brake", SKRectI.Create(861, 209, 261, 155));

    public static Painting GooseAtHome { get; } = GooseStepsView.Part("goose-at-home", SKRectI.Create(484, 254, 584, 470));

    public static Painting GooseHisses { get; } = GooseStepsView.Part("goose-hisses", SKRectI.Create(456, 284, 647, 434));

    public static Painting EmptyPlate { get; } = GooseStepsView.Part("empty-plate", SKRectI.Create(194, 727, 271, 100));

    public static Painting FullPlate { get; } = GooseStepsView.Part("full-plate", SKRectI.Create(194, 719, 271, 108));

    public static Painting GooseEats { get; } = GooseStepsView.Part("goose-eats", SKRectI.Create(-4, 539, 427, 283));

    /// <summary>The foot of a post. Whoever has a ladder sees the box on it.</summary>
    public static Painting NestingBox { get; } = NestingBoxView.Background("nesting-box");

    public static Painting RodInTheBox { get; } = NestingBoxView.Part("rod-in-the-box", SKRectI.Create(509, 627, 233, 59));

    public static Painting HalfInTheBox { get; } = NestingBoxView.Part("half-in-the-box", SKRectI.Create(554, 492, 157, 210));

    public static Painting BoxDoor { get; } = NestingBoxView.Part("box-door", SKRectI.Create(434, 426, 360, 268));

    public static Painting PostFoot { get; } = NestingBoxView.Part("post-foot", SKRectI.Create(-4, -4, 1268, 868));

    public static Painting LadderAtThePost { get; } = NestingBoxView.Part("ladder-at-the-post", SKRectI.Create(467, -4, 340, 806));

    /// <summary>Wet box leaves, and an arm rolled round a kite.</summary>
    public static Painting OctopusHedge { get; } = OctopusHedgeView.Background("octopus-hedge");

    public static Painting KiteInTheArm { get; } = OctopusHedgeView.Part("kite-in-the-arm", SKRectI.Create(776, 242, 181, 426));

    public static Painting KiteBrought { get; } = OctopusHedgeView.Part("kite-brought", SKRectI.Create(504, 428, 276, 377));

    public static Painting ButtonOnTheArm { get; } = OctopusHedgeView.Part("button-on-the-arm", SKRectI.Create(450, 453, 256, 300));

    public static Painting ButtonWithTheKite { get; } = OctopusHedgeView.Part("button-with-the-kite", SKRectI.Create(287, 469, 230, 300));

    /// <summary>Eight slabs, eight prints: the gate lies below, the door above.</summary>
    public static Painting PathFromAbove { get; } = PathFromAboveView.Background("path-from-above");

    /// <summary>Grass below the apple tree. First a branch hangs there, then it lies on a ladder, then only the ladder is left.</summary>
    public static Painting UnderTheTree { get; } = UnderTheTreeView.Background("under-the-tree");

    public static Painting LadderInTheGrass { get; } = UnderTheTreeView.Part("ladder-in-the-grass", SKRectI.Create(100, 355, 912, 469));

    public static Painting FallenBranch { get; } = UnderTheTreeView.Part("fallen-branch", SKRectI.Create(57, 518, 817, 346));

    public static Painting HangingBranchNear { get; } = UnderTheTreeView.Part("hanging-branch-near", SKRectI.Create(104, 173, 767, 467));

    /// <summary>Whoever clips three animals needs good tools.</summary>
    public static Painting Wheelbarrow { get; } = WheelbarrowView.Background("wheelbarrow");

    public static Painting SawInTheBarrow { get; } = WheelbarrowView.Part("saw-in-the-barrow", SKRectI.Create(256, 286, 603, 290));
}
