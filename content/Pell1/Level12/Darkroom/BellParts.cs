/*
 * Draws the parts of a desk bell from plain shapes and combines three of them into a whole figure.
 * Most methods move the origin to the given point and scale there, so their numbers are in the
 * part's own units, with negative y upwards. Spring is the exception and works directly in the
 * caller's units. Whole stacks foot, dome and button by the heights drawn here, so a change to one
 * of those shapes may call for new offsets there.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A desk bell, part by part. Each is drawn about the middle of its foot, so that they fit together.</summary>
internal static class BellParts
{
    private static readonly Material Brass = Material.Brass, Steel = Material.Steel;

    public static void Foot(Painter p, float x, float foot, float scale)
    {
        using var place = p.At(x, foot, 0, scale);
        p.Form("M-146 -34C-146 -66 146 -66 146 -34L146 -18C146 10 -146 10 -146 -18Z", Material.Mahogany.Lit(0.06f), 2, 6);
        using (var top = Paths.Oval(new SKRect(-146, -58, 146, -12)))
            p.Form(top, Material.Mahogany.Lit(0.16f), 1.6f);
        using (var plate = Paths.Oval(new SKRect(-96, -50, 96, -20)))
            p.Form(plate, Brass, 1.4f);
        // The post comes last because it stands on the brass plate: its lower end at -34 meets the
        // plate's middle at -35.
        p.Form(new SKRect(-8, -108, 8, -34), Steel, 4, upright: true);
    }

    public static void Cork(Painter p, float x, float foot, float scale)
    {
        using var place = p.At(x, foot, 0, scale);
        p.Form("M-26 -88L26 -88L30 0L-30 0Z", new(new(198, 148, 98), Grain.Stone, 0.5f, 0.8f), 6, 5, upright: true);
        using var top = Paths.Oval(new SKRect(-26, -96, 26, -80));
        p.Form(top, new(new(216, 168, 118), Grain.Stone, 0.5f, 0.8f), 2);
    }

    public static void Spring(Painter p, float x, float top, float foot, float half)
    {
        const int turns = 6;
        // Expects foot below top, thus a larger y. From 0 to 120 the step is 20, and the turns
        // start at 10, 30 and so on to 110.
        var step = (foot - top) / turns;
        for (var i = 0; i < turns; i++)
        {
            var y = top + step * (i + 0.5f);
            // A turn runs from the left edge to the right and back to 0.6 of the half width. It
            // does not join the next one, which starts a full step below its own start.
            using var turn = Paths.Parse($"M{x - half} {y}"
                + $"C{x - half} {y + step * 0.7f} {x + half} {y + step * 0.7f} {x + half} {y + step * 0.3f}"
                + $"C{x + half} {y - step * 0.1f} {x} {y + step * 0.1f} {x - half * 0.6f} {y + step * 0.5f}");
            // Three strokes over one path make a round wire: a dark edge, the steel, and a thin
            // light shifted up and left.
            p.Line(turn, Steel.Color.Lit(-0.6f), 11);
            p.Line(turn, Steel.Color.Lit(0.05f), 7.5f);
            using (p.At(-1.5f, -2))
                p.Line(turn, Steel.Color.Lit(0.7f), 2.4f);
        }
    }

    /// <summary>A small hammer; its eye is at (x, y).</summary>
    public static void Clapper(Painter p, float x, float y, float scale)
    {
        using var place = p.At(x, y, 0, scale);
        // The arm goes first, so that the eye and the head cover its two ends.
        p.Strand("M8 -4C40 -34 70 -30 96 -10", Steel.Color, 9);
        p.MetalRing(0, 0, 18, 8, Brass);
        p.Ball(98, -4, 20, Brass.Lit(-0.1f));
    }

    public static void Dome(Painter p, float x, float foot, float scale)
    {
        using var place = p.At(x, foot, 0, scale);
        using (var dome = Paths.Parse("M-118 -8C-118 -96 -62 -128 0 -128C62 -128 118 -96 118 -8C80 8 -80 8 -118 -8Z"))
        {
            p.Shadow(dome, 6);
            p.Shape(dome, Brass.Lit(0.06f), upright: true);
            p.Raise(dome, 5);
            // Clipped to the dome, so the soft light cannot spill over its outline.
            using (p.Inside(dome))
                p.SoftLine(Paths.Parse("M-84 -30C-80 -74 -52 -102 -20 -108"), SKColors.White.Fade(0.85f), 14, 4);
        }
        // Lies over the dome's lower edge at -8 and hides it, so it has to follow the dome.
        using var rim = Paths.Parse("M-118 -14C-80 2 80 2 118 -14L118 -4C80 12 -80 12 -118 -4Z");
        p.Form(rim, Brass.Lit(0.16f), 2);
    }

    /// <summary>What one presses.</summary>
    public static void Button(Painter p, float x, float foot, float scale)
    {
        using var place = p.At(x, foot, 0, scale);
        // The stem reaches 4 below the button's foot and so sinks into whatever it stands on.
        p.Form(new SKRect(-8, -16, 8, 4), Steel, 3, upright: true);
        p.Ball(0, -24, 20, Brass.Lit(0.2f));
    }

    /// <summary>The whole bell, as it stands on a counter; 300 wide and 230 high.</summary>
    public static Figure Whole { get; } = new(new SKRect(-150, -216, 150, 4), p =>
    {
        // The dome's foot is at -36 and its top 128 higher, at -164, which is where the button
        // stands. The button's ball ends at -208, inside the frame's -216. The dome must follow
        // the foot, because it covers the post; spring and clapper are not drawn.
        Foot(p, 0, 0, 1);
        Dome(p, 0, -36, 1);
        Button(p, 0, -164, 1);
    });
}
