using System.Numerics;
using static BrindleCove.Content.Kit.AnimalParts;

namespace BrindleCove.Content.Kit;

/// <summary>What Matron thinks of it. As she is, she has seen everything.</summary>
public sealed record CatMood
{
    /// <summary>Degrees that her head turns to her left, which is the viewer's right; 150 looks back over her shoulder.</summary>
    public float Look { get; init; }

    /// <summary>Degrees that it sinks.</summary>
    public float Nod { get; init; }

    public float Tilt { get; init; }

    /// <summary>How far her lids are down: 0 is wide awake, 1 is asleep.</summary>
    public float Lids { get; init; } = 0.36f;

    /// <summary>How much they slant, 0 to 1. Then she is cross.</summary>
    public float Slant { get; init; } = 0.3f;

    /// <summary>How wide her pupils are, 0 to 1.</summary>
    public float Pupils { get; init; } = 0.6f;

    /// <summary>How wide her mouth is open, 0 to 1.</summary>
    public float Mouth { get; init; }

    /// <summary>How far her ears are laid to the side, in degrees.</summary>
    public float Ears { get; init; }

    /// <summary>Somebody does it right.</summary>
    public bool IsBlissful { get; init; }

    public static CatMood Stern { get; } = new();

    public static CatMood Curious { get; } = new() { Lids = 0.04f, Pupils = 1, Tilt = 9 };

    public static CatMood Blissful { get; } = new() { IsBlissful = true, Nod = -16, Tilt = -10 };

    public static CatMood Yawning { get; } = new() { Lids = 1, Mouth = 1, Ears = 20, Nod = -14 };

    public static CatMood Asleep { get; } = new() { Lids = 1, Nod = 10 };
}

/// <summary>The cat of the animal hospital. Doors open before her, and she takes that for granted.</summary>
public static class Matron
{
    private static readonly Material
        Coat = new(new(128, 128, 148), Grain.Cloth, 1, 1.5f), Bands = new(new(92, 92, 116), Grain.Cloth, 1, 1.4f), Snow = new(new(230, 224, 214), Grain.Cloth, 1, 1),
        Pink = new(new(232, 150, 142), Grain.None, 1, 0, 0.2f), Iris = new(new(232, 186, 62), Grain.None, 1, 0, 0.6f), Throat = new(new(150, 52, 66), Grain.None, 1, 0, 0.3f);

    /// <summary>She sits and waits until a door understands. Turn her by 180 degrees, and she waits before it.</summary>
    public static Sculpture Sitting(CatMood? mood = null) => new(c =>
    {
        c.Ball(Coat, new(0, -12.6f, -5), new Vector3(15.6f, 13, 14.4f));
        c.Bend(Coat, 12.4f, 9.4f, 8, new(0, -16, -2), new(0, -27, 1), new(0, -36, 3));
        foreach (var side in Sides)
        {
            c.Ball(Coat, new(side * 11, -8.6f, 0), new Vector3(6.8f, 8.8f, 10.4f), join: 4);
            c.Ball(Snow, new(side * 11.4f, -2.2f, 9), new Vector3(4, 2.6f, 5.8f), join: 1);
        }
        foreach (var y in new[] { -31f, -23, -15 })
            c.Bend(Bands, 2.4f, 2.4f, 0.5f, [.. new[] { -1f, -0.5f, 0, 0.5f, 1 }.Select(x => Vector3.Lerp(c.Skin(new(0, y, -3), new(MathF.Sin(x), 0.1f, -MathF.Cos(x))), new(0, y, -3), 0.14f))]);
        Apron(c, new(0, -25, 8), new(7.4f, 12, 5.6f));
        foreach (var side in Sides)
            c.Leg(Coat, Snow, 4, new(side * 5, -25, 8), new(side * 4.3f, 0, 13), 0.6f);
        Tail(c, new(7, -4, -16), new(20, -3.4f, -11), new(23.4f, -3.4f, 3), new(17, -3.4f, 16), new(4, -3.4f, 20.4f), new(-6, -3.6f, 20));
        Band(c, new(0, -36, 3.4f), new(0, -1, 0.12f), 9.8f);
        Head(c, new(0, -46.4f, 5), mood);
    });

    /// <summary>On whatever is needed most.</summary>
    public static Sculpture Lying(CatMood? mood = null) => new(c =>
    {
        c.Ball(Coat, new(1, -11, -2), new Vector3(23, 11.6f, 13.4f));
        c.Ball(Coat, new(13, -11.6f, 1), new Vector3(12, 12, 12.4f), join: 5);
        c.Ball(Coat, new(-11, -13, 1), new Vector3(11.4f, 11.4f, 11), join: 5);
        Flank(c, new(0, -11, -1), 0, 7, 14);
        Apron(c, new(-13, -10, 9), new(7, 7, 5));
        foreach (var x in new[] { -19.4f, -8.4f })
        {
            c.Bend(Coat, 4.2f, 3.4f, 3, new(x + 1, -7, 7), new(x, -3.4f, 15));
            c.Ball(Snow, new(x, -2.7f, 17), new Vector3(4, 2.8f, 4.6f), join: 1);
        }
        c.Ball(Snow, new(15, -2.4f, 14), new Vector3(6, 2.6f, 3.8f), join: 1);
        Tail(c, new(22, -5, -6), new(31, -3.6f, 2), new(29, -3.6f, 14), new(18, -3.6f, 20.6f), new(6, -3.6f, 21), new(1, -6, 20));
        Band(c, new(-13.4f, -20, 7), new(-0.1f, -1, 0.5f), 9.6f);
        Head(c, new(-14, -28, 11), mood);
    });

    /// <summary>Curled up, her nose below her tail.</summary>
    public static Sculpture Asleep { get; } = new(c =>
    {
        c.Ball(Coat, new(2, -10, -3), new Vector3(21, 10.4f, 16));
        c.Ball(Coat, new(13, -10, 3), new Vector3(11, 10.6f, 12.4f), join: 5);
        Flank(c, new(0, -10, -2), -2, 5, 12);
        c.Ball(Snow, new(-3, -3, 14), new Vector3(5.6f, 2.9f, 4), join: 1);
        Band(c, new(-9, -11.4f, 4), new(-1, -0.5f, 0.5f), 9.4f, hasBell: false);
        Head(c, new(-15, -11.6f, 8), CatMood.Asleep with { Look = 12, Tilt = -14, Nod = 12 });
        Tail(c, new(22, -5, -3), new(27, -3.6f, 9), new(19, -3.6f, 19), new(6, -3.6f, 22), new(-6, -3.6f, 22), new(-15, -4, 21.4f));
    });

    /// <summary>First she has to become one cat longer.</summary>
    public static Sculpture Stretching { get; } = new(c =>
    {
        Vector3 hips = new(0, -29, -17), chest = new(0, -15.4f, 12);
        c.Bend(Coat, 12.4f, 10.4f, 0, hips, new(0, -22, -3), chest);
        Stripes(c, new(0, -24, -8), -0.7f, 0, 0.7f);
        Apron(c, chest + new Vector3(0, 2, 6), new(7, 7, 5.4f));
        foreach (var side in Sides)
        {
            c.Bend(Coat, 4.2f, 3.4f, 4, chest + new Vector3(side * 6, 4, 2), new(side * 6.6f, -4, 20), new(side * 7, -3, 29));
            c.Ball(Snow, new(side * 7, -2.6f, 32), new Vector3(4, 2.7f, 5), join: 1);
            for (var toe = -1; toe <= 1; toe++)
                c.Ball(Snow, new(side * 7 + toe * 2.6f, -2, 36.4f), new Vector3(1.5f, 1.6f, 2.2f), join: 0.5f);
            c.Leg(Coat, Snow, 4.8f, hips + new Vector3(side * 6.4f, 4, -1), new(side * 7, 0, -18), -3);
        }
        Tail(c, hips + new Vector3(0, -5, -9), new(0, -42, -33), new(3, -56, -33), new(8, -66, -27), new(8, -70, -20));
        Band(c, new(0, -20, 18), new(0, -0.7f, 0.7f), 9.4f);
        Head(c, new(0, -27, 23), CatMood.Yawning);
    });

    /// <summary>On her rounds, seen from the front; turn her to see her side.</summary>
    /// <param name="step">0 or 1.</param>
    public static Sculpture Walking(int step = 0, CatMood? mood = null) => new(c =>
    {
        c.Bend(Coat, 11.6f, 10.6f, 0, new(0, -23, -15), new(0, -21.6f, 0), new(0, -24, 13));
        c.Ball(Coat, new(0, -18.4f, -2), new Vector3(10.6f, 9.6f, 15), join: 4);
        Stripes(c, new(0, -22, -3), -1, 0, 0.9f);
        Apron(c, new(0, -21, 19), new(6.8f, 9, 5));
        foreach (var side in Sides)
        {
            var swing = (step % 2 == 0 ? 5.6f : -5.6f) * side;
            c.Leg(Coat, Snow, 4.3f, new(side * 6, -18, 14), new(side * 5.6f, swing > 0 ? -1.6f : 0, 14 + swing), 1);
            c.Leg(Coat, Snow, 4.8f, new(side * 6.2f, -18, -14), new(side * 6, swing < 0 ? -1.6f : 0, -14 - swing), -2.4f);
        }
        Tail(c, new(0, -27, -23), new(0, -36, -32), new(step * 2, -50, -34), new(3 - step * 3, -62, -30), new(7 - step * 8, -67, -23));
        Band(c, new(0, -31, 19), new(0, -0.8f, 0.6f), 9.4f);
        Head(c, new(0, -39.4f, 24), mood);
    });

    /// <summary>From her middle; she looks along z.</summary>
    private static void Head(Clay c, Vector3 at, CatMood? mood)
    {
        mood ??= CatMood.Stern;
        using var place = c.At(at.X, at.Y, at.Z, mood.Look, mood.Nod, mood.Tilt);
        c.Ball(Coat, default, new Vector3(13.4f, 11, 10.8f));
        var skull = c.Last;
        Vector3 On(float x, float y, float deep) => c.Skin(new(0, y, 0), new(x, 0, 1), skull) * (1 - deep);
        foreach (var side in Sides)
        {
            c.Ball(Coat, new(side * 7.8f, 3.6f, 2.4f), new Vector3(6.8f, 5.6f, 6.4f), join: 3);
            foreach (var (y, wide, thick) in new[] { (0.6f, 16, 3), (3.8f, 18.4f, 3.6f), (7, 15.4f, 3) })
                c.Bend(Coat, thick, 0.7f, 2, new(side * 9, y, 2), new(side * (wide - 2.6f), y + 0.8f, 1.4f), new(side * wide, y + 2.4f, 0.6f));
        }
        c.Bend(Snow, 2, 3.6f, 0.5f, On(0, 1, 0.1f), On(0, -3, 0.16f), On(0, -7.4f, 0.34f));
        foreach (var side in Sides)
        {
            using var ear = c.At(side * 8.2f, -7.2f, -1, side * 14, -4, side * (13 + mood.Ears), 1.1f);
            c.Cut(Coat, side < 0 ? "M-5.6 3L-0.4 -10.6L5.2 3Z" : "M-5.2 3L0.4 -10.6L2.4 -5.6L1.8 -4L3.6 -3L5.6 3Z", 3.2f, 1.1f);
            using (c.At(0, 0.8f, 1.5f, scale: 0.62f))
                c.Cut(Pink, "M-4.8 2.4L0 -9.4L4.8 2.4Z", 1.6f, 0.5f);
        }
        Mouth(c, mood.Mouth);
        foreach (var side in Sides)
            Eye(c, side, mood, On);
    }

    private static void Mouth(Clay c, float open)
    {
        if (open > 0)
        {
            c.Ball(Throat, new(0, 6.4f + open * 1.6f, 8), new Vector3(4.6f, 2 + open * 3.4f, 4.4f));
            c.Ball(Tongue, new(0, 7.4f + open * 3, 10), new Vector3(2.8f, 1.5f, 3.4f));
        }
        c.Ball(Snow, new(0, 8 + open * 5, 7.6f), new Vector3(4, 2.4f, 3.8f), join: open > 0 ? 0 : 1.6f);
        foreach (var side in Sides)
        {
            c.Ball(Snow, new(side * 3, 4, 9.2f), new Vector3(4.2f, 3.3f, 3.8f), join: side < 0 ? 0 : 0.5f);
            if (open > 0)
                c.Rod(White, 0.6f, 0.2f, 0, new(side * 2.6f, 6.4f, 11), new(side * 2.6f, 8.8f, 11));
            for (var i = -1; i <= 1; i++)
                c.Bend(White, 0.22f, 0.1f, 0, new(side * 5, 4 + i * 0.9f, 11.4f), new(side * 14, 2.4f + i * 2.6f, 11.6f), new(side * 21, 5 + i * 4, 9));
        }
        c.Ball(Pink, new(0, 1.8f, 12.6f), new Vector3(2, 1.4f, 1.1f));
    }

    private static void Eye(Clay c, int side, CatMood mood, Func<float, float, float, Vector3> on)
    {
        if (mood.IsBlissful || mood.Lids >= 1)
        {
            var way = mood.IsBlissful ? -1 : 1;
            c.Bend(Black, 0.6f, 0.6f, 0, [.. new[] { -1f, -0.5f, 0, 0.5f, 1 }.Select(x => on(side * 0.56f + x * 0.27f, -1.6f + way * (1 - x * x) * 1.9f, 0))]);
            return;
        }
        var at = on(side * 0.56f, -1.8f, 0.06f);
        using var place = c.At(at.X, at.Y, at.Z, side * 22, -4);
        c.Ball(Black, default, new Vector3(4.1f, 3.9f, 1.5f));
        c.Ball(Iris, new(0, 0, 0.4f), new Vector3(3.6f, 3.4f, 1.7f));
        c.Ball(Black, new(0, 0.1f, 1.3f), new Vector3(0.8f + mood.Pupils * 1.7f, 2.8f, 1.1f));
        c.Ball(White, new(-1.1f, -0.4f, 2.2f), 0.75f);
        if (mood.Lids < 0.1f)
            return;
        c.Ball(Coat.Lit(-0.1f), default, new Vector3(4.3f, 4.1f, 2.8f));
        using var open = c.At(0, -4.1f + 8.2f * mood.Lids, 0, 0, 0, side * (2 - 16 * mood.Slant));
        c.Block(Coat.Lit(-0.1f), new(0, 10, 0), new(20, 20, 20), 0.1f, cut: true);
    }

    /// <summary>White, and always clean.</summary>
    private static void Apron(Clay c, Vector3 at, Vector3 size)
    {
        c.Ball(Snow, at, size, join: 1.4f);
        foreach (var (x, y) in new[] { (-0.6f, 0.5f), (0.6f, 0.5f), (0, 0.72f), (-0.8f, -0.1f), (0.8f, -0.1f), (-0.3f, 0.1f), (0.3f, 0.1f) })
            c.Bend(Snow, 2.6f, 0.8f, 1.6f, at + size * new Vector3(x, y - 0.3f, 0.62f), at + size * new Vector3(x * 1.1f, y, 0.84f), at + size * new Vector3(x * 1.2f, y + 0.3f, 0.9f));
    }

    private static void Stripes(Clay c, Vector3 inside, params float[] along)
    {
        foreach (var z in along)
            c.Bend(Bands, 2.4f, 2.4f, 0.5f, [.. new[] { -1.2f, -0.6f, 0, 0.6f, 1.2f }.Select(x => Vector3.Lerp(c.Skin(inside, new(MathF.Sin(x), -MathF.Cos(x), z)), inside, 0.14f))]);
    }

    /// <summary>The same on her side, when she lies.</summary>
    private static void Flank(Clay c, Vector3 inside, params float[] along)
    {
        foreach (var x in along)
        {
            var from = inside + new Vector3(x, 0, 0);
            c.Bend(Bands, 2.4f, 2.2f, 0.5f, [.. new[] { -0.5f, 0.1f, 0.7f, 1.2f }.Select(turn => Vector3.Lerp(c.Skin(from, new(0.06f, -MathF.Cos(turn), MathF.Sin(turn))), from, 0.15f))]);
        }
    }

    private static void Tail(Clay c, params Vector3[] way)
    {
        var places = Flow(way);
        for (var i = 0; i < places.Length; i++)
        {
            var along = i / (places.Length - 1f);
            c.Ball(along > 0.86f ? Snow : (int)(along * 11) % 2 == 1 ? Bands : Coat, places[i], 3.7f - along * 0.6f, i == 0 ? 0 : 0.8f);
        }
    }

    /// <summary>What doors listen to.</summary>
    private static void Band(Clay c, Vector3 at, Vector3 neck, float radius, bool hasBell = true)
    {
        c.Collar(Material.Brass, at, neck, radius, 1.5f);
        if (!hasBell)
            return;
        var bell = at + Vector3.Normalize(new(0, neck.Z, -neck.Y)) * (radius + 1.6f) + new Vector3(0, 3, 0);
        c.Ball(Material.Brass, bell, 2.7f);
        c.Block(Black, bell + new Vector3(0, 1, 2.2f), new(3, 0.6f, 1.2f), 0.2f);
    }
}
