using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A place by the cages, seen from near: straw on the ground, and the evening behind it, out of focus.</summary>
/// <inheritdoc cref="CampGround"/>
internal abstract class CagesGround(float x, float y, float centimetre, float above, float far) : SmallSet(CatcherLight.Cages, centimetre, above, far)
{
    protected override void Behind(Painter p)
    {
        p.BlurredAround(CagesRoom.Ground, x, y);
        using var all = Paths.Box(Whole);
        p.Shining(all, 0.85f);
        p.Fill(all, new SkiaSharp.SKColor(124, 84, 120).Fade(0.26f));
    }

    /// <inheritdoc cref="CampGround.Soil"/>
    protected static void Soil(Set set, float soil, float wide, float deep, float middle = 0) => set.Shape(c =>
    {
        c.Block(new(new(222, 176, 122), Grain.Stone, 1.5f, 0.6f), new(0, soil + 10, middle), new(wide, 20, deep), 2);
        for (var i = 0; i < 50; i++)
        {
            var (x, z) = ((i * 0.7549f % 1 - 0.5f) * wide * 0.9f, middle + (i * 0.5698f % 1 - 0.5f) * deep * 0.92f);
            c.Rod(CampFurniture.Hay.Lit(i % 4 * 0.07f - 0.08f), 0.6f, 0.4f, 0, new(x, soil - 0.5f, z), new(x + i * 37 % 18 - 9, soil - 0.9f, z + i * 23 % 14 - 7));
        }
    });
}
