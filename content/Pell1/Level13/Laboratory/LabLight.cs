using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>Light and stuff of Dorric's cellar: teal everywhere, and in each room one raspberry light.</summary>
internal static class LabLight
{
    public static readonly Material Teal = Material.Painted.Of(new(46, 122, 122)), DeepTeal = Material.Painted.Of(new(24, 72, 84)),
        Raspberry = Material.Painted.Of(new(206, 44, 92)), Cream = new(new(230, 218, 194), Grain.Plaster, 1, 0.3f, 0.3f);

    /// <summary>The last sun, through coloured bottles.</summary>
    public static readonly Mood Store = new(new(178, 168, 152), new(142, 142, 138), new(255, 206, 140), new(18, 50, 60));

    /// <summary>Blue hour, and a raspberry lamp that makes the copper glow.</summary>
    public static readonly Mood MixingRoom = new(new(150, 168, 194), new(132, 138, 166), new(255, 192, 202), new(14, 36, 66));

    /// <summary>Night, and one lamp that hangs low.</summary>
    public static readonly Mood TestRoom = new(new(156, 160, 172), new(136, 136, 150), new(255, 190, 178), new(12, 38, 54));
}
