using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A general in a paper hat. A key looks out from below it.</summary>
internal sealed class GeneralsHat() : CloseUp(LibraryLight.Treasury)
{
    private const float Scale = 3.1f;

    protected override void Arrange(Scenery s)
    {
        s.OnBack(LibraryGrounds.Treasury);
        s.OnBack(p => Near(p, q => TreasuryThings.Bust(q, hasHat: false)));
        s.ApartBehind("key-under-the-hat", () => s.OnBack(p => p.Put(LibraryThings.CupboardKey with { Turn = 204 }, 930, 452, 128, Footing.Free)));
        s.OnBack(p => Near(p, TreasuryThings.PaperHat));
    }

    private static void Near(Painter p, Action<Painter> draw)
    {
        using (p.At(630 - 130 * Scale, 90, 0, Scale))
            draw(p);
    }
}
