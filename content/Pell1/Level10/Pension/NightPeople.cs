using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Who is about in the house at night: a waiter whom nobody employs.</summary>
internal static class NightPeople
{
    private static readonly Puppet Quorl = Puppets.QuorlWith(cup: false, cuffs: 6.8f);

    /// <summary>His tray is at his shoulder, a napkin over his other arm.</summary>
    /// <param name="served">What stands on the tray.</param>
    public static Sculpture Waiter(Pose pose, Sculpture? served = null) =>
        Quorl.In(pose with { RightHand = pose.Neck + new Vector3(25, 17, 25), RightGrip = 0.1f,
            LeftHand = pose.Back(16) + new Vector3(-8, 0, 26) },
        (c, j) =>
    {
        var (hand, arm) = (j.Fist(1), (j.Hand(-1) + j.Elbow(-1)) / 2);
        using (c.At(hand.X + 2, hand.Y - 5, hand.Z + 4))
        {
            c.Turned(Steel.Lit(0.2f), "M0 0L14 0L17 -1.6L17 -2.2L13.6 -0.8L0 -0.8Z", 0.3f);
            using (c.At(-2, -0.8f, 0))
                if (served != null)
                    c.Put(served);
        }
        c.Garment(Cloth(new(226, 222, 212)), 0.8f, 0, (arm + new Vector3(0, -6, 1), 7, 6.6f),
            (arm + new Vector3(0, 4, 2), 7.4f, 7),
            (arm + new Vector3(0, 18, 3), 7, 6));
    });

    /// <summary>He steps on his toes, and still nobody runs faster.</summary>
    public static Sculpture WaiterWalks(int step) => Waiter(Pose.Run[step] with { Lean = 3, Wind = 9 });

    public static Pose Bow { get; } =
        Pose.Standing with { Hips = new(0, -86, -9), Lean = 34, Nod = 14, Face = Expression.Of(Feeling.Glad) with { Gape = 0 } };

    /// <summary>Quorl without tray and cup, with whatever he is just doing.</summary>
    public static Sculpture Burglar(Pose pose, Action<Clay, Pose>? holds = null) => Quorl.In(pose, holds);
}
