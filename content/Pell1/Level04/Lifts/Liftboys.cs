/*
 * Models the clockwork liftboy in several poses from one puppet. Boy holds the materials and calls
 * Jacket, Buttons and PillboxHat to dress the figure; each sculpture gives it a pose and, where
 * needed, a callback for extra parts. Asleep, Porter and Awake are made once and set on a
 * pedestal, while FromBehind makes a new bust at each call. Heights are negative upwards, and
 * places on the body are asked of the pose, so clothes follow it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>A liftboy of tin who runs by clockwork, and only for a tip.</summary>
internal static class Liftboys
{
    private static readonly Material Uniform = new(new(196, 52, 56), Grain.Cloth),
        Tin = new(new(246, 200, 168), Grain.None, 1, 0, 0.7f),
        Gold = HotelMaterials.Gold, Seam = new(new(92, 72, 70), Grain.None);

    /// <summary>
    /// It must stand below the materials and above the sculptures, since static members are filled
    /// in the order of the text and both sides of that chain are read at once.
    /// </summary>
    private static readonly Puppet Boy = new(Jacket, PillboxHat)
    {
        Skin = Tin, Hair = Seam, Sleeves = Uniform, Legs = new(new(52, 50, 84), Grain.Cloth),
        Shoes = new(new(46, 40, 52), Grain.Leather, 1, 0.3f, 0.6f), Over = Buttons, HeadSize = 1.1f,
    };

    /// <summary>Run down in the middle of a salute.</summary>
    public static Sculpture Asleep { get; } = OnPedestal(Boy.In(Saluting with { Face = Expression.Of(Feeling.Glad) with { Lids = 1, Mouth = Mouth.ClosedSmile } }));

    /// <summary>The porter at the door, with the key in his back.</summary>
    public static Sculpture Porter { get; } = OnPedestal(Boy.In(Pose.Standing with { Face = Mouth.ClosedSmile }, (c, pose) =>
    {
        // Skin finds the surface from a point within the body, here straight backwards, so the key
        // starts on the cloth and not inside it. The two rings sit 11 above and below the far end
        // of the shaft.
        var back = c.Skin(pose.Back(34), -Vector3.UnitZ);
        c.Rod(Gold, 2.4f, 2.4f, 0, back, back - Vector3.UnitZ * 20);
        foreach (var side in new[] { -1, 1 })
            using (c.At(back.X, back.Y + side * 11, back.Z - 20, 90))
                c.Ring(Gold.Lit(0.1f), default, 9.4f, 3.4f);
    }));

    /// <summary>
    /// Worked out at each use, so Asleep can read it although it stands further up. A static field
    /// with an initial value here would not be filled yet at that moment.
    /// </summary>
    private static Pose Saluting => Pose.Standing with
    {
        RightHand = new(21, -154, 6), RightGrip = 0, RightElbow = new(52, -136, -4), LeftHand = new(-20, -78, 4), Nod = 2, Tilt = 4,
    };

    /// <summary>Wound up: he stands straight and holds out a hand.</summary>
    public static Sculpture Awake { get; } = OnPedestal(Boy.In(Pose.Standing with
    {
        LeftHand = new(-30, -100, 30), LeftGrip = 0.15f, RightHand = new(25, -82, 6), Face = Mouth.ClosedSmile, Look = -8,
    }));

    /// <summary>From behind and near, as far as his belt; an open hand at the right, or none.</summary>
    public static Sculpture FromBehind(bool isAwake) => Boy.In(isAwake
        ? Pose.Standing with { LeftHand = new(-35, -122, 10), LeftGrip = 0.5f,
            LeftElbow = new(-0.3f, 1, -0.4f), RightHand = new(20, -78, 2) }
        : Saluting,
        (c, pose) =>
        {
            // The tailoring comes before the cut, so the seams end with the body. The cut lies at
            // -4, the height of the jacket's lower hem.
            Tailoring(c, pose);
            c.CutBelow(pose.Back(-4).Y);
        }).Seen(turned: 180);

    /// <summary>What a tailor does for a back: a collar, two seams, and buttons on the belt.</summary>
    private static void Tailoring(Clay c, Pose j)
    {
        foreach (var side in new[] { -1, 1 })
        {
            Vector3 Seamed(float height, float x) => c.Skin(j.Back(height) + new Vector3(side * x, 0, 0), -Vector3.UnitZ);
            // Each seam is in two pieces, 46 to 16 and 10 to -4, which leaves room for the belt
            // from 14.6 to 10.6. The button below sits at 12.6, the middle of the belt.
            c.Bend(Uniform.Lit(-0.4f), 0.3f, 0.3f, 0, Seamed(46, 10), Seamed(38, 10.6f), Seamed(28, 9.4f), Seamed(16, 7.6f));
            c.Bend(Uniform.Lit(-0.4f), 0.3f, 0.3f, 0, Seamed(10, 7.6f), Seamed(4, 8.6f), Seamed(-4, 10));
            c.Ball(Gold.Lit(0.1f), Seamed(12.6f, 7.4f), new Vector3(1.9f, 1.9f, 1));
        }
        c.Garment(Uniform.Lit(-0.14f), 0, 0, (j.Back(58.4f), 7, 6.6f), (j.Back(53), 8.6f, 7.6f));
        c.Garment(Gold, 0, 0, (j.Back(59), 7.3f, 6.9f), (j.Back(57.8f), 7.4f, 7));
    }

    private static Sculpture OnPedestal(Sculpture boy) => new(c =>
    {
        c.Turned(Gold.Lit(-0.12f), "M0 0L34 0L34 -6L30 -8L30 -18L33 -20L33 -24L0 -24Z", 1);
        // The marble has a radius of 30.6 against 30 for the waist of the gold, so it stands out
        // as a thin band between the two rims. The boy is then raised by 24, the height of the
        // pedestal.
        c.Turned(HotelMaterials.GreenMarble, "M0 -8.4L30.6 -8.4L30.6 -17.6L0 -17.6Z", 0.5f);
        using (c.At(0, -24, 0))
            c.Put(boy);
    });

    private static void Jacket(Clay c, Pose j) => c.Garment(Uniform, 0.6f, 0, (j.Back(54), 7, 6.4f), (j.Back(46), 16, 10),
        (j.Back(30), 16, 12), (j.Back(14), 13.6f, 11.6f), (j.Back(-4), 16.6f, 14));

    private static void Buttons(Clay c, Pose j)
    {
        // The belt is slightly wider than the jacket at its waist, 14.2 against 13.6, and so lies
        // outside the cloth.
        c.Garment(Gold, 0, 0, (j.Back(14.6f), 14.2f, 12.2f), (j.Back(10.6f), 14.6f, 12.6f));
        foreach (var height in new[] { 42f, 35, 28, 21 })
            foreach (var side in new[] { -1, 1 })
                c.Ball(Gold, c.Skin(j.Back(height), new(side * 0.42f, 0, 1)), new Vector3(1.6f, 1.6f, 1));
        foreach (var side in new[] { -1, 1 })
        {
            var shoulder = j.Back(47.4f) + new Vector3(side * 13, 0, 0);
            c.Ball(Gold, shoulder, new Vector3(5.4f, 1.7f, 5));
        }
    }

    /// <summary>A cap without a peak, its strap, and the two lines at which his jaw falls.</summary>
    private static void PillboxHat(Clay c, Puppet him)
    {
        c.Ball(him.Hair, new(0, -3.4f, -3), new Vector3(12.8f, 10.4f, 11.4f));
        c.Ball(him.Hair, new(0, 0.4f, -4.6f), new Vector3(12.8f, 11.6f, 10), join: 3);
        // Five locks at the nape. The square of i brings the outer ones forward, from -10 in the
        // middle to -7.2, to follow the round head. The remainder keeps its sign, so the tips end
        // at 11.4, 12.4, 11.4, 10.4 and 11.4, which looks uneven.
        for (var i = -2; i <= 2; i++)
            c.Rod(him.Hair, 2.8f, 1.5f, 2, new(i * 3.4f, 7, -10 + i * i * 0.7f), new(i * 3 + 0.9f, 11.4f - i % 2, -9.4f + i * i * 0.7f));
        using (c.At(2, -9.4f, -0.4f, 0, 4, 8))
        {
            c.Turned(Uniform, "M0 0L10.6 0L10 -9L0 -9.6Z", 0.8f);
            c.Turned(Gold, "M0 0.4L11 0.4L10.9 -2L0 -2Z", 0.3f);
            c.Hoop(Gold, -8.4f, 10, 0.6f);
            c.Ball(Gold, new(0, -10, 0), 1.6f);
        }
        foreach (var side in new[] { -1, 1 })
        {
            // The two halves of the strap meet under the chin at 15.4. They lie outside the block
            // that tilts the cap, so they follow the head and not the cap.
            c.Bend(Gold, 0.5f, 0.5f, 0, new(side * 12.6f, -6, 3), new(side * 12.4f, 4, 4),
                new(side * 6.4f, 13.6f, 6), new(0, 15.4f, 7));
            c.Rod(Gold, 0.35f, 0.35f, 0, c.Skin(new(side * 4.8f, 7.4f, 3), Vector3.UnitZ),
                c.Skin(new(side * 4.2f, 12, 3), Vector3.UnitZ));
        }
    }
}
