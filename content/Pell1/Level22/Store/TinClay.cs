using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>What stands in the store: a city of soup, and who builds it at night.</summary>
internal static class TinClay
{
    private static readonly Material BarrelWood = new(new(168, 108, 66), Grain.Wood, 1, 0.8f);

    public static readonly Material
        Yellow = Glaze(new(246, 186, 48)), Tyre = new(new(58, 60, 70), Grain.Leather, 1, 0.5f, 0.2f), Green = Glaze(new(74, 136, 104)), Blue = Glaze(new(104, 130, 168)),
        Card = new(new(198, 150, 98), Grain.Paper, 1, 0.8f), Lettering = new(new(52, 46, 56), Grain.None), Shine = new(new(178, 206, 246), Grain.None) { Glow = 0.45f };

    private const float Radius = 10.4f, High = 23;

    /// <summary>So wide is a tower.</summary>
    public const float Wide = Radius * 2 + 0.8f;

    /// <summary>Large tins, one on the other. The place is the foot of the lowest.</summary>
    /// <param name="dusk">How blue they are, because no lamp reaches them.</param>
    public static void Tower(this Clay c, float x, float y, float z, int tins, int kind, float dusk = 0)
    {
        SKColor At(SKColor colour) => colour.Mix(new(66, 84, 136), dusk);
        c.Rod(Steel, Radius - 0.4f, Radius - 0.4f, 0, new(x, y - Radius, z), new(x, y - tins * High + Radius, z));
        for (var i = 0; i < tins; i++)
        {
            using var tin = c.At(x + (i * 7 + kind) % 3 * 0.5f - 0.5f, y - i * High, z, (i * 31 + kind * 17) % 40 - 20);
            c.Turned(Steel, "M0 0L10.8 0L10.8 -1.6L0 -1.6Z", 0.5f);
            var soup = (kind + i / 4) % 3;
            c.Turned(Glaze(At(SoupTins.Kinds[soup])), "M0 -3L10.7 -3L10.7 -20L0 -20Z", 0.3f);
            c.Turned(Steel, "M0 -21.2L10.8 -21.2L10.8 -23L0 -23Z", 0.5f);
            c.Block(White.Of(At(White.Color)), new(0, -11.5f, 9.4f), new(11.4f, 11, 3.6f), 1.7f);
            if (dusk < 0.6f)        // of those farther away nobody reads the labels
                c.Sign(Glaze(At(SoupTins.Kinds[soup].Lit(-0.34f))), SoupTins.Signs[soup], new(0, -11.5f, 11.1f), 8.4f, 0.6f);
        }
    }

    /// <summary>As big as a bath, and of tomatoes. 84 wide, 82 high; the place is the middle of its bottom.</summary>
    /// <param name="isOpen">Its lid is gone, and one sees what is in it.</param>
    public static void BigTin(Clay c, bool isOpen)
    {
        c.Turned(Steel, "M0 0L42 0L42 -4L40 -6L40 -76L42 -78L42 -82L0 -82Z", 1);
        if (isOpen)
            c.Turned(Steel.Lit(-0.3f), "M0 -74L39 -74L39 -90L0 -90Z", 0.5f, cut: true);
        c.Turned(Glaze(SoupTins.Kinds[0]), "M0 -9L41 -9L41 -73L0 -73Z", 0.6f);
        c.Block(White, new(0, -45, 38), new(38, 33, 9.4f), 4.6f);
        c.Sign(Glaze(SoupTins.Kinds[0].Lit(-0.2f)), "tomato", new(0, -45, 43), 26, 1.6f);
        c.Raise(Lettering, "FOR 400", new(0, -16, 41.4f), 8, 1);
    }

    /// <summary>The tin on its chain.</summary>
    public static Sculpture HangingTin { get; } = new(c =>
    {
        BigTin(c, isOpen: false);
        foreach (var side in AnimalParts.Sides)
            c.Chain(Steel.Lit(0.1f), 2.6f, new(side * 40, -80, 0), new(0, -118, 0));
        c.Ring(Brass, new(0, -122, 0), 4, 1.4f);
        c.Chain(Steel.Lit(0.1f), 2.8f, new(0, -126, 0), new(0, -460, 0));
    });

    /// <summary>Yellow, and it looks to the right. Its door came off years ago. 150 long with its mast, 205 high; the place is the middle below its wheels.</summary>
    public static Sculpture ForkLift { get; } = new(c =>
    {
        Material dark = Yellow.Lit(-0.16f);
        foreach (var (x, radius) in new[] { (-42f, 17f), (34, 20) })
            foreach (var z in new[] { -22f, 24 })
                using (c.At(x, -radius, z, nod: 90))
                {
                    c.Turned(Tyre, FormattableString.Invariant($"M0 -6L{radius} -6L{radius} 6L0 6Z"), 2);
                    c.Turned(Yellow.Lit(0.1f), FormattableString.Invariant($"M0 -7L{radius * 0.5f} -7L{radius * 0.5f} 7L0 7Z"), 0.8f);
                    c.Ball(Steel, new(0, -7, 0), 2.4f);
                }
        c.Block(Yellow, new(-6, -38, 0), new(112, 34, 54), 7);                       // the body, and a weight behind
        c.Block(Yellow, new(-50, -62, 0), new(28, 34, 52), 9, join: 4);
        c.Block(dark, new(-2, -33, 27), new(48, 22, 3), 2);                          // the flap of its battery, open
        c.Block(Lettering, new(-2, -33, 28), new(42, 17, 3), 1);
        c.Block(Steel.Lit(-0.2f), new(-6, -30, 29), new(24, 10, 3), 1);
        c.Ball(Glaze(new(222, 60, 54)), new(-12, -36.6f, 30), 2);
        c.Ball(Glaze(new(70, 72, 86)), new(0, -36.6f, 30), 2);
        for (var i = 0; i < 5; i++)                                                  // a seat on a spring
            c.Hoop(Steel, -57 - i * 2.6f, 6, 1, -14, 4);
        c.Block(Hide, new(-14, -73, 4), new(32, 7, 34), 3);
        c.Block(Hide, new(-30, -88, 4), new(7, 30, 32), 3);
        c.Block(Yellow, new(36, -66, 0), new(12, 32, 50), 4, join: 3);               // the dashboard
        c.Rod(Steel, 1.6f, 1.6f, 0, new(32, -76, 4), new(22, -92, 4));
        using (c.At(20, -94, 4, 0, 0, -32))
            c.Hoop(Tyre, 0, 11, 1.8f);
        foreach (var z in new[] { -24f, 25 })                                        // a roof of bars
        {
            c.Rod(dark, 2.4f, 2.4f, 0, new(-54, -76, z), new(-46, -166, z), new(40, -166, z), new(46, -78, z));
        }
        for (var i = 0; i < 6; i++)
            c.Rod(dark, 1.8f, 1.8f, 0, new(-44 + i * 16.6f, -166, -24), new(-44 + i * 16.6f, -166, 25));
        using (c.At(-6, -168, 12, -20, scale: 1.5f))                                 // he has left his cap
            c.Put(Finds.Cap);
        foreach (var z in new[] { -16f, 18 })                                        // the mast
            c.Block(Steel.Lit(-0.1f), new(60, -122, z), new(8, 236, 7), 1.4f);
        foreach (var y in new[] { -238f, -130, -20 })
            c.Block(Steel, new(60, y, 1), new(7, 8, 44), 1.4f);
        c.Chain(Steel.Lit(0.2f), 2, new(60, -232, 4), new(60, -30, 4));
        foreach (var z in new[] { -18f, 22 })                                        // two eyes: he has left the light on
            using (c.At(46, -72, z, 70))
            {
                c.Ball(Steel, default, new Vector3(6.6f, 6.6f, 4));
                c.Ball(new(new(250, 214, 140), Grain.None) { Glow = 0.3f }, new(0, 0, 2.4f), new Vector3(5, 5, 2.6f));
            }
        c.Raise(Lettering, "48", new(-50, -57, 26.4f), 15, 1);
    });

    private static readonly Material[] Poles = [Glaze(Red), Glaze(new(70, 72, 86))];

    /// <summary>It stands beside the fork-lift, and has slept enough. 25 wide, 36 high.</summary>
    public static Sculpture Battery { get; } = new(c =>
    {
        c.Block(Green, new(0, -16, 0), new(25, 28, 24), 2.4f);
        c.Block(Lettering, new(0, -31, 0), new(25.4f, 3, 24.4f), 1);
        foreach (var (i, colour) in Poles.Index())
            c.Rod(colour, 2, 2, 0, new(-6 + i * 12, -32, 2), new(-6 + i * 12, -36, 2));
        c.Raise(White, "FULL", new(0, -13, 12.4f), 7.4f, 0.7f);
    });

    /// <summary>From that battery to the one that is flat. The place is that of the fork-lift.</summary>
    /// <param name="battery">Where the full one stands beside it.</param>
    public static Sculpture Lead(Vector3 battery) => new(c =>
    {
        foreach (var (i, colour) in new[] { Glaze(new(222, 60, 54)), Glaze(new(60, 62, 74)) }.Index())
        {
            var (from, to) = (battery + new Vector3(-2 + i * 12, -38, 3), new Vector3(-12 + i * 12, -39, 32));
            c.Bend(colour, 1.2f, 1.2f, 0, from, from + new Vector3(6, -7 - i * 3, 8), Vector3.Lerp(from, to, 0.55f) + new Vector3(0, 15 + i * 5, 12), to + new Vector3(-6, -4, 4), to);
            foreach (var end in new[] { from, to })
                c.Rod(colour.Lit(0.1f), 1.7f, 2.4f, 0, end + new Vector3(0, 2, 0), end + new Vector3(0, -4, 0));
        }
    });

    /// <summary>Forty tins on a pallet, with what carries them. It stands at the right of the mast; the place is that of its fork-lift.</summary>
    public static Sculpture Load { get; } = new(c =>
    {
        c.Block(Steel.Lit(-0.16f), new(67, -26, 1), new(5, 50, 44), 1.4f);
        foreach (var z in new[] { -13f, 15 })
            c.Block(Steel.Lit(0.06f), new(116, -4.4f, z), new(96, 3.4f, 9), 1);
        for (var i = 0; i < 5; i++)
            c.Block(Card.Lit(i % 2 * 0.05f) with { Grain = Grain.Wood }, new(80 + i * 23, -13, 0), new(21.4f, 4, 58), 0.8f);
        foreach (var z in new[] { -24f, 0, 26 })
            c.Block(Card.Lit(-0.14f) with { Grain = Grain.Wood }, new(126, -8, z), new(112, 6, 6), 0.8f);
        for (var row = 0; row < 2; row++)
            for (var i = 0; i < 5; i++)
                c.Tower(82 + i * Wide, -15, row * 22 - 8, 7 - (i + row) % 2, i * 2 + row);
        c.Rod(Glaze(new(224, 60, 56)), 1.2f, 1.2f, 0, new(71, -88, 26), new(180, -88, 26));
    });

    /// <summary>It leans against the nearest house, and says how high one may build. 62 wide, 84 high.</summary>
    public static Sculpture LiftDoor { get; } = new(c =>
    {
        using var leaning = c.At(0, 0, 0, 0, -9);
        c.Block(Yellow, new(0, -42, 0), new(62, 84, 5), 5);
        c.Block(Yellow.Lit(0.1f), new(0, -40, 2.4f), new(54, 72, 2.4f), 3);
        foreach (var (i, (_, high)) in LoadTable.Towers.Index())
            for (var level = 0; level < high; level++)
                c.Block(i % 2 == 0 ? Lettering : Glaze(new(178, 70, 48)), new(i * 8.6f - 21.5f, -11 - level * 10, 4), new(7, 8.6f, 1.4f), 1.6f);
        c.Block(Steel, new(22, -79, 3.6f), new(11, 3, 3), 1);
    });

    /// <summary>A small tin door with a fork on it. 40 wide, 50 high; its middle is its place.</summary>
    public static Sculpture KeyCabinet { get; } = new(c =>
    {
        c.Block(Blue.Lit(-0.16f), default, new(42, 52, 12), 3);
        c.Block(Blue.Lit(0.1f), new(0, 0, 6), new(36, 46, 3), 2.4f);
        c.Sign(White, "knife-fork", new(0, -4, 7.4f), 22, 1);
        c.Block(Steel, new(11, 15, 7.6f), new(9, 7, 2), 1);
    });

    /// <summary>Green, with four round buttons. 62 wide, 160 high.</summary>
    public static Sculpture Locker { get; } = new(c =>
    {
        c.Feet(Lettering, 58, 44, 4);
        c.Block(Green.Lit(-0.1f), new(0, -84, 0), new(62, 154, 46), 3);
        c.Block(Green.Lit(0.08f), new(0, -84, 22), new(54, 144, 4), 2.4f);
        for (var i = 0; i < 4; i++)
        {
            using (c.At(i * 12.4f - 18.6f, -104, 24, nod: 90))
                c.Turned(Brass, "M0 1L5.4 1L5.4 -1.6L0 -1.6Z", 0.6f);
            c.Ball(new[] { Glaze(Red), Yellow, Blue, Glaze(new(232, 226, 208)) }[i], new(i * 12.4f - 18.6f, -104, 25.6f), new Vector3(4, 4, 1.8f));
        }
        for (var i = 0; i < 4; i++)
            c.Rod(Lettering, 0.9f, 0.9f, 0, new(-16, -144 + i * 5, 24.4f), new(16, -144 + i * 5, 24.4f));
        c.Raise(Lettering, "TOOLS", new(0, -56, 24.4f), 13, 0.8f);
        c.Block(Steel, new(20, -76, 25), new(5, 16, 4), 1.6f);
    });

    /// <summary>Wire around a can of oil. 54 wide, 50 high.</summary>
    public static Sculpture Cage { get; } = new(c =>
    {
        c.Block(Steel.Lit(-0.2f), new(0, -2, 0), new(56, 4, 40), 1);
        c.Block(Steel.Lit(-0.2f), new(0, -50, 0), new(56, 4, 40), 1);
        for (var i = 0; i < 8; i++)
            foreach (var z in new[] { -19f, 19 })
                c.Rod(Steel.Lit(0.1f), 0.9f, 0.9f, 0, new(i * 7.6f - 26.6f, -3, z), new(i * 7.6f - 26.6f, -49, z));
        foreach (var y in new[] { -18f, -34 })
            c.Rod(Steel.Lit(0.1f), 0.9f, 0.9f, 0, new(-27, y, 19), new(27, y, 19));
    });

    public static Sculpture CageLock { get; } = new(c =>
    {
        c.Block(Brass, new(14, -24, 20), new(15, 17, 4), 2);
        c.Ball(Lettering, new(14, -24, 22.4f), new Vector3(2, 2, 0.7f));
    });

    /// <summary>Full of chillies and leaves. 60 wide, 70 high.</summary>
    public static Sculpture Barrel { get; } = new(c =>
    {
        c.Turned(BarrelWood, "M0 0L25 0C31 -16 31 -54 25 -70L0 -70Z", 1);
        c.Turned(BarrelWood.Lit(-0.6f), "M0 -66L22 -66L22 -72L0 -72Z", 0.4f, cut: true);
        for (var i = 0; i < 24; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            c.Ball(Glaze(i % 3 == 0 ? Red : i % 3 == 1 ? new(112, 150, 80) : new(60, 52, 56)), new(sin * 4.2f * MathF.Sqrt(i), -67, cos * 4.2f * MathF.Sqrt(i)), new Vector3(3.4f, 1.6f, 2.6f));
        }
        foreach (var (y, radius) in new[] { (-8f, 27f), (-24, 29.4f), (-48, 29.4f), (-62, 27) })
            c.Hoop(Steel.Lit(-0.1f), y, radius, 1.4f);
        c.Sign(White, "hot-spices", new(0, -36, 30), 22, 1);
    });

    /// <summary>Three rings of spices, and a ladle. It lies on the barrel.</summary>
    public static Sculpture BarrelLid { get; } = new(c =>
    {
        using (c.At(0, -72, 0, scale: 0.82f))
            c.Put(SpiceLid.Small(isEmpty: false));
    });

    /// <summary>What turns the chain: a box of cogs on a post, and an axle without a crank. 40 wide, 150 high.</summary>
    public static Sculpture HoistPost { get; } = new(c =>
    {
        c.Block(Steel.Lit(-0.2f), new(0, -3, 0), new(44, 6, 34), 1.4f);
        c.Block(Steel.Lit(-0.1f), new(0, -70, 0), new(12, 140, 12), 2);
        c.Block(Glaze(new(206, 72, 58)), new(0, -112, 4), new(34, 38, 20), 4);
        using (c.At(0, -112, 14, nod: 90))
            c.Turned(Steel, "M0 0L8 0L8 -3L0 -3Z", 0.6f);
        c.Block(Brass, new(0, -112, 19), new(4.4f, 4.4f, 8), 0.5f);
        c.Chain(Steel.Lit(0.1f), 2.4f, new(0, -132, 0), new(0, -460, 0));
    });

    /// <summary>It shows the way as in any city.</summary>
    public static Sculpture Signpost { get; } = new(c =>
    {
        c.Rod(Steel, 1.8f, 1.8f, 0, new(0, 0, 0), new(0, -152, 0));
        c.Ball(Brass, new(0, -154, 0), 3);
        foreach (var (text, y, turn, colour) in new[] { ("TOMATO STREET", -140f, -12f, Glaze(new(206, 72, 58))), ("PEA LANE", -122, 22, Green) })
            using (c.At(0, y, 2, turn))
            {
                c.Block(colour, new(text.Length > 9 ? 6 : -5, 0, 0), new(text.Length * 5.6f, 13, 2), 1.4f);
                c.Raise(White, text, new(text.Length > 9 ? 6 : -5, 3.4f, 1.2f), 7.4f, 0.7f);
            }
    });

    /// <summary>Around the way to the loading bay. Behind it, the moon. 128 wide, 222 high.</summary>
    public static Sculpture Doorway { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            c.Block(Blue.Lit(0.06f), new(side * 64, -108, 0), new(12, 216, 18), 2.4f);
        c.Block(Blue.Lit(0.1f), new(0, -220, 0), new(142, 14, 20), 3);
        c.Block(new(new(70, 96, 150), Grain.None), new(0, -108, -6), new(118, 216, 3), 1);
        c.Ball(new(new(240, 244, 255), Grain.None) { Glow = 0.6f }, new(20, -168, -5), new Vector3(17, 17, 2));
        c.Cut(new(new(176, 198, 236), Grain.None) { Glow = 0.12f }, "M-40 0L46 0L26 -46L-8 -46Z", 2, 0.5f);
        c.Block(new(new(48, 66, 110), Grain.None), new(-30, -32, -4), new(50, 34, 3), 2);
    });
}
