/*
 * Models the people of one house and its watchman from simple solids. The properties hand Puppet a
 * garment method, which takes a Pose, and a head method, which takes the puppet itself; some add
 * an Over method for what is worn on top. Garments and trimmings are placed from the pose's
 * joints, so they move with the body, whereas head methods use coordinates around the head and
 * take hair and skin from the puppet they are given. Y grows downwards: a larger number passed to
 * Back is higher on the body, while adding to a joint's Y goes lower.
 */
using System.Numerics;
using SkiaSharp;
using static BrindleCove.Content.Kit.PuppetClothes;

namespace BrindleCove.Content.Kit;

/// <summary>Those of Harrow House, and its watchman.</summary>
public static partial class Puppets
{
    /// <summary>18, with a high bun, a red scarf and a long coat.</summary>
    public static Puppet Velmira { get; } = new(LongCoat, HighBun) { Sleeves = Ochre, Over = ButtonsAndScarf, Smile = new(1.9f, 4, 2.7f) };

    /// <summary>78, with a beard and round glasses.</summary>
    public static Puppet Grandfather { get; } = new(Jacket, BeardAndGlasses)
    {
        Sleeves = Tweed, Legs = Tweed.Lit(-0.2f), Hair = Hairy(232, 226, 218), Shoes = Black, Age = 1.4f, Girth = 1.1f, Smile = Mouth.SmallSmile,
    };

    /// <summary>A round man with a cap.</summary>
    public static Puppet Watchman { get; } = new(RoundUniform, CapAndWhiskers)
    {
        Sleeves = Uniform, Legs = Uniform.Lit(-0.25f), Shoes = Black, Hair = Hairy(204, 112, 58), Age = 1.35f, Girth = 1.3f, Smile = Mouth.SmallSmile,
            Over = BeltAndButtons,
    };

    private static void LongCoat(Clay c, Pose j)
    {
        // The standing coat hangs 44 straight down from the hips, which doesn't suit a sitter, so
        // Coat does the work here and the method ends.
        if (IsSeated(j))
        {
            Coat(c, j, Ochre, Hoops(j, 44, 20, 14.4f, 11.4f), 2, lap: 24);
            return;
        }
        // The hem goes round both legs, wherever they are.
        var low = j.Hips.Y + 44;
        // Leg gives a leg's depth at hem height. The hem reaches 10 past the foremost leg and 12
        // behind the rearmost, plus 0.6 for each unit of wind. Legs at 8 and -8 in still air give
        // 18 and -20, so the last hoop is centred at -1 with a half depth of 19.
        var (front, back) = (MathF.Max(j.Leg(-1, low), j.Leg(1, low)) + 10,
            MathF.Min(j.Leg(-1, low), j.Leg(1, low)) - 12 - j.Wind * 0.6f);
        c.Garment(Ochre, 2.8f, 0, (j.Back(54), 6.4f, 6), (j.Back(45), 14.4f, 9), (j.Back(32), 14.4f, 11),
            (j.Back(15), 11.4f, 9.6f), (j.Hips, 15.6f, 13), (new(0, low, (front + back) / 2), 20, (front - back) / 2));
        foreach (var side in new[] { -1, 1 })
            c.Rod(Ochre, 11, 7.6f, 8, j.Hip(side), Vector3.Lerp(j.Hip(side), j.Knee(side), 1.04f));      // it lies over the knees
    }

    private static void ButtonsAndScarf(Clay c, Pose j)
    {
        // Heights above 0 follow the back; the others drop straight from the hips, so -24 becomes
        // a point 24 below them. A seated figure keeps just 44, 32, 18 and 4.
        c.Bend(Ochre.Lit(-0.3f), 0.5f, 0.5f, 0, [.. new[] { 44f, 32, 18, 4, -10, -24, -38 }.Where(height => height > 0 || !IsSeated(j))
            .Select(height => c.Skin(height > 0 ? j.Back(height) : j.Hips + new Vector3(0, -height, 0), new(-0.16f, 0, 1)))]);
        c.Garment(Leather, 0, 0, (j.Back(17.4f), 12.3f, 10.6f), (j.Back(13.4f), 12.5f, 10.8f));
        c.Block(Material.Brass, c.Skin(j.Back(15.4f), Vector3.UnitZ), new(4.4f, 4.6f, 1.2f), 0.5f);
        foreach (var height in new[] { 36f, 25, 4 })
            c.Ball(Material.Brass, c.Skin(j.Back(height), new(0.1f, 0, 1)), new Vector3(1.5f, 1.5f, 0.9f));
        foreach (var side in new[] { -1, 1 })
        {
            var pocket = c.Skin(j.Back(-3), new(side * 0.8f, 0, 1));
            using (c.At(pocket.X, pocket.Y, pocket.Z, side * 36))
                c.Block(Ochre.Lit(-0.12f), default, new(8.4f, 3.6f, 1.8f), 0.8f);
        }
        // The scarf lies twice around the neck; one end hangs down, or flies.
        using (c.At(j.Neck.X, j.Neck.Y - 1.4f, j.Neck.Z + 1, 0, 78))
        {
            c.Ring(Red, new(0, 0, 0), 7.4f, 3.6f);
            c.Ring(Red.Lit(0.06f), new(0.6f, 0.6f, 3.6f), 6.6f, 3.2f, join: 0.8f);
        }
        var from = j.Neck + new Vector3(5, 4, 8);
        // In wind the band runs backwards with its half width mostly along Y, so it flies on edge.
        // In still air it hangs in front with its width along X.
        if (j.Wind > 0)
            Ribbon(c, Red, new(0, 2.6f, 0.6f), j.Neck + new Vector3(3, 0, -6), j.Neck + new Vector3(5, -3, -20),
                j.Neck + new Vector3(3, 4, -34), j.Neck + new Vector3(6, -1, -50));
        else
            Ribbon(c, Red, new(2.6f, 0, 0), from, from + new Vector3(2, 14, 4), from + new Vector3(1, 34, 5));
    }

    /// <summary>A flat band with a fringe at its end.</summary>
    private static void Ribbon(Clay c, Material m, Vector3 half, params Vector3[] way)
    {
        // Three cords, shifted by minus half, nothing and plus half, lie side by side as one flat
        // band. That works only while half points across the way and not along it.
        c.Bend(m, 1.5f, 1.9f, 0, [.. way.Select(place => place - half)]);
        c.Bend(m, 1.5f, 1.9f, 2.6f, way);
        c.Bend(m, 1.5f, 1.9f, 2.6f, [.. way.Select(place => place + half)]);
        // The fringe carries on in the direction of the last stretch. This needs at least two
        // places, and the last two must differ, as normalizing a zero vector gives NaN.
        var on = Vector3.Normalize(way[^1] - way[^2]);
        for (var i = -2; i <= 2; i++)
            c.Rod(m.Lit(-0.12f), 0.9f, 0.5f, 0, way[^1] + half * i * 0.62f, way[^1] + half * i * 0.7f + on * 5.4f);
    }

    private static void HighBun(Clay c, Puppet her)
    {
        var hair = her.Hair;
        c.Ball(hair, new(0, -4.4f, -2.8f), new Vector3(12.8f, 12.2f, 11.8f));
        c.Ball(hair, new(0, 3, -5), new Vector3(11.4f, 10, 8.6f), join: 3);
        CombedUp(c, hair);
        Bun(c, hair, new(0, -21.4f, -5), 1);
    }

    private static void Jacket(Clay c, Pose j)
    {
        // Shirt, waistcoat and jacket are nested from the inside out: at 28 the waistcoat is 14 by
        // 13.4 and the tweed 16.6 by 14.2. Whoever widens an inner layer must widen those over it.
        c.Garment(Linen, 0, 0, (j.Back(56), 6, 5.6f), (j.Back(46), 11, 9), (j.Back(30), 12, 11));
        c.Garment(Waistcoat, 0, 0, (j.Back(44), 12, 10), (j.Back(28), 14, 13.4f), (j.Back(10), 15.4f, 15), (j.Back(-3), 15, 13));
        foreach (var height in new[] { 33f, 24, 15, 6 })
            c.Ball(Material.Brass, c.Skin(j.Back(height), Vector3.UnitZ), new Vector3(1.4f, 1.4f, 0.9f));
        c.Ball(Red, c.Skin(j.Back(48), Vector3.UnitZ), new Vector3(1.8f, 1.7f, 1.6f));
        foreach (var side in new[] { -1, 1 })
            c.Ball(Red, c.Skin(j.Back(48), new(side * 0.3f, 0, 1)) + new Vector3(side * 1.4f, 0, 0),
                new Vector3(3.2f, 2.2f, 1.4f));
        c.Garment(Tweed, 1.2f, 0, (j.Back(53), 7.4f, 6.6f), (j.Back(45), 16, 10.6f), (j.Back(28), 16.6f, 14.2f),
            (j.Back(10), 17.2f, 16), (j.Back(-9), 18.6f, 16));
        // The tweed is deeper than the waistcoat and would cover its front, so this outline, 8
        // wide at the top and 18 at the bottom, opens it. It has to follow the tweed that it cuts
        // into.
        using (c.At(j.Back(20).X, j.Back(20).Y, j.Back(20).Z + 14))
            c.Cut(Tweed, "M-4 -38L4 -38L8 -6L9 40L-9 40L-8 -6Z", 24, 1, join: 1.4f, cut: true);
    }

    private static void BeardAndGlasses(Clay c, Puppet him)
    {
        c.Ball(him.Hair, new(0, 11, 4.6f), new Vector3(10, 9, 7.6f));
        // Eleven strands, 0.3 radians apart, fan out to about 86 degrees on either side. The
        // middle one runs from Y 6.4 to 25, the outermost from -1.1 to 20.5, which rounds the
        // beard's edge.
        for (var i = -5; i <= 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.3f);
            c.Bend(him.Hair, 2.3f, 1.1f, 0.5f, new(sin * 12.2f, 6.4f - MathF.Abs(i) * 1.5f, cos * 10.2f),
                new(sin * 11, 14 - MathF.Abs(i) * 0.6f, cos * 11 + 1),
                new(sin * 5 + 0.6f, 25 - MathF.Abs(i) * 0.9f, cos * 3 + 6));
        }
        c.Ball(him.Hair, new(0, 1, -8), new Vector3(11.4f, 10, 6.4f));
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 4; i++)
                c.Bend(him.Hair, 2, 0.9f, 0.5f, new(side * 10.4f, -8 + i * 3, -4), new(side * 12.8f, -6 + i * 3, -6.4f),
                    new(side * 12.6f, -2 + i * 3.4f, -10));
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(him.Hair.Lit(0.2f), 2.2f, 0.8f, 0, new(side * 1.6f, 7, 13.6f), new(side * 5, 8, 12.8f),
                new(side * 8.6f, 10.4f, 10));
            // The rim spans 1.1 to 9.7 from the middle (5.4 less and plus 4.3), so the arm that
            // starts at 9.6 and the bridge that ends at 1.4 both meet it.
            c.Ring(Wire, new(side * 5.4f, -0.6f, 14), 4.3f, 0.42f);
            c.Rod(Wire, 0.36f, 0.36f, 0, new(side * 9.6f, -1.4f, 13.8f), new(side * 13.6f, -1.6f, 0));
        }
        c.Bend(Wire, 0.4f, 0.4f, 0, new(-1.4f, -1.4f, 14.4f), new(0, -2.2f, 15), new(1.4f, -1.4f, 14.4f));
    }

    /// <summary>
    /// The hoop at 10 is moved 3 forward, so the belly reaches 27 in front but only 21 behind.
    /// BeltAndButtons is fitted to these numbers.
    /// </summary>
    private static void RoundUniform(Clay c, Pose j) => c.Garment(Uniform, 1, 0,
        (j.Back(54), 7, 6.6f), (j.Back(45), 16, 11), (j.Back(28), 20, 19), (j.Back(10) + new Vector3(0, 0, 3), 23, 24),
        (j.Back(-6), 21, 20), (j.Back(-16), 19.6f, 17));

    private static void BeltAndButtons(Clay c, Pose j)
    {
        // The belt must be larger than the uniform beneath it and share its bulge. At 5, on a
        // straight line between its hoops at 10 and -6, the uniform is about 22.4 by 22.8; the
        // belt is 23.4 by 24.
        c.Garment(Black, 0, 0, (j.Back(5) + new Vector3(0, 0, 2.4f), 23.4f, 24),
            (j.Back(-0.4f) + new Vector3(0, 0, 1.6f), 23, 23));
        c.Block(Material.Brass, c.Skin(j.Back(3), Vector3.UnitZ), new(6.4f, 5.4f, 1.6f), 0.7f);
        foreach (var height in new[] { 40f, 31, 22, 13 })
            foreach (var side in new[] { -1, 1 })
                c.Ball(Material.Brass, c.Skin(j.Back(height), new(side * 0.3f, 0, 1)), new Vector3(1.5f, 1.5f, 1));
        using (c.At(j.Neck.X, j.Neck.Y + 1, j.Neck.Z, 0, 80))
            c.Ring(Uniform.Lit(-0.2f), default, 6.4f, 2.2f);
    }

    private static void CapAndWhiskers(Clay c, Puppet him)
    {
        c.Ball(him.Hair, new(0, -2, -3), new Vector3(13.1f, 11, 11.4f));
        using (c.At(0, -8, 0, 0, 6))
        {
            // These profiles are turned around the Y axis, X being the radius. The band ends at
            // -4.4 and the crown starts at -4, an overlap that keeps a gap from showing between
            // them.
            c.Turned(Black, "M0 0L13.2 0L13.4 -4.4L0 -4.4Z");
            c.Turned(Uniform, "M0 -4L13 -4C17 -8 17 -11 14 -12L0 -13Z", 0.8f);
            c.Ball(Black, new(0, 1, 12.4f), new Vector3(10.4f, 1.2f, 7));
            c.Ball(Material.Brass, new(0, -6.4f, 14.4f), new Vector3(2.2f, 2.4f, 1));
        }
        c.Ball(him.Skin, new(0, 13.4f, 0.6f), new Vector3(10.4f, 5, 9));          // a second chin
        c.Blush(him.Skin, new SKColor(150, 120, 130, 120), new(0, 12, 7), 9);
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < 3; i++)
                c.Bend(him.Hair, 1.8f, 1, 0.8f, new(side * 12, -3 + i, 2 - i * 2), new(side * 12.6f, 4 + i, 3.4f - i * 2),
                    new(side * 11.4f, 9 + i, 4 - i * 2));
            // Four strands a side, starting further out each time. Their tips move from 2.2 to 9.1
            // sideways and from 12 up to 10.2, so the moustache lifts towards its ends.
            for (var i = 0; i < 4; i++)
                c.Bend(him.Hair.Lit(0.06f), 1.5f, 0.8f, i == 0 ? 0 : 0.7f, new(side * (0.8f + i * 1.2f), 6.6f, 13.2f - i * 0.3f),
                    new(side * (1.6f + i * 1.9f), 8.8f, 13.8f - i * 0.8f),
                    new(side * (2.2f + i * 2.3f), 12 - i * 0.6f, 12.4f - i * 1.2f));
        }
    }
}
