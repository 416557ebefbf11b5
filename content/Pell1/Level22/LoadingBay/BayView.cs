using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>A place of the loading bay, seen from near: moonlight from the left, and the rest of it out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class BayView(float x, float y, float centimetre, float above, float far) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(148, 162, 198), new(124, 134, 168), new(226, 236, 255), new(20, 26, 78));

    protected override void Behind(Painter p)
    {
        BayRoom.Behind(p, x, y);
        p.Recede(Whole, new SKColor(30, 40, 96), 0.24f);
    }

    /// <param name="level">How far below the middle of the picture it lies.</param>
    protected static void Flags(Set set, float level, float wide, float deep, float middle = 0) => set.Stones(BayClay.Floor.Lit(0.06f), 0, level, middle, wide, deep, 48);
}
