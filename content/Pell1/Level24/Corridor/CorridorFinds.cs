using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    private void CorridorItems()
    {
        Item(Matches, CorridorClay.Matches, turn: -12);
        Item(Handle, CorridorFinds.Handle.Seen(-34, 16), turn: -14);
        Item(Menu, CorridorFinds.UpperHalf, turn: -8);
        Item(OtherHalf, CorridorFinds.LowerHalf, turn: 8);
        Item(Card, CorridorFinds.Card, turn: -14);
    }
}

/// <summary>What is taken along from the corridor.</summary>
internal static class CorridorFinds
{
    private static readonly Material Sheet = new(new(232, 220, 190), Grain.Paper, 1, 0.4f), Writing = Glaze(new(92, 62, 92));

    /// <summary>Fish, and half a pumpkin. 17 wide; the tear is at 0.</summary>
    public static Sculpture UpperHalf { get; } = new(c =>
    {
        c.Cut(Sheet, "M-8.5 -20L8.5 -20L8.5 0.6L6.2 -0.7L4.4 0.8L2 -0.6L-0.4 0.7L-2.6 -0.8L-5 0.5L-7 -0.5L-8.5 0.4Z", 0.8f, 0.2f);
        c.Raise(Writing, "SOUP", new(0, -15.4f, 0.4f), 4.2f, 0.5f);
        Soup(c, 2, -9.6f);
        Soup(c, 0, 0, torn: 1);
    });

    /// <summary>The other half of the pumpkin, peas and a carrot.</summary>
    public static Sculpture LowerHalf { get; } = new(c =>
    {
        c.Cut(Sheet.Lit(-0.03f), "M-8.5 0.9L-7 0L-5 1L-2.6 -0.3L-0.4 1.2L2 -0.1L4.4 1.3L6.2 -0.2L8.5 1.1L8.5 21L-8.5 21Z", 0.8f, 0.2f);
        Soup(c, 0, 0, torn: -1);
        Soup(c, 1, 8.6f);
        Soup(c, 4, 16.2f);
    });

    /// <summary>Beside each soup stands who eats it.</summary>
    /// <param name="torn">Which half of it is on the other sheet: 1 the lower, -1 the upper one.</param>
    private static void Soup(Clay c, int which, float y, int torn = 0)
    {
        var (sign, colour) = CorridorClay.Soups[which];
        foreach (var (ink, picture, x, size) in new[] { (colour, sign, 3.9f, 6.8f), (Writing, CorridorClay.EatenBy[which], -4.2f, 6) })
        {
            c.Sign(ink, picture, new(x, y, 0.4f), size, 0.7f);
            if (torn != 0)
                c.Block(Sheet, new(0, torn * 10, 0), new(20, 20, 8), 0.1f, cut: true);
        }
    }

    /// <summary>Grey, and on it a spoon: soup opens all doors. 12 wide.</summary>
    public static Sculpture Card { get; } = new(c =>
    {
        c.Block(Glaze(new(152, 166, 182)), new(0, -6, 0), new(18, 12, 0.8f), 0.4f);
        c.Block(Makings.Dark, new(0, -9.6f, 0.2f), new(18.1f, 2.2f, 0.7f), 0.2f);
        c.Sign(CorridorClay.Gold, "spoon", new(0, -4, 0.5f), 7, 0.6f);
    });

    /// <summary>Polished brass with corners, and the square pin that goes through a door. 20 long.</summary>
    public static Sculpture Handle { get; } = new(c =>
    {
        var brass = Brass.Lit(0.14f);
        c.Block(brass.Lit(-0.12f), new(-7, -6, 0), new(11, 11, 1.4f), 0.4f);
        foreach (var (x, y) in new[] { (-10.6f, -9.6f), (-3.4f, -9.6f), (-10.6f, -2.4f), (-3.4f, -2.4f) })
            c.Ball(Steel, new(x, y, 0.8f), new Vector3(0.8f, 0.8f, 0.5f));
        c.Block(brass, new(-7, -6, 2.6f), new(3.8f, 3.8f, 5), 0.3f);
        c.Block(brass, new(1.4f, -6, 5), new(20, 3.6f, 2.6f), 0.3f);
        c.Block(brass, new(9.8f, -3.6f, 5), new(3.2f, 7.2f, 2.2f), 0.3f);
        c.Block(CorridorClay.Raspberry, new(1.2f, -6, 6.3f), new(13, 1.7f, 0.5f), 0.2f);
        c.Block(Steel.Lit(0.1f), new(-7, -6, -7), new(2.6f, 2.6f, 13), 0.2f);
    });
}
