/*
 * Paints the inside of a crate, with Velmira under a blanket, a hamster and a lantern. Furnish
 * sets the lamps and then paints from back to front: boards and the light between them, posts,
 * figures, and straw over their feet. Her and Blanket are measured for this one pose and place, so
 * they must be adjusted when she moves.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>Four thin lines of light between the boards, straw, and somebody with cold feet.</summary>
internal sealed class InsideTheCrate : OpenAir
{
    /// <summary>
    /// Must stay above Ground, which calls it while the class is being initialized.
    /// </summary>
    private static readonly InsideTheCrate View = new();
    public static Painting Ground { get; } = View.Background("inside-the-crate");

    /// <summary>What she hides of each line of light.</summary>
    private static readonly (float From, float To)[] Her = [(541, 709), (498, 729), (353, 775), (215, 776)];

    /// <summary>Over her knees, down to the straw.</summary>
    private static void Blanket(Clay c, Pose pose)
    {
        var wool = Makings.Cloth(new(84, 112, 150));
        // The cloth widens from 12 by 7 at the knees to 33 by 21 near the ground, and moves
        // forward as it falls.
        c.Garment(wool, 5, 0, (new(0, -43, 32), 12, 7), (new(0, -38, 33), 18, 10), (new(0, -30, 35), 22, 12), (new(0, -18, 40), 27, 15), (new(0, -2, 44), 33, 21));
        foreach (var side in new[] { -1, 1 })       // knees and shins
            c.Rod(wool, 4, (new(side * 12.4f, -40.4f, 32), 11), (new(side * 13.6f, -24, 46), 10.4f), (new(side * 15, -2, 60), 12));
        // These two go from the lap up to the knees and cover the thighs.
        c.Rod(wool, 13, 12, 8, new(-6, -20, 12), new(-8, -34, 28));
        c.Rod(wool, 13, 12, 8, new(6, -20, 12), new(8, -34, 28));
        // It has been mended, and it has a seam.
        var thread = Makings.Cloth(new(226, 214, 190));
        foreach (var side in new[] { -1, 1 })
        {
            // The seam follows the shins' points, shifted up and forward. At the knee that is 7.6
            // and 8.6, or 11.5 in all, just outside the radius of 11, so the thread lies on the
            // wool.
            c.Stitches(thread, 7, new(side * 12.4f, -48, 40.6f), new(side * 13.6f, -31, 54.4f), 0.5f);
            c.Stitches(thread, 6, new(side * 13.6f, -31, 54.4f), new(side * 15, -10.6f, 69), 0.5f);
        }
        c.Patch(Makings.Cloth(Makings.Mustard), thread, new(17.4f, -34, 50.6f), 11, 22, -38, 14);
    }

    protected override Finish Finish { get; } = new(new SKColor(20, 14, 50), Contrast: 0.24f, Bloom: 0.7f, Corners: 0.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(116, 106, 146), new(98, 86, 124));
        // Warm light from beside the lantern, and below it a cold one from above.
        s.Lamp(1380, 800, 320, new(255, 178, 100), 1.3f, reach: 820, size: 60);
        s.Lamp(1500, 260, 260, new(196, 214, 255), 1.1f, reach: 1500, size: 120);
        s.OnBack(p =>
        {
            for (var i = 0; i < 5; i++)
            {
                // Five boards at steps of 216 fill the height. Each is 206 high, which leaves 10
                // open, and the last is longer so that it runs out of the picture.
                p.Shape(Paths.Rect(0, i * 216 - 4, 1920, i == 4 ? 230 : 206), Material.Oak.Lit(-0.2f - i % 2 * 0.06f));
                // Nothing is above the first board, so there are four gaps, and gap i uses Her[i -
                // 1].
                if (i == 0)
                    continue;
                var gap = Paths.Rect(0, i * 216 - 10, 1920, 6);
                p.Fill(gap, new(46, 40, 62), 0);
                // The boards touch here and there, and none of the light ends at her neck.
                var (left, right) = (Her[i - 1].From - 90, Her[i - 1].To + 110);
                // In the first gap she hides 541 to 709, so the light keeps out of 451 to 819. The
                // touching place comes to 819 + 1021 * 0.43 = 1258, and the pieces are 117 to 398,
                // 860 to 1218 and 1298 to 1773.
                var middle = right + (1840 - right) * (0.3f + i * 0.13f);
                foreach (var (from, to) in new[] { (80f + i * 37 % 90, left - i * 53 % 120), (right + i * 41 % 90, middle - 40), (middle + 40, 1840 - i * 67 % 160) })
                    using (var light = Paths.Box(Paths.Rect(from, gap.Top, to - from, gap.Height)))
                    {
                        p.SoftFill(light, new SKColor(206, 222, 255), 2);
                        p.Shining(light);
                    }
                p.Later(q => q.Glow(1400, gap.MidY, 380, new(150, 180, 255), 0.22f));
            }
            // The posts end at 80 and begin at 1840, the limits used for the light above.
            foreach (var x in new[] { -30f, 1840 })
                p.Form(Paths.Rect(x, -20, 110, 1120), Material.Oak.Lit(-0.5f), 12, upright: true);
            // Which side is up was known once.
            using (p.At(1500, 540, 180))
                p.Engrave("game-icons:wine-glass", 0, 0, 150, new(90, 60, 52), depth: 1);
            // The values in Her hold for this pose, turn and scale. The blanket goes in as an
            // extra and is modelled together with her.
            p.PutAt(Puppets.Velmira.In(new Pose
            {
                Hips = new(0, -15, 0), Lean = -2, LeftFoot = (new(-14, -8, 58), 0), RightFoot = (new(14, -8, 58), 0), LeftHand = new(-9, -50, 31), RightHand = new(9, -50, 31), Grip = 0.35f, IsLeaning = true, Look = 16, Nod = -8, Face = Expression.Of(Feeling.Calm) with { Lids = 0 },
            }, Blanket).Seen(-34, 6), 620, 1110, 9, Footing.Free);
            p.PutAt(new Sculpture(c =>
            {
                c.Block(Material.Oak.Lit(0.1f), new(0, -6.6f, 0), new(21, 13, 13), 0.8f);
                foreach (var x in new[] { -8f, 8 })
                    c.Block(Material.Oak.Lit(-0.1f), new(x, -6.6f, 6.8f), new(2.6f, 13, 0.8f), 0.3f);
                // The top of the little box, so the hamster sits at 0.
                using var onTop = c.At(0, -13.2f, 0);
                c.Put(Critter.Hamster.SittingAnd(-34));
            }).Seen(-20, 6), 1690, 1060, 15, Footing.Free);        // who was here first
            p.PutAt(Finds.Lantern.Seen(18, 6), 1380, 1016, 12, Footing.Free);
            p.Later(q =>
            {
                q.Glow(1380, 896, 130, new(255, 206, 130), 0.6f);
                q.Glow(1380, 880, 560, new(255, 170, 90), 0.34f);
                // Each beam is 230 wider at the bottom than at the top and leans to the right.
                foreach (var (x, wide, strength) in new[] { (1440f, 170f, 0.13f), (1080, 90, 0.1f), (1800, 90, 0.1f) })
                    using (var beam = Paths.Polygon(new(x, -20), new(x + wide, -20), new(x + wide + 190, 1100), new(x - 40, 1100)))
                        q.SoftFill(beam, new SKColor(186, 206, 255).Fade(strength), 40);
            });
            var dice = p.Dice(Whole);
            for (var i = 0; i < 420; i++)
            {
                // Squaring the random number crowds the straw at the bottom: 0.5 gives 1090 -
                // 37.5, so half of it lies within 38 of the lowest line and the rest thins out up
                // to 940.
                var (x, y) = (dice.Between(-40, 1960), 1090 - MathF.Pow(dice.Between(0, 1), 2) * 150);
                p.Line(x, y, x + dice.Between(-90, 90), y + dice.Between(-26, 26), new SKColor(206, 168, 100).Lit(dice.Between(-0.4f, 0.1f)), dice.Between(4, 8));
            }
        });
    }
}
