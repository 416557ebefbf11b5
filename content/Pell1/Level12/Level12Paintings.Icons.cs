using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

// Things as the bar and the telephone show them.
public static class Level12Paintings
{
    /// <summary>Lost property, in the order in which saves know it.</summary>
    internal static IReadOnlyList<Painting> FindIcons { get; } =
    [
        ItemIcon.Of("snow-globe-icon", LostThings.SnowGlobe), ItemIcon.Of("magnifier-icon", Finds.Magnifier),
        ItemIcon.Of("mouth-organ-icon", LostThings.MouthOrgan with { Turn = -20 }),
        ItemIcon.Of("opera-glasses-icon", LostThings.OperaGlasses), ItemIcon.Of("peg-icon", LostThings.Peg with { Turn = -36 }),
        ItemIcon.Of("needle-icon", LostThings.Needle with { Turn = -42 }), ItemIcon.Of("pen-icon", Finds.FountainPen),
        ItemIcon.Of("butter-knife-icon", LostThings.ButterKnife with { Turn = -42 }),
        ItemIcon.Of("battery-icon", Spares.Battery(new(196, 84, 60))), ItemIcon.Of("scissors-icon", Finds.Scissors),
        ItemIcon.Of("christmas-ball-icon", LostThings.ChristmasBall),
        ItemIcon.Of("tuning-fork-icon", LostThings.TuningFork with { Turn = -42 }),
        ItemIcon.Of("lost-coin-icon", LibraryThings.Coin),
    ];

    /// <summary>The tasks: open, and done.</summary>
    internal static IReadOnlyList<(Painting Open, Painting Done)> Tasks { get; } =
    [
        (ItemIcon.Of("shelf-task", Finds.Books), ItemIcon.Of("way-task", Finds.OpenBook)),
        (ItemIcon.Of("key-task", LibraryThings.DarkroomKey), ItemIcon.Of("red-lamp-task", LibraryThings.RedBulb)),
        (ItemIcon.Of("dark-photo-task", LibraryThings.Photo), ItemIcon.Of("boots-task", LibraryThings.Boots)),
        (ItemIcon.Of("torn-page-task", LibraryThings.TornPage), ItemIcon.Of("bell-task", BellParts.Whole)),
    ];
}
