using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtCellWindow()
    {
        var window = ZoomShot(5, cell.Area("window", CellRoom.Window), CellWindow.Ground).Greets(Line(0));
        window.Area(CellWindow.Gull).Says("Pell_L21_Gull");
        window.Area(CellWindow.Brushes).Says("Pell_L21_Paints");
        window.Area(CellWindow.Paints).Says("Pell_L21_Paints");
    }
}

/// <summary>Twelve panes, and the mountain fills six of them. On the sill sits somebody who has smelt soup.</summary>
internal sealed class CellWindow() : CellView(915, 308, centimetre: 10, above: 0, far: 320)
{
    private static readonly Elevation Plan = new(10);
    private static readonly SKRect Glass = new(130, 60, 1130, 720);

    private static readonly CellWindow View = new();
    public static Painting Ground { get; } = View.Background("cell-window");
    public static Painting Gull { get; } = View.Detail("gull-on-the-sill");
    public static Painting Brushes { get; } = View.Detail("brushes-in-their-cup");
    public static Painting Paints { get; } = View.Detail("paints-on-the-sill");

    protected override void Behind(Painter p)
    {
        p.Fill(Whole, new(60, 70, 110));
        CellRoom.Outside(p, Glass);
        using var all = Paths.Box(Glass);
        p.Shining(all);
    }

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            var iron = CellFurniture.Iron;
            foreach (var side in new[] { new SKRect(-60, -60, 1320, 40), new(-60, 740, 1320, 920), new(-60, 40, 108, 740), new(1152, 40, 1320, 740) })
                for (var i = 0; i < 5; i++)
                {
                    var stone = side.Width > side.Height ? side.Cell(i, 5, 1, 6) : side.Cell(i, 1, 5, 6);
                    Plan.Slab(c, CellFurniture.Sand.Lit(i * 3 % 4 * 0.04f - 0.1f), stone, -14, 4, 1.4f);
                }
            foreach (var edge in new[] { new SKRect(104, 34, 1156, 62), new(104, 718, 1156, 746), new(104, 34, 132, 746), new(1128, 34, 1156, 746) })
                Plan.Slab(c, iron, edge, -4, 1, 0.8f);
            for (var i = 1; i < 4; i++)
                Plan.Slab(c, iron, Paths.Rect(Glass.Left + Glass.Width * i / 4 - 11, Glass.Top, 22, Glass.Height), -3, 0, 0.8f);
            for (var i = 1; i < 3; i++)
                Plan.Slab(c, iron.Lit(0.06f), Paths.Rect(Glass.Left, Glass.Top + Glass.Height * i / 3 - 10, Glass.Width, 20), -2.6f, 0.4f, 0.8f);
            for (var i = 0; i < 6; i++)
                c.Ball(iron.Lit(0.2f), Plan.At(Glass.Left + Glass.Width * (i % 3 + 1) / 4, Glass.Top + Glass.Height * (i / 3 + 1) / 3, 0.8f), 1.5f);
            Plan.Slab(c, CellFurniture.Wood.Lit(0.1f), new(70, 746, 1190, 782), -4, 16, 1.2f);
        });
        const float sill = 31.6f;
        set.Named("gull-on-the-sill", Common.Machines.Gull, -46, sill, 6, 24, scale: 0.86f);
        set.Named("brushes-in-their-cup", new(c =>        // the last guest has rinsed them here
        {
            foreach (var (x, roll) in new[] { (-1.4f, -9f), (0, 2), (1.6f, 12) })
                using (c.At(x, -3.4f, 0, roll: roll, scale: 0.8f))
                    c.Put(Finds.Paintbrush);
            c.Turned(Glaze(new(120, 150, 190)), "M0 0L6 0L6.6 -9L0 -9Z");
        }), 34, sill, 8);
        set.Named("paints-on-the-sill", new(c =>
        {
            for (var i = 0; i < 5; i++)
                using (c.At(14 - i * 4.4f, 0, i % 2))
                {
                    c.Turned(White, "M0 0L1.9 0L2 -1.4L0 -1.4Z");
                    c.Turned(Glaze(Watercolours.Panes[i == 4 ? 5 : i].Colour), "M0 -1L1.6 -1L1.6 -1.7L0 -1.8Z");
                }
        }), 0, sill - 0.2f, 9);
    }
}
