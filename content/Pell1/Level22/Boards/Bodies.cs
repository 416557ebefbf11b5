using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>What the guards had at hand when a lock needed a case. Its plate lies on it.</summary>
internal static class Bodies
{
    /// <summary>With two handles, and its lid on.</summary>
    public static void Pot(Painter p) => p.Sculpt((c, plan) =>
    {
        var enamel = ClayPlates.Matt(new(236, 176, 76));
        foreach (var side in AnimalParts.Sides)
            plan.Bend(c, White, 21, (630 + side * 530, 330, 0), (630 + side * 594, 326, 1), (630 + side * 596, 508, 1), (630 + side * 530, 504, 0));
        plan.Slab(c, enamel, new(74, 66, 1186, 806), -2, 2, 1.8f);
        c.Ball(enamel.Lit(0.1f), plan.At(630, 64, -1), new Vector3(52, 4.4f, 3));
        plan.Bend(c, White, 11, (66, 70, 1.6f), (1194, 70, 1.6f));
        c.Ball(White, plan.At(630, 18, 0.6f), new Vector3(4.6f, 1.9f, 2));
    });

    /// <summary>Soup for four hundred, and nothing left in it.</summary>
    public static void Tin(Painter p) => p.Sculpt((c, plan) =>
    {
        plan.Slab(c, Steel.Lit(0.1f), new(60, 22, 1200, 838), -2, 1.4f, 1.4f);
        plan.Slab(c, ClayPlates.Matt(new(206, 78, 62)), new(56, 84, 1204, 772), -2, 2, 0.8f);
        foreach (var y in new[] { 30f, 54, 806, 830 })
            plan.Bend(c, Steel.Lit(0.24f), 9, (62, y, 1.4f), (1198, y, 1.4f));
        foreach (var x in new[] { 81f, 1179 })
            for (var i = 0; i < 6; i++)
                c.Ball(ClayPlates.Matt(new(250, 224, 170)), plan.At(x, 142 + i * 115, 2), new Vector3(1.3f, 1.3f, 0.6f));
    });

    /// <summary>Knives have been here, and crumbs still are.</summary>
    public static void BreadBoard(Painter p) => p.Sculpt((c, plan) =>
    {
        Material wood = new(new(206, 142, 88), Grain.Wood, 1, 0.7f);
        plan.Slab(c, wood, new(40, 36, 1220, 780), -2, 2, 1.8f);
        for (var i = 0; i < 9; i++)
            c.Groove(wood.Lit(-0.3f), 0.16f, plan.At(60 + i % 2 * 1094, 90 + i * 70, 2.05f), plan.At(100 + i % 2 * 1094, 112 + i * 70 + i % 3 * 12, 2.05f));
        for (var i = 0; i < 34; i++)
            c.Ball(Crust.Lit(i % 3 * 0.1f), plan.At(i % 2 == 0 ? 56 + i * 34 : 62 + i % 4 * 13 + i % 3 * 530, i % 2 == 0 ? 760 + i % 5 * 3 : 140 + i * 17, 2), 0.3f + i % 4 * 0.12f);
    });
}
