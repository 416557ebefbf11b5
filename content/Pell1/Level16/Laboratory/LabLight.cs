using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>The sun at one in the morning, as the close-ups show it.</summary>
internal static class LabLight
{
    /// <summary>Gold through flasks, on honey wood.</summary>
    public static readonly Mood Cabin = new(new(206, 186, 184), new(172, 148, 164), new(255, 222, 160), new(72, 38, 74), 0.85f);

    /// <summary>Blue ice, and one slit of gold.</summary>
    public static readonly Mood Store = new(new(160, 186, 214), new(138, 154, 190), new(255, 232, 186), new(24, 40, 92), 0.7f);

    /// <summary>A door has opened: gold on snow.</summary>
    public static readonly Mood Doorstep = new(new(196, 196, 218), new(176, 172, 206), new(255, 222, 156), new(60, 50, 110), 0.75f);
}
