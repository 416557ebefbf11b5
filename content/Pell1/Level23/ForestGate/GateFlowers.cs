/*
 * Models twelve flowers, one method for each, and hands them out by number through Of. The methods
 * are listed in Kinds, and All wraps them once into sculptures that callers share. A bloom is
 * built around (0, 0) with z towards the viewer; Stalk puts a stem behind it, and Around repeats a
 * petal in a circle. The place in Kinds is the flower's number, so reordering the list changes
 * what a stored number means.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>Twelve that bloom at Midsummer. Each is known by its outline, too. They face the viewer, 20 wide, their stalks down.</summary>
internal static class GateFlowers
{
    /// <summary>
    /// Kept by hand: it has to equal the length of Kinds.
    /// </summary>
    public const int Count = 12;

    private static readonly Material Stem = Glaze(new(92, 142, 74)), Yellow = Glaze(new(246, 196, 62)), Blue = Glaze(new(88, 112, 214)), Pink = Glaze(new(240, 154, 172)), Purple = Glaze(new(138, 84, 178)), Milk = Glaze(new(232, 230, 222));

    /// <summary>Daisy, bluebell, poppy, clover, buttercup, thistle, violet, dandelion clock, foxglove, forget-me-not, cornflower, wild rose.</summary>
    private static readonly Action<Clay>[] Kinds = [Daisy, Bluebell, Poppy, Clover, Buttercup, Thistle, Violet, Clock, Foxglove, ForgetMeNot, Cornflower, WildRose];

    /// <summary>
    /// Has to stay below Kinds, because static initialisers run in order and an earlier one would
    /// find null there.
    /// </summary>
    private static readonly Sculpture[] All = [.. Kinds.Select(kind => new Sculpture(kind))];

    /// <summary>
    /// Takes 0 to 11; another number throws, since nothing wraps it round.
    /// </summary>
    public static Sculpture Of(int number) => All[number];

    /// <summary>
    /// Runs down to y = 11 behind the bloom. A larger from starts it lower, as the thistle needs
    /// for its thick head.
    /// </summary>
    private static void Stalk(Clay c, float from = 0) => c.Bend(Stem, 0.7f, 0.6f, 0, new(0, from, -1.4f), new(0.8f, 6, -1.4f), new(0, 11, -1));

    /// <summary>
    /// Turns the frame before each call, so petal draws one that points straight up, to negative y,
    /// and gets its number for shading. Odd petals lie 0.3 further forward, which lets neighbours
    /// overlap instead of running into each other. The roll is the first petal's angle in degrees.
    /// </summary>
    private static void Around(Clay c, int count, float roll, Action<int> petal)
    {
        for (var i = 0; i < count; i++)
            using (c.At(0, 0, i % 2 * 0.3f, 0, 0, roll + i * 360f / count))
                petal(i);
    }

    private static void Daisy(Clay c)
    {
        Stalk(c);
        // A petal reaches from 2 to 10 from the middle; its inner end is hidden by the yellow disc
        // of 3.2.
        Around(c, 15, 0, i => c.Ball(Milk.Lit(i % 2 * -0.06f), new(0, -6, 0), new Vector3(1.25f, 4, 0.7f)));
        c.Ball(Yellow, new(0, 0, 0.8f), new Vector3(3.2f, 3.2f, 1.6f));
    }

    private static void Bluebell(Clay c)
    {
        c.Bend(Stem, 0.8f, 0.6f, 0, new(-4, 11, -1), new(-4.6f, 0, -1), new(-2, -8, -1), new(4, -9.6f, -0.6f), new(8, -6, 0));
        // The bells hang from the bent stem with their mouths down, so they are not laid out by
        // Around. They grow from 1 at the tip to 1.2 at the oldest.
        foreach (var (x, y, size) in new[] { (8f, -5f, 1f), (3, -8, 1.1f), (-1.6f, -5, 1.15f), (-3, 1, 1.2f) })
            using (c.At(x, y, 0, 0, 0, -6, size))
                c.Turned(Blue, "M0 0C2 0 2.4 2 2.4 4C2.4 5 3.4 5.6 3.8 6L3.2 6.4L0 6Z", 0.4f);
    }

    private static void Poppy(Clay c)
    {
        Stalk(c);
        var red = Glaze(new(226, 54, 46));
        Around(c, 4, 45, i => c.Ball(red.Lit(i % 2 * 0.1f - 0.05f), new(0, -4.6f, 0), new Vector3(5.6f, 5, 1)));
        c.Ball(Dark, new(0, 0, 1.2f), new Vector3(2.4f, 2.4f, 1.3f));
        Around(c, 12, 0, _ => c.Ball(Dark, new(0, -3.6f, 1.3f), 0.5f));
        c.Ball(Stem.Lit(0.3f), new(0, 0, 2.3f), new Vector3(1.3f, 1.3f, 0.6f));
    }

    private static void Clover(Clay c)
    {
        Stalk(c);
        Around(c, 3, 0, i =>
        {
            c.Heart(Stem.Lit(0.08f + i * 0.04f), new(0, -4.6f, 0), 4.6f);
            c.Bend(Stem.Lit(0.5f), 0.35f, 0.35f, 0, new(-2.4f, -4.4f, 1.3f), new(0, -5.6f, 1.4f), new(2.4f, -4.4f, 1.3f));
        });
    }

    private static void Buttercup(Clay c)
    {
        Stalk(c);
        Around(c, 5, 0, i => c.Ball(Yellow.Lit(i % 2 * 0.06f), new(0, -4.6f, 0), new Vector3(3.7f, 3.9f, 0.9f)));
        c.Ball(Stem.Lit(0.24f), new(0, 0, 1), new Vector3(2, 2, 1.2f));
    }

    private static void Thistle(Clay c)
    {
        Stalk(c, 4);
        // The bristles stand 0.5 apart at the base and 1.24 at the tips, which opens the fan from
        // 3 to 7.4 on either side. The outer tips are about 2 lower than the middle one.
        for (var i = 0; i < 13; i++)
            c.Rod(Purple.Lit(i % 3 * 0.12f - 0.06f), 0.9f, 0.5f, 0, new((i - 6) * 0.5f, -1, i % 3 * 0.5f), new((i - 6) * 1.24f, -9 + MathF.Abs(i - 6) * 0.34f, i % 3 * 0.6f));
        c.Ball(Stem, new(0, 2.6f, 0), new Vector3(4.6f, 4.2f, 3));
        for (var i = 0; i < 15; i++)
        {
            // Five columns by three rows. The z drops by 0.6 a column from the middle, so the
            // spines start on the round of the head.
            var at = new Vector3((i % 5 - 2) * 1.9f, 0.6f + i / 5 * 2, 2.6f - MathF.Abs(i % 5 - 2) * 0.6f);
            c.Rod(Stem.Lit(0.3f), 0.5f, 0.1f, 0, at, at + new Vector3((i % 5 - 2) * 0.9f, -1.4f, 1));
        }
    }

    private static void Violet(Clay c)
    {
        Stalk(c);
        // A petal's middle is as far out as half its length, so its inner end touches the centre.
        // The one at 180 is the lower lip, set forward and lightest; comparing floats is exact
        // here because the value comes straight from the list.
        foreach (var (roll, wide, long_) in new[] { (-28f, 3.6f, 4.6f), (28, 3.6f, 4.6f), (-104, 3, 4), (104, 3, 4), (180, 4.4f, 3.8f) })
            using (c.At(0, 0, roll == 180 ? 0.6f : 0, 0, 0, roll))
                c.Ball(Purple.Lit(roll == 180 ? 0.12f : MathF.Abs(roll) > 90 ? 0.04f : -0.1f), new(0, -long_, 0), new Vector3(wide, long_, 0.8f));
        c.Ball(Milk, new(0, 0.6f, 1.2f), new Vector3(1.6f, 1.2f, 0.6f));
        c.Ball(Yellow, new(0, 1, 1.7f), new Vector3(0.8f, 0.8f, 0.5f));
    }

    private static void Clock(Clay c)
    {
        Stalk(c);
        for (var i = 0; i < 46; i++)
        {
            // Spreads 46 points evenly over a ball: y falls in equal steps while the angle turns
            // by about 137.5 degrees. As y stays within 45/46 of the middle, the roots below are
            // never of a negative number.
            var (y, (sin, cos)) = (1 - 2 * (i + 0.5f) / 46, MathF.SinCos(i * 2.39996f));
            var way = new Vector3(sin * MathF.Sqrt(1 - y * y), y, cos * MathF.Sqrt(1 - y * y));
            // Seeds that point well backwards are left out, as the front ones hide them.
            if (way.Z < -0.2f)
                continue;
            c.Rod(Milk, 0.22f, 0.22f, 0, way, way * 8.6f);
            c.Ball(Milk, way * 8.8f, 0.95f);
        }
        c.Ball(Stem.Lit(-0.2f), default, 1.7f);
    }

    private static void Foxglove(Clay c)
    {
        c.Rod(Stem, 0.8f, 0.5f, 0, new(0, 11, -1.4f), new(0, -10, -1.4f));
        var pink = Glaze(new(222, 104, 156));
        for (var i = 0; i < 7; i++)
        {
            // Alternates -1 and 1, so the bells hang left and right in turn. They shrink from 1.2
            // at the bottom to 0.54 for the seventh; about four more would bring the size to
            // nothing.
            var side = i % 2 * 2 - 1;
            using (c.At(side * 0.6f, 5 - i * 2.4f, 0, 0, 0, -side * 42, 1.2f - i * 0.11f))
            {
                c.Turned(pink.Lit(i % 3 * 0.06f), "M0 0C1.4 0 1.8 2 2 4C2.2 5.6 2.8 6.2 3.2 6.6L2.6 6.9L0 6.4Z", 0.4f);
                c.Ball(pink.Lit(-0.4f), new(0, 6.7f, 0.6f), new Vector3(2, 0.5f, 1.8f));
            }
        }
        c.Ball(Stem.Lit(0.2f), new(0, -11, -1), 1.1f);
    }

    private static void ForgetMeNot(Clay c)
    {
        Stalk(c);
        foreach (var (x, y, size) in new[] { (-4.6f, -4f, 1f), (4.4f, -5, 1), (0, 2.6f, 1.1f), (0.6f, -9.4f, 0.7f) })
            using (c.At(x, y, 0, 0, 0, x * 9, size))
            {
                // Around works inside the frame of the small bloom, so its turns add to that
                // bloom's own place, roll and size.
                Around(c, 5, 0, _ => c.Ball(Glaze(new(124, 184, 240)), new(0, -2.5f, 0), new Vector3(1.75f, 1.75f, 0.7f)));
                c.Ball(Yellow, new(0, 0, 0.7f), new Vector3(1.1f, 1.1f, 0.6f));
            }
    }

    private static void Cornflower(Clay c)
    {
        Stalk(c);
        Around(c, 9, 0, i => c.Cut(Blue.Lit(i % 2 * 0.14f), "M-0.6 -1L-2.7 -8L-1.5 -7.4L-0.9 -9.6L0 -7.8L0.9 -9.6L1.5 -7.4L2.7 -8L0.6 -1Z", 0.8f, 0.2f));
        // Inner threads start at 20 degrees, out of step with the nine outer rays, and lean
        // forward from z 0.8 to 1.8 to give the flower depth.
        Around(c, 8, 20, i => c.Rod(Purple.Lit(i % 2 * 0.1f), 0.6f, 0.5f, 0, new(0, -0.6f, 0.8f), new(0, -3, 1.8f)));
    }

    private static void WildRose(Clay c)
    {
        Stalk(c);
        // The outline dips to -8.6 between two lobes at about -10, which gives the petal the notch
        // that tells it from the buttercup's plain ovals.
        Around(c, 5, 0, i => c.Cut(Pink.Lit(i % 2 * 0.06f), "M0 0.6C-3 -1 -6 -5 -4.6 -8.4C-3.6 -10.4 -1 -10 0 -8.6C1 -10 3.6 -10.4 4.6 -8.4C6 -5 3 -1 0 0.6Z", 1.1f, 0.4f));
        c.Ball(Milk, new(0, 0, 0.7f), new Vector3(2.6f, 2.6f, 0.5f));
        Around(c, 11, 0, _ => c.Ball(Yellow, new(0, -2.6f, 1.3f), 0.55f));
        c.Ball(Stem.Lit(0.3f), new(0, 0, 1.2f), new Vector3(1.1f, 1.1f, 0.7f));
    }
}
