/*
 * Pairs an icon for each open task with one for the same task done, in the order in which the list
 * is indexed.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level07;

// The tasks as the telephone shows them.
public static partial class Level07Paintings
{
    /// <summary>The tasks: open, and done.</summary>
    internal static IReadOnlyList<(Painting Open, Painting Done)> Tasks { get; } =
    [
        (ItemIcon.Of("shut-clinic-task", ShutDoor), ItemIcon.Of("open-clinic-task", ClinicItems.PorterCard)),
        (ItemIcon.Of("empty-bed-task", Furniture.IronBed), ItemIcon.Of("chick-task", ClinicFittings.Guest(isHungry: false))),
        (ItemIcon.Of("no-film-task", Finds.Projector), ItemIcon.Of("film-task", ClinicItems.Film)),
        (ItemIcon.Of("hungry-chick-task", ClinicFittings.Guest(isHungry: true)), ItemIcon.Of("fed-chick-task", ClinicFittings.Guest(isHungry: false))),
    ];

    /// <summary>
    /// Made anew at each reading, so Tasks can use it although it stands lower down. The size 220
    /// by 400 is written twice and must agree, or the door would not fill its figure.
    /// </summary>
    private static Figure ShutDoor => new(SkiaSharp.SKRect.Create(220, 400),
        p => ClinicFittings.PaddedDoor(p, SkiaSharp.SKRect.Create(220, 400), ClinicLight.Mint));
}
