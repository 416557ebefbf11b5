/*
 * Models the sailors as one round puppet, which a scene poses with In. The first function lays the
 * knitted garment along the back, the second shapes hair, cap and bobble around the middle of the
 * head, and the initializer chooses limbs and proportions.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Pell1.Level15.DeckThings;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>Two round men in felt slippers. They have seen nothing.</summary>
internal static class Crew
{
    /// <summary>
    /// Must stay above Sailor: static initializers run from top to bottom, and Sleeves reads this
    /// one at once.
    /// </summary>
    private static Material Knitted { get; } = new(new(72, 92, 132), Grain.Cloth, 1.8f, 1);

    public static Puppet Sailor { get; } = new((c, j) => c.Garment(Knitted, 1, 0, (j.Back(54), 7, 6.6f), (j.Back(45), 16, 11), (j.Back(28), 20, 19),
        (j.Back(10) + new Vector3(0, 0, 3), 23, 24), (j.Back(-8), 21, 20)), (c, him) =>
    {
        c.Ball(him.Hair, new(0, 1.6f, -3.6f), new Vector3(13.2f, 10.4f, 10.6f));      // they are often seen from behind
        c.Ball(Rubber, new(0, -8, -0.6f), new Vector3(15, 9, 14.4f));
        c.Hoop(Rubber.Lit(0.3f), -4, 13.6f, 2.6f);
        c.Ball(Cream, new(0, -18.6f, 0), 4);
    })
    {
        Sleeves = Knitted, Hair = new(new(122, 70, 44), Grain.Wood, 1, 0.8f), Legs = Slate with { Grain = Grain.Cloth, Gloss = 0 }, Shoes = Ochre, Girth = 1.3f, Age = 1.3f, Size = 0.92f,
    };
}
