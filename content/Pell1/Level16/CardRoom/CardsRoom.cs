using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>A card machine as big as an organ.</summary>
internal static class CardsRoom
{
    public static Painting Ground { get; } = Blank.Room("card-room");
}
