using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>A dark wall turns, and light falls out. Velmira pushes Grandfather into it, in a chair on castors.</summary>
internal sealed class TurningWall : Room
{
    private static readonly SKRect Way = new(660, 130, 1260, 860);

    /// <summary>The chair is on castors. Both look ahead.</summary>
    private static readonly Sculpture Pushing = new(c =>
    {
        var leather = SurgeryMaterials.PinkLeather;
        c.Put(Puppets.Grandfather.In(Pose.Sitting));
        c.Block(leather, new(0, -34, 2), new(60, 22, 56), 6);
        c.Block(leather, new(0, -68, -27), new(62, 74, 11), 5.4f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(leather.Lit(0.06f), 4.6f, 4.6f, 0, new(side * 30, -61, -24), new(side * 30, -61, 26));
            foreach (var z in new[] { -22f, 26 })
            {
                c.Rod(Material.Steel, 1.6f, 1.6f, 0, new(side * 25, -24, z), new(side * 25, -8, z));
                c.Ball(SurgeryMaterials.Rubber, new(side * 25, -6, z), new Vector3(3, 6, 6));
            }
        }
        using var behind = c.At(0, 0, -76);
        c.Put(Puppets.Velmira.In(Pose.Standing with { Lean = 12, LeftHand = new(-17, -104, 38), RightHand = new(17, -104, 38),
            Grip = 0.7f, LeftFoot = (new(-8, -8, 16), 0), RightFoot = (new(8, -13, -22), 34) }));
    });

    private static readonly TurningWall View = new();
    public static Painting Ground { get; } = View.Background("turning-wall");
    public static Painting Velmira { get; } = View.Part("turning-wall-velmira");
    public static Painting Shut { get; } = View.Part("turning-wall-shut");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(46, 26, 84), Contrast: 0.24f, Bloom: 0.5f, Corners: 0.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(112, 92, 140), new(96, 78, 130));
        s.Lamp(960, 500, 260, new(255, 220, 170), 0.8f, reach: 520, size: 120);
        s.OnBack(p =>
        {
            Wall(p);
            p.Plate(Way.Shrink(-22), SurgeryMaterials.Chrome, 8, 7);
            p.Blend(Way, new(255, 246, 222), new(255, 226, 176), new(226, 196, 168));
            using (var mouth = Paths.Box(Way))
            {
                p.Shining(mouth, 0.9f);
                using (p.Inside(mouth))
                {
                    for (var i = 0; i < 8; i++)
                        p.ClockFace(750 + i % 4 * 140, 230 + i / 4 * 130, 46, 6.17f,
                            i % 2 == 0 ? Material.Brass : SurgeryMaterials.PinkEnamel);
                    p.Blocks(new SKRect(Way.Left, 560, Way.Right, Way.Bottom), SurgeryMaterials.Mint, 60, 50, 3, 0, 0.05f);
                }
            }
            foreach (var (edge, lean) in new[] { (Way.Left, -150f), (Way.Right, 150) })
                p.Form($"M{edge} {Way.Top}L{edge + lean} {Way.Top - 60}L{edge + lean} {Way.Bottom + 90}L{edge} {Way.Bottom}Z",
                    SurgeryMaterials.WaitingRoomPaper.Lit(0.2f), 6, 18, upright: true);
            p.Later(q =>
            {
                q.Glow(960, 500, 760, new(255, 220, 170), 0.4f);
                using var light = Paths.Polygon(new(Way.Left, 860), new(Way.Right, 860), new(1640, 1080), new(280, 1080));
                using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, Color = new SKColor(255, 214, 160).Fade(0.3f),
                    MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 24) };
                q.Canvas.DrawPath(light, paint);
            });
        });
        s.Apart("turning-wall-velmira", p =>
        {
            p.Put(Pushing.Seen(160, 12), 930, 1056, 700);
        });
        s.Apart("turning-wall-shut", p =>
        {
            Wall(p);
            using var seam = Paths.Box(Way);
            p.Line(seam, new SKColor(255, 220, 170).Fade(0.8f), 6);
            p.Later(q =>
            {
                q.Glow(Way.Left, 500, 160, new(255, 214, 160), 0.4f);
                q.Glow(Way.Right, 500, 160, new(255, 214, 160), 0.4f);
            });
        });
    }

    private static void Wall(Painter p)
    {
        p.Papered(new SKRect(0, 0, 1920, 880), SurgeryMaterials.WaitingRoomPaper, 150);
        p.Form(new SKRect(-20, 850, 1940, 884), SurgeryMaterials.Chrome, 5);
        p.FloorGround(new SKRect(0, 880, 1920, 1080), 220,
            (q, r) => q.Blocks(r, SurgeryMaterials.Cream.Lit(-0.15f), 150, 90, 5, 0, 0.05f, 4));
    }
}
