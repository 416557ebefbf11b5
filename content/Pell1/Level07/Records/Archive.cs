using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>What holds the records of thirty years of sleep.</summary>
internal static class Archive
{
    private static readonly Material Sage = ClinicLight.Enamelled(new(124, 148, 116)), Label = Makings.Glaze(new(222, 208, 172));

    private static readonly SKColor[] Cloths =
        [new(172, 84, 64), new(198, 154, 84), new(72, 118, 122), new(190, 172, 132), new(112, 126, 82), new(128, 84, 108)];

    private static readonly Sculpture[] Files = [.. Cloths.Select(colour => new Sculpture(c =>
    {
        var cloth = new Material(colour, Grain.Cloth, 0.8f, 0.3f);
        c.Block(cloth, new(0, -13, 0), new(17, 26, 22), 1);
        c.Block(cloth.Lit(-0.3f), new(0, -13, 10.4f), new(15, 24, 1.6f), 0.6f);
        c.Block(Label, new(0, -17.6f, 11.2f), new(11, 9, 0.8f), 0.3f);
        foreach (var (y, wide) in new[] { (-19.4f, 7f), (-16.4f, 5) })
            c.Block(Makings.Dark, new(0, y, 11.7f), new(wide, 0.8f, 0.3f), 0.1f);
        c.Ring(Material.Brass, new(0, -6.4f, 11.2f), 2.4f, 0.7f);
    }))];

    public static Sculpture File(int number) => Files[number % Files.Length];

    public static Sculpture Desk { get; } = ClinicFittings.Desk(Material.Mahogany.Lit(0.14f), Material.Mahogany.Lit(0.24f), 106);

    /// <summary>Five drawers on rails.</summary>
    public static Sculpture Cabinet { get; } = new(c =>
    {
        c.Block(Sage, new(0, -101, 0), new(72, 194, 24), 2.4f);
        for (var i = 0; i < 5; i++)
        {
            c.Drawer(Sage.Lit(0.06f), new(0, -24 - i * 38.4f, 12), 64, 35, 0, knobs: 0);
            if (i == 4)
                continue;
            c.Block(Label, new(0, -32 - i * 38.4f, 15), new(18, 8, 1), 0.4f);
            c.Bend(Material.Brass, 1.2f, 1.2f, 0, new(-9, -20 - i * 38.4f, 14), new(-8, -18 - i * 38.4f, 18),
                new(8, -18 - i * 38.4f, 18), new(9, -20 - i * 38.4f, 14));
        }
        foreach (var x in new[] { -25, 25 })
            c.Ball(Material.Brass, new(x, -4.6f, 8), 4.6f);
    });

    /// <summary>Somebody was going to put them back.</summary>
    public static Sculpture Trolley { get; } = new(c =>
    {
        foreach (var (x, z) in new[] { (-34, -14), (34, -14), (-34, 14), (34, 14) })
            c.Ball(Makings.Dark, new(x, -4, z), new Vector3(4, 4, 2.4f));
        c.Block(Material.Oak, new(0, -11, 0), new(84, 5, 38), 1.6f);
        c.Bend(Material.Brass, 1.4f, 1.4f, 0, new(-40, -12, -15), new(-48, -46, -15), new(-48, -46, 15), new(-40, -12, 15));
        foreach (var (i, x) in new[] { -30f, -11.5f, 7 }.Index())
            using (c.At(x, -13.5f, 0, i * 5 - 4))
                c.Put(File(i * 2 + 1));
        using (c.At(28, -13.5f, 0, 8))
            c.Put(ClinicItems.FilmTin(6));
        using (c.At(-2, -39.6f, 0, 12, 0, 0, 0.9f))
            c.Put(Finds.Mug);
    });

    public static Sculpture Blotter { get; } = new(c =>
    {
        c.Block(Material.Leather.Of(new(48, 92, 78)), new(0, -0.8f, 0), new(52, 1.6f, 37), 0.7f);
        c.Block(Material.Parchment.Of(new(204, 206, 184)), new(0, -1.6f, 0), new(45, 1, 34), 0.3f);
        foreach (var side in new[] { -1, 1 })
            c.Block(Material.Leather.Of(new(40, 78, 66)), new(side * 23, -2, 0), new(5, 1.6f, 37.2f), 0.5f);
        foreach (var (x, z, size) in new[] { (11f, 9f, 1.5f), (14, 6, 0.8f), (-14, -11, 1.1f) })          // ink, blotted
            c.Ball(Makings.Glaze(new(86, 92, 128)), new(x, -2.1f, z), new Vector3(size, 0.15f, size * 0.8f));
    });

    public static Sculpture CardInItsSleeve { get; } = new(c =>
    {
        c.Block(new(new(88, 62, 72), Grain.Leather, 1, 0.6f, 0.2f), new(0, -0.5f, 0), new(24, 1, 17), 0.5f);
        using (c.At(2.4f, -1.4f, 0, nod: -90))
            c.Cut(Makings.Cloth(new(214, 188, 126)) with { Grain = Grain.Paper }, "M-11 -7L12 -7L12 7L-11 7Z", 0.7f, 0.2f);
        for (var i = 0; i < 3; i++)
            c.Block(Makings.Glaze(new(126, 100, 66)), new(2.4f, -1.9f, i * 4.2f - 4.2f), new(18, 0.4f, 2.8f), 0.2f);
        c.Ring(Material.Brass, new(12, -2.1f, 0), 0.9f, 0.3f);
    });
}
