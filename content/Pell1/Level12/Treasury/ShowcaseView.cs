using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A crown of paste, and two lamps that make it look like gold.</summary>
internal sealed class ShowcaseView() : CloseUp(LibraryLight.Treasury)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            using (p.At(0, -60, 0, 3.5f))
                TreasuryThings.Showcase(p, hasRound: false, hasLong: false);
            p.Form(Paths.Rect(596, 30, 70, 60), Material.Brass.Lit(-0.1f), 10);
            p.Form(Paths.Rect(1130, 330, 70, 80), Material.Brass.Lit(-0.1f), 10);
        });
        s.Apart("long-lamp-in-the-showcase", p => p.Put(LibraryThings.LongLamp with { Turn = -90 }, 990, 560, 380, Footing.Free));
        s.Apart("round-lamp-in-the-showcase", p => p.Put(LibraryThings.RoundLamp with { Turn = 180 }, 630, 330, 270, Footing.Free));
    }
}
