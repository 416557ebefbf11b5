using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A lacquered lid with rails, and on them a brass beetle. Below it is a compartment.</summary>
internal sealed class BeetleLid() : CloseUp(LibraryLight.Treasury)
{
    protected override void Arrange(Scenery s)
    {
        var lacquer = new Material(new(38, 96, 96), Grain.None, Gloss: 0.35f);
        s.OnBack(p =>
        {
            LibraryGrounds.Treasury(p);
            p.Form(new SKRect(120, 60, 1140, 900), lacquer, 20);
            p.Moulding(new SKRect(90, 30, 1170, 80), Material.Gilt);
            var inside = new SKRect(210, 130, 1050, 740);
            p.Shape(inside, Material.Velvet.Of(new(82, 38, 96)), 14);
            p.Hollow(inside, 60, 14);
        });
        s.Apart("glass-key-on-velvet", p => p.Put(LibraryThings.GlassKey with { Turn = -12 }, 630, 510, 180, Footing.Lying));
        foreach (var isHome in new[] { true, false })
            s.Apart(isHome ? "lid-with-beetle-at-home" : "lid-with-rails", p =>
            {
                var lid = new SKRect(196, 116, 1064, 756);
                p.Plate(lid, lacquer.Lit(0.06f), 16, 8);
                using (var border = Paths.Box(lid.Shrink(26), 10))
                    p.Line(border, Material.Gilt.Color.Lit(0.2f), 6);
                BeetleBoard.Lid(p, new(290, 216), 136, 146);
                TreasuryThings.Beetle(p, isHome ? 970 : 290, isHome ? 654 : 508, 1.2f);
            });
    }
}
