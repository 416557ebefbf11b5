using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The megaphone on velvet, whole or taken apart.</summary>
internal sealed class MegaphonePanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.Apart("megaphone-panel-pieces", p =>
        {
            p.Put(new Prop(Radios.MegaphoneNeck(Material.Brass)) { Turn = -4 }, 300, 640, 250, Footing.Lying);
            p.Put(new Prop(Radios.MegaphoneBell(Material.Brass)) { Turn = 6 }, 910, 620, 420, Footing.Lying);
            p.Nut(560, 700, 30, Material.Steel);
        });
        s.Apart("megaphone-panel-magnet", p => p.Put(Items.Magnet with { Turn = -18 }, 560, 560, 200, Footing.Lying));
        s.Apart("megaphone-panel-whole", p => p.Put(Items.Megaphone, 630, 720, 570, Footing.Lying));
    }
}
