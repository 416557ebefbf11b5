/*
 * Furnishes an evening bedroom on a fixed stage. Stage sets the edges of the room, and Furnish
 * describes light, surfaces and then furniture to the Scenery it is handed. Window and Wood are
 * shared, so the curtains hang on the very opening that is painted and the woodwork matches.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Samples;

/// <summary>A bedroom in the evening: one candle, a moon, plants on the floor.</summary>
internal sealed class BedroomRoom : Room
{
    private static readonly SKRect Window = new(1080, 170, 1330, 450);
    private static readonly Material Wood = Material.Oak.Lit(-0.1f);

    protected override Stage Stage { get; } = new(Left: 380, Ceiling: 40, Right: 1540, Floor: 740);

    protected override void Furnish(Scenery s)
    {
        // The cool lamp at (1200, 300) sits almost on the window's middle, (1205, 310), so it
        // reads as moonlight; move both together.
        s.Ambient = (new(126, 124, 164), new(106, 98, 126));
        s.Lamp(1200, 300, 40, new(130, 156, 236), 0.5f, size: 90);
        s.Lamp(700, 160, 700, new(255, 206, 150), 0.5f, reach: 700, size: 80);
        s.Floor((p, r) => p.Planks(r, Wood, 70, upright: true));
        s.Ceiling((p, r) => p.Shape(r, Material.Plaster));
        s.Walls((p, r) =>
        {
            p.Papered(r, Material.Wallpaper.Of(new(146, 112, 128)), 76);
            p.Moulding(new SKRect(r.Left, r.Bottom - 30, r.Right, r.Bottom), Wood);
        });
        s.Window(Window, Wood, (p, r) => p.Night(r, new SKPoint(0.3f, 0.24f)));
        s.Curtains(Window, foot: 560, Material.Velvet.Of(new(70, 84, 130)), Wood);
        // The bottom of 740 is the stage's Floor, as for the bed. The candle's 940 is the middle
        // between 880 and 1000.
        s.Cupboard(new SKRect(880, 560, 1000, 740), 60, 60, Wood);
        s.Candle(940, 40, 90, 544);
        s.Rug(new SKRect(700, 330, 1300, 620), new(82, 74, 120), new(222, 190, 150));
        s.Bed(new SKRect(480, 600, 800, 740), 380, 340, Material.Mahogany, Material.Velvet.Of(new(96, 110, 150)));
        s.Armchair(1280, 300, 190, Material.Leather);
        s.PottedPlant(1470, 200, 190, new(86, 142, 58), isNotched: true);
    }
}
