using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>A person as a puppet: a body with pose, and what makes it somebody.</summary>
/// <param name="Clothes">Dresses the body. The sleeves grow out of what is made last.</param>
/// <param name="Head">Hair, hat, beard and glasses, from the middle of the head, which is 30 high and looks at the viewer.</param>
public sealed record Puppet(Action<Clay, Pose> Clothes, Action<Clay, Puppet> Head)
{
    public Material Skin { get; init; } = new(new(238, 184, 148), Grain.None);

    public Material Hair { get; init; } = new(new(112, 62, 44), Grain.Wood, 1, 0.8f);

    public Material Sleeves { get; init; } = new(new(190, 128, 72), Grain.Cloth);

    public Material Legs { get; init; } = new(new(62, 60, 84), Grain.Cloth);

    public Material Shoes { get; init; } = new(new(104, 56, 40), Grain.Leather, 1, 0.5f, 0.25f);

    /// <summary>Nose and ears, which never stop growing.</summary>
    public float Age { get; init; } = 1;

    /// <summary>How thick the brows are.</summary>
    public float Brows { get; init; } = 0.5f;

    /// <summary>How thick arms and legs are.</summary>
    public float Girth { get; init; } = 1;

    /// <summary>What lies over the clothes: buttons, a belt, a scarf.</summary>
    public Action<Clay, Pose>? Over { get; init; }

    public Sculpture In(Pose pose, Action<Clay, Pose>? with = null) => new(clay =>
    {
        int[] sides = [-1, 1];
        foreach (var side in sides)
            Leg(clay, pose, side);
        Clothes(clay, pose);
        foreach (var side in sides)
            clay.Rod(Sleeves, 5.4f * Girth, 5 * Girth, 4, pose.Shoulder(side), pose.Elbow(side));
        foreach (var side in sides)
            Forearm(clay, pose, side);
        Over?.Invoke(clay, pose);
        clay.Rod(Skin, 4.6f, 4.8f, 0, pose.Neck + new Vector3(0, 4, 0), pose.Neck + new Vector3(0, -10, 1));
        using (clay.At(pose.Neck.X, pose.Neck.Y - 21, pose.Neck.Z + 3, pose.Look, pose.Nod))
        {
            Face(clay, pose);
            Head(clay, this);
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
        using var place = pose.IsLeaning ? clay.Along(hand, new(0, 0.1f, 1), Vector3.UnitY) : clay.Along(hand, way, new(-side, 0.2f, 0.3f));
        Hand(clay, pose.Grip, side);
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
        clay.Rod(Skin, 1.8f, 1.5f, 1.4f, new(-side * 3, 3, 0.8f), new(-side * 5.6f, 6.4f, 2), new(-side * (5.8f - 2.4f * grip), 10, 3 + grip * 1.5f));
    }

    private void Face(Clay clay, Pose pose)
    {
        clay.Ball(Skin, new(0, -1, 0), new Vector3(12.6f, 14.4f, 12.6f));
        clay.Ball(Skin, new(0, 6.6f, 2.4f), new Vector3(10.6f, 7.8f, 9.8f), join: 6);
        clay.Ball(Skin, new(0, 3.4f, 13), new Vector3(2, 2, 2.8f) * Age, join: 2);
        foreach (var side in new[] { -1, 1 })
        {
            clay.Ball(Skin, new(side * 12.6f, 1.5f, -0.6f), new Vector3(1.9f, 3.9f, 2.9f) * Age, join: 1.2f);
            clay.Ball(Skin, new(side * (12.9f + Age), 1.5f, 0.6f), new Vector3(0.8f, 2.2f, 1.6f) * Age, join: 0.6f, cut: true);
        }
        foreach (var side in new[] { -1, 1 })
        {
            var eye = clay.Skin(new(side * 3, -0.8f, 4), new(side * 0.26f, 0, 1));
            clay.Ball(Eye, eye - new Vector3(side * 0.1f, 0, 0.5f), new Vector3(1.9f, 2.5f, 0.9f));
            clay.Ball(Spark, eye + new Vector3(-0.5f, -0.9f, 0.15f), 0.5f);
            if (pose.Lids > 0)
            {
                var lid = eye + new Vector3(0, (pose.Lids - 1) * 4.6f, -0.5f);
                clay.Ball(Skin, lid, new Vector3(2.7f, 2.9f, 1.5f));
                if (pose.Lids > 0.8f)
                    clay.Bend(Eye, 0.3f, 0.3f, 0, [.. new[] { -2.1f, 0, 2.1f }.Select(x => OnFace(clay, lid.X + x, lid.Y + 2.2f - MathF.Abs(x) * 0.4f))]);
            }
            var (inner, outer) = (-6.4f - pose.Brows * 1.8f + pose.Frown * 1.6f, -5.4f - pose.Brows * 1.6f - pose.Frown);
            clay.Bend(Hair, Brows, Brows * 0.8f, 0, OnFace(clay, side * 2.6f, inner), OnFace(clay, side * 5, -7 - pose.Brows * 2), OnFace(clay, side * 7.4f, outer));
            clay.Blush(Skin, new SKColor(228, 92, 80, 120), OnFace(clay, side * 7.2f, 4.4f), 5);
        }
        clay.Blush(Skin, new SKColor(228, 92, 80, 90), new(0, 4, 15.6f), 3.4f);
        var (wide, bow) = (2.6f + pose.Smile * 0.4f, pose.Smile * 0.9f);
        if (pose.Gape > 0)
        {
            clay.Ball(Mouth, OnFace(clay, 0, 8.6f + pose.Gape), new Vector3(wide - 0.4f, 0.5f + pose.Gape * 2, 0.7f));
            clay.Ball(Tongue, OnFace(clay, 0, 8.8f + pose.Gape * 2), new Vector3(wide - 1.2f, pose.Gape, 0.5f));
        }
        else
            clay.Bend(Skin.Lit(-0.5f), 0.3f, 0.3f, 0, OnFace(clay, -wide, 8.45f - bow), OnFace(clay, -1.2f, 8.45f + bow), OnFace(clay, 1.2f, 8.45f + bow), OnFace(clay, wide, 8.45f - bow));
    }

    private static Vector3 OnFace(Clay clay, float x, float y) => clay.Skin(new(x, y, 2), Vector3.UnitZ);

    private static readonly Material Eye = new(new(30, 22, 34), Grain.None, 1, 0, 0.6f), Spark = new(new(255, 255, 255), Grain.None),
        Mouth = new(new(86, 24, 36), Grain.None), Tongue = new(new(206, 88, 88), Grain.None);
}
