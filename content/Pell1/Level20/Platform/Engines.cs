using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>The six engines of the line. Each has the face of an animal, and pulls as much as it can.</summary>
internal static class Engines
{
    /// <summary>How they stand on the board of trains, and how many carriages each pulls.</summary>
    public static readonly (Action<Clay> Face, SKColor Colour, int Carriages)[] All =
        [(Hare, new(96, 156, 206), 2), (Toad, new(104, 160, 122), 1), (Heron, new(170, 186, 214), 5), (Mole, new(128, 104, 158), 4), (Otter, new(190, 128, 84), 6), (Snail, new(226, 112, 96), 7)];

    private static readonly Material Eye = Glaze(new(34, 34, 56)), Snow = Glaze(new(230, 226, 218)), Rose = Glaze(new(236, 130, 150)), Beak = Glaze(new(240, 172, 70)), Iron = new(new(74, 84, 120), Grain.Metal, 1, 0.4f, 0.4f);

    /// <summary>From the front: a boiler with a face, on a bumper. 20 wide, and as high without ears.</summary>
    public static Sculpture Front(int number) => new(c => Front(c, All[number].Colour, All[number].Face));

    /// <summary>Nobody's: it only says whether it is the first or the last to leave.</summary>
    public static Sculpture Numbered(int number) => new(c => Front(c, new(206, 206, 214), face => face.Raise(Eye, $"{number + 1}", new(0, 0.4f, 2), 10, 0.8f)));

    /// <summary>Somebody's, but his face lies under a lot of red.</summary>
    public static Sculpture Scribbled { get; } = new(c => Front(c, new(206, 206, 214), face =>
    {
        Material red = new(new(226, 58, 70), Grain.None);
        foreach (var roll in new[] { 20f, 110 })
            using (face.At(0, 0, 1.6f, roll: roll))
                face.Bend(red, 0.62f, 0.62f, 0, [.. Enumerable.Range(0, 11).Select(i => new Vector3((i % 2 * 2 - 1) * MathF.Sqrt(64 - MathF.Pow((i - 5) * 1.5f, 2)), (i - 5) * 1.5f, 0))]);
    }));

    private static void Front(Clay c, SKColor colour, Action<Clay> face)
    {
        var paint = Glaze(colour);
        c.Block(Iron, new(0, -2.4f, -2), new(19, 4, 8), 1.4f);
        foreach (var side in AnimalParts.Sides)
            c.Ball(Snow, new(side * 6.6f, -2.4f, 2.6f), new Vector3(2, 2, 1));
        using (c.At(0, -11, -4, 0, 90))
            c.Turned(paint, "M0 5L8.4 5L9 4L9 -4L7.6 -5.4L0 -5.6Z", 0.8f);
        c.Ring(paint.Lit(-0.25f), new(0, -11, 0.4f), 8.5f, 0.7f);
        using (c.At(0, -11, 1))
            face(c);
    }

    /// <summary>From the left: the engine, and its carriages behind it. A carriage is 7 long.</summary>
    public static Sculpture Train(int number) => new(c =>
    {
        var (_, colour, carriages) = All[number];
        var paint = Glaze(colour);
        using (c.At(0, 0, 2, scale: 0.62f))
            c.Put(Front(number));
        for (var i = 0; i < carriages; i++)
        {
            var x = 11.4f + i * 7.4f;
            c.Rod(Iron, 0.5f, 0.5f, 0, new(x - 4.6f, -2.2f, 0), new(x - 2.6f, -2.2f, 0));
            c.Block(paint.Lit(-0.04f), new(x, -4.8f, 0), new(6.2f, 6.6f, 4), 1);
            c.Block(Snow, new(x, -5.8f, 1.8f), new(4, 2.4f, 0.8f), 0.5f);
            foreach (var side in AnimalParts.Sides)
                c.Ball(Iron, new(x + side * 1.8f, -1, 1.4f), new Vector3(1, 1, 0.6f));
        }
    });

    private static void Eyes(Clay c, float apart, float y, float size = 1.3f, float z = 1)
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Eye, new(side * apart, y, z), new Vector3(size, size * 1.15f, 0.7f));
            c.Ball(Snow, new(side * apart - size * 0.3f, y - size * 0.4f, z + 0.6f), size * 0.3f);
        }
    }

    private static void Hare(Clay c)
    {
        foreach (var side in AnimalParts.Sides)
            using (c.At(side * 4, -7, -3, roll: side * 10))
            {
                c.Ball(Glaze(All[0].Colour), new(0, -7, 0), new Vector3(2.4f, 8, 1.6f));
                c.Ball(Rose, new(0, -7, 1.1f), new Vector3(1.3f, 6, 0.8f));
            }
        Eyes(c, 3.4f, -1.6f);
        c.Ball(Rose, new(0, 1.2f, 1.4f), new Vector3(1.2f, 0.9f, 0.8f));
        foreach (var side in AnimalParts.Sides)
            c.Ball(Snow, new(side * 1.7f, 3, 0.8f), new Vector3(2, 1.6f, 0.9f));
        c.Block(Snow, new(0, 5.2f, 0.9f), new(2.4f, 2.2f, 0.8f), 0.3f);
    }

    private static void Toad(Clay c)
    {
        var paint = Glaze(All[1].Colour);
        foreach (var side in AnimalParts.Sides)
            c.Ball(paint.Lit(0.06f), new(side * 5, -8, -2), new Vector3(4, 4, 3.4f));
        Eyes(c, 5, -8.4f, 1.8f, 1.4f);
        c.Bend(Eye, 0.6f, 0.6f, 0, new(-6, 0, 0.8f), new(-3, 2.2f, 1), new(0, 2.8f, 1), new(3, 2.2f, 1), new(6, 0, 0.8f));
        foreach (var side in AnimalParts.Sides)
            c.Ball(Rose, new(side * 5.4f, 2.6f, 0.5f), new Vector3(1.4f, 1, 0.5f));
    }

    private static void Heron(Clay c)
    {
        for (var i = 0; i < 3; i++)
            c.Bend(Snow, 1, 0.3f, 0, new(i - 1, -8, -2), new(2 + i * 2, -12 + i, -2), new(7 + i * 2, -13.4f + i * 2.4f, -2));
        Eyes(c, 4, -2.4f);
        c.Rod(Beak, 2.2f, 0.5f, 0, new(0, 0, 1), new(0, 9.4f, 6));
        foreach (var side in AnimalParts.Sides)
            c.Ball(Snow, new(side * 4.4f, 2.6f, 0.2f), new Vector3(2.4f, 2, 0.6f));
    }

    private static void Mole(Clay c)
    {
        Eyes(c, 2.8f, -3, 0.7f);
        c.Rod(Glaze(All[3].Colour.Lit(0.12f)), 3.4f, 2, 0, new(0, 1, 0), new(0, 0.4f, 4.6f));
        c.Ball(Rose, new(0, 0, 6.2f), new Vector3(2.2f, 1.8f, 1.5f));
        foreach (var side in AnimalParts.Sides)
            using (c.At(side * 7.6f, 6, 1))
                for (var i = 0; i < 4; i++)
                    c.Rod(Rose, 0.8f, 0.5f, i == 0 ? 0 : 0.4f, new(0, 0, 0), new(i * 1.4f - 2.1f, -3, 1));
    }

    private static void Otter(Clay c)
    {
        var paint = Glaze(All[4].Colour);
        foreach (var side in AnimalParts.Sides)
            c.Ball(paint.Lit(-0.12f), new(side * 7, -6.6f, -1.4f), new Vector3(2.2f, 2.2f, 1.2f));
        Eyes(c, 3.6f, -2.2f, 1.1f);
        c.Ball(Snow, new(0, 2.6f, 0.2f), new Vector3(5, 3.4f, 1.4f));
        c.Ball(Eye, new(0, 0.8f, 1.6f), new Vector3(1.8f, 1.2f, 0.8f));
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 3; i++)
                c.Rod(Eye, 0.22f, 0.14f, 0, new(side * 3, 2 + i, 1.4f), new(side * 9, 0.6f + i * 2, 1.6f));
    }

    private static void Snail(Clay c)
    {
        var paint = Glaze(All[5].Colour);
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(paint, 1, 0.8f, 0, new(side * 2.4f, -6, -2), new(side * 4, -11, -1.6f), new(side * 5.6f, -14, -1.2f));
            c.Ball(Snow, new(side * 5.6f, -15, -1), 1.9f);
            c.Ball(Eye, new(side * 5.4f, -15, 0.6f), 0.9f);
        }
        c.Bend(Beak, 1.1f, 0.9f, 0, [.. Enumerable.Range(0, 22).Select(i => new Vector3(MathF.Sin(i * 0.62f) * (6.4f - i * 0.28f), MathF.Cos(i * 0.62f) * (6.4f - i * 0.28f), 0.6f + i * 0.06f))]);
    }
}
