/*
 * Models the treatment chair with Grandfather in it, lying flat or sitting up. With builds the
 * sitting version for a given pose, held thing, clothing and arm height, and Upright is its plain
 * case; Flat is built separately, with a blanket. Both start from the same foot. Heights grow into
 * negative y, and z points to the viewer.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The pink chair of the surgery with Grandfather in it. It faces the viewer.</summary>
internal static class TreatmentChairs
{
    /// <summary>How much higher than others one sits in it.</summary>
    internal const float Raised = 14;

    private static readonly Material Leather = SurgeryMaterials.PinkLeather, Chrome = Material.Steel.Lit(0.25f);

    private static readonly Material[] Wool =
        [Makings.Cloth(new(118, 186, 162)), Makings.Cloth(new(224, 214, 196)), Makings.Cloth(new(214, 112, 128))];

    /// <summary>
    /// Nod and Tilt are zeroed so that the face adds no head movement to the one the pose sets.
    /// </summary>
    private static readonly Expression Patient = Expression.Of(Feeling.Worried) with { Nod = 0, Tilt = 0 };

    /// <summary>
    /// Must stay above Resting, which copies it while the statics are initialised; further down it
    /// would still be all zeros, without any error.
    /// </summary>
    private static readonly (Vector3, Vector3) OverTheArm = (new(0, 0.62f, 0.78f), new(0, 0.78f, -0.62f));

    /// <summary>His fingers lie over the ends of the chair's arms.</summary>
    internal static Pose Resting { get; } = Pose.Sitting with
    {
        LeftHand = new(-28.6f, -70.4f, 15), RightHand = new(28.6f, -70.4f, 15), LeftWrist = OverTheArm, RightWrist = OverTheArm, Grip = 0.16f,
        LeftElbow = new(-0.9f, 0.9f, -0.5f), RightElbow = new(0.9f, 0.9f, -0.5f),
    };

    /// <summary>In his good jacket, with lapels and a handkerchief.</summary>
    internal static Puppet Grandfather { get; } = Puppets.Grandfather with { Over = Tailored };

    /// <summary>He lies under a blanket that Oriska has knitted, a hand on his tummy.</summary>
    public static Sculpture Flat { get; } = new(c =>
    {
        Foot(c, 50);
        // Tips everything that follows onto its back, so the figure is still described as if
        // standing. The pad's middle is 88 up the body, and 84 - 88 = -4 brings it nearly over the
        // foot.
        using var lying = c.At(0, -60, 84, nod: -88);
        c.Block(Leather, new(0, -88, -17), new(54, 180, 9), 4);
        foreach (var side in new[] { -1, 1 })
            c.Rod(Chrome, 1.2f, 1.2f, 0, new(side * 28, -12, -18), new(side * 28, -164, -18));
        c.Ball(Makings.Cloth(new(226, 220, 208)), new(0, -156, -8), new Vector3(23, 13, 7));
        // The hands, at -101 and -106, lie beyond the blanket's last strip, which ends near -94,
        // and so stay uncovered.
        c.Put(Puppets.Grandfather.In(Pose.Standing with { LeftHand = new(-4, -101, 17),
            RightHand = new(3, -106, 13),
            Look = -46, Nod = 16, Face = Patient with { Lids = 0.6f } }));
        for (var i = 0; i < 12; i++)
        {
            var y = -8 - i * 7.4f;
            // The blanket bulges over the tummy around strip 10: strips 0 to 5 stay at 13, strip 8
            // rises to 17.8 and strip 10 to 21.
            var belly = 13 + MathF.Max(0, 1 - MathF.Abs(i - 10) / 5f) * 8;
            c.Bend(Wool[i % 3], 4.2f, 4.2f, i == 0 ? 0 : 1.6f, new(-27, y, -14), new(-24, y, -2),
                new(-13, y, belly), new(0, y, belly + 2),
                new(13, y, belly), new(24, y, -2), new(27, y, -14));
        }
    });

    public static Sculpture Upright { get; } = With(Resting with { Look = -14, Face = Patient });

    /// <param name="with">What he holds.</param>
    /// <param name="him">Grandfather in other clothes.</param>
    /// <param name="lifted">How much higher the chair's arm is on the side of his right hand.</param>
    public static Sculpture With(Pose pose, Action<Clay, Pose>? with = null, Puppet? him = null, float lifted = 0) => new(c =>
    {
        Foot(c, 48);
        // Lifts all but the foot. The seat's underside comes to -34.9 - 14 = -48.9, which is why
        // the foot is 48 high; change Raised and that number together.
        using var seat = c.At(0, -Raised, 0);
        c.Block(Leather, new(0, -40.4f, 4), new(50, 11, 54), 4.6f);
        using (c.At(0, -40, -21, nod: -10))
        {
            c.Block(Leather, new(0, -36, -5), new(48, 74, 10), 4.6f);
            for (var i = -1; i <= 1; i++)
                c.Rod(Leather.Lit(-0.2f), 0.5f, 0.5f, 0, new(i * 12, -66, 0), new(i * 12, -8, 0));
            c.Block(Leather.Lit(0.1f), new(0, -86, -3), new(32, 20, 9), 4);
            foreach (var side in new[] { -1, 1 })
                c.Rod(Chrome, 1.5f, 1.5f, 0, new(side * 8, -66, -4), new(side * 8, -84, -4));
        }
        c.Block(Leather, new(0, -22, 32), new(42, 34, 7), 3.2f);
        c.Block(Chrome, new(0, 1.6f, 46), new(40, 2.6f, 24), 1);
        foreach (var side in new[] { -1, 1 })
        {
            // With lifted at 6 the arm on his right hand's side goes to -67.4 and the other stays
            // at -61.4. The pose isn't adjusted, so the caller must raise that hand as well.
            var arm = -61.4f - (side > 0 ? lifted : 0);
            c.Rod(Leather.Lit(0.06f), 4, 4, 0, new(side * 29, arm, -14), new(side * 29, arm, 17));
            c.Rod(Chrome, 1.4f, 1.4f, 0, new(side * 29, arm + 1.4f, 4), new(side * 25, -40, 4));
            c.Rod(Chrome, 1, 1, 0, new(side * 17, -8, 34), new(side * 17, 1, 44));
        }
        c.Put((him ?? Grandfather).In(pose, with));
    });

    private static void Tailored(Clay c, Pose pose)
    {
        var wool = Puppets.Grandfather.Sleeves;
        // Finds a point on the body's surface at a height along the posed back, so that lapels and
        // handkerchief follow him when he leans.
        Vector3 On(float height, float aside) => c.Skin(pose.Back(height), new(aside, 0, 1));
        foreach (var side in new[] { -1, 1 })
        {
            var lapel = On(37, side * 0.72f);
            // The two outlines are mirror images with the sign of x turned round; edit them as a
            // pair.
            using (c.At(lapel.X, lapel.Y, lapel.Z + 0.6f, side * 32, -20, side * -6))
                c.Cut(wool.Lit(0.16f), side < 0 ? "M3.4 -13L-2 -11L-5.6 -4L-3 -3L-4.6 0L2.4 14Z" : "M-3.4 -13L2 -11L5.6 -4L3 -3L4.6 0L-2.4 14Z", 1.5f, 0.6f);
        }
        var chest = On(31, 1.25f);
        using (c.At(chest.X, chest.Y, chest.Z, 46))
        {
            c.Cut(Makings.Cloth(new(232, 206, 150)), "M-3 0L-2.4 -4L-0.6 -2.4L0.8 -5L3 0Z", 1.4f, 0.4f);
            c.Block(wool.Lit(0.14f), new(0, 0.6f, 0.3f), new(7, 2.2f, 1.6f), 0.7f);
        }
    }

    /// <summary>
    /// Takes the height as a positive number. The collar is fixed between 20 and 26, so the column
    /// has to be taller than that.
    /// </summary>
    private static void Foot(Clay c, float high)
    {
        c.Turned(Chrome, "M0 0L25 0C25 -3 14 -5 6 -7L0 -7Z", 0.5f);
        c.Rod(Chrome, 4.4f, 4.4f, 0, new(0, -4, 0), new(0, -high, 0));
        c.Rod(Chrome.Lit(-0.2f), 5.6f, 5.6f, 0, new(0, -20, 0), new(0, -26, 0));
    }
}
