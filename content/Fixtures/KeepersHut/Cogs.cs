using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

internal static class Cogs
{
    private const int Teeth = 12;

    /// <summary>A brass cog with a red mark, which points up when it is right.</summary>
    public static void Cog(this Painter p, float x, float y, float radius)
    {
        using var wheel = Paths.Make(b =>
        {
            for (var i = 0; i < Teeth; i++)
                b.AddPoly([.. new[] { (-0.5f, 0.84f), (-0.34f, 1f), (0.34f, 1f), (0.5f, 0.84f),
                    (0, 0.3f) }.Select(at => Rim(at.Item1 / 2, at.Item2, i))],
                    true);
            b.AddCircle(x, y, radius * 0.86f);
        });
        p.Shadow(wheel, radius * 0.06f, 0.8f);
        p.Shape(wheel, Material.Brass);
        p.Raise(wheel, radius * 0.035f);
        using (var dish = Paths.Circle(x, y, radius * 0.62f))
        {
            p.Shape(dish, Material.Brass.Lit(-0.22f));
            p.Sink(dish, radius * 0.03f);
        }
        p.Knob(x, y, radius * 0.18f, Material.Steel);
        using var mark = Paths.Parse("M0 -88L11 -66L-11 -66Z", x, y, radius / 100);
        p.Fill(mark, new(188, 44, 40));

        SKPoint Rim(float across, float outward, int tooth)
        {
            var (sin, cos) = MathF.SinCos((tooth + across) / Teeth * MathF.Tau);
            return new(x + sin * radius * outward, y - cos * radius * outward);
        }
    }
}
