/*
 * Pairs two icons for each of three tasks, one while it is open and one when it is done; the toast
 * task, for instance, starts as bread and ends as a full cup.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Pell1.Level09;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The tasks of the level.</summary>
public static class Level10Paintings
{
    internal static IReadOnlyList<(Painting Open, Painting Done)> Tasks { get; } =
    [
        (ItemIcon.Of("toast-task", PensionThings.Bread), ItemIcon.Of("coffee-task", PensionThings.FullCup)),
        (ItemIcon.Of("camera-task", Furnishings.Camera), ItemIcon.Of("bowler-task", Bowlers.Hat)),
        (ItemIcon.Of("file-task", VillaThings.NoonFile), ItemIcon.Of("iron-door-task", PensionThings.OldKey)),
    ];
}
