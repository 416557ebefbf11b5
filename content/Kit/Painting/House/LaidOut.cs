using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// Rooms of clay that are laid out by the pixels of their walls: one of their centimetres is one pixel, so whatever can be touched
/// stays where it is.
/// </summary>
internal static class LaidOut
{
    /// <summary>How large grain is: seen from across a room, a board shows few lines.</summary>
    private const float Grained = 5;

    /// <summary>A piece with soft edges, which nobody has set quite straight.</summary>
    /// <param name="back">How near to the viewer it begins; it ends at its <paramref name="front"/>.</param>
    public static void Board(this Clay c, Material m, SKRect r, float back, float front, float round = 5, float join = 0, bool cut = false, float lean = 0.35f)
    {
        var roll = cut || lean == 0 ? 0 : new Dice(r).Between(-lean, lean);
        round = MathF.Min(round, MathF.Min(MathF.Min(r.Width, r.Height), front - back) * 0.46f);
        using (c.At(r.MidX, r.MidY, (back + front) / 2, roll: roll, scale: Grained))
            c.Block(m, default, new Vector3(r.Width, r.Height, front - back) / Grained, round / Grained, join / Grained, cut);
    }

    /// <summary>Four boards around a place.</summary>
    public static void Framed(this Clay c, Material m, SKRect inner, float wide, float back, float front, float round = 6)
    {
        c.Board(m.Lit(-0.03f), new(inner.Left - wide, inner.Top - wide * 0.5f, inner.Left, inner.Bottom + wide * 0.5f), back, front, round);
        c.Board(m.Lit(0.02f), new(inner.Right, inner.Top - wide * 0.5f, inner.Right + wide, inner.Bottom + wide * 0.5f), back, front, round);
        c.Board(m.Lit(0.05f), new(inner.Left - wide, inner.Top - wide, inner.Right + wide, inner.Top), back, front + 1.5f, round);
        c.Board(m, new(inner.Left - wide, inner.Bottom, inner.Right + wide, inner.Bottom + wide), back, front + 1.5f, round);
    }

    /// <summary>Lays a relief into the plane that it was made for: a floor, a wall at a side.</summary>
    public static void Lay(this Painter p, Sculpture relief) => p.PutAt(relief.Seen(0, 0), 0, 0, 1, Footing.Free);

    /// <summary>Puts in what was made for the back wall and all that stands out from it.</summary>
    public static void Lay(this Scenery s, Sculpture wall) => s.PutIn(wall, 0, 0, 0, centimetre: 1);
}
