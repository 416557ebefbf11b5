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
    public static Expression Starves { get; } = Expression.Of(Feeling.Worried) with { Lids = 1, Smile = -2.4f, Nod = 10, Tilt = -14 };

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
        LeftHand = Vector3.Lerp(new(-32, -112, 27), new(-24, -77, 14), lowered), RightHand = Vector3.Lerp(new(-9, -104, 27), new(22, -76, 6), lowered),
    }, (c, pose) =>
    {
        var hand = pose.Fist(-1) + new Vector3(17, 6, 0) * (1 - lowered);        // up, one hand is at the grip, and the other one round the tube
        using (c.At(hand.X, hand.Y, hand.Z, 16 * lowered, 0, -66 * lowered))
            c.Put(Tickler);
    });

    /// <summary>How one queues: both hands at the bowl.</summary>
    /// <param name="with">What he holds; an empty bowl by itself.</param>
    public static Sculpture Queueing(int number = 0, Expression? face = null, Sculpture? with = null) => Number(number).In(Pose.Standing with
    {
        Face = face ?? Sniffs, Look = number % 3 * 9 - 9, Grip = 0.5f, LeftHand = new(-11, -98, 18), RightHand = new(11, -98, 18),
    }, (c, pose) => Hold(c, (pose.Fist(-1) + pose.Fist(1)) / 2 + new Vector3(0, 3, 2), with ?? GateFinds.TinBowl));

    /// <summary>To his soup, with the tickler like a spoon. Two steps make a walk.</summary>
    public static Sculpture Walking(int step) => Number(3).In(Pose.Walking with
    {
        Face = Sniffs, LeftFoot = step == 0 ? Pose.Walking.LeftFoot : (new(-7, -13, -19), 34), RightFoot = step == 0 ? Pose.Walking.RightFoot : (new(7, -8, 17), 0),
        RightHand = new(23, -112, 22), RightGrip = 0.9f,
    }, (c, pose) =>
    {
        var hand = pose.Fist(1);
        using (c.At(hand.X, hand.Y, hand.Z, 0, 0, 80))
            c.Put(Tickler);
    });

    /// <summary>As fast as one runs with a bowl. Steps 0 to 2 make a run; he comes towards the viewer, so turn him.</summary>
    public static Sculpture Running(int step, Expression? face = null) => Puppets.Guard.In(Pose.Run[step] with
    {
        Face = face ?? Wonders, Lean = 9, Wind = 0, RightHand = new(22, -112, 24), RightGrip = 0.6f,
    }, (c, pose) => Hold(c, pose.Fist(1) + new Vector3(2, -1, 6), GateFinds.TinBowl));

    /// <summary>"Miss?" One hand is up with his spoon, as at school, the other one holds his bowl.</summary>
    public static Sculpture Asking(Expression? face = null) => Puppets.Guard.In(Pose.Standing with
    {
        Face = face ?? Wonders, LeftHand = new(-29, -148, 16), LeftElbow = new(-1, 0.9f, 0), LeftGrip = 0.9f, RightHand = new(19, -100, 24), RightGrip = 0.6f, Look = -8,
    }, (c, pose) =>
    {
        Hold(c, pose.Fist(1) + new Vector3(1, -1, 6), GateFinds.TinBowl);
        Hold(c, pose.Fist(-1) + new Vector3(0, 5, 0), Finds.Spoon);
    });

    /// <summary>In a deckchair, which is a part of him by now.</summary>
    /// <param name="holds">In his right hand.</param>
    /// <param name="fans">How far that hand has come, from 0 to 1.</param>
    /// <param name="offers">His left hand gives something away.</param>
    public static Sculpture InDeckchair(Expression face, Sculpture holds, float fans = 0, bool offers = false, int number = 5) => new(c =>
    {
        c.Put(Furniture.DeckChair);
        c.Put(Number(number).In(Pose.Sitting with
        {
            Hips = new(0, -41, 8), Lean = -33, Face = face, IsLeaning = false, LeftFoot = (new(-12, -8, 66), -16), RightFoot = (new(13, -8, 62), -10),
            LeftHand = offers ? new(-31, -72, 33) : new(-23, -44, 32), LeftGrip = offers ? 0.7f : 0.3f, RightHand = new(15 + fans * 5, -76 - fans * 7, 24 + fans * 5), RightGrip = 0.8f, Nod = 18,
        }, (clay, pose) =>
        {
            var hand = pose.Fist(1) + new Vector3(0, -2, 3);
            using (clay.At(hand.X, hand.Y, hand.Z, roll: fans * 16))
                clay.Put(holds);
        }));
    });

    /// <summary>Where his left hand is then.</summary>
    public static Vector3 Offer { get; } = new(-33, -79, 39);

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
        c.Rod(copper, 2.3f, 2.7f, 0, new(-20, -6, 0), new(14, -6, 0));
        foreach (var x in new[] { -8f, 12 })
            c.Rod(Brass, 3.6f, 3.6f, 0, new(x - 1, -6, 0), new(x + 1, -6, 0));
        for (var i = 0; i < 5; i++)
            c.Rod(Steel, 3 - i * 0.16f, 3 - i * 0.16f, 0, new(-22.4f - i * 2.2f, -6, 0), new(-23.2f - i * 2.2f, -6, 0));
        foreach (var (i, colour) in new SKColor[] { new(240, 110, 130), new(250, 206, 96), new(96, 190, 196) }.Index())
            using (c.At(-32, -6, i - 1, roll: -90 + (i - 1) * 28, scale: 1.5f))
            {
                c.Cut(Cloth(colour), "M0 0C6 -6 8 -18 1 -30C-7 -20 -7 -7 0 0Z", 1.8f, 0.7f);
                c.Bend(White, 0.7f, 0.3f, 0, new(0, 2, 0.9f), new(0.6f, -14, 1.1f), new(1, -27, 0.8f));
            }
    });

    /// <summary>Head and shoulders of one of the four who share the centre door: by his beard, his moustache, his glasses or his cook's hat. The middle of his face is the place given; 44 high.</summary>
    public static Sculpture Face(int who) => new(c =>
    {
        var man = who == 3 ? Puppets.Cook with { Clothes = Puppets.Guard.Clothes, Sleeves = Puppets.Guard.Sleeves, Over = null, Girth = 1, Age = 1.2f } : Number(new[] { 4, 1, 2 }[who]) with { Size = 1, Head = (clay, him) => Wears(clay, him, who) };
        using (c.At(0, 157, 0))
            c.Put(man.In(Pose.Standing, (clay, pose) => clay.CutBelow(pose.Neck.Y + 8)));
    });

    private static void Wears(Clay c, Puppet him, int who)
    {
        Puppets.Guard.Head(c, him);
        switch (who)
        {
            case 0:
                c.Ball(him.Hair, new(0, 16, 6), new Vector3(9.4f, 7.6f, 7.4f));
                foreach (var side in AnimalParts.Sides)
                    c.Ball(him.Hair, new(side * 8.6f, 10.6f, 6), new Vector3(4, 6.4f, 5.4f), join: 2);
                break;
            case 1:
                foreach (var side in AnimalParts.Sides)
                    c.Bend(him.Hair, 2.2f, 0.8f, 0, new(side * 0.8f, 6.8f, 13.6f), new(side * 5, 7.6f, 13), new(side * 10.4f, 4, 11.4f), new(side * 12.4f, 0.4f, 11));
                break;
            default:
                foreach (var side in AnimalParts.Sides)
                {
                    c.Ring(Dark, new(side * 5.2f, -0.4f, 13.8f), 4.3f, 0.8f);
                    c.Rod(Dark, 0.7f, 0.7f, 0, new(side * 9.4f, -0.8f, 13), new(side * 12.8f, -0.6f, 4));
                }
                c.Rod(Dark, 0.7f, 0.7f, 0, new(-1.2f, -0.8f, 14.4f), new(1.2f, -0.8f, 14.4f));
                break;
        }
    }
}
