using System.Numerics;

namespace BrindleCove.Content.Kit;

/// <summary>Somebody of the story: a body that takes any pose, and what makes it this one.</summary>
/// <param name="Clothes">Dresses the body. The sleeves grow out of what is made last.</param>
/// <param name="Head">Hair, hat, beard and glasses, from the middle of the head, which is 30 high and looks at the
/// viewer.</param>
public sealed record Puppet(Action<Clay, Pose> Clothes, Action<Clay, Puppet> Head)
{
    public Material Skin { get; init; } = new(new(238, 184, 148), Grain.None);

    public Material Hair { get; init; } = new(new(112, 62, 44), Grain.Wood, 1, 0.8f);

    public Material Sleeves { get; init; } = new(new(190, 128, 72), Grain.Cloth);

    public Material Legs { get; init; } = new(new(62, 60, 84), Grain.Cloth);

    public Material Shoes { get; init; } = new(new(104, 56, 40), Grain.Leather, 1, 0.5f, 0.25f);

    /// <summary>Nose and ears, which never stop growing.</summary>
    public float Age { get; init; } = 1;

    /// <summary>How heavy the lids are: 0.2 for somebody who has seen a lot.</summary>
    public float Tired { get; init; }

    /// <summary>How far the corners of the mouth are higher than those of others.</summary>
    public float Smirk { get; init; }

    /// <summary>How he is glad: few people grin like another one.</summary>
    public Mouth Smile { get; init; } = Mouth.Grin;

    /// <summary>How thick arms and legs are.</summary>
    public float Girth { get; init; } = 1;

    /// <summary>What lies over the clothes: buttons, a belt, a scarf.</summary>
    public Action<Clay, Pose>? Over { get; init; }

    /// <summary>How one knows him from afar, when he simply stands there.</summary>
    public Pose Own { get; init; } = Pose.Standing;

    /// <summary>1 is as tall as Velmira.</summary>
    public float Size { get; init; } = 1;

    /// <summary>How large the head is on such a body: children have large ones.</summary>
    public float HeadSize { get; init; } = 1;

    /// <summary>How far a hat flies up, for surprise.</summary>
    internal float Jump { get; private init; }

    public Sculpture Standing => In(Own);

    /// <param name="with">What he holds or sits in, and what else comes last.</param>
    public Sculpture In(Pose pose, Action<Clay, Pose>? with = null) => new(clay =>
    {
        using var body = clay.At(0, 0, 0, scale: Size);
        int[] sides = [-1, 1];
        foreach (var side in sides)
            Leg(clay, pose, side);
        Clothes(clay, pose);
        foreach (var side in sides)
            clay.Rod(Sleeves, 5.4f * Girth, 5 * Girth, 4, pose.Shoulder(side), pose.Elbow(side));
        foreach (var side in sides)
            Forearm(clay, pose, side);
        Over?.Invoke(clay, pose);
        using (clay.OnNeck(pose, HeadSize))
        {
            clay.Rod(Skin, 4.6f, 4.8f, 0, new(0, 16, 0), new(0, 2, 1));
            using (clay.At(0, -9, 3, pose.Look, pose.Nod + pose.Face.Nod))
                new PuppetFace(clay, this, pose.Face).Make(() => Head(clay, this with { Jump = pose.Face.Jump }));
        }
        with?.Invoke(clay, pose);
    });

    private void Leg(Clay clay, Pose pose, int side)
    {
        var (hip, knee, foot) = (pose.Hip(side), pose.Knee(side), pose.Foot(side));
        clay.Rod(Legs, 8 * Girth, 5.8f * Girth, 0, hip, knee);
        clay.Rod(Legs, 5.8f * Girth, 4.8f, 3, knee, foot.Place);
        using var place = clay.At(foot.Place.X, foot.Place.Y, foot.Place.Z, side * 8, foot.Tip);
        clay.Rod(Shoes, 5.4f, 5, 0, new(0, -6, -0.5f), new(0, 2, 0));
        clay.Ball(Shoes, new(0, 3, 6), new Vector3(5, 4.6f, 9), join: 4);
        clay.Ball(Shoes, new(0, 3.4f, 12), new Vector3(5.6f, 4.6f, 6), join: 3);
        clay.Ball(Shoes.Lit(-0.5f), new(0, 6.2f, 6.2f), new Vector3(5.7f, 1.8f, 12.4f));
        clay.Rod(Shoes.Lit(-0.2f), 5.9f, 5.9f, 0, new(0, -6.6f, -0.5f), new(0, -5.6f, -0.5f));
    }

    private void Forearm(Clay clay, Pose pose, int side)
    {
        var (elbow, hand) = (pose.Elbow(side), pose.Hand(side));
        var way = Vector3.Normalize(hand - elbow);
        clay.Rod(Sleeves, 5.1f * Girth, 5 * Girth, 0, elbow, hand - way * 2);
        clay.Rod(Sleeves.Lit(-0.16f), 5 * Girth + 0.7f, 5 * Girth + 0.7f, 0, hand - way * 4, hand - way * 1.5f);
        if ((side < 0 ? pose.LeftWrist : pose.RightWrist) is { } wrist)
        {
            using var bent = clay.Along(hand, wrist.Fingers, wrist.Palm);
            Hand(clay, side < 0 ? pose.LeftGrip : pose.RightGrip, -side);           // its thumb is up when it lies on a heart
            return;
        }
        using var place = pose.IsLeaning ? clay.Along(hand, new(0, 0.1f, 1), Vector3.UnitY)
            : clay.Along(hand, way, new(-side, 0.2f, 0.3f));
        Hand(clay, side < 0 ? pose.LeftGrip : pose.RightGrip, side);
    }

    /// <summary>It hangs down from the wrist, its palm at the front.</summary>
    private void Hand(Clay clay, float grip, int side)
    {
        clay.Rod(Skin, 2.9f, 3, 0, new(0, -3, 0), new(0, 2, 0));
        clay.Ball(Skin, new(0, 5, 0), new Vector3(4.3f, 5, 2.6f), join: 2);
        for (var finger = 0; finger < 4; finger++)
        {
            var (x, length) = (-3.2f + finger * 2.1f, finger is 1 or 2 ? 1.1f : 0.95f);
            var (sin, cos) = MathF.SinCos(grip * 1.4f);
            var middle = new Vector3(x * 1.08f, 8 + 4.4f * cos * length, 4.4f * sin * length);
            var (bent, straight) = MathF.SinCos(grip * 2.9f);
            clay.Rod(Skin, 1.55f, 1.35f, 0.7f, new(x, 7.6f, 0), middle, middle + new Vector3(0, straight, bent) * 4.2f * length);
        }
        clay.Rod(Skin, 1.8f, 1.5f, 1.4f, new(-side * 3, 3, 0.8f), new(-side * 5.6f, 6.4f, 2),
            new(-side * (5.8f - 2.4f * grip), 10, 3 + grip * 1.5f));
    }
}

public static class Heads
{
    /// <summary>Works from the middle of the head, for what lies at an ear or on the nose.</summary>
    public static Clay.Restore OnHead(this Clay c, Pose pose)
    {
        var before = c.OnNeck(pose, 1);
        _ = c.At(0, -9, 3, pose.Look, pose.Nod + pose.Face.Nod);
        return before;
    }

    internal static Clay.Restore OnNeck(this Clay c, Pose pose, float size) =>
        c.At(pose.Neck.X, pose.Neck.Y - 12, pose.Neck.Z, roll: pose.Tilt + pose.Face.Tilt, scale: size);
}
