/*
 * Gathers the paints and the light of each room as static values, so that the sets of the house
 * share one palette; BroomCupboard, for one, hands Stairs to its base class.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The Pension Aurora: mustard and dark blue everywhere, and a lamp of its own in each room.</summary>
internal static class PensionLight
{
    /// <summary>
    /// China and Enamel are built from scratch; the others take a stock material and recolour it
    /// with Of. PensionThings keeps a Linen and a Rust of its own in other colours, so a change
    /// here does not reach those.
    /// </summary>
    public static readonly Material
        Mustard = Material.Wallpaper.Of(new(206, 152, 62)) with { Print = Prints.Sun }, Navy = Material.Painted.Of(new(44, 60, 108)),
            Wood = Material.Oak.Of(new(158, 96, 52)), DarkWood = Material.Walnut.Of(new(104, 62, 44)),
        Mint = Material.Painted.Of(new(136, 190, 164)), China = new(new(238, 234, 224), Grain.Plaster, 0.5f, 0.2f, 0.35f),
        Tiles = Material.Tile.Of(new(44, 100, 74)), Slate = Material.Brick.Of(new(88, 108, 134)), Wainscot = Material.Painted.Of(new(38, 110, 116)), Rust = Material.Iron.Of(new(146, 84, 58)),
        Linen = Material.Linen.Of(new(232, 226, 214)), Enamel = new(new(206, 46, 42), Grain.Metal, 1, 0.2f, 0.5f);

    /// <summary>
    /// Four colours in a fixed order: in each mood the third is the brightest and the fourth by far
    /// the darkest.
    /// </summary>
    public static readonly Mood
        Bedroom = new(new(168, 146, 150), new(146, 118, 136), new(255, 190, 150), new(34, 28, 78)),
        Breakfast = new(new(136, 150, 186), new(112, 124, 166), new(255, 226, 150), new(20, 26, 76)),
        Office = new(new(134, 156, 182), new(120, 146, 180), new(186, 232, 226), new(14, 36, 66)),
        Stairs = new(new(166, 122, 132), new(146, 104, 122), new(255, 164, 130), new(62, 14, 44)),
        Cellar = new(new(158, 134, 128), new(140, 112, 110), new(255, 190, 116), new(44, 22, 40)),
        BackDoor = new(new(134, 158, 142), new(118, 140, 132), new(255, 224, 130), new(8, 40, 44));
}
