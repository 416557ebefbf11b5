using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level07;

// The tasks as the telephone shows them.
public static partial class Level07Paintings
{
    /// <summary>The tasks: open, and done.</summary>
    internal static IReadOnlyList<(Painting Open, Painting Done)> Tasks { get; } =
    [
        (ItemIcon.Of("shut-clinic-task", ShutDoor), ItemIcon.Of("open-clinic-task", ClinicItems.PorterCard)),
        (ItemIcon.Of("empty-bed-task", Furniture.IronBed), ItemIcon.Of("chick-task", Animals.ChickInLadleFed)),
        (ItemIcon.Of("no-film-task", Finds.Projector), ItemIcon.Of("film-task", ClinicItems.Film)),
        (ItemIcon.Of("hungry-chick-task", Animals.ChickInLadle), ItemIcon.Of("fed-chick-task", Animals.ChickInLadleFed)),
    ];

    private static Figure ShutDoor => new(SkiaSharp.SKRect.Create(220, 400),
        p => ClinicFittings.PaddedDoor(p, SkiaSharp.SKRect.Create(220, 400), ClinicLight.Mint));
}
