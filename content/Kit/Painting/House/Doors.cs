using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Doors, gates and shutters, painted flat on the wall they belong to.</summary>
public static class Doors
{
    /// <summary>A wooden door in its frame; r is the leaf.</summary>
    /// <param name="rise">Height of a round arch on top; 0 is straight.</param>
    public static void Door(this Painter p, SKRect r, Material m, float rise = 0, int panels = 3, bool hingesLeft = true)
    {
        using var frame = rise > 0 ? Paths.Arch(r.Shrink(-20, -20), rise + 12) : Paths.Box(new SKRect(r.Left - 20, r.Top - 20, r.Right + 20, r.Bottom));
        using var leaf = rise > 0 ? Paths.Arch(r, rise) : Paths.Box(r);
        p.Shadow(frame, 12);
        p.Shape(frame, m.Lit(0.1f), upright: true);
        p.Raise(frame, 4);
        p.Shape(leaf, m, upright: true, depth: 0.5f);
        p.Hollow(leaf, 5);
        var (top, inset) = (r.Top + MathF.Max(18, rise * 0.85f), r.Width * 0.09f);
        var field = new SKRect(r.Left + inset, top, r.Right - inset, r.Bottom - 18);
        for (var i = 0; i < panels * 2; i++)
            p.Panel(field.Cell(i, 2, panels, inset), m, 7, upright: true);
        var lockSide = hingesLeft ? r.Right - inset * 0.5f : r.Left + inset * 0.5f;
        p.Fill(Paths.Rect(lockSide - 7, r.Top + r.Height * 0.52f, 14, 54), Material.Brass.Color.Lit(-0.35f), 4);
        p.Knob(lockSide, r.Top + r.Height * 0.54f + 8, 10);
        p.Fill(Paths.Rect(lockSide - 2, r.Top + r.Height * 0.54f + 28, 4, 11), Tone.Shade, 2);
        foreach (var y in new[] { r.Top + r.Height * 0.16f, r.Bottom - r.Height * 0.16f })
            p.Hinge(Paths.Rect(hingesLeft ? r.Left - 5 : r.Right - 5, y, 10, 36));
    }

    /// <summary>A door of upright boards, held by two iron bands; r is the leaf.</summary>
    public static void PlankDoor(this Painter p, SKRect r, Material wood, Material iron, Material frame)
    {
        p.Plate(new SKRect(r.Left - 18, r.Top - 18, r.Right + 18, r.Bottom), frame, 2, 4);
        p.Fill(r.Shrink(-2), Tone.Shade);
        p.Planks(r, wood, r.Width / 4, upright: true, length: 3000);
        p.Hollow(r, 8);
        foreach (var at in new[] { 0.12f, 0.74f })
        {
            using var band = Paths.Parse("M0 0L80 1C88 -4 92 -3 94 4C92 11 88 12 80 7L0 8Z", r.Left, r.Top + r.Height * at, r.Width / 100);
            p.Form(band, iron, 1.6f, 3);
            foreach (var x in new[] { 8f, 28, 50, 72, 87 })
                p.Rivet(r.Left + x * r.Width / 100, r.Top + r.Height * at + r.Width * 0.04f, 2.6f, iron);
        }
    }

    /// <summary>A riveted steel door with bolts at its side, as before a strong room.</summary>
    public static void SteelDoor(this Painter p, SKRect r, Material m)
    {
        p.Plate(r.Shrink(-26), m.Lit(-0.3f), 6, 5);
        p.Rivets(r.Shrink(-26), 12, 5, m);
        p.Fill(r.Shrink(-4), Tone.Shade, 4);
        p.Shape(r, m, 4);
        p.Raise(r, 6, 4);
        foreach (var y in new[] { 0.06f, 0.48f, 0.9f })
        {
            var band = Paths.Rect(r.Left, r.Top + r.Height * y, r.Width, r.Height * 0.05f);
            p.Shadow(band, 4);
            p.Shape(band, m.Lit(0.08f));
            for (var i = 0; i < 6; i++)
                p.Rivet(band.Left + band.Width * (i + 0.5f) / 6, band.MidY, 4.5f, m);
        }
        foreach (var y in new[] { 0.22f, 0.66f })
        {
            p.Hinge(Paths.Rect(r.Left - 18, r.Top + r.Height * y, 30, 70), m);
            p.Shape(Paths.Rect(r.Right - 8, r.Top + r.Height * y + 20, 32, 22), Material.Steel, 6);
        }
    }

    /// <summary>A spoked wheel of a safe, valve or boiler.</summary>
    public static void Wheel(this Painter p, float x, float y, float radius, Material m, int spokes = 5, float turn = 0)
    {
        using var wheel = Paths.Make(b =>
        {
            b.AddCircle(x, y, radius);
            b.AddCircle(x, y, radius * 0.8f, SKPathDirection.CounterClockwise);
            for (var i = 0; i < spokes; i++)
            {
                var (sin, cos) = MathF.SinCos((i / (float)spokes + turn) * MathF.Tau);
                var (across, along) = (new SKPoint(-sin * radius * 0.07f, cos * radius * 0.07f), new SKPoint(cos * radius * 0.84f, sin * radius * 0.84f));
                b.AddPoly([new(x + across.X, y + across.Y), new(x - across.X, y - across.Y), new(x + along.X - across.X, y + along.Y - across.Y), new(x + along.X + across.X, y + along.Y + across.Y)], true);
            }
        });
        p.Shadow(wheel, radius * 0.14f, 0.7f);
        p.Shape(wheel, m);
        p.Raise(wheel, radius * 0.05f);
        p.Knob(x, y, radius * 0.2f, m);
    }

    /// <summary>The shaft of a goods lift behind its folding lattice gate.</summary>
    public static void LiftGate(this Painter p, SKRect r, Material frame, bool isOpen = false)
    {
        p.Plate(new SKRect(r.Left - 20, r.Top - 26, r.Right + 20, r.Bottom), frame, 4, 4);
        p.Blend(r, new(16, 12, 26), new(44, 36, 44), new(26, 20, 30));
        using (p.Inside(r))
        {
            foreach (var x in new[] { r.Left + r.Width * 0.3f, r.Left + r.Width * 0.7f })
                p.Line(x, r.Top, x, r.Bottom, new(120, 98, 70), 4);
            var cage = new SKRect(r.Left + 14, r.Bottom - r.Height * 0.09f, r.Right - 14, r.Bottom);
            p.Shape(cage, Material.Oak.Lit(-0.4f));
        }
        p.Hollow(r, 18);
        Lattice(p, isOpen ? new SKRect(r.Left, r.Top, r.Left + r.Width * 0.2f, r.Bottom) : r, isOpen ? 12 : 46);
        p.Shape(new SKRect(r.Left - 20, r.Top - 26, r.Right + 20, r.Top), frame.Lit(0.08f));
        p.Raise(new SKRect(r.Left - 20, r.Top - 26, r.Right + 20, r.Top), 3);
    }

    private static void Lattice(Painter p, SKRect r, float step)
    {
        var iron = Material.Iron.Lit(0.1f);
        using var bars = Paths.Make(b =>
        {
            const float high = 92;
            for (var y = r.Top - high; y < r.Bottom; y += high)
                for (var x = r.Left; x < r.Right - 1; x += step)
                {
                    b.AddPoly([new(x - 3, y), new(x + 3, y), new(x + step + 3, y + high), new(x + step - 3, y + high)], true);
                    b.AddPoly([new(x + step - 3, y), new(x + step + 3, y), new(x + 3, y + high), new(x - 3, y + high)], true);
                }
        });
        using (p.Inside(r))
        {
            p.Shadow(bars, 4, 0.8f);
            p.Fill(bars, iron.Color);
            p.Raise(bars, 1.2f);
        }
        for (var x = r.Left; x <= r.Right + 1; x += step)
        {
            var post = Paths.Rect(x - 3.5f, r.Top, 7, r.Height);
            p.Shape(post, iron with { Gloss = 0.5f }, 2, upright: true);
        }
    }
}
