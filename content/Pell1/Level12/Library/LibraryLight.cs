using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Light and stuff of the library: walnut, bottle green and brass, and a light of its own in each room.</summary>
internal static class LibraryLight
{
    public static readonly Material Green = Material.Painted.Of(new(44, 92, 72)),
        Teal = Material.Painted.Of(new(34, 92, 100)),
        Midnight = Material.Painted.Of(new(50, 62, 112)), Silver = Material.Steel.Of(new(176, 186, 206)),
        Enamel = new(new(226, 220, 206), Grain.Plaster, 1, 0.3f, 0.3f),
        Copper = Material.Copper.Of(new(178, 98, 66)), Wool = Material.Linen.Of(new(216, 196, 168));

    /// <summary>Grey rain, and small golden pools under green shades.</summary>
    public static readonly Mood ReadingRoom = new(new(158, 170, 176), new(140, 142, 146), new(255, 212, 146), new(18, 44, 56));

    /// <summary>One lantern in a gorge of books.</summary>
    public static readonly Mood Stacks = new(new(160, 142, 140), new(146, 122, 118), new(255, 196, 116), new(48, 18, 40));

    /// <summary>A single beam of rain light.</summary>
    public static readonly Mood Treasury = new(new(196, 200, 222), new(166, 168, 196), new(255, 244, 226), new(18, 20, 78));

    /// <summary>All that is white looks rose.</summary>
    public static readonly Mood Darkroom = new(new(206, 124, 114), new(176, 94, 90), new(255, 160, 134), new(50, 4, 24));
}
