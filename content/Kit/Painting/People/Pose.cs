using System.Numerics;

namespace BrindleCove.Content.Kit;

/// <summary>
/// How a <see cref="Puppet"/> holds himself, in centimetres, when it faces the viewer. Hands and feet are put where they belong;
/// knees and elbows follow.
/// </summary>
public sealed record Pose
{
    public Vector3 Hips { get; init; } = new(0, -86.2f, 0);

    /// <summary>Degrees that the back leans forwards.</summary>
    public float Lean { get; init; }

    /// <summary>The ankles, 8 above the ground when a foot stands on it, and how many degrees the toes point down.</summary>
    public (Vector3 Place, float Tip) LeftFoot { get; init; } = (new(-8, -8, 1), 0);

    /// <inheritdoc cref="LeftFoot"/>
    public (Vector3 Place, float Tip) RightFoot { get; init; } = (new(8, -8, -1), 0);

    /// <summary>The wrists.</summary>
    public Vector3 LeftHand { get; init; } = new(-21, -76, 7);

    /// <inheritdoc cref="LeftHand"/>
    public Vector3 RightHand { get; init; } = new(20, -75, 3);

    /// <summary>Where the elbow points to; by itself it hangs behind the arm, and beside it when the hand is high.</summary>
    public Vector3? LeftElbow { get; init; }

    /// <inheritdoc cref="LeftElbow"/>
    public Vector3? RightElbow { get; init; }

    /// <summary>How far the fingers are closed, from 0 to 1.</summary>
    public float LeftGrip { get; init; } = 0.35f;

    /// <inheritdoc cref="LeftGrip"/>
    public float RightGrip { get; init; } = 0.35f;

    /// <summary>Where the fingers point to and where the palm looks, if the hand doesn't go on as the arm does.</summary>
    public (Vector3 Fingers, Vector3 Palm)? LeftWrist { get; init; }

    /// <inheritdoc cref="LeftWrist"/>
    public (Vector3 Fingers, Vector3 Palm)? RightWrist { get; init; }

    /// <summary>Of both hands.</summary>
    public float Grip
    {
        get => MathF.Max(LeftGrip, RightGrip);
        init => (LeftGrip, RightGrip) = (value, value);
    }

    /// <summary>The palms look down, as on a table or the arm of a chair.</summary>
    public bool IsLeaning { get; init; }

    /// <summary>Degrees that the head turns to the right.</summary>
    public float Look { get; init; }

    /// <summary>Degrees that the head nods.</summary>
    public float Nod { get; init; }

    /// <summary>Degrees that the head leans to the right.</summary>
    public float Tilt { get; init; }

    /// <summary>What the face says; a <see cref="Feeling"/> will do.</summary>
    public Expression Face { get; init; } = Feeling.Calm;

    /// <summary>How far hair and cloth fly behind, in centimetres.</summary>
    public float Wind { get; init; }

    public static Pose Standing { get; } = new();

    /// <summary>In the middle of a quiet step.</summary>
    public static Pose Walking { get; } = new()
    {
        Lean = 3, LeftFoot = (new(-7, -8, 17), 0), RightFoot = (new(7, -13, -19), 34), LeftHand = new(-20, -79, -12),
        RightHand = new(20, -79, 19),
    };

    /// <summary>On a seat 46 high, a hand on each arm of the chair.</summary>
    public static Pose Sitting { get; } = new()
    {
        Hips = new(0, -56, -6), Lean = -8, LeftFoot = (new(-10, -8, 40), 0), RightFoot = (new(12, -8, 46), 0), Grip = 0.45f,
            IsLeaning = true,
        LeftHand = new(-28, -68.4f, 21), RightHand = new(28, -68.4f, 21),
    };

    /// <summary>At a steering wheel, with short legs, for there is little room.</summary>
    public static Pose Driving { get; } = Sitting with
    {
        Lean = 0, IsLeaning = false, Grip = 0.8f, LeftFoot = (new(-9, -44, 38), 0), RightFoot = (new(9, -44, 38), 0),
            LeftHand = new(-11, -86, 30), RightHand = new(11, -86, 30),
    };

    /// <summary>The three steps of a run: a foot lands, the other passes it, a jump.</summary>
    public static IReadOnlyList<Pose> Run { get; } =
    [
        new()
        {
            Hips = new(0, -79, 0), Lean = 14, Wind = 14, Grip = 0.9f,
            LeftFoot = (new(-6, -9, 36), -14), RightFoot = (new(6, -26, -42), 62),
            LeftHand = new(-19, -88, -30), RightHand = new(15, -112, 30),
        },
        new()
        {
            Hips = new(0, -82, 0), Lean = 17, Wind = 18, Grip = 0.9f,
            LeftFoot = (new(-5, -8, -2), 0), RightFoot = (new(6, -42, -26), 74),
            LeftHand = new(-21, -86, -4), RightHand = new(21, -92, 12),
        },
        new()
        {
            Hips = new(0, -86, 0), Lean = 16, Wind = 22, Grip = 0.9f,
            LeftFoot = (new(-5, -17, -46), 52), RightFoot = (new(6, -34, 30), 12),
            LeftHand = new(-15, -114, 32), RightHand = new(20, -92, -28),
        },
    ];

    /// <summary>Where the neck leaves the shoulders.</summary>
    public Vector3 Neck => Back(50);

    /// <summary>A place in the middle of the trunk, so high above the hips.</summary>
    public Vector3 Back(float height) =>
        Hips + Vector3.Transform(new(0, -height, 0), Matrix4x4.CreateRotationX(-Lean * MathF.PI / 180));

    // Sides are -1 at the left and 1 at the right.
    internal Vector3 Hand(int side) => side < 0 ? LeftHand : RightHand;

    internal (Vector3 Place, float Tip) Foot(int side) => side < 0 ? LeftFoot : RightFoot;

    internal Vector3 Shoulder(int side) => Neck + new Vector3(side * 13.4f, 10.5f, 0);

    internal Vector3 Elbow(int side)
    {
        var (shoulder, hand) = (Shoulder(side), Hand(side));
        var high = Math.Clamp((shoulder.Y + 24 - hand.Y) / 24, 0, 1);
        var aside = Vector3.Lerp(new(side * 0.35f, 0.2f, -1), new(side * 0.8f, 1, -0.3f), high);
        return Between(shoulder, hand, 27, 25, (side < 0 ? LeftElbow : RightElbow) ?? aside);
    }

    /// <summary>The middle of a closed hand, for what it holds: -1 is the left one, 1 the right one.</summary>
    public Vector3 Fist(int side) => Hand(side) + Vector3.Normalize(Hand(side) - Elbow(side)) * 6.4f
        + new Vector3(-side * 2.2f, 0.4f, 0.8f);

    internal Vector3 Hip(int side) => Hips + new Vector3(side * 7.5f, 0, 0);

    internal Vector3 Knee(int side) => Between(Hip(side), Foot(side).Place, 40, 39, new Vector3(side * 0.12f, 0, 1));

    /// <summary>How far a leg is in front, at a height below the knee.</summary>
    internal float Leg(int side, float y)
    {
        var (knee, foot) = (Knee(side), Foot(side).Place);
        return knee.Z + (foot.Z - knee.Z) * Math.Clamp((y - knee.Y) / (foot.Y - knee.Y), 0, 1);
    }

    /// <summary>The knee or elbow between two ends.</summary>
    /// <param name="front">Where it points to.</param>
    private static Vector3 Between(Vector3 from, Vector3 to, float upper, float lower, Vector3 front)
    {
        var length = MathF.Min((to - from).Length(), (upper + lower) * 0.999f);
        var way = Vector3.Normalize(to - from);
        var along = (upper * upper - lower * lower + length * length) / (2 * length);
        return from + way * along + Vector3.Normalize(front - way * Vector3.Dot(front, way))
            * MathF.Sqrt(MathF.Max(0, upper * upper - along * along));
    }
}
