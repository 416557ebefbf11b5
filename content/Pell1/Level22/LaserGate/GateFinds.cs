using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>What is taken along at the laser gate, and the bowls of thirty guards.</summary>
internal static class GateFinds
{
    public static readonly Material Blade = new(new(206, 214, 224), Grain.None, 1, 0, 0.9f), Pea = Glaze(new(132, 186, 74)), PeaSoup = Glaze(new(150, 184, 78)), Rim = Glaze(new(66, 104, 166));

    private static readonly Material Wood = new(new(150, 82, 52), Grain.Wood, 0.8f, 0.5f, 0.3f);

    private const string Hollow = "M0 0L5 0L5.4 -1.2C10.6 -2 13.4 -6 14.2 -10.4L13 -10.4C12 -6.6 9 -3.2 0 -2.8Z";

    /// <summary>Every guard has one. 28 wide.</summary>
    public static Sculpture TinBowl { get; } = new(c =>
    {
        c.Turned(White, Hollow, 0.3f);
        c.Hoop(Rim, -10.4f, 13.6f, 0.9f);
    });

    /// <summary>What a guard holds who has been served.</summary>
    public static Sculpture FullTinBowl { get; } = new(c =>
    {
        c.Put(TinBowl);
        Fill(c);
    });

    /// <summary>Somebody has washed it with love: it is a mirror.</summary>
    public static Sculpture Bowl { get; } = new(c =>
    {
        Material mirror = new(new(196, 214, 232), Grain.None, 1, 0, 1);
        c.Turned(mirror, Hollow, 0.3f);
        foreach (var (y, radius, tone) in new[] { (-2.4f, 8.6f, -0.46f), (-4.2f, 10.9f, 0.5f), (-7.2f, 12.9f, -0.3f) })          // what it sees
            c.Hoop(mirror.Lit(tone), y, radius, 0.45f);
        c.Hoop(mirror.Lit(0.6f), -10.4f, 13.6f, 0.9f);
        Gleam(c, new(-10, -11, 10), 5);
        Gleam(c, new(9, -4.4f, 9.6f), 2.6f);
    });

    /// <summary>Four thin rays.</summary>
    public static void Gleam(Clay c, Vector3 at, float size)
    {
        using var place = c.At(at.X, at.Y, at.Z, scale: size / 5);
        c.Cut(new(new(255, 255, 244), Grain.None) { Glow = 0.7f }, "M0 -5L0.9 -0.9L5 0L0.9 0.9L0 5L-0.9 0.9L-5 0L-0.9 -0.9Z", 0.8f, 0.2f);
    }

    public static Sculpture Soup { get; } = new(c =>
    {
        c.Put(Bowl);
        Fill(c);
        foreach (var (x, high) in new[] { (-5f, 0f), (0, 3), (5, 0.6f) })
            c.Bend(Glaze(new(232, 236, 232)), 1.2f, 0.3f, 0, new(x, -13 - high, 0), new(x - 2, -17 - high, 0), new(x + 1.6f, -21 - high, 0), new(x - 0.8f, -25 - high, 0));
    });

    private static void Fill(Clay c)
    {
        c.Ball(PeaSoup, new(0, -8.6f, 0), new Vector3(12.6f, 1.3f, 12.6f));
        foreach (var (x, z) in new[] { (-5f, 3f), (3, 6), (6, -2), (-2, -5) })
            c.Ball(Pea.Lit(-0.12f), new(x, -9.6f, z), new Vector3(1.5f, 0.9f, 1.5f));
        c.Ball(Pea.Lit(0.2f), new(0, -11, 2), 2.2f);
    }

    /// <summary>It has cut forty thousand loaves, and will cut a seam, a seal, a string and a rope. Its tip is up.</summary>
    public static Sculpture Knife { get; } = new(c =>
    {
        c.Cut(Blade, "M-2.6 0L-2.9 -26C-2.6 -31 0 -33 2.4 -34C2.6 -31.6 1.8 -30.4 2.8 -28.6C1.8 -27 3.2 -25.6 2.8 -23.6C1.8 -22 3.2 -20.6 2.8 -18.6C1.8 -17 3.2 -15.6 2.8 -13.6C1.8 -12 3.2 -10.6 2.8 -8.6C1.8 -7 3.2 -5.6 2.8 0Z", 0.9f, 0.3f);
        c.Rod(Brass, 2.5f, 2.5f, 0, new(0, 0, 0), new(0, 1.6f, 0));
        c.Rod(Wood, 2.5f, 2.1f, 0, new(0, 2.4f, 0), new(0.3f, 9, 0), new(0, 15, 0));
        foreach (var y in new[] { 5f, 11 })
            c.Ball(Brass, new(0.1f, y, 2.2f), new Vector3(0.8f, 0.8f, 0.5f));
    });

    /// <summary>Soup has come out of it for years, and one drop is still there. 20 high.</summary>
    public static Sculpture Tap { get; } = new(c =>
    {
        c.Rod(Brass, 2, 2, 0, new(-14, -11, 0), new(0, -11, 0));
        using (c.At(-14, -11, 0, turn: 90, scale: 2))
            c.Cut(Brass.Lit(0.14f), Hexagon, 2.2f, 0.3f);
        using (c.At(-10, -11, 0, roll: 90))
            c.Turned(Brass, "M0 -1L3.2 -1L3.2 1L0 1Z", 0.3f);
        c.Bend(Brass, 2, 2, 0, new(0, -11, 0), new(6, -11, 0), new(10, -9.6f, 0), new(11, -5, 0), new(11, -1, 0));
        using (c.At(11, 0, 0))
            c.Turned(Brass.Lit(0.14f), "M0 0L2.6 0L2.6 -2.4L0 -2.4Z", 0.3f);
        c.Turned(Brass.Lit(0.14f), "M0 -11L2.9 -11L2.9 -14L1.2 -15L1.2 -19L0 -19Z", 0.3f);
        using var handle = c.At(0, -19.6f, 0, turn: 24);
        foreach (var turn in new[] { 0, 90 })
            using (c.At(0, 0, 0, turn))
            {
                c.Rod(Glaze(new(206, 66, 54)), 1.1f, 1.1f, 0, new(-6, 0, 0), new(6, 0, 0));
                foreach (var side in new[] { -1, 1 })
                    c.Ball(Glaze(new(206, 66, 54)), new(side * 6.4f, 0, 0), 1.8f);
            }
        c.Ball(new(new(70, 120, 190), Grain.None), new(0, -1.2f, 0), new Vector3(1.6f, 0.7f, 1.6f));
    });

    /// <summary>A green card with a round clock on it. On the clock it is always noon, which is soup time.</summary>
    public static Sculpture Chip { get; } = new(c =>
    {
        Material card = Glaze(new(74, 158, 104)), print = Glaze(new(226, 238, 206));
        c.Block(card, new(0, -6, 0), new(18, 12, 0.9f), 0.45f);
        c.Block(Brass, new(-6, -4.6f, 0.5f), new(3.6f, 3, 0.4f), 0.3f);
        foreach (var y in new[] { -5.2f, -4 })
            c.Block(Brass.Lit(-0.4f), new(-6, y, 0.72f), new(3.4f, 0.2f, 0.1f), 0.05f);
        c.Ball(print, new(3.8f, -6, 0.5f), new Vector3(4.2f, 4.2f, 0.4f));
        for (var hour = 0; hour < 12; hour++)
        {
            var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
            c.Ball(card.Lit(-0.5f), new(3.8f + sin * 3.4f, -6 - cos * 3.4f, 0.86f), 0.26f);
        }
        c.Rod(card.Lit(-0.5f), 0.3f, 0.3f, 0, new(3.8f, -6, 1), new(3.8f, -8.6f, 1));
        c.Rod(card.Lit(-0.5f), 0.3f, 0.3f, 0, new(3.8f, -6, 1), new(5.4f, -6.8f, 1));
        c.Rod(print, 0.3f, 0.3f, 0, new(-7.6f, -9.6f, 0.5f), new(-2, -9.6f, 0.5f));
    });

    /// <summary>Folded twice, with a spot of grease where a thumb was.</summary>
    public static Sculpture DutySheet { get; } = new(c =>
    {
        c.Block(Paper, new(0, -7.6f, -0.6f), new(12, 15, 0.5f), 0.2f);
        using (c.At(-6, -7.6f, 0, -14))
        {
            c.Block(Paper.Lit(0.08f), new(6, 0, 0), new(12, 15, 0.4f), 0.2f);
            c.Sign(Glaze(new(92, 66, 110)), "chef-toque", new(3.8f, -3.6f, 0.2f), 4.2f, 0.3f);
            c.Sign(Glaze(new(92, 66, 110)), "mustache", new(8.4f, -3.6f, 0.2f), 4.2f, 0.3f);
            for (var line = 0; line < 3; line++)
                c.Rod(Glaze(new(92, 66, 110)), 0.24f, 0.24f, 0, new(2, 0.6f + line * 2, 0.3f), new(9.8f - line * 1.6f, 0.6f + line * 2, 0.3f));
            c.Blush(Paper.Lit(0.08f), new(176, 128, 60, 160), new(8.6f, 4, 0.2f), 3);
        }
    });
}
