using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>Father, met at last. Around his neck lies a brass collar, until somebody pulls the right lever.</summary>
internal static class Fathers
{
    /// <summary>He smiles as people do who have smiled alone for a while.</summary>
    public static readonly Expression Gentle = new() { Brows = 0.7f, Frown = -1, Lids = 0.16f, Cheeks = 0.3f, Smile = 1.9f, Wide = 3.8f, Tilt = 4 };

    /// <summary>Turned to his candle, a hand on his heart. He looks over his shoulder at who has come.</summary>
    public static Sculpture Waiting(float lids = 0) => Collared(Pose.Standing with
    {
        LeftHand = new(-9, -108, 19), LeftGrip = 0.3f, RightHand = new(21, -78, 6), Look = -34, Tilt = 4, Face = Gentle with { Lids = MathF.Max(lids, 0.16f) },
    });

    /// <summary>She is seven years taller than he remembers, and her head still fits below his chin. Both face the viewer: his arm is about her shoulders, hers about his coat.</summary>
    public static Sculpture Hug { get; } = new(c =>
    {
        var content = Gentle with { Lids = 1, Tilt = 0 };
        using (c.At(13, 0, -6, -16))
            c.Put((Puppets.Father with { Size = 1.1f }).In(Pose.Standing with
            {
                LeftHand = new(-30.9f, -108.6f, 29.2f), LeftElbow = new(-1, 0.3f, -0.6f), LeftGrip = 0.16f, LeftWrist = (new(0.25f, 0.9f, 0.34f), -Vector3.UnitZ), RightHand = new(22, -78, 6), Look = -18, Nod = 12, Tilt = -9, Face = content,
            }, (c, pose) => Collar(c, pose, 20)));
        using (c.At(-15, 0, 6, 20))
        {
            var (small, fingers, heart) = (0.9f, Vector3.Normalize(new(0.62f, -0.66f, 0.42f)), c.Skin(new(25.7f, -114, -3.4f), new(-0.44f, 0, 0.9f)));
            c.Put((Puppets.Velmira with { Size = small, Clothes = ButtonedCoat, Over = null }).In(Pose.Standing with
            {
                LeftHand = (heart + new Vector3(-2.2f, 0, 4.8f)) / small - fingers * 5, LeftGrip = 0.03f, LeftWrist = (fingers, new(0.44f, 0, -0.9f)), LeftElbow = new(-0.2f, 0.9f, 0.7f), RightHand = new(18, -76, -4), RightElbow = new(0.3f, 0.2f, -1), Look = 8, Nod = 4, Tilt = 16, Face = content with { Smile = 2.4f },
            }));
        }
    });

    /// <summary>Its buttons are sewn on before the arms are there, so that none lands on a sleeve.</summary>
    private static void ButtonedCoat(Clay c, Pose pose)
    {
        Puppets.Velmira.Clothes(c, pose);
        Puppets.Velmira.Over!(c, pose);
        Puppets.Velmira.Clothes(c, pose);
    }

    public static Sculpture Collared(Pose pose) => Puppets.Father.In(pose, (c, stands) => Collar(c, stands));

    /// <summary>Tiny signs run round it.</summary>
    /// <param name="hangs">How far its front is lower than its back, in degrees.</param>
    public static void Collar(Clay c, Pose pose, float hangs = 4)
    {
        using var neck = c.At(pose.Neck.X, pose.Neck.Y - 3, pose.Neck.Z + 1, nod: hangs);
        c.Hoop(Makings.Brass.Lit(0.1f) with { Glow = 0.12f }, 0, 11.6f, 1.3f);
        c.Ball(Makings.Glaze(new(92, 230, 160)) with { Glow = 0.7f }, new(0, 0, 12.8f), 1.3f);
    }
}
