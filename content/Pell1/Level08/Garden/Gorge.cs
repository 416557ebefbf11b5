using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Wet slate, ferns and mist: what all places in the gorge have.</summary>
internal static class Gorge
{
    /// <summary>A wall of slate, in layers that lean a little. It is wet, so each edge catches light.</summary>
    public static void Cliff(this Painter p, SKPath wall, SKColor colour, float layer = 34)
    {
        var (b, dice) = (wall.Bounds, p.Dice(wall.Bounds));
        p.Blend(wall, new SKPoint(0, b.Top), new SKPoint(0, b.Bottom), colour.Lit(0.1f), colour, colour.Lit(-0.3f));
        using var inside = p.Inside(wall);
        for (var y = b.Top - layer; y < b.Bottom;)
        {
            var height = layer * dice.Between(0.6f, 1.6f);
            for (var x = b.Left - dice.Between(0, 160); x < b.Right;)
            {
                var (width, lean, light) =
                    (layer * dice.Between(2.4f, 8), layer * dice.Between(-0.2f, 0.2f), dice.Between(-0.2f, 0.16f));
                using var slab = Paths.Polygon(new(x, y + lean),
                    new(x + width * dice.Between(0.3f, 0.7f), y - layer * dice.Between(0, 0.16f)), new(x + width, y - lean),
                    new(x + width + layer * dice.Between(-0.3f, 0.3f), y + height - 3), new(x + layer * 0.1f, y + height - 1));
                p.Shape(slab, Slate.Of(colour.Lit(light)), depth: 0.9f);
                p.Line(x + 3, y + lean + 1.6f, x + width - 4, y - lean + 1.6f,
                    colour.Lit(0.55f).Fade(dice.Between(0.12f, 0.55f)), layer * 0.07f);
                p.Line(x, y + height - 1, x + width, y + height - 1, Tone.Shade.Fade(0.5f), layer * 0.08f);
                x += width;
            }
            y += height;
        }
        // Cracks from layer to layer.
        for (var i = 0; i < b.Width * b.Height / 70000; i++)
        {
            var (x, y, size) = (dice.Between(b.Left, b.Right), dice.Between(b.Top, b.Bottom), layer * dice.Between(1, 3));
            using var crack = Paths.Parse($"M{x} {y}L{x + size * 0.14f} {y + size * 0.3f}"
                + $"L{x - size * 0.06f} {y + size * 0.56f}L{x + size * 0.1f} {y + size}");
            p.Line(crack, Tone.Shade.Fade(0.28f), layer * 0.05f);
        }
        for (var i = 0; i < b.Width / 60; i++)
        {
            var (x, y) = (dice.Between(b.Left, b.Right), dice.Between(b.Top, b.MidY));
            p.SoftLine(Paths.Parse($"M{x} {y}C{x + 6} {y + 80} {x - 6} {y + 160} {x + 4} {y + dice.Between(180, 420)}"),
                new SKColor(220, 236, 240).Fade(0.13f), dice.Between(3, 14), 4);
        }
        for (var i = 0; i < b.Width / 70; i++)
            using (var moss = Paths.Oval(Paths.Rect(dice.Between(b.Left, b.Right), dice.Between(b.Top, b.Bottom),
                layer * dice.Between(1.4f, 5), layer * 0.5f)))
                p.SoftFill(moss, Moss.Lit(-0.2f).Fade(0.45f), layer * 0.24f);
    }

    /// <summary>Flagstones that run towards a point, small behind and large in front.</summary>
    public static void Flags(this Painter p, SKRect ground, SKPoint towards, SKColor colour)
    {
        var dice = p.Dice(ground);
        p.Blend(ground, colour.Lit(0.1f), colour.Lit(-0.15f));
        using var inside = p.Inside(ground);
        float Across(float x, float y) => towards.X + (x - towards.X) * (y - towards.Y) / (ground.Bottom - towards.Y);
        var (top, height) = (ground.Top, ground.Height * 0.055f);
        for (var row = 0; top < ground.Bottom; row++, top += height, height *= 1.34f)
        {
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
        var (white, dice) = (colour ?? new SKColor(226, 234, 234), p.Dice(r));
        for (var i = 0; i < 9; i++)
            using (var bank = Paths.Oval(Paths.Rect(r.Left + dice.Between(-0.15f, 0.75f) * r.Width,
                r.Top + dice.Between(0, 0.7f) * r.Height, r.Width * dice.Between(0.25f, 0.5f),
                r.Height * dice.Between(0.3f, 0.6f))))
                p.SoftFill(bank, white.Fade(strength * dice.Between(0.4f, 1)), r.Height * 0.16f);
    }
}
