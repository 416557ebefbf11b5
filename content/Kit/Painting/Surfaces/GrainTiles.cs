using System.Collections.Concurrent;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// The structures as tiles of light and dark with transparency, to be laid over any colour. Each tile is made when it is first
/// needed and then shared by all threads.
/// </summary>
internal static class GrainTiles
{
    /// <summary>
    /// A tile is made for each of these scales and never stretched: a pixel of the tile is a pixel of the picture. That is
    /// sharper, and four times as fast.
    /// </summary>
    private static readonly float[] Scales = [0.5f, 0.75f, 1, 1.4f, 2, 3];

    private const int Size = 512;

    private static readonly ConcurrentDictionary<(Grain Grain, float Scale, bool Upright), Lazy<SKImage>> Tiles = [];

    /// <param name="scale">How many times its normal size, in pixels of the picture.</param>
    public static SKImage Get(Grain grain, float scale, bool upright)
    {
        var best = Scales.MinBy(s => MathF.Abs(MathF.Log(s / scale)));
        return Tiles.GetOrAdd((grain, best, upright), key => new Lazy<SKImage>(() => Make(key.Grain, (int)(Size * key.Scale), key.Upright))).Value;
    }

    private static SKImage Make(Grain grain, int size, bool upright)
    {
        var heights = new float[size * size];
        for (var i = 0; i < heights.Length; i++)
        {
            var (u, v) = (i % size / (float)size, i / size / (float)size);
            heights[i] = upright ? Height(grain, v, u) : Height(grain, u, v);
        }

        var relief = Relief(grain) * size / Size;
        var pixels = new byte[size * size * 4];
        for (var i = 0; i < heights.Length; i++)
        {
            // A slope towards the upper left catches the light.
            var below = heights[(i / size + 1) % size * size + (i + 1) % size];
            var light = Math.Clamp((heights[i] - 0.5f) * 1.1f + (heights[i] - below) * relief, -0.75f, 0.6f);
            var alpha = (byte)(MathF.Abs(light) * 255);
            var white = light > 0 ? alpha : (byte)0;
            (pixels[i * 4], pixels[i * 4 + 1], pixels[i * 4 + 2], pixels[i * 4 + 3]) =
                (white, (byte)(white * 0.95f), (byte)(white * 0.84f), alpha);
        }
        return SKImage.FromPixelCopy(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul), pixels);
    }

    private static float Relief(Grain grain) => grain switch
    {
        Grain.Stone or Grain.Plaster => 5,
        Grain.Leather => 3,
        Grain.Paper => 2,
        Grain.Wood or Grain.Cloth => 0.8f,
        _ => 0,
    };

    /// <summary>Height of the surface, about 0 to 1, at a point of the tile.</summary>
    private static float Height(Grain grain, float u, float v) => grain switch
    {
        Grain.Wood => Wood(u, v),
        Grain.Metal => 0.5f + 0.16f * (Noise.Layered(u, v, 5, 2, 1) - 0.5f),
        Grain.Cloth => 0.5f + 0.07f * MathF.Sin(MathF.Tau * 128 * u) * MathF.Sin(MathF.Tau * 128 * v) + 0.4f * (Noise.Layered(u, v, 6, 4, 2) - 0.5f),
        Grain.Plaster => 0.5f + 0.8f * (Noise.Layered(u, v, 4, 6, 5) - 0.5f),
        Grain.Paper => 0.5f + 0.5f * (Noise.Layered(u, v, 3, 7, 8) - 0.5f),
        Grain.Leather => 0.5f + 0.5f * (Noise.Layered(u, v, 48, 2, 3) - 0.5f) + 0.3f * (Noise.Layered(u, v, 4, 3, 4) - 0.5f),
        _ => Stone(u, v),
    };

    /// <summary>Lines that a knife has cut along the board. They wander, and end where it was lifted.</summary>
    private static float Wood(float u, float v)
    {
        const int many = 26;
        var place = many * v + 2.2f * Noise.At(u, v, 2, 3, 1) + 0.7f * Noise.At(u, v, 5, 6, 2);
        var (line, across) = ((int)place % many, place % 1 - 0.5f);
        var along = (u + Noise.Chance(line, 3)) % 1;
        var ends = Math.Clamp(MathF.Min(along, 0.55f + 0.4f * Noise.Chance(line, 4) - along) * 12, 0, 1);
        var aside = (across + 0.3f * (Noise.Chance(line, 5) - 0.5f)) / (0.08f + 0.07f * Noise.Chance(line, 6));
        // From one line to the next the wood is a little lighter or darker.
        var tone = 0.1f * (Noise.Chance(line, 7) - 0.5f) + 0.1f * (Noise.At(u, v, 2, 60, 8) - 0.5f);
        return 0.52f + tone - 0.4f * MathF.Max(0, 1 - aside * aside) * ends;
    }

    /// <summary>A rough face with a few hairline cracks.</summary>
    private static float Stone(float u, float v)
    {
        var crack = MathF.Max(0, 0.05f - MathF.Abs(Noise.Layered(u, v, 4, 3, 4) - 0.5f)) * 4;
        return 0.5f + 0.9f * (Noise.Layered(u, v, 6, 6, 9) - 0.5f) - crack;
    }
}
