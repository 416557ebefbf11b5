using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Something round under a cloth. It has a knob.</summary>
internal sealed class SecondStand() : CloseUp(LibraryLight.Treasury)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(LibraryGrounds.Treasury);
        s.OnBack(p => Large(p, q => TreasuryThings.MirrorStand(q, TreasuryThings.Stand.Mirror)));
        s.Apart("mirror-knob", p =>
        {
            p.Ball(916, 386, 46, Material.Brass);
            using var way = Paths.Parse("M966 300C1040 330 1040 440 966 470");
            p.Line(way, new(255, 226, 160), 13);
            p.Fill(Paths.Polygon(new(970, 442), new(930, 486), new(990, 494)), new(255, 226, 160));
        });
        s.Apart("cloth-over-the-mirror", p => Large(p, TreasuryThings.StandCloth));
    }

    private static void Large(Painter p, Action<Painter> draw)
    {
        using (p.At(630 - 130 * 2.2f, 106, 0, 2.2f))
            draw(p);
    }
}
