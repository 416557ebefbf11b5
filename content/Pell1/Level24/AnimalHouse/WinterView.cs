using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>A place of the animal house from near, in the light of the moon.</summary>
/// <param name="x">With <paramref name="y"/>: what the room shows there.</param>
internal abstract class WinterView(float x, float y, float centimetre, float above, float far = 260) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(168, 182, 208), new(128, 144, 164), new(222, 230, 246), new(14, 32, 70), 0.85f);

    protected override void Behind(Painter p) => p.BlurredAround(WinterGarden.Ground, x, y, 2.8f);
}

/// <summary>Behind the gate, where it is darker: moss, straw, and a round window.</summary>
internal abstract class DenView(float centimetre, float above, float floor) : SmallSet(Light, centimetre, above, far: 420)
{
    protected float Floor => floor;

    public static readonly Mood Light = new(new(150, 166, 204), new(112, 124, 158), new(206, 220, 250), new(14, 26, 70), 0.95f);

    protected override void Behind(Painter p) => p.Blend(Whole, new(40, 62, 84), new(56, 84, 92), new(64, 84, 84));

    /// <param name="moon">Where the window is, from the middle.</param>
    protected void Den(Set set, float moon, float wide = 340) => Den(set, Floor, moon, wide);

    /// <inheritdoc cref="Den(Set, float, float)"/>
    internal static void Den(Set set, float floor, float moon, float wide)
    {
        set.Reach = 22;
        set.Shape(c =>
        {
            for (var i = 0; i < 6; i++)
                for (var row = 0; row < 5; row++)
                    c.Block(WinterClay.Moss.Lit((i * 3 + row * 5) % 6 * 0.03f - 0.14f), new(i * wide / 5 - wide / 2 + row % 2 * 20, floor - 24 - row * 48, -104), new(wide / 5 - 2, 46.6f, 14), 2.4f);
            c.Block(WinterClay.Straw.Lit(-0.24f), new(0, floor + 10, 60), new(wide * 1.4f, 20, 350), 1);
        });
        set.Shape(c =>
        {
            using var window = c.At(moon, floor - 132, -96);
            c.Ball(new(new(196, 218, 252), Grain.None) { Glow = 0.6f }, new(0, 0, -1), new Vector3(23, 23, 2));
            c.Ring(WinterClay.Stone, default, 26, 4);
            c.Rod(WinterClay.Stone, 1.6f, 1.6f, 0, new(-25, 0, 2), new(25, 0, 2));
            c.Rod(WinterClay.Stone, 1.6f, 1.6f, 0, new(0, -25, 2), new(0, 25, 2));
        });
        set.Shape(c =>
        {
            using var before = c.At(0, 0, 50);
            WinterClay.StrawOn(c, floor, wide * 0.9f, 270, 170);
        });
    }

    /// <summary>A crate to put things on. 32 high.</summary>
    protected void Crate(Set set, float x, float z) => set.Shape(c =>
    {
        c.Block(WinterClay.Wood, new(x, Floor - 16, z), new(40, 32, 34), 1.4f);
        for (var i = 0; i < 3; i++)
            c.Block(WinterClay.Wood.Lit(0.08f), new(x, Floor - 28 + i * 11, z + 17), new(40.6f, 9, 2), 0.6f);
    });
}
