using System.Numerics;

namespace BrindleCove.Content.Kit;

/// <summary>A ship of the desert with one hump, long lashes and a dry mouth.</summary>
public static class Camel
{
    private static readonly Material
        Coat = new(new(214, 156, 92), Grain.Cloth, 1, 1), Wool = new(new(166, 104, 62), Grain.Cloth, 1, 1.3f), Saddle = new(new(186, 50, 52), Grain.Cloth),
        Tassel = new(new(64, 162, 164), Grain.Cloth), Nose = new(new(232, 186, 140), Grain.None);

    /// <summary>It would like a word about water.</summary>
    public static Sculpture Thirsty { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Leg(Coat, Wool, 7, new(side * 8, -68, 24), new(side * 9, 0, 26), 1);
            c.Leg(Coat, Wool, 7.4f, new(side * 8, -68, -26), new(side * 9, 0, -27), -4);
            c.Ball(Wool, new(side * 9, -34, 25), new Vector3(6.4f, 6, 6.6f));
        }
        Body(c);
    });

    /// <summary>Not one step more.</summary>
    public static Sculpture LyingDown { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Coat, 7.4f, 5, 0, new(side * 9, -22, 22), new(side * 13, -7, 38), new(side * 13, -5, 14));
            c.Bend(Coat, 8.4f, 5, 0, new(side * 10, -24, -28), new(side * 15, -8, -8), new(side * 15, -5, -34));
        }
        using (c.At(0, 52, 0))
            Body(c);
    });

    private static void Body(Clay c)
    {
        c.Bend(Coat, 17, 16, 0, new(0, -74, -26), new(0, -76, 0), new(0, -76, 24));
        c.Ball(Coat, new(0, -96, -4), new Vector3(14, 20, 18), join: 9);
        c.Ball(Wool, new(0, -108, -4), new Vector3(10.4f, 11, 12), join: 2);
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Saddle, new(side * 14.6f, -80, -4), new Vector3(4.4f, 15, 15));
            c.Ball(Tassel, new(side * 18, -68, 6), 2.6f);
            c.Ball(Tassel, new(side * 18, -68, -14), 2.6f);
        }
        c.Bend(Coat, 3, 1.6f, 2, new(0, -82, -40), new(0, -70, -47), new(3, -56, -46));
        c.Ball(Wool, new(3, -54, -46), new Vector3(3, 5, 3), join: 1);
        c.Bend(Coat, 12, 7.4f, 6, new(0, -78, 30), new(0, -74, 50), new(0, -92, 62), new(0, -116, 64));
        for (var i = 0; i < 5; i++)
            c.Ball(Wool.Lit(i % 2 * 0.06f), new(0, -66 - i * 5.4f + i * i * 0.5f, 44 + i * 4.4f), new Vector3(6.4f, 6, 5), i == 0 ? 0 : 2);
        using var head = c.At(0, -124, 68, 0, 4);
        c.Ball(Coat, default, new Vector3(9.6f, 10, 11));
        c.Ball(Coat, new(0, 5, 13), new Vector3(8.4f, 7.4f, 11), join: 6);
        c.Ball(Nose, new(0, 4, 21), new Vector3(6.4f, 5, 4), join: 2);
        c.Ball(Wool, new(0, -9, -3), new Vector3(7, 5, 6.4f), join: 2);
        c.Ball(AnimalParts.Tongue, new(3.6f, 12, 21), new Vector3(3, 6.4f, 1.6f));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(AnimalParts.Black, new(side * 2.6f, 2.4f, 24.6f), new Vector3(0.9f, 1.4f, 0.6f));
            c.Feather(Coat, new(side * 7, -7, -3), new(side * 14, -14, -5), new(0, 0, 1), 3.4f);
        }
        c.Eyes(0.86f, -2, 2.7f, AnimalParts.White);
        foreach (var side in AnimalParts.Sides)       // lids that have seen a lot of sand
            c.Bend(Wool, 2, 1.7f, 0, [.. new[] { 0.5f, 0.86f, 1.3f }.Select(x => c.Skin(new(0, -4.6f, 0), new(side * x, 0, 1)))]);
    }
}
