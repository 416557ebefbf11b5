using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>What is taken from the store and the control room. Each stands on its ground and faces the viewer.</summary>
internal static class UpstairsFinds
{
    public static readonly Material Yellow = Cloth(new(250, 196, 62)), Sheet = new(new(238, 226, 198), Grain.Paper, 1, 0.5f), Leather = new(new(150, 88, 52), Grain.Leather, 1, 0.5f, 0.2f);

    private static readonly Material RedTin = Glaze(new(206, 54, 46)), Blue = new(new(58, 96, 168), Grain.Leather, 1, 0.5f, 0.2f), Ink = Glaze(new(62, 44, 62)), Thumb = Glaze(new(214, 62, 50));

    /// <summary>A thumb in red paint, and what a pencil made of it. It was to be for Papa.</summary>
    public static Sculpture Thumbprint { get; } = new(c =>
    {
        c.Block(Sheet, new(0, -9, 0), new(17, 18, 0.5f), 0.15f);
        using (c.At(0, -8.6f, 0.3f))
            BirdOfThumb(c);
        c.Bow(Yellow, new(0, -17.6f, 0.8f), 2.6f);
    });

    /// <summary>The bird itself, eight centimetres high, around its middle.</summary>
    public static void BirdOfThumb(Clay c)
    {
        foreach (var (x, roll) in new[] { (-3.2f, -24f), (3.2f, 24) })
            using (c.At(x, -0.6f, 0, roll: roll))
                foreach (var (i, feather) in new[] { 3.4f, 2.9f, 2.2f }.Index())
                    c.Rod(Ink, 0.2f, 0.16f, 0, new(0, i * 0.9f - 1.4f, 0.1f), new(MathF.Sign(x) * feather * 0.7f, i * 0.9f - 2.4f, 0.1f), new(MathF.Sign(x) * feather, i * 0.9f - 1.6f, 0.1f));
        c.Ball(Thumb, default, new Vector3(2.7f, 3.5f, 0.36f));
        for (var ring = 0; ring < 4; ring++)
        {
            var (wide, high) = (0.5f + ring * 0.56f, 0.8f + ring * 0.7f);
            c.Rod(Thumb.Lit(0.5f), 0.12f, 0.12f, 0, [.. Enumerable.Range(0, 9).Select(i => MathF.SinCos((i - 4) * 0.56f)).Select(at => new Vector3(at.Sin * wide, 0.5f - at.Cos * high, 0.34f - ring * 0.05f))]);
        }
        c.Ball(White, new(1, -1.9f, 0.4f), new Vector3(0.62f, 0.62f, 0.2f));
        c.Ball(Ink, new(1.15f, -1.9f, 0.56f), new Vector3(0.3f, 0.3f, 0.14f));
        c.Cut(Glaze(new(244, 176, 50)), "M2.3 -2.2L4.4 -1.5L2.3 -0.8Z", 0.5f, 0.1f);
        foreach (var x in new[] { -0.9f, 0.9f })
        {
            c.Rod(Ink, 0.18f, 0.18f, 0, new(x, 3.3f, 0.1f), new(x, 5, 0.1f));
            foreach (var toe in new[] { -0.7f, 0, 0.7f })
                c.Rod(Ink, 0.16f, 0.12f, 0, new(x, 5, 0.1f), new(x + toe, 5.7f, 0.1f));
        }
    }

    /// <summary>Blue, with a ribbon in it as long as her plaits.</summary>
    public static Sculpture SelasBook { get; } = new(c =>
    {
        c.Block(Sheet, new(0.4f, -10, 0), new(14, 18.6f, 3), 0.3f);
        foreach (var z in new[] { -1.9f, 1.9f })
            c.Block(Blue, new(0, -10, z), new(15.4f, 20, 0.8f), 0.4f);
        c.Block(Blue, new(-7.6f, -10, 0), new(1.2f, 20, 4.6f), 0.6f);
        c.Sign(Brass.Lit(0.2f), "sailboat", new(0.6f, -11, 2.2f), 9.4f, 0.5f);
        c.Rod(Brass.Lit(0.1f), 0.24f, 0.24f, 0, new(-5, -2.4f, 2.3f), new(6.4f, -2.4f, 2.3f), new(6.4f, -18, 2.3f), new(-5, -18, 2.3f), new(-5, -2.4f, 2.3f));
        c.Rod(Yellow, 0.7f, 0.7f, 0, new(2, -0.6f, 0.2f), new(2.6f, 1.6f, 1.4f), new(5, 2.2f, 3));
    });

    /// <summary>A wide funnel with a star and a cord, as for a birthday. Loaded, it has a golden tip.</summary>
    public static Sculpture FlareGun(bool isLoaded) => new(c =>
    {
        using (c.At(0, -7.2f, 0, roll: 90))
        {
            c.Turned(RedTin.Lit(0.08f), "M0 9L3.4 9L3.8 5L5 -6L7 -14L0 -14Z", 0.3f);
            c.Turned(Dark, "M0 -8L4.6 -8L6.4 -15L0 -15Z", 0.1f, cut: true);
            foreach (var (y, radius) in new[] { (8.6f, 3.4f), (4.6f, 3.9f), (-8.4f, 5.7f), (-13.8f, 6.8f) })
                c.Hoop(radius > 6 ? Brass : White, y, radius, 0.5f);
            if (isLoaded)
                c.Turned(Glaze(new(255, 206, 84)) with { Glow = 0.35f }, "M0 -8L4.4 -8L4.4 -15.4L3 -16.4L0 -16.4Z", 0.3f);
        }
        c.Sign(Glaze(new(255, 214, 92)), "round-star", new(0.6f, -7.2f, 5), 5.6f, 0.8f);
        c.Bend(White, 0.4f, 0.4f, 0, new(-9, -7.2f, 0), new(-10.6f, -7.4f, 2.4f), new(-12, -5, 3.2f), new(-13.4f, -4, 3.2f));
        c.Ring(Brass, new(-15, -3.6f, 3.2f), 1.8f, 0.5f);
    });

    /// <summary>Red tin, with a lifebelt on it. Whoever hung it up never opened it.</summary>
    public static Sculpture RedBox { get; } = new(c =>
    {
        c.Block(RedTin, new(0, -15, -5), new(34, 30, 10), 2);
        RedLid(c, 0, 0, 0);
        c.Bend(Steel, 0.8f, 0.8f, 0, new(-6, -30, -5), new(-5, -34, -5), new(5, -34, -5), new(6, -30, -5));
    });

    /// <summary>From one of the three on its lid to the next, how large their dishes are, and how high they stand. The lifebelt below them opens it.</summary>
    public const float BetweenDishes = 11.2f, Dish = 3.9f, DishY = -15, LifebeltY = -4.8f;

    /// <summary>Three whom she has met, and below each a dish.</summary>
    /// <param name="likes">What lies in it.</param>
    public static void RedLid(Clay c, params int[] likes)
    {
        c.Block(RedTin.Lit(0.05f), new(0, -15, 0.4f), new(34.6f, 30.6f, 2), 1.6f);
        c.Block(RedTin.Lit(-0.24f), new(0, -15, 1.2f), new(31.6f, 27.6f, 0.5f), 1.4f);
        c.Block(RedTin.Lit(0.08f), new(0, -15, 1.3f), new(30.8f, 26.8f, 0.7f), 1.3f);
        foreach (var (i, (friend, ground, colour)) in new (string, SKColor, SKColor)[]
            { ("octopus", new(150, 206, 214), new(196, 78, 56)), ("", new(190, 222, 178), default), ("gorilla", new(248, 210, 108), new(58, 48, 84)) }.Index())
        {
            using (c.At((i - 1) * BetweenDishes, DishY - Dish - 4.4f, 2))
            {
                c.Block(Brass, default, new(9, 8.2f, 1), 0.7f);
                c.Block(Glaze(ground), new(0, 0, 0.2f), new(8, 7.2f, 1), 0.5f);
                if (i == 1)
                    using (c.At(0, 0.6f, 0.7f, scale: 2.6f))
                        CoralPortrait(c);
                else
                    c.Sign(Glaze(colour), friend, new(0, 0, 0.7f), 6.6f, 0.6f);
            }
            using (c.At((i - 1) * BetweenDishes, DishY, 1.8f))
                DishWith(c, likes[i]);
        }
        Lifebelt(c, new(0, LifebeltY, 2.4f), 2.6f, 0.72f);
        foreach (var x in new[] { -15f, 15 })
            foreach (var y in new[] { -2.4f, -27.6f })
                c.Screw(new(x, y, 1.6f), 0.6f);
    }

    /// <summary>Coral red, a white ring round each eye. One centimetre from his middle to his cheek.</summary>
    public static void CoralPortrait(Clay c)
    {
        Material coral = Glaze(new(228, 86, 76)), petrol = Glaze(new(34, 110, 126));
        foreach (var (x, roll) in new[] { (-0.3f, -26f), (0, 0), (0.3f, 26) })
            using (c.At(x, -0.7f, 0, roll: roll))
                c.Ball(petrol, new(0, -0.42f, 0), new Vector3(0.13f, 0.4f, 0.08f));
        c.Ball(coral, default, new Vector3(1, 0.96f, 0.22f));
        c.Ball(coral.Lit(0.4f), new(0, 0.5f, 0.08f), new Vector3(0.56f, 0.42f, 0.18f));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(White, new(side * 0.44f, -0.16f, 0.16f), new Vector3(0.32f, 0.32f, 0.1f));
            c.Ball(Ink, new(side * 0.4f, -0.14f, 0.24f), new Vector3(0.16f, 0.16f, 0.06f));
        }
        c.Cut(Glaze(new(248, 184, 60)), "M-0.26 0.1C-0.1 -0.06 0.1 -0.06 0.26 0.1L0 0.66Z", 0.5f, 0.05f);
    }

    private static readonly (string Sign, SKColor Colour)[] Likes =
        [("honeypot", new(222, 142, 40)), ("musical-notes", new(54, 70, 150)), ("hand", new(226, 120, 84)), ("camp-cooking-pot", new(78, 104, 116)), ("old-lantern", new(240, 168, 40)), ("feather", new(40, 140, 132))];

    /// <summary>Around its middle, before its ground.</summary>
    public static void DishWith(Clay c, int like)
    {
        using (c.At(0, 0, 0, nod: 90))
            c.Turned(White, "M0 0L3.4 0L3.9 -0.9L3.5 -0.9L3 -0.3L0 -0.3Z", 0.1f);
        c.Sign(Glaze(Likes[like].Colour), Likes[like].Sign, new(0, 0, 0.4f), 5, 0.5f);
    }

    /// <summary>White and red in turn, around its middle.</summary>
    public static void Lifebelt(Clay c, Vector3 at, float radius, float thick)
    {
        for (var part = 0; part < 8; part++)
            c.Rod(part % 2 == 0 ? White : RedTin.Lit(0.1f), thick, thick, 0, [.. Enumerable.Range(0, 5).Select(i => MathF.SinCos((part + i / 4f) * MathF.Tau / 8)).Select(way => at + new Vector3(way.Sin * radius, way.Cos * radius, 0))]);
    }

    /// <summary>Eleven nights in a clip. The topmost sheet shows who sat below the lamp.</summary>
    public static Sculpture Notes { get; } = new(c =>
    {
        c.Block(Oak, new(0, -13, -0.6f), new(20, 26, 0.9f), 0.5f);
        foreach (var (i, roll) in new[] { 3f, -2, 0.6f }.Index())
            using (c.At(0, -12.4f, i * 0.25f, roll: roll))
                c.Block(Sheet.Lit(i * 0.03f - 0.06f), default, new(17.4f, 22, 0.3f), 0.1f);
        c.Block(Steel, new(0, -24.4f, 0.9f), new(8, 2.6f, 1.6f), 0.6f);
        c.Ring(Steel, new(0, -26.4f, 0.6f), 1.2f, 0.4f);
        for (var night = 0; night < 6; night++)
            c.Sign(Ink, night % 2 == 0 ? "gorilla" : "lantern", new(night % 2 * 6.4f - 3.2f, -18.8f + night / 2 * 6.4f, 0.7f), 5.4f, 0.25f);
    });

    /// <summary>A belt for trunks, rolled up.</summary>
    public static Sculpture Strap { get; } = new(c =>
    {
        var way = Enumerable.Range(0, 34).Select(i => MathF.SinCos(i * 0.52f) is var (sin, cos) ? new Vector3(sin * (2.6f + i * 0.2f), -9.8f + cos * (2.6f + i * 0.2f), 0) : default).ToList();
        for (var i = 1; i < way.Count; i++)
            using (c.Along((way[i - 1] + way[i]) / 2, way[i] - way[i - 1], Vector3.UnitZ))
                c.Block(Leather.Lit(i % 2 * 0.02f), default, new(0.9f, (way[i] - way[i - 1]).Length() + 0.8f, 5), 0.35f);
        using var end = c.At(way[^1].X, way[^1].Y, 0);
        c.Block(Brass, new(0, 2, 0), new(1.6f, 6, 6.6f), 1);
        c.Block(Leather, new(0, 2, 0), new(2.4f, 3.6f, 4), 0.4f, cut: true);
        c.Rod(Brass.Lit(0.1f), 0.4f, 0.4f, 0, new(0.6f, 2, -3), new(0.6f, 2, 3));
    });
}
