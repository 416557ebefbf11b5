using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Velmira in the gorge, from her right side.</summary>
internal static class RunFigures
{
    private const int Wide = 200;
    private const float Scale = 0.95f;

    public const int High = 210;

    /// <summary>So much of a picture is below her feet.</summary>
    public const int Foot = 14;

    public static Painting[] Steps { get; } = [.. Enumerable.Range(0, 6).Select(step => Step(step % 3, isOther: step > 2))];

    public static Painting Stands { get; } = Figure("stands", Pose.Standing with { Face = Feeling.Surprised, Look = 30, LeftHand = new(-18, -88, 12), RightHand = new(17, -84, 14) });

    public static Painting Jumps { get; } = Figure("jumps", Pose.Run[2] with { LeftHand = new(-24, -132, 16), RightHand = new(24, -128, 10), Face = Feeling.Glad });

    public static Painting Squeals { get; } = Figure("squeals", Pose.Run[2] with
    {
        LeftHand = new(-20, -166, 14), RightHand = new(22, -170, 8), Tilt = -8, Nod = -14, Face = Expression.Of(Feeling.Surprised) with { Lids = 0.8f, Gape = 4 },
    });

    public static Painting Sits { get; } = Figure("sits", Pose.Sitting with
    {
        Hips = new(0, -18, -6), LeftFoot = (new(-10, -8, 44), -30), RightFoot = (new(11, -8, 48), -30), LeftHand = new(-10, -34, 14), RightHand = new(24, -10, -14), IsLeaning = false,
        Tilt = 10, Face = Expression.Of(Feeling.Glad) with { Lids = 0.9f, Gape = 2 },
    }, isOnTheGround: true);

    public static Painting Cheers { get; } = Figure("cheers", Pose.Standing with { LeftHand = new(-22, -172, 10), RightHand = new(22, -176, 10), Face = Expression.Of(Feeling.Glad) with { Gape = 3 }, Nod = -8 });

    private static Painting Step(int step, bool isOther) => Figure($"run-{step}{(isOther ? "-other" : "")}", isOther ? OtherFoot(Pose.Run[step]) : Pose.Run[step]);

    private static Painting Figure(string name, Pose pose, bool isOnTheGround = false) => Cutout.Of($"velmira-{name}", Wide, High, p =>
        p.PutAt(Puppets.Velmira.In(pose, (c, _) =>
        {
            if (isOnTheGround)
                c.CutBelow(1);
        }).Seen(62, 4), Wide / 2f, High - Foot, Scale, Footing.Free), brightness: 1);

    /// <summary>The same step with the other foot.</summary>
    private static Pose OtherFoot(Pose pose)
    {
        static Vector3 Across(Vector3 place) => place with { X = -place.X };
        return pose with
    {
        LeftFoot = (Across(pose.RightFoot.Place), pose.RightFoot.Tip), RightFoot = (Across(pose.LeftFoot.Place), pose.LeftFoot.Tip),
            LeftHand = Across(pose.RightHand), RightHand = Across(pose.LeftHand),
        };
    }
}
