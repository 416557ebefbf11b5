using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Two removal men and two watchmen. All four would rather eat soup.</summary>
internal static class Workmen
{
    private static readonly Pose Loaded = Pose.Standing with
    {
        Lean = -7, LeftHand = new(-15, -93, 36), RightHand = new(15, -93, 36), Grip = 0.75f, Face = Feeling.Worried,
        LeftFoot = (new(-9, -8, 17), 0), RightFoot = (new(9, -15, -20), 32),
    };

    private static readonly Puppet Other = Puppets.RemovalMan with
    {
        Hair = new(new(206, 128, 70), Grain.Wood, 1, 0.8f), Size = 0.95f,
    };

    /// <summary>With both hands under a load, on his way.</summary>
    public static Sculpture Carrying { get; } = Puppets.RemovalMan.In(Loaded);

    /// <summary>The same step of the one at the other end.</summary>
    public static Sculpture CarryingToo { get; } = Other.In(Loaded with
    {
        LeftFoot = (new(-9, -14, -18), 30), RightFoot = (new(9, -8, 16), 0), Face = Feeling.Stern,
    });

    /// <summary>Both on their way to the soup.</summary>
    public static Sculpture Leaving { get; } = Puppets.RemovalMan.In(Pose.Walking);

    public static Sculpture LeavingToo { get; } = Other.In(Pose.Walking);

    /// <summary>A hand at the cap, looking up.</summary>
    public static Sculpture Wondering { get; } = Puppets.RemovalMan.In(Pose.Standing with
    {
        RightHand = new(15, -152, 12), RightGrip = 0.5f, Nod = -20, Face = Feeling.Surprised,
    });

    public static Sculpture WonderingToo { get; } = Other.In(Pose.Standing with
    {
        LeftHand = new(-26, -88, 6), RightHand = new(26, -88, 6), Nod = -24, Look = -8, Face = Feeling.Surprised,
    });

    /// <summary>On his round, a hand on his belt.</summary>
    public static Sculpture Watching { get; } = Puppets.Watchman.In(Pose.Standing with
    {
        LeftHand = new(-23, -88, 18), LeftGrip = 0.7f, LeftFoot = (new(-9, -8, 13), 0), RightFoot = (new(9, -13, -13), 24),
        Face = Feeling.Stern,
    });

    /// <summary>On the floor, holding his belly.</summary>
    public static Sculpture Laughing { get; } = Puppets.Watchman.In(Pose.Standing with
    {
        Hips = new(0, -15, -8), Lean = -14, LeftFoot = (new(-20, -9, 50), -58), RightFoot = (new(20, -9, 46), -62),
        LeftHand = new(-13, -44, 24), RightHand = new(13, -38, 25), Grip = 0.3f, Nod = -16, Tilt = 9,
        Face = Expression.Of(Feeling.Glad) with { Lids = 0.9f },
    });
}
