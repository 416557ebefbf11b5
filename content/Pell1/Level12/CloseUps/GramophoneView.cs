/*
 * Paints the gramophone close-up as a backdrop and three parts; the open and the closed gramophone
 * both go through Near, so that they cover the same place.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12.CloseUps;

/// <summary>A gramophone without a horn. Its crank lies in it.</summary>
internal sealed class GramophoneView() : CloseUp(LibraryLight.Treasury)
{
    private const float Scale = 3.1f;

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Treasury(p);
            p.Form("M980 120L1130 90L1140 160L990 186Z", Material.Parchment, 4, 5);
            p.Engrave("game-icons:trumpet-flag", 1060, 138, 44, new(80, 50, 50), depth: 0);
            p.Line(1010, 168, 1116, 110, new(196, 50, 48), 8);
        });
        s.Apart("gramophone-from-within", p => Near(p, q => TreasuryThings.Gramophone(q, isOpen: true, hasCrank: false)));
        // The crank is placed in picture units, outside Near. It sits at about (243, 187) in the
        // gramophone's own units, as (870 - 118) / 3.1 shows, so a new Scale needs a new place
        // here.
        s.Apart("crank-in-the-gramophone", p => p.Put(LibraryThings.Crank with { Turn = -8 }, 870, 580, 150, Footing.Lying));
        s.Apart("gramophone-lid", p => Near(p, q => TreasuryThings.Gramophone(q, isOpen: false)));
    }

    private static void Near(Painter p, Action<Painter> draw)
    {
        using (p.At(118, 0, 0, Scale))
            draw(p);
    }
}
