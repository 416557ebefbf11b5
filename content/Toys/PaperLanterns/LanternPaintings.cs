/*
 * Paints what a game of felt balls and paper lanterns shows: the balls of both kinds, the parts of
 * the cannon and the garden behind them. Lanterns and FeltBalls are both made from Signs in its
 * order, so one index means the same sign in all three lists. Garden works from back to front and
 * ends with Frame, whose posts and cord follow the measures of the play field. Lantern and
 * FeltBall take canvas and radius from BallPaintings, so that a ball fills the same place as a
 * lantern.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Toys.HexBalls;
using BrindleCove.Content.Toys.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Toys.PaperLanterns;

/// <summary>Lanterns of tissue paper in the garden of the inn, at dusk.</summary>
internal static class LanternPaintings
{
    private const float Middle = BallPaintings.Size / 2f, Radius = BallPaintings.Radius;

    /// <summary>
    /// Static initialisers run in the order of the text, so this must stay above Tickler, Basket
    /// and Chute, which read it while they are made.
    /// </summary>
    private static readonly Material Bamboo = Material.Oak.Of(new(150, 122, 84));

    /// <summary>
    /// Must stay above Lanterns and FeltBalls, which are built from it at once. The scene pairs it
    /// with Lanterns by position, so a new order here moves all three lists together.
    /// </summary>
    public static IReadOnlyList<ToySign> Signs { get; } = [ToySign.Sun, ToySign.Wave, ToySign.Leaf, ToySign.Anchor, ToySign.Moon, ToySign.Drop];

    public static IReadOnlyList<Painting> Lanterns { get; } = [.. Signs.Select(Lantern)];

    /// <summary>What is shot at them.</summary>
    public static IReadOnlyList<Painting> FeltBalls { get; } = [.. Signs.Select(FeltBall)];

    public static Painting Tickler { get; } = BallPaintings.Barrel("tickler", Material.Copper, Bamboo);

    public static Painting Basket { get; } = BallPaintings.Bowl("felt-basket", Bamboo);

    public static Painting Chute { get; } = BallPaintings.Chute("felt-chute", Bamboo);

    /// <summary>Violet dusk: trees, the inn with its first lights, and the frame that the lanterns hang in.</summary>
    /// <param name="width">Between the posts.</param>
    /// <param name="cord">Height of the cord that no lantern may reach, from the upper edge.</param>
    public static void Garden(Painter p, SKRect r, float width, float cord)
    {
        // Stars, clouds, trees and grass all draw from these dice in turn.
        var dice = p.Dice(r);
        var ground = r.Bottom - 150;
        // The sky reaches 40 below the horizon and the ground is later laid over it, so no gap can
        // show between the two.
        p.Blend(new SKRect(r.Left, r.Top, r.Right, ground + 40), new(34, 28, 82), new(72, 52, 124), new(138, 82, 146), new(222, 132, 138), new(255, 184, 136));
        p.Stars(new SKRect(r.Left, r.Top, r.Right, r.Top + r.Height * 0.5f), 150, dice);
        p.Clouds(new SKRect(r.Left, r.Top + 300, r.Right, ground - 150), 6, new(226, 132, 156, 38), r.Width * 0.75f, dice);
        // The far row of trees is taller and paler; the nearer one, painted over it, is lower and
        // darker, which gives depth.
        p.Crowns(r.Left - 40, r.Right + 40, ground + 2, 190, new(104, 66, 118), dice);
        p.Crowns(r.Left - 40, r.Right + 40, ground + 4, 130, new(66, 46, 96), dice);
        // The foot of the house lies 4 below the edge of the ground, which is painted next and
        // hides it; painted after the ground, the house would seem to stand on top of it.
        Inn(p, r.Left + 150, ground + 6);
        p.Blend(new SKRect(r.Left, ground + 2, r.Right, r.Bottom), new(58, 48, 92), new(30, 26, 62));
        // Blades start at least 14 below the horizon and rise by at most 22, so the farthest tips
        // break the hard edge of the ground by up to 8.
        for (var i = 0; i < 420; i++)
        {
            var (x, y) = (dice.Between(r.Left, r.Right), dice.Between(ground + 14, r.Bottom + 10));
            p.Line(x, y, x + dice.Between(-6, 6), y - dice.Between(8, 22), new SKColor(96, 78, 130).Fade(0.5f), 1.6f);
        }
        Frame(p, r, width, cord);
    }

    /// <summary>Two posts of bamboo, and the cord between them with a bell in its middle.</summary>
    private static void Frame(Painter p, SKRect r, float width, float cord)
    {
        // The width runs between the centres of the outermost lanterns. Radius makes room for
        // their outer halves, and 14 covers half a post, 9, with a gap of 5.
        var reach = width / 2 + Radius + 14;
        foreach (var x in new[] { r.MidX - reach, r.MidX + reach })
        {
            // Runs 10 past the rectangle at both ends, so that the rounded ends of the post stay
            // out of sight.
            var post = Paths.Rect(x - 9, r.Top - 10, 18, r.Height + 20);
            p.Shadow(post, 6, 0.6f, 8);
            p.Form(post, Bamboo, 8, upright: true);
            for (var y = post.Top + 90; y < post.Bottom; y += 128)
                p.Form(Paths.Rect(x - 11, y, 22, 7), Bamboo.Lit(-0.25f), 3);
        }
        // The control point hangs 22 below the ends, and such a curve sinks by half of that: its
        // middle lies 3 below the height given by cord.
        using var line = Paths.Make(b =>
        {
            b.MoveTo(r.MidX - reach, r.Top + cord - 8);
            b.QuadTo(r.MidX, r.Top + cord + 14, r.MidX + reach, r.Top + cord - 8);
        });
        p.Line(line, new(40, 26, 58), 4);
        p.Line(line, new(232, 186, 150), 2);
        // Eleven flags, none at a post. The formula is that of the curve above, so both must
        // change together: at i = 6, along is 0.5 and 44 * 0.25 = 11, which puts the flag at cord
        // + 3, on the lowest point.
        for (var i = 1; i < 12; i++)
        {
            var along = i / 12f;
            var (x, y) = (r.MidX + reach * (2 * along - 1), r.Top + cord - 8 + 44 * along * (1 - along));
            using var flag = Paths.Polygon(new(x - 11, y), new(x + 11, y), new(x, y + 20));
            p.Form(flag, Material.Linen.Of(i % 2 == 0 ? new(216, 96, 96) : new(238, 214, 172)), 1.5f, 2);
        }
    }

    private static void Inn(Painter p, float x, float foot)
    {
        using (var house = Paths.Parse("M-150 0L-150 -96L-168 -92L-92 -168L-60 -168L-60 -196L-38 -196L-38 -168L60 -168L130 -92L112 -96L112 0Z", x, foot))
            p.Fill(house, new(44, 30, 70));
        // The second number is the height of the upper edge above the foot. In the fourth entry it
        // equals the height of the opening, 66, so that one reaches down to the foot like a door.
        foreach (var (across, up, wide, high) in new[] { (-118, 74, 26, 34), (-66, 74, 26, 34), (36, 74, 26, 34), (-20, 66, 30, 66), (-34, 138, 24, 22) })
        {
            var window = Paths.Rect(x + across, foot - up, wide, high);
            p.Fill(window, new SKColor(255, 206, 122), 2);
            p.Line(window.MidX, window.Top, window.MidX, window.Bottom, new(44, 30, 70), 2.4f);
            p.Line(window.Left, window.MidY, window.Right, window.MidY, new(44, 30, 70), 2.4f);
            // The rectangle is declared inside the loop, so each of these actions keeps its own
            // window whenever it is run.
            p.Later(q => q.Glow(window.MidX, window.MidY, 60, new(255, 170, 90), 0.35f));
        }
    }

    /// <summary>Its light comes from inside; ribs hold the paper, and the sign is a shadow on it.</summary>
    private static Painting Lantern(ToySign sign) => Cutout.Of($"lantern-{sign.Name}", BallPaintings.Size, BallPaintings.Size, p =>
    {
        // Flattened by 2 at top and bottom, which leaves room for the two caps.
        using var paper = Paths.Oval(new SKRect(Middle - Radius, Middle - Radius + 2, Middle + Radius, Middle + Radius - 2));
        using (var paint = new SKPaint { IsAntialias = true })
        {
            paint.Shader = SKShader.CreateRadialGradient(new SKPoint(Middle, Middle + 4), Radius * 1.05f,
                [sign.Colour.Mix(new(255, 246, 214), 0.86f), sign.Colour.Mix(new(255, 226, 190), 0.36f), sign.Colour, sign.Colour.Lit(-0.3f)],
                [0, 0.42f, 0.74f, 1], SKShaderTileMode.Clamp);
            p.Canvas.DrawPath(paper, paint);
            p.Shining(paper, 0.6f);
        }
        // Each rib is an oval 6 wider than the paper on both sides; the clip cuts its ends off, so
        // that two arcs seem to run round the lantern. The ribs are 10 high and 11 apart, so they
        // do not touch.
        using (p.Inside(paper))
            for (var i = -2; i <= 2; i++)
            {
                using var rib = Paths.Oval(new SKRect(Middle - Radius - 6, Middle + i * 11 - 5, Middle + Radius + 6, Middle + i * 11 + 5));
                p.Line(rib, sign.Colour.Lit(-0.5f).Fade(0.22f), 1.2f);
            }
        p.Print($"game-icons:{sign.Icon}", Middle, Middle + 1, 35, sign.Colour.Lit(-0.78f).Fade(0.82f));
        foreach (var y in new[] { Middle - Radius + 1, Middle + Radius - 6 })
            p.Form(Paths.Rect(Middle - 11, y, 22, 5), Material.Walnut.Lit(-0.3f), 2);
        p.Line(paper, sign.Colour.Lit(-0.7f).Fade(0.6f), 1.4f);
    }, brightness: 1);

    private static Painting FeltBall(ToySign sign) => Cutout.Of($"felt-{sign.Name}", BallPaintings.Size, BallPaintings.Size, p =>
    {
        using var ball = Paths.Circle(Middle, Middle, Radius - 1.5f);
        p.SoftFill(ball, sign.Colour.Lit(-0.2f), 1.6f);
        p.Ball(Middle, Middle, Radius - 2, new Material(sign.Colour, Grain.Cloth));
        var dice = p.Dice(SKRect.Create(BallPaintings.Size, BallPaintings.Size));
        for (var i = 0; i < 260; i++)
        {
            var (sin, cos) = MathF.SinCos(dice.Between(0, MathF.Tau));
            // The root spreads the fibres evenly over the disc; without it they would crowd in the
            // middle. A draw of 0.25 gives half the radius, and a quarter of the area does lie
            // within that.
            var (away, turn) = (Radius * MathF.Sqrt(dice.Between(0, 1)), dice.Between(0, 6));
            var (x, y) = (Middle + away * cos, Middle + away * sin);
            // Fibres may begin 2 outside the solid ball and are 4 long, which makes the edge
            // fuzzy. As y grows downwards, sin is -1 at the top and lightens a fibre there by
            // 0.15, while one at the bottom is darkened as much.
            p.Line(x, y, x + 4 * MathF.Cos(turn), y + 4 * MathF.Sin(turn), sign.Colour.Lit(dice.Between(-0.35f, 0.3f) - sin * 0.15f).Fade(0.45f), 1);
        }
        p.Cut(sign, Middle, Middle + 1, 35, 2);
    }, brightness: 1);
}
