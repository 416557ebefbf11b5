using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    private void ToolRoomItems()
    {
        Item(Magnet, ToolFinds.Magnet);
        Item(GorillaTag, ToolFinds.GorillaTag, turn: 12);
        Item(BirdTag, ToolFinds.BirdTag, turn: 12);
        Item(OctopusTag, ToolFinds.OctopusTag, turn: 12);
        Item(LittleKey, ToolFinds.LittleKey, turn: 34);
        Item(OilCan, Finds.OilCan);
        Item(CatBrush, ToolFinds.CatBrush, turn: 40);
        Item(Screwdriver, ToolFinds.Screwdriver, turn: 40);
        Item(Pliers, ToolFinds.Pliers, turn: 34);
    }
}

/// <summary>What is found beside an empty crate.</summary>
internal static class ToolFinds
{
    private static readonly Material Card = new(new(226, 184, 122), Grain.Paper, 1, 0.9f), String = Cloth(new(214, 58, 56)), Ink = new(new(46, 36, 56), Grain.None), Blade = Steel.Of(new(186, 198, 216)),
        Yellow = Glaze(new(248, 200, 60)), Blue = Glaze(new(70, 118, 214)), Leash = Cloth(new(172, 138, 220)), Hair = Cloth(new(150, 150, 166));

    /// <summary>A horseshoe on a dog's leash, as long as an arm.</summary>
    public static Sculpture Magnet { get; } = new(c =>
    {
        c.Put(Finds.Magnet);
        c.Bend(Leash, 1, 1, 0, AnimalParts.Flow(new(0, -18, 0), new(1, -24, 0.6f), new(-4, -30, 1), new(0, -35, 0), new(5, -30, -1), new(1, -24, -0.6f)));
        c.Ring(Brass, new(0, -19.4f, 0), 1.7f, 0.5f);
    });

    public static Sculpture GorillaTag { get; } = Tag("gorilla", "C", new(new(244, 214, 130), Grain.None));

    public static Sculpture BirdTag { get; } = Tag("raven", "7", new(new(240, 140, 124), Grain.None));

    public static Sculpture OctopusTag { get; } = Tag("octopus", "8", new(new(140, 190, 214), Grain.None));

    /// <summary>Cardboard on red string: who it is, and one large sign. 19 high.</summary>
    public static Sculpture Tag(string animal, string sign, Material? field = null) => new(c =>
    {
        c.Cut(Card, "M-6 0L6 0L6 -13L3 -17L-3 -17L-6 -13Z", 0.8f, 0.5f);
        c.Block(field ?? White, new(0, -10.3f, 0.4f), new(10, 6.4f, 0.5f), 0.3f);
        c.Sign(Ink, animal, new(0, -10.3f, 0.7f), 6, 0.4f);
        c.Raise(Ink, sign, new(0, -0.9f, 0.5f), 7.6f, 0.4f);
        c.Ring(String, new(0, -14.9f, 0.4f), 1.1f, 0.36f);
        c.Bend(String, 0.32f, 0.32f, 0, new(0, -15, 0.7f), new(-1.6f, -18.4f, 0.6f), new(0.2f, -21.4f, 0), new(1.7f, -18.2f, -0.4f), new(0.2f, -15, -0.3f));
    });

    /// <summary>Tiny, on a ribbon that somebody has chewed in his dreams.</summary>
    public static Sculpture LittleKey { get; } = new(c =>
    {
        var brass = Material.Brass.Lit(0.14f);
        c.Rod(brass, 0.8f, 0.7f, 0, new(0, -8, 0), new(0, -0.5f, 0));
        c.Block(brass, new(1.6f, -1.2f, 0), new(2.6f, 1.1f, 0.9f), 0.2f);
        c.Block(brass, new(1.3f, -3.1f, 0), new(2, 1.1f, 0.9f), 0.2f);
        using (c.At(0, -10.4f, 0))
            for (var i = 0; i < 3; i++)
                using (c.At(0, 0, 0, roll: i * 120 + 60))
                    c.Ring(brass, new(0, 1.5f, 0), 1.5f, 0.6f);
        c.Bend(Leash, 0.9f, 0.8f, 0, AnimalParts.Flow(new(0, -13, 0.4f), new(-3, -16, 0.8f), new(-7, -14, 0.4f), new(-9, -9, 0.6f)));
        c.Bend(Leash.Lit(0.1f), 0.9f, 0.7f, 0, AnimalParts.Flow(new(0, -13, 0.4f), new(4, -16.6f, 0.4f), new(8, -15, 0.8f), new(9, -10, 0.4f)));
        foreach (var (x, y) in new[] { (-9f, -8.4f), (9.2f, -9.2f) })
            for (var i = 0; i < 3; i++)
                c.Rod(Leash.Lit(0.2f), 0.24f, 0.14f, 0, new(x, y, 0.5f), new(x + i * 1.1f - 1.1f, y + 2 + i % 2 * 0.8f, 0.5f));
    });

    /// <summary>Soft bristles, and a good part of a grey cat.</summary>
    public static Sculpture CatBrush { get; } = new(c =>
    {
        var wood = Oak.Lit(0.16f);
        c.Cut(wood, "M0 1C-2 1 -2.4 -2 -1.9 -6C-1.7 -8 -4.4 -9.4 -4.8 -13C-5 -18 -2.6 -20.6 0 -20.6C2.6 -20.6 5 -18 4.8 -13C4.4 -9.4 1.7 -8 1.9 -6C2.4 -2 2 1 0 1Z", 2, 0.9f);
        c.Ball(Glaze(new(236, 120, 140)), new(0, -14, 1), new Vector3(3.9f, 5.6f, 1));
        for (var i = 0; i < 30; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var from = new Vector3(sin * MathF.Sqrt(i / 30f) * 3.4f, -14 + cos * MathF.Sqrt(i / 30f) * 5, 1.6f);
            c.Rod(White, 0.2f, 0.16f, 0, from, from + new Vector3(0, 0, 2.4f));
        }
        for (var i = 0; i < 7; i++)
            c.Bend(Hair.Lit(i % 3 * 0.12f), 0.34f, 0.16f, 0, new(-3.4f + i, -18 + i % 3, 3.4f), new(-1 + i * 0.4f, -15 + i % 2 * 2, 4.8f), new(3 - i * 0.8f, -13 + i % 4, 4), new(-2 + i, -9.4f - i % 2, 3.6f));
        c.Ring(String, new(0, -0.4f, 0), 0.9f, 0.3f);
    });

    public static Sculpture Screwdriver { get; } = new(c =>
    {
        c.Rod(Blade, 0.9f, 0.9f, 0, new(0, -12, 0), new(0, -2.6f, 0));
        c.Block(Blade.Lit(0.1f), new(0, -1.4f, 0), new(2.4f, 3, 0.7f), 0.3f);
        c.Turned(Yellow, "M0 -11.4L2 -11.6L2.3 -14L3 -16C3.2 -19 3 -22 2.4 -23.6C1.6 -24.8 0 -25 0 -25Z", 0.5f);
        c.Hoop(Glaze(new(70, 64, 90)), -13, 2.1f, 0.5f);
        for (var i = 0; i < 6; i++)
            using (c.At(0, 0, 0, i * 60))
                c.Rod(Yellow.Lit(-0.16f), 0.5f, 0.5f, 0, new(0, -16.4f, 2.9f), new(0, -22, 2.7f));
    });

    /// <summary>They look as if they were singing.</summary>
    public static Sculpture Pliers { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Blue, 1.5f, 1.3f, 0, new(side * 1.8f, -10, side * 0.3f), new(side * 4.4f, -6, 0), new(side * 4.2f, -1, 0), new(side * 3.2f, 4, 0));
            c.Bend(Blade, 1.6f, 0.8f, 0, new(side * 1.4f, -10.6f, 0), new(-side * 2.4f, -14, 0), new(-side * 2, -18, 0), new(-side * 0.7f, -21, 0));
        }
        c.Ball(Blade.Lit(0.12f), new(0, -11.6f, 0.6f), new Vector3(2.5f, 2.5f, 1.8f));
        c.Ball(Blade.Lit(-0.3f), new(0, -11.6f, 2.2f), new Vector3(0.9f, 0.9f, 0.4f));
    });
}
