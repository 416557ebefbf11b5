using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The signs of the house, raised as on an enamel plate. Guests who can't read the numbers find their bed by
/// them.</summary>
internal static class ClaySigns
{
    /// <param name="size">Half of its height.</param>
    public static void Sign(this Clay c, HouseSign sign, Material m, Vector3 at, float size)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        switch (sign)
        {
            case HouseSign.Sun:
                c.Cut(m, Cog(10, 0.62f, 1, 0.06f), 0.16f, 0.05f);
                c.Ball(m.Lit(0.1f), new(0, 0, 0.04f), new Vector3(0.5f, 0.5f, 0.16f));
                break;
            case HouseSign.Moon:
                c.Cut(m, "M0.5 -1C-1 -1 -1 1 0.5 1C-0.3 0.5 -0.3 -0.5 0.5 -1Z", 0.2f, 0.06f);
                break;
            case HouseSign.Star:
                c.Cut(m, Cog(5, 0.44f, 1, 0.04f), 0.2f, 0.06f);
                break;
            case HouseSign.Cloud:
                c.Ball(m, new(-0.1f, -0.2f, 0), new Vector3(0.5f, 0.5f, 0.12f));
                c.Ball(m, new(-0.56f, 0.12f, 0), new Vector3(0.42f, 0.38f, 0.12f), 0.06f);
                c.Ball(m, new(0.5f, 0.1f, 0), new Vector3(0.46f, 0.4f, 0.12f), 0.06f);
                c.Block(m, new(0, 0.3f, 0), new(1.4f, 0.4f, 0.2f), 0.14f, 0.06f);
                break;
            case HouseSign.Shell:
                for (var i = -2; i <= 2; i++)
                    c.Rod(m, 0.1f, 0.24f, i == -2 ? 0 : 0.04f, new(i * 0.08f, 0.74f, 0),
                        new(i * 0.36f, MathF.Abs(i) * 0.14f - 0.7f, 0));
                c.Block(m, new(0, 0.84f, 0), new(0.7f, 0.24f, 0.2f), 0.08f);
                break;
            case HouseSign.Leaf:
                c.Cut(m, "M0 0.7C-0.9 0.3 -0.7 -0.6 0 -1C0.7 -0.6 0.9 0.3 0 0.7Z", 0.2f, 0.08f);
                c.Rod(m.Lit(-0.4f), 0.06f, 0.04f, 0, new(0, 1, 0.1f), new(0, -0.6f, 0.12f));
                break;
            case HouseSign.Drop:
                c.Cut(m, "M0 -1C0.3 -0.4 0.7 0 0.7 0.36C0.7 0.8 0.36 1 0 1C-0.36 1 -0.7 0.8 -0.7 0.36C-0.7 0 -0.3 -0.4 0 -1Z",
                    0.24f, 0.08f);
                break;
        }
    }
}

internal enum HouseSign
{
    Sun, Moon, Star, Cloud, Shell, Leaf, Drop,
}
