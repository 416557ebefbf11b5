using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What reaches farther than Velmira.</summary>
internal static class CageFinds
{
    private static readonly Material Maple = new(new(214, 168, 98), Grain.Wood, 1, 0.9f, 0.2f) { Carved = 1 }, RedTwine = new(new(206, 46, 54), Grain.Cloth);

    /// <summary>For stroking from a distance. Its fingers are a little bent; 30 high, with a peg below.</summary>
    public static Sculpture WoodenHand { get; } = new(c =>
    {
        c.Rod(Maple.Lit(-0.08f), 1.8f, 2.4f, 0, new(0, 0, 0), new(0, -8, 0));
        c.Ball(Maple, new(0, -13, 0), new Vector3(6.2f, 7, 2.8f), join: 2);
        for (var finger = 0; finger < 4; finger++)
        {
            var (x, high) = (finger * 3.3f - 5, 9.4f + (finger is 1 or 2 ? 1.6f : 0));
            c.Bend(Maple.Lit(finger % 2 * 0.04f), 1.7f, 1.3f, 0.6f, new(x * 0.86f, -17, 0), new(x, -18 - high * 0.6f, 0.8f), new(x * 1.1f, -18 - high, 4.4f));
        }
        c.Bend(Maple, 1.9f, 1.4f, 0.8f, new(4.6f, -10, 0), new(8.6f, -14, 1), new(10, -18.6f, 3));
        c.Hoop(Maple.Lit(-0.2f), -6, 2.6f, 0.6f);
        foreach (var y in new[] { -9f, -11.4f })            // turned rings, as on the leg of a chair
            c.Hoop(Glaze(Red), y, 4.4f, 0.9f);
        c.Leaf(CliffClay.Frond.Lit(0.1f), new(2, -4, 2.4f), 6, 0, 0, 66);        // it hasn't been told that it is a hand
    });

    /// <summary>The staff as it comes from Ilo, and the hand on its end. It wobbles: nothing holds it.</summary>
    public static Sculpture LooseHand { get; } = new(c =>
    {
        c.Put(Stick!);
        HandAt(c, 12);
    });

    /// <summary>For a very large back.</summary>
    public static Sculpture Scratcher { get; } = new(c =>
    {
        c.Put(Stick!);
        HandAt(c, 0);
        for (var i = 0; i < 7; i++)
            using (c.At(0, -Long + 9 - i * 1.8f, 0, 0, 90, i % 2 * 8 - 4))
                c.Ring(RedTwine.Lit(i % 2 * 0.08f), default, 2.9f, 1);
        c.Bow(RedTwine, new(0, -Long + 3, 3.4f), 8);
    });

    private const float Long = 84;

    /// <summary>Bamboo, one hand too short.</summary>
    public static Sculpture Stick { get; } = new(c =>
    {
        for (var part = 0; part < 4; part++)
        {
            c.Rod(CageClay.Bamboo.Lit(part % 2 * 0.06f), 2.5f, 2.4f, 0, new(0, -part * 21, 0), new(0, -part * 21 - 20, 0));
            c.Hoop(CageClay.Bamboo.Lit(-0.2f), -part * 21 - 20.4f, 2.7f, 0.6f);
        }
        foreach (var (roll, size) in new[] { (60f, 10f), (110, 8) })
            c.Leaf(CliffClay.Frond, new(2, -62, 1), size, 0, 0, roll);
    });

    private static void HandAt(Clay c, float loose)
    {
        using (c.At(loose * 0.1f, -Long + 3, 0, 0, 0, loose, 1.2f))
            c.Put(WoodenHand);
    }

    /// <summary>As long as two people, so the bar shows it small. It lies at full length.</summary>
    public static Sculpture BoatHook { get; } = new(c =>
    {
        c.Rod(Oak.Lit(0.16f), 1.8f, 1.8f, 0, new(0, -36, 0), new(0, -112, 0));
        c.Rod(Glaze(Red), 2, 2, 0, new(0, -40, 0), new(0, -58, 0));
        c.Rod(White, 2, 2, 0, new(0, -58, 0), new(0, -68, 0));
        using var iron = c.At(0, 140, 0, scale: 2.25f);
        c.Rod(Brass, 1.1f, 1, 0, new(0, -108, 0), new(0, -116, 0));
        c.Rod(Brass.Lit(-0.2f), 1.2f, 1.2f, 0, new(0, -108.6f, 0), new(0, -109.4f, 0));
        c.Bend(Brass, 1, 0.16f, 0, new(0, -115, 0), new(0, -123, 0), new(0, -131, 0));
        c.Bend(Brass, 0.9f, 0.2f, 0, new(0, -115, 0), new(4, -121, 0), new(9, -119, 0), new(9.6f, -112, 0), new(7, -108, 0));
    });
}
