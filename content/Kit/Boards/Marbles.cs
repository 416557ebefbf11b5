using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Glass marbles with signs, and a wooden wheel with a groove for each.</summary>
internal static class Marbles
{
    public static Painting Marble(string name, SKColor glass, string sign, int size = 76) => Cutout.Piece(name, size, size, p =>
    {
        var (middle, radius) = (size / 2f, size * 0.42f);
        using var ball = Paths.Circle(middle, middle, radius);
        p.Shadow(ball, 5, 0.7f);
        p.Sculpt(middle, middle, (c, _) => c.Ball(Makings.Glass(glass), default, radius / ClayPlates.Centimetre));
        p.Cut(sign, middle, middle, radius * 1.1f, glass.Lit(0.75f), 1);
    }, brightness: 0.95f);

    /// <param name="grooves">Angles clockwise from the top: where each marble sits, and where its groove leaves the wheel.</param>
    public static Painting Wheel(string name, float radius, params (float Seat, float Exit, SKColor Glass)[] grooves) =>
        Cutout.Piece(name, (int)(2 * radius) + 20, (int)(2 * radius) + 20, p =>
        {
            var middle = radius + 10;
            using var disc = Paths.Circle(middle, middle, radius);
            p.Shadow(disc, 8, 0.8f);
            p.Sculpt(middle, middle, (c, plan) =>
            {
                c.Reach = 5;
                plan.Disc(c, Makings.Oak.Lit(0.24f) with { Strength = 0.4f }, 0, 0, radius - 4, 0, 2.4f, 0.5f);
                foreach (var (i, (seat, exit, glass)) in grooves.Index())       // where two lie on each other, the later is deeper
                {
                    var (from, to) = (Flat(radius * SeatShare, seat), Flat(radius * 1.04f, exit));
                    using (c.At((from.X + to.X) / 2, (from.Y + to.Y) / 2, 3.4f - i * 0.24f, roll: MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI))
                        c.Block(Makings.Glaze(glass), default, new(Vector3.Distance(from, to), 4.4f, 4), 1.6f, cut: true);
                }
                foreach (var (seat, _, glass) in grooves)
                    c.Ball(Makings.Glaze(glass.Lit(-0.3f)), Flat(radius * SeatShare, seat), new Vector3(4.2f, 4.2f, 2), cut: true);
                c.Ball(ClayPlates.Gold, new(0, 0, 2.6f), new Vector3(2.6f, 2.6f, 1.2f));

                Vector3 Flat(float from, float angle) => plan.At(At(0, from, angle).X, At(0, from, angle).Y, 2.9f);
            });
        }, brightness: 0.92f);

    /// <summary>How far from the middle the marbles sit, as a share of the radius.</summary>
    public const float SeatShare = 0.72f;

    /// <summary>Where a marble is wanted.</summary>
    public static void Cup(this Painter p, SKPoint middle, SKColor glass, string sign)
    {
        p.Sculpt(middle.X, middle.Y, (c, plan) => plan.Socket(c, Makings.Glaze(glass), 0, 0, 34, inside: Makings.Glaze(glass.Lit(-0.6f))));
        p.Cut(sign, middle.X, middle.Y, 40, glass.Lit(0.2f), 1);
    }

    public static SKPoint At(float middle, float radius, float angle) => At(new SKPoint(middle, middle), radius, angle);

    public static SKPoint At(SKPoint middle, float radius, float angle) =>
        new(middle.X + radius * MathF.Sin(angle * MathF.PI / 180), middle.Y - radius * MathF.Cos(angle * MathF.PI / 180));
}
