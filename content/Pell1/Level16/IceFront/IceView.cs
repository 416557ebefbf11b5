using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>A place on the ice, seen from near: snow below, and the station behind it, out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class IceView(float x, float y, float centimetre, float above, float far) : SmallSet(StationLight.IceFront, centimetre, above, far)
{
    /// <summary>The room, perhaps without what the view is about.</summary>
    protected virtual Painting Around => IceFrontRoom.Ground;

    protected override void Behind(Painter p)
    {
        p.BlurredAround(Around, x, y, 2.2f);
        p.Recede(Whole, new SKColor(96, 112, 172), 0.44f, 0.85f);
    }

    /// <param name="level">How far below the middle of the picture it lies.</param>
    protected static void Snow(Set set, float level, float wide, float deep, float middle = 0) => set.Shape(c =>
    {
        Material snow = new(new(172, 194, 236), Grain.Plaster, 1, 0.4f) { IsMatt = true };
        c.Block(snow, new(0, level + 10, middle), new(wide, 20, deep), 3);
        c.Ball(snow, new(-wide * 0.2f, level + 8, middle - deep / 2), new Vector3(wide * 0.4f, 14, 24), 8);
        c.Ball(snow, new(wide * 0.26f, level + 8, middle - deep / 2), new Vector3(wide * 0.34f, 17, 24), 8);
        for (var i = 0; i < 9; i++)
        {
            var at = i * 0.618f % 1 - 0.5f;
            c.Ball(snow, new(at * wide * 0.9f, level + 1, middle + (i * 0.367f % 1 - 0.5f) * deep * 0.9f), new Vector3(wide * 0.09f, 2 + i % 3, deep * 0.1f), 1.6f);
        }
    });
}
