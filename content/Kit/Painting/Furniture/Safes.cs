using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Safes in walls.</summary>
public static class Safes
{
    /// <summary>A shut wall safe: number wheels, keyhole and a handle with three arms.</summary>
    public static void WallSafe(this Painter p, SKRect r, Material steel, string digits)
    {
        var unit = r.Height / 100;
        p.Shadow(r, unit * 3, 0.8f, unit * 2);
        p.Shape(r, steel.Lit(-0.25f), unit * 2);
        p.Raise(r, unit, unit * 2);
        var door = r.Shrink(unit * 6);
        p.Fill(door.Shrink(-unit), Tone.Shade, unit * 1.6f);
        p.Shape(door, steel, unit * 1.2f);
        p.Raise(door, unit, unit * 1.2f);
        p.Sink(door.Shrink(unit * 4.4f), unit * 0.5f, unit);
        p.Raise(door.Shrink(unit * 5), unit * 0.4f, unit);
        p.Rivets(door, unit * 2.4f, unit * 1.1f, steel);
        foreach (var y in new[] { 0.2f, 0.66f })
            p.Hinge(Paths.Rect(r.Left - unit * 2.4f, r.Top + r.Height * y, unit * 7, unit * 14), steel);
        p.NumberLock(new SKRect(r.MidX - unit * 33, r.Top + unit * 30, r.MidX + unit * 33, r.Top + unit * 56), digits);
        p.Keyhole(r.MidX - unit * 28, r.Top + unit * 74, unit * 3.4f);
        p.Wheel(r.MidX, r.Top + unit * 74, unit * 11, Material.Brass, spokes: 3, turn: 0.25f);
    }
}
