using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>The harbour of the title page by day, in ink and watercolour: the mountain the right way round, and at its foot all that one can't see from the sea fort.</summary>
internal static class HomeFromTheSea
{
    /// <summary>What it is drawn in.</summary>
    public static readonly SKRect Sheet = new(0, 0, 880, 620);

    private static readonly SKColor Ink = new(84, 62, 58);
    private static readonly SKRect Mountain = new(120, 96, 850, 350);

    /// <summary>A house on the quay: left, foot, width, height.</summary>
    private static readonly (float X, float Foot, float Wide, float High, SKColor Wall)[] Houses =
    [
        (286, 378, 44, 50, new(236, 200, 150)), (336, 374, 42, 78, new(214, 150, 130)), (384, 380, 40, 58, new(240, 222, 186)), (470, 380, 52, 60, new(168, 190, 196)),
        (528, 378, 40, 84, new(232, 184, 108)), (574, 382, 50, 56, new(220, 160, 150)),
    ];

    private const float Tower = 742, Kitchen = 826;

    /// <summary>The skyline with its pea, and the line of the water: all that a stranger would have drawn.</summary>
    public static void Coast(Painter p)
    {
        using (var skyline = PeaMountain.Outline(Mountain, fromHome: true))
            p.Line(skyline, Ink, 3.4f);
        var pea = PeaMountain.Pea(Mountain, fromHome: true);
        using (var dome = Paths.Circle(pea.X, pea.Y - 9, 9))
            p.Line(dome, Ink, 3.2f);
        for (var i = 0; i < 15; i++)        // hatching, as on sea charts
        {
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
        Outline(p, $"M{Tower - 27} 384L{Tower - 18} 178L{Tower + 18} 178L{Tower + 27} 384M{Tower - 24} 178L{Tower + 24} 178M{Tower - 15} 178L{Tower - 15} 146L{Tower + 15} 146L{Tower + 15} 178M{Tower - 18} 146C{Tower - 10} 126 {Tower + 10} 126 {Tower + 18} 146Z");
        Outline(p, "M676 620C664 520 676 430 712 386C770 370 830 372 880 380");
        Outline(p, $"M{Kitchen - 25} 374L{Kitchen - 25} 340L{Kitchen} 318L{Kitchen + 25} 340L{Kitchen + 25} 374");
        Box(p, Paths.Rect(Kitchen - 9, 345, 18, 17));
        Outline(p, "M360 620L420 424L500 424L560 620");
        for (var i = 0; i < 9; i++)
            p.Line(416 - i * i * 0.9f, 436 + i * i * 2.5f, 504 + i * i * 0.9f, 436 + i * i * 2.5f, Ink.Fade(0.7f), 2);
    }

    /// <summary>What stands before the mountain and the water.</summary>
    public static SKPath Before() => Paths.Make(b =>
    {
        foreach (var house in Houses)
            b.AddRect(Paths.Rect(house.X, house.Foot - house.High - 12, house.Wide, house.High + 12));
        b.AddRect(new SKRect(428, 226, 460, 384));
        b.AddPoly([new(Tower - 27, 384), new(Tower - 17, 130), new(Tower + 17, 130), new(Tower + 27, 384)], true);
        b.AddRect(new SKRect(Kitchen - 25, 330, Kitchen + 25, 376));
        b.AddPoly([new(676, 620), new(686, 450), new(712, 386), new(880, 374), new(880, 620)], true);
        b.AddPoly([new(360, 620), new(420, 424), new(500, 424), new(560, 620)], true);
    });

    /// <summary>The washes, in the order in which they flow in.</summary>
    public static readonly (string Name, Action<Painter> Paint)[] Washes =
    [
        ("water", Water), ("mountain", Rock), ("quay", Quay), ("lighthouse", Lighthouse), ("houses", Town0), ("kitchen-window", KitchenWindow),
    ];

    private static void Water(Painter p)
    {
        p.Blend(new SKRect(14, 14, 866, 352), new(112, 190, 236, 230), new(255, 226, 170, 230));
        p.Blend(new SKRect(14, 350, 866, 606), new(92, 190, 208, 235), new(44, 122, 190, 240));
        for (var i = 0; i < 26; i++)
        {
            var (x, y) = (20 + i * 0.618f % 1 * 820, 362 + i * 9.2f);
            p.Line(x, y, x + 20 + i * 2.4f, y, new SKColor(236, 248, 246).Fade(0.5f), 2.6f);
        }
    }

    private static void Rock(Painter p)
    {
        p.Mountain(Mountain, new(new(126, 108, 168), new(176, 182, 206), new(250, 226, 206), new(150, 186, 110)), fromHome: true, layers: 4);
        p.Fill(new SKRect(14, 349, 866, 353), new SKColor(240, 246, 240).Fade(0.5f));
    }

    private static void Quay(Painter p)
    {
        Wash(p, "M262 384L668 386L690 420L270 404Z", new(206, 178, 146));
        Wash(p, "M360 620L420 424L500 424L560 620Z", new(186, 134, 92));
        Wash(p, "M676 606C664 520 676 430 712 386C770 370 830 372 866 380L866 606Z", new(150, 142, 158));
        Wash(p, "M700 396C760 366 830 368 866 378L866 412C820 396 760 400 700 410Z", new(132, 172, 104));
        Wash(p, "M14 470C90 452 200 500 300 606L14 606Z", new(104, 152, 96));
        for (var i = 0; i < 7; i++)
            Wash(p, $"M{30 + i * 32} {398 + i * i * 3}L{48 + i * 32} {490 + i * i * 3}L{12 + i * 32} {490 + i * i * 3}Z", new SKColor(66, 118, 92).Lit(i % 2 * 0.1f));
    }

    private static void Lighthouse(Painter p)
    {
        Wash(p, $"M{Tower - 27} 384L{Tower - 18} 178L{Tower + 18} 178L{Tower + 27} 384Z", new(250, 244, 230));
        foreach (var (top, low) in new[] { (214f, 256f), (300, 342) })
            Wash(p, $"M{Tower - 18 - (top - 178) * 0.044f} {top}L{Tower + 18 + (top - 178) * 0.044f} {top}L{Tower + 18 + (low - 178) * 0.044f} {low}L{Tower - 18 - (low - 178) * 0.044f} {low}Z", new(206, 62, 56));
        Wash(p, $"M{Tower - 15} 178L{Tower - 15} 146L{Tower + 15} 146L{Tower + 15} 178Z", new(255, 214, 110));
        Wash(p, $"M{Tower - 18} 146C{Tower - 10} 126 {Tower + 10} 126 {Tower + 18} 146Z", new(206, 62, 56));
    }

    private static void Town0(Painter p)
    {
        foreach (var house in Houses)
        {
            var wall = Paths.Rect(house.X, house.Foot - house.High, house.Wide, house.High);
            Wash(p, $"M{wall.Left} {wall.Bottom}L{wall.Left} {wall.Top}L{wall.Right} {wall.Top}L{wall.Right} {wall.Bottom}Z", house.Wall);
            Wash(p, $"M{wall.Left - 4} {wall.Top}L{wall.MidX} {wall.Top - 25}L{wall.Right + 4} {wall.Top}Z", new(172, 88, 74));
            for (var i = 0; i < 4; i++)
                p.Fill(wall.Shrink(8, 9).Cell(i, 2, 2, 9), new(96, 128, 156), 1);
        }
        Wash(p, "M428 380L428 252L460 252L460 380Z", new(226, 206, 180));
        Wash(p, "M424 252L444 206L464 252Z", new(96, 104, 150));
        Wash(p, $"M{Kitchen - 25} 374L{Kitchen - 25} 340L{Kitchen + 25} 340L{Kitchen + 25} 374Z", new(228, 196, 156));
        Wash(p, $"M{Kitchen - 31} 341L{Kitchen} 317L{Kitchen + 31} 341Z", new(120, 84, 112));
    }

    private static void KitchenWindow(Painter p)
    {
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
        using (var rubbed = Paths.Oval(Paths.Rect(52, 506, 318, 90)))
            p.SoftFill(rubbed, new SKColor(250, 236, 200).Fade(0.92f), 5);
        foreach (var (x, size) in new[] { (96f, 15f), (136, 19), (180, 14) })
        {
            using var stone = Paths.Parse("M-1 0.5C-1 -0.6 -0.5 -1 0.1 -0.9C0.8 -0.8 1.1 -0.1 1 0.5Z", x, 560, size);
            p.Fill(stone, new SKColor(236, 226, 200).Fade(0.9f));
            p.Line(stone, lead, 3);
        }
        p.Line(206, 530, 232, 560, lead, 4.4f);
        p.Line(232, 530, 206, 560, lead, 4.4f);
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

    private static void Wash(Painter p, string outline, SKColor colour)
    {
        using var path = Paths.Parse(outline);
        var r = path.Bounds;
        p.Blend(path, new SKPoint(r.Left, r.Top), new SKPoint(r.Right, r.Bottom), colour.Lit(0.16f), colour, colour.Lit(-0.1f));
    }
}
