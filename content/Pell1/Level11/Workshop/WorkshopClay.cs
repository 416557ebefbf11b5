using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>What hangs in the workshop, laid out by the pixels of its wall.</summary>
internal static class WorkshopClay
{
    private static readonly Material Brass = Material.Brass with { Gloss = 0.6f }, Iron = Makings.Glaze(new(44, 56, 62)) with { Gloss = 0.25f };

    /// <summary>The back of a clock face that has no hands: a ring, its hours, and the cross that holds the glass.</summary>
    public static Sculpture Window(float radius) => new(c =>
    {
        c.Reach = 40;
        c.Ring(Brass.Lit(-0.24f), default, radius * 1.07f, 15);
        c.Ring(Brass.Lit(-0.05f), new(0, 0, 11), radius * 1.03f, 5);
        c.Ring(Iron, new(0, 0, 2), radius * 0.6f, 4.4f);
        foreach (var way in new[] { Vector3.UnitX, Vector3.UnitY })
            c.Rod(Iron.Lit(0.06f), 5.4f, 5.4f, 0, way * -radius, way * radius);
        for (var i = 0; i < 12; i++)
            using (c.At(0, 0, 2, roll: i * 30))
                c.Rod(Iron, i % 3 == 0 ? 9 : 6.4f, i % 3 == 0 ? 7 : 5, 0, new(0, -radius * 0.93f, 0), new(0, -radius * (i % 3 == 0 ? 0.7f : 0.79f), 0));
        c.Ball(Brass, new(0, 0, 6), 13);
    });

    /// <summary>A clock with a thick rim. None of them agrees with another.</summary>
    public static Sculpture Clock(float hour) => new(c =>
    {
        c.Ring(Brass.Lit(-0.2f), default, 10.8f, 1.7f);
        c.Dial(new(0, 0, 1), 9.6f, Brass, hour / 12, hour % 1);
    });

    /// <summary>Two boards on their brackets, for locks.</summary>
    public static Sculpture Shelves(Material wood, SKRect r, params float[] boards) => new(c =>
    {
        c.Reach = 40;
        foreach (var y in boards)
        {
            foreach (var x in new[] { r.Left + 26, r.Right - 26 })
                c.Bend(Brass.Lit(-0.2f), 3.6f, 3, 0, new(x, y + 26, 2), new(x, y + 18, 12), new(x, y + 4, 24));
            c.Board(wood, new(r.Left, y - 9, r.Right, y + 4), 0, 34, 6);
        }
    });

    /// <summary>Green glass with a thick rim, and the light under it; its lower edge is in the middle of the sculpture.</summary>
    public static Sculpture Lamp { get; } = new(c =>
    {
        var glass = Makings.Glaze(new(62, 158, 96));
        c.Rod(Iron, 3, 3, 0, new(0, -420, 0), new(0, -70, 0));
        c.Turned(Brass, "M0 -50L20 -50L15 -66L9 -78L0 -80Z", 3);
        c.Turned(glass with { Glow = 0.24f }, "M0 0L100 0C96 -22 66 -46 30 -54L0 -54Z", 3);
        c.Hoop(Brass, 0, 101, 5);
        c.Ball(new(new(255, 244, 204), Grain.None) { Glow = 1 }, new(0, 4, 0), new Vector3(74, 12, 74));
    });

    /// <summary>A wheel of a clock for a tower, leaning on the wall.</summary>
    public static Sculpture Wheel(Material metal, float radius, int teeth, int holes) => new(c =>
    {
        using var leaning = c.At(0, -radius, 0, nod: -8);
        c.Cut(metal, Makings.Cog(teeth, radius * 0.86f, radius), radius * 0.17f, radius * 0.03f);
        for (var i = 0; i < holes; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / holes);
            c.Ball(metal, new(sin * radius * 0.52f, cos * radius * 0.52f, 0), new Vector3(radius * 0.17f, radius * 0.17f, radius), cut: true);
        }
        c.Ring(metal.Lit(0.1f), new(0, 0, radius * 0.08f), radius * 0.78f, radius * 0.04f);
        c.Ball(metal.Lit(0.16f), new(0, 0, radius * 0.08f), new Vector3(radius * 0.24f, radius * 0.24f, radius * 0.14f));
        c.Ball(Makings.Dark, new(0, 0, radius * 0.2f), radius * 0.07f);
    });

    /// <summary>The blue door, and the brass that keeps it.</summary>
    public static Sculpture BlueDoor(SKRect r) => new(c =>
    {
        c.Reach = 40;
        c.Board(Makings.Glaze(new(26, 40, 44)), r.Shrink(-12), -20, -12, 2, lean: 0);
        YardClay.Leaf(c, r.Shrink(5, 4), -8);
        Frame(c, r, 30);
    });

    /// <summary>Of the wood of the walls, thick, and a sill below.</summary>
    private static void Frame(Clay c, SKRect r, float wide)
    {
        var wood = MuseumLight.Green.Lit(-0.24f);
        foreach (var (from, to) in new[] { (r.Left - wide, r.Left), (r.Right, r.Right + wide) })
            c.Board(wood, new(from, r.Top - 4, to, r.Bottom + 4), -12, 26, 9, lean: 0);
        c.Board(wood.Lit(0.1f), new(r.Left - wide - 10, r.Top - wide - 8, r.Right + wide + 10, r.Top), -12, 34, 9, lean: 0);
        c.Board(Material.Walnut.Lit(-0.2f), new(r.Left - wide, r.Bottom - 10, r.Right + wide, r.Bottom + 4), -12, 30, 6, lean: 0);
    }

    /// <summary>What the slats run in, and the box that they roll up into.</summary>
    public static Sculpture ShutterFrame(SKRect r) => new(c =>
    {
        c.Reach = 40;
        Frame(c, r, 24);
        c.Board(Iron.Lit(0.3f), new(r.Left - 20, r.Top - 66, r.Right + 20, r.Top + 6), -12, 46, 14, lean: 0);
        foreach (var x in new[] { r.Left - 6, r.Right + 6 })
            c.Ball(Brass, new(x, r.Top - 30, 46), 6);
    });

    /// <summary>Iron slats that roll up.</summary>
    public static Sculpture Shutter(SKRect r) => new(c =>
    {
        c.Reach = 24;
        var iron = Makings.Glaze(new(116, 136, 134)) with { Gloss = 0.2f };
        for (var i = 0; i < 17; i++)
            c.Board(iron.Lit(i * 5 % 4 * 0.04f - 0.08f), r.Cell(i, 1, 17), -8, 9, 8, lean: 0.12f);
    });
}
