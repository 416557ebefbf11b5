/*
 * Models a named sign in clay, so that a plate can carry it in relief. Emblem first opens a placed
 * and scaled frame on the clay, then the sign's name picks the solids that are added in it, and a
 * name without a model goes to the raised sign of the icon package. Shapes are laid out about 0,0
 * in a square of roughly ten units, with y growing downwards and z towards the viewer.
 * Keypad.Raised calls this for what stands above each wheel.
 */
using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Signs of the boards as little things of clay: a drop of glass, a sun with rays. They face the viewer.</summary>
internal static class Emblems
{
    /// <summary>
    /// Drawn about 0,0 and reaching 5.2 at most, like the other outlines here, so that one scale
    /// suits them all.
    /// </summary>
    private const string Star = "M0 -5.2L1.5 -1.9L5.1 -1.6L2.4 0.8L3.2 4.3L0 2.4L-3.2 4.3L-2.4 0.8L-5.1 -1.6L-1.5 -1.9Z";

    /// <param name="sign">Its name in the icon package. One that isn't modelled here is raised in <paramref name="paint"/>.</param>
    /// <param name="at">The middle of its back.</param>
    /// <param name="size">Its width, in centimetres.</param>
    /// <param name="paint">Its usual colour if nothing is said.</param>
    public static void Emblem(this Clay c, string sign, Vector3 at, float size, SKColor? paint = null)
    {
        // The models are about 10 wide, so a size of 7.4 scales them by 0.74. The frame stays open
        // until the method ends; a turn made inside a case is nested in it and has to be closed
        // before the next solid that shouldn't turn.
        using var there = c.At(at.X, at.Y, at.Z, scale: size / 10);
        switch (sign)
        {
            case "sun":
                var sun = Paint(new(252, 196, 58));
                for (var i = 0; i < 8; i++)
                    using (c.At(0, 0, 0.6f, roll: i * 45))
                        c.Rod(sun.Lit(-0.1f), 0.9f, 0.35f, 0, new(0, -3.4f, 0), new(0, -5, 0));
                c.Ball(sun, new(0, 0, 0.6f), new Vector3(3, 3, 1.8f));
                break;
            case "drop":
                // The outline is the right half alone, from the axis at x = 0, and is spun round
                // it. At its widest the drop comes 3.4 forward, which is why the white glint needs
                // a z of 3 to show.
                c.Turned(Paint(new(66, 150, 238)) with { Gloss = 0.9f }, "M0 5C-1 5 3.4 5 3.4 1.8C3.4 -0.6 1 -2.4 0 -5.2Z", 0.3f);
                c.Ball(Makings.White, new(-1.3f, 1.2f, 3), new Vector3(0.5f, 1.1f, 0.4f));
                break;
            case "round-star":
                c.Cut(Paint(new(250, 188, 54)), Star, 2.4f, 0.7f);
                break;
            case "moon":
                c.Cut(Paint(new(186, 148, 236)), "M1.6 -5C-2.4 -4.6 -4.6 -2 -4.6 0.6C-4.6 3.6 -2 5.2 0.8 5.2C2.8 5.2 4.2 4.2 4.8 2.8C1.6 3.4 -0.8 1.6 -0.8 -1C-0.8 -2.8 0.2 -4.2 1.6 -5Z", 2.4f, 0.7f);
                break;
            case "curled-leaf":
                var leaf = Paint(new(98, 184, 84));
                using (c.At(-0.4f, 0.4f, 0, roll: 40))
                {
                    c.Cut(leaf, "M0 5C-4.4 2.6 -4 -2.4 0 -5.6C4 -2.4 4.4 2.6 0 5Z", 1.8f, 0.7f);
                    c.Rod(leaf.Lit(-0.34f), 0.45f, 0.3f, 0, new(0, 6.6f, 0.8f), new(0, 2, 1.2f), new(0, -3.6f, 1.1f));
                    // Two veins a side, the second 2.6 higher: they start on the midrib at y 2.4
                    // and -0.2 and end at 0.8 and -1.8. They turn with the leaf, as its frame is
                    // still open.
                    foreach (var side in AnimalParts.Sides)
                        for (var i = 0; i < 2; i++)
                            c.Rod(leaf.Lit(-0.34f), 0.3f, 0.2f, 0, new(0, 2.4f - i * 2.6f, 1.1f), new(side * 2, 0.8f - i * 2.6f, 1));
                }
                break;
            case "mushroom":
                c.Turned(Makings.White, "M0 5L1.8 5L1.5 0L0 0Z", 0.4f);
                c.Turned(Paint(new(226, 62, 56)), "M0 0.6L4.6 0.6C4.8 -2.6 2.6 -4.8 0 -4.8Z", 0.4f);
                // The cap is spun and bulges forward, so each dot has its own z: the lowest, near
                // the wide rim, lies furthest out at 4.7.
                foreach (var (x, y, z) in new[] { (-2.4f, -1.4f, 3.6f), (0.6f, -2.6f, 3.8f), (2.8f, -0.8f, 3.4f), (0, 0.1f, 4.7f) })
                    c.Ball(Makings.White, new(x, y, z), new Vector3(0.8f, 0.7f, 0.5f));
                break;
            // Both names give the same model.
            case "snowflake-2":
            case "snowflake-1":
                for (var i = 0; i < 6; i++)
                    using (c.At(0, 0, 0.6f, roll: i * 60))
                    {
                        c.Rod(Paint(new(236, 246, 252)), 0.6f, 0.5f, 0, default, new(0, -4.8f, 0));
                        foreach (var side in AnimalParts.Sides)
                            c.Rod(Paint(new(236, 246, 252)), 0.45f, 0.4f, 0, new(0, -2.8f, 0), new(side * 1.4f, -4, 0));
                    }
                break;
            case BoardSigns.Cloud:
                c.Ball(Paint(new(236, 240, 246)), new(0, -0.6f, 0.4f), new Vector3(2.8f, 2.8f, 1.6f));
                c.Ball(Paint(new(236, 240, 246)), new(-2.7f, 0.9f, 0.4f), new Vector3(2.2f, 1.9f, 1.3f), 0.8f);
                c.Ball(Paint(new(236, 240, 246)), new(2.7f, 0.8f, 0.4f), new Vector3(2.3f, 2, 1.4f), 0.8f);
                break;
            case "clownfish":
                var fish = Paint(new(244, 126, 52));
                c.Cut(fish.Lit(-0.1f), "M2.4 0L5.4 -2.8L4.8 0L5.4 2.8Z", 1.2f, 0.5f);
                c.Cut(fish.Lit(-0.1f), "M-1.6 -2L1 -4.2L2 -1.4Z", 1, 0.4f);
                c.Ball(fish, new(-0.8f, 0, 0.3f), new Vector3(4.2f, 2.7f, 1.7f));
                // The middle of a stripe lies at z 1.9 and its ends at 1.1, to follow the round
                // body, whose front is at 0.3 + 1.7 = 2.
                foreach (var x in new[] { -2.2f, 0.8f })
                    c.Bend(Makings.White, 0.5f, 0.5f, 0, new(x, -2.2f, 1.1f), new(x + 0.4f, 0, 1.9f), new(x, 2.2f, 1.1f));
                c.Ball(Makings.Dark, new(-3.4f, -0.5f, 1.6f), 0.55f);
                break;
            case "coffee-cup":
                var cup = Paint(new(222, 84, 62));
                c.Ring(cup, new(3.2f, 0.8f, 0.4f), 1.5f, 0.55f);
                c.Turned(cup, "M0 4L2.2 4C3.2 3 3.4 0 3.4 -1.6L0 -1.6Z", 0.35f);
                foreach (var x in new[] { -1.1f, 1.1f })
                    c.Bend(Makings.White, 0.4f, 0.3f, 0, new(x, -2.4f, 1), new(x + 0.7f, -3.4f, 1), new(x, -4.4f, 1), new(x + 0.6f, -5.2f, 1));
                break;
            default:
                // The width of 10 matches the models, so the frame brings this one to the asked
                // size too.
                c.Sign(Paint(new(64, 54, 74)), sign, default, 10, 1.4f);
                break;
        }

        // A given colour replaces the usual one wherever a case asks here; parts in Makings.White
        // or Makings.Dark keep theirs, such as the mushroom's stem and dots.
        Material Paint(SKColor usual) => Makings.Glaze(paint ?? usual);
    }
}
