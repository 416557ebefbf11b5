using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What the catchers have left under the firs: a cage, a lamp, a table, and a winter that they have made themselves.</summary>
internal static class CageClay
{
    /// <summary>Of the cage: 250 wide, 214 deep, its bars 200 high on a floor of 24. Its front is at z = 107.</summary>
    public const float Wide = 250, Front = 107, Floor = 24;

    public static readonly Material
        Bar = new(new(222, 164, 62), Grain.Metal, 1, 0.5f, 0.4f), Plank = new(new(150, 108, 84), Grain.Wood), Sheet = new(new(146, 156, 180), Grain.Cloth, 1, 1.2f), Wool = new(new(226, 228, 230), Grain.Cloth, 1, 0.8f),
        Ground = new(new(92, 104, 104), Grain.Cloth, 1, 0.9f) { IsMatt = true }, Bamboo = new(new(214, 190, 106), Grain.Wood, 1, 0.4f, 0.2f);

    private static readonly SKColor Snow = new(228, 236, 244);

    /// <summary>All but its door. It has wheels, so that one can be sorry somewhere else, too.</summary>
    public static Sculpture Cage { get; } = new(c =>
    {
        for (var i = 0; i < 6; i++)
            c.Block(Plank.Lit(i % 3 * 0.05f - 0.05f), new(0, -16, -89 + i * 35.6f), new(Wide + 10, 14, 35), 1.4f);
        foreach (var side in AnimalParts.Sides)
            foreach (var z in new[] { -70f, 84 })
                using (c.At(side * 104, -11, z + 14))
                {
                    c.Ring(Makings.Dark, default, 13, 4.4f);
                    c.Ball(Bar, default, new Vector3(8, 8, 4));
                }
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 9; i++)
                c.Rod(Bar, 2.6f, 2.6f, 0, new(side * 122, -22, -104 + i * 26), new(side * 122, -224, -104 + i * 26));
        for (var i = 1; i < 11; i++)
            c.Rod(Bar.Lit(-0.1f), 2.6f, 2.6f, 0, new(-122 + i * 24.4f, -22, -104), new(-122 + i * 24.4f, -224, -104));
        foreach (var x in new[] { -122f, -94, -68, 68, 94, 122 })
            c.Rod(Bar, MathF.Abs(x) == 68 ? 4 : 2.8f, MathF.Abs(x) == 68 ? 4 : 2.8f, 0, new(x, -22, Front - 3), new(x, -224, Front - 3));
        foreach (var z in new[] { -104f, Front - 3 })
            c.Rod(Bar.Lit(0.1f), 4.4f, 4.4f, 0, new(-124, -224, z), new(124, -224, z));
        c.Block(Plank, new(0, -233, 0), new(Wide + 18, 12, 228), 2.4f);
        c.Block(Plank.Lit(0.1f), new(0, -241, 0), new(Wide - 10, 7, 190), 2.4f);
        c.Ring(Bar, new(0, -254, 0), 10, 3);
    });

    /// <summary>Between the two thick bars, with a latch that has never been shut.</summary>
    /// <param name="open">How far, in degrees.</param>
    public static Sculpture Door(float open = 0) => new(c =>
    {
        using var hinge = c.At(-62, 0, Front + 2, -open);
        for (var i = 0; i < 6; i++)
            c.Rod(Bar.Lit(0.08f), 2.8f, 2.8f, 0, new(2 + i * 23.6f, -26, 0), new(2 + i * 23.6f, -216, 0));
        foreach (var y in new[] { -27f, -120, -216 })
            c.Rod(Bar.Lit(0.16f), 3.6f, 3.6f, 0, new(0, y, 0), new(122, y, 0));
        c.Block(Steel.Lit(0.1f), new(112, -120, 5), new(26, 20, 6), 2);
        c.Ball(Makings.Dark, new(112, -119, 8), new Vector3(3, 4.4f, 1.4f));
        using (c.At(128, -120, 5, 0, 0, 34))                       // it hangs beside the eye that it belongs into
            c.Rod(Steel, 2, 1.6f, 0, default, new(0, 26, 0));
    });

    /// <summary>A cloth over all of it, a snowflake that somebody painted from memory, and a winter of cotton wool. The ring hangs at <see cref="Ring"/>.</summary>
    public static Sculpture Winter { get; } = new(c =>
    {
        var box = new Sculpture(b =>
        {
            b.Block(Sheet, new(0, -122, 2), new(Wide + 20, 244, 222), 9);
            b.Ball(Sheet, new(0, -246, 0), new Vector3(40, 14, 40), join: 26);
        });
        c.Cover(box, Sheet, Sheet.Lit(0.12f), -10, 5, 2.4f);
        c.Sign(new(Snow, Grain.Cloth), "snowflake-2", new(-8, -132, 119), 136, 5);
        for (var i = 0; i < 34; i++)
            c.Ball(Wool.Lit(i % 3 * 0.03f - 0.06f), new(-126 + i * 0.618f % 1 * 252, -250 - i % 3 * 5, 112 - i * 0.367f % 1 * 170), new Vector3(24 + i % 4 * 5, 11 + i % 3 * 3, 19), i == 0 ? 0 : 6);
        for (var i = 0; i < 12; i++)                               // of icing sugar
            using (c.At(-128 + i * 23, -246, 120))
                c.Turned(new(new(206, 226, 240), Grain.None, 1, 0, 0.8f), FormattableString.Invariant($"M0 0L5 0L0 {18 + i * 7 % 16}Z"), 0.4f);
    });

    /// <summary>Where the ring of the cloth is, seen from the middle of the cage's foot.</summary>
    public static Vector3 Ring { get; } = new(92, -226, 122);

    public static Sculpture RingOfTheCloth { get; } = new(c =>
    {
        c.Ring(Bar.Lit(0.1f), new(0, 8, 2), 8, 2);
        c.Block(Sheet.Lit(-0.24f), new(0, -3, 0), new(20, 14, 3), 2);
        c.Stitches(new(Snow, Grain.Cloth), 4, new(-8, -3, 2), new(8, -3, 2), 0.8f);
    });

    /// <summary>Hard and yellow, on a pole. 250 high.</summary>
    public static Sculpture Lamp { get; } = new(c =>
    {
        for (var i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3 + 0.5f);
            c.Rod(Steel.Lit(-0.1f), 3, 3, 0, new(sin * 42, 0, cos * 42), new(0, -70, 0));
        }
        c.Rod(Steel, 3.4f, 3, 0, new(0, -60, 0), new(0, -232, 0), new(16, -244, 0));
        using var head = c.At(22, -236, 0, 0, 0, -16);
        c.Turned(Glaze(new(206, 148, 44)), "M0 -18L8 -18L12 -10L26 6L23.6 6L10 -7L0 -9Z", 0.6f);
        c.Ball(new(new(255, 226, 140), Grain.None) { Glow = 1 }, new(0, 2, 0), 11);
    });

    /// <summary>Folds up, and would like to. 72 high, its top is 104 wide.</summary>
    public static Sculpture Table { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            foreach (var z in new[] { -20f, 20 })
                c.Rod(Steel, 2, 2, 0, new(side * 44, 0, z), new(side * -30, -69, z));
        for (var i = 0; i < 4; i++)
            c.Block(Plank.Lit(0.14f + i % 2 * 0.05f), new(0, -71, -22 + i * 14.7f), new(104, 4, 14.4f), 1);
    });

    public static Sculpture PlayingCards { get; } = new(c =>
    {
        for (var i = 0; i < 5; i++)
            using (c.At(i * 5 - 10, -0.2f - i * 0.12f, i % 2 * 2, i * 13 - 26, -90))
            {
                c.Block(Glaze(Cream), default, new(6, 9, 0.3f), 0.3f);
                c.Heart(Glaze(Red), new(0, 0, 0.3f), 2.4f);
            }
    });

    /// <summary>Tin, with a blue rim: the catchers drink out of what they clean their boots with.</summary>
    public static Sculpture TinMug { get; } = new(c =>
    {
        c.Turned(Glaze(new(118, 144, 122)), "M0 0L4 0L4.3 -8.4L0 -8.4Z", 0.4f);
        c.Turned(Makings.Dark, "M0 -1L3.7 -1L3.9 -9L0 -9Z", cut: true);
        c.Turned(new(new(84, 52, 42), Grain.None, 1, 0, 0.7f), "M0 -4L3.7 -4L3.7 -5.4L0 -5.4Z", 0.2f);
        c.Bend(Glaze(new(118, 144, 122)), 0.6f, 0.6f, 0, new(4, -7, 0), new(7, -5.4f, 0), new(4, -2, 0));
    });
}
