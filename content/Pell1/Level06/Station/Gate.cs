using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Corrugated iron, a chain, a padlock. Somebody lies on it.</summary>
internal sealed class Gate() : CloseUp(DesertLight.Noon)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            OpenAir.Corrugated(p, Whole, new(92, 152, 164), 54);
            p.Form(Paths.Rect(-10, 130, 1280, 64), Material.Iron.Lit(0.2f), 6);
            p.Form(Paths.Rect(560, -10, 46, 880), Material.Iron.Lit(0.1f), 6, upright: true);
            for (var i = 0; i < 9; i++)
                using (p.At(410 + i * 56, 436 + MathF.Sin(i * 0.8f) * 16, i % 2 * 90))
                    p.MetalRing(0, 0, 37, 21, Material.Steel);
            p.Put(new Prop(Padlocks.Heavy(Material.Brass)), 632, 742, 330, Footing.Hanging);
            DesertThings.Hubcap(p, 1020, 480, 130, new(206, 62, 50));
            p.Cut("padlock", 220, 500, 120, new(60, 110, 124), 3);
        });
        s.Apart("gate-lizard", p => p.Put(new Prop(DesertThings.Lizard) { Turn = -6 }, 640, 560, 150, Footing.Hanging));
    }
}
