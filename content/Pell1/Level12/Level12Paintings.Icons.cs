using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

// Things as the bar and the telephone show them.
public static class Level12Paintings
{
    /// <summary>Lost property, in the order in which saves know it.</summary>
    internal static IReadOnlyList<Painting> FindIcons { get; } =
    [
        ItemIcon.Of("snow-globe-icon", LostFinds.SnowGlobe), ItemIcon.Of("magnifier-icon", Finds.Magnifier),
        ItemIcon.Of("mouth-organ-icon", new Prop(LostFinds.MouthOrgan) { Turn = -20 }),
        ItemIcon.Of("opera-glasses-icon", LostFinds.OperaGlasses), ItemIcon.Of("peg-icon", new Prop(LostFinds.Peg) { Turn = -36 }),
        ItemIcon.Of("needle-icon", new Prop(LostFinds.Needle) { Turn = -42 }), ItemIcon.Of("pen-icon", Finds.FountainPen),
        ItemIcon.Of("butter-knife-icon", new Prop(LostFinds.ButterKnife) { Turn = -42 }),
        ItemIcon.Of("battery-icon", Finds.Battery), ItemIcon.Of("scissors-icon", Finds.Scissors),
        ItemIcon.Of("christmas-ball-icon", LostFinds.ChristmasBall),
        ItemIcon.Of("tuning-fork-icon", new Prop(LostFinds.TuningFork) { Turn = -42 }),
        ItemIcon.Of("lost-coin-icon", LostFinds.Coin),
    ];

    /// <summary>The tasks: open, and done.</summary>
    internal static IReadOnlyList<(Painting Open, Painting Done)> Tasks { get; } =
    [
        (ItemIcon.Of("shelf-task", Finds.Books), ItemIcon.Of("way-task", Finds.OpenBook)),
        (ItemIcon.Of("key-task", LibraryThings.DarkroomKey), ItemIcon.Of("red-lamp-task", LibraryThings.RedBulb)),
        (ItemIcon.Of("dark-photo-task", LibraryThings.Photo), ItemIcon.Of("boots-task", LibraryThings.Boots)),
        (ItemIcon.Of("torn-page-task", LibraryThings.TornPage), ItemIcon.Of("bell-task", LibraryFinds.DeskBell)),
    ];
}
