using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>What a man needs who numbers his guests.</summary>
internal static class ArchiveThings
{
    public static readonly Material Grey = Material.Painted.Of(new(152, 160, 184)), Ink = Material.Painted.Of(new(70, 88, 138)),
        Honey = Material.Oak.Of(new(190, 136, 94)), Cloth = new(new(64, 122, 98), Grain.Cloth);

    /// <summary>Drawers like a honeycomb; a few have a label.</summary>
    public static void Honeycomb(Painter p, SKRect r, float size, bool isRead = true)
    {
        var dice = p.Dice(r);
        var grey = new Material(Grey.Color, Grain.None);
        p.Shape(r, grey.Lit(-0.42f));
        using var inside = p.Inside(r);
        var (across, down) = (size * 1.76f, size * 1.54f);
        var row = 0;
        for (var y = r.Top; y < r.Bottom + size; y += down, row++)
            for (var x = r.Left + row % 2 * across / 2; x < r.Right + size; x += across)
            {
                using var cell = Cell(x, y, size);
                p.Form(cell, grey.Lit(dice.Between(-0.38f, -0.34f)), size * 0.012f, size * 0.01f);
                p.Ball(x, y + size * 0.28f, size * 0.08f, Material.Brass.Lit(-0.45f));
                // Only what a lamp reaches can be read.
                if (dice.Below(6) != 0 || !isRead)
                    continue;
                p.Form(Paths.Rect(x - size * 0.36f, y - size * 0.36f, size * 0.72f, size * 0.3f),
                    Material.Brass.Lit(-0.35f), size * 0.04f);
                p.Fill(Paths.Rect(x - size * 0.28f, y - size * 0.3f, size * 0.56f, size * 0.18f), new(132, 128, 134));
            }
    }

    public static SKPath Cell(float x, float y, float size) => Paths.Polygon([.. Enumerable.Range(0, 6).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.PI / 3);
        return new SKPoint(x + sin * size * 0.96f, y - cos * size * 0.96f);
    })]);

    /// <summary>A shutter with three ponds. Four geese swim on the left one.</summary>
    public static void Ponds(Painter p, SKRect r)
    {
        p.Slats(r, Honey.Lit(-0.1f), r.Height / 13);
        var scale = r.Width * 0.96f / CloseUp.Width;
        var (left, top) = (r.MidX - CloseUp.Width / 2f * scale, r.MidY - CloseUp.Height / 2f * scale);
        p.Copy(GeeseFlySouth.SmallPlate, left, top, scale);
        for (var i = 0; i < 4; i++)
        {
            var place = GeeseFlySouth.PlaceOf(i);
            p.Put(new Prop(Geese.Flying) { Turn = 90 * (i + 1) }, left + place.X * scale, top + place.Y * scale + 52 * scale, 104 * scale, Footing.Free);
        }
    }

    /// <summary>Files side by side, signs on their backs.</summary>
    public static void Files(Painter p, SKRect r, int count)
    {
        p.Fill(r, new(30, 34, 62));
        var dice = p.Dice(r);
        var width = r.Width / count;
        for (var i = 0; i < count; i++)
        {
            var file = Paths.Rect(r.Left + i * width, r.Top + r.Height * dice.Between(0.04f, 0.12f), width - 1, r.Height);
            p.Form(file with { Bottom = r.Bottom },
                new(FileColours[dice.Below(FileColours.Length)].Lit(dice.Between(-0.12f, 0.12f)), Grain.Paper), 2, upright: true);
        }
        p.Hollow(r, r.Height * 0.08f);
    }

    public static readonly SKColor[] FileColours =
        [new(172, 176, 188), new(196, 184, 156), new(140, 156, 186), new(186, 166, 160), new(156, 176, 166)];

    /// <summary>Rows of tags on hooks. Two hooks side by side are empty, unless somebody has been there.</summary>
    public static void TagBoard(Painter p, SKRect r, int columns, int rows, bool isFull)
    {
        p.Plate(r, Material.Oak.Of(new(128, 102, 108)), r.Width * 0.03f, r.Width * 0.015f);
        for (var i = 0; i < columns * rows; i++)
        {
            var cell = r.Shrink(r.Width * 0.05f).Cell(i, columns, rows, r.Width * 0.025f);
            var isOurs = i / columns == rows / 2 && i % columns is var column
                && (column == columns / 2 || column == columns / 2 - 1);
            if (isOurs && !isFull)
                p.Fill(cell.Shrink(cell.Width * 0.06f), Tone.Shade.Fade(0.3f), 3);
            else
                p.Form(cell with { Top = cell.Top + cell.Height * 0.12f },
                    Material.Oak.Of(isOurs ? new(232, 180, 116) : new(196, 152, 112)), cell.Width * 0.12f);
            p.Ball(cell.MidX, cell.Top + cell.Height * 0.2f, cell.Width * 0.09f, Material.Brass);
        }
    }

    /// <summary>Drawers with brass frames, and one lock for all of them.</summary>
    public static void NameDrawers(Painter p, SKRect r, int columns, int rows)
    {
        p.Plate(r, Honey, r.Width * 0.03f, r.Width * 0.014f);
        for (var i = 0; i < columns * rows; i++)
        {
            var cell = r.Shrink(r.Width * 0.05f).Cell(i, columns, rows, r.Width * 0.02f);
            p.Form(cell, Honey.Lit(0.14f), cell.Height * 0.06f);
            var frame =
                Paths.Rect(cell.MidX - cell.Width * 0.3f, cell.Top + cell.Height * 0.2f, cell.Width * 0.6f, cell.Height * 0.3f);
            p.Form(frame, Material.Brass, cell.Height * 0.04f);
            p.Fill(frame.Shrink(frame.Height * 0.16f), new(238, 230, 206));
            p.Handle(cell.MidX, cell.Top + cell.Height * 0.72f, cell.Width * 0.24f);
        }
    }
}
