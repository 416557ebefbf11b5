using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Six brass bars and nine screws. Somebody thorough was here.</summary>
internal sealed class BarsView() : CloseUp(LibraryLight.Darkroom)
{
    private const float Scale = 2.1f;

    protected override void Arrange(Scenery s)
    {
        s.OnBack(LibraryGrounds.Darkroom);
        s.OnBack(p => Near(p, q => DarkroomThings.BarredCupboard(q, hasBars: false)));
        s.Apart("nest-of-wool", p =>
        {
            var nest = new SKRect(360, 120, 900, 740);
            p.Blend(nest, new(44, 20, 34), new(96, 50, 56));
            p.Hollow(nest, 60);
            DarkroomThings.Cushion(p, 630, 730, 480);
        });
        s.Apart("felt-key-in-its-nest", p => p.Put(LibraryThings.FeltKey with { Turn = -14 }, 630, 664, 160, Footing.Lying));
        s.Apart("six-bars", p => Near(p, q => DarkroomThings.BarredCupboard(q, hasBars: true)));
    }

    private static void Near(Painter p, Action<Painter> draw)
    {
        using (p.At(630 - 180 * Scale, 10, 0, Scale))
            draw(p);
    }
}
