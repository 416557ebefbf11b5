/*
 * Sets up the close shot of a fishing stool and models what is seen in it. The scene method opens
 * the shot from an area of the fence room, gives the worms a line to say and makes the pliers
 * collectable; InTheWheel accepts the same pliers for its loose spoke. The three paintings come
 * from one shared View, and Build places the models under the names by which two of them are asked
 * for. Heights grow downwards: the seat is at 4, the slabs at 46.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    private void AtFishingStool()
    {
        var stool = ZoomShot(3, fence.Area("fishing stool", FenceRoom.Stool), StoolNear.Ground);
        stool.Area(StoolNear.Worms).Says("Pell_L22_Worms");
        stool.Collectable(Pliers, StoolNear.Pliers);
    }
}

/// <summary>Who fishes here has gone to see about the soup. His worms stay at home.</summary>
internal sealed class StoolNear() : FenceView(480, 800, centimetre: 15, above: 48, far: 170)
{
    private const float Seat = 4;

    /// <summary>
    /// View has to stand above the paintings: static members are initialised from top to bottom,
    /// and each of the three needs it.
    /// </summary>
    private static readonly StoolNear View = new();
    public static Painting Ground { get; } = View.Background("fishing-stool-near");
    public static Painting Worms { get; } = View.Detail("two-worms");
    public static Painting Pliers { get; } = View.Part("pliers");

    protected override void Build(Set set)
    {
        set.Reach = 16;
        Slabs(set, 46, 260, 220);
        set.Shape(c =>
        {
            foreach (var side in AnimalParts.Sides)
            {
                c.Rod(Oak.Lit(0.1f), 2, 2, 0, new(side * 31, Seat + 0.6f, -23), new(side * 31, Seat + 0.6f, 23));
                // A leg starts on one side of the seat and ends on the other, from x 30 to -24, so
                // each pair crosses like scissors.
                foreach (var z in new[] { -19f, 19 })
                    c.Rod(Oak, 1.8f, 1.8f, 0, new(side * 30, Seat + 2, z), new(side * -24, 46, z));
            }
            // Stripes 8.7 apart and 8.9 wide overlap by 0.2, which leaves no gap. The outer ones
            // lie at 3.5 and the middle one at 5, which is lower, so the cloth sags.
            for (var stripe = 0; stripe < 7; stripe++)
                c.Block(Cloth(stripe % 2 == 0 ? new(238, 140, 62) : Cream), new(stripe * 8.7f - 26.1f, Seat + 1 + MathF.Abs(stripe - 3) * -0.5f, 0), new(8.9f, 1.6f, 40), 0.7f);
        });
        set.Named("two-worms", Bait, -17, Seat + 0.4f, -6, 20, scale: 1.3f);
        set.Put(Float, 12, Seat - 1, -10, 0, -80, 60, 1.4f);
        set.Put(Finds.Sandwich, 17, Seat, 9, -30, scale: 0.9f);
        set.Put(Finds.Bucket, 46, 46, 4, 40, scale: 1.5f);
        set.Put(Finds.FishingRod, -46, 46, 8, 0, -70, 8, 1.4f);
        set.Apart("pliers", Set.Lying(FenceFinds.Pliers, 54), 0, Seat, 7, scale: 1.1f);
    }

    private static Sculpture Float { get; } = new(c =>
    {
        c.Rod(Steel, 0.4f, 0.4f, 0, new(0, 0, 0), new(0, -16, 0));
        c.Ball(Glaze(Red), new(0, -9, 0), new Vector3(2.8f, 3.4f, 2.8f));
        c.Ball(White, new(0, -6.6f, 0), new Vector3(2.7f, 2.6f, 2.7f), join: 0.2f);
    });

    /// <summary>A tin of earth with a fish on it, and two worms that nobody has asked.</summary>
    public static Sculpture Bait { get; } = new(c =>
    {
        var earth = new Material(new(74, 52, 48), Grain.Stone, 1.6f) { IsMatt = true };
        c.Turned(FenceClay.Petrol, "M0 0L6 0L6 -8L0 -8Z", 0.4f);
        c.Turned(earth, "M0 -6L5.4 -6L5.2 -8.6L0 -9Z", 0.4f);
        // Crumbs go round by 2.4 radians each, at 2.4, 3.5 or 4.6 from the middle. With their own
        // 1.3 the farthest reach 5.9, just within the tin's 6.
        for (var i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            c.Ball(earth.Lit(i % 3 * 0.1f - 0.06f), new(sin * (2.4f + i % 3 * 1.1f), -9.1f, cos * (2.4f + i % 3 * 1.1f)), new Vector3(1.3f, 0.9f, 1.2f));
        }
        foreach (var side in AnimalParts.Sides)
            c.Leaf(Glaze(new(104, 176, 70)), new(2.4f, -9.6f, -2.6f), 5, side * 30, 0, side * 46);
        c.Hoop(FenceClay.Petrol.Lit(0.3f), -8, 6, 0.5f);
        c.Sign(White, "double-fish", new(0, -4, 6), 6, 0.8f);
        Material worm = Glaze(new(222, 134, 120));
        foreach (var (x, z, turn, curl) in new[] { (-2.2f, -1.6f, 30f, 1f), (0.8f, 2.6f, -14, -1) })        // flat on their bed, and fast asleep
            using (c.At(x, -9, z, turn))
            {
                // A curl of 1 or -1 mirrors the bends, so one list of points makes two different
                // worms.
                c.Bend(worm, 0.5f, 0.34f, 0, new(-2.6f, 0, 0.9f * curl), new(-1.8f, 0, -0.6f * curl), new(-0.6f, 0, -0.8f * curl), new(0.2f, 0, 0.6f * curl), new(1.4f, 0, 0.9f * curl), new(2.3f, 0, -0.5f * curl));
                // The band is a little thicker than the worm, 0.6 to 0.5, or it would vanish
                // inside the body.
                c.Rod(worm.Lit(-0.24f), 0.6f, 0.6f, 0, new(-1.4f, 0, -0.74f * curl), new(-1, 0, -0.8f * curl));
            }
    });
}
