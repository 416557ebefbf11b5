using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>Bert Too. He guards twelve screens, and paints what is on them. His back is as broad as the mountain.</summary>
internal static class PaintingGuard
{
    private static readonly Material Jacket = new(new(232, 126, 62), Grain.Cloth, 1.4f, 1), Braces = Cloth(new(70, 92, 138)), Trousers = Cloth(new(82, 84, 112)), Felt = Cloth(new(206, 70, 52));

    private static Puppet Himself { get; } = new((c, j) => c.Garment(Jacket, 1, 0, (j.Back(54), 8, 7.6f), (j.Back(45), 19, 13), (j.Back(28), 24, 21), (j.Back(10) + new Vector3(0, 0, 2), 27, 26), (j.Back(-8), 25, 24)), (c, him) =>
    {
        foreach (var side in AnimalParts.Sides)        // what is left of his hair
            c.Ball(him.Hair, new(side * 11, -1, -3), new Vector3(4.6f, 7, 8), 2);
        c.Ball(him.Hair, new(0, -1, -9), new Vector3(10, 7, 5), 2);
        foreach (var side in AnimalParts.Sides)
            c.Bend(him.Hair, 2.6f, 1, 0, new(side * 0.6f, 5.6f, 14.6f), new(side * 5, 7.4f, 14), new(side * 9.4f, 5, 12));
        using (c.At(0, -8 - him.Jump, -0.6f, 0, 4, -6))
        {
            c.Turned(Felt, "M0 0L15 0C15.6 -4 10 -8 0 -8.6Z", 0.8f);
            c.Turned(Felt.Lit(-0.2f), "M0 2L14 2L16.4 0L16 -1L0 -1Z", 0.5f);
            c.Ball(GuardroomClay.Milk, new(0, -10.4f, 0), 3);
        }
    })
    {
        Sleeves = Jacket, Legs = Trousers, Shoes = Hide, Hair = new(new(152, 104, 72), Grain.Wood, 1, 0.8f), Girth = 1.45f, Age = 1.5f, Tired = 0.15f, Size = 1.04f, Over = (c, j) =>
        {
            c.Garment(Trousers, 0, 0, (j.Back(15) + new Vector3(0, 0, 1.6f), 27.4f, 26.2f), (j.Back(10) + new Vector3(0, 0, 2), 28.4f, 27.4f), (j.Back(-9), 26.6f, 25.6f));
            foreach (var side in AnimalParts.Sides)
            {
                c.Bend(Braces, 1.5f, 1.5f, 0, [.. new[] { (12f, 0.36f), (20, 0.14f), (32, -0.22f), (42, -0.6f), (47, -0.8f) }.Select(at => c.Skin(j.Back(at.Item1), new(side * at.Item2, 0, -1)))]);
                c.Bend(Braces, 1.5f, 1.5f, 0, [.. new[] { (12f, 0.5f), (26, 0.56f), (40, 0.7f), (47, 0.9f) }.Select(at => c.Skin(j.Back(at.Item1), new(side * at.Item2, 0, 1)))]);
                c.Ball(Brass, c.Skin(j.Back(12), new(side * 0.5f, 0, 1)), new Vector3(2.2f, 2.2f, 1.4f));
            }
            foreach (var (high, aside, colour) in new[] { (23f, 0.2f, new SkiaSharp.SKColor(150, 120, 190)), (24, -0.3f, new(112, 170, 196)), (33, -0.1f, new(246, 206, 96)) })
                c.Blush(Jacket, colour, c.Skin(j.Back(high), new(aside, 0, 1)), 2.8f);
        },
    };

    private static readonly Pose Seated = Pose.Sitting with
    {
        Hips = new(0, -56, -6), Lean = 3, IsLeaning = false, LeftFoot = (new(-16, -8, 30), 0), RightFoot = (new(16, -8, 30), 0), RightHand = new(25, -82, 24), LeftHand = new(-27, -108, 29), Grip = 0.8f,
    };

    /// <summary>From behind: the brush goes to the easel beside him.</summary>
    public static Sculpture AtWork { get; } = Himself.In(Seated with { LeftHand = new(-33, -112, 26), Look = -16, Face = Feeling.Calm }, Tools);

    /// <summary>He looks past his brush at the mountain.</summary>
    public static Sculpture Paints { get; } = Himself.In(Seated with { Look = -12, Nod = 4, Face = Expression.Of(Feeling.Calm) with { Brows = 1.4f, Gaze = new(-0.6f, 0) } }, Tools);

    /// <summary>He only wanted to wipe his brow.</summary>
    public static Sculpture Wipes { get; } = Himself.In(Seated with { RightHand = new(19, -111, 25), RightElbow = new(1, 0.4f, -0.2f), Look = 4, Nod = 8, Face = Expression.Of(Feeling.Calm) with { Lids = 1 } }, (c, pose) =>
    {
        Brush(c, pose);
        var hand = pose.Fist(1);
        using (c.At(hand.X - 7, hand.Y - 1, hand.Z - 1, 10, 66, 14, 0.62f))
            GuardroomFinds.Towel(c, isDamp: true);
    });

    /// <summary>It's the best he ever did.</summary>
    /// <param name="high">How far his tears have come.</param>
    public static Sculpture Weeps(int high) => Himself.In(Seated with
    {
        LeftHand = new(-19, -84, 31), RightHand = new(19, -84, 31), Look = 0, Tilt = 8, Nod = -4,
        Face = Expression.Of(Feeling.Glad) with { Frown = -2.8f, Lids = 0.5f, Gape = 3.6f },
    }, (c, pose) =>
    {
        using (c.At(0, -66, 38, 0, -8))
            c.Put(Watercolours.Sheet(46));
        using (c.OnHead(pose))
            foreach (var side in AnimalParts.Sides)
            {
                var tear = Glass(new(132, 196, 236));
                c.Bend(tear, 1.1f, 1.4f, 0, new(side * 5.6f, 1, 14.4f), new(side * 8, 5, 13.8f), new(side * 9, 10, 11.6f));
                for (var i = 0; i < 3; i++)        // like a fountain
                    c.Ball(tear, new(side * (12 + i * 4.6f), 3 - i * (5 - high * 2.4f) + i * i * (2 + high), 13 + i), new Vector3(1.3f, 1.9f, 1.3f));
            }
    });

    private static void Tools(Clay c, Pose pose)
    {
        Brush(c, pose);
        var hand = pose.Fist(1);
        using (c.At(hand.X + 2, hand.Y - 2, hand.Z + 4, -20, 66))
        {
            c.Cut(Oak.Lit(0.2f), "M-14 0C-14 -11 -4 -13 5 -11C15 -9 17 2 11 8C6 12 3 5 -2 7C-8 10 -14 7 -14 0Z", 1.4f, 0.4f);
            foreach (var (i, (_, colour)) in Watercolours.Panes.Index())
                c.Ball(Glaze(colour), new(-9 + i * 4, -5 - i % 2 * 2.4f, 0.8f), new Vector3(1.8f, 1.6f, 0.8f));
        }
    }

    private static void Brush(Clay c, Pose pose)
    {
        var hand = pose.Fist(-1);
        c.Rod(Oak, 0.8f, 0.9f, 0, hand + new Vector3(4, 11, 0), hand + new Vector3(-4, -12, 3));
        c.Rod(Brass, 1.1f, 1.1f, 0, hand + new Vector3(-4, -12, 3), hand + new Vector3(-5, -15, 3.6f));
        c.Ball(Glaze(new(142, 108, 180)), hand + new Vector3(-6, -18, 4), new Vector3(1.5f, 3.2f, 1.5f));
    }
}
