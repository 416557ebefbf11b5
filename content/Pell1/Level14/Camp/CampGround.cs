using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A place in the camp, seen from near: red dust below, and the camp behind it, out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the camp lies behind its middle.</param>
internal abstract class CampGround(float x, float y, float centimetre, float above, float far) : SmallSet(CatcherLight.Camp, centimetre, above, far)
{
    protected override void Behind(Painter p)
    {
        p.BlurredAround(CatchersCamp.Ground, x, y);
        p.Recede(Whole, new(120, 104, 150), 0.3f, 0.85f);
    }

    /// <param name="soil">How far below the middle of the picture it lies.</param>
    protected static void Soil(Set set, float soil, float wide, float deep, float middle = 0)
    {
        set.Shape(c =>
        {
            c.Block(CampFurniture.Dust, new(0, soil + 10, middle), new(wide, 20, deep), 2);
            for (var i = 0; i < 18; i++)
            {
                var (at, size) = (i * 0.618f % 1 - 0.5f, 0.8f + i % 4 * 0.5f);
                c.Ball(CampFurniture.Dust.Lit(i % 3 * 0.1f - 0.2f), new(at * wide * 0.86f, soil, middle + (i * 0.367f % 1 - 0.5f) * deep * 0.9f), new System.Numerics.Vector3(size * 1.3f, size * 0.7f, size));
            }
        });
    }
}
