using System.Numerics;
using static BrindleCove.Content.Kit.PuppetClothes;

namespace BrindleCove.Content.Kit;

/// <summary>Those who carry what others want moved.</summary>
public static partial class Puppets
{
    /// <summary>A flat cap, rolled sleeves, and dungarees that have seen many pianos.</summary>
    public static Puppet RemovalMan { get; } = new((c, j) => c.Garment(Rose.Lit(-0.3f), 0.8f, 0, Broad(j)), WorkersCap)
    {
        Sleeves = Rose.Lit(-0.3f), Legs = Slate.Lit(0.12f), Hair = Hairy(92, 60, 46), Shoes = Leather, Girth = 1.3f, Age = 1.15f,
        Over = (c, j) =>
        {
            Bib(c, j, Slate.Lit(0.12f), Broad(j), 33, 10);
            foreach (var side in Sides)
                c.Ball(Brass, c.Skin(j.Back(30), new(side * 0.44f, 0, 1)), new Vector3(2.2f, 2.2f, 1.2f));
            Pocket(c, Slate.Lit(0.2f), Straw, c.Skin(j.Back(20), Vector3.UnitZ), 15, 11);
        },
    };

    private static void WorkersCap(Clay c, Puppet him)
    {
        ShortHair(c, him.Hair, 1);
        Moustache(c, him.Hair, 9, -1);
        using (c.At(0, -8 - him.Jump, -0.4f, 0, 4, 5))
        {
            c.Ball(Cocoa, new(0, -3, -0.6f), new Vector3(15.6f, 4.6f, 15));
            c.Ball(Cocoa.Lit(-0.12f), new(0, 0, 12), new Vector3(11, 1.5f, 7));
            c.Ball(Cocoa, new(0, -7.4f, 0), 1.3f);
        }
    }
}
