using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Three men with nets. They were told to bring the animals, and didn't ask which.</summary>
internal static class CatcherMen
{
    private static readonly Pose Dozing = new()
    {
        Hips = new(0, -36, 4), Lean = -32, LeftFoot = (new(-10, -8, 72), 0), RightFoot = (new(9, -10, 80), -24),
        LeftHand = new(-8, -62, 4), RightHand = new(9, -60, 6), LeftElbow = new(-1, 0, 0), RightElbow = new(1, 0, 0), Grip = 0.3f,
        Nod = 26, Look = 4, Face = Expression.Of(Feeling.Calm) with { Lids = 1, Gape = 0, Nod = 0, Tilt = 0 },
    };

    /// <summary>Each in his own jacket. Only the first still holds his net.</summary>
    public static Puppet[] All { get; } = [MachineParts.Short(Puppets.Catcher), InJacket(new(96, 122, 84)), InJacket(new(150, 92, 84))];

    /// <summary>In a deckchair, his hat on his face.</summary>
    public static Sculpture[] Asleep { get; } =
    [
        All[0].In(Dozing),
        All[1].In(Dozing with { Look = -16, Tilt = -8, LeftHand = new(-36, -34, 8), LeftElbow = new(-1, 0, -0.4f), RightFoot = (new(11, -8, 74), 0) }),
        All[2].In(Dozing with { Look = 12, Tilt = 9, RightHand = new(35, -30, 12), RightElbow = new(1, 0, -0.4f), LeftFoot = (new(-14, -10, 80), -20) }),
    ];

    private static Puppet InJacket(SkiaSharp.SKColor cloth) => MachineParts.Short(Puppets.Catcher with { Sleeves = new Material(cloth, Grain.Cloth), Over = null });
}
