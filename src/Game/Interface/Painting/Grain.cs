using SkiaSharp;

namespace BrindleCove.Game.Interface;

/// <summary>
/// The fine structure of wood, brass and paper: grey tiles that are laid over plain colours. All are made beside the game as soon as
/// the first skin exists.
/// </summary>
internal sealed class Grain
{
    public static readonly Grain WoodAcross = new(512, 256, 0.004f, 0.07f, 12);
    public static readonly Grain WoodUpright = new(256, 512, 0.07f, 0.004f, 12);
    public static readonly Grain Brushed = new(512, 128, 0.004f, 0.12f, 21);
    public static readonly Grain Clouds = new(256, 256, 0.012f, 0.016f, 3);
    public static readonly Grain Fibres = new(128, 128, 0.35f, 0.35f, 4);

    private readonly Task<SKImage> tile;

    /// <param name="across">Waves in a unit, to the side.</param>
    /// <param name="down">Waves in a unit, downwards.</param>
    private Grain(int width, int height, float across, float down, int seed) =>
        tile = Task.Run(() => Make(new(width, height), across, down, seed));

    /// <summary>Begins to make all tiles, if nothing has yet.</summary>
    public static void Prepare() => _ = WoodAcross;

    /// <summary>Lays the grain over what is already painted inside a shape.</summary>
    /// <param name="shift">Moves the tile, so that neighbours don't look alike.</param>
    public void Lay(SKCanvas canvas, SKPath shape, float strength, SKBlendMode blend, float shift = 0)
    {
        using var shader = tile.Result.ToShader(
            SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear), SKMatrix.CreateTranslation(shift * 1.7f, shift));
        using var paint = new SKPaint { Shader = shader, BlendMode = blend, IsAntialias = true, ColorF = new(0, 0, 0, strength) };
        canvas.DrawPath(shape, paint);
    }

    private static SKImage Make(SKSizeI size, float across, float down, int seed)
    {
        const float part = 0.33f;
        using var noise = SKShader.CreatePerlinNoiseFractalNoise(across, down, 4, seed, size);
        using var grey = SKColorFilter.CreateColorMatrix(
            [part, part, part, 0, 0, part, part, part, 0, 0, part, part, part, 0, 0, 0, 0, 0, 0, 1]);
        using var paint = new SKPaint { Shader = noise, ColorFilter = grey };
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }
}
