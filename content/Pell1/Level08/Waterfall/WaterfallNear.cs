using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>A place by the water from near, and the waterfall out of focus behind it.</summary>
internal abstract class WaterfallNear(float centimetre, float above = 12, float far = 220)
    : SmallSet(GardenLight.Waterfall, centimetre, above, far)
{
    protected static readonly SKColor Stone = new(98, 132, 138);

    protected override void Behind(Painter p)
    {
        p.Blurred(WaterfallRoom.Ground, -940, -200, 1.9f, 10);
        p.Recede(Whole, new(16, 56, 76), 0.26f);
    }
}
