using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

// The close-ups of the yard. Each background has its parts below it, the farthest first.
public static partial class Level11Paintings
{
    private static readonly FlowerTub FlowerTubView = new();
    private static readonly ToolChest ToolChestView = new();
    private static readonly ChalkBoard ChalkBoardView = new();
    private static readonly Sweeper SweeperView = new();
    private static readonly Skip SkipView = new();
    private static readonly SwitchBox SwitchBoxView = new();
    private static readonly Cobbles CobblesView = new();
    private static readonly Van VanView = new();
    private static readonly BatteryBox BatteryBoxView = new();
    private static readonly BackDoor BackDoorView = new();

    /// <summary>Geraniums at midnight, and shears that somebody has stuck into the earth.</summary>
    public static Painting FlowerTub { get; } = FlowerTubView.Background("flower-tub");

    public static Painting TubShears { get; } = FlowerTubView.Part("tub-shears", SKRectI.Create(687, 121, 220, 431));

    /// <summary>Green boards, red felt: the watchman's tools.</summary>
    public static Painting ToolChest { get; } = ToolChestView.Background("tool-chest");

    public static Painting ChestSpanner { get; } = ToolChestView.Part("chest-spanner", SKRectI.Create(161, 264, 499, 374));

    public static Painting ChestCrowbar { get; } = ToolChestView.Part("chest-crowbar", SKRectI.Create(506, 356, 617, 232));

    public static Painting ChestLid { get; } = ToolChestView.Part("chest-lid", SKRectI.Create(-4, -4, 1268, 868));

    /// <summary>How the sweeper's battery comes out.</summary>
    public static Painting ChalkBoard { get; } = ChalkBoardView.Background("chalk-board");

    /// <summary>Left the hood, tied with a bow. Right a soup on the exhaust, and below it rows of small spoons.</summary>
    public static Painting Sweeper { get; } = SweeperView.Background("sweeper");

    public static Painting SoupBowl { get; } = SweeperView.Part("soup-bowl", SKRectI.Create(666, 171, 585, 478));

    public static Painting SoupAside { get; } = SweeperView.Part("soup-aside", SKRectI.Create(895, 665, 369, 199));

    public static Painting Hood { get; } = SweeperView.Part("hood", SKRectI.Create(28, 94, 618, 609));

    public static Painting StringWithABow { get; } = SweeperView.Part("string-with-a-bow", SKRectI.Create(27, 407, 626, 196));

    /// <summary>Old things that the museum has second thoughts about, under a net.</summary>
    public static Painting Skip { get; } = SkipView.Background("skip");

    public static Painting Net { get; } = SkipView.Part("net", SKRectI.Create(-4, 70, 1268, 641));

    /// <summary>One clip is empty. Below it wait three dials.</summary>
    public static Painting SwitchBox { get; } = SwitchBoxView.Background("switch-box");

    public static Painting FuseInItsClip { get; } = SwitchBoxView.Part("fuse-in-its-clip", SKRectI.Create(476, 171, 314, 99));

    public static Painting DialsAtRest { get; } = SwitchBoxView.Part("dials-at-rest", SKRectI.Create(70, 360, 1120, 360));

    public static Painting SixLampsLit { get; } = SwitchBoxView.Part("six-lamps-lit", SKRectI.Create(70, 360, 1120, 500));

    public static Painting SwitchFlap { get; } = SwitchBoxView.Part("switch-flap", SKRectI.Create(21, 19, 1243, 845));

    /// <summary>Four legs of a chair, two boots. One leg stands on a red hose.</summary>
    public static Painting Cobbles { get; } = CobblesView.Background("cobbles");

    public static Painting CarBeforeHisBoots { get; } = CobblesView.Part("car-before-his-boots", SKRectI.Create(129, 566, 396, 261));

    /// <summary>Its bonnet is stuck, and proud of it.</summary>
    public static Painting Van { get; } = VanView.Background("van");

    public static Painting BatteryInTheVan { get; } = VanView.Part("battery-in-the-van", SKRectI.Create(351, 396, 290, 255));

    public static Painting OpenBonnet { get; } = VanView.Part("open-bonnet", SKRectI.Create(196, -4, 897, 225));

    public static Painting Bonnet { get; } = VanView.Part("bonnet", SKRectI.Create(252, 162, 756, 576));

    /// <summary>Four nuts, one in each corner.</summary>
    public static Painting BatteryBox { get; } = BatteryBoxView.Background("battery-box");

    public static Painting BatteryInItsBox { get; } = BatteryBoxView.Part("battery-in-its-box", SKRectI.Create(339, 186, 594, 518));

    public static Painting BatteryLid { get; } = BatteryBoxView.Part("battery-lid", SKRectI.Create(113, 59, 1059, 779));

    public static Painting SpannerOnANut { get; } = BatteryBoxView.Part("spanner-on-a-nut", SKRectI.Create(426, 527, 667, 245));

    /// <summary>"Key lost. Guarding from outside."</summary>
    public static Painting BackDoor { get; } = BackDoorView.Background("back-door");

    public static Painting KeyInTheLock { get; } = BackDoorView.Part("key-in-the-lock", SKRectI.Create(744, 453, 213, 324));
}
