using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

internal static class OilCans
{
    /// <summary>A red can with a long spout; x is its middle, y the surface below it.</summary>
    public static Figure Can { get; } = new(new SKRect(-70, -100, 70, 0), p =>
    {
        var red = new Material(new(168, 52, 44), Grain.Metal, 1, 0.4f, 0.7f);
        using (var spout = Paths.Parse("M14 -58L20 -66L66 -96L69 -90L28 -50Z"))
        {
            p.Shape(spout, Material.Brass);
            p.Raise(spout, 1.2f);
        }
        using (var handle = Paths.Parse("M-24 -62C-62 -66 -62 -14 -34 -12"))
            p.Line(handle, Material.Brass.Color.Lit(-0.2f), 6);
        using (var body = Paths.Parse("M-34 0L-34 -46C-32 -60 -14 -66 -8 -74L8 -74C14 -66 32 -60 34 -46L34 0C14 4 -14 4 -34 0Z"))
        {
            p.Shape(body, red, upright: true);
            p.Raise(body, 2);
        }
        p.Shape(new SKRect(-36, -24, 36, -16), Material.Brass, 2, upright: true);
        p.Shape(new SKRect(-9, -86, 9, -72), Material.Brass, 3, upright: true);
    });

    public static void Put(Painter p, float x, float y, float height) => p.Put(new Prop(Can) { Saturation = 1 }, x, y, height);
}
