/*
 * Pairs two icons for a task, one while it is open and one when it is done, in a fixed list of
 * four.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>What the telephone shows beside each task, open and done.</summary>
internal static class Tasks
{
    /// <summary>
    /// A pair may change its picture altogether: the third goes from a door to a hospital.
    /// </summary>
    public static IReadOnlyList<(Painting Open, Painting Done)> Icons { get; } =
    [
        (ItemIcon.Of("locked-task", "locked"), ItemIcon.Of("unlocked-task", "unlocked")),
        (ItemIcon.Of("no-phone-task", "mobile-phone-off"), ItemIcon.Of("phone-task", "mobile-phone")),
        (ItemIcon.Of("door-task", "door"), ItemIcon.Of("hospital-task", "hospital")),
        (ItemIcon.Of("syringe-task", "syringe"), ItemIcon.Of("envelope-task", "envelope")),
    ];
}
