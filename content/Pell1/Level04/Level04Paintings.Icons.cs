using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The tasks on the telephone.</summary>
internal static class Level04Paintings
{
    /// <summary>Open, and done.</summary>
    public static IReadOnlyList<(Painting Open, Painting Done)> Tasks { get; } =
    [
        (ItemIcon.Of("reception-task", Finds.DeskBell), ItemIcon.Of("reception-done-task", HotelItems.GuestCard)),
        (ItemIcon.Of("no-key-task", Groupers.Director), ItemIcon.Of("key-of-48-task", HotelItems.RoomKey)),
        (ItemIcon.Of("room-task", Furniture.IronBed), ItemIcon.Of("room-done-task", Finds.Telephone)),
    ];
}
