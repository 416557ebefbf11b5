using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void CellItems()
    {
        Item(Napkin, CellFinds.Napkin, turn: -8);
        Item(Pencil, CellFinds.Pencil, turn: 38);
        Item(GlassPane, CellFinds.Pane, turn: 6);
        Item(Tray, CellFinds.Tray, turn: 6);
        Item(Map, CellFinds.MapHalfOpen, turn: -6);
        Item(CellKey, CellFinds.Key, turn: 34);
    }
}

/// <summary>What a cell has to offer, in clay: the same in its place, from near, and in the bar. Flat things stand upright here.</summary>
internal static class CellFinds
{
    private static readonly Material Check = Cloth(new(206, 66, 58)), Linen = Cloth(new(240, 232, 214)), Soup = Cloth(new(226, 150, 62)),
        Clear = Glass(new(176, 216, 222)) with { Clear = 0.62f }, Edge = Glass(new(84, 160, 186)), Sheet = new(new(232, 218, 182), Grain.Paper, 1, 0.7f), Rusty = new(new(118, 98, 92), Grain.Stone, 0.6f, 0.6f, 0.35f);

    /// <summary>Red checks, folded in four. It has seen soup.</summary>
    public static Sculpture Napkin { get; } = new(c => Checks(c, 18, 6, 1.6f));

    public static Sculpture Pencil { get; } = new(c =>
    {
        c.Turned(Glaze(new(246, 190, 70)), "M0 -2.4L0.75 -2.4L0.75 -11L0 -11Z", 0.12f);
        c.Turned(Oak.Lit(0.4f), "M0 0L0.28 -0.6L0.75 -2.5L0 -2.5Z", 0.06f);
        c.Turned(Dark, "M0 0.1L0.3 -0.7L0 -0.7Z", 0.05f);
        c.Turned(Steel, "M0 -11L0.82 -11L0.82 -12.2L0 -12.2Z", 0.12f);
        c.Turned(Glaze(new(230, 128, 128)), "M0 -12.2L0.72 -12.2L0.66 -13.4L0 -13.5Z", 0.2f);
        foreach (var (y, way) in new[] { (-8.4f, 0.4f), (-9.2f, -0.7f), (-9.9f, 0.6f), (-7.4f, -0.3f), (-10.4f, -0.2f) })        // somebody has thought with it
            c.Ball(Oak.Lit(0.34f), new(way, y, MathF.Sqrt(0.56f - way * way * 0.6f)), 0.22f);
    });

    /// <summary>A sheet of glass out of a frame.</summary>
    public static Sculpture Pane { get; } = new(c => Sheeted(c, 26, 34));

    /// <summary>The same with a napkin on it.</summary>
    public static Sculpture Tray { get; } = new(c =>
    {
        Sheeted(c, 26, 34);
        using (c.At(0, -5.5f, 0.8f))
            Checks(c, 23, 7, 1);
    });

    /// <summary>Folded small, and pressed by a table leg: a greasy edge, and the mark of the leg.</summary>
    public static Sculpture Map { get; } = new(c =>
    {
        for (var i = 0; i < 4; i++)
            c.Block(Sheet.Lit(i % 2 * -0.1f), new(i * 0.3f - 0.4f, -6.5f - i * 0.2f, i * 0.55f), new(17, 12.4f, 0.5f), 0.2f);
        c.Rod(Sheet.Lit(-0.34f), 0.12f, 0.12f, 0, new(0.6f, -12.8f, 2), new(0.5f, -1, 2));
        using (c.At(-4, -4.6f, 2))
            Watercolours.Relief(c, 6.6f, 3, PeaMountain.Paper);
        c.Raise(Dark, "48", new(4.8f, -8, 2), 4.4f, 0.2f);
        c.Ring(Sheet.Lit(-0.26f), new(4, -4.4f, 1.95f), 2.2f, 0.16f);
        c.Blush(Sheet, new(150, 110, 50, 120), new(8, -2, 2), 4.6f);
    });

    /// <summary>As one holds it to see where one is.</summary>
    public static Sculpture MapHalfOpen { get; } = new(c =>
    {
        for (var i = 0; i < 4; i++)
            using (c.At(i * 6.2f - 9.3f, -7.6f, 0, i % 2 == 0 ? 24 : -24))
                c.Block(Sheet.Lit(i % 2 * -0.12f), default, new(6.9f, 15, 0.4f), 0.1f);
        using (c.At(-4.6f, -7, 1.6f))
            Watercolours.Relief(c, 11, 5.4f, PeaMountain.Paper);
        for (var i = 0; i < 7; i++)
            c.Ball(Glaze(new(196, 60, 50)), new(i * 2 - 7, -4.4f + MathF.Sin(i * 1.1f) * 1.3f, 2), new Vector3(0.55f, 0.55f, 0.4f));
        c.Raise(Glaze(new(196, 60, 50)), "48", new(8, -6, 1.8f), 4.6f, 0.3f);
    });

    /// <summary>Iron, and as long as a hand. Its bow is a soup bowl.</summary>
    public static Sculpture Key { get; } = new(c =>
    {
        c.Ring(Rusty, new(0, -17.6f, 0), 3.4f, 0.85f);
        c.Rod(Rusty, 0.8f, 0.8f, 0, new(-3.2f, -17.6f, 0), new(3.2f, -17.6f, 0));
        c.Rod(Rusty, 0.95f, 0.8f, 0, new(0, -14, 0), new(0, 0, 0));
        foreach (var y in new[] { -13f, -11.6f })
            c.Hoop(Rusty.Lit(0.14f), y, 1.1f, 0.45f);
        c.Block(Rusty, new(2.3f, -2.6f, 0), new(3.6f, 4.4f, 0.9f), 0.3f);
        c.Block(Rusty, new(2.8f, -2.6f, 0), new(2.2f, 0.9f, 4), 0.1f, cut: true);
        c.Ball(Rusty, new(0, 0, 0), 0.9f);
    });

    /// <param name="thick">How many times it is folded, in centimetres.</param>
    public static void Checks(Clay c, float size, int count, float thick)
    {
        var each = size / count;
        c.Block(Linen.Lit(-0.1f), new(0.2f, -size / 2, -thick / 2), new(size - 0.3f, size - 0.3f, thick), 0.3f);
        c.Tiles(count, count, new(0, -size / 2, thick * 0.1f), new(each, each, 0.5f), (x, y) => (x + y) % 2 == 0 ? Linen : (x % 2 == 0 ? Check : Check.Lit(0.3f)), 0.02f, 0.1f);
        c.Ball(Soup, new(size * 0.2f, -size * 0.3f, thick * 0.1f + 0.1f), new Vector3(size * 0.13f, size * 0.1f, 0.4f));
        c.Ball(Soup, new(size * 0.06f, -size * 0.2f, thick * 0.1f + 0.1f), new Vector3(size * 0.04f, size * 0.05f, 0.35f));
    }

    private static void Sheeted(Clay c, float wide, float high)
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(Edge, 0.42f, 0.42f, 0, new(side * wide / 2, 0, 0), new(side * wide / 2, -high, 0));
            c.Rod(Edge, 0.42f, 0.42f, 0, new(-wide / 2, high * (side - 1) / 2, 0), new(wide / 2, high * (side - 1) / 2, 0));
        }
        foreach (var (x, length) in new[] { (-0.2f, 0.5f), (0, 0.34f) })        // the light that it catches
            c.Rod(Glass(new(236, 250, 250)), 0.3f, 0.12f, 0, new(wide * (x - length / 3), -high * 0.4f, 0.4f), new(wide * (x + length / 3), -high * (0.4f + length), 0.4f));
        c.Block(Clear, new(0, -high / 2, 0), new(wide, high, 0.5f), 0.2f);
    }
}
