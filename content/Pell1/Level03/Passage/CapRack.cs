using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>A ship's wheel on which three caps hang, held by one big nut.</summary>
internal sealed class CapRack() : CloseUp(QuayLight.Passage)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Painted.Of(new(58, 96, 78)), 210, upright: true, length: 3000);
            p.Ball(630, 430, 60, Material.Brass.Lit(-0.2f));
            p.Ball(630, 430, 26, Material.Steel);
        });
        s.Apart("cap-rack-wheel", p => p.Put(QuayProps.ShipsWheel, 630, 820, 780, Footing.Hanging));
        s.Apart("cap-rack-caps", p =>
        {
            p.Nut(630, 430, 66, Material.Steel);
            foreach (var (x, y, turn) in new[] { (450f, 190f, -12f), (850, 250, 10), (660, 690, 3) })
                using (p.At(x, y, turn, 1.5f))
                    QuayProps.Cap(p);
        });
    }
}
