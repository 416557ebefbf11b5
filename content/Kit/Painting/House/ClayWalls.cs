using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Walls and floors of clay, piece by piece: bricks, flags, boards, panels and plates, none quite like the next.</summary>
internal static class ClayWalls
{
    /// <summary>How far floors and side walls are seen.</summary>
    private const float Near = 900;

    /// <summary>Bricks of other kilns, and of other years.</summary>
    public static readonly SKColor[] Strays = [new(156, 104, 88), new(112, 128, 128), new(168, 140, 104)];

    /// <summary>Boards side by side, as long as trees grow.</summary>
    public static void Boarded(this Painter p, SKRect r, Material wood, float wide = 84, float length = 420, bool upright = true) => p.Lay(new(c =>
    {
        r.Right = MathF.Min(r.Right, r.Left == 0 ? Near : r.Right);
        r.Bottom = MathF.Min(r.Bottom, r.Top == 0 ? Near : r.Bottom);
        c.Reach = 24;
        c.Block(wood.Lit(-0.7f) with { IsMatt = true }, new(r.MidX, r.MidY, -16), new(r.Width, r.Height, 16), 1);
        var (across, along) = upright ? (r.Width, r.Height) : (r.Height, r.Width);
        var count = (int)MathF.Round(across / wide);
        for (var i = 0; i < count; i++)
        {
            var dice = new Dice(r, i);
            for (var from = -length * dice.Between(0, 0.8f); from < along;)
            {
                var to = from + length * dice.Between(0.7f, 1.3f);
                var (a, b, x, y) = (MathF.Max(0, from), MathF.Min(along, to), i * across / count, (i + 1) * across / count);
                if (b - a > 8)
                    c.Board((wood with { Carved = 8, IsMatt = true }).Lit(dice.Between(-0.1f, 0.07f)),
                        upright ? new(r.Left + x + 1, r.Top + a + 1, r.Left + y - 1, r.Top + b - 1) : new(r.Left + a + 1, r.Top + x + 1, r.Left + b - 1, r.Top + y - 1),
                        -12, dice.Between(1, 3.4f), 5, lean: 0.14f);
                from = to;
            }
        }
    }));

    /// <summary>Panels on the lower part of a wall, with a rail above and a board below.</summary>
    public static void Panelled(this Painter p, SKRect r, Material wood, float step) => p.Lay(new(c =>
    {
        r.Right = MathF.Min(r.Right, r.Left == 0 ? Near : r.Right);
        wood = wood with { Carved = 6 };
        c.Reach = 40;
        c.Board(wood.Lit(-0.04f), r, -16, 0, 1, lean: 0);
        var count = (int)MathF.Round(r.Width / step);
        for (var i = 0; i < count; i++)
        {
            var cell = r.Cell(i, count, 1);
            var panel = new SKRect(cell.Left + 26, r.Top + 44, cell.Right - 26, r.Bottom - 50);
            c.Board(wood.Lit(-0.24f), panel.Shrink(-6), -4, 2, 1, lean: 0);
            c.Framed(wood.Lit(0.1f), panel.Shrink(-2), 9, -2, 7, 4);
            c.Board(wood.Lit(0.06f), panel.Shrink(9), -2, 8, 7);
        }
        c.Board(wood.Lit(0.16f), new(r.Left - 4, r.Top - 6, r.Right + 4, r.Top + 20), -4, 18, 8, lean: 0);
        c.Board(wood.Lit(0.08f), new(r.Left - 4, r.Bottom - 32, r.Right + 4, r.Bottom), -4, 15, 7, lean: 0);
    }));

    /// <summary>Plates of steel with soft edges, held by rivets.</summary>
    public static void Plated(this Painter p, SKRect r, Material steel, float wide, float high) => p.Lay(new(c =>
    {
        r.Right = MathF.Min(r.Right, r.Left == 0 ? Near : r.Right);
        c.Reach = 40;
        c.Block(steel.Lit(-0.6f) with { IsMatt = true }, new(r.MidX, r.MidY, -14), new(r.Width, r.Height, 16), 1);
        var (columns, rows) = ((int)MathF.Round(r.Width / wide), (int)MathF.Round(r.Height / high));
        for (var i = 0; i < columns * rows; i++)
        {
            var plate = r.Cell(i, columns, rows, 5);
            c.Board(steel.Lit(new Dice(plate).Between(-0.08f, 0.05f)), plate, -10, 4, 9);
            foreach (var (x, y) in new[] { (plate.Left + 15, plate.Top + 15), (plate.Right - 15, plate.Top + 15), (plate.Left + 15, plate.Bottom - 15), (plate.Right - 15, plate.Bottom - 15) })
                c.Ball(steel.Lit(0.12f), new(x, y, 4), new Vector3(6, 6, 3.4f));
        }
    }));

    /// <summary>Square tiles of two colours in turns.</summary>
    public static void Chequered(this Painter p, SKRect r, float side, Material first, Material second) => p.Lay(new(c =>
    {
        r.Bottom = MathF.Min(r.Bottom, r.Top == 0 ? Near : r.Bottom);
        c.Reach = 20;
        c.Board(first.Lit(-0.7f) with { IsMatt = true }, r, -20, -9, 1, lean: 0);
        for (var row = 0; row * side < r.Height; row++)
            for (var i = 0; i * side < r.Width; i++)
            {
                var tile = SKRect.Create(r.Left + i * side, r.Top + row * side, side, side).Shrink(1.5f);
                c.Board(((i + row) % 2 == 0 ? first : second).Lit(new Dice(tile).Between(-0.12f, 0.04f)) with { IsMatt = true }, tile, -14, 0, 6, lean: 0.4f);
            }
    }));

    /// <summary>Velvet from the ceiling down, in deep folds.</summary>
    public static void Draped(this Painter p, SKRect r, Material cloth, float fold = 52) => p.Lay(new(c =>
    {
        r.Right = MathF.Min(r.Right, r.Left == 0 ? Near : r.Right);
        c.Reach = 40;
        c.Board(cloth.Lit(-0.4f), r, -50, -34, 1, lean: 0);
        for (var x = r.Left + fold / 2; x < r.Right; x += fold)
        {
            var dice = new Dice(SKRect.Create(x, 1, 1, 1));
            var (wide, sway) = (fold * dice.Between(0.46f, 0.6f), dice.Between(-7, 7));
            c.Bend(cloth.Lit(dice.Between(-0.1f, 0.06f)), wide * 0.8f, wide, 3, new(x, r.Top, -30), new(x + sway, r.MidY, -30 + dice.Between(-4, 4)), new(x - sway, r.Bottom, -30));
        }
    }));

    /// <summary>Bricks or flags as they lie in their plane.</summary>
    /// <param name="odd">Of how many one is gone; two are of another colour.</param>
    public static void Bricked(this Painter p, SKRect r, Material stone, float wide, float high, int odd = 40) => p.Lay(new(c =>
    {
        r.Right = MathF.Min(r.Right, r.Left == 0 ? Near : r.Right);
        r.Bottom = MathF.Min(r.Bottom, r.Top == 0 ? Near : r.Bottom);
        c.Reach = 40;
        c.Bricked(stone, r, wide, high, odd);
    }));

    /// <param name="holes">What is left free.</param>
    public static void Bricked(this Clay c, Material stone, SKRect r, float wide, float high, int odd = 40, params SKRect[] holes)
    {
        const float size = 2.25f;
        using var real = c.At(0, 0, 0, scale: size);
        c.Courses(stone, Real(r), new(wide / size, high / size), odd: odd, holes: [.. holes.Select(Real)]);

        static SKRect Real(SKRect r) => new(r.Left / size, r.Top / size, r.Right / size, r.Bottom / size);
    }

    /// <summary>Bricks or flags side by side, none quite like the next; some have been replaced, and a few are gone.</summary>
    /// <param name="place">In centimetres.</param>
    /// <param name="z">Where their faces are.</param>
    /// <param name="odd">Of how many one is gone; two are of another colour.</param>
    /// <param name="holes">What is left free.</param>
    public static void Courses(this Clay c, Material stone, SKRect place, Vector2 size, float z = 0, float joint = 1.5f, int odd = 40, params SKRect[] holes)
    {
        const float thick = 9;
        c.Block(stone.Lit(-0.2f), new(place.MidX, place.MidY, z - 9), new(place.Width, place.Height, 14), 0.4f);
        Cut(holes);
        var dice = new Dice(place);
        for (var (row, y) = (0, place.Top); y < place.Bottom - 1; row++, y += size.Y)
            for (var x = place.Left - size.X * (row % 2 * 0.5f + dice.Between(0, 0.1f)); x < place.Right;)
            {
                var wide = size.X * dice.Between(0.86f, 1.14f);
                var (left, right) = (MathF.Max(x, place.Left), MathF.Min(x + wide, place.Right));
                x += wide;
                var (kind, out0, turn) = (dice.Below(odd), dice.Between(-0.9f, 0.9f), dice.Between(-0.9f, 0.9f));
                if (right - left < size.Y * 0.3f || kind == 0)
                    continue;
                var colour = kind <= 2 ? stone.Of(stone.Color.Mix(dice.Pick(Strays), 0.6f)) : stone;
                var brick = new SKRect(left, y, right, MathF.Min(y + size.Y, place.Bottom));
                if (holes.Any(hole => hole.Contains(brick)))
                    continue;
                using (c.At(brick.MidX, brick.MidY, z - thick / 2 + out0, dice.Between(-1.6f, 1.6f), dice.Between(-2, 2), turn))
                    c.Block(colour.Lit(dice.Between(-0.1f, 0.07f)), default, new(brick.Width - joint, brick.Height - joint * dice.Between(0.8f, 1.3f), thick), 4.4f);
                Cut([.. holes.Where(hole => hole.IntersectsWith(brick))]);
            }

        void Cut(SKRect[] some)
        {
            foreach (var hole in some)
                c.Block(stone.Lit(-0.2f), new(hole.MidX, hole.MidY, z), new(hole.Width, hole.Height, 60), 1, cut: true);
        }
    }
}
