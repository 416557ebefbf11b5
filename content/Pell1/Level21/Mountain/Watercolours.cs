using System.Globalization;
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>What the guards paint on their free days, and on the others.</summary>
internal static class Watercolours
{
    /// <summary>The days that they have seen so far: noon, evening, spring, a night without sleep.</summary>
    private static readonly (SKColor Sky, SKColor Haze, PeaMountain.Colours Mountain)[] Days =
    [
        (new(150, 190, 214), new(246, 226, 196), PeaMountain.Paper), (new(240, 168, 140), new(252, 222, 160), PeaMountain.Paper with { Peak = new(164, 84, 104), Foot = new(222, 148, 132) }),
        (new(196, 220, 196), new(250, 240, 190), PeaMountain.Paper with { Peak = new(78, 132, 104), Foot = new(160, 192, 140) }), (new(70, 78, 132), new(112, 108, 160), PeaMountain.Paper with { Peak = new(42, 42, 84), Foot = new(84, 84, 134), Dome = new(190, 240, 180) }),
    ];

    /// <summary>Rain, and more rain.</summary>
    private static readonly (SKColor Sky, SKColor Haze, PeaMountain.Colours Mountain)[] Wet = [(new(158, 168, 190), new(206, 208, 212), PeaMountain.Paper), (new(132, 140, 166), new(180, 186, 198), PeaMountain.Paper)];

    /// <summary>Which panes of a window the mountain fills as one sees it from home, and the colour that a guard saw in each.</summary>
    public static readonly (int Pane, SKColor Colour)[] Panes =
    [
        (1, new(244, 190, 50)), (5, new(222, 112, 48)), (6, new(92, 166, 84)), (8, new(62, 122, 200)), (9, new(62, 122, 200)), (10, new(146, 84, 180)),
    ];

    /// <summary>A sheet with its face to the wall: the colours shine through, so the mountain runs the other way. The bars of the window lie on it as a shadow.</summary>
    public static void FromBehind(Painter p, SKRect sheet)
    {
        p.Shadow(sheet, sheet.Width * 0.03f);
        p.Shape(sheet, new(new(236, 226, 202), Grain.Paper));
        var view = sheet.Shrink(sheet.Width * 0.05f, sheet.Height * 0.06f);
        using (var mountain = PeaMountain.Outline(PeaMountain.In(view, fromHome: true), fromHome: true))
        {
            p.SoftFill(mountain, new SKColor(196, 178, 160).Fade(0.5f), view.Width * 0.01f);
            using var inside = p.Inside(mountain);
            foreach (var (pane, colour) in Panes)
            {
                using var wash = Paths.Box(view.Cell(pane, 4, 3));
                p.SoftFill(wash, colour.Mix(new(248, 238, 214), 0.24f), view.Width * 0.004f);
            }
        }
        var pea = PeaMountain.Pea(PeaMountain.In(view, fromHome: true), fromHome: true);
        using (var dome = Paths.Circle(pea.X, pea.Y - view.Width * 0.008f, view.Width * 0.013f))
            p.Fill(dome, new(134, 164, 96));
        for (var i = 0; i <= 4; i++)
            p.Line(view.Left + view.Width * i / 4, view.Top, view.Left + view.Width * i / 4, view.Bottom, new SKColor(92, 84, 120).Fade(0.46f), view.Width * 0.012f);
        for (var i = 0; i <= 3; i++)
            p.Line(view.Left, view.Top + view.Height * i / 3, view.Right, view.Top + view.Height * i / 3, new SKColor(92, 84, 120).Fade(0.46f), view.Width * 0.012f);
        p.Raise(sheet, 1, strength: 0.5f);
        foreach (var x in new[] { sheet.Left + sheet.Width * 0.1f, sheet.Right - sheet.Width * 0.1f })
            using (p.At(x, sheet.Top, x < sheet.MidX ? -18 : 14))
                p.Form(Paths.Rect(-sheet.Width * 0.08f, -sheet.Width * 0.025f, sheet.Width * 0.16f, sheet.Width * 0.05f), new(new(222, 190, 120), Grain.Paper), 1);
    }

    /// <summary>A sheet that stands, with its colours laid on thickly.</summary>
    /// <param name="wide">In centimetres.</param>
    /// <param name="rain">0 is a fine day, 1 rain, 2 more rain.</param>
    /// <param name="day">Which of the fine ones.</param>
    public static Sculpture Sheet(float wide = 30, int rain = 0, int day = 0, bool fromHome = false) => new(c =>
    {
        var high = wide * 0.7f;
        var (sky, haze, mountain) = rain > 0 ? Wet[rain - 1] : Days[day % Days.Length];
        c.Block(new(new(244, 238, 222), Grain.Paper), new(0, -high / 2, 0), new(wide, high, 0.4f), 0.1f);
        c.Block(Paint(sky), new(0, -high * 0.62f, 0.16f), new(wide * 0.9f, high * 0.64f, 0.3f), 0.1f);
        c.Block(Paint(haze), new(0, -high * 0.36f, 0.2f), new(wide * 0.9f, high * 0.22f, 0.3f), 0.1f);
        using (c.At(wide * 0.03f, -high * 0.2f, 0.3f))
            Relief(c, wide * 0.72f, high * 0.58f, mountain, fromHome);
        c.Block(Paint(sky.Mix(new(110, 140, 176), 0.5f)), new(0, -high * 0.13f, 0.4f), new(wide * 0.9f, high * 0.15f, 0.5f), 0.1f);
        for (var i = 0; i < rain * 18; i++)
        {
            var (x, y) = ((i * 0.618f % 1 - 0.5f) * wide * 0.84f, -high * (0.2f + i * 0.367f % 1 * 0.68f));
            c.Rod(Paint(new(84, 100, 150)), wide * 0.0028f, wide * 0.002f, 0, new(x, y, 0.9f), new(x - wide * 0.016f, y + wide * 0.07f, 0.9f));
        }
    });

    /// <summary>The mountain cut out of three boards, on its foot: for cards, signs, reliefs.</summary>
    public static void Relief(Clay c, float wide, float high, PeaMountain.Colours colours, bool fromHome = false, float thick = 0.3f)
    {
        var place = new SKRect(-wide / 2, -high, wide / 2, 0);
        for (var i = 0; i < 3; i++)
        {
            var low = 1 - i * 0.36f;
            using (c.At(0, 0, i * thick * 0.6f))
                c.Cut(Paint(colours.Peak.Mix(colours.Foot, i * 0.42f)), Cut(place with { Top = -high * low }, fromHome ^ (i == 1)), thick, 0.06f);
        }
        var pea = PeaMountain.Pea(place, fromHome);
        c.Ball(Paint(colours.Dome), new Vector3(pea.X, pea.Y - wide * 0.016f, 0), wide * 0.024f);
    }

    /// <summary>The outline of the mountain for whoever cuts it out of something.</summary>
    public static string Cut(SKRect place, bool fromHome = false)
    {
        var points = Enumerable.Range(0, 41).Select(i => PeaMountain.At(place, i / 40f, fromHome));
        return "M" + string.Join("L", points.Select(point => string.Create(CultureInfo.InvariantCulture, $"{point.X:0.##} {point.Y:0.##}"))) + "Z";
    }

    private static Material Paint(SKColor colour) => new(colour, Grain.Paper, 0.7f);
}
