/*
 * Composes the help pictures for tubes, bath and mirror from the paintings of the close-ups
 * themselves, so a page follows when a close-up changes.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>What the pages of help show about tubes, bath and mirror: the place, and then what it tells.</summary>
internal static class WaterTips
{
    private const float Size = 0.8f;

    public static Painting[] All { get; } =
    [
        Page("tip-tubes-covered", TubeRack.Ground, TubeRack.Paper), Page("tip-tubes", TubeRack.Ground),
        Page("tip-bath-dry", [LionsBath.Ground, .. LionsBath.Dry]), Page("tip-bath-full", [LionsBath.Ground, LionsBath.Water, .. LionsBath.Afloat]),
        Page("tip-mirror-dry", MirrorNear.Ground, MirrorNear.Strokes), Page("tip-mirror-steams", MirrorNear.Ground, MirrorNear.Steam),
    ];

    /// <summary>
    /// Layers are copied in the order given, so the ground comes first and would otherwise cover
    /// the rest. Place and size shrink alike: a layer at left 100 lands at 80.
    /// </summary>
    private static Painting Page(string name, params Painting[] layers) => Cutout.Of(name, (int)(CloseUp.Width * Size), (int)(CloseUp.Height * Size), p =>
    {
        foreach (var layer in layers)
            p.Copy(layer, layer.Area.Left * Size, layer.Area.Top * Size, Size);
    }, brightness: 0.8f);
}
