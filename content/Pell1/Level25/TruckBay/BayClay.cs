/*
 * Models what stands and hangs in the truck bay as sculptures, each drawn by a function that lays
 * shapes into a Clay one after another. Standing things count from the floor at 0 up into negative
 * y, while hanging ones begin at 0 and go down into positive y. At opens a shifted or turned frame
 * that lasts as long as its using. Methods that take a Clay add a find or a missing part, and
 * expect the frame of the piece it belongs to. Finds and some colours come from BayFinds, which
 * doesn't refer back here.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>What stands and hangs in the truck bay, in true centimetres. Room and close-ups show the same.</summary>
internal static class BayClay
{
    /// <summary>
    /// They stand first because static initializers run from top to bottom, and the sculptures
    /// below use them. Red is BayFinds.Cherry itself, so filling it initializes BayFinds; a
    /// reference back from there could meet fields that are not yet set.
    /// </summary>
    public static readonly Material
        Wall = new(new(92, 116, 150), Grain.Metal, 1, 0.5f, 0.1f), Rib = new(new(70, 92, 126), Grain.Metal, 1, 0.5f, 0.1f), Flag = new(new(98, 108, 132), Grain.Stone, 1, 0.9f),
        Bench = new(new(150, 104, 78), Grain.Wood, 1, 1), Steel = Material.Steel.Of(new(150, 166, 184)), Rust = Glaze(new(170, 92, 62)), Wool = new(new(206, 196, 210), Grain.Cloth, 1, 1),
        Cap = Glaze(new(70, 96, 150)), Red = BayFinds.Cherry, Dawn = new(new(255, 188, 150), Grain.None) { Glow = 0.9f };

    /// <summary>A scooter that has lent its wheel to somebody. It leans on its stand, 150 long.</summary>
    public static Sculpture Scooter { get; } = new(c =>
    {
        var (mint, cream) = (Glaze(new(104, 176, 158)), Glaze(new(226, 214, 186)));
        c.Rod(Steel, 2.6f, 2.2f, 0, new(47, -40, 0), new(28, -96, 0));
        using (c.At(33, -56, 0, 0, 0, -12))                                              // the shield, and the board for one's feet
        {
            c.Block(mint, new(0, 0, 0), new(3.4f, 68, 42), 1.6f);
            c.Block(cream, new(0.4f, -1, 0), new(1.6f, 70, 44), 0.8f);
        }
        c.Block(mint, new(12, -20, 0), new(60, 5, 38), 2);
        c.Block(cream, new(12, -18.6f, 0), new(58, 1.6f, 40), 0.8f);
        for (var i = 0; i < 3; i++)
            c.Rod(BayFinds.Coal, 0.8f, 0.8f, 0, new(0, -22.8f, i * 8 - 8), new(36, -22.8f, i * 8 - 8));
        c.Ball(mint, new(-38, -38, 0), new Vector3(33, 20, 15));
        c.Ball(mint.Lit(0.08f), new(-42, -36, 8), new Vector3(24, 15, 11));
        for (var i = 0; i < 4; i++)
            c.Block(BayFinds.Coal, new(-34 + i * 5, -38, 18.4f - i * 0.5f), new(1.8f, 10, 2), 0.6f);
        c.Ball(Glaze(new(214, 66, 54)), new(-70, -42, 0), new Vector3(4, 4.4f, 5));
        c.Block(BayFinds.Coal, new(-44, -61, 0), new(28, 9, 22), 4);                     // the saddle is for two
        c.Block(BayFinds.Coal, new(-20, -59, 0), new(26, 8, 20), 4, 3);
        using (c.At(28, -97, 0))
        {
            c.Ball(mint, default, new Vector3(9, 8, 9));
            c.Ball(Steel, new(7, -1, 0), new Vector3(5, 7, 7));
            c.Ball(new(new(255, 240, 200), Grain.None, 1, 0, 0.8f), new(9, -1, 0), new Vector3(4, 5.6f, 5.6f));
            foreach (var side in AnimalParts.Sides)
            {
                c.Rod(Steel, 1.6f, 1.6f, 0, new(-1, -2, 0), new(-6, -5, side * 20));
                c.Rod(BayFinds.Coal, 2.7f, 2.7f, 0, new(-6, -5, side * 19), new(-8, -5, side * 30));
            }
        }
        using (c.At(-46, -17, 0))
        {
            c.Ring(BayFinds.Coal, default, 13, 5);
            c.Ball(cream, default, new Vector3(9, 9, 5));
            c.Ball(Steel, new(0, 0, 4), new Vector3(3, 3, 2));
        }
        c.Cut(mint, "M36 -18C37 -32 45 -41 57 -41C69 -41 79 -32 81 -20L76 -19C73 -29 67 -36 57 -36C48 -36 42 -29 41 -18Z", 12, 1.6f);       // over nothing
        foreach (var z in new[] { -6f, 6 })             // a fork without a wheel
            c.Rod(Steel, 2, 1.6f, 0, new(46, -38, z), new(57, -7, z));
        // The fork ends 7 above the floor with nothing to roll on, so this block, its top at -6,
        // carries it.
        c.Block(Bench, new(54, -3, 0), new(30, 6, 22), 1.2f);
        c.Rod(Steel, 1.6f, 1.6f, 0, new(-4, -22, 12), new(-10, 0, 18));
    });

    /// <summary>Where it belongs on the scooter.</summary>
    public static void DynamoOnItsFork(Clay c)
    {
        // The fork runs from x 46 at -38 to x 57 at -7, which makes about 54.5 at a height of -14.
        // With z 13 the find sits in front of the nearer leg at z 6; move the fork and this has to
        // follow.
        using var place = c.At(54, -14, 13, 0, 0, -18, 2);
        c.Put(BayFinds.Dynamo);
    }

    /// <summary>Nine umbrellas, and one that won't open. 62 high without them.</summary>
    public static Sculpture UmbrellaStand { get; } = new(c =>
    {
        c.Turned(Rust, "M0 0L19 0L22 -8L20 -50L23 -56L0 -56Z", 1);
        // Hollows the stand, so it has to come after the body. It leaves a floor 10 thick and goes
        // up to -60, past the rim at -56, or a skin would close the top.
        c.Turned(Rust.Lit(-0.5f), "M0 -10L17 -10L17.4 -60L0 -60Z", 1, cut: true);
        foreach (var y in new[] { -14f, -44 })
            c.Hoop(Material.Brass, y, 21.4f, 1.2f);
        SKColor[] cloths = [new(70, 96, 150), new(86, 72, 118), new(62, 110, 118), new(110, 62, 92), new(76, 84, 104), new(92, 116, 84), new(62, 78, 128), new(120, 86, 66), new(70, 66, 96)];
        SKColor[] handles = [new(232, 216, 180), new(214, 76, 66), new(64, 146, 150), new(240, 186, 78), new(60, 62, 84)];
        for (var i = 0; i < 9; i++)
        {
            // Steps of 0.7 radians bring the ninth to 5.6, short of the full 6.28, so it doesn't
            // land on the first. Each has a cloth of its own, so a tenth umbrella needs a tenth
            // colour; the five handles repeat.
            var (sin, cos) = MathF.SinCos(i * 0.7f);
            using var leans = c.At(sin * 8, -8, cos * 8, i * 40, 0, sin * -9);
            c.Turned(Cloth(cloths[i]), "M0 0L1 0L4.4 -46L2 -50L0 -50Z", 0.6f);
            // The remainder of 3 makes a handle 0, 4 or 8 longer. Each point after the first gets
            // the same addition, or the hook would lose its shape.
            c.Bend(Glaze(handles[i % handles.Length]), 1.3f, 1.3f, 0, new(0, -48, 0), new(0, -66 - i % 3 * 4, 0), new(4, -71 - i % 3 * 4, 0), new(9, -68 - i % 3 * 4, 0), new(9, -61 - i % 3 * 4, 0));
        }
    });

    /// <summary>Where it stands among them.</summary>
    public static void SpannerInItsStand(Clay c)
    {
        // The foot is 15.3 from the middle, within the wall at 17 and in front of the umbrellas at
        // 8.
        using var place = c.At(3, -16, 15, 0, -7, 7);
        c.Put(BayFinds.Spanner);
    }

    /// <summary>Each guard has one. 11 of them say what is in it. 12 cm high.</summary>
    public static Sculpture LunchBox(int which) => new(c =>
    {
        SKColor[] tins = [new(176, 104, 78), new(96, 134, 160), new(186, 160, 92), new(118, 140, 108)];
        // The remainder repeats four colours, so boxes 3, 7 and 11 look alike, and only the word
        // on the label sets 7 apart. A negative number would fall outside the array and throw.
        var tin = Glaze(tins[which % tins.Length]);
        c.Block(tin, new(0, -5, 0), new(16, 10, 11), 1.6f);
        c.Block(tin.Lit(0.14f), new(0, -10.4f, 0), new(16.8f, 3, 11.8f), 1.2f);
        c.Bend(Steel, 0.6f, 0.6f, 0, new(-4, -11.4f, 0), new(-3.4f, -14, 0), new(3.4f, -14, 0), new(4, -11.4f, 0));
        c.Block(Cloth(new(228, 218, 192)), new(0, -5, 5.6f), new(12, 5, 0.6f), 0.3f);
        c.Raise(Makings.Dark, which == 7 ? "SALAD" : "SOUP", new(0, -5, 5.8f), 3.2f, 0.3f);
    });

    /// <summary>It stands on four feet and doesn't know what is in it. 24 high.</summary>
    public static Sculpture BiscuitTin(bool isOpen) => new(c =>
    {
        c.Turned(Glaze(new(196, 74, 84)), "M0 0L14 0L14 -18L0 -18Z", 1);
        c.Turned(Glaze(new(120, 44, 58)), "M0 -3L12.8 -3L12.8 -20L0 -20Z", 0.6f, cut: true);
        c.Hoop(Material.Brass, -3, 14.2f, 0.7f);
        // Ten flat strips, 7 degrees apart from -31.5 to 31.5, make a curved label. At 15.1 from
        // the middle a step is about 1.85 wide, so strips of 1.96 overlap and leave no gaps.
        for (var i = 0; i < 10; i++)                                 // its label goes round it
            using (c.At(0, -9.6f, 0, i * 7 - 31.5f))
                c.Block(Cloth(new(236, 224, 190)), new(0, 0, 15.1f), new(1.96f, 6, 0.7f), 0.2f, i == 0 ? 0 : 0.3f);
        // Eight letters at the same 7 degrees run from -24.5 to 24.5, one on each strip from 1 to
        // 8, and the outer two stay blank. A longer word needs another start and more strips.
        foreach (var (i, letter) in "BISCUITS".Index())
            using (c.At(0, -9.6f, 0, i * 7 - 24.5f))
                c.Raise(Makings.Dark, letter.ToString(), new(0, 0, 15.4f), 2.5f, 0.3f);
        // The same lid is drawn either way and only its frame changes: beside the tin and tipped
        // by 72 degrees, or on the rim at -18. There its edge, 14.8 against the tin's 14, closes
        // over the outside.
        using var lid = isOpen ? c.At(21, -12, 4, 0, 0, 72) : c.At(0, -18, 0);
        c.Turned(Glaze(new(214, 92, 96)), "M0 0.8L14.8 0.8L14.8 -2.4L0 -4Z", 0.6f);
        c.Ball(Material.Brass, new(0, -5, 0), 1.8f);
    });

    /// <summary>Whoever was on duty has left it, with a black belt that isn't one. It hangs on 0.</summary>
    public static Sculpture GuardsCoat { get; } = new(c =>
    {
        var cloth = new Material(new(88, 104, 152), Grain.Cloth, 1, 1);
        c.Garment(cloth, 4, 0, (new(0, 2, 0), 7, 5), (new(0, 9, 0), 22, 8), (new(0, 34, 1), 21, 9), (new(0, 60, 1), 20, 10), (new(0, 104, 2), 30, 13));
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(cloth.Lit(0.04f), 6.6f, 5.4f, 2, new(side * 19, 11, 0), new(side * 26, 36, 2), new(side * 25, 62, 5));
            c.Rod(Material.Brass, 5.6f, 5.6f, 0, new(side * 25, 59, 5), new(side * 25, 61.4f, 5));
            // An outline is text and can't be multiplied by side, so it is written twice,
            // mirrored. Change both together.
            c.Cut(cloth.Lit(0.12f), side < 0 ? "M-1 4L-13 6L-8 26L0 30Z" : "M1 4L13 6L8 26L0 30Z", 22, 1);
        }
        for (var i = 0; i < 4; i++)
            c.Ball(Material.Brass, new(6, 38 + i * 14, 12), 1.9f);
    });

    /// <summary>It belongs around that coat.</summary>
    public static void Belt(Clay c)
    {
        c.Bend(BayFinds.Coal, 1.9f, 1.9f, 0, new(-21, 60, 4), new(-13, 63, 11), new(0, 64, 13.4f), new(13, 63, 11), new(21, 60, 4));
        // A buckle counts from its lower bar and is 5 high, here 5.5. At 66.4 its middle comes to
        // 63.65, on the strap at 64.
        using (c.At(0, 66.4f, 15, scale: 1.1f))
            BayFinds.Buckle(c);
        c.Bend(BayFinds.Coal, 1.5f, 1.5f, 0, new(3, 64, 15.6f), new(7, 64, 15.6f), new(11, 63.6f, 14.6f));
        BayFinds.Clip(c, BayFinds.Coal, new(11, 63.6f, 14.6f), 20);
    }

    /// <summary>A sock of somebody with large feet. It hangs on 0, 26 long.</summary>
    public static void Sock(Clay c, Material m, Material ring, int side = 1)
    {
        using var hangs = c.At(side * 2.8f, 26, 0, side < 0 ? 180 : 0);
        // The class name matters: without it the call would find this very method, whose side has
        // a default, and would never end.
        Makings.Sock(c, m, ring);
    }

    /// <summary>Guards' socks on a red cable. From left to right, 0 is where it begins.</summary>
    public static Sculpture Line(float wide, bool hasCable, int socks) => new(c =>
    {
        var line = hasCable ? Red : Cloth(new(214, 202, 174));
        // A parabola, 0 at both ends and lowest in the middle, where it sags by a fifteenth of the
        // width: 4 for 60, 16 for 240. The socks are placed by it as well, so they stay on the
        // line when it changes.
        Vector3 On(float at) => new(at * wide, 16 * at * (1 - at) * wide / 60, 0);
        c.Bend(line, hasCable ? 1.1f : 0.7f, hasCable ? 1.1f : 0.7f, 0, [.. Enumerable.Range(0, 11).Select(i => On(i / 10f))]);
        SKColor[] wools = [new(206, 196, 210), new(222, 158, 92), new(120, 156, 190), new(196, 108, 116), new(150, 172, 120)];
        for (var i = 0; i < socks; i++)
        {
            // The 0.7 and 0.4 keep the row centred and off the ends. Five socks go from 0.7 / 5.4
            // = 0.13 to 4.7 / 5.4 = 0.87, and a single one hangs at 0.5.
            var at = On((i + 0.7f) / (socks + 0.4f));
            // Remainders look like disorder but are the same at each drawing: the first five turn
            // by -12, -5, 2, 9 and 16 degrees.
            using var hangs = c.At(at.X, at.Y, 0, i * 37 % 30 - 12, 0, i * 23 % 9 - 4);
            c.Block(Cloth(new(222, 178, 112)), new(0, -0.6f, 1.4f), new(1.8f, 7, 2), 0.4f);
            Sock(c, new(wools[i % 5], Grain.Cloth, 1, 1), new(wools[(i + 2) % 5], Grain.Cloth, 1, 1));
        }
    });

    /// <summary>A workbench with one drawer, 92 high and 150 wide.</summary>
    public static Fitted WorkBench { get; } = new(c =>
    {
        // Planks of 15 at steps of 15.4 leave a line of 0.4 between them. Their undersides are at
        // -86, where the legs end, so a change of height concerns both.
        for (var i = 0; i < 4; i++)
            c.Block(Bench.Lit(i % 2 * 0.06f), new(0, -89, i * 15.4f - 23), new(156, 6, 15), 1.2f);
        foreach (var side in AnimalParts.Sides)
            foreach (var z in new[] { -24f, 24 })
                c.Block(Bench.Lit(-0.12f), new(side * 68, -43, z), new(9, 86, 9), 1.4f);
        c.Block(Bench.Lit(-0.12f), new(0, -16, 0), new(140, 5, 48), 1.2f);
    }, (c, open) => c.Drawer(Bench.Lit(0.08f), new(-22, -74, 30), 74, 20, 44, open * 0.5f));

    /// <summary>The ramp's door is as wide as a truck. Its foot is at 0, and it is 300 wide.</summary>
    public static Sculpture RampDoor(float high) => new(c =>
    {
        // Slats are added while they begin below high, so the door is rounded up to whole ones:
        // 100 gives six, with the top at 114, and 190 gives exactly ten. At 0 or less there are no
        // slats, only the foot and the handle.
        for (var i = 0; i * 19 < high; i++)
        {
            c.Block(Steel.Of(new(118, 134, 158)).Lit(i % 2 * 0.06f), new(0, -10 - i * 19, 0), new(300, 18, 5), 2.4f);
            c.Rod(Steel.Of(new(96, 110, 134)), 2, 2, 0, new(-150, -1 - i * 19, 3), new(150, -1 - i * 19, 3));
        }
        c.Block(BayFinds.Coal, new(0, -3, 3), new(300, 6, 7), 1.6f);
        foreach (var x in new[] { -60f, 60 })
            c.Bend(Material.Brass, 2.2f, 2.2f, 0, new(x - 14, -24, 4), new(x - 12, -24, 10), new(x + 12, -24, 10), new(x + 14, -24, 4));
    });

    /// <summary>Dark blue, with a horn of brass. 13 high.</summary>
    public static Sculpture PostmansCap { get; } = new(c =>
    {
        c.Turned(Cap, "M0 0L9 0L9 -4L12 -8L0 -10.6Z", 0.8f);
        c.Hoop(BayFinds.Cherry, -2.4f, 9.1f, 0.9f);
        c.Ball(BayFinds.Coal, new(0, -0.4f, 9), new Vector3(7.4f, 0.9f, 5));
        c.Ring(Material.Brass, new(0, -5.6f, 10.2f), 1.7f, 0.5f);
        c.Rod(Material.Brass, 0.4f, 1.1f, 0, new(-1, -7, 10.2f), new(3.6f, -7.6f, 10));
    });

    /// <summary>Dorric's bicycle on its stand: one pedal, no chain, no lamp, and a cap that he has always denied.</summary>
    public static Sculpture Bicycle { get; } = new(c =>
    {
        // These count from the floor, before the bicycle is lifted, so Stand is added by hand: the
        // legs meet at -33 - 9 = -42.
        foreach (var side in AnimalParts.Sides)
            c.Rod(Steel, 2, 2, 0, new(-52, -33 - Stand, side * 5), new(-68, 0, side * 20), new(-36, 0, side * 20), new(-52, -33 - Stand, side * 5));
        c.Block(Bench, new(54, -Stand / 2, 0), new(30, Stand, 26), 1);
        // From here on all is 9 higher. SecondPedal, ChainOnIt and LampOnIt add Stand themselves,
        // so they belong in the frame of the whole sculpture; in a lifted one they would be 9 too
        // high.
        using var up = c.At(0, -Stand, 0);
        using (c.At(-52, -76, 14, 14, -14, -6))
            c.Put(PostmansCap);
        c.Put(DorricsBicycle.Whole);
        var at = DorricsBicycle.LampAt;
        c.Rod(Steel, 1.4f, 1.4f, 0, new(38, -85, 0), new(at.X - 9, at.Y, 0));
        c.Ring(Steel, new(at.X - 5, at.Y, 0), 4.4f, 1.2f);
    });

    /// <summary>How high the stand lifts it.</summary>
    public const float Stand = 9;

    /// <summary>
    /// The arm starts at (-6, -30), the point that the front of the chain goes round, so the two
    /// have to move together.
    /// </summary>
    public static void SecondPedal(Clay c)
    {
        using var up = c.At(0, -Stand, 0);
        c.Rod(Steel, 1.3f, 1.3f, 0, new(-6, -30, 7), new(-14, -45, 9));
        using var foot = c.At(-14, -42, 16, scale: 0.76f);
        c.Put(Finds.Pedal);
    }

    /// <summary>
    /// The last point repeats the first, which closes the loop. It goes round (-6, -30) at a
    /// distance of 10 and round (-50, -33) at 5, wide in front and narrow behind.
    /// </summary>
    public static void ChainOnIt(Clay c)
    {
        using var up = c.At(0, -Stand, 0);
        c.Chain(Steel.Lit(-0.1f), 1.5f, new(-50, -38, 6), new(-6, -40, 6), new(2, -36, 6), new(4, -30, 6), new(2, -24, 6), new(-6, -20, 6), new(-50, -28, 6), new(-55, -33, 6), new(-50, -38, 6));
    }

    /// <summary>
    /// LampAt is measured on the bicycle before it is lifted. Without Stand the lamp would hang 9
    /// below the bracket that Bicycle draws for it.
    /// </summary>
    public static void LampOnIt(Clay c, bool isLit)
    {
        var at = DorricsBicycle.LampAt;
        using var place = c.At(at.X, at.Y - Stand, 2, -16, scale: 1.3f);
        c.Put(DorricsBicycle.Lamp(isLit));
    }

    /// <summary>Two poles for eyes, and a needle that hangs down. 20 high.</summary>
    public static Sculpture Battery { get; } = new(c =>
    {
        c.Block(BayFinds.Tin, new(0, -9, 0), new(34, 18, 22), 2.4f);
        c.Block(Makings.Dark.Lit(0.1f), new(0, -18.6f, 0), new(32, 3, 20), 1);
        // Red is at -1 and black at 1, as in BayFinds.CableOfIt, so each cable comes out on the
        // side of its own pole.
        foreach (var (side, m) in new[] { (-1, Red), (1, BayFinds.Coal) })
        {
            c.Rod(Steel, 2.2f, 2, 0, new(side * 11, -19, 2), new(side * 11, -24, 2));
            c.Ball(m, new(side * 11, -24, 2), new Vector3(3.4f, 2, 3.4f));
        }
        using var face = c.At(0, -10, 11.2f);
        c.Ball(BayFinds.China, default, new Vector3(11, 7, 1));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Makings.Dark, new(side * 4, -2, 0.9f), new Vector3(1.1f, 1.5f, 0.5f));
            c.Rod(Makings.Dark, 0.4f, 0.4f, 0, new(side * 2.4f, -5, 0.7f), new(side * 5.8f, -4, 0.7f));
        }
        // Down is positive, so ends at 4 and a middle at 2 make a mouth that droops.
        c.Bend(Makings.Dark, 0.5f, 0.5f, 0, new(-3.6f, 4, 0.9f), new(0, 2, 1.1f), new(3.6f, 4, 0.9f));
        c.Rod(Red, 0.6f, 0.4f, 0, new(0, 1, 1.3f), new(-7.4f, 3.4f, 1));
    });

    /// <summary>He has been looked for in a garden since spring. 33 high.</summary>
    public static Sculpture Gnome { get; } = new(c =>
    {
        c.Turned(Glaze(new(72, 110, 176)), "M0 0L7 0L8 -6L5 -14L0 -14Z", 1);
        c.Ball(Glaze(new(236, 186, 156)), new(0, -17, 0), 5);
        c.Ball(Makings.White, new(0, -13.6f, 2.6f), new Vector3(5, 5.4f, 3.4f), join: 1);
        c.Ball(Glaze(new(236, 166, 146)), new(0, -17, 4.8f), 1.5f);
        // The brim at -19 passes just over the eyes, whose tops are at -18.2 - 0.6 = -18.8. A
        // lower hat would cover them.
        c.Turned(Glaze(new(206, 64, 58)), "M0 -19L6 -19L3 -27L0 -33Z", 0.8f);
        foreach (var side in AnimalParts.Sides)
            c.Ball(Makings.Dark, new(side * 2.2f, -18.2f, 4.2f), 0.6f);
        c.Knitted(_ => Cloth(new(240, 190, 80)), Cloth(new(240, 190, 80)), new(-5, -12, 1), new(0, -11, 5.4f), new(5, -12, 2));
    });

    /// <summary>An open crate, 62 wide and 36 high.</summary>
    public static Sculpture ToolCrate { get; } = new(c =>
    {
        for (var i = 0; i < 3; i++)
            foreach (var side in AnimalParts.Sides)
                c.Block(Bench.Lit(i % 2 * 0.08f), new(0, -7 - i * 11, side * 17), new(62, 10, 3), 0.8f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Bench.Lit(-0.1f), new(side * 30, -18, 0), new(3, 36, 36), 0.8f);
            // The factor puts the posts at z 18.36, so they stand out past the boards, which end
            // at 18.5.
            foreach (var z in new[] { -17f, 17 })
                c.Block(Bench.Lit(-0.16f), new(side * 27, -18, z * 1.08f), new(6, 36, 3), 0.8f);
        }
        c.Block(Bench.Lit(-0.3f), new(0, -2, 0), new(60, 3, 34), 0.6f);
    });
}
