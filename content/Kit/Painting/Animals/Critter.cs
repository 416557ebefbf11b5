using System.Numerics;
using SkiaSharp;
using static BrindleCove.Content.Kit.AnimalParts;

namespace BrindleCove.Content.Kit;

/// <summary>A small animal with fur. All of them are built alike; coat, ears, nose and tail tell who it is.</summary>
public sealed record Critter(Material Coat, Material Belly)
{
    private static readonly Material Pink = new(new(236, 160, 150), Grain.None, 1, 0, 0.15f), Snow = Fur(236, 230, 218), Soot = Fur(58, 50, 60);

    /// <summary>How large it is beside the others; 1 is a cat.</summary>
    public float Size { get; init; } = 1;

    /// <summary>How far its nose is in front.</summary>
    public float Nose { get; init; } = 7;

    public float Girth { get; init; } = 1;

    /// <summary>Begins where the animal's back ends: y is up, z to the front.</summary>
    internal Action<Clay> Tail { get; init; } = c => { };

    internal Action<Clay> Ears { get; init; } = c => { };

    /// <summary>What its face has besides eyes and a nose.</summary>
    internal Action<Clay> Face { get; init; } = c => { };

    public static Critter Rabbit { get; } = new(Fur(184, 150, 118), Snow) { Size = 0.86f, Nose = 5.6f, Ears = c => Long(c, Fur(184, 150, 118)), Tail = Bobtail };

    public static Critter WhiteRabbit { get; } = new(Snow, Snow.Lit(0.1f)) { Size = 0.8f, Nose = 5.6f, Ears = c => Long(c, Snow), Tail = Bobtail };

    public static Critter Cat { get; } = Tabby(Fur(226, 148, 78), Fur(176, 96, 50));

    public static Critter GreyCat { get; } = Tabby(Fur(136, 136, 152), Fur(96, 96, 116));

    public static Critter BlackCat { get; } = Tabby(Soot.Lit(0.12f), Soot) with { Belly = Soot.Lit(0.2f) };

    public static Critter Fox { get; } = new(Fur(222, 104, 48), Snow)
    {
        Size = 1.16f, Nose = 10, Ears = c => Pointed(c, Fur(222, 104, 48), Soot, 1.2f),
        Tail = c =>
        {
            c.Bend(Fur(222, 104, 48), 2.4f, 6, 0, default, new(4, -3, -8), new(14, -9, -10), new(19, -20, -6));
            c.Ball(Snow, new(19.4f, -24, -5), new Vector3(4.8f, 6, 4.8f), join: 3);
        },
    };

    public static Critter Badger { get; } = new(Fur(120, 116, 126), Soot)
    {
        Size = 1.14f, Nose = 10, Girth = 1.16f, Ears = c => Round(c, Soot, 2.6f), Tail = c => c.Rod(Snow, 2.4f, 3.2f, 0, default, new(2, -4, -7)),
        Face = c =>
        {
            c.Ball(Snow, new(0, -1.6f, 0.5f), new Vector3(8.7f, 7.9f, 8.3f), join: 0.4f);
            foreach (var side in Sides)
                c.Bend(Soot, 2.1f, 1.6f, 0.3f, new(side * 3.8f, -7.4f, -1), new(side * 4.4f, -4, 6), new(side * 2.4f, 1.4f, 11));
        },
    };

    public static Critter Otter { get; } = new(Fur(126, 82, 56), Fur(222, 190, 150))
    {
        Nose = 7.4f, Ears = c => Round(c, Fur(126, 82, 56), 2), Face = Whiskers,
        Tail = c => c.Bend(Fur(126, 82, 56), 4.6f, 1.6f, 0, default, new(4, 0, -8), new(14, -1, -12), new(24, -3, -10)),
    };

    public static Critter Raccoon { get; } = new(Fur(150, 146, 152), Fur(206, 200, 198))
    {
        Nose = 8, Ears = c => Round(c, Soot.Lit(0.2f), 3.2f),
        Face = c =>
        {
            foreach (var side in Sides)
                c.Ball(Soot, new(side * 4.2f, -2, 4.7f), new Vector3(4.2f, 3, 3.7f), join: 0.3f);
            Whiskers(c);
        },
        Tail = c =>
        {
            for (var i = 0; i < 7; i++)
                c.Ball(i % 2 == 0 ? Fur(150, 146, 152) : Soot, new(2 + i * 3, -1 - i * i * 0.36f, -5 - i * 0.8f), 4.5f - i * 0.14f, i == 0 ? 0 : 0.8f);
        },
    };

    public static Critter Hamster { get; } = new(Fur(232, 174, 102), Snow)
    {
        Size = 0.42f, Girth = 1.36f, Nose = 4.4f, Ears = c => Round(c, Fur(232, 174, 102), 2.8f),
        Face = c =>
        {
            foreach (var side in Sides)
                c.Ball(Snow, new(side * 6, 2.6f, 3), new Vector3(5, 4.4f, 5), join: 2);
            Whiskers(c);
        },
    };

    /// <summary>On its haunches, looking at you.</summary>
    public Sculpture Sitting => SittingAnd();

    /// <param name="look">Degrees that the head turns to the right.</param>
    /// <param name="asleep">With its eyes shut.</param>
    /// <param name="wears">Something on its head, whose middle is there.</param>
    public Sculpture SittingAnd(float look = 0, bool asleep = false, Action<Clay>? wears = null) => new(c =>
    {
        using var small = c.At(0, 0, 0, scale: Size);
        c.Ball(Coat, new(0, -9, -1), new Vector3(9.4f * Girth, 9.4f, 9));
        c.Ball(Coat, new(0, -17, 1), new Vector3(7 * Girth, 8.6f, 6.6f), join: 5);
        c.Ball(Belly, new(0, -13, 4), new Vector3(5.2f * Girth, 8.4f, 5), join: 1);
        foreach (var side in Sides)
        {
            c.Ball(Coat, new(side * 7.6f * Girth, -6, 1), new Vector3(4.4f, 6, 7), join: 2.4f);
            c.Ball(Belly, new(side * 7 * Girth, -1.8f, 7), new Vector3(2.9f, 2, 4.6f), join: 1);
            c.Leg(Coat, Belly, 2.6f, new(side * 4 * Girth, -16, 5), new(side * 3 * Girth, 0, 9.4f), 1);
        }
        using (c.At(0, -4, -9))
            Tail(c);
        using (c.At(0, -29, 3, look, 2))
            Head(c, asleep, wears);
    });

    /// <summary>On its way, seen from the front; turn it to see its side.</summary>
    /// <param name="step">0 or 1.</param>
    public Sculpture Walking(int step = 0, Action<Clay>? wears = null) => new(c =>
    {
        using var small = c.At(0, 0, 0, scale: Size);
        c.Bend(Coat, 8 * Girth, 7.4f * Girth, 0, new(0, -15, -11), new(0, -15.6f, 0), new(0, -16, 10));
        c.Ball(Belly, new(0, -13, 13), new Vector3(5.6f * Girth, 6, 5), join: 1.4f);
        foreach (var side in Sides)
        {
            var swing = (step == 0 ? 5 : -5) * side;
            c.Leg(Coat, Belly, 2.9f, new(side * 4.6f, -12, 10), new(side * 4.6f, 0, 11 + swing), 1);
            c.Leg(Coat, Belly, 3.2f, new(side * 4.8f, -12, -10), new(side * 4.8f, 0, -11 - swing), -2);
        }
        using (c.At(0, -18, -17))
            Tail(c);
        using (c.At(0, -26, 19, 0, 2))
            Head(c, false, wears);
    });

    private void Head(Clay c, bool asleep, Action<Clay>? wears)
    {
        c.Ball(Coat, new(0, -1.6f, 0), new Vector3(8.6f, 7.8f, 8));
        c.Ball(Belly, new(0, 2, Nose * 0.74f), new Vector3(4.4f, 3.6f, 4.6f), join: 2.4f);
        Face(c);
        Ears(c);
        c.Ball(Black, new(0, 0.4f, Nose + 3), new Vector3(1.7f, 1.3f, 1.2f));
        if (asleep)
            c.ClosedEyes(0.56f, -2.4f, 1.8f);
        else
            c.Eyes(0.56f, -2.4f, 1.6f);
        wears?.Invoke(c);
    }

    private static Critter Tabby(Material coat, Material stripes) => new(coat, Snow)
    {
        Nose = 5.4f, Ears = c => Pointed(c, coat, Pink, 1),
        Face = c =>
        {
            foreach (var x in new[] { -2.4f, 0, 2.4f })
                c.Bend(stripes, 0.7f, 0.4f, 0, c.Skin(new(0, -1.6f, 0), new(x * 0.14f, -1.4f, 0.4f)), c.Skin(new(0, -1.6f, 0), new(x * 0.12f, -0.9f, 0.9f)));
            Whiskers(c);
        },
        Tail = c => c.Bend(stripes, 2, 1.5f, 0, default, new(9, 2, -4), new(16, 0, 4), new(18, -8, 8)),
    };

    private static void Whiskers(Clay c)
    {
        foreach (var side in Sides)
            for (var i = -1; i <= 1; i++)
                c.Rod(AnimalParts.White, 0.18f, 0.1f, 0, new(side * 2.6f, 2.4f, 8), new(side * 11, 1.6f + i * 2.4f, 7.4f));
    }

    private static void Bobtail(Clay c) => c.Ball(Snow, new(0, -1, -2), 4);

    private static void Long(Clay c, Material coat)
    {
        foreach (var side in Sides)
        {
            c.Bend(coat, 2.4f, 2, 0, new(side * 3, -6, -1), new(side * 4.4f, -15, -2), new(side * (5.4f + side), -23, -3 + side));
            c.Bend(Pink, 1.3f, 1, 0, new(side * 3.1f, -9, 0.8f), new(side * 4.5f, -15, -0.2f), new(side * (5.3f + side), -21, -1.4f + side));
        }
    }

    private static void Pointed(Clay c, Material coat, Material inner, float size)
    {
        foreach (var side in Sides)
            using (c.At(side * 5.4f, -6, 0, side * 10, -4, side * 16, size))
            {
                c.Cut(coat, "M-3.6 2L0 -7.4L3.6 2Z", 2.6f, 1);
                using (c.At(0, 0.3f, 1.1f, scale: 0.6f))
                    c.Cut(inner, "M-3.2 1.6L0 -6.4L3.2 1.6Z", 1.4f, 0.4f);
            }
    }

    private static void Round(Clay c, Material coat, float size)
    {
        foreach (var side in Sides)
        {
            c.Ball(coat, new(side * 6.6f, -6.6f, -1), new Vector3(size, size * 1.06f, size * 0.56f));
            c.Ball(Pink, new(side * 6.6f, -6.4f, -1 + size * 0.4f), new Vector3(size * 0.6f, size * 0.64f, size * 0.3f));
        }
    }

    private static Material Fur(byte red, byte green, byte blue) => new(new SKColor(red, green, blue), Grain.Cloth, 1, 1.2f);
}
