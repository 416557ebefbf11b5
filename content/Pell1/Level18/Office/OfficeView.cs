using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>A place before the zoo, seen from near, and the rest of the evening behind it.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class OfficeView(float x, float y, float centimetre, float above, float far) : SmallSet(ZooLight.Office, centimetre, above, far)
{
    protected override void Behind(Painter p)
    {
        p.BlurredAround(TicketOffice.Ground, x, y);
        p.Recede(Whole, new(104, 78, 134), 0.36f);
    }

    /// <param name="soil">How far below the middle of the picture it lies.</param>
    protected static void Paving(Set set, float soil, float wide = 420, float deep = 220, float middle = 0)
    {
        set.Stones(OfficeClay.Stone, 0, soil, middle, wide, deep, 34);
        set.Shape(c =>
        {
            c.Block(OfficeClay.Stone.Lit(-0.3f), new(0, soil + 12, middle), new(wide, 20, deep), 1);
            for (var i = 0; i < 9; i++)        // gravel
                c.Ball(OfficeClay.Stone.Lit(i % 3 * 0.1f - 0.2f), new((i * 0.618f % 1 - 0.5f) * 150, soil, middle + (i * 0.367f % 1) * 50), new Vector3(1.3f, 0.8f, 1.1f));
        });
    }
}
