using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>What stands in the washroom: all of it is made for somebody with four legs.</summary>
internal static class WashroomClay
{
    public static readonly Material
        Mint = Glaze(new(126, 194, 170)), White = Glaze(new(206, 212, 208)), Yellow = Glaze(new(250, 202, 62)), Steel = Material.Steel.Lit(0.12f), Copper = Material.Copper.Of(new(164, 92, 62)), Red = Glaze(new(226, 74, 66)),
        Towel = Carpentry.Cloth(222, 222, 214), MintTowel = Carpentry.Cloth(122, 196, 172), YellowTowel = Carpentry.Cloth(246, 204, 92), LilacTowel = Carpentry.Cloth(164, 140, 204),
        Water = new(new(96, 190, 206), Grain.None, 1, 0, 0.9f) { Clear = 0.35f };

    /// <summary>For short legs.</summary>
    private static Sculpture Steps { get; } = new(c =>
    {
        using var there = c.At(-34, 0, 56);
        foreach (var (i, high) in new[] { 22f, 11 }.Index())
        {
            c.Block(Mint, new(0, -high / 2, i * 15), new(40, high, 15), 1.6f);
            c.Block(White, new(0, -high - 0.6f, i * 15), new(36, 1.4f, 12), 0.6f);
        }
    });

    /// <summary>Big enough for a pony. 196 long, 78 high.</summary>
    public static Sculpture Bath { get; } = new(c =>
    {
        foreach (var (x, z) in new[] { (-58f, 24f), (58, 24), (-58, -24), (58, -24) })
            c.Turned(new(x, 0, z), Brass, "M0 0L11 0L10 -4L5 -8L4.6 -20L9 -46L0 -46Z", 0.8f);
        c.Ball(Yellow, new(0, -68, 0), new Vector3(94, 54, 43));
        c.Block(Yellow, new(0, -108, 0), new(210, 72, 100), 0.3f, cut: true);
        c.Ball(White, new(0, -68, 0), new Vector3(88, 47, 38), cut: true);
        c.Bend(White, 3.4f, 3.4f, 0, [.. Enumerable.Range(0, 33).Select(i => MathF.SinCos(i * MathF.Tau / 32)).Select(at => new Vector3(at.Sin * 93, -72.6f, at.Cos * 42))]);
        c.Bend(Brass, 3, 2.6f, 0, new(98, 0, -6), new(98, -60, -6), new(97, -98, -4), new(86, -106, 0), new(76, -98, 0), new(75, -92, 0));
        foreach (var side in AnimalParts.Sides)
            c.Ball(Red, new(98, -78, -6 + side * 8), new Vector3(3, 3, 4.4f));
        c.Rod(Brass, 1.5f, 1.5f, 0, new(98, -78, -14), new(98, -78, 2));
        c.Put(Steps);
    });

    /// <summary>Water to the rim, and four who have been waiting for it.</summary>
    public static Sculpture BathWater { get; } = new(c =>
    {
        using (c.At(0, -69, 0))
            c.Garment(Water with { Clear = 0 }, 0, 0, (new(0, -1, 0), 88, 37), (new(0, 3, 0), 87, 36));
        for (var i = 0; i < 4; i++)
            using (c.At(-48 + i * 30, -69, 8, scale: 1.1f))
                c.Put(RubberAnimals.InTheirOrder[i]);
    });

    /// <summary>A boiler with a hot temper and cold water. 60 across, 214 high.</summary>
    public static Sculpture Boiler { get; } = new(c =>
    {
        foreach (var at in Circle(3, 22, 0))
            c.Rod(Iron, 2.6f, 2.2f, 0, at, at with { Y = -32 });
        c.Turned(Copper, "M0 -30L26 -30C30 -32 31 -36 31 -40L31 -160L0 -160Z", 1);
        c.Turned(Copper.Lit(-0.16f), "M0 -160L36 -160L36 -165L20 -174L12 -187L0 -188Z", 0.8f);        // its lid, like a hat
        foreach (var side in AnimalParts.Sides)        // seams
            for (var i = 0; i < 12; i++)
                c.Ball(Brass, new(side * 21.6f, -48 - i * 9.4f, 22.6f), 1);
        foreach (var y in new[] { -42f, -100, -156 })
            c.Hoop(Brass, y, 31, 1.7f);
        c.Turned(new(0, -186, 0), Brass, "M0 0L9 0L7 -6L5 -8L5 -30L0 -30Z", 0.6f);
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos((i - 4.5f) * 0.34f);
            c.Ball(Brass.Lit(0.1f), new(sin * 31, -100, cos * 31), 1.9f);
        }
        c.Gauge(Brass, White, new(-9.6f, -134, 30), 8);
        c.Gauge(Brass, White, new(9.6f, -134, 30), 8);
        c.Ball(Iron, new(0, -66, 29), new Vector3(13, 11, 4));
        c.Ball(Dark, new(0, -66, 31), new Vector3(9, 6, 3));
        using (c.At(0, -88, 30, scale: 0.9f))
            Beak(c);
        c.Rod(Brass, 2.6f, 2, 0, new(29, -112, 6), new(38, -112, 8));
    });

    /// <summary>The tap of the boiler: flat and wide, as a duck would have made it, and a red wheel on top. It comes out of the wall at 0.</summary>
    public static void Beak(Clay c)
    {
        c.Rod(Brass, 4, 4, 0, new(0, 0, -2), new(0, 0, 5));
        c.Ball(Brass.Lit(0.06f), new(0, 1, 6), new Vector3(6.4f, 5, 4.6f), 2);
        c.Ball(Brass.Lit(0.1f), new(0, 3.4f, 10), new Vector3(9, 2.6f, 4.6f), 3);
        c.Ball(Dark, new(0, 5.8f, 11.4f), new Vector3(6.6f, 1.1f, 2.8f));
        c.Rod(Brass, 1.4f, 1.4f, 0, new(0, -3, 6), new(0, -8, 6));
        using var wheel = c.At(0, -8.6f, 6, nod: 62);
        c.Ring(Red, default, 6.4f, 1.3f);
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, roll: i * 60))
                c.Rod(Red, 0.8f, 0.8f, 0, new(-6, 0, 0), new(6, 0, 0));
        c.Ball(Brass, new(0, 0, 0.8f), 1.7f);
    }

    /// <summary>In its mouth, once somebody has turned it up.</summary>
    public static Sculpture BoilerFire { get; } = new(c => c.Ball(new(new(255, 140, 54), Grain.None) { Glow = 0.6f }, new(0, -65, 33), new Vector3(8, 5, 2)));

    private static Material Iron => ChemistryClay.Iron;

    public static readonly Material Bulb = new(new(255, 236, 188), Grain.None) { Glow = 0.24f };

    /// <summary>Whoever looks in wants to be alone with his face. Hangs by its middle, 106 across with its bulbs.</summary>
    public static Sculpture Mirror { get; } = new(c =>
    {
        using (c.At(0, 0, 0, nod: 90))
        {
            c.Turned(Mint.Lit(-0.3f), "M0 3L52 3L52 -2L46 -3.4L0 -3.4Z", 0.8f);
            c.Turned(new(new(74, 106, 126), Grain.None, 1, 0, 0.4f), "M0 -2L38 -2L38 -6.4L0 -6.4Z", 0.2f);
        }
        c.Ring(Brass, new(0, 0, 6), 38.6f, 1.6f);
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 14);
            c.Ball(Bulb, new(sin * 45.6f, -cos * 45.6f, 7), 4.2f);
            c.Ball(Brass, new(sin * 45.6f, -cos * 45.6f, 3.6f), new Vector3(3.6f, 3.6f, 2));
        }
    });

    /// <summary>Hangs by its foot: white, with towels behind a lattice. 84 wide, 112 high.</summary>
    public static Sculpture TowelCabinet { get; } = new(c =>
    {
        c.Block(White, new(0, -56, 0), new(84, 112, 32), 3);
        c.Block(Mint, new(0, -113, 1), new(90, 6, 38), 2);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(White.Lit(0.06f), new(side * 20.4f, -56, 16), new(39, 104, 3), 1.6f);
            c.Block(Mint, new(side * 20.4f, -56, 17.4f), new(28, 92, 1.6f), 1);
            c.Ball(Brass, new(side * 4, -54, 19), 2.2f);
            c.Sign(White, side < 0 ? "water-drop" : "plastic-duck", new(side * 20.4f, -74, 18.4f), 19);
        }
    });

    /// <summary>Full of towels, with its doors to both sides.</summary>
    public static Sculpture TowelCabinetOpen { get; } = new(c =>
    {
        c.Block(White, new(0, -56, 0), new(84, 112, 32), 3);
        c.Block(Mint.Lit(-0.1f), new(0, -56, 8), new(76, 102, 30), 1.4f, cut: true);
        foreach (var y in new[] { -70f, -36 })
            c.Block(White, new(0, y, 0), new(76, 3, 26), 0.8f);
        Material[] cloth = [Towel, MintTowel, YellowTowel, LilacTowel];
        for (var i = 0; i < 6; i++)
            c.Rod(cloth[i % 4], 5.4f, 5.4f, 0, new(i * 12 - 30, -77, -6), new(i * 12 - 30, -77, 10));
        for (var i = 0; i < 8; i++)
            c.Block(cloth[(i + i / 4) % 4], new(i % 2 * 46 - 23, -41 - i / 2 * 5.4f, 2), new(25, 5.6f, 22), 2.2f);
        foreach (var side in AnimalParts.Sides)
            c.Door(White.Lit(0.06f), new(side * 41, -4, 17), side, 40, 104, 1);
    });

    /// <summary>Steel, with slits to breathe, a bench below. 70 wide, 172 high.</summary>
    public static Sculpture Locker { get; } = new(c =>
    {
        c.Feet(Iron, 64, 38, 4);
        c.Block(Steel, new(0, -88, 0), new(72, 168, 42), 2);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Steel.Lit(0.08f), new(side * 17.6f, -88, 21), new(34, 160, 2.6f), 1.2f);
            for (var i = 0; i < 4; i++)
                c.Rod(Iron, 0.9f, 0.9f, 0, new(side * 17.6f - 9, -154 + i * 5, 22.6f), new(side * 17.6f + 9, -154 + i * 5, 22.6f));
            c.Block(Iron, new(side * 4.4f, -92, 23), new(2.6f, 12, 2), 0.8f);
        }
        c.Sign(Mint, "paw-print", new(-17.6f, -124, 22.6f), 17);
        c.Sign(Mint, "mirror-mirror", new(17.6f, -124, 22.6f), 17);
    });

    /// <summary>Fur outside, wool inside. Its toe points at the viewer.</summary>
    public static Sculpture Slipper { get; } = new(c =>
    {
        Material fur = Carpentry.Cloth(176, 118, 76), wool = Carpentry.Cloth(238, 222, 190);
        c.Block(Dark, new(0, -0.8f, 0), new(12.6f, 1.6f, 29), 0.7f);
        c.Block(wool, new(0, -2.2f, 0), new(12, 1.8f, 28), 0.9f);
        c.Ball(fur, new(0, -2.4f, 4.6f), new Vector3(7, 8.4f, 10.4f));
        c.Ball(wool, new(0, -2.4f, -3), new Vector3(5.8f, 7, 10), 0.6f, cut: true);
        c.Block(wool, new(0, 10, 0), new(40, 20, 60), 0.2f, 0.2f, cut: true);
    });

    /// <summary>A dressing gown, and slippers.</summary>
    public static Sculpture LockerOpen { get; } = new(c =>
    {
        c.Feet(Iron, 64, 38, 4);
        c.Block(Steel, new(0, -88, 0), new(72, 168, 42), 2);
        c.Block(Mint.Lit(-0.24f), new(0, -88, 8), new(64, 158, 42), 1, cut: true);
        c.Rod(Brass, 1.3f, 1.3f, 0, new(-32, -156, 2), new(32, -156, 2));
        c.Garment(LilacTowel, 2, 0, (new(-10, -152, 2), 5, 4), (new(-10, -146, 2), 16, 7), (new(-10, -100, 2), 16, 8), (new(-10, -64, 2), 19, 10));
        c.Bend(YellowTowel, 1.6f, 1.6f, 0, new(-26, -106, 8), new(-10, -104, 11), new(6, -106, 8));
        foreach (var x in new[] { -10f, 10 })
            using (c.At(x, -9, 8, 152, scale: 1.2f))
                c.Put(Slipper);
        foreach (var side in AnimalParts.Sides)
            c.Door(Steel.Lit(0.08f), new(side * 35, -8, 21), side, 34, 160, 1);
    });

    /// <summary>Red, round, and glad to be of use. On the front wheel at the left.</summary>
    public static Sculpture Brake { get; } = new(c =>
    {
        using var there = c.At(-42, -13, 29);
        c.Ball(Red, default, new Vector3(8, 8, 3));
        foreach (var side in AnimalParts.Sides)
            c.Ball(Dark, new(side * 2.6f, -1.8f, 2.6f), new Vector3(1, 1.5f, 0.7f));
        c.Rod(Dark, 0.7f, 0.7f, 0, AnimalParts.Flow(new(-4, 1.6f, 2.6f), new(-2, 4.6f, 2.8f), new(2, 4.6f, 2.8f), new(4, 1.6f, 2.6f)));
    });

    /// <summary>Towels like a mountain, and at its foot somebody who smiles. 104 wide, 152 high.</summary>
    public static Sculpture Trolley { get; } = new(c =>
    {
        foreach (var (x, z) in new[] { (-42f, -20f), (42, -20), (-42, 20), (42, 20) })
        {
            using (c.At(x, -6, z, 90))
                c.Ring(Dark, default, 4.6f, 1.8f);
            c.Rod(Steel, 1.6f, 1.6f, 0, new(x, -8, z), new(x, -16, z));
        }
        c.Block(Steel, new(0, -17, 0), new(100, 4, 54), 1.6f);
        c.Block(Carpentry.Cloth(110, 176, 160), new(0, -50, 0), new(96, 62, 50), 7);
        c.Sign(White, "paw-print", new(0, -48, 25.4f), 34, 1);
        foreach (var side in AnimalParts.Sides)
            c.Rod(Steel, 1.9f, 1.9f, 0, new(side * 49, -17, 26), new(side * 49, -84, 26), new(side * 49, -84, -26), new(side * 49, -17, -26));
        c.Rod(Steel, 1.9f, 1.9f, 0, new(-49, -84, 26), new(49, -84, 26));
        Mountain(c, -82);
        c.Put(Brake);
    });

    public static void Mountain(Clay c, float foot)
    {
        Material[] cloth = [Towel, MintTowel, YellowTowel, Towel, LilacTowel];
        for (var layer = 0; layer < 8; layer++)
        {
            var wide = 90 - layer * 9.4f;
            c.Block(cloth[layer % 5], new(layer * 5 % 7 - 3, foot - 4 - layer * 8.4f, layer % 3 - 1), new(wide, 9.4f, 46 - layer * 3), 4);
            c.Rod(cloth[(layer + 2) % 5].Lit(0.1f), 0.9f, 0.9f, 0, new(-wide * 0.4f, foot - 5 - layer * 8.4f, 23.4f - layer * 1.6f), new(wide * 0.4f, foot - 5 - layer * 8.4f, 23.4f - layer * 1.6f));
        }
        using (c.At(2, foot - 71, 0, 40, scale: 1.2f))
            c.Put(Finds.RubberDuck);
    }

    /// <summary>It hangs low, so that patients find the biscuits. 112 high.</summary>
    public static Sculpture CoatStand { get; } = new(c =>
    {
        var wood = Oak.Lit(0.1f);
        c.Turned(wood, "M0 0L17 0L15 -3L3 -6L2.4 -112L0 -114Z", 0.8f);
        foreach (var side in AnimalParts.Sides)
            c.Bend(wood, 1.6f, 1.3f, 0, new(0, -104, 0), new(side * 10, -102, 4), new(side * 14, -109, 6));
        var coat = Carpentry.Cloth(226, 228, 224);
        c.Garment(coat, 3, 0, (new(0, -104, 2), 7, 5), (new(0, -98, 2), 19, 8), (new(0, -70, 2), 19, 9), (new(0, -40, 2), 22, 11), (new(0, -14, 2), 25, 13));
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(coat.Lit(0.04f), 5, 3.8f, 1, new(side * 17, -94, 3), new(side * 23, -74, 6), new(side * 23, -54, 8));
            c.Bend(coat.Lit(0.1f), 2, 1, 0, new(side * 5, -102, 8), new(side * 7, -90, 11), new(side * 1, -78, 12));
        }
        for (var i = 0; i < 4; i++)
            c.Ball(Mint, new(-1.6f, -72 + i * 12, 12.4f + i * 0.8f), 1.4f);
        c.Block(coat.Lit(0.06f), new(9.6f, -80, 11.6f), new(9, 9, 1.6f), 0.8f);
        c.Rod(Red, 0.8f, 0.8f, 0, new(6, -83, 12), new(5.6f, -90, 12));
    });

    /// <summary>It looks out of the pocket of the coat.</summary>
    public static Sculpture RemoteInTheCoat { get; } = new(c =>
    {
        using (c.At(11, -79, 11, -8, 0, 8, 0.66f))
            c.Put(WorkshopFinds.Remote);
    });

    /// <summary>An enamel jug, 21 high at size 1.</summary>
    public static Sculpture JugOf(float size, bool steams = false) => new(c =>
    {
        using var there = c.At(0, 0, 0, scale: size);
        c.Turned(White, "M0 0L7 0C9 -3 8.6 -9 6 -13L6.6 -19L5.4 -19L4.6 -13L0 -12Z", 0.4f);
        c.Hoop(Yellow, -19, 6.2f, 0.7f);
        c.Hoop(Yellow, -0.8f, 7.2f, 0.6f);
        c.Ball(White, new(6.6f, -18, 0), new Vector3(3, 1.6f, 2.4f));
        c.Bend(Yellow, 0.9f, 0.9f, 0, new(-6, -17, 0), new(-12, -16, 0), new(-12, -7, 0), new(-7.6f, -5, 0));
        c.Sign(Yellow, "paw-print", new(0, -6, 7.6f), 6, 0.8f);
        if (!steams)
            return;
        c.Ball(Water with { Clear = 0 }, new(0, -16.6f, 0), new Vector3(5.2f, 0.7f, 5.2f));
        c.Steam(new(new(240, 250, 250), Grain.None) { Clear = 0.45f }, new(0, -20, 0), 4, 7, 0.3f);
    });

    /// <summary>It says what it thinks of wet paws. Lies, 78 wide.</summary>
    public static Sculpture Mat { get; } = new(c =>
    {
        c.Block(YellowTowel, new(0, -1, 0), new(78, 2, 44), 1);
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 14; i++)
                c.Rod(Towel, 0.7f, 0.6f, 0, new(side * 38, -1, i * 3 - 19.6f), new(side * 43, -0.6f, i * 3 - 19));
        using var lies = c.At(0, -2.2f, 0, nod: -90);
        c.Sign(White, "paw-print", new(0, 0, 0), 30, 0.7f);
    });
}

/// <summary>Rubber, and well trained. All look to the right and float on their ground.</summary>
internal static class RubberAnimals
{
    private static readonly Material Blue = Glaze(new(78, 128, 204)), Green = Glaze(new(110, 188, 82)), Red = Glaze(new(232, 82, 66)), Pale = Glaze(new(236, 226, 200));

    /// <summary>About 17 long.</summary>
    public static Sculpture Whale { get; } = new(c =>
    {
        c.Ball(Blue, new(1, -5, 0), new Vector3(9, 6.4f, 6));
        c.Bend(Blue, 4, 1.4f, 2, new(-5, -4.6f, 0), new(-10, -5.4f, 0), new(-12, -10, 0));
        c.Cut(Blue, "M-12 -9C-16 -9 -18 -12 -17.4 -14C-14.6 -14.4 -12.6 -13 -12 -11C-11 -13 -9 -14.4 -6.6 -14C-6 -12 -8 -9 -12 -9Z", 2, 0.7f);
        c.Ball(Pale, new(3, -2.6f, 0), new Vector3(7.2f, 3.4f, 5.4f));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(AnimalParts.White, new(5.4f, -6.4f, side * 4.9f), 1.4f);
            c.Ball(AnimalParts.Black, new(6, -6.4f, side * 5.7f), 0.9f);
            using (c.At(0, -3, side * 6, 0, side * 20, 30))
                c.Ball(Blue.Lit(-0.1f), default, new Vector3(4, 1.8f, 1.2f));
        }
        foreach (var side in AnimalParts.Sides)
            c.Bend(Glaze(new(170, 220, 240)), 0.8f, 1.1f, 0, new(1, -11, 0), new(1 + side, -15, 0), new(1 + side * 4, -16.4f, 0), new(1 + side * 4.6f, -14, 0));
    });

    public static Sculpture Crab { get; } = new(c =>
    {
        c.Ball(Red, new(0, -5, 0), new Vector3(8, 4.6f, 5.6f));
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Red, 1.5f, 1.2f, 0, new(side * 6, -6, 2), new(side * 10.4f, -8, 3), new(side * 9.4f, -12, 3));
            c.Ball(Red.Lit(0.06f), new(side * 9, -14.6f, 3), new Vector3(3.1f, 3.6f, 2));
            c.Cut(Red, $"M{side * 9 - 1} -20L{side * 9 + 1} -20L{side * 9} -14Z", 6, 0.1f, cut: true);
            for (var leg = 0; leg < 3; leg++)
                c.Bend(Red.Lit(-0.1f), 1, 0.5f, 0, new(side * 6, -3.6f, 1 - leg * 2), new(side * 10, -4, 2 - leg * 2), new(side * 11.4f, -0.4f, 2 - leg * 2));
            c.Rod(Red, 0.8f, 0.8f, 0, new(side * 2.6f, -8, 3), new(side * 3, -11, 4));
            c.Ball(AnimalParts.White, new(side * 3, -12, 4), 1.8f);
            c.Ball(AnimalParts.Black, new(side * 3, -12, 5.4f), 0.9f);
        }
        c.Bend(AnimalParts.Black, 0.4f, 0.4f, 0, new(-2, -4.6f, 5.2f), new(0, -3.4f, 5.6f), new(2, -4.6f, 5.2f));
    });

    public static Sculpture Frog { get; } = new(c =>
    {
        c.Ball(Green, new(0, -5, 0), new Vector3(7, 5, 5.8f));
        c.Ball(Green, new(0, -9.6f, 1.4f), new Vector3(6.4f, 4, 5), join: 1.4f);
        c.Ball(Pale, new(0, -4.4f, 2.6f), new Vector3(4.6f, 3.8f, 4));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Green, new(side * 3.6f, -13.4f, 2), 2.5f, 0.5f);
            c.Ball(AnimalParts.White, new(side * 3.7f, -13.6f, 3.9f), 1.6f);
            c.Ball(AnimalParts.Black, new(side * 3.7f, -13.6f, 5.2f), 0.9f);
            c.Ball(Green.Lit(-0.08f), new(side * 7, -3, 1), new Vector3(3, 3.6f, 4.4f));
            c.Bend(Green, 1.3f, 1.1f, 0, new(side * 4, -6, 4.6f), new(side * 5.6f, -3, 6), new(side * 4.6f, -0.8f, 7));
        }
        c.Bend(AnimalParts.Black, 0.4f, 0.4f, 0, new(-4.4f, -9.4f, 5.4f), new(0, -7.6f, 6.6f), new(4.4f, -9.4f, 5.4f));
    });

    /// <summary>She isn't in the bath. She is on holiday.</summary>
    public static Sculpture Fish { get; } = new(c =>
    {
        var orange = Glaze(new(246, 146, 56));
        c.Ball(orange, new(2, -6, 0), new Vector3(8, 5.6f, 4.4f));
        c.Cut(orange.Lit(-0.1f), "M-4 -6L-12 -11.4L-10 -6L-12 -0.6Z", 2, 0.7f);
        c.Cut(orange.Lit(-0.1f), "M-2 -11C1 -15 5 -14.4 6 -11Z", 1.6f, 0.5f);
        for (var i = 0; i < 2; i++)
            c.Bend(Pale, 0.9f, 0.9f, 0, new(-1 + i * 4, -10.6f, 2.6f), new(-1.6f + i * 4, -6, 4.4f), new(-1 + i * 4, -1.6f, 2.6f));
        c.Ball(AnimalParts.White, new(6.6f, -7.4f, 3.2f), 1.6f);
        c.Ball(AnimalParts.Black, new(7, -7.4f, 4.5f), 0.9f);
    });

    /// <summary>As they line up, from the left.</summary>
    public static Sculpture[] InTheirOrder { get; } = [Whale, Finds.RubberDuck, Crab, Frog];
}
