using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Stairs that lead away through a wall.</summary>
public static class Stairs
{
    /// <summary>Steps that go down into the dark behind a door, painted flat into its opening.</summary>
    public static void StairsDown(this Painter p, SKRect r, Material stone, int steps = 8)
    {
        using var clip = p.Inside(r);
        p.Fill(r, Tone.Shade);
        // Everything runs to a point in the upper half; each step further down is smaller and darker.
        SKPoint At(float x, float y, float near) => new(r.MidX + (x - r.MidX) * near, r.Top + r.Height * 0.3f + (y - r.Top - r.Height * 0.3f) * near);
        foreach (var x in new[] { r.Left, r.Right })
            using (var wall = Paths.Polygon(At(x, r.Top - r.Height * 0.2f, 1), At(x, r.Top - r.Height * 0.2f, 0.36f), At(x, r.Bottom + r.Height, 0.36f), At(x, r.Bottom + r.Height, 1)))
                p.Form(wall, stone.Lit(x == r.Left ? -0.5f : -0.36f), 0);
        var low = r.Bottom - r.Height * 0.04f;
        for (var i = 0; i < steps; i++)
        {
            // Seen from above, each step ends in a worn edge and hides the foot of the next.
            var (near, far) = (1 - i * 0.075f, 1 - (i + 1) * 0.075f);
            using var tread = Paths.Polygon(At(r.Left, low, far), At(r.Right, low, far), At(r.Right, low, near), At(r.Left, low, near));
            p.Shape(tread, stone.Lit(-0.04f - 0.09f * i), depth: -1.6f);
            p.Line(At(r.Left, low, far).X, At(r.Left, low, far).Y, At(r.Right, low, far).X, At(r.Right, low, far).Y, p.Main.Color.Fade(0.5f - i * 0.055f), r.Width * 0.01f);
        }
        p.Hollow(r, r.Width * 0.16f);
    }
}
