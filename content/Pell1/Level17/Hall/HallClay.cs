/*
 * Holds the materials and stone figures of the hall: pillars with hands and bowls, the archer and
 * his bow, a jaguar face, a frog and tin birds. Each sculpture wraps a function that adds simple
 * solids in turn, with y growing downwards, so heights are negative. Parts that must meet share
 * points instead of copied numbers: bow, strings, bangle and weight are all placed from one curve
 * or one elbow. Variants such as a drawn string or a third eye are arguments, which keeps the rest
 * of the figure identical when one replaces the other.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>Who sits in the dark. All of them mean well.</summary>
internal static class HallClay
{
    /// <summary>
    /// The order within this declaration counts: Line is made from Wall, which has to be set before
    /// it.
    /// </summary>
    public static readonly Material Wall = new(new(122, 92, 84), Grain.Stone, 1.2f, 0.8f), Pale = new(new(196, 158, 118), Grain.Stone, 1, 0.7f), Line = Wall.Lit(-0.5f), Fur = new(new(150, 134, 112), Grain.Stone, 1.2f, 0.9f), Face = new(new(212, 192, 150), Grain.Stone, 1, 0.6f), Jaguars = new(new(226, 172, 84), Grain.Cloth, 1, 0.8f), Bronze = new(new(176, 116, 62), Grain.Metal, 1, 0.5f, 0.8f);

    /// <summary>A bronze bowl with oil in it, wide as two hands.</summary>
    public static Sculpture Bowl { get; } = new(c =>
    {
        c.Turned(Bronze, "M0 0L7 0L18 -9L20 -13L0 -13Z", 0.8f);
        c.Hoop(Bronze.Lit(0.16f), -13, 20, 1.5f);
        // The oil reaches to -13.4, just above the bronze at -13; any lower and the bowl would
        // cover it.
        c.Turned(new(new(214, 150, 60), Grain.None, 1, 0, 1), "M0 -12L18 -12L18 -13.4L0 -13.4Z", 0.2f);
    });

    /// <summary>
    /// Kept out of Bowl so that a bowl can also stand unlit. The flame starts at -15, a little
    /// above the oil.
    /// </summary>
    public static Sculpture Fire { get; } = new(c => c.Flame(new(0, -15, 0), 14));

    /// <summary>Each pillar holds out its bowl in a way of its own: on an open hand, in a cupped one, between two fingers, on a thumb.</summary>
    public static Sculpture Hand(int way) => new(c =>
    {
        c.Block(Wall.Lit(0.16f), new(0, 21, -24), new(40, 36, 16), 3);        // it comes out of a cuff of stone
        c.Block(Pale.Lit(-0.1f), new(0, 21, -16), new(32, 28, 10), 3);
        c.Bend(Pale, 10, 8, 0, new(0, 22, -30), new(0, 20, -16), new(0, 9, -3));
        // The fist of way 3 has a lower centre and a thicker ball, 9 and 10 instead of 5 and 5.
        // Its top comes to -1 rather than 0, so the bowl finds nearly the same height.
        c.Ball(Pale, new(0, way == 3 ? 9 : 5, 0), new Vector3(13, way == 3 ? 10 : 5, 11), 4);
        for (var i = 0; i < 4; i++)
        {
            var x = i * 6.4f - 9.6f;
            // && binds before ||, so way 2 raises only the fingers with i 2 and 3. Ways 0 and 1
            // raise all four; other values fold them.
            var isUp = way == 0 || way == 1 || way == 2 && i > 1;
            if (way == 3 || !isUp)
                c.Bend(Pale.Lit(0.03f), 3.6f, 3.2f, 0, new(x, 6, 8), new(x, 11, 15), new(x, 17, 10), new(x, 15, 4));
            else if (way == 1)
                c.Bend(Pale.Lit(0.03f), 3.6f, 2.8f, 0, new(x, 5, 6), new(x * 1.1f, 1, 18), new(x * 1.05f, -8, 22));
            else
                c.Bend(Pale.Lit(0.03f), 3.6f, 2.8f, 0, new(x, 4, 6), new(x * 1.5f, 3, 18), new(x * 1.8f, -1, 28));
        }
        // For way 3 the thumb bends over the fist and ends near the origin, under the bowl;
        // otherwise it stands off to the side.
        c.Bend(Pale.Lit(0.03f), 4.4f, 3.6f, 0, way == 3 ? [new(-11, 8, 2), new(-9, 2, 2), new(-1, -1, 1)] : [new(-12, 5, 2), new(-20, 0, 5), new(-23, -7, 6)]);
    });

    /// <summary>A thick pillar with bands and steps. The place of its hand is 190 high.</summary>
    public static Sculpture Pillar(int number) => new(c =>
    {
        c.Block(Wall.Lit(0.06f), new(0, -12, 0), new(90, 24, 90), 4);
        // Each drum is 46 high in a step of 48, which leaves a joint of 2. The first spans -22 to
        // -68, the last -406 to -452. Adding the number to the shade index makes neighbouring
        // pillars differ.
        for (var i = 0; i < 9; i++)
            c.Turned(Wall.Lit((i + number) % 3 * 0.05f - 0.03f), FormattableString.Invariant($"M0 {-22 - i * 48}L{35 - i % 2} {-22 - i * 48}L{35 - i % 2} {-68 - i * 48}L0 {-68 - i * 48}Z"), 3);
        for (var i = 0; i < 7; i++)
        {
            // Seven ornaments spread 1.5 radians to either side of the front. Sine gives x and
            // cosine z, so i = 3 faces straight ahead, and 35 is the radius of the drums.
            var (sin, cos) = MathF.SinCos((i - 3) * 0.5f);
            switch (number)
            {
                case 0: c.Ball(Pale, new(sin * 35, -96, cos * 35), new Vector3(5, 8, 3)); break;
                case 1: c.Ring(Pale, new(sin * 35, -96, cos * 35), 6, 1.6f); break;
                case 2: c.Block(Pale, new(sin * 35, -96 - i % 2 * 9, cos * 35), new(10, 9, 4), 1); break;
                // Takes number 3 and any other value, so a further pillar still gets an ornament.
                default: c.Bend(Pale, 1.8f, 1.8f, 0, new(sin * 35 - 6, -92, cos * 36), new(sin * 35, -102, cos * 37), new(sin * 35 + 6, -92, cos * 36)); break;
            }
        }
    });

    /// <summary>A sloth of stone with a bow. He has been aiming for a thousand years, and hopes that somebody says hello.</summary>
    public static Sculpture Archer { get; } = new(c =>
    {
        c.Block(Wall.Lit(0.1f), new(0, -34, -10), new(190, 68, 100), 5);
        c.Block(Pale.Lit(-0.1f), new(0, -70, -10), new(176, 10, 92), 3);
        for (var i = 0; i < 5; i++)
            c.Ring(Line, new(i * 34 - 68, -34, 40), 11, 2);
        // Trunk and legs
        c.Ball(Fur, new(0, -106, -8), new Vector3(56, 42, 42));
        c.Ball(Fur, new(0, -168, -12), new Vector3(60, 62, 40), 18);
        c.Bend(Fur, 25, 19, 8, new(28, -92, 6), new(66, -152, 44), new(64, -110, 52), new(60, -84, 50));
        c.Bend(Fur, 25, 20, 8, new(-30, -92, 6), new(-52, -88, 52), new(-54, -44, 56), new(-54, -16, 56));
        c.Ball(Face, new(0, -160, 14), new Vector3(38, 44, 20));
        // The two feet sit at the ends of the legs above: one knee is drawn up, so that foot is 70
        // higher than the other.
        foreach (var (x, y) in new[] { (62f, -80f), (-54, -10) })
        {
            c.Ball(Fur.Lit(-0.06f), new(x, y, 64), new Vector3(18, 12, 20));
            // The claws widen from a step of 11 at the root to 12 at the tip, a slight fan.
            for (var i = 0; i < 3; i++)
                c.Bend(Makings.White, 3.6f, 1.6f, 0, new(x + i * 11 - 11, y + 2, 78), new(x + i * 12 - 12, y, 92), new(x + i * 12 - 12, y + 8, 99));
        }
        for (var i = 0; i < 36; i++)          // fur, as a mason sees it
        {
            var (row, column) = (i / 9, i % 9);
            // Odd rows are shifted by 0.18, half a step, so strokes don't line up in columns.
            var (sin, cos) = MathF.SinCos((column - 4) * 0.36f + row % 2 * 0.18f);
            // Keeps fur off the pale belly: 0.62 * 61 is about 38, the half width of that ball.
            if (MathF.Abs(sin) > 0.62f)
                c.Bend(Fur.Lit(-0.24f), 2.2f, 0.8f, 0, new(sin * 61, -206 + row * 21, cos * 40 - 10), new(sin * 64, -194 + row * 21, cos * 42 - 10));
        }
        // Belt with a sun
        for (var i = 0; i < 17; i++)
        {
            // Seventeen beads reach 1.6 radians to either side, slightly more than a quarter turn,
            // so the belt's ends are hidden behind the body.
            var (sin, cos) = MathF.SinCos((i - 8) * 0.2f);
            c.Ball(Bronze, new(sin * 60, -118, cos * 45 - 8), new Vector3(6.4f, 5, 3));
        }
        c.Ball(Bronze.Lit(0.1f), new(0, -118, 38), new Vector3(14, 14, 4));
        c.Ring(Bronze.Lit(-0.3f), new(0, -118, 41), 7, 1.4f);
        // A short cloth hangs from it, down to his seat
        var cloth = new Material(new(158, 122, 74), Grain.Cloth, 1, 1.2f);
        // The cloth hangs from y -115 to -79, and the fringe below starts at -80 so that no gap
        // shows.
        c.Block(cloth, new(4, -97, 45), new(52, 36, 5), 2);
        c.Block(cloth.Lit(-0.25f), new(4, -86, 46.6f), new(52.6f, 5, 4), 1);
        for (var i = 0; i < 9; i++)
            c.Rod(cloth.Lit(-0.25f), 1.6f, 1.2f, 0, new(i * 6 - 20, -80, 46), new(i * 6 - 20, -73, 47));
        // Head
        c.Ball(Fur, new(0, -262, 0), new Vector3(60, 54, 48));
        c.Ball(Fur, new(0, -222, -4), new Vector3(46, 34, 38), 14);
        c.Ball(Face, new(0, -262, 26), new Vector3(48, 41, 27));
        // Math.Abs(i - 2) runs 2, 1, 0, 1, 2, which makes the tuft symmetrical and highest in the
        // middle.
        for (var i = 0; i < 5; i++)
            c.Bend(Fur.Lit(-0.1f), 5, 1.6f, 0, new(i * 9 - 18, -310 + MathF.Abs(i - 2) * 2, 10), new(i * 12 - 24, -322 + MathF.Abs(i - 2) * 4, 16), new(i * 15 - 30, -318 + MathF.Abs(i - 2) * 5, 26));
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Fur.Lit(-0.42f), 9, 5, 0, new(side * 17, -272, 44), new(side * 30, -266, 42), new(side * 43, -254, 32));
            c.Ball(new(new(246, 232, 190), Grain.None, 1, 0, 0.8f), new(side * 19, -272, 50), new Vector3(9, 9, 6));
            // The 3 isn't multiplied by side, so both pupils shift the same way, towards the bow,
            // instead of squinting.
            c.Ball(Makings.Dark, new(side * 19 + 3, -274, 55), new Vector3(4.4f, 5, 2.6f));
            c.Ball(new(new(212, 130, 100), Grain.Stone), new(side * 32, -243, 42), new Vector3(9, 6, 4));
        }
        c.Ball(Makings.Dark, new(0, -260, 55), new Vector3(11, 7, 6));
        c.Bend(Line, 2.6f, 2.6f, 0, new(-27, -247, 46), new(-14, -237, 51), new(0, -235, 53), new(14, -237, 51), new(27, -247, 46));
        foreach (var x in new[] { -5, 5 })
            c.Block(new(new(244, 236, 214), Grain.None, 1, 0, 0.4f), new(x, -230, 51), new(8, 9, 4), 1.4f);
        c.Creeps(2, 5, 12, 3, new(-56, -214, 20), new(-30, -196, 34), new(16, -200, 34), new(54, -216, 16));        // for visitors
        // Arms
        c.Bend(Fur, 19, 13, 0, new(50, -200, -6), new(92, -206, 20), new(122, -232, 32));
        // The hand has the x and y of BowAt(0), which is (130, -238, 44), so it closes around the
        // middle of the bow.
        Claws(c, new(130, -238, 36), 12);
        c.Bend(Fur, 19, 13, 0, new(-50, -200, -6), new(-96, -186, 14), new(-62, -198, 54), new(-26, -204, 62));
        // This hand lies just behind (-10, -206, 78), the point where the drawn string bends.
        Claws(c, new(-16, -206, 64), 10);
        // A bangle at his elbow, and a hook for what draws the bow
        foreach (var x in new[] { -4f, 4 })
            using (c.At(Elbow.X + x, Elbow.Y, Elbow.Z, 90))
                c.Ring(Bronze, default, 19, 3.4f);
        // Disc, chain and hook are offsets from Elbow, which WeightOnHisArm uses as well, so the
        // weight follows if the arm moves. Elbow is set after this property, so the function has
        // to run later than the initializer.
        c.Ball(Bronze.Lit(0.1f), Elbow + new Vector3(0, 2, 21), new Vector3(9, 9, 3));
        c.Chain(Bronze, 2, Elbow + new Vector3(0, 10, 20), Elbow + new Vector3(0, 32, 20));
        c.Bend(Bronze.Lit(0.16f), 1.8f, 1.4f, 0, Elbow + new Vector3(0, 32, 20), Elbow + new Vector3(0, 39, 20), Elbow + new Vector3(5, 43, 21), Elbow + new Vector3(9, 38, 21));
        // The bow
        c.Bend(Makings.Walnut.Lit(0.1f), 4.4f, 4.4f, 0, BowAt(-1), BowAt(-0.55f), BowAt(0), BowAt(0.55f), BowAt(1));
        foreach (var end in new[] { -1, 1 })
            c.Ball(Bronze, BowAt(end), 6);
    });

    /// <summary>Of the arm that holds the string.</summary>
    private static readonly Vector3 Elbow = new(-88, -188, 14);

    private static void Claws(Clay c, Vector3 at, float size)
    {
        // The paw is a ball of the given size with three claws 7 apart in height. Their depth
        // scales with size, but their length to the side doesn't.
        c.Ball(Fur.Lit(-0.06f), at, size);
        for (var i = 0; i < 3; i++)
            c.Bend(Makings.White, 3, 1.4f, 0, at + new Vector3(2, i * 7 - 7, size * 0.6f), at + new Vector3(11, i * 7 - 8, size), at + new Vector3(15, i * 7 - 4, size * 0.5f));
    }

    /// <summary>Along his bow, from the upper end, which is -1, to the lower one.</summary>
    private static Vector3 BowAt(float way) => new(130 + way * 10 - way * way * 44, -238 + way * 104 + way * way * 20, 44);

    /// <summary>It has sunk as far as his bow is drawn.</summary>
    public static Sculpture WeightOnHisArm { get; } = new(c =>
    {
        // The chain begins at offset 41, within the curve of the hook, whose lowest point is at
        // 43.
        c.Chain(Bronze, 2.4f, Elbow + new Vector3(4, 41, 22), Elbow + new Vector3(4, 54, 24));
        using (c.At(Elbow.X + 4, Elbow.Y + 92, Elbow.Z + 26, scale: 1.2f))
            c.Put(CampFinds.Weight);
    });

    public static Sculpture String(bool isDrawn) => new(c =>
    {
        var gut = Makings.Cloth(new(238, 222, 184));
        // Both strings start and end at the tips of the bow, so they can be exchanged without a
        // gap. The drawn one has a straight run to the hand, the slack one a loose curve.
        if (isDrawn)
            c.Rod(gut, 1.8f, 1.8f, 0, BowAt(-1), new(-10, -206, 78), BowAt(1));
        else
            c.Bend(gut, 1.8f, 1.8f, 0, BowAt(-1), new(84, -250, 66), new(92, -180, 70), BowAt(1));
    });

    /// <summary>The round stone of the wall that a face was cut from.</summary>
    public static Sculpture Medallion { get; } = new(c =>
    {
        c.Ball(Pale.Lit(-0.16f), default, new Vector3(66, 66, 12));
        // Twenty blocks at 18 degrees close the circle. Each is made at the top and carried round
        // by the roll.
        for (var i = 0; i < 20; i++)
            using (c.At(0, 0, 0, roll: i * 18))
                c.Block(Pale, new(0, -62, 4), new(11, 13, 9), 2.4f);
    });

    /// <summary>Round, striped, and as soft as stone can be. It has lost its eyes.</summary>
    public static void Jaguar(Clay c, bool isOpen)
    {
        // Works on the clay it is given, so the caller decides where the face goes and how large
        // it is.
        Material fur = new(new(206, 150, 86), Grain.Stone, 1, 0.6f), spot = fur.Lit(-0.55f);
        c.Ball(fur, default, new Vector3(50, 45, 20));
        // The sockets are cut out of the head, which therefore has to exist first. The rings
        // around them use the same centres.
        foreach (var side in new[] { -1, 1 })
            c.Ball(Makings.Dark, new(side * 20, -11, 21), new Vector3(10.6f, 10.6f, 8), cut: true);
        foreach (var side in new[] { -1, 1 })          // along the curve of his forehead
            using (c.At(side * 20, -11, 17.4f, side * 11, -7))
                c.Ring(spot, default, 11, 2);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(fur, new(side * 38, -38, -2), new Vector3(17, 17, 10), 5);
            c.Ball(new(new(226, 150, 120), Grain.Stone), new(side * 38, -38, 6), new Vector3(9, 9, 4));
            c.Ball(fur.Lit(0.2f), new(side * 11, 15, 19), new Vector3(14, 11, 8));
            for (var i = 0; i < 3; i++)
            {
                // Three rows in one loop: small dots on the muzzle, larger spots down the cheek,
                // and others across the forehead. Multiplying x by side mirrors them.
                c.Ball(spot, new(side * (9 + i * 3.4f), 13 + i % 2 * 4, 26.4f), 1.1f);
                c.Ball(spot, new(side * (42 - i * 2), 4 + i * 9, 9 - i), new Vector3(4, 3, 2.4f));
                c.Ball(spot, new(side * (8 + i * 8), -32 + i * 1.4f, 14 - i * 2), new Vector3(3.4f, 4, 2));
            }
        }
        c.Ball(new(new(172, 78, 70), Grain.Stone), new(0, 5, 26), new Vector3(8, 5, 4));
        // The closed mouth ends here. What both mouths need must stand above this branch, as code
        // after the return belongs to the open one.
        if (!isOpen)
        {
            c.Bend(spot, 1.6f, 1.6f, 0, new(-17, 27, 20), new(-8, 30, 22), new(0, 27, 23), new(8, 30, 22), new(17, 27, 20));
            for (var i = 0; i < 6; i++)
                c.Block(Makings.White, new(i * 5 - 12.5f, 31 - i % 5 * 0.1f, 18), new(4.4f, 6, 3), 1);
            return;
        }
        c.Ball(Makings.Dark, new(0, 34, 15), new Vector3(22, 13, 6));
        c.Ball(new(new(206, 104, 100), Grain.Stone), new(0, 42, 19), new Vector3(15, 5, 7));
        // The distance from 2.5 bends the row of teeth: the outer two sit at 27, the middle two at
        // 25.4.
        for (var i = 0; i < 6; i++)
            c.Block(Makings.White, new(i * 6 - 15, 25 + MathF.Abs(i - 2.5f) * 0.8f, 20), new(5, 6, 3), 1);
    }

    /// <summary>Two are his own.</summary>
    public static Sculpture Frog(bool hasThird) => new(c =>
    {
        Material skin = new(new(104, 156, 92), Grain.Stone, 0.8f, 0.5f, 0.4f), belly = skin.Lit(0.3f);
        c.Ball(skin, new(0, -12, 0), new Vector3(18, 12, 16));
        c.Ball(belly, new(0, -9, 6), new Vector3(13, 9, 11.6f));
        c.Ball(skin, new(0, -22, 5), new Vector3(16, 9.6f, 12), 4);
        c.Bend(Makings.Dark, 0.9f, 0.9f, 0, new(-12, -21, 13), new(-5, -18, 16.6f), new(5, -18, 16.6f), new(12, -21, 13));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(skin, new(side * 16, -6, 2), new Vector3(7, 7, 11));
            c.Ball(skin.Lit(0.08f), new(side * 14, -1.6f, 15), new Vector3(6, 1.8f, 5));
            c.Ball(skin, new(side * 8.4f, -30, 6), 5.6f);
            // His own eyes are the same sculpture as the one the player takes, only smaller.
            using (c.At(side * 8.4f, -24.4f, 9, scale: 0.72f))
                c.Put(CampFinds.Eye);
        }
        // The sole difference between the two frogs, so the basin can swap one for the other
        // unnoticed but for the eye.
        if (hasThird)
            using (c.At(0, -31, 10, scale: 0.86f))
                c.Put(CampFinds.Eye);
    });

    /// <summary>Eight birds of tin, cut out of old lids, hang from a wheel that turns in warm air.</summary>
    public static Sculpture TinBirds(float turn) => new(c =>
    {
        Material tin = Makings.Brass.Lit(0.14f);
        // Lasts to the end of the function, so hoop, rods and birds turn as one.
        using var all = c.At(0, 0, 0, turn);
        c.Hoop(tin, 0, 52, 1.6f);
        c.Rod(tin, 1.3f, 1.3f, 0, new(0, -34, 0), new(0, 3, 0));
        // Eight arms at 45 degrees fill the circle. The arm's length of 52 is also the hoop's
        // radius, so each thread drops from the rim.
        for (var i = 0; i < 8; i++)
            using (c.At(0, 0, 0, i * 45))
            {
                c.Rod(tin, 0.9f, 0.9f, 0, new(0, 0, 0), new(0, 0, 52));
                c.Rod(tin, 0.4f, 0.4f, 0, new(0, 0, 52), new(0, 13, 52));
                // Alternate birds tilt by -8 and 8. The scale sits in an inner step, so it
                // enlarges the bird and leaves its distance from the hub alone.
                using (c.At(0, 20, 52, 0, i % 2 * 16 - 8))
                using (c.At(0, 0, 0, 0, 0, 0, 1.15f))
                    c.Cut(tin.Lit(i % 2 * 0.1f), BirdOutline, 1, 0.3f);
            }
    });

    /// <summary>Wings up; it flies to the right.</summary>
    public const string BirdOutline = "M16 -3L11 -1C8 4 -2 6 -10 4L-19 8L-16 0L-8 -1C-10 -8 -14 -13 -20 -17C-10 -17 -3 -12 2 -5C5 -7 9 -7 12 -5Z";
}
