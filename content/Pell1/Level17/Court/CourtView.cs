using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>A place in the court from near, with the court behind it, out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the court lies behind its middle.</param>
/// <param name="isDoorShut">The door is seen behind it, and opens later.</param>
internal abstract class CourtView(float x, float y, float centimetre, float above, float far, bool isDoorShut = false) : SmallSet(Noon, centimetre, above, far)
{
    /// <summary>Noon between white walls.</summary>
    public static readonly Mood Noon = new(new(204, 212, 210), new(180, 188, 182), new(255, 238, 198), new(38, 70, 92), 0.7f);

    protected override void Behind(Painter p)
    {
        p.BlurredAround(CourtRoom.Ground, x, y);
        if (isDoorShut)
            p.BlurredAround(CourtRoom.Door, x - CourtRoom.Door.Place.X, y - CourtRoom.Door.Place.Y);
        p.Recede(Whole, new SKColor(70, 110, 120), 0.42f);
    }
}
