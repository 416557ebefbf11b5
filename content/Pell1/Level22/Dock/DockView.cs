using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>A place of the dock, seen from near: a green lamp, black water, and the rest of it out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class DockView(float x, float y, float centimetre, float above, float far) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(150, 178, 188), new(124, 148, 160), new(214, 255, 236), new(8, 34, 58));

    protected override void Behind(Painter p)
    {
        DockRoom.Behind(p, x, y);
        p.Recede(Whole, new SKColor(10, 40, 62), 0.26f);
    }

    /// <param name="level">How far below the middle of the picture it lies.</param>
    protected static void Quay(Set set, float level, float wide, float deep, float middle = 0) => set.Stones(DockClay.Stone.Lit(0.04f), 0, level, middle, wide, deep, 46);
}
