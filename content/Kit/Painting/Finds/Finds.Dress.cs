/*
 * Models clothes, jewellery and accessories as static Sculpture properties, each assembled by a
 * lambda on a builder c. Soft or leather goods define their own Material and shade it with Lit for
 * seams, flaps and trim. Shoes and the shirt are blended from solids and then opened with cut:
 * true shapes, so linings and trimmings come after the carving. Buttons, seams and badges ask
 * c.Skin for their place on the finished body, while other details carry typed-in positions that
 * must be changed along with the shape beneath them. No sculpture uses another.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for from wardrobe, theatre and jewel box.</summary>
public static partial class Finds
{
    public static Sculpture Crown { get; } = new(c =>
    {
        var gold = Material.Gilt.Of(new(232, 176, 74));
        c.Ball(Cloth(Plum), new(0, -5, 0), new Vector3(6.8f, 6.4f, 6.8f));
        c.Turned(gold, "M7 -0.4L8 -0.4L8.6 -5L7.6 -5Z", 0.35f);
        // The turn of 45 degrees is 360 / 8, so a different number of points needs a different
        // turn to keep them facing outwards.
        foreach (var (i, at) in Circle(8, 8.1f, -4.6f).Index())
        {
            using (c.At(at.X, at.Y, at.Z, i * 45, 8))
                c.Cut(gold, "M-3 0.4L3 0.4L0.5 -6L-0.5 -6Z", 1, 0.35f);
            // The factors widen the ring and leave its height alone: the radius goes from 8.1 to
            // 9.07 and y from -4.6 to -11.6, just over the point's tip. The jewels below do the
            // same with 1.04 and end up at y -3.
            c.Ball(i % 2 == 0 ? Glaze(Teal) : White, at * new Vector3(1.12f, 1, 1.12f) + new Vector3(0, -7, 0), 1.15f);
            c.Ball(i % 2 == 0 ? Glass(Pink) : Glass(Sky), at * new Vector3(1.04f, 1, 1.04f) + new Vector3(0, 1.6f, 0),
                new Vector3(0.95f, 0.95f, 0.95f));
        }
        // The wall widens upwards from 8 to 8.6, so the two hoops need their own radii; the test
        // on y picks 8.5 for the upper and 7.9 for the lower.
        foreach (var y in new[] { -0.4f, -4.4f })
            c.Hoop(gold.Lit(0.12f), y, y < -1 ? 8.5f : 7.9f, 0.45f);
    });

    public static Sculpture Necktie { get; } = new(c =>
    {
        var silk = new Material(Navy, Grain.None, 1, 0, 0.2f);
        // The loop starts and ends at y -27, behind the knot that spans -24 to -28.4, and swings
        // back to z -2.4 as if round a neck. Moving the knot would bare the ends.
        c.Bend(silk, 1.1f, 1.1f, 0, new(-1, -27, 0), new(-5, -30, -1), new(-4.6f, -35, -2), new(0, -37.6f, -2.4f),
            new(4.6f, -35, -2), new(5, -30, -1), new(1, -27, 0));
        c.Cut(silk, "M-1.4 -25L1.4 -25L4 -5.6L0 -1L-4 -5.6Z", 1.2f, 0.4f);
        c.Cut(silk.Lit(0.1f), "M-2.6 -28.4L2.6 -28.4L1.4 -24L-1.4 -24Z", 2.6f, 0.6f);
        // The stripes grow with the blade: half-widths run from 1.5 at y -21.4 to 3.3 at y -8.2,
        // where the blade itself is about 1.9 and 3.7. The 0.7 is the slope, the same for the four
        // of them, so they stay parallel.
        for (var i = 0; i < 4; i++)
        {
            var (y, wide) = (-21.4f + i * 4.4f, 1.5f + i * 0.6f);
            c.Rod(Glaze(Mustard), 0.55f, 0.55f, 0, new(-wide, y + wide * 0.7f, 0.6f), new(wide, y - wide * 0.7f, 0.6f));
        }
        using (c.At(0.8f, -4.8f, 0.8f, 0, 0, 10))              // breakfast
        {
            c.Ball(White, default, new Vector3(2.3f, 1.7f, 0.4f));
            c.Ball(White, new(1, 1, 0), new Vector3(1.2f, 1.2f, 0.4f), join: 0.4f);
            c.Ball(Glaze(new(248, 184, 60)), new(-0.2f, -0.1f, 0.4f), new Vector3(0.9f, 0.9f, 0.5f));
        }
    });

    public static Sculpture Ring { get; } = new(c =>
    {
        c.Ring(Brass, new(0, -5.4f, 0), 4.4f, 1);
        c.Turned(Brass, "M0 -9.4L1.4 -9.6L2.6 -11.6L0 -11.6Z", 0.3f);
        c.Turned(Glass(new(106, 196, 204)), "M0 -10L3.6 -13.4L2.4 -15L0 -15Z", 0.12f);
        // Edges of the cut stone: even ones rise to its flat top at y -15, odd ones run down
        // towards the point at -11. at * 1.05f scales the height too, so they start at a radius of
        // 3.47 and y -14.07.
        foreach (var (i, at) in Circle(8, 3.3f, -13.4f).Index())
            c.Rod(Glass(new(190, 232, 234)), 0.2f, 0.2f, 0, at * 1.05f, i % 2 == 0 ? new(at.X * 0.72f, -15, at.Z * 0.72f)
                : new(at.X * 0.4f, -11, at.Z * 0.4f));
        // Four claws that start narrow in the setting and end on the widest part of the stone, at
        // a radius of 3.5.
        foreach (var at in Circle(4, 3.5f, -13))
            c.Rod(Brass, 0.5f, 0.4f, 0, new(at.X * 0.5f, -10.4f, at.Z * 0.5f), at);
        // Two four-pointed stars on one centre, the smaller turned by 45 degrees, make a glint
        // with eight rays.
        foreach (var roll in new[] { 0, 45 })
            using (c.At(4.4f, -17, 1, 0, 0, roll))
                c.Cut(White, roll == 0 ? "M0 -2.6L0.4 -0.4L2.6 0L0.4 0.4L0 2.6L-0.4 0.4L-2.6 0L-0.4 -0.4Z"
                    : "M0 -1.2L0.3 -0.3L1.2 0L0.3 0.3L0 1.2L-0.3 0.3L-1.2 0L-0.3 -0.3Z", 0.4f, 0.05f);
    });

    public static Sculpture Coat { get; } = new(c =>
    {
        var (cloth, trim) = (new Material(new(226, 172, 66), Grain.None, 1, 0, 0.2f), Glaze(Teal));
        c.Bend(Steel, 0.6f, 0.6f, 0, new(0, -37, 0), new(0, -40, 0), new(2.4f, -41.4f, 0), new(2.2f, -44.4f, 0), new(-1, -45, 0),
            new(-2, -43, 0));
        c.Rod(Oak, 1, 1, 0, new(-9, -33.4f, 0), new(0, -37, 0), new(9, -33.4f, 0));
        // Cross-sections from collar to hem, each a centre with a half-width and a half-depth. The
        // front therefore bulges from 2.6 to 5.8, which is why the pockets, seam and buttons below
        // ask Skin for their depth.
        c.Garment(cloth, 1, 0, (new(0, -37, 0), 3, 2.6f), (new(0, -33.6f, 0), 10, 3.8f), (new(0, -24, 0), 9.8f, 4.6f),
            (new(0, -2, 0), 13, 5.8f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(cloth, 2.9f, 3.3f, 0, new(side * 8.4f, -32, 0), new(side * 12.6f, -24, 0.6f), new(side * 14.2f, -13, 1));
            // Hoop runs round a vertical axis, and its last two arguments move that axis to x
            // 14.3, z 1, where the sleeve ends. They have to follow the sleeve's last point.
            c.Hoop(trim, -12.4f, 2.8f, 0.9f, side * 14.3f, 1);
            c.Block(cloth.Lit(-0.12f), c.Skin(new(side * 6, -11, 0), Vector3.UnitZ), new(5.4f, 5, 1), 0.5f);
            c.Block(trim, c.Skin(new(side * 6, -13.4f, 0), Vector3.UnitZ), new(5.8f, 1.2f, 1.2f), 0.4f);
        }
        // The seam is sampled at five heights because a straight rod from top to bottom would sink
        // into the bulging cloth.
        c.Rod(cloth.Lit(-0.25f), 0.3f, 0.3f, 0, [.. new[] { -31f, -24, -16, -8, -2.6f }
            .Select(y => c.Skin(new(0.2f, y, 0), Vector3.UnitZ))]);
        foreach (var y in new[] { -29f, -22.4f, -15.8f, -9.2f })
            c.Ball(trim, c.Skin(new(1.6f, y, 0), Vector3.UnitZ), new Vector3(1.2f, 1.2f, 0.6f));
        foreach (var side in new[] { -1, 1 })
            c.Leaf(trim, new(side * 0.8f, -35.6f, 3), 6, 0, -14, side * 128);
        // Placed with fixed numbers to peep out of the pocket at x -6, whose edge is at y -13.4.
        // The pocket itself follows the cloth, so if the coat changes shape the frog has to be
        // moved by hand.
        var frog = Glaze(new(130, 176, 84));                // it likes rain, too
        c.Ball(frog, new(-5.6f, -15.4f, 6.4f), new Vector3(2.3f, 1.7f, 1.5f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(frog, new(-5.6f + side * 1.3f, -17, 6.6f), 0.95f, join: 0.2f);
            c.Ball(Dark, new(-5.6f + side * 1.3f, -17.1f, 7.4f), 0.45f);
        }
    });

    public static Sculpture Cap { get; } = new(c =>
    {
        var (cloth, trim) = (Glaze(Navy), Glaze(Mustard));
        c.Turned(cloth, "M0 -1L7.6 -1C8 -6 5 -10 0 -10.4Z", 0.4f);
        using (c.At(1, -1.4f, 4.4f, 0, 100))
            c.Cut(trim, "M-7.6 2C-8.6 -9 8.6 -9 7.6 2C4 -1 -4 -1 -7.6 2Z", 1, 0.45f);
        // Six seams 60 degrees apart, 1.047 in radians. The offset of 0.52 is half a step, so the
        // front stays clear for the badge between two seams. Rays start higher and tilt more as y
        // climbs: -1.6 gives a tilt of -0.12 and -10.2 one of -1.84, which carries the line over
        // the dome.
        for (var i = 0; i < 6; i++)
            c.Bend(cloth.Lit(-0.25f), 0.2f, 0.2f, 0, [.. new[] { -1.6f, -4, -6.4f, -8.6f, -10.2f }
                .Select(y => c.Skin(new(0, y * 0.7f, 0), new(MathF.Sin(i * 1.047f + 0.52f), (y + 1) * 0.2f,
                MathF.Cos(i * 1.047f + 0.52f))))]);
        c.Ball(trim, new(0, -10.8f, 0), new Vector3(1.3f, 0.8f, 1.3f));
        // Kept in a variable because the frame needs its coordinates one by one. It is measured
        // here, ahead of the badge, so that the badge rests on the cloth and not on itself.
        var badge = c.Skin(new(0, -5, 0), Vector3.UnitZ);
        using (c.At(badge.X, badge.Y - 0.6f, badge.Z, 0, -18))
        {
            c.Ball(White, default, new Vector3(2.6f, 2.6f, 0.5f));
            c.Cut(Glaze(Teal), Cog(5, 0.8f, 2, 0.05f), 1.3f, 0.15f);
        }
    });

    public static Sculpture Purse { get; } = new(c =>
    {
        var cloth = Glaze(Plum);
        c.Ball(cloth, new(0, -5, 0), new Vector3(7, 5, 3.6f));
        c.Ball(cloth, new(0, -8, 0), new Vector3(5, 3, 2.6f), join: 2);
        c.Bend(Brass, 0.7f, 0.7f, 0, new(-6, -7, 0), new(-4.6f, -10.4f, 0), new(0, -11.6f, 0), new(4.6f, -10.4f, 0),
            new(6, -7, 0));
        foreach (var side in new[] { -1, 1 })
            c.Ball(Brass, new(side * 0.8f, -13, side * 0.4f), 1.15f);
        c.Blossom(Glaze(Cream), Glaze(Mustard), new(0, -5, 3.6f), 3);
        // A nod of 90 lays a coin flat. The first three form a pile, 0.8 apart in height with
        // coins 0.9 thick, so they touch, and the topmost at 86 is slightly askew. The one at 12
        // stands almost on edge, with its centre 1.9 up for a radius of 2.
        foreach (var (x, y, z, nod) in new[] { (9f, -0.5f, 3f, 90f), (9.4f, -1.3f, 2.6f, 90), (8.8f, -2.1f, 3, 86),
            (12.4f, -1.9f, 1, 12), (6.8f, -0.5f, 6.4f, 90) })
            using (c.At(x, y, z, 0, nod))
            {
                c.Ball(Brass, default, new Vector3(2, 2, 0.45f));
                c.Ring(Brass.Lit(0.15f), default, 1.7f, 0.32f);
            }
    });

    public static Sculpture Handbag { get; } = new(c =>
    {
        var leather = new Material(new(196, 106, 76), Grain.None, 1, 0, 0.35f);
        c.Cut(leather, "M-9.6 -0.8L9.6 -0.8L7.4 -12L-7.4 -12Z", 6.4f, 1.1f);
        // The flap is 7.6 thick over a bag of 6.4, so it stands 0.6 proud at the front and at the
        // back.
        c.Cut(leather.Lit(-0.18f), "M-7.6 -12.6L7.6 -12.6L8.4 -8C4 -5.4 -4 -5.4 -8.4 -8Z", 7.6f, 0.5f);
        foreach (var z in new[] { -1.4f, 1.4f })
            c.Bend(Hide, 0.8f, 0.8f, 0, new(-5, -12, z), new(-5.4f, -18, z), new(0, -21, z * 1.4f), new(5.4f, -18, z),
                new(5, -12, z));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Brass, new(side * 5, -12, 2.2f), 1);
            c.Ball(Brass, new(side * 8.6f, -1.4f, 2.6f), 1.1f);
        }
        c.Block(Brass, new(0, -6.4f, 4), new(3, 3, 1), 0.5f);
        c.Stitches(Glaze(Cream), 12, new(-8.6f, -1.8f, 3.6f), new(8.6f, -1.8f, 3.6f), 0.18f);
        // Knitting, in case of a delay.
        foreach (var (x, lean, tint) in new[] { (-2.4f, -14f, Mustard), (1, 6, Apricot) })
            using (c.At(x, -13, 0, 0, 0, lean))
            {
                c.Rod(Oak.Lit(0.2f), 0.45f, 0.45f, 0, default, new(0, -11, 0));
                c.Ball(Glaze(tint), new(0, -11.4f, 0), 1.2f);
            }
    });

    public static Sculpture Fan { get; } = new(c =>
    {
        // Moves the pivot up without turning anything, so the blades below can swing round their
        // own origin.
        using var open = c.At(0, -2, 0);
        // Thirteen blades from -78 to -78 + 12 * 13 = 78 degrees. At a radius of 18 a step of 13
        // degrees covers about 4.1, less than a blade's 4.8, so neighbours overlap, and the 0.4 of
        // depth on odd ones keeps them from sharing a plane.
        for (var i = 0; i < 13; i++)
            using (c.At(0, 0, i % 2 * 0.4f, 0, 0, -78 + i * 13))
            {
                c.Rod(Oak.Lit(0.15f), 0.45f, 0.5f, 0, default, new(0, -8, 0));
                c.Cut(Glaze(i % 2 == 0 ? new(152, 196, 196) : new(126, 174, 180)), "M-1 -6.6L1 -6.6L2.4 -18L0 -19L-2.4 -18Z",
                    0.7f, 0.2f);
                c.Cut(Glaze(Mustard), "M-2.2 -16.8L2.2 -16.8L2.4 -18.2L0 -19.2L-2.4 -18.2Z", 1.1f, 0.15f);
            }
        // The flowers sit at z 1.1 because the gold edge of the front blades reaches 0.4 + 0.55 =
        // 0.95.
        foreach (var (turn, size) in new[] { (-46f, 2.4f), (-8, 3), (34, 2.5f) })
            using (c.At(0, 0, 0, 0, 0, turn))
                c.Blossom(Glaze(Cream), Glaze(Pink), new(0, -12.4f, 1.1f), size, 5);
        c.Ball(Brass, new(0, 0, 0.9f), 1.1f);
        c.Bend(Cloth(Plum), 0.35f, 0.35f, 0, new(0, 0.2f, 1), new(3, 1.4f, 2), new(6, 0.6f, 3), new(8, 1.4f, 3));
        c.Rod(Cloth(Plum), 0.5f, 1.1f, 0, new(8, 1.2f, 3), new(11.4f, 1, 3));
    });

    public static Sculpture BalletShoes { get; } = new(c =>
    {
        var satin = new Material(new(238, 162, 168), Grain.None, 1, 0, 0.35f);
        foreach (var (side, z) in new[] { (-1, 0f), (1, 2) })
        {
            using (c.At(side * 4.6f, -0.4f, z, side * 14, 0, side * -15))
            {
                c.Rod(satin, 1.3f, 3.3f, 0, new(0, -1.3f, 0), new(0, -9, 0));
                c.Ball(satin, new(0, -11.4f, 0), new Vector3(3.4f, 5, 3), join: 1);
                // Carves the opening for the foot. The darker ball after it is the lining; added
                // earlier, it would be carved away in part.
                c.Ball(satin, new(0, -12.4f, 3), new Vector3(2.5f, 5, 2.4f), join: 0.4f, cut: true);
                c.Ball(satin.Lit(-0.32f), new(0, -11.4f, 0.7f), new Vector3(2.3f, 4, 0.7f));
                c.Heart(satin.Lit(0.2f), new(0, -6.2f, 3), 1.2f);
            }
            // The ribbons are drawn outside the shoe's frame since both shoes share their upper
            // end at (0, -27, 1), under the bow. They have to add z themselves, and they do not
            // follow a change to the shoe's tilt.
            c.Bend(satin.Lit(0.1f), 0.6f, 0.6f, 0, new(side * 1.4f, -14, z), new(side * -2.4f, -19, 1.6f),
                new(side * 1.6f, -23.4f, 1), new(0, -27, 1));
            c.Bend(satin.Lit(0.1f), 0.6f, 0.6f, 0, new(side * 5, -14, z), new(side * 4, -19, 1), new(side * 1.2f, -24, 1),
                new(0, -27, 1));
        }
        c.Bow(satin.Lit(0.1f), new(0, -27.4f, 1.6f), 5);
    });

    public static Sculpture Shirt { get; } = new(c =>
    {
        const string outline = "M-3.6 -19L3.6 -19L11.6 -15L9.4 -9.4L6.6 -10.8L6.8 -1L-6.8 -1L-6.6 -10.8L-9.4 -9.4L-11.6 -15Z";
        var (white, stripe) = (Glaze(new(240, 234, 218)), Glaze(Navy));
        c.Cut(white, outline, 3, 1.1f);
        c.Ball(white, new(0, -20.4f, 0), new Vector3(3, 2.6f, 4), join: 0.3f, cut: true);
        // The stripes are blocks passing through the shirt: 3.3 thick against 3, they show by 0.15
        // on both faces. They climb from y -2.8 to -13.6 and so stay below the carved neck.
        for (var i = 0; i < 5; i++)
            c.Block(stripe, new(0, -2.8f - i * 2.7f, 0), new(i < 4 ? 15.4f : 15, 1.2f, 3.3f), 0.5f);
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 10, -12.4f, 0, 0, 0, side * 22))
                c.Block(stripe, default, new(1.2f, 7, 3.4f), 0.5f);
        c.Bend(stripe, 0.5f, 0.5f, 0, new(-3.3f, -19.6f, 0.8f), new(-1.8f, -17.8f, 1.5f), new(0, -17.3f, 1.6f),
            new(1.8f, -17.8f, 1.5f), new(3.3f, -19.6f, 0.8f));
        c.Heart(Glaze(Apricot), new(3.4f, -12.4f, 1.9f), 1.6f);
    });

    public static Sculpture HighHeel { get; } = new(c =>
    {
        var shoe = new Material(new(92, 92, 152), Grain.None, 1, 0, 0.7f);
        c.Bend(shoe, 1.5f, 2.6f, 0, new(-8, -10, 0), new(-4, -8.4f, 0), new(1, -3.8f, 0), new(7, -2.4f, 0));
        c.Ball(shoe, new(-8.6f, -11.4f, 0), new Vector3(2.8f, 3.6f, 2.9f), join: 1.4f);
        c.Ball(shoe, new(6.4f, -2.8f, 0), new Vector3(5.6f, 2.5f, 3.2f), join: 1.6f);
        // Hollows the shoe from above. It is 2 deep to either side while the heel ball is 2.9,
        // which leaves walls standing; a wider cut would break through them.
        c.Ball(shoe, new(-3.4f, -13.4f, 0), new Vector3(6.4f, 4.6f, 2), join: 0.5f, cut: true);
        c.Rod(shoe, 1.5f, 0.6f, 0, new(-9.4f, -10, 0), new(-9, -0.7f, 0));
        c.Rod(Brass, 0.8f, 0.8f, 0, new(-9, -0.8f, 0), new(-9, -0.4f, 0));
        c.Block(Dark, new(7, -0.4f, 0), new(8, 0.8f, 4.6f), 0.3f);
        c.Bow(Glaze(Mustard), new(6.2f, -5.4f, 1.4f), 3.2f, -8);
    });

    public static Sculpture Shoe { get; } = new(c =>
    {
        var leather = new Material(new(150, 90, 54), Grain.None, 1, 0, 0.55f);
        c.Rod(leather, 4.2f, 3.8f, 0, new(-6, -5.4f, 0), new(-6.4f, -8.4f, 0));
        c.Ball(leather, new(0, -5.4f, 0), new Vector3(7, 4.6f, 4), join: 3);
        c.Ball(leather, new(6.4f, -4.4f, 0), new Vector3(6, 3.4f, 4.5f), join: 2.4f);
        c.Ball(leather, new(-6.6f, -13.8f, 0), new Vector3(3.4f, 5, 2.7f), join: 0.3f, cut: true);
        foreach (var i in new[] { 0, 1, 2 })
            c.Lace(Glaze(Cream), new(0.6f + i * 1.9f, -5, 0), new(0.15f, -1, 0));
        c.Hoop(leather.Lit(-0.25f), -10.4f, 3.5f, 0.7f, -6.4f);
        // Closes the carved ankle with a dark disc just below the rim at -10.4, so the shoe looks
        // deep inside.
        c.Ball(Dark, new(-6.4f, -10.2f, 0), new Vector3(3.2f, 0.7f, 3.2f));
        c.Sole(Dark, -1.3f, 1.4f, 0.94f);
        c.Block(Dark, new(-6.6f, -0.9f, 0), new(7, 1.8f, 7.6f), 0.6f);
        c.Bow(Glaze(Cream), c.Skin(new(-0.4f, -6, 0), new(0, -1, 0.9f)) + new Vector3(0, -0.4f, 1), 3.6f);
        // Measured once, before anything is added, and shared by the hole, the toe and the nail.
        // Asking Skin again after the dark ball would find that ball's surface and push the later
        // layers outwards. The offsets step further out each time, so each layer shows over the
        // last.
        var toe = c.Skin(new(8, -4.6f, 0), new(0.9f, -0.5f, 0.7f));              // it needs a cobbler
        c.Ball(Dark, toe, new Vector3(2.2f, 1.8f, 1.6f));
        c.Ball(Glaze(new(240, 186, 152)), toe + new Vector3(0.6f, -0.4f, 0.5f), new Vector3(1.8f, 1.5f, 1.4f));
        c.Ball(Glaze(new(252, 222, 202)), toe + new Vector3(1.3f, -1.2f, 1.1f), new Vector3(0.8f, 0.5f, 0.6f));
    });

    public static Sculpture Sunglasses { get; } = new(c =>
    {
        var frame = Glaze(Mustard);
        foreach (var side in new[] { -1, 1 })
        {
            // The two outlines are mirror images written out by hand, with the sign of x reversed,
            // so an edit to one rim must be repeated in the other.
            c.Cut(frame, side < 0 ? "M-0.9 -7C-4 -7.6 -7.4 -7.4 -9 -6.8C-9 -2 -7 -0.6 -4.6 -0.6C-2 -0.6 -1 -3 -0.9 -7Z"
                : "M0.9 -7C4 -7.6 7.4 -7.4 9 -6.8C9 -2 7 -0.6 4.6 -0.6C2 -0.6 1 -3 0.9 -7Z", 1.3f, 0.5f);
            c.Ball(Glass(new(56, 70, 96)), new(side * 4.8f, -4.2f, 0.5f), new Vector3(3.1f, 2.7f, 0.7f));
            c.Rod(White, 0.25f, 0.25f, 0, new(side * 4.8f - 1.4f, -3.8f, 1.2f), new(side * 4.8f - 0.2f, -5.4f, 1.2f));
            c.Bend(frame, 0.7f, 0.7f, 0, new(side * 9, -6.4f, 0), new(side * 9.4f, -6.2f, -4), new(side * 9.4f, -5, -10),
                new(side * 9, -1, -12));
        }
        c.Rod(frame, 0.8f, 0.8f, 0, new(-1.4f, -6.2f, 0), new(1.4f, -6.2f, 0));
    });

    public static Sculpture Backpack { get; } = new(c =>
    {
        var cloth = new Material(new(92, 134, 116), Grain.None, 1, 0, 0.15f);
        c.Block(cloth, new(0, -11, 0), new(19, 21, 10), 3.4f);
        c.Block(cloth.Lit(0.1f), new(0, -7, 5.6f), new(13, 9, 5), 1.8f);
        // At 11.6 thick over a body of 10, the flap overhangs by 0.8 at the front and at the back.
        c.Cut(cloth.Lit(-0.14f), "M-9.6 -19C-8 -23.4 8 -23.4 9.6 -19L9 -13.4C4 -11.6 -4 -11.6 -9 -13.4Z", 11.6f, 1);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Hide, new(side * 4, -11, 7), new(1.8f, 10, 3.4f), 0.5f);
            c.Block(Brass, new(side * 4, -9.4f, 8.7f), new(2.8f, 2.6f, 0.8f), 0.4f);
            c.Block(cloth.Lit(0.1f), new(side * 10, -6, 0), new(3.6f, 8, 7), 1.4f);
        }
        // Turned and Hoop work around y, so the blanket roll is built upright and rolled by 90
        // degrees to lie across the top. Inside this frame y runs along the roll: hoops at 5 and
        // -5, end rings just past its ends at 10 and -10. The nested nod of 90 turns those rings
        // to face outwards.
        using (c.At(0, -25, 0, 0, 0, 90))
        {
            c.Turned(Cloth(Mustard), "M0 -10L3 -10L3 10L0 10Z", 0.5f);
            foreach (var side in new[] { -1, 1 })
            {
                c.Hoop(Hide, side * 5, 3.5f, 0.6f);
                using (c.At(0, side * 10.4f, 0, 0, 90))
                    c.Ring(Cloth(Mustard).Lit(-0.3f), default, 1.8f, 0.4f);
            }
        }
        c.Bend(Hide, 0.9f, 0.9f, 0, new(-2, -21, 3), new(-1.8f, -23.4f, 5), new(1.8f, -23.4f, 5), new(2, -21, 3));
        c.Blossom(Glaze(Cream), Glaze(Mustard), new(0, -6.4f, 8.3f), 2.2f);
    });

    public static Sculpture Helmet { get; } = new(c =>
    {
        var steel = new Material(new(112, 128, 78), Grain.None, 1, 0, 0.35f);
        c.Turned(Oak, "M0 0L5.4 0L4.4 -1.4L1.4 -2.4L1.4 -9L0 -9Z", 0.3f);
        c.Turned(steel, "M0 -9L8.4 -9C9 -16 5.4 -19.4 0 -19.6Z", 0.4f);
        c.Turned(steel.Lit(-0.08f), "M0 -8.6L8.6 -9L11.4 -7.2L11.2 -6.4L8 -7.6L0 -7.6Z", 0.3f, join: 0.4f);
        // The radius and height match the outer edge of the brim above, which ends between (11.4,
        // -7.2) and (11.2, -6.4); reshape one and the other must follow.
        c.Hoop(steel.Lit(-0.3f), -6.7f, 11.4f, 0.35f);
        c.Bend(Hide, 0.8f, 0.8f, 0, new(-8.2f, -7, 3), new(-6.4f, -2.6f, 6.4f), new(0, -0.8f, 8), new(6.4f, -2.6f, 6.4f),
            new(8.2f, -7, 3));
        c.Block(Brass, new(2.6f, -1.4f, 8), new(2.8f, 2.4f, 1), 0.4f);
        using (c.At(0, -13.4f, 8.5f, 0, -10))
            c.Cut(Glaze(Mustard), Cog(5, 1.1f, 2.8f, 0.05f), 0.9f, 0.2f);
        foreach (var side in new[] { -1, 1 })
            c.Leaf(Green.Lit(0.1f), new(side * 7.2f, -10, 5), 6, side * 40, 0, side * 16);
        // The body's underside is at -21.2 + 2 = -19.2 and the helmet's top at -19.6, so the bird
        // settles 0.4 into it and does not hover.
        var bird = Glaze(Apricot);                           // no longer in service
        c.Ball(bird, new(0, -21.2f, 0), new Vector3(2.6f, 2, 2));
        c.Ball(bird, new(2, -23, 0.4f), 1.6f, join: 0.6f);
        c.Rod(bird, 1.1f, 0.5f, 0.5f, new(-2.2f, -21.6f, 0), new(-4.6f, -23, 0));
        c.Rod(Dark, 0.5f, 0.1f, 0, new(3.4f, -23, 0.6f), new(4.9f, -22.8f, 0.8f));
        c.Ball(Dark, new(2.4f, -23.4f, 1.8f), 0.32f);
    });

    public static Sculpture WalkingStick { get; } = new(c =>
    {
        // The stick is drawn upright from its foot, and the roll of 20 degrees turns it about that
        // foot, which keeps it on the ground.
        using var leaning = c.At(-5, -0.6f, 0, 0, 0, 20);
        c.Bend(Walnut, 1.4f, 1.7f, 0, new(0, -1, 0), new(0.3f, -12, 0), new(-0.2f, -24, 0), new(0, -33, 0), new(2, -38.4f, 0),
            new(6.6f, -39.6f, 0), new(10.4f, -36.6f, 0), new(10.6f, -32, 0));
        c.Turned(Dark, "M0 0.4L1.9 0.4L1.8 -3L0 -3Z", 0.4f);
        c.Turned(Brass, "M0 -29L1.9 -29L1.9 -31.6L0 -31.6Z", 0.3f);
        c.Ball(Brass, new(10.6f, -31, 0), new Vector3(1.9f, 1.1f, 1.9f));
        // Badges are centred at z 1.5 and 0.9 thick, so they reach from 1.05 to 1.95. The shaft's
        // radius lies between 1.4 and 1.7, which sets them partly into the wood with their faces
        // showing.
        foreach (var (y, tint) in new[] { (-25f, Teal), (-19.4f, Mustard), (-13.8f, Sky) })
            using (c.At(0, y, 1.5f))
                c.Cut(Glaze(tint), "M-1.9 -2L1.9 -2L1.9 0.6L0 2.4L-1.9 0.6Z", 0.9f, 0.25f);
    });
}
