using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// Boards of clay, laid out by the places of their picture. Whoever looks sees them as a close-up: a little of the sides of all that stands out. The board
/// itself lies between 0 and 3 centimetres; what the game moves on it is a <see cref="Cutout"/> of its own.
/// </summary>
internal static class ClayPlates
{
    /// <summary>Pixels of a centimetre.</summary>
    public const float Centimetre = 10;

    /// <summary>Brass as a modeller paints it: one warm colour from near, without the clouds of real metal.</summary>
    public static readonly Material Gold = Makings.Glaze(new(228, 178, 88)) with { Gloss = 0.35f };

    /// <summary>For what is flat and faces the viewer: a glaze would mirror the lamp there.</summary>
    public static Material Matt(SKColor color) => Makings.Glaze(color) with { Gloss = 0.08f };

    private const float Far = 130, Front = 3;

    /// <summary>Puts a body into a close-up, or onto the plate of a board.</summary>
    public static void Sculpt(this Painter p, Action<Clay, Elevation> shape) =>
        p.PutAt(new Sculpture(c => shape(c, new(Centimetre))).SeenFrom(new(0, 0, Far), Front), CloseUp.Width / 2f, CloseUp.Height / 2f, Centimetre, Footing.Free);

    /// <summary>Puts a small thing that faces the viewer about a place, such as a button or a piece.</summary>
    public static void Sculpt(this Painter p, float x, float y, Action<Clay, Elevation> shape, float centimetre = Centimetre) =>
        p.PutAt(new Sculpture(c => shape(c, new(centimetre, 0, 0))).Seen(0, 0), x, y, centimetre, Footing.Free);

    /// <summary>A body with this outline, its edges as soft as <paramref name="edge"/> says, in pixels.</summary>
    public static void Sculpt(this Painter p, SKPath outline, Material m, float edge = 2)
    {
        using var small = new SKPath(outline);
        small.Transform(SKMatrix.CreateScale(1 / Centimetre, 1 / Centimetre));
        var (text, size) = (Letters.Outline(small), MathF.Min(small.Bounds.Width, small.Bounds.Height));
        p.Sculpt(0, 0, (c, _) => c.Cut(Handmade(m), text, MathF.Min(1.6f, size * 0.4f), Math.Clamp(edge / Centimetre, 0.1f, 0.5f)));
    }

    /// <summary>A slab with round edges.</summary>
    public static void Sculpt(this Painter p, SKRect r, Material m) => p.Sculpt(r.MidX, r.MidY, (c, _) =>
    {
        var (wide, high) = (r.Width / Centimetre, r.Height / Centimetre);
        var thick = Math.Clamp(MathF.Min(wide, high) * 0.3f, 0.4f, 5);
        c.NearBlock(Handmade(m), default, new(wide, high, thick), thick * 0.45f);
    });

    /// <summary>A whole thing as a piece of a board: its middle is there, and its longer side has this size.</summary>
    public static void Fit(this Painter p, Sculpture thing, float x, float y, float size, float turned = 0, float above = 8)
    {
        var seen = thing.Seen(turned, above);
        var centimetre = size / MathF.Max(seen.Bounds.Width, seen.Bounds.Height);
        p.PutAt(seen, x - seen.Bounds.MidX * centimetre, y - seen.Bounds.MidY * centimetre, centimetre, Footing.Free);
    }

    /// <summary>As a modeller has it: polished things don't glare, boards are carved.</summary>
    private static Material Handmade(Material m) => m.Grain switch
    {
        Grain.Wood => m with { Gloss = 0, Carved = 1 },
        Grain.Stone or Grain.Leather => m with { Gloss = m.Gloss * 0.5f, Strength = m.Strength * 0.4f },
        _ => m with { Gloss = m.Gloss * 0.5f },
    };

    /// <summary>A shallow bowl that faces the viewer, for what lies on a board.</summary>
    /// <param name="radius">In pixels.</param>
    public static void Bowl(this Elevation plan, Clay c, Material m, float x, float y, float radius, float z = 0, Material? inside = null)
    {
        using var facing = plan.From(c, x, y, z, nod: 90, scale: radius / plan.Unit / 5);
        c.Turned(m, "M0 0L3.6 0L4.8 -1.5L4.4 -1.9L3.5 -0.8L0 -0.6Z", 0.2f);
        c.Turned(inside ?? m.Lit(0.08f), "M0 -0.3L3.2 -0.3L3.2 -0.86L0 -0.86Z", 0.16f);
    }

    /// <summary>A bar that runs round a place with half circles at its ends: the rim of a ladle, of a row of lenses.</summary>
    /// <param name="thick">Half of it, in pixels.</param>
    public static void Loop(this Elevation plan, Clay c, Material m, SKRect place, float thick, float z)
    {
        const int steps = 30;
        var (radius, unit) = (place.Width / 2, plan);
        Vector3[] way = [.. Enumerable.Range(0, 2 * (steps + 1)).Select(i =>
        {
            var (isLower, step) = (i > steps, i % (steps + 1));
            var (sin, cos) = MathF.SinCos((isLower ? 0 : MathF.PI) + step * MathF.PI / steps);
            return unit.At(place.MidX + cos * radius, (isLower ? place.Bottom - radius : place.Top + radius) + sin * radius, z);
        })];
        c.Rod(m, thick / plan.Unit, thick / plan.Unit, 0, [.. way, way[0]]);
    }

    /// <summary>A board with a rim: its floor lies at 1.6 centimetres, where grooves and sockets are cut into it, the rim at 4.</summary>
    /// <param name="rim">How wide it is, in pixels.</param>
    public static void Tray(this Elevation plan, Clay c, Material m, SKRect place, float rim = 30, Material? floor = null)
    {
        plan.Slab(c, m, place, 0, 4, 1.5f);
        plan.Slab(c, floor ?? m.Lit(-0.14f), place.Shrink(rim), 1.6f, 8, 1, cut: true);
    }

    /// <summary>A seat for a piece: a collar with a hollow in it.</summary>
    /// <param name="hollow">Radius of the hole, in pixels.</param>
    public static void Socket(this Elevation plan, Clay c, Material m, float x, float y, float hollow, float z = 1.6f, Material? inside = null)
    {
        plan.Disc(c, m, x, y, hollow * 1.32f, z - 1, z + 0.7f, 0.4f);
        plan.Disc(c, inside ?? Makings.Dark, x, y, hollow, z - 0.4f, z + 4, 0.2f, cut: true);
        plan.Disc(c, inside ?? Makings.Dark, x, y, hollow, z - 1, z + 0.1f, 0.05f);      // not the board below it
    }

    /// <summary>A frame around a window of the board, and the dark behind it.</summary>
    public static void Window(this Elevation plan, Clay c, Material m, SKRect window, float frame = 17, float z = 1.6f)
    {
        plan.Slab(c, m, window.Shrink(-frame), z - 0.8f, z + 1.8f, 1.1f);
        plan.Slab(c, Makings.Dark, window, z - 0.4f, z + 6, 0.5f, cut: true);
    }

    /// <summary>Ways between hollows, cut into the floor of the tray that was made last.</summary>
    /// <param name="width">Of a way, in pixels.</param>
    /// <param name="hollow">Radius of a place; 0 makes none.</param>
    public static void Ways(this Elevation plan, Clay c, WayMap map, Material inside, float width, float hollow, float floor = 0.6f)
    {
        foreach (var (from, to) in map.Ways.Select(way => (map.Places[way.From], map.Places[way.To])).Where(way => way.Item1.X + way.Item1.Y < way.Item2.X + way.Item2.Y))
            plan.Slab(c, inside, new SKRect(from.X, from.Y, to.X, to.Y).Shrink(-width / 2), floor, 9, 0.7f, cut: true);
        if (hollow > 0)
            foreach (var place in map.Places)
                plan.Disc(c, inside.Lit(-0.16f), place.X, place.Y, hollow, floor - 0.5f, 9, 0.3f, cut: true);
    }

    /// <summary>The sign of Tavrin Harrow, raised.</summary>
    /// <param name="size">In pixels.</param>
    public static void Swallow(this Elevation plan, Clay c, Material m, float x, float y, float size, float z = 1.6f, float roll = 38)
    {
        using var place = plan.From(c, x, y, z, roll: roll, scale: size / 100 / plan.Unit);
        c.Cut(m, Engraving.SwallowOutline, 12 * plan.Unit / size * 10, 2);
    }

    /// <summary>Lies on the board and points to the right.</summary>
    public static void Arrow(this Elevation plan, Clay c, Material m, float x, float y, float length, float thick, float z = 1.6f, float roll = 0)
    {
        using var place = plan.From(c, x, y, z, roll: roll);
        var (half, wide) = (length / 2 / plan.Unit, thick / 2 / plan.Unit);
        c.Cut(m, FormattableString.Invariant($"M{-half} {-wide}L{half - wide * 4} {-wide}L{half - wide * 4} {-wide * 2.6f}L{half} 0L{half - wide * 4} {wide * 2.6f}L{half - wide * 4} {wide}L{-half} {wide}Z"), 1, 0.25f);
    }

    /// <summary>An enamel tile in a golden edge, with a small sculpture on it that says what the place beside it stands for.</summary>
    public static void Plaque(this Painter p, float x, float y, Material enamel, Action<Clay> sign, float size = 112) => p.Sculpt(x, y, (c, plan) =>
    {
        var wide = size / plan.Unit;
        c.Block(Gold, default, new(wide, wide, 1.6f), 0.7f);
        c.Block(enamel with { Gloss = 0.08f }, new(0, 0, 0.5f), new(wide - 1.2f, wide - 1.2f, 1.4f), 0.6f);
        using (c.At(0, 0, 1.4f))
            sign(c);
    });

    /// <summary>Puts a thing on such a tile, as large as it says.</summary>
    public static void Fit(this Clay c, Sculpture thing, float size)
    {
        var (r, scale) = (thing.Bounds, size / MathF.Max(thing.Bounds.Width, thing.Bounds.Height));
        c.Put(thing, -r.MidX * scale, -r.MidY * scale, 0, scale: scale);
    }

    /// <summary>A straight rod between two places, such as a rail between two sockets.</summary>
    /// <param name="thick">Half of it, in pixels.</param>
    /// <param name="off">How far from both places it ends, in pixels.</param>
    public static void Rail(this Elevation plan, Clay c, Material m, SKPoint from, SKPoint to, float thick, float off, float z = 2)
    {
        var (x, y) = (to.X - from.X, to.Y - from.Y);
        var part = off / MathF.Sqrt(x * x + y * y);
        plan.Bend(c, m, thick, (from.X + x * part, from.Y + y * part, z), (to.X - x * part, to.Y - y * part, z));
    }
}
