/*
 * Furnishes a laboratory in cold light. Furnish lays the surfaces, paints the flat fittings on the
 * back wall, then adds lamps, two benches and the glass that stands on them. Bench builds both
 * benches alike from a rectangle. Coordinates are written out by hand, so glassware and microscope
 * must move along with the bench beneath them.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Samples;

/// <summary>A laboratory: steel, glass and a safe in cold light.</summary>
internal sealed class LaboratoryRoom : Room
{
    private static readonly SKColor[] Liquids = [new(90, 230, 150), new(70, 190, 240), new(240, 150, 60), new(200, 90, 210), new(240, 220, 90)];

    protected override Stage Stage { get; } = new(Left: 380, Ceiling: 30, Right: 1560, Floor: 745) { Eye = new SKPoint(960, 400) };

    protected override Finish Finish { get; } = new(new SKColor(16, 60, 90));

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(104, 136, 164), new(92, 118, 140));
        s.Floor((p, r) => p.Blocks(r, Material.Granite.Of(new(124, 142, 146)), 84, 84, 3, 0, 0.2f));
        s.Ceiling((p, r) => p.Shape(r, Material.Plaster.Of(new(96, 112, 118))));
        s.Walls((p, r) =>
        {
            p.Shape(r, Material.Plaster.Of(new(134, 158, 160)));
            p.Blocks(new SKRect(r.Left, 480, r.Right, r.Bottom), Material.Tile, 44, 44, 3, 0, 0.12f, 2);
            // The moulding spans 466 to 486 and is painted last, so it hides the seam at 480 where
            // the tiles begin.
            p.Moulding(new SKRect(r.Left, 466, r.Right, 486), Material.Steel);
        });
        s.OnBack(p =>
        {
            p.WallSafe(new SKRect(1130, 170, 1420, 410), Material.Steel, "6294");
            for (var i = 0; i < 3; i++)
                p.Gauge(480 + i * 120, 220, 46, 0.3f + i * 0.22f, Material.Steel);
            // Both pipes run from 30 to 745, the stage's Ceiling and Floor; change them together.
            p.Pipe(840, 30, 840, 745, 26, Material.Copper);
            p.Pipe(1060, 30, 1060, 745, 26, Material.Copper);
        });
        // The pendants hang 270 to each side of the stage's middle, 970.
        s.Pendant(700, 160, 130, new(206, 240, 226));
        s.Pendant(1240, 160, 130, new(206, 240, 226));
        Bench(s, new SKRect(440, 590, 800, 745));
        Bench(s, new SKRect(1110, 590, 1470, 745));
        s.On(s.Stage.Facing(130), new SKRect(400, 440, 1500, 600), p =>
        {
            // Flasks stand at x 480, 564, 648 and 732, within the left bench, and their sizes
            // alternate between 80 and 106. The bottle uses the last flask's liquid again; the jar
            // takes the fifth.
            for (var i = 0; i < 4; i++)
                p.Flask(480 + i * 84, 572, 80 + i % 2 * 26, Liquids[i]);
            p.Bottle(1160, 572, 100, Liquids[3]);
            p.Jar(1240, 572, 84, Liquids[4]);
        });
        s.Stand("microscope", 1370, 130, 130, 574);
    }

    /// <summary>
    /// Adds a steel bench with three doors side by side, each with a light handle bar 44 wide and
    /// centred. The slab gets the same rectangle and numbers as the box, so that top and body fit;
    /// change both calls alike.
    /// </summary>
    private static void Bench(Scenery s, SKRect r)
    {
        s.Add(new Box(r, 190, 130, Material.Steel)
        {
            OnFront = p =>
            {
                for (var i = 0; i < 3; i++)
                {
                    // Shrinking by 12 first leaves a steel border around the doors.
                    var door = r.Shrink(12).Cell(i, 3, 1, 8);
                    p.Panel(door, Material.Steel, 6);
                    p.Shape(new SKRect(door.MidX - 22, door.Top + 18, door.MidX + 22, door.Top + 25), Material.Steel.Lit(0.3f), 3);
                }
            },
        });
        s.Slab(r, 190, 130, Material.Steel);
    }
}
