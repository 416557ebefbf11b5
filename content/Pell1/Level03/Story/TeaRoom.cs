using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Frosted glass, and behind it two watchmen and a wide hat. Somebody pours tea.</summary>
internal sealed class TeaRoom : Room
{
    private static readonly SKRect Pane = new(330, 120, 1590, 860);
    private static readonly SKColor Warm = new(255, 214, 140), Figure = new(88, 50, 36);

    private static readonly TeaRoom View = new();
    public static Painting Ground { get; } = View.Background("tea-room");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(16, 50, 62), Contrast: 0.2f, Bloom: 0.5f, Corners: 0.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (QuayLight.Passage.Above, QuayLight.Passage.Below);
        s.Lamp(960, 460, 300, Warm, 0.9f, reach: 800, size: 200);
        s.OnBack(p =>
        {
            var green = Material.Painted.Of(new(58, 96, 78));
            p.Planks(new SKRect(0, 0, 1920, 1080), green, 240, upright: true, length: 3000);
            p.Plate(Pane.Shrink(-46), green.Lit(0.14f), 12, 12);
            using var glass = Paths.Box(Pane);
            p.Blend(glass, new SKPoint(0, Pane.Top), new SKPoint(0, Pane.Bottom), Warm, new(232, 160, 92));
            using (p.Inside(glass))
            {
                Guest(p, 600, 1.02f, hat: false);
                Guest(p, 1330, 1, hat: false);
                Guest(p, 970, 1.06f, hat: true);
                p.SoftFill(Paths.Box(Paths.Rect(420, 760, 1100, 140)), Figure, 14);
                foreach (var x in new[] { 690f, 970, 1240 })
                    p.SoftFill(Paths.Parse("M-34 -44L34 -44C34 -10 20 0 0 0C-20 0 -34 -10 -34 -44Z", x, 764), Figure, 6);
                for (var x = Pane.Left + 30; x < Pane.Right; x += 44)
                    p.Line(x, Pane.Top, x, Pane.Bottom, SKColors.White.Fade(0.13f), 13);
            }
            p.Shining(glass, 0.75f);
            p.Hollow(glass, 30);
            p.Form(new SKRect(950, Pane.Top, 970, Pane.Bottom), green.Lit(0.14f), 4, upright: true);
            p.Later(q => q.Glow(960, 480, 760, Warm, 0.1f));
        });
    }

    private static void Guest(Painter p, float x, float scale, bool hat)
    {
        using var body = Paths.Parse("M-150 400C-160 180 -110 110 -52 84C-86 50 -92 -30 -52 -70C-20 -98 24 -98 54 -70"
            + "C92 -30 86 50 52 84C110 110 160 180 150 400Z",
            x, 440, scale);
        p.SoftFill(body, Figure, 17);
        using var cover = Paths.Parse(hat
            ? "M-170 -44C-120 -74 -70 -74 -58 -80C-50 -130 50 -130 58 -80C70 -74 120 -74 170 -44C90 -26 -90 -26 -170 -44Z"
            : "M-84 -54C-96 -110 96 -110 84 -54L104 -40L-84 -40Z",
            x, 440, scale);
        p.SoftFill(cover, Figure.Lit(-0.25f), 12);
    }
}
