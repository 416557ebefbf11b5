using System.Numerics;

namespace BrindleCove.Content.Kit;

/// <summary>What Inspector does with his face. As he is, he stands at attention.</summary>
public sealed record RatFace
{
    /// <summary>How far the cap has slipped over his eyes. One that has slipped lies on closed ones.</summary>
    public float Cap { get; init; }

    /// <summary>How far each ear hangs down, in degrees.</summary>
    public (float Left, float Right) Ears { get; init; }

    /// <summary>How high he holds his nose, in degrees.</summary>
    public float Nose { get; init; }

    /// <summary>How wide his mouth is open, 0 to 1. Then his tongue is seen.</summary>
    public float Mouth { get; init; }

    /// <summary>1.6 is a good day.</summary>
    public float Eyes { get; init; } = 1.6f;

    public bool IsAsleep { get; init; }

    /// <summary>He has tasted something hot.</summary>
    public bool IsHot { get; init; }

    /// <summary>He has slept through two explosions.</summary>
    public static RatFace Asleep { get; } = new() { Cap = 3.4f };
}

/// <summary>How Inspector stands: where his hands and his right foot are.</summary>
/// <param name="Swing">How far he leans, in degrees.</param>
public sealed record RatPose(Vector3 Left, Vector3 Right, Vector3 Foot, float Swing = 0)
{
    public RatFace Face { get; init; } = new();

    /// <summary>He is on duty.</summary>
    public bool HasTie { get; init; } = true;

    public static RatPose Standing { get; } = new(new(-8, -13, 8), new(8, -13, 8), new(6, -1, 5));

    /// <summary>Arms folded. He prefers to be carried.</summary>
    public static RatPose ArmsFolded { get; } = new(new(3.6f, -14.6f, 8.6f), new(-3.6f, -13, 9.4f), new(6, -1, 5));

    /// <summary>Both arms up.</summary>
    public static RatPose ArmsUp { get; } = new(new(-13, -31, 6), new(13, -31, 6), new(6, -1, 5));

    /// <summary>As if he held something large before his belly.</summary>
    public static RatPose Carrying { get; } = new(new(-6.4f, -11, 11), new(6.4f, -11, 11), new(7, -1, 8));
}

// Inspector, the very small rat who tastes everything first. All of him is three times his size, for the sake of his fur.
public static partial class Animals
{
    /// <summary>With his stamp.</summary>
    public static Sculpture Inspector { get; } = new(c =>
    {
        Rat(c, new(new(-9, -12, 8), new(11, -17, 10), new(6, -1, 5)));
        using var stamp = c.At(12, -15, 11.6f, 0, 10, 8);
        c.Turned(Material.Oak, "M0 0L2.6 0L2.4 -1.6L0.9 -2.6L0.9 -6L1.9 -8L0 -9.6Z", 0.3f);
        c.Block(Red, new(0, 0.6f, 0), new(5, 1, 4), 0.3f);
    });

    /// <summary>It has passed.</summary>
    public static Sculpture InspectorDancing { get; } = new(c => Rat(c, new(new(-15, -28, 5), new(15, -30, 5), new(13, -9, 7), 9)));

    /// <summary>He has slept through two explosions.</summary>
    public static Sculpture InspectorAsleep { get; } = new(c =>
    {
        c.Ball(Grey, new(3, -7, 0), new Vector3(14, 8, 10));
        c.Ball(Grey, new(12, -6, 3), new Vector3(7, 6.4f, 7), join: 3);
        c.Rod(Pink, 1.4f, 0.6f, 0, AnimalParts.Flow(new(18, -3, -2), new(26, 0, 8), new(14, -1, 17), new(-4, -1, 17),
            new(-14, -1, 15), new(-16, -5, 11)));
        foreach (var x in new[] { -3, 2 })
            c.Ball(Pink, new(x, -2.4f, 11.4f), new Vector3(2.2f, 1.6f, 2.4f));
        using var place = c.At(-9, -8, 4, -16, 12, -14);
        RatHead(c, RatFace.Asleep);
    });

    /// <summary>In another bearing, and with something in his hands.</summary>
    public static Sculpture InspectorIn(RatPose pose, Action<Clay>? with = null) => new(c =>
    {
        Rat(c, pose);
        with?.Invoke(c);
    });

    /// <summary>He sleeps in a sock. He wakes up piece by piece: nose, ears, paw, tongue, eyes.</summary>
    /// <param name="awake">How many of them.</param>
    public static Sculpture InspectorInHisSock(int awake) => new(c =>
    {
        // The tail has found the hole in the toe.
        c.Rod(Pink, 1.3f, 0.5f, 0, AnimalParts.Flow(new(26, -10, 2), new(30, -18, 5), new(34, -19.4f, 9), new(36.4f, -14, 11.6f), new(35, -7, 11.6f), new(31, -6, 11.6f), new(31.6f, -10, 11.6f)));
        Sock(c, fill: 1);
        if (awake >= 3)
        {
            var hand = awake >= 5 ? new Vector3(3, -23, 13) : new(6, -30, 9);
            c.Bend(Grey, 2.2f, 1.7f, 0, new(-8, -11, 8), (new Vector3(-8, -11, 8) + hand) / 2 + new Vector3(3.4f, 2.4f, 3), hand);
            c.Ball(Pink, hand, 2.1f, join: 0.4f);
            for (var i = -1; i <= 1; i++)
                c.Rod(Pink, 0.75f, 0.6f, 0.3f, hand, hand + new Vector3(i * 2.1f, -3, 0.8f));
        }
        else
            c.Ball(Pink, new(-7, -2.6f, 12), new Vector3(2.4f, 1.7f, 2.6f));
        var up = awake >= 5 ? 5 : awake >= 4 ? 2.6f : 0;
        using var place = c.At(-15, -13 - up, 5, awake >= 5 ? 8 : -8, awake switch { 0 => 6, 1 or 2 => 4, 3 => 2, 4 => -14, _ => -4 },
            awake >= 5 ? 3 : -26 + up * 3);
        RatHead(c, new RatFace
        {
            IsAsleep = awake < 5,
            Cap = awake switch { < 4 => 1.8f, 4 => 1.2f, _ => 0 },
            Nose = awake switch { 0 => -8, 1 => 26, 2 or 3 => 16, 4 => 10, _ => 6 },
            Ears = awake < 2 ? (64, 58) : (0, 0),
            Mouth = awake == 4 ? 1 : 0,
            Eyes = 2.3f,
        });
    });

    /// <summary>The same sock when he has left it.</summary>
    public static Sculpture InspectorsSock { get; } = new(c => Sock(c, fill: 0.42f));

    /// <param name="fill">How much of it somebody fills.</param>
    private static void Sock(Clay c, float fill)
    {
        var (rust, cream) = (new Material(new(206, 96, 66), Grain.Cloth, 1, 1.2f), new Material(new(232, 216, 186), Grain.Cloth, 1, 1.2f));
        var way = AnimalParts.Flow(new(-9, -8.6f, 1), new(2, -10, 0), new(13, -9, 0), new(23, -7.6f, 1), new(30, -8.6f, 2));
        for (var i = 0; i < way.Length; i++)
        {
            var along = i / (way.Length - 1f);
            var thick = 8.8f - 2.6f * along * along + MathF.Exp(-MathF.Pow((along - 0.26f) * 6, 2)) * 2.6f;          // supper
            var low = new Vector3(0, thick * (1 - fill) * 0.7f, 0);
            // Striped, with a cream toe: a sock, whoever sleeps in it.
            c.Ball(along > 0.84f || (int)(along * 13) % 3 == 2 ? cream : rust, way[i] + low, new Vector3(thick * 0.8f, thick * fill, thick), join: i == 0 ? 0 : 0.6f);
        }
        foreach (var y in new[] { -11f, -15 })                    // mended by somebody who is sorry
            c.Stitches(AnimalParts.Black, 4, c.Skin(new(7, y - 1, 0), Vector3.UnitZ), c.Skin(new(13, y + 1, 0), Vector3.UnitZ), 0.34f);
        using (c.At(-9.6f, -8.6f + (1 - fill) * 6, 1, 90, scale: 0.4f + fill * 0.6f))
            c.Ring(cream.Lit(0.04f), default, 8.6f, 2.1f);
    }

    private static void Rat(Clay c, RatPose pose)
    {
        using var turn = c.At(0, 0, 0, 0, 0, pose.Swing);
        c.Ball(Grey, new(0, -9.4f, 0), new Vector3(8.4f, 8.6f, 7.6f));
        c.Ball(Grey, new(0, -17, 0), new Vector3(6, 6.6f, 5.6f), join: 5);
        c.Ball(Snow, new(0, -10, 3.6f), new Vector3(6, 7.4f, 5), join: 0.5f);
        c.Rod(Pink, 1.4f, 0.5f, 0, AnimalParts.Flow(new(0, -4, -6), new(-12, 0, -10), new(-26, -2, -8),
            new(-27, -18 - pose.Swing, -6), new(-15, -25 - pose.Swing, -6), new(-14, -14 - pose.Swing, -6), new(-20, -15 - pose.Swing, -6)));
        foreach (var (side, hand, toe) in new[] { (-1, pose.Left, new Vector3(-6, -1, 5)), (1, pose.Right, pose.Foot) })
        {
            c.Bend(Grey, 2, 1.5f, 0, new(side * 5, -18, 1), (new Vector3(side * 5, -18, 2) + hand) / 2
                + new Vector3(side * 2, 2, 0), hand);
            c.Ball(Pink, hand, 1.9f, join: 0.4f);
            for (var i = -1; i <= 1; i++)
                c.Rod(Pink, 0.6f, 0.5f, 0.3f, hand, hand + new Vector3(i * 1.7f, -2.4f, 1));
            c.Rod(Grey, 2.4f, 1.6f, 0, new(side * 5, -5, 2), toe + new Vector3(0, -0.6f, -2));
            c.Ball(Pink, toe, new Vector3(2.3f, 1.3f, 4.4f));
            if (pose.HasTie)
                c.Ball(Red, new(side * 2.9f, -16.8f, 6.4f), new Vector3(2.7f, 1.9f, 1.2f));
        }
        if (pose.HasTie)
            c.Ball(Red.Lit(-0.2f), new(0, -16.8f, 7.1f), 1.2f);
        using var place = c.At(0, -28, 1.6f, 0, 2, -pose.Swing * 0.6f);
        RatHead(c, pose.Face);
    }

    internal static void RatHead(Clay c, RatFace? face = null)
    {
        face ??= new();
        var fur = face.IsHot ? Grey.Of(new(222, 62, 50)) : Grey;
        c.Ball(fur, default, new Vector3(8.4f, 7.6f, 8));
        using (c.At(0, 0, 0, 0, -face.Nose))
        {
            c.Ball(fur, new(0, 2.4f, 9), new Vector3(4.2f, 3.6f, 7.4f), join: 4);
            c.Ball(Pink, new(0, 1.4f, 16.4f), 1.7f);
            if (face.Mouth > 0)
                RatMouth(c, face.Mouth);
            foreach (var side in AnimalParts.Sides)
            {
                for (var i = -1; i <= 1; i++)
                    c.Rod(AnimalParts.White, 0.16f, 0.1f, 0, new(side * 2.6f, 3, 11), new(side * 12, 2.4f + i * 2.6f, 11));
                c.Rod(AnimalParts.White, 0.8f, 0.8f, 0, new(side * 0.7f, 4.8f, 11.4f), new(side * 0.7f, 6.8f, 11.4f));
            }
        }
        foreach (var (side, hangs) in new[] { (-1, face.Ears.Left), (1, face.Ears.Right) })
            using (c.At(side * 6.4f, -3, -1, 0, 0, side * hangs))
            {
                c.Ball(Grey, new(side * 3, -3.6f, 0), new Vector3(6, 6.4f, 1.5f));
                c.Ball(Pink, new(side * 3.1f, -3.2f, 1.4f), new Vector3(4.4f, 4.8f, 0.8f));
            }
        if (face.Cap > 0 || face.IsAsleep)
            c.ClosedEyes(0.54f, 0, 1.8f);
        else if (face.Eyes > 1.6f)        // wide open, so their white is seen
            c.Eyes(0.54f, -1, face.Eyes * 0.7f, AnimalParts.White, 1.5f);
        else
            c.Eyes(0.54f, -1, face.Eyes);
        using var place = c.At(0.6f, -6.4f + face.Cap * 0.6f, 0.6f + face.Cap * 0.5f, 0, -4 + face.Cap * 8, 8);
        c.Turned(Teal, "M0 0L5.6 0L5.8 -2C8.4 -4 8 -6 6 -6.4L0 -7Z", 0.5f);
        c.Ball(AnimalParts.Black, new(0, -0.4f, 5.4f), new Vector3(4.6f, 0.7f, 3.4f));
        c.Ball(Material.Brass, new(0, -3, 6.6f), 1.1f);
    }

    /// <summary>A yawn, with all that is in it.</summary>
    private static void RatMouth(Clay c, float open)
    {
        var jaw = 6 + open * 6;
        c.Ball(new(new(122, 36, 52), Grain.None, 1, 0, 0.3f), new(0, (5 + jaw) / 2, 8.6f), new Vector3(4.6f, (jaw - 2) / 2, 4));
        c.Ball(Grey, new(0, jaw + 1, 8), new Vector3(4.8f, 1.7f, 5));
        c.Bend(AnimalParts.Tongue, 2.4f, 2, 0, new(0, jaw - 1, 8), new(0, jaw - 1.6f, 13), new(0.4f, jaw + 3, 15.4f));
    }
}
