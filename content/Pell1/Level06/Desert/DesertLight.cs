using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>The hours from noon to dusk, as the close-ups show them.</summary>
internal static class DesertLight
{
    public static readonly Mood Noon = new(new(226, 222, 214), new(204, 196, 186), new(255, 244, 214), new(40, 60, 110), 0.5f);

    public static readonly Mood Afternoon =
        new(new(212, 190, 176), new(186, 160, 150), new(255, 220, 160), new(84, 44, 66), 0.6f);

    /// <summary>Cool tin, and sun through a hundred nail holes.</summary>
    public static readonly Mood Shed = new(new(142, 166, 166), new(116, 138, 146), new(255, 216, 130), new(8, 40, 52), 0.95f);

    public static readonly Mood Evening = new(new(214, 192, 200), new(178, 156, 178), new(255, 208, 160), new(84, 40, 86), 0.6f);

    /// <summary>Violet, but for what the flames reach.</summary>
    public static readonly Mood ByTheFire = new(new(142, 124, 168), new(112, 96, 146), new(255, 196, 150), new(60, 30, 86), 0.3f);

    public static readonly Mood Dusk = new(new(156, 146, 188), new(128, 128, 166), new(255, 214, 150), new(34, 20, 76), 0.8f);
}
