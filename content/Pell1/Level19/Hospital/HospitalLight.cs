using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>One night below the animal hospital, as the close-ups show it: steel and lilac everywhere, and in each room a lamp of its own.</summary>
internal static class HospitalLight
{
    /// <summary>A lilac tube, and the warm square of an open lift.</summary>
    public static readonly Mood Tools = new(new(166, 164, 206), new(136, 138, 180), new(255, 216, 160), new(40, 34, 92), 0.9f);
}
