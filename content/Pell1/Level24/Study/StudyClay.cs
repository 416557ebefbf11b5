using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What stands in Maltrave's study, in true centimetres. Whatever matters is built once, for the room and from near.</summary>
internal static class StudyClay
{
    public static readonly Material
        Panel = new(new(60, 120, 100), Grain.Wood, 1, 0.5f), Dome = new(new(78, 98, 140), Grain.Metal, 1, 0.4f, 0.2f), Oxblood = new(new(146, 48, 50), Grain.Leather, 1, 0.5f, 0.3f), Carpet = new(new(174, 62, 64), Grain.Cloth, 1, 0.8f),
        Wood = new(new(142, 88, 58), Grain.Wood, 1, 0.7f), Iron = new(new(92, 104, 122), Grain.Metal, 1, 0.6f, 0.35f), Copper = new(new(206, 122, 76), Grain.Metal, 1, 0.4f, 0.5f),
        Sheet = new(new(232, 224, 204), Grain.Paper, 1, 0.4f), Shade = Glass(new(66, 176, 108)) with { Glow = 0.3f }, Warm = new(new(255, 220, 148), Grain.None) { Glow = 0.9f }, Night = Cloth(new(40, 56, 120)), Silver = Glaze(new(196, 208, 234));

    public static readonly SKColor[] Seas = [new(70, 190, 190), new(60, 110, 200), new(120, 200, 150), new(176, 206, 226), new(90, 150, 210), new(150, 120, 200), new(232, 236, 240)];

    private static readonly Material Clear = new(new(190, 222, 232), Grain.None, 1, 0, 1) { Clear = 0.62f };

    /// <summary>A letter that got as far as the question.</summary>
    public static void Crumpled(Clay c, Vector3 at, float size, int number)
    {
        using var place = c.At(at.X, at.Y, at.Z, number * 47, number * 31, number * 71, size / 10);
        for (var i = 0; i < 11; i++)
            using (c.At(0, 0, 0, i * 73, i * 47 + 20, i * 29))
                c.Cut(Sheet.Lit(i % 4 * 0.05f - 0.06f), i % 2 == 0 ? "M-5 -4L3 -6L6 1L1 5L-4 4Z" : "M-6 -1L-1 -6L5 -3L4 4L-3 5Z", 3.4f + i % 3 * 2.4f, 0.16f);
    }

    public const float BasketHigh = 42;

    /// <summary>Leather and brass. It is emptied once a year.</summary>
    public static Sculpture Basket { get; } = new(c =>
    {
        c.Turned(Oxblood, FormattableString.Invariant($"M0 0L16 0L21 -{BasketHigh}L0 -{BasketHigh}Z"), 0.8f);
        c.Turned(Makings.Dark, FormattableString.Invariant($"M0 -5L14 -5L19.4 -60L0 -60Z"), 0.6f, cut: true);
        c.Hoop(Brass, -BasketHigh, 20.6f, 1.2f);
        c.Hoop(Brass, -3, 17, 0.9f);
    });

    /// <summary>White flowers in a leather pot.</summary>
    public static void Heap(Clay c, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var off = 12 * MathF.Sqrt((i + 0.5f) / count);
            Crumpled(c, new(sin * off, -BasketHigh - 5 + off * 0.5f, cos * off), 10.5f, i);
        }
    }

    /// <summary>Seven planets, and an eighth that is a key.</summary>
    /// <param name="turn">0 as they have stood for years, 1 when the key has come round to the front.</param>
    public static Sculpture Planets(float turn, bool hasKey = true) => new(c =>
    {
        SKColor[] colours = [new(206, 150, 110), new(240, 196, 110), new(70, 140, 200), new(206, 76, 60), new(226, 170, 120), new(110, 190, 180), new(90, 100, 200)];
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.1f + 0.5f + turn * (9.4f - i) * 0.8f);
            var (reach, y) = (11 + i * 3.9f, -29f + i * 1.5f);
            c.Rod(Brass, 0.7f, 0.7f, 0, new(0, y, 0), new(sin * reach, y, cos * reach), new(sin * reach, y - 5, cos * reach));
            c.Ball(Glaze(colours[i]), new(sin * reach, y - 7.4f, cos * reach), 2.5f + i * 7 % 4 * 0.5f);
        }
        var (x, z) = KeyAt(turn);
        c.Rod(Brass, 0.9f, 0.9f, 0, new(0, -14, 0), new(x, -14, z), new(x, -17, z));
        if (hasKey)
            using (c.At(x, -32, z))
                c.Put(StudyFinds.CorridorKey);
    });

    /// <summary>Where the key stands on its arm. Its ground is the end of it.</summary>
    public static (float X, float Z) KeyAt(float turn)
    {
        var (sin, cos) = MathF.SinCos(MathF.PI * (1.18f + turn * 0.72f));
        return (sin * 38, cos * 38);
    }

    /// <summary>A round table for a small sky. The place is the middle of its top.</summary>
    public static void PlanetTable(Clay c, float radius, float high)
    {
        c.Turned(Wood.Lit(0.1f), FormattableString.Invariant($"M0 0L{radius} 0L{radius + 2} 3L{radius} 6L0 6Z"), 1);
        c.Turned(Wood, FormattableString.Invariant($"M0 5L5 5L4 {high * 0.5f}L7 {high * 0.7f}L0 {high * 0.7f}Z"), 1);
        for (var i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3 + 0.4f);
            c.Bend(Wood, 3.4f, 2.6f, 0, new(0, high * 0.66f, 0), new(sin * 16, high * 0.7f, cos * 16), new(sin * 27, high - 3, cos * 27));
        }
    }

    public static Sculpture PlanetStand { get; } = new(c =>
    {
        c.Turned(Wood, "M0 0L15 0L13 -4L6 -6L4 -10L0 -10Z", 0.8f);
        c.Turned(Brass, "M0 -9L2.4 -9L1.6 -34L1.2 -40L0 -40Z", 0.4f);
        for (var i = 0; i < 7; i++)
            c.Hoop(Brass.Lit(-0.15f), -29 + i * 1.5f, 2, 0.7f);
        c.Ball(new Material(new(255, 206, 96), Grain.None) { Glow = 0.5f }, new(0, -44, 0), 5.6f);
    });

    /// <summary>The corridor's door, of iron.</summary>
    public static Sculpture Door { get; } = new(c =>
    {
        c.Block(Iron, new(0, -106, 0), new(104, 212, 8), 4);
        c.Block(Iron.Lit(0.14f), new(0, -106, 3), new(92, 200, 6), 3);
        c.Block(Iron.Lit(-0.02f), new(0, -106, 4.4f), new(84, 192, 6), 3);
        foreach (var y in new[] { -200f, -172, -40, -12 })
            foreach (var x in new[] { -38f, 38 })
                c.Ball(Iron.Lit(0.2f), new(x, y, 8), 2.4f);
        c.Block(Brass.Lit(-0.1f), new(0, -106, 7), new(26, 42, 2), 3);
        c.Ball(Makings.Dark, new(0, -110, 8), new Vector3(4.6f, 4.6f, 0.8f));
        c.Block(Makings.Dark, new(0, -102, 8), new(4, 12, 1.4f), 0.6f);
        foreach (var y in new[] { -168f, -44 })
            c.Rod(Brass, 3, 3, 0, new(-53, y - 9, 6), new(-53, y + 9, 6));
    });

    /// <summary>Lies over the keyhole until it has read the right four.</summary>
    public static Sculpture LetterPlate { get; } = new(c =>
    {
        c.Block(Brass.Lit(-0.06f), new(0, -112, 9), new(74, 86, 3), 3);
        c.Block(Night with { Grain = Grain.None }, new(0, -136, 10), new(69, 32, 2.4f), 1);
        using (c.At(-27.8f, -138, 11.4f, roll: -90, scale: 0.1f))
            c.Cut(Silver, Engraving.SwallowOutline, 10, 3);
        for (var i = 0; i < 4; i++)        // its windows, as they are seen from near
            using (c.At((CorridorDoorView.WindowAt(i).X - 630) * 0.094f, (CorridorDoorView.WindowAt(i).Y - 226) * 0.094f - 138, 11, nod: 90))
            {
                c.Turned(Brass, "M0 0L5.9 0L5.9 -1L0 -1Z", 0.3f);
                c.Turned(Makings.Dark, "M0 0L4.9 0L4.9 -1.3L0 -1.3Z", 0.2f);
            }
        for (var i = 0; i < 8; i++)
            Letter(c, "ABCDEFGH"[i], new(i % 4 * 15.6f - 23.4f, -101 + i / 4 * 16, 10.8f), 6.4f);
    });

    /// <summary>A porcelain key in a ring of brass.</summary>
    public static void Letter(Clay c, char letter, Vector3 at, float radius)
    {
        using var place = c.At(at.X, at.Y, at.Z, scale: radius / 10);
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Silver, "M0 -1L9 -1L9 2.4L0 2.4Z", 0.8f);
        c.Ring(Brass, default, 9.6f, 1.3f);
        c.Raise(Makings.Dark, $"{letter}", new(0, 4.6f, 2.6f), 12.4f, 0.8f);
    }

    public const float ChartWide = 150, ChartHigh = 112;

    /// <summary>The stars that follow the swallow, from the first to the last. No other four lie like them.</summary>
    public static readonly (char Letter, float X, float Y)[] Stars =
        [('A', 9, -41), ('D', 15, -6), ('E', -7, 7), ('F', 15, 41), ('B', -59, -18), ('C', -57, 19), ('G', 41, 23), ('H', 45, -34)];

    /// <summary>Embroidered by somebody who had the evenings for it. The swallow itself isn't on it: the door knows how it flies. The place is the middle.</summary>
    public static Sculpture Chart { get; } = new(c =>
    {
        c.Rod(Brass, 1.8f, 1.8f, 0, new(-82, -ChartHigh / 2 - 2, 2), new(82, -ChartHigh / 2 - 2, 2));
        c.Block(Night, default, new(ChartWide, ChartHigh, 2), 0.8f);
        c.Block(Night.Lit(0.1f), new(0, 0, 0.6f), new(ChartWide - 8, ChartHigh - 8, 2), 0.6f);
        foreach (var (letter, x, y) in Stars)
        {
            c.Sign(Glaze(new(255, 214, 100)) with { Glow = 0.25f }, "round-star", new(x, y, 2.4f), 12, 1);
            c.Raise(Silver, $"{letter}", new(x + 11, y + 1, 2), 12, 0.8f);
        }
        for (var i = 0; i < 24; i++)
            c.Ball(Silver, new(MathF.Sin(i * 12.9f) * 68, MathF.Sin(i * 7.3f + 1) * 48, 1.6f), new Vector3(0.8f, 0.8f, 0.5f));
    });

    /// <summary>One from each sea. What he has put in is what he found there.</summary>
    public static Sculpture Bottle(int sea) => new(c =>
    {
        var water = Glass(Seas[sea]);
        c.Turned(sea == 6 ? LandingClay.Snow : water, sea == 6 ? "M0 -0.8L5.8 -0.8L5.7 -7C4.4 -8 2.6 -11 0 -11.4Z" : "M0 -0.8L5.8 -0.8L5.8 -7.4L0 -7.4Z", 0.5f);
        switch (sea)
        {
            case 0:
                c.Ball(Wood, new(0, -8.2f, 0), new Vector3(3.2f, 1.1f, 1.4f));
                c.Cut(Sheet, "M0 -8L0 -14L3 -9Z", 0.4f, 0.1f);
                break;
            case 1:
                c.Sign(Glaze(Apricot), "spiral-shell", new(0, -9.6f, 1.4f), 5, 1);
                break;
            case 2:
                for (var i = 0; i < 3; i++)
                    c.Bend(Green, 0.5f, 0.2f, 0, new(i * 2 - 2, -7, 0), new(i * 2 - 1, -10, 0), new(i * 2 - 2.4f, -13, 0));
                break;
            case 3:
                c.Block(LandingClay.Snow, new(-0.6f, -9, 0), new(4.4f, 4.4f, 4), 0.8f);
                break;
            case 4:
                using (c.At(0, -9.4f, 1))
                    c.Cut(Glaze(Red), Cog(5, 1.2f, 3, 0.08f), 1, 0.3f);
                break;
            case 5:
                c.Ball(Glaze(new(250, 236, 240)), new(0, -8.6f, 1), 1.8f);
                break;
        }
        c.Turned(Clear, "M0 0L6.6 0L6.8 -13C6.6 -17 2.8 -17 2.6 -19L2.6 -23L0 -23Z", 0.6f);
        c.Turned(Cork, "M0 -21.4L2.4 -21.4L2.7 -26L0 -26Z", 0.3f);
        c.Block(Sheet, new(0, -4, 7.4f), new(6.4f, 4.4f, 0.7f), 0.2f);
    });

    /// <summary>The great telescope, its mirrors towards the steps and its mouth over the sill, where it drinks.</summary>
    public static void Telescope(Clay c, Vector3 eye, Vector3 mouth)
    {
        var way = mouth - eye;
        var length = way.Length();
        using (c.Along(eye, way, new(0.4f, 0.3f, 1)))
        {
            c.Turned(Brass, FormattableString.Invariant($"M0 0L36 0L40 {length}L0 {length}Z"), 2);
            for (var i = 0; i < 7; i++)
            {
                var (sin, cos) = i == 0 ? default : MathF.SinCos(i * MathF.Tau / 6);
                using (c.At(sin * 23, -5, cos * 23, nod: 90))
                    c.Cut(Glaze(new SKColor(150, 190, 226).Lit(i % 3 * 0.12f - 0.1f)), "M12.6 0L6.3 10.9L-6.3 10.9L-12.6 0L-6.3 -10.9L6.3 -10.9Z", 4, 1);
            }
            foreach (var part in new[] { 0f, 0.3f, 0.64f, 0.94f })
                c.Turned(Copper, FormattableString.Invariant($"M0 {length * part - 4}L{42 + part * 5} {length * part - 4}L{42 + part * 5} {length * part + 14}L0 {length * part + 14}Z"), 2);
        }
    }

    /// <summary>A desk lamp whose shade is green and whose light is warm.</summary>
    public static Sculpture Lamp { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L11 0L10 -2L3 -4L1.4 -8L1.4 -32L0 -32Z", 0.6f);
        c.Turned(Warm, "M0 -30L5 -30L4 -36L0 -36Z", 0.6f);
        c.Turned(Shade, "M0 -33L17 -33L15 -35L6 -45L0 -46Z", 0.6f);
        c.Ball(Brass, new(0, -47, 0), 1.4f);
    });

    /// <summary>Where thirty letters were begun. A toy lighthouse keeps the pens.</summary>
    public static Sculpture Desk { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Wood, new(side * 52, -37, 0), new(38, 70, 56), 2);
            for (var i = 0; i < 3; i++)
            {
                c.Block(Wood.Lit(0.12f), new(side * 52, -60 + i * 22, 28), new(32, 19, 3), 1.4f);
                c.Ball(Brass, new(side * 52, -60 + i * 22, 31), 1.6f);
            }
        }
        c.Block(Wood.Lit(0.06f), new(0, -75, 0), new(154, 6, 66), 2);
        c.Block(Oxblood, new(0, -78.4f, 3), new(84, 1.6f, 46), 0.6f);
        c.Block(Sheet, new(4, -79.6f, 6), new(21, 0.6f, 28), 0.2f);
        for (var i = 0; i < 3; i++)
            c.Rod(Makings.Dark, 0.25f, 0.25f, 0, new(-3, -80, -3 + i * 4), new(i == 2 ? 2 : 11, -80, -3 + i * 4));
        Crumpled(c, new(34, -83, 8), 8, 5);
    });
}
