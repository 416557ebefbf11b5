using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Blind with dust. Who is holding it?</summary>
internal sealed class MirrorPanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.Apart("mirror-clear", p => Large(p, 0));
        s.Apart("mirror-blind", p => Large(p, 1));
    }

    private static void Large(Painter p, float dust)
    {
        using (p.At(630, 430, 0, 3.5f))
            LibraryThings.DrawMirror(p, dust);
    }
}
