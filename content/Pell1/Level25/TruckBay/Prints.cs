/*
 * Models six kinds of muddy print in clay and lays them out as tracks. Leave shapes one upright
 * print around the origin of the current place, and Walk calls it once per step after tipping that
 * place flat. The footprints lock calls Leave directly for its columns and the tailgate uses Walk,
 * so a changed shape alters clue and puzzle alike.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Who has walked somewhere.</summary>
internal enum Print { Paw, Boot, ThreeToes, EightRounds, Hoof, Hand }

/// <summary>What muddy feet leave behind. Each is about 20 high, faces the viewer, and its toes point up.</summary>
internal static class Prints
{
    public static readonly Material Mud = new(new(96, 66, 58), Grain.None, 1, 0.5f, 0.25f);

    public static void Leave(Clay c, Print whose, Material m, float thick = 0.8f)
    {
        void Pad(float x, float y, float wide, float high, float roll = 0)
        {
            using var place = c.At(x, y, 0, roll: roll);
            c.Ball(m, default, new Vector3(wide, high, thick));
        }

        switch (whose)
        {
            case Print.Paw:
                Pad(0, 4, 5.4f, 4.6f);
                // The roll is three times X, so the outer toes lean by 19.2 and the inner ones by
                // 7.2, mirrored left and right.
                foreach (var (x, y) in new[] { (-6.4f, -2f), (-2.4f, -6.4f), (2.4f, -6.4f), (6.4f, -2) })
                    Pad(x, y, 2, 2.9f, x * 3);
                break;
            case Print.Boot:
                c.Cut(m, "M0 -10C4.4 -10 5.4 -6 4.6 -2C4 1 3.4 2 3.2 3.4L-3.2 3.4C-3.4 2 -4 1 -4.6 -2C-5.4 -6 -4.4 -10 0 -10Z", thick * 1.6f, 0.4f);
                c.Cut(m, "M-3.2 5L3.2 5C3.6 8.4 2.4 10.4 0 10.4C-2.4 10.4 -3.6 8.4 -3.2 5Z", thick * 1.6f, 0.4f);
                break;
            case Print.ThreeToes:
                Pad(0, 5, 2.6f, 2.6f);
                foreach (var x in new[] { -7f, 0, 7 })
                    c.Bend(m, 1.7f, 0.8f, 0.6f, new(0, 4, 0), new(x * 0.6f, -2, 0), new(x, x == 0 ? -10 : -7, 0));
                c.Bend(m, 1.4f, 0.7f, 0.6f, new(0, 5, 0), new(0.6f, 10, 0));
                break;
            case Print.EightRounds:
                for (var i = 0; i < 8; i++)
                {
                    // Half of the 45 degree spacing is about 0.39 radians, so the rings straddle
                    // the axes instead of sitting on them: the first is near 22.5 degrees.
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8 + 0.39f);
                    using var place = c.At(sin * 7.6f, cos * 7.6f, 0);
                    c.Ring(m, default, 1.7f, 0.75f);
                }
                break;
            case Print.Hoof:
                foreach (var side in AnimalParts.Sides)
                    c.Cut(m, side < 0 ? "M-1 8.4C-6.4 8.4 -7.4 3 -6 -2C-5 -6 -2.6 -9 -1 -9.4Z" : "M1 8.4C6.4 8.4 7.4 3 6 -2C5 -6 2.6 -9 1 -9.4Z", thick * 1.6f, 0.5f);
                break;
            case Print.Hand:
                Pad(0, 4.4f, 6, 5.6f);
                foreach (var (x, y, roll) in new[] { (-5f, -4f, -16f), (-1.7f, -6, -5), (1.8f, -6, 5), (5.2f, -3.8f, 16) })
                    Pad(x, y, 1.5f, 4.4f, roll);
                Pad(7.6f, 3, 1.6f, 4, 58);
                break;
        }
    }

    /// <summary>Mud on the boards of a ramp or a floor: they lead away from the viewer.</summary>
    public static void Walk(Clay c, Print whose, params (float X, float Z, float Turn)[] steps)
    {
        // The -90 tips the upright print onto the boards, toes away from the viewer. Steps
        // alternate between a light of 0 and 0.05, so neighbouring prints differ slightly.
        foreach (var (i, (x, z, turn)) in steps.Index())
            using (c.At(x, 0, z, turn, -90))
                Leave(c, whose, Mud.Lit(i % 2 * 0.05f), 0.7f);
    }
}
