using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>The monkey before it has a name, and a button. It has taken a lock, and means to trade.</summary>
internal static class Thief
{
    public static Sculpture Sits { get; } = ButtonTheMonkey.Sitting(hasButton: false);

    public static Sculpture HugsTheLock { get; } = ButtonTheMonkey.Sitting(hasButton: false, FathersLock.Held);

    public static Sculpture Asks { get; } = ButtonTheMonkey.HoldingOutHand(hasButton: false);
}
