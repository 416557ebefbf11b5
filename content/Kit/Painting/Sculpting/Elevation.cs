using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// A front of clay that is laid out by the places of its picture: a door, a switchboard, a house. So locks and areas stay where
/// they are in the picture, and all else gets its thickness.
/// </summary>
/// <param name="Unit">How many pixels a centimetre has.</param>
/// <param name="X">The pixel where the sculpture has its middle; that of a close-up if nothing else is said.</param>
internal readonly record struct Elevation(float Unit, float X = CloseUp.Width / 2f, float Y = CloseUp.Height / 2f)
{
    public Vector3 At(float x, float y, float z = 0) => new((x - X) / Unit, (y - Y) / Unit, z);

    /// <summary>Works from a place of the picture until the result is disposed.</summary>
    public Clay.Restore From(Clay c, float x, float y, float z = 0, float turn = 0, float nod = 0, float roll = 0, float scale = 1) =>
        c.At((x - X) / Unit, (y - Y) / Unit, z, turn, nod, roll, scale);

    /// <param name="back">How near to the viewer it begins, and ends at its <paramref name="front"/>, in centimetres.</param>
    public void Slab(Clay c, Material m, SKRect place, float back, float front, float round = 0.6f, float join = 0, bool cut = false) =>
        c.Block(m, At(place.MidX, place.MidY, (back + front) / 2), new(place.Width / Unit, place.Height / Unit, front - back), round, join, cut);

    /// <summary>The same, but round.</summary>
    /// <param name="radius">In pixels.</param>
    public void Disc(Clay c, Material m, float x, float y, float radius, float back, float front, float round = 0.3f, bool cut = false)
    {
        using var facing = From(c, x, y, nod: 90);
        c.Turned(m, FormattableString.Invariant($"M0 {-back}L{radius / Unit} {-back}L{radius / Unit} {-front}L0 {-front}Z"), round, cut: cut);
    }

    /// <summary>A pipe, a wire, a rail: through places of the picture, each with how near it is.</summary>
    /// <param name="thick">Half of it, in pixels.</param>
    public void Bend(Clay c, Material m, float thick, params (float X, float Y, float Z)[] way)
    {
        var plan = this;
        c.Bend(m, thick / Unit, thick / Unit, 0, [.. way.Select(place => plan.At(place.X, place.Y, place.Z))]);
    }

    public void Screws(Clay c, SKRect plate, float inset, float size, float z)
    {
        foreach (var (x, y) in new[] { (plate.Left + inset, plate.Top + inset), (plate.Right - inset, plate.Top + inset),
            (plate.Left + inset, plate.Bottom - inset), (plate.Right - inset, plate.Bottom - inset) })
            c.Screw(At(x, y, z), size / Unit);
    }

    /// <summary>A hinge with its pin, upright on the edge of a door.</summary>
    public void Hinge(Clay c, Material m, float x, float y, float high, float z, float thick = 11)
    {
        c.Rod(m, thick / Unit, thick / Unit, 0, At(x, y, z), At(x, y + high, z));
        foreach (var part in new[] { 0.33f, 0.66f })
            using (From(c, x, y + high * part, z))
                c.Hoop(m.Lit(-0.4f), 0, thick / Unit * 0.96f, thick / Unit * 0.12f);
    }
}
