using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>A long low house on stilts, like a ship that has stopped.</summary>
internal static class IceFrontRoom
{
    public static Painting Ground { get; } = Blank.Room("ice-front");
}
