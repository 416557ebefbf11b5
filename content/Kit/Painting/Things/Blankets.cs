using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Woollen things that lie over others in a search, to be pulled aside.</summary>
public static class Blankets
{
    public static Painting Of(string name, SKColor wool, SKColor stripe) => Cutout.Of(name, 400, 300, p => p.PutAt(new Sculpture(c =>
    {
        var (cloth, bright) = (Makings.Cloth(wool), Makings.Cloth(stripe));
        for (var i = 0; i < 9; i++)              // it fell as it fell
        {
            var (sin, cos) = MathF.SinCos(i * 1.3f);
            using (c.At(i * 3.9f - 15.6f, -1.6f - sin, cos * 0.7f, 0, 0, cos * 10))
                c.Block(i % 4 == 1 ? bright : cloth.Lit(i % 2 * 0.04f), default, new(4.6f, 2.4f, 25), 1, i == 0 ? 0 : 1);
        }
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 8; i++)
                c.Rod(bright.Lit(i % 2 * 0.06f), 0.5f, 0.4f, 0, new(side * 17, -1, i * 3.2f - 11.2f), new(side * 20.6f, -0.4f, i * 3.2f - 11 + i % 3 * 0.6f));
    }).Seen(14, 52), 200, 154, 8.6f, Footing.Free), brightness: 0.7f);
}
