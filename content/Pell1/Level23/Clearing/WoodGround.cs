using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>The level ground of a wide stage: where its places are in the picture, and the other way round.</summary>
/// <param name="Soil">How far below the middle of the picture it lies.</param>
internal readonly record struct WoodGround(float Centimetre, float Above, float Far, float Soil)
{
    /// <summary>The place on the ground that is seen at a pixel.</summary>
    public (float X, float Z) On(float px, float py)
    {
        var size = Centimetre * Far;
        var (sin, cos) = MathF.SinCos(Above * MathF.PI / 180);
        var down = py - 540;
        var z = (down * (Far + Soil * sin) - size * Soil * cos) / (size * sin + down * cos);
        return ((px - 960) / size * (Far - z * cos + Soil * sin), z);
    }

    /// <summary>Where a place of the stage is in the picture.</summary>
    public SKPoint Seen(float x, float y, float z)
    {
        var (sin, cos) = MathF.SinCos(Above * MathF.PI / 180);
        var size = Centimetre * Far / (Far - (z * cos - y * sin));
        return new(960 + x * size, 540 + (y * cos + z * sin) * size);
    }
}
