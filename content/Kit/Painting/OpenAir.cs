using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>A place without walls. It is painted as it stands in the picture, sky and ground with their own light.</summary>
public abstract class OpenAir : Room
{
    protected static readonly SKRect Whole = new(0, 0, 1920, 1080);

    protected sealed override Stage Stage { get; } = Stage.Flat(1920, 1080);

    /// <summary>What gives its own light: a sky, or ground in the sun.</summary>
    protected static void Lit(Painter p, SKRect area, float amount = 0.9f)
    {
        using var all = Paths.Box(area);
        p.Shining(all, amount);
    }

    /// <summary>A hard shadow on the ground.</summary>
    protected static void Shade(Painter p, string outline, SKColor colour, float blur = 3)
    {
        using var shadow = Paths.Parse(outline);
        p.SoftFill(shadow, colour, blur);
    }

    /// <summary>A range of hills or dunes: its ridge from left to right, lit from one side.</summary>
    protected static void Ridge(Painter p, SKColor light, SKColor dark, float foot, params (float X, float Y)[] ridge)
    {
        using var hill = Paths.Make(b =>
        {
            b.MoveTo(ridge[0].X, foot);
            b.LineTo(ridge[0].X, ridge[0].Y);
            for (var i = 1; i < ridge.Length; i++)
            {
                var (from, to) = (ridge[i - 1], ridge[i]);
                var middle = (from.X + to.X) / 2;
                b.CubicTo(middle, from.Y, middle, to.Y, to.X, to.Y);
            }
            b.LineTo(ridge[^1].X, foot);
            b.Close();
        });
        p.Blend(hill, new SKPoint(0, ridge.Min(point => point.Y)), new SKPoint(0, foot), light, light.Mix(dark, 0.5f), dark);
    }

    /// <summary>Stones and tufts all over the ground, small behind and large in front.</summary>
    protected static void Pebbles(Painter p, SKRect ground, SKColor stone, int count)
    {
        var dice = p.Dice(ground);
        for (var i = 0; i < count; i++)
        {
            var near = MathF.Sqrt((i + 0.5f) / count);
            var (x, y, size) = (dice.Between(ground.Left, ground.Right), ground.Top + ground.Height * near, dice.Between(3, 11) * (0.3f + near));
            using var shadow = Paths.Oval(Paths.Rect(x - size * 0.6f, y - size * 0.2f, size * 3, size * 0.9f));
            p.Fill(shadow, stone.Lit(-0.55f).Fade(0.4f));
            using var pebble = Paths.Oval(Paths.Rect(x - size, y - size * 0.7f, size * 2, size * 1.2f));
            p.Blend(pebble, new SKPoint(x - size, y - size), new SKPoint(x + size, y + size), stone.Lit(0.35f), stone.Lit(-0.35f));
        }
    }
}
