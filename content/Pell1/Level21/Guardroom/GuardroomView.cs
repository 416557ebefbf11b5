using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>A place of the guardroom, seen from near: light of a stove, and the pot's round wall out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class GuardroomView(float x, float y, float centimetre, float above, float far) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(186, 172, 184), new(160, 142, 158), new(255, 208, 156), new(70, 34, 62));

    protected override void Behind(Painter p)
    {
        GuardroomRoom.Behind(p, x, y);
        p.Recede(Whole, new SKColor(84, 44, 70), 0.24f);
    }

    /// <summary>The wall of the pot: enamel, and copper below it.</summary>
    /// <param name="edge">How far below the middle of the picture the copper begins.</param>
    protected static void PotWall(Set set, float z, float edge = 200) => set.Shape(c =>
    {
        c.Block(GuardroomClay.Enamel, new(0, -40, z - 6), new(320, 300, 12), 0.4f);
        if (edge > 100)
            return;
        c.Block(GuardroomClay.Copper, new(0, edge + 50, z - 4), new(320, 100, 12), 0.6f);
        c.Rod(GuardroomClay.Tomato, 3, 3, 0, new(-160, edge, z + 1), new(160, edge, z + 1));
    });
}
