using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

// What the items of the bag show when they are looked at. Each background has its parts below it, the farthest first.
public static partial class Level01Paintings
{
    private static readonly LanternPanel LanternPanelView = new();
    private static readonly DollPanel DollPanelView = new();
    private static readonly RadioPanel RadioPanelView = new();
    private static readonly TinBoxPanel TinBoxPanelView = new();
    private static readonly NotebookPanel NotebookPanelView = new();
    private static readonly RecipePanel RecipePanelView = new();
    private static readonly ClampPanel ClampPanelView = new();
    private static readonly HandWheelPanel HandWheelPanelView = new();
    private static readonly FoodTinPanel FoodTinPanelView = new();
    private static readonly MegaphonePanel MegaphonePanelView = new();
    private static readonly BrassBoxPanel BrassBoxPanelView = new();
    private static readonly SteelCasePanel SteelCasePanelView = new();

    /// <summary>What lies under all items that can be taken away as a whole.</summary>
    private static Painting Velvet { get; } = LanternPanelView.Background("velvet");

    // P0

    /// <summary>Dark velvet: the lantern lies on it.</summary>
    public static Painting LanternPanel => Velvet;

    /// <summary>The dead lantern with its battery hatch open.</summary>
    public static Painting LanternPanelDead { get; } = LanternPanelView.Part("lantern-panel-dead", SKRectI.Create(449, 108, 375, 684));

    /// <summary>The battery in the hatch.</summary>
    public static Painting LanternPanelBattery { get; } = LanternPanelView.Part("lantern-panel-battery", SKRectI.Create(572, 644, 115, 66));

    /// <summary>The lamp, alight.</summary>
    public static Painting LanternPanelLamp { get; } = LanternPanelView.Part("lantern-panel-lamp", SKRectI.Create(224, 3, 812, 813));

    // P1

    /// <summary>The lower half of the nesting doll.</summary>
    public static Painting DollPanel { get; } = DollPanelView.Background("doll-panel");

    /// <summary>The iron key in it.</summary>
    public static Painting DollPanelKey { get; } = DollPanelView.Part("doll-panel-key", SKRectI.Create(514, 320, 265, 218));

    /// <summary>The doll, shut: it covers its lower half.</summary>
    public static Painting DollPanelShut { get; } = DollPanelView.Part("doll-panel-shut", SKRectI.Create(388, 92, 498, 718));

    /// <summary>The upper half, beside it.</summary>
    public static Painting DollPanelTopAside { get; } = DollPanelView.Part("doll-panel-top-aside", SKRectI.Create(789, 361, 430, 434));

    // P2

    /// <summary>The radio from behind, open.</summary>
    public static Painting RadioPanel { get; } = RadioPanelView.Background("radio-panel");

    /// <summary>The blue wire.</summary>
    public static Painting RadioPanelBlue { get; } = RadioPanelView.Part("radio-panel-blue", SKRectI.Create(278, 205, 227, 241));

    /// <summary>The red wire.</summary>
    public static Painting RadioPanelRed { get; } = RadioPanelView.Part("radio-panel-red", SKRectI.Create(497, 206, 269, 192));

    /// <summary>The cyan wire.</summary>
    public static Painting RadioPanelCyan { get; } = RadioPanelView.Part("radio-panel-cyan", SKRectI.Create(647, 394, 230, 231));

    /// <summary>The green wire.</summary>
    public static Painting RadioPanelGreen { get; } = RadioPanelView.Part("radio-panel-green", SKRectI.Create(377, 420, 266, 191));

    /// <summary>Its back, shut.</summary>
    public static Painting RadioPanelBack { get; } = RadioPanelView.Part("radio-panel-back", SKRectI.Create(205, 142, 862, 550));

    // P3

    /// <summary>The tin box, open.</summary>
    public static Painting TinBoxPanel { get; } = TinBoxPanelView.Background("tin-box-panel");

    /// <summary>The sprig under the fuse.</summary>
    public static Painting TinBoxPanelHawthorn { get; } = TinBoxPanelView.Part("tin-box-panel-hawthorn", SKRectI.Create(443, 249, 340, 334));

    /// <summary>The fuse on the sprig.</summary>
    public static Painting TinBoxPanelFuse { get; } = TinBoxPanelView.Part("tin-box-panel-fuse", SKRectI.Create(500, 356, 309, 175));

    /// <summary>Its lid with four screws.</summary>
    public static Painting TinBoxPanelLid { get; } = TinBoxPanelView.Part("tin-box-panel-lid", SKRectI.Create(188, 128, 897, 618));

    /// <summary>What a screw leaves in it.</summary>
    public static Painting ScrewHole { get; } = Cutout.Of("screw-hole", 90, 90, p =>
    {
        using var seat = Paths.Circle(45, 45, 36);
        p.Form(seat, Material.Steel.Lit(-0.2f), 4);
        using var hole = Paths.Circle(45, 45, 17);
        p.Fill(hole, Tone.Shade);
        p.Hollow(hole, 8);
    });

    /// <summary>The screwdriver, with its tip at the middle of the upper edge.</summary>
    public static Painting ScrewdriverAtWork { get; } = Cutout.Of("screwdriver-at-work", 120, 440, p => p.Put(Items.Screwdriver, 60, 424, 420, Footing.Free));

    // P4

    /// <summary>The notebook, shut, with the line lock on its cover.</summary>
    public static Painting NotebookPanel { get; } = NotebookPanelView.Background("notebook-panel");

    /// <summary>The open page: four clocks at six, two, nine and four.</summary>
    public static Painting NotebookPanelPage { get; } = NotebookPanelView.Part("notebook-panel-page", SKRectI.Create(58, 65, 1170, 770));

    // P5

    /// <summary>The plate of the line lock, nearer. The board lies on it.</summary>
    public static Painting NotebookLockPanel => Velvet;

    // P6

    /// <summary>The recipe, unfolded; the game writes its words on it.</summary>
    public static Painting RecipePanel => Velvet;

    /// <summary>The open sheet.</summary>
    public static Painting RecipePanelSheet { get; } = RecipePanelView.Part("recipe-panel-sheet", SKRectI.Create(296, 48, 690, 806));

    /// <summary>The recipe, still rolled.</summary>
    public static Painting RecipePanelFolded { get; } = RecipePanelView.Part("recipe-panel-folded", SKRectI.Create(249, 239, 767, 400));

    // P7

    /// <summary>The clamp without its rod.</summary>
    public static Painting ClampPanel { get; } = ClampPanelView.Background("clamp-panel");

    /// <summary>The rod, rusted solid.</summary>
    public static Painting ClampPanelStuck { get; } = ClampPanelView.Part("clamp-panel-stuck", SKRectI.Create(287, 646, 513, 137));

    /// <summary>The rod, free.</summary>
    public static Painting ClampPanelRod { get; } = ClampPanelView.Part("clamp-panel-rod", SKRectI.Create(398, 661, 514, 125));

    // P8

    /// <summary>Dark velvet: the wheel lies on it.</summary>
    public static Painting HandWheelPanel => Velvet;

    /// <summary>The hand wheel with its empty hub.</summary>
    public static Painting HandWheelPanelWheel { get; } = HandWheelPanelView.Part("hand-wheel-panel-wheel", SKRectI.Create(655, 105, 366, 722));

    /// <summary>The steel rod in the hub.</summary>
    public static Painting HandWheelPanelRod { get; } = HandWheelPanelView.Part("hand-wheel-panel-rod", SKRectI.Create(299, 387, 668, 114));

    /// <summary>The loose nut on the rod.</summary>
    public static Painting HandWheelPanelNut { get; } = HandWheelPanelView.Part("hand-wheel-panel-nut", SKRectI.Create(827, 346, 168, 168));

    /// <summary>The finished crank.</summary>
    public static Painting HandWheelPanelCrank { get; } = HandWheelPanelView.Part("hand-wheel-panel-crank", SKRectI.Create(299, 105, 722, 722));

    // P9

    /// <summary>Dark velvet: the food tin lies on it.</summary>
    public static Painting FoodTinPanel => Velvet;

    /// <summary>The tin, cut open.</summary>
    public static Painting FoodTinPanelOpen { get; } = FoodTinPanelView.Part("food-tin-panel-open", SKRectI.Create(411, 47, 455, 768));

    /// <summary>The dog food in it.</summary>
    public static Painting FoodTinPanelFood { get; } = FoodTinPanelView.Part("food-tin-panel-food", SKRectI.Create(495, 139, 270, 222));

    /// <summary>The tin before it is opened.</summary>
    public static Painting FoodTinPanelShut { get; } = FoodTinPanelView.Part("food-tin-panel-shut", SKRectI.Create(410, 244, 449, 565));

    // P10

    /// <summary>Dark velvet: the megaphone lies on it.</summary>
    public static Painting MegaphonePanel => Velvet;

    /// <summary>Its bell, its neck and the nut, apart.</summary>
    public static Painting MegaphonePanelPieces { get; } = MegaphonePanelView.Part("megaphone-panel-pieces", SKRectI.Create(128, 202, 996, 543));

    /// <summary>The magnet in its middle.</summary>
    public static Painting MegaphonePanelMagnet { get; } = MegaphonePanelView.Part("megaphone-panel-magnet", SKRectI.Create(451, 353, 247, 251));

    /// <summary>The megaphone in one piece.</summary>
    public static Painting MegaphonePanelWhole { get; } = MegaphonePanelView.Part("megaphone-panel-whole", SKRectI.Create(197, 152, 869, 595));

    // P11

    /// <summary>The brass box, open.</summary>
    public static Painting BrassBoxPanel { get; } = BrassBoxPanelView.Background("brass-box-panel");

    /// <summary>The padlock key in it.</summary>
    public static Painting BrassBoxPanelKey { get; } = BrassBoxPanelView.Part("brass-box-panel-key", SKRectI.Create(460, 378, 345, 165));

    /// <summary>The plate with three holes, a sign beside each.</summary>
    public static Painting BrassBoxPanelPlate { get; } = BrassBoxPanelView.Part("brass-box-panel-plate", SKRectI.Create(273, 180, 714, 500));

    /// <summary>The bolt with the sun in its hole.</summary>
    public static Painting BrassBoxPanelBolt1 { get; } = BrassBoxPanelView.Part("brass-box-panel-bolt-1", SKRectI.Create(291, 372, 220, 220));

    /// <summary>The bolt with the moon.</summary>
    public static Painting BrassBoxPanelBolt2 { get; } = BrassBoxPanelView.Part("brass-box-panel-bolt-2", SKRectI.Create(525, 370, 220, 220));

    /// <summary>The bolt with the star.</summary>
    public static Painting BrassBoxPanelBolt3 { get; } = BrassBoxPanelView.Part("brass-box-panel-bolt-3", SKRectI.Create(757, 368, 219, 219));

    // P12

    /// <summary>The works of the brass box, nearer. The strips lie on it.</summary>
    public static Painting SignStripsPanel => Velvet;

    // P13

    /// <summary>The steel case, open.</summary>
    public static Painting SteelCasePanel { get; } = SteelCasePanelView.Background("steel-case-panel");

    public static Painting SteelCasePanelHacksaw { get; } = SteelCasePanelView.Part("steel-case-panel-hacksaw", SKRectI.Create(360, 316, 553, 300));

    /// <summary>Its lid with the place for the lamps.</summary>
    public static Painting SteelCasePanelLid { get; } = SteelCasePanelView.Part("steel-case-panel-lid", SKRectI.Create(117, 21, 1053, 828));
}
