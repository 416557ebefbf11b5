using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Grandfather's old car, from the side, uncovered and under its cloth.</summary>
public static class Cars
{
    private const string Body =
        "M14 -52C8 -104 34 -130 96 -138C150 -146 196 -146 232 -150C272 -204 334 -234 430 -236C530 -238 584 -204 622 -152" +
        "C694 -148 752 -136 774 -106C788 -84 788 -62 782 -46L704 -36L30 -38Z";

    private static readonly SKRect Size = new(10, -238, 790, 0);

    public static Figure Saloon(SKColor paint) => new(Size, p =>
    {
        using var body = Paths.Parse(Body);
        p.Blend(body, new SKPoint(0, -236), new SKPoint(0, -36), paint.Lit(0.3f), paint.Lit(0.1f), paint.Lit(0.55f), paint, paint.Lit(-0.35f), paint.Lit(-0.62f), paint.Lit(-0.3f));
        p.Raise(body, 3);
        foreach (var glass in new[] { "M258 -154C288 -198 332 -218 404 -220L404 -154Z", "M420 -220C506 -222 552 -198 588 -154L420 -154Z" })
            p.Pane(glass);
        p.Seams(paint);
        foreach (var x in new[] { 170f, 632 })
            p.CarWheel(x, paint);
        foreach (var x in new[] { 744f, 10 })
            p.Shape(Paths.Rect(x, -66, 46, 16), Material.Steel.Lit(0.35f), 8);
        using (var lamp = Paths.Oval(new SKRect(746, -131, 780, -92)))
        {
            p.Blend(lamp, new SKPoint(746, 0), new SKPoint(780, 0), Material.Steel.Color, new(255, 248, 214));
            p.Raise(lamp, 3);
        }
        using var tail = Paths.Oval(new SKRect(18, -128, 34, -98));
        p.Fill(tail, new(200, 44, 34));
    });

    private static void Pane(this Painter p, string outline)
    {
        using var pane = Paths.Parse(outline);
        p.Blend(pane, new SKPoint(260, -220), new SKPoint(560, -150), new(60, 84, 104), new(172, 200, 206), new(50, 66, 88), new(30, 40, 60));
        p.Line(pane, Material.Steel.Color.Lit(0.5f), 4.5f);
    }

    private static void Seams(this Painter p, SKColor paint)
    {
        using var door = Paths.Parse("M410 -150L410 -62L300 -62C276 -90 262 -120 256 -150");
        p.Line(door, paint.Lit(-0.6f), 2.6f);
        p.Line(412, -150, 412, -62, paint.Lit(-0.6f), 2.6f);
        p.Line(36, -106, 768, -106, paint.Lit(-0.5f), 6);
        p.Line(36, -109, 766, -109, Material.Steel.Color.Lit(0.7f), 4);
        p.Shape(Paths.Rect(424, -134, 42, 9), Material.Steel.Lit(0.2f), 4);
        p.Keyhole(444, -116, 4.5f, Material.Steel);
    }

    private static void CarWheel(this Painter p, float x, SKColor paint)
    {
        void Disc(float radius, SKColor top, SKColor bottom)
        {
            using var disc = Paths.Circle(x, -52, radius);
            p.Blend(disc, new SKPoint(x, -52 - radius), new SKPoint(x, -52 + radius), top, bottom);
        }
        using (var arch = Paths.Make(b => b.AddArc(new SKRect(x - 70, -120, x + 70, 20), 180, 180)))
            p.Line(arch, paint.Lit(0.25f), 6);
        Disc(66, Tone.Shade, Tone.Shade);
        Disc(52, new(62, 62, 70), new(22, 20, 28));
        Disc(35, new(236, 230, 214), new(180, 170, 160));
        Disc(29, Material.Steel.Color.Lit(0.4f), Material.Steel.Color.Lit(-0.4f));
        Disc(19, paint.Lit(0.2f), paint.Lit(-0.4f));
        p.Knob(x, -52, 8, Material.Steel.Lit(0.3f));
    }

    /// <summary>A pile of tyres; x is its middle.</summary>
    public static void Tyres(this Scenery s, float x, float z, int count) => s.On(s.Stage.Facing(z), new SKRect(x - 90, s.Stage.Floor - count * 46 - 30, x + 90, s.Stage.Floor + 20), p =>
    {
        for (var i = 0; i < count; i++)
        {
            var r = Paths.Rect(x - 70, s.Stage.Floor - 46 * (i + 1), 140, 46);
            p.Shadow(r, 5, 0.8f, 18);
            p.Shape(r, new Material(new(58, 58, 66), Grain.Leather), 18);
            for (var k = 0; k < 17; k++)
                p.Line(r.Left + 10 + k * 7.5f, r.Top + 11, r.Left + 6 + k * 7.5f, r.Bottom - 11, Tone.Shade.Fade(0.7f), 2.4f);
            p.Roundness(r);
            p.Raise(r, 3, 18, 0.6f);
        }
        using var hole = Paths.Oval(new SKRect(x - 48, s.Stage.Floor - 46 * count - 5, x + 48, s.Stage.Floor - 46 * count + 8));
        p.Fill(hole, Tone.Shade);
    });
}
