/*
 * Turns the lamp glass into the popper in two drops, first the strainer as a floor and then the
 * lid as a roof. InLampGlass sets up the close-up and its ordered steps, and LampGlassPanel paints
 * the ground and the three states that the clips fade between. At first only the bare glass is in
 * sight; the half-made one and the popper wait hidden until their step shows them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void InLampGlass()
    {
        var glass = Container(7, LampGlass, LampGlassPanel.Ground);
        var build = StepsIn(24, glass, inOrder: true);
        var popper = Empties(LampGlass, glass.Collectable(Popper, LampGlassPanel.Popper).Hidden());
        var (bare, floor) = (glass.Part(LampGlassPanel.Glass), glass.Part(LampGlassPanel.Half).Hidden());
        // The glass with a floor is full at 0.5 and the bare one starts to go at 0.3, so there is
        // no moment without a glass.
        build.Drop(Strainer, LampGlassPanel.Place).Says(Line(27)).Sounds(HouseSounds.GlassClink).Plays(0.7f, clip => clip.Appear(floor, until: 0.5f).Vanish(bare, 0.3f, 0.6f));
        build.Drop(Lid, LampGlassPanel.Place).Says(Line(28)).Refuses(Line(77), Corn).Sounds(HouseSounds.MetalClang).Plays(0.8f, clip => clip.Show(popper, 0.4f).Vanish(floor, 0.4f, 0.7f));
    }
}

/// <summary>A glass that lacks a floor and a roof: dashes show where they would be.</summary>
internal sealed class LampGlassPanel : BenchPanel
{
    /// <summary>
    /// Ends at y 830, just where the lower dashes have their deepest point: 770 plus three quarters
    /// of 80.
    /// </summary>
    public static readonly SKRectI Place = SKRectI.Create(380, 40, 500, 790);

    /// <summary>
    /// Must stay above the paintings: static members are set from top to bottom, and each painting
    /// is asked of View.
    /// </summary>
    private static readonly LampGlassPanel View = new();
    public static Painting Ground { get; } = View.Background("lamp-glass-panel");
    public static Painting Glass { get; } = View.Part("lamp-glass-on-velvet");
    public static Painting Half { get; } = View.Part("lamp-glass-with-a-floor");
    public static Painting Popper { get; } = View.Part("popper-on-velvet");

    protected override void Arrange(Scenery s)
    {
        s.Apart("lamp-glass-on-velvet", p =>
        {
            Put(p, new(c =>
            {
                using (c.At(0, -1.6f, 0))
                    c.Put(LabThings.LampGlass);
            }));
            Dashes(p, "M470 770C480 850 780 850 790 770");
            Dashes(p, "M500 160C540 90 720 90 760 160Z");
        });
        s.Apart("lamp-glass-with-a-floor", p =>
        {
            Put(p, LabThings.HalfPopper);
            Dashes(p, "M500 160C540 90 720 90 760 160Z");
        });
        s.Apart("popper-on-velvet", p => Put(p, LabThings.Popper));
    }

    /// <summary>
    /// One spot and one scale for all three states, so that they fade into each other without a
    /// jump.
    /// </summary>
    private static void Put(Painter p, Sculpture thing) => p.PutAt(thing.Seen(0, 8), 630, 790, 27, Footing.Lying);

    private static void Dashes(Painter p, string line)
    {
        using var way = Paths.Parse(line);
        using var chalk = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 6, StrokeCap = SKStrokeCap.Round, Color = new(244, 226, 190, 190) };
        chalk.PathEffect = SKPathEffect.CreateDash([20, 18], 0);
        p.Canvas.DrawPath(way, chalk);
    }
}
