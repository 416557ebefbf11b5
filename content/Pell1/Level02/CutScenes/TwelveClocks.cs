/*
 * Paints a wall of twelve clocks, the people before it and a light for a counted clock. Places is
 * the shared key: its order is the order of counting, Furnish draws a clock at each point, and
 * being public it also tells other code where the clocks hang. View makes the background and the
 * people, while Light is a cutout of its own with its centre at 150, 150.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level02.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02.CutScenes;

/// <summary>Grandfather looks at the wall and counts. Each clock lights up when its turn comes.</summary>
internal sealed class TwelveClocks : Room
{
    private const float Radius = 72;

    /// <summary>In the order in which he counts. The last one stands at noon.</summary>
    public static readonly SKPoint[] Places =
        [new(690, 190), new(870, 150), new(1050, 190), new(1230, 150), new(1410, 190), new(1590, 160), new(1640, 360), new(1460, 390), new(1280, 350), new(1100, 390), new(920, 350), new(740, 400)];

    private static readonly TwelveClocks View = new();

    public static Painting Ground { get; } = View.Background("twelve-clocks");
    public static Painting People { get; } = View.Part("twelve-clocks-people", SKRectI.Create(141, 373, 1158, 711));

    /// <summary>Lies about a clock that was counted.</summary>
    public static Painting Light { get; } = Cutout.Of("twelve-clocks-light", 300, 300, p =>
    {
        // Radius 60, so the tint stays inside a clock of radius 72. The glow of 148 just fits into
        // the cutout, which measures 150 from its centre to each edge.
        using (var face = Paths.Circle(150, 150, Radius - 12))
            p.Fill(face, new SKColor(255, 206, 110).Fade(0.5f));
        p.Later(q => q.Glow(150, 150, 148, new(255, 206, 120), 1));
    }, brightness: 1);

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(30, 52, 84), Contrast: 0.24f, Bloom: 0.45f, Corners: 0.55f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(126, 138, 164), new(108, 116, 150));
        s.Lamp(1500, -80, 620, new(255, 226, 176), 0.7f, reach: 1100, size: 120);
        s.InAir(p =>        // the skylight, still open
        {
            using var shaft = Paths.Polygon(new(1180, -40), new(1560, -40), new(900, 1120), new(160, 1120));
            // Plus adds the colour to what is already there, so the shaft can only brighten the
            // scene. It fades from 0.3 to nothing along the gradient and runs 40 beyond the
            // picture above and below.
            using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 34) };
            paint.Shader = SKShader.CreateLinearGradient(new(1380, 0), new(560, 1080), [new SKColor(255, 214, 150).Fade(0.3f), new SKColor(255, 206, 150).Fade(0.12f), new SKColor(255, 206, 150).Fade(0)], SKShaderTileMode.Clamp);
            p.Canvas.DrawPath(shaft, paint);
        });
        s.OnBack(p =>
        {
            p.Shape(SKRect.Create(1920, 1080), SurgeryMaterials.Cream.Lit(-0.1f), depth: 0.4f);
            p.Form(new SKRect(-20, 606, 1940, 636), SurgeryMaterials.PinkEnamel, 5);
            p.Blocks(new SKRect(0, 636, 1920, 1080), SurgeryMaterials.Mint, 110, 90, 5, 0, 0.05f, 6);
            for (var i = 0; i < Places.Length; i++)
            {
                var isNoon = i == Places.Length - 1;
                // The noon clock gets radius 82 and the value 0 for its time, the others 72 and
                // 6.3. Frames repeat in threes, so clock 0 is chrome, 1 brass, 2 pink, and the
                // last, number 11, pink again.
                p.ClockFace(Places[i].X, Places[i].Y, isNoon ? Radius + 10 : Radius, isNoon ? 0 : 6.3f, i % 3 == 0 ? SurgeryMaterials.Chrome : i % 3 == 1 ? Material.Brass : SurgeryMaterials.PinkEnamel);
                if (isNoon)
                    p.Swallow(Places[i].X, Places[i].Y + 34, 34, new(110, 80, 60), 1);
            }
        });
        s.Apart("twelve-clocks-people", p =>
        {
            using (p.At(430, 1080, scale: 2.2f))
            {
                TreatmentChairs.WithPatient(p, isUpright: true);
                // Given in the scaled space of the chair: 27, -158 at scale 2.2 lands at about
                // 489, 732 in the picture, so the biscuit stays with the patient.
                p.Put(Items.Biscuit, 27, -158, 27, Footing.Free);
            }
            p.WalkingAway(Cast.Velmira, 1190, 1260, 700);
        });
    }
}
