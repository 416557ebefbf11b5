using System.Globalization;
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>What collars are made of, and the furniture of the workshop. The same pieces are in the room and in its close-ups.</summary>
internal static class WorkshopClay
{
    public static readonly Material
        LilacWood = new(new(112, 84, 152), Grain.Wood, 1, 0.35f, 0.15f), Night = new(new(74, 56, 106), Grain.Wood, 1, 0.4f, 0.1f), Enamel = Glaze(new(126, 96, 172)), Wall = new(new(178, 136, 84), Grain.Plaster),
        Leather = new(new(168, 102, 62), Grain.Leather, 1, 0.6f, 0.2f), DarkLeather = new(new(84, 58, 66), Grain.Leather, 1, 0.5f, 0.3f), Tin = Steel.Of(new(188, 196, 208)), Gold = ClayPlates.Gold,
        Felt = Cloth(new(206, 70, 84)), Ivory = Glaze(new(230, 220, 198)), Black = Glaze(new(44, 36, 54)), Linen = Cloth(new(220, 208, 184)), Bench = new(new(176, 128, 84), Grain.Wood, 1, 0.6f, 0.1f);

    /// <summary>Collars of people's darlings: no two neighbours are alike.</summary>
    private static readonly Material[] Straps =
    [
        Leather, Glaze(new(196, 62, 66)), DarkLeather.Lit(0.1f), Glaze(new(80, 150, 150)), Leather.Lit(0.18f), Glaze(new(232, 178, 74)), Leather.Lit(-0.14f), Glaze(new(150, 116, 200)), Glaze(new(224, 214, 190)),
    ];

    /// <summary>A dog's bone, 17 wide.</summary>
    public const string Bone = "M-4.4 -1.7C-4.6 -4.4 -8.4 -4.8 -8.6 -1.9C-8.6 -1 -8.2 -0.4 -7.6 0C-8.2 0.4 -8.6 1 -8.6 1.9C-8.4 4.8 -4.6 4.4 -4.4 1.7"
        + "L4.4 1.7C4.6 4.4 8.4 4.8 8.6 1.9C8.6 1 8.2 0.4 7.6 0C8.2 -0.4 8.6 -1 8.6 -1.9C8.4 -4.8 4.6 -4.4 4.4 -1.7Z";

    /// <summary>A strap that is closed to a ring and hangs by its buckle, with the hook at 0. It faces the viewer: turn it to see the leather.</summary>
    public static void Band(this Clay c, Material leather, float radius, float wide, float thick = 0.7f, Material? metal = null)
    {
        using (c.At(0, radius + 1.6f, 0, nod: 90))
            c.Turned(leather, string.Create(CultureInfo.InvariantCulture, $"M{radius - thick} {-wide / 2}L{radius} {-wide / 2}L{radius} {wide / 2}L{radius - thick} {wide / 2}Z"), thick * 0.3f);
        c.Block(metal ?? Brass, new(0, 1.6f, 0), new(radius * 0.56f, 1.4f, wide + 1.1f), 0.4f);
        c.Ring(metal ?? Brass, default, 1.3f, 0.34f);
    }

    /// <summary>A round tag below a <see cref="Band"/>.</summary>
    public static void Tag(this Clay c, Material metal, float radius, float size, string? says = null)
    {
        var y = 2 * radius + 1.8f;
        c.Ring(metal, new(0, y, 0), 0.8f, 0.26f);
        c.Ball(metal, new(0, y + size + 0.7f, 0), new Vector3(size, size, size * 0.2f));
        if (says is not null)
            c.Raise(Black, says, new(0, y + size * 1.5f + 0.6f, size * 0.18f), size * 1.7f, 0.4f);
    }

    /// <summary>For a bird: as thin as a ring can be, with a plume that stayed in it.</summary>
    public static Sculpture BirdsCollar { get; } = new(c =>
    {
        Material coral = Glaze(new(236, 98, 84)), petrol = Glaze(new(40, 128, 142));
        c.Band(coral, 6.4f, 1.3f, 0.5f);
        c.Tag(Gold, 6.4f, 2.1f, "7");
        c.Feather(petrol, new(4.6f, 5, 0.6f), new(9.4f, -3, 1.4f), new(0, 0, 1), 2);
        c.Feather(coral, new(4.4f, 6, 0.8f), new(10.8f, 1.6f, 1.6f), new(0, 0, 1), 1.5f);
    });

    /// <summary>For a gorilla: it has a tread, like a tyre.</summary>
    public static Sculpture GorillasCollar { get; } = new(c =>
    {
        const float radius = 17;
        Material rubber = new(new(98, 66, 52), Grain.Leather, 1, 0.8f, 0.15f);
        using (c.At(0, radius + 6, 0))
        {
            c.Ring(rubber, default, radius, 5.4f);
            for (var i = 0; i < 22; i++)
                using (c.At(0, 0, 0, 0, 0, i * 360f / 22))
                    c.Block(rubber.Lit(i % 2 == 0 ? 0.14f : 0.04f), new(0, -radius - 4.8f, 0), new(3.2f, 2.6f, 8.4f), 0.8f);
            c.Stitches(Linen, 1, new(-3, radius + 0.6f, 5.2f), new(3, radius + 0.6f, 5.2f), 0.5f);
        }
        c.Block(Brass, new(0, 1.8f, 0), new(9, 3, 11), 0.8f);
        c.Ring(Brass, new(0, -0.6f, 0), 2.2f, 0.7f);
        using (c.At(0, 6.4f, 0))
            c.Tag(Brass, radius + 0.6f, 4.6f, "C");
    });

    /// <summary>For an arm of an octopus. He needs eight.</summary>
    public static Sculpture ArmCollar { get; } = new(c =>
    {
        Material rust = Glaze(new(202, 84, 56)), pale = Glaze(new(244, 204, 176));
        const float radius = 5.4f;
        c.Band(rust, radius, 2.6f);
        for (var i = 1; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
            c.Ball(pale, new(sin * radius, 1.6f + radius - cos * radius, 0), new Vector3(0.9f, 0.9f, 0.9f));
        }
        c.Tag(Gold, radius, 1.9f, "8");
    });

    /// <summary>For whoever comes without a name: dark, with a capsule that holds nothing.</summary>
    public static Sculpture GuestsCollar { get; } = new(c =>
    {
        c.Band(DarkLeather, 8.4f, 4.4f, 0.9f);
        Capsule(c, 2 * 8.4f + 1.6f);
    });

    /// <summary>As long as a thumb, with a screw in its belly.</summary>
    private static void Capsule(Clay c, float y)
    {
        c.Ring(Brass, new(0, y, 0), 0.9f, 0.3f);
        c.Rod(Gold, 2.3f, 2.3f, 0, new(-2.6f, y + 3.2f, 0), new(2.6f, y + 3.2f, 0));
        foreach (var side in AnimalParts.Sides)
            using (c.At(side * 2.3f, y + 3.2f, 0, 90))
                c.Ring(Brass.Lit(-0.2f), default, 2.3f, 0.36f);
        c.Screw(new(0, y + 3.2f, 2.2f), 0.9f);
    }

    /// <summary>Somebody's collar. Its number says whose: it may be large or small, with a heart, a bell or nothing.</summary>
    public static Sculpture Anybodys(int number) => new(c => Anybodys(c, number));

    private static void Anybodys(Clay c, int number)
    {
        var radius = 4.6f + number * 7 % 5 * 1.5f;
        c.Band(Straps[number % Straps.Length], radius, 2.4f + number % 3 * 0.9f, 0.8f, number % 4 == 1 ? Tin : Brass);
        var y = 2 * radius + 1.8f;
        if (number % 3 == 0)
            c.Ball(Gold, new(0, y + 1.6f, 0), new Vector3(2, 2, 0.5f));
        else if (number % 3 == 1)
            c.Heart(Glaze(Red), new(0, y + 1.4f, 0), 1.9f);
        else
            c.Ball(Tin, new(0, y + 1, 0), 1.5f);
    }

    /// <summary>As at a cleaner's, where shirts ride past: a brass rail in a long wave, on rods from the ceiling. 520 wide.</summary>
    public static Sculpture Rail { get; } = new(c =>
    {
        c.Bend(Brass, 1.9f, 1.9f, 0, [.. Enumerable.Range(0, 27).Select(i => OnRail(i / 26f))]);
        for (var i = 0; i < 7; i++)
        {
            var at = OnRail((i + 0.3f) / 6.6f);
            c.Rod(Brass.Lit(-0.2f), 1, 1, 0, at, at - new Vector3(0, 60, 0));
            c.Ball(Brass.Lit(0.1f), at, 3);
        }
        c.Ball(Brass.Lit(0.12f), OnRail(1), 4);
    });

    /// <summary>Who goes out with us, and comes home again. A hundred, or as many as can be counted from below.</summary>
    public static Sculpture OnTheRail { get; } = new(c =>
    {
        const int count = 58;
        for (var i = 0; i < count; i++)
        {
            var part = 0.01f + i * 0.955f / count;
            if (part is > 0.565f and < 0.625f or > 0.7f and < 0.78f)        // an eye and a gearbox hang there
                continue;
            var at = OnRail(part);
            using (c.At(at.X, at.Y + 2.4f, at.Z, 38 + i * 37 % 40 - 14, 0, i * 13 % 9 - 4, 1.4f))
                Anybodys(c, i);
        }
    });

    /// <summary>From its left end, 0, to the right one, 1.</summary>
    public static Vector3 OnRail(float part) => new(-260 + part * 520, MathF.Sin(part * 15) * 5, MathF.Sin(part * 17 + 0.6f) * 34);

    /// <summary>A cup on an arm, over whatever is sewn. Its foot stands at 0.</summary>
    public static Sculpture WorkLamp { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L6 0L5 -2.4L0 -2.4Z", 0.5f);
        c.Rod(Brass, 1.2f, 1.1f, 0, new(0, -2, 0), new(12, -36, -2));
        c.Ball(Brass.Lit(0.1f), new(12, -36, -2), 2.2f);
        c.Rod(Brass, 1.1f, 1, 0, new(12, -36, -2), new(-14, -54, 4));
        using (c.At(-18, -53, 5, 0, 0, 14))
        {
            c.Turned(Brass.Lit(0.06f), "M0 -7L4 -7L5 -3L12 6L11 6L4 -2L0 -3Z", 0.4f);
            c.Ball(new(new(255, 222, 150), Grain.None) { Glow = 1 }, new(0, 3.4f, 0), new Vector3(6.4f, 4.4f, 6.4f));
        }
    });

    /// <summary>Three-legged, and its leather has taken the shape of somebody patient.</summary>
    public static Sculpture Stool { get; } = new(c =>
    {
        foreach (var at in Circle(3, 9, -40))
            c.Rod(Bench.Lit(-0.2f), 2, 1.6f, 0, at, at * new Vector3(1.9f, 0, 1.9f));
        c.Turned(Leather, "M0 -40L17 -40L18 -44L14 -47L0 -45.6Z", 1.2f);
        c.Hoop(Brass, -41, 17.4f, 0.6f);
    });
}
