/*
 * Models the furniture, plants and house front of the gorilla's room, and the colours they share.
 * A sculpture wraps a function that shapes it on a Clay, in centimetres, with up as negative y and
 * the front at positive z. Standing things have their foot at 0, hanging ones the end of their
 * rope. A using around At moves and turns the shapes inside it, until it ends. Plant, Crown, Menu
 * and Strokes are helpers that the sculptures call with a place and a size.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>What stands under the glass dome. All of it has been played with.</summary>
internal static class HouseClay
{
    /// <summary>
    /// Keep these above the sculptures: static members are set from top to bottom, and the
    /// sculptures are shaped from these materials.
    /// </summary>
    public static readonly Material
        BottleGreen = Material.Painted.Of(new(52, 106, 88)), Ivory = Material.Painted.Of(new(226, 208, 170)), PlumWood = Material.Painted.Of(new(104, 68, 108)), Slat = Material.Painted.Of(new(138, 182, 160)),
        Soil = new(new(112, 96, 104), Grain.Stone, 1.4f, 0.7f) { IsMatt = true }, Flag = new(new(150, 138, 148), Grain.Stone, 1, 0.6f), Bark = new(new(136, 100, 84), Grain.Wood, 1.2f, 1), Chalk = new(new(238, 234, 220), Grain.Stone, 1, 0.4f),
        Slate = new(new(58, 64, 84), Grain.Stone, 1, 0.5f, 0.1f), Hay = new(new(222, 182, 96), Grain.Cloth, 1, 1), Night = new(new(24, 18, 40), Grain.None) { IsMatt = true }, Rope = Cloth(new(196, 160, 108));

    /// <summary>The middle of his gate, from the foot of his house: where its plate hangs.</summary>
    public const float PlateHeight = 86;

    private static Material Leafy(SKColor colour) => new(colour, Grain.Leather, 1, 0.4f, 0.15f);

    /// <summary>A post, an arm, and the only light that the keeper leaves on.</summary>
    public static Sculpture KeepersLamp { get; } = new(c =>
    {
        // Half an outline, turned around the upright axis: x is the radius and y the height. The
        // foot is 13 wide to each side and narrows to a post of 4 that ends 262 up.
        c.Turned(BottleGreen.Lit(-0.1f), "M0 0L13 0L11 -9L6 -14L5 -30L4 -32L4 -262L0 -262Z", 0.6f);
        c.Hoop(Brass, -60, 4.4f, 1.2f);
        c.Bend(BottleGreen, 3, 2.4f, 0, new(0, -254, 0), new(6, -284, 0), new(30, -290, 4), new(40, -272, 6));
        // Lasts to the end of the function, so the shade and the bulb are both placed from the end
        // of the arm.
        using var lamp = c.At(41, -268, 6);
        c.Turned(BottleGreen.Lit(0.1f), "M0 -6L5 -6L20 8L18 9L0 4Z", 0.7f);
        c.Ball(new(new(255, 216, 140), Grain.None) { Glow = 0.9f }, new(0, 12, 0), new Vector3(9, 10, 9));
    });

    /// <summary>A way out, and outside it is still a little evening.</summary>
    public static Sculpture WayOut { get; } = new(c =>
    {
        // Sky, trees and ground overlap, and the growing thickness of 3, 4 and 5 is what brings
        // each one out in front of the last.
        c.Cut(new(new(150, 98, 164), Grain.None) { Glow = 0.12f }, "M-46 0L-46 -170C-46 -232 46 -232 46 -170L46 0Z", 3, 0.4f);
        c.Cut(new(new(92, 72, 132), Grain.None), "M-46 0L-46 -84C-36 -104 -24 -96 -16 -88C-4 -108 14 -100 20 -86C30 -98 42 -94 46 -84L46 0Z", 4, 0.4f);
        c.Cut(new(new(122, 104, 148), Grain.None), "M-46 0L-46 -34L46 -34L46 0Z", 5, 0.4f);
        // The square of x hangs them on a sagging line: the inner two are at -147.5 and the outer
        // two higher, at -158.3.
        foreach (var (i, x) in new[] { -32f, -11, 11, 32 }.Index())                // paper lanterns, far away
            c.Ball(new(i % 2 == 0 ? new SKColor(255, 212, 120) : new SKColor(255, 160, 120), Grain.None) { Glow = 0.5f }, new(x, -146 + x * x * -0.012f, 4), 4.6f);
        c.Bend(BottleGreen, 7, 7, 0, new(-50, 0, 4), new(-50, -80, 4), new(-50, -170, 4), new(-36, -208, 4), new(0, -222, 4), new(36, -208, 4), new(50, -170, 4), new(50, -80, 4), new(50, 0, 4));
        c.Bend(Brass, 2, 2, 0, new(-57, 0, 8), new(-57, -80, 8), new(-57, -170, 8), new(-41, -214, 8), new(0, -230, 8), new(41, -214, 8), new(57, -170, 8), new(57, -80, 8), new(57, 0, 8));
        // Moved to the hinge before it turns by -70 degrees, so inside, x is the distance from the
        // hinge and the leaf swings around its edge.
        using (c.At(-48, 0, 8, -70))                // a leaf of glass, hooked back
        {
            foreach (var x in new[] { 4f, 44 })
                c.Rod(BottleGreen.Lit(0.06f), 3, 3, 0, new(x, -4, 0), new(x, -172, 0));
            foreach (var y in new[] { -4f, -60, -116, -172 })
                c.Rod(BottleGreen.Lit(0.06f), 3, 3, 0, new(4, y, 0), new(44, y, 0));
            c.Block(Material.Glass, new(24, -88, 0), new(40, 168, 1), 0.3f);
        }
        c.Block(Flag, new(0, 0, 16), new(116, 9, 34), 3);
    });

    /// <summary>Fern, banana or palm: long leaves from one point, that bend over and hang.</summary>
    public static void Plant(this Clay c, Vector3 at, float size, SKColor colour, int leaves = 11, float wide = 0.07f)
    {
        for (var i = 0; i < leaves; i++)
        {
            // The golden angle in radians, about 137.5 degrees, so that no leaf grows right above
            // another, whatever their number.
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            // Later leaves lean further: of eleven, the first gets 0.3 and the last 1.03.
            var lean = 0.3f + i / (float)leaves * 0.8f;
            var leaf = Leafy(colour.Lit(i % 4 * 0.08f - 0.12f));
            // Five points from root to tip. The straight part lifts the leaf, and the square of
            // far pulls it down again, more so the further it leans. At a lean of 0.3 the tip ends
            // 0.88 of the size above the root, at 1.03 it hangs 0.14 below it.
            Vector3[] way = [.. Enumerable.Range(0, 5).Select(step => step / 4f).Select(far => at + size * new Vector3(sin * lean * far * (1.2f - far * 0.2f), -(1.3f - lean * 0.5f) * far + lean * 0.9f * far * far, cos * lean * far * 0.6f))];
            c.Bend(leaf.Lit(-0.1f), size * 0.02f, size * 0.008f, 0, way);
            // Three blades along the five points, each starting 0.4 of a piece further back so
            // that no gap shows at the bends. Their widths fall from 1 to 0.8 and 0.6. The loop
            // has to end at 3, because it reads the point after step.
            for (var step = 1; step < 4; step++)
                c.Feather(leaf, way[step] - (way[step] - way[step - 1]) * 0.4f, way[step + 1], new(sin * 0.4f, -0.5f, 1), size * wide * (1.2f - step * 0.2f), step > 1 ? 1.5f : 0);
        }
    }

    /// <summary>The huge one of this room. Its fruit hangs where nobody without a ladder has breakfast.</summary>
    public static Sculpture Tree { get; } = new(c =>
    {
        c.Bend(Bark, 30, 20, 0, new(0, -8, 0), new(4, -70, 0), new(-6, -140, 0), new(2, -214, -4));
        // Each root begins inside the trunk, at a fifth of its reach, and ends 6 below the floor,
        // so neither end is seen.
        foreach (var (x, z, thick) in new[] { (-56f, 14f, 12f), (-34, 38, 13), (6, 46, 12), (42, 34, 13), (62, 8, 11), (-50, -20, 10), (50, -24, 10) })
            c.Bend(Bark, thick * 1.5f, thick * 0.4f, 12, new(x * 0.2f, -46, z * 0.2f), new(x * 0.6f, -12, z * 0.6f), new(x, 0, z), new(x * 1.3f, 6, z * 1.2f));
        c.Bend(Bark, 17, 7, 10, new(-4, -130, 0), new(-36, -176, 8), new(-86, -196, 12), new(-140, -190, 16));
        c.Bend(Bark, 16, 7, 10, new(0, -150, 0), new(36, -194, 6), new(76, -214, 8));
        c.Bend(Bark, 15, 8, 10, new(0, -200, 0), new(-12, -250, -8), new(6, -290, -10));
        // The angles run from -1.61 to 1.61 radians, so the strands cover only the front half of
        // the trunk.
        for (var i = 0; i < 15; i++)                // bark runs upwards in ropes
        {
            var (sin, cos) = MathF.SinCos((i - 7) * 0.23f);
            c.Bend(Bark.Lit(i % 3 * 0.09f - 0.12f), 3.6f, 1.6f, 1.2f, new(sin * 35, -10, cos * 33), new(2 + sin * 29, -60, cos * 28), new(-4 + sin * 25, -130, cos * 24), new(sin * 21, -196, cos * 18));
        }
        // The position in the list goes along as a number that turns the pattern of leaves, so
        // that the crowns don't look alike.
        foreach (var (i, (x, y, z, wide, high)) in new[] { (-128f, -212f, -6f, 58f, 34f), (-70, -240, -14, 62, 40), (-6, -300, -20, 74, 42), (62, -246, -12, 62, 40), (112, -214, -8, 42, 28), (-8, -246, -26, 70, 44) }.Index())
            Crown(c, new(x, y, z), new(wide, high, 34), i);
        foreach (var (x, y) in new[] { (-96f, -168f), (58, -176) })       // small ones, for next month
            c.Ball(Leafy(new(132, 164, 76)), new(x, y, 24), new Vector3(7, 10, 7));
    });

    private static void Crown(Clay c, Vector3 at, Vector3 radii, int number)
    {
        SKColor green = new(66, 128, 92);
        // A darker core, a little smaller than the crown, fills the gaps between the leaves with
        // shade.
        c.Ball(Leafy(green.Lit(-0.4f)), at, radii * 0.88f);
        for (var i = 0; i < 84; i++)
        {
            // Runs from 0.99, towards the viewer, to -0.24, just past the edge, so no leaves are
            // spent on the back. It has to stay between -1 and 1, or the root below has no real
            // value.
            var near = 1 - 1.25f * (i + 0.5f) / 84;
            var (sin, cos) = MathF.SinCos(i * 2.39996f + number);
            var flat = MathF.Sqrt(1 - near * near);
            var way = new Vector3(cos * flat, sin * flat, near);
            var root = at + way * radii;
            var fall = new Vector3(cos * flat * 13 + i % 3 * 4 - 4, 11 + i % 5 * 2, 5);
            // The leaf starts a little inside the crown and falls outwards and down. As up is
            // negative, taking away sin * flat makes the upper leaves lighter and the lower ones
            // darker.
            c.Feather(Leafy(green.Lit(i % 5 * 0.06f - 0.14f - sin * flat * 0.16f)), root - fall * 0.4f, root + fall, way + new Vector3(0, 0, 0.6f), 6.4f);
        }
    }

    /// <summary>Kitchen things on a rope: what a very strong baby would call a rattle.</summary>
    public static Sculpture Rattle { get; } = new(c =>
    {
        c.Rod(Rope, 1.5f, 1.5f, 0, new(0, -96, 0), new(0, -4, 0));
        c.Bend(Rope, 1.6f, 1.6f, 0, new(-30, 2, 0), new(-12, -3, 0), new(12, -3, 0), new(30, 2, 0));
        c.Ball(Rope, new(0, -4, 0), 3.4f);
        foreach (var (x, length, turn, thing, high) in new (float, float, float, Sculpture, float)[] { (-27, 12, 12, Finds.Ladle, 32), (-13, 20, -30, Finds.Tin, 14) })
        {
            c.Rod(Rope, 0.8f, 0.8f, 0, new(x, 0, 0), new(x, length, 0));
            // Things are modelled from their foot upwards, so each is lowered by its height at
            // scale 1.1 to bring its top to the end of the rope: the tin stands at 20 + 14 * 1.1 =
            // 35.4.
            using (c.At(thing == Finds.Ladle ? x - 6.4f : x, length + high * 1.1f, 0, turn, 0, turn * 0.3f, 1.1f))
                c.Put(thing);
        }
        // One rope ends at 10.6 and the other at 13.4, because the colander below is tilted by 6
        // degrees.
        foreach (var side in AnimalParts.Sides)      // a colander by both its ears
            c.Rod(Rope, 0.8f, 0.8f, 0, new(13, 0, 0), new(13 + side * 14.6f, 12 + side * 1.4f, 0));
        using (c.At(13, 23.2f, 0, 20, 0, 6, 1.1f))
            c.Put(Finds.Colander);
        c.Rod(Rope, 0.8f, 0.8f, 0, new(27, 0, 0), new(27, 20, 0));
        // Turned upside down by 180, so the spoon hangs by its foot. Starting at 19, it overlaps
        // the last centimetre of the rope.
        using (c.At(27, 19, 0, -16, 0, 180, 1.1f))
            c.Put(Finds.Spoon);
    });

    /// <summary>The same rope again, and at its end a whisk.</summary>
    public static Sculpture WhiskOnRope { get; } = new(c =>
    {
        c.Rod(Rope, 0.8f, 0.8f, 0, new(0, 0, 4), new(0, 15, 5));
        using (c.At(0, 15, 5, 0, 0, 180))
            c.Put(HouseFinds.Whisk);
    });

    /// <summary>A feed barrel with a skin of canvas.</summary>
    public static Sculpture Drum { get; } = new(c =>
    {
        c.Turned(Glaze(new(190, 66, 62)), "M0 0L25 0L28 -24L25 -50L0 -50Z", 0.8f);
        foreach (var (y, radius) in new[] { (-5f, 26f), (-45, 26) })
            c.Hoop(Brass, y, radius, 1.8f);
        c.Turned(Cloth(new(232, 214, 176)), "M0 -49L26.6 -49L26.6 -53L0 -54Z", 0.8f);
        for (var i = 0; i < 12; i++)
        {
            // Twelve ropes, 30 degrees apart. Each starts below the skin and slants to a point 15
            // degrees further round. The three radii follow the belly of the barrel from just
            // outside, so the rope doesn't sink into it.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            var (next, with) = MathF.SinCos((i + 0.5f) * MathF.Tau / 12);
            c.Rod(Rope, 0.8f, 0.8f, 0, new(sin * 27, -48, cos * 27), new(next * 28.6f, -24, with * 28.6f), new(next * 26.6f, -6, with * 26.6f));
        }
    });

    /// <summary>What he gets, as in a restaurant: below a moon, and below a sun.</summary>
    public static Sculpture MenuBoard { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(Oak, 3, 3, 0, new(side * 30, 0, 12), new(side * 27, -118, 0));
            c.Rod(Oak.Lit(-0.15f), 2.6f, 2.6f, 0, new(side * 28, 0, -26), new(side * 26, -112, -3));
        }
        using (c.At(0, -72, 7, 0, -6))
            Menu(c);
    });

    /// <summary>The board alone, 66 wide and 84 high, about its middle. Two columns, three rows.</summary>
    public static void Menu(Clay c)
    {
        c.Block(Oak, default, new(70, 88, 4), 1.4f);
        c.Block(Slate, new(0, 0, 1.4f), new(61, 79, 3), 0.5f);
        // The face of the slate is at 1.4 + 1.5 = 2.9, so what is drawn at 3.2 stands just clear
        // of it.
        const float front = 3.2f;
        c.Ball(Chalk, new(0, -29, front), new Vector3(6.4f, 6.4f, 0.5f));
        // A ball in the colour of the slate, set to the side and further forward, hides part of
        // the chalk one and leaves a crescent.
        c.Ball(Slate, new(3.2f, -31, front + 0.4f), new Vector3(5.6f, 5.6f, 0.6f));
        c.RisingSun(Glaze(new(250, 192, 80)), new(20, -27, front), 5.4f);
        foreach (var y in new[] { -19f, 2, 21 })
            c.Rod(Chalk.Lit(-0.3f), 0.3f, 0.3f, 0, new(-29, y, front), new(29, y, front));
        c.Rod(Chalk.Lit(-0.3f), 0.3f, 0.3f, 0, new(9.6f, -36, front), new(9.6f, 37, front));
        using (c.At(-21, -3.4f, front, 0, 0, 0, 0.8f))
            c.Ball(Chalk, new(0, -5, 0), new Vector3(5, 6.4f, 1.2f));
        using (c.At(-21, 13, front))
            c.Bend(Glaze(new(250, 206, 90)), 2, 1, 0, new(-6, -5, 0), new(-2, 0, 0), new(4, 0, 0), new(7, -5, 0));
        using (c.At(-21, 31, front))
        {
            c.Ball(Glaze(new(244, 146, 74)), default, new Vector3(6, 5, 1.4f));
            c.Leaf(Green, new(2, -4, 0.6f), 4, 0, 90, 60);
        }
        // The rows are egg, banana and fruit, with the moon's number before the sun's. The sun's
        // column is the clue for BreakfastKeypad: 4 bananas, 7 fruits and 2 eggs make 472. Change
        // the one only with the other.
        foreach (var (row, (moon, sun)) in new[] { (1, 2), (6, 4), (3, 7) }.Index())
        {
            Strokes(c, moon, -10, -8.4f + row * 20);
            Strokes(c, sun, 12.4f, -8.4f + row * 20);
        }
    }

    private static void Strokes(Clay c, int count, float x, float y)
    {
        for (var i = 0; i < count; i++)
        {
            var at = new Vector3(x + i % 5 * 3.1f + i / 5 * 1.5f, y + (count > 5 ? i / 5 * 8 - 3.6f : 0), 3.3f);
            c.Rod(Chalk, 0.52f, 0.42f, 0, at + new Vector3(0.4f, -2.9f, 0), at + new Vector3(-0.3f, 2.9f, 0));
        }
    }

    public static Sculpture Stump { get; } = new(c =>
    {
        c.Turned(Bark, "M0 0L20 0L16 -8L15 -34L0 -34Z", 1);
        c.Turned(Hay.Lit(0.1f), "M0 -33L13.6 -33L13.4 -35.2L0 -35.2Z", 0.4f);
        // The rings lie at the height of the pale cut face, and all their radii stay inside its
        // 13.4.
        foreach (var radius in new[] { 4f, 8, 11 })
            c.Hoop(Hay.Lit(-0.2f), -35.1f, radius, 0.4f);
        c.Plant(new(14, -14, 10), 16, new(120, 150, 90), 4);
    });

    /// <summary>His house: as green as a bottle, and shaped like the head of a bed. The place is the middle of its threshold.</summary>
    public static Sculpture NightHouse { get; } = new(c =>
    {
        // Inside.
        c.Block(PlumWood.Lit(-0.1f), new(0, -122, -190), new(360, 244, 8), 1);
        foreach (var side in AnimalParts.Sides)
            c.Block(PlumWood, new(side * 176, -122, -95), new(10, 244, 190), 1);
        c.Block(PlumWood.Lit(-0.2f), new(0, -250, -95), new(360, 8, 190), 1);
        c.Block(Oak.Lit(-0.15f), new(0, 3, -85), new(350, 8, 200), 1);
        // The front, and in it one wide opening.
        c.Cut(BottleGreen, "M-206 0L-206 -236C-206 -330 -120 -352 0 -352C120 -352 206 -330 206 -236L206 0Z", 18, 3);
        // Takes the opening out of the front made just above. It is much deeper than the wall of
        // 18, so it goes right through, and it reaches 9 below the threshold, so no sill is left
        // standing.
        c.Block(BottleGreen, new(0, -116, 0), new(332, 250, 60), 4, cut: true);
        c.Bend(Ivory, 7, 7, 0, new(-206, -2, 6), new(-206, -120, 6), new(-206, -236, 6), new(-186, -304, 6), new(-120, -340, 6), new(0, -354, 6), new(120, -340, 6), new(186, -304, 6), new(206, -236, 6), new(206, -120, 6), new(206, -2, 6));
        foreach (var side in AnimalParts.Sides)
            c.Ball(Ivory, new(side * 206, -246, 8), 12);
        // Covers the upper edge of the opening, which is at -241, and is 14 wider than it.
        c.Block(Ivory, new(0, -246, 6), new(346, 12, 22), 3);
        c.RisingSun(new(new(255, 170, 84), Grain.None) { Glow = 0.3f }, new(0, -274, 12), 26);          // for somebody who fears the dark
        // Thick bars on both sides of the gate, as of a cot.
        foreach (var side in AnimalParts.Sides)
        {
            // Each panel reaches from 97 to 167 and closes the space between gate and side wall.
            // The posts at 94, with a radius of 8, leave 172 free between them for the gate.
            c.Block(PlumWood.Lit(0.12f), new(side * 132, -110, -84), new(70, 220, 8), 1.5f);
            c.Rod(Ivory, 8, 8, 0, new(side * 94, 0, -74), new(side * 94, -196, -74));
        }
    });
}
