/*
 * Models the furniture and scenery of the animal house, so that the room and its close-ups draw
 * the same objects. Shapes that stand alone are Sculptures, built by a lambda; those that depend
 * on their surroundings, such as ivy, straw and the wall, are methods that add to a Clay they are
 * given. Up is negative y, and what stands on the ground has its foot at 0. Places that other
 * classes must meet, such as PartAt, DiscAt and PerchHigh, are shared from here. Irregular
 * patterns come from remainders of the loop index, so every drawing comes out the same.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What stands in the animal house. The room and its close-ups show the same.</summary>
internal static class WinterClay
{
    /// <summary>
    /// GateNear and other views use these too, so a change shows in the close-ups as well as the
    /// room. Lit and Unlit are the two states of the small lamps; only Lit glows.
    /// </summary>
    public static readonly Material
        Moss = new(new(86, 122, 96), Grain.Stone, 1, 0.5f), Stone = new(new(128, 140, 158), Grain.Stone, 1, 0.7f), Enamel = Glaze(new(54, 136, 144)), Gold = Material.Brass,
        Straw = new(new(224, 186, 104), Grain.Cloth), Linen = new(new(226, 222, 208), Grain.Cloth, 1, 0.6f), Wood = new(new(146, 100, 74), Grain.Wood, 1, 0.5f),
        Lit = new(new(255, 206, 116), Grain.None) { Glow = 0.9f }, Unlit = new(new(86, 92, 104), Grain.None, 1, 0, 0.4f);

    /// <summary>Who wears a collar, and how many bells ring for him.</summary>
    private static readonly (string Who, int Bells)[] Collars = [("fedora", 1), ("gorilla", 1), ("parrot-head", 1), ("octopus", 8)];

    /// <summary>A desk front with eleven bells and a ring for four signs. 122 wide, 78 high, about its middle; its front is at 0.</summary>
    public static Sculpture MachineFront(bool isLit) => new(c =>
    {
        // The block is 18 deep about -9, which puts its face at 0. Everything else on the desk is
        // measured from there.
        c.Block(Enamel, new(0, 0, -9), new(122, 78, 18), 5);
        c.Block(Enamel.Lit(0.08f), new(-8, -22, 0), new(94, 26, 2.4f), 2);
        foreach (var (x, y) in new[] { (-57f, -35f), (57, -35), (-57, 35), (57, 35) })
            c.Ball(Gold, new(x, y, 0.4f), new Vector3(1.9f, 1.9f, 1));
        for (var i = 0; i < Collars.Length; i++)
        {
            c.Sign(Linen, Collars[i].Who, new(RowOf(i).X, RowOf(i).Y, 1.6f), 9, 0.8f);
            Bells(c, i, isLit);
        }
        // Nine points from x = -50 to 37.2. The collar hangs lowest, at 20, where x is -5, and its
        // ends rise to about 7 and 9.
        c.Bend(Gold.Lit(-0.08f), 2, 2, 0, [.. Enumerable.Range(0, 9).Select(i => new Vector3(-50 + i * 10.9f, Arc(-50 + i * 10.9f), -0.4f))]);
        c.Block(Gold.Lit(-0.1f), new(ClaspAt.X, ClaspAt.Y, 0.8f), new(11, 14, 2.4f), 2);
        c.Ball(Unlit, new(ClaspAt.X, ClaspAt.Y, 2), new Vector3(3.2f, 3.2f, 1.4f));
        for (var i = 0; i < 4; i++)
        {
            var at = DiscAt(i);
            using (c.At(at.X, at.Y, 0, nod: 90))
                c.Turned(Gold, "M0 0L9.4 0L9.4 -2.4L0 -2.4Z", 0.6f);
            // Smaller than the gold disc beneath, 8 against 9.4, and a little higher, so that a
            // gold rim stays visible around the dark middle.
            using (c.At(at.X, at.Y, 0, nod: 90))
                c.Turned(Enamel.Lit(-0.4f), "M0 0L8 0L8 -2.9L0 -2.9Z", 0.3f);
        }
        c.Block(Enamel.Lit(-0.5f), new(49, -2, 0.4f), new(6, 50, 2), 2);            // where the lever goes
    });

    /// <summary>
    /// The first three share a row at -46, -17 and 12. The octopus has a row of its own, since his
    /// eighth bell lies at -46 + 10.4 + 7 * 8.4 = 23.2.
    /// </summary>
    private static Vector2 RowOf(int who) => who < 3 ? new(-46 + who * 29, -28) : new(-46, -15);

    /// <summary>Of Father, gorilla, bird or octopus.</summary>
    public static void Bells(Clay c, int who, bool isLit)
    {
        // The number must be from 0 to 3, in the order of Collars: Father, gorilla, bird, octopus.
        // That isn't the order of ThreeBacks.Names, where the octopus comes before the bird.
        for (var bell = 0; bell < Collars[who].Bells; bell++)
            Bell(c, new(RowOf(who).X + 10.4f + bell * 8.4f, RowOf(who).Y - 3.4f, 3.4f), isLit);
    }

    /// <summary>The collar lies in an arc, its clasp at the left.</summary>
    private static float Arc(float x) => 20 - MathF.Pow((x + 5) / 42, 2) * 11;

    /// <summary>
    /// The middle of each of the four signs, numbered from the clasp, on the same arc as the
    /// collar: the first at -32, 15.5 and the last at 29.2, 12.7.
    /// </summary>
    public static Vector2 DiscAt(int sign) => new(-32 + sign * 20.4f, Arc(-32 + sign * 20.4f));

    /// <summary>
    /// The height is taken at -49 rather than -51, which sets the clasp about one unit lower than
    /// the curve at its own x.
    /// </summary>
    public static Vector2 ClaspAt => new(-51, Arc(-49));

    private static void Bell(Clay c, Vector3 at, bool isLit)
    {
        using var there = c.At(at.X, at.Y, at.Z);
        c.Turned(isLit ? Gold.Lit(0.1f) : Gold.Lit(-0.3f), "M0 6L3.6 6L3.2 4.6C2.4 3 2.6 1 1.4 0L0 -0.4Z", 0.3f);
        c.Ball(isLit ? Lit : Unlit, new(0, 7, 0.6f), 1.3f);
    }

    /// <summary>All at once, for all of them. It turns about its foot.</summary>
    public static Sculpture Lever(bool isDown) => new(c =>
    {
        // The axle sits in the slot of MachineFront, so the two must move together. A nod of 16
        // leaves the lever nearly upright; 118 brings it past level, with the red ball below the
        // axle.
        using var axle = c.At(49, -2, 1, nod: isDown ? 118 : 16);
        c.Rod(Gold, 1.8f, 1.5f, 0, default, new(0, -26, 0));
        c.Ball(Glaze(Red), new(0, -28, 0), 4.2f);
        c.Ball(Gold, default, 3.2f);
    });

    /// <summary>As it stands in the room: 122 wide, 150 high.</summary>
    public static Sculpture Machine(bool isLit, bool isDown) => new(c =>
    {
        c.Block(Enamel.Lit(-0.2f), new(0, -34, -10), new(112, 68, 22), 4);
        for (var i = 0; i < 3; i++)
            c.Rod(Gold, 1.2f, 1.2f, 0, new(-48, -14 - i * 18, 2), new(48, -14 - i * 18, 2));
        c.Bend(Gold.Lit(-0.1f), 2.6f, 2.6f, 0, new(-40, -140, -12), new(-40, -176, -12), new(-32, -184, -12), new(32, -184, -12), new(40, -176, -12), new(40, -140, -12));
        c.Rod(Gold.Lit(-0.1f), 2.6f, 2.6f, 0, new(0, -140, -12), new(0, -184, -12));
        c.Gauge(Gold, Linen, new(0, -163, -8), 12);
        // The front, 78 high about -106, reaches down to -67 and just overlaps the body, whose top
        // is at -68. The lever is put in the same frame, because its axle is measured from the
        // front's middle.
        using var front = c.At(0, -106, 0);
        c.Put(MachineFront(isLit));
        c.Put(Lever(isDown));
    });

    /// <summary>Taller than a man, of enamel and brass. 228 across, about its middle.</summary>
    public static Sculpture Gate { get; } = new(c =>
    {
        // The disc is 10 thick and its face lies at z = 10, which is why the rings and spokes that
        // follow start from there.
        using (c.At(0, 0, 0, nod: 90))
            c.Turned(Enamel, "M0 0L114 0L114 -10L0 -10Z", 2);
        c.Ring(Gold, new(0, 0, 10), 108, 4.4f);
        for (var i = 0; i < 12; i++)
            using (c.At(0, 0, 10, roll: i * 30))
            {
                c.Rod(Gold.Lit(-0.06f), 2.6f, 3.4f, 0, new(0, -40, 0), new(0, -104, 0));
                // The extra 15 degrees set this stud between its own spoke and the next, as the
                // spokes are 30 apart.
                using (c.At(0, -72, 0.6f, roll: 15))
                    c.Ball(Gold, new(18, -4, 0), new Vector3(3, 3, 2));
            }
        c.Ring(Gold, new(0, 0, 10), 43, 3.4f);
        using var middle = c.At(0, 0, 10);
        // TowerPlate is initialised after Gate, so this lambda may run only once the whole class
        // has been set up.
        c.Put(TowerPlate!);
        for (var part = 0; part < 4; part++)
            using (c.At(0, PartAt(part), 3))
                c.Put(TowerPart(part, 0));
    });

    /// <summary>In the middle of the gate: night, rocks, and room for a tower of four rings. 70 wide and high.</summary>
    public static Sculpture TowerPlate { get; } = new(c =>
    {
        using (c.At(0, 0, 0, nod: 90))
            c.Turned(new(new(52, 66, 108), Grain.None, 1, 0, 0.2f), "M0 0L41 0L41 -2.4L0 -2.4Z", 0.6f);
        foreach (var (x, y, size) in new[] { (-26f, -16f, 3.4f), (-16, -27, 2.6f), (24, -20, 3), (29, -4, 2.2f), (-32, 2, 2.2f) })
            c.Sign(new(new(246, 236, 206), Grain.None) { Glow = 0.3f }, "round-star", new(x, y, 3), size * 1.3f, 1.2f);
        for (var i = 0; i < 3; i++)          // a sea
            c.Block(Glaze(new(96, 142, 196)).Lit(i * -0.1f), new(i * 3 - 3, 33 + i * 1.8f, 2.8f), new(34 - i * 7, 0.7f, 1), 0.3f);
        using (c.At(0, 0, 2.4f))
            c.Cut(Stone.Lit(-0.1f), "M-25 32L-23 27L-15 25.6L-12 22.4L12 22.4L15 25L20 26L23 32Z", 4, 0.6f);
        c.Block(Wood, new(22.4f, 25.4f, 4), new(13, 1.6f, 4), 0.4f);          // with a jetty
        foreach (var x in new[] { 24f, 28 })
            c.Rod(Wood.Lit(-0.2f), 0.8f, 0.8f, 0, new(x, 24, 4), new(x, 31, 4));
    });

    /// <summary>
    /// The position in this list is the number of the colour in TowerLock's code and pictures, so
    /// reordering it changes the answer. Two positions are also used directly: 1 makes the lamp
    /// glow, and 2 is the white of the tower without colours.
    /// </summary>
    public static readonly SKColor[] Stripes = [new(214, 58, 50), new(250, 190, 66), new(236, 234, 226), new(64, 110, 206), new(70, 164, 92), new(42, 40, 58)];

    /// <summary>The middle of the lamp, and of the three rings below it.</summary>
    public static float PartAt(int part) => part == 0 ? -24 : -26 + part * 14;

    /// <summary>The lamp on top, or a ring below it, in one of six colours.</summary>
    public static Sculpture TowerPart(int part, int colour) => new(c =>
    {
        var paint = Glaze(Stripes[colour]);
        if (part == 0)
        {
            // Only the yellow lamp glows, as if it were lit.
            c.Turned(colour == 1 ? paint with { Glow = 0.7f } : paint, "M0 4L5.4 4L5.4 -3.6L0 -3.6Z", 0.5f);
            c.Turned(Gold, "M0 -3.4L7.4 -3.4L0.8 -8.4L0 -8.6Z", 0.4f);
            c.Turned(Gold, "M0 5.6L9.4 5.6L9.4 4.2L0 4.2Z", 0.4f);          // the gallery, with its railing
            c.Hoop(Gold, 0.6f, 9.2f, 0.5f);
            // Posts on the front of a circle of radius 9: 19.4 is about 4.4 squared. At i = 2 the
            // root is of 81 - 77.6 = 3.4; at 3 it would be of a negative number, so more posts
            // need a closer spacing.
            for (var i = -2; i <= 2; i++)
                c.Rod(Gold, 0.4f, 0.4f, 0, new(i * 4.4f, 4.4f, MathF.Sqrt(81 - i * i * 19.4f)), new(i * 4.4f, 0.6f, MathF.Sqrt(81 - i * i * 19.4f)));
            return;
        }
        // Each ring is wider than the one above. Ring 1 goes from 6.7 to 8, ring 2 from 8.2 to
        // 9.5, ring 3 from 9.7 to 11, so the sides run on almost without a step.
        var (top, foot) = (5.2f + part * 1.5f, 6.5f + part * 1.5f);
        // Invariant keeps the decimal point. With a comma, as some cultures write it, 6.7 would be
        // read as two numbers and the path would break.
        c.Turned(paint, FormattableString.Invariant($"M0 6.6L{foot} 6.6L{top} -6.6L0 -6.6Z"), 0.3f);
        c.Turned(Stone.Lit(0.2f), FormattableString.Invariant($"M0 6.6L{foot + 0.9f} 6.6L{foot + 0.9f} 5.4L0 5.4Z"), 0.3f);
        // Moves to just inside the ring's foot at the front. The lowest ring gets a door there,
        // the two above it a window.
        using var front = c.At(0, 0, foot - 0.6f);
        if (part == 3)
        {
            c.Cut(Stone.Lit(0.2f), "M-3.4 5.6L-3.4 -1.6C-3.4 -6 3.4 -6 3.4 -1.6L3.4 5.6Z", 1.6f, 0.3f);
            c.Cut(Wood.Lit(-0.1f), "M-2.3 5.6L-2.3 -1.4C-2.3 -4.4 2.3 -4.4 2.3 -1.4L2.3 5.6Z", 2.6f, 0.3f);
            return;
        }
        c.Block(Stone.Lit(0.2f), new(0, -0.6f, 0), new(4.4f, 5.4f, 1.4f), 0.4f);
        c.Block(Enamel.Lit(-0.5f), new(0, -0.6f, 0.4f), new(2.8f, 3.8f, 1.4f), 0.3f);
    });

    public const float WallTop = -150;

    /// <summary>A round hole in the wall, seen from the front: the wall, and the stones around the opening.</summary>
    public static void WallWithHole(Clay c, float floor, float radius, Vector2 middle)
    {
        // The usual factor for drawing a quarter of a circle as one cubic curve: the control
        // points lie this share of the radius from its ends.
        const float k = 0.5523f;
        var (x, y, r) = (middle.X, middle.Y, radius);
        // The rectangle runs clockwise and the circle anticlockwise, so the circle is left open as
        // a hole.
        c.Cut(Moss.Lit(-0.5f), FormattableString.Invariant($"M-560 {WallTop}L560 {WallTop}L560 {floor}L-560 {floor}ZM{x} {y - r}C{x - r * k} {y - r} {x - r} {y - r * k} {x - r} {y}C{x - r} {y + r * k} {x - r * k} {y + r} {x} {y + r}C{x + r * k} {y + r} {x + r} {y + r * k} {x + r} {y}C{x + r} {y - r * k} {x + r * k} {y - r} {x} {y - r}Z"), 26, 1);
        // Rows are 42 apart and stones 82, each 2.4 smaller than its place, which leaves the
        // joints. Every other row is shifted by half a stone, and a further remainder keeps the
        // joints from lining up.
        for (var row = 0; row < 8; row++)
            for (var i = 0; i < 15; i++)
            {
                // Damp and green below, and above as grey as the moon.
                var (wide, at) = (82f, new Vector2(i * 82 - 574 + row % 2 * 41 + row * 29 % 17, WallTop + 24 + row * 42));
                c.Block(Moss.Of(Moss.Color.Mix(new(104, 112, 148), 0.72f - row * 0.08f)).Lit((i * 5 + row * 3) % 7 * 0.035f - 0.14f) with { IsMatt = true }, new(at.X, at.Y, 5), new(wide - 2.4f, 39.6f, 20 + (i * 3 + row) % 4 * 1.6f), 3.4f);
                // Only stones near the opening are trimmed. From its middle to a corner a stone
                // measures about 45, so a margin of 70 catches each one that could reach into the
                // hole.
                if ((at - middle).Length() < radius + 70)
                    c.Ball(Moss, new(x, y, 0), new Vector3(radius + 3, radius + 3, 900), cut: true);
            }
        const int stones = 22;
        for (var i = 0; i < stones; i++)
            using (c.At(x, y, 8, roll: i * 360f / stones))
                c.Block(Stone.Lit(i * 5 % 4 * 0.04f - 0.06f), new(0, -r - 13, 0), new((r + 13) * MathF.Tau / stones - 1.6f, 26, 30), 3);
    }

    /// <summary>A bench of one plank, where the strongest one sits. 90 wide, 34 high.</summary>
    public static Sculpture Bench { get; } = new(c =>
    {
        // The plank is 6 thick about -31, so its top is at -34. ThreeBacks seats the gorilla by
        // that height.
        c.Block(Wood, new(0, -31, 0), new(100, 6, 40), 1.6f);
        foreach (var side in AnimalParts.Sides)
            c.Block(Wood.Lit(-0.15f), new(side * 36, -14, 0), new(9, 28, 32), 1.6f);
    });

    /// <summary>Where the bird's own branch is too far away. 108 high; he sits at its top.</summary>
    public static Sculpture Perch { get; } = new(c =>
    {
        c.Turned(Stone, "M0 0L20 0L17 -7L0 -7Z", 1);
        c.Rod(Wood, 3.6f, 3, 0, new(0, -4, 0), new(0, -PerchHigh + 4, 0));
        c.Rod(Wood.Lit(0.1f), 3.8f, 3.4f, 0, new(-30, 3 - PerchHigh, 0), new(30, 3 - PerchHigh, 0));
        using (c.At(24, 12 - PerchHigh, 3))
            c.Turned(Gold, "M0 0L5 0L5.6 -5L0 -5Z", 0.4f);
    });

    /// <summary>
    /// Where the bird's feet go, measured from the ground. The crossbar's middle is 3 lower, at
    /// -93, to leave room for its own thickness.
    /// </summary>
    public const float PerchHigh = 96;

    /// <summary>Leaves as long as oars, in a pot: they have given up on the sun and like the moon.</summary>
    public static void Palm(Clay c, Vector3 at, float size, SKColor green)
    {
        const string leaf = "M0 0C-7 -12 -11 -34 -9 -54C-7 -74 -3 -88 0 -98C3 -88 7 -74 9 -54C11 -34 7 -12 0 0Z";
        // All measures below are for a size of 100. The scale covers pot and leaves together.
        using var there = c.At(at.X, at.Y, at.Z, scale: size / 100);
        c.Turned(new(new(176, 108, 84), Grain.Plaster, 1, 0.4f), "M0 0L13 0L17 -20L19 -20L19 -25L0 -25Z", 0.8f);
        c.Ball(new(new(72, 62, 66), Grain.Stone), new(0, -24, 0), new Vector3(16, 2.4f, 16));
        for (var i = 0; i < 11; i++)
        {
            // The rolls fan the leaves out from -75 to 81 degrees, while the turns jump about, so
            // that neighbours don't face the same way.
            var (turn, roll) = (i * 71 % 100 - 50f, (i - 5) * 15f + i * 5 % 4 * 3);
            // Lengths vary from 0.84 to 1.12 of the leaf above, and the green from darker to
            // lighter.
            var (m, length) = (new Material(green.Lit(i * 3 % 5 * 0.07f - 0.14f), Grain.None, 1, 0, 0.25f), 0.84f + i * 7 % 5 * 0.07f);
            using var one = c.At(0, -24, i % 3 * 3 - 3, turn, i % 2 * 14 - 4, roll, length);
            c.Cut(m, leaf, 1.2f, 0.5f);
            c.Rod(m.Lit(0.2f), 0.9f, 0.4f, 0, new(0, 0, 0.6f), new(0, -92, 0.6f));
        }
    }

    /// <summary>Ivy that looks over the wall, to see who is there.</summary>
    /// <param name="deep">How far its longest shoot hangs down.</param>
    public static void Ivy(Clay c, Vector3 from, float deep, int seed)
    {
        for (var shoot = 0; shoot < 4; shoot++)
        {
            // With an even seed the shoots reach 0.45 and 0.81 of the depth by turns, with an odd
            // one 0.63 and 0.99. The seed thus changes the length as well as the waves.
            var (x, far) = (from.X + shoot * 13 - 20, deep * (0.45f + (shoot * 2 + seed) % 4 * 0.18f));
            // A point on the shoot, from 0 at the wall to 1 at its tip. The stem and the leaves
            // both use it, so the leaves follow each wave.
            Vector3 Along(float t) => new(x + MathF.Sin(t * 3.4f + seed + shoot) * 7, from.Y + far * t, from.Z + 2 + MathF.Sin(t * 5 + shoot) * 2);
            c.Bend(new(new(84, 84, 74), Grain.None), 1.1f, 0.6f, 0, [.. Enumerable.Range(0, 6).Select(i => Along(i / 5f))]);
            // One leaf for about every 7 units and two more, so even a very short shoot has some
            // and the divisions below never meet a zero.
            var leaves = (int)(far / 7) + 2;
            for (var i = 0; i < leaves; i++)
                IvyLeaf(c, Along((i + 0.4f) / leaves) + new Vector3(i % 2 * 8 - 4, 0, 2 + i % 3), 1.75f - 0.9f * i / leaves + (i * 5 + seed) % 3 * 0.16f, i % 2 * 64 - 32 + (i * 37 + shoot * 11) % 26, i + shoot * 3);
        }
    }

    /// <summary>Where it comes over the top of the wall, as thick as a hedge.</summary>
    public static void IvyOnTop(Clay c, float from, float to, float z)
    {
        // One leaf for each 5 units begun: from 0 to 23 gives five. If the end isn't beyond the
        // start, nothing is drawn.
        for (var i = 0; i < (to - from) / 5; i++)
            IvyLeaf(c, new(from + i * 5, WallTop - 5 + i * 7 % 5 * 3.4f, z + i % 4 * 2), 1.3f + i * 3 % 5 * 0.16f, i * 47 % 110 - 55, i);
    }

    private static void IvyLeaf(Clay c, Vector3 at, float size, float roll, int number)
    {
        // The outline points up, so 180 degrees make the leaf hang before its own roll is added.
        // The number only varies the turn and the shade.
        using var there = c.At(at.X, at.Y, at.Z, number * 47 % 50 - 25, -16, 180 + roll, size);
        Material green = new(new SKColor(66, 138, 92).Lit(number * 3 % 5 * 0.09f - 0.2f), Grain.None);
        c.Cut(green, "M0 0.5C-1.5 1.3 -3.4 0.7 -3.6 -0.8C-5.3 -1.4 -5 -3.1 -3.4 -3.5C-3.2 -5.2 -1.4 -5.5 0 -7.6C1.4 -5.5 3.2 -5.2 3.4 -3.5C5 -3.1 5.3 -1.4 3.6 -0.8C3.4 0.7 1.5 1.3 0 0.5Z", 0.9f, 0.3f);
        c.Rod(green.Lit(0.16f), 0.22f, 0.14f, 0, new(0, 0.4f, 0.6f), new(0, -6, 0.6f));
    }

    /// <summary>It stands ajar: behind it burns Father's candle. 112 wide, 214 high.</summary>
    public static Sculpture DoorByCandlelight { get; } = new(c =>
    {
        Material oak = new(new(150, 98, 62), Grain.Wood, 1, 0.5f) { Carved = 2.7f };
        c.Block(Stone, new(0, -107, 0), new(126, 218, 26), 4);
        using (c.At(0, 0, 14))
            c.Glimpse(98, 196, new(206, 132, 78), new(128, 78, 58), -0.3f, 0.12f);
        c.Block(oak.Lit(-0.2f), new(-20, -36, 15.4f), new(46, 4, 4), 1);                     // his bench, and what he works by
        c.Rod(Linen, 2.4f, 2.4f, 0, new(-22, -38, 16), new(-22, -58, 16));
        c.Ball(Lit, new(-22, -65, 16), new Vector3(2.6f, 5, 2));
        // The hinge is at x = 50 and the planks run left from it, so the turn of -62 swings the
        // whole leaf about that edge. Bands and ring are added in the same frame and swing with
        // it.
        using var leaf = c.At(50, 0, 16, -62);
        for (var i = 0; i < 4; i++)
            c.Block(oak.Lit(i % 2 * 0.06f), new(-12 - i * 24, -98, 0), new(23.4f, 196, 5), 1.4f);
        foreach (var y in new[] { -170f, -98, -26 })
            c.Block(Gold.Lit(-0.2f), new(-44, y, 3), new(84, 7, 2), 1);
        c.Ring(Gold, new(-84, -96, 5), 6, 1.4f);
    });

    /// <summary>Tied with red string. 74 wide, 40 high.</summary>
    public static Sculpture Bale { get; } = new(c =>
    {
        c.Block(Straw, new(0, -20, 0), new(74, 40, 42), 5);
        for (var i = 0; i < 30; i++)
            c.Rod(Straw.Lit(i % 5 * 0.06f - 0.12f), 0.9f, 0.7f, 0, new(i * 29 % 66 - 33, -4 - i * 17 % 33, 21), new(i * 29 % 66 - 26 - i % 3, -3 - i * 17 % 33 + i % 4, 22.4f));
        // The string runs up the front, bends over the edge at the top and goes back across the
        // bale.
        foreach (var x in new[] { -20f, 20 })
            c.Rod(Glaze(Red), 0.9f, 0.9f, 0, new(x, 0, 21.6f), new(x, -39, 21.6f), new(x, -40.4f, 18), new(x, -40.4f, -18));
    });

    /// <summary>Loose straw over the ground, deeper where somebody sleeps.</summary>
    public static void StrawOn(Clay c, float floor, float wide, float deep, int stalks = 70)
    {
        for (var i = 0; i < stalks; i++)
        {
            // The fractional parts spread the stalks evenly without a random number. With a width
            // of 100, stalk 1 lies at 75.49 - 50 = 25.5 and stalk 2 at 50.98 - 50, about 1.
            var (x, z, turn) = (i * 0.7549f % 1 * wide - wide / 2, i * 0.5698f % 1 * deep - deep / 2, i * 67f % 180);
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            // The stalk reaches 9 to either side of its middle, and one end is raised by 0.6 to
            // 2.6 so that the straw doesn't lie flat.
            c.Rod(Straw.Lit(i % 5 * 0.05f - 0.14f), 0.9f, 0.6f, 0, new(x - cos * 9, floor - 1, z - sin * 9), new(x + cos * 9, floor - 1.6f - i % 3, z + sin * 9));
        }
    }
}
