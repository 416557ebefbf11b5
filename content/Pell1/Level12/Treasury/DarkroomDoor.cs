using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A door without a handle. Its knocker wears felt.</summary>
internal sealed class DarkroomDoor() : CloseUp(LibraryLight.Treasury)
{
    public static readonly SKRect Keyhole = new(800, 480, 960, 680);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Treasury(p);
            TreasuryRoom.DoorLeaf(p, new SKRect(260, 40, 1000, 1100));
        });
        s.Apart("knocker-in-felt", p =>
        {
            using (p.At(630, 492, 0, 0.8f))
                TreasuryRoom.Knocker(p);
        });
        s.Apart("key-in-the-darkroom-door", p =>
        {
            p.Form(Paths.Rect(866, 496, 32, 128), Material.Steel.Lit(0.2f), 14, upright: true);
            p.Line(882, 520, 882, 600, Tone.Shade.Fade(0.4f), 6);
        });
    }
}
