/*
 * Builds a skeleton in a straw hat out of rods, balls and bends, with y growing downwards: the
 * skull sits near -147 and the feet near 0. Standing joins Body, Legs and a closed Hand. Body ends
 * the raised arm at Wrist and leaves the hand off, so a caller can add Hand with a grip of its own
 * and place a thing there through InHand. Limb and Fingers are the shared pieces from which arms,
 * legs and both hands are made.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The skeleton of the waiting room, as tall as a patient and with a hat against the neon. It holds out its left
/// hand.</summary>
internal static class Skeletons
{
    private static readonly Material Bone = new(new(220, 200, 164), Grain.Plaster, 0.5f, 0.35f, 0.08f), Joint = Bone.Lit(0.06f),
        Hollow = new(new(58, 40, 62), Grain.None), Straw = new(new(214, 158, 86), Grain.Cloth, 1.4f, 0.8f),
        Ribbon = Makings.Cloth(new(196, 70, 96));

    /// <summary>
    /// Body draws the raised arm to these points, and Hand and InHand start from Wrist again.
    /// Moving it here keeps arm, hand and held thing together.
    /// </summary>
    private static readonly Vector3 Elbow = new(23, -104, 3), Wrist = new(39, -112, 22);

    /// <summary>As it stands in its corner, for good.</summary>
    public static Sculpture Standing { get; } = new(c =>
    {
        Body(c);
        Legs(c);
        Hand(c, 1);
    });

    /// <summary>Hat, skull, ribs and arms, without the hand that it holds out.</summary>
    public static void Body(Clay c)
    {
        Skull(c);
        Hat(c);
        for (var i = 0; i < 18; i++)
        {
            c.Ball(Joint, new(0, -135 + i * 2.9f, -2.4f), new Vector3(1.9f, 1.2f, 1.8f));
            c.Ball(Bone.Lit(-0.2f), new(0, -133.6f + i * 2.9f, -2.6f), new Vector3(1.3f, 0.7f, 1.3f));
        }
        c.Block(Bone, new(0, -115.6f, 9.4f), new(2.8f, 18, 1.4f), 0.7f);
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < 9; i++)
            {
                // The ribs widen from 8 to 13.5 over the first six, then narrow to 12.6, 11.6 and
                // 10.6. The first seven come round to x 1.6 near the breastbone; the last two stop
                // at 0.62 of their width and stay open in front.
                var (y, wide) = (-127 + i * 3.9f, i < 6 ? 8 + i * 1.1f : 13.6f - (i - 5) * 1);
                var end = i < 7 ? new Vector3(side * 1.6f, y + 3.4f, 9.2f) : new Vector3(side * wide * 0.62f, y + 5, 7.4f);
                c.Bend(Bone, 0.85f, 0.75f, 0, new(side * 1.4f, y - 1, -3), new(side * wide * 0.8f, y - 0.4f, -5),
                    new(side * wide, y + 1.6f, 1),
                    new(side * wide * 0.8f, y + 3.6f, 7), end);
            }
            c.Bend(Bone, 1, 1, 0, new(side * 1.6f, -126, 8.6f), new(side * 8, -129, 6), new(side * 15.4f, -128.6f, 0.4f));
            c.Ball(Bone.Lit(-0.1f), new(side * 10.4f, -121, -5.6f), new Vector3(4.8f, 7.4f, 0.9f));
            c.Ball(Joint, new(side * 16.4f, -127.4f, 0), 2.4f);
        }
        Limb(c, new(-16.8f, -127, 0), new(-20.6f, -101, -2), new(-19.4f, -78, 4));
        using (c.Along(new(-19.4f, -77, 4.4f), new(0.02f, 1, 0.12f), new(0.9f, 0, 0.4f)))
            Fingers(c, 0.25f);
        Limb(c, new(16.8f, -127, 0), Elbow, Wrist);
        Pelvis(c);
    }

    /// <param name="grip">0 for an open hand, 1 for one that holds something.</param>
    public static void Hand(Clay c, float grip)
    {
        using (c.Along(Wrist, new(0.86f, -0.16f, 0.5f), new(-0.4f, 0.2f, 0.9f)))
            Fingers(c, grip);
    }

    /// <summary>Where something lies in the hand that it holds out.</summary>
    public static Clay.Restore InHand(Clay c)
    {
        // This is the frame of Hand, so the two must change together. The second move goes 7 along
        // the hand, level with the knuckles in Fingers, and 3 towards the side to which they curl.
        // Its own handle is dropped: the caller must dispose the outer one, which has to undo both
        // moves.
        var place = c.Along(Wrist, new(0.86f, -0.16f, 0.5f), new(-0.4f, 0.2f, 0.9f));
        _ = c.At(0, 7, 3);
        return place;
    }

    private static void Skull(Clay c)
    {
        using var head = c.At(0, -147, 1, turn: 12, roll: 5);
        c.Ball(Bone, new(0, -2.6f, -0.6f), new Vector3(8, 8.6f, 9));
        c.Ball(Bone, new(0, 4, 3.4f), new Vector3(5.2f, 4.2f, 5), join: 2.4f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Bone, new(side * 5.4f, 1.4f, 4.4f), new Vector3(2, 1.3f, 2.4f), join: 1.4f);
            c.Ball(Hollow, new(side * 3.2f, -1, 8.2f), new Vector3(2.5f, 2.7f, 3), cut: true);
        }
        c.Ball(Hollow, new(0, 3, 8.8f), new Vector3(1, 1.6f, 1.8f), cut: true);
        // Two rows of seven teeth. The square of i bends them round the jaw: the middle tooth
        // stands at z 7.6, the outermost at 7.6 - 9 * 0.22 = 5.62.
        for (var row = 0; row < 2; row++)
            for (var i = -3; i <= 3; i++)
                c.Block(Makings.White, new(i * 1.15f, 7 + row * 1.9f, 7.6f - i * i * 0.22f), new(1.05f, 1.7f, 1.1f), 0.4f);
        c.Bend(Bone, 1.5f, 1.5f, 0, new(-6, 3.4f, 0), new(-5, 9.6f, 3.4f), new(0, 11.2f, 7.4f),
            new(5, 9.6f, 3.4f), new(6, 3.4f, 0));
    }

    private static void Hat(Clay c)
    {
        // The hat is placed in the body's space, not in the skull's. It repeats the head's turn of
        // 12, so a change to the head's place or turn has to be made here too.
        using var on = c.At(0.6f, -153.6f, 0, turn: 12, nod: 7, roll: 9);
        c.Turned(Straw, "M0 0.4L14 0.6C19 1.6 22 1.4 24 0L23.6 -1.2C20 -0.2 15 -0.8 10.6 -1.8C11 -8 8 -11.4 0 -11.8Z", 0.5f);
        for (var i = 0; i < 5; i++)
            c.Hoop(Straw.Lit(-0.14f), -0.9f + i * 0.2f, 12.6f + i * 2.3f, 0.3f);
        c.Turned(Ribbon, "M0 -1.4L11.2 -1.6L10.9 -5L0 -5Z", 0.3f);
        c.Bow(Ribbon, new(9.4f, -3, 5.4f), 4, turn: 58);
    }

    private static void Pelvis(Clay c)
    {
        c.Ball(Bone, new(0, -84, -2), new Vector3(4, 4.6f, 2.4f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Bone, new(side * 7.6f, -85, -0.6f), new Vector3(6.4f, 6.6f, 2.4f));
            c.Ball(Hollow, new(side * 6, -80.4f, 0.4f), new Vector3(2.2f, 2.4f, 4), cut: true);
        }
    }

    /// <summary>And the stand that holds it.</summary>
    private static void Legs(Clay c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            Limb(c, new(side * 9, -81, 0), new(side * 9.4f, -43, 2), new(side * 9, -6, 0));
            c.Ball(Bone, new(side * 9.6f, -3, -0.6f), new Vector3(3, 2.6f, 3.8f));
            // The middle toe reaches z 12 and the outer ones 10. A remainder keeps its sign in C#,
            // so toes -1 and 1 are shaded by -0.06 and 0.06, and the other three by nothing.
            for (var toe = -2; toe <= 2; toe++)
                c.Bend(Bone.Lit(toe % 2 * 0.06f), 0.9f, 0.75f, 0, new(side * 9.6f + toe * 0.8f, -3, 1), new(side * 10 + toe * 1.7f, -2.6f, 7), new(side * 10.4f + toe * 2.1f, -1, 12 - MathF.Abs(toe)));
        }
        c.Rod(SurgeryMaterials.Chrome, 1, 1, 0, new(0, -1, -6), new(0, -90, -6));
        c.Turned(SurgeryMaterials.Chrome, "M0 0L20 0L19 -2L0 -2.6Z", 0.5f);
    }

    /// <summary>One bone, a joint, two bones.</summary>
    private static void Limb(Clay c, Vector3 from, Vector3 joint, Vector3 to)
    {
        c.Rod(Bone, 1.5f, 1.3f, 0, from, joint);
        c.Ball(Joint, joint, 2.3f);
        // The cross product points square to the lower bones; the pair stands 1.4 to either side
        // of the joint and closes to 0.98 at the far end. The lower part needs a length and must
        // not run along (0.2, 0.3, 1), or Normalize gets a zero vector and returns NaN.
        var aside = Vector3.Normalize(Vector3.Cross(to - joint, new(0.2f, 0.3f, 1))) * 1.4f;
        foreach (var side in new[] { -1, 1 })
            c.Rod(Bone, 0.95f, 0.9f, 0, joint + aside * side, to + aside * side * 0.7f);
        c.Ball(Joint, to, 1.9f);
    }

    /// <summary>They hang down from the wrist, the palm at the front.</summary>
    private static void Fingers(Clay c, float grip)
    {
        for (var finger = 0; finger < 4; finger++)
        {
            var (x, length) = (-2.7f + finger * 1.8f, finger is 1 or 2 ? 1.12f : 0.96f);
            Vector3[] joints = new Vector3[5];
            joints[0] = new(x * 0.4f, 1, 0);
            joints[1] = new(x, 7, 0);
            for (var part = 2; part < 5; part++)
            {
                // Links further out bend more. At grip 1 the angles are 0.98, 1.84 and 2.70
                // radians, so the last link points back towards the wrist; at grip 0 they stay at
                // 0.12, nearly straight. The sideways spread fades to nothing as the hand closes.
                var (sin, cos) = MathF.SinCos(0.12f + grip * (part - 1) * 0.86f);
                joints[part] = joints[part - 1] + new Vector3(x * 0.06f * (1 - grip), cos, sin) * (4.4f - part * 0.5f) * length;
            }
            for (var part = 1; part < 5; part++)
            {
                c.Rod(Bone, 0.62f, 0.56f, 0, joints[part - 1], joints[part]);
                c.Ball(Joint, joints[part], 0.92f);
            }
        }
        Vector3[] thumb = [new(-1.4f, 1.6f, 0.4f), new(-4.4f, 4.4f, 1.6f + grip), new(-5.4f + grip * 2.6f, 8, 2.6f + grip * 2.4f),
            new(-5.6f + grip * 5, 11, 3 + grip * 3)];
        for (var part = 1; part < 4; part++)
        {
            c.Rod(Bone, 0.72f, 0.64f, 0, thumb[part - 1], thumb[part]);
            c.Ball(Joint, thumb[part], 1);
        }
    }
}
