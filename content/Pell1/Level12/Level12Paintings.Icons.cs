using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

// Things as the bar and the telephone show them.
public static class Level12Paintings
{
    /// <summary>In the order of the numbers that saves know.</summary>
    internal static IReadOnlyList<Painting> Icons { get; } =
    [
        ItemIcon.Of("umbrella-icon", LibraryThings.Umbrella),
        ItemIcon.Of("warm-card-icon", LibraryThings.WarmCard with { Turn = -8 }),
        ItemIcon.Of("coin-icon", LibraryThings.Coin),
        ItemIcon.Of("envelope-icon", LibraryThings.Envelope with { Turn = -8 }),
        ItemIcon.Of("drawer-key-icon", LibraryThings.DrawerKey with { Turn = -40 }),
        ItemIcon.Of("cocoa-icon", LibraryThings.Cocoa),
        ItemIcon.Of("corkscrew-icon", LibraryThings.Corkscrew with { Turn = 28 }),
        ItemIcon.Of("readers-card-icon", LibraryThings.ReadersCard with { Turn = -10 }),
        ItemIcon.Of("pole-icon", LibraryThings.Pole with { Turn = 42 }),
        ItemIcon.Of("date-stamp-icon", LibraryThings.DateStamp),
        ItemIcon.Of("cupboard-key-icon", LibraryThings.CupboardKey with { Turn = -40 }),
        ItemIcon.Of("hook-icon", LibraryThings.Hook),
        ItemIcon.Of("cloth-icon", LibraryThings.Cloth),
        ItemIcon.Of("glass-key-icon", LibraryThings.GlassKey with { Turn = -40 }),
        ItemIcon.Of("mirror-icon", LibraryThings.Mirror),
        ItemIcon.Of("lamp-oil-icon", LibraryThings.LampOil),
        ItemIcon.Of("screwdriver-icon", LibraryThings.Screwdriver with { Turn = 40 }),
        ItemIcon.Of("round-lamp-icon", LibraryThings.RoundLamp),
        ItemIcon.Of("long-lamp-icon", LibraryThings.LongLamp with { Turn = 32 }),
        ItemIcon.Of("brass-wheel-icon", LibraryThings.BrassWheel),
        ItemIcon.Of("crank-icon", LibraryThings.Crank),
        ItemIcon.Of("tube-icon", LibraryThings.Tube with { Turn = 34 }),
        ItemIcon.Of("steel-bar-icon", LibraryThings.SteelBar with { Turn = 42 }),
        ItemIcon.Of("brass-plate-icon", LibraryThings.BrassPlate with { Turn = -24 }),
        ItemIcon.Of("dusty-mirror-icon", LibraryThings.DustyMirror),
        ItemIcon.Of("cold-lamp-icon", LibraryThings.ColdLamp),
        ItemIcon.Of("picture-icon", LibraryThings.Picture),
        ItemIcon.Of("darkroom-key-icon", LibraryThings.DarkroomKey),
        ItemIcon.Of("lens-icon", LibraryThings.Lens),
        ItemIcon.Of("flat-key-icon", LibraryThings.FlatKey with { Turn = -40 }),
        ItemIcon.Of("wire-icon", LibraryThings.Wire),
        ItemIcon.Of("woollen-hat-icon", LibraryThings.WoollenHat),
        ItemIcon.Of("felt-key-icon", LibraryThings.FeltKey with { Turn = -34 }),
        ItemIcon.Of("spring-icon", LibraryThings.Spring),
        ItemIcon.Of("clapper-icon", LibraryThings.Clapper),
        ItemIcon.Of("dome-icon", LibraryThings.Dome),
        ItemIcon.Of("bell-foot-icon", LibraryThings.BellFoot),
        ItemIcon.Of("book-icon", LibraryThings.Book),
        ItemIcon.Of("photo-icon", LibraryThings.Photo),
    ];

    /// <summary>Lost property, in the order in which saves know it.</summary>
    internal static IReadOnlyList<Painting> FindIcons { get; } =
    [
        ItemIcon.Of("snow-globe-icon", LostThings.SnowGlobe), ItemIcon.Of("magnifier-icon", "magnifying-glass-tilted-left"),
        ItemIcon.Of("mouth-organ-icon", LostThings.MouthOrgan with { Turn = -20 }),
        ItemIcon.Of("opera-glasses-icon", LostThings.OperaGlasses), ItemIcon.Of("peg-icon", LostThings.Peg with { Turn = -36 }),
        ItemIcon.Of("needle-icon", LostThings.Needle with { Turn = -42 }), ItemIcon.Of("pen-icon", "fountain-pen"),
        ItemIcon.Of("butter-knife-icon", LostThings.ButterKnife with { Turn = -42 }),
        ItemIcon.Of("battery-icon", Spares.Battery(new(196, 84, 60))), ItemIcon.Of("scissors-icon", "scissors"),
        ItemIcon.Of("christmas-ball-icon", LostThings.ChristmasBall),
        ItemIcon.Of("tuning-fork-icon", LostThings.TuningFork with { Turn = -42 }),
        ItemIcon.Of("lost-coin-icon", LibraryThings.Coin),
    ];

    /// <summary>The tasks: open, and done.</summary>
    internal static IReadOnlyList<(Painting Open, Painting Done)> Tasks { get; } =
    [
        (ItemIcon.Of("shelf-task", new("books")), ItemIcon.Of("way-task", new("open-book"))),
        (ItemIcon.Of("key-task", LibraryThings.DarkroomKey), ItemIcon.Of("red-lamp-task", LibraryThings.RedBulb)),
        (ItemIcon.Of("dark-photo-task", LibraryThings.Photo), ItemIcon.Of("boots-task", LibraryThings.Boots)),
        (ItemIcon.Of("torn-page-task", LibraryThings.TornPage), ItemIcon.Of("bell-task", BellParts.Whole)),
    ];
}
