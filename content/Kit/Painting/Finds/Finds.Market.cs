/*
 * Models market, bakery and snack bar goods by the same means: a delegate per Sculpture that adds
 * parts to a Clay, with up as negative y. Many of them scatter small parts by arithmetic on a loop
 * index instead of lists of positions, so a constant in a loop often belongs to a radius or count
 * elsewhere in the same model. Bites are cut at the end, after the parts that they have to go
 * through. The two soups share one method for bowl and contents, and only the hot one adds steam.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for from market stall, bakery and snack bar.</summary>
public static partial class Finds
{
    public static Sculpture Tomato { get; } = new(c =>
    {
        var skin = Glass(new(214, 74, 54));
        // Six balls of radius 4.6 stand only 2.2 from the axis, so they overlap deeply and read as
        // the lobes of one fruit. The first has no lobe to melt into and passes 0; the others
        // blend by 0.6.
        foreach (var (i, at) in Circle(6, 2.2f, -5).Index())
            c.Ball(skin, at, new Vector3(4.6f, 4.7f, 4.6f), i == 0 ? 0 : 0.6f);
        // Leaves go round in steps of 60 degrees, and their lean alternates between 78 and 88, so
        // neighbours do not lie in one plane.
        for (var i = 0; i < 6; i++)
            c.Leaf(Green, new(0, -9.6f, 0), 4.6f, i * 60 + 20, 78 + i % 2 * 10);
        c.Bend(Green, 0.6f, 0.7f, 0, new(0, -9.4f, 0), new(0.2f, -11.6f, 0), new(1.4f, -13, 0));
        // Skin finds where the drop meets the fruit, so the lobes must be there first. The drop is
        // thinnest along z, as it lies on a side that faces forwards.
        var drop = c.Skin(new(-2.4f, -6, 0), new(-0.3f, 0, 1));
        c.Ball(Glass(new(214, 232, 236)), drop, new Vector3(0.7f, 0.9f, 0.4f));
    });

    public static Sculpture Cucumber { get; } = new(c =>
    {
        var peel = Glaze(new(88, 138, 72));
        using (c.At(-2, -3.4f, -1, -12, 0, 78))
        {
            c.Rod(peel, 2.8f, 3, 0, new(0, -4, 0), new(0, 9, 0));
            // Steps of 2.4 radians, about 137.5 degrees, spread the warts round the peel without
            // forming rows, while the height climbs from -3 to 7.88, within the rod's -4 to 9.
            // Skin is asked inside the tilted frame and its answer is used there, so both are in
            // the cucumber's own coordinates.
            for (var i = 0; i < 18; i++)
                c.Ball(peel.Lit(0.2f), c.Skin(new(0, -3 + i * 0.64f, 0), new(MathF.Sin(i * 2.4f), 0, MathF.Cos(i * 2.4f))), 0.4f);
        }
        // One after the other.
        foreach (var (x, z, turn, nod) in new[] { (6.4f, 1f, 30f, 4f), (9.4f, 3, 16, -16), (12, 5.4f, 4, -40) })
            using (c.At(x, -3.2f + (x - 6) * 0.1f, z, turn, nod))
            {
                // A turned disc faces upwards; the nod of 90 brings its face to the front. The
                // flesh is narrower than the peel but thicker, 0.9 against 0.5 to each side, so it
                // shows on both faces.
                using (c.At(0, 0, 0, 0, 90))
                {
                    c.Turned(peel, "M0 -0.5L3 -0.5L3 0.5L0 0.5Z", 0.2f);
                    c.Turned(Glaze(new(212, 226, 158)), "M0 -0.9L2.6 -0.9L2.6 0.9L0 0.9Z", 0.1f);
                }
                // Seven seeds at steps of 51.4 degrees close the circle. They sit at z 0.9, the
                // face of the flesh.
                for (var i = 0; i < 7; i++)
                    using (c.At(0, 0, 0.9f, 0, 0, i * 51.4f))
                        c.Ball(Glaze(new(240, 240, 204)), new(0, -1.3f, 0), new Vector3(0.26f, 0.5f, 0.2f));
            }
    });

    public static Sculpture Potato { get; } = new(c =>
    {
        var (peel, sack) = (new Material(new(186, 132, 78), Grain.Stone, 1, 0.4f), new Material(new(222, 196, 148), Grain.None));
        c.Garment(sack, 0.8f, 0, (new(0, -13, 0), 7.4f, 5.8f), (new(0, -7, 0), 8.2f, 6.4f), (new(0, -0.4f, 0), 7, 5.4f));
        // The rolled rim goes round in twelve steps but takes thirteen points, so the last falls
        // on the first and closes the loop. Its radii, 7.3 and 5.6, follow the top ring of the
        // sack, and the nested cosine makes its height wave by up to 0.5 round -13.
        c.Bend(sack.Lit(0.1f), 1.1f, 1.1f, 0, [.. Enumerable.Range(0, 13).Select(i => MathF.SinCos(i * MathF.Tau / 12))
            .Select(at => new Vector3(at.Sin * 7.3f, -13 + MathF.Cos(at.Sin * 5) * 0.5f, at.Cos * 5.6f))]);
        // The first three potatoes fill the mouth of the sack and the last two lie on the ground
        // outside. One number serves as both turn and roll.
        foreach (var (x, y, z, size, turn) in new[] { (-3.4f, -14f, 1.6f, 2.9f, 10f), (3.2f, -14, 1.8f, 2.7f, -24),
            (0, -16.6f, -0.4f, 2.7f, 40), (10.4f, -2.2f, 4, 2.5f, 20), (-10, -2, 3.4f, 2.2f, -30) })
            using (c.At(x, y, z, turn, 0, turn))
            {
                c.Ball(peel, default, new Vector3(size * 1.3f, size, size));
                // The eyes are placed in multiples of the size, so they keep their places on a
                // potato of another size. The depth of 0.84 is near the surface for these offsets:
                // at size 2.9 it is 2.44, and the eye's radius of 0.28 brings it out.
                foreach (var (dx, dy) in new[] { (-0.5f, -0.2f), (0.3f, 0.3f), (0.6f, -0.4f) })
                    c.Ball(peel.Lit(-0.4f), new(dx * size, dy * size, size * 0.84f), 0.28f);
            }
        using (c.At(0.6f, -6.4f, 6.5f, 0, 0, -8))
        {
            c.Block(Glaze(Sky), default, new(6, 5.4f, 0.7f), 0.3f);
            foreach (var side in new[] { -1, 1 })
            {
                // The stitches run 0.2 outside the patch, whose half height is 2.7 and half width
                // 3, so they go round its edge and not over its face.
                c.Stitches(Dark, 5, new(-3, side * 2.9f, 0.3f), new(3, side * 2.9f, 0.3f), 0.18f);
                c.Stitches(Dark, 4, new(side * 3.2f, -2.6f, 0.3f), new(side * 3.2f, 2.6f, 0.3f), 0.18f);
            }
        }
    });

    public static Sculpture HotDog { get; } = new(c =>
    {
        // A using declaration keeps the frame open to the end of the delegate, so bun, sausage,
        // mustard and leaves all tilt together.
        using var lying = c.At(0, -4, 0, -16, -20);
        foreach (var side in new[] { -1, 1 })
            c.Rod(Glaze(new(226, 164, 90)), 3, 3, 0, new(-7.4f, side * 0.4f + 0.6f, side * 2.6f),
                new(7.4f, side * 0.4f + 0.6f, side * 2.6f));
        c.Bend(Glass(new(178, 82, 54)), 2.1f, 2.1f, 0, new(-11, -2.6f, 0), new(-5, -1.9f, 0), new(5, -1.9f, 0),
            new(11, -2.6f, 0));
        // Thirty-three points, half a unit apart, run from x -8 to 8, and 0.9 radians a step gives
        // about seven points to a wave. The height of -3.9 is the top of the sausage, whose middle
        // is at -1.9 with radius 2.1.
        c.Rod(Glaze(new(250, 206, 70)), 0.65f, 0.65f, 0, [.. Enumerable.Range(0, 33)
            .Select(i => new Vector3(-8 + i * 0.5f, -3.9f, MathF.Sin(i * 0.9f) * 1.3f))]);
        foreach (var x in new[] { -6f, 0.4f, 6 })
            c.Leaf(Green, new(x, -1.4f, 2.4f), 4, 20, 80);
    });

    public static Sculpture Soup { get; } = new(c =>
    {
        SoupBowl(c);
        // Both wisps have the same shape; high lifts the whole second one by 2.4. They start above
        // the soup's surface, which lies at about -9.9.
        foreach (var (x, high) in new[] { (-4f, 0f), (0, 2.4f) })                 // still hot
            c.Bend(Glaze(new(226, 230, 232)), 0.9f, 0.25f, 0, new(x, -11.6f - high, 0), new(x - 1.6f, -14 - high, 0),
                new(x + 1.2f, -16.6f - high, 0), new(x - 0.6f, -19.6f - high, 0));
    });

    /// <summary>Nothing rises from it.</summary>
    public static Sculpture ColdSoup { get; } = new(SoupBowl);

    /// <summary>
    /// Adds bowl, soup and spoon to the clay it is given. Soup calls it before adding steam, while
    /// ColdSoup passes it as its whole delegate, so a change here alters both.
    /// </summary>
    private static void SoupBowl(Clay c)
    {
        c.Turned(Glaze(Navy), "M0 0L4 0L3.8 -1.2C8 -2.6 9.6 -6 10 -9L0 -9Z", 0.3f);
        c.Hoop(White, -9.2f, 10, 0.5f);
        // Starts at 0.4 of the radius, inside the bowl, and runs level outwards, so each dot lands
        // on the curved wall. The bowl must be in the clay by then.
        foreach (var at in Circle(14, 8.9f, -6))
            c.Ball(White, c.Skin(at * new Vector3(0.4f, 1, 0.4f), at * new Vector3(1, 0, 1)), 0.6f);
        c.Ball(Glass(new(240, 164, 74)), new(0, -9.2f, 0), new Vector3(9.4f, 0.7f, 9.4f));
        // The first tuple spells out the colour type, which lets a later one use a bare new(...).
        // At height -9.8 the pieces stand half out of the soup.
        foreach (var (x, z, tint) in new[] { (-4f, 3f, new SkiaSharp.SKColor(232, 126, 48)), (1, 5.4f, Moss),
            (4.4f, 1, new(232, 126, 48)), (-1, -3, Moss), (-5, -2, Straw) })
            c.Ball(Glaze(tint), new(x, -9.8f, z), new Vector3(1.6f, 0.7f, 1.4f));
        c.Bend(Oak.Lit(0.1f), 1, 0.8f, 0, new(3, -9, -1), new(8, -14, -2), new(13, -19, -3));
        c.Ball(Oak.Lit(0.1f), new(13.4f, -19.4f, -3), 1.2f);
    }

    public static Sculpture Doughnut { get; } = new(c =>
    {
        using var leaning = c.At(0, -7, 0, 0, -14, 0);
        c.Ring(Glaze(new(222, 158, 86)), default, 4.4f, 2.7f);
        // The icing is a slightly thinner ring moved forwards by 0.7. It reaches z 3.15 in front,
        // past the dough's 2.7, but stays hidden inside the dough at the back.
        c.Ring(Glaze(new(240, 164, 178)), new(0, 0, 0.7f), 4.4f, 2.45f);
        // Circle gives points on a level ring, while the doughnut stands up, so the point's Z is
        // used as height here.
        foreach (var (i, at) in Circle(9, 6.2f, 0).Index())
            c.Ball(Glaze(new(240, 164, 178)), new(at.X, at.Z, 1), 1.1f + i % 3 * 0.15f);
        for (var i = 0; i < 22; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var off = 3.4f + i % 3;
            // Sprinkles lie at 3.4, 4.4 or 5.4 from the middle. The icing is highest at 4.4, so
            // the depth is 3.05 there and falls by 0.32 per unit to either side, to 2.73, to
            // follow the curve.
            using (c.At(sin * off, cos * off, 3.05f - MathF.Abs(off - 4.4f) * 0.32f, 0, 0, i * 57))
                c.Rod(Glaze((i % 4) switch { 0 => Teal, 1 => Mustard, 2 => Cream, _ => Lilac }), 0.26f, 0.26f, 0,
                    new(-0.5f, 0, 0), new(0.5f, 0, 0));
        }
        // The bite comes last, so that it also takes the icing, drips and sprinkles in its way.
        c.Ball(Glaze(new(222, 158, 86)), new(7.4f, -4.4f, 0), 2.2f, cut: true);
    });

    public static Sculpture Banana { get; } = new(c =>
    {
        var peel = Glaze(new(248, 206, 74));
        foreach (var (z, turn, lift) in new[] { (-1.6f, -10f, 1.6f), (1.4f, 12f, 0) })
            using (c.At(0, -lift, z, turn))
            {
                // Each banana is two bends that meet at (-3.4, -4.6, 0) with the same radius of
                // 2.5, thinning to either end. Moving that point or radius in one call and not the
                // other breaks the outline.
                c.Bend(peel, 1.3f, 2.5f, 0, new(-8.4f, -13, 0), new(-7, -8.4f, 0), new(-3.4f, -4.6f, 0));
                c.Bend(peel, 2.5f, 1.1f, 0.6f, new(-3.4f, -4.6f, 0), new(2, -2.8f, 0), new(8.4f, -4.4f, 0), new(11, -6.8f, 0));
                c.Rod(Glaze(Cocoa), 0.9f, 0.5f, 0, new(11, -6.8f, 0), new(11.8f, -7.8f, 0));
            }
        c.Rod(Stalk, 1.6f, 1, 0, new(-8.4f, -13.6f, 0), new(-8.8f, -17, 0));
        // Looked up after both bananas' frames are closed, so the point is in the sculpture's
        // coordinates and can open the label's frame directly.
        var label = c.Skin(new(0, -3.4f, 1.4f), new(0, -0.2f, 1));
        using (c.At(label.X, label.Y, label.Z, 10))
        {
            c.Ball(Glaze(Navy), default, new Vector3(1.4f, 1.1f, 0.25f));
            c.Heart(White, new(0, 0, 0.2f), 0.6f);
        }
    });

    public static Sculpture Pineapple { get; } = new(c =>
    {
        var fruit = Glaze(new(226, 160, 66));
        c.Ball(fruit.Lit(-0.25f), new(0, -8, 0), new Vector3(5.8f, 7.8f, 5.8f));
        for (var row = 0; row < 7; row++)
        {
            // The ring of scales narrows as an ellipse does: (row - 3) * 0.25 is the relative
            // height, so row 3 has the full 5.7 and rows 0 and 6 about 3.77. Row 7 would give 0
            // and row 8 the root of a negative number, NaN, so more rows need other constants.
            var (y, wide) = (-2.2f - row * 1.95f, 5.7f * MathF.Sqrt(1 - MathF.Pow((row - 3) * 1.95f / 7.8f, 2)));
            // Ten scales stand 36 degrees apart, so turning every second row by 18 sets them in
            // the gaps of the row below.
            using (c.At(0, 0, 0, row % 2 * 18))
                foreach (var at in Circle(10, wide, y))
                {
                    c.Ball(fruit, at, new Vector3(1.5f, 1.15f, 1.5f) * (wide / 5.7f));
                    // A factor of 1.26 puts the spine at the tip of its scale: in the widest row
                    // 5.7 * 1.26 = 7.18, against 5.7 + 1.5 = 7.2.
                    c.Ball(Stalk, at * new Vector3(1.26f, 1, 1.26f), 0.3f);
                }
        }
        // Leaves follow one another by 137.5 degrees, so they do not cover each other in rows. The
        // first seven lean by 44 and the last six by only 14, which gives a spreading crown with
        // an upright heart.
        for (var i = 0; i < 13; i++)
            c.Leaf(i % 2 == 0 ? Green : Green.Lit(-0.14f), new(0, -14.6f, 0), 10 - i * 0.2f, i * 137.5f, i < 7 ? 44 : 14);
        foreach (var side in new[] { -1, 1 })                // it is from the south
        {
            c.Ball(Dark, new(side * 2.4f, -9.6f, 6.4f), new Vector3(1.9f, 1.6f, 0.7f));
            c.Rod(Dark, 0.35f, 0.35f, 0, new(side * 0.4f, -10.2f, 6.8f), new(side * 5.6f, -10.6f, 4));
        }
    });

    public static Sculpture Watermelon { get; } = new(c =>
    {
        using var leaning = c.At(0, -1, 0, 0, -10, -10);
        // Rind, pith and flesh use this one outline, each scaled smaller and lifted further, so
        // the coloured rims at the bottom are about 0.9 thick. Scale shrinks depth too, and the
        // growing depths make up for it: half of 3.6, 4.2 * 0.93 and 5 * 0.86 is 1.8, 1.95 and
        // 2.15, so each inner layer shows on the faces.
        const string slice = "M-11 -11L11 -11C10.4 3.6 -10.4 3.6 -11 -11Z";
        c.Cut(Glaze(new(72, 128, 72)), slice, 3.6f, 0.4f);
        using (c.At(0, -0.9f, 0, scale: 0.93f))
            c.Cut(Glaze(new(226, 236, 184)), slice, 4.2f, 0.1f);
        using (c.At(0, -1.8f, 0, scale: 0.86f))
            c.Cut(Glaze(new(228, 74, 74)), slice, 5, 0.2f);
        // The seeds' z of 2.2 matches the face of the flesh at 2.15; a change to its depth or
        // scale has to be carried over here.
        foreach (var (x, y) in new[] { (-6f, -8f), (-2.4f, -8.6f), (1.6f, -8), (5.6f, -8.6f), (-4, -5), (0, -4.6f), (3.8f, -5),
            (0.4f, -1.8f) })
            c.Ball(Dark, new(x, y, 2.2f), new Vector3(0.5f, 0.85f, 0.3f));
        foreach (var (x, y) in new[] { (8.6f, -11.6f), (5.6f, -12.4f) })
            c.Ball(Glaze(new(228, 74, 74)), new(x, y, 0), 2.4f, cut: true);
    });

    public static Sculpture Croissant { get; } = new(c =>
    {
        using (c.At(0, -5, 0, -8, -24))
            for (var i = 0; i < 9; i++)
            {
                // Nine rolls lie on an arc round i 4. The step of 0.36 radians is the same angle
                // as the 20.6 degrees of roll below, so each piece stays square to the arc.
                var (sin, cos) = MathF.SinCos((i - 4) * 0.36f);
                // Thickness is 4.6 in the middle and falls faster towards the tips, where 4 to the
                // power of 1.5 is 8 and leaves 4.6 - 3.04 = 1.56.
                var thick = 4.6f - MathF.Pow(MathF.Abs(i - 4), 1.5f) * 0.38f;
                using (c.At(sin * 9.4f, 5.4f - cos * 8, 0, 0, 0, (i - 4) * 20.6f))
                    c.Ball(Crust.Lit(i % 2 * 0.16f), default, new Vector3(2.9f, thick * 0.94f, thick), i == 0 ? 0 : 0.5f);
            }
        foreach (var (x, z) in new[] { (-4f, 6f), (2, 7), (7, 5.4f), (9, 7.4f) })
            c.Ball(Crust, new(x, -0.3f, z), new Vector3(0.7f, 0.35f, 0.5f));
    });

    public static Sculpture Burger { get; } = new(c =>
    {
        var bun = Glaze(new(222, 154, 78));
        c.Turned(bun, "M0 0L6.6 0C7.6 -1 7.6 -2 7.2 -2.6L0 -2.6Z", 0.4f);
        c.Turned(Glaze(Cocoa), "M0 -3L7.4 -3L7.4 -5L0 -5Z", 0.6f);
        // The cheese is a square with half side 6.6, so its corners reach about 9.3, well past the
        // patty's 7.4, and hang out on four sides.
        using (c.At(0, -5.8f, 0, 20, 90))
            c.Cut(Glaze(new(250, 200, 80)), "M-6.6 -6.6L6.6 -6.6L6.6 6.6L-6.6 6.6Z", 0.7f, 0.2f);
        foreach (var (i, at) in Circle(18, 7.2f, -6.8f).Index())
            c.Ball(Green, at + new Vector3(0, i % 2 * 0.7f, 0), new Vector3(1.6f, 0.6f, 1.6f), i == 0 ? 0 : 0.3f);
        c.Turned(bun, "M0 -7.6L7.4 -7.6C7.4 -11 4 -13.4 0 -13.6Z", 0.5f);
        // Seeds leave a point inside the top bun and go up to its skin, so the bun comes first.
        // The square root spreads them evenly: the sideways share grows from 0.24 for the first to
        // about 1.07 for the twentieth, some 47 degrees from upright.
        for (var i = 0; i < 20; i++)
            c.Ball(Glaze(Cream),
                c.Skin(new(0, -8, 0), new(MathF.Sin(i * 2.4f) * MathF.Sqrt(i + 1) * 0.24f, -1,
                MathF.Cos(i * 2.4f) * MathF.Sqrt(i + 1) * 0.24f)), new Vector3(0.5f, 0.35f, 0.5f));
    });

    public static Sculpture Lollipop { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.6f, 0, 0, 0, 14);
        c.Rod(White, 0.8f, 0.8f, 0, new(0, 0, 0), new(0, -16, 0));
        c.Ball(Glass(new(236, 152, 170)), new(0, -19, 0), new Vector3(6.8f, 6.8f, 2.2f));
        // Two spiral arms start at the same middle point, half a turn apart. Their depth falls
        // with the square of the distance, from 2.1 to about 0.65 at 5.9, to follow the bulge of
        // the sweet.
        for (var arm = 0; arm < 2; arm++)
            c.Rod(arm == 0 ? White
                : Glaze(Teal), 0.5f, 0.75f, 0, [.. Enumerable.Range(0, 26)
                .Select(i => (Turn: i * 0.3f + arm * MathF.PI, Off: i * 0.235f))
                .Select(at => new Vector3(MathF.Sin(at.Turn) * at.Off, -19 + MathF.Cos(at.Turn) * at.Off,
                2.1f - at.Off * at.Off * 0.042f))]);
        c.Bow(Glaze(Mustard), new(0, -11.4f, 1), 4.2f);
    });

    public static Sculpture Wheat { get; } = new(c =>
    {
        var corn = Glaze(new(236, 184, 88));
        // The foot is shifted against the lean, so the stalks cross near the bow at -8 and fan out
        // above it. Lean -26 puts its frame at x 1.56 and rolls it by -20.8 degrees.
        foreach (var (lean, size, z) in new[] { (-26f, 0.86f, 0f), (-13, 1, -1), (0, 1.08f, 1), (13, 0.98f, -1), (26, 0.88f, 0) })
            using (c.At(lean * -0.06f, 0, z, 0, 0, lean * 0.8f, size))
            {
                c.Rod(corn.Lit(-0.12f), 0.55f, 0.4f, 0, new(lean * -0.1f, 0, 0), new(0, -17, 0));
                // Grains climb in steps of 1.1 and tilt by 34 degrees to alternate sides; the
                // ninth stands straight as the tip.
                for (var i = 0; i < 9; i++)
                    using (c.At(0, -16 - i * 1.1f, 0, 0, 0, i == 8 ? 0 : i % 2 == 0 ? 34 : -34))
                        c.Ball(corn.Lit(i % 2 * 0.1f), new(0, -1.2f, 0), new Vector3(0.95f, 1.7f, 0.9f));
            }
        c.Bow(Glaze(Navy), new(0, -8, 2), 5);
    });

    public static Sculpture Milk { get; } = new(c =>
    {
        c.Turned(Glaze(new(230, 224, 210)), "M0 0L4.4 0C5 -1 5 -10 4.6 -12C3.6 -14.6 2.4 -15 2.2 -18L0 -18Z", 0.3f);
        c.Turned(Glass(new(200, 222, 226)), "M0 -17L2.4 -17L2.6 -20L0 -20Z", 0.3f);
        c.Turned(Steel.Lit(0.2f), "M0 -20L3.1 -20L2.7 -21.4L0 -21.4Z", 0.25f);
        var cow = Glaze(Ink);
        // Each patch searches forwards from inside the bottle, turned a little to its own side by
        // x * 0.25, so it lies on the curved glass. The bottle's parts must therefore come first.
        foreach (var (x, y, size) in new[] { (-2.4f, -10.4f, 1.5f), (-1.2f, -11.4f, 1.1f), (2.4f, -3, 1.6f), (3.4f, -4, 1.1f),
            (0.4f, -14.6f, 0.9f) })
            c.Ball(cow, c.Skin(new(x * 0.3f, y, 0), new(x * 0.25f, 0, 1)), new Vector3(size, size * 0.8f, 0.5f));
        c.Bow(Glaze(Sky), new(0, -16.4f, 2.4f), 2.8f);
    });
}
