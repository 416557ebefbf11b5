using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Fish hang in rows, like a curtain of spoons.</summary>
internal static class FishStoreRoom
{
    public static Painting Ground { get; } = Blank.Room("fish-store");
}
