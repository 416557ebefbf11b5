/*
 * Defines two working figures and their caps. A lambda gives the basic garment for a pose, a cap
 * method adds hair, moustache and hat, and Over lays belt, buttons or bib on top, using the
 * garment's own hoops again.
 */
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
            // The bib takes the same Broad hoops as the shirt, so it follows that shape; change
            // the two together.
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
        // A positive Jump lifts the cap but not the hair: with 3 the frame sits at -11 instead of
        // -8. Crown, peak and button share the frame and tilt as one.
        using (c.At(0, -8 - him.Jump, -0.4f, 0, 4, 5))
        {
            c.Ball(Cocoa, new(0, -3, -0.6f), new Vector3(15.6f, 4.6f, 15));
            c.Ball(Cocoa.Lit(-0.12f), new(0, 0, 12), new Vector3(11, 1.5f, 7));
            c.Ball(Cocoa, new(0, -7.4f, 0), 1.3f);
        }
    }

    /// <summary>
    /// Must stay above Keeper: static initializers run in textual order, and Keeper copies this
    /// into Sleeves while it is being built.
    /// </summary>
    private static readonly Material Moss = new(new(92, 132, 92), Grain.Cloth);

    /// <summary>He has locked up every evening for thirty years. A green coat, a peaked cap, and soup waiting at home.</summary>
    public static Puppet Keeper { get; } = new((c, j) => Coat(c, j, Moss, Hoops(j, 26, 19, 16, 16), 1.4f), PeakedCap)
    {
        Sleeves = Moss, Legs = Slate.Lit(0.1f), Hair = Hairy(196, 190, 186), Shoes = Leather, Girth = 1.15f, Age = 1.4f,
        Over = (c, j) =>
        {
            // The belt is a strip of the coat's own hoops between 9 and 4, so hoops and 1.4 must
            // match the Coat call above.
            Layer(c, j, Leather, Hoops(j, 26, 19, 16, 16), 1.4f, 0.9f, j.Back(9).Y, j.Back(4).Y);
            foreach (var height in new[] { 34f, 24, 15 })
                c.Ball(Brass, c.Skin(j.Back(height), Vector3.UnitZ), new Vector3(1.9f, 1.9f, 1));
            Scarf(c, j, Rose);
        },
    };

    private static void PeakedCap(Clay c, Puppet him)
    {
        ShortHair(c, him.Hair, 1);
        Moustache(c, him.Hair, 10, -2);
        using (c.At(0, -8 - him.Jump, 0, 0, 6))
        {
            c.Turned(Leather, "M0 0L13.4 0L13.6 -3.6L0 -3.6Z", 0.5f);
            c.Turned(Moss, "M0 -3.4L13.4 -3.4C18 -7 18.4 -10.6 15 -12L0 -13.4Z", 0.9f);
            c.Ball(Black, new(0, 0.6f, 12.6f), new Vector3(10.8f, 1.2f, 7));
            c.Ball(Brass, new(0, -6.6f, 14.8f), new Vector3(2, 1.7f, 0.9f));        // a paw
            // Squaring toe puts the two outer toes 0.6 lower than the middle one, in an arch.
            for (var toe = -1; toe <= 1; toe++)
                c.Ball(Brass, new(toe * 2, -9.2f + toe * toe * 0.6f, 15), new Vector3(0.9f, 0.9f, 0.7f));
        }
    }
}
