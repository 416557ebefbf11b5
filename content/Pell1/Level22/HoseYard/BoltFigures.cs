/*
 * Models one small figure, chosen by name, straight into the clay it is given. Put holds a case
 * for each figure; Head and Eyes serve the animals that look at the viewer, while snail, seagull
 * and chicken stand in profile and look left. Figures are built around the origin, with y growing
 * downwards and z towards the viewer, so placing and scaling are left to the caller. Most details
 * work by depth: an eye or a label shows only if it reaches farther forward than what carries it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>The little figures on the round bolt: eight animals, what they give, and what goes with it. They face the viewer and are 12 wide.</summary>
internal static class BoltFigures
{
    private static readonly Material Snow = Glaze(new(240, 234, 220)), Coal = Glaze(new(54, 48, 60)), Rose = Glaze(new(236, 140, 142)), Beak = Glaze(new(246, 164, 52)), Comb = Glaze(new(222, 58, 50));

    /// <summary>
    /// Adds to the clay and returns nothing. Names must match exactly, capitals included; whatever
    /// matches no case, even null, becomes the saucepan without an error.
    /// </summary>
    public static void Put(Clay c, string name)
    {
        switch (name)
        {
            case "mole":
                Head(c, Glaze(new(156, 130, 152)), 5.2f, 5.4f);
                c.Rod(Rose, 2.4f, 1, 0, new(0, 1.4f, 3), new(0, 2.4f, 7.4f));
                foreach (var side in AnimalParts.Sides)
                {
                    c.Ball(Rose, new(side * 4.4f, 5, 3), new Vector3(2, 1.5f, 1.4f));
                    // No whites here, so Eyes is not used. The head's surface is at about 4.3 in
                    // this spot, and a bead of 0.55 at 4.8 just touches it.
                    c.Ball(Coal, new(side * 2, -1.4f, 4.8f), 0.55f);
                }
                break;
            case "cat":
                // The sections of a switch share one scope, so a new case can't declare another
                // ginger, green, amber or pan.
                var ginger = Glaze(new(240, 142, 62));
                Head(c, ginger, 5.4f, 4.8f);
                foreach (var side in AnimalParts.Sides)
                {
                    // An outline can't be multiplied by side, so each ear has its own mirrored
                    // path: change both.
                    c.Cut(ginger, side < 0 ? "M-5 -1.6L-4.6 -7L-0.8 -4Z" : "M5 -1.6L4.6 -7L0.8 -4Z", 2, 0.6f);
                    // The upper whisker rises from 2 to 1.2 and the lower one drops from 2.7 to
                    // 3.2, so they spread outwards.
                    for (var i = 0; i < 2; i++)
                        c.Rod(Snow, 0.22f, 0.16f, 0, new(side * 2, 2 + i * 0.7f, 4.4f), new(side * 6.6f, 1.2f + i * 2, 3.4f));
                }
                c.Ball(Snow, new(0, 2.2f, 3.6f), new Vector3(2.4f, 1.7f, 1.6f));
                c.Ball(Rose, new(0, 1.2f, 5), 0.7f);
                Eyes(c, 2.2f, -0.8f);
                break;
            case "cow":
                Head(c, Snow, 4.6f, 5.2f);
                // The patch reaches forward to 4.6, and the whites of the eyes to 5, so the eye on
                // this side still shows.
                c.Ball(Coal, new(2.2f, -2, 2), new Vector3(2.5f, 3, 2.6f));
                c.Ball(Rose, new(0, 3.4f, 2.4f), new Vector3(4.2f, 2.6f, 2.8f));
                foreach (var side in AnimalParts.Sides)
                {
                    c.Rod(Beak.Lit(0.3f), 1, 0.4f, 0, new(side * 2.6f, -4, 0), new(side * 4.4f, -5.4f, 0), new(side * 4.4f, -7.2f, 0));
                    // The ear on the side of the patch is black as well.
                    using (c.At(side * 5.6f, -2, 0, roll: side * 14))
                        c.Ball(side > 0 ? Coal : Snow.Lit(-0.1f), default, new Vector3(2.2f, 1.3f, 0.9f));
                    c.Ball(Coal, new(side * 1.5f, 3.2f, 5), new Vector3(0.6f, 0.8f, 0.4f));
                }
                Eyes(c, 2, -1.2f);
                break;
            case "snail":
                c.Bend(Glaze(new(240, 204, 132)), 1.5f, 1.4f, 0, new(5.6f, 4.4f, 1), new(-2, 4.6f, 1), new(-5, 3, 1), new(-5, -1, 1));
                foreach (var x in new[] { -6.2f, -3.8f })
                    c.Rod(Glaze(new(240, 204, 132)), 0.5f, 0.6f, 0, new(-5, -1, 1), new(x, -4.4f, 1.4f));
                c.Ball(Glaze(new(196, 92, 72)), new(1.4f, 0, 1), new Vector3(4.4f, 4.4f, 2.6f));
                // The spiral makes about one and two thirds turns, 14 steps of 0.75 radians, and
                // narrows from 3.5 to 0.28. It comes forward from 2.6 to 3.72 to follow the dome
                // of the shell. Mind the count: from i = 16 on the radius would be negative.
                c.Bend(Glaze(new(250, 214, 150)), 0.6f, 0.5f, 0, [.. Enumerable.Range(0, 15).Select(i =>
                {
                    var (sin, cos) = MathF.SinCos(i * 0.75f);
                    return new Vector3(1.4f + cos * (3.5f - i * 0.23f), sin * (3.5f - i * 0.23f), 2.6f + i * 0.08f);
                })]);
                break;
            case "seagull":
                c.Ball(Snow, new(0.6f, 1.4f, 1), new Vector3(5, 3, 2.6f));
                c.Ball(Snow, new(-3.4f, -2.4f, 1.4f), new Vector3(2.4f, 2.3f, 2.2f), 1);
                c.Ball(Glaze(new(126, 142, 166)), new(2.4f, 0.8f, 2.8f), new Vector3(4.4f, 1.9f, 1.2f));
                c.Rod(Beak, 0.9f, 0.4f, 0, new(-5, -2.2f, 1.8f), new(-7.8f, -1.4f, 1.8f));
                // One eye is enough in profile; it sits on the viewer's side of the head.
                c.Ball(Coal, new(-4, -3, 3.4f), 0.5f);
                foreach (var x in new[] { -0.4f, 1.8f })
                    c.Rod(Beak, 0.45f, 0.45f, 0, new(x, 4, 1), new(x, 6.6f, 1), new(x - 1.2f, 6.8f, 1.2f));
                break;
            case "chicken":
                c.Ball(Snow, new(0.8f, 2, 1), new Vector3(4.8f, 3.8f, 2.8f));
                c.Rod(Snow, 2.4f, 1.9f, 1.4f, new(-2, 0, 1.4f), new(-3.2f, -3.4f, 1.4f));
                c.Rod(Snow.Lit(-0.06f), 2, 0.8f, 1, new(3.6f, 0.4f, 1), new(6.4f, -3, 1));
                c.Ball(Snow.Lit(-0.12f), new(1.6f, 2, 3.4f), new Vector3(2.8f, 1.9f, 0.8f));
                // The middle point of the comb stands 0.5 higher, since i % 2 is 1 only there.
                for (var i = 0; i < 3; i++)
                    c.Ball(Comb, new(-4.4f + i * 1.3f, -5.6f - i % 2 * 0.5f, 1.4f), 1);
                c.Ball(Comb, new(-5, -1.6f, 2), new Vector3(0.8f, 1.3f, 0.7f));
                c.Rod(Beak, 0.9f, 0.3f, 0, new(-4.8f, -3.4f, 1.8f), new(-7, -2.8f, 1.8f));
                c.Ball(Coal, new(-3.8f, -3.9f, 3.2f), 0.5f);
                break;
            case "frog":
                var green = Glaze(new(112, 190, 72));
                c.Ball(green, new(0, 1.2f, 1), new Vector3(5.8f, 4.2f, 3.8f));
                foreach (var side in AnimalParts.Sides)
                {
                    // Lid, white and pupil end at 3.7, 4.5 and 4.95, each in front of the one
                    // before; a larger lid would swallow the others.
                    c.Ball(green, new(side * 3, -3, 1.6f), 2.1f, 0.8f);
                    c.Ball(Snow, new(side * 3, -3.2f, 3.2f), 1.3f);
                    c.Ball(Coal, new(side * 3, -3.2f, 4.3f), 0.65f);
                }
                // The middle is lower than the ends, which makes a smile, and farther forward,
                // which keeps it on the round face.
                c.Bend(green.Lit(-0.5f), 0.35f, 0.35f, 0, new(-3.8f, 1.4f, 3.9f), new(0, 3, 4.7f), new(3.8f, 1.4f, 3.9f));
                break;
            case "bee":
                // The wings are thin and lie at z 1, so the body, centred at 1.6 and much deeper,
                // covers their roots.
                foreach (var side in AnimalParts.Sides)
                    using (c.At(side * 3, -3, 1, roll: side * 40))
                        c.Ball(Glaze(new(222, 240, 250)), default, new Vector3(2, 3.6f, 0.6f));
                // Five balls, 1.7 apart and 3 high, overlap into one body, yellow first and last.
                // Their half width goes 2.52, 3.07, 3.18, 2.63, 2.08: widest at the third,
                // thinnest at the tail.
                for (var i = 0; i < 5; i++)
                    c.Ball(i % 2 == 0 ? Glaze(new(252, 194, 48)) : Coal, new(0, i * 1.7f - 2.2f, 1.6f), new Vector3(3.4f - MathF.Abs(i - 1.6f) * 0.55f, 1.5f, 2.8f - MathF.Abs(i - 1.6f) * 0.4f));
                foreach (var side in AnimalParts.Sides)
                    c.Ball(Coal, new(side * 1.1f, -2.8f, 3.6f), 0.55f);
                break;
            case "nails":
                // All three cross at one point, so each lies 0.64 in front of the last, at 0.36, 1
                // and 1.64, to keep them apart in depth.
                foreach (var turn in new[] { -32f, 0, 32 })
                    using (c.At(0, 0.6f, 1 + turn * 0.02f, roll: turn))
                    {
                        c.Rod(Steel.Lit(0.3f), 0.8f, 0.3f, 0, new(0, -4.6f, 0), new(0, 5.4f, 0));
                        c.Turned(Steel.Lit(0.3f), "M0 -5.4L1.7 -5.4L1.5 -4.6L0 -4.6Z", 0.2f);
                    }
                break;
            case "big-egg":
                // Turned spins half an outline round the upright axis, so the path starts and ends
                // at x 0. The lower handle of the curve is wider, 5.6 to 4.6, which puts the thick
                // end down.
                c.Turned(Glaze(new(246, 226, 198)), "M0 5.4C5.6 5.4 4.6 -5.6 0 -5.6Z", 0.2f);
                break;
            case "honeypot":
                var amber = Glaze(new(244, 160, 40));
                c.Turned(amber, "M0 5.4L3.4 5.4C5.8 3 5.4 -0.8 3.6 -2.6L0 -2.6Z", 0.4f);
                c.Turned(amber.Lit(-0.3f), "M0 -2.4L4 -2.4L4 -4L0 -4Z", 0.4f);
                // The label's front is at 5.4 and the pot's belly at about 5.1; a fatter pot would
                // hide it.
                c.Block(Snow, new(0, 1.6f, 4.6f), new(5, 3.2f, 1.6f), 0.5f);
                c.Rod(Oak, 0.6f, 0.6f, 0, new(0.6f, -3, 0), new(3, -7, 0));
                break;
            case "converse-shoe":
                c.Cut(Glaze(new(224, 66, 58)), "M-5.4 -4.6L-0.6 -4.6L0.4 -1.4L4.6 0.6C6.2 1.4 6.2 3 6 4L-5.4 4Z", 3.4f, 0.9f);
                c.Block(Snow, new(0.3f, 4.2f, 0.4f), new(12, 1.6f, 4), 0.6f);
                // Each lace moves 1.2 right and 1.3 down, along the slope of the shoe, and lies at
                // 2, just in front of the upper's 1.7.
                for (var i = 0; i < 3; i++)
                    c.Rod(Snow, 0.35f, 0.35f, 0, new(-1.6f + i * 1.2f, -2.6f + i * 1.3f, 2), new(0.2f + i * 1.2f, -3.2f + i * 1.3f, 2));
                break;
            case "milk-carton":
                c.Block(Snow, new(0, 1.6f, 0), new(6.6f, 8.4f, 4.4f), 0.5f);
                c.Cut(Glaze(new(64, 132, 220)), "M-3.4 -2.4L3.4 -2.4L1.8 -5.2L1.8 -6.4L-1.8 -6.4L-1.8 -5.2Z", 4, 0.4f);
                // Slightly larger than the carton, 6.8 to 6.6 in width, or the band would be lost
                // inside it.
                c.Block(Glaze(new(64, 132, 220)), new(0, 4, 0.2f), new(6.8f, 2.2f, 4.6f), 0.4f);
                c.Ball(Coal, new(-0.8f, 0.2f, 2), new Vector3(1.5f, 1.1f, 0.5f));
                break;
            case "shirt-button":
                // Turned makes a disc that lies flat; the nod stands it up to face the viewer.
                using (c.At(0, 0, 0, nod: 90))
                    c.Turned(Glaze(new(226, 78, 108)), "M0 0L5 0L5.2 -1.6L4.2 -2L3.6 -1.2L0 -1.2Z", 0.3f);
                // Sides taken twice gives the four corners. The holes are black beads, not cuts.
                foreach (var x in AnimalParts.Sides)
                    foreach (var y in AnimalParts.Sides)
                        c.Ball(Coal, new(x * 1.2f, y * 1.2f, 1.4f), 0.65f);
                break;
            case "umbrella":
                c.Turned(Glaze(new(232, 70, 62)), "M0 -0.2L6 0.2C5.4 -3.8 2.8 -5.6 0 -5.8Z", 0.3f);
                foreach (var x in new[] { -2.9f, 0, 2.9f })
                    c.Bend(Snow, 0.3f, 0.3f, 0, new(0, -5.8f, 0.6f), new(x * 0.7f, -3.8f, 4.1f), new(x, 0.2f, 5.6f));
                c.Bend(Oak, 0.6f, 0.6f, 0, new(0, 0, 1), new(0, 5, 1), new(1.2f, 6.2f, 1), new(2.4f, 5, 1));
                break;
            case "glass-shot":
                c.Turned(Snow.Lit(0.04f), "M0 5L2.9 5L3.5 -2L0 -2Z", 0.2f);                                     // milk in it
                // The glass must stay wider than the milk: at the milk's surface it measures about
                // 4.1 to 3.5.
                c.Turned(Glass(new(186, 226, 240)) with { Clear = 0.45f }, "M0 5.8L3.4 5.8L4.4 -5.4L0 -5.4Z", 0.2f);
                c.Hoop(Glaze(new(214, 240, 248)), -5.4f, 4.5f, 0.35f);
                break;
            case "bread":
                c.Cut(Glaze(new(206, 124, 56)), "M-4.6 4.8L4.6 4.8L4.6 -0.4C6.6 -2 5.6 -5.2 2.4 -5.2L-2.4 -5.2C-5.6 -5.2 -6.6 -2 -4.6 -0.4Z", 2.4f, 0.8f);
                // Both slices share a centre, so the crumb is cut thicker, 3 to 2.4, and stands
                // 0.3 out of the crust.
                c.Cut(Glaze(new(250, 222, 162)), "M-3.6 3.8L3.6 3.8L3.6 -0.8C5 -2 4.4 -4.2 2 -4.2L-2 -4.2C-4.4 -4.2 -5 -2 -3.6 -0.8Z", 3, 0.5f);
                break;
            default:                                                                                            // the saucepan
                var pan = Glaze(new(244, 190, 64));
                c.Rod(Coal, 0.9f, 0.9f, 0, new(3.6f, -1, 1), new(8, -2.4f, 1));
                c.Turned(pan, "M0 4.6L3.4 4.6L4.2 3.8L4.2 -1.6L0 -1.6Z", 0.3f);
                c.Turned(pan.Lit(0.16f), "M0 -1.8L4.6 -1.8C4 -3.4 2 -4 0 -4Z", 0.3f);
                c.Ball(Coal, new(0, -4.8f, 0), 0.9f);
                break;
        }
    }

    /// <summary>
    /// Depth and place are fixed, which puts the front of each head at 4.8. Eyes has its depths set
    /// for that.
    /// </summary>
    private static void Head(Clay c, Material m, float wide, float high) => c.Ball(m, new(0, 0, 0.6f), new Vector3(wide, high, 4.2f));

    private static void Eyes(Clay c, float apart, float y)
    {
        foreach (var side in AnimalParts.Sides)
        {
            // The white is half sunk in the head and ends at 5; the pupil ends at 5.5 and so stays
            // in front of it.
            c.Ball(Snow, new(side * apart, y, 4.2f), new Vector3(1, 1.1f, 0.8f));
            c.Ball(Coal, new(side * apart, y, 4.9f), 0.6f);
        }
    }
}
