using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>
/// Thirty guards of the sea fort, in one uniform. The first one has the order, the tickler, and later a question. All face the viewer: turn them where they stand.
/// </summary>
internal static class Guards
{
    private static readonly SKColor Rosy = new(238, 184, 148), Brown = new(150, 98, 70), Olive = new(206, 150, 108);

    /// <summary>Smells soup.</summary>
    public static Expression Sniffs { get; } = Expression.Of(Feeling.Calm) with { Lids = 0.9f, Brows = 1.4f, Smile = 1.8f, Nod = -14, Tilt = 5 };

    /// <summary>Has thought of something, and is surprised himself.</summary>
    public static Expression Wonders { get; } = Expression.Of(Feeling.Surprised) with { Frown = -1.8f, Gape = 1.6f, Jump = 1.2f };

    /// <summary>Too hungry for this world.</summary>
    public static Expression Starves { get; } = Expression.Of(Feeling.Worried) with { Lids = 0.5f, Smile = -2.4f, Nod = 10, Tilt = -14 };

    /// <summary>Each has his own size, hair and skin; number 0 is the first one.</summary>
    public static Puppet Number(int number) => number == 0 ? Puppets.Guard : Puppets.Guard with
    {
        Size = 0.9f + number * 7 % 5 * 0.045f,
        Skin = Puppets.Guard.Skin.Of(new[] { Brown, Rosy, Olive }[number % 3]),
        Hair = Puppets.Guard.Hair.Of(new SKColor[] { new(44, 34, 40), new(196, 116, 58), new(170, 166, 164), new(110, 66, 44) }[number % 4]),
        Age = 1 + number % 4 * 0.24f,
    };

    public static Sculpture Standing(Expression face, int number = 0, float look = 0) => Number(number).In(Pose.Standing with { Face = face, Look = look });

    /// <summary>Nobody out. He points it to the left of the picture.</summary>
    /// <param name="lowered">From 0 to 1.</param>
    public static Sculpture WithTickler(Expression face, float lowered = 0) => Puppets.Guard.In(Pose.Standing with
    {
        Face = face, Look = -16, Lean = 3 - 3 * lowered, Grip = 0.9f, LeftFoot = (new(-13, -8, 8), 0),
        LeftHand = Vector3.Lerp(new(-27, -107, 27), new(-24, -77, 14), lowered), RightHand = Vector3.Lerp(new(2, -101, 25), new(22, -76, 6), lowered),
    }, (c, pose) =>
    {
        var (hand, turn) = (pose.Fist(-1), -8 + 74 * lowered);
        using (c.At(hand.X, hand.Y, hand.Z, 16, 0, -turn))
            c.Put(Tickler);
    });

    /// <summary>How one queues: both hands at the bowl.</summary>
    /// <param name="with">What he holds; an empty bowl by itself.</param>
    public static Sculpture Queueing(int number = 0, Expression? face = null, Sculpture? with = null) => Number(number).In(Pose.Standing with
    {
        Face = face ?? Sniffs, Look = number % 3 * 9 - 9, Grip = 0.5f, LeftHand = new(-11, -98, 25), RightHand = new(11, -98, 25),
    }, (c, pose) => Hold(c, (pose.Fist(-1) + pose.Fist(1)) / 2 + new Vector3(0, 3, 4), with ?? GateFinds.TinBowl));

    /// <summary>As fast as one runs with a bowl. Steps 0 to 2 make a run; he comes towards the viewer, so turn him.</summary>
    public static Sculpture Running(int step, Expression? face = null) => Puppets.Guard.In(Pose.Run[step] with
    {
        Face = face ?? Wonders, Lean = 9, Wind = 0, RightHand = new(22, -112, 24), RightGrip = 0.6f,
    }, (c, pose) => Hold(c, pose.Fist(1) + new Vector3(2, -1, 6), GateFinds.TinBowl));

    /// <summary>"Miss?" One hand is up, as at school, the other one holds his bowl.</summary>
    public static Sculpture Asking(Expression? face = null) => Puppets.Guard.In(Pose.Standing with
    {
        Face = face ?? Wonders, LeftHand = new(-28, -172, 5), LeftGrip = 0, RightHand = new(19, -100, 24), RightGrip = 0.6f, Look = -8,
    }, (c, pose) => Hold(c, pose.Fist(1) + new Vector3(1, -1, 6), GateFinds.TinBowl));

    /// <summary>In a deckchair, which is a part of him by now.</summary>
    /// <param name="holds">In his right hand.</param>
    public static Sculpture InDeckchair(Expression face, Sculpture holds, int number = 5) => new(c =>
    {
        c.Put(Furniture.DeckChair);
        c.Put(Number(number).In(Pose.Sitting with
        {
            Hips = new(0, -39, 3), Lean = -30, Face = face, IsLeaning = false, LeftFoot = (new(-12, -8, 62), -16), RightFoot = (new(13, -8, 58), -10),
            LeftHand = new(-23, -44, 32), RightHand = new(15, -76, 24), RightGrip = 0.8f, Nod = 18,
        }, (clay, pose) => Hold(clay, pose.Fist(1) + new Vector3(0, -2, 3), holds)));
    });

    private static void Hold(Clay c, Vector3 at, Sculpture thing)
    {
        using (c.At(at.X, at.Y, at.Z))
            c.Put(thing);
    }

    /// <summary>It has never hurt anybody: a spring, and three feathers at its left end. Its grip is in the middle.</summary>
    public static Sculpture Tickler { get; } = new(c =>
    {
        var copper = Glaze(new(206, 124, 78));
        c.Rod(Oak, 2.4f, 2.8f, 0, new(0, -4, 0), new(3, 8, 0));
        c.Rod(copper, 3.4f, 3.8f, 0, new(-20, -6, 0), new(14, -6, 0));
        foreach (var x in new[] { -18f, -4, 12 })
            c.Rod(Brass, 4.6f, 4.6f, 0, new(x - 1, -6, 0), new(x + 1, -6, 0));
        for (var i = 0; i < 5; i++)
            c.Rod(Steel, 3 - i * 0.16f, 3 - i * 0.16f, 0, new(-22.4f - i * 2.2f, -6, 0), new(-23.2f - i * 2.2f, -6, 0));
        foreach (var (i, colour) in new SKColor[] { new(240, 110, 130), new(250, 206, 96), new(96, 190, 196) }.Index())
            using (c.At(-32, -6, i - 1, roll: -90 + (i - 1) * 24))
            {
                c.Cut(Cloth(colour), "M0 0C6 -6 8 -18 1 -30C-7 -20 -7 -7 0 0Z", 1.8f, 0.7f);
                c.Bend(White, 0.7f, 0.3f, 0, new(0, 2, 0.9f), new(0.6f, -14, 1.1f), new(1, -27, 0.8f));
            }
    });
}
