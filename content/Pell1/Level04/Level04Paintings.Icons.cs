using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>Things as the bar shows them, and the tasks on the telephone.</summary>
internal static class Level04Paintings
{
    public static IReadOnlyList<(int Id, Painting Icon)> Items { get; } =
    [
        (0, ItemIcon.Of("scissors-icon", HotelItems.Scissors with { Turn = 30 })),
        (1, ItemIcon.Of("duster-icon", HotelItems.Duster with { Turn = 34 })),
        (2, ItemIcon.Of("blank-card-icon", HotelItems.BlankCard with { Turn = -10 })),
        (3, ItemIcon.Of("lift-lever-icon", HotelItems.LiftLever with { Turn = 34 })),
        (4, ItemIcon.Of("pipe-wrench-icon", HotelItems.Wrench with { Turn = 42 })),
        (5, ItemIcon.Of("pantry-key-icon", HotelItems.PantryKey with { Turn = -34 })),
        (6, ItemIcon.Of("rubber-ring-icon", HotelItems.RubberRing)),
        (7, ItemIcon.Of("steak-icon", HotelItems.Steak)),
        (8, ItemIcon.Of("guest-card-icon", HotelItems.GuestCard with { Turn = -10 })),
        (9, ItemIcon.Of("file-icon", HotelItems.File with { Turn = 6 })),
        (10, ItemIcon.Of("pocket-net-icon", HotelItems.PocketNet)),
        (11, ItemIcon.Of("cue-icon", HotelItems.Cue with { Turn = 42 })),
        (12, ItemIcon.Of("catch-book-icon", HotelItems.CatchBook)),
        (13, ItemIcon.Of("net-frame-icon", HotelItems.NetFrame with { Turn = 30 })),
        (14, ItemIcon.Of("landing-net-icon", HotelItems.LandingNet with { Turn = 36 })),
        (15, ItemIcon.Of("room-key-icon", HotelItems.RoomKey)),
        (16, ItemIcon.Of("hotel-coin-icon", HotelItems.Coin)),
        (17, ItemIcon.Of("mobile-battery-icon", HotelItems.Battery)),
        (18, ItemIcon.Of("winding-key-icon", HotelItems.WindingKey with { Turn = 24 })),
        (21, ItemIcon.Of("girl-photo-icon", HotelItems.Photo with { Turn = -5 })),
        (22, ItemIcon.Of("dead-mobile-icon", HotelItems.Mobile with { Turn = 12 })),
    ];

    /// <summary>Open, and done.</summary>
    public static IReadOnlyList<(Painting Open, Painting Done)> Tasks { get; } =
    [
        (ItemIcon.Of("reception-task", "bellhop-bell"), ItemIcon.Of("reception-done-task", HotelItems.GuestCard)),
        (ItemIcon.Of("no-key-task", Groupers.Director), ItemIcon.Of("key-of-48-task", HotelItems.RoomKey)),
        (ItemIcon.Of("room-task", "bed"), ItemIcon.Of("room-done-task", "telephone")),
    ];
}
