/*
 * Builds the furniture and props of a kitchen, each as a Sculpture whose lambda sets blocks, rods,
 * balls and turned profiles into a Clay. Y grows downwards: what stands has its foot at 0 and its
 * body at negative y, the apron and the spoons hang from 0 towards positive y, and fronts face
 * positive z. A c.At opens a moved, turned or scaled space that ends with its using, so what
 * follows is back in the outer one. Larger pieces take in smaller ones, as Forest does with the
 * tools it passes to Hung, and many materials come from KitchenFinds through using static.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level18.KitchenFinds;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>What stands and hangs in the feed kitchen. The same pieces are in the room and in its close-ups.</summary>
internal static class KitchenClay
{
    public static readonly Material
        Wood = new(new(226, 178, 92), Grain.Wood, 1, 0.5f), Door = new(new(232, 190, 116), Grain.Wood, 1, 0.35f, 0.2f), Putty = new(new(192, 178, 150), Grain.Plaster, 0.5f, 0.3f, 0.2f),
        Blue = Glaze(new(76, 140, 198)), Flour = new(new(228, 224, 216), Grain.Plaster, 1, 0.6f), Pale = new(new(214, 212, 204), Grain.Plaster, 1, 0.25f, 0.5f),
        FloorTile = new(new(92, 108, 134), Grain.Plaster, 1, 0.3f, 0.3f);

    private static readonly Material Linen = Cloth(new(232, 222, 198)), Red = Cloth(new(208, 74, 62));
    public static readonly Material Screen = new(new(40, 84, 78), Grain.None, 1, 0, 0.8f) { Glow = 0.25f };

    public static Sculpture Pan { get; } = new(c =>
    {
        // The profile is drawn lying flat and tilted by 90 here, so that the pan shows its round.
        // With its middle at -8 and a radius of 9.4 its edge reaches -17.4, a little over the
        // start of the handle at -16.6.
        using (c.At(0, -8, 0, 0, 90))
            c.Turned(Material.Copper, "M0 0L8 0L9.4 -4L8.8 -4L7.4 -1L0 -1Z", 0.3f);
        c.Rod(Material.Iron.Lit(0.1f), 1, 0.8f, 0, new(0, -16.6f, 0), new(0, -30, 0));
        // The ring is the highest part and sits at x 0, because Hung measures the top of a tool
        // and hangs it there.
        c.Ring(Material.Iron.Lit(0.1f), new(0, -31.4f, 0), 1.6f, 0.5f);
    });

    /// <summary>A wheel of a cart, hung up, and on it what a kitchen for four hundred needs.</summary>
    public static Sculpture Forest { get; } = new(c =>
    {
        const float rim = 72;
        foreach (var (radius, y) in new[] { (rim, 0f), (34, -3) })
            c.Hoop(Material.Iron.Lit(0.2f), y, radius, 2.2f);
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            c.Rod(Material.Iron.Lit(0.2f), 1.4f, 1.4f, 0, new(0, -3, 0), new(sin * rim, 0, cos * rim));
            // Only spokes 0, 2 and 4 get a chain, so three chains, 120 degrees apart, rise to a
            // small circle of radius 10 at y -62.
            if (i % 2 == 0)
                c.Chain(Brass, 2, new(sin * rim, -2, cos * rim), new(sin * 10, -62, cos * 10));
        }
        c.Turned(new Vector3(0, 4, 0), Tomato, "M20 6L21.4 6C20 -6 9 -12 4 -14L0 -14L0 -12C8 -8 18 -4 20 6Z");
        c.Ball(new(new(255, 226, 150), Grain.None) { Glow = 1 }, new(0, 8, 0), new Vector3(8, 7, 8));
        Sculpture[] tools = [Finds.Bucket, Finds.Ladle, Finds.Colander, Pail(Tomato), Finds.Ladle, Pan, Pail(Blue), Finds.Spoon, Finds.Bucket, Finds.Ladle, Pail(Butter), Pan, Finds.Ladle, Finds.Colander, Pail(Enamel), Finds.Ladle];
        for (var i = 0; i < tools.Length; i++)
        {
            // The half step keeps the tools off the spokes: 16 tools are 22.5 degrees apart and
            // start at 11.25, so the nearest to the spoke at 60 degrees hangs at 56.25.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / tools.Length);
            // The operators run from left to right, 3 + ((i * 7) % 5) * 4, which gives drops of 3,
            // 11, 19, 7, 15 and then 3 again. Tools next to each other in the array so hang at
            // different heights.
            Hung(c, tools[i], new(sin * rim, 1, cos * rim), 3 + i * 7 % 5 * 4, i * 47);
        }
        foreach (var (i, tool) in new[] { Finds.Ladle, Pail(Tomato), Finds.Ladle, Pan, Finds.Ladle, Finds.Bucket }.Index())
        {
            // The inner tools have the same 60 degree step as the spokes; 0.3 radians, about 17
            // degrees, move them aside.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6 + 0.3f);
            // Drops of 12, 19, 26, 33, 12, 19, on the whole lower than in the outer ring, so that
            // the inner tools show beneath it.
            Hung(c, tool, new(sin * 34, -2, cos * 34), 12 + i * 5 % 4 * 7, i * 70);
        }
    });

    /// <summary>Hangs by its upper end.</summary>
    public static void Hung(Clay c, Sculpture tool, Vector3 hook, float low, float turn)
    {
        const float size = 1.5f;
        // Negative for a tool that reaches above its own zero. The bounds are those of the
        // unscaled tool seen straight on, so they are multiplied by the size it is put at.
        var top = tool.Seen(0, 0).Bounds.Top * size;
        c.Rod(Material.Iron.Lit(0.3f), 0.6f, 0.6f, 0, hook, hook + new Vector3(0, low, 0));
        // Taking top away moves the origin down until the upper end meets the rod. If top is -45,
        // the origin lies 43.6 below the rod's end and the tool reaches 1.4 above that end, so the
        // two overlap. Only the height is measured: the upper end has to be near x 0 and z 0 in
        // the tool, or it hangs beside its rod.
        using (c.At(hook.X, hook.Y + low - top - 1.4f, hook.Z, turn, scale: size))
            c.Put(tool);
    }

    /// <summary>
    /// Each call makes a new sculpture, so the tomato pails in Forest are separate objects, while
    /// Pan is one object put several times.
    /// </summary>
    public static Sculpture Pail(Material enamel) => new(c =>
    {
        c.Turned(enamel, "M0 0L7 0L9.4 -15L8.6 -15L6.4 -1L0 -1Z", 0.3f);
        c.Hoop(Dark, -15, 9.2f, 0.6f);
        // A pale band round the outside: its radius of 8.5 to 8.7 is just more than that of the
        // wall, which is about 8 to 8.4 at this height.
        c.Turned(Enamel.Lit(-0.06f), "M0 -6.4L8.5 -6.4L8.7 -8.6L0 -8.6Z", 0.1f);
        c.Bend(Steel, 0.5f, 0.5f, 0, new(-9, -14.6f, 0), new(-6.4f, -22, 0), new(0, -25, 0), new(6.4f, -22, 0), new(9, -14.6f, 0));
        c.Rod(Oak, 1.1f, 1.1f, 0, new(-2.6f, -25, 0), new(2.6f, -25, 0));
    });

    /// <summary>White tiles on red doors, as long as the wall.</summary>
    public static Sculpture Counter(int doors) => new(c =>
    {
        // One door takes 44, and the body, the top and the rail follow from it. At least one door
        // is needed: with 0 the body would be -6 wide.
        var wide = doors * 44f;
        c.Block(Door.Lit(-0.3f), new(0, -40, 0), new(wide - 6, 78, 44), 2);
        c.Block(Pale, new(0, -83, 1), new(wide + 4, 6, 54), 1.6f);
        // The rail covers the joint between the body, which ends at -79, and the slab, which
        // begins at -80.
        c.Rod(Brass, 0.9f, 0.9f, 0, new(-wide / 2, -79.4f, 27.4f), new(wide / 2, -79.4f, 27.4f));
        for (var i = 0; i < doors; i++)
        {
            // Centres the row on 0: three doors stand at -44, 0 and 44, four at -66, -22, 22 and
            // 66. The 2f keeps the half; with whole numbers a row of four would sit 22 off centre.
            // Each door is 41 wide, which leaves a gap of 3.
            var x = (i - (doors - 1) / 2f) * 44;
            c.Block(Door.Lit(i % 3 * 0.04f), new(x, -41, 22.6f), new(41, 66, 2.6f), 1.4f);
            c.Block(Door.Lit(-0.12f), new(x, -41, 24), new(31, 54, 1.2f), 0.8f);
            c.Bend(Brass, 0.9f, 0.9f, 0, new(x - 5, -68, 24.6f), new(x, -66.6f, 27), new(x + 5, -68, 24.6f));
        }
    });

    /// <summary>Striped, as large as a sail, and tied to its hook three times. 54 wide, 96 high from its hook.</summary>
    public static Sculpture Apron { get; } = new(c =>
    {
        // Cloth, pocket and bows share one set of coordinates, so they meet even when a caller
        // sets them separately. Only Cloths can be moved and scaled by its arguments; whoever does
        // that must bring the others along with a c.At.
        c.Cloths(0, 0, 0, 1);
        Pocket(c);
        // Bow 0 is tied at y 48, bow 1 at 38.6 and bow 2 at 29.2, so they climb the bib as they
        // shrink.
        for (var i = 0; i < 3; i++)
            ApronBow(c, i);
    });

    /// <summary>The apron alone.</summary>
    public static void Cloths(this Clay c, float x, float y, float z, float size)
    {
        using var there = c.At(x, y, z, scale: size);
        c.Bend(Red, 1, 1, 0, new(-11, 22, 0), new(-6, 6, 0.6f), new(0, 0, 2), new(6, 6, 0.6f), new(11, 22, 0));
        for (var i = 0; i < 11; i++)
        {
            // The five middle strips start at 21 and form the bib. The three on either side start
            // at 28, 35 and 42, which cuts the slope under the arms.
            var (left, top) = ((i - 5) * 4.7f, MathF.Abs(i - 5) < 3 ? 21f : 21 + (MathF.Abs(i - 5) - 2) * 7);
            // The strips draw together to 0.92 at the top and spread to 1.1 at the hem, and the
            // remainders push them forward by different amounts, which makes folds. Even strips
            // are linen, so both edges are.
            c.Rod(i % 2 == 0 ? Linen : Red, 0.6f, (new(left * 0.92f, top, 0), 2.7f), (new(left, 50, 1 + i % 3 * 0.5f), 2.9f), (new(left * 1.1f, 92, 2 + i % 2 * 1.6f), 3.3f));
        }
        foreach (var (left, down, spot) in new[] { (-15f, 76f, 3f), (-11, 81, 1.6f), (16, 47, 2.4f), (-13, 40, 1.4f), (14, 84, 2) })
            c.Ball(Mash, new(left, down, 4.4f), new Vector3(spot, spot * 1.2f, 0.8f));
    }

    /// <summary>Its pocket, in the same place.</summary>
    public static void Pocket(Clay c)
    {
        // Reaches from y 56 to 80; the red rod closes its upper edge and the stitches run just
        // inside the other three.
        c.Block(Linen.Lit(0.04f), new(0, 68, 6.6f), new(29, 24, 2.4f), 1);
        c.Rod(Red, 1.1f, 1.1f, 0, new(-14, 56.4f, 7.4f), new(14, 56.4f, 7.4f));
        c.Stitches(Red, 9, new(-12.6f, 78, 8), new(12.6f, 78, 8), 0.3f);
        foreach (var side in AnimalParts.Sides)
            c.Stitches(Red, 6, new(side * 12.6f, 60, 8), new(side * 12.6f, 77, 8), 0.3f);
        c.Heart(Tomato, new(0, 68, 8), 4);
    }

    /// <summary>One of three, the largest first.</summary>
    public static void ApronBow(Clay c, int number) => c.Bow(Red.Lit(0.08f + number * 0.06f), new(0, 48 - number * 9.4f, 8), 11 - number * 1.8f, number * 14 - 14);

    /// <summary>From mouse to elephant. 140 wide.</summary>
    public static Sculpture Spoons { get; } = new(c =>
    {
        c.Block(Wood.Lit(-0.1f), new(0, 0, -1.4f), new(148, 7, 3), 1.4f);
        for (var i = 0; i < 8; i++)
        {
            // The square term widens the gaps as the spoons grow: from 10.8 between the first two
            // to 25.2 between the last two, where the half bowls need about 20. Size runs from 0.5
            // to 2.67.
            var (x, size) = (-68 + i * i * 1.2f + i * 9.6f, 0.5f + i * 0.31f);
            // Set before the scaled space opens, so all pegs are equally large.
            c.Ball(Brass, new(x, 0, 1), 1.6f);
            using var hangs = c.At(x, 0, 2, scale: size);
            c.Rod(Tin, 0.8f, 1, 0, new(0, 1, 0), new(0, 20, 0));
            c.Ring(Tin, default, 1.4f, 0.5f);
            c.Ball(Tin, new(0, 25, 0), new Vector3(4, 6, 1.6f), join: 1);
            // Cuts the hollow into the front of the bowl, so it has to come after the bowl.
            c.Ball(Tin.Lit(-0.3f), new(0, 25, 1.5f), new Vector3(3, 4.8f, 1), cut: true);
        }
    });

    public static Sculpture HookRail { get; } = new(c =>
    {
        c.Block(Wood, new(0, 0, -1), new(62, 7, 2.6f), 1.2f);
        for (var i = -1; i <= 1; i++)
            c.Bend(Brass, 0.9f, 0.9f, 0, new(i * 22, -1, 0), new(i * 22, 2.4f, 3), new(i * 22, 0, 5));
    });

    /// <summary>A fish, a fork, crossed out. Seven fish have a shift there, in hats.</summary>
    public static Sculpture Aquarium { get; } = new(c =>
    {
        var water = new Material(new(82, 170, 226), Grain.None, 1, 0, 0.6f) { Clear = 0.55f, Glow = 0.16f };
        c.Block(Material.Iron.Lit(0.1f), new(0, -2, 0), new(80, 4, 36), 1);
        // The remainders scatter the pebbles the same way each time, with x from -36 to 36 and z
        // from -14 to 14. With their own size they just stay inside the water, which ends at 38.5
        // and 16.5.
        for (var i = 0; i < 46; i++)
            c.Ball(Glaze(new[] { new SKColor(236, 210, 150), new(240, 160, 90), new(216, 226, 224) }[i % 3]), new(i * 17 % 73 - 36, -5, i * 23 % 29 - 14), new Vector3(2.2f, 1.2f, 2));
        // i % 2 sends the clumps to the left and right end in turn, and j gives each clump three
        // blades.
        for (var i = 0; i < 4; i++)
            for (var j = 0; j < 3; j++)
                c.Bend(Green.Lit(j * 0.08f), 1.1f, 0.5f, 0, new(-32 + j * 3 + i % 2 * 58, -5, -6 + i * 2), new(-30 + j * 4 + i % 2 * 56, -15 - i * 2, -5), new(-34 + j * 5 + i % 2 * 60, -25 - j * 4 - i * 2, -4));
        // Office is declared further down, so it is set after this property. The lambda must not
        // run before the type's static initialisers are through, or it would read null here.
        c.Put(Office!);
        c.Block(Material.Iron.Lit(0.1f), new(0, -48, 0), new(80, 3, 36), 1);
        // The lamp fills the gap between the lid, which ends at -46.5, and the water, which begins
        // at -44.
        c.Block(new(new(206, 240, 255), Grain.None) { Glow = 0.8f }, new(0, -45.6f, 0), new(62, 1.6f, 10), 0.6f);
        foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            c.Rod(Material.Iron.Lit(0.1f), 1.2f, 1.2f, 0, new(x * 39, -2, z * 17), new(x * 39, -48, z * 17));
        c.Block(water, new(0, -24, 0), new(77, 40, 33), 0.6f);
    });

    /// <summary>Where they stamp their cards: a small castle with a clock.</summary>
    private static Sculpture Office { get; } = new(c =>
    {
        // The place in the tank is part of the piece, so Aquarium puts it without moving it. Y -4
        // is the upper side of the tank's floor.
        using var there = c.At(20, -4, -4);
        c.Block(Tomato, new(0, -7, 0), new(17, 14, 10), 1);
        c.Block(Dark, new(0, -5, 5), new(6, 9, 2), 2.4f);
        c.Cut(Butter, "M-11 -13L11 -13L0 -22Z", 10, 0.6f);
        c.Dial(new(0, -16, 5.6f), 2.6f, Brass, 0.5f, 0);
    });

    /// <summary>With a hard hat: he works here. 11 long, looks to the left.</summary>
    public static Sculpture WorkingFish(int number) => new(c =>
    {
        // The colours repeat after three, so fish 7 looks like fish 1. A negative number would
        // give a negative index and throw.
        var scales = Glaze(new[] { new SKColor(250, 134, 56), new(250, 196, 70), new(232, 92, 92) }[number % 3]);
        c.Ball(scales, default, new Vector3(5, 3.4f, 2.2f));
        c.Cut(scales.Lit(-0.14f), "M4 0L9 -4L8 0L9 4Z", 1.1f, 0.4f);
        c.Cut(scales.Lit(-0.14f), "M0 2.4C2 5 4 4.6 4 2Z", 1, 0.3f);
        c.Ball(AnimalParts.White, new(-2.8f, -0.6f, 1.6f), 1.2f);
        c.Ball(AnimalParts.Black, new(-3.2f, -0.6f, 2.5f), 0.6f);
        c.Ball(Glaze(new(255, 224, 80)), new(-0.8f, -3.2f, 0), new Vector3(2.7f, 2, 2.2f));
        c.Ball(Glaze(new(255, 224, 80)), new(-1.4f, -2.6f, 0), new Vector3(3.9f, 0.6f, 2.6f));
    });

    public static Sculpture NotBreakfast { get; } = new(c =>
    {
        c.Ball(Enamel, default, new Vector3(9, 9, 1));
        using (c.At(-2, 0.6f, 1, 0, 0, 0, 0.9f))
        {
            c.Ball(Blue, default, new Vector3(4, 2.5f, 0.7f));
            c.Cut(Blue, "M3 0L6.4 -2.6L6.4 2.6Z", 1, 0.2f);
        }
        c.Rod(Dark, 0.5f, 0.5f, 0, new(4.6f, 5, 1), new(4.6f, -1, 1));
        for (var i = -1; i <= 1; i++)
            c.Rod(Dark, 0.35f, 0.35f, 0, new(4.6f + i * 1.1f, -1, 1), new(4.6f + i * 1.1f, -4.6f, 1));
        c.Ring(Tomato, new(0, 0, 1), 8.4f, 1.1f);
        // Half its length is 6 times the root of 2, about 8.5, so its ends meet the ring of radius
        // 8.4. It lies further forward than fish and fork, so that it crosses them.
        c.Rod(Tomato, 0.9f, 0.9f, 0, new(-6, -6, 1.8f), new(6, 6, 1.8f));
    });

    /// <summary>One egg under glass, and a lamp that cares. It has a scarf.</summary>
    public static Sculpture EggCase { get; } = new(c =>
    {
        c.Turned(Wood, "M0 0L15 0L14 -4L5 -8L4.4 -52L13 -56L0 -56Z", 0.8f);
        c.Turned(Brass, "M0 -55L16 -55L16 -58L0 -58Z", 0.5f);
        // The cushion, whose middle is at -61. The egg is not built in: it is TheEgg, which stands
        // on its own zero.
        c.Turned(Cloth(new(214, 92, 84)), "M0 -58L11 -58C13 -59 13 -62 10 -62.6L0 -61Z", 0.5f);
        foreach (var side in AnimalParts.Sides)
            c.Bend(Brass, 0.9f, 0.9f, 0, new(side * 15, -58, 0), new(side * 15.4f, -84, 0), new(side * 9, -98, 0), new(0, -101, 0));
        c.Turned(Tomato, "M0 -90L12 -84L13 -84L8 -95L3 -100L0 -100Z", 0.5f);
        c.Ball(new(new(255, 176, 84), Grain.None) { Glow = 1 }, new(0, -86.6f, 0), new Vector3(6.4f, 5, 6.4f));
    });

    public static Sculpture TheEgg { get; } = new(c =>
    {
        c.Turned(Glaze(new(238, 214, 176)), "M0 0C5 0 7.4 -4 7.2 -8C6.8 -13 3.6 -17.4 0 -17.4Z", 0.3f);
        for (var i = 0; i < 16; i++)
        {
            // 2.4 radians are close to the golden angle, so the freckles go round the shell
            // without lining up.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Skin is asked for a point on the shell, so the shell must be turned first. The step
            // of 0.3 back towards the axis sinks the freckle in.
            c.Ball(Glaze(new(190, 132, 92)), c.Skin(new(0, -8, 0), new(sin, i % 7 * 0.4f - 1.5f, cos), 0) - new Vector3(sin, 0, cos) * 0.3f, 0.5f + i % 3 * 0.2f);
        }
    });

    /// <summary>For the large eaters: carrots, and what carrots are wrapped in.</summary>
    public static Sculpture FeedSacks { get; } = new(c =>
    {
        Material sack = new(new(196, 150, 96), Grain.Cloth, 1.6f, 1);
        foreach (var (x, z, high) in new[] { (-22f, 0f, 50f), (22, 6, 42) })
        {
            c.Ball(sack, new(x, -high * 0.42f, z), new Vector3(23, high * 0.46f, 19));
            // Ball and block melt into one soft sack. Both are measured by high, so a sack of
            // another height keeps its shape.
            c.Block(sack, new(x, -high * 0.55f, z), new(38, high * 0.8f, 30), 9, join: 4);
            c.Bend(sack.Lit(0.1f), 3, 3, 0, new(x - 19, -high, z + 8), new(x, -high - 1, z + 15), new(x + 19, -high, z + 8));
            for (var i = 0; i < 7; i++)
                using (c.At(x - 14 + i * 4.6f, -high + 2, z + i % 3 * 5 - 5, i * 50, 0, i * 9 - 27))
                {
                    // Blunt below, since the carrots start 2 under the rim and only their upper
                    // ends show.
                    c.Turned(Glaze(new(236, 128, 48)), "M0 0L3.4 0L4 -12L0 -13Z", 0.5f);
                    c.Bend(Green, 1, 0.4f, 0, new(0, -12, 0), new(1, -18, 0), new(3, -23, 0));
                    c.Bend(Green.Lit(0.1f), 1, 0.4f, 0, new(0, -12, 0), new(-1, -18, 1), new(-4, -22, 1));
                }
        }
    });

    /// <summary>Flour Nr. 1, hooped. 70 high.</summary>
    public static Sculpture FlourBarrel { get; } = new(c =>
    {
        c.Turned(Wood.Lit(-0.06f), "M0 0L25 0C31 -18 31 -50 25 -70L0 -70Z", 0.6f);
        // The radii follow the belly of the barrel: at y -9 the wood is about 27.3 wide from the
        // axis and the hoop 27.4. A hoop moved up or down needs a new radius.
        foreach (var (y, radius) in new[] { (-9f, 27.4f), (-22, 29.6f), (-48, 29.6f), (-61, 27.4f) })
            c.Hoop(Material.Iron.Lit(0.2f), y, radius, 1.5f);
        c.Ball(Flour, new(0, -35, 28.8f), new Vector3(11, 9, 2));
        c.Wheat(new(0, -28, 30.4f), 0.7f);
        for (var i = 0; i < 9; i++)
            c.Ball(Flour, new(MathF.Sin(i * 0.7f) * 29, -1.4f, MathF.Cos(i * 0.7f) * 29), new Vector3(6, 2, 5));
    });

    /// <summary>A sign: an ear.</summary>
    public static void Wheat(this Clay c, Vector3 at, float size)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        c.Rod(Glaze(new(206, 136, 40)), 0.6f, 0.4f, 0, new(0, 2, 0), new(0, -14, 0));
        // Eight grains lean to either side in turn and the ninth stands upright as the tip. Each
        // is set 2 above its turning point, so its foot stays at the stalk.
        for (var i = 0; i < 9; i++)
            using (c.At(0, -3 - i * 1.6f, 0, 0, 0, i == 8 ? 0 : i % 2 == 0 ? 38 : -38))
                c.Ball(Glaze(new(226, 156, 50)), new(0, -2, 0), new Vector3(1.5f, 2.5f, 0.9f));
    }

    /// <summary>Its best years were long ago. 58 wide, 50 high; the glass is a lump of its own.</summary>
    public static Sculpture Computer { get; } = new(c =>
    {
        c.Block(Putty.Lit(-0.1f), new(0, -4, 0), new(56, 8, 40), 2);
        c.Block(Putty, new(0, -28, -3), new(54, 42, 36), 5);
        c.Block(Putty.Lit(-0.16f), new(-3, -30, 14), new(44, 34, 5), 4);
        c.Block(Screen, new(-3, -30, 15.4f), new(38, 28, 4), 5);
        foreach (var y in new[] { -42f, -36, -30 })
            c.Block(Putty.Lit(-0.3f), new(23.6f, y, 15), new(3.6f, 1.4f, 1.2f), 0.4f);
        c.Ball(Tomato with { Glow = 0.4f }, new(23.6f, -16, 15.4f), 1.5f);
        c.Block(Putty.Lit(0.05f), new(0, -2, 28), new(50, 4, 15), 1.4f);
        c.Tiles(12, 3, new(0, 0, 0), new(1, 1, 1), (_, _) => Putty, 0.9f, 0.01f);
        // Three rows of eleven: i % 11 is the column, from -20.5 to 20.5, and i / 11, a whole
        // division, the row. Column 4 is red in each row.
        for (var i = 0; i < 33; i++)
            c.Block(i % 11 == 4 ? Tomato : Enamel.Lit(-0.04f), new(i % 11 * 4.1f - 20.5f, -4.8f, 23.6f + i / 11 * 4.1f), new(3.4f, 1.8f, 3.4f), 0.6f);
        c.Bend(Dark, 0.6f, 0.6f, 0, new(14, -49, -4), new(18, -60, -6), new(14, -68, -8));                        // and it listens
        c.Ball(Tomato, new(14, -68, -8), 1.7f);
    });

}
