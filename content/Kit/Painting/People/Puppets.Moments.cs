/*
 * Shows known figures in single scenes: In takes a pose and a method that models what the moment
 * adds, placed from the fists so that it stays in the hands. Mum off the telephone is a copy of
 * Mum with another Over and Own, and her telephone is a sculpture by itself. These properties are
 * evaluated on each read.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.PuppetClothes;

namespace BrindleCove.Content.Kit;

/// <summary>Moments of their story.</summary>
public static partial class Puppets
{
    /// <summary>No sugar. He is working.</summary>
    public static Sculpture QuorlPoursCoffee =>
        Quorl.In(Pose.Standing with { LeftHand = new(-24, -94, 24), RightHand = new(19, -114, 29), Lean = 4, Grip = 0.8f,
        Look = -10, Nod = 5 }, (c, j) =>
    {
        var (hand, cup) = (j.Fist(1), j.Fist(-1) + new Vector3(6.6f, -5, 1));
        var silver = Steel.Lit(0.25f);
        using (c.At(hand.X, hand.Y, hand.Z + 1, roll: -32))
        {
            c.Bend(Wood, 1.2f, 1.2f, 0, new(-5, -7, 0), new(1, -6, 0), new(1, 4, 0), new(-5, 7, 0));
            using (c.At(-12, 9, 0))
            {
                c.Turned(silver, "M0 0L7 0C10 -5 8 -12 5 -18L0 -18Z", 0.5f);
                c.Turned(silver, "M0 -18L5.6 -18C5 -21 2 -22 0 -22Z", 0.4f);
                c.Ball(Wood, new(0, -23.4f, 0), 1.5f);
                c.Bend(silver, 2.2f, 1.1f, 0, new(-6, -4, 0), new(-11, -8, 0), new(-12, -15, 0), new(-16, -18, 0));
            }
        }
        // The spout's tip, worked out by hand for the frame that has just closed: -12 - 16 and 9 -
        // 18 give (-28, -9), which the roll of -32 degrees turns into about (-28.5, 7). A change
        // to the roll or the spout must be carried over here, or the coffee starts in mid-air.
        var spout = hand + new Vector3(-28.5f, 7, 1);
        c.Bend(Cocoa.Lit(-0.25f), 0.9f, 0.7f, 0, spout, new((spout.X + cup.X) / 2 - 1, spout.Y + 2, cup.Z), cup);
        c.Steam(Linen, cup + new Vector3(-5, -5, 0), 2.4f, 5);
    });

    /// <summary>He stands like a lighthouse, and shines like one.</summary>
    public static Sculpture MaltraveWithLantern =>
        Maltrave.In(Pose.Standing with { LeftHand = new(-9, -86, -17), RightHand = new(37, -153, 10), Grip = 0.9f }, (c, j) =>
    {
        var hand = j.Fist(1);
        using (c.At(hand.X, hand.Y, hand.Z))
        {
            c.Ring(Brass, new(0, 4, 0), 4.6f, 0.7f);
            c.Turned(Slate, "M0 8L2 8L8.4 14L8.4 16L0 16Z", 0.5f);
            c.Turned(Glass.Of(new(170, 255, 190)) with { Glow = 0.8f }, "M0 16L6 16C8 20 8 26 6 30L0 30Z", 0.4f);
            c.Turned(Slate, "M0 30L8.4 30L9 34L0 34Z", 0.5f);
            for (var i = 0; i < 6; i++)
            {
                // The bars stand 60 degrees apart, and the extra 0.5 keeps them from the very
                // front. From 15 to 31 they reach 1 into the hood and 1 into the base.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6 + 0.5f);
                c.Rod(Brass, 0.6f, 0.6f, 0, new(sin * 8, 15, cos * 8), new(sin * 8, 31, cos * 8));
            }
        }
    });

    /// <summary>She has put the receiver down, and both hands are free.</summary>
    public static Puppet MumHasTime => Mum with { Over = MumsApron, Own = Pose.Standing };

    /// <summary>Her telephone on a table: nobody is on it.</summary>
    public static Sculpture MumsTelephone => new(c =>
    {
        // This frame lasts until the lambda ends, so it lifts everything below by 17.
        using var ground = c.At(0, -17, 0);
        Telephone(c);
        c.Rod(Enamel, 1.7f, 1.7f, 0, new(-9, -3.6f, 0), new(9, -3.6f, 0));
        foreach (var side in Sides)
            c.Ball(Enamel, new(side * 10, -1.6f, 0.6f), new Vector3(3.6f, 3.4f, 3.8f), 1);
    });
}
