using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>A picnic table of the zoo, on which things of the bar are seen from near. Each room lays its own on it.</summary>
internal abstract class ZooTable() : SmallSet(ZooLight.Office, centimetre: 14, above: 32, far: 170)
{
    /// <summary>How far below the middle of the picture its boards are.</summary>
    protected const float Top = 14;

    protected abstract void Lay(Set set);

    protected override void Behind(Painter p) => p.BlurredAround(TicketOffice.Ground, 900, 640);

    protected sealed override void Build(Set set)
    {
        set.Boards(Carpentry.Paint(74, 150, 142), 0, Top + 2.6f, 4, 150, 84, 4, 7);
        set.Shape(c =>        // where somebody has spread a napkin
        {
            Material cloth = Cloth(new(236, 222, 196)), stripe = Cloth(new(222, 104, 108));
            c.Block(cloth, new(0, Top + 1.4f, 2), new(78, 1.4f, 46), 0.7f);
            foreach (var side in new[] { -1, 1 })
                foreach (var (at, wide) in new[] { (33f, 3f), (28, 1.2f) })
                    c.Block(stripe, new(side * at, Top + 1.3f, 2), new(wide, 1.4f, 46.2f), 0.5f);
        });
        set.Put(Finds.Peanut, -37, Top + 2.4f, -18, 24, scale: 0.55f);
        set.Put(Finds.Peanut, -30, Top + 2.4f, -24, -50, scale: 0.5f);
        set.Put(Finds.Lemonade, 38, Top + 2.4f, -20, -20, scale: 0.8f);
        Lay(set);
    }
}
