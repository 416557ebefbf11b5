using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>Who stands in the test room at the end: Velmira with a note, somebody on her shoulder, and a man without boots.</summary>
internal static class LastWords
{
    private static readonly SKRect Velmira = new(800, 372, 1020, 1000), Dorric = new(1450, 270, 1690, 960);

    /// <summary>Of the screen: nothing of a shadow is seen beside it.</summary>
    public static readonly SKRectI Linen = new(1400, 280, 1850, 782);

    /// <summary>Who comes round the screen is seen from its edge on.</summary>
    public static readonly SKRectI BesideTheScreen = new(0, 0, 1400, 1080);

    /// <summary>As far from the back wall as the lamp.</summary>
    private const float BeforeAll = 560;

    public static readonly SKPoint HookOfTheLamp = new(930, -120);

    private static readonly Pose WithTheNote = Pose.Standing with { RightHand = new(12, -112, 34), RightGrip = 0.16f, Nod = 8, Look = 12, Face = Feeling.Worried };

    /// <summary>He isn't used to being seen.</summary>
    private static readonly Pose OutOfHisBoots = Pose.Standing with
    {
        LeftHand = new(-23, -80, 6), RightHand = new(8, -122, 20), RightGrip = 0.6f, Look = -14, Nod = 10, Tilt = -5, Face = Feeling.Surprised, LeftFoot = (new(-10, -8, 6), 0), RightFoot = (new(10, -8, -2), 0),
    };

    /// <summary>He has washed: soot on a cheek would look like a bruise here.</summary>
    public static Puppet WashedDorric { get; } = Puppets.DorricWith(rat: false) with
    {
        Head = (c, him) =>
        {
            Puppets.Dorric.Head(c, him);
            c.Blushes.RemoveAll(stain => stain.Color.Red < 80);
        },
    };

    /// <summary>It counts only with his stamp.</summary>
    public static Puppet StampedVelmira { get; } = Puppets.Velmira with
    {
        Head = (c, her) =>
        {
            Puppets.Velmira.Head(c, her);
            OnTheNose(c);
        },
    };

    public static void Furnish(Scenery s)
    {
        s.Apart("button-on-the-lamp", () => s.HangIn(new SKRect(852, 354, 916, 448), ButtonTheMonkey.Hanging(), BeforeAll));
        s.Apart("button-leaps", () => s.HangIn(new SKRect(852, 407, 922, 496), ButtonTheMonkey.Balancing(), BeforeAll));
        s.Apart("inspector-climbs", () => s.HangIn(new SKRect(1145, 509, 1180, 558), LabThings.OnDuty(RatPose.ArmsUp), BeforeAll));
        s.Apart("velmira-with-the-note", () => s.StandIn(Velmira, Puppets.Velmira.In(WithTheNote, (c, pose) =>
        {
            Note(c);
            Stamped(c, pose);
        }), 34));
        s.Apart("velmira-is-tapped", () => s.StandIn(Velmira with { Top = 358 }, Puppets.Velmira.In(WithTheNote with { Look = -34, Nod = -4, Face = Feeling.Glad }, (c, pose) =>
        {
            Note(c);
            Stamped(c, pose);
            using var shoulder = c.At(-18, pose.Neck.Y + 10, -1, 16, scale: 0.9f);
            c.Put(ButtonTheMonkey.Sitting());
            foreach (var side in new[] { -1, 1 })
                c.Ball(Makings.Glaze(new(206, 34, 70)), new(side * 2.4f, -19.6f, 9.4f), new Vector3(2.6f, 1.5f, 1.4f));
        }), 34));
        s.Apart("dorric-in-socks", () => s.StandIn(Dorric, WashedDorric.In(OutOfHisBoots, (c, pose) => Socks(c, pose)), -38));
        s.Apart("dorric-with-inspector", () => s.StandIn(Dorric with { Top = 216 }, WashedDorric.In(OutOfHisBoots with { Look = -6, Nod = 0, Face = Feeling.Glad }, (c, pose) =>
        {
            Socks(c, pose);
            using var hair = c.At(pose.Neck.X + 1, pose.Neck.Y - 36, pose.Neck.Z + 3, 8, scale: 0.5f);
            c.Put(LabThings.OnDuty(RatPose.ArmsFolded));
        }), -38));
    }

    /// <summary>Her nose has passed.</summary>
    private static void Stamped(Clay c, Pose pose)
    {
        using var head = c.OnHead(pose);
        OnTheNose(c);
    }

    private static void OnTheNose(Clay c)
    {
        var nose = c.Skin(new(0, 3, 0), Vector3.UnitZ);
        c.Paw(Makings.Glaze(new(206, 52, 98)), nose + new Vector3(0, 0, 0.2f), 1.9f);
        using var around = c.At(nose.X, nose.Y, nose.Z - 1.7f);
        c.Ring(Makings.Glaze(new(206, 52, 98)), default, 3, 0.5f);
    }

    /// <summary>It came out of the speaking tube.</summary>
    private static void Note(Clay c)
    {
        using var note = c.At(12, -120, 45, 0, -50);
        c.Block(Material.Parchment.Of(new(250, 240, 214)), default, new(14, 19, 0.8f), 0.3f);
    }

    /// <summary>One has stripes, the other one a hole.</summary>
    private static void Socks(Clay c, Pose pose)
    {
        foreach (var (side, foot, wool) in new[] { (-1, pose.LeftFoot.Place, new SKColor(236, 180, 64)), (1, pose.RightFoot.Place, new SKColor(98, 170, 120)) })
        {
            var sock = new Material(wool, Grain.Cloth, 1, 1);
            c.Ball(sock, new(foot.X, -5.4f, foot.Z + 7), new Vector3(7, 6, 13.6f));
            c.Rod(sock, 6, 6.6f, 3, new(foot.X, -8, foot.Z), new(foot.X, -27, foot.Z));
            if (side < 0)
                foreach (var y in new[] { -12f, -17, -22 })
                    c.Hoop(new(new(200, 60, 70), Grain.Cloth), y, 6.5f, 1.1f, foot.X, foot.Z);
            else
                c.Ball(Makings.Glaze(new(236, 186, 150)), new(foot.X + 2, -6, foot.Z + 18.4f), 3);
        }
    }
}
