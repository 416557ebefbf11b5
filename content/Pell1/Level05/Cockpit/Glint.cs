using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>Behind the foot of the microscope something glints.</summary>
internal sealed class Glint() : CloseUp(ShipLight.Cockpit)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Material.Steel.Lit(0.2f));
            p.Form("M-60 -40L760 -40L900 330L-60 420Z", new(new(44, 46, 62), Grain.None, Gloss: 0.5f), 12, 30);
        });
        s.Apart("glint-key", p =>
        {
            p.Put(ShipThings.TinyKey with { Turn = 22 }, 790, 660, 120, Footing.Lying);
            p.Later(q => q.Glow(730, 560, 160, new(255, 240, 170), 0.5f));
        });
    }
}
