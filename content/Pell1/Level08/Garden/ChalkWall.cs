using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What a child has drawn on the wall: animals that go to bed star by star, and a table for a party.</summary>
internal static class ChalkWall
{
    /// <summary>In the order in which they go to bed: the first under one star, the last under five.</summary>
    public static readonly string[] Animals = ["snail", "hedgehog", "frog", "cat", "hare"];

    /// <summary>As they walk on the wall, from left to right.</summary>
    public static readonly int[] Walk = [2, 0, 4, 1, 3];

    /// <summary>Cups, spoons, biscuits and chairs.</summary>
    public static readonly int[] Party = [4, 6, 8, 3];

    private static readonly SKColor Chalk = new(222, 224, 214);

    private static readonly string[] Outlines =
    [
        "M-44 26C-30 22 -20 26 -10 26L40 26C36 14 26 18 22 14M-44 26C-50 16 -46 8 -40 2L-38 -12M-46 4L-52 -10M-10 26"
        + "C-30 20 -28 -20 6 -22C34 -22 36 14 14 18C-6 20 -10 -4 6 -6C18 -6 18 8 8 8",
        "M-46 22C-38 10 -30 6 -22 4C-18 -20 10 -30 30 -14C44 -2 44 14 40 24L-40 24ZM-34 14L-33 14M-18 -2L-28 -16M-8 -12"
        + "L-14 -28M6 -18L4 -34M20 -16L24 -32M32 -8L42 -20M38 4L50 -4M-4 6L-10 -6M10 2L8 -10M24 8L28 -4",
        "M-34 26C-44 10 -30 0 -20 -2C-22 -20 -6 -24 -2 -14C2 -24 18 -20 16 -2C30 0 42 12 32 26C26 18 16 18 12 26L-14 26"
        + "C-18 18 -28 18 -34 26ZM-12 -12L-11 -12M8 -12L9 -12M-12 4Q-2 12 8 4",
        "M-22 26L-24 -2C-34 -14 -30 -26 -30 -40L-20 -30L-8 -30L2 -40C4 -24 2 -12 -4 -4C20 0 30 12 28 26ZM28 26"
        + "C46 24 50 6 40 -6M-22 -18L-21 -18M-8 -18L-7 -18M-15 -10L-12 -10M-34 -10L-46 -12M2 -10L14 -12",
        "M-20 26C-26 12 -18 2 -22 -6C-32 -10 -30 -24 -20 -26C-26 -40 -24 -52 -18 -52C-12 -50 -12 -36 -12 -28"
        + "C-8 -40 0 -54 4 -50C8 -46 0 -30 -4 -24C2 -16 0 -8 -4 -4C20 0 34 14 28 26ZM-16 -16L-15 -16M28 20C38 18 38 8 30 8",
    ];

    /// <summary>An animal, about 100 wide, as chalk lines or as whatever colour is asked for.</summary>
    public static void Animal(Painter p, int animal, float x, float y, float size, SKColor? colour = null, float width = 4)
    {
        using var line = Paths.Parse(Outlines[animal], x, y, size / 100);
        p.Line(line, colour ?? Chalk, width);
    }

    /// <summary>Rough stone takes chalk only where it stands out, and a child presses hard at times: whatever is drawn breaks
    /// up.</summary>
    public static void Rubbed(Painter p, SKRect r, float width, Action draw)
    {
        using var film = new SKPaint { Color = SKColors.White.Fade(0.9f) };
        p.Canvas.SaveLayer(film);
        draw();
        var dice = p.Dice(r);
        using var gone = new SKPaint { BlendMode = SKBlendMode.DstOut, IsAntialias = true };
        for (var i = 0; i < r.Width * r.Height / width / width / 2.2f; i++)
        {
            var (x, y, size) = (dice.Between(r.Left, r.Right), dice.Between(r.Top, r.Bottom), width * dice.Between(0.1f, 0.42f));
            gone.Color = SKColors.Black.Fade(dice.Between(0.35f, 1));
            p.Canvas.DrawOval(x, y, size * dice.Between(0.7f, 2.2f), size, gone);
        }
        p.Canvas.Restore();
    }

    /// <summary>Five strokes without lifting the chalk.</summary>
    private static void Star(Painter p, float x, float y, float size, float width)
    {
        using var star = Paths.Parse("M-60 82L2 -100L58 84L-96 -28L98 -34L-56 78", x, y, size / 100);
        p.Line(star, new SKColor(236, 214, 140), width * 0.8f);
    }

    /// <summary>The left half: each animal under its stars, the moon before them.</summary>
    public static void ToBed(Painter p, SKRect r, float width)
    {
        var step = r.Width / 5;
        for (var i = 0; i < 5; i++)
        {
            var (animal, x) = (Walk[i], r.Left + step * (i + 0.5f));
            Animal(p, animal, x, r.Bottom - step * 0.4f, step * 0.82f, width: width);
            for (var star = 0; star <= animal; star++)
                Star(p, x + (star % 2 - (animal == 0 || star == animal && animal % 2 == 0 ? 0 : 0.5f)) * step * 0.34f,
                    r.Top + step * 0.2f + star / 2 * step * 0.34f, step * 0.14f, width);
        }
        p.Line(r.Left, r.Bottom, r.Right, r.Bottom, Chalk.Fade(0.8f), width);
    }

    /// <summary>The right half: a table with so many cups, spoons, biscuits, and chairs before it.</summary>
    public static void Table(Painter p, SKRect r, float width)
    {
        var (unit, top) = (r.Width / 10, r.Top + r.Height * 0.6f);
        p.Line(r.Left, top, r.Right, top, Chalk, width * 1.4f);
        foreach (var x in new[] { r.Left + unit, r.Right - unit })
            p.Line(x, top, x, r.Bottom, Chalk, width);
        for (var i = 0; i < Party[0]; i++)
            Cup(p, r.Left + unit * (1.4f + i * 2.4f), top - unit * 0.2f, unit, width);
        for (var i = 0; i < Party[1]; i++)
            Spoon(p, r.Left + unit * (0.9f + i * 1.65f), r.Top + unit * 1.9f, unit, width);
        for (var i = 0; i < Party[2]; i++)
            Biscuit(p, r.Left + unit * (0.8f + i * 1.2f), r.Top + unit * 0.5f, unit, width);
        for (var i = 0; i < Party[3]; i++)
            Chair(p, r.Left + unit * (2.4f + i * 2.6f), r.Bottom, unit, width);
    }

    /// <summary>A cup, a spoon, a biscuit or a chair by itself.</summary>
    public static void Sign(Painter p, int number, float x, float y, float size, SKColor colour, float width)
    {
        if (number == 0)
            Cup(p, x, y + size * 0.4f, size, width, colour);
        else if (number == 1)
            Spoon(p, x, y, size * 0.8f, width, colour);
        else if (number == 2)
            Biscuit(p, x, y, size, width, colour);
        else
            Chair(p, x, y + size * 0.5f, size * 0.52f, width, colour);
    }

    public static void Cup(Painter p, float x, float foot, float unit, float width, SKColor? colour = null) =>
        p.Line(Paths.Parse("M-50 -70L-38 0L38 0L50 -70ZM46 -56C90 -60 84 -14 42 -20", x, foot, unit / 100),
            colour ?? Chalk, width);

    public static void Spoon(Painter p, float x, float middle, float unit, float width, SKColor? colour = null) =>
        p.Line(Paths.Parse("M0 60L0 -10C-34 -20 -26 -66 0 -66C26 -66 34 -20 0 -10", x, middle, unit / 100),
            colour ?? Chalk, width);

    public static void Biscuit(Painter p, float x, float middle, float unit, float width, SKColor? colour = null) =>
        p.Line(Paths.Parse("M42 0A42 42 0 1 1 -42 0A42 42 0 1 1 42 0M-14 -12L-13 -12M14 -12L15 -12M0 14L1 14", x,
            middle, unit / 100),
            colour ?? Chalk, width);

    public static void Chair(Painter p, float x, float foot, float unit, float width, SKColor? colour = null) =>
        p.Line(Paths.Parse("M-46 0L-46 -190M-46 -80L46 -80L46 0M-46 -150L-10 -150L-10 -80", x, foot, unit / 100),
            colour ?? Chalk, width);

    /// <summary>Both as they are seen from afar, about (0, 0).</summary>
    public static void Small(Painter p)
    {
        ToBed(p, new SKRect(-66, -80, 66, -10), 1.6f);
        Table(p, new SKRect(-54, 20, 54, 96), 1.5f);
    }
}
