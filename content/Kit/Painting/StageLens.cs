using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>How a <see cref="WideSet"/> is seen: where its places are in the picture, and the other way round.</summary>
/// <param name="Ground">How far below the middle of the picture its level ground lies.</param>
public readonly record struct StageLens(float Centimetre, float Above, float Far, float Ground = 0)
{
    /// <summary>Where a place of the stage is in the picture.</summary>
    public SKPoint Seen(float x, float y, float z)
    {
        var (sin, cos) = MathF.SinCos(Above * MathF.PI / 180);
        var size = Centimetre * Far / (Far - (z * cos - y * sin));
        return new(960 + x * size, 540 + (y * cos + z * sin) * size);
    }

    /// <inheritdoc cref="Seen(float, float, float)"/>
    public SKPoint Seen(Vector3 at) => Seen(at.X, at.Y, at.Z);

    /// <summary>The place on the ground that is seen at a pixel.</summary>
    public (float X, float Z) On(float px, float py)
    {
        var size = Centimetre * Far;
        var (sin, cos) = MathF.SinCos(Above * MathF.PI / 180);
        var down = py - 540;
        var z = (down * (Far + Ground * sin) - size * Ground * cos) / (size * sin + down * cos);
        return ((px - 960) / size * (Far - z * cos + Ground * sin), z);
    }

    /// <summary>Puts a thing on the ground that is seen at a pixel.</summary>
    /// <param name="apart">The name of one that can be taken away or changes.</param>
    /// <param name="named">The name of one that can only be touched.</param>
    public void Stand(Set set, Sculpture thing, float px, float py, float turn = 0, float scale = 1, string? apart = null, string? named = null)
    {
        var (x, z) = On(px, py);
        if (apart != null)
            set.Apart(apart, thing, x, Ground, z, turn, scale: scale);
        else if (named != null)
            set.Named(named, thing, x, Ground, z, turn, scale: scale);
        else
            set.Put(thing, x, Ground, z, turn, scale: scale);
    }
}
