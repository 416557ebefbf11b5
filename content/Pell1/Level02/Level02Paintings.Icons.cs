/*
 * Pairs two icons for each task on the telephone, the first for while it is open and the second
 * for once it is done, so a swapped pair would show a task the wrong way round.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level02;

public static class Level02Paintings
{
    /// <summary>On the telephone, open and done.</summary>
    public static IReadOnlyList<(Painting Open, Painting Done)> Tasks { get; } =
    [
        (ItemIcon.Of("locked-task", Finds.Padlock), ItemIcon.Of("unlocked-task", Items.GarageKey with { Turn = -42 })),
        (ItemIcon.Of("no-phone-task", Finds.DeskBell), ItemIcon.Of("phone-task", Items.Phone)),
        (ItemIcon.Of("door-task", Finds.Stethoscope), ItemIcon.Of("hospital-task", Items.Chest)),
        (ItemIcon.Of("syringe-task", Items.Jab with { Turn = -42 }), ItemIcon.Of("envelope-task", Items.Envelope)),
    ];
}
