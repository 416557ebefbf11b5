/*
 * Shapes small household objects, keys and tools among them, as Sculptures. A property hands
 * Sculpture a lambda, which lays balls, rods, blocks, rings and turned profiles into the Clay it
 * receives. Up is negative y with the ground near 0, and larger z is nearer the viewer, so a
 * detail that must show needs more z than what it lies on. At opens a moved or turned frame that
 * lasts as long as its using, so that scope decides what moves together. FlatKey, CarKeyWithTag
 * and the palette are shared, so a change to them shows in several models.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>What is taken in Harrow House and nowhere else.</summary>
internal static partial class HouseFinds
{
    /// <summary>
    /// Static fields are set in textual order, so the palette stands above the properties whose
    /// lambdas read it.
    /// </summary>
    private static readonly Material Brass = Material.Brass, Steel = Material.Steel, Iron = Material.Iron.Lit(0.4f),
        Oak = Material.Oak, Paper = Material.Parchment, Cork = new(new(206, 158, 104), Grain.Stone, 1, 0.8f),
        Dark = new(new(40, 32, 38), Grain.None), Red = Glaze(178, 50, 42), Cream = Glaze(232, 222, 198),
        Tan = new(new(208, 170, 112), Grain.Cloth, 1, 1.2f);

    /// <summary>A wooden face with war paint. It is the key to the cupboards.</summary>
    public static Sculpture Mask { get; } = new(c =>
    {
        var wood = Oak.Of(new(164, 104, 62)) with { Carved = 1 };
        c.Ball(wood, new(0, -19, 0), new Vector3(10, 10.4f, 4.4f));
        c.Ball(wood, new(0, -11.4f, 0.2f), new Vector3(7.4f, 11, 4), join: 5);
        foreach (var side in new[] { -1, 1 })
        {
            using (c.At(side * 4.2f, -18, 3.6f, side * 14))
            {
                // The layers of an eye reach forward to z 2.1, 2.6, 3 and 3.35, so none is buried
                // by the one before. The glint's x is not multiplied by side, so it falls on the
                // same side of both eyes.
                c.Ball(Cream.Lit(-0.14f), new(0, 0, 0.2f), new Vector3(4.3f, 4.5f, 1.9f));
                c.Ball(Glaze(226, 164, 62), new(0, 0, 1.6f), new Vector3(2.9f, 3, 1));
                c.Ball(Dark, new(0, 0, 2.2f), new Vector3(1.6f, 1.7f, 0.8f));
                c.Ball(Cream, new(-0.6f, -0.7f, 2.9f), 0.45f);
            }
            c.Bend(wood.Lit(-0.3f), 1.1f, 0.7f, 0, new(side * 0.6f, -20, 5), new(side * 4, -24.6f, 4.4f), new(side * 7.8f, -26, 2.4f));
        }
        c.Rod(Glaze(226, 164, 62), 1.5f, 0.5f, 0, new(0, -15.4f, 4.6f), new(0, -11.4f, 5.6f));
        // The rows hold 4, 3 and 2 and go downwards. Taking off (3 - row) / 2f centres a row: the
        // first gets sideways directions of -0.93, -0.31, 0.31 and 0.93. Whole-number division
        // would push it off centre.
        for (var row = 0; row < 3; row++)            // feathers
            for (var i = 0; i < 4 - row; i++)
                c.Ball(Cream.Lit(-0.16f), c.Skin(new(0, -9.2f + row * 2.8f, 0), new((i - (3 - row) / 2f) * 0.62f, 0, 1)), new Vector3(0.9f, 1.3f, 0.5f));
    });

    /// <summary>It opens the junk cupboard.</summary>
    public static Sculpture IronKey { get; } = new(c =>
    {
        foreach (var (x, y) in new[] { (-11f, -6.6f), (-11, -1.6f), (-14.4f, -4.1f) })
            c.Ring(Iron, new(x, y, 0), 2.2f, 0.8f);
        c.Ball(Iron, new(-11.6f, -4.1f, 0), 1.7f, join: 0.6f);
        c.Rod(Iron, 1, 0.9f, 0.6f, new(-10, -4.1f, 0), new(10, -4.1f, 0));
        foreach (var x in new[] { -8.4f, -7 })
            c.Ball(Iron, new(x, -4.1f, 0), new Vector3(0.6f, 1.6f, 1.6f));
        // Adding half the length keeps the upper edge at y -3.6, inside the shaft, whatever the
        // length: 5 reaches down to 1.4 and 4.2 to 0.6.
        foreach (var (x, long_) in new[] { (5.4f, 5f), (8.4f, 4.2f) })
            c.Block(Iron, new(x, -3.6f + long_ / 2, 0), new(1.9f, long_, 1.2f), 0.3f);
    });

    public static Sculpture PadlockKey { get; } = new(c => FlatKey(c, Brass));

    /// <summary>With a leather tag, so that nobody takes it for another.</summary>
    public static Sculpture CarKey { get; } = new(c => CarKeyWithTag(c, 12));

    /// <summary>For a hook: turned upright, its tag still hangs down.</summary>
    public static Sculpture CarKeyForHook { get; } = new(c => CarKeyWithTag(c, -62));

    /// <summary>
    /// Lays the steel key first and opens the frame for the tag after it, so the angle rolls the
    /// tag and its ring but leaves the key as it is.
    /// </summary>
    private static void CarKeyWithTag(Clay c, float tag)
    {
        FlatKey(c, Steel.Lit(0.2f));
        // The pivot lies about 4 from the middle of the key's bow, within its metal, which runs
        // from 1.5 to 4.2. Without a block of its own, the frame holds to the end of the method.
        using var hanging = c.At(-10.6f, -1, 1, 0, 0, tag);
        c.Ring(Steel, new(0, 0.4f, 0), 1.9f, 0.35f);
        c.Block(new(new(150, 84, 50), Grain.Leather, 1, 0.6f, 0.2f), new(0, 7.4f, 0), new(5.6f, 11, 1.2f), 1.2f);
        c.Block(Red, new(0, 7.8f, 0.7f), new(3.6f, 2, 0.6f), 0.6f);          // what it drives
        c.Block(Red, new(0.3f, 6.6f, 0.7f), new(1.9f, 1.6f, 0.6f), 0.5f);
        foreach (var x in new[] { -1.1f, 1.1f })
            c.Ball(Dark, new(x, 8.9f, 0.9f), new Vector3(0.7f, 0.7f, 0.4f));
    }

    public static Sculpture ValveWheel { get; } = new(c =>
    {
        // The rim reaches 8 + 1.2 = 9.2 from the hub, so a lift of 9 stands the wheel on the
        // ground.
        using var up = c.At(0, -9, 0);
        c.Ring(Red, default, 8, 1.2f);
        for (var i = 0; i < 5; i++)
            using (c.At(0, 0, 0, roll: i * 72))
            {
                c.Rod(Red, 0.9f, 0.8f, 0, new(0, -2, 0.4f), new(0, -7.4f, 0));
                c.Ball(Red, new(0, -8.4f, 0.2f), new Vector3(1.5f, 1, 1.5f), join: 0.4f);
            }
        c.Ball(Red.Lit(-0.15f), new(0, 0, 0.4f), new Vector3(2.6f, 2.6f, 1.8f));
        c.Ball(Brass, new(0, 0, 2), new Vector3(1.1f, 1.1f, 0.7f));
        c.Blush(Red, new SKColor(120, 74, 54, 190), new(5, 5, 1), 3);
    });

    /// <summary>For tins, with a handle that somebody has bitten.</summary>
    public static Sculpture TinKnife { get; } = new(c =>
    {
        c.Turned(Oak.Lit(0.1f), "M0 0L1.7 0C2.3 -2 1.5 -6 2 -9L0 -9Z", 0.5f);
        // The ferrule starts at -8.6, inside the handle that ends at -9, and the steel starts at
        // -10, inside the ferrule. Keep these overlaps when changing a length, or a gap opens.
        c.Turned(Brass, "M0 -8.6L2 -8.6L1.7 -10.4L0 -10.4Z", 0.25f);
        c.Block(Steel, new(0, -14, 0), new(2, 8, 0.9f), 0.3f);
        c.Cut(Steel, "M-1 -17L1 -17L6 -21L5 -16.4L2.6 -14.6L4.6 -13L1 -12.6Z", 0.9f, 0.2f);
        c.Ball(Dark, new(0, -1.6f, 1.6f), new Vector3(0.5f, 0.5f, 0.4f));
    });

    public static Sculpture Hacksaw { get; } = new(c =>
    {
        c.Rod(Steel, 0.8f, 0.8f, 0, new(-14, -1.4f, 0), new(-14, -10, 0), new(9, -10, 0), new(9, -1.4f, 0));
        c.Block(Steel.Lit(-0.1f), new(-2.6f, -1.4f, 0), new(23, 1.5f, 0.5f), 0.1f);
        // Teeth sit 1.45 apart and are 0.7 wide, so gaps stay between them. They run from x -12.6
        // to 7.7, within the blade, and bite 0.15 into its lower edge.
        for (var i = 0; i < 15; i++)
            c.Block(Steel.Lit(-0.1f), new(-12.6f + i * 1.45f, -0.4f, 0), new(0.7f, 0.8f, 0.5f), 0.1f);
        c.Bend(Oak.Lit(0.1f), 2, 1.8f, 0, new(11.4f, -11.4f, 0), new(13.6f, -7, 0), new(12.4f, -2, 0), new(15, 1, 0));
        foreach (var x in new[] { -14f, 9 })
            c.Ball(Brass, new(x, -1.4f, 0.8f), 0.9f);
    });

    // What the junk cupboard holds.

    /// <summary>It has run.</summary>
    public static Sculpture Glue { get; } = new(c =>
    {
        var (bottle, glue) = (Glaze(232, 224, 204), Glaze(250, 244, 226));
        c.Turned(bottle, "M0 0L5 0C5.4 -1 5.4 -8 5 -9.6C4 -11.6 2.4 -11.8 2.2 -13L0 -13Z", 0.4f);
        c.Wrap(Glaze(62, 118, 170), -8, -2.4f);
        c.Turned(Glaze(216, 84, 44), "M0 -12.4L2.8 -12.4L2.6 -14.6L1.5 -15.2L0.6 -20L0 -20Z", 0.2f);
        c.Bend(glue, 0.6f, 0.5f, 0, new(0, -20, 0.3f), new(1.4f, -20.4f, 1), new(2.4f, -17, 1.6f), new(2.6f, -14.4f, 2.4f));
        c.Ball(glue, new(2.6f, -13.8f, 2.6f), new Vector3(0.9f, 1.3f, 0.8f));
    });

    public static Sculpture String { get; } = new(c =>
    {
        c.Ball(Tan, new(0, -6, 0), 5.6f);
        // The windings share the middle of the ball, and i % 3 gives tilts of -30, 4 and 38 with
        // three shades. Their thickness lifts them to 6.25, clear of the ball's 5.6.
        for (var i = 0; i < 9; i++)
            using (c.At(0, -6, 0, i * 40, i % 3 * 34 - 30, i * 23))
                c.Ring(Tan.Lit(i % 3 * 0.08f - 0.06f), default, 5.5f, 0.75f);
        c.Bend(Tan, 0.6f, 0.5f, 0, new(4, -2, 3), new(8, -0.6f, 5), new(11, -0.6f, 2), new(14, -0.6f, 4));
    });

    /// <summary>For wallpaper. Its brush is stuck for ever.</summary>
    public static Sculpture Paste { get; } = new(c =>
    {
        c.Turned(Cream, "M0 0L5 0C5.6 -1 5.6 -8 5 -9L4.4 -10L0 -10Z", 0.4f);
        // The mouth is hollowed before the paste goes in, so that the cut takes from the jar and
        // not from its filling.
        c.Turned(Cream, "M0 -9L4 -9L4 -11L0 -11Z", cut: true);
        c.Turned(Glaze(74, 120, 140), "M0 -2.4L5.7 -2.4L5.7 -7.4L0 -7.4Z", 0.3f);
        c.Ball(Cream.Lit(0.1f), new(0, -10, 0), new Vector3(3.9f, 1.4f, 3.9f));
        c.Rod(Oak, 0.8f, 0.6f, 0, new(0.6f, -9, 0), new(4.6f, -18, 0.6f));
        c.Bend(Cream.Lit(0.1f), 0.9f, 0.7f, 0, new(3.6f, -10, 3), new(4.6f, -7, 4), new(4.4f, -3.4f, 4.6f));
    });

    public static Sculpture Tape { get; } = new(c =>
    {
        var grey = new Material(new(122, 128, 140), Grain.Cloth, 1, 0.5f, 0.3f);
        using var leaning = c.At(0, -6, 0, 20, -8);
        // A step of 0.9 is less than the thickness of a ring, so the four run into one roll. The
        // first has nothing to join and gets 0.
        for (var i = 0; i < 4; i++)
            c.Ring(i % 2 == 0 ? grey : grey.Lit(-0.12f), new(0, 0, i * 0.9f - 1.4f), 4.9f, 1.3f, join: i == 0 ? 0 : 0.3f);
        c.Ring(Cork, default, 3.6f, 0.6f);
        c.Bend(grey.Lit(0.1f), 1.1f, 0.9f, 0.2f, new(5.6f, -1, 0), new(6.6f, 3, 0), new(9.4f, 5.2f, 0));
    });

    private static Material Glaze(byte red, byte green, byte blue) => new(new(red, green, blue), Grain.None, 1, 0, 0.5f);

    /// <summary>
    /// Shared by the padlock key and the car key; only the metal differs. The bow ends at x -3.8
    /// and the shaft begins at -4.4, which gives the join some metal to work on.
    /// </summary>
    private static void FlatKey(Clay c, Material metal)
    {
        // The profile starts at 1.5 from the axis, which leaves the hole. Tilting it by 90 turns
        // that hole to the viewer.
        using (c.At(-8, -4, 0, 0, 90))
            c.Turned(metal, "M1.5 -0.7L4.2 -0.7L4.2 0.7L1.5 0.7Z", 0.3f);
        c.Block(metal, new(4.6f, -4, 0), new(18, 2.3f, 1.1f), 0.3f, join: 0.4f);
        foreach (var (x, deep) in new[] { (5f, 1.6f), (7.4f, 2.4f), (9.8f, 1.4f), (12, 2) })
            c.Block(metal, new(x, -2.6f + deep / 2, 0), new(1.5f, deep, 1), 0.2f);
    }
}
