/*
 * Draws the ground, plants and mist that the places of the gorge share, as extensions of the
 * painter. Flags and Mist scatter their pieces with dice taken from the rectangle they fill, while
 * FernAt picks one of nine fern variants from its position, so moving a fern can change its shape.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Flags, ferns and mist: what all places in the gorge have.</summary>
internal static class Gorge
{
    /// <summary>Flagstones that run towards a point, small behind and large in front.</summary>
    public static void Flags(this Painter p, SKRect ground, SKPoint towards, SKColor colour)
    {
        var dice = p.Dice(ground);
        p.Blend(ground, colour.Lit(0.1f), colour.Lit(-0.15f));
        using var inside = p.Inside(ground);
        // Takes x as measured at the ground's lower edge and draws it in towards the vanishing
        // point; halfway up to that point, distances from it are halved. The point must lie above
        // the ground's top, or the reach below loses its meaning.
        float Across(float x, float y) => towards.X + (x - towards.X) * (y - towards.Y) / (ground.Bottom - towards.Y);
        var (top, height) = (ground.Top, ground.Height * 0.055f);
        // Each row is 1.34 times as high as the one behind it. From 5.5 percent of the height,
        // seven rows cover the ground, and the last runs about 9 percent past its edge.
        for (var row = 0; top < ground.Bottom; row++, top += height, height *= 1.34f)
        {
            // The reach undoes the narrowing at the row's top, so that even the far rows extend a
            // full ground's width to both sides of the point.
            var (bottom, reach) = (top + height, (ground.Bottom - towards.Y) / (top - towards.Y));
            for (var x = towards.X - ground.Width * reach - dice.Between(0, 170); x < towards.X + ground.Width * reach;)
            {
                var width = dice.Between(130, 290);
                using var flag = Paths.Polygon(new(Across(x + 5, top), top + 1), new(Across(x + width, top), top + 1),
                    new(Across(x + width, bottom), bottom - 2), new(Across(x + 5, bottom), bottom - 2));
                if (flag.Bounds.Right > ground.Left && flag.Bounds.Left < ground.Right)
                {
                    p.Shape(flag, Slate.Of(colour.Lit(dice.Between(-0.17f, 0.14f))), depth: 0.5f);
                    p.Raise(flag, 1 + height * 0.03f, 0.7f);
                }
                // Stands outside the test so that flags out of sight still move the row along.
                x += width;
            }
        }
    }

    /// <summary>A fern that grows from a point.</summary>
    public static void FernAt(this Painter p, float x, float y, float size, SKColor? colour = null, int fronds = 9) =>
        p.PutAt(GardenClay.FernBush(20, (int)(x + y) % 9, fronds, colour).Seen(0, 12), x, y, size / 20, Footing.Free);

    /// <summary>A bank of mist, paler than what lies behind it.</summary>
    public static void Mist(this Painter p, SKRect r, float strength, SKColor? colour = null)
    {
        // Nine overlapping ovals thicken the mist unevenly. They may start 15 percent left of the
        // rectangle and end a quarter of its width past the right, so the mist spills over its
        // edges.
        var (white, dice) = (colour ?? new SKColor(226, 234, 234), p.Dice(r));
        for (var i = 0; i < 9; i++)
            using (var bank = Paths.Oval(Paths.Rect(r.Left + dice.Between(-0.15f, 0.75f) * r.Width,
                r.Top + dice.Between(0, 0.7f) * r.Height, r.Width * dice.Between(0.25f, 0.5f),
                r.Height * dice.Between(0.3f, 0.6f))))
                p.SoftFill(bank, white.Fade(strength * dice.Between(0.4f, 1)), r.Height * 0.16f);
    }
}
