using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>A notebook that lies open, as large as a panel.</summary>
public static class Notebooks
{
    private static readonly SKRect Left = new(90, 60, 630, 800), Right = new(630, 60, 1170, 800);

    /// <param name="draw">What stands on both pages.</param>
    public static void OpenNotebook(this Painter p, Material cover, Material paper, Action<Painter> draw)
    {
        p.Form(new SKRect(66, 40, 1194, 822), cover, 16);
        for (var i = 0; i < 3; i++)
            p.Form(new SKRect(84 - i * 5, 54 + i * 4, 1176 + i * 5, 806 + i * 3), paper.Lit(-0.1f), 6);
        p.Shape(Left, paper, 6, depth: 0.3f);
        p.RightPage(paper.Lit(0.02f), draw);
    }

    /// <summary>Another page over the right one.</summary>
    public static void RightPage(this Painter p, Material paper, Action<Painter> draw)
    {
        p.Shape(Right, paper, 6, depth: 0.3f);
        draw(p);
        p.SoftLine(Paths.Parse("M630 60L630 800"), Tone.Shade.Fade(0.4f), 22, 13);
    }

    /// <summary>The same, bent up at its corner: here the leaf is turned.</summary>
    public static void PageToTurn(this Painter p, Material paper, Action<Painter> draw)
    {
        p.RightPage(paper.Lit(0.03f), draw);
        p.Form("M1170 610L980 800C1000 730 996 690 1010 646C1056 656 1120 640 1170 610Z", paper.Lit(-0.16f), 4, 10);
    }
}
