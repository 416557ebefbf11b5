using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Lamps in the mist. Each melts a hole into it, and there is whoever has lit it, in the colour that was theirs all through the game.</summary>
internal static class LightsOfTheCove
{
    /// <param name="Who">What its light shows of the valley.</param>
    /// <param name="X">With <paramref name="Y"/>: where it lies on the ground.</param>
    /// <param name="Size">Who is far away has a small light.</param>
    /// <param name="Lamp">Where it burns.</param>
    public sealed record Light(Painting Who, SKColor Colour, int X, int Y, float Size, SKPoint Lamp);

    /// <summary>In the order in which they answer.</summary>
    public static IReadOnlyList<Light> All { get; } =
    [
        Of("light-of-mum", Cast.Mum.Light, 752, 680, 0.95f, new(770, 580)),
        Of("light-of-grandfather", Cast.Aldous.Light, 950, 550, 0.8f, new(966, 480)),
        Of("light-of-the-driver", Cast.Driver.Light, 866, 790, 0.75f, new(850, 780)),
        Of("light-of-quorl", Cast.Quorl.Light, 1074, 596, 0.5f, new(1096, 506)),
        Of("light-of-the-museum", new(214, 226, 244), 1336, 510, 0.8f, new(1338, 396)),
        Of("light-of-miss-quill", new(150, 226, 128), 1510, 574, 0.6f, new(1546, 514)),
        Of("light-of-the-piano", new(255, 150, 66), 1650, 680, 0.75f, new(1662, 616)),
        Of("light-of-ilo", Cast.Ilo.Light, 1790, 800, 0.8f, new(1812, 730)),
        Of("light-of-the-zoo", new(255, 150, 196), 1750, 530, 0.65f, new(1750, 490)),
        Of("light-of-the-silence", new(150, 176, 206), 1410, 800, 0.85f, new(1480, 740)),
        Of("light-on-the-road", Cast.Tavrin.Light, 592, 506, 0.6f, new(490, 480)),
        Of("light-of-oriska", Cast.Oriska.Light, 1012, 794, 0.6f, new(1038, 744)),
    ];

    /// <summary>Its light on the mist, white: it takes on any colour.</summary>
    public static Painting OnMist { get; } = Cutout.Of("light-on-the-mist", 400, 260, p =>
    {
        using var place = p.In(SKMatrix.CreateScale(1, 0.65f));
        using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(new SKPoint(200, 200), 200, [SKColors.White, SKColors.White.Fade(0.74f), SKColors.White.Fade(0.26f), SKColors.White.Fade(0)], [0, 0.24f, 0.6f, 1], SKShaderTileMode.Clamp) };
        p.Canvas.DrawRect(0, 0, 400, 400, paint);
    }, brightness: 1);

    /// <summary>All of them, for whoever looks down from the cliff afterwards.</summary>
    public static Painting Valley { get; } = Through("valley-below-the-cliff", new(440, 330, 1920, 860));

    /// <summary>The valley as it is seen through a hole in the mist.</summary>
    private static Painting Through(string name, SKRectI hole) => new(name, () => hole, (area, scale) =>
    {
        var (valley, seen) = AnsweringValley.AtDawn.Render(scale, area);
        using var picture = valley;
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(area.Width * scale), (int)MathF.Ceiling(area.Height * scale), SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.DrawImage(picture, (seen.Left - area.Left) * scale, (seen.Top - area.Top) * scale, SKSamplingOptions.Default);
        surface.Canvas.Scale(area.Width * scale / 2, area.Height * scale / 2);
        using var soft = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateRadialGradient(new SKPoint(1, 1), 1, [SKColors.White, SKColors.White, SKColors.White.Fade(0.5f), SKColors.White.Fade(0)], [0, 0.6f, 0.8f, 1], SKShaderTileMode.Clamp) };
        surface.Canvas.DrawPaint(soft);
        return surface.Snapshot();
    });

    private static Light Of(string name, SKColor colour, int x, int y, float size, SKPoint lamp)
    {
        var (wide, high) = ((int)(210 * size), (int)(190 * size));
        return new(Through(name, new(x - wide, y - (int)(high * 1.3f), x + wide, y + (int)(high * 0.7f))), colour, x, y, size, lamp);
    }
}

/// <summary>Somebody on Quay 9 will miss it. 150 wide, seen from its long side.</summary>
internal static class GrandPiano
{
    private static readonly Material Black = Makings.Glaze(new(52, 44, 62)), Ivory = Makings.Glaze(new(226, 220, 204));

    public static Sculpture Open { get; } = new(c =>
    {
        using (c.At(0, -62, 0, 0, 90))
            c.Cut(Black, "M-72 -40L-72 46L70 46C76 10 60 6 40 2C16 -4 20 -40 -20 -42Z", 24, 2);
        c.Block(Ivory, new(-78, -66, 2), new(12, 3, 76), 0.6f);
        c.Block(Black, new(-80, -60, 2), new(18, 6, 84), 1.6f);
        foreach (var (x, z) in new[] { (-62f, -30f), (-62, 34), (52, 30) })
            using (c.At(x, 0, z))
                c.Turned(Black, "M0 0L3 0L4 -14L7 -52L0 -52Z", 0.6f);
        using (c.At(0, -76, -40, 0, 52))
            c.Cut(Black.Lit(0.06f), "M-72 -82L-72 0L70 0C76 -34 60 -40 40 -46C16 -50 10 -82 -20 -84Z", 3, 1);
        c.Rod(Ivory, 1, 1, 0, new(30, -74, 30), new(30, -116, -6));
    });
}
