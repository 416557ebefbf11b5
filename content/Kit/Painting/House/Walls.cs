using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Coverings of walls and floors, painted flat into a rectangle of the surface.</summary>
public static class Walls
{
    /// <summary>Paper with a pattern in two shades of its own colour: lilies, or its own <see cref="Material.Print"/>.</summary>
    /// <param name="step">Distance between two flowers.</param>
    public static void Papered(this Painter p, SKRect r, Material paper, float step = 92)
    {
        p.Shape(r, paper, depth: 0.4f);
        using var flower = Paths.Parse(paper.Print ?? Prints.Lily, scaleX: step / 92);
        flower.FillType = SKPathFillType.EvenOdd;
        using var pattern = Paths.Make(b =>
        {
            var row = 0;
            for (var y = r.Top + step * 0.2f; y < r.Bottom + step * 0.4f; y += step * 0.9f, row++)
                for (var x = r.Left + row % 2 * step / 2; x < r.Right + step; x += step)
                    b.AddPath(flower, x, y);
        }, SKPathFillType.EvenOdd);
        using (p.Inside(r))
        {
            using (p.At(1.4f, 1.8f))
                p.Fill(pattern, Tone.Shade.Fade(0.14f));
            p.Fill(pattern, paper.Color.Lit(0.5f).Fade(0.26f));
        }
    }

    /// <summary>Boards of different length, each with a grain of its own.</summary>
    /// <param name="upright">The boards run from top to bottom; on a floor, away from the viewer.</param>
    public static void Planks(this Painter p, SKRect r, Material m, float width, bool upright = false, float length = 420)
    {
        var count = Math.Max(1, (int)MathF.Round((upright ? r.Width : r.Height) / width));
        for (var i = 0; i < count; i++)
        {
            var row = upright ? r.Cell(i, count, 1) : r.Cell(i, 1, count);
            var dice = p.Dice(row);
            var (from, end) = upright ? (row.Top, row.Bottom) : (row.Left, row.Right);
            for (var at = from - dice.Between(0, length); at < end;)
            {
                var next = at + length * dice.Between(0.7f, 1.3f);
                var (start, stop) = (MathF.Max(at, from), MathF.Min(next, end));
                at = next;
                if (stop <= start)
                    continue;
                var board = upright ? new SKRect(row.Left, start, row.Right, stop) : new SKRect(start, row.Top, stop, row.Bottom);
                p.Shape(board, m.Lit(dice.Between(-0.24f, 0.12f)), upright: upright, depth: 0.25f);
                p.Joint(board, width * 0.03f + 0.7f);
            }
        }
    }

    /// <summary>Bricks, tiles, stones or metal plates.</summary>
    /// <param name="shift">How far each second row is moved, in blocks.</param>
    /// <param name="vary">How much the blocks differ in brightness.</param>
    public static void Blocks(this Painter p, SKRect r, Material m, float width, float height, float joint = 3, float shift = 0.5f, float vary = 0.16f, float radius = 3)
    {
        p.Fill(r, m.Color.Lit(-0.66f));
        using var clip = p.Inside(r);
        var row = 0;
        for (var y = r.Top; y < r.Bottom; y += height, row++)
            for (var x = r.Left - row % 2 * shift * width; x < r.Right; x += width)
            {
                var block = Paths.Rect(x + joint / 2, y + joint / 2, width - joint, height - joint);
                p.Shape(block, m.Lit(p.Dice(block).Between(-vary, vary * 0.6f)), radius, depth: 0.5f);
                p.Raise(block, MathF.Max(1.1f, height * 0.03f), radius, 0.5f);
            }
    }

    /// <summary>The dark line between two boards and the worn edge beside it.</summary>
    private static void Joint(this Painter p, SKRect board, float width)
    {
        var (dark, light) = (Tone.Shade.Fade(0.62f), p.Main.Color.Fade(0.14f));
        p.Fill(new SKRect(board.Left, board.Top, board.Left + width * 0.7f, board.Bottom), light);
        p.Fill(new SKRect(board.Left, board.Top, board.Right, board.Top + width * 0.7f), light);
        p.Fill(new SKRect(board.Right - width, board.Top, board.Right, board.Bottom), dark);
        p.Fill(new SKRect(board.Left, board.Bottom - width, board.Right, board.Bottom), dark);
    }

    /// <summary>A rail with a rounded profile and the shadow that it throws on what is below.</summary>
    public static void Moulding(this Painter p, SKRect r, Material m)
    {
        p.Shadow(r, r.Height * 0.4f, 0.55f);
        p.Shape(r, m, depth: 0.6f);
        var (groove, light) = (Tone.Shade.Fade(0.4f), p.Main.Color.Fade(0.42f));
        p.Fill(new SKRect(r.Left, r.Top, r.Right, r.Top + r.Height * 0.12f), light);
        p.Fill(new SKRect(r.Left, r.Top + r.Height * 0.55f, r.Right, r.Top + r.Height * 0.66f), groove);
        p.Fill(new SKRect(r.Left, r.Bottom - r.Height * 0.14f, r.Right, r.Bottom), groove);
    }

    /// <summary>A field with a profile around it: the module of wainscots, doors and chests.</summary>
    /// <param name="profile">Width of the profile.</param>
    public static void Panel(this Painter p, SKRect r, Material m, float profile = 8, bool upright = false)
    {
        p.Shape(r, m.Lit(-0.14f), 2, upright);
        p.Sink(r, profile * 0.45f, 2);
        var field = r.Shrink(profile * 1.6f);
        if (field.Width <= 4 || field.Height <= 4)
            return;
        p.Shadow(field, profile * 0.3f, 0.5f);
        p.Shape(field, m.Lit(0.05f), 2, upright);
        p.Raise(field, profile * 0.42f, 2, 0.9f);
    }

    /// <summary>Wooden panels below a rail, over a skirting board.</summary>
    /// <param name="step">Width of one panel, about.</param>
    public static void Wainscot(this Painter p, SKRect r, Material m, float step = 190)
    {
        p.Shape(r, m.Lit(-0.05f));
        var count = Math.Max(1, (int)MathF.Round(r.Width / step));
        for (var i = 0; i < count; i++)
        {
            var cell = r.Cell(i, count, 1);
            p.Panel(new SKRect(cell.Left + 16, r.Top + 36, cell.Right - 16, r.Bottom - 44), m);
        }
        p.Moulding(new SKRect(r.Left, r.Top - 4, r.Right, r.Top + 18), m.Lit(0.1f));
        p.Moulding(new SKRect(r.Left, r.Bottom - 28, r.Right, r.Bottom), m.Lit(0.02f));
    }
}
