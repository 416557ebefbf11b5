/*
 * Paints the cove behind Father's window for both the room and the close-up. Coordinates are
 * fractions of the window's height, counted from its middle with y downwards, so one drawing
 * serves both sizes. Paint draws everything that stays dark, from the sky forward to the firs;
 * Kitchen, ThroughCloth and Answer add only light, as layers that can be faded separately. All of
 * them find the house through KitchenIn, so callers must pass the same middle and height to each.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What Father's window looks at: a cove by night, and in all of it one warm light. That is their kitchen.</summary>
internal static class NightValley
{
    /// <summary>Where the kitchen is, from the middle, if the window were one high.</summary>
    private const float KitchenX = -0.17f, KitchenY = 0.17f;

    private static readonly SKColor Roofs = new(22, 28, 72), MoonOnRoofs = new(92, 108, 172);

    /// <summary>Far enough for all of its glow.</summary>
    public static SKRectI AreaOfKitchen(SKPoint middle, float high)
    {
        // The widest glow of Kitchen and of ThroughCloth is 0.13 of the height, so 0.14 holds it
        // with a little to spare. Answer reaches 0.26 and would be cut off by this area.
        var (at, reach) = (KitchenIn(middle, high), high * 0.14f);
        // Ceiling rounds all four edges up, so left and top move inwards by less than a pixel; the
        // spare 0.01 covers that from a height of 100 on.
        return SKRectI.Ceiling(new(at.X - reach, at.Y - reach, at.X + reach, at.Y + reach));
    }

    /// <summary>Everything but that light.</summary>
    public static void Paint(Painter p, SKPoint middle, float high)
    {
        // Wider and higher than the window, 1.6 by 1.2 of its height, so no edge of the painting
        // shows in the round opening.
        var place = Paths.Rect(middle.X - high * 0.8f, middle.Y - high * 0.6f, high * 1.6f, high * 1.2f);
        float X(float x) => middle.X + x * high;
        float Y(float y) => middle.Y + y * high;
        // Stars, moonlight, roofs and firs all draw from these dice in turn. One more draw
        // anywhere changes everything painted after it.
        var dice = p.Dice(place);
        using var view = Paths.Box(place);
        using (p.Inside(view))
        {
            p.Blend(new SKRect(place.Left, place.Top, place.Right, Y(-0.046f)), new(12, 16, 50), new(26, 34, 84), new(52, 64, 122), new(92, 106, 164));
            // Each ninth star may grow to 0.008 instead of 0.0045, which gives 14 brighter ones
            // among the 120.
            for (var i = 0; i < 120; i++)
            {
                var (x, y) = (X(dice.Between(-0.55f, 0.55f)), Y(dice.Between(-0.52f, -0.12f)));
                p.Glow(x, y, high * dice.Between(0.002f, i % 9 == 0 ? 0.008f : 0.0045f), new(226, 234, 255), dice.Between(0.5f, 1));
            }
            Hill(new(44, 54, 112), (-0.8f, -0.13f), (-0.52f, -0.17f), (-0.34f, -0.1f), (-0.12f, -0.055f), (0.04f, -0.04f), (0.2f, -0.04f));
            // Starts at -0.05, a little above the sky's end at -0.046, so no slit is left between
            // them. It also covers the foot of the far hill, which is filled down to the bottom
            // and therefore has to come first.
            p.Blend(new SKRect(place.Left, Y(-0.05f), place.Right, place.Bottom), new(88, 102, 162), new(46, 58, 118), new(24, 32, 84));
            for (var i = 0; i < 130; i++)            // the moon's way over the water
            {
                var depth = i / 130f;
                // From the horizon down the glitter grows wider and paler: at most 0.006 to each
                // side at the top, nearly 0.026 at the end, while its strength falls from 0.4 to
                // about 0.1.
                var half = (0.006f + depth * 0.02f) * high * dice.Between(0.4f, 1);
                var x = X(0.24f + dice.Between(-1, 1) * (0.03f + depth * 0.02f));
                p.Line(x - half, Y(-0.046f + depth * 0.18f), x + half, Y(-0.046f + depth * 0.18f), new SKColor(226, 234, 255).Fade(0.4f - depth * 0.3f), high * (0.002f + depth * 0.001f));
            }
            Hill(new(28, 35, 86), (-0.8f, 0), (-0.4f, -0.02f), (-0.2f, 0.03f), (-0.04f, 0.09f), (0.1f, 0.15f), (0.22f, 0.17f), (0.3f, 0.2f), (0.4f, 0.27f), (0.6f, 0.4f));
            for (var i = 0; i < 26; i++)             // all asleep
            {
                // The remainders scatter the houses without dice. House 3 has along 0.12 and lands
                // at x -0.342, y 0.119, with size 0.038.
                var along = i / 25f;
                House(X(-0.42f + along * 0.6f + i * 7 % 5 * 0.006f), Y(0.045f + along * 0.12f + i * 11 % 7 * 0.012f), (0.026f + i * 5 % 4 * 0.004f) * high);
            }
            Hill(new(16, 20, 58), (-0.8f, 0.12f), (-0.4f, 0.23f), (-0.17f, 0.205f), (0, 0.26f), (0.3f, 0.3f), (0.8f, 0.2f));
            var home = KitchenIn(middle, high);
            // Drawn in hundredths of the height about the very point that Kitchen lights later, so
            // the window always sits in this wall.
            using (var house = Paths.Parse("M-3 3.4L-3 -1.4L0.4 -4.6L1.6 -3.6L1.6 -5.4L2.6 -5.4L2.6 -2.6L3.8 -1.4L3.8 3.4Z", home.X, home.Y, high / 100))
                p.Fill(house, new SKColor(12, 15, 46));
            using (var roof = Paths.Parse("M-3.4 -1.1L0.4 -4.7L0.4 -4.3L-3.4 -0.7Z", home.X, home.Y, high / 100))
                p.Fill(roof, MoonOnRoofs);
            p.Firs(place.Left, place.Right, Y(0.56f), 0.24f * high, new(7, 9, 32), dice);
        }
        p.Shining(view, 0.97f);

        void Hill(SKColor colour, params (float X, float Y)[] ridge)
        {
            // Runs from the lower left corner along the ridge and drops straight down below its
            // last point. The ridge may not be empty, and its points have to go from left to
            // right.
            using var hill = Paths.Polygon([new(place.Left, place.Bottom), .. ridge.Select(at => new SKPoint(X(at.X), Y(at.Y))), new(X(ridge[^1].X), place.Bottom)]);
            p.SoftFill(hill, colour, 0.003f * high);
        }

        void House(float x, float y, float size)
        {
            using var house = Paths.Parse("M-5 6L-5 -2L0 -7L5 -2L5 6Z", x, y, size / 10);
            p.Fill(house, Roofs.Lit(dice.Between(0, 0.07f)));
            using var moon = Paths.Parse("M0 -7.4L5.8 -1.6L4.6 -1.6L0 -6.2Z", x, y, size / 10);
            p.Fill(moon, MoonOnRoofs.Fade(0.8f));
        }
    }

    /// <summary>A small window with a cross, and what it gives to the night around it.</summary>
    public static void Kitchen(Painter p, SKPoint middle, float high)
    {
        var at = KitchenIn(middle, high);
        var unit = high / 100;
        p.Glow(at.X, at.Y, 13 * unit, new(255, 170, 76), 0.6f);
        p.Glow(at.X, at.Y, 5.4f * unit, new(255, 214, 130), 0.9f);
        p.Fill(Paths.Rect(at.X - 0.9f * unit, at.Y - 1 * unit, 1.8f * unit, 2 * unit), new SKColor(255, 238, 184));
        // At 700 the bars would be 1.4 pixels thick; in smaller pictures they are left out.
        if (high < 700)
            return;
        p.Line(at.X, at.Y - 1 * unit, at.X, at.Y + 1 * unit, new(150, 84, 44), 0.2f * unit);
        p.Line(at.X - 0.9f * unit, at.Y - 0.2f * unit, at.X + 0.9f * unit, at.Y - 0.2f * unit, new(150, 84, 44), 0.2f * unit);
    }

    /// <summary>The same through a curtain.</summary>
    public static void ThroughCloth(Painter p, SKPoint middle, float high)
    {
        var at = KitchenIn(middle, high);
        p.Glow(at.X, at.Y, 0.13f * high, new(255, 176, 90), 0.5f);
        p.Glow(at.X, at.Y, 0.045f * high, new(255, 214, 140), 0.7f);
    }

    /// <summary>As bright as all lamps of a kitchen together.</summary>
    public static void Answer(Painter p, SKPoint middle, float high)
    {
        // Both glows reach twice as far as those of Kitchen or more, so the painting needs a
        // larger area than AreaOfKitchen gives.
        var at = KitchenIn(middle, high);
        p.Glow(at.X, at.Y, 0.26f * high, new(255, 184, 96), 0.34f);
        p.Glow(at.X, at.Y, 0.09f * high, new(255, 222, 150), 0.8f);
    }

    /// <summary>
    /// The one place where the kitchen's position is worked out; house, light, glow and cut-out
    /// area move together when it changes.
    /// </summary>
    private static SKPoint KitchenIn(SKPoint middle, float high) => new(middle.X + KitchenX * high, middle.Y + KitchenY * high);
}
