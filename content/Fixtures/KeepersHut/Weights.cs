/*
 * Draws the lead weight with its brass hook and bands as one figure, and puts it into a picture at
 * a chosen place and height.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

internal static class Weights
{
    /// <summary>A lead weight with a hook on top, as clockworks hang on.</summary>
    public static Figure Weight { get; } = new(new SKRect(-36, -100, 36, 0), p =>
    {
        // Drawn before the body, which then covers its lower end: the hook starts at y -76 and the
        // body reaches up to -78.
        using (var hook = Paths.Parse("M0 -76L0 -84C-10 -86 -10 -98 0 -98C8 -98 10 -92 8 -88"))
            p.Line(hook, Material.Brass.Color, 5);
        using var body = Paths.Parse("M-30 0L-34 -60C-34 -72 -16 -78 0 -78C16 -78 34 -72 34 -60L30 0C12 4 -12 4 -30 0Z");
        p.Shape(body, Material.Steel.Lit(-0.25f), upright: true);
        p.Raise(body, 2.4f);
        foreach (var y in new[] { -56f, -12 })
            p.Shape(new SKRect(-34, y, 34, y + 6), Material.Brass, 2, upright: true);
    });

    public static void Put(Painter p, float x, float y, float height, Footing footing = Footing.Standing) =>
        p.Put(new Prop(Weight) { Saturation = 1 }, x, y, height, footing);
}
