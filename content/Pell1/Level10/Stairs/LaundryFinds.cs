/*
 * Models the bedding, clothes and odd things that turn up in the laundry bag, the linen cupboard
 * and the search. Each sculpture is a recipe that is handed a Clay and builds on it, standing on y
 * 0 with negative y going up. Things that come in several colours are made by small factories such
 * as Pillow, Towel and Stocking, which close over their colours. The properties are initialised
 * from top to bottom, and this matters where one sculpture is built from another.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>What guests put into the wash, by mistake or to be rid of it.</summary>
internal static class LaundryFinds
{
    public static Sculpture HotWaterBottle { get; } = new(c =>
    {
        var rubber = new Material(new(190, 54, 56), Grain.None, 1, 0, 0.25f);
        c.Cut(rubber,
            "M-7 0L7 0C9.4 0 10 -2 10 -4L10 -16C10 -20 6 -21.6 2.6 -22L2.6 -26L-2.6 -26L-2.6 -22"
                + "C-6 -21.6 -10 -20 -10 -16L-10 -4"
            + "C-10 -2 -9.4 0 -7 0Z", 4.6f, 1.8f);
        // Seven ribs whose upper ends follow the shoulders: the middle one starts at y -17, the
        // outermost at -17 + 9 * 0.2 = -15.2. At z 2.2 they lie at the face of the rubber, which
        // is 4.6 thick.
        for (var i = -3; i <= 3; i++)
            c.Rod(rubber.Lit(-0.12f), 0.5f, 0.5f, 0, new(i * 2.2f, -17 + i * i * 0.2f, 2.2f), new(i * 2.2f, -3, 2.2f));
        c.Turned(Dark, "M0 -25.6L2.2 -25.6L2.4 -28.6L0 -28.8Z", 0.5f);
    });

    public static Sculpture Nightcap { get; } = new(c =>
    {
        var (wool, stripe) = (Cloth(new(104, 138, 196)), Cloth(Cream));
        for (var i = 0; i < 11; i++)
        {
            // The cap bends over by itself. Sideways it grows with the square of i, from 0 to 13,
            // while y climbs from -3 to about -9.9 at i 7 and sinks back to -9 at the tip. The
            // thickness shrinks from 7.6 to 1.4.
            var (x, y, thick) = (i * i * 0.13f, -3 - i * 1.9f + i * i * 0.13f, 7.6f - i * 0.62f);
            // Stripes fall on 1, 4, 7 and 10, so the tip has the colour of the bobble that is set
            // against it.
            c.Ball(i % 3 == 1 ? stripe : wool, new(x, y, 0), new Vector3(thick, 2, thick * 0.8f), i == 0 ? 0 : 0.5f);
        }
        c.Hoop(stripe, -1.6f, 7.2f, 1.5f);
        c.Ball(stripe, new(15.4f, -9, 0), 2.4f);
    });

    public static Sculpture OperaGlasses { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 4.2f, 0, 0))
            {
                c.Turned(new(new(70, 58, 88), Grain.Leather, 0.6f, 0.6f, 0.3f), "M0 -0.6L3.7 -0.6L2.6 -8.6L0 -8.6Z", 0.3f);
                c.Turned(Brass, "M0 0L3.9 0L3.8 -1.6L0 -1.6Z", 0.3f);
                c.Turned(Brass, "M0 -8.4L2.9 -8.4L2.9 -10L0 -10Z", 0.3f);
            }
        // The barrels don't touch: 4.2 from the middle with a rim of 3.9 leaves a gap of 0.6. This
        // bridge reaches 2.5 to either side and so sinks into both.
        c.Block(Brass, new(0, -6, 0), new(5, 1.2f, 1.4f), 0.4f);
        c.Turned(Brass, "M0 -3.6L1.1 -3.6L1.1 -8L0 -8Z", 0.2f);
        c.Rod(White, 0.6f, 0.5f, 0, new(7, -5, 0), new(13.4f, -1, 1));        // one holds them up
    });

    public static Sculpture TinWhistle { get; } = new(c =>
    {
        using var leaning = c.At(0, -1, 0, 0, 0, 16);
        c.Rod(Steel.Lit(0.2f), 1.15f, 0.95f, 0, new(0, 0, 0), new(0, -26, 0));
        c.Turned(Glaze(Teal), "M0 -21L1.6 -21L1.3 -27L0 -27.4Z", 0.3f);
        c.Block(Dark, new(0, -21.6f, 1.3f), new(1.1f, 0.9f, 0.6f), 0.1f);
        // Six holes from y -3 up to -15.5, which keeps them clear of the mouthpiece that begins at
        // -21.
        for (var i = 0; i < 6; i++)
            c.Ball(Dark, new(0, -3 - i * 2.5f, 1), new Vector3(0.45f, 0.5f, 0.3f));
    });

    /// <summary>With the blue knobs of the Pension Aurora.</summary>
    public static Sculpture RollingPin { get; } = new(c =>
    {
        // The pin is modelled upright around y 0 and then laid down as a whole. It is lifted by
        // 3.4 because the wood is 3.2 thick from its axis and would otherwise lie half in the
        // ground.
        using var lying = c.At(0, -3.4f, 0, roll: 90);
        c.Turned(Material.Oak.Lit(0.2f), "M0 -11L3 -11L3.2 0L3 11L0 11Z", 0.3f);
        foreach (var y in new[] { -8f, 8 })
            c.Hoop(Glaze(Navy.Lit(0.3f)), y, 3, 0.5f);
        // One outline serves both knobs. It grows upwards, which is outwards at y -11, and at y 11
        // it must be turned by 180 to point away from the wood.
        foreach (var side in new[] { -1, 1 })
            using (c.At(0, side * 11, 0, roll: side < 0 ? 0 : 180))
                c.Turned(Glaze(Navy.Lit(0.3f)), "M0 0L0.9 0L0.9 -1.6L2.3 -2.2L2.3 -5.2L1.9 -5.8L0 -5.8Z", 0.2f);
    });

    public static Sculpture EggHat => Furnishings.EggHatOf(0);

    public static Sculpture BluePillow { get; } = Pillow(new(116, 150, 196));
    public static Sculpture RosePillow { get; } = Pillow(new(212, 140, 146));
    public static Sculpture YellowPillow { get; } = Pillow(new(224, 178, 92));
    public static Sculpture WhiteSheet { get; } = Sheet(new(226, 220, 208));
    public static Sculpture MintSheet { get; } = Sheet(new(150, 190, 166));
    public static Sculpture RedTowel { get; } = Towel(new(196, 86, 80));
    public static Sculpture NavyTowel { get; } = Towel(new(86, 104, 158));
    public static Sculpture GreenTowel { get; } = Towel(new(110, 152, 108));
    public static Sculpture GreenSock { get; } = Stocking(Moss, Cream);
    public static Sculpture OrangeSock { get; } = Stocking(Apricot, Navy);
    public static Sculpture BlueSock { get; } = Stocking(Sky, Plum);
    public static Sculpture GreySock { get; } = Stocking(new(150, 150, 162), Red);

    public static Sculpture LilacBlanket { get; } = Blanket(new(164, 146, 180), new(208, 194, 190));
    /// <summary>
    /// Large is given the pillow itself and not its name, so these two must stay below BluePillow
    /// and RosePillow, or they would keep a null.
    /// </summary>
    public static Sculpture LargeBluePillow { get; } = Large(BluePillow, 1.4f);
    public static Sculpture LargeRosePillow { get; } = Large(RosePillow, 1.4f);

    /// <summary>Folded once, and thrown down.</summary>
    private static Sculpture Blanket(SKColor color, SKColor border) => new(c =>
    {
        // The coloured middle is 8 smaller than the border each way, which leaves a rim of 4
        // around it. It is also a little thicker and further forward, and so stands about 0.55
        // proud of the rim. The second layer is shifted by 4.4 in z and lies against the first.
        for (var layer = 0; layer < 2; layer++)
        {
            c.Block(Cloth(border), new(layer * 1.6f, -20 + layer * 1.4f, layer * 4.4f - 2.2f), new(58, 40, 4.6f), 2.2f);
            c.Block(Cloth(color), new(layer * 1.6f, -20 + layer * 1.4f, layer * 4.4f - 1.8f), new(50, 32, 4.9f), 1.8f);
        }
        for (var i = 0; i < 3; i++)
            c.Bend(Cloth(color).Lit(0.05f), 1.4f, 2.6f, 1.4f, new(i * 14 - 12, -34, 4),
                new(i * 13 - 8, -22, 4.6f), new(i * 14 - 12, -8, 4));
    });

    private static Sculpture Large(Sculpture linen, float size) => new(c =>
    {
        // Scales about the origin, so the foot stays on y 0: a pillow 24 high becomes 33.6 high
        // and sinks nowhere.
        using (c.At(0, 0, 0, scale: size))
            c.Put(linen);
    });

    private static Sculpture Pillow(SKColor color) => new(c =>
    {
        c.Block(Cloth(color), new(0, -12, 0), new(36, 24, 10), 5);
        // Tips at the four corners, reaching 1 beyond the edges of the block: 16.4 + 2.6 = 19
        // against 18 sideways, 10.4 + 2.6 = 13 against 12 in height.
        foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            c.Ball(Cloth(color), new(x * 16.4f, -12 + y * 10.4f, 0), new Vector3(2.6f, 2.6f, 1.6f), 1.4f);
        for (var i = -2; i <= 2; i++)
            c.Rod(Cloth(Cream), 0.6f, 0.6f, 0, new(i * 6, -23, 4.4f), new(i * 6, -1, 4.4f));
    });

    /// <summary>Crumpled, as it came off the bed.</summary>
    private static Sculpture Sheet(SKColor color) => new(c =>
    {
        var linen = Cloth(color);
        // Each lump is flattened to 0.66 of its size. The low ones have their y chosen to fit:
        // size 11 reaches 7.26 down from -8, size 5 reaches 3.3 down from -4, so both end just
        // above the ground. The others lie on top, and every second lump is a shade lighter.
        foreach (var (i, (x, y, z, size)) in new[] { (0f, -8f, 0f, 11f), (-11, -6, 2, 8), (11, -7, -1, 9), (4, -13, 3, 7),
            (-6, -12, -2, 7), (17, -4, 4, 5.6f),
            (-17, -4, 0, 5) }.Index())
            c.Ball(linen.Lit(i % 2 * 0.06f), new(x, y, z), new Vector3(size, size * 0.66f, size * 0.8f), i == 0 ? 0 : 1.2f);
        for (var i = 0; i < 4; i++)
            c.Bend(linen.Lit(-0.1f), 1.6f, 1, 0.8f, new(i * 8 - 14, -12, 5), new(i * 7 - 11, -8, 8), new(i * 8 - 12, -2, 8.6f));
    });

    private static Sculpture Towel(SKColor color) => new(c =>
    {
        // Folds are 3.9 thick but only 3.2 apart, so they overlap by 0.7 and show no gap. Each one
        // up is lighter, shallower and pushed a little aside.
        for (var i = 0; i < 3; i++)
            c.Block(Cloth(color).Lit(i * 0.05f), new(i * 0.6f, -1.9f - i * 3.2f, 0), new(28, 3.9f, 21 - i), 1.9f);
        // The bands run over the whole pile. It ends at y -10.25 and they end at -10.5, so they
        // stand out by 0.25 on top.
        foreach (var x in new[] { -9f, 9 })
            c.Block(Cloth(Cream), new(x, -5.2f, 0.2f), new(2, 10.6f, 20.4f), 1.2f);
    });

    private static Sculpture Stocking(SKColor wool, SKColor ends) => new(c => c.Sock(Cloth(wool), Cloth(ends)));
}
