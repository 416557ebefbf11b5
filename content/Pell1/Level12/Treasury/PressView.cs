using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A press with a square hole in its head. It holds a book tight.</summary>
internal sealed class PressView() : CloseUp(LibraryLight.Treasury)
{
    private const float Scale = 2.1f;

    public static readonly SKRect Hole = new(560, 40, 700, 130);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(LibraryGrounds.Treasury);
        s.OnBack(p => Near(p, q => TreasuryThings.BookPress(q, hasBar: false)));
        s.Apart("bar-in-the-press", p => p.Put(LibraryThings.SteelBar with { Turn = 90 }, 630, 430, 680, Footing.Free));
        s.Apart("plate-from-the-book", p => p.Put(LibraryThings.BrassPlate with { Turn = -4 }, 630, 820, 150, Footing.Lying));
    }

    private static void Near(Painter p, Action<Painter> draw)
    {
        using (p.At(210, 40, 0, Scale))
            draw(p);
    }
}
