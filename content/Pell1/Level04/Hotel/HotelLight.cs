using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The light of each room, as its close-ups show it. From noon to evening.</summary>
internal static class HotelLight
{
    /// <summary>Noon through a dome of glass.</summary>
    public static readonly Mood Reception = new(new(196, 172, 164), new(168, 140, 142), new(255, 226, 166), new(88, 26, 50));

    /// <summary>Emerald and honey from the shaft of the lift.</summary>
    public static readonly Mood Lifts = new(new(150, 180, 164), new(128, 156, 142), new(255, 222, 140), new(8, 58, 58), 0.85f);

    /// <summary>A cold bulb, and soup.</summary>
    public static readonly Mood Kitchen = new(new(180, 178, 168), new(154, 146, 140), new(255, 206, 142), new(58, 46, 62));

    /// <summary>What the tank leaves of the evening.</summary>
    public static readonly Mood Lounge = new(new(146, 168, 202), new(124, 144, 182), new(246, 226, 200), new(10, 30, 86), 0.85f);

    /// <summary>Late gold, and dust in it.</summary>
    public static readonly Mood Room = new(new(196, 166, 162), new(166, 136, 142), new(255, 212, 140), new(84, 38, 66));
}
