/*
 * Paints a car seen from the front before a villa, in three layers: the background, Velmira alone,
 * and the car with Aldous and the dog. Screen gives the outline of the windscreen to two of them:
 * Velmira is clipped to it, and the car body has it cut out. Thus her picture can lie behind the
 * car and still be seen through the opening. View makes all three paintings, and the names given
 * to Part are those used with Apart in Furnish.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level02.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02.CutScenes;

/// <summary>The old car has come to a stop before Oriska's villa. Three sit behind its windscreen, and one of them is a dog.</summary>
internal sealed class AtOriskas : Room
{
    private static readonly Material Paint = new(new(158, 48, 42), Grain.None, Gloss: 0.18f);
    /// <summary>
    /// Placed after Paint, which the car needs, and before the paintings that call it, since static
    /// fields are set in the order of the text.
    /// </summary>
    private static readonly AtOriskas View = new();

    public static Painting Ground { get; } = View.Background("at-oriskas");
    public static Painting Velmira { get; } = View.Part("at-oriskas-velmira", SKRectI.Create(692, 372, 186, 252));
    public static Painting Car { get; } = View.Part("at-oriskas-car", SKRectI.Create(297, 286, 1326, 798));

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(84, 52, 112), Contrast: 0.2f, Bloom: 0.45f, Corners: 0.5f);

    /// <summary>
    /// Builds a new path at each call, so each caller owns its copy and disposes of it. Velmira's
    /// clip, the hole in the body and the chrome frame follow this one outline.
    /// </summary>
    private static SKPath Screen => Paths.Parse("M520 620C560 440 640 360 720 350L1200 350C1280 360 1360 440 1400 620Z");

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(186, 166, 190), new(160, 140, 176));
        s.Lamp(1700, 120, 620, new(255, 206, 158), 0.9f, reach: 1300, size: 90);
        s.OnBack(p =>
        {
            var sky = new SKRect(0, 0, 1920, 700);
            p.Blend(sky, new(140, 152, 204), new(226, 176, 204), new(255, 200, 180), new(255, 226, 190));
            p.Clouds(new SKRect(200, 60, 1900, 260), 9, new(255, 206, 196, 120), 420, p.Dice(sky));
            using (var sun = Paths.Circle(1560, 330, 56))
                p.Fill(sun, new(255, 250, 226));
            using (var whole = Paths.Box(sky))
                p.Shining(whole, 0.9f);
            p.Later(q => q.Glow(1560, 330, 420, new(255, 196, 130), 0.4f));
            Villa(p);
            // The hedge reaches down to 720 and the paving starts at 690, so the paving, drawn
            // next, hides its foot and that of the villa, which ends at 700.
            using (var hedge = Paths.Parse("M-20 720L-20 590C120 560 260 600 420 580C640 560 700 600 900 590C1200 570 1500 600 1700 580C1800 570 1900 590 1940 580L1940 720Z"))
                p.Foliage(hedge, new(92, 140, 88), 20, new SKColor(250, 196, 196));
            p.FloorGround(new SKRect(0, 690, 1920, 1080), 360, (q, r) => q.Blocks(r, Material.Sandstone.Of(new(206, 186, 178)), 210, 110, 7, 0.5f, 0.1f, 12));
        });
        s.Apart("at-oriskas-velmira", p =>
        {
            using var screen = Screen;
            using var inside = p.Inside(screen);
            // Scales the head by 1.6 and moves its origin to 620, 394: a point at x = 100 in the
            // head's own drawing lands at 780.
            using (p.In(new SKMatrix(1.6f, 0, 620, 0, 1.6f, 394, 0, 0, 1)))
                p.Head(Cast.Velmira);
        });
        s.Apart("at-oriskas-car", FromTheFront);
    }

    /// <summary>
    /// Called after the sky and before the hedge, which covers the base of the walls.
    /// </summary>
    private static void Villa(Painter p)
    {
        // The lower block comes first and the upper one stands on it, meeting it at 330. The upper
        // wall therefore hides part of the lower roof edge, which juts out 30 at each side.
        foreach (var (r, m) in new[] { (new SKRect(120, 330, 900, 700), SurgeryMaterials.Mint), (new SKRect(240, 210, 620, 330), SurgeryMaterials.Mint.Lit(0.05f)) })
        {
            p.Shape(r, m, depth: 0.5f);
            p.Form(new SKRect(r.Left - 30, r.Top - 22, r.Right + 30, r.Top + 12), SurgeryMaterials.Cream, 14);
        }
        for (var i = 0; i < 4; i++)
            p.Form(Paths.Rect(270 + i * 84, 240, 70, 66), new Material(new(226, 170, 178), Grain.None, Gloss: 0.3f), 8);
        foreach (var y in new[] { 370f, 388 })
            p.Form(new SKRect(130, y, 890, y + 7), SurgeryMaterials.PinkEnamel, 2);
        // Four panels 62 high at steps of 66 leave joints of 4; the last ends at 690, within the
        // wall.
        for (var i = 0; i < 4; i++)
            p.Form(Paths.Rect(540, 430 + i * 66, 310, 62), SurgeryMaterials.Cream, 5);
        using var porthole = Paths.Circle(330, 520, 54);
        p.Form(porthole, SurgeryMaterials.Chrome, 6, 6);
        using var glass = Paths.Circle(330, 520, 40);
        p.Fill(glass, new(214, 160, 180));
    }

    /// <summary>The windscreen is open to what sits behind it.</summary>
    private static void FromTheFront(Painter p)
    {
        using (var ground = Paths.Oval(new SKRect(320, 930, 1600, 1050)))
            p.SoftFill(ground, Tone.Shade.Fade(0.7f), 20);
        // Three paths are held at once, because shell is worked out from the other two: the body
        // minus the windscreen. Without that cut the paint would cover the layer behind the car.
        using (var screen = Screen)
        using (var body = Paths.Parse("M420 640C470 430 580 300 700 290L1220 290C1340 300 1450 430 1500 640C1580 660 1610 720 1610 800C1610 900 1590 960 1560 980L360 980C330 960 310 900 310 800C310 720 340 660 420 640Z"))
        using (var shell = body.Op(screen, SKPathOp.Difference))
        {
            p.Shape(shell, Paint);
            p.Raise(shell, 9);
            p.Line(screen, SurgeryMaterials.Chrome.Color, 16);
            using (p.Inside(screen))
            {
                // The negative scale mirrors the head, so that x = 100 lands at 1300 - 155 = 1145,
                // and Aldous faces the other way from a head drawn unmirrored.
                using (p.In(new SKMatrix(-1.55f, 0, 1300, 0, 1.55f, 392, 0, 0, 1)))
                    p.Head(Cast.Aldous);
                p.Put(Dogs.InTheWind(), 965, 640, 130, Footing.Free);
                // Painted last within the clip, over both passengers, and faint enough to leave
                // them visible.
                using var shine = Paths.Polygon(new(1180, 340), new(1240, 340), new(1130, 640), new(1070, 640));
                p.Fill(shine, SKColors.White.Fade(0.16f));
            }
        }
        // The car is built evenly around x = 960: lamps at 470 and 1450, grille from 640 to 1280,
        // tyres from 380 to 500 and from 1420 to 1540. Whatever moves on one side needs its
        // counterpart moved as well.
        foreach (var x in new[] { 470f, 1450 })
            using (var lamp = Paths.Circle(x, 780, 74))
            {
                p.Form(lamp, SurgeryMaterials.Chrome, 9, 10);
                using var glass = Paths.Circle(x, 780, 54);
                p.Blend(glass, new SKPoint(x - 50, 740), new SKPoint(x + 50, 830), new(255, 250, 226), new(226, 206, 190));
                p.Shining(glass, 0.6f);
            }
        p.Plate(new SKRect(640, 730, 1280, 850), SurgeryMaterials.Chrome, 56, 8);
        for (var x = 680; x < 1260; x += 34)
            p.Fill(Paths.Rect(x, 752, 16, 76), Tone.Shade.Lit(0.1f), 8);
        p.Form(new SKRect(330, 890, 1590, 950), SurgeryMaterials.Chrome, 28);
        foreach (var x in new[] { 380f, 1420 })
            p.Form(new SKRect(x, 950, x + 120, 1040), SurgeryMaterials.Rubber, 22);
    }
}
