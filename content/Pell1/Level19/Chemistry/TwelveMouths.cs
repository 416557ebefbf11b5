using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>Who is fed here, from the top of the dial clockwise. Each is about 18 across, with its middle there, and looks at the reader.</summary>
internal static class TwelveMouths
{
    public static readonly string[] Names = ["owl", "dog", "horse", "hare", "mouse", "goat", "hedgehog", "cat", "cow", "duck", "bat", "pig"];

    private static readonly Material
        Coal = Glaze(new(50, 46, 66)), Snow = Glaze(new(238, 232, 222)), Rose = Glaze(new(238, 150, 164)), Beak = Glaze(new(244, 156, 46)), Horn = Glaze(new(206, 182, 140));

    private static readonly Action<Clay>[] Faces = [Owl, Dog, Horse, Hare, Mouse, Goat, Hedgehog, Cat, Cow, Duck, Bat, Pig];

    public static Sculpture[] All { get; } = [.. Faces.Select(face => new Sculpture(face))];

    private static void Owl(Clay c)
    {
        var brown = Glaze(new(158, 108, 70));
        c.Ball(brown, default, new Vector3(8, 7.6f, 5));
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(brown, 2.2f, 0.6f, 1, new(side * 5, -5, 0), new(side * 7, -10.4f, 0));
            c.Ball(Snow, new(side * 3.3f, -0.8f, 3.6f), new Vector3(3.7f, 3.9f, 1.6f));
            c.Ball(Coal, new(side * 2.9f, -0.8f, 5), new Vector3(1.8f, 2, 0.8f));
            c.Ball(Snow, new(side * 2.3f, -1.5f, 5.8f), 0.5f);
        }
        c.Ball(Beak, new(0, 2.6f, 5.2f), new Vector3(1.4f, 2.2f, 1.4f));
    }

    private static void Dog(Clay c)
    {
        var tan = Glaze(new(222, 168, 104));
        Head(c, tan, 6.8f, 7);
        foreach (var side in AnimalParts.Sides)
            using (c.At(side * 7.4f, -1, 0.6f, roll: side * -14))
                c.Ball(Glaze(new(138, 84, 52)), default, new Vector3(2.7f, 6, 2));
        c.Ball(Snow, new(0, 3, 3.8f), new Vector3(4, 3.2f, 2.6f));
        c.Ball(Coal, new(0, 1.2f, 6.2f), new Vector3(1.7f, 1.2f, 1));
        c.Ball(Rose, new(0, 5.8f, 4.8f), new Vector3(1.5f, 2, 0.8f));
        Eyes(c, 2.9f, -1.6f);
    }

    private static void Horse(Clay c)
    {
        var bay = Glaze(new(164, 92, 56));
        Head(c, bay, 5, 6.4f);
        c.Ball(bay.Lit(0.2f), new(0, 5.4f, 2.2f), new Vector3(4.6f, 3.9f, 4), 1.6f);
        c.Ball(Snow, new(0, -1, 4.5f), new Vector3(1.1f, 4.6f, 0.8f));
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(bay, 1.7f, 0.7f, 0.6f, new(side * 3.4f, -5, 0), new(side * 4.6f, -10, 0));
            c.Ball(Coal, new(side * 1.8f, 6, 5.8f), new Vector3(0.7f, 0.9f, 0.5f));
        }
        for (var i = 0; i < 3; i++)
            c.Rod(Coal, 1.4f, 0.7f, 0, new(i - 1, -7.4f, 1.4f), new((i - 1) * 1.7f + 0.8f, -3.4f, 4.6f));
        Eyes(c, 3.3f, -0.6f);
    }

    private static void Hare(Clay c)
    {
        var sand = Glaze(new(196, 168, 142));
        using var lower = c.At(0, 3, 0);
        Head(c, sand, 6, 6);
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(sand, 2, 1.4f, 0.6f, new(side * 2.6f, -4, -0.6f), new(side * 4, -13.4f, -0.6f));
            c.Rod(Rose, 0.9f, 0.7f, 0, new(side * 2.9f, -6.4f, 0.9f), new(side * 3.9f, -12.8f, 0.6f));
            c.Ball(Snow, new(side * 1.6f, 2.2f, 4.2f), new Vector3(2.1f, 1.7f, 1.5f));
        }
        c.Ball(Rose, new(0, 0.6f, 5.4f), new Vector3(1, 0.8f, 0.7f));
        c.Block(Snow.Lit(0.1f), new(0, 4.4f, 4.6f), new(2.4f, 2.6f, 0.9f), 0.3f);
        Eyes(c, 2.8f, -1.4f);
    }

    private static void Mouse(Clay c)
    {
        var grey = Glaze(new(154, 158, 176));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(grey, new(side * 6.4f, -4.8f, -1), new Vector3(4.7f, 4.7f, 1.4f));
            c.Ball(Rose, new(side * 6.4f, -4.8f, 0), new Vector3(3.3f, 3.3f, 0.9f));
        }
        Head(c, grey, 5.4f, 5.6f);
        c.Ball(grey.Lit(0.16f), new(0, 2.8f, 3.2f), new Vector3(2.9f, 2.5f, 3.2f), 0.8f);
        c.Ball(Rose, new(0, 2, 6.6f), 1.2f);
        Whiskers(c, 3.2f);
        Eyes(c, 2.5f, -0.8f);
    }

    private static void Goat(Clay c)
    {
        Head(c, Snow, 5, 6.6f);
        c.Ball(Snow.Lit(-0.08f), new(0, 4.4f, 2.6f), new Vector3(3.6f, 3, 3), 1.2f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Horn, 1.6f, 0.6f, 0, new(side * 2.2f, -5, 0), new(side * 3.6f, -9.4f, -0.6f), new(side * 7, -10.4f, -1));
            using (c.At(side * 6.8f, -1.6f, 0, roll: side * 20))
                c.Ball(Snow.Lit(-0.14f), default, new Vector3(3, 1.5f, 1));
            c.Ball(Coal, new(side * 1.2f, 4, 5.4f), 0.5f);
        }
        c.Rod(Horn.Lit(0.2f), 1.6f, 0.4f, 0, new(0, 6.6f, 3), new(0.6f, 11, 3));
        Eyes(c, 2.7f, -1.4f);
    }

    private static void Hedgehog(Clay c)
    {
        for (var i = 0; i < 30; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 15);
            var far = i < 15 ? 8.6f : 7;
            c.Rod(Glaze(i % 2 == 0 ? new(112, 80, 66) : new(150, 112, 86)), 1.5f, 0.3f, 0, new(sin * 4, -cos * 4, i < 15 ? -1.4f : 1), new(sin * far, -cos * far, i < 15 ? -1.4f : 1.6f));
        }
        Head(c, Glaze(new(232, 202, 160)), 5.2f, 5);
        c.Rod(Glaze(new(232, 202, 160)), 2.4f, 1.3f, 0.8f, new(0, 1.4f, 3), new(0, 1.6f, 7));
        c.Ball(Coal, new(0, 1.4f, 8), 1.3f);
        Eyes(c, 2.5f, -1);
    }

    private static void Cat(Clay c)
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(Coal, 2.8f, 0.5f, 0, new(side * 4.4f, -4, 0), new(side * 6.4f, -10, 0));
            c.Rod(Rose, 1.4f, 0.3f, 0, new(side * 4.6f, -4.8f, 1.7f), new(side * 6, -8.6f, 0.9f));
        }
        Head(c, Coal.Lit(0.06f), 7.2f, 6.4f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Glaze(new(250, 214, 80)), new(side * 3, -0.8f, 4.2f), new Vector3(1.8f, 1.7f, 1));
            c.Ball(Coal, new(side * 3, -0.8f, 5.1f), new Vector3(0.5f, 1.4f, 0.4f));
        }
        c.Ball(Rose, new(0, 1.9f, 5.3f), new Vector3(1.1f, 0.8f, 0.7f));
        Whiskers(c, 3);
    }

    private static void Cow(Clay c)
    {
        Head(c, Snow, 6, 6.6f);
        c.Ball(Coal, new(3, -2.2f, 2.6f), new Vector3(3.1f, 3.6f, 2.4f));
        c.Ball(Rose, new(0, 4.6f, 2.6f), new Vector3(5.2f, 3.3f, 3.2f));
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(Horn, 1.3f, 0.5f, 0, new(side * 3.6f, -5, 0), new(side * 6, -7, 0), new(side * 6, -9.6f, 0));
            using (c.At(side * 7.8f, -2.4f, 0, roll: side * 14))
                c.Ball(side > 0 ? Coal : Snow.Lit(-0.1f), default, new Vector3(3, 1.7f, 1));
            c.Ball(Coal, new(side * 2, 4.2f, 5.6f), new Vector3(0.8f, 1, 0.5f));
        }
        Eyes(c, 3, -1.6f, Snow);
    }

    private static void Duck(Clay c)
    {
        var yellow = Glaze(new(250, 208, 62));
        Head(c, yellow, 6.8f, 6.8f);
        for (var i = -1; i <= 1; i++)
            c.Rod(yellow, 1, 0.4f, 0.4f, new(i, -6, 0), new(i * 2.4f, -9.6f, 0));
        c.Ball(Beak, new(0, 1.8f, 5), new Vector3(5, 1.5f, 3));
        c.Ball(Beak.Lit(-0.16f), new(0, 3.4f, 4.6f), new Vector3(4, 1.2f, 2.4f));
        Eyes(c, 3, -1.8f);
    }

    private static void Bat(Clay c)
    {
        var plum = Glaze(new(124, 84, 150));
        foreach (var side in AnimalParts.Sides)
        {
            c.Cut(plum.Lit(-0.24f), side < 0 ? "M-3 -2L-11 -6L-10.4 0L-8 -0.6L-7.4 4L-5 2.4L-3 5Z" : "M3 -2L11 -6L10.4 0L8 -0.6L7.4 4L5 2.4L3 5Z", 1, 0.3f);
            c.Rod(plum, 2.6f, 0.5f, 0, new(side * 3.2f, -4, 0), new(side * 4.8f, -10.6f, 0));
            c.Rod(Rose, 1.3f, 0.3f, 0, new(side * 3.4f, -4.6f, 1.6f), new(side * 4.6f, -9, 0.9f));
        }
        Head(c, plum, 5.6f, 5.6f);
        c.Ball(Rose, new(0, 1, 5), new Vector3(1.5f, 1.1f, 0.8f));
        foreach (var side in AnimalParts.Sides)
            c.Rod(Snow, 0.6f, 0.15f, 0, new(side * 1.3f, 2.8f, 4.7f), new(side * 1.3f, 5, 4.7f));
        Eyes(c, 2.5f, -1.2f);
    }

    private static void Pig(Clay c)
    {
        foreach (var side in AnimalParts.Sides)
            c.Rod(Rose.Lit(-0.1f), 2.7f, 0.8f, 0, new(side * 4.6f, -4.4f, 1), new(side * 7.8f, -7, 2.4f));
        Head(c, Rose.Lit(0.1f), 7.4f, 6.8f);
        using (c.At(0, 1.8f, 4.6f, nod: 90))
            c.Turned(Rose.Lit(-0.04f), "M0 1L3.3 1L3.3 -1.8L0 -1.8Z", 0.6f);
        foreach (var side in AnimalParts.Sides)
            c.Ball(Coal, new(side * 1.2f, 1.8f, 6.6f), new Vector3(0.6f, 0.95f, 0.4f));
        Eyes(c, 3.4f, -2);
    }

    private static void Head(Clay c, Material fur, float wide, float high) => c.Ball(fur, default, new Vector3(wide, high, 4.8f));

    private static void Eyes(Clay c, float apart, float y, Material? ring = null)
    {
        foreach (var side in AnimalParts.Sides)
        {
            if (ring is { } white)
                c.Ball(white, new(side * apart, y, 4.3f), new Vector3(1.6f, 1.8f, 0.9f));
            c.Ball(Coal, new(side * apart, y, ring is null ? 4.4f : 5), new Vector3(1.05f, 1.25f, 0.7f));
            c.Ball(Snow, new(side * apart - 0.35f, y - 0.45f, ring is null ? 5 : 5.6f), 0.36f);
        }
    }

    private static void Whiskers(Clay c, float y)
    {
        foreach (var side in AnimalParts.Sides)
            for (var i = -1; i <= 1; i += 2)
                c.Rod(Snow, 0.2f, 0.12f, 0, new(side * 2.4f, y, 5), new(side * 8.4f, y + i * 1.1f, 4.4f));
    }
}
