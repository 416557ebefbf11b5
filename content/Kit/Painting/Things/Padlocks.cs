using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Locks that hang.</summary>
public static class Padlocks
{
    /// <summary>A heavy padlock, shut.</summary>
    public static Figure Heavy(Material metal) => new(new SKRect(-72, -176, 72, 0), p =>
    {
        using (var shackle = Paths.Parse("M-40 -92L-40 -126C-40 -178 40 -178 40 -126L40 -92"))
        {
            p.Line(shackle, Material.Steel.Color.Lit(-0.78f), 26);
            p.Line(shackle, Material.Steel.Color.Lit(-0.12f), 20);
            using (p.At(-4, -3))
                p.Line(shackle, Material.Steel.Color.Lit(0.7f).Fade(0.8f), 5);
        }
        using (var body = Paths.Mirrored("M0 -104L54 -104C66 -104 72 -96 72 -84L70 -30C66 -10 40 0 0 0Z"))
            p.Form(body, metal, 4, 4);
        using (var face = Paths.Mirrored("M0 -90L46 -90C54 -90 58 -84 58 -76L56 -34C52 -20 32 -14 0 -14Z"))
            p.Sink(face, 2.6f);
        foreach (var x in new[] { -52f, 52 })
            foreach (var y in new[] { -84f, -34 })
                p.Rivet(x * (y < -50 ? 1 : 0.96f), y, 4, metal);
        p.Keyhole(0, -50, 19, Material.Steel);
    });
}
