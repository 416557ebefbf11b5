using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Light and stuff of the clinic: white tiles and cold green. Red is kept for one lamp.</summary>
internal static class ClinicLight
{
    public static readonly Material Tile = Material.Tile.Of(new(206, 224, 218)), Bottle = Material.Painted.Of(new(46, 96, 82)),
        Slab = Material.Tile.Of(new(104, 136, 130)),
        Steel = Material.Steel.Of(new(140, 162, 160)), Brass = Material.Brass, Enamel = Enamelled(new(220, 232, 224)),
        Mint = Enamelled(new(132, 178, 160));

    /// <summary>The little lighthouse beside the bed.</summary>
    public static readonly SKColor Red = new(255, 74, 54);

    /// <summary>What screens and moonlight have in common here.</summary>
    public static readonly SKColor Screen = new(176, 250, 222);

    /// <summary>A desk lamp behind frosted glass, and the moon on a river.</summary>
    public static readonly Mood Gatehouse = new(new(158, 170, 170), new(130, 144, 156), new(250, 236, 168), new(10, 44, 58));

    /// <summary>Nine screens in the dark.</summary>
    public static readonly Mood Control = new(new(126, 156, 162), new(104, 132, 146), new(178, 250, 226), new(6, 28, 58));

    /// <summary>The moon through tall windows.</summary>
    public static readonly Mood Ward = new(new(150, 168, 186), new(128, 146, 172), new(206, 232, 240), new(20, 32, 76));

    /// <summary>A clerk's lamp among steel shelves.</summary>
    public static readonly Mood Records = new(new(154, 160, 156), new(128, 134, 140), new(255, 222, 160), new(30, 38, 52));

    public static Material Enamelled(SKColor colour) => new(colour, Grain.None, Gloss: 0.3f);
}
