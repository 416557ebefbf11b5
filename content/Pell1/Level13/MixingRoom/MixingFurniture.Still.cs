/*
 * Builds the copper still, the tree of pipes over it, its glass fruits and the loose pieces that
 * show it being filled and lit. The drawings share the still's own units, with the foot at 0 and y
 * falling as things rise. Pot, lamp, flames, chillies and flask meet because they all measure from
 * Burner, Basket and Hook, so the room puts them down at one place. Bough and Tip do the same for
 * the tree and its fruits.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

// The still: what goes in, what comes out, and the tree over it.
internal static partial class MixingFurniture
{
    /// <summary>Where the still takes what is put into it, from its foot.</summary>
    public static readonly Vector3 Burner = new(0, -7, 26), Basket = new(-27, -66, 53), Hook = new(66, -52, 10);

    /// <summary>What goes up from the still, like a tree. What it bears hangs at its tips.</summary>
    public static Sculpture Tree { get; } = new(c =>
    {
        c.Bend(Copper, 10.6f, 6.4f, 0, new(0, -150, 0), new(-2, -168, 0), new(2, -196, 0));
        for (var i = 0; i < Fruits; i++)
        {
            // Each bough leaves the trunk 22 below its own height, from -150 for the first to -190
            // for the ninth, within the trunk's -150 to -196. An eleventh would start at -200,
            // above the trunk's end.
            var (way, up) = (Bough(i), -172 - i * 5f);
            c.Bend(Copper.Lit(i % 3 * 0.06f - 0.06f), 3.4f, 1.7f, 0, new(0, up + 22, 0), new(way.X * 0.32f, up - 10, way.Z * 0.4f), way, way + new Vector3(MathF.Sign(way.X) * 11, 0, 1), Tip(i));
        }
        for (var i = 0; i < 3; i++)
            c.Bend(Copper.Lit(-0.08f), 3, 2.6f, 0, new(i * 4 - 4, -182, 0), new(i * 9 - 9, -226, -4), new(i * 16 - 16, -262, -8), new(i * 15 - 15, -306, -8));
        c.Turned(Brass, "M0 -136L14.6 -136L14.6 -142L11 -145L0 -145Z", 0.8f);
        c.Hoop(Brass, -166, 10, 1.5f);
    });

    /// <summary>How many glass fruits the tree bears.</summary>
    public const int Fruits = 9;

    /// <summary>
    /// Nine fruits share five senses in turn, so 0 and 5 get the same one and only sense 4 comes
    /// once. The number must not be negative, as % keeps the sign.
    /// </summary>
    public static Sense SenseOf(int fruit) => Senses.All[fruit % 5];

    /// <summary>One of them, in its place.</summary>
    public static Sculpture Fruit(int number) => new(c =>
    {
        // Sizes run 6.4, 7.8, 9.2 and begin again. The ball hangs size + 2 below the tip with a
        // half height of 1.1 times size, so its top stays inside the brass cap at each size.
        var (at, size) = (Tip(number), 6.4f + number % 3 * 1.4f);
        using var there = c.At(at.X, at.Y, at.Z);
        c.Turned(Brass, "M0 0L2.4 0L2.4 4L0 4Z");
        c.Ball(new(SenseOf(number).Colour().Lit(0.1f), Grain.None, 1, 0, 1) { Glow = 0.24f }, new(0, size + 2, 0), new Vector3(size, size * 1.1f, size));
        c.Ball(Enamel, new(-size * 0.36f, size * 0.8f + 1, size * 0.84f), size * 0.16f);
    });

    /// <summary>
    /// Scatters the boughs by remainders rather than by chance, so a number gives the same place
    /// each time. Even numbers go left and odd ones right. Number 1 gives x 30 + 37 = 67, y -216 -
    /// 23 = -239 and z 29 - 14 = 15.
    /// </summary>
    private static Vector3 Bough(int number) => new((number % 2 * 2 - 1) * (30 + number * 37 % 58), -216 - number * 23 % 52, number * 29 % 40 - 14);

    /// <summary>
    /// Goes 13 further out, 15 down and 2 forward, so the end droops: number 1 hangs at (80, -224,
    /// 17). Tree ends its pipe here and Fruit starts here, which keeps them joined.
    /// </summary>
    private static Vector3 Tip(int number) => Bough(number) + new Vector3((number % 2 * 2 - 1) * 13, 15, 2);

    private static void Turned(this Clay c, Vector3 at, Material m, string outline)
    {
        using (c.At(at.X, at.Y, at.Z))
            c.Turned(m, outline);
    }

    /// <summary>The still: a fat pot on a stove without walls, with a burner below, a basket before it, and a coil of glass at its side.</summary>
    public static Sculpture Pot { get; } = new(c =>
    {
        c.Turned(Enamel.Lit(-0.06f), "M0 0L50 0L50 -6L0 -6Z", 1.4f);
        c.Hoop(Brass, -3, 50, 1);
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
            {
                c.Block(Iron, new(x * 31, -26, z * 31), new(5, 42, 5), 1);
                c.Block(Brass, new(x * 31, -7.4f, z * 31), new(8, 3, 8), 1);
            }
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Iron.Lit(0.06f), new(0, -47, side * 31), new(72, 10, 5), 1);
            c.Block(Iron.Lit(0.06f), new(side * 31, -47, 0), new(5, 10, 62), 1);
        }
        for (var i = -3; i <= 3; i++)
            c.Block(Iron.Lit(-0.4f), new(i * 8.6f, -47, 33.6f), new(4, 5, 1), 0.4f);
        c.Turned(Copper, "M0 -40L20 -40C48 -44 56 -66 50 -88C44 -108 24 -114 15 -124L13 -138L0 -138Z", 1);
        // Kept at once, before hoops and rivets are added after it. The gauges need the pot itself
        // for Skin to lay them on.
        var belly = c.Last;
        foreach (var (y, out_, thick) in new[] { (-88f, 51, 1.7f), (-126f, 14.8f, 1.7f), (-137f, 13.4f, 1.8f) })
            c.Hoop(Brass, y, out_, thick);
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 26);
            c.Ball(Brass.Lit(0.1f), new(sin * 52.4f, -88, cos * 52.4f), 1.2f);
        }
        // Two gauges that never agreed, and a valve between them: it looks about.
        foreach (var side in new[] { -1, 1 })
        {
            var at = c.Skin(new(0, -96, 0), new(side * 0.4f, 0, 1), on: belly);
            using (c.At(at.X, at.Y, at.Z, side * 20, -26))
                c.Dial(new(0, 0, 1.6f), 8.4f, Brass, side < 0 ? 0.1f : 0.62f, side < 0 ? 0.84f : 0.3f);
        }
        using (c.At(0, -88, 51.6f))
        {
            c.Rod(Brass, 1.8f, 1.8f, 0, new(0, 0, -2), new(0, 0, 4));
            for (var i = 0; i < 5; i++)
                using (c.At(0, 0, 4.4f, roll: i * 72))
                    c.Rod(Red, 0.9f, 0.9f, 0, default, new(0, -5, 0));
            c.Ring(Red, new(0, 0, 4.4f), 5.4f, 1.1f);
        }
        // EmptyBurner is declared further down and is null until its own initialiser has run. This
        // drawing must therefore run only once the static members of the class are set.
        c.Put(EmptyBurner!);
        // The basket.
        using (c.At(Basket.X, Basket.Y, Basket.Z))
        {
            c.Hoop(Wire, 0, 10.6f, 0.7f);
            c.Hoop(Wire, 6, 9.8f, 0.4f);
            c.Hoop(Wire, 11, 7.4f, 0.4f);
            for (var i = 0; i < 14; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
                c.Bend(Wire, 0.36f, 0.36f, 0, new(sin * 10.6f, 0, cos * 10.6f), new(sin * 9.8f, 7, cos * 9.8f), new(sin * 5, 12.6f, cos * 5), new(0, 13.4f, 0));
            }
            // The arm that holds the basket. It ends at (-25, -71, 39) in the still's units, 46
            // from the axis, where the belly reaches out about 51, so the end is buried in the
            // copper.
            c.Rod(Wire, 0.9f, 0.9f, 0, new(0, 0, -10.6f), new(2, -5, -14));
            using var sign = c.At(0, 6, 11.4f);
            c.Ball(Enamel, default, new Vector3(5.2f, 5.2f, 0.8f));
            c.Ring(Brass, default, 5.2f, 0.7f);
            c.Pod(new(0, 0, 0.8f), 3.6f);
        }
        // The coil, and a hook where it drips.
        c.Bend(Copper.Lit(-0.06f), 3.6f, 2.6f, 0, new(40, -100, 4), new(58, -108, 8), new(68, -100, 10), new(Hook.X, -92, 10));
        c.Put(Coil(new(new(206, 232, 236), Grain.None, 1, 0, 1) { Clear = 0.3f }, 1.7f));
        c.Bend(Brass, 1.6f, 1.3f, 0, new(46, -60, 8), new(60, -64, -2), new(76, -60, 4), new(Hook.X + 8, Hook.Y - 4, 10));
        c.Hoop(Brass, Hook.Y - 3, 3.4f, 0.8f, Hook.X, Hook.Z);
        c.Badge(Sense.Tongue, new(80, -57, 13), 5);
    });

    /// <summary>A spiral of glass from the neck of the still down to its hook.</summary>
    public static Sculpture Coil(Material m, float thick) => new(c =>
    {
        // The 48 steps of a twelfth make exactly four turns, falling from -91 to about -63. The
        // rod then returns to the middle and stops at -57.4, just over the hook at -52.
        var way = Enumerable.Range(0, 49).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            return new Vector3(Hook.X + sin * 7.4f, -91 + i * 0.58f, Hook.Z + cos * 7.4f);
        });
        c.Rod(m, thick, thick, 0, [new(Hook.X, -93, 10), .. way, new(Hook.X, -60, 10), new(Hook.X, -57.4f, 10)]);
    });

    /// <summary>A lamp for spirit. It is dry.</summary>
    public static Sculpture EmptyBurner { get; } = new(c => SpiritLamp(c, null));

    public static Sculpture FullBurner { get; } = new(c => SpiritLamp(c, Glaze(new(138, 86, 200))));

    private static void SpiritLamp(Clay c, Material? spirit)
    {
        using var there = c.At(Burner.X, Burner.Y, Burner.Z);
        // Null means a dry lamp. The spirit measures 31 by 8 by 13 and the glass 34 by 12 by 16,
        // so it sits wholly inside.
        if (spirit is not null)
            c.Block(spirit, new(0, -5.6f, 0), new(31, 8, 13), 1);
        c.Block(LabGlass.Clear, new(0, -6.6f, 0), new(34, 12, 16), 1.4f);
        c.Block(Brass, new(0, -13.6f, 0), new(36, 2.6f, 18), 0.8f);
        c.Rod(Brass.Lit(-0.1f), 1, 1, 0, new(17, -13.6f, 0), new(24, -13.6f, 0));
        c.Turned(new(24.6f, -13.6f, 0), Red, "M0 2L2.6 2L2.6 -2L0 -2Z");
        // Four wicks in a row.
        for (var i = 0; i < 4; i++)
        {
            c.Block(Brass.Lit(0.08f), new(Wick(i), -16, 0), new(5, 3.4f, 6), 0.6f);
            c.Block(Glaze(new(236, 230, 214)), new(Wick(i), -18.4f, 0), new(3, 2.4f, 1.6f), 0.3f);
        }
    }

    /// <summary>One on each wick.</summary>
    public static Sculpture FourFlames { get; } = new(c =>
    {
        // These are flames without a lamp, so a lit still needs FullBurner too. They start 18.6
        // above the burner's foot, one unit below the wick tops at 19.6.
        for (var i = 0; i < 4; i++)
            using (c.At(Burner.X + Wick(i), Burner.Y - 18.6f, Burner.Z, scale: 1.2f + i % 2 * 0.3f))
                c.Put(Flame());
    });

    /// <summary>
    /// Gives -11.1, -3.7, 3.7 and 11.1, which is centred for four wicks only. Another count needs
    /// another offset.
    /// </summary>
    private static float Wick(int number) => number * 7.4f - 11.1f;

    /// <summary>What the still is given, in its place.</summary>
    public static Sculpture FullBasket { get; } = new(c =>
    {
        using var basket = c.At(Basket.X, Basket.Y + 7, Basket.Z, scale: 1.2f);
        c.Put(LabThings.Chillies);
    });

    /// <inheritdoc cref="FullBasket"/>
    public static Sculpture FlaskOnTheHook { get; } = new(c =>
    {
        using var hook = c.At(Hook.X, Hook.Y + 13, Hook.Z);
        c.Put(LabGlass.RedFlask);
    });

    /// <summary>It is drawn on whatever wants chillies.</summary>
    public static void Pod(this Clay c, Vector3 at, float size)
    {
        using var there = c.At(at.X, at.Y, at.Z, roll: 24, scale: size);
        c.Bend(Red, 0.34f, 0.08f, 0, new(0, -0.5f, 0), new(0.1f, 0.1f, 0), new(-0.3f, 0.9f, 0));
        c.Ball(Glaze(new(72, 142, 66)), new(0, -0.62f, 0), new Vector3(0.38f, 0.2f, 0.3f));
        c.Bend(Glaze(new(72, 142, 66)), 0.1f, 0.08f, 0, new(0, -0.7f, 0), new(0.2f, -1, 0));
    }
}
