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
    public static Painting KitchenDark { get; } = KitchenView.Dark("kitchen-dark",
        places: [Paths.Rect(905, 120, 80, 90), Paths.Rect(250, 636, 115, 250), Paths.Rect(400, 242, 150, 416), Paths.Rect(556, 236, 148, 240), Paths.Rect(710, 242, 180, 226), Paths.Rect(158, 350, 76, 160)],
        ways: [Paths.Rect(1212, 304, 206, 546), Paths.Rect(1450, 384, 192, 466)]);

    /// <summary>The hook on the beam, empty.</summary>
    public static Painting KitchenHook { get; } = KitchenView.Part("kitchen-hook", SKRectI.Create(904, 108, 58, 92));

    /// <summary>The hook with the lamp on it.</summary>
    public static Painting KitchenLamp { get; } = KitchenView.Part("kitchen-lamp", SKRectI.Create(796, 104, 265, 266));

    /// <summary>The shutter before the coat niche.</summary>
    public static Painting KitchenCoatShutter { get; } = KitchenView.Part("kitchen-coat-shutter", SKRectI.Create(399, 242, 152, 418));

    /// <summary>The shutter before the shelf.</summary>
    public static Painting KitchenShelfShutter { get; } = KitchenView.Part("kitchen-shelf-shutter", SKRectI.Create(709, 242, 182, 228));

    /// <summary>The mask in the hollow between the shutters.</summary>
    public static Painting KitchenMask { get; } = KitchenView.Part("kitchen-mask", SKRectI.Create(562, 300, 132, 177));

    /// <summary>The sideboard with its doors open.</summary>
    public static Painting KitchenSideboardOpen { get; } = KitchenView.Part("kitchen-sideboard-open", SKRectI.Create(544, 624, 293, 263));

    /// <summary>The teapot on the sideboard. It hops.</summary>
    public static Painting KitchenTeapot { get; } = KitchenView.Part("kitchen-teapot", SKRectI.Create(565, 561, 125, 91));

    /// <summary>One of the copper pans. It swings about the middle of its upper edge.</summary>
    public static Painting KitchenPan { get; } = KitchenView.Part("kitchen-pan", SKRectI.Create(1275, 143, 103, 143));

    /// <summary>The flask with the heart tonic on the stove.</summary>
    public static Painting KitchenTonic { get; } = KitchenView.Part("kitchen-tonic", SKRectI.Create(974, 594, 55, 68));

    /// <summary>The roller shutter before stove and writing desk.</summary>
    public static Painting KitchenAlcoveShutter { get; } = KitchenView.Part("kitchen-alcove-shutter", SKRectI.Create(844, 548, 344, 308));

    /// <summary>The rack of herbs across the gate of the lift.</summary>
    public static Painting KitchenDryingRack { get; } = KitchenView.Part("kitchen-drying-rack", SKRectI.Create(1206, 327, 222, 192));

    /// <summary>The same, folded to the side.</summary>
    public static Painting KitchenDryingRackFolded { get; } = KitchenView.Part("kitchen-drying-rack-folded", SKRectI.Create(1212, 329, 68, 182));

    /// <summary>The harbour painting, when its tiles are in order.</summary>
    public static Painting KitchenHarbourOrdered { get; } = KitchenView.Part("kitchen-harbour-ordered", SKRectI.Create(1480, 192, 130, 130));

    /// <summary>The light of the lamp over the painting.</summary>
    public static Painting KitchenPictureLamp { get; } = KitchenView.Part("kitchen-picture-lamp", SKRectI.Create(1448, 91, 194, 194));

    /// <summary>The cellar door open, with the stairs going down.</summary>
    public static Painting KitchenCellarDoorOpen { get; } = KitchenView.Part("kitchen-cellar-door-open", SKRectI.Create(1464, 398, 222, 496));

    /// <summary>The iron shutter before the cellar door.</summary>
    public static Painting KitchenCellarShutter { get; } = KitchenView.Part("kitchen-cellar-shutter", SKRectI.Create(1464, 398, 164, 457));

    /// <summary>The chandelier, alight. It hangs where the lamp hung.</summary>
    public static Painting KitchenChandelier { get; } = KitchenView.Part("kitchen-chandelier", SKRectI.Create(766, 74, 351, 246));
}
