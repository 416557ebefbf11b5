/*
 * Models the things found in the truck bay and the small parts they share. Those of a fixed form
 * are made once, when the class is initialized, while Oil makes a new sculpture at each call. The
 * charger has one method for each part, all counted from its box, so they can be drawn singly or,
 * by Charger, together. Clip ends the cables here and the belt in BayClay, which also places
 * several of these finds.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>What is found in the truck bay, in true centimetres. Room, close-ups and bar show the same.</summary>
internal static class BayFinds
{
    /// <summary>
    /// Cherry and Coal do more than colour: they tell the two cables and poles apart, here and on
    /// the battery in BayClay. Change them and the coat's belt and the red washing line change too.
    /// </summary>
    public static readonly Material
        Cherry = Glaze(new(206, 56, 52)), Coal = new(new(62, 58, 74), Grain.Leather, 1, 0.4f, 0.3f), China = Glaze(new(214, 210, 200)), Turquoise = Glaze(new(64, 172, 170)),
        Tin = Glaze(new(112, 130, 152)), Salad = new(new(150, 176, 62), Grain.None, 1, 0, 0.9f) { Glow = 0.12f };

    /// <summary>Of green glass, with an olive on its label. 27 high.</summary>
    public static Sculpture Oil(bool isOpen) => new(c =>
    {
        // The oil is 3.6 wide inside glass of 4.6, and ends at -14 where the shoulder begins. The
        // glass is half clear, so it shows through. An open bottle loses only its cork and is as
        // full as before.
        c.Turned(Salad, "M0 -1L3.6 -1L3.6 -14L0 -14Z", 0.6f);
        c.Turned(Glass(new(96, 156, 84)) with { Clear = 0.5f }, "M0 0L4.6 0L4.6 -14C4.6 -18 1.7 -18 1.7 -21L1.7 -24L0 -24Z", 0.5f);
        if (!isOpen)
            c.Turned(Cork, "M0 -23L1.5 -23L1.8 -27L0 -27Z", 0.4f);
        c.Block(Cloth(new(226, 214, 182)), new(0, -8.4f, 4), new(6.4f, 7.4f, 1.4f), 0.5f);
        c.Ball(Glaze(new(106, 132, 46)), new(-0.4f, -8.4f, 4.9f), new Vector3(1.9f, 2.3f, 0.7f));
        c.Ball(Cherry, new(-0.4f, -9.6f, 5.3f), 0.7f);
        c.Leaf(Glaze(new(82, 128, 70)), new(0.6f, -10.4f, 5), 2.2f, roll: 40);
    });

    /// <summary>A spanner with the handle of an umbrella: nobody steals umbrellas that don't open. 78 long, its hook is up.</summary>
    public static Sculpture Spanner { get; } = new(c =>
    {
        c.Rod(Steel, 1.5f, 1.5f, 0, new(0, -10, 0), new(0, -64, 0));
        c.Bend(Glaze(new(172, 98, 52)), 2, 2, 0, new(0, -60, 0), new(0, -74, 0), new(4, -79, 0), new(9, -78, 0), new(10.6f, -72, 0), new(10, -67, 0));
        // The steel ends at -64 and the handle begins at -60; brass from -57 to -61 hides where
        // they meet.
        c.Rod(Material.Brass, 2.2f, 2.2f, 0, new(0, -57, 0), new(0, -61, 0));
        c.Cut(Steel, "M-2 -12L2 -12L6 -8L5.6 -1L2.4 0L2.4 -5L-2.4 -5L-2.4 0L-5.6 -1L-6 -8Z", 2.6f, 0.5f, join: 1);
    });

    /// <summary>Of a bicycle, in a heap, 16 wide.</summary>
    public static Sculpture Chain { get; } = new(c =>
    {
        // A loop that is open at one end, each link two plates and a pin.
        Vector3[] pins = [.. Enumerable.Range(0, 19).Select(i => (Angle: i * 0.3f - 0.4f, i)).Select(at => new Vector3(MathF.Cos(at.Angle) * 9, -1.6f, MathF.Sin(at.Angle) * 6.4f + (at.i > 15 ? (at.i - 15) * 2.4f : 0)))];
        // Nineteen pins make eighteen links, hence the start at 1. Their angles run from -0.4 to 5
        // radians, short of a full turn, and the last three are pulled forward by 2.4, 4.8 and 7.2
        // to make the loose end. Odd links are higher and lighter, so neighbours can be told
        // apart.
        for (var i = 1; i < pins.Length; i++)
            c.Rod(Steel.Lit(i % 2 * 0.2f - 0.1f), 1.1f, 1.1f, 0, pins[i - 1] - new Vector3(0, i % 2 * 0.8f, 0), pins[i] - new Vector3(0, i % 2 * 0.8f, 0));
        foreach (var pin in pins)
            c.Ball(Coal, pin - new Vector3(0, 1.3f, 0), new Vector3(0.7f, 0.6f, 0.7f));
    });

    public static Sculpture SmallKey { get; } = new(c =>
    {
        c.Ring(Material.Brass, new(0, -8, 0), 2, 0.6f);
        c.Rod(Material.Brass, 0.6f, 0.6f, 0, new(0, -6, 0), new(0, 0, 0));
        c.Block(Material.Brass, new(1.3f, -0.8f, 0), new(2, 1, 0.7f), 0.2f);
        c.Block(Material.Brass, new(1, -2.6f, 0), new(1.6f, 0.9f, 0.7f), 0.2f);
        c.Bow(Cherry, new(0, -10.6f, 0.4f), 1.6f);
    });

    /// <summary>White china, with a cap at each end. It lies, 9 long.</summary>
    public static Sculpture Fuse { get; } = new(c =>
    {
        // The profiles are made upright around 0, and this lays them down. Whoever puts the fuse
        // somewhere must not roll it again.
        using var lies = c.At(0, -1.9f, 0, roll: 90);
        c.Turned(China, "M0 4L1.7 4L1.9 0L1.7 -4L0 -4Z", 0.4f);
        c.Turned(Steel, "M0 5.6L2.1 5.6L2.1 2.8L0 2.8Z", 0.2f);
        c.Turned(Steel, "M0 -5.6L2.1 -5.6L2.1 -2.8L0 -2.8Z", 0.2f);
    });

    /// <summary>With turquoise handles. 18 high.</summary>
    public static Sculpture Pliers { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Turquoise, 1.2f, 1, 0, new(side * 1, -9, side * 0.3f), new(side * 3.4f, -6, 0), new(side * 3.6f, -2, 0), new(side * 2.8f, 0, 0));
            // The steel begins 0.6 beyond the middle, on the other side, so the two halves cross
            // under the rivet.
            c.Bend(Steel, 1.5f, 0.7f, 0.4f, new(-side * 0.6f, -10, 0), new(side * 1.7f, -13, 0), new(side * 0.5f, -18, 0));
        }
        c.Ball(Steel, new(0, -10.6f, 0), new Vector3(2.2f, 2.2f, 1.4f));
        c.Ball(Material.Brass, new(0, -10.6f, 1.4f), 0.7f);
    });

    /// <summary>A small bottle of steel with a wheel for a cork. 12 high.</summary>
    public static Sculpture Dynamo { get; } = new(c =>
    {
        c.Turned(Steel, "M0 0L2.6 0C3.8 -1 3.8 -6 2.8 -7L1.1 -7.8L1.1 -9.4L0 -9.4Z", 0.4f);
        c.Turned(Coal.Lit(0.16f), "M0 -9L2.5 -9L2.5 -12L0 -12Z", 0.2f);
        // Twelve ribs at 2.7 stick out of a wheel of 2.5. From -9.1 to -11.9 they stay within its
        // height, which is -9 to -12.
        foreach (var at in Circle(12, 2.7f, -10.5f))                                                                        // it rubs on a tyre
            c.Rod(Steel.Lit(0.3f), 0.4f, 0.4f, 0, at - new Vector3(0, 1.4f, 0), at + new Vector3(0, 1.4f, 0));
        c.Ball(Material.Brass, new(0, -12.2f, 0), new Vector3(1, 0.6f, 1));
        c.Bend(Cherry, 0.5f, 0.5f, 0, new(3, -1, 0), new(6.4f, -0.8f, 1), new(7.4f, -4, 1), new(6, -7, 1));
        c.Hoop(Material.Brass, -0.8f, 3.2f, 0.4f);
        c.Sign(Cherry, "electric", new(0, -3.8f, 4.1f), 4.4f, 0.6f);
        c.Block(Steel.Lit(-0.2f), new(-4.2f, -5, 0), new(2.6f, 3, 2), 0.3f);
    });

    /// <summary>It has clips at both ends, and somebody has dried socks on it. A coil, 22 wide.</summary>
    public static Sculpture RedCable { get; } = new(c =>
    {
        // Thirty points at 0.66 radians make about three turns. Each point is 0.1 higher, from -1
        // to -3.9, so that the turns lie on each other and not in each other.
        c.Bend(Cherry, 0.8f, 0.8f, 0, [.. Enumerable.Range(0, 30).Select(i => (Angle: i * 0.66f, i)).Select(at => new Vector3(MathF.Cos(at.Angle) * (8.4f + at.i % 4 * 0.3f), -1 - at.i * 0.1f, MathF.Sin(at.Angle) * 6))]);
        Clip(c, Cherry, new(9.4f, -1.2f, 4), 30);
        Clip(c, Cherry, new(-9, -3.8f, 3.4f), 160);
        using var peg = c.At(0, -2.4f, 7, 0, 0, 14);
        c.Block(Cloth(new(222, 178, 112)), new(0, -1, 0), new(1.7f, 6.4f, 1.4f), 0.4f);
    });

    /// <summary>The guard wears it as a belt. A coil, 24 wide.</summary>
    public static Sculpture BlackCable { get; } = new(c =>
    {
        var rubber = Coal.Lit(0.14f);
        // Unlike the red one it winds outward, from 5 to 9.68 in nearly three and a half turns, so
        // it can stay flat: its height only wavers between -1 and -1.96.
        c.Bend(rubber, 0.75f, 0.75f, 0, [.. Enumerable.Range(0, 40).Select(i => (Angle: i * 0.55f + 1, Wide: 5 + i * 0.12f, i)).Select(at => new Vector3(MathF.Cos(at.Angle) * at.Wide, -1 - at.i % 9 * 0.12f, MathF.Sin(at.Angle) * at.Wide * 0.9f))]);
        Clip(c, rubber, new(9.4f, -1.2f, 3), 20);
        Clip(c, rubber, new(-8, -2, 7), 150);
    });

    public static void Buckle(Clay c)
    {
        foreach (var y in new[] { -5f, 0 })
            c.Rod(Material.Brass, 0.7f, 0.7f, 0, new(-3, y, 0), new(3, y, 0));
        foreach (var x in new[] { -3f, 0.4f, 3 })
            c.Rod(Material.Brass, 0.7f, 0.7f, 0, new(x, -5, 0), new(x, 0, 0));
    }

    /// <summary>A crocodile that bites batteries.</summary>
    public static void Clip(Clay c, Material m, Vector3 at, float turn)
    {
        // The clip begins where its cable ends and reaches 9.4 from there in the direction of
        // turn, so pass the cable's last point or one close to it.
        using var place = c.At(at.X, at.Y, at.Z, turn);
        foreach (var up in AnimalParts.Sides)
        {
            c.Bend(m, 1.1f, 0.9f, 0, new(0, up * 0.5f, 0), new(3, up * 1.3f, 0), new(5, up * 1.1f, 0));
            // The steel starts at 4.4, before the coloured grip ends at 5, and so leaves no gap
            // between them.
            c.Bend(Steel, 0.9f, 0.4f, 0, new(4.4f, up * 1.1f, 0), new(7, up * 1, 0), new(9.4f, up * 0.2f, 0));
        }
    }

    /// <summary>38 wide, and open, for its heart is missing.</summary>
    public static Sculpture ChargerBox { get; } = new(c =>
    {
        c.Block(Tin, new(0, -8, 0), new(38, 16, 24), 2);
        // Cuts two wells into the top: from -16.1 to 0.9 for the dynamo, and from 3.6 to 15.6 for
        // the fuse. The loop after it repeats the numbers to put brass at both ends of each, so
        // change the two lists together.
        foreach (var (x, wide) in new[] { (-7.6f, 17f), (9.6f, 12) })
            c.Block(Tin.Lit(-0.5f), new(x, -16, 1), new(wide, 7, 14), 1, cut: true);
        foreach (var (x, wide) in new[] { (-7.6f, 17f), (9.6f, 12) })
            foreach (var side in AnimalParts.Sides)
                c.Block(Material.Brass, new(x + side * (wide / 2 - 1), -13.4f, 1), new(1, 2.6f, 4), 0.3f);
        c.Sign(Glaze(new(248, 206, 70)), "electric", new(0, -8, 12.4f), 9, 0.8f);
        foreach (var (side, m) in new[] { (-1, Cherry), (1, Coal) })
            c.Ball(m, new(side * 13, -8, 12), new Vector3(2.6f, 2.6f, 2));
        c.Bend(Coal, 1.1f, 1.1f, 0, new(-14, -16, -10), new(-12, -22, -10), new(12, -22, -10), new(14, -16, -10));
    });

    public static Sculpture Charger { get; } = new(c =>
    {
        c.Put(ChargerBox);
        DynamoInIt(c);
        FuseInIt(c);
        CableOfIt(c, -1);
        CableOfIt(c, 1);
    });

    public static void DynamoInIt(Clay c)
    {
        // The roll lays the dynamo along the well, from its foot at -13.4 to its tip near -0.6.
        using var lies = c.At(-13.4f, -16, 1, roll: 90);
        c.Put(Dynamo);
    }

    public static void FuseInIt(Clay c)
    {
        // The fuse lies already, so there is no roll here. It reaches 5.6 to both sides of 9.6,
        // from 4 to 15.2, and just fits its well.
        using var lies = c.At(9.6f, -14.6f, 1);
        c.Put(Fuse);
    }

    /// <param name="side">-1 is the red one.</param>
    public static void CableOfIt(Clay c, int side)
    {
        // Side also mirrors the cable, so it has to be -1 or 1; with 0 a black one would run down
        // the middle. The turns of 60 and 120 mirror each other as well.
        var m = side < 0 ? Cherry : Coal;
        c.Bend(m, 0.9f, 0.9f, 0, new(side * 13, -8, 13), new(side * 18, -3, 17), new(side * 23, -1, 16), new(side * 26, -1, 10));
        Clip(c, m, new(side * 26, -1.4f, 10), side > 0 ? 60 : 120);
    }

    /// <summary>Father's own, 30 wide. What it says stands on its front.</summary>
    public static Sculpture PrivateBox { get; } = new(c =>
    {
        Private(c);
        // The lid counts from its hinge, and this puts the hinge at the top of the back wall. To
        // show it open, tilt this frame and leave the lid's own numbers alone.
        using var lid = c.At(0, -15, -9.4f);
        PrivateLid(c);
    });

    /// <summary>The same without its lid.</summary>
    public static void Private(Clay c)
    {
        var wood = new Material(new(186, 122, 70), Grain.Wood, 1, 0.6f);
        c.Block(wood, new(0, -7.5f, 0), new(30, 15, 20), 1.2f);
        // Leaves walls of 2 and a bottom of 1, and goes up to -19, past the top at -15, so that
        // the box is open without its lid.
        c.Block(Cloth(new(128, 50, 74)), new(0, -10, 0), new(26, 18, 16), 0.8f, cut: true);
        foreach (var x in new[] { -13f, 13 })
            c.Block(Material.Brass, new(x, -7.5f, 0), new(3, 15.4f, 20.6f), 0.6f);
        c.Block(Cloth(new(232, 220, 188)), new(-1, -5.8f, 10.2f), new(20, 8, 0.6f), 0.3f);
        c.Raise(Makings.Dark, "PRIVATE.", new(-1, -7.4f, 10.5f), 3, 0.3f);
        c.Raise(Cherry, "SORRY.", new(-1, -4, 10.5f), 2.6f, 0.3f);
    }

    /// <summary>It begins at its hinge.</summary>
    public static void PrivateLid(Clay c)
    {
        var wood = new Material(new(202, 136, 80), Grain.Wood, 1, 0.6f);
        c.Block(wood, new(0, -1.4f, 9.6f), new(31, 3, 21), 1.1f);
        c.Block(Material.Brass, new(0, 0.6f, 20.3f), new(5, 5.4f, 1.2f), 0.8f);
        c.Ball(Makings.Dark, new(0, 0.8f, 20.9f), 0.8f);
    }

    /// <summary>
    /// This one is unlit. BayClay.LampOnIt asks DorricsBicycle itself, because there it can also
    /// burn.
    /// </summary>
    public static Sculpture Lamp { get; } = DorricsBicycle.Lamp(isLit: false);
}
