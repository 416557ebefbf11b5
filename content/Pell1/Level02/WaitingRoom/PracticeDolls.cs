/*
 * Models the practice doll twice in clay, once without air and once pumped up. Both builders shape
 * the body and call Head within a moved frame, where the depth they pass decides how far the face
 * stands out. Buttons and face are set on the surface that Skin finds, so the shape beneath has to
 * be added first. In these coordinates y grows downwards and the floor is y = 0.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The sewn doll that Oriska practises on. Without air it lies like a letter; pumped up, it sits.</summary>
internal static class PracticeDolls
{
    private static readonly Material Linen = new(new(244, 204, 192), Grain.Cloth, 0.4f, 0.4f),
        Shirt = new(new(122, 194, 168), Grain.Cloth, 0.4f, 0.4f), Thread = new(new(196, 70, 92), Grain.Cloth),
        Gauze = new(new(228, 222, 210), Grain.Cloth), Felt = new(new(58, 158, 92), Grain.Cloth, 0.4f, 0.4f);

    public static Sculpture Flat { get; } = new Sculpture(c =>
    {
        c.Bend(Shirt, 1.1f, 1.3f, 0, new(7, -1.2f, 1.6f), new(11, -1.8f, 2.4f), new(15, -1.3f, 2));
        c.Bend(Shirt, 1.1f, 1.3f, 0, new(7, -1.2f, -1.8f), new(11, -1.4f, -2.6f), new(14.4f, -1.6f, -3));
        foreach (var (x, z) in new[] { (15.4f, 2f), (14.8f, -3) })
            c.Ball(Thread, new(x, -1.5f, z), new Vector3(1.6f, 1.5f, 1.9f));
        c.Ball(Shirt, new(1, -1.5f, 0), new Vector3(8, 1.6f, 4.6f));
        c.Ball(Shirt, new(-2, -2, 0.6f), new Vector3(4, 1.3f, 3.4f), join: 1);
        c.Bend(Linen, 1, 0.9f, 0, new(-4, -1.6f, 4), new(-1, -1.4f, 6.4f), new(3, -1.2f, 6));
        // The doll is lying, so its buttons are sought upwards and a little to the front.
        foreach (var x in new[] { -3.4f, 5.4f })
            Button(c, new(x, -1.6f, 1.4f), new(0, -1, 0.5f));
        c.Rod(Linen, 1.3f, 1.3f, 0, new(-9, -2.2f, 0.4f), new(-5, -1.7f, 0.2f));
        using (c.At(-10.6f, -3.4f, 0.4f, 0, -48, -38))
            Head(c, 1.7f);
    }).Seen(0, 16);

    public static Sculpture Sitting { get; } = new Sculpture(c =>
    {
        // A middle of -7.6 with a half height of 7.6 rests the body on y = 0.
        c.Ball(Shirt, new(0, -7.6f, 0), new Vector3(6.6f, 7.6f, 5.4f));
        // Gives three buttons, at -11.6, -8.9 and -6.2; the next, -3.5, ends the loop.
        for (var y = -11.6f; y < -6; y += 2.7f)
            Button(c, new(0, y, 0), Vector3.UnitZ);
        // The side mirrors x and leaves y and z alone, so one set of numbers makes both legs and
        // both arms.
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Shirt, 2.5f, 2.3f, 0, new(side * 3.4f, -2.8f, 2), new(side * 5.4f, -2.6f, 8), new(side * 6.6f, -2.6f, 12));
            c.Ball(Thread, new(side * 6.8f, -3.6f, 13), new Vector3(2.9f, 3.8f, 2.4f));
            c.Bend(Linen, 1.9f, 1.7f, 0, new(side * 5.4f, -12.4f, 0), new(side * 8.6f, -9.4f, 2), new(side * 8.2f, -5.6f, 5.6f));
            c.Ball(Linen, new(side * 8, -4.8f, 6.2f), 1.9f, join: 0.6f);
        }
        using (c.At(0, -17.8f, 0.4f))
            Head(c, 4.6f);
        // Lifted 0.1 off the shirt, so that the two surfaces do not coincide.
        c.Patch(Gauze, Thread, c.Skin(new(-3.2f, -8.6f, 0), Vector3.UnitZ) + new Vector3(0, 0, 0.1f), 2.6f, turn: -34);
    }).Seen(14, 10);

    /// <summary>Its smile, frill and cap.</summary>
    /// <param name="deep">From the middle to the nose: little without air.</param>
    private static void Head(Clay c, float deep)
    {
        c.Ball(Linen, default, new Vector3(5, 4.7f, deep));
        // Flat passes 1.7 and gets no frill; Sitting passes 4.6 and gets 14 beads.
        for (var i = 0; i < 14 && deep > 2; i++)       // pressed flat, a frill would look like an arm
        {
            // SinCos gives the sine first, so x starts at 0 and z at 1: the ring begins at the
            // front.
            var (x, z) = MathF.SinCos(i * MathF.Tau / 14);
            c.Ball(Gauze, new(x * (2.4f + deep * 0.25f), 4.1f, z * deep * 0.8f), new Vector3(1.1f, 0.5f, 1.1f),
                join: i == 0 ? 0 : 0.3f);
        }
        foreach (var side in new[] { -1, 1 })
        {
            var eye = c.Skin(new(side * 1.9f, -0.4f, 0), Vector3.UnitZ);
            c.Ball(Dark, eye, new Vector3(0.7f, 0.8f, 0.3f));
            c.Ball(White, eye + new Vector3(-0.2f, -0.25f, 0.26f), 0.24f);
        }
        // With y growing downwards, 2.6 in the middle against 1.6 at the ends makes the corners of
        // the mouth turn up.
        c.Bend(Thread, 0.24f, 0.24f, 0, [.. new[] { (-2f, 1.6f), (-1, 2.3f), (0, 2.6f), (1, 2.3f), (2, 1.6f) }
            .Select(at => c.Skin(new(at.Item1, at.Item2, 0), Vector3.UnitZ))]);
        using (c.At(0, -3.1f, 0, 0, 0, -8))
        {
            c.Ball(Felt, default, new Vector3(4.7f, 2.7f, deep));
            // Asked after the felt is added, so the cross lands on the front of the cap, whatever
            // deep is.
            var front = c.Skin(default, Vector3.UnitZ);
            c.Block(Thread, front, new(2.2f, 0.7f, 0.5f), 0.15f);
            c.Block(Thread, front, new(0.7f, 2.2f, 0.5f), 0.15f);
        }
    }

    private static void Button(Clay c, Vector3 inside, Vector3 way) => c.Ball(Thread, c.Skin(inside, way), 0.7f);
}
