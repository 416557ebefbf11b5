using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

// Things of the bar with something in them. Each background has its parts below it, the farthest first.
public static partial class Level06Paintings
{
    private static readonly Panels PanelsView = new();

    /// <summary>Things of the bar that hold something, large on velvet.</summary>
    public static Painting Velvet { get; } = PanelsView.Background("velvet");

    public static Painting PanelCanister { get; } = PanelsView.Part("panel-canister", SKRectI.Create(375, 156, 517, 645));

    public static Painting PanelWater { get; } = PanelsView.Part("panel-water", SKRectI.Create(375, 156, 517, 645));

    public static Painting PanelOilTin { get; } = PanelsView.Part("panel-oil-tin", SKRectI.Create(421, 165, 434, 652));

    public static Painting PanelOil { get; } = PanelsView.Part("panel-oil", SKRectI.Create(421, 100, 434, 717));

    public static Painting PanelRoll { get; } = PanelsView.Part("panel-roll", SKRectI.Create(183, 229, 928, 423));

    public static Painting PanelRollOpen { get; } = PanelsView.Part("panel-roll-open", SKRectI.Create(105, 196, 1048, 478));

    public static Painting PanelSpanner { get; } = PanelsView.Part("panel-spanner", SKRectI.Create(379, 265, 509, 349));

    public static Painting PanelBox { get; } = PanelsView.Part("panel-box", SKRectI.Create(247, 54, 790, 790));

    public static Painting PanelWrench { get; } = PanelsView.Part("panel-wrench", SKRectI.Create(380, 181, 512, 513));

    public static Painting PanelLid { get; } = PanelsView.Part("panel-lid", SKRectI.Create(232, 39, 822, 822));

    /// <summary>No marble is in its cup.</summary>
    public static Painting PanelLidAsFound { get; } = PanelsView.Part("panel-lid-as-found", SKRectI.Create(232, 39, 822, 822));

    public static Painting PanelPurse { get; } = PanelsView.Part("panel-purse", SKRectI.Create(231, 157, 830, 668));

    public static Painting PanelPurseOpen { get; } = PanelsView.Part("panel-purse-open", SKRectI.Create(83, 67, 1113, 797));

    public static Painting PanelCoin { get; } = PanelsView.Part("panel-coin", SKRectI.Create(661, 325, 205, 206));
}
