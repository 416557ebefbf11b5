using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>A place among the computers, seen from near: mint from the screens, and a warm lamp.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class ComputersView(float x, float y, float centimetre, float above, float far) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(158, 190, 202), new(126, 152, 172), new(255, 214, 158), new(20, 36, 74));

    protected override void Behind(Painter p)
    {
        ComputersRoom.Behind(p, x, y);
        p.Recede(Whole, new SKColor(24, 52, 78), 0.26f);
    }
}
