using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>The Patience at her mast, before sunrise. She takes no passengers.</summary>
internal sealed class AboveTheClouds : Room
{
    /// <summary>Where the mast ends, unseen behind the clouds.</summary>
    private const float Foot = 966;

    /// <summary>It looks over the clouds. A ship that leaves at sunrise is late.</summary>
    private static readonly SKPoint Sun = new(1416, 796);

    private static readonly AboveTheClouds View = new();
    public static Painting Ground { get; } = View.Background("above-the-clouds");
    public static Painting Mast { get; } = View.Part("patience-mast");
    public static Painting Patience { get; } = View.Part("patience-ship");
    public static Painting Clouds { get; } = View.Part("patience-clouds");

    /// <summary>Somebody who is no passenger yet, on the jetty.</summary>
    public static Painting Velmira { get; } = View.Part("velmira-on-the-jetty");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(34, 34, 96), Contrast: 0.16f, Bloom: 0.5f, Corners: 0.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(124, 124, 182), new(132, 108, 150));
        s.Lamp(Sun.X, Sun.Y, 340, new(255, 180, 116), 1.5f, reach: 1300, size: 120);
        s.Lamp(200, -100, 900, new(150, 170, 255), 0.35f, reach: 1800, size: 200);
        s.OnBack(p =>
        {
            var all = new SKRect(0, 0, 1920, 1080);
            var dice = p.Dice(all);
            p.Blend(all, new(38, 52, 112), new(108, 104, 164), new(236, 156, 134), new(255, 206, 150));
            p.Stars(new SKRect(0, 0, 1920, 260), 60, dice);
            using (var rays = Paths.Polygon([.. Enumerable.Range(0, 11).SelectMany(i => new[] { Ray(i * 18 + 1), Ray(i * 18 + 7), Sun })]))
                p.SoftFill(rays, new SKColor(255, 226, 170).Fade(0.16f), 16);
            p.Fill(Paths.Circle(Sun.X, Sun.Y, 104), new(255, 244, 206));
            using var sky = Paths.Box(all);
            p.Shining(sky, 0.9f);
            p.Later(q => q.Glow(Sun.X, Sun.Y, 460, new(255, 190, 110), 0.5f));
            foreach (var (seed, x, y, high) in new (int, float, float, float)[]
                { (3, 1760, 850, 120), (4, 560, 836, 110), (5, 1060, 860, 120), (6, 200, 880, 130), (7, 1480, 900, 120) })
                p.Put(Puffs(seed), x, y, high, Footing.Free);
        });
        s.Apart("patience-mast", p =>
        {
            var steel = new SKColor(40, 42, 86);
            foreach (var x in new[] { 1540f, 1620 })
                p.Line(x, Foot, x, 360, steel, 13);
            for (var y = Foot; y > 400; y -= 76)
            {
                p.Line(1540, y, 1620, y - 76, steel, 6);
                p.Line(1620, y, 1540, y - 76, steel, 6);
            }
            p.Form("M1520 330L1640 330L1620 372L1540 372Z", new(steel, Grain.None), 3);
        });
        s.Apart("patience-ship", p => p.Put(Machines.Patience.Seen(-16, 2), 985, 862, 700, Footing.Free));
        s.Apart("patience-clouds", p =>
        {
            p.Fill(new SKRect(0, 960, 1920, 1080), new(166, 130, 168));
            foreach (var (seed, x, y, high) in new (int, float, float, float)[]
                { (8, 1640, 990, 150), (9, 760, 980, 130), (10, 1190, 1000, 140), (11, 320, 1010, 150), (12, 1880, 1070, 170), (13, 960, 1080, 150), (14, 1440, 1086, 150), (15, 540, 1090, 150), (16, 60, 1090, 150) })
                p.Put(Puffs(seed), x, y, high, Footing.Free);
        });
        s.Apart("velmira-on-the-jetty", p =>
        {
            p.PutAt(Jetty, 150, 914, 3.6f, Footing.Free);
            p.PutAt(LooksUp, 262, 920, 3.6f);
        });
    }

    /// <summary>Cotton wool in heaps: broad below, and nowhere thin.</summary>
    private static Sculpture Puffs(int seed) => new Sculpture(c =>
    {
        var dice = new Dice(default, seed);
        var wool = new Material(new(206, 184, 206), Grain.Cloth, 0.9f, 1);
        for (var i = 0; i < 9; i++)
        {
            var middle = 1 - MathF.Abs(i - 4) / 5f;
            c.Ball(wool, new(i * 15 - 60, -4 - middle * 6, dice.Between(-6, 6)), new Vector3(16 + middle * 5, 9 + middle * 9, 15), join: i == 0 ? 0 : 2);
        }
        for (var i = 0; i < 8; i++)
        {
            var (x, size) = (dice.Between(-46, 46), dice.Between(8, 15));
            c.Ball(wool, new(x, -15 - (46 - MathF.Abs(x)) * 0.3f, dice.Between(0, 10)), new Vector3(size * 1.2f, size, size), join: 2);
        }
    }).Seen(0, 4);

    /// <summary>One end of a ray, so many degrees round.</summary>
    private static SKPoint Ray(float angle)
    {
        var (sin, cos) = MathF.SinCos((angle - 90) * MathF.PI / 180);
        return new(Sun.X + sin * 1900, Sun.Y - cos * 1900);
    }

    private static readonly Sculpture LooksUp = Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-20, -72, 5),
        RightHand = new(28, -81, 12), RightGrip = 0.9f, Look = 10, Tilt = -8, Face = Mouth.ClosedSmile }).Seen(36, 3);

    /// <summary>Planks on the end of nothing, with a rail for those who look down.</summary>
    private static Sculpture Jetty { get; } = new Sculpture(c =>
    {
        for (var i = 0; i < 9; i++)
            c.Block(Material.Oak.Lit(i % 3 * 0.06f - 0.16f), new(i * 19.4f - 84, 2.4f, 0), new(18.8f, 4, 70), 0.8f);
        c.Block(Material.Oak.Lit(-0.3f), new(-8, 8, 30), new(176, 9, 5), 1);
        foreach (var x in new[] { -40f, 74 })
        {
            c.Rod(ShipLight.Copper.Lit(-0.3f), 3, 3, 0, new(x - 6, 8, 20), new(x - 6, 60, 20));
            c.Rod(ShipLight.Copper, 2.4f, 2.4f, 0, new(x, 0, -30), new(x, -80, -30));
            c.Ball(Material.Brass, new(x, -83, -30), 4);
        }
        using (c.At(74, -91, -28, -54, scale: 3))          // it has something to say
            c.Put(ShipFittings.Loudspeaker);
        c.Bend(Makings.Cloth(new(222, 178, 112)), 1.8f, 1.8f, 0, new(-110, -68, -30), new(-40, -76, -30), new(14, -62, -30), new(74, -76, -30));
    }).Seen(0, 5);
}
