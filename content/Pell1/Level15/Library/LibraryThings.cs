/*
 * Builds the small objects of the library as sculptures, from rods, balls, blocks, cut outlines
 * and turned profiles. Bottle and Gun are shared builders whose flags give the variants: with or
 * without key and cork, with or without nozzle and filling. One sculpture can take in another with
 * Put, as the bottle does with TinyKey and the gun with Nozzle. Height is negative y, so what
 * stands on the ground reaches from 0 to negative numbers. At moves, turns and scales what is
 * built until its using ends, and nested ones add up.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>What can be taken in the captain's library, in centimetres.</summary>
internal static class LibraryThings
{
    /// <summary>
    /// Static initialisers run in the order of the text, so these stand above the sculptures whose
    /// builders read them. The near views of log book, globe and music stand borrow from them too.
    /// </summary>
    public static readonly Material RedLeather = new(new(176, 44, 40), Grain.Leather, 1, 0.7f, 0.16f), Felt = Cloth(new(104, 116, 112)),
        Gold = Material.Brass.Lit(0.12f), Black = new(new(38, 30, 40), Grain.None, 1, 0, 0.8f);

    public static Sculpture Corkscrew { get; } = new(c =>
    {
        // Thirty-one points, 0.9 radians apart, make a little over four turns. They come from the
        // top down: i = 0 gives (0, -7.6, 1.1), close to where the shaft below starts, and i = 30
        // ends at -0.4.
        c.Bend(Steel, 0.42f, 0.2f, 0, [.. Enumerable.Range(0, 31).Select(i => (i, MathF.SinCos(i * 0.9f))).Select(at => new Vector3(at.Item2.Sin * 1.1f, -0.4f - (30 - at.i) * 0.24f, at.Item2.Cos * 1.1f))]);
        c.Rod(Steel, 0.6f, 0.6f, 0, new(0, -7.4f, 0.8f), new(0, -8.6f, 0), new(0, -13, 0));
        c.Rod(Oak, 1.7f, 1.7f, 0, new(-5, -14.2f, 0), new(-1.6f, -14.6f, 0), new(1.6f, -14.6f, 0), new(5, -14.2f, 0));
        foreach (var side in new[] { -1, 1 })
            c.Ball(Gold, new(side * 6.2f, -14, 0), new Vector3(0.9f, 1.9f, 1.9f));
    });

    /// <summary>A three-master in green glass. On her deck lies a key as long as her boat.</summary>
    public static Sculpture ShipInABottle { get; } = new(c => Bottle(c, hasKey: true, isCorked: true));

    public static Sculpture OpenBottle { get; } = new(c => Bottle(c, hasKey: false, isCorked: false));

    /// <summary>
    /// Height of the bottle's axis. With a radius of 8.2 the glass comes down to 2.2 above the
    /// ground, between the raised edges of its feet, which are 6 high.
    /// </summary>
    private const float BottleMiddle = 10.4f;

    private static void Bottle(Clay c, bool hasKey, bool isCorked)
    {
        // Both feet stand under the straight part of the glass, which runs from x = -12 to 9 once
        // it lies down.
        foreach (var x in new[] { -9f, 6 })
            using (c.At(x, 0, 0, 90))
                c.Cut(Walnut, "M-8 0L8 0L8 -6C5 -3.4 -5 -3.4 -8 -6Z", 2, 0.5f);
        // Holds to the end of the method, so ship, key, glass and cork count from the bottle's
        // axis, while the feet count from the ground.
        using var lying = c.At(0, -BottleMiddle, 0);
        Ship(c);
        // TinyKey is initialised further down in this class, so a builder that reads it must not
        // run before the static initialisers are done.
        if (hasKey)
            using (c.At(-4.6f, 2.1f, 3.2f, roll: 90, scale: 0.62f))
                c.Put(TinyKey);
        // Half a profile, drawn upright from the bottom at 15 to the mouth at -22.6. The roll
        // turns up into right, so the mouth ends at x = 22.6.
        using (c.At(0, 0, 0, roll: 90))
            c.Turned(new(new(150, 206, 182), Grain.None, 1, 0, 1) { Clear = 0.86f }, "M0 15L7 15C8 14.6 8.2 13.6 8.2 12L8.2 -9C8.2 -13 3.4 -14 3 -17L3 -22.6L0 -22.6Z", 0.5f);
        using (c.At(0, 0, 0, roll: 90))
            c.Hoop(new(new(126, 186, 160), Grain.None, 1, 0, 1), -21.6f, 3.1f, 0.7f);
        if (isCorked)
            BottleStopper(c);
    }

    private static void BottleStopper(Clay c)
    {
        using var along = c.At(0, 0, 0, roll: 90);
        // Begins 2 inside the mouth, which is at -22.6, and sticks out by 3.8.
        c.Turned(Cork, "M0 -20.6L2.3 -20.6L2.9 -26.4L0 -26.4Z", 0.4f);
    }

    /// <summary>She sails on putty.</summary>
    private static void Ship(Clay c)
    {
        var sea = Glaze(new(50, 118, 138));
        // The waves' tops lie between 3.5 and 3.9 and the hull reaches down to 4.8, so she sits in
        // the water and not on it.
        for (var i = 0; i < 7; i++)
            c.Ball(sea.Lit(i % 2 * 0.12f), new(i * 3.4f - 11.6f, 5.2f, i % 2 * 1.4f - 0.6f), new Vector3(3, 1.3f + i % 3 * 0.2f, 4.4f), i == 0 ? 0 : 0.8f);
        c.Cut(RedLeather, "M-9 1.4C-7 3 -7 4.6 -6 4.8L6 4.8C8 4.4 9 2 10 0.4L5 1.6L-5 1.6Z", 4, 0.6f);
        c.Block(Oak, new(-0.4f, 1.6f, 0), new(12.6f, 0.6f, 3.6f), 0.2f);
        foreach (var (x, high) in new[] { (-5f, 6.2f), (0, 7.2f), (5, 6) })
        {
            c.Rod(Oak, 0.24f, 0.14f, 0, new(x, 1.6f, 0), new(x, -high, 0));
            // Two sails to a mast, the upper one narrower: i = 0 spans 0.4 to -2.6 and is 4 wide
            // at its foot, i = 1 spans -2.9 to -5.6 and is 3 wide.
            for (var i = 0; i < 2; i++)
                c.Cut(Cloth(new(226, 216, 190)), $"M{F(x - 2 + i * 0.5f)} {F(0.4f - i * 3.3f)}L{F(x + 2 - i * 0.5f)} {F(0.4f - i * 3.3f)}L{F(x + 1.7f - i * 0.6f)} {F(-2.6f - i * 3)}L{F(x - 1.7f + i * 0.6f)} {F(-2.6f - i * 3)}Z", 0.7f, 0.3f);
        }
        c.Cut(Glaze(Red), "M0 -7.2L2.6 -6.5L0 -5.8Z", 0.2f, 0.05f);
    }

    /// <summary>
    /// Numbers for outline text. The invariant culture keeps the point as decimal sign, since a
    /// comma would change the path, and two decimals cut off float noise: 0.4f - 3.3f becomes
    /// "-2.9".
    /// </summary>
    private static string F(float number) => number.ToString("0.##", System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>As long as the boat of a little ship. Somebody tied a thread to it, to get it out again.</summary>
    public static Sculpture TinyKey { get; } = new(c =>
    {
        c.Ring(Gold, new(0, -8.6f, 0), 1.5f, 0.5f);
        c.Rod(Gold, 0.45f, 0.45f, 0, new(0, -7, 0), new(0, -0.4f, 0));
        c.Ball(Gold, new(0, -6.4f, 0), new Vector3(0.8f, 0.5f, 0.8f));
        c.Block(Gold, new(1.1f, -1, 0), new(1.7f, 0.8f, 0.6f), 0.15f);
        c.Block(Gold, new(0.9f, -2.5f, 0), new(1.3f, 0.8f, 0.6f), 0.15f);
        c.Bend(Glaze(Red), 0.18f, 0.14f, 0, new(0, -9.9f, 0.3f), new(1.6f, -11, 0.6f), new(2.8f, -9.4f, 0.8f), new(4, -10.6f, 0.6f), new(4.4f, -8.2f, 0.5f));
    });

    public static Sculpture EmptyGun { get; } = new(c => Gun(c, hasNozzle: false));

    /// <summary>
    /// Gun's defaults: a nozzle, but nothing in the window.
    /// </summary>
    public static Sculpture GunWithNozzle { get; } = new(c => Gun(c));

    /// <summary>With a nozzle, and full.</summary>
    public static Sculpture GreaseGun { get; } = new(c => Gun(c, isFull: true));

    /// <summary>It lies on its side, its muzzle to the right.</summary>
    private static void Gun(Clay c, bool hasNozzle = true, bool isFull = false)
    {
        using var lying = c.At(0, -4.4f, 0);
        using (c.At(0, 0, 0, roll: 90))
        {
            c.Turned(Gold, "M0 12L3.6 12L3.6 -10L0 -10Z", 0.3f);
            foreach (var y in new[] { 12f, -9.6f })
                c.Block(Steel, new(0, y, 0), new(9, 3.6f, 9), 0.5f);
            c.Turned(Steel, "M0 -11.4L1.8 -11.4L1.8 -14L0 -14Z", 0.3f);
            // The nozzle starts at -13 and the muzzle ends at -14, so they overlap by 1 and leave
            // no gap.
            if (hasNozzle)
                using (c.At(0, -13, 0))
                    c.Put(Nozzle);
            // A window shows what is left.
            c.Block(Steel.Lit(-0.3f), new(0, 1.4f, 3.2f), new(3.4f, 13, 1.4f), 0.3f);
            // Narrower than its frame and 0.4 further forward, so the frame shows as a rim and the
            // filling is not buried in it.
            c.Block(isFull ? new(new(238, 214, 140), Grain.None, 1, 0, 0.6f) : Makings.Dark, new(0, 1.4f, 3.6f), new(2, 11.4f, 1.4f), 0.3f);
        }
        c.Block(Steel, new(9.6f, -5.4f, 0), new(2, 3, 4), 0.3f);
        // The lever turns about this point, not its own middle: it reaches 23.5 to the left, and
        // 12 degrees lift that end by about 4.9.
        using (c.At(9.6f, -6.8f, 0, roll: 12))
            c.Block(Steel.Lit(0.14f), new(-11, 0, 0), new(25, 1.1f, 3), 0.3f);
        c.Rod(Steel, 0.6f, 0.6f, 0, new(-13, 0, 0), new(-18, 0, 0));
        c.Rod(Steel, 0.7f, 0.7f, 0, new(-18, -3, 0), new(-18, 3, 0));
    }

    /// <summary>
    /// Its wide end is at 0, so that whoever puts it on a gun only has to name the place on the
    /// muzzle.
    /// </summary>
    public static Sculpture Nozzle { get; } = new(c =>
    {
        c.Turned(Gold, "M0 0L2.6 0L2.6 -1.8L1.9 -2.4L0.6 -8.4L0 -8.4Z", 0.25f);
        c.Hoop(Gold.Lit(0.14f), -0.7f, 2.6f, 0.4f);
    });

    /// <summary>Once it held biscuits, and still says so.</summary>
    public static Sculpture Grease { get; } = new(c =>
    {
        var tin = Glaze(new(62, 112, 124));
        c.Turned(tin, "M0 0L7.4 0L7.4 -7.4L0 -7.4Z", 0.4f);
        Material grease = new(new(222, 200, 118), Grain.None, 1, 0, 0.9f);
        // The middle lies just under the rim at -7.4, so only a dome rises out of the tin, up to
        // -9.6.
        c.Ball(grease, new(0, -7, 0), new Vector3(6.7f, 2.6f, 6.7f));
        c.Groove(grease.Lit(-0.3f), 1.8f, new(-4.6f, -8.6f, 3), new(-1, -9.6f, 2.4f), new(3, -9.2f, 2.6f));        // a finger was there
        using (c.At(2.4f, -10.6f, -2.4f, 16, -14, 20))                                                             // and a wheel still is
        {
            c.Cut(Gold, Cog(8, 3.2f, 4.6f), 2, 0.3f);
            c.Ring(Gold.Lit(0.2f), new(0, 0, 1), 1.9f, 0.4f);
            c.Ball(Dark, new(0, 0, 0.8f), new Vector3(1.3f, 1.3f, 0.5f));
        }
        // A drip: 5.7 and 5.4 put it about 7.85 from the axis, just outside the wall at 7.4.
        c.Ball(grease, new(5.7f, -4.4f, 5.4f), new Vector3(0.8f, 1.8f, 0.7f));
        Biscuit(c, new(-0.6f, -3.6f, 7.4f), 2.7f);
    });

    /// <summary>With twelve teeth and six holes, facing the viewer.</summary>
    public static void Biscuit(Clay c, Vector3 at, float size)
    {
        // The biscuit is drawn with a radius of about 5, so size is roughly its radius: 2.7 gives
        // a scale of 0.54.
        using var there = c.At(at.X, at.Y, at.Z, scale: size / 5);
        c.Cut(new(new(226, 172, 98), Grain.Stone, 1, 0.5f), Cog(14, 4.6f, 5.2f), 1.5f, 0.5f);
        // Circle's points are read by X and Z, and Z is used as height here to make the ring face
        // the viewer. A seventh hole follows in the middle.
        foreach (var hole in Circle(6, 2.7f, 0))
            c.Ball(Crust.Lit(-0.3f), new(hole.X, hole.Z, 0.8f), 0.4f);
        c.Ball(Crust.Lit(-0.3f), new(0, 0, 0.8f), 0.4f);
    }

    /// <summary>Songs for a ship that wants none. It is torn down the middle.</summary>
    public static Sculpture Songbook { get; } = new(c =>
    {
        using var up = c.At(0, -12, 0);
        c.Cut(Paper, "M-8 11.6L7.4 11.6L8.6 9L7 6L8.8 3L7.2 0L8.6 -3.4L7 -6.4L8.4 -9L7.6 -11.6L-8 -11.6Z", 1.2f, 0.2f);
        // The torn edge repeats that of the paper 1.4 further left, so a strip of page shows
        // beside it. Change both outlines together.
        using (c.At(0, 0, 0.9f))
            c.Cut(RedLeather, "M-8.8 12L6 12L7.2 9L5.6 6L7.4 3L5.8 0L7.2 -3.4L5.6 -6.4L7 -9L6.2 -12L-8.8 -12Z", 1, 0.3f);
        c.Rod(RedLeather.Lit(-0.16f), 1.1f, 1.1f, 0, new(-8.6f, -11.6f, 0), new(-8.6f, 11.6f, 0));
        using var front = c.At(-1.4f, 0, 1.3f);
        foreach (var (x, y) in new[] { (-3f, 3.4f), (2.4f, 2) })
        {
            c.Ball(Gold, new(x, y, 0), new Vector3(1.6f, 1.2f, 0.6f));
            c.Rod(Gold, 0.34f, 0.34f, 0, new(x + 1.3f, y, 0), new(x + 1.3f, y - 7, 0));
        }
        // Joins the tops of the two stems: -3 + 1.3 = -1.7 and 3.4 - 7 = -3.6, then 3.7 and -5. If
        // a note head moves, these numbers must follow.
        c.Rod(Gold, 0.7f, 0.7f, 0, new(-1.7f, -3.6f, 0), new(3.7f, -5, 0));
    });

    /// <summary>A steel T with a square hole.</summary>
    public static Sculpture SquareKey { get; } = new(c =>
    {
        c.Block(Steel, new(0, -3, 0), new(4.6f, 6, 4.6f), 0.6f);
        // Reaches from 0.6 below the foot to 1.8 above it, so the hole is open at the bottom with
        // no skin of steel left over it.
        c.Block(Dark, new(0, -0.6f, 0), new(2.6f, 2.4f, 2.6f), 0.1f, cut: true);
        c.Rod(Steel, 1.2f, 1.2f, 0, new(0, -5, 0), new(0, -15.4f, 0));
        c.Rod(Steel.Lit(0.06f), 1.4f, 1.4f, 0, new(-7.4f, -16, 0), new(7.4f, -16, 0));
        foreach (var side in new[] { -1, 1 })
            c.Ball(RedLeather, new(side * 7.8f, -16, 0), 2);
    });
}
