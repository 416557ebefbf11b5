using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>What a kitchen has.</summary>
public static class Kitchen
{
    /// <summary>One pan; x and y are the rail it hangs from.</summary>
    public static void Pan(this Painter p, float x, float y, float width, Material m)
    {
        var scale = width / 100;
        using (var handle = Paths.Parse("M-5 -2L5 -2L7 64L-7 64Z", x, y, scale))
        {
            p.Shadow(handle, 8 * scale);
            p.Shape(handle, Material.Iron with { Gloss = 0.5f }, upright: true);
        }
        using var pan = Paths.Circle(x, y + 108 * scale, 50 * scale);
        using var hollow = Paths.Circle(x, y + 108 * scale, 41 * scale);
        p.Shadow(pan, 14 * scale);
        p.Shape(pan, m with { Gloss = 0.8f });
        p.Raise(pan, 3 * scale);
        p.Blend(hollow, new SKPoint(x - 40 * scale, y + 70 * scale), new SKPoint(x + 40 * scale, y + 150 * scale), m.Color.Lit(-0.4f), m.Color.Lit(0.25f));
        p.Sink(hollow, 2.5f * scale);
    }

    /// <summary>Bunches of herbs on a folding rack of wooden bars.</summary>
    public static void DryingRack(this Painter p, SKRect r, Material m, int bars = 3)
    {
        foreach (var x in new[] { r.Left + 6, r.Right - 12 })
        {
            p.Shadow(Paths.Rect(x, r.Top, 8, r.Height), 8);
            p.Shape(Paths.Rect(x, r.Top, 8, r.Height), m, 3, upright: true);
        }
        for (var i = 0; i < bars; i++)
        {
            var y = r.Top + 10 + (r.Height - 46) * i / (bars - 1);
            var bar = Paths.Rect(r.Left, y, r.Width, 7);
            p.Shadow(bar, 5);
            p.Shape(bar, m.Lit(0.1f), 3);
            var dice = p.Dice(bar);
            for (var x = r.Left + 22; x < r.Right - 16; x += dice.Between(24, 36))
                p.HerbBunch(x, y + 4, dice.Between(34, 46), dice.Pick<SKColor>([new(98, 116, 66), new(126, 124, 74), new(96, 92, 112)]), dice);
        }
    }

    public static void HerbBunch(this Painter p, float x, float y, float length, SKColor color, Dice dice)
    {
        for (var i = 0; i < 14; i++)
        {
            var (turn, reach) = (dice.Between(58, 122), length * dice.Between(0.5f, 1));
            using (p.At(x, y, turn))
            {
                p.Line(0, 0, reach, 0, color.Lit(-0.3f), 1.2f);
                for (var at = 0.35f; at < 1; at += 0.16f)
                    using (var leaf = Paths.Parse("M0 0Q3.5 -5 10 -4Q6 1 0 0ZM0 0Q3.5 5 10 4Q6 -1 0 0Z", reach * at, 0, length / 46))
                        p.Fill(leaf, color.Lit(dice.Between(-0.3f, 0.25f)));
            }
        }
        p.Fill(Paths.Rect(x - 4, y + 3, 8, 4), new SKColor(196, 168, 120), 1);
    }
}
