using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>A place of the cell, seen from near: golden noon, dusty blue shadows, and the room out of focus behind it.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class CellView(float x, float y, float centimetre, float above, float far) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(172, 180, 210), new(150, 152, 186), new(255, 214, 150), new(44, 52, 104));

    protected override void Behind(Painter p)
    {
        CellRoom.Behind(p, x, y);
        p.Recede(Whole, new SKColor(70, 78, 128), 0.26f);
    }

    /// <summary>Flags of sand-coloured stone.</summary>
    /// <param name="level">How far below the middle of the picture they lie.</param>
    protected static void Flags(Set set, float level, float wide = 300, float deep = 180, float middle = 0) => set.Stones(CellFurniture.Sand.Lit(-0.08f), 0, level, middle, wide, deep, 46);
}
