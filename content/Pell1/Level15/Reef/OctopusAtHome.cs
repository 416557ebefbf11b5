using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>Behind the first door somebody sits in an old net, with a knot in each hand.</summary>
internal static class OctopusAtHome
{
    private static readonly Material Twine = new(new(222, 198, 146), Grain.Cloth, 0.6f, 0.6f);

    /// <summary>From one rope over his head down to the sand, like a lampshade.</summary>
    public static void InNet(Clay c)
    {
        using (c.At(0, 0, 0, scale: 0.86f))
            c.Put(Octopus.InNet);
        Net(c, isWhole: true);
    }

    /// <summary>Only what hangs before him, if it isn't whole: then he can be a picture of his own behind it.</summary>
    public static void Net(Clay c, bool isWhole)
    {
        const int meshes = 10;
        for (var i = 0; i < meshes; i++)
            foreach (var way in new[] { -1, 1 })
                Line(0.7f, [.. Enumerable.Range(0, 9).Select(at => Place((i + way * at * 0.5f) / meshes, at / 8f))]);
        Line(1.8f, [.. Enumerable.Range(0, 25).Select(i => Place(i / 24f + 0.5f, 1))]);
        for (var i = 0; i < 7; i++)
            if (isWhole || Place(i / 7f, 1).Z > 0)
                c.Ball(i % 2 == 0 ? Makings.Glass(new(112, 214, 196)) : new(new(232, 150, 90), Grain.Stone, 0.5f), Place(i / 7f, 1) + new Vector3(0, -2, 0), 4.4f);
        c.Rod(Twine.Lit(0.2f), 2, 2, 0, new(0, -112, 0), new(0, -190, 0));
        c.Ball(Twine.Lit(0.2f), new(0, -113, 0), 4);

        void Line(float thick, Vector3[] way)
        {
            Vector3[] seen = isWhole ? way : [.. way.SkipWhile(at => at.Z < -1.5f).TakeWhile(at => at.Z >= -1.5f)];
            if (seen.Length > 1)
                c.Bend(Twine, thick, thick, 0, seen);
        }

        static Vector3 Place(float turn, float down)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
            var wide = 3 + 57 * MathF.Pow(down, 0.62f);
            return new(sin * wide, -112 + 110 * MathF.Pow(down, 1.35f), cos * wide * 0.62f);
        }
    }

    /// <summary>It lies about him, with its floats on it.</summary>
    public static void SunkNet(Clay c)
    {
        for (var i = 0; i < 16; i++)
            foreach (var way in new[] { -1, 1 })
                c.Bend(Twine.Lit(way * 0.05f), 0.9f, 0.9f, 0, [.. Enumerable.Range(0, 7).Select(at => Ground((i + way * at * 0.4f) / 16, at / 6f))]);
        for (var i = 0; i < 7; i++)
            c.Ball(i % 2 == 0 ? Makings.Glass(new(112, 214, 196)) : new(new(232, 150, 90), Grain.Stone, 0.5f), Ground(i / 7f, 1) + new Vector3(0, -2.4f, 0), 4.4f);

        static Vector3 Ground(float turn, float far)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
            return new(sin * (34 + 44 * far) + MathF.Sin(turn * 20) * 4, -1.4f - 3 * MathF.Abs(MathF.Sin(turn * 17 + far * 5)) * (1 - far * 0.6f), cos * (10 + 22 * far));
        }
    }

    /// <summary>He looks out, and would like to know who that was.</summary>
    public static void AtDoor(Clay c) => c.Put(Octopus.ShakingHands);
}
