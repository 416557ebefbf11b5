using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The wall of the workshop with the steel door, so near that it frames what lies behind.</summary>
internal sealed class StrongRoomDoorway : Room
{
    private static readonly SKRect Opening = new(440, 40, 1480, 1120);
    private static readonly Material Steel = Material.Steel.Lit(-0.04f);

    private static readonly int[] Angles = [0, 4, 9, 15, 22, 30, 38, 46, 54, 61, 68, 80, 84, 87, 89];

    private static readonly StrongRoomDoorway View = new();
    /// <summary>The steel door from shut to wide open: it swings towards the viewer, about its left edge.</summary>
    public static IReadOnlyList<Painting> Door { get; } = [.. Angles.Select(angle => View.Part($"strong-room-door-{angle}"))];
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
        foreach (var angle in Angles)
            s.Apart($"strong-room-door-{angle}", p =>
            {
                using var swung = p.In(Swung(angle));
                // The viewer sees its back as soon as it has passed him.
                Leaf(p, isInside: angle > 76);
                p.Fill(Opening, Tone.Shade.Fade(angle / 260f));
            });
    }

    private static void Leaf(Painter p, bool isInside)
    {
        p.Shape(Opening, isInside ? Steel.Lit(-0.12f) : Steel, 4);
        p.Raise(Opening, 10, 4);
        foreach (var y in new[] { 110f, 560, 960 })
        {
            var band = Paths.Rect(Opening.Left, y, Opening.Width, 62);
            p.Shadow(band, 9);
            p.Shape(band, Steel.Lit(0.08f));
            for (var i = 0; i < 7; i++)
                p.Rivet(band.Left + band.Width * (i + 0.5f) / 7, band.MidY, 11, Steel);
        }
        if (!isInside)
            p.Wheel(Opening.MidX, 480, 170, Material.Brass);
    }

    /// <summary>How the leaf is seen when it stands open by an angle.</summary>
    private static SKMatrix Swung(float angle)
    {
        const float far = 2200, eyeX = 960, eyeY = 420;
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        var (hinge, near) = (Opening.Left, sin / far);
        return new(cos - eyeX * near, 0, eyeX * hinge * near + hinge * (1 - cos), -eyeY * near, 1, eyeY * hinge * near, -near, 0,
            1 + hinge * near);
    }
}
