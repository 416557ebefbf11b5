using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>The vet's steel table, on which things of the bar are seen from near. Somebody has left a towel, and a reward.</summary>
internal abstract class HospitalTable() : SmallSet(HospitalLight.Tools, centimetre: 14, above: 34, far: 170)
{
    /// <summary>How far below the middle of the picture its towel lies. Things are put there.</summary>
    protected const float Top = 14;

    private static readonly Material Lilac = Cloth(new(168, 142, 204)), Straw = Cloth(new(240, 208, 124)), Metal = Steel.Of(new(170, 182, 206));

    protected abstract void Lay(Set set);

    protected override void Behind(Painter p) => p.BlurredAround(GoodsRoom.Ground, 900, 560);

    protected sealed override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Metal, new(0, Top + 4.4f, 2), new(150, 5, 88), 2);
            foreach (var side in AnimalParts.Sides)
            {
                c.Rod(Metal.Lit(0.14f), 1.4f, 1.4f, 0, new(-74, Top + 1.2f, 2 + side * 43), new(74, Top + 1.2f, 2 + side * 43));
                c.Rod(Metal.Lit(0.14f), 1.4f, 1.4f, 0, new(side * 74, Top + 1.2f, -41), new(side * 74, Top + 1.2f, 45));
            }
            c.Block(Lilac, new(0, Top + 1.2f, 2), new(86, 1.8f, 50), 0.8f);
            foreach (var side in AnimalParts.Sides)
                foreach (var (at, wide) in new[] { (37f, 3f), (32, 1.1f) })
                    c.Block(Straw, new(side * at, Top + 1.1f, 2), new(wide, 1.9f, 50.2f), 0.7f);
            foreach (var (i, (x, z)) in new[] { (52f, 33f), (57, 24), (53, 14) }.Index())        // somebody has walked over it with wet paws
                using (c.Lying(x, Top + 1.8f, z, i * 16 - 20))
                    c.Paw(Metal.Lit(-0.3f), default, 2.6f);
        });
        set.Put(Finds.BiscuitJar, -41, Top + 2, -29, 16, scale: 0.85f);
        set.Put(Finds.Bone, -47, Top + 2, -6, 30, scale: 0.5f);
        set.Put(Finds.Stethoscope, 42, Top + 2, -28, -14, scale: 0.85f);
        Lay(set);
    }
}
