/*
 * Models what stands or lies by the cliff, as sculptures built from a few shared materials. Up is
 * negative y, the ground is near 0, and larger z is nearer to the viewer. Properties are things of
 * which one shape is enough; methods take a number that varies shade, turn or size, and the same
 * number gives the same shape again. Some things are put together from others: three baskets use
 * Basket, two of them with Floor, and Hair fits on Pollard.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What stands at the foot of the mountain: granite, firs, a boat that gave up, and a hoist that somebody has taken apart.</summary>
internal static class CliffClay
{
    /// <summary>
    /// Shared by what follows, so a new colour reaches far: Lime is the trunk of the firs, the
    /// stump, the pollard and the felled tree. Lit makes the lighter and darker shades that keep
    /// neighbouring parts apart.
    /// </summary>
    public static readonly Material
        Granite = new(new(172, 134, 128), Grain.Stone, 1.3f, 0.9f), Turf = new(new(104, 126, 72), Grain.Cloth, 1, 0.9f) { IsMatt = true }, Grey = new(new(168, 150, 142), Grain.Wood),
        Needles = new(new(52, 92, 82), Grain.Cloth) { IsMatt = true }, Frond = new(new(122, 158, 78), Grain.None, 1, 0, 0.1f), Blade = new(new(134, 150, 74), Grain.None, 1, 0, 0.08f),
        Lime = new(new(142, 108, 82), Grain.Wood, 1, 0.9f), Sap = new(new(236, 204, 142), Grain.Wood), Wicker = new(new(208, 160, 96), Grain.Cloth, 1, 0.9f), Hemp = new(new(206, 172, 116), Grain.Cloth, 1, 1.2f),
        Iron = new(new(104, 98, 116), Grain.Metal, 1, 0.6f, 0.35f), Rust = new(new(176, 102, 66), Grain.Stone, 1, 0.6f), Cane = new(new(190, 172, 76), Grain.None, 1, 0, 0.3f), CaneTip = new(new(244, 206, 84), Grain.None, 1, 0, 0.3f);

    /// <summary>200 high, in six skirts.</summary>
    public static Sculpture Fir(int number) => new(c =>
    {
        // It starts a little below the ground, so no gap shows on uneven soil, and ends inside the
        // lowest skirt.
        c.Rod(Lime.Lit(-0.3f), 7, 5, 0, new(0, 6, 0), new(0, -60, 0));
        for (var tier = 0; tier < 6; tier++)
        {
            // From y -26 and 52 wide for the lowest skirt to y -166 and 14 wide for the highest.
            var (y, wide) = (-26 - tier * 28f, 52 - tier * 7.6f);
            // A path needs points in its numbers, and a culture that writes commas would spoil it;
            // hence Invariant. A skirt rises 42 above its y and the next begins 28 higher, so they
            // overlap.
            c.Turned(Needles.Lit(tier * 0.03f + number % 3 * 0.03f - 0.1f), FormattableString.Invariant($"M0 {y + 4}L{wide * 0.7f} {y + 4}L{wide * 0.2f} {y - 38}L0 {y - 42}Z"), 2);
            for (var i = 0; i < 13; i++)
            {
                // Each tier is turned by 0.4 against the one below, so the twigs don't stand in
                // columns.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 13 + tier * 0.4f + number);
                // Twigs at the back are left out, so a fir that is turned right round shows a bare
                // side.
                if (cos > -0.4f)
                    c.Bend(Needles.Lit((i + tier) % 4 * 0.05f - 0.06f), 5.4f, 1.6f, 0, new(sin * wide * 0.3f, y - 20, cos * wide * 0.3f), new(sin * wide * 0.74f, y - 4, cos * wide * 0.74f), new(sin * wide, y + 5 + i % 2 * 3, cos * wide));
            }
        }
        c.Bend(Needles, 4, 0.8f, 0, new(0, -188, 0), new(0, -206, 0));
    });

    /// <summary>Fronds that rise and bow.</summary>
    public static Sculpture Bracken(float size, int number, int fronds = 8) => new(c =>
    {
        for (var i = 0; i < fronds; i++)
        {
            var green = Frond.Lit((i * 3 + number) % 5 * 0.07f - 0.16f);
            // Turns the whole frame for one frond and lasts to the end of this round of the loop,
            // so stem and leaflets needn't know their direction.
            using var way = c.At(0, 0, 0, i * 360f / fronds + number * 31);
            // Reach is 0.8 to 1 of the size, rise 0.66 to 0.9. A frond is highest at about 0.71 of
            // its way and then bows, since the sine runs on to 2.2.
            var (reach, rise) = (size * (0.8f + (i + number) % 3 * 0.1f), size * (0.9f - (i + number) % 4 * 0.08f));
            Vector3 At(float t) => new(0, -rise * MathF.Sin(t * 2.2f), reach * t);
            c.Bend(green.Lit(-0.2f), size * 0.02f, size * 0.01f, 0, At(0), At(0.35f), At(0.7f), At(1));
            // The leaflets are longest near k = 5 and shrink to a third of that at the tip.
            for (var k = 2; k < 12; k++)
                foreach (var side in AnimalParts.Sides)
                    c.Rod(green.Lit(k % 2 * 0.07f), size * 0.028f, size * 0.008f, 0, At(k / 12f), At(k / 12f + 0.06f) + new Vector3(side * size * 0.24f * MathF.Sin(MathF.PI * (0.16f + k / 15f)), size * 0.04f, 0));
        }
    });

    /// <summary>
    /// Adds to clay that is already being worked, unlike the sculptures, so that others can plant
    /// it: Boat does. It wants the foot of the tuft, not its middle.
    /// </summary>
    public static void Grass(Clay c, Vector3 at, float high, int number, int blades = 7)
    {
        for (var i = 0; i < blades; i++)
        {
            // The blades fan out from the middle, and number pushes the tuft by -1, 0 or 1 to one
            // side.
            var lean = (i - blades / 2f) * high * 0.13f + number % 3 - 1;
            c.Rod(Blade.Lit((i + number) % 4 * 0.07f - 0.14f), high * 0.06f, high * 0.014f, 0, at + new Vector3(lean * 0.4f, 1, i % 3 * 2), at + new Vector3(lean * 0.8f, -high * 0.6f, i % 3 * 3), at + new Vector3(lean * 1.7f, -high * (0.85f + i % 3 * 0.12f), i % 3 * 4));
        }
    }

    /// <summary>Rings like the lines of a map. 60 high, its top is at -60.</summary>
    public static Sculpture Stump { get; } = new(c =>
    {
        c.Turned(Lime, "M0 0L42 0C34 -8 31 -20 31 -58L0 -58Z", 2);
        // Six roots, a little more than a sixth of a turn apart, so that they don't look measured.
        // They dip below the ground at their ends.
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 1.07f);
            c.Bend(Lime, 12, 4, 8, new(sin * 24, -18, cos * 24), new(sin * 38, -6, cos * 38), new(sin * 58, 3, cos * 54));
        }
        for (var i = 0; i < 20; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 20);
            // The furrows follow the outline of the trunk, from 31 wide near the top to 34 where
            // it spreads.
            c.Groove(Lime.Lit(-0.3f), 1.4f, new(sin * 31, -54, cos * 31), new(sin * 31.4f, -30, cos * 31.4f), new(sin * 34, -10, cos * 34));
        }
        c.Turned(Sap, "M0 -57L29 -57L28.4 -60L0 -60Z", 0.6f);
        // The centres wander from one ring to the next, as in a tree that grew towards the light.
        // The widest, 24.5, still keeps within the cut face.
        for (var ring = 0; ring < 6; ring++)
            using (c.At(ring * 0.7f - 2, -60, ring * 0.5f - 1.4f, 0, 90))
                c.Ring(Sap.Lit(-0.24f), default, 3 + ring * 4.3f, 0.5f);
        foreach (var (x, z, size) in new[] { (-24f, 26f, 11f), (30, 22, 9), (-36, 8, 8) })
            c.Ball(Turf.Lit(0.08f), new(x, -8, z), new Vector3(size, size * 0.6f, size * 0.7f));
    });

    /// <summary>Ribs, and two of her planks. She lies along x, 230 long.</summary>
    public static Sculpture Boat { get; } = new(c =>
    {
        c.Bend(Grey, 7, 5, 0, new(-118, -58, 0), new(-100, -16, 0), new(-50, 0, 0), new(40, 2, 0), new(96, -8, 0));
        for (var i = 0; i < 7; i++)
        {
            // The ribs get lower towards the bow: 66 for the first and 36 for the seventh.
            var (x, high) = (-88 + i * 27f, 66 - i * 5f);
            // Negative side is the far one and keeps its full height. The near ribs are broken off
            // at 0.72 or 0.92 of it, so that one sees into the boat.
            foreach (var side in AnimalParts.Sides)
                c.Bend(Grey.Lit(i % 3 * 0.05f - 0.06f), 5, 3, 0, new(x, -2, 0), new(x - 2, -8, side * 30), new(x - 5, -high * 0.6f, side * 40), new(x - 9, -high * (side < 0 ? 1.1f : 0.72f + i % 2 * 0.2f), side * 39));
        }
        foreach (var y in new[] { -58f, -36 })                      // what is left of its planks, on the far side
            c.Bend(Grey.Lit(-0.1f), 6, 5, 0, new(-116, y + 2, 0), new(-80, y, -40), new(0, y + 6, -46), new(66, y + 16, -38));
        // Grass along the near side hides where the keel meets the ground.
        for (var i = 0; i < 9; i++)
            Grass(c, new(-90 + i * 23, 2, 16 + i % 3 * 12), 22 + i % 3 * 7, i);
    });

    /// <summary>A wet round stone between two trestles. Its axle lies at -62, square, and points at the viewer's right.</summary>
    public static Sculpture Grindstone { get; } = new(c =>
    {
        foreach (var z in new[] { -17f, 17 })
        {
            foreach (var side in AnimalParts.Sides)
                c.Rod(Oak.Lit(-0.06f), 4.4f, 4.4f, 0, new(side * 42, 0, z * 1.3f), new(side * 10, -66, z));
            c.Rod(Oak, 4, 4, 0, new(-30, -24, z * 1.2f), new(30, -24, z * 1.2f));
        }
        c.Block(Oak.Lit(0.06f), new(0, -20, 0), new(66, 12, 26), 2);           // the trough
        c.Block(Glass(new(108, 150, 168)), new(0, -25.4f, 0), new(58, 2, 19), 0.6f);
        // A turned shape stands upright, so it is nodded by 90 degrees to bring its axle along z.
        // With a radius of 36 the stone reaches down to -26, to the water in the trough.
        using (c.At(0, -62, 0, nod: 90))
            c.Turned(Granite.Of(new(136, 156, 178)), "M0 9L33 9L36 6L36 -6L33 -9L0 -9Z", 1);
        foreach (var side in AnimalParts.Sides)                                 // its bearings, and a square pin for whatever turns it
        {
            c.Block(Oak.Lit(0.08f), new(0, -63, side * 17), new(32, 21, 10), 2.4f);
            c.Block(Brass, new(0, -62, side * 22.4f), new(14, 14, 1.6f), 0.6f);
            foreach (var (x, y) in new[] { (-5f, -67f), (5, -67), (-5, -57), (5, -57) })
                c.Ball(Steel, new(x, y, side * 23.2f), new Vector3(1.1f, 1.1f, 0.7f));
            // Lies on the line of the axle at -62. Whatever is to turn the stone has to be placed
            // at that height.
            c.Block(Steel.Lit(0.14f), new(0, -62, side * 24), new(3.6f, 3.6f, 7), 0.2f);
        }
    });

    /// <summary>He looks as if he had been woken. Stubs on his head; 92 high.</summary>
    public static Sculpture Pollard { get; } = new(c =>
    {
        c.Bend(Lime.Lit(-0.1f), 25, 21, 0, new(0, 8, 0), new(-4, -30, 0), new(3, -66, 0));
        // The head and its two lumps are joined softly to the trunk, so that they look grown and
        // not stuck on.
        c.Ball(Lime.Lit(-0.06f), new(3, -76, 0), new Vector3(31, 19, 27), join: 10);
        c.Ball(Lime, new(-16, -84, 6), new Vector3(12, 10, 12), join: 6);
        c.Ball(Lime, new(20, -83, 8), new Vector3(13, 10, 12), join: 6);
        for (var i = 0; i < 14; i++)
        {
            // Multiples of 0.618, cut to their fraction, spread the stubs over the head without a
            // pattern, from -22 to 28.
            var x = (i * 0.618f % 1 - 0.5f) * 50 + 3;
            c.Rod(Cane.Lit(-0.1f), 2, 1.9f, 0, new(x, -86, i % 4 * 9 - 12), new(x * 1.1f, -99 - i % 3 * 3, i % 4 * 10 - 13));
        }
        foreach (var (x, size) in new[] { (-9f, 5f), (9, 4.2f) })
        {
            // The socket comes first and the dark eye lies 4 in front of it, or the wood would
            // swallow it.
            c.Ball(Lime.Lit(-0.2f), new(x, -56, 18), new Vector3(size + 3, size + 4, 5));
            c.Ball(Dark, new(x, -56, 22), new Vector3(size, size + 1, 2.4f));
        }
        c.Bend(Dark, 1.4f, 1.2f, 0, new(-6, -38, 23.6f), new(0, -36.6f, 24.4f), new(7, -39, 23.6f));
    });

    /// <summary>Rods, green below and yellow at their tips. They belong on his head, with the same foot; 200 high.</summary>
    public static Sculpture Hair { get; } = new(c =>
    {
        for (var i = 0; i < 44; i++)
        {
            // From -1 at the far left to 1 at the far right; it steers foot, middle and tip alike,
            // so rods don't cross much.
            var lean = (i * 0.618f % 1 - 0.5f) * 2;
            var (high, deep) = (92 + i * 7 % 34, i % 5 * 9 - 18f);
            // The feet are at -86, where the stubs of Pollard begin; change one and the other must
            // follow. The outer rods end lower, by the square of lean, which rounds the crown.
            Vector3 foot = new(lean * 24 + 2, -86, deep * 0.7f), middle = new(lean * 46, -86 - high * 0.56f, deep * 1.2f), tip = new(lean * 74 + i % 3 * 3, -86 - high * (1.05f - lean * lean * 0.2f), deep * 1.8f);
            c.Bend(Cane.Lit(i % 4 * 0.06f - 0.14f), 1.9f, 1.4f, 0, foot, Vector3.Lerp(foot, middle, 0.55f) + new Vector3(lean * 5, 0, 0), middle);
            // Starts at the very point where the green part ends, so the rod changes its colour
            // without a gap.
            c.Bend(CaneTip.Lit(i % 3 * 0.05f - 0.06f), 1.4f, 0.5f, 0, middle, tip);
            for (var leaf = 0; leaf < 3; leaf++)
            {
                // Leaves sit at 0.1, 0.4 and 0.7 of the yellow part and point left, right, left.
                var at = Vector3.Lerp(middle, tip, 0.1f + leaf * 0.3f);
                c.Feather(Frond.Lit(0.1f + leaf * 0.05f), at, at + new Vector3((leaf % 2 * 2 - 1) * 7, -7, 2), Vector3.UnitZ, 1.9f);
            }
        }
    });

    /// <summary>It was felled last winter and hasn't noticed. A cut runs all round it. It lies along x, 190 long.</summary>
    public static Sculpture FelledLime { get; } = new(c =>
    {
        // Laid down by the two turns. The trunk is 24 thick from its middle and lifted by 24, so
        // it rests on the ground.
        using (c.At(0, -24, 0, 90, 90))
            c.Turned(Lime, "M0 110L24 110L24 -106L0 -106Z", 1);
        c.Bend(Lime, 10, 6, 5, new(54, -34, 4), new(70, -62, 8), new(76, -80, 9));
        // A hair wider than the bark, 24.2 against 24, or the cut would vanish in the wood.
        foreach (var x in new[] { -36f, 30 })
            using (c.At(x, -23, 0, 90))
                c.Ring(Sap, default, 24.2f, 1.7f);
        foreach (var end in new[] { -108f, 108 })           // sawn off, with all its years
            using (c.At(end, -24, 0, 90))
                for (var ring = 0; ring < 6; ring++)
                    c.Ring(ring % 2 == 0 ? Sap : Sap.Lit(-0.2f), default, 1.8f + ring * 3.8f, 2.4f);
        for (var i = 0; i < 9; i++)
        {
            // Three by three around the end of the twig bent above; move the twig and the leaves
            // must move too.
            var at = new Vector3(76 + i % 3 * 4 - 3, -80 - i / 3 * 5, 9);
            c.Feather(Frond.Lit(i % 3 * 0.08f), at, at + new Vector3((i % 3 - 1) * 15, -10 + i % 2 * 9, 4), Vector3.UnitZ, 7);
        }
    });

    /// <summary>For the laundry: a tube, 98 wide and 74 high, for somebody has taken its floor.</summary>
    public static Sculpture Basket { get; } = new(c =>
    {
        for (var row = 0; row < 12; row++)
        {
            // Twelve rows, 6 apart; the basket widens from 41 at the foot to 47.6 at the top.
            var (y, wide) = (-3 - row * 6f, 41 + row * 0.6f);
            for (var i = 0; i < 22; i++)
            {
                var (a, b) = (i * MathF.Tau / 22, (i + 1) * MathF.Tau / 22);
                // Neighbours go out and in by turns, and each row starts the other way round,
                // which makes the weave. The number of pieces in a row must stay even, or two
                // alike would meet where it closes.
                var out_ = (i + row) % 2 == 0 ? 2.4f : -0.6f;
                Vector3 On(float at, float more) => new(MathF.Sin(at) * (wide + more), y, MathF.Cos(at) * (wide * 0.7f + more));
                c.Rod(Wicker.Lit((i * 3 + row * 5) % 7 * 0.03f - 0.1f), 3, 3, 0, On(a, 0), On((a + b) / 2, out_), On(b, 0));
            }
        }
        // Thirty-three points for 32 steps: the last falls on the first and closes the rim.
        foreach (var (y, wide) in new[] { (1f, 42f), (-75, 49) })
            c.Rod(Wicker.Lit(0.12f), 4.4f, 4.4f, 0, [.. Enumerable.Range(0, 33).Select(i => new Vector3(MathF.Sin(i * MathF.Tau / 32) * wide, y, MathF.Cos(i * MathF.Tau / 32) * wide * 0.7f))]);
    });

    /// <summary>It lies on its side, and one can look through it at the way up.</summary>
    public static Sculpture BasketWithoutFloor { get; } = new(c =>
    {
        using (c.At(0, -34, 36, 14, 88))
            c.Put(Basket);
        // The two ropes end at one point on the grass. At -1.6 they lie on the ground instead of
        // in it.
        c.Bend(Hemp, 1.7f, 1.7f, 0, new(44, -36, 34), new(62, -6, 40), new(74, -1.6f, 56), new(50, -1.6f, 72), new(20, -1.6f, 66));
        c.Bend(Hemp, 1.7f, 1.7f, 0, new(-40, -20, 30), new(-54, -1.6f, 46), new(-30, -1.6f, 70), new(20, -1.6f, 66));
        c.Hoop(Iron, -2, 5, 1.6f, 26, 68);
    });

    /// <summary>Fit for one person and no piano. Four ropes meet above it at -170.</summary>
    public static Sculpture BasketWithFloor { get; } = new(c =>
    {
        c.Put(Basket);
        // Floor is declared further down and is null until its own initialiser has run, so this
        // clay may be worked only after the class is set up.
        c.Put(Floor!);
        // The signs give the four corners, and each rope leans in until it is 2 from the middle,
        // just below the ring.
        foreach (var side in AnimalParts.Sides)
            foreach (var z in new[] { -1, 1 })
                c.Rod(Hemp, 1.7f, 1.7f, 0, new(side * 39, -74, z * 20), new(side * 2, -170, 0));
        c.Ring(Iron, new(0, -174, 0), 5, 1.6f);
    });

    /// <summary>The same before anybody has hung it up: its ropes lie over the rim.</summary>
    public static Sculpture BasketOnGrass { get; } = new(c =>
    {
        c.Put(Basket);
        c.Put(Floor!);
        // Each rope goes over the front rim, down the outside and on to the same spot beside the
        // hoop.
        foreach (var side in AnimalParts.Sides)
            foreach (var z in new[] { -1, 1 })
                c.Bend(Hemp, 1.7f, 1.7f, 0, new(side * 39, -76, z * 20), new(side * 31 + z * 3, -81, 27), new(side * 25 + z * 4, -66, 39), new(side * 16 + z * 4, -24, 38 + z * 2), new(20 + side * 12, -1.6f, 54 + z * 5), new(22, -1.6f, 68));
        c.Hoop(Iron, -2, 5, 1.6f, 26, 70);
    });

    /// <summary>Willow, woven tight: what was missing in the basket.</summary>
    public static Sculpture Floor { get; } = new(c =>
    {
        for (var i = 0; i < 15; i++)
        {
            var x = (i - 7) * 5.6f;
            // Half the length of a rod in an oval of about 42 by 28, which is the foot of Basket.
            // Max keeps the root from a negative number if more rods are added; rods shorter than
            // 4 to a side are left out.
            var deep = 28 * MathF.Sqrt(MathF.Max(0, 1 - x * x / 1760));
            if (deep > 4)
                c.Bend((i % 2 == 0 ? Cane : CaneTip).Lit(i % 3 * 0.05f), 2.9f, 2.9f, 0, new(x, -6, -deep), new(x, -6 - i % 2 * 3, -deep * 0.3f), new(x, -9 + i % 2 * 3, deep * 0.3f), new(x, -6, deep));
        }
        for (var i = 0; i < 7; i++)
        {
            var z = (i - 3) * 7.4f;
            var wide = 40 * MathF.Sqrt(MathF.Max(0, 1 - z * z / 860));
            // The middle points go up and down against those of the rods below, and from one strip
            // to the next, so that the two layers look woven.
            c.Bend(CaneTip.Lit(i % 2 * 0.08f - 0.1f), 2.4f, 2.4f, 0, new(-wide, -8, z), new(-wide * 0.3f, -10 + i % 2 * 3, z), new(wide * 0.3f, -7 - i % 2 * 3, z), new(wide, -8, z));
        }
    });

    /// <summary>A stone that has come down, and moss that has come later.</summary>
    public static Sculpture Boulder(float size, int number) => new(c =>
    {
        // Its middle is at 0.3 of the size and the block is one size high, so about a fifth of it
        // is in the ground. The number turns and tilts it.
        using (c.At(0, -size * 0.3f, 0, number * 40, number % 3 * 7 - 7, number % 4 * 6 - 9))
        {
            c.Block(Granite.Lit(number % 4 * 0.05f - 0.1f), default, new(size * 1.6f, size, size * 1.2f), size * 0.3f);
            c.Block(Granite.Lit(number % 4 * 0.05f - 0.1f), new(size * 0.2f, -size * 0.1f, 0), new(size, size * 1.1f, size), size * 0.34f, size * 0.1f);
        }
        // Outside the tilted frame on purpose of its shape: the moss lies level however the stone
        // leans.
        c.Ball(Turf.Lit(0.06f), new(-size * 0.2f, -size * 0.8f, 0), new Vector3(size * 0.6f, size * 0.14f, size * 0.46f));
    });

    /// <summary>White, with dark eyes; it leaves the picture above.</summary>
    public static Sculpture Birch(int number) => new(c =>
    {
        var white = new Material(new(228, 220, 206), Grain.Stone, 1, 0.4f);
        c.Bend(white, 9, 6, 0, new(0, 8, 0), new(number % 3 * 3 - 3, -120, 0), new(number % 3 * 9 - 9, -260, 0));
        // Skin is asked for a place on the bark, so the trunk has to be there first. The marks sit
        // 19 apart and look to the viewer's side.
        for (var i = 0; i < 12; i++)
            c.Ball(Dark, c.Skin(new(number % 3 * 3 - 3, -14 - i * 19, 0), new((i * 0.7549f + number * 0.3f) % 1 * 1.8f - 0.9f, 0, 1)), new Vector3(4, 1.2f, 2));
        // The first tuft starts the crown without a join, and the others melt into it.
        for (var i = 0; i < 46; i++)
            c.Ball(Frond.Lit(i % 4 * 0.06f - 0.2f), new(MathF.Sin(i * 2.4f) * (20 + i % 3 * 10), -184 - i * 7 % 74, MathF.Cos(i * 2.4f) * 20), new Vector3(13, 9, 10), i == 0 ? 0 : 3);
    });

    /// <summary>An arrow with a picture, for who can't read.</summary>
    /// <param name="side">-1 points to the left.</param>
    public static Sculpture Signpost(string sign, int side) => new(c =>
    {
        c.Rod(Grey, 3.4f, 3, 0, new(0, 2, 0), new(0, -78, 0));
        // Board and sign share this frame until the end, so the sign tilts along with its arrow.
        using var board = c.At(0, -62, 4, 0, 0, side * -4);
        // The arrow is drawn once for each direction, so the sign isn't mirrored. Side also sets
        // tilt and shift, so it should be 1 or -1.
        c.Cut(Sap, side > 0 ? "M-20 -10L24 -10L36 0L24 10L-20 10Z" : "M20 -10L-24 -10L-36 0L-24 10L20 10Z", 3, 1);
        c.Sign(new(new(92, 58, 72), Grain.None), sign, new(side * 3, 0, 2), 16, 1);
    });

    /// <summary>They stand together, and a ladybird thinks that she's safe there.</summary>
    public static Sculpture Nettles { get; } = new(c =>
    {
        // Nine stems, 40 to 58 high, scattered over 64 by 30.
        for (var i = 0; i < 9; i++)
            CliffFinds.Nettle(c, new(i * 0.618f % 1 * 64 - 32, 1, i * 0.367f % 1 * 30 - 15), 40 + i * 7 % 19, i);
    });

    /// <summary>In the moss, and between them one that smiles too much.</summary>
    public static Sculpture Chanterelles { get; } = new(c =>
    {
        c.Ball(Turf.Lit(0.1f), new(0, 1, 0), new Vector3(26, 4, 14));
        foreach (var (i, (x, z, size)) in new[] { (-17f, 2f, 1.2f), (-10, -5, 1.5f), (-3, 5, 1), (12, -3, 1.3f), (19, 4, 1), (-22, -4, 0.9f) }.Index())
            CliffFinds.Mushroom(c, new(x, -1, z), size, i);
    });

    /// <summary>With a face. Nobody has ever told twice what it tastes like.</summary>
    public static Sculpture RedOne { get; } = new(c =>
    {
        c.Turned(White, "M0 0L3.4 0C2.6 -3 2.4 -6 2.6 -10L0 -10Z", 0.4f);
        c.Turned(Glaze(new(214, 44, 46)), "M0 -9L8.6 -8.8C9 -13 5 -17 0 -17.4Z", 0.5f);
        // The dots are sought outwards from inside the cap, so the cap must be turned before them.
        // They all lie on the front.
        foreach (var (x, y, size) in new[] { (-0.9f, -1.4f, 1.3f), (0.5f, -1.6f, 1.1f), (1.5f, -0.8f, 1), (-1.7f, -0.7f, 0.9f), (0, -3, 1.3f) })
            c.Ball(White, c.Skin(new(0, -10, 0), new(x, y, 1)), size);
        foreach (var side in AnimalParts.Sides)
            c.Ball(Dark, new(side * 1, -6, 2.6f), new Vector3(0.5f, 0.7f, 0.4f));
        c.Bend(Dark, 0.3f, 0.3f, 0, new(-1.3f, -4.4f, 2.6f), new(0, -3.5f, 2.9f), new(1.3f, -4.4f, 2.6f));
    });
}
