using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>One night below the animal hospital, as the close-ups show it: steel and lilac everywhere, and in each room a lamp of its own.</summary>
internal static class HospitalLight
{
    /// <summary>A lilac tube, and the warm square of an open lift.</summary>
    public static readonly Mood Tools = new(new(166, 164, 206), new(136, 138, 180), new(255, 216, 160), new(40, 34, 92), 0.9f);

    /// <summary>A green exit lamp, and the yellow of a fridge full of sandwiches.</summary>
    public static readonly Mood Store = new(new(164, 166, 158), new(134, 136, 140), new(255, 216, 140), new(30, 44, 60), 0.9f);

    /// <summary>A street lamp behind coloured glass.</summary>
    public static readonly Mood Chemistry = new(new(176, 164, 206), new(146, 136, 178), new(255, 220, 176), new(50, 34, 92), 0.9f);

    /// <summary>A ring of bulbs on mint tiles.</summary>
    public static readonly Mood Washroom = new(new(178, 192, 194), new(148, 162, 172), new(255, 228, 180), new(30, 52, 80), 0.9f);

    /// <summary>A brass work lamp, and one as small as a candle.</summary>
    public static readonly Mood Workshop = new(new(160, 142, 176), new(130, 114, 152), new(255, 206, 132), new(50, 26, 74), 0.95f);
}
