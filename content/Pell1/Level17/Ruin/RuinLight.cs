using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>One noon, and five kinds of light. What is made of stone means well.</summary>
internal static class RuinLight
{
    public static readonly Material
        Stone = new(new(186, 168, 130), Grain.Stone, 1.1f, 0.7f), Moss = new(new(108, 142, 62), Grain.Cloth, 1.6f, 0.8f) { IsMatt = true },
        Creeper = new(new(92, 112, 58), Grain.Wood, 1, 0.5f), Leaf = new(new(74, 146, 74), Grain.None, 1, 0, 0.35f), Jade = new(new(56, 176, 116), Grain.None, 1, 0, 0.9f),
        Canvas = new(new(206, 186, 146), Grain.Cloth), Wax = new(new(190, 40, 44), Grain.None, 1, 0, 0.5f);

    /// <summary>Under leaves, beside one column of gold.</summary>
    public static readonly Mood Gate = new(new(150, 180, 156), new(126, 156, 134), new(255, 224, 150), new(20, 52, 50), 0.85f);

    /// <summary>By the fires that the player has lit.</summary>
    public static readonly Mood Hall = new(new(172, 140, 138), new(146, 112, 118), new(255, 184, 104), new(42, 22, 58), 0.95f);
}
