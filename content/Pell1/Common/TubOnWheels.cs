using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>The octopus travels in a bathtub, and the bathtub on a handcart. 132 wide, its rim 71 high.</summary>
internal static class TubOnWheels
{
    /// <summary>How high the tub stands on its cart.</summary>
    public const float Deck = 24;

    public static readonly Material
        FreshWater = new(new(150, 206, 214), Grain.None, 1, 0, 0.6f), SeaWater = new(new(58, 148, 142), Grain.None, 1, 0, 0.6f);

    private static readonly Material Plank = new(new(176, 112, 66), Grain.Wood, 1, 0.6f), Tyre = new(new(66, 58, 74), Grain.Leather, 1, 0.5f), Spokes = Glaze(new(206, 70, 60));

    /// <summary>As he likes to travel: like a vase of flowers.</summary>
    public static Sculpture OnTheRoad { get; } = new(c =>
    {
        Cart(c);
        using (c.At(0, -Deck, 0))
            c.Put(Octopus.InBathtub);
    });

    /// <param name="who">Whoever is in it: the tub's own ground is 0.</param>
    public static Sculpture With(Material water, Action<Clay>? who = null) => new(c =>
    {
        Cart(c);
        using var tub = c.At(0, -Deck, 0);
        Octopus.Bathtub(c, water);
        who?.Invoke(c);
    });

    /// <summary>He looks over the rim.</summary>
    public static Sculpture Bathing(Material water, OctopusFace face, float deep = 4) => With(water, c => Octopus.Bathes(c, face, deep));

    private static void Cart(Clay c)
    {
        for (var i = 0; i < 4; i++)
            c.Block(Plank.Lit(i % 2 * 0.06f), new(0, 2 - Deck, i * 15 - 22.5f), new(132, 4, 14.4f), 1);
        foreach (var z in new[] { -20f, 20 })
            c.Block(Plank.Lit(-0.2f), new(0, 6.4f - Deck, z), new(124, 4.4f, 6), 1);
        foreach (var side in AnimalParts.Sides)
            foreach (var z in new[] { -33f, 33 })
            {
                using var axle = c.At(side * 42, -12.4f, z);
                c.Ring(Tyre, default, 10.4f, 2.2f);
                for (var i = 0; i < 3; i++)
                    using (c.At(0, 0, 0, roll: i * 60 + 20))
                        c.Rod(Spokes, 1.2f, 1.2f, 0, new(-9, 0, 0), new(9, 0, 0));
                c.Ball(Brass, default, new Vector3(2.8f, 2.8f, 2));
            }
        c.Bend(Brass.Lit(-0.1f), 1.6f, 1.6f, 0, new(64, 2 - Deck, 0), new(80, -26, 0), new(92, -64, 0));       // to pull it by
        c.Rod(Plank.Lit(-0.1f), 2.2f, 2.2f, 0, new(92, -64, -12), new(92, -64, 12));
    }
}
