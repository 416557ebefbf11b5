using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level08;

// The task as the telephone shows it.
public static partial class Level08Paintings
{
    /// <summary>He has it, and then she has.</summary>
    public static Painting MonkeyTask { get; } =
        ItemIcon.Of("monkey-task", Thief.HugsTheLock);

    public static Painting LockTask { get; } = ItemIcon.Of("lock-task", FathersLock.Shut);
}
