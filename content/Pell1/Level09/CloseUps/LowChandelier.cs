using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09.CloseUps;

/// <summary>A ring with twelve bulbs. Two of them are loose, and somebody small holds on to a chain.</summary>
internal sealed class LowChandelier() : CloseUp(VillaLight.Hall)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, VillaMaterials.Paper, 190);
            foreach (var x in new[] { 90f, 630, 1170 })
                p.Line(630, -260, x, 400, Material.Brass.Color.Lit(-0.3f), 14);
            p.Put(new Prop(Monkey.Sitting(gaze: Gaze.Down)), 622, 352, 300);
            using (var ring = Paths.Make(b =>
            {
                b.AddOval(new SKRect(60, 320, 1200, 640));
                b.AddOval(new SKRect(130, 360, 1130, 590));
            }, SKPathFillType.EvenOdd))
                p.Form(ring, Material.Brass with { Gloss = 1 }, 14, 18);
            foreach (var i in new[] { 0, 1, 2, 3, 4, 5, 6, 7, 8, 11 })
                Bulb(p, i);
        });
        s.Apart("loose-bulbs", p =>
        {
            Bulb(p, 9);
            Bulb(p, 10);
        });
    }

    private static void Bulb(Painter p, int number)
    {
        var (sin, cos) = MathF.SinCos((number + 0.5f) / 12 * MathF.Tau);
        var isLoose = number is 9 or 10;
        using (p.At(630 - cos * 540, 476 - sin * 138, isLoose ? number == 9 ? -16 : 18 : 0, 1.15f + sin * -0.2f))
            VillaThings.Bulb(p);
    }
}
