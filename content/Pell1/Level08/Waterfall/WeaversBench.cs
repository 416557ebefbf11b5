using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>A bottom without a rim, and hoops on the wall.</summary>
internal sealed class WeaversBench() : CloseUp(GardenLight.Waterfall)
{
    public static readonly SKRectI Hoop = SKRectI.Create(300, 180, 660, 520);

    public static readonly (int X, int Y)[] Hoops = [(150, 190), (1110, 230), (1130, 640)];

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Ash.Lit(-0.04f), 142);
            using (var bottom = Paths.Oval(new SKRect(360, 220, 900, 660)))
            {
                p.Form(bottom, new(new(178, 176, 104), Grain.Cloth), 10, 16);
                using (p.Inside(bottom))
                    for (var i = 0; i < 14; i++)
                        for (var k = 0; k < 12; k++)
                            p.Form(Paths.Rect(350 + i * 42 + k % 2 * 21, 214 + k * 38, 38, 32), new(new SKColor(196, 190, 112).Lit((i + k) % 2 * 0.16f - 0.08f), Grain.None), 10);
            }
            foreach (var (x, y) in Hoops)
                using (var hoop = Paths.Circle(x, y, 110))
                {
                    p.Line(hoop, new(74, 56, 46), 19);
                    p.Line(hoop, Ash.Color.Lit(0.1f), 13);
                }
        });
        s.Apart("bench-vine", p => p.Put(TunnelThings.Vine, 630, 710, 540, Footing.Lying));
    }
}
