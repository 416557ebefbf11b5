using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtWallNiche(Place things)
    {
        var niche = ZoomShot(24, things.Area("wall niche", 420, 600, 120, 120), WallNiche.Ground);
        niche.Collectable(BrassBox, WallNiche.BrassBox);
    }
}

/// <summary>A niche where four bricks are missing, behind the coal.</summary>
internal sealed class WallNiche() : CloseUp(HouseLight.Cellar)
{
    private static readonly Material Brick = HouseMaterials.CellarBrick;

    private static readonly WallNiche View = new();
    public static Painting Ground { get; } = View.Background("wall-niche");
    public static Painting BrassBox { get; } = View.Part("wall-niche-brass-box");

    protected override void Arrange(Scenery s)
    {
        s.Lamp(640, 420, 260, new(255, 220, 170), 0.5f, reach: 170);
        s.OnBack(p =>
        {
            p.Blocks(Whole, Brick, 300, 150, 16);
            using (var hole = Paths.Parse("M330 168L610 158L620 172L920 160L934 300L926 318L940 456L930 470L942 610"
                + "L640 624L600 612L322 622L334 470L318 452L330 316L316 300Z"))
            {
                p.Shape(hole, Brick.Lit(-0.72f));
                using (p.Inside(hole))
                {
                    p.Blocks(new SKRect(390, 200, 880, 540), Brick.Lit(-0.5f), 200, 100, 12);
                    p.FloorGround(new SKRect(300, 520, 960, 640), 200, (q, r) => q.Shape(r, Brick.Lit(-0.1f)), 1.3f);
                }
                p.Hollow(hole, 60);
                p.Sink(hole, 10);
                p.Line(hole, Brick.Color.Lit(0.3f).Fade(0.4f), 3);
            }
            p.Cobweb(330, 166, 260, 4, 86);
        });
        s.Apart("wall-niche-brass-box", p => p.Put(Items.BrassBox, 630, 566, 222));
    }
}
