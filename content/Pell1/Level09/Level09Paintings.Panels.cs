using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

// Things of the bar, large on velvet.
public static partial class Level09Paintings
{
    private static readonly Panels.VillaPanels VillaPanelsView = new();

    /// <summary>Things of the bar that tell something, or hold something, large on velvet.</summary>
    public static Painting VillaPanels { get; } = VillaPanelsView.Background("villa-panels");

    public static Painting PanelKite { get; } = VillaPanelsView.Part("panel-kite", SKRectI.Create(62, 36, 1119, 749));

    public static Painting PanelPaintbox { get; } = VillaPanelsView.Part("panel-paintbox", SKRectI.Create(229, 173, 814, 542));

    public static Painting PanelColours { get; } = VillaPanelsView.Part("panel-colours", SKRectI.Create(84, 60, 1092, 740));

    public static Painting PanelBasket { get; } = VillaPanelsView.Part("panel-basket", SKRectI.Create(163, 162, 950, 664));

    public static Painting PanelBiscuits { get; } = VillaPanelsView.Part("panel-biscuits", SKRectI.Create(581, 221, 349, 423));

    public static Painting PanelPlate { get; } = VillaPanelsView.Part("panel-plate", SKRectI.Create(325, 285, 399, 402));

    public static Painting PanelBasketShut { get; } = VillaPanelsView.Part("panel-basket-shut", SKRectI.Create(153, 156, 976, 676));

    public static Painting PanelFile48 { get; } = VillaPanelsView.Part("panel-file-48", SKRectI.Create(320, 65, 648, 789));

    public static Painting PanelPage { get; } = VillaPanelsView.Part("panel-page", SKRectI.Create(146, 26, 968, 818));

    public static Painting PanelFolder { get; } = VillaPanelsView.Part("panel-folder", SKRectI.Create(176, 26, 908, 818));

    public static Painting PanelRibbon { get; } = VillaPanelsView.Part("panel-ribbon", SKRectI.Create(172, 22, 916, 828));

    public static Painting PanelEnvelope { get; } = VillaPanelsView.Part("panel-envelope", SKRectI.Create(266, 203, 735, 491));

    public static Painting PanelPhoto { get; } = VillaPanelsView.Part("panel-photo", SKRectI.Create(196, 199, 875, 623));
}
