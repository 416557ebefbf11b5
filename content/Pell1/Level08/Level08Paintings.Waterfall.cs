using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

// The close-ups by the waterfall. Each background has its parts below it, the farthest first.
public static partial class Level08Paintings
{
    private static readonly CloseUps.ColdSpring ColdSpringView = new();
    private static readonly CloseUps.RedHammock RedHammockView = new();
    private static readonly CloseUps.PicnicChest PicnicChestView = new();
    private static readonly CloseUps.ClaySlate ClaySlateView = new();
    private static readonly CloseUps.BambooNear BambooNearView = new();
    private static readonly CloseUps.LeafCabinet LeafCabinetView = new();
    private static readonly CloseUps.LeafPlate LeafPlateView = new();
    private static readonly CloseUps.SluiceNear SluiceNearView = new();
    private static readonly CloseUps.Gutters GuttersView = new();
    private static readonly CloseUps.WeaversBench WeaversBenchView = new();
    private static readonly CloseUps.WeavingFrame WeavingFrameView = new();
    private static readonly CloseUps.FinishedBasket FinishedBasketView = new();

    /// <summary>Somebody keeps his lunch cool.</summary>
    public static Painting ColdSpringCloseUp { get; } = ColdSpringView.Background("cold-spring-close-up");

    public static Painting SpringCheese { get; } = ColdSpringView.Part("spring-cheese", SKRectI.Create(354, 285, 610, 361));

    /// <summary>Red cloth, still warm, with a drawing between its folds.</summary>
    public static Painting RedHammockCloseUp { get; } = RedHammockView.Background("red-hammock-close-up");

    public static Painting HammockPattern { get; } = RedHammockView.Part("hammock-pattern", SKRectI.Create(416, 202, 466, 493));

    /// <summary>Six plates are strapped into its lid. Together they are a picture.</summary>
    public static Painting PicnicChestCloseUp { get; } = PicnicChestView.Background("picnic-chest-close-up");

    public static Painting ChestKnife { get; } = PicnicChestView.Part("chest-knife", SKRectI.Create(384, 288, 474, 280));

    public static Painting ChestLid { get; } = PicnicChestView.Part("chest-lid", SKRectI.Create(-4, -4, 1268, 868));

    public static Painting ChestPlates { get; } = PicnicChestView.Part("chest-plates", SKRectI.Create(250, 130, 760, 520));

    /// <summary>Four leaves pressed into clay, a little of their colour still in them.</summary>
    public static Painting ClaySlateCloseUp { get; } = ClaySlateView.Background("clay-slate-close-up");

    /// <summary>Six green canes, as thick as a wrist.</summary>
    public static Painting BambooNearCloseUp { get; } = BambooNearView.Background("bamboo-near-close-up");

    public static Painting BambooSticks { get; } = BambooNearView.Part("bamboo-sticks", SKRectI.Create(383, 204, 487, 375));

    public static Painting BambooCanes { get; } = BambooNearView.Part("bamboo-canes", SKRectI.Create(174, -4, 906, 808));

    /// <summary>A swallow above eight enamel leaves.</summary>
    public static Painting LeafCabinetCloseUp { get; } = LeafCabinetView.Background("leaf-cabinet-close-up");

    public static Painting CabinetShears { get; } = LeafCabinetView.Part("cabinet-shears", SKRectI.Create(499, 134, 288, 465));

    public static Painting CabinetDoor { get; } = LeafCabinetView.Part("cabinet-door", SKRectI.Create(54, 20, 1172, 844));

    /// <summary>The leaves of the cabinet, very near.</summary>
    public static Painting LeafPlateCloseUp { get; } = LeafPlateView.Background("leaf-plate-close-up");

    /// <summary>Gutters beside the fall; behind its water something glints.</summary>
    public static Painting SluiceNearCloseUp { get; } = SluiceNearView.Background("sluice-near-close-up");

    public static Painting SluiceRuns { get; } = SluiceNearView.Part("sluice-runs", SKRectI.Create(636, 264, 568, 347));

    public static Painting SluiceSaw { get; } = SluiceNearView.Part("sluice-saw", SKRectI.Create(138, 514, 333, 110));

    public static Painting SluiceWater { get; } = SluiceNearView.Part("sluice-water", SKRectI.Create(56, -4, 488, 868));

    /// <summary>The channels, very near.</summary>
    public static Painting GuttersCloseUp { get; } = GuttersView.Background("gutters-close-up");

    /// <summary>A bottom without a rim, and hoops on the wall.</summary>
    public static Painting WeaversBenchCloseUp { get; } = WeaversBenchView.Background("weavers-bench-close-up");

    public static Painting BenchVine { get; } = WeaversBenchView.Part("bench-vine", SKRectI.Create(350, 182, 584, 529));

    /// <summary>The rim, with twelve notches like a clock.</summary>
    public static Painting WeavingFrameCloseUp { get; } = WeavingFrameView.Background("weaving-frame-close-up");

    public static Painting FrameRing { get; } = WeavingFrameView.Part("frame-ring", SKRectI.Create(20, 17, 1164, 837));

    /// <summary>Done. It even has handles.</summary>
    public static Painting FinishedBasketCloseUp { get; } = FinishedBasketView.Background("finished-basket-close-up");

    public static Painting FinishedBasket { get; } = FinishedBasketView.Part("finished-basket", SKRectI.Create(236, 248, 931, 598));
}
