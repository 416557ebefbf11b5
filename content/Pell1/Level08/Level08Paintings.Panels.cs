/*
 * Builds one velvet background and the parts that lie on it, all from a single view object. Each
 * part hands that view a name and a rectangle given as x, y, width and height. The initializers
 * run once, when the class is first used, and afterwards a property returns the same painting on
 * every read. Where two states of a thing exist, they are two paintings, and the caller picks one.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

// Things of the bar, seen from near. The background has its parts below it, the farthest first.
public static partial class Level08Paintings
{
    /// <summary>
    /// Must stay above the properties: static initializers run from top to bottom, so a property
    /// placed higher would find this field still unset.
    /// </summary>
    private static readonly Panels.BarPanels PanelsView = new();

    /// <summary>Things of the bar that want something done to them, large on velvet.</summary>
    public static Painting Velvet { get; } = PanelsView.Background("garden-velvet");

    public static Painting PanelRope { get; } = PanelsView.Part("panel-rope", SKRectI.Create(276, 154, 721, 560));

    /// <summary>
    /// Shares its left edge, 276, with the plain rope, and its rectangle encloses that one.
    /// </summary>
    public static Painting PanelHookedRope { get; } = PanelsView.Part("panel-hooked-rope", SKRectI.Create(276, 142, 789, 629));

    public static Painting PanelPot { get; } = PanelsView.Part("panel-pot", SKRectI.Create(205, 277, 961, 543));

    public static Painting PanelPlug { get; } = PanelsView.Part("panel-plug", SKRectI.Create(556, 138, 121, 228));

    public static Painting PanelBall { get; } = PanelsView.Part("panel-ball", SKRectI.Create(32, 362, 292, 304));

    public static Painting PanelRags { get; } = PanelsView.Part("panel-rags", SKRectI.Create(476, 206, 290, 164));

    public static Painting PanelLid { get; } = PanelsView.Part("panel-lid", SKRectI.Create(388, 160, 468, 249));

    public static Painting PanelLidBeside { get; } = PanelsView.Part("panel-lid-beside", SKRectI.Create(907, 648, 297, 175));

    /// <summary>
    /// Starts at -4, above the zero line, and ends at 288.
    /// </summary>
    public static Painting PanelSmoke { get; } = PanelsView.Part("panel-smoke", SKRectI.Create(542, -4, 515, 292));

    public static Painting PanelSmoker { get; } = PanelsView.Part("panel-smoker", SKRectI.Create(67, 33, 1006, 806));

    public static Painting PanelGun { get; } = PanelsView.Part("panel-gun", SKRectI.Create(248, 221, 873, 373));

    public static Painting PanelCap { get; } = PanelsView.Part("panel-cap", SKRectI.Create(122, 348, 160, 244));

    public static Painting PanelLadder { get; } = PanelsView.Part("panel-ladder", SKRectI.Create(35, 230, 1209, 430));

    public static Painting PanelRungs { get; } = PanelsView.Part("panel-rungs", SKRectI.Create(507, 261, 237, 344));

    public static Painting PanelNails { get; } = PanelsView.Part("panel-nails", SKRectI.Create(523, 254, 214, 352));

    /// <summary>
    /// Same rectangle as the ladder above, so only the name tells the two calls apart.
    /// </summary>
    public static Painting PanelWholeLadder { get; } = PanelsView.Part("panel-whole-ladder", SKRectI.Create(35, 230, 1209, 430));

    public static Painting PanelSheet { get; } = PanelsView.Part("panel-sheet", SKRectI.Create(317, 25, 642, 834));

    public static Painting PanelCheese { get; } = PanelsView.Part("panel-cheese", SKRectI.Create(105, 189, 1077, 596));

    public static Painting PanelCutCheese { get; } = PanelsView.Part("panel-cut-cheese", SKRectI.Create(136, 230, 741, 504));

    /// <summary>
    /// Overlaps the cut cheese between x 663 and 877.
    /// </summary>
    public static Painting PanelSlice { get; } = PanelsView.Part("panel-slice", SKRectI.Create(663, 544, 500, 278));

    public static Painting PanelPattern { get; } = PanelsView.Part("panel-pattern", SKRectI.Create(237, 39, 802, 804));
}
