using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>A place of the landing, seen from near: lamplight, stars, and the rest of it out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class LandingView(float x, float y, float centimetre, float above, float far) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(154, 158, 196), new(124, 124, 162), new(255, 226, 172), new(18, 20, 56));

    protected override void Behind(Painter p)
    {
        LandingRoom.Behind(p, x, y);
        p.Recede(Whole, new(20, 24, 70), 0.2f);
    }
}
