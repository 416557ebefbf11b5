/*
 * Models seats, beds and tables as Sculptures, each from one routine that lays rods, blocks, bends
 * and turned shapes onto c; nothing here opens or moves. Heights are negative because y grows
 * downwards from the floor at 0, and the front is towards +z. Fabric is mostly a row of thick
 * bends side by side, spaced closely enough to touch or overlap, with colours picked by remainder.
 * Mirrored parts come from loops over side -1 and 1, and tilted ones from a frame opened with At.
 * The order matters where a part is cut from, or placed upon, what is already there.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Carpentry;
using static BrindleCove.Content.Kit.Colours;

namespace BrindleCove.Content.Kit;

/// <summary>Chairs, sofas, beds and tables, in their true sizes.</summary>
public static partial class Furniture
{
    /// <summary>Three legs of three trees, and a hollow where everybody sits.</summary>
    public static Sculpture Stool { get; } = new(c =>
    {
        c.Turned(Oak, "M0 -40L18 -40L19 -45L0 -45Z", 1.2f);
        // The ball's lowest point is -50 + 6.4 = -43.6 and the seat's top is at -45, so the hollow
        // is 1.4 deep in a seat 5 thick.
        c.Ball(Oak.Lit(0.14f), new(0, -50, 0), new Vector3(15, 6.4f, 15), join: 1, cut: true);
        // Each foot is 1.5 times as far out as the top of its leg, so (-11, 9) ends at (-16.5,
        // 13.5) and the stool stands splayed. The tops start 1 inside the seat.
        foreach (var (x, z, wood) in new[] { (-11f, 9f, Oak), (12, 7, Walnut), (0, -12, Cherry) })
            c.Rod(wood, 2.8f, 2, 0, new(x, -41, z), new(x * 1.5f, -2, z * 1.5f));
    });

    /// <summary>One leg is too short. A book helps.</summary>
    public static Sculpture KitchenChair { get; } = new(c =>
    {
        c.Block(Teal.Lit(0.1f), new(0, -45, 0), new(43, 5, 42), 2.4f);
        c.Legs(Teal, 38, 36, 44, 2.4f, 2, 2);
        // The book lies under the front right leg only, and its height of 3.2 puts its underside
        // on the floor.
        c.Block(Berry, new(19, -1.6f, 19), new(15, 3.2f, 12), 0.8f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(Teal, 2.3f, 1.9f, 0, new(side * 18, -46, -18), new(side * 18, -72, -21), new(side * 16, -92, -26));
        using (c.At(0, -78, -24, 0, -8))
        {
            c.Block(Teal.Lit(0.12f), default, new(38, 27, 3.6f), 1.7f);
            // The heart is cut 9 deep through a board 3.6 thick, so it goes right through. It
            // shares the backrest's frame and keeps its tilt.
            c.Cut(Teal.Lit(-0.4f), "M0 8C-15 -3 -8 -12 0 -6C8 -12 15 -3 0 8Z", 9, 0.4f, cut: true);
        }
        c.Block(Oat, new(0, -49, 1), new(36, 4, 34), 1.9f);
        // The stripes are slightly higher and longer than the cushion, so they stand 0.4 proud on
        // top and 0.2 at each end instead of sharing its faces.
        for (var i = 0; i < 4; i++)
            c.Block(Cherry, new(i * 9 - 13.5f, -49.4f, 1), new(2.6f, 4, 34.4f), 1);
    });

    /// <summary>For whoever guards something.</summary>
    public static Sculpture DeckChair { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Oak, 1.9f, 1.9f, 0, new(side * 27, -96, -34), new(side * 27, -2, 38));
            c.Rod(Oak.Lit(0.1f), 1.8f, 1.8f, 0, new(side * 24, -40, 42), new(side * 24, -2, -36));
            // The bolt sits on the outer bar, which at y -26 has come to about z 19.6. If the
            // bar's ends change, this has to be worked out again.
            c.Ball(Brass, new(side * 29, -26, 20), 1.5f);
        }
        c.Rod(Oak, 1.8f, 1.8f, 0, new(-28, -95, -34), new(28, -95, -34));
        c.Rod(Oak, 1.8f, 1.8f, 0, new(-26, -40, 42), new(26, -40, 42));
        // Eight strips 5.8 apart with a radius of 2.9 just touch and make one sling. It starts at
        // the back rail, sags to y -25 and climbs to the front rail at -40, so both ends follow
        // the rails above.
        for (var i = 0; i < 8; i++)
            c.Bend(i % 2 == 0 ? Cherry with { Grain = Grain.Cloth } : Oat, 2.9f, 2.9f, i == 0 ? 0
                : 0.4f, new(i * 5.8f - 20.3f, -95, -32), new(i * 5.8f - 20.3f, -52, -12), new(i * 5.8f - 20.3f, -25, 8),
                new(i * 5.8f - 20.3f, -28, 27), new(i * 5.8f - 20.3f, -40, 42));
        c.Ball(Sky, new(0, -86, -25), new Vector3(17, 8, 6));
    });

    /// <summary>It turns, squeaks, and has been around the office.</summary>
    public static Sculpture SwivelChair { get; } = new(c =>
    {
        for (var i = 0; i < 5; i++)
        {
            // Five arms share a full turn, 72 degrees each, and the 0.3 radians turn the whole
            // star so that no arm points straight ahead. The same sine and cosine place the castor
            // under the arm's tip.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5 + 0.3f);
            c.Bend(Steel, 2.2f, 1.7f, 0, new(0, -12, 0), new(sin * 14, -10, cos * 14), new(sin * 26, -6, cos * 26));
            c.Ball(Dark, new(sin * 26, -3, cos * 26), 3);
        }
        c.Rod(Steel, 2.6f, 2.6f, 0, new(0, -10, 0), new(0, -44, 0));
        c.Block(Moss, new(0, -48, 0), new(46, 9, 44), 4.2f);
        c.Bend(Steel, 1.7f, 1.7f, 0, new(0, -44, -14), new(0, -48, -28), new(0, -74, -25));
        c.Block(Moss, new(0, -82, -22), new(42, 31, 8), 3.9f);
        c.Ball(Brass, new(0, -82, -17.6f), new Vector3(1.8f, 1.8f, 1));
        c.Block(Mustard, new(11, -91, -17.6f), new(10, 9, 1.4f), 0.6f);
    });

    /// <summary>For waiting. Somebody left a newspaper, somebody else a hat.</summary>
    public static Sculpture Bench { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Dark, 2.4f, 2.4f, 0, new(side * 56, -2, 22), new(side * 54, -22, 15), new(side * 56, -42, 20),
                new(side * 56, -43, -16), new(side * 56, -66, -24), new(side * 56, -86, -28));
            c.Bend(Dark, 2.2f, 2, 0, new(side * 56, -2, -26), new(side * 54, -22, -16), new(side * 56, -42, -14));
            c.Bend(Dark, 2, 1.6f, 0, new(side * 56, -42, 20), new(side * 56, -60, 24), new(side * 56, -64, 6),
                new(side * 56, -62, -22));
        }
        for (var i = 0; i < 4; i++)
            c.Block(i == 2 ? Teal.Lit(0.14f) : Teal, new(i % 2, -46, 17 - i * 10), new(136, 3.6f, 8.6f), 1.6f);
        // Each slat is 11 higher and 3.6 further back than the last, a slope of about 18 degrees,
        // near the 16 by which the slats themselves lean.
        for (var i = 0; i < 3; i++)
            using (c.At(0, -56 - i * 11, -20 - i * 3.6f, 0, -16))
                c.Block(Teal.Lit(i * 0.04f), default, new(136, 8.6f, 3.4f), 1.5f);
        using (c.At(-34, -49, 2, 16))
        {
            c.Block(Oat, default, new(30, 2, 22), 0.9f);
            // Four blocks of print in two columns and two rows: i < 2 chooses the column and i % 2
            // the row. They reach just above the paper's top at -1.
            for (var i = 0; i < 4; i++)
                c.Block(Dark, new(i < 2 ? -7 : 7, -1.2f, i % 2 * 8 - 3), new(10, 0.4f, 4), 0.1f);
        }
        using (c.At(36, -48, 1))
            c.Turned(Berry, "M0 0L16 0L16 -1.6L9.6 -2.6L9 -12L6 -14L0 -13Z", 0.8f);
    });

    /// <summary>Buttons, a patch, and a cushion that remembers somebody.</summary>
    public static Sculpture Sofa { get; } = new(c =>
    {
        c.Block(Berry.Lit(-0.1f), new(0, -23, 0), new(156, 26, 70), 6);
        c.Block(Berry, new(0, -62, -26), new(148, 66, 20), 9);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Berry, new(side * 78, -36, 2), new(18, 46, 72), 8);
            c.Rod(Berry.Lit(0.06f), 12, 12, 3, new(side * 79, -57, -26), new(side * 79, -57, 28));
            c.Ball(Walnut, new(side * 79, -57, 38), new Vector3(5, 5, 4));
            c.Block(Berry.Lit(0.1f), new(side * 34, -40, 5), new(67, 16, 62), 7);
            using (c.At(side * 68, 0, 26))
                c.Turned(Walnut, "M0 0L3 0L5 -6L4 -12L0 -12Z", 0.6f);
            // Skin is given a point at the middle of the back and the direction +z, and the button
            // goes where it answers. No depth is typed in, so the back must be drawn before this.
            for (var i = 0; i < 2; i++)
                c.Ball(Brass, c.Skin(new(side * (18 + i * 34), -72, -26), Vector3.UnitZ), new Vector3(2, 2, 1.2f));
        }
        using (c.At(-42, -62, -2, 14, -16, 12))
            c.Block(Mustard, default, new(36, 34, 13), 6.4f);
        using (c.At(36, -24, 35, 0, 0, 8))
            c.Block(Sky, default, new(19, 15, 1.6f), 0.7f);
        // Three stitches cross the patch's upper edge and three its lower one. They are placed in
        // the sofa's own frame, so they don't turn with the patch.
        foreach (var (x, y) in new[] { (28, -31), (36, -32), (44, -30), (28, -17), (36, -16), (44, -18) })
            c.Rod(Oat, 0.6f, 0.6f, 0, new(x, y - 1.6f, 36), new(x, y + 1.6f, 36));
    });

    /// <summary>For fainting, or for reading all afternoon.</summary>
    public static Sculpture Daybed { get; } = new(c =>
    {
        c.Block(Walnut, new(0, -19, 0), new(168, 9, 62), 3);
        // The pads are 18.4 wide but only 17 apart, so they overlap by 1.4 and no gap opens
        // between them.
        for (var i = 0; i < 9; i++)
            c.Block(Moss.Lit(i % 2 * 0.05f), new(i * 17 - 66, -31, 0), new(18.4f, 17, 60), 6.4f);
        c.Bend(Moss, 7, 9, 0, new(78, -30, -18), new(84, -48, -18), new(90, -62, -18));
        c.Bend(Moss, 7, 9, 4, new(78, -30, 18), new(84, -48, 18), new(90, -62, 18));
        c.Rod(Moss.Lit(0.04f), 11, 11, 3, new(90, -64, -20), new(90, -64, 20));
        c.Ball(Brass, new(90, -64, 31), new Vector3(3.4f, 3.4f, 1.4f));
        c.Rod(Mustard, 8, 8, 0, new(64, -46, -20), new(64, -46, 20));
        // The bolster ends at z 20 plus its radius of 8. Sign pushes each button outwards from 22
        // to 28, exactly onto the rounded end.
        foreach (var z in new[] { -22, 22 })
            c.Ball(Berry, new(64, -46, z + MathF.Sign(z) * 6), 2.6f);
        foreach (var (x, z) in new[] { (-76, 24), (76, 24), (-76, -24), (76, -24) })
            using (c.At(x, 0, z))
                c.Turned(Walnut, "M0 0L2.6 0L3 -4L5 -9L4 -16L0 -16Z", 0.7f);
        using (c.At(-34, -41, 8, 24))
            c.Block(Berry, default, new(20, 3.4f, 28), 1.2f);
    });

    /// <summary>Iron, with brass knobs. Seen from its foot; one knob is missing.</summary>
    public static Sculpture IronBed { get; } = new(c =>
    {
        c.Block(Oat, new(0, -42, 0), new(92, 16, 186), 6);
        c.Ball(Oat.Lit(0.1f), new(0, -55, -70), new Vector3(36, 10, 20));
        // i counts the strips and z places them. From -40 in steps of 9, the last below 88 is 86,
        // which makes 15 strips. Their radius of 5 makes neighbours overlap by 1, and i % 2 lifts
        // or drops alternate ends for an uneven hem.
        for (var (i, z) = (0, -40f); z < 88; i++, z += 9)
            c.Bend(i == 0 ? Oat : i % 4 == 2 ? Mustard : i % 4 == 0 ? Berry : Sky, 5, 5, i == 0 ? 0
                : 1, new(-50, -31 + i % 2, z), new(-46, -50, z), new(0, -54, z), new(46, -50, z), new(50, -31 - i % 2, z));
        // The head end is at z -96 and 104 high, the foot end at 96 and 76 high. Everything in the
        // loop is measured from high, so one number resizes an end.
        foreach (var (z, high) in new[] { (-96f, 104f), (96, 76) })
        {
            foreach (var side in new[] { -1, 1 })
            {
                c.Rod(Dark, 2.3f, 2.3f, 0, new(side * 48, -2, z), new(side * 48, -high, z));
                // This fails only for the right post at the foot, where side is 1 and z is 96, so
                // three knobs are drawn.
                if (side < 0 || z < 0)
                    c.Ball(Brass, new(side * 48, -high - 4, z), 4.4f);
            }
            c.Bend(Dark, 1.9f, 1.9f, 0, new(-48, -high + 6, z), new(-24, -high - 9, z), new(0, -high - 14, z),
                new(24, -high - 9, z), new(48, -high + 6, z));
            c.Rod(Dark, 1.7f, 1.7f, 0, new(-48, -34, z), new(48, -34, z));
            // The square of i lowers the outer bars to follow the arch. With high 104 the middle
            // bar ends at -115, the next ones at -111.6 and the outer ones at -101.4, close
            // beneath the curve.
            for (var i = -2; i < 3; i++)
                c.Rod(Dark, 1.2f, 1.2f, 0, new(i * 16, -34, z), new(i * 16, -high - 11 + i * i * 3.4f, z));
        }
    });

    /// <summary>Of canvas, for a night that nobody planned.</summary>
    public static Sculpture CampBed { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
            c.Rod(Oak, 2.3f, 2.3f, 0, new(-94, -36, side * 32), new(94, -36, side * 32));
        // Both legs of a pair cross to the other side, from z 31 at the top to -29 at the floor
        // and the reverse, so each pair makes an X under the canvas.
        for (var i = -1; i < 2; i++)
            foreach (var side in new[] { -1, 1 })
                c.Rod(Oak.Lit(0.06f), 1.9f, 1.9f, 0, new(i * 74, -38, side * 31), new(i * 74, -2, side * -29));
        c.Block(Moss, new(0, -37, 0), new(184, 5, 62), 2.4f);
        c.Ball(Oat, new(-70, -45, 0), new Vector3(19, 8, 27));
        // The blanket starts at z 37, beyond the canvas edge at 31, and hangs lower there than on
        // top. The strips run from x -22 to 83.6 and leave the pillow free.
        for (var i = 0; i < 13; i++)
            c.Bend(i % 3 == 1 ? Oat : Cherry with { Grain = Grain.Cloth }, 4.8f, 4.8f, i == 0 ? 0
                : 1, new(i * 8.8f - 22, -30 - i % 2, 37), new(i * 8.8f - 22, -42, 32), new(i * 8.8f - 22, -46, 0),
                new(i * 8.8f - 22, -42, -32));
    });

    /// <summary>Between two posts, two trees, two masts. Somebody has just got up.</summary>
    public static Sculpture Hammock { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Oak, 3.4f, 3, 0, new(side * 104, -2, 0), new(side * 100, -116, 0));
            c.Rod(Oak, 2.4f, 2.4f, 0, new(side * 104, -3, -28), new(side * 104, -3, 28));
            // Five ropes leave one point on the post and fan out to z -18 to 18. The square of i
            // sets the outer ones 2.4 lower at the cloth.
            for (var i = -2; i < 3; i++)
                c.Rod(Oat, 0.7f, 0.7f, 0, new(side * 100, -106, 0), new(side * 68, -78 + i * i * 0.6f, i * 9));
        }
        for (var i = 0; i < 8; i++)
        {
            var z = i * 6 - 21f;
            // The strands hang lowest in the middle: at x 0 those with z 3 are at y -48.5 and
            // those with z 21 at -57.5, so the sides rise by 9 and form a trough. The ends at x 70
            // overlap the ropes, which reach 68.
            c.Bend(i % 3 == 0 ? Mustard : i % 3 == 1 ? Sky : Berry, 3.4f, 3.4f, i == 0 ? 0
                : 0.8f, new(-70, -79, z), new(-36, -56 - MathF.Abs(z) * 0.4f, z), new(0, -47 - MathF.Abs(z) * 0.5f, z),
                new(36, -56 - MathF.Abs(z) * 0.4f, z), new(70, -79, z));
        }
        using (c.At(-40, -70, 0, 0, 0, 30))
            c.Block(Oat, default, new(30, 9, 30), 4.2f);
    });

    /// <summary>Under a white cloth, for a tasting, a birthday or a seance.</summary>
    public static Sculpture RoundTable { get; } = new(c =>
    {
        c.Turned(Walnut, "M0 0L24 0L22 -4L6 -8L5 -40L0 -40Z", 0.8f);
        // The cloth widens from 46 at the top to 53 at the hem. The hem hangs to y -38, 2 below
        // the top of the walnut foot, so the end of the foot stays hidden inside.
        c.Garment(Oat, 3.4f, 0, (new(0, -75, 0), 46, 46), (new(0, -71, 0), 49, 49), (new(0, -54, 0), 50, 50),
            (new(0, -38, 0), 53, 53));
        c.Turned(Oat, "M0 -74L48 -74L48 -76L0 -76Z", 1);
        for (var i = 0; i < 24; i++)
        {
            // The 24 steps are 15 degrees each on a circle of 41, inside the table top's radius of
            // 48. Large berry dots and small moss ones alternate, and the even count lets the
            // pattern close without two alike side by side.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 24);
            c.Ball(i % 2 == 0 ? Berry : Moss, new(sin * 41, -76.8f, cos * 41), i % 2 == 0 ? new Vector3(2.8f, 0.8f, 2.8f)
                : new Vector3(1.8f, 0.6f, 1.8f));
        }
    });
}

/// <summary>
/// The woods copy a shared Material with another strength, while the rest are mixed here as paint
/// or cloth. Where a painted colour has to look woven, the model copies it with a cloth grain and
/// this entry stays as it is.
/// </summary>
file static class Colours
{
    public static readonly Material
        Oak = Material.Oak.Of(new(188, 132, 80)) with { Strength = 0.5f },
            Walnut = Material.Walnut.Of(new(138, 84, 54)) with { Strength = 0.5f }, Teal = Paint(52, 126, 128),
            Cherry = Paint(168, 60, 56), Oat = Cloth(232, 214, 184),
        Berry = Cloth(176, 58, 88), Moss = Cloth(104, 136, 84), Mustard = Cloth(224, 172, 76), Sky = Cloth(112, 156, 182);
}
