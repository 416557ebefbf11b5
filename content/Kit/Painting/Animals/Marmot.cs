using System.Numerics;

namespace BrindleCove.Content.Kit;

/// <summary>Round, well fed, and always there first. From its seat to its ears 52.</summary>
public static class Marmot
{
    private static readonly Material
        Fur = new(new(158, 108, 66), Grain.Cloth, 1, 1.3f), Belly = new(new(222, 176, 116), Grain.Cloth, 1, 1), Dark = new(new(92, 62, 50), Grain.Cloth, 1, 1),
        Nose = new(new(58, 42, 46), Grain.None, 1, 0, 0.5f), Tooth = new(new(250, 236, 196), Grain.None, 1, 0, 0.3f);

    /// <summary>Its arms lie on a rim, 30 above its seat.</summary>
    public static Sculpture AtTheRim { get; } = Of(new(-11, -31, 15), new(11, -31, 15), hasFeet: false);

    /// <summary>It has moved, for it was asked.</summary>
    public static Sculpture Waving { get; } = Of(new(-18, -46, 6), new(8, -18, 12));

    private static Sculpture Of(Vector3 left, Vector3 right, bool hasFeet = true) => new(c =>
    {
        c.Ball(Fur, new(0, -14, 0), new Vector3(15, 14, 13));
        c.Ball(Fur, new(0, -26, 0), new Vector3(11.4f, 12, 10), join: 5);
        c.Ball(Belly, new(0, -17, 5), new Vector3(10.6f, 13, 9.6f), join: 1);
        c.Bend(Dark, 4, 2.4f, 2, new(0, -6, -11), new(8, -3, -17), new(16, -4, -18));
        foreach (var side in AnimalParts.Sides)
        {
            if (hasFeet)
                c.Ball(Dark, new(side * 8, -2.4f, 10), new Vector3(4.4f, 2.4f, 6.4f));
            var paw = side < 0 ? left : right;
            c.Bend(Fur, 4.4f, 3.2f, 0, new(side * 8, -30, 2), Vector3.Lerp(new(side * 15, -26, 4), paw, 0.4f), paw);
            c.Ball(Dark, paw, new Vector3(3.8f, 3.2f, 3.8f), join: 1);
        }
        using var head = c.At(0, -42, 3, 0, 4);
        c.Ball(Fur, default, new Vector3(10.4f, 9.4f, 9.6f));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Belly, new(side * 5, 3.4f, 5), new Vector3(5.4f, 4.4f, 4.6f), join: 2);
            c.Ball(Fur, new(side * 8, -7.4f, -1), new Vector3(3, 3, 2), join: 0.8f);
        }
        c.Ball(Dark, new(0, -6, 3), new Vector3(6, 4, 5.4f), join: 1.6f);
        c.Ball(Nose, new(0, 0, 9.8f), new Vector3(2.2f, 1.6f, 1.3f));
        foreach (var side in AnimalParts.Sides)
            c.Block(Tooth, new(side * 1, 5.4f, 9.2f), new(1.8f, 3.6f, 1), 0.4f);
        c.Eyes(0.56f, -2.4f, 1.6f);
    });
}
