using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Books in rows, and the cases that hold them.</summary>
public static class Books
{
    private static readonly SKColor Gold = new(224, 186, 112, 200);

    private static readonly SKColor[] Bindings =
        [new(132, 44, 46), new(46, 84, 98), new(160, 118, 60), new(70, 98, 66), new(92, 64, 108), new(126, 82, 54), new(60, 62, 92), new(146, 128, 100)];

    /// <summary>A row of spines from left to right; some lean, some gaps stay.</summary>
    /// <param name="r">The space of the shelf; the books stand on its lower edge.</param>
    public static void Row(this Painter p, SKRect r, float fullness = 1)
    {
        var dice = p.Dice(r, 3);
        for (var x = r.Left; x < r.Right - 16;)
        {
            var (width, height) = (dice.Between(0.1f, 0.24f) * r.Height, r.Height * dice.Between(0.66f, 0.9f));
            if (x + width > r.Right)
                break;
            if (dice.Between(0, 1) > fullness)
            {
                x += width * 2.5f;
                continue;
            }
            p.Spine(new SKRect(x, r.Bottom - height, x + width, r.Bottom), dice.Pick(Bindings).Lit(dice.Between(-0.16f, 0.12f)), dice);
            x += width + (dice.Below(9) == 0 ? width * 0.4f : 0.8f);
        }
    }

    private static void Spine(this Painter p, SKRect r, SKColor hue, Dice dice)
    {
        using var outline = Paths.Make(b => b.AddRoundRect(r, r.Width * 0.14f, r.Width * 0.1f));
        p.Blend(outline, new SKPoint(r.Left, 0), new SKPoint(r.Right, 0), hue.Lit(-0.42f), hue.Lit(0.2f), hue, hue.Lit(-0.58f));
        var (inset, bands) = (r.Width * 0.1f, dice.Below(3));
        foreach (var at in bands == 0 ? [0.08f, 0.92f] : new[] { 0.1f, 0.15f, 0.85f, 0.9f })
            p.Fill(Paths.Rect(r.Left + inset, r.Top + r.Height * at, r.Width - inset * 2, MathF.Max(0.8f, r.Height * 0.012f)), Gold);
        if (bands > 0 && r.Width > r.Height * 0.16f)
            p.Fill(Paths.Rect(r.Left + r.Width * 0.2f, r.Top + r.Height * 0.27f, r.Width * 0.6f, r.Height * 0.15f), bands == 1 ? Gold.Fade(0.5f) : Tone.Shade.Fade(0.35f));
    }

    /// <summary>Books lying on each other, the largest below. Returns the height of the uppermost, to put something on it.</summary>
    public static float BookPile(this Scenery s, float x, float z, float width, int count, float? on = null)
    {
        var top = on ?? s.Stage.Floor;
        var dice = new Dice(SKRect.Create(x, z, width, count));
        for (var i = 0; i < count; i++)
        {
            var (wide, thick, shift) = (width * (1 - i * 0.07f), width * dice.Between(0.13f, 0.2f), width * dice.Between(-0.05f, 0.05f));
            var book = SKRect.Create(x + shift - wide / 2, top - thick, wide, thick);
            var binding = dice.Pick(Bindings);
            s.Add(new Box(book, z, width * 0.7f, new Material(binding.Lit(0.08f), Grain.Leather, 0.6f))
            {
                OnFront = p =>
                {
                    foreach (var at in new[] { 0.1f, 0.16f, 0.84f, 0.9f })
                        p.Fill(SKRect.Create(book.Left + wide * at, book.Top, wide * 0.014f, thick), Gold);
                    p.Fill(SKRect.Create(book.Left + wide * 0.32f, book.Top + thick * 0.28f, wide * 0.36f, thick * 0.44f), Gold.Fade(0.4f));
                },
            });
            top = book.Top;
        }
        return top;
    }

    /// <summary>A bookcase against the left or right wall. Leave gaps in some rows with <paramref name="keepFree"/> and stand things there.</summary>
    /// <param name="from">Distance from the back wall where it begins.</param>
    /// <param name="to">Distance from the back wall where it ends, nearer to the viewer.</param>
    /// <param name="keepFree">For a row, counted from the top, the part to leave free, as distances from the back wall.</param>
    public static void SideBookcase(this Scenery s, bool onLeft, float from, float to, float top, int rows, Material m, Func<int, (float From, float To)?>? keepFree = null, float depth = 64)
    {
        var stage = s.Stage;
        var body = onLeft ? new SKRect(stage.Left, top, stage.Left + depth, stage.Floor) : new SKRect(stage.Right - depth, top, stage.Right, stage.Floor);
        s.Add(new Box(body, to, to - from, m)
        {
            OnSide = p => Shelves(p, new SKRect(from, top, to, stage.Floor), rows, m, keepFree),
            OnFront = p => p.Panel(body.Shrink(9, 16), m, 6, upright: true),
        });
    }

    /// <summary>Heights of the boards that things stand on, from the top.</summary>
    public static float Board(float top, float floor, int rows, int row) => top + 26 + (floor - top - 56) * (row + 1) / rows - 12;

    private static void Shelves(Painter p, SKRect r, int rows, Material m, Func<int, (float From, float To)?>? keepFree)
    {
        p.Shape(r, m, upright: true);
        p.Raise(r, 4);
        for (var row = 0; row < rows; row++)
        {
            var foot = Board(r.Top, r.Bottom, rows, row);
            var bay = new SKRect(r.Left + 18, row == 0 ? r.Top + 26 : Board(r.Top, r.Bottom, rows, row - 1) + 12, r.Right - 18, foot);
            p.Blend(bay, m.Color.Lit(-0.88f), m.Color.Lit(-0.78f), m.Color.Lit(-0.55f));
            p.Hollow(bay, 16);
            if (keepFree?.Invoke(row) is { } gap)
            {
                p.Row(new SKRect(bay.Left + 6, bay.Top, gap.From, foot));
                p.Row(new SKRect(gap.To, bay.Top, bay.Right - 6, foot));
            }
            else
                p.Row(new SKRect(bay.Left + 6, bay.Top, bay.Right - 6, foot));
            using (var dark = new SKPaint { Shader = SKShader.CreateLinearGradient(new SKPoint(0, bay.Top), new SKPoint(0, bay.Top + bay.Height * 0.4f), [Tone.Shade.Fade(0.7f), Tone.Shade.Fade(0)], SKShaderTileMode.Clamp) })
                p.Canvas.DrawRect(bay, dark);
            var board = new SKRect(bay.Left - 6, foot, bay.Right + 6, foot + 12);
            p.Shape(board, m.Lit(0.12f));
            p.Raise(board, 2);
        }
        var cornice = new SKRect(r.Left - 4, r.Top, r.Right + 4, r.Top + 18);
        p.Moulding(cornice, m.Lit(0.12f));
    }
}
