using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The light of each place, as its close-ups show it.</summary>
internal static class SurgeryLight
{
    /// <summary>The sun just over the hedge.</summary>
    public static readonly Mood Dawn = new(new(190, 168, 190), new(166, 144, 168), new(255, 206, 156), new(76, 50, 104));

    public static readonly Mood Garage = new(new(178, 178, 188), new(156, 150, 166), new(255, 210, 178), new(50, 56, 92));

    /// <summary>The corner behind the tyres, under its pink ring.</summary>
    public static readonly Mood Neon = new(new(138, 122, 176), new(112, 104, 156), new(255, 196, 190), new(58, 34, 92));

    public static readonly Mood Surgery = new(new(176, 184, 186), new(150, 158, 166), new(255, 226, 176), new(36, 62, 84));
}
