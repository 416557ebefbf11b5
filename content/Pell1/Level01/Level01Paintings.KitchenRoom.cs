using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

// The kitchen and what changes in it, the farthest first.
public static partial class Level01Paintings
{
    private static readonly KitchenRoom KitchenView = new();

    /// <summary>The kitchen in full light, with its shutters open and its doors shut.</summary>
    public static Painting Kitchen { get; } = KitchenView.Background("kitchen");

    /// <summary>Night in the kitchen. The moon shows the stand, the cupboard, the hook and the lift.</summary>
    public static Painting KitchenDark { get; } = Veil.Over("kitchen-dark", 0.8f,
        Paths.Rect(900, 120, 90, 170), Paths.Rect(250, 640, 110, 260), Paths.Rect(400, 240, 150, 420), Paths.Rect(710, 240, 180, 230), Paths.Rect(560, 300, 140, 160));

    /// <summary>What the lamp on the hook leaves in shadow.</summary>
    public static Painting KitchenPool { get; } = Veil.Pool("kitchen-pool", new SKPoint(940, 240));

    /// <summary>The hook on the beam, empty.</summary>
    public static Painting KitchenHook { get; } = KitchenView.Part("kitchen-hook", SKRectI.Create(904, 108, 58, 92));

    /// <summary>The hook with the lamp on it.</summary>
    public static Painting KitchenLamp { get; } = KitchenView.Part("kitchen-lamp", SKRectI.Create(796, 104, 265, 266));

    /// <summary>The shutter before the coat niche.</summary>
    public static Painting KitchenCoatShutter { get; } = KitchenView.Part("kitchen-coat-shutter", SKRectI.Create(399, 242, 152, 418));

    /// <summary>The shutter before the shelf.</summary>
    public static Painting KitchenShelfShutter { get; } = KitchenView.Part("kitchen-shelf-shutter", SKRectI.Create(709, 242, 182, 228));

    /// <summary>The mask in the hollow between the shutters.</summary>
    public static Painting KitchenMask { get; } = KitchenView.Part("kitchen-mask", SKRectI.Create(564, 312, 118, 160));

    /// <summary>The sideboard with its doors open.</summary>
    public static Painting KitchenSideboardOpen { get; } = KitchenView.Part("kitchen-sideboard-open", SKRectI.Create(544, 624, 293, 263));

    /// <summary>The teapot on the sideboard. It hops.</summary>
    public static Painting KitchenTeapot { get; } = KitchenView.Part("kitchen-teapot", SKRectI.Create(558, 563, 120, 89));

    /// <summary>One of the copper pans. It swings about the middle of its upper edge.</summary>
    public static Painting KitchenPan { get; } = KitchenView.Part("kitchen-pan", SKRectI.Create(1296, 161, 101, 110));

    /// <summary>The flask with the heart tonic on the stove.</summary>
    public static Painting KitchenTonic { get; } = KitchenView.Part("kitchen-tonic", SKRectI.Create(972, 588, 56, 70));

    /// <summary>The roller shutter before stove and writing desk.</summary>
    public static Painting KitchenAlcoveShutter { get; } = KitchenView.Part("kitchen-alcove-shutter", SKRectI.Create(844, 548, 344, 308));

    /// <summary>The rack of herbs across the gate of the lift.</summary>
    public static Painting KitchenDryingRack { get; } = KitchenView.Part("kitchen-drying-rack", SKRectI.Create(1206, 327, 222, 192));

    /// <summary>The same, folded to the side.</summary>
    public static Painting KitchenDryingRackFolded { get; } = KitchenView.Part("kitchen-drying-rack-folded", SKRectI.Create(1212, 329, 68, 182));

    /// <summary>The harbour painting, when its tiles are in order.</summary>
    public static Painting KitchenHarbourOrdered { get; } = KitchenView.Part("kitchen-harbour-ordered", SKRectI.Create(1467, 207, -207, 108));

    /// <summary>The light of the lamp over the painting.</summary>
    public static Painting KitchenPictureLamp { get; } = KitchenView.Part("kitchen-picture-lamp", SKRectI.Create(1460, 145, 170, 170));

    /// <summary>The cellar door open, with the stairs going down.</summary>
    public static Painting KitchenCellarDoorOpen { get; } = KitchenView.Part("kitchen-cellar-door-open", SKRectI.Create(1464, 398, -204, 456));

    /// <summary>The iron shutter before the cellar door.</summary>
    public static Painting KitchenCellarShutter { get; } = KitchenView.Part("kitchen-cellar-shutter", SKRectI.Create(1464, 398, 164, 457));

    /// <summary>The chandelier, alight. It hangs where the lamp hung.</summary>
    public static Painting KitchenChandelier { get; } = KitchenView.Part("kitchen-chandelier", SKRectI.Create(792, 0, 300, 311));
}
