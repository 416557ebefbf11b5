using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>The watchman of the museum: a moustache, a cap, a spoon.</summary>
internal static class Watchman
{
    /// <summary>How large one of his centimetres is in the yard.</summary>
    public const float Centimetre = 1.76f;

    private static readonly Material Wood = Material.Oak.Of(new(176, 122, 82));

    /// <summary>On his chair, chin on his chest, the spoon still in his hand.</summary>
    public static Sculpture Asleep { get; } = Puppets.Watchman.In(Pose.Sitting with
    {
        Hips = new(0, -58, -6), LeftFoot = (new(-10, -8, 33), 0), RightFoot = (new(12, -8, 36), 0),
        LeftHand = new(-13, -65, 27), RightHand = new(19, -74, 24), LeftGrip = 0.2f, RightGrip = 0.7f, IsLeaning = false, Nod = 24, Look = 6, Tilt = 8,
        Face = Expression.Of(Feeling.Glad) with { Lids = 1, Gape = 0, Nod = 0, Tilt = 0 },
    }, (c, pose) =>
    {
        using (c.At(0, 0, 0, scale: 0.93f))                                 // low enough for his short legs
            Chair(c);
        Spoon(c, pose.RightHand);
        using (c.At(pose.Neck.X, pose.Neck.Y - 1, pose.Neck.Z, 0, 84))      // his collar is turned up against the night
            c.Ring(Makings.Cloth(new(44, 62, 118)), default, 7.4f, 3.4f);
        using var head = c.OnHead(pose);
        c.Ball(Puppets.Watchman.Hair, new(0, 6, -2.8f), new Vector3(10.9f, 13.4f, 9));
    }).Seen(18, 8);

    /// <summary>He runs after something small, to the left, and still has his spoon.</summary>
    public static Sculpture Running(int step) =>
        Puppets.Watchman.In(Pose.Run[step], (c, pose) => Spoon(c, pose.RightHand)).Seen(-44);

    /// <summary>He has caught it.</summary>
    public static Sculpture WithCar { get; } = Puppets.Watchman.In(Pose.Standing with
    {
        LeftHand = new(-13, -104, 25), RightHand = new(13, -104, 25), Grip = 0.5f, Nod = 10, Face = Feeling.Glad,
    }, (c, _) =>
    {
        using (c.At(0, -106, 33, 20))
            c.Put(MuseumThings.ToyCar);
    }).Seen(34);

    /// <summary>He brings something to sit on.</summary>
    public static Sculpture WithChair { get; } = Puppets.Watchman.In(Pose.Standing with
    {
        LeftHand = new(-21, -94, 27), RightHand = new(21, -94, 27), Grip = 0.8f, LeftFoot = (new(-8, -8, 12), 0),
        RightFoot = (new(8, -10, -14), 24), Look = -8,
    }, (c, _) =>
    {
        using (c.At(0, -48, 46, 180))
            Chair(c);
    }).Seen(-48);

    /// <summary>It lies on its back.</summary>
    public static Sculpture FallenChair { get; } = new Sculpture(c =>
    {
        using (c.At(0, -23, 0, 0, -90))
            Chair(c);
    }).Seen(-58, 14);

    private static void Spoon(Clay c, Vector3 hand)
    {
        c.Rod(Material.Steel, 0.7f, 0.9f, 0, hand + new Vector3(0, 2, 6), hand + new Vector3(0, -12, 12));
        var bowl = hand + new Vector3(0, -16, 13.8f);
        using var place = c.At(bowl.X, bowl.Y, bowl.Z, -45, 20);
        c.Ball(Material.Steel, default, new Vector3(3.8f, 5.6f, 1.3f));
    }

    /// <summary>Its seat is 46 high.</summary>
    private static void Chair(Clay c)
    {
        c.Block(Makings.Cloth(new(206, 160, 98)), new(0, -44, 0), new(44, 4, 42), 1.4f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Wood, new(side * 18.6f, -39, 0), new(2, 6, 38), 0.6f);
            c.Block(Wood, new(0, -39, side * 18), new(38, 6, 2), 0.6f);
        }
        foreach (var x in new[] { -19f, 19 })
        {
            c.Rod(Wood.Lit(-0.1f), 2.1f, 1.8f, 0, new(x, -43, 18), new(x * 1.04f, -1.6f, 19));
            c.Rod(Wood.Lit(-0.1f), 2.1f, 1.8f, 0, new(x, -92, -24), new(x, -44, -19), new(x * 1.04f, -1.6f, -21));
            c.Rod(Wood.Lit(-0.2f), 1.2f, 1.2f, 0, new(x, -20, 18), new(x, -20, -19));
        }
        foreach (var y in new[] { -88f, -72, -58 })
            c.Block(Wood.Lit(0.06f), new(0, y, -22 + (y + 58) * 0.06f), new(38, 6, 2), 0.8f);
    }
}
