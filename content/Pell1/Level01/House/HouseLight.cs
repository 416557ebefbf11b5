using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The light of each room, as its close-ups show it.</summary>
internal static class HouseLight
{
    /// <summary>Of the film on which the rooms are: half of the usual one, for this level is the first that anybody loads.</summary>
    public const float Grain = 1.2f;

    /// <summary>The kitchen before the lantern hangs: the moon, and no more.</summary>
    public static readonly Mood Moonlight =
        new(new(156, 166, 204), new(128, 134, 172), new(186, 204, 255), new(24, 32, 88), 0.95f);

    public static readonly Mood Kitchen = new(new(168, 154, 170), new(142, 126, 144), new(255, 210, 146), new(56, 34, 78));

    public static readonly Mood Attic = new(new(156, 152, 176), new(136, 126, 146), new(255, 208, 142), new(44, 36, 84));

    public static readonly Mood Cellar = new(new(150, 166, 162), new(128, 140, 142), new(255, 216, 156), new(24, 56, 64));

    public static readonly Mood Workshop = new(new(184, 172, 178), new(158, 144, 154), new(255, 222, 168), new(58, 34, 70));

    public static readonly Mood Garage = new(new(140, 146, 178), new(116, 116, 144), new(196, 212, 255), new(34, 36, 84), 0.85f);
}
