using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Common;

// What comes out of a bonnet at noon, or from under a lid.
public static partial class Machines
{
    /// <summary>Four loose puffs, the last one nearly gone.</summary>
    /// <param name="drift">How far the wind takes them to the right.</param>
    public static void LooseSteam(this Clay c, Material m, Vector3 from, float size, float drift)
    {
        foreach (var (i, share) in new[] { 0.6f, 0.86f, 0.66f, 0.36f }.Index())
        {
            using var puff = c.At(from.X + drift * (i + i * i * 0.5f) * size, from.Y - i * 1.72f * size, from.Z, roll: i * 40 - 30, scale: size * share);
            c.Ball(m.Lit(i * 0.03f), default, new Vector3(1.05f, 0.7f, 0.7f));
            foreach (var (x, y, radius) in new[] { (-0.75f, 0.16f, 0.5f), (0.7f, 0.1f, 0.56f), (-0.2f, -0.46f, 0.6f), (0.4f, -0.4f, 0.42f) })
                c.Ball(m.Lit(i * 0.03f), new(x, y, 0.1f), radius, join: 0.16f);
        }
    }
}
