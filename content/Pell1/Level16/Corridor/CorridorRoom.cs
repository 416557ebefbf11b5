using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Arches one behind the other, like the hoops of a barrel.</summary>
internal static class CorridorRoom
{
    public static Painting Ground { get; } = Blank.Room("corridor");
}
