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

    /// <summary>A wide brass pistol that never hurt anybody. Loaded, it has a golden tip.</summary>
    public static Sculpture FlareGun(bool isLoaded) => new(c =>
    {
        c.Rod(Glaze(new(196, 70, 48)), 2.5f, 2.9f, 0, new(-5, -9.5f, 0), new(-8.4f, -1.6f, 0));
        c.Block(Brass, new(-2.6f, -11.8f, 0), new(9, 5, 4.4f), 1.2f);
        using (c.At(0, -13, 0, roll: 90))
        {
            c.Turned(Brass.Lit(0.08f), "M0 3L2.8 3L3 -13L3.7 -13.6L3.7 -15.6L0 -15.6Z", 0.4f);
            c.Turned(Dark, "M0 -13L2.5 -13L2.5 -16L0 -16Z", 0.1f, cut: true);
            c.Hoop(Brass.Lit(-0.2f), -4, 3, 0.5f);
            if (isLoaded)
                c.Ball(Glaze(new(255, 206, 84)) with { Glow = 0.35f }, new(0, -15.4f, 0), new Vector3(2.3f, 2.8f, 2.3f));
        }
        c.Bend(Brass, 0.45f, 0.45f, 0, new(0.6f, -9.6f, 0), new(0.6f, -6.4f, 0), new(-3.4f, -5.6f, 0), new(-5.4f, -6.6f, 0));
        c.Bend(Steel, 0.5f, 0.4f, 0, new(-1.6f, -9.4f, 0), new(-1, -8, 0), new(-1.8f, -6.8f, 0));
        c.Bend(Brass, 0.9f, 0.7f, 0, new(-6, -13.6f, 0), new(-8, -15.4f, 0), new(-9.4f, -15, 0));
        c.Ring(Brass, new(-9, -0.4f, 0), 1.1f, 0.3f);
    });

    /// <summary>Red tin, with a lifebelt on it. Whoever hung it up never opened it.</summary>
    public static Sculpture RedBox { get; } = new(c =>
    {
        c.Block(RedTin, new(0, -13, 0), new(34, 26, 11), 2.2f);
        c.Block(RedTin.Lit(-0.3f), new(0, -13, 5.2f), new(30.6f, 22.6f, 0.5f), 1.4f);
        c.Block(RedTin.Lit(0.06f), new(0, -13, 5.4f), new(29.6f, 21.6f, 0.7f), 1.3f);
        Lifebelt(c, new(0, -13, 6.4f), 6.6f, 1.7f);
        foreach (var x in new[] { -11.6f, 11.6f })
            c.Block(Brass, new(x, -26, 3), new(3.6f, 2.4f, 6), 0.6f);
        c.Bend(Steel, 0.8f, 0.8f, 0, new(-6, -26, 0), new(-5, -30, 0), new(5, -30, 0), new(6, -26, 0));
    });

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
