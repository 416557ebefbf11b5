using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The wall of the workshop with the steel door, so near that it frames what lies behind.</summary>
internal sealed class StrongRoomDoorway : Room
{
    private static readonly SKRect Opening = new(440, 40, 1480, 1120);
    private static readonly Material Steel = Material.Steel.Lit(-0.04f);

    private static readonly StrongRoomDoorway View = new();
    /// <summary>The steel door, shut. It swings about its left edge.</summary>
    public static Painting Door { get; } = View.Part("strong-room-door");
    /// <summary>The wall of the workshop around the door, in front of everything.</summary>
    public static Painting Frame { get; } = View.Part("strong-room-frame");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(54, 32, 74), Corners: 0.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(118, 108, 126), new(96, 82, 100));
        s.Lamp(900, -60, 620, new(255, 222, 164), 0.9f, reach: 800, size: 60);
        s.Apart("strong-room-frame", p =>
        {
            using var wall = Paths.Make(b =>
            {
                b.AddRect(new SKRect(-20, -20, 1940, 1100));
                b.AddRect(Opening);
            }, SKPathFillType.EvenOdd);
            using (p.Inside(wall))
            {
                p.Papered(new SKRect(-20, -20, 1940, 800), HouseMaterials.WorkshopPaper, 190);
                p.Wainscot(new SKRect(-20, 790, 1940, 1200), HouseMaterials.WorkshopWood, 360);
                p.Plate(Opening.Shrink(-64), Steel.Lit(-0.3f), 10, 10);
                for (var y = 70f; y < 1080; y += 190)
                    foreach (var x in new[] { Opening.Left - 32, Opening.Right + 32 })
                        p.Rivet(x, y, 13, Steel);
            }
            p.Raise(wall, 8);
        });
        s.Apart("strong-room-door", p =>
        {
            p.Shape(Opening, Steel, 4);
            p.Raise(Opening, 10, 4);
            foreach (var y in new[] { 110f, 560, 960 })
            {
                var band = Paths.Rect(Opening.Left, y, Opening.Width, 62);
                p.Shadow(band, 9);
                p.Shape(band, Steel.Lit(0.08f));
                for (var i = 0; i < 7; i++)
                    p.Rivet(band.Left + band.Width * (i + 0.5f) / 7, band.MidY, 11, Steel);
            }
            p.Wheel(Opening.MidX, 480, 170, Material.Brass);
        });
    }
}
