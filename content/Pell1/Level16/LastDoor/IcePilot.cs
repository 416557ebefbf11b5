/*
 * Models the pilot as a puppet that can take any pose. Herself joins a quilted suit, drawn from
 * points along the pose's back, with Cap for the head and Collar as what is worn over it.
 * SittingUp is the pose in which the sleeping bag of BehindTheBear shows her awake.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>She has slept behind a bear for six weeks. Leather cap, signal red, and no hurry.</summary>
internal static class IcePilot
{
    /// <summary>
    /// Herself reads Quilt and Leather while it is being set, so these have to stay above it.
    /// </summary>
    private static readonly Material Quilt = new(new(224, 74, 58), Grain.Cloth, 1.2f, 0.8f), Leather = new(new(122, 72, 46), Grain.Leather, 1, 0.6f), Fur = new(new(236, 224, 200), Grain.Cloth, 1, 1.6f);

    public static Puppet Herself { get; } = new((c, j) => c.Garment(Quilt, 0, 0, (j.Back(54), 8, 8), (j.Back(44), 17, 12.4f), (j.Back(20), 17.4f, 13.4f), (j.Back(-5), 17, 13)), Cap)
    {
        Sleeves = Quilt, Legs = Quilt.Lit(-0.1f), Hair = new(new(206, 128, 62), Grain.Wood, 1, 0.8f), Shoes = Leather, Over = Collar,
    };

    /// <summary>Her legs are still in the sleeping bag.</summary>
    public static Pose SittingUp { get; } = new()
    {
        Hips = new(0, -15, 0), LeftFoot = (new(74, -12, -8), 0), RightFoot = (new(76, -12, -14), 0), LeftHand = new(-17, -32, 20), RightHand = new(19, -34, 20), Face = Feeling.Surprised,
    };

    private static void Collar(Clay c, Pose j)
    {
        // A ring of fur around the neck, wherever the pose puts it. The first ball is in front, at
        // 5, and the ring rises to about 1 at the nape.
        for (var i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 11);
            c.Ball(Fur.Lit(i % 2 * -0.06f), j.Neck + new Vector3(sin * 10.4f, 3 + cos * 2, cos * 9 + 1), 4.4f, i == 0 ? 0 : 1.4f);
        }
        // Both ends are looked up on the skin of the posed back, so the rod stays on her front
        // when she leans.
        c.Rod(Material.Brass, 0.9f, 0.9f, 0, c.Skin(j.Back(38), Vector3.UnitZ), c.Skin(j.Back(8), Vector3.UnitZ));
    }

    /// <summary>Its goggles are pushed up. Below it hangs a plait on each side.</summary>
    private static void Cap(Clay c, Puppet her)
    {
        // Hair and plaits are placed before the At below, so they stay on the head when the cap
        // moves.
        c.Ball(her.Hair, new(0, -2, -4), new Vector3(12.6f, 12, 10.6f));
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 5; i++)
                c.Ball(her.Hair.Lit(i % 2 * 0.1f), new(side * (12.6f + i * 0.4f), 12 + i * 3.8f, 5 + i * 0.6f), new Vector3(3.5f, 3, 3.2f), i == 0 ? 0 : 0.5f);
        // Jump lifts the cap with all that is fixed to it, goggles included, since up is negative.
        using var on = c.At(0, -6 - her.Jump, -1, 0, 4);
        c.Ball(Leather, new(0, -3, 0), new Vector3(15, 12.6f, 14.4f));
        c.Ball(Leather, new(0, 6, -6), new Vector3(13.4f, 12, 9), join: 2);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Leather.Lit(0.06f), new(side * 13, 9, 2), new Vector3(3.4f, 9, 6), join: 2);
            c.Ring(Material.Brass, new(side * 6, -6, 13.6f), 4.8f, 1.3f);
            c.Ball(Makings.Glass(new(126, 174, 180)), new(side * 6, -6, 13.4f), new Vector3(4.6f, 4.6f, 2));
        }
        c.Rod(Material.Brass, 0.9f, 0.9f, 0, new(-1.6f, -6, 14.4f), new(1.6f, -6, 14.4f));
    }
}
