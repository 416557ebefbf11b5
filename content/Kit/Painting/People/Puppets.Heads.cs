/*
 * Models hair, hats and what else is worn on a head, in the head's own coordinates: y grows
 * downwards and z towards the viewer. Looks such as Plaits or WideHat begin with ShortHair,
 * directly or through another look, add strands, and build a hat in a frame that Jump raises. The
 * skin must be there first, since some of them colour it or probe it with Skin. PuppetFace.Make
 * measures what its dress action adds and places brows and mouth by it, so a change over forehead
 * or upper lip can move those too.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.PuppetClothes;

namespace BrindleCove.Content.Kit;

/// <summary>Hair, hats and faces. The middle of a head is 0, its crown is at -15 and its chin at 14.</summary>
public static partial class Puppets
{
    /// <summary>
    /// Hair shares the grain of wood and its other settings; only the colour differs from head to
    /// head.
    /// </summary>
    private static Material Hairy(byte red, byte green, byte blue) => new(new(red, green, blue), Grain.Wood, 1, 0.8f);

    /// <summary>Hair that lies close, down to the ears or lower.</summary>
    private static void ShortHair(Clay c, Material hair, float low = 0)
    {
        // A little larger than the skull but set further back: it reaches 13 to the side, where
        // the skull has 12.6, yet only 9.2 to the front, so the face stays free.
        c.Ball(hair, new(0, -4.4f, -2.8f), new Vector3(13, 12.4f, 12));
        // This ball covers the nape down to 12 + low, so a low of 4 reaches 16, below the chin.
        c.Ball(hair, new(0, 2 + low, -5), new Vector3(12, 10, 8.8f), 3);
    }

    /// <summary>Evenly over a ball, without its face.</summary>
    private static IEnumerable<(int Number, Vector3 Way)> AllOver(int count, float low, float brow = -0.56f)
    {
        for (var i = 0; i < count; i++)
        {
            // y falls evenly from 1 at the crown towards low, while each point turns 2.4 radians
            // further, close to the golden angle, so that no rows form. For 64 points down to -0.5
            // one step is about 0.023. low must not be less than -1, or the root below has no
            // value.
            var (y, (sin, cos)) = (1 - i * (1 - low) / count, MathF.SinCos(i * 2.4f));
            var flat = MathF.Sqrt(1 - y * y);
            // Drops what looks forward by 0.2 or more and is not above brow. The numbers of the
            // dropped points are missing from the result, so callers may use them for shade or
            // length but not as a count.
            if (cos * flat < 0.2f || -y < brow)
                yield return (i, new(sin * flat, -y, cos * flat));
        }
    }

    /// <summary>
    /// wide is how far the tips reach, and up lifts them: 3.4 puts them at 2.6, while -2 lets them
    /// hang to 8. PuppetFace probes the point 2.4, 8.6 and moves the mouth down by 2 if hair covers
    /// it, so the thick inner part matters for more than looks.
    /// </summary>
    private static void Moustache(Clay c, Material hair, float wide, float up)
    {
        foreach (var side in Sides)
            c.Bend(hair, 1.8f, 0.5f, 0, new(side * 0.8f, 6.6f, 13.4f), new(side * 4.4f, 8, 13),
                new(side * wide, 7.4f - up * 0.4f, 11), new(side * (wide + 1.4f), 6 - up, 11));
    }

    /// <summary>The upper part of a cook's hat, like a cloud.</summary>
    private static void Puffs(Clay c, Vector3 middle, float wide, float size)
    {
        c.Ball(Linen, middle, new Vector3(wide, size, wide));
        for (var i = 0; i < 9; i++)
        {
            // Nine balls stand 40 degrees apart around the rim. Height changes with every second
            // and size with every third, 0.8, 0.88 and 0.96, so that the edge looks uneven but is
            // the same each time.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9 + 0.3f);
            c.Ball(Linen, middle + new Vector3(sin * wide, i % 2 * 1.6f, cos * wide), size * (0.8f + i % 3 * 0.08f), 1.6f);
        }
        // Minus is upwards here: a narrower ball closes the top, at 1.4 times size above the
        // middle.
        c.Ball(Linen, middle - new Vector3(0, size * 0.7f, 0), new Vector3(wide * 0.9f, size * 0.7f, wide * 0.9f), 2);
    }

    /// <summary>From forehead and temples up to a bun.</summary>
    public static void CombedUp(Clay c, Material hair)
    {
        // The strands span 1.8 radians to either side, slightly more than a quarter turn, so the
        // outermost start just behind the temples. They all run together near 0, -17, -4, and
        // whoever calls this needs something there to cover the ends.
        for (var i = -9; i <= 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.2f);
            c.Bend(hair.Lit(i % 2 * 0.06f), 1.4f, 1.7f, 0.35f, new(sin * 12, -0.6f - cos * 9.4f, cos * 8.2f - 0.4f),
                new(sin * 10.9f, -11 - cos * 2.4f, cos * 5 - 1), new(sin * 3.4f, -17, -4));
        }
    }

    /// <param name="size">1 is as large as Velmira's.</param>
    public static void Bun(Clay c, Material hair, Vector3 at, float size)
    {
        using var place = c.At(at.X, at.Y, at.Z, scale: size);
        // The strands below lie on this ball and wind from its top down to one side. The frame
        // scales both, so they keep together at any size.
        c.Ball(hair, default, new Vector3(6.4f, 5.8f, 6.4f));
        for (var i = 0; i < 11; i++)
            using (c.At(0, 0, 0, i * 360f / 11))
                c.Bend(hair.Lit(i % 2 * 0.07f), 1.2f, 1.2f, 0.3f, new(0, -5.4f, 2.2f), new(2.6f, -3.4f, 4.8f),
                    new(4.9f, 0.4f, 4.1f), new(5, 4, 1.4f));
    }

    private static void Curls(Clay c, Puppet her)
    {
        ShortHair(c, her.Hair, 2);
        // The points are spread over an ellipsoid larger than the short hair beneath, which fills
        // the gaps between the curls.
        foreach (var (i, way) in AllOver(64, -0.5f))
            using (c.Along(new Vector3(0, -4, -3) + way * new Vector3(19, 16.6f, 15.4f),
                Vector3.Cross(way, new(0.3f, 0.2f, 0.9f)), way))
            {
                // A ball 3 further in closes the hole of the ring, and is darker by 0.1 to give it
                // depth.
                c.Ball(her.Hair.Lit(i % 3 * 0.07f - 0.1f), new(0, 0, -3), 4);
                c.Ring(her.Hair.Lit(i % 3 * 0.07f), default, 2.7f, 1.9f);
            }
        foreach (var side in Sides)
            c.Ball(Brass, new(side * 13.6f, 6.6f, 1.4f), 1.3f);
    }

    private static void FeatherHat(Clay c, Puppet him)
    {
        ShortHair(c, him.Hair, 1);
        // Sideburns: three strands on each side, one behind the other, from under the hat to the
        // jaw.
        foreach (var side in Sides)
            for (var i = 0; i < 3; i++)
                c.Bend(him.Hair.Lit(i % 2 * 0.06f), 1.7f, 0.8f, i == 0 ? 0
                    : 0.5f, new(side * 11.4f, -6, 5.4f - i * 1.8f), new(side * 11.3f, 0, 5.2f - i * 1.6f),
                    new(side * 10.7f, 5.4f - i, 5.4f - i * 1.4f));
        // Greyish colour on the skin itself makes stubble around the chin, without any shape of
        // its own.
        c.Blush(him.Skin, new(128, 112, 106, 230), new(0, 14, 8), 10);
        var felt = Chestnut.Lit(-0.3f);
        // All parts of the hat share this frame, so tilt and jump move them together. In the
        // outlines x is the distance from the axis and minus y is up.
        using (c.At(0, -8.4f - him.Jump, -1, 0, -7, 5))
        {
            c.Turned(felt, "M0 0.4C12 0.4 18 -0.6 25 -4L25 -5.4C18 -2.6 12 -2 0 -2Z", 0.6f);
            c.Turned(felt, "M0 0L13.6 0L12.6 -11C11 -16 6 -15 0 -12Z", 0.8f, 1);
            c.Turned(Candle, "M0 -1.4L14 -1.4L13.7 -5L0 -5Z", 0.3f);
            // Nested in the frame of the hat, so the feather stays in the band when the hat flies
            // up.
            using (c.At(12, -4, 5, 14, 0, 34))
            {
                c.Cut(Candle.Lit(0.1f), "M0 0C7 -6 10 -20 3 -36C-6 -26 -7 -8 0 0Z", 1.4f, 0.6f);
                c.Bend(Chestnut, 0.6f, 0.3f, 0, new(0, 3, 0.6f), new(1.4f, -16, 0.9f), new(2.6f, -32, 0.7f));
            }
        }
    }

    private static void LanternCap(Clay c, Puppet him)
    {
        ShortHair(c, him.Hair);
        // Skull has already painted the cheeks with a radius of 5; the plain skin colour goes over
        // the same place with 7 and hides that.
        foreach (var side in Sides)
            c.Blush(him.Skin, him.Skin.Color, new(side * 7.2f, 4.4f, 12), 7);          // he never blushes
        // A beard from ear to ear: 6 * 0.25 is 1.5 radians to either side. It starts at 11.6 below
        // the mouth and at 0.2 beside the ears, and its tips rise from 21 to 11.4.
        for (var i = -6; i <= 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.25f);
            c.Bend(him.Hair.Lit(i % 2 * 0.08f), 2.2f, 1, i == -6 ? 0 : 0.6f,
                new(sin * 12.4f, 11.6f - MathF.Abs(i) * 1.9f, cos * 9.6f),
                new(sin * 11.4f, 15.4f - MathF.Abs(i) * 1.5f, cos * 10), new(sin * 8, 21 - MathF.Abs(i) * 1.6f, cos * 8));
        }
        foreach (var side in Sides)
            c.Rod(him.Hair.Lit(-0.2f), 1, 0.7f, 0, new(side * 2.6f, -4.6f, 13), new(side * 8.4f, -5.6f, 11));
        using (c.At(0, -7.4f - him.Jump, -0.6f, 0, -4))
        {
            c.Turned(Slate, "M0 0L14 0L13 -19L0 -19Z", 0.5f);
            c.Turned(Slate, "M0 -18L15.6 -18L15.6 -20.6C12 -24 6 -27 0 -28Z", 0.5f);
            c.Turned(Brass, "M0 -1.6L14.6 -1.6L14.6 -3.4L0 -3.4Z", 0.3f);
            c.Ball(Brass, new(0, -28.6f, 0), 1.7f);
            c.Ball(Black, new(0, 0.6f, 12), new Vector3(11.4f, 1.3f, 8));
            c.Ball(Brass, new(0, -10.6f, 12.8f), new Vector3(4.2f, 4.2f, 1.2f));
            // The glass sits 1 further forward than the brass behind it and is smaller, so it
            // stands out of it and leaves a rim.
            c.Ball(Glass.Of(new(140, 240, 170)) with { Glow = 0.4f }, new(0, -10.6f, 13.8f), new Vector3(3, 3, 1.2f));
        }
    }

    /// <summary>Up from the temples, and down behind the ears, which show their rings.</summary>
    public static void BehindTheEars(Clay c, Puppet her)
    {
        // The rings come before the hair, because Skin has to find the ear and not a strand lying
        // over it. The ball is moved out by 0.6 but has a radius of 1.3, so it stays sunk into the
        // lobe.
        foreach (var side in Sides)
            c.Ball(Brass, c.Skin(new(0, 6.6f, 0), new(side, 0, 0)) + new Vector3(side * 0.6f, 0, 0), 1.3f);
        ShortHair(c, her.Hair, 3);
        foreach (var side in Sides)
            for (var i = 0; i < 4; i++)
                c.Bend(her.Hair.Lit(i % 2 * 0.06f), 2, 1.3f, i == 0 ? 0 : 0.5f, new(side * 11.4f, -7, -1 - i * 2.4f),
                    new(side * 13.6f, 1, -4 - i * 2.2f), new(side * 12, 10.4f, -5.4f - i * 1.6f));
    }

    private static void WideHat(Clay c, Puppet her)
    {
        BehindTheEars(c, her);
        // These strands rise from the temples to y -10, which is under the crown of the hat, so
        // that no bare skin shows between hair and brim.
        foreach (var side in Sides)
            for (var i = 0; i < 4; i++)
                c.Rod(her.Hair.Lit(i % 2 * 0.06f), 1.2f, 1.5f, i == 0 ? 0 : 0.35f, new(side * (11.8f - i * 0.9f), -2.2f - i * 1.5f, 1.4f + i * 1.7f),
                    new(side * (11.4f - i * 0.9f), -10, 0.4f + i * 1.7f));
        using (c.At(0, -8.6f - her.Jump, -0.4f, 0, -5, -4))
        {
            var felt = Violet.Lit(-0.3f);
            // The brim is a thin turned profile out to 33; its edge dips to 2 and so hangs a
            // little lower than the middle.
            c.Turned(felt, "M0 0C14 0 24 -2 33 2L33 0.6C25 -4 14 -2.6 0 -2.6Z", 0.6f);
            c.Turned(felt, "M0 0L13.4 0C13.4 -8 10 -12 0 -12Z", 0.8f, 1);
            c.Turned(Rose.Lit(0.3f), "M0 -1.4L13.8 -1.4L13.6 -4.6L0 -4.6Z", 0.3f);
            c.Rod(Glass, 0.9f, 0.9f, 0, new(10, -3, 9.6f), new(12.8f, -15, 10.4f));          // a thermometer
            c.Ball(Wine, new(13, -16, 10.5f), 1.5f);
        }
    }

    private static void WildHair(Clay c, Puppet him)
    {
        ShortHair(c, him.Hair);
        // A low of -0.3 keeps the tufts off the neck, and the higher brow of -0.6 leaves more of
        // the forehead free than usual.
        foreach (var (i, way) in AllOver(90, -0.3f, -0.6f))
        {
            if (way is { Y: > -0.14f, Z: > -0.56f })
                continue;           // from the side it would look like a long nose
            // The root lies inside the head, so no end shows. i * 7 % 5 goes through 0, 2, 4, 1,
            // 3, which gives lengths from 8 to 16 that look random but are the same each time.
            var (root, length) = (new Vector3(0, -4, -2) + way * 10.6f, 8 + i * 7 % 5 * 2f);
            // Sine and cosine of the number scatter the tips; -3.4 bends them all upwards.
            var sweep = new Vector3(MathF.Sin(i * 5) * 3, -3.4f, MathF.Cos(i * 3) * 2);
            c.Bend(him.Hair.Lit(i % 4 * 0.08f - 0.08f), 2.5f, 0.4f, 0.7f, root, root + way * length * 0.6f,
                root + way * length + sweep);
        }
        // Two hoops make the strap around the forehead, on which the goggles below sit.
        c.Garment(Leather, 0, 0, (new(0, -9.6f, -1.4f), 13.2f, 13.2f), (new(0, -6.8f, -1.4f), 13.6f, 13.6f));
        foreach (var side in Sides)
            using (c.At(side * 5.2f, -9.6f, 12, side * 18, -22))
            {
                c.Ring(Brass, default, 4.4f, 1.2f);
                c.Ball(Glass, default, new Vector3(4, 4, 1.4f));
            }
    }

    /// <summary>
    /// Bowler builds on this, so a change to hair or moustache here shows under his hat as well.
    /// </summary>
    private static void Bareheaded(Clay c, Puppet him)
    {
        ShortHair(c, him.Hair);
        Moustache(c, him.Hair, 8.6f, 3.4f);
    }

    private static void Bowler(Clay c, Puppet him)
    {
        // Brings hair and moustache; only the hat is added.
        Bareheaded(c, him);
        using (c.At(0, -7.6f - him.Jump, -0.4f, 0, 5, -6))
        {
            c.Turned(Black, "M0 0L17 0C19 -0.4 19.6 -2 19 -3.4L17.6 -1.8L0 -1.8Z", 0.5f);
            c.Turned(Black, "M0 0L13.8 0L13.8 -6C13.4 -15 7 -17.4 0 -17.4Z", 0.6f, 0.8f);
            c.Turned(Wine, "M0 -1.2L14.3 -1.2L14.2 -5L0 -5Z", 0.3f);
        }
    }

    private static void FlatCap(Clay c, Puppet her)
    {
        ShortHair(c, her.Hair, 2);
        foreach (var side in Sides)
            for (var i = 0; i < 4; i++)
                c.Bend(her.Hair.Lit(i % 2 * 0.06f), 2.4f, 1.8f, i == 0 ? 0
                    : 0.5f, new(side * 10, -8, 7 - i * 3.4f), new(side * 13.6f, 0, 4.6f - i * 3.6f),
                    new(side * 12.4f, 9, 0.6f - i * 2.6f));
        // A plait of eight balls that lie 0.9 to the left and right by turns. It comes forward as
        // it falls, to about -11, 38, 15 for the last one.
        for (var i = 0; i < 8; i++)
            c.Ball(her.Hair.Lit(i % 2 * 0.1f), new(-12 - MathF.Sin(i * 0.5f) * 3 + (i % 2 - 0.5f) * 1.8f, 10 + i * 4,
                3 + i * 1.7f), new Vector3(3.8f - i * 0.14f, 3.1f, 3.4f), i == 0 ? 0 : 0.5f);
        // Ring and tuft have fixed places just below the last ball, so they must be moved if the
        // plait gets longer or shorter.
        c.Ring(Steel, new(-11, 42.6f, 17.4f), 2.6f, 1.4f);
        c.Rod(her.Hair, 2.4f, 0.7f, 0, new(-11, 42, 16.6f), new(-10.4f, 49, 17.4f));
        using (c.At(0, -8 - her.Jump, 0, 0, 6))
        {
            c.Ball(Dust, new(0, -3.4f, -1), new Vector3(17, 6.4f, 16));
            c.Ball(Dust, new(0, -2.4f, 6), new Vector3(13.4f, 4, 12), 2);
            c.Ball(Dust.Lit(-0.2f), new(0, 0.6f, 12), new Vector3(11, 1.4f, 8));
            c.Ball(Dust, new(0, -10, -1), 1.5f);
            foreach (var side in Sides)
            {
                c.Ring(Brass, new(side * 5, -3, 17), 3.6f, 1);          // goggles like headlights
                c.Ball(Glass.Of(new(255, 236, 150)), new(side * 5, -3, 17), new Vector3(3.4f, 3.4f, 1.6f));
            }
        }
    }

    private static void LongHair(Clay c, Puppet him)
    {
        ShortHair(c, him.Hair, 4);
        for (var i = -8; i <= 8; i++)
        {
            // The cosine is subtracted from z, so i = 0 is the back of the head. 8 * 0.24 is 1.92
            // radians, which brings the outermost strands round to the sides; there they end at
            // 12, and at 20 in the middle.
            var (sin, cos) = MathF.SinCos(i * 0.24f);
            c.Bend(him.Hair.Lit(i % 2 * 0.07f), 2.6f, 1.4f, 0.5f, new(sin * 9, -12, -3 - cos * 6),
                new(sin * 13.6f, -2, -2 - cos * 10), new(sin * 14, 10, -1 - cos * 9),
                new(sin * 15, 20 - MathF.Abs(i), -2 - cos * 8));
        }
        // The beard: seven strands that start side by side under the mouth and draw together to a
        // point at 19.6.
        for (var i = -3; i <= 3; i++)
            c.Bend(him.Hair.Lit(i % 2 * 0.08f), 1.9f, 0.8f, i == -3 ? 0
                : 0.6f, new(i * 1.7f, 11.6f - MathF.Abs(i) * 0.3f, 10.4f - MathF.Abs(i) * 0.5f), new(i * 1.2f, 15, 10.4f),
                new(i * 0.4f, 19.6f - MathF.Abs(i), 9.4f));
        // The parting: strands start 0.8 from the middle and fall to either side, each set further
        // back than the one before.
        foreach (var side in Sides)
            for (var i = 0; i < 4; i++)
                c.Bend(him.Hair.Lit(i % 2 * 0.07f), 2, 1.5f, i == 0 ? 0
                    : 0.5f, new(side * 0.8f, -15.4f + i * 0.4f, 3 - i * 3), new(side * (6 + i), -12.6f, 8.4f - i * 2.4f),
                    new(side * 11.8f, -4 - i * 0.6f, 6.4f - i * 2));
        foreach (var side in Sides)
        {
            // The inner edge of each ring is at 5.4 - 4.7 = 0.7, so the bridge from -1 to 1
            // overlaps both. The side pieces start near the outer edge at 10.1.
            c.Ring(Wire, new(side * 5.4f, -0.6f, 14), 4.7f, 0.5f);
            c.Rod(Wire, 0.4f, 0.4f, 0, new(side * 10, -1.4f, 13.6f), new(side * 13.8f, -1.6f, 0));
        }
        c.Rod(Wire, 0.4f, 0.4f, 0, new(-1, -1.4f, 14.8f), new(1, -1.4f, 14.8f));
        using (c.At(13, -5, 4, 40, 0, 40))                                              // sage, behind his ear
            c.Cut(Leaf.Lit(0.14f), "M0 0C4 -3 4 -9 0 -14C-4 -9 -4 -3 0 0Z", 1.2f, 0.5f);
    }

    private static void Plaits(Clay c, Puppet her)
    {
        ShortHair(c, her.Hair, 1);
        // The fringe: eleven strands from one place on the crown, fanning out to 12.5 on either
        // side above the brows.
        for (var i = -5; i <= 5; i++)
            c.Bend(her.Hair.Lit(i % 2 * 0.06f), 1.7f, 1.3f, 0.4f, new(i * 0.5f, -16.4f, -2), new(i * 2, -13, 7.6f),
                new(i * 2.5f, -7.6f - MathF.Abs(i) * 0.1f, 10.6f - MathF.Abs(i) * 0.5f));
        foreach (var side in Sides)
        {
            // Seven balls go down and outwards. The zigzag is not multiplied by side, so both
            // plaits swing the same way and do not mirror each other.
            for (var i = 0; i < 7; i++)
                c.Ball(her.Hair.Lit(i % 2 * 0.1f), new(side * (13.6f + i * 1.3f) + (i % 2 - 0.5f) * 1.6f, 5 + i * 3.9f,
                    2 + i * 0.3f), new Vector3(3.7f - i * 0.14f, 3, 3.3f - i * 0.14f), i == 0 ? 0 : 0.5f);
            // The ribbon sits at 30.4, just below the last ball at 28.4, and covers where the tuft
            // begins.
            c.Rod(Rose, 3.2f, 3.2f, 0, new(side * 22, 30.4f, 4), new(side * 22.4f, 32, 4));
            foreach (var other in Sides)
                c.Ball(Rose, new(side * 22 + other * 3.6f, 31, 5.6f), new Vector3(3.2f, 2.4f, 1.4f));
            c.Rod(her.Hair, 2.4f, 0.7f, 0, new(side * 22.4f, 33, 4), new(side * 24, 39, 4.4f));
            // Freckles: Skin brings each point to the surface of the cheek, so they follow it if
            // the face changes.
            for (var i = 0; i < 3; i++)
                c.Ball(Chestnut, c.Skin(new(side * (5.6f + i % 2 * 2.6f), 3.4f + i * 0.9f, 2), Vector3.UnitZ), 0.4f);
        }
    }

    private static void HugeHat(Clay c, Puppet him)
    {
        ShortHair(c, him.Hair);
        // The f on the first number makes the whole array float. The strands are not mirrored, so
        // the fringe falls to one side.
        foreach (var x in new[] { -7f, -2, 3, 8 })
            c.Bend(him.Hair, 1.8f, 0.8f, 0, new(x, -9, 9), new(x + 1, -6, 12.6f - MathF.Abs(x) * 0.3f),
                new(x + 2, -3.4f, 12.8f - MathF.Abs(x) * 0.4f));
        using (c.At(0, -5.6f - him.Jump, -1, 0, -10, 6))
        {
            c.Turned(Linen, "M0 1L16.6 1L18 -13L0 -13Z", 1);
            // Band, ball and puffs have their middles at 0, 2 and 5, so the hat leans over more
            // the higher it gets.
            c.Ball(Linen, new(2, -17, -1), new Vector3(17, 10, 17));
            Puffs(c, new(5, -28, -1), 20, 14);
            // The chick stands in the frame of the hat and goes up with it; the last number
            // shrinks it to 0.57.
            using (c.At(14, -39, 10, 14, 0, 10, 0.57f))
                Animals.Chick(c);
        }
    }

    private static void PencilBun(Clay c, Puppet her)
    {
        ShortHair(c, her.Hair, 1);
        CombedUp(c, her.Hair);
        // The strands from CombedUp end inside this bun, which therefore has to stay near -17, -4.
        Bun(c, her.Hair, new(0, -18, -4), 1.24f);
        // Each pencil turns around the middle of the bun: i = 0 gives a roll of -66 and i = 4 one
        // of 70, so they fan out and cross in the hair. The thin straw-coloured end continues the
        // rod and forms the point.
        foreach (var (i, color) in new[] { Yellow, Wine, Blue, Orange, Turquoise }.Index())
            using (c.At(0, -18, -4, i * 24 - 48, 0, i * 34 - 66))
            {
                c.Rod(color, 1, 1, 0, new(0, -17, 0), new(0, 7, 0));
                c.Rod(Straw, 1, 0.2f, 0, new(0, -17, 0), new(0, -20.4f, 0));
            }
        foreach (var side in Sides)
        {
            c.Ring(LampGreen, new(side * 5.2f, 0.6f, 14), 3.9f, 0.6f);
            c.Rod(LampGreen, 0.5f, 0.5f, 0, new(side * 9, -0.6f, 13.6f), new(side * 11, -3, 12.4f));
        }
        // The rings end at 5.2 - 3.9 = 1.3, so an arch from -1.4 to 1.4 joins them.
        c.Bend(LampGreen, 0.5f, 0.5f, 0, new(-1.4f, 0, 14.4f), new(0, -0.8f, 15), new(1.4f, 0, 14.4f));
    }

    private static void TallHat(Clay c, Puppet him)
    {
        ShortHair(c, him.Hair);
        // The moustache has its own colour, not that of his hair, and hangs a little.
        Moustache(c, Cocoa, 7, -1);
        // More skin below the jaw makes a double chin.
        c.Ball(him.Skin, new(0, 13.4f, 0.6f), new Vector3(11.4f, 5, 9.4f));
        using (c.At(0, -7.4f - him.Jump, -0.6f, 0, -5, -4))
        {
            c.Turned(Linen, "M0 0L14 0L14.6 -24L0 -24Z", 1);
            Puffs(c, new(-1, -31, 0), 12, 8.4f);
        }
    }

    private static void PotHelmet(Clay c, Puppet him)
    {
        ShortHair(c, him.Hair);
        c.Blush(him.Skin, new(128, 104, 100, 170), new(0, 13, 8), 9);
        // The turn of -38 degrees brings one handle of the pot forward, where it can be seen from
        // the front.
        using (c.At(0, -8 - him.Jump, -0.4f, -38, 4, -4))
        {
            c.Turned(Orange.Lit(-0.1f) with { Grain = Grain.None, Gloss = 0.6f }, "M0 0L14.2 0L14.8 -12C14 -16 8 -17 0 -17Z",
                0.8f);
            c.Turned(Steel, "M0 0.6L15.6 0.6L15.6 -1.2L0 -1.2Z", 0.4f);
            foreach (var side in Sides)
                c.Bend(Steel, 1.2f, 1.2f, 0, new(side * 14, -9, -4), new(side * 20, -8.6f, -3), new(side * 20, -8.6f, 3),
                    new(side * 14, -9, 4));
        }
        // The wooden spoon is outside the frame of the helmet, as is the strap below, so both stay
        // at the head when the helmet jumps.
        c.Rod(Wood, 1.1f, 1.1f, 0, new(13.4f, 9, -5), new(20, -12, -1));
        c.Ball(Wood, new(21.8f, -18, 0), new Vector3(4, 6.4f, 2));
        // Both halves of the strap end at the same point under the chin, which closes it.
        foreach (var side in Sides)
            c.Bend(Black, 0.8f, 0.8f, 0, new(side * 12.8f, -6, 2), new(side * 11.6f, 8, 4), new(0, 15.4f, 6));
    }

    private static void ButterflyCap(Clay c, Puppet him)
    {
        ShortHair(c, him.Hair, 1);
        Moustache(c, him.Hair, 5.6f, -2);
        using (c.At(0, -5.4f - him.Jump, -0.6f, 0, -9, 5))
        {
            c.Turned(Leaf.Lit(-0.24f), "M0 0L15 0L16.4 -8C20 -10 20 -15 15 -16.4L0 -18Z", 0.8f, 0.8f);
            c.Turned(Wine, "M0 -1L15.6 -1L15.9 -5.6L0 -5.6Z", 0.3f);
            c.Ball(Black, new(0, 0.4f, 13), new Vector3(12, 1.5f, 8.4f));
            c.Ball(Brass, new(0, -9, 17), new Vector3(3.4f, 3.8f, 1.2f));
            // The butterfly's body stands on the top of the cap at -18; feelers and wings use the
            // same x of 3, so all of them have to move together.
            c.Rod(Black, 1.2f, 0.8f, 0, new(3, -18, 3), new(3, -26, 2));
            foreach (var side in Sides)
                c.Bend(Black, 0.4f, 0.4f, 0, new(3, -26, 2), new(3 + side * 2, -30, 2.4f), new(3 + side * 4, -31, 3));
            // Each wing turns around the body by 16 degrees to its own side, so the pair is not
            // flat.
            foreach (var side in Sides)
                using (c.At(3, -22, 2, side * 16, 0, 0, 1.05f))
                    {
                    // The second outline is the first with the sign of each x changed, so a change
                    // to one has to be made in the other, too. The spots below are mirrored by
                    // side.
                    c.Cut(Blue, side > 0 ? "M0 0C2 -9 13 -13 14 -7C15 -2 8 0 5 1C10 2 11 8 7 9C3 10 0 5 0 0Z"
                        : "M0 0C-2 -9 -13 -13 -14 -7C-15 -2 -8 0 -5 1C-10 2 -11 8 -7 9C-3 10 0 5 0 0Z", 1, 0.4f);
                    c.Ball(Candle, new(side * 9.4f, -6, 0.4f), new Vector3(2, 2, 0.6f));
                    c.Ball(Candle, new(side * 6, 5.4f, 0.4f), new Vector3(1.3f, 1.3f, 0.6f));
                }
        }
    }
}
