using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void GuardroomItems()
    {
        Item(Handle, GuardroomFinds.Handle.Seen(-34, 16), turn: -14);
        Item(Pin, GuardroomFinds.Pin, turn: 40);
        Item(TowelAndJuice, GuardroomFinds.TowelAndJuice.Seen(-18, 24));
        Item(OnionTowel, GuardroomFinds.OnionTowel.Seen(-18, 34));
        Item(ArnicaBottle, GuardroomFinds.Arnica(), turn: 10);
        Item(Bandage, GuardroomFinds.Bandage, turn: -8);
        Item(CottonWool, GuardroomFinds.Wool(isWet: false));
        Item(ArnicaWool, GuardroomFinds.Wool(isWet: true));
    }
}

/// <summary>What the guardroom has to offer, in clay: the same in its place, from near, and in the bar.</summary>
internal static class GuardroomFinds
{
    private static readonly Material Yellow = new(new(248, 212, 84), Grain.Cloth, 0.8f, 1), Amber = Glass(new(150, 84, 44)), Juice = Glass(new(112, 164, 84)), Gauze = new(new(232, 226, 212), Grain.Cloth, 1.4f, 0.9f);

    /// <summary>A lever of brass on a square rod, which points away from the viewer.</summary>
    public static Sculpture Handle { get; } = new(c =>
    {
        c.Block(Steel.Lit(-0.4f), new(0, -4, -6), new(2.1f, 2.1f, 13), 0.2f);
        using (c.At(0, -4, 0, nod: 90))
            c.Turned(Brass.Lit(-0.1f), "M0 0.6L4.8 0.6L4.8 -0.4L3.4 -1.2L0 -1.2Z", 0.3f);
        c.Ball(Brass, new(0, -4, 2), new Vector3(2.8f, 2.8f, 2));
        c.Bend(Brass, 1.4f, 1.2f, 1.4f, new(0, -4, 3), new(5, -4.4f, 4.4f), new(11, -4.6f, 4.4f), new(15, -4.4f, 4), new(17, -2.6f, 4), new(16, -0.6f, 4), new(14, -1, 4));
    });

    /// <summary>Flat, with an eye and a crumb of cheese.</summary>
    public static Sculpture Pin { get; } = new(c =>
    {
        c.Turned(Steel.Lit(0.1f), "M0 0L0.3 -0.6L0.62 -2L0.62 -14L0 -14Z", 0.12f);
        c.Ring(Steel.Lit(0.1f), new(0, -15.7f, 0), 1.7f, 0.5f);
        c.Block(Glaze(new(250, 196, 84)), new(0.3f, -4.6f, 0.2f), new(2.2f, 1.8f, 2), 0.4f);
    });

    /// <param name="isDamp">It has green spots, and one cries from looking at it.</param>
    public static void Towel(Clay c, bool isDamp)
    {
        // Folded twice: the cloth goes round at its right end, then at its left one.
        for (var layer = 0; layer < 3; layer++)
        {
            var y = -1.2f - layer * 3;
            c.Block(Yellow.Lit(layer * 0.03f), new(0, y, 0), new(20.4f, 2.2f, 17), 0.9f);
            if (layer > 0)
                for (var i = 0; i < 5; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
                    c.Rod(Yellow.Lit(layer * 0.03f), 1.1f, 1.1f, i == 0 ? 0 : 0.6f, new((layer == 1 ? 1 : -1) * (9.6f + sin * 1.6f), y + 1.5f - cos * 1.5f, -7.4f), new((layer == 1 ? 1 : -1) * (9.6f + sin * 1.6f), y + 1.5f - cos * 1.5f, 7.4f));
                }
        }
        foreach (var (x, wide) in new[] { (3.4f, 2.2f), (6.6f, 0.8f) })
            c.Block(Cloth(new(58, 112, 190)), new(x, -7.2f, 0), new(wide, 2.5f, 17.3f), 0.4f);
        for (var i = 0; i < 12; i++)
            c.Rod(Cloth(new(236, 226, 196)), 0.55f, 0.4f, 0, new(9.8f, -7.2f, i * 1.4f - 7.7f), new(12.4f, -6.4f + i % 2 * 0.5f, i * 1.4f - 7.7f));
        if (!isDamp)
            return;
        using (c.At(4, -8.4f, 0, 20, scale: 0.62f))
            c.Put(Finds.Onion);
        c.Blush(Yellow, new(132, 168, 70, 230), new(-2, -8, 4), 7);
        c.Ball(Juice with { Clear = 0.3f }, new(11, -0.8f, 8), new Vector3(0.9f, 1.4f, 0.8f));
    }

    /// <summary>The juice of forty onions. One of them is on the label.</summary>
    /// <param name="cork">It is shut.</param>
    public static void Bottle(Clay c, bool cork = true)
    {
        c.Turned(Juice, "M0 0L4.6 0L5 -1L5 -11C5 -14 1.8 -14.6 1.8 -17L1.8 -20L0 -20Z", 0.4f);
        c.Hoop(Juice.Lit(0.1f), -19.6f, 1.9f, 0.5f);
        c.Turned(White, "M0 -2.6L5.6 -2.6L5.6 -10L0 -10Z", 0.2f);
        using (c.At(0, -6, 5.9f))
        {
            Material skin = Glaze(new(228, 154, 78));
            c.Cut(skin, "M-0.3 -4C0.1 -2 2.8 -1.4 2.8 0.6C2.8 2.2 1.2 2.8 0 2.8C-1.2 2.8 -2.8 2.2 -2.8 0.6C-2.8 -1.4 -0.7 -2 -0.9 -4Z", 0.7f, 0.3f);
            foreach (var x in new[] { -1.4f, 0.1f, 1.6f })
                c.Bend(skin.Lit(0.4f), 0.12f, 0.1f, 0, new(x * 0.3f, 2.6f, 0.4f), new(x, 0.6f, 0.5f), new(x * 0.2f - 0.5f, -3.4f, 0.4f));
            foreach (var x in new[] { -0.7f, 0, 0.7f })
                c.Rod(Cork, 0.16f, 0.1f, 0, new(x * 0.4f, 2.6f, 0.2f), new(x, 3.6f, 0.2f));
        }
        if (cork)
            c.Turned(Cork, "M0 -19L1.5 -19L1.7 -22.6L0 -22.6Z", 0.3f);
    }

    public static Sculpture OnionJuice { get; } = new(c => Bottle(c));

    public static Sculpture DryTowel { get; } = new(c => Towel(c, isDamp: false));

    public static Sculpture TowelAndJuice { get; } = new(c =>
    {
        Towel(c, isDamp: false);
        using (c.At(3, -10, 0, -8))
            Bottle(c);
    });

    public static Sculpture OnionTowel { get; } = new(c => Towel(c, isDamp: true));

    /// <summary>Brown, with a yellow flower.</summary>
    public static Sculpture Arnica(bool cap = true) => new(c =>
    {
        c.Turned(Amber, "M0 0L4.4 0L4.8 -1L4.8 -9C4.8 -11.6 2.2 -11.6 2.2 -13.4L2.2 -14.6L0 -14.6Z", 0.4f);
        c.Turned(White, "M0 -2L5.4 -2L5.4 -8.8L0 -8.8Z", 0.2f);
        c.Blossom(Glaze(new(250, 190, 50)), Glaze(new(196, 112, 40)), new(0, -5.4f, 5.8f), 2.6f, 9);
        if (cap)
            ArnicaCap(c);
    });

    public static void ArnicaCap(Clay c)
    {
        c.Turned(Dark, "M0 -13.6L2.7 -13.6L2.7 -17L0 -17.2Z", 0.3f);
        foreach (var side in Circle(12, 2.7f, -15.4f))
            c.Rod(Dark.Lit(0.2f), 0.22f, 0.22f, 0, side + new Vector3(0, 1.2f, 0), side - new Vector3(0, 1.2f, 0));
    }

    public static Sculpture Bandage { get; } = new(c =>
    {
        using (c.At(0, -4.4f, 0, nod: 90))
        {
            c.Turned(Gauze, "M0 -4L4.4 -4L4.4 4L0 4Z", 0.6f);
            foreach (var radius in new[] { 1.2f, 2.2f, 3.2f })
                c.Hoop(Gauze.Lit(-0.24f), -4.7f, radius, 0.2f);
        }
        c.Bend(Gauze, 0.5f, 0.5f, 0, new(0, -0.6f, -3), new(6, -0.5f, -3), new(9, -0.6f, -3));
        c.Block(Gauze, new(5, -0.6f, 0), new(10, 0.9f, 7.6f), 0.4f);
        c.FirstAidSign(new(0, -4.4f, 4.6f), 4.6f);
    });

    /// <param name="isWet">Its tuft is golden.</param>
    public static Sculpture Wool(bool isWet) => new(c =>
    {
        Material white = new(new(230, 228, 222), Grain.Plaster, 1.6f, 1), tuft = isWet ? white.Of(new(246, 230, 176)) : white;
        using (c.At(-1, -6, 0, -24, 90))                        // the roll, in its blue paper
        {
            c.Turned(white, "M0 -6.6L5.6 -6.6L5.6 6L0 6Z", 1.2f);
            c.Turned(new(new(74, 122, 190), Grain.Paper), "M5 -3L6.9 -3L6.9 6.4L5 6.4Z", 0.2f);
            for (var i = 0; i < 11; i++)
                c.Ball(white.Lit(i % 3 * 0.03f), new(MathF.Sin(i * 0.57f) * 4.9f, -6.4f, MathF.Cos(i * 0.57f) * 4.9f), 1.4f + i % 3 * 0.3f, 0.8f);
            c.Bend(white.Lit(-0.3f), 0.35f, 0.25f, 0, [.. Enumerable.Range(0, 16).Select(i => new Vector3(MathF.Sin(i * 0.7f) * (0.7f + i * 0.2f), -7.9f, MathF.Cos(i * 0.7f) * (0.7f + i * 0.2f)))]);
        }
        foreach (var (i, (x, y, z, size)) in new[] { (9f, -2.4f, 6f, 2.6f), (12, -2, 6, 2.2f), (10.4f, -4.6f, 5.6f, 2.1f), (7, -1.7f, 8, 1.9f), (14, -1.4f, 7.4f, 1.5f), (8, -4.4f, 5, 1.6f) }.Index())
            c.Ball(tuft.Lit(i % 3 * 0.03f), new(x, y, z), size, i == 0 ? 0 : 0.4f);                                             // a torn tuft
        if (isWet)
            foreach (var (x, y, size) in new[] { (8f, -2.4f, 1.7f), (11.6f, -3.2f, 1.5f) })
                c.Blossom(Glaze(new(250, 190, 50)), Glaze(new(196, 112, 40)), new(x, y, 10), size, 9);
    });
}
