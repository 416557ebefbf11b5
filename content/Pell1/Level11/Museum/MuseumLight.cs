using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Light and stuff of the Museum of Time.</summary>
internal static class MuseumLight
{
    public static readonly Material Marble = Material.Granite.Of(new(196, 204, 222)),
        Green = Material.Painted.Of(new(46, 96, 78)), Plum = Material.Velvet.Of(new(112, 54, 104)),
        Enamel = new(new(214, 204, 178), Grain.Plaster, 1, 0.25f);

    /// <summary>Moonlight, and one small lantern.</summary>
    public static readonly Mood Yard = new(new(156, 170, 208), new(130, 144, 184), new(255, 222, 158), new(24, 36, 92));

    /// <summary>A green lamp, low over the bench.</summary>
    public static readonly Mood Workshop = new(new(156, 170, 152), new(132, 144, 132), new(255, 230, 168), new(14, 52, 50));

    /// <summary>Bulbs round a mirror.</summary>
    public static readonly Mood Cloakroom = new(new(186, 158, 184), new(164, 134, 164), new(255, 224, 190), new(72, 26, 80));

    /// <summary>The moon through a hole in the dome.</summary>
    public static readonly Mood Hall = new(new(182, 190, 216), new(154, 162, 194), new(230, 238, 255), new(24, 30, 88));
}
