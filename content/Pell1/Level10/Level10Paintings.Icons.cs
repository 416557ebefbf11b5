using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level10;

// Things as the bar shows them, by their numbers, and the tasks.
public static class Level10Paintings
{
    internal static IReadOnlyList<Painting> Icons { get; } =
    [
        .. new (int Number, Prop Thing)[]
    {
        (0, PensionThings.Carafe), (1, PensionThings.Handkerchief), (2, PensionThings.Pot), (3, PensionThings.CoffeeTin),
        (4, PensionThings.RedCup), (5, PensionThings.WashedCup),
        (6, PensionThings.Spoon with { Turn = 32 }), (7, PensionThings.JamJar), (8, PensionThings.Butter),
        (9, PensionThings.Bread), (10, PensionThings.PlumJam), (11, PensionThings.PowerCable),
        (12, PensionThings.Sugar), (13, PensionThings.StepStool), (14, PensionThings.Screwdriver with { Turn = 36 }),
        (15, PensionThings.Laptop), (16, PensionThings.Battery),
        (17, PensionThings.Shears with { Turn = 30 }), (19, PensionThings.CameraDisc),
        (20, PensionThings.Broomstick with { Turn = 44 }), (21, PensionThings.WashingLine),
        (22, PensionThings.FullCup), (23, PensionThings.ValveWheel), (24, PensionThings.GoodCoffee),
        (26, PensionThings.KeyMachine), (27, PensionThings.Tooth), (28, PensionThings.OldKey),
    }.Select(thing => ItemIcon.Of($"pension-{thing.Number}-icon", thing.Thing)),
    ];

    internal static IReadOnlyList<(Painting Open, Painting Done)> Tasks { get; } =
    [
        (ItemIcon.Of("toast-task", PensionThings.Bread), ItemIcon.Of("coffee-task", PensionThings.FullCup)),
        (ItemIcon.Of("camera-task", "video-camera"), ItemIcon.Of("bowler-task", Bowlers.Hat)),
        (ItemIcon.Of("file-task", "file-folder"), ItemIcon.Of("iron-door-task", PensionThings.OldKey)),
    ];
}
