using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>
/// The one mountain that everybody here looks at and paints: a long shoulder, a peak right of the middle, and on it a small round thing. They call it
/// the pea. It is the great ridge of the title page from behind; <c>fromHome</c> shows it as it is there.
/// </summary>
internal static class PeaMountain
{
    /// <summary>The skyline from the left foot to the right one, as shares of the peak.</summary>
    private static readonly float[] Skyline =
    [
        0, 0.06f, 0.13f, 0.2f, 0.27f, 0.33f, 0.4f, 0.48f, 0.57f, 0.66f, 0.73f, 0.785f, 0.8f, 0.79f, 0.77f, 0.75f, 0.745f, 0.755f, 0.775f, 0.79f, 0.785f,
        0.765f, 0.74f, 0.735f, 0.765f, 0.825f, 0.895f, 0.965f, 1, 0.985f, 0.93f, 0.86f, 0.78f, 0.7f, 0.63f, 0.55f, 0.465f, 0.36f, 0.235f, 0.12f, 0,
    ];

    /// <summary>Where on it the peak is.</summary>
    private const float Summit = 0.7f;

    /// <param name="Peak">The highest rocks, against the sky.</param>
    /// <param name="Foot">What the haze makes of the lowest ones.</param>
    /// <param name="Light">Where the sun meets an edge.</param>
    /// <param name="Dome">The pea.</param>
    public sealed record Colours(SKColor Peak, SKColor Foot, SKColor Light, SKColor Dome);

    public static readonly Colours
        Noon = new(new(112, 92, 158), new(176, 186, 214), new(244, 222, 214), new(174, 200, 150)),
        Evening = new(new(34, 28, 62), new(70, 56, 92), new(196, 118, 110), new(26, 22, 50)),
        Paper = new(new(122, 112, 164), new(162, 178, 208), new(206, 198, 218), new(134, 164, 96));

    /// <summary>A place on the skyline.</summary>
    /// <param name="place">From foot to foot, and from the peak down to the water.</param>
    /// <param name="along">0 is the left foot, 1 the right one.</param>
    public static SKPoint At(SKRect place, float along, bool fromHome = false) =>
        new(place.Left + place.Width * along, place.Bottom - place.Height * High(fromHome ? 1 - along : along));

    /// <summary>Where the pea sits.</summary>
    public static SKPoint Pea(SKRect place, bool fromHome = false) => At(place, fromHome ? 1 - Summit : Summit, fromHome);

    public static SKPath Outline(SKRect place, bool fromHome = false) => Layer(place, fromHome, 0);

    /// <summary>The mountain by itself. Sky and water are whose it is.</summary>
    /// <param name="layers">How many sheets of rock lie before each other: 2 on a stamp, 6 on a whole wall.</param>
    public static void Mountain(this Painter p, SKRect place, Colours colours, bool fromHome = false, int layers = 5)
    {
        Dome(p, place, colours, fromHome);
        for (var i = 0; i < layers; i++)
        {
            var t = i / (layers - 1f);
            using var rock = Layer(place, fromHome, t);
            if (i > 0)
                p.SoftLine(rock, colours.Peak.Lit(-0.4f).Fade(0.26f), place.Width * 0.012f, place.Width * 0.006f);
            p.Blend(rock, new SKPoint(0, rock.Bounds.Top), new SKPoint(0, place.Bottom), colours.Peak.Mix(colours.Foot, t * 0.8f), colours.Peak.Mix(colours.Foot, 0.35f + t * 0.65f));
            using var inside = p.Inside(rock);
            Spurs(p, place, colours, fromHome, t, i);
            p.Line(rock, colours.Light.Fade(0.7f - 0.3f * t), MathF.Max(0.8f, place.Width * 0.0034f));
        }
    }

    /// <summary>The same with sky and water: what stands in a window, on a screen, behind a gate.</summary>
    /// <param name="view">All of it. The mountain has its place in it as in the cell's window: three of four panes wide.</param>
    public static void MountainView(this Painter p, SKRect view, Colours colours, SKColor sky, SKColor haze, SKColor sea, bool fromHome = false, int layers = 5)
    {
        using var inside = p.Inside(view);
        var place = In(view, fromHome);
        p.Blend(new SKRect(view.Left, view.Top, view.Right, place.Bottom + 1), sky, sky.Mix(haze, 0.5f), haze);
        p.Mountain(place, colours, fromHome, layers);
        p.Blend(new SKRect(view.Left, place.Bottom, view.Right, view.Bottom), haze.Mix(sea, 0.45f), sea);
        for (var i = 0; i < 14; i++)
        {
            var (along, down) = (i * 0.618f % 1, (i + 0.5f) / 14);
            var (x, y, half) = (view.Left + view.Width * along, place.Bottom + (view.Bottom - place.Bottom) * down, view.Width * (0.03f + 0.07f * down));
            p.Line(x - half, y, x + half, y, haze.Lit(0.3f).Fade(0.5f), MathF.Max(0.7f, view.Height * 0.005f));
        }
    }

    /// <summary>Where the mountain stands in a view.</summary>
    public static SKRect In(SKRect view, bool fromHome = false)
    {
        var (left, right) = fromHome ? (0.1375f, 0.8125f) : (0.1875f, 0.8625f);
        return new(view.Left + view.Width * left, view.Top + view.Height * 0.233f, view.Left + view.Width * right, view.Top + view.Height * 0.867f);
    }

    private static float High(float along)
    {
        var at = Math.Clamp(along, 0, 1) * (Skyline.Length - 1);
        var i = Math.Min((int)at, Skyline.Length - 2);
        return Skyline[i] + (Skyline[i + 1] - Skyline[i]) * (at - i);
    }

    /// <summary>One sheet of rock; the later ones lie lower, before the others, and reach farther to both sides.</summary>
    private static SKPath Layer(SKRect place, bool fromHome, float t) => Paths.Make(b =>
    {
        const int steps = 90;
        b.MoveTo(place.Left - place.Width * 0.16f * t, place.Bottom);
        for (var i = 0; i <= steps; i++)
        {
            var along = i / (float)steps;
            var from = fromHome ? 1 - along : along;
            var crag = MathF.Sin(from * 61 + t * 17) * 0.01f + MathF.Sin(from * 143 + t * 31) * 0.007f;
            var low = MathF.Sin(MathF.PI * MathF.Pow(from, 0.8f + t * 0.3f)) * (0.72f + 0.2f * MathF.Sin(from * (13 + t * 9) + t * 23));
            var high = High(from) * (1 - t) + low * t * 0.42f + crag * MathF.Min(1, MathF.Abs(from - Summit) * 8);
            b.LineTo(place.Left + place.Width * (along + (along - 0.5f) * 0.32f * t), place.Bottom - place.Height * MathF.Max(0, high));
        }
        b.LineTo(place.Right + place.Width * 0.16f * t, place.Bottom);
        b.Close();
    });

    /// <summary>Ribs of rock that come down from the skyline: bright on the side of the sun, dark on the other.</summary>
    private static void Spurs(Painter p, SKRect place, Colours colours, bool fromHome, float t, int layer)
    {
        var size = place.Width;
        for (var i = 0; i < 9; i++)
        {
            var along = (i * 0.118f + layer * 0.047f + 0.03f) % 1;
            var top = At(place, along, fromHome);
            var y = place.Bottom - (place.Bottom - top.Y) * (1 - t * 0.72f) - 2;
            var (lean, deep) = (size * (i % 3 - 1) * 0.025f, (place.Bottom - y) * (0.5f + i * 7 % 4 * 0.13f));
            using var dark = Paths.Polygon(new(top.X, y), new(top.X + lean * 0.4f + size * 0.012f, y + deep * 0.34f), new(top.X + lean, y + deep * 0.6f), new(top.X + lean * 1.4f + size * 0.01f, y + deep),
                new(top.X + size * 0.085f + lean, y + deep * 0.86f), new(top.X + size * 0.05f, y + deep * 0.3f));
            p.Blend(dark, new SKPoint(top.X, y), new SKPoint(top.X + size * 0.08f, y + deep), colours.Peak.Lit(-0.45f).Fade(0.34f * (1 - t * 0.5f)), colours.Peak.Lit(-0.3f).Fade(0));
            using var bright = Paths.Polygon(new(top.X, y), new(top.X + lean * 0.4f + size * 0.012f, y + deep * 0.34f), new(top.X + lean, y + deep * 0.6f), new(top.X + lean * 1.4f + size * 0.01f, y + deep),
                new(top.X - size * 0.05f + lean, y + deep * 0.8f), new(top.X - size * 0.03f, y + deep * 0.26f));
            p.Blend(bright, new SKPoint(top.X, y), new SKPoint(top.X - size * 0.05f, y + deep), colours.Light.Fade(0.34f * (1 - t * 0.4f)), colours.Light.Fade(0));
        }
    }

    private static void Dome(Painter p, SKRect place, Colours colours, bool fromHome)
    {
        var (at, radius) = (Pea(place, fromHome), place.Width * 0.015f);
        using var house = Paths.Box(Paths.Rect(at.X - radius * 0.72f, at.Y - radius * 0.7f, radius * 1.44f, radius * 2.4f));
        p.Fill(house, colours.Dome.Lit(-0.34f));
        using var pea = Paths.Circle(at.X, at.Y - radius * 0.95f, radius);
        p.Blend(pea, new SKPoint(at.X - radius, at.Y - radius * 2), new SKPoint(at.X + radius, at.Y), colours.Dome.Lit(0.4f), colours.Dome, colours.Dome.Lit(-0.4f));
    }
}
