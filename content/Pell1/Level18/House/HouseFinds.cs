using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private void HouseItems()
    {
        Item(Jackfruit, HouseFinds.Jackfruit);
        Item(Whisk, HouseFinds.Whisk, turn: 40);
        Item(Bowl, HouseFinds.Bowl.Seen(-14, 24));
        Item(Drumstick, HouseFinds.Drumstick, turn: 40);
        Item(Ladder, HouseFinds.Ladder.Seen(-20, 10), turn: 34);
        Item(Bamboo, HouseFinds.Bamboo, turn: 42);
        Item(WholeLadder, HouseFinds.WholeLadder.Seen(-20, 10), turn: 34);
        Item(Knife, HouseFinds.Knife, turn: 40);
        Item(Pulp, HouseFinds.Pulp, turn: 12);
        Item(Lantern, HouseFinds.Lantern);
        Item(Cable, HouseFinds.Cable);
        Item(Plaster, HouseFinds.Plaster);
        Item(WholeCable, HouseFinds.WholeCable);
        Item(Bulb, HouseFinds.Bulb, turn: 24);
    }
}

/// <summary>What is found at the gorilla's: most of it comes from the kitchen.</summary>
internal static class HouseFinds
{
    private static readonly Material
        Tin = Steel.Of(new(176, 188, 198)), Peel = new(new(152, 162, 62), Grain.Leather, 1, 0.5f, 0.1f), Flesh = Glaze(new(248, 196, 70)), Pith = new(new(246, 232, 184), Grain.None),
        Rails = Oak.Lit(0.16f), Bark = new(new(206, 184, 96), Grain.Wood, 1, 0.4f, 0.3f), Rubber = new(new(62, 58, 78), Grain.Leather, 1, 0.4f, 0.25f), Skinned = new(new(238, 186, 148), Grain.None);

    /// <summary>A balloon of wire, and a red handle.</summary>
    public static Sculpture Whisk { get; } = new(c =>
    {
        c.Turned(Glaze(Red), "M0 0L1.3 0C2 -3 1.3 -6 1.7 -10L0 -11Z", 0.3f);
        c.Ring(Steel, new(0, 1.2f, 0), 1.1f, 0.3f);
        c.Turned(Tin, "M0 -10L1.8 -10L1.5 -13.4L0 -13.4Z", 0.3f);
        for (var i = 0; i < 4; i++)
            using (c.At(0, 0, 0, i * 45))
                c.Bend(Tin, 0.34f, 0.34f, 0, new(-1, -13, 0), new(-3.6f, -20, 0), new(-4.8f, -26, 0), new(-3, -31.4f, 0), new(0, -33, 0), new(3, -31.4f, 0), new(4.8f, -26, 0), new(3.6f, -20, 0), new(1, -13, 0));
    });

    /// <summary>Large enough for an elephant's breakfast. Somebody has bitten it, too.</summary>
    public static Sculpture Bowl { get; } = new(c =>
    {
        c.Turned(Tin, "M0 0L10 0L12 -1C17 -3 20 -7 21 -12L20 -12.6C18 -8 15 -4.4 10 -3L0 -3Z", 0.4f);
        c.Hoop(Tin.Lit(0.12f), -12.4f, 20.8f, 0.9f);
        c.Turned(Rubber, "M10 0.3L13 0.3L13 -1.2L10 -1.2Z", 0.3f);
        using (c.At(0, -6.4f, 18.2f, 0, -34))
            c.Heart(Glaze(Red), default, 2.6f);
    });

    public static Sculpture Drumstick { get; } = new(c =>
    {
        c.Rod(Rails.Lit(0.1f), 1.2f, 1.6f, 0, new(0, -8, 0), new(0, -40, 0));
        c.Ball(Cloth(Red), new(0, -4.6f, 0), new Vector3(4.4f, 5, 4.4f));
        for (var i = 0; i < 4; i++)
            c.Hoop(Cloth(Cream), -30 - i * 1.4f, 1.7f, 0.5f);
    });

    public static Sculpture Bamboo { get; } = new(c => Cane(c, 150));

    public static Sculpture Ladder { get; } = new(c => WithRungs(c, isWhole: false));

    /// <summary>One rung can be drummed with, and one grows.</summary>
    public static Sculpture WholeLadder { get; } = new(c => WithRungs(c, isWhole: true));

    /// <summary>As large as a suitcase, and as kind to the hands as a hedgehog.</summary>
    public static Sculpture Jackfruit { get; } = new(c =>
    {
        Fruit(c);
        c.Bend(Stalk, 1.6f, 2.2f, 0, new(0, -43, 0), new(0.6f, -48, 0), new(3, -52, 0));
        c.Leaf(Green, new(2, -50, 0), 9, 60, 40);
    });

    /// <summary>Cut across, like an orange: yellow pockets round a core, in a rim of thorns.</summary>
    public static Sculpture Pulp { get; } = new(c =>
    {
        using var middle = c.At(0, -20, 0);
        c.Ball(Peel, new(0, 0, -2), new Vector3(18.6f, 18.6f, 15));
        c.Block(Pith, new(0, 0, 20), new(60, 60, 40), 0.2f, cut: true);
        for (var i = 0; i < 60; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 30);
            var (near, far, z) = i < 30 ? (17.4f, 21.4f, -2.6f) : (15.4f, 19.8f, -8f);
            c.Rod(Peel.Lit(i % 2 * 0.16f), 1.5f, 0.3f, 0, new(sin * near, cos * near, z), new(sin * far, cos * far, z - 0.6f));
        }
        c.Ball(Pith, default, new Vector3(16.4f, 16.4f, 0.9f));
        for (var i = 0; i < 9; i++)
            using (c.At(0, 0, 0.6f, roll: i * 40))
                c.Cut(Flesh.Lit(i % 3 * 0.05f - 0.05f), "M0 -4.4C3 -7 5 -11 4 -13.4C2.4 -15 -2.4 -15 -4 -13.4C-5 -11 -3 -7 0 -4.4Z", 1.8f, 0.7f);
    });

    /// <summary>Curved, for branches and for very thick peel.</summary>
    public static Sculpture Knife { get; } = new(c =>
    {
        c.Cut(Tin.Lit(0.1f), "M-1.6 -13L1.8 -13C3 -20 2.4 -27 -4.4 -33C-1.6 -27 -2.4 -20 -1.6 -13Z", 0.7f, 0.3f);
        c.Block(Brass, new(0, -13, 0), new(5.4f, 1.6f, 2.4f), 0.5f);
        c.Bend(Glaze(new(64, 128, 92)), 1.9f, 1.7f, 0, new(0, -11.6f, 0), new(0.4f, -6, 0), new(-0.6f, -1, 0));
        foreach (var y in new[] { -3.4f, -8.6f })
            c.Ball(Brass, new(0, y, 1.7f), 0.7f);
    });

    /// <summary>No higher than a thumb.</summary>
    public static Sculpture Lantern { get; } = new(c => Light(c, new(255, 214, 130)));

    public static Sculpture Cable { get; } = new(c => Coil(c, isMended: false));

    public static Sculpture WholeCable { get; } = new(c => Coil(c, isMended: true));

    public static Sculpture Plaster => Finds.Plaster;

    public static Sculpture Bulb => Finds.LightBulb;

    /// <summary>A small lantern of brass.</summary>
    public static void Light(Clay c, SKColor glass)
    {
        c.Turned(Brass, "M0 0L3.4 0L3 -1.4L0 -1.4Z", 0.3f);
        c.Turned(new(glass, Grain.None, 1, 0, 0.6f) { Glow = 0.5f }, "M0 -1.4L2.6 -1.4L2.8 -6L0 -6Z", 0.4f);
        foreach (var at in Circle(4, 2.9f, 0))
            c.Rod(Brass, 0.34f, 0.34f, 0, new(at.X, -1, at.Z), new(at.X, -6.4f, at.Z));
        c.Turned(Brass, "M0 -6L3.6 -6L2.4 -7.6L0.8 -8.6L0 -8.6Z", 0.3f);
        c.Ring(Brass, new(0, -10, 0), 1.5f, 0.36f);
    }

    /// <summary>Bamboo, from its foot up.</summary>
    public static void Cane(Clay c, float length)
    {
        const float joint = 24;
        for (var at = 0f; at < length; at += joint)
        {
            var end = MathF.Min(length, at + joint);
            c.Rod(Bark.Lit(at / joint % 2 * 0.05f), 2.5f, 2.3f, 0, new(0, -at, 0), new(0, -end, 0));
            c.Hoop(Bark.Lit(-0.2f), -at - 1, 2.5f, 0.5f);
        }
        if (length < 100)
            return;
        c.Feather(Green, new(1, -joint * 3, 0), new(13, -joint * 3 - 12, 2), Vector3.UnitZ, 2.4f);
        c.Feather(Green.Lit(0.1f), new(-1, -joint * 4, 0), new(-11, -joint * 4 - 11, 2), Vector3.UnitZ, 2.2f);
    }

    private static void WithRungs(Clay c, bool isWhole)
    {
        foreach (var side in new[] { -1, 1 })
            c.Rod(Rails, 3.8f, 3.4f, 0, new(side * 27, 0, 0), new(side * 22, -180, 0));
        for (var i = 0; i < 6; i++)
        {
            var (y, half) = Rung(i);
            if (i is not (Low or High))
                c.Rod(Rails.Lit(0.08f), 3, 3, 0, new(-half, y, 0), new(half, y, 0));
            else if (!isWhole)
                foreach (var side in new[] { -1, 1 })           // their stumps
                    c.Rod(Rails.Lit(0.2f), 3, 1.4f, 0, new(side * half, y, 0), new(side * (half - 6 - i), y + 1, 0));
        }
        if (!isWhole)
            return;
        c.Put(DrumRung);
        c.Put(CaneRung);
    }

    /// <summary>The two that are missing.</summary>
    private const int Low = 1, High = 3;

    private static (float Y, float Half) Rung(int number) => (-22 - number * 28f, 26.4f - number * 0.78f);

    /// <summary>Where they are in the ladder, tied on.</summary>
    public static Sculpture DrumRung { get; } = new(c => Tied(c, Low, () => c.Put(Drumstick), 1.4f));

    public static Sculpture CaneRung { get; } = new(c => Tied(c, High, () => Cane(c, 56), 1.2f));

    private static void Tied(Clay c, int number, Action rung, float scale)
    {
        var (y, half) = Rung(number);
        using (c.At(-half - 8, y, 0, 0, 0, 90, scale))
            rung();
        foreach (var side in new[] { -1, 1 })
            for (var i = -1; i <= 1; i++)
                c.Ring(Cloth(Red), new(side * half, y + i * 1.8f, 0), 4.6f, 0.9f);
    }

    private static void Fruit(Clay c)
    {
        c.Ball(Peel, new(0, -22, 0), new Vector3(14, 21, 14));
        var body = c.Last;
        for (var i = 0; i < 150; i++)
        {
            var up = 1 - (i + 0.5f) / 75;
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            var round = MathF.Sqrt(1 - up * up);
            var way = new Vector3(sin * round, -up * 1.3f, cos * round);
            var at = c.Skin(new(0, -22, 0), way, body);
            c.Ball(Peel.Lit(0.12f + i % 3 * 0.05f), at, 1.4f, 0.5f);
        }
    }

    private static void Coil(Clay c, bool isMended)
    {
        using var lying = c.At(0, -15, 0, 0, 8);
        for (var i = 0; i < 4; i++)
            c.Ring(Rubber.Lit(i % 2 * 0.1f), new(i % 2 * 1.2f - 0.6f, i % 3 * 0.8f, i * 1.9f - 3), 12 - i % 2 * 0.9f, 1.5f);
        foreach (var (far, z) in new[] { (25f, 5f), (18, 0) })          // both ends lie on the ground, to one side
        {
            c.Bend(Rubber, 1.5f, 1.2f, 0, new(0, 12, z), new(far * 0.4f, 13, z + 2.4f), new(far * 0.7f, 13, z - 0.6f), new(far, 13, z + 2));
            foreach (var strand in AnimalParts.Sides)
            {
                c.Bend(Glaze(strand < 0 ? new(64, 128, 200) : new(240, 196, 70)), 0.85f, 0.85f, 0, new(far - 1, 13, z + 2), new(far + 1.6f, 12.6f, z + 2.2f + strand * 1.4f), new(far + 5, 12.4f, z + 2.4f + strand * 3.4f));
                c.Rod(Material.Copper, 0.45f, 0.4f, 0, new(far + 5, 12.4f, z + 2.4f + strand * 3.4f), new(far + 7.4f, 12.4f, z + 2.6f + strand * 4.6f));
            }
        }
        if (isMended)
        {
            using var place = c.At(0, -12, 5, 0, 0, 0);
            c.Rod(Skinned, 2.5f, 2.5f, 0, new(-5, 0.8f, 0), new(0, -0.2f, 0.4f), new(5, 0.8f, 0));
            c.Block(Skinned.Lit(0.2f), new(0, 0, 2.2f), new(4, 3.4f, 1.2f), 0.4f);
            c.Heart(Glaze(Pink), new(0, 0, 3), 1.1f);
            return;
        }
        foreach (var x in new[] { -3.4f, 2.6f })                // two bites, and copper in them
        {
            c.Ball(Material.Copper, new(x, -12, 4.4f), new Vector3(1.9f, 1.2f, 1.3f));
            foreach (var side in new[] { -1, 1 })
                c.Ball(Rubber.Lit(0.3f), new(x + side * 1.9f, -12.2f, 5), new Vector3(0.6f, 1.7f, 0.9f));
        }
    }
}
