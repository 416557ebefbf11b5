using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>He came without a mask. Nobody noticed.</summary>
internal static class BroadGuest
{
    public static Sculpture AtTable(bool hasRosette) => Bear.In(Bear.AtTable with { HasRosette = hasRosette });

    /// <summary>He licks his lips, and before him stand as many empty glasses as he has had.</summary>
    public static Sculpture AfterGlasses(int glasses) => Bear.In(Bear.AtTable with { Left = new(-40, -92, 58), Face = new(Smile: 0.2f, Brows: 1, IsOpen: true), Tilt = -9 }, c =>
    {
        for (var i = 0; i < glasses; i++)
            using (c.At(i * 24 + 4, -36, 78, scale: 1.9f))
                c.Put(Guests.Glass(null));
    });

    /// <summary>His drink comes in a bucket.</summary>
    public static Sculpture WithBucket(SKColor drink) => Bear.In(Bear.AtTable with { Face = new(ShutsHisEyes: true, Smile: 1) }, c =>
    {
        using var bucket = c.At(0, -34, 66, scale: 1.3f);
        c.Turned(Material.Steel, "M0 0L11 0L14 -24L13 -24L10.4 -2L0 -2Z", 0.4f);
        c.Turned(new(drink, Grain.None, 1, 0, 0.8f), "M0 -10L12 -10L13 -21L0 -21Z", 0.3f);
    });
}
