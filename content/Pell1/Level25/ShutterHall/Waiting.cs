using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Four who wait for the road, from the left. Their shadows are as tall as houses, and above each the steel has holes, one to four.</summary>
internal static class Waiting
{
    private static readonly SKColor Dusk = new(58, 24, 66);

    public static Sculpture Dorric { get; } = Puppets.Dorric.In(Pose.Standing with { LeftHand = new(-34, -132, 10), LeftElbow = new(-1, 0.6f, 0), RightHand = new(22, -82, 8), Look = -16, Tilt = -5, Face = Feeling.Glad });

    public static Sculpture Octopus { get; } = Kit.Octopus.InBathtub;

    /// <summary>He waves, and somebody as tall as a house waves back.</summary>
    public static Sculpture Gorilla { get; } = new(c =>
    {
        var hand = new Vector3(62, -154, 20);
        c.Put(Kit.Gorilla.In(new(new(Look: new(0.3f, -0.4f), Brows: 0.3f, Smile: 0.9f), new(-14, -46, 60), hand)));
        Material skin = new(new(204, 164, 158), Grain.Leather, 1, 0.3f);
        foreach (var spread in new[] { -1.5f, -0.5f, 0.5f, 1.5f })                // wide open
            c.Rod(skin, 3.6f, 3, 0, hand + new Vector3(spread * 4.4f, -6, 0), hand + new Vector3(spread * 10.4f, -25 + spread * spread * 2, 1));
        c.Rod(skin, 3.8f, 3.2f, 0, hand + new Vector3(-6, 2, 0), hand + new Vector3(-20, -6, 1));
    });

    public static Sculpture Bird { get; } = CoralBird.In(BirdMood.Flies);

    /// <summary>Who casts it, where its foot is and how high it is, in shares of the shutter; and the holes above it.</summary>
    public static readonly (Sculpture Who, float X, float Foot, float High, int Holes)[] Shadows = [(Dorric, 0.12f, 1, 0.8f, 3), (Octopus, 0.345f, 1, 0.54f, 1), (Gorilla, 0.595f, 1, 0.7f, 4), (Bird, 0.872f, 0.58f, 0.4f, 2)];

    private const int Wide = 1200, High = 992;

    private static readonly Painting AllOutlines = Cutout.Of("outlines-of-four", Wide, High, p =>
    {
        foreach (var (who, x, foot, high, _) in Shadows)
            p.Outline(who, Wide * x, High * foot, High * high);
    });

    private static void Outline(this Painter p, Sculpture who, float x, float y, float high)
    {
        var seen = who.Seen(0, 0);
        p.PutAt(seen, x, y, high / seen.Bounds.Height, Footing.Free);
    }

    private static SKPaint Dark(float soft, byte depth) => new()
    {
        ColorFilter = SKColorFilter.CreateBlendMode(Dusk, SKBlendMode.SrcIn), ImageFilter = SKImageFilter.CreateBlur(soft, soft), Color = SKColors.White.WithAlpha(depth),
    };

    /// <summary>Somebody's outline against a lamp.</summary>
    /// <param name="x">With <paramref name="y"/>: where he stands.</param>
    public static void Shadow(this Painter p, Sculpture who, float x, float y, float high)
    {
        using var paint = Dark(1, 250);
        p.Canvas.SaveLayer(paint);
        p.Outline(who, x, y, high);
        p.Canvas.Restore();
    }

    /// <summary>All of them on the shutter, bent by its slats, in a pool of light. Through its holes comes the morning.</summary>
    public static void OnTheShutter(Painter p, SKRect shutter)
    {
        var slat = shutter.Height * ShutterClay.SlatHigh / ShutterClay.ShutterHigh;
        using (p.Inside(shutter))
        {
            using var pool = Paths.Oval(Paths.Rect(shutter.Left - shutter.Width * 0.05f, shutter.Top + shutter.Height * 0.1f, shutter.Width * 1.05f, shutter.Height * 1.1f));
            p.SoftFill(pool, new SKColor(255, 208, 104).Fade(0.42f), shutter.Width * 0.07f);
        }
        using var four = AllOutlines.Render();
        using var dark = Dark(2.4f, 205);
        for (var i = 0; i * slat < shutter.Height; i++)
            using (p.Inside(Paths.Rect(shutter.Left, shutter.Bottom - (i + 1) * slat, shutter.Width, slat)))
            using (p.At(i % 2 * 2 - 1, 0))
                p.Canvas.DrawImage(four, shutter, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), dark);
        foreach (var (_, x, _, _, holes) in Shadows)
            for (var hole = 0; hole < holes; hole++)
            {
                var (at, y, round) = (shutter.Left + shutter.Width * (x + (hole - (holes - 1) / 2f) * 0.042f), shutter.Top + slat * 2.5f, shutter.Width * 0.0125f);
                using var rim = Paths.Circle(at, y, round * 1.25f);
                using var light = Paths.Circle(at, y, round);
                p.Fill(rim, new SKColor(96, 44, 50));
                p.SoftFill(rim, new SKColor(236, 226, 255).Fade(0.5f), round);
                p.Fill(light, new SKColor(238, 234, 250));
            }
    }
}
