using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A door like a sofa. A notice asks for quiet, and the keyhole wears felt.</summary>
internal sealed class PaddedView() : CloseUp(LibraryLight.Darkroom)
{
    public static readonly SKRectI Keyhole = SKRectI.Create(860, 430, 180, 220);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Darkroom(p);
            DarkroomThings.PaddedDoor(p, new SKRect(130, -80, 1130, 1000));
            p.Plate(SKRect.Create(Keyhole.Location, Keyhole.Size), new(new(154, 92, 196), Grain.Cloth), 60, 10);
            p.Keyhole(950, 540, 56, new(new(176, 122, 214), Grain.Cloth));
        });
        s.Apart("notice-noise", p =>
        {
            using (p.At(290, 130, 0, 2.1f))
                DarkroomThings.Notice(p);
        });
    }
}
