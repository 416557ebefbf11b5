using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>Round and low like the inside of a cake tin. One raspberry lamp hangs over a table that is laid for somebody very small.</summary>
internal sealed class TestRoom : Room
{
    private const float Rim = 118, Foot = 716;

    private static readonly Material Tin = Material.Painted.Of(new(42, 104, 110)) with { Gloss = 0.4f };

    private static readonly TestRoom View = new();
    public static Painting Ground { get; } = View.Background("test-room");

    private RoundWall Wall => new(Stage, 960, 860);

    protected override Stage Stage { get; } = new(Left: -200, Ceiling: -300, Right: 2120, Floor: Foot) { Eye = new SKPoint(960, 420) };

    protected override Finish Finish { get; } = new(new SKColor(6, 26, 52), Contrast: 0.24f, Bloom: 0.7f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(96, 124, 146), new(98, 116, 140));
        s.Lamp(940, 420, 400, new(255, 128, 146), 1.15f, reach: 430, size: 60);
        s.Lamp(1560, 420, 160, new(255, 214, 178), 0.6f, reach: 300, size: 120);
        s.Lamp(260, 560, 420, new(126, 178, 255), 0.5f, reach: 330, size: 80);

        s.OnBack(Shell);
        s.OnBack(WayBack);
        Chairs(s);
        s.StandIn(new SKRect(372, 330, 566, 800), TestFurniture.Computer, 26);
        s.StandIn(new SKRect(580, 250, 780, 790), TestFurniture.SunLamp, 24);
        s.StandIn(new SKRect(1176, 640, 1250, 742), TestFurniture.SmallDoor, -6);
        s.StandIn(new SKRect(1270, 660, 1336, 758), TestFurniture.Larder, -14);
        s.HangIn(new SKRect(1186, 470, 1330, 510), TestFurniture.SmallBar, 40);
        DorricsCorner(s);
        s.StandIn(new SKRect(700, 610, 1180, 900), Furniture.RoundTable);
        s.HangIn(new SKRect(820, 60, 1060, 420), Furniture.RaspberryLamp, 400);
        s.StandIn(new SKRect(400, 800, 560, 980), Furniture.Stool, 12);
        s.Motes(new SKRect(600, 300, 1300, 900), 46, new(255, 180, 190));
    }

    /// <summary>Fluted sides, a rolled rim, and a lid with rings.</summary>
    private void Shell(Painter p)
    {
        var wall = Wall;
        p.Fill(SKRect.Create(1920, 1080), new(18, 46, 60));
        float[] lid = [0.02f, 0.34f, 0.62f, 0.86f, 1];
        for (var ring = 0; ring < 4; ring++)
            using (var band = Over(lid[ring], lid[ring + 1]))
            {
                p.Shape(band, Tin.Lit(-0.32f + ring % 2 * 0.1f), depth: 0.1f);
                p.Line(band, new SKColor(10, 30, 44).Fade(0.6f), 3);
            }
        for (var turn = -75; turn < 75; turn += 3)
        {
            using var flute = wall.Field(turn, turn + 3.02f, Rim, Foot);
            var dark = 0.3f * MathF.Pow(MathF.Abs(turn) / 75f, 2);
            var r = flute.Bounds;
            p.Shape(flute, Tin.Lit(-dark), depth: 0.1f);
            p.Blend(flute, new SKPoint(r.Left, 0), new SKPoint(r.Right, 0), new SKColor(4, 24, 36).Fade(0.62f), SKColors.White.Fade(0.1f), new SKColor(4, 24, 36).Fade(0.5f));
        }
        foreach (var (top, high, metal) in new[] { (Rim - 10, 26f, Material.Brass.Lit(-0.1f)), (Foot - 46, 9, Material.Brass.Lit(-0.16f)), (Foot - 36, 36, LabLight.DeepTeal) })
            using (var band = wall.Field(-75, 75, top, top + high))
            {
                p.Shadow(band, 7, 0.6f);
                p.Shape(band, metal, depth: 0.2f);
                p.Raise(band, 3);
            }
        Floor(p, wall);

        SKPath Over(float inner, float outer) => Paths.Polygon([
            .. Enumerable.Range(-15, 31).Select(i => Under(i * 6, outer)), .. Enumerable.Range(-15, 31).Select(i => Under(-i * 6, inner))]);
        SKPoint Under(float degrees, float reach)
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            return Stage.InPicture(960 + wall.Radius * reach * sin, Rim, MathF.Min(wall.Radius * (1 - reach * cos), 1300));
        }
    }

    /// <summary>Cream and teal in turns, like the icing of a cake that nobody may eat.</summary>
    private static void Floor(Painter p, RoundWall wall)
    {
        float[] rings = [0, 0.22f, 0.42f, 0.62f, 0.82f, 1];
        for (var ring = 0; ring < 5; ring++)
            for (var turn = -180; turn < 180; turn += 15)
                using (var slab = wall.Ring(turn, turn + 15, rings[ring], rings[ring + 1]))
                {
                    var light = (ring + turn / 15 + 24) % 2 == 0;
                    p.Shape(slab, light ? Material.Tile.Of(new(176, 186, 178)) : Material.Tile.Of(new(46, 98, 106)), depth: 0.1f);
                    p.Line(slab, new SKColor(12, 34, 46).Fade(0.7f), 2.4f);
                }
    }

    /// <summary>The iron door from within: blue evening behind it.</summary>
    private void WayBack(Painter p)
    {
        using (var frame = Wall.Field(-61, -46.5f, 240, Foot))
            p.Form(frame, Material.Brass.Lit(-0.2f), 6);
        using var way = Wall.Field(-60, -47.5f, 256, Foot);
        p.Blend(way, new(0, 200), new(0, 900), new(40, 66, 130), new(92, 130, 200), new(206, 150, 196));
        p.Shining(way, 0.8f);
        p.Hollow(way, 22);
        var middle = new SKPoint(way.Bounds.MidX, way.Bounds.MidY);
        p.Later(q => q.Glow(middle.X, middle.Y + 60, 260, new(130, 170, 255), 0.3f));
    }

    private void Chairs(Scenery s)
    {
        foreach (var (i, turn) in new[] { -36f, -27, -18, -9, 0, 9, 18 }.Index())
        {
            var at = Wall.At(turn, 300);
            s.HangIn(SKRect.Create(at.X - 36, at.Y - 100, 72, 176), TestFurniture.FoldedChair(i), 20);
        }
    }

    private static void DorricsCorner(Scenery s)
    {
        s.StandIn(new SKRect(1440, 762, 1680, 880), TestFurniture.Boots, -14);
        s.StandIn(new SKRect(1380, 250, 1740, 870), TestFurniture.Screen, -12);
    }
}
