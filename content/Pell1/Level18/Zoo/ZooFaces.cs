using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>Six who have breakfast, on badges, keys and lists. Each is about 20 high and as wide, and looks at the reader.</summary>
internal static class ZooFaces
{
    private static readonly Material
        Grey = Glaze(new(146, 158, 186)), Flame = Glaze(new(238, 122, 142)), Coal = Glaze(new(62, 70, 96)), Snow = Glaze(new(234, 230, 222)), Sand = Glaze(new(240, 190, 98)),
        Rust = Glaze(new(190, 100, 46)), Leaf = Glaze(new(112, 164, 92)), Shell = Glaze(new(150, 108, 66)), Beak = Glaze(new(238, 162, 52));

    public static Sculpture Elephant { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Grey.Lit(-0.1f), new(side * 9, -12, -1), new Vector3(5.4f, 7.6f, 1.6f));
            c.Ball(Flame.Lit(0.3f), new(side * 9.4f, -11.6f, 0.2f), new Vector3(3.6f, 5.6f, 1));
        }
        c.Ball(Grey, new(0, -12, 0), new Vector3(7, 7.2f, 5));
        c.Bend(Grey, 2.6f, 1.5f, 1, new(0, -9, 4), new(0, -4.6f, 6), new(2.4f, -1.6f, 6), new(5.4f, -3, 6));
        Eyes(c, 3.2f, -13.4f, 4.2f);
    });

    public static Sculpture Flamingo { get; } = new(c =>
    {
        c.Ball(Flame, new(-3, -5, -1), new Vector3(8, 5, 4));
        c.Bend(Flame, 1.7f, 1.3f, 1, new(2, -5, 0), new(6.4f, -9, 0), new(1, -13, 0), new(3.4f, -17.6f, 0));
        c.Ball(Flame, new(4.4f, -17.4f, 0.4f), new Vector3(3, 2.6f, 2.4f), 0.6f);
        c.Bend(Snow, 1.5f, 1.2f, 0, new(6.8f, -17.4f, 0.6f), new(9.4f, -16.4f, 0.6f));
        c.Bend(Coal, 1.2f, 0.6f, 0, new(9.4f, -16.4f, 0.6f), new(10, -14, 0.6f));
        c.Ball(Coal, new(4.8f, -18, 2.8f), 0.7f);
        c.Ball(Flame.Lit(0.24f), new(-5, -5.4f, 2), new Vector3(5.4f, 3, 1.6f));
    });

    public static Sculpture Penguin { get; } = new(c =>
    {
        c.Ball(Coal, new(0, -9, 0), new Vector3(7, 9, 4.4f));
        c.Ball(Snow, new(0, -7, 2), new Vector3(4.8f, 6.4f, 3.2f));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Snow, new(side * 2.2f, -13, 3), new Vector3(2.2f, 2.4f, 1.4f));
            c.Ball(Coal.Lit(0.08f), new(side * 7.4f, -8, 0), new Vector3(1.6f, 5.4f, 2));
            c.Ball(Beak, new(side * 2.8f, -0.6f, 2.6f), new Vector3(2.4f, 1, 2));
        }
        Eyes(c, 2, -13, 4.3f);
        c.Ball(Beak, new(0, -11, 4.8f), new Vector3(1.6f, 1, 1.8f));
    });

    public static Sculpture Lion { get; } = new(c =>
    {
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            c.Ball(i % 2 == 0 ? Rust : Rust.Lit(0.12f), new(sin * 7.2f, -10 + cos * 7.2f, -1), new Vector3(3.2f, 3.2f, 2.4f));
        }
        c.Ball(Sand, new(0, -10, 1), new Vector3(6.6f, 6.4f, 3.6f));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Sand, new(side * 5.4f, -16, 1.4f), new Vector3(2, 2, 1.2f));
            c.Ball(Snow, new(side * 1.6f, -7.6f, 4.2f), new Vector3(2, 1.7f, 1.3f));
        }
        Eyes(c, 2.6f, -11.6f, 4.1f);
        c.Ball(Coal, new(0, -9, 5.2f), new Vector3(1.3f, 0.9f, 0.8f));
    });

    public static Sculpture Giraffe { get; } = new(c =>
    {
        c.Rod(Sand, 3.4f, 3, 0, new(0, 0, -1), new(0, -9, -1));
        foreach (var (x, y) in new[] { (-1.6f, -1.6f), (1.4f, -4.4f) })
            c.Ball(Rust, new(x, y, 1.8f), new Vector3(1.3f, 1.2f, 0.6f));
        c.Ball(Sand, new(0, -13, 0), new Vector3(5, 4.4f, 3.4f));
        c.Ball(Sand.Lit(0.24f), new(0, -9, 2), new Vector3(3.9f, 3.3f, 3), 0.8f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(Sand, 0.9f, 0.8f, 0, new(side * 2.2f, -16, 0), new(side * 2.7f, -19.6f, 0));
            c.Ball(Rust, new(side * 2.7f, -20, 0), 1.3f);
            using (c.At(side * 6.4f, -15, 0, roll: side * 24))
                c.Ball(Sand, default, new Vector3(2.8f, 1.3f, 0.9f));
            c.Ball(Rust, new(side * 1.2f, -9.4f, 4.9f), 0.5f);
        }
        Eyes(c, 3.1f, -13.4f, 2.9f);
    });

    public static Sculpture Tortoise { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            c.Ball(Leaf, new(side * 6.6f - 1, -1.6f, 2), new Vector3(2.6f, 1.8f, 2.4f));
        c.Ball(Shell, new(-1.4f, -5.4f, 0), new Vector3(8.8f, 6.8f, 5));
        foreach (var (x, y, size) in new[] { (-1.4f, -7.4f, 2.6f), (-6, -5, 2), (3, -4.6f, 2), (-3.6f, -3, 1.7f), (0.8f, -2.8f, 1.5f) })
            c.Ball(Shell.Lit(0.3f), c.Skin(new(-1.4f, -5.4f, 0), new(x + 1.4f, y + 5.4f, 5)), new Vector3(size, size * 0.9f, 0.6f));
        c.Rod(Leaf, 1.9f, 2, 0, new(5.6f, -4, 2), new(8.4f, -8, 3));
        c.Ball(Leaf, new(8.8f, -9.6f, 3.2f), new Vector3(3.2f, 2.9f, 2.8f), 0.6f);
        foreach (var x in new[] { 7.6f, 10.4f })
            c.Ball(Coal, new(x, -10.2f, 5.7f), 0.65f);
    });

    private static void Eyes(Clay c, float apart, float y, float z)
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Coal, new(side * apart, y, z), new Vector3(0.95f, 1.15f, 0.6f));
            c.Ball(Snow, new(side * apart - 0.3f, y - 0.4f, z + 0.5f), 0.3f);
        }
    }
}
