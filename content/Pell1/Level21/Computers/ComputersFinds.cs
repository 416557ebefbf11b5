using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void ComputersItems()
    {
        Item(BlankCard, ComputersFinds.BlankCard, turn: -10);
        Item(Recipe, ComputersFinds.Page, turn: 6);
        Item(Pass, ComputersFinds.Pass, turn: -10);
        Item(Cookbook, ComputersFinds.Cookbook, turn: -6);
    }
}

/// <summary>What lies among the computers, in clay: the same in its place, from near, and in the bar. Flat things stand upright here.</summary>
internal static class ComputersFinds
{
    private static readonly Material Card = Glaze(new(232, 230, 222)), Leather = new(new(196, 82, 60), Grain.Leather, 1, 0.6f, 0.2f), Leaf = new(new(238, 226, 190), Grain.Paper, 1, 0.8f), Soup = new(new(232, 154, 72), Grain.Paper, 1, 0.8f);

    public static Sculpture BlankCard { get; } = new(Bare);

    /// <summary>The same, with a mountain: now one belongs to the house.</summary>
    public static Sculpture Pass { get; } = new(c =>
    {
        Bare(c);
        c.Block(Glaze(new(76, 150, 148)), new(0, -9.2f, 0.5f), new(15.4f, 2.6f, 0.5f), 0.2f);
        using (c.At(-2.6f, -2, 0.6f))
            Watercolours.Relief(c, 9.6f, 5, PeaMountain.Noon);
        foreach (var y in new[] { -6f, -4.4f, -2.8f })
            c.Block(Dark, new(5, y, 0.6f), new(4 - (y + 6) * 0.4f, 0.5f, 0.3f), 0.1f);
    });

    private static void Bare(Clay c)
    {
        c.Block(Card, new(0, -5.5f, 0), new(17.4f, 11, 0.8f), 0.4f);
        using (c.At(-7, -9.6f, 0, nod: 90))
            c.Turned(Card, "M0 -2L0.6 -2L0.6 2L0 2Z", 0, cut: true);
    }

    /// <summary>Thick, with a bowl on its cover and a spoon for a bookmark.</summary>
    public static Sculpture Cookbook { get; } = new(c =>
    {
        c.Block(Leaf, new(0.4f, -12, 0), new(17.4f, 22.4f, 5.4f), 0.3f);
        foreach (var side in AnimalParts.Sides)
            c.Block(Leather, new(0, -12, side * 3), new(19, 24, 0.9f), 0.4f);
        c.Block(Leather.Lit(-0.14f), new(-9.2f, -12, 0), new(1.6f, 24, 6.8f), 0.7f);
        c.Sign(Glaze(Cream), "bubbling-bowl", new(0.6f, -14, 3.5f), 11, 0.5f);
        c.Raise(Glaze(Cream), "300 SOUPS", new(0.6f, -3.6f, 3.5f), 2.6f, 0.3f);
        c.Rod(Steel, 0.5f, 0.5f, 0, new(3, -20, 0), new(4, -27, 0));
        c.Ball(Steel.Lit(0.1f), new(4.4f, -29, 0), new Vector3(1.7f, 2.4f, 0.7f));
    });

    /// <summary>One that was glued in, face down.</summary>
    public static Sculpture Page { get; } = new(c =>
    {
        c.Block(Leaf, new(0, -11.5f, 0), new(17, 23, 0.5f), 0.15f);
        c.Ball(Soup, new(3.6f, -5, 0.1f), new Vector3(3.8f, 3, 0.4f));
        c.Ring(Soup, new(-4, -17.6f, 0.2f), 2.8f, 0.36f);
        foreach (var (i, digit) in "1437".Index())
            using (c.At(-5.4f + i * 3.6f, -9.6f, 0.2f, turn: 180))
                c.Raise(new(new(176, 160, 150), Grain.Paper), digit.ToString(), new(0, 0, -0.1f), 4.4f, 0.5f);
    });
}
