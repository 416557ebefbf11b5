using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>The monkey before it has a name, and a button. It has taken a lock, and means to trade.</summary>
internal static class Thief
{
    public static Sculpture Sits { get; } = ButtonTheMonkey.Sitting(hasButton: false);

    public static Sculpture HugsTheLock { get; } = ButtonTheMonkey.Sitting(hasButton: false, FathersLock.Held);

    /// <summary>One pose for each place that he reaches first.</summary>
    public static Sculpture OnTheLedge { get; } = ButtonTheMonkey.Dangling(hasButton: false, FathersLock.Held);

    public static Sculpture OnTheWall { get; } = ButtonTheMonkey.Balancing(hasButton: false, FathersLock.Held);

    public static Sculpture InTheTree { get; } = ButtonTheMonkey.Hanging(hasButton: false, FathersLock.Held);

    public static Sculpture OnTheRock { get; } = ButtonTheMonkey.Lounging(hasButton: false, FathersLock.Held);

    public static Sculpture Asks { get; } = ButtonTheMonkey.HoldingOutHand(hasButton: false);

    /// <summary>Far off, in the air of a place.</summary>
    public static Action<Painter> Far(Sculpture pose, float x, float y, float centimetre, SKColor air, Footing footing = Footing.Standing) => p =>
    {
        using var tint = p.Tinted(air);
        p.PutAt(pose, x, y, centimetre, footing);
    };
}
