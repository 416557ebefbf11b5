using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Fireplaces and flames.</summary>
public static class Hearth
{
    private const string Blaze = "M0 0C-40 -14 -44 -44 -20 -66C-18 -50 -8 -52 -6 -64C-4 -78 -8 -88 4 -100C6 -80 38 -58 38 -30C38 -12 22 0 0 0Z";
    private const string CandleFlame = "M0 0C-22 -6 -26 -34 -8 -58C-3 -68 0 -84 2 -100C10 -76 26 -52 24 -28C23 -10 12 0 0 0Z";

    /// <summary>A stone fireplace against the right wall, with a burning fire that lights the room.</summary>
    /// <param name="from">Distance from the back wall where it begins.</param>
    /// <param name="to">Distance from the back wall where it ends.</param>
    /// <param name="top">Height of the mantelshelf.</param>
    public static void Fireplace(this Scenery s, float from, float to, float top, Material stone, Material shelf, float depth = 80)
    {
        var (stage, x) = (s.Stage, s.Stage.Right - depth);
        var body = new SKRect(x, top, stage.Right, stage.Floor);
        var mouth = new SKRect(from + (to - from) * 0.2f, top + 84, to - (to - from) * 0.2f, stage.Floor - 6);
        s.Add(new Box(body, to, to - from, stone)
        {
            OnSide = p =>
            {
                p.Blocks(new SKRect(from, top, to, stage.Floor), stone, 62, 42, 4);
                using var arch = Paths.Arch(mouth.Shrink(-22, -20), 76);
                p.Shadow(arch, 8);
                p.Shape(arch, stone.Lit(0.16f));
                p.Raise(arch, 5);
            },
            OnFront = p => p.Blocks(body, stone, 62, 42, 4),
        });
        using (var hole = Paths.Arch(mouth, 58))
            s.Recess(stage.Side(x), hole, new Solid(new Vector3(x, mouth.Top, mouth.Left), new Vector3(stage.Right, mouth.Bottom, mouth.Right)), stone.Lit(-0.5f), () => s.Fire(x + 12, (from + to) / 2, mouth.Bottom, mouth.Width * 0.86f));
        s.Add(new Box(new SKRect(x - 26, top - 20, stage.Right, top), to + 22, to - from + 44, shelf));
        s.Lamp(x - 26, stage.Floor - 110, (from + to) / 2, new(255, 164, 90), 1.7f, reach: 300, size: 60);
    }

    /// <summary>Burning logs, seen from the front.</summary>
    private static void Fire(this Scenery s, float x, float z, float floor, float width) =>
        s.On(s.Stage.Side(x), new SKRect(z - width, floor - width * 1.4f, z + width, floor + 10), p =>
        {
            for (var i = 0; i < 4; i++)
            {
                var log = Paths.Rect(z - width * (0.46f - i * 0.07f), floor - width * (0.1f + i % 2 * 0.07f), width * 0.78f, width * 0.11f);
                p.Shape(log, Material.Walnut.Lit(-0.5f), width * 0.05f);
                p.Raise(log, 3, width * 0.05f);
            }
            p.Later(q =>
            {
                q.Glow(z, floor - width * 0.3f, width * 1.1f, new(255, 110, 30), 0.8f);
                foreach (var (at, wide, high, heat) in new[] { (-0.3f, 0.34f, 0.56f, 0), (0.27f, 0.36f, 0.62f, 0), (0f, 0.46f, 0.92f, 0), (-0.16f, 0.24f, 0.42f, 1), (0.14f, 0.25f, 0.5f, 1), (0f, 0.22f, 0.56f, 2) })
                    q.Tongue(z + at * width, floor - width * 0.1f, wide * width, high * width, heat);
            });
        });

    private static void Tongue(this Painter p, float x, float y, float width, float height, int heat)
    {
        using var flame = Paths.Parse(Blaze, x, y, width / 80, height / 100);
        SKColor[] colors = heat switch
        {
            0 => [new(236, 80, 20, 170), new(255, 140, 40)],
            1 => [new(255, 160, 50, 220), new(255, 208, 90)],
            _ => [new(255, 226, 130), new(255, 250, 214)],
        };
        p.Blend(flame, new SKPoint(0, y - height), new SKPoint(0, y), colors);
    }

    /// <summary>A small flame with its halo; y is the wick. Use it inside <see cref="Painter.Later"/>.</summary>
    public static void Flame(this Painter p, float x, float y, float height, float halo = 3)
    {
        p.Glow(x, y - height * 0.4f, height * halo, new(255, 150, 60), 0.5f);
        foreach (var (size, high, low) in new[] { (1f, new SKColor(255, 150, 40), new SKColor(255, 110, 30, 150)), (0.72f, new(255, 204, 90), new(255, 180, 60)), (0.42f, new(255, 252, 226), new(255, 236, 150)) })
        {
            using var drop = Paths.Parse(CandleFlame, x, y, height * size / 100);
            p.Blend(drop, new SKPoint(0, y - height * size), new SKPoint(0, y), high, low);
        }
    }

    /// <summary>A burning candle in a brass holder, with its light.</summary>
    public static void Candle(this Scenery s, float x, float z, float height, float? on = null)
    {
        var foot = on ?? s.Stage.Floor;
        s.Lamp(x, foot - height * 1.15f, z, new(255, 196, 120), 1f, reach: height * 3, size: 10);
        s.On(s.Stage.Facing(z), new SKRect(x - height, foot - height * 1.5f, x + height, foot + 16), p =>
        {
            var (wide, base0) = (height * 0.11f, foot - height * 0.16f);
            using (var shadow = Paths.Oval(new SKRect(x - wide * 3, foot - 4, x + wide * 3, foot + 4)))
                p.Shadow(shadow, 3, 0.8f);
            using (var dish = Paths.Parse("M-30 -10C-30 0 -20 0 0 0C20 0 30 0 30 -10L10 -10L10 -18L-10 -18L-10 -10Z", x, foot, height / 100))
            {
                p.Shape(dish, Material.Brass);
                p.Raise(dish, 1.5f);
            }
            var wax = new SKRect(x - wide, foot - height * 0.8f, x + wide, base0);
            using (var body = Paths.Box(wax, 3))
            {
                p.Blend(body, new SKPoint(wax.Left, 0), new SKPoint(wax.Right, 0), new(196, 176, 148), new(250, 240, 216), new(206, 184, 156));
                p.Shining(body, 0.35f);
            }
            p.Line(x, wax.Top, x + 1, wax.Top - height * 0.06f, Tone.Shade, 2);
            p.Later(q => q.Flame(x, wax.Top - height * 0.03f, height * 0.34f, 4));
        });
    }
}
