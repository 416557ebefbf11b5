using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The flags by which ships talk. Each stands for a figure; the chart in the lamp room tells which.</summary>
internal static class SignalFlags
{
    public const int Count = 6;

    /// <summary>The flags that the keeper has drawn below his box: the figures that open it.</summary>
    public static IReadOnlyList<int> Code { get; } = [4, 1, 3];

    /// <summary>One for each figure from 0 to 5, told apart by their pattern as well as by their colours.</summary>
    public static void Flag(this Painter p, SKRect r, int figure)
    {
        SKColor red = new(184, 54, 48), blue = new(44, 74, 132), yellow = new(232, 186, 84), white = new(238, 226, 200);
        using (p.Inside(r))
            switch (figure)
            {
                case 0:
                    p.Fill(r, yellow);
                    break;
                case 1:
                    p.Fill(r, white);
                    using (var disc = Paths.Circle(r.MidX, r.MidY, r.Height * 0.28f))
                        p.Fill(disc, red);
                    break;
                case 2:
                    p.Fill(r, blue);
                    using (var disc = Paths.Circle(r.MidX, r.MidY, r.Height * 0.28f))
                        p.Fill(disc, white);
                    break;
                case 3:
                    p.Fill(r.Cell(0, 3, 1), red);
                    p.Fill(r.Cell(1, 3, 1), white);
                    p.Fill(r.Cell(2, 3, 1), blue);
                    break;
                case 4:
                    p.Fill(r, red);
                    p.Fill(new SKRect(r.Left, r.MidY - r.Height * 0.13f, r.Right, r.MidY + r.Height * 0.13f), white);
                    p.Fill(new SKRect(r.MidX - r.Height * 0.13f, r.Top, r.MidX + r.Height * 0.13f, r.Bottom), white);
                    break;
                default:
                    p.Fill(r.Cell(0, 2, 1), yellow);
                    p.Fill(r.Cell(1, 2, 1), blue);
                    break;
            }
        using var cloth = Paths.Box(r);
        p.Texture(cloth, new Material(SKColors.White, Grain.Cloth, 1, 0.8f));
        p.Raise(r, MathF.Max(1, r.Height * 0.03f));
    }

    /// <summary>The chart on its board: all flags, seen from afar without their figures.</summary>
    public static void Flags(this Painter p, SKRect board, int columns)
    {
        var sheet = p.Frame(board, Material.Walnut, board.Width * 0.06f);
        p.Shape(sheet, Material.Parchment);
        for (var i = 0; i < Count; i++)
        {
            var cell = sheet.Shrink(sheet.Width * 0.08f).Cell(i, columns, Count / columns, sheet.Width * 0.1f);
            var flag = Paths.Rect(cell.Left, cell.Top, cell.Width, cell.Width * 0.66f);
            p.Shadow(flag, flag.Height * 0.06f);
            p.Flag(flag, i);
        }
    }
}
