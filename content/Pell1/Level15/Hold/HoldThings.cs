/*
 * Shapes the small things of the hold: crates of quiet cargo, the flat signs of their fields, a
 * rocket and a captain's cap. ColourOf ties a crate to its field, since Crate takes the rim from
 * it and Field takes both its shades from it. Crate builds the box, then opens a frame on the
 * straw and lets Stuff fill it. The standing models have their foot at y 0 and grow towards
 * negative y, so they can be put straight onto a floor or shelf.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>What a ship carries that wants to make no noise.</summary>
internal enum Cargo { Feathers, Wool, Slippers, Pillows }

/// <summary>What can be taken in the hold, in centimetres.</summary>
internal static class HoldThings
{
    private static readonly Material Gold = LibraryThings.Gold, Signal = Glaze(new(206, 44, 38));

    /// <summary>As small as a mug, and packed like a large one.</summary>
    public static Sculpture ToyCrate { get; } = Crate(Cargo.Slippers);

    /// <summary>Each kind has its colour: on the rim of its crate, and on the field where it belongs.</summary>
    public static SKColor ColourOf(Cargo cargo) => cargo switch { Cargo.Feathers => new(206, 214, 214), Cargo.Wool => new(206, 84, 70), Cargo.Slippers => new(66, 140, 156), _ => new(160, 126, 196) };

    /// <summary>
    /// Built from the bottom up: floor to -1.2, two rows of boards to about -7, and the coloured
    /// rim from -7.2 to -8.4. The height of a board is 2.7 at steps of 3, which leaves a gap of 0.3
    /// between the rows.
    /// </summary>
    public static Sculpture Crate(Cargo cargo) => new(c =>
    {
        var (wood, rim) = (Oak.Lit(0.2f), Glaze(ColourOf(cargo)));
        c.Block(wood, new(0, -0.6f, 0), new(10.6f, 1.2f, 10.6f), 0.3f);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 2; i++)
            {
                c.Block(wood.Lit(i * 0.06f), new(side * 5, -2.6f - i * 3, 0), new(1, 2.7f, 11), 0.3f);
                c.Block(wood.Lit(i * 0.06f - 0.03f), new(0, -2.6f - i * 3, side * 5), new(11, 2.7f, 1), 0.3f);
            }
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
                c.Block(wood.Lit(-0.1f), new(x * 5.2f, -3.6f, z * 5.2f), new(1.5f, 7, 1.5f), 0.3f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(rim, new(side * 5.2f, -7.8f, 0), new(1.7f, 1.2f, 12), 0.4f);
            c.Block(rim, new(0, -7.8f, side * 5.2f), new(12, 1.2f, 1.7f), 0.4f);
        }
        // The straw reaches up to -5.9 and the frame for the cargo starts at -5.8, so what lies on
        // top sinks in a little and does not float.
        c.Block(Cloth(Straw), new(0, -4.4f, 0), new(9, 3, 9), 0.8f);
        using var top = c.At(0, -5.8f, 0);
        Stuff(c, cargo);
    });

    /// <summary>The sign of a field: cut out of one colour, and flat.</summary>
    public static void Field(Clay c, Cargo cargo)
    {
        var (ground, sign) = (Glaze(ColourOf(cargo).Lit(-0.3f)), Glaze(ColourOf(cargo).Lit(0.16f)));
        c.Block(ground, new(0, 0, 0), new(12.8f, 0.8f, 12.8f), 0.8f);
        // The signs are drawn upright in x and y, and this frame tips them flat onto the tile,
        // whose upper face is at -0.4. Inside it z is the height above the tile, so details in the
        // ground's colour need a z of about 0.3 or more to show on top of the sign.
        using var up = c.At(0, -0.5f, 0, nod: -90);
        switch (cargo)
        {
            case Cargo.Feathers:
                using (c.At(0, 0, 0, roll: 34))
                {
                    c.Cut(sign, "M0 4C-3 2 -2.6 -3 0 -5C2.6 -3 3 2 0 4Z", 0.5f, 0.1f);
                    c.Rod(ground, 0.24f, 0.24f, 0, new(0, 4, 0.3f), new(0, -3.4f, 0.3f));
                    c.Rod(sign, 0.3f, 0.3f, 0, new(0, 3.6f, 0), new(0, 5.4f, 0));
                }
                break;
            case Cargo.Wool:
                c.Ball(sign, default, new Vector3(4.2f, 4.2f, 0.4f));
                // Three strands in the ground's colour, at 0.4 to 0.5 so that they lie on the
                // flattened ball, which is 0.4 high in its middle.
                foreach (var y in new[] { -1.8f, 0, 1.8f })
                    c.Bend(ground, 0.26f, 0.26f, 0, new(-3.4f, y + 0.8f, 0.4f), new(0, y - 0.5f, 0.5f), new(3.4f, y + 0.8f, 0.4f));
                c.Bend(sign, 0.34f, 0.3f, 0, new(3, 3, 0), new(4.4f, 4.6f, 0), new(5.4f, 4, 0));
                break;
            case Cargo.Slippers:
                foreach (var side in new[] { -1, 1 })
                    using (c.At(side * 2.5f, 0, 0, roll: side * 5))
                    {
                        c.Cut(sign, "M0 -5C2.4 -5 2.2 -1 1.7 0.6C2.2 4.6 1.4 5 0 5C-1.4 5 -2.2 4.6 -1.7 0.6C-2.2 -1 -2.4 -5 0 -5Z", 0.5f, 0.1f);
                        c.Ball(ground, new(0, 1.8f, 0.3f), new Vector3(1, 2.2f, 0.3f));
                    }
                break;
            // Pillows come here, and so would a value outside the enum. ColourOf and Stuff end the
            // same way, so a new cargo needs a case in all three or it will look like pillows.
            default:
                c.Cut(sign, "M-4.8 -3.6C-2 -2.8 2 -2.8 4.8 -3.6C4 -1.4 4 1.4 4.8 3.6C2 2.8 -2 2.8 -4.8 3.6C-4 1.4 -4 -1.4 -4.8 -3.6Z", 0.5f, 0.1f);
                c.Ball(ground, new(0, 0, 0.3f), new Vector3(0.7f, 0.7f, 0.3f));
                break;
        }
    }

    /// <summary>What lies on top of a crate, about 8 wide.</summary>
    public static void Stuff(Clay c, Cargo cargo)
    {
        switch (cargo)
        {
            case Cargo.Feathers:
                // Index gives the position along with the turn: three feathers fan out at -50, 0
                // and 46, each 0.5 higher than the last so that they do not cut into each other.
                foreach (var (i, turn) in new[] { -50f, 0, 46 }.Index())
                    using (c.At(0, -0.6f - i * 0.5f, 0, turn, -90))
                    {
                        c.Cut(Cloth(new(232, 236, 236)).Lit(i * 0.03f - 0.05f), "M0 4.4C-2.2 2 -2 -3 0 -4.8C2 -3 2.2 2 0 4.4Z", 0.8f, 0.3f);
                        c.Rod(Cloth(new(170, 180, 186)), 0.24f, 0.16f, 0, new(0, 5.4f, 0.5f), new(0, -4, 0.5f));
                    }
                break;
            case Cargo.Wool:
                // The ball's radius of 3.7 is more than its height of 2.6, so it sits 1.1 deep in
                // the straw. The rings of 3.6 with a thread of 0.36 stand out of its surface.
                c.Ball(Cloth(new(214, 96, 84)), new(0, -2.6f, 0), 3.7f);
                for (var i = 0; i < 5; i++)
                    using (c.At(0, -2.6f, 0, i * 37, 24 + i * 30))
                        c.Ring(Cloth(new(214, 96, 84)).Lit(0.12f), default, 3.6f, 0.36f);
                break;
            case Cargo.Slippers:
                foreach (var side in new[] { -1, 1 })
                    using (c.At(side * 2, 0, side * 0.4f, 90 + side * 8))
                        LibraryFurniture.Slipper(c, new(88, 150, 160), 0.36f);
                break;
            default:
                // Two pillows, turned by -8 and 22. They are 1.8 thick but only 1.7 apart, so the
                // upper one presses 0.1 into the lower.
                foreach (var (i, colour) in new SKColor[] { new(206, 186, 224), new(236, 206, 120) }.Index())
                    using (c.At(0, -1 - i * 1.7f, 0, i * 30 - 8))
                    {
                        c.Block(Cloth(colour), default, new(7.8f, 1.8f, 6.2f), 0.85f);
                        foreach (var x in new[] { -1, 1 })
                            foreach (var z in new[] { -1, 1 })
                                c.Ball(Cloth(colour).Lit(-0.2f), new(x * 3.9f, 0, z * 3.1f), 0.5f);
                    }
                break;
        }
    }

    /// <summary>For people in need, and for who wants to see a reef.</summary>
    public static Sculpture Rocket { get; } = new(c =>
    {
        // The stick reaches the ground and the body begins only at -13, so the rocket stands on
        // its stick, which runs behind it at z -4.
        c.Rod(Oak, 0.9f, 0.9f, 0, new(0, 0, -4), new(0, -30, -4));
        c.Turned(Steel, "M0 -13L3 -13L3.8 -10.4L0 -10.4Z", 0.2f);
        // Each profile is half an outline, with x as the radius, turned about the upright axis.
        // From here up every piece begins a little below the end of the one before, such as -33.6
        // after -34, so no gap opens between them.
        c.Turned(Signal, "M0 -13L4.4 -13L4.4 -34L0 -34Z", 0.4f);
        // A nose like a party hat.
        c.Turned(Glaze(Cream), "M0 -33.6L5.4 -33.6L3.5 -36.4L0 -36.4Z", 0.2f);
        c.Turned(Glaze(new(70, 118, 176)), "M0 -36.2L3.6 -36.2L1.8 -39.2L0 -39.2Z", 0.1f);
        c.Turned(Glaze(Cream), "M0 -39L1.9 -39L0.2 -42.4L0 -42.4Z", 0.1f);
        foreach (var y in new[] { -32.6f, -14.6f })
            c.Hoop(Gold, y, 4.5f, 0.6f);
        // Fins at 60, 180 and 300, so that none points straight to the front or to the back, where
        // the stick is.
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, i * 120 + 60))
                c.Cut(Signal.Lit(-0.14f), "M4 -20L9 -12.6L9 -9.6L4 -13.4Z", 0.9f, 0.3f);
        // The sign lies at z 4.6, just outside the body's radius of 4.4; its three cords run from
        // the canopy to one point 3.6 below.
        using var sign = c.At(0, -23.6f, 4.6f);                                                               // it comes down slowly
        c.Cut(Glaze(Cream), "M-3 0C-3 -4 3 -4 3 0L1.5 -0.8L0 0L-1.5 -0.8Z", 0.6f, 0.1f);
        foreach (var x in new[] { -2.6f, 0, 2.6f })
            c.Rod(Glaze(Cream), 0.2f, 0.2f, 0, new(x, 0, 0), new(0, 3.6f, 0));
    });

    /// <summary>As the brass captain on deck wears it.</summary>
    public static Sculpture Cap { get; } = new(c =>
    {
        c.Turned(Glaze(new(40, 62, 104)), "M0 0L7.6 0L7.6 -3.4L0 -3.4Z", 0.4f);
        // The crown reaches down to -2 and so overlaps the band, which ends at -3.4. Peak and
        // badge lie towards positive z, the front of the cap.
        c.Ball(Glaze(new(232, 226, 210)), new(0, -5, 0), new Vector3(9.4f, 3, 9));
        c.Ball(Dark, new(0, -0.2f, 6.4f), new Vector3(6.4f, 0.9f, 4.2f));
        c.Ball(Gold, new(0, -3, 7.8f), new Vector3(1.9f, 1.9f, 0.9f));
        c.Hoop(Gold, -0.9f, 7.6f, 0.5f);
    });
}
