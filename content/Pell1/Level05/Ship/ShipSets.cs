using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>What the close-ups of this ship are built of.</summary>
internal static class ShipSets
{
    /// <summary>An open case on a wall, its mouth towards the viewer at z = 0.</summary>
    public static void WallCase(this Clay c, Material frame, Material lining, float x, float y, float wide,
        float high, float deep,
        float thick = 3)
    {
        c.Block(lining, new(x, y, -deep), new(wide + thick, high + thick, 2), 0.3f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(frame, new(x + side * (wide + thick) / 2, y, -deep / 2), new(thick, high + thick * 2, deep + 3), 0.9f);
            c.Block(frame, new(x, y + side * (high + thick) / 2, -deep / 2), new(wide + thick * 2, thick, deep + 3), 0.9f);
        }
    }

    /// <summary>A screw that faces the viewer.</summary>
    public static void Screw(this Clay c, float x, float y, float z, float size = 1)
    {
        c.Ball(Material.Steel, new(x, y, z), new Vector3(size, size, size * 0.5f));
        using (c.At(x, y, z + size * 0.45f, roll: x * 9 + y * 5))
            c.Block(Makings.Dark, default, new(size * 1.4f, size * 0.26f, size * 0.2f), 0.05f);
    }

    /// <summary>Screws in the corners of a plate.</summary>
    public static void Screws(this Clay c, float x, float y, float z, float wide, float high, float size = 1)
    {
        foreach (var across in new[] { -1, 1 })
            foreach (var down in new[] { -1, 1 })
                c.Screw(x + across * wide / 2, y + down * high / 2, z, size);
    }

    /// <summary>A pipe with a collar at each bend.</summary>
    public static void Pipe(this Clay c, Material m, float thick, params Vector3[] way)
    {
        c.Rod(m, thick, thick, 0, way);
        foreach (var at in way)
            c.Ball(m.Lit(0.12f), at, thick * 1.45f);
    }

    /// <summary>Where a ball of light is fitted: a thread, a contact, and three springs. The place is the middle of its rim; it faces the viewer.</summary>
    public static void LampCup(this Clay c, float x, float y, float z)
    {
        using var place = c.At(x, y, z, 0, 90);
        c.Turned(Material.Steel.Lit(-0.3f), "M0 10L13 10L13 0L12.4 0C12 4 8 6.6 0 7Z", 0.3f);
        foreach (var (low, radius) in new[] { (0.8f, 11.8f), (2.8f, 11), (4.6f, 9) })
            c.Hoop(Material.Brass.Lit(-0.1f), low, radius, 0.55f);
        c.Turned(Material.Brass.Lit(0.1f), "M0 8L3.6 8L3 4.6L0 4.2Z", 0.5f);
        for (var i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3 + 0.5f);
            c.Bend(Material.Steel.Lit(0.1f), 0.8f, 0.6f, 0, new(sin * 14, -1.6f, cos * 14), new(sin * 11.6f, -2.2f, cos * 11.6f), new(sin * 9.4f, 1, cos * 9.4f), new(sin * 8.4f, 5, cos * 8.4f));
        }
    }

    /// <summary>The canvas skin between two ribs, laced with cord.</summary>
    public static void Skin(this Clay c, float z, float seam)
    {
        c.Block(ShipLight.Canvas, new(0, 0, z - 1), new(190, 130, 2), 0.2f);
        c.Rod(ShipLight.Canvas.Lit(-0.2f), 0.9f, 0.9f, 0, new(seam, -60, z), new(seam, 60, z));
        for (var y = -54; y < 60; y += 6)
            c.Rod(Material.Leather.Of(new(112, 74, 56)), 0.45f, 0.45f, 0, new(seam - 2.4f, y, z + 0.5f),
                new(seam + 2.4f, y + 2.4f, z + 0.5f));
    }

    /// <summary>The room behind a thing that is looked at from near: out of focus, and darker than the thing.</summary>
    public static void Beyond(this Painter p, Painting room, float x, float y, float scale)
    {
        p.Blurred(room, x, y, scale);
        p.Fill(new SKRect(0, 0, CloseUp.Width, CloseUp.Height), new SKColor(34, 40, 74).Fade(0.42f));
    }
}
