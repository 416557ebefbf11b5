using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A tube, corked like a bottle.</summary>
internal sealed class TubePanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.Apart("bar-from-the-tube", p => p.Put(LibraryThings.SteelBar with { Turn = 90 }, 790, 670, 700, Footing.Lying));
        s.Apart("tube-open", p => Lying(p, isCorked: false));
        s.Apart("tube-corked", p => Lying(p, isCorked: true));
    }

    private static void Lying(Painter p, bool isCorked)
    {
        using (p.At(220, 600, -90, 2.4f))
            LibraryThings.DrawTube(p, isCorked);
    }
}
