using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What the catchers have left under the firs: a cage, a lamp, a table, and a winter that they have made themselves.</summary>
internal static class CageClay
{
    /// <summary>Of the cage: 196 wide, 176 deep, its bars 164 high on a floor of 20. Its front is at z = 88.</summary>
    public const float Wide = 196, Front = 88, Floor = 20;

    public static readonly Material
        Bar = new(new(222, 164, 62), Grain.Metal, 1, 0.5f, 0.4f), Plank = new(new(150, 108, 84), Grain.Wood), Sheet = new(new(128, 176, 194), Grain.Cloth, 1, 0.8f), Wool = new(new(226, 228, 230), Grain.Cloth, 1, 0.8f),
        Ground = new(new(148, 166, 132), Grain.Cloth, 1, 0.9f) { IsMatt = true }, BearFur = new(new(146, 92, 54), Grain.Cloth, 1, 1.6f), Bamboo = new(new(214, 190, 106), Grain.Wood, 1, 0.4f, 0.2f);

    /// <summary>His back to the door, one paw out between the bars, and half a face over his shoulder.</summary>
    public static BearPose Leans { get; } = Bear.Waiting with { Left = new(-72, -62, -8), Right = new(70, -84, -54), Nod = -4, Tilt = 4, Turn = -86 };

    /// <summary>Doors aren't made for him.</summary>
    public static BearPose Stoops { get; } = new(BearLegs.StepRight, new(-70, -58, 30), new(66, -50, 40), new(Brows: 0.8f), Lean: 34, Nod: 6);

    /// <summary>So high is the world when nobody has put a lid on it.</summary>
    public static BearPose Stretches { get; } = new(BearLegs.Stand, new(-74, -176, 4), new(72, -182, 4), new(ShutsHisEyes: true, Smile: 1, Brows: 0.8f), Lean: -4, Nod: -14, Tilt: -6);

    public static BearPose LooksBack { get; } = new(BearLegs.StepLeft, new(-62, -44, 20), new(62, -44, 10), new(Smile: 1), Turn: 52, Tilt: 6);

    /// <summary>From one leg to the other, for there is a lot of him.</summary>
    public static BearPose Walks(int step) => new(step == 0 ? BearLegs.StepLeft : BearLegs.StepRight,
        new(-60, -44, step == 0 ? -22 : 36), new(60, -44, step == 0 ? 36 : -22), new(Smile: 0.8f), Lean: 5, Turn: 10, Tilt: step == 0 ? 5 : -5);

    private static readonly SKColor Snow = new(228, 236, 244);

    private const float Top = -184;

    /// <summary>All but its door. It has wheels, so that one can be sorry somewhere else, too.</summary>
    public static Sculpture Cage { get; } = new(c =>
    {
        for (var i = 0; i < 5; i++)
            c.Block(Plank.Lit(i % 3 * 0.05f - 0.05f), new(0, -13, -70.4f + i * 35.2f), new(Wide + 10, 13, 34.6f), 1.4f);
        foreach (var side in AnimalParts.Sides)
            foreach (var z in new[] { -60f, 84 })
                using (c.At(side * 80, -8, z))
                {
                    c.Ring(Makings.Dark, default, 6.4f, 3);
                    c.Ball(Bar, default, new Vector3(5, 5, 3));
                }
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 8; i++)
                c.Rod(Bar, 2.4f, 2.4f, 0, new(side * 95, -18, -85 + i * 24), new(side * 95, Top, -85 + i * 24));
        for (var i = 1; i < 8; i++)
            c.Rod(Bar.Lit(-0.1f), 2.4f, 2.4f, 0, new(-95 + i * 23.8f, -18, -85), new(-95 + i * 23.8f, Top, -85));
        foreach (var x in new[] { -95f, -76, 76, 95 })
            c.Rod(Bar, MathF.Abs(x) == 76 ? 3.6f : 2.6f, MathF.Abs(x) == 76 ? 3.6f : 2.6f, 0, new(x, -18, Front - 3), new(x, Top, Front - 3));
        foreach (var z in new[] { -85f, Front - 3 })
            c.Rod(Bar.Lit(0.1f), 4, 4, 0, new(-97, Top, z), new(97, Top, z));
        c.Block(Plank, new(0, Top - 8, 0), new(Wide + 16, 11, 188), 2.4f);
        c.Block(Plank.Lit(0.1f), new(0, Top - 15, 0), new(Wide - 10, 6, 150), 2.4f);
        c.Ring(Bar, new(0, Top - 26, 0), 9, 2.7f);
    });

    /// <summary>Between the two thick bars, with a bolt that has never been shut.</summary>
    /// <param name="open">How far, in degrees.</param>
    public static Sculpture Door(float open = 0) => new(c =>
    {
        using var hinge = c.At(-72, 0, Front + 2, -open);
        for (var i = 0; i < 6; i++)
            c.Rod(Bar.Lit(0.08f), 2.5f, 2.5f, 0, new(2 + i * 28, -22, 0), new(2 + i * 28, -176, 0));
        foreach (var y in new[] { -23f, -58, -176 })
            c.Rod(Bar.Lit(0.16f), 3.4f, 3.4f, 0, new(0, y, 0), new(144, y, 0));
        c.Block(Steel.Lit(0.1f), new(134, -58, 5), new(24, 18, 6), 2);
        c.Ball(Makings.Dark, new(134, -57, 8), new Vector3(3, 4, 1.4f));
        using (c.At(147, -58, 5, 0, 0, 34))                       // it hangs beside the eye that it belongs into
            c.Rod(Steel, 2, 1.6f, 0, default, new(0, 22, 0));
    });

    /// <summary>A cloth over all of it, a snowflake that somebody painted from memory, and a winter of cotton wool and icing.</summary>
    public static Sculpture Winter { get; } = new(c =>
    {
        var box = new Sculpture(b =>
        {
            b.Block(Sheet, new(0, -100, 2), new(Wide + 18, 200, 208), 8);
            b.Ball(Sheet, new(0, -202, 0), new Vector3(32, 11, 32), join: 22);
        });
        c.Cover(box, Sheet, Sheet.Lit(0.12f), -8, 5, 2);
        foreach (var (x, lean) in new[] { (-99f, -3f), (-85, 2), (-22, 3), (-6, -2), (87, 3), (100, 2) })       // it falls in folds
            c.Bend(Sheet.Lit(0.2f), 2.4f, 6.4f, 0, new(x, -190, 104), new(x + lean, -110, 106), new(x + lean * 2, -12, 107));
        c.Ball(Sheet, new(28, -70, 98), new Vector3(48, 66, 22));                       // and shows who leans against it from inside
        c.Ball(Sheet, new(26, -138, 97), new Vector3(32, 27, 23), join: 9);
        foreach (var side in AnimalParts.Sides)
            c.Ball(Sheet, new(26 + side * 20, -157, 101), new Vector3(10, 10, 14), join: 4);
        c.Ball(Sheet, new(26, -131, 112), new Vector3(13, 10, 11), join: 5);
        for (var toe = 0; toe < 4; toe++)                       // somebody has found the hem
        {
            c.Ball(BearFur, new(-44 + toe * 7.6f, -11 - (toe is 1 or 2 ? 0 : 1.4f), 121), new Vector3(5, 5.4f, 6), toe == 0 ? 0 : 2);
            c.Ball(Makings.Dark, new(-44 + toe * 7.6f, -8, 126.4f), new Vector3(1.3f, 2, 2.4f));
        }
        c.Ball(BearFur, new(-32.6f, -15, 112), new Vector3(16, 8, 11));
        c.Sign(new(Snow, Grain.Cloth), "snowflake-2", new(-54, -112, 110), 70, 5);
        foreach (var (x, y, size) in new[] { (-74f, -164f, 22f), (-34, -168, 15), (-70, -58, 15), (-38, -54, 22), (77, -124, 20), (76, -66, 14) })
            c.Sign(new(Snow, Grain.Cloth), "snowflake-2", new(x, y, 110), size, 5);
        foreach (var (x, y, size) in new[] { (-90f, -6f, 46f), (-30, 0, 52), (40, -4, 50), (96, -4, 44) })          // drifts, in white paint
            c.Blush(Sheet, new(226, 236, 248, 230), new(x, y, 108), size);
        foreach (var (x, y, size) in new[] { (-60f, -186f, 60f), (30, -192, 64), (96, -180, 50) })                   // and a sky above them
            c.Blush(Sheet, new(58, 120, 168, 220), new(x, y, 106), size);
        c.Blush(Sheet, new(255, 214, 150, 200), new(26, -108, 118), 62);        // a lamp burns behind him
        for (var i = 0; i < 34; i++)
            c.Ball(Wool.Lit(i % 3 * 0.03f - 0.06f), new(-100 + i * 0.618f % 1 * 200, -205 - i % 3 * 4, 104 - i * 0.367f % 1 * 150), new Vector3(20 + i % 4 * 4, 9 + i % 3 * 2.4f, 16), i == 0 ? 0 : 5);
        for (var i = 0; i < 12; i++)
            using (c.At(-101 + i * 18.4f, -202, 111))
                c.Turned(new(new(206, 226, 240), Grain.None, 1, 0, 0.8f), FormattableString.Invariant($"M0 0L4 0L0 {15 + i * 7 % 14}Z"), 0.4f);
        using (c.At(Ring.X, Ring.Y, Ring.Z))
        {
            c.Ring(Bar.Lit(0.1f), new(0, 8, 2), 8, 2);
            c.Block(Sheet.Lit(-0.24f), new(0, -3, 0), new(18, 13, 3), 2);
            c.Stitches(new(Snow, Grain.Cloth), 4, new(-7, -3, 2), new(7, -3, 2), 0.8f);
        }
    });

    /// <summary>Where the ring of the cloth is, seen from the middle of the cage's foot.</summary>
    public static Vector3 Ring => new(74, -178, 111);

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

    /// <summary>He has made himself at home: a mat, a jar that is empty, and something to read.</summary>
    public static Sculpture Comforts { get; } = new(c =>
    {
        c.Block(Cloth(new(196, 74, 74)), new(34, -20.6f, -34), new(96, 2.4f, 66), 1);
        for (var i = 0; i < 4; i++)
            c.Block(Cloth(new(236, 214, 170)), new(4 + i * 20, -21.4f, -34), new(5, 2.4f, 66.4f), 0.8f);
        foreach (var (thing, x, z, turn, scale) in new[] { (Finds.Honey, -58f, -52f, 20f, 2f), (Finds.OpenBook, 36, -24, -24, 1.6f) })
            using (c.At(x, z < -40 ? -20 : -23, z, turn, scale: scale))
                c.Put(thing);
    });

    /// <summary>So that they saw each other's cards.</summary>
    public static Sculpture LitLantern { get; } = new(c =>
    {
        c.Put(Finds.Lantern);
        c.Turned(new(new(255, 206, 110), Grain.None) { Glow = 1 }, "M0 -5.8L3.4 -5.8C6.3 -8 5.9 -13 3.8 -15.2L0 -15.2Z", 0.2f);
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
                if (i < 4)
                    c.Block(Glaze(new(58, 92, 160)), new(0, 0, 0.2f), new(4.8f, 7.8f, 0.3f), 0.3f);
                else
                    c.Heart(Glaze(Red), new(0, 0, 0.3f), 1.8f);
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
