using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Shell.DailyGift;

/// <summary>A box in printed paper with a silk ribbon.</summary>
internal sealed record PresentPaintings(Painting Box, Painting Lid)
{
    public const int Width = 300, Height = 230, LidWidth = 340, LidHeight = 200;

    private const float Top = 30, Foot = 214, Side = 24, Ribbon = 44;

    public static PresentPaintings Claret { get; } = Of("claret", new(166, 44, 62), new(240, 192, 92), "sailboat");
    public static PresentPaintings Blue { get; } = Of("blue", new(52, 80, 156), new(220, 228, 240), "anchor");
    public static PresentPaintings Green { get; } = Of("green", new(48, 116, 96), new(240, 160, 92), "sea-star");

    private static PresentPaintings Of(string name, SKColor colour, SKColor silk, string print)
    {
        var paper = new Material(colour, Grain.Paper, 1, 0.6f, 0.12f);
        var ribbon = new Material(silk, Grain.Cloth, 1, 0.3f, 0.45f);
        return new(
            Cutout.Of($"{name}-present", Width, Height, p => PaintBox(p, paper, ribbon, print), brightness: 1),
            Cutout.Of($"{name}-lid", LidWidth, LidHeight, p => PaintLid(p, paper, ribbon), brightness: 1));
    }

    private static void PaintBox(Painter p, Material paper, Material ribbon, string print)
    {
        var front = new SKRect(Side, Top, Width - Side, Foot);
        // The dark inside, seen a little from above.
        using (var inside = Paths.Polygon(new(front.Left, Top), new(front.Left + 16, 12), new(front.Right - 16, 12), new(front.Right, Top)))
            p.Form(inside, paper.Lit(-0.7f), 2);
        p.Shadow(front, 12, 0.7f, 4);
        p.Shape(front, paper, 4);
        using (p.Inside(front))
            for (var row = 0; row < 4; row++)
                for (var i = 0; i < 6; i++)
                    p.Print($"game-icons:{print}", front.Left + 22 + i * 50 + row % 2 * 25, front.Top + 26 + row * 46, 24, paper.Color.Lit(0.28f));
        p.Form(new SKRect((Width - Ribbon) / 2, Top, (Width + Ribbon) / 2, Foot), ribbon, 1);
        p.Raise(front, 5, 4);
        p.Hollow(front, 20, 4, 0.4f);
    }

    private static void PaintLid(Painter p, Material paper, Material ribbon)
    {
        const float middle = LidWidth / 2f, rim = 128;
        var lid = new SKRect(26, rim, LidWidth - 26, rim + 50);
        p.Shadow(lid, 9, 0.7f, 5);
        p.Shape(lid, paper.Lit(0.08f), 5);
        p.Raise(lid, 4, 5);
        p.Form(new SKRect(middle - Ribbon / 2, rim, middle + Ribbon / 2, rim + 50), ribbon, 1);
        foreach (var turn in new[] { 1f, -1 })
        {
            using var mirrored = p.In(SKMatrix.CreateScale(turn, 1, middle, 0));
            p.Drape($"M{middle} 112C{middle + 20} 60 {middle + 70} 22 {middle + 104} 40C{middle + 132} 58 {middle + 96} 116 {middle} 122Z", ribbon, 8,
                $"M{middle + 8} 112C{middle + 40} 84 {middle + 66} 66 {middle + 92} 62", $"M{middle + 8} 116C{middle + 40} 104 {middle + 66} 96 {middle + 84} 90");
            p.Drape($"M{middle} 116L{middle + 62} 152L{middle + 40} 168L{middle - 4} 126Z", ribbon.Lit(-0.1f), 5);
        }
        using var knot = Paths.Oval(new SKRect(middle - 20, 98, middle + 20, 132));
        p.Form(knot, ribbon.Lit(0.08f), 4);
    }
}
