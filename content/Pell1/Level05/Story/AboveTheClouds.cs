using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>The Patience at her mast, before sunrise. She takes no passengers.</summary>
internal sealed class AboveTheClouds : Room
{
    /// <summary>Where the mast ends, unseen behind the clouds.</summary>
    private const float Foot = 966;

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
        s.Ambient = (new(150, 146, 190), new(150, 128, 160));
        s.Lamp(1500, 820, 420, new(255, 196, 140), 0.9f, reach: 1500, size: 120);
        s.OnBack(p =>
        {
            var all = new SKRect(0, 0, 1920, 1080);
            var dice = p.Dice(all);
            p.Blend(all, new(38, 52, 112), new(108, 104, 164), new(236, 156, 134), new(255, 206, 150));
            p.Stars(new SKRect(0, 0, 1920, 260), 60, dice);
            p.Later(q => q.Glow(1500, 820, 420, new(255, 210, 150), 0.6f));
            p.Clouds(new SKRect(-100, 700, 2020, 840), 12, new(250, 190, 170, 230), 640, dice);
            using var sky = Paths.Box(all);
            p.Shining(sky, 0.9f);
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
            p.Clouds(new SKRect(-200, 860, 2120, 1080), 16, new(226, 166, 176, 245), 760, p.Dice(new SKRect(0, 0, 9, 9)));
            p.Blend(new SKRect(0, 900, 1920, 1080), new(226, 166, 176, 0), new(216, 158, 172, 245), new(196, 146, 168));
            p.Shining(Paths.Box(new SKRect(0, 700, 1920, 1080)), 0.9f);
        });
        s.Apart("velmira-on-the-jetty", p =>
        {
            p.PutAt(Jetty, 150, 914, 3.6f, Footing.Free);
            p.PutAt(LooksUp, 262, 920, 3.6f);
        });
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
        c.Bend(Makings.Cloth(new(222, 178, 112)), 1.8f, 1.8f, 0, new(-110, -68, -30), new(-40, -76, -30), new(14, -62, -30), new(74, -76, -30));
    }).Seen(0, 5);
}
