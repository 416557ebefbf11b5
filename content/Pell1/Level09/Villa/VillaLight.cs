using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>Violet and wet, then red and warm, then grey and high: the light of the close-ups.</summary>
internal static class VillaLight
{
    public static readonly Mood Garden = new(new(172, 170, 198), new(140, 146, 174), new(255, 208, 156), new(36, 22, 84), 0.75f);

    public static readonly Mood Hall = new(new(176, 144, 148), new(150, 112, 118), new(255, 190, 122), new(66, 16, 40), 0.95f);

    public static readonly Mood Archive = new(new(168, 180, 206), new(132, 144, 176), new(222, 232, 255), new(16, 28, 66), 0.75f);
}
