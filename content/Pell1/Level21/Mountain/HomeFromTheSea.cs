/*
 * Draws one harbour in the coordinates of Sheet, once as ink lines and once as layers of coloured
 * paper, with some pencil marks besides. Coast and Town make the ink, Before gives a rough
 * silhouette of what stands in front, and Washes lists the paper layers from back to front, so
 * they have to be painted in that order. Ink, silhouette and paper share Houses, Tower and
 * Kitchen, and a change there moves them together. Other outlines, such as the quay and the clock
 * tower, are written out separately in each and must be changed by hand in step.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>The harbour of the title page by day, in ink, and then in cut paper: the mountain the right way round, and at its foot all that one can't see from the sea fort.</summary>
internal static class HomeFromTheSea
{
    /// <summary>What it is drawn in.</summary>
    public static readonly SKRect Sheet = new(0, 0, 880, 620);

    private static readonly SKColor Ink = new(84, 62, 58);
    /// <summary>
    /// Ink skyline and paper mountain both use this rectangle. Its bottom, 350, is the foot of the
    /// mountain, and its top, 96, is the height of the peak.
    /// </summary>
    private static readonly SKRect Mountain = new(120, 96, 850, 350);

    /// <summary>A house on the quay: left, foot, width, height.</summary>
    private static readonly (float X, float Foot, float Wide, float High, SKColor Wall)[] Houses =
    [
        (286, 378, 44, 50, new(236, 200, 150)), (336, 374, 42, 78, new(214, 150, 130)), (384, 380, 40, 58, new(240, 222, 186)), (470, 380, 52, 60, new(168, 190, 196)),
        (528, 378, 40, 84, new(232, 184, 108)), (574, 382, 50, 56, new(220, 160, 150)),
    ];

    /// <summary>
    /// The middle lines of the lighthouse and the kitchen house. Everything about these two is an
    /// offset from them, so each can be shifted sideways by one number.
    /// </summary>
    private const float Tower = 742, Kitchen = 826;

    /// <summary>The skyline with its pea, and the line of the water: all that a stranger would have drawn.</summary>
    public static void Coast(Painter p)
    {
        using (var skyline = PeaMountain.Outline(Mountain, fromHome: true))
            p.Line(skyline, Ink, 3.4f);
        // Seen from home the peak lies at 1 - 0.7 = 0.3 of the width, so this is about (339, 96).
        // The circle's centre is raised by its own radius, 9, to let it rest on the rock.
        var pea = PeaMountain.Pea(Mountain, fromHome: true);
        using (var dome = Paths.Circle(pea.X, pea.Y - 9, 9))
            p.Line(dome, Ink, 3.2f);
        for (var i = 0; i < 15; i++)        // hatching, as on sea charts
        {
            // Fifteen strokes start from 0.1 to about 0.9 of the way along the skyline, which
            // leaves both feet bare. The remainder i * 7 % 4 runs 0, 3, 2, 1, so the lower ends
            // lie 30, 57, 48 and 39 below the skyline in turn and the hatching looks uneven.
            var at = PeaMountain.At(Mountain, 0.1f + i * 0.057f, fromHome: true);
            p.Line(at.X + 6, at.Y + 14, at.X - 8, at.Y + 30 + i * 7 % 4 * 9, Ink.Fade(0.6f), 2);
        }
        for (var i = 0; i < 5; i++)
        {
            using var wave = Paths.Parse("M-40 0C-30 -9 -22 -9 -14 0C-6 9 4 9 12 0C20 -9 28 -9 38 0", 90 + i * 168 % 700, 420 + i * 36);
            p.Line(wave, Ink.Fade(0.6f), 2.2f);
        }
    }

    /// <summary>Who drew this side knew every chimney.</summary>
    public static void Town(Painter p)
    {
        foreach (var house in Houses)
        {
            // Foot is the lower edge and y grows downwards, so the top is Foot - High. The first
            // house has its wall from 328 to 378 and its ridge 24 higher, at 304.
            var wall = Paths.Rect(house.X, house.Foot - house.High, house.Wide, house.High);
            Outline(p, $"M{wall.Left} {wall.Bottom}L{wall.Left} {wall.Top}L{wall.MidX} {wall.Top - 24}L{wall.Right} {wall.Top}L{wall.Right} {wall.Bottom}");
            for (var i = 0; i < 4; i++)
                Box(p, wall.Shrink(8, 9).Cell(i, 2, 2, 9));
        }
        Outline(p, "M428 380L428 252L444 206L460 252L460 380M424 252L464 252");
        using (var dial = Paths.Circle(444, 276, 10))
            p.Line(dial, Ink, 2.4f);
        Outline(p, "M444 276L444 269M444 276L449 279");
        Outline(p, "M262 384L668 386L690 420L270 404Z");
        // Tapering shaft, gallery, lantern and cap, in one path. The half width shrinks from 27 at
        // the foot to 18 at the gallery.
        Outline(p, $"M{Tower - 27} 384L{Tower - 18} 178L{Tower + 18} 178L{Tower + 27} 384M{Tower - 24} 178L{Tower + 24} 178M{Tower - 15} 178L{Tower - 15} 146L{Tower + 15} 146L{Tower + 15} 178M{Tower - 18} 146C{Tower - 10} 126 {Tower + 10} 126 {Tower + 18} 146Z");
        Outline(p, "M676 620C664 520 676 430 712 386C770 370 830 372 880 380");
        Outline(p, $"M{Kitchen - 25} 374L{Kitchen - 25} 340L{Kitchen} 318L{Kitchen + 25} 340L{Kitchen + 25} 374");
        Box(p, Paths.Rect(Kitchen - 9, 345, 18, 17));
        Outline(p, "M360 620L420 424L500 424L560 620");
        // The planks of the jetty. Squaring i widens both the gaps and the planks towards the
        // viewer: the first lies at 436 with a half width of 44, the last at 596 with about 102,
        // all centred on 460.
        for (var i = 0; i < 9; i++)
            p.Line(416 - i * i * 0.9f, 436 + i * i * 2.5f, 504 + i * i * 0.9f, 436 + i * i * 2.5f, Ink.Fade(0.7f), 2);
    }

    /// <summary>What stands before the mountain and the water.</summary>
    public static SKPath Before() => Paths.Make(b =>
    {
        // The boxes reach 12 above the walls, half the height of the inked gables, so a plain
        // rectangle roughly stands for wall and roof. The caller owns the finished path and has to
        // dispose of it.
        foreach (var house in Houses)
            b.AddRect(Paths.Rect(house.X, house.Foot - house.High - 12, house.Wide, house.High + 12));
        b.AddRect(new SKRect(428, 226, 460, 384));
        b.AddPoly([new(Tower - 27, 384), new(Tower - 17, 130), new(Tower + 17, 130), new(Tower + 27, 384)], true);
        b.AddRect(new SKRect(Kitchen - 25, 330, Kitchen + 25, 376));
        b.AddPoly([new(676, 620), new(686, 450), new(712, 386), new(880, 374), new(880, 620)], true);
        b.AddPoly([new(360, 620), new(420, 424), new(500, 424), new(560, 620)], true);
    });

    /// <summary>What the sun makes of the lines: sheets of coloured paper before each other, in the order in which they come.</summary>
    public static readonly (string Name, Action<Painter> Paint)[] Washes =
    [
        ("water", Water), ("mountain", Rock), ("quay", Quay), ("lighthouse", Lighthouse), ("houses", Town0), ("kitchen-window", KitchenWindow),
    ];

    /// <summary>What its white edge leaves.</summary>
    public static readonly SKRect Picture = new(14, 14, 866, 606);

    private static void Water(Painter p)
    {
        // The clip lasts until the method ends and keeps the sheets within the white edge,
        // although their outlines run far beyond it.
        using var inside = p.Inside(Picture);
        p.Shape(Picture, new(new(150, 204, 232), Grain.Paper), depth: 0);
        p.Blend(new SKRect(14, 14, 866, 352), new SKColor(255, 226, 170).Fade(0), new SKColor(255, 226, 170).Fade(0.9f));
        for (var i = 0; i < 7; i++)
        {
            // The rows start at 352 and move apart from 16.4 to 50.4 as they come nearer, the last
            // one lying at about 552. The shift stays between -60 and -9 and keeps the crests of
            // neighbouring rows from lining up.
            var (y, shift) = (352 + i * i * 3.4f + i * 13, i * 37 % 60 - 60);
            // Each q and t pair is one wave 60 wide, so seventeen make 1020. Even with the
            // smallest shift a row runs from -120 to 900 and covers the picture from 14 to 866;
            // fewer waves would leave a gap on the right. The crests grow with i.
            Cut(p, $"M{shift - 60} {y}{string.Concat(Enumerable.Range(0, 17).Select(_ => $"q15 {-4 - i} 30 0t30 0"))}V640H-60Z", new SKColor(120, 204, 214).Mix(new(40, 112, 180), i / 6f), 5);
        }
    }

    private static void Rock(Painter p)
    {
        // The foremost sheet of rock spreads 16% of the width to both sides, from about 3 to 967,
        // and is trimmed here. The bottom at 354 lets the rock overlap the first row of water
        // slightly.
        using var inside = p.Inside(Picture with { Bottom = 354 });
        using (var skyline = PeaMountain.Outline(Mountain, fromHome: true))
            p.Shadow(skyline, 9);
        // Keep layers at 2 or more, because PeaMountain divides by layers - 1 to tell how near a
        // sheet is.
        p.Mountain(Mountain, new(new(126, 108, 168), new(176, 182, 206), new(250, 226, 206), new(150, 186, 110)), fromHome: true, layers: 4);
    }

    private static void Quay(Painter p)
    {
        using var inside = p.Inside(Picture);
        Cut(p, "M262 384L668 386L690 420L270 404Z", new(206, 178, 146), 6);
        Cut(p, "M676 620C664 520 676 430 712 386C770 370 830 372 880 380L880 620Z", new(158, 148, 166), 8);
        Cut(p, "M690 404C720 366 830 364 880 376L880 420C820 400 750 404 690 424Z", new(132, 176, 104), 3);
        Cut(p, "M0 470C90 452 200 500 300 620L0 620Z", new(104, 156, 96), 7);
        // Five firs, each 92 high and 40 wide at the foot, stepping 32 to the right. The square
        // lowers them along the slope, with tips at 398, 401, 410, 425 and 446.
        for (var i = 0; i < 5; i++)
            Cut(p, $"M{30 + i * 32} {398 + i * i * 3}L{50 + i * 32} {490 + i * i * 3}L{10 + i * 32} {490 + i * i * 3}Z", new SKColor(66, 122, 92).Lit(i % 2 * 0.12f), 5);
        Cut(p, "M356 620L418 422L502 422L564 620Z", new(150, 100, 70), 8);
        for (var i = 0; i < 9; i++)
        {
            // Every plank is higher than the step to the next one, for example 9 against 2.5 at
            // first and 38.4 against 37.5 near the end. The next plank therefore covers its lower
            // edge and no gap shows. The last one runs past the picture and is clipped.
            var (y, half) = (426 + i * i * 2.5f, 40 + i * i * 0.86f);
            Cut(p, Paths.Rect(460 - half, y, half * 2, 9 + i * 4.2f), new SKColor(204, 150, 104).Lit(i % 3 * 0.05f), 2);
        }
    }

    private static void Lighthouse(Painter p)
    {
        Cut(p, $"M{Tower - 28} 386L{Tower - 18} 178L{Tower + 18} 178L{Tower + 28} 386Z", new(250, 244, 230), 7);
        // The red bands have to follow the taper of the shaft: its half width grows by 10 over
        // 208, about 0.048 for each unit below 178. At 214 that gives 19.7, at 342 about 25.9.
        foreach (var (top, low) in new[] { (214f, 256f), (300, 342) })
            Cut(p, $"M{Tower - 18 - (top - 178) * 0.048f} {top}L{Tower + 18 + (top - 178) * 0.048f} {top}L{Tower + 18 + (low - 178) * 0.048f} {low}L{Tower - 18 - (low - 178) * 0.048f} {low}Z", new(206, 62, 56), 2);
        Cut(p, Paths.Rect(Tower - 15, 146, 30, 32), new(255, 214, 110), 3);
        Cut(p, Paths.Rect(Tower - 24, 175, 48, 7), new(96, 74, 88), 3);
        Cut(p, $"M{Tower - 19} 148C{Tower - 10} 124 {Tower + 10} 124 {Tower + 19} 148Z", new(206, 62, 56), 3);
    }

    private static void Town0(Painter p)
    {
        foreach (var house in Houses)
        {
            // The same wall as in Town, so that the paper falls on the ink. The roof goes on after
            // the wall and juts out 5 on both sides to hide its upper edge.
            var wall = Paths.Rect(house.X, house.Foot - house.High, house.Wide, house.High);
            Cut(p, wall, house.Wall, 5);
            Cut(p, $"M{wall.Left - 5} {wall.Top + 2}L{wall.MidX} {wall.Top - 26}L{wall.Right + 5} {wall.Top + 2}Z", new(184, 92, 76), 3);
            for (var i = 0; i < 4; i++)
                p.Fill(wall.Shrink(8, 9).Cell(i, 2, 2, 9), new(76, 104, 136), 1);
        }
        Cut(p, Paths.Rect(427, 250, 34, 131), new(232, 212, 184), 6);
        Cut(p, "M421 254L444 203L467 254Z", new(96, 104, 156), 3);
        using (var dial = Paths.Circle(444, 276, 11))
            p.Form(dial, Paper(new(252, 248, 236)), 1, 2);
        // The hands come after the dial, which would otherwise cover them.
        p.Line(444, 276, 444, 268, Ink, 2.4f);
        p.Line(444, 276, 449, 279, Ink, 2.4f);
        Cut(p, Paths.Rect(Kitchen - 25, 338, 50, 38), new(236, 204, 160), 5);
        Cut(p, $"M{Kitchen - 32} 342L{Kitchen} 315L{Kitchen + 32} 342Z", new(130, 90, 120), 3);
    }

    private static void KitchenWindow(Painter p)
    {
        // This repeats the inked window in Town; move both together.
        var window = Paths.Rect(Kitchen - 9, 345, 18, 17);
        p.Fill(window, new(255, 226, 120));
        using var pane = Paths.Box(window);
        p.Shining(pane);
        p.Later(q => q.Glow(Kitchen, 353, 62, new(255, 196, 90), 0.9f));
    }

    /// <summary>In pencil, and younger than the ink: where somebody has dug.</summary>
    public static void Pencilled(Painter p)
    {
        var lead = new SKColor(58, 58, 70);
        // The pale patch goes first, since it covers what is beneath it, and the stones, cross and
        // bar are then drawn on top.
        using (var rubbed = Paths.Oval(Paths.Rect(52, 506, 318, 90)))
            p.SoftFill(rubbed, new SKColor(250, 236, 200).Fade(0.92f), 5);
        foreach (var (x, size) in new[] { (96f, 15f), (136, 19), (180, 14) })
        {
            using var stone = Paths.Parse("M-1 0.5C-1 -0.6 -0.5 -1 0.1 -0.9C0.8 -0.8 1.1 -0.1 1 0.5Z", x, 560, size);
            p.Fill(stone, new SKColor(236, 226, 200).Fade(0.9f));
            p.Line(stone, lead, 3);
        }
        // The cross is centred on x = 136, the place of the middle stone in the list above, and
        // must move with it.
        p.Line(124, 574, 148, 592, lead, 4.4f);        // before the middle one
        p.Line(148, 574, 124, 592, lead, 4.4f);
        using var bar = Paths.Parse("M258 566L330 528C340 522 346 528 342 536M258 566L250 562", 0, 0);
        p.Line(bar, lead, 6);
    }

    private static void Outline(Painter p, string path)
    {
        using var line = Paths.Parse(path);
        p.Line(line, Ink, 2.6f);
    }

    private static void Box(Painter p, SKRect r)
    {
        using var box = Paths.Box(r);
        p.Line(box, Ink, 1.8f);
    }

    private static void Cut(Painter p, string outline, SKColor colour, float off) => p.Form(outline, Paper(colour), 1.4f, off);

    /// <summary>
    /// For plain rectangles: the path is made here and disposed of once the form is drawn. The
    /// other overload leaves the parsing of its outline to Form.
    /// </summary>
    private static void Cut(Painter p, SKRect r, SKColor colour, float off)
    {
        using var path = Paths.Box(r);
        p.Form(path, Paper(colour), 1.4f, off);
    }

    private static Material Paper(SKColor colour) => new(colour, Grain.Paper, 1.4f);
}
