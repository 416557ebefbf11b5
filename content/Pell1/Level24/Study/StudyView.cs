using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>A place of the study, seen from near: green panels, warm lamplight, and the rest of it out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class StudyView(float x, float y, float centimetre, float above, float far) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(164, 164, 176), new(136, 128, 140), new(255, 222, 164), new(20, 30, 48));

    protected override void Behind(Painter p)
    {
        StudyRoom.Behind(p, x, y);
        p.Recede(Whole, new(14, 34, 40), 0.2f);
    }
}
