using System.Numerics;
using SkiaSharp;
using static BrindleCove.Content.Kit.AnimalParts;

namespace BrindleCove.Content.Kit;

/// <summary>What his legs do. On a seat his feet are 42 lower than that.</summary>
public enum BearLegs { Sit, SitOnSeat, Stand, StepLeft, StepRight }

/// <summary>What is seen in his face.</summary>
/// <param name="Smile">1 is bliss, -1 is an itch.</param>
/// <param name="Brows">1 is worried.</param>
public sealed record BearFace(bool ShutsHisEyes = false, float Smile = 0.4f, float Brows = 0.3f, bool IsOpen = false);

/// <summary>How he holds himself.</summary>
/// <param name="Left">His left paw is on the left of the picture, as in <see cref="Pose"/>. Paws are seen from the middle of his seat.</param>
/// <param name="Lean">Forwards.</param>
/// <param name="Turn">Of his head; to the right, as all turns.</param>
public sealed record BearPose(BearLegs Legs, Vector3 Left, Vector3 Right, BearFace Face, float Lean = 0, float Turn = 0, float Nod = 4, float Tilt = 0, bool HasRosette = false);

/// <summary>A brown bear with a pale moon on his chest, and an itch that he can't reach. He sits 1.6 m high and stands 2.1; he is as broad as a door.</summary>
public static class Bear
{
    private static readonly Material
        Fur = new(new(146, 92, 54), Grain.Cloth, 1, 1.6f), Pale = new(new(222, 176, 118), Grain.Cloth, 1, 1), Pad = new(new(92, 62, 58), Grain.Leather, 1, 0.4f),
        Claw = new(new(74, 58, 54), Grain.None, 1, 0, 0.5f), Red = new(new(196, 44, 52), Grain.Cloth), Gold = new(new(240, 190, 84), Grain.None, 1, 0, 0.6f);

    /// <summary>On the ground, his paws in his lap, as if somebody had told him that it won't be long.</summary>
    public static BearPose Waiting { get; } = new(BearLegs.Sit, new(-50, -48, 42), new(48, -50, 42), new(), Tilt: 5);

    /// <summary>On his hind legs, his arms beside him.</summary>
    public static BearPose Upright { get; } = new(BearLegs.Stand, new(-66, -38, 14), new(66, -38, 14), new());

    /// <summary>There. No, lower. There.</summary>
    public static BearPose Blissful { get; } = Waiting with { Face = new(ShutsHisEyes: true, Smile: 1, Brows: 0.8f), Nod = -12, Tilt = -8 };

    /// <summary>On a chair, his paws on a table that is 30 above it.</summary>
    public static BearPose AtTable { get; } = new(BearLegs.SitOnSeat, new(-30, -38, 62), new(30, -38, 62), new(Smile: 0.7f));

    /// <summary>He takes leave of his seat: one paw on his heart, the other one shows the way.</summary>
    public static BearPose Bowing { get; } = new(BearLegs.Stand, new(-12, -88, 50), new(88, -72, 34), new(ShutsHisEyes: true, Smile: 0.8f), Lean: 16, Nod: 14);

    /// <summary>He pulls, whatever hangs on it: turn him to the way that he goes.</summary>
    /// <param name="step">0 or 1.</param>
    public static BearPose Pulling(int step) => new(step % 2 == 0 ? BearLegs.StepLeft : BearLegs.StepRight, new(-20, -112, 50), new(24, -98, 52), new(Smile: 0.2f, Brows: -0.3f), Lean: 20, Nod: -12);

    public static Sculpture Sitting { get; } = In(Waiting);

    /// <param name="with">What he holds or wears, seen from the middle of his seat.</param>
    public static Sculpture In(BearPose pose, Action<Clay>? with = null) => new(c =>
    {
        using var size = c.At(0, 0, 0, scale: 0.88f);
        using var seat = c.At(0, pose.Legs switch { BearLegs.Sit => 0, BearLegs.SitOnSeat => -47, _ => -66 }, 0);
        foreach (var side in Sides)
            Leg(c, side, pose.Legs);
        using var hips = c.At(0, 0, 0, 0, pose.Lean);
        Body(c);
        foreach (var (side, paw) in new[] { (-1, pose.Left), (1, pose.Right) })
            Arm(c, side, paw);
        if (pose.HasRosette)
            Rosette(c);
        with?.Invoke(c);
        using var neck = c.At(pose.Turn * 0.15f, -143, 14, pose.Turn, pose.Nod - pose.Lean * 0.6f, pose.Tilt);
        Head(c, pose.Face);
    });

    private static void Body(Clay c)
    {
        c.Ball(Fur, new(0, -44, 0), new Vector3(57, 47, 45));
        c.Ball(Fur, new(0, -94, -4), new Vector3(55, 42, 38), join: 22);
        c.Ball(Fur, new(0, -120, -12), new Vector3(36, 24, 28), join: 16);
        var body = c.Last;
        for (var i = 0; i < 190; i++)                                            // fur in rows, like tiles
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var up = -0.62f + i * 1.5f / 190;
            var way = new Vector3(sin * MathF.Sqrt(1 - up * up), -up * 1.5f, cos * MathF.Sqrt(1 - up * up));
            var at = c.Skin(new(0, -74, -4), way, body);
            way = Vector3.Normalize(way);
            c.Bend(Fur.Lit(i % 5 * 0.035f - 0.06f), 5.4f, 1.2f, 2.2f, at - way * 3.6f, at + new Vector3(way.X * 2, 7, way.Z * 2), at + new Vector3(way.X * 4.4f, 15, way.Z * 4.4f));
        }
        for (var i = 0; i < 26; i++)                                             // the moon on his chest
        {
            var at = (i % 13 - 6) / 6f;
            var root = c.Skin(new(0, -90, 0), new(at * 0.86f, 0.1f - at * at * 0.46f + i / 13 * 0.16f, 1), body);
            c.Bend(Pale.Lit(i % 3 * 0.04f - 0.04f), 4.6f, 1.2f, 1.6f, root, root + new Vector3(-at * 2, 5, 3), root + new Vector3(-at * 4, 12, 3));
        }
    }

    private static void Arm(Clay c, int side, Vector3 paw)
    {
        var shoulder = new Vector3(side * 45, -108, 0);
        var elbow = Vector3.Lerp(shoulder, paw, 0.5f) + new Vector3(side * MathF.Max(4, 26 - MathF.Abs(paw.X) * 0.3f), 8, -4);
        c.Bend(Fur, 20, 13.5f, 0, shoulder, elbow, paw);
        for (var i = 0; i < 5; i++)
            c.Tuft(Fur.Lit(i % 2 * 0.06f - 0.02f), elbow, new(side, i * 0.5f - 1, i % 2 * 0.8f - 0.2f), new(side * 3, 10, 0), 4.6f, 2);
        var way = Vector3.Normalize(paw - elbow);
        using var hand = c.Along(paw, way, MathF.Abs(way.Z) > 0.8f ? -Vector3.UnitY : Vector3.UnitZ);
        c.Ball(Fur.Lit(-0.06f), new(0, 4, 0), new Vector3(15, 13, 10.6f), join: 5);
        for (var toe = -1.5f; toe <= 1.5f; toe++)
        {
            c.Ball(Fur.Lit(-0.02f), new(toe * 7.2f, 14.6f - toe * toe, 1.6f), new Vector3(4.8f, 5.4f, 5), join: 1.4f);
            c.Rod(Claw, 1.7f, 0.5f, 0, new(toe * 7.4f, 18 - toe * toe, 4), new(toe * 7.8f, 24 - toe * toe, 5.4f));
        }
    }

    private static void Leg(Clay c, int side, BearLegs legs)
    {
        if (legs == BearLegs.Sit)
        {
            c.Bend(Fur, 24, 17, 0, new(side * 34, -24, 2), new(side * 56, -23, 36), new(side * 55, -20, 62));
            using var sole = c.At(side * 55, -21, 70, side * 8, -14, side * 8);
            c.Ball(Fur, default, new Vector3(18, 22, 11), join: 5);
            c.Ball(Pad, new(0, 6, 8.4f), new Vector3(11, 9, 4));
            for (var toe = -1.5f; toe <= 1.5f; toe++)
            {
                c.Ball(Pad, new(toe * 7.4f, -11 + toe * toe * 1.5f, 9), new Vector3(3.4f, 4, 3));
                c.Rod(Claw, 1.7f, 0.5f, 0, new(toe * 8, -19 + toe * toe * 1.6f, 7), new(toe * 8.8f, -24.6f + toe * toe * 1.6f, 9));
            }
            return;
        }
        var step = legs switch { BearLegs.StepLeft => side * -28f, BearLegs.StepRight => side * 28, _ => 0 };
        var foot = legs == BearLegs.SitOnSeat ? new Vector3(side * 36, 38, 60) : new(side * 32, 57 - MathF.Max(0, -step) * 0.3f, step);
        var knee = legs == BearLegs.SitOnSeat ? new Vector3(side * 42, -16, 50) : new(side * 37, 24, 8 + step * 0.5f);
        c.Bend(Fur, 27, 17, 0, new(side * 28, -20, 0), knee, foot);
        for (var i = 0; i < 6; i++)
            c.Tuft(Fur.Lit(i % 2 * 0.06f - 0.02f), Vector3.Lerp(knee, foot, 0.3f), new(side * (1 - i % 3 * 0.7f), i * 0.16f - 0.4f, i % 2 * 2 - 1 + side * 0.1f), new(side * 2, 11, 0), 5, 2);
        c.Ball(Fur.Lit(-0.06f), foot + new Vector3(0, 1, 10), new Vector3(18, 9, 25), join: 6);
        for (var toe = -1.5f; toe <= 1.5f; toe++)
        {
            c.Ball(Fur.Lit(-0.02f), foot + new Vector3(toe * 8, 2.4f, 32 - toe * toe * 2), new Vector3(5.4f, 6, 6), join: 1.6f);
            c.Rod(Claw, 1.8f, 0.5f, 0, foot + new Vector3(toe * 8, 3, 37 - toe * toe * 2), foot + new Vector3(toe * 8.4f, 6, 43 - toe * toe * 2));
        }
    }

    private static void Head(Clay c, BearFace face)
    {
        c.Ball(Fur, default, new Vector3(35, 30, 30));
        foreach (var side in Sides)
        {
            c.Ball(Fur, new(side * 20, 10, 4), new Vector3(17, 15, 16), join: 8);
            c.Ball(Fur, new(side * 27, -24, -4), new Vector3(11, 11.4f, 6.4f), join: 2.4f);
            c.Ball(Pale.Lit(-0.16f), new(side * 27, -23, 1.2f), new Vector3(6.4f, 7, 2.6f));
        }
        foreach (var side in Sides)
            for (var i = 0; i < 6; i++)                                          // whiskers on his cheeks
                c.Tuft(Fur.Lit(i % 3 * 0.05f - 0.04f), new(side * 18, 6, 0), new(side, i * 0.28f - 0.5f, 0.5f - i % 2 * 0.7f), new(side * 5, 9, 0), 5, 2);
        c.Ball(Pale, new(0, 9, 27), new Vector3(17.6f, 13.6f, 17), join: 5);
        c.Ball(Black, new(0, 1, 43), new Vector3(8.6f, 6, 4.6f));
        c.Ball(White, new(-2.8f, -1.8f, 46.6f), new Vector3(2.2f, 1.1f, 0.7f));
        c.Rod(Black, 0.8f, 0.8f, 0, new(0, 6, 44.6f), new(0, 11, 44));
        if (face.IsOpen)
        {
            var at = c.Skin(new(0, 15, 24), Vector3.UnitZ);
            c.Ball(new(new(94, 36, 48), Grain.None), at, new Vector3(6.4f, 5.4f, 3));
            c.Ball(Tongue, at + new Vector3(0, 2, 1), new Vector3(4.4f, 3, 2.6f));
        }
        else
            c.Bend(Black, 0.95f, 0.85f, 0, [.. new[] { -9f, -4.5f, 0, 4.5f, 9 }.Select(x => c.Skin(new(x, 13 - (x * x - 30) * 0.06f * face.Smile, 24), Vector3.UnitZ))]);
        if (face.ShutsHisEyes)
            c.ClosedEyes(0.56f, -7, 3.5f);
        else
            c.Eyes(0.52f, -6, 4);
        foreach (var side in Sides)
        {
            c.Bend(Fur.Lit(-0.34f), 2.6f, 1.8f, 0, [.. new[] { (0.32f, -15 - face.Brows * 3), (0.54f, -16.4f), (0.78f, -13.4f + face.Brows * 2) }.Select(brow => c.Skin(new(0, brow.Item2, 0), new(side * brow.Item1, -0.1f, 1)))]);
            c.Blush(Fur, new SKColor(226, 112, 84, 120), new(side * 25, 8, 22), 9);
        }
        for (var i = 0; i < 40; i++)                                             // the back of his head
        {
            var (turn, up) = ((i % 8 - 3.5f) * 0.36f + i / 8 % 2 * 0.18f, 0.9f - i / 8 * 0.42f);
            c.Tuft(Fur.Lit(i % 5 * 0.03f - 0.05f), default, new(MathF.Sin(turn), -up, -MathF.Cos(turn)), new(MathF.Sin(turn) * 3, 11, -2), 5, 2);
        }
        for (var i = -1; i <= 1; i++)                                            // he has slept on it
            c.Tuft(Fur.Lit(0.08f), new(0, -14, -2), new(i * 0.3f, -1, 0.2f), new(i * 6 + 4, -8, 2), 4.6f, 3);
    }

    private static void Rosette(Clay c)
    {
        var at = c.Skin(new(-27, -88, 0), Vector3.UnitZ);
        using var place = c.At(at.X, at.Y, at.Z + 9, -16, -6, 0, 1.5f);
        foreach (var side in Sides)
            c.Cut(Red.Lit(-0.12f), $"M{side * 1} 4L{side * 10} 26L{side * 5} 24L{side * 2} 29L{side * -4} 6Z", 1.2f, 0.4f);
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            c.Ball(i % 2 == 0 ? Red : Red.Lit(0.16f), new(sin * 8.6f, cos * 8.6f, 1.6f), new Vector3(3.6f, 3.6f, 1.8f));
        }
        using (c.At(0, 0, 2.4f, 0, -90))
            c.Turned(Gold, "M0 0L7 0L6.4 -2L0 -2.4Z", 0.5f);
        c.Raise(Red.Lit(-0.2f), "1", new(0, 0, 5), 9);
    }
}
