using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The old car before the villa. Two sleep in it, or nearly: 0 is Grandfather, 1 his dog.</summary>
internal static class ParkedCar
{
    private static readonly Material Felt = new(new(98, 74, 118), Grain.Cloth, 1, 0.8f),
        Band = new(new(176, 66, 66), Grain.Cloth);

    private static readonly Pose AtTheWheel = Pose.Driving with
    {
        LeftHand = new(-8, -74, 24), RightHand = new(8, -74, 24), Look = -38, Nod = 6, Tilt = -9,
        Face = Expression.Of(Feeling.Calm) with { Lids = 1 },
    };

    public static Sculpture Hat { get; } = new(c =>
    {
        c.Turned(Felt, "M0 0.4L22 1.2L22.4 -0.2L14 -1.6C14.4 -9 11 -13 0 -13.4Z", 0.6f);
        c.Turned(Band, "M0 -1.4L14.7 -1.4L14.6 -4.6L0 -4.6Z", 0.3f);
    });

    /// <summary>Down to his hips, his hat over his brow.</summary>
    public static Sculpture Sleeper { get; } = Asleep(AtTheWheel);

    /// <summary>The same as one sees him from near: a hand lies on the edge of the window.</summary>
    public static Sculpture AsleepOnHisArms { get; } =
        Asleep(AtTheWheel with { LeftHand = new(-24, -93, 17), RightHand = new(13, -96, 30) });

    private static Sculpture Asleep(Pose way) => Puppets.Grandfather.In(way, (c, pose) =>
    {
        using (c.OnHead(pose))
        using (c.At(0, -8, -1.4f, 0, -8, 5))
            c.Put(Hat);
        c.CutBelow(pose.Hips.Y);
    });

    /// <summary>Its nose at the left.</summary>
    public static Sculpture Car { get; } = Machines.RedCarWith(c =>
    {
        MachineParts.Seat(c, Sleeper, -1, -21, 8, 0.41f);
        using (c.At(-25, -24, 12, 24, scale: 0.62f))
            c.Put(Dog.Biscuit.Sitting);
    }).Seen(-14, 9).Mirrored();
}
