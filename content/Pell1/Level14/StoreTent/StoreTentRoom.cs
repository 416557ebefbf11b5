using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A big top from within. The sun comes through the stripes, and through one round hole.</summary>
internal sealed class StoreTentRoom : Room
{
    private static readonly SKColor Sun = new(255, 226, 158);

    /// <summary>Where the hole is, and where its light lies on the ground.</summary>
    private static readonly SKPoint Hole = new(640, 196), Spot = new(760, 800);

    private static readonly StoreTentRoom View = new();
    public static Painting Ground { get; } = View.Background("store-tent");

    protected override Stage Stage { get; } = new(Left: -900, Ceiling: -600, Right: 2820, Floor: 640) { Eye = new SKPoint(960, 440) };

    protected override Finish Finish { get; } = new(new SKColor(92, 36, 44), Contrast: 0.16f, Bloom: 0.5f, Corners: 0.44f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(222, 184, 146), new(186, 146, 130));
        s.Lamp(Hole.X, 60, 260, new(255, 222, 150), 0.8f, reach: 800, size: 60);
        s.Lamp(1700, 420, 240, new(255, 244, 214), 0.6f, reach: 420, size: 80);
        s.On(s.Stage.FloorPlane, new SKRect(-900, -340, 2820, 1000), Earth);
        s.OnBack(p => p.PutAt(StoreClay.Canvas.SeenFrom(new(0, -89, 637), -30), 960, 640, 2.25f, Footing.Free));
        s.Furnish(StoreClay.Rail(8), 330, 0, 10);
        s.Furnish(Furniture.Hammock, 660, -40);
        s.Furnish(StoreClay.WashingLine(3), 1240, -60);
        s.Furnish(StoreClay.Pole, 960, 70);
        s.Furnish(StoreClay.PostTable, 1270, 180, -8);
        s.Furnish(StoreClay.ChoppingBlock, 640, 260);
        s.Furnish(StoreClay.GunCase(), 960, 330);
        s.Furnish(StoreClay.Mat, 360, 330);
        s.Furnish(StoreClay.PawCrate, 1480, 60, -16);
        s.InAir(p =>
        {
            using var beam = Paths.Polygon(new(Hole.X - 22, Hole.Y), new(Hole.X + 22, Hole.Y), new(Spot.X + 90, Spot.Y), new(Spot.X - 90, Spot.Y));
            p.SoftFill(beam, Sun.Fade(0.5f), 12);
        });
        s.Motes(new SKRect(560, 220, 900, 780), 60, Sun);
    }

    private static void Earth(Painter p) => p.Shape(new SKRect(-900, -340, 2820, 1000), new(new(206, 150, 98), Grain.Stone, 2));
}
