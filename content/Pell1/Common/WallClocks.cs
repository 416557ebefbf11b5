/*
 * Models the clocks of one maker: ten small ones, one that stands at noon, and a cuckoo clock. The
 * small ones come from Showing, where Round sets a dial among ornaments and Boxed sets one on a
 * cut-out case. The cuckoo clock is put together by CuckooClock from case, two hands and hatch,
 * which can also be called one by one on the same clay. Times are fractions of a full turn of each
 * hand, and up is negative y.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>Grandfather's clocks. He made eleven of them, and no two alike; the middle of each dial is at (0, 0, 0).</summary>
internal static class WallClocks
{
    /// <summary>
    /// Ten past six as turns of the two hands: 370 of 720 minutes is 0.514, and 10 of 60 is 1/6.
    /// </summary>
    private const float SixTen = 0.514f, TenPast = 1 / 6f;

    /// <summary>
    /// These must stay above Small: static fields are set in the order of the text, and Small hands
    /// them on as soon as it is built. Carved needs Wood before it for the same reason.
    /// </summary>
    private static readonly Material Wood = new(new(136, 84, 54), Grain.Wood, 1, 0.35f, 0.15f), Carved = Wood.Lit(0.16f),
        Pink = Glaze(new(222, 120, 136)), Green = Glaze(new(110, 180, 154)), Gold = Glaze(Mustard),
        Face = Glaze(new(226, 212, 178));

    /// <summary>The small ones, as they hang in the surgery.</summary>
    public static IReadOnlyList<Sculpture> Small { get; } = Showing(SixTen, TenPast);

    /// <summary>The same at another time: how far each hand has gone round, from 0 to 1.</summary>
    public static IReadOnlyList<Sculpture> Showing(float hour, float minute) =>
    [
        Round(Material.Brass, hour, minute, c =>      // an alarm clock that never learnt to stand
        {
            foreach (var side in new[] { -1, 1 })
                c.Ball(Pink, new(side * 5.4f, -9.6f, -0.6f), new Vector3(3.4f, 2.8f, 2.6f));
            c.Ball(Material.Brass, new(0, -10.6f, 0), 1.2f);
        }),
        Round(Green, hour, minute, c =>               // a blossom
        {
            // Ten petals, 36 degrees apart. The number must be even, or two petals of the same
            // shade would meet where the ring closes.
            for (var i = 0; i < 10; i++)
                using (c.At(0, 0, -1.6f, roll: i * 36))
                    c.Ball(i % 2 == 0 ? Pink : Pink.Lit(0.12f), new(0, -9.4f, 0), new Vector3(3.2f, 3.6f, 1.6f));
        }),
        Boxed(Wood, hour, minute, "M-10 10L-10 -7L0 -13L10 -7L10 10Z"),
        Round(Gold, hour, minute, c =>                // the sun
        {
            // 14 doesn't divide 360, so the division is done in floats: the second ray stands at
            // 25.7 degrees. An even number keeps long and short rays taking turns all the way
            // round.
            for (var i = 0; i < 14; i++)
                using (c.At(0, 0, -1.4f, roll: i * 360 / 14f))
                    c.Rod(Gold, 1.5f, 0.5f, 0, new(0, -7.6f, 0), new(0, i % 2 == 0 ? -13 : -11, 0));
        }),
        Boxed(Pink, hour, minute, "M0 12C-8 6 -12 1 -12 -4C-12 -11 -4 -13 0 -7C4 -13 12 -11 12 -4C12 1 8 6 0 12Z"),
        Boxed(Green, hour, minute,
            "M-10 9C-11 10 -9 11 -8 10.6L8 10.6C9 11 11 10 10 9L10 -9C11 -10 9 -11 8 -10.6L-8 -10.6" + "C-9 -11 -11 -10 -10 -9Z"),
        Round(Pink, hour, minute, c =>                // a cup without a handle would be a bowl
        {
            c.Bend(Pink, 1.3f, 1.1f, 0, new(7, -3.6f, -1), new(12, -3, -1), new(11.6f, 2.6f, -1), new(6.6f, 4, -1));
            c.Ball(Pink.Lit(0.1f), new(0, 9.4f, -1), new Vector3(6, 1.4f, 2));
        }),
        Round(Material.Brass, hour, minute, c =>      // a pocket watch for a giant
        {
            // The stem below runs from the edge of the dial at -7.6 to -9.6, just past the lowest
            // point of this ring at -11.6 + 2.2 = -9.4, so the two join.
            c.Ring(Material.Brass, new(0, -11.6f, -0.6f), 2.2f, 0.6f);
            c.Rod(Material.Brass, 1.1f, 1.1f, 0, new(0, -7.6f, -0.6f), new(0, -9.6f, -0.6f));
        }),
        Round(Glaze(Navy), hour, minute, c =>         // the moon, with a cap
        {
            c.Bend(Glaze(Navy), 2.6f, 0.7f, 0, new(-6, -6, -1), new(0, -11.6f, -1), new(8, -10.6f, -1), new(12, -5, -1));
            c.Ball(White, new(12.2f, -4, -1), 1.6f);
        }),
        Boxed(Carved, hour, minute, "M-9 11L-11 0L-9 -9L0 -13L9 -9L11 0L9 11Z"),
    ];

    /// <summary>The twelfth. It stands at noon, and a swallow flies across its dial.</summary>
    public static Sculpture Noon { get; } = new Sculpture(c =>
    {
        // Zero for both hands points them straight up. The swallow is set at z 2.8, in front of
        // this dial at 2.
        c.Dial(new(0, 0, 2), 9.6f, Material.Brass, 0, 0);
        c.Ring(Material.Brass.Lit(-0.15f), new(0, 0, 0.6f), 11, 1.1f);
        using (c.At(0, 4.6f, 2.8f, scale: 0.9f))
            c.Swallow(Glaze(new(92, 60, 46)));
    }).Seen(0, 4);

    public static Sculpture Cuckoo { get; } = new Sculpture(c => c.CuckooClock(SixTen, TenPast, isOpen: false)).Seen(0, 4);

    /// <summary>At six, when its bird has called.</summary>
    public static Sculpture CuckooOut { get; } = new Sculpture(c => c.CuckooClock(0.5f, 0, isOpen: true)).Seen(0, 4);

    /// <summary>Case, roof, leaves and weights of the cuckoo clock, without its hands.</summary>
    public static void CuckooCase(this Clay c)
    {
        // The two weights hang at different heights, as on a clock that is running. Each chain
        // starts inside the foot of the case and ends at y - 6, close to the top of its weight at
        // y - 5.6.
        foreach (var (x, y) in new[] { (-5.6f, 34f), (5.4f, 27) })
        {
            c.Chain(Material.Brass, 0.5f, new(x, 14, 5), new(x, y - 6, 5));
            c.Ball(Wood.Lit(-0.1f), new(x, y, 5), new Vector3(2.5f, 5.6f, 2.5f));
            for (var i = 0; i < 3; i++)
                c.Hoop(Carved, y - 3 + i * 3, 2.4f - i * 0.3f, 0.4f, x, 5);
        }
        // Its middle is at z 6 and it is 12 deep, so the back lies at z 0, against the wall, and
        // the front at 12. Dial, hatch and leaves count on that front.
        c.Block(Wood, new(0, -3, 6), new(31, 33, 12), 1.4f);
        c.Block(Wood.Lit(-0.35f), new(0, 14.6f, 6), new(33.6f, 3, 14), 1.1f);
        c.Cut(Wood, "M-15.5 -18L15.5 -18L0 -32Z", 12, 0.5f);
        // The hollow for the bird reaches back to z 13 - 4 = 9. The dark disc after it, at 9.6,
        // covers its bottom, so that a look inside finds no plain wood.
        c.Ball(Wood, new(0, -23, 13), new Vector3(5.6f, 5.8f, 4), cut: true);
        c.Ball(Material.Walnut.Lit(-0.7f), new(0, -23, 9.6f), new Vector3(5.8f, 6, 1));
        foreach (var side in new[] { -1, 1 })
        {
            // One half of the roof. The row of balls runs along its lower edge near the front,
            // from -13.6 to 15.8 on a board that reaches 17.5 each way.
            using (c.At(side * 11.4f, -25.6f, 7.4f, roll: side * 42))
            {
                c.Block(Carved, default, new(35, 3, 19), 1);
                for (var i = 0; i < 7; i++)
                    c.Ball(Wood.Lit(-0.1f), new(side * -13.6f + side * i * 4.9f, 1.6f, 9), new Vector3(2.4f, 1.9f, 1.2f));
            }
            // The height also sets the shade: a leaf at y 15 is lit by 0.125 and one at -14
            // darkened by about 0.117. Places and turns are given for one side and mirrored by
            // side.
            foreach (var (x, y, size, roll) in new[] { (15f, 12f, 9f, 150f), (16, 2, 9, 24), (16, -9, 9, 40), (11.6f, 15, 8, 200),
                (14, -14, 7, -10) })
                c.Leaf(Carved.Lit(y / 120), new(side * x, y, 12.4f), size, turn: side * 14, roll: side * roll);
            foreach (var (x, y) in new[] { (14.6f, 7f), (14.4f, -4.4f) })
            {
                c.Ball(Wood.Lit(0.3f), new(side * x, y, 13.6f), new Vector3(1.5f, 2, 1.4f));
                c.Ball(Wood.Lit(-0.2f), new(side * x, y - 1.5f, 13.7f), new Vector3(1.7f, 0.9f, 1.6f));
            }
        }
        // The two leaves cross at the ridge. They are 0.4 apart in z, so that one lies clearly
        // before the other.
        c.Leaf(Carved, new(0, -33, 16.4f), 9, roll: -24);
        c.Leaf(Carved.Lit(0.06f), new(0, -33, 16.8f), 9, roll: 24);
        c.Ball(Pink, new(0, -34.4f, 17.4f), 1.9f);
        // Turned shapes stand upright, so they are tipped by 90 to face the viewer, and what was
        // up becomes forward. The face ends at 2.1, hence at z 12.6 + 2.1 = 14.7, which is where
        // the hour marks are laid.
        using (c.At(0, 0, 12.6f, 0, 90))
        {
            c.Turned(Material.Brass, "M0 0L11.6 0L11.6 -1L10.6 -1.8L0 -1.8Z", 0.3f);
            c.Turned(Face, "M0 -1L9.9 -1L9.9 -2.1L0 -2.1Z", 0.1f);
        }
        for (var i = 0; i < 12; i++)
        {
            // Starts at the top and goes clockwise, since y counts downwards: i = 3 gives (7.6,
            // 0), three o'clock. Every third mark is thicker.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            c.Rod(Dark, i % 3 == 0 ? 0.42f : 0.26f, i % 3 == 0 ? 0.42f : 0.26f, 0, new(sin * 7.6f, -cos * 7.6f, 14.7f),
                new(sin * 9, -cos * 9, 14.7f));
        }
    }

    /// <param name="turn">From 0 to 1, all the way round.</param>
    public static void CuckooHand(this Clay c, float turn, bool isHour)
    {
        // The minute hand lies 0.7 in front of the hour hand, so they can pass without touching. A
        // turn of 0.514 is 185 degrees, a little past straight down.
        using var pointing = c.At(0, 0, isHour ? 15.2f : 15.9f, roll: turn * 360);
        var length = isHour ? 5 : 8.4f;
        c.Rod(Dark, 0.45f, 0.3f, 0, new(0, 1.2f, 0), new(0, -length, 0));
        c.Ball(Dark, new(0, -length * 0.62f, 0), new Vector3(isHour ? 1.2f : 0.9f, 1.3f, 0.35f));
        c.Ball(Material.Brass, new(0, 0, 0.3f), 0.9f);
    }

    /// <summary>Its hatch, and behind it the bird or nothing.</summary>
    public static void Hatch(this Clay c, bool isOpen)
    {
        // Each door turns about its outer edge at x 5 and is built inwards from there, from 4.9 to
        // 0.1, which leaves a slit of 0.2 when shut. Open, it swings by 112, past a right angle,
        // out of the way of the bird.
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 5, -23, 12.8f, side * (isOpen ? 112 : 0)))
                c.Block(Carved, new(side * -2.5f, 0, 0), new(4.8f, 9.6f, 1), 0.4f);
        if (!isOpen)
            return;
        var blue = new Material(new(86, 138, 176), Grain.Wood, 0.6f, 0.5f, 0.2f);
        // The perch starts at the back of the hollow and ends inside the body, which begins at z
        // 14.4, so the bird is held out before the doors.
        c.Rod(Material.Steel, 0.5f, 0.5f, 0, new(0, -20, 9), new(0, -20, 18));
        c.Ball(blue, new(0, -21.6f, 19), new Vector3(3.4f, 3.6f, 4.6f));
        c.Ball(blue.Lit(0.1f), new(0, -26, 21.4f), 2.9f, join: 1.2f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(blue.Lit(-0.15f), new(side * 3.3f, -21.4f, 18.4f), new Vector3(0.9f, 2.4f, 3.8f));
            c.Ball(White, new(side * 1.5f, -26.8f, 23.5f), 0.9f);
            c.Ball(Dark, new(side * 1.6f, -26.8f, 24.2f), 0.5f);
        }
        // The two halves of the beak are 0.8 apart at the head and 1.4 at the tips: it is open,
        // calling.
        c.Rod(Gold, 1, 0.3f, 0, new(0, -25.6f, 24), new(0, -25.2f, 26.6f));
        c.Rod(Gold, 0.8f, 0.3f, 0, new(0, -24.8f, 23.8f), new(0, -23.8f, 26));
    }

    /// <summary>It faces the viewer and flies to the right.</summary>
    public static void Swallow(this Clay c, Material m) => c.Cut(m,
        "M-1 0C-3 -2.6 -5 -3.4 -7 -3.2C-5 -1.8 -4 -0.4 -3 1.2C-4.4 2.2 -6 3.2 -7.4 3.4C-5.4 3.6 -3.4 3 -2 2.4C0 2.6 2 1.8 3.2 0.6"
            + "L5 0.2L3.4 -0.6C2 -1.2 0.4 -0.8 -1 0Z", 0.5f, 0.15f);

    private static void CuckooClock(this Clay c, float hour, float minute, bool isOpen)
    {
        c.CuckooCase();
        c.CuckooHand(hour, isHour: true);
        c.CuckooHand(minute, isHour: false);
        c.Hatch(isOpen);
    }

    /// <summary>
    /// What around adds must leave the dial free: anything before z 0 within 7.6 of the middle
    /// would stand in front of it.
    /// </summary>
    private static Sculpture Round(Material rim, float hour, float minute, Action<Clay> around) => new Sculpture(c =>
    {
        around(c);
        c.Dial(default, 7.6f, rim, hour, minute);
    }).Seen(0, 4);

    /// <summary>
    /// The case is 5 deep about z 0, so its front is at 2.5 and the dial, at 2.6, lies just on it.
    /// An outline has to leave room for a dial of radius 6.4 around (0, 0).
    /// </summary>
    private static Sculpture Boxed(Material m, float hour, float minute, string outline) => new Sculpture(c =>
    {
        c.Cut(m, outline, 5, 1);
        c.Dial(new(0, 0, 2.6f), 6.4f, m.Lit(-0.3f), hour, minute);
    }).Seen(0, 4);
}
