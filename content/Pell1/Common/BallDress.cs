using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>What one wears on Midsummer Eve: a mask, something around the neck, a bow, and feathers. <c>Puppets.Velmira.In(pose, BallDress.Swallow)</c> is the eighth guest.</summary>
public static class BallDress
{
    private static readonly Material Wing = Glaze(new(46, 72, 134)), Quill = Glaze(new(74, 116, 172)), Breast = Glaze(new(236, 226, 206)), Throat = Glaze(new(206, 96, 52));

    /// <summary>It flies down to her nose: wings over her eyes, its tail on her forehead. 0 is between the eyes.</summary>
    public static Sculpture SwallowMask { get; } = new(c =>
    {
        c.Cut(Wing, "M0 9L2.6 5.4C6 7 10.4 6 12.4 2.4C16 0 20 -5 24 -12C18 -10 12 -8.4 8 -7.2C5 -6.6 3.2 -7.4 2.6 -9L6.6 -20L0 -13.4L-6.6 -20L-2.6 -9C-3.2 -7.4 -5 -6.6 -8 -7.2C-12 -8.4 -18 -10 -24 -12C-20 -5 -16 0 -12.4 2.4C-10.4 6 -6 7 -2.6 5.4Z", 1.8f, 0.6f);
        Eyes(c, Wing);
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 3; i++)
                c.Feather(Quill.Lit(i * 0.05f), new(side * (8.6f + i * 1.4f), -4.6f + i * 2.2f, 1), new(side * (22 - i * 3.2f), -10.4f + i * 3.6f, 1), Vector3.UnitZ, 1.3f);
        c.Ball(Breast, new(0, -4.4f, 1.2f), new Vector3(2, 4.6f, 1.4f));
        c.Ball(Wing, new(0, 1.4f, 1.6f), new Vector3(2.3f, 3, 1.9f));
        c.Ball(Throat, new(0, 3.8f, 1.9f), new Vector3(1.7f, 1.6f, 1.5f));
        c.Rod(AnimalParts.Black, 1, 0.25f, 0, new(0, 5.4f, 2), new(0, 9.4f, 2.8f));
    });

    /// <summary>Seven little keys, none of which fits anything. 0 is the pit of the neck.</summary>
    public static Sculpture LittleKeys { get; } = Necklace(Brass, 7, (c, i) =>
    {
        var m = i % 2 == 0 ? Brass.Lit(0.1f) : Steel.Lit(0.16f);
        c.Ring(m, new(0, 1.6f, 0), 1.3f, 0.5f);
        c.Rod(m, 0.6f, 0.6f, 0, new(0, 2.8f, 0), new(0, 7.6f, 0));
        c.Block(m, new(1, 7, 0), new(2, 1, 0.9f), 0.2f);
        c.Block(m, new(0.8f, 5.2f, 0), new(1.6f, 0.8f, 0.9f), 0.2f);
    });

    public static Sculpture RedBow { get; } = Bow(Cloth(new(214, 46, 44)));

    /// <summary>Three rows of feathers, the last one white. It hangs by its neck.</summary>
    public static Sculpture Cape { get; } = new(c =>
    {
        c.Garment(Wing.Lit(-0.2f), 1.4f, 0, (new(0, -2, 0), 8.8f, 8.6f), (new(0, 4, 0), 17.2f, 12.6f), (new(0, 14, 0), 21.8f, 16.6f), (new(0, 27, 0.4f), 23.6f, 18.4f));
        var rows = new[] { (High: 20f, Long: 15f, Wide: 22.6f, Deep: 17.4f, Colour: Breast), (10, 15, 20.6f, 15.4f, Wing), (1, 14, 15.2f, 11.8f, Quill) };
        foreach (var (row, (high, length, wide, deep, colour)) in rows.Index())
            for (var i = 0; i < 20; i++)
            {
                var (sin, cos) = MathF.SinCos((i + row * 0.5f) * MathF.Tau / 20);
                var from = new Vector3(sin * wide, high, cos * deep);
                c.Feather(colour.Lit(i % 3 * 0.05f), from, from + new Vector3(sin * 3.4f, length, cos * 2.6f), new(sin, 0, cos), 3.5f);
            }
        c.Hoop(Brass, -2.4f, 8.2f, 0.9f);
    });

    /// <summary>Mask, little keys, red bow, and the cape.</summary>
    public static void Swallow(Clay c, Pose pose) => Wear(c, pose, SwallowMask, LittleKeys, RedBow);

    /// <summary>Whatever of it she wears.</summary>
    public static void Wear(Clay c, Pose pose, Sculpture? mask = null, Sculpture? necklace = null, Sculpture? bow = null, bool cape = true)
    {
        using (c.At(pose.Neck.X, pose.Neck.Y, pose.Neck.Z, 0, pose.Lean))
        {
            if (cape)
                c.Put(Cape);
            if (necklace is not null)
                c.Put(necklace);
        }
        using (c.OnHead(pose))
        {
            if (mask is not null)
                using (c.At(0, 0.6f, 14.6f))
                    c.Put(mask);
            if (bow is not null)
                using (c.At(10.8f, -16.4f, 3, 16, 0, 24))
                    c.Put(bow);
        }
    }

    /// <summary>Two holes to look through, with a rim of brass.</summary>
    public static void Eyes(Clay c, Material mask)
    {
        foreach (var side in AnimalParts.Sides)
            c.Ball(mask, new(side * 5.3f, 0, 0), new Vector3(3.5f, 2.7f, 6), 0.3f, cut: true);
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 12; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
                c.Ball(Brass, new(side * 5.3f + sin * 3.9f, cos * 3.1f, 1), 0.5f);
            }
    }

    /// <summary>A cord over the feathers, and what hangs from it.</summary>
    public static Sculpture Necklace(Material cord, int count, Action<Clay, int> pendant) => new(c =>
    {
        c.Bend(cord, 0.5f, 0.5f, 0, [.. Enumerable.Range(0, 13).Select(i => On(i / 12f))]);
        for (var i = 0; i < count; i++)
        {
            var at = On((i + 1.5f) / (count + 2));
            using (c.At(at.X, at.Y, at.Z + 0.8f, at.X * 2.4f, -16, -at.X * 1.4f, 1.25f))
                pendant(c, i);
        }
    });

    public static Sculpture Bow(Material m, Action<Clay>? pattern = null) => new(c =>
    {
        c.Bow(m, default, 9);
        pattern?.Invoke(c);
    });

    /// <summary>From one shoulder to the other.</summary>
    private static Vector3 On(float share)
    {
        var (sin, cos) = MathF.SinCos((share - 0.5f) * MathF.PI);
        return new(sin * 14.6f, 1 + cos * 13, 8 + cos * 11.6f);
    }
}
