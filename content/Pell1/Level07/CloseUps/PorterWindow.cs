/*
 * Paints the porter's window as one background and six separate pieces that a scene can call up by
 * name. Arrange puts planks, glass and sill into the background and hands over the porter, his
 * breath, the card, the feather and the sneeze as pieces of their own. Face draws the porter in
 * either of his two poses. Pane is shared by the glass, both poses and the sneeze, so they meet at
 * the same edges.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07.CloseUps;

/// <summary>Frosted glass with a round hole to speak through. A nose fills it.</summary>
internal sealed class PorterWindow() : CloseUp(ClinicLight.Gatehouse)
{
    /// <summary>
    /// Left, top, right and bottom, so the glass is 1000 wide and 540 high. Face and sneeze are
    /// clipped to it but keep their own coordinates: move the pane alone and they are cut off in
    /// the wrong place.
    /// </summary>
    public static readonly SKRect Pane = new(130, 60, 1130, 600);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, ClinicLight.Bottle.Lit(0.1f), 210, upright: true, length: 3000);
            // A negative Shrink widens: the plate spans 94, 24 to 1166, 636 and leaves a rim of 36
            // around the glass, which is painted over it.
            p.Plate(Pane.Shrink(-36), ClinicLight.Bottle.Lit(0.26f), 12, 10);
            using var glass = Paths.Box(Pane, 8);
            p.Blend(glass, new SKPoint(Pane.Left, Pane.Top), new SKPoint(Pane.Right, Pane.Bottom), new(206, 214, 134), new(255, 246, 178), new(190, 206, 130));
            p.Shining(glass, 0.86f);
            p.Hollow(glass, 40, 0.7f);
            p.Form(new SKRect(-20, 690, 1280, 900), Material.Oak.Lit(0.1f), 10);
            p.Fill(new SKRect(760, 640, 1060, 676), Tone.Shade, 8);
        });
        s.Apart("porter-asleep", p => Face(p, isTurned: false));
        s.Apart("porter-turned", p => Face(p, isTurned: true));
        s.Apart("porter-breath", p =>
        {
            foreach (var (x, y, radius) in new[] { (770f, 210f, 20f), (820, 160, 30), (890, 110, 42) })
                using (var puff = Paths.Circle(x, y, radius))
                    p.Line(puff, new SKColor(60, 96, 78).Fade(0.5f), 7);
        });
        s.Apart("porters-card", p => p.Put(ClinicItems.PorterCard with { Turn = -5 }, 906, 800, 150, Footing.Lying));
        s.Apart("tickling-feather", p => p.Put(ClinicItems.Feather with { Turn = -116 }, 784, 440, 250, Footing.Free));
        s.Apart("porter-sneezes", p =>
        {
            // The clip holds until the piece is done, so neither mist nor spray runs over the
            // frame.
            using var glass = p.Inside(Pane);
            foreach (var (x, y, radius) in new[] { (700f, 366f, 92f), (800, 340, 84), (786, 420, 76), (890, 384, 58) })
                p.SoftFill(Paths.Circle(x, y, radius), new SKColor(250, 255, 250).Fade(0.8f), 18);
            for (var i = 0; i < 13; i++)
            {
                // Thirteen streaks fan out to the right, from -0.75 to 0.75 radians, which is
                // about 43 degrees up to 43 degrees down.
                var (sin, cos) = MathF.SinCos(-0.75f + i * 0.125f);
                // The remainders scatter the lengths without dice: i = 1 runs from 247 to 353, i =
                // 2 from 224 to 406. The near end stays below 270 and the far end starts at 300,
                // so no streak turns inside out.
                var (near, far) = (210 + i * 37 % 60, 300 + i * 53 % 120);
                p.Line(640 + cos * near, 376 + sin * near, 640 + cos * far, 376 + sin * far, new SKColor(70, 116, 120).Fade(0.75f), 9);
            }
        });
    }

    /// <summary>
    /// Blurred shapes come first, then the nose, which only the sleeper has. The outlines reach
    /// down to 620, past the pane's edge at 600, and the clip ends them there.
    /// </summary>
    private static void Face(Painter p, bool isTurned)
    {
        using var glass = p.Inside(Pane);
        var shade = new SKColor(44, 80, 66);
        string[] shapes = isTurned
            ? ["M240 620C250 470 340 420 450 420C570 420 640 480 650 620Z", "M330 440C300 300 360 220 450 220C540 220 600 300 570 440Z", "M316 300C330 180 570 180 584 300L600 330L300 330Z"]
            :
            [
                "M110 620C130 500 240 450 360 456C470 460 520 520 540 620Z",
                "M250 470C210 400 220 290 300 240C380 196 480 214 516 270L540 300C590 300 650 330 656 366C656 404 600 410 560 396C566 420 556 438 540 446C548 470 500 486 460 484C380 486 290 500 250 470Z",
                "M226 330C196 230 280 150 390 150C470 152 520 200 528 262L500 276C420 250 320 260 250 340Z",
            ];
        // The outlines are filled one by one with a slightly transparent shade, so the porter is
        // darker where they overlap.
        foreach (var outline in shapes)
            using (var shape = Paths.Parse(outline))
                p.SoftFill(shape, shade.Fade(0.82f), 12);
        if (isTurned)
            return;
        using var nose = Paths.Circle(630, 362, 54);      // where it touches the glass it is sharp
        p.Ball(630, 362, 54, new(new(222, 164, 132), Grain.None));
        p.Hollow(nose, 10, 0.4f);
        foreach (var x in new[] { 614f, 648 })
            p.Fill(Paths.Oval(new SKRect(x - 8, 388, x + 8, 400)), new SKColor(110, 62, 60));
    }
}
