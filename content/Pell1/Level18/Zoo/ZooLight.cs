using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>One evening, from pink to night, as the close-ups show it.</summary>
internal static class ZooLight
{
    /// <summary>A low sun behind the wall.</summary>
    public static readonly Mood Office = new(new(224, 186, 186), new(188, 156, 180), new(255, 206, 160), new(78, 40, 98), 0.85f);

    /// <summary>Rose to violet, and paper lanterns.</summary>
    public static readonly Mood Square = new(new(190, 164, 204), new(150, 138, 186), new(255, 214, 150), new(58, 36, 96), 0.9f);

    /// <summary>White tiles, and a heat lamp.</summary>
    public static readonly Mood Kitchen = new(new(216, 190, 172), new(170, 164, 184), new(255, 206, 140), new(74, 38, 66), 0.9f);

    /// <summary>Under glass, with one warm lamp.</summary>
    public static readonly Mood House = new(new(150, 158, 176), new(120, 124, 152), new(255, 204, 132), new(34, 30, 74), 1);
}
