using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Frosted glass with a round hole to speak through. A nose fills it.</summary>
internal sealed class PorterWindow() : CloseUp(ClinicLight.Gatehouse)
{
    public static readonly SKRect Pane = new(130, 60, 1130, 600);

    /// <summary>The hole to speak through.</summary>
    private static readonly SKPoint Hole = new(630, 348);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, ClinicLight.Bottle.Lit(0.1f), 210, upright: true, length: 3000);
            p.Plate(Pane.Shrink(-36), ClinicLight.Bottle.Lit(0.26f), 12, 10);
            using var glass = Paths.Box(Pane, 8);
            p.Blend(glass, new SKPoint(Pane.Left, Pane.Top), new SKPoint(Pane.Right, Pane.Bottom), new(206, 214, 134), new(255, 246, 178), new(190, 206, 130));
            p.Shining(glass, 0.86f);
            Behind(p, Things.Porter.Booth);
            p.Hollow(glass, 40, 0.7f);
            p.Form(new SKRect(-20, 690, 1280, 900), Material.Oak.Lit(0.1f), 10);
            p.Fill(new SKRect(760, 640, 1060, 676), Tone.Shade, 8);
        });
        s.Apart("porter-asleep", p => Behind(p, Things.Porter.Asleep));
        s.Apart("porter-turned", p => Behind(p, Things.Porter.Turned));
        s.Apart("speaking-ring", p => Behind(p, Things.Porter.Ring));
        s.Apart("porter-breath", p =>
        {
            foreach (var (x, y, size) in new[] { (810f, 268f, 34f), (862, 196, 50), (930, 104, 72) })
                using (var snore = Paths.Parse("M0 0H1L0 1H1", x, y, size))
                    p.Line(snore, new SKColor(50, 92, 78).Fade(0.75f), size * 0.2f);
        });
        s.Apart("porters-card", p => p.Put(ClinicItems.PorterCard with { Turn = -5 }, 906, 800, 150, Footing.Lying));
        s.Apart("tickling-feather", p => p.Put(ClinicItems.Feather with { Turn = -116 }, 784, 440, 250, Footing.Free));
        s.Apart("porter-sneezes", p =>
        {
            using var glass = p.Inside(Pane);
            for (var i = 0; i < 9; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
                p.SoftFill(Paths.Circle(Hole.X + cos * 96, Hole.Y + sin * 84, 62 + i * 29 % 26), new SKColor(250, 255, 250).Fade(0.8f), 18);
            }
            for (var i = 0; i < 18; i++)
            {
                var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 18);
                var (near, far) = (196 + i * 37 % 50, 270 + i * 53 % 90);
                p.Line(Hole.X + cos * near, Hole.Y + sin * near, Hole.X + cos * far, Hole.Y + sin * far, new SKColor(70, 116, 120).Fade(0.75f), 9);
            }
        });
    }

    private static void Behind(Painter p, Action<Painter> draw)
    {
        using var glass = p.Inside(Pane);
        using var place = p.At(Hole.X, Hole.Y);
        draw(p);
    }
}
