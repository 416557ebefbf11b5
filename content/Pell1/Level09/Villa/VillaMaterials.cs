using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>What the villa is made of, in its rooms and seen from near.</summary>
internal static class VillaMaterials
{
    public static readonly Material Wall = Material.Painted.Of(new(86, 114, 130)),
        Stone = Material.Granite.Of(new(124, 120, 122)), Trim = Material.Painted.Of(new(190, 180, 168));
    public static readonly Material Wood = Material.Walnut.Of(new(112, 66, 56)), Paper = Material.Wallpaper.Of(new(118, 42, 56)) with { Print = Prints.Shell };

    /// <summary>The sky of this evening, from above: the last light below the storm.</summary>
    public static readonly SKColor[] Dusk =
        [new(38, 34, 82), new(66, 54, 118), new(122, 84, 156), new(212, 136, 184), new(236, 170, 176)];

    /// <summary>Wet grass below the last of the sky.</summary>
    public static void Lawn(this Painter p, SKRect r, float horizon, float blade = 90)
    {
        var dice = p.Dice(r);
        if (horizon > r.Top)
        {
            p.Blend(r with { Bottom = horizon + 20 }, new(74, 62, 134), new(134, 92, 168), new(214, 142, 190));
            p.Clouds(r with { Bottom = horizon - 100 }, 6, new(44, 38, 92, 140), 600, dice);
            p.Firs(r.Left - 40, r.Right + 40, horizon + 14, 190, new(66, 58, 116), dice);
        }
        p.Blend(r with { Top = horizon }, new(112, 156, 156), new(92, 150, 126), new(66, 118, 108));
        p.SoftFill(Paths.Oval(new SKRect(r.Left - 200, horizon - 14, r.Right + 200, horizon + 40)), new SKColor(92, 118, 140).Fade(0.8f), 16);
        p.Grass(r with { Top = horizon - 6 }, blade * 0.7f, new(96, 150, 122), 420);
        // Tufts that one could comb.
        p.Sculpt((c, plan) =>
        {
            for (var i = 0; i < 54; i++)
            {
                var (x, y) = (dice.Between(r.Left, r.Right), horizon + (r.Bottom - horizon) * (i + 1) / 54);
                for (var k = -2; k < 3; k++)
                {
                    var high = blade * dice.Between(0.3f, 0.8f) * (0.5f + i % 3 * 0.25f);
                    c.Bend(new(new SKColor(86, 140, 112).Lit(dice.Between(-0.24f, 0.08f)), Grain.None), 0.62f, 0.12f, 0, plan.At(x + k * 6, y, 0), plan.At(x + k * 11, y - high * 0.6f, 0.6f), plan.At(x + k * 22, y - high, 0.4f));
                }
            }
        });
        for (var i = 0; i < 34; i++)
            p.Leaf(dice.Between(r.Left, r.Right), dice.Between(horizon, r.Bottom), dice.Between(22, 40), dice.Between(0, 360),
                new SKColor(236, 186, 78).Lit(dice.Between(-0.3f, 0.15f)));
    }
}
