using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>What flies through the dome, and what its lens brings down.</summary>
internal static class DragonflyFlight
{
    /// <summary>In the gap of the railing, from where it starts.</summary>
    internal static Painting FlyingDragonfly { get; } = Flying("flying-dragonfly", hasEye: true);

    /// <summary>It has given the lens back.</summary>
    internal static Painting BlindDragonfly { get; } = Flying("blind-dragonfly", hasEye: false);

    /// <summary>The pictures of the dome, each where it will lie on the floor.</summary>
    internal static IReadOnlyList<Painting> SkyPictures { get; } =
    [
        .. Enumerable.Range(0, ClockHallRoom.Sky.Length).Select(i =>
            Lit($"sky-picture-{i + 1}", 330, 280, ClockHallRoom.Landing(i),
                p => p.Later(q => ClockHallRoom.StarPicture(q, i, new SKRect(40, 40, 290, 240))))),
    ];

    /// <summary>From the lens to the floor.</summary>
    internal static Painting BeamOfTheLens { get; } = Lit("beam-of-the-lens", 1500, 940, new(960, 570), p => p.Later(q =>
    {
        using var cone = Paths.Parse("M735 6L765 6L1440 830Q750 980 60 830Z");
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14) };
        paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 940),
            [new(226, 238, 255, 200), new(196, 216, 255, 70), new(176, 200, 255, 40)], SKShaderTileMode.Clamp);
        q.Canvas.DrawPath(cone, paint);
    }));

    private static Painting Flying(string name, bool hasEye) => Lit(name, 340, 260, new(1358, 356), p =>
    {
        p.Later(q => q.Glow(170, 130, 128, new(255, 226, 150), 0.35f));
        p.Put(hasEye ? Dragonfly.Whole : Dragonfly.Blind, 170, 222, 184, Footing.Free);
    });

    /// <param name="middle">Of its place in the hall.</param>
    private static Painting Lit(string name, int width, int height, SKPoint middle, Action<Painter> draw)
    {
        var painting = Cutout.Of(name, width, height, draw, brightness: 1);
        return new(name, width, height,
            painting.Render) { Place = new((int)middle.X - width / 2, (int)middle.Y - height / 2) };
    }
}
