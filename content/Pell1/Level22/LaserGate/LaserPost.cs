using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>The lamps of the soup board, as the red dot passes them.</summary>
    private Thing[] lampsNear = [];

    /// <summary>In the steam of a kettle she sees the beam, and with a very clean bowl she sends it to the bell.</summary>
    private void AtLaserPost(Thing bellLamp)
    {
        var (cosyAfar, bentAfar) = (gate.Part(LaserYard.Cosy), gate.Part(LaserYard.BentBeam).Hidden());
        var post = ZoomShot(11, gate.Area("laser post", LaserYard.PostAt), LaserPostView.Ground);
        var bend = StepsIn(11, post, inOrder: true);
        var beam = post.Part(LaserPostView.Beam).Hidden();
        var steam = Steam(post, 420, 120, 320, 330).Hidden();
        var (aside, boils) = (post.Part(LaserPostView.Kettle), post.Part(LaserPostView.KettleBoils).Hidden());
        var kettle = post.Area("kettle", LaserPostView.Kettle.Area).Hidden();
        var cosy = post.Part(LaserPostView.Cosy);
        bend.Click(cosy).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Shift(cosy, -60, 420, 0, 0.7f, Ease.InQuad).Vanish(cosy, 0.5f, 0.8f)).Hides(cosyAfar).Shows(kettle);
        bend.Click(kettle).Sounds(GateSounds.Kettle).Plays(2.2f, clip => clip.Shift(aside, -250, 0, 0, 0.7f, Ease.InOutSine).Hide(aside, 0.7f).Show(boils, 0.7f).Show(steam, 0.8f).Appear(beam, 1.1f, 2)).Hides(kettle);

        var (reaches, away, up) = (post.Part(LaserPostView.BeamToBowl).Hidden(), post.Part(LaserPostView.Away).Hidden(), post.Part(LaserPostView.BowlUp).Hidden());
        TurnsAbout(away, LaserPostView.Away, LaserPostView.Mirror);
        TurnsAbout(up, LaserPostView.BowlUp, LaserPostView.Stand);
        var thread = post.Spot("beam", 420, 120, 640, 400);
        var tilt = post.Area("bowl in the beam", LaserPostView.BowlUp.Area).Hidden();
        bend.Drop(Bowl, thread).Says(Line(9)).Sounds(GateSounds.Ping).Plays(1, clip => clip.Appear(up, 0, 0.3f).Hide(beam, 0.3f).Show(reaches, 0.3f).Appear(away, 0.3f, 0.8f)).Hides(thread).Shows(tilt);

        var wall = post.Group("the red dot climbs").Hidden();
        wall.Part(BellView.Ground);
        lampsNear = [.. BellView.Lamps.Select(light => wall.Part(light).Hidden())];
        var (bell, lamp, dot) = (wall.Part(BellView.Bell), lampsNear[2], wall.Part(BellView.Dot, 960, 440));
        TurnsAbout(bell, BellView.Bell, BellView.Hook);
        bend.Click(tilt).Sounds(HouseSounds.LockNotch).Plays(7.4f, clip =>
        {
            clip.Turn(up, 34, 0, 1.2f, Ease.InOutSine).Turn(away, 68, 0, 1.2f, Ease.InOutSine).Appear(wall, 1.2f, 1.6f)
                .Shift(dot, -900, -360, 0, 0).Shift(dot, -740, -10, 1.4f, 2.5f, Ease.InOutSine).Shift(dot, -374, 24, 2.7f, 3.7f, Ease.InOutSine).Shift(dot, 0, 0, 3.9f, 4.7f, Ease.InOutSine)
                .At(2.5f, Sound(GateSounds.Ping).Play).At(3.7f, Sound(GateSounds.Ping).Play).At(4.8f, Sound(GateSounds.Bell).Play).Show(lamp, 4.9f).Turn(bell, 0, 4.8f, 4.8f);
            var at = 4.8f;
            foreach (var swing in new[] { 24, -20, 16, -12, 8, -4, 0 })
                clip.Turn(bell, swing, at, at += 0.34f, Ease.InOutSine);
        }).Hides(post, tilt).Shows(bellLamp, bentAfar).ThenCloses().Completed.Calls(script.LaserDrop);
    }
}

/// <summary>The lasers come from below a tea cosy, for lenses catch cold.</summary>
internal sealed class LaserPostView() : GateView(1150, 560, centimetre: 11, above: 7, far: 230)
{
    private const float Head = -14, Ring = 33;

    private static readonly LaserPostView View = new();
    public static Painting Ground { get; } = View.Background("laser-post-near");
    public static Painting Cosy { get; } = View.Part("tea-cosy");
    public static Painting Kettle { get; } = View.Part("kettle-beside-its-ring");
    public static Painting KettleBoils { get; } = View.Part("kettle-on-its-ring");
    public static Painting Beam { get; } = View.Part("beam-in-steam");
    public static Painting BeamToBowl { get; } = View.Part("beam-to-the-bowl");
    public static Painting BowlUp { get; } = View.Part("bowl-in-the-beam");
    public static Painting Away { get; } = View.Part("beam-from-the-bowl");

    /// <summary>Where the beam meets the bowl.</summary>
    public static readonly SKPoint Mirror = new(868, 276);

    /// <summary>Where its foot is held.</summary>
    public static readonly SKPoint Stand = new(964, 326);

    private static readonly Material Kept = Glaze(new(86, 160, 170));

    /// <summary>Its lens looks to the right, 112 above the ground.</summary>
    public static Sculpture Post { get; } = new(c =>
    {
        c.Turned(GateClay.Metal.Lit(-0.3f), "M0 0L22 0L20 -8L0 -8Z", 1);
        c.Block(GateClay.Metal, new(0, -48, 0), new(20, 84, 20), 3);
        for (var i = 0; i < 3; i++)
            c.Block(GateClay.Signal, new(0, -26 - i * 22, 0), new(20.8f, 8, 20.8f), 3);
        Top(c);
    });

    private static void Top(Clay c)
    {
        c.Block(GateClay.Metal.Lit(0.12f), new(0, -112, 0), new(30, 46, 28), 6);
        c.Bolts(GateClay.Metal.Lit(0.3f), new(0, -112, 14), 22, 38, 1.4f);
        c.Raise(White, "SHY", new(0, -121, 14), 6, 0.5f);
        c.Rod(GateClay.Metal.Lit(-0.2f), 9, 9, 0, new(8, -112, 0), new(11, -112, 0));
        c.Ball(new(new(255, 70, 60), Grain.None) { Glow = 0.9f }, new(18, -112, 0), new Vector3(4.6f, 6.4f, 6.4f));
    }

    /// <summary>Knitted in red and cream, with a tip that hangs down and a bobble at its end. It fits over the head of the post.</summary>
    public static Sculpture TeaCosy { get; } = new(c =>
    {
        Material red = new(new(214, 66, 58), Grain.Cloth, 1.6f, 1.4f), cream = new(new(244, 226, 192), Grain.Cloth, 1.6f, 1.4f);
        for (var i = 0; i < 5; i++)
        {
            var (low, high) = (i * 9f, i * 9f + 9);
            c.Turned(i % 2 == 0 ? red : cream, FormattableString.Invariant($"M0 {-low}L{Wide(low)} {-low}L{Wide(high)} {-high}L0 {-high}Z"), 0.5f);
        }
        c.Turned(cream, "M0 2L27 2L27 -7L0 -7Z", 2.4f);             // turned up, and ribbed
        for (var i = 0; i < 30; i++)
            using (c.At(0, 0, 0, i * 12))
                c.Rod(cream.Lit(-0.04f), 2, 2, 0, new(0, 1.6f, 28.6f), new(0, -6.6f, 28.6f));
        Vector3[] tip = [new(0, -42, 0), new(-4, -52, 0), new(-13, -58, 1), new(-23, -54, 2), new(-30, -44, 3), new(-33, -34, 4)];
        for (var i = 1; i < tip.Length; i++)
            c.Rod(i % 2 == 0 ? red : cream, 17.6f - i * 2.6f, 15 - i * 2.6f, 0, tip[i - 1], tip[i]);
        var end = new Vector3(-35, -25, 5);
        c.Ball(cream, end, 7.4f);
        for (var i = 0; i < 22; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var y = 1 - 2 * (i + 0.5f) / 22;
            c.Ball(i % 3 == 0 ? red : cream, end + new Vector3(sin * MathF.Sqrt(1 - y * y), y, cos * MathF.Sqrt(1 - y * y)) * 6.6f, 2.8f, join: 0.6f);
        }

        static float Wide(float high) => 25 * MathF.Sqrt(MathF.Max(0.04f, 1 - high * high / 3900));
    });

    private static Sculpture Boiler { get; } = new(c =>
    {
        c.Turned(Kept, "M0 0L12 0C16 -4 16 -12 10 -17L0 -18Z", 0.8f);
        c.Turned(Kept.Lit(0.2f), "M0 -17L9 -17L7 -20L0 -20.6Z", 0.6f);
        c.Ball(Makings.Dark, new(0, -22, 0), 1.8f);
        c.Bend(Kept, 3, 1.8f, 1, new(-11, -7, 0), new(-17, -10, 0), new(-20, -17, 0));
        c.Mouth(Kept.Lit(0.16f), new(-20.2f, -17.4f, 0), 1.9f, -22);
        c.Bend(Makings.Dark, 1.3f, 1.3f, 0, new(-9, -17, 0), new(-8, -29, 0), new(8, -29, 0), new(9, -17, 0));
        c.Sign(White, "bubbling-bowl", new(2, -9, 14.6f), 9);
    });

    protected override void Build(Set set)
    {
        set.Put(Post, -30, Head + 112, 0);
        set.Shape(c =>
        {
            // A crate from the kitchen, and a gas ring on it.
            for (var i = 0; i < 3; i++)
                c.Block(new Material(new(196, 140, 92), Grain.Wood).Lit(i * 0.05f - 0.05f), new(24, Ring + 5 + i * 9.4f, 0), new(76, 8.8f, 44), 1);
            c.Hoop(GateClay.Metal.Lit(-0.2f), Ring - 1.4f, 11, 1.4f, 4, 0);
            for (var i = 0; i < 12; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
                c.Flame(new(4 + sin * 8, Ring - 1, cos * 8), new(new(110, 190, 255), Grain.None) { Glow = 0.8f });
            }
        });
        set.Put(Finds.Mug, 54, Ring, -10, 20, scale: 0.9f);
        set.Shape(c =>        // it holds lids, or whatever is to look into the beam
        {
            c.Block(Brass, new(43, Ring - 1, -15), new(15, 2.4f, 9), 0.9f);
            c.Bend(Brass, 1.1f, 1.1f, 0, new(43, Ring - 1, -15), new(43, Head + 26, -15), new(40, Head + 12, -8), new(30.4f, Head + 4.6f, 0));
            c.Ball(Brass.Lit(0.1f), new(30.4f, Head + 4.6f, 0), 2);
        });
        set.Apart("kettle-beside-its-ring", Boiler, 32, Ring - 3, 6);
        set.Apart("kettle-on-its-ring", Boiler, 4, Ring - 3, 0);
        set.Apart("beam-in-steam", Ray(-8, 64), 0, Head, 0);
        set.Apart("beam-to-the-bowl", Ray(-8, 21.6f), 0, Head, 0);
        set.Apart("bowl-in-the-beam", GateFinds.Bowl, 29, Head + 3, 0, 0, 0, -36, 0.9f);
        set.Apart("beam-from-the-bowl", Ray(0, 78), 21.6f, Head, 0, 0, 0, -72);
        set.Apart("tea-cosy", TeaCosy, -29, Head + 24, 0, scale: 1.12f);
    }

    private static Sculpture Ray(float from, float to) => new(c => c.Rod(GateClay.Laser, 0.55f, 0.55f, 0, new(from, 0, 0), new(to, 0, 0)));
}

internal static class Flames
{
    /// <summary>One small flame of gas.</summary>
    public static void Flame(this Clay c, Vector3 at, Material m)
    {
        using (c.At(at.X, at.Y, at.Z))
            c.Turned(m, "M0 0L1.3 0C1.4 -1.6 0.6 -3 0 -4Z", 0.2f);
    }
}

/// <summary>The soup board from near, for a red dot that climbs over the bread and the tap to the bell.</summary>
internal sealed class BellView() : GateView(600, 250, centimetre: 9.6f, above: 2, far: 260)
{
    private static readonly BellView View = new();
    public static Painting Ground { get; } = View.Background("soup-board-near");
    public static Painting Bell { get; } = View.Part("soup-bell");
    public static Painting[] Lamps { get; } = [.. Enumerable.Range(0, 3).Select(i => View.Part($"near-soup-lamp-{i}"))];

    public static Painting Dot { get; } = Cutout.Of("red-dot", 90, 90, p =>
    {
        p.Later(q => q.Glow(45, 45, 44, new(255, 60, 50), 0.9f));
        using var dot = Paths.Circle(45, 45, 11);
        p.Fill(dot, new(255, 220, 210));
    }, brightness: 1);

    public static readonly SKPoint Hook = new(1006, 396);

    protected override void Build(Set set)
    {
        set.Put(SoupBoard.Board, 0, -30, 0);
        for (var i = 0; i < 3; i++)
            set.Apart($"near-soup-lamp-{i}", SoupBoard.Lamp, SoupBoard.Column(i), -17, 6);
        set.Apart("soup-bell", SoupBoard.Bell, SoupBoard.Column(2), -4, 8);
    }
}
