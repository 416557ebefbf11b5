using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>A place of the ticket hall, seen from near, and the hall behind it, out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the hall lies behind its middle.</param>
internal abstract class HallView(float x, float y, float centimetre, float above, float far) : SmallSet(HallLight.Hall, centimetre, above, far)
{
    protected override void Behind(Painter p) => p.BlurredAround(TicketHallRoom.Ground, x, y);

    /// <summary>Butter-yellow tiles; the foot of the wall is green.</summary>
    /// <param name="foot">Where the floor is.</param>
    protected static void Tiles(Set set, float foot, float z, float wide, float high, float size = 20) => set.Shape(c =>
    {
        for (var row = 0; row * size / 2 < high; row++)
            for (var i = 0; (i - 1) * size < wide; i++)
                c.Block((row < 3 ? HallClay.Reed : row == 3 ? HallClay.Milk : HallClay.Butter).Lit((i * 5 + row * 3) % 7 * 0.02f - 0.09f),
                    new(-wide / 2 + (i + row % 2 * 0.5f) * size, foot - (row + 0.5f) * size / 2, z - 3), new(size - 0.5f, size / 2 - 0.5f, 6), 0.8f);
    });

    /// <summary>The floor of the hall, white and green.</summary>
    protected static void Floor(Set set, float foot, float wide, float from, float until, float size = 30) => set.Shape(c =>
    {
        for (var row = 0; from + row * size < until; row++)
            for (var i = 0; i * size < wide; i++)
                c.Block(((i + row) % 2 == 0 ? HallClay.Milk.Lit(-0.1f) : HallClay.Reed) with { IsMatt = true }, new(-wide / 2 + (i + 0.5f) * size, foot + 3, from + (row + 0.5f) * size), new(size - 0.5f, 6, size - 0.5f), 0.6f);
    });
}
