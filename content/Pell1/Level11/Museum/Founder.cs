/*
 * Shapes the founder asleep on his feet, his wax figure, and clothes and other things to choose
 * for him, and paints his portrait. Small sculptures go into larger ones: AtSeven wears Nightcap
 * and Ruff and holds a teapot, InWax sets AtSeven on a plinth, and Portrait paints AtSeven.
 * Choices has four rows of six, and Wears gives one index into each: 3, 2, 4 and 1 are nightcap,
 * ruff, teapot and slippers. AtSeven doesn't read Wears, so whoever changes one of them or the
 * order in Choices must change the others by hand. Up is negative y.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>The museum's founder, as he was at seven in the morning, and what others might wear.</summary>
internal static class Founder
{
    /// <summary>
    /// Static initialisers run from top to bottom, so the materials stay above the shapes that use
    /// them. For the same reason Choices stays below Nightcap, Ruff, Slippers, Pearls and SunHat:
    /// it takes the sculptures at once and would otherwise hold null in their places.
    /// </summary>
    private static readonly Material Linen = Makings.Cloth(new(226, 218, 202)), Sky = Makings.Cloth(new(112, 148, 200)),
        Gown = new(new(108, 122, 172), Grain.Cloth, 0.4f), Red = Makings.Cloth(new(186, 48, 54)), Gold = Material.Brass;

    private static readonly int[] Sides = [-1, 1];

    /// <summary>Its rim is as wide as a head.</summary>
    private static Sculpture Nightcap { get; } = new(c =>
    {
        c.Turned(Sky, "M0 0L13 0C13 -6 10 -12 0 -14Z", 0.6f);
        // The tip of the cap falls to the right and ends at (19, -4, 4). The bobble hangs just
        // below that, at (19.6, 0, 4.4), so the two must be moved together.
        c.Bend(Sky, 7, 2.2f, 5, new(1, -8, 0), new(7, -16, 1), new(15, -14, 3), new(19, -4, 4));
        c.Ball(Linen, new(19.6f, 0, 4.4f), 3.2f);
        c.Hoop(Linen, -1.6f, 12.8f, 2.3f);
    });

    private static Sculpture Ruff { get; } = new(c =>
    {
        c.Hoop(Linen, -3, 9, 2.4f);
        for (var i = 0; i < 20; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 20);
            // Twenty folds stand 18 degrees apart. The odd ones are lighter and have their middle
            // at -1, the even ones at -5.4, which makes the zigzag; with an odd number of folds,
            // two alike would meet where the circle closes.
            c.Bend(Linen.Lit(i % 2 * 0.1f - 0.08f), 1.2f, 1.2f, 0, new(sin * 8, -3, cos * 8), new(sin * 13, -5.4f + i % 2 * 4.4f, cos * 13),
                new(sin * 16.6f, -3, cos * 16.6f));
        }
    });

    private static Sculpture Slippers { get; } = new(c =>
    {
        foreach (var (x, z) in new[] { (-7f, 0f), (7, 3) })
            using (c.At(x, 0, z, 16))
            {
                c.Ball(Red, new(0, -2.6f, 4), new Vector3(4.8f, 3.6f, 8));
                c.Ball(Linen, new(0, -0.8f, 0), new Vector3(4.8f, 1, 11.6f));
                c.Ball(Linen, new(0, -6, 6), 2);
            }
    });

    private static Sculpture Pearls { get; } = new(c =>
    {
        for (var i = 0; i <= 14; i++)
        {
            // The middle pearl, i = 7, has the angle 0 and hangs lowest, at y = -1.4. The ends
            // reach 2.52 to either side, about 144 degrees, which leaves the string open at the
            // top, at the nape. The cosine also makes the pearls smaller upwards, from 1.5 to
            // about 1.14.
            var (sin, cos) = MathF.SinCos((i - 7) * 0.36f);
            c.Ball(new(new(224, 214, 218), Grain.None, 1, 0, 0.9f), new(sin * 8, -10 + cos * 8.6f, 0), 1.3f + cos * 0.2f);
        }
    });

    /// <summary>Straw, for a garden that the museum doesn't have.</summary>
    public static Sculpture SunHat { get; } = new(c =>
    {
        var straw = new Material(new(214, 176, 108), Grain.Wood, 1, 0.9f);
        c.Turned(straw, "M0 0L20 0C21 -0.8 20 -1.8 18 -2L11 -2.6C10.6 -8 8 -12 0 -12.4Z", 0.5f);
        c.Hoop(Red, -3.4f, 11, 1.2f);
        c.Bow(Red, new(0, -3.6f, 12), 5);
    });

    /// <summary>He sleeps on his feet.</summary>
    public static Sculpture AtSeven { get; } = new Puppet((c, j) =>
        c.Garment(Gown, 3, 0, (j.Back(54), 7, 6.4f), (j.Back(45), 16, 10.4f), (j.Back(28), 17, 13), (j.Hips, 20, 15), (new(0, -9, 1), 27, 20)),
        (c, _) =>
    {
        foreach (var side in Sides)
            c.Bend(Linen, 2.4f, 1, side < 0 ? 0 : 0.8f, new(side * 0.6f, 6, 12.4f), new(side * 5, 7, 12), new(side * 10, 4.4f, 10.4f));
        using (c.At(0, -6.4f, 0, 0, 8, 4))
            c.Put(Nightcap);
    })
    {
        Sleeves = Gown, Legs = Linen, Shoes = Red, Hair = Linen, Age = 1.3f, Skin = new(new(236, 182, 150), Grain.None),
        Over = (c, j) =>
        {
            // Four buttons, 13 apart down the back's line. Skin looks from there towards the
            // viewer for the surface, so they lie on the gown even when its cut changes.
            for (var i = 0; i < 4; i++)
                c.Ball(Gold, c.Skin(j.Back(36 - i * 13), Vector3.UnitZ), new Vector3(1.5f, 1.5f, 0.9f));
            // The ruff has its hoop at y = -3, so the 3 added here brings the hoop level with the
            // neck.
            using (c.At(j.Neck.X, j.Neck.Y + 3, j.Neck.Z))
                c.Put(Ruff);
        },
    }.In(Pose.Standing with
    {
        RightHand = new(24, -94, 16), RightGrip = 0.9f, LeftHand = new(-22, -78, 8), Nod = 8, Tilt = 6,
        Face = Expression.Of(Feeling.Calm) with { Lids = 1 },
    }, (c, pose) =>
    {
        // The place of the fist is asked of the pose, so the teapot goes along when the hand is
        // moved.
        var hand = pose.Fist(1);
        using (c.At(hand.X + 15, hand.Y + 9, hand.Z + 1))
            c.Put(Finds.Teapot);
    });

    /// <summary>The same in wax, for the visitors.</summary>
    public static Sculpture InWax { get; } = new(c =>
    {
        c.Turned(Makings.Cloth(new(124, 52, 70)), "M0 0L38 0L38 -8L34 -11L0 -11Z", 1);
        c.Hoop(Gold, -3, 38, 1.4f);
        // The plinth is 11 high, and this lifts the figure onto it. It holds until the end of the
        // shape, so whatever is added below is lifted as well.
        using var stands = c.At(0, -11, 0);
        c.Put(AtSeven);
    });

    /// <summary>For head, neck, hand and feet: six things each, in the order of the wheels.</summary>
    public static readonly IReadOnlyList<IReadOnlyList<Sculpture>> Choices =
    [
        [Finds.Bowler, Finds.TopHat, SunHat, Nightcap, Finds.Helmet, Finds.Crown],
        [Finds.Scarf, Finds.Necktie, Ruff, Finds.Medal, Finds.HairBow, Pearls],
        [Finds.Umbrella, Finds.PocketWatch, Finds.Fan, Finds.Violin, Finds.Teapot, Finds.Shovel],
        [Finds.Boot, Slippers, Finds.Skate, Finds.Shoe, Finds.RollerSkate, Finds.BalletShoes],
    ];

    /// <summary>What he wears, as places on the wheels.</summary>
    public static readonly int[] Wears = [3, 2, 4, 1];

    /// <summary>Where he hangs.</summary>
    public static readonly SKRect InTheCloakroom = new(944, 190, 1160, 442);

    /// <summary>From the bobble of his cap to his slippers.</summary>
    public static void Portrait(Painter p, SKRect r, float frame)
    {
        var canvas = p.Frame(r, Material.Gilt, frame);
        var (w, h) = (canvas.Width, canvas.Height);
        // From here on the picture is painted from back to front: wall, window, clock, floor, rug,
        // founder, brush strokes, varnish. Sizes are parts of w and h, so that it can hang in any
        // size.
        using (p.Inside(canvas))
        {
            p.Blend(canvas, new(84, 104, 96), new(112, 122, 104), new(70, 76, 74));
            for (var x = canvas.Left + w * 0.03f; x < canvas.Right; x += w * 0.09f)
                p.SoftLine(Paths.Parse($"M{x} {canvas.Top}L{x} {canvas.Bottom}"), new SKColor(52, 66, 66).Fade(0.4f), w * 0.03f, w * 0.01f);
            var window = new SKRect(canvas.Left + w * 0.64f, canvas.Top + h * 0.1f, canvas.Left + w * 0.95f, canvas.Top + h * 0.46f);
            // Shrinking by a negative amount widens the window by 0.02 of w, and what the panes
            // don't cover afterwards remains as the oak frame.
            p.Form(window.Shrink(-w * 0.02f), Material.Oak, 4);
            p.Blend(window, new(150, 176, 210), new(250, 206, 150), new(246, 164, 110));        // seven in the morning
            p.Ball(window.MidX, window.Bottom - h * 0.04f, w * 0.06f, new(new(255, 236, 176), Grain.None));
            p.Line(window.MidX, window.Top, window.MidX, window.Bottom, Material.Oak.Color, w * 0.014f);
            p.Line(window.Left, window.MidY, window.Right, window.MidY, Material.Oak.Color, w * 0.014f);
            p.ClockFace(canvas.Left + w * 0.2f, canvas.Top + h * 0.2f, w * 0.1f, 7);
            p.Form(canvas with { Top = canvas.Bottom - h * 0.13f, Bottom = canvas.Bottom + 20 }, Material.Walnut.Of(new(126, 82, 60)), 2);
            using (var rug = Paths.Oval(new SKRect(canvas.Left + w * 0.08f, canvas.Bottom - h * 0.1f, canvas.Right - w * 0.08f, canvas.Bottom + h * 0.01f)))
            {
                p.Shape(rug, Makings.Cloth(new(138, 52, 56)));
                p.Line(rug, new(214, 170, 96), w * 0.012f);
            }
            // His feet are 0.05 of h above the lower edge, about the middle of the rug, which
            // spans 0.1 above to 0.01 below it. At h / 208 a canvas 416 high shows him at twice
            // his size.
            p.PutAt(AtSeven.Seen(4, 4), canvas.MidX - w * 0.06f, canvas.Bottom - h * 0.05f, h / 208);
            var dice = p.Dice(canvas);
            for (var i = 0; i < 260; i++)        // strokes of a brush, under old varnish
            {
                var (x, y) = (dice.Between(canvas.Left, canvas.Right), dice.Between(canvas.Top, canvas.Bottom));
                // Light and dark strokes take turns and are very faint, so that 260 of them
                // roughen the picture without hiding it. They come after the founder, or he would
                // look pasted on.
                p.Line(x, y, x + dice.Between(0.02f, 0.07f) * w, y + dice.Between(-0.01f, 0.02f) * h,
                    (i % 2 == 0 ? new SKColor(255, 224, 170) : new SKColor(60, 40, 30)).Fade(0.045f), w * 0.009f);
            }
            p.Fill(canvas, new SKColor(196, 132, 50).Fade(0.12f));
        }
        p.Hollow(canvas, frame * 0.8f, 0, 0.5f);
    }
}
