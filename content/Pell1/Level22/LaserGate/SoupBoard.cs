using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>A loaf with a knife, a tap, a bell, and a lamp above each: when all three burn, the kitchen sends the van. 124 wide, hung up by its upper edge.</summary>
internal static class SoupBoard
{
    /// <summary>From the middle of the board.</summary>
    public static float Column(int number) => (number - 1) * 38;

    private static readonly Material Enamel = Glaze(new(70, 108, 168)), Dish = Glaze(new(46, 66, 116));

    public static Sculpture Board { get; } = new(c =>
    {
        c.Block(Enamel, new(0, 30, 0), new(124, 62, 6), 5);
        c.Block(White, new(0, 30, 0.6f), new(118, 56, 6), 4);
        c.Block(Enamel, new(0, 30, 1.2f), new(114, 52, 6), 3.4f);
        for (var i = 0; i < 3; i++)
        {
            c.Ball(Dish, new(Column(i), 37, 3), new Vector3(16.6f, 16.6f, 2.6f));
            c.Socket(new(Column(i), 13, 4), GateClay.Metal);
            c.Ball(Glaze(new(110, 60, 52)), new(Column(i), 13, 5), new Vector3(5, 5, 4));
        }
        for (var i = 0; i < 2; i++)
            using (c.At(Column(i) + 19, 37, 4.4f, roll: -90))
                c.Sign(White, "plain-arrow", default, 7);
        using (c.At(Column(0) - 2, 47, 9, -14, scale: 0.98f))
            c.Put(Finds.Loaf);
        using (c.At(Column(0) + 7, 30, 10, 0, 0, 160, 0.5f))
            c.Put(GateFinds.Knife);
        using (c.At(Column(1), 48, 8, -16, scale: 1.05f))
            c.Put(GateFinds.Tap);
    });

    private static void Socket(this Clay c, Vector3 at, Material m)
    {
        using (c.At(at.X, at.Y, at.Z, nod: 90))
            c.Turned(m, "M0 0L7 0L7 2L0 2Z", 0.5f);
    }

    /// <summary>It hangs at the place given, so that it can swing.</summary>
    public static Sculpture Bell { get; } = new(c =>
    {
        c.Ring(Brass, new(0, 2, 0), 2, 0.8f);
        c.Turned(Brass, "M0 4C5 4 6.4 8 7 14C7.6 18 10 20 11.4 22L0 22Z", 0.6f);
        c.Turned(Brass.Lit(0.2f), "M0 20.6L11.8 20.6L12.4 22.6L0 22.6Z", 0.6f);
        c.Ball(Brass.Lit(-0.3f), new(0, 24, 0), 3);
        c.Rod(Cloth(new(206, 60, 52)), 0.9f, 0.9f, 0, new(0, 25, 0), new(0.6f, 33, 0.4f));
    });

    public static Sculpture Lamp { get; } = new(c =>
    {
        c.Ball(new(new(255, 218, 110), Grain.None) { Glow = 1 }, default, new Vector3(5.6f, 5.6f, 4.6f));
    });
}
