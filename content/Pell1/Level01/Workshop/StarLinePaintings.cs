/*
 * Paints a star puzzle: a ring for the cursor, a framed felt sky with stars at places the caller
 * gives, and the same stars alight. Plate and Lit only return an action, so the list is read when
 * that action paints. Both take positions and sizes from Stars and shapes from Outline, which
 * keeps lit stars on top of the felt ones as long as both get the same list. That list needs at
 * least one place, because Stars reads the first by index.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>A night sky of felt in a brass frame, on the leather of the notebook.</summary>
internal static class StarLinePaintings
{
    private static readonly Material Sky = new(new(36, 58, 140), Grain.Cloth, 1, 0.5f), Hide = new(new(168, 88, 54), Grain.Leather, 1, 0.5f, 0.1f),
        Near = Makings.Glaze(new(232, 222, 196)), Far = Makings.Glaze(new(150, 176, 224));

    /// <summary>A ring, so that the star in it is seen.</summary>
    public static Painting Cursor { get; } = Cutout.Of("star-line-cursor", 180, 180, p =>
    {
        using (var ring = Paths.Circle(90, 90, 43))
            p.Line(ring, Tone.Shade.Fade(0.5f), 18);
        p.Sculpt(90, 88, (c, _) => c.Ring(Material.Brass.Lit(0.3f), default, 4.4f, 0.85f));
        p.Shining(Paths.Circle(90, 90, 54), 0.6f);
        p.Later(q => q.Glow(90, 90, 88, new(255, 204, 112), 0.5f));
    });

    public static Action<Painter> Plate(IReadOnlyList<SKPoint> stars) => p =>
    {
        var book = Paths.Rect(240, 40, 780, 780);
        p.Shadow(book.Shrink(6), 16, 0.7f, 30);
        p.Sculpt((c, plan) =>
        {
            var rim = book.Shrink(50);
            plan.Slab(c, Hide, book, -3, 1.6f, 1.8f);
            // The four seams run 26 pixels inside the cover: its left edge is 240, so they start
            // at 266. The numbers are written out and don't follow a change to book.
            foreach (var (from, to) in new[] { (new SKPoint(266, 66), new SKPoint(994, 66)), (new(266, 794), new(994, 794)), (new(266, 66), new(266, 794)), (new(994, 66), new(994, 794)) })
                c.Stitches(Makings.Glaze(Makings.Straw), 22, plan.At(from.X, from.Y, 1.6f), plan.At(to.X, to.Y, 1.6f), 0.26f);
            plan.Slab(c, Material.Brass.Lit(0.12f) with { Gloss = 0.4f }, rim, 0, 4.2f, 1.2f);
            plan.Slab(c, Sky, rim.Shrink(32), 2, 9, 0.8f, cut: true);
            // 630 and 430 are the middle of the cover, so each stud moves 16 pixels inward from
            // its own corner of the rim.
            foreach (var (x, y) in new[] { (rim.Left, rim.Top), (rim.Right, rim.Top), (rim.Left, rim.Bottom), (rim.Right, rim.Bottom) })
                c.Ball(Material.Brass.Lit(0.3f), plan.At(x + (x < 630 ? 16 : -16), y + (y < 430 ? 16 : -16), 4.2f), new Vector3(1.1f, 1.1f, 0.7f));
            var dice = p.Dice(rim);
            for (var i = 0; i < 44; i++)
                c.Ball(Far, plan.At(dice.Between(rim.Left + 50, rim.Right - 50), dice.Between(rim.Top + 50, rim.Bottom - 50), 2), dice.Between(0.14f, 0.32f));
            foreach (var (x, y, radius) in Stars(stars))
                using (plan.From(c, x, y, 2.4f, scale: 0.1f))
                {
                    // The outline is drawn around zero because the place set by plan.From already
                    // lies at the star.
                    using var outline = Outline(0, 0, radius);
                    c.Cut(Near, Letters.Outline(outline), 12, 3);
                    c.Ball(Near.Lit(0.1f), new(0, 0, 3), new Vector3(radius * 0.34f, radius * 0.34f, 7));
                }
        });
    };

    public static Action<Painter> Lit(IReadOnlyList<SKPoint> stars) => p =>
    {
        foreach (var (x, y, radius) in Stars(stars))
        {
            using var star = Outline(x, y, radius);
            p.Fill(star, new(255, 226, 150));
            p.Shining(star);
            // Only numbers go into the delayed glow, since the path is disposed when this round of
            // the loop ends.
            p.Later(q => q.Glow(x, y, radius * 1.5f, new(255, 196, 96), 0.7f));
        }
    };

    /// <summary>The first is a double star: there the line begins.</summary>
    public static IEnumerable<(float X, float Y, float Radius)> Stars(IReadOnlyList<SKPoint> places) =>
        places.Skip(1).Select(place => (place.X, place.Y, 46f)).Append((places[0].X - 10, places[0].Y - 9, 38))
            .Append((places[0].X + 20, places[0].Y + 19, 21));

    /// <summary>
    /// Makes a new path at each call, which the caller disposes.
    /// </summary>
    public static SKPath Outline(float x, float y, float radius) =>
        Paths.Make(b => b.AddPoly([.. Enumerable.Range(0, 16).Select(i => Ray(i, x, y, radius))], true));

    private static SKPoint Ray(int number, float x, float y, float radius)
    {
        // Of the 16 corners, every fourth is a long point, the other even ones are short points
        // and the odd ones are notches. With radius 46 the lengths run 46, 18.4, 30.36, 18.4.
        // Number 0 points straight up, and the rest follow clockwise in steps of 22.5 degrees.
        var length = number % 2 == 1 ? radius * 0.4f : number % 4 == 0 ? radius : radius * 0.66f;
        var angle = number * MathF.PI / 8;
        return new(x + length * MathF.Sin(angle), y - length * MathF.Cos(angle));
    }
}
