using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    /// <summary>A breath: no locks, no steam, and all that will come lies there like toys.</summary>
    private void RideOverTheGorge()
    {
        var (stage, clip) = CutScene(FromTheBasket.Ground, 10);
        var (cloud, swallow) = (stage.Part(FromTheBasket.Cloud), stage.Part(FromTheBasket.Swallow));
        var basket = stage.Part(FromTheBasket.Basket);
        basket.Object.Box!.MovePivot(new(0.5f, 1));
        clip.Shift(cloud, 1500, until: 0).Shift(cloud, -1300, until: 10, ease: Ease.Linear)
            .Shift(swallow, -900, 120, until: 0).Shift(swallow, -900, 120, until: 3.4f).Shift(swallow, 1500, 260, 3.4f, 6.6f, Ease.InOutSine)
            .At(2.6f, Hub.ShowAlphaText, Line(43)).At(10, script.OverTheGorge);
        foreach (var (turn, until) in new[] { (1.6f, 0f), (-1.4f, 2.2f), (1.2f, 4.4f), (-1.1f, 6.6f), (0.8f, 8.6f), (0, 10) })
            clip.Turn(basket, turn, until: until, ease: Ease.InOutSine);
        script.ride = stage;
    }
}

/// <summary>The whole gorge from above: a road, some cotton wool, and at its end forty boxes in the sun.</summary>
internal sealed class FromTheBasket : OpenAir
{
    private const float Centimetre = 1.6f, Horizon = 300, Eye = 400;

    private static readonly FromTheBasket View = new();
    public static Painting Ground { get; } = View.Background("from-the-basket");
    public static Painting Basket { get; } = View.Part("in-the-basket");
    public static Painting Swallow { get; } = View.Part("swallow-over-the-gorge");
    public static Painting Cloud { get; } = View.Part("cloud-over-the-gorge");

    protected override Finish Finish { get; } = new(new SKColor(86, 40, 100), Contrast: 0.16f, Bloom: 0.5f, Corners: 0.36f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(206, 180, 186), new(182, 150, 168));
        s.Lamp(1420, 120, 500, new(255, 220, 160), 0.7f, reach: 1100, size: 90);
        s.OnBack(Sky);
        s.OnBack(p => p.PutAt(Valley.SeenFrom(new(0, -Eye, 700), 0), 960, Horizon + Eye * Centimetre, Centimetre, Footing.Free));
        s.OnBack(Steam);
        s.Apart("cloud-over-the-gorge", p => p.PutAt(Machines.Cloud, 960, 330, 3.4f, Footing.Free));
        s.Apart("swallow-over-the-gorge", p => p.PutAt(Animals.Swallow.Seen(100, 30), 900, 520, 3.4f, Footing.Free));
        s.Apart("in-the-basket", p => p.PutAt(Aboard, 560, 1150, 4.2f, Footing.Free));
    }

    private static void Sky(Painter p)
    {
        p.Blend(new SKRect(0, 0, 1920, 420), new(112, 150, 204), new(220, 178, 188), new(255, 218, 160));
        Lit(p, new SKRect(0, 0, 1920, 420), 0.9f);
        p.Blend(new SKRect(0, Horizon + 6, 1920, 1080), new(246, 200, 150), new(214, 140, 110), new(166, 92, 96));
        p.Later(q =>
        {
            q.Glow(1420, 236, 330, new(255, 214, 150), 0.4f);
            using var sun = Paths.Circle(1420, 236, 36);
            q.Fill(sun, new(255, 250, 226));
        });
    }

    /// <summary>It lies along the road, and from here it looks soft.</summary>
    private static void Steam(Painter p)
    {
        for (var i = 21; i >= 0; i--)
        {
            var z = 60 - i * 74f;
            var near = Centimetre * 700 / (700 - z);
            var (x, y) = (960 + (MathF.Sin(i * 1.9f) * 60 + MathF.Sin(z * 0.003f) * 40) * near, Horizon + (Eye - 20) * near);
            for (var puff = 0; puff < 4; puff++)
                p.SoftFill(Paths.Oval(Paths.Rect(x - (60 - puff * 9) * near, y - (18 + puff * 17) * near, (120 - puff * 22) * near, 40 * near)), new SKColor(255, 246, 240).Fade(0.3f), 14 * near);
        }
    }

    private static Sculpture Valley { get; } = new(c =>
    {
        var rock = GorgeClay.Brick;
        c.Bend(new(new(244, 202, 156), Grain.Stone), 26, 60, 0, new(-20, 24, 200), new(30, 22, -300), new(-60, 18, -900), new(60, 4, -1700), new(90, -26, -2500));
        foreach (var (i, (x, z, wide, high)) in new[]
        {
            (820f, -1900f, 700f, 170f), (-760, -1900, 760, 190), (560, -1350, 460, 240), (-560, -1300, 500, 220), (330, -820, 340, 280), (-400, -800, 380, 300),
            (330, -380, 340, 270), (-330, -360, 330, 310), (760, -500, 500, 330), (-800, -480, 520, 320), (300, 10, 270, 250), (-320, 30, 290, 280), (600, 60, 330, 310), (-640, 80, 340, 330),
        }.Index())
            c.Tower(rock.Mix(new(255, 206, 166), Math.Clamp(-z / 3200, 0, 0.6f)), new(x, 10, z), new(wide, high, 330), i + 140, 0.86f, 0.5f);
        using (c.At(90, -16, -2420, scale: 0.9f))          // forty of them, five rows of eight
            c.Put(CageWall.Boxes(hasNumbers: false));
    });

    /// <summary>Velmira from behind. Somebody else is at the crank.</summary>
    private static Sculpture Aboard { get; } = new Sculpture(c =>
    {
        using (c.At(-12, -6, -4, 180))
            c.Put(Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-34, -82, 24), RightHand = new(30, -84, 24), Grip = 0.8f, Wind = 20, Look = -16 }));
        c.Put(GorgeClay.Basket);
        for (var i = 0; i < 4; i++)
            c.Rod(CatcherFinds.Line, 1.7f, 1.7f, 0, new(i % 2 * 116 - 58, -64, i / 2 * 44 - 24), new(0, -262, 0));
        c.Rod(GorgeClay.Iron, 2.4f, 2.4f, 0, new(0, -262, 0), new(0, -330, 0));
    }).Seen(0, 14);
}
