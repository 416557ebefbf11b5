using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>A place of the truck bay from near: cool morning, and somewhere a door that lets the dawn in.</summary>
/// <param name="x">With <paramref name="y"/>: what the room shows there.</param>
internal abstract class BayView(float x, float y, float centimetre, float above, float far = 260) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(158, 172, 204), new(128, 134, 164), new(255, 230, 204), new(20, 28, 66), 0.95f);

    protected override void Behind(Painter p) => p.BlurredAround(BayRoom.Ground, x, y, 2.6f);

    /// <summary>The plates of the bay, behind what hangs or stands before them.</summary>
    protected static void Plates(Set set, float z, float size = 62) => set.Shape(c =>
    {
        for (var i = -3; i <= 3; i++)
            for (var row = -3; row <= 3; row++)
            {
                c.Block(BayClay.Wall.Lit((i * 3 + row * 5 + 40) % 6 * 0.026f - 0.16f), new(i * size * 1.5f + row % 2 * size * 0.4f, row * size, z - 4), new(size * 1.49f, size * 0.985f, 8), 1.4f);
                c.Ball(BayClay.Rib.Lit(0.1f), new((i + 0.45f) * size * 1.5f + row % 2 * size * 0.4f, (row + 0.44f) * size, z), 1.3f);
            }
    });
}

/// <summary>What is taken out of the bar lies on the workbench.</summary>
internal abstract class BenchTop() : BayView(1660, 560, centimetre: 19, above: 38, far: 150)
{
    /// <summary>Where its boards are.</summary>
    protected const float Top = 10;

    protected abstract void Lay(Set set);

    protected sealed override void Build(Set set)
    {
        set.Boards(BayClay.Bench, 0, Top, 0, 96, 56, 5, 5);
        set.Put(Finds.NutAndBolt, -28, Top, -17, 30, scale: 0.4f);
        set.Put(Finds.Doughnut, 27, Top, -15, 10, scale: 0.8f);
        Lay(set);
    }
}
