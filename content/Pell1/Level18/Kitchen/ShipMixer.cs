/*
 * Models a kitchen mixer shaped like a ship, with y falling as things rise. Body is one shared
 * sculpture of what stands still, while Lever makes a new sculpture for a given speed and Whisk
 * adds the whisk to a clay the caller already holds. The three meet at Hub and Telegraph: Body
 * draws the socket and the dial there, and the moving pieces take their places from the same
 * points, so both stay together when a point is moved.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level18.KitchenFinds;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>A mixer that was a ship, or wants to be one: bow, portholes, funnel, and an engine telegraph that says how fast. 100 wide, 112 high.</summary>
internal static class ShipMixer
{
    /// <summary>Where the handle of a whisk ends, where a bowl stands, and the axle of the telegraph.</summary>
    public static readonly Vector3 Hub = new(-18, -50, 4), Plate = new(-18, -16.6f, 4), Telegraph = new(33, -42, 21);

    private static readonly Material Funnel = Glaze(new(228, 216, 188)), Soot = new(new(66, 54, 66), Grain.None, 1, 0, 0.3f),
        Window = new(new(255, 214, 132), Grain.None, 1, 0, 0.8f) { Glow = 0.5f };

    public static Sculpture Body { get; } = new(c =>
    {
        c.Block(Tomato.Lit(-0.2f), new(0, -4, 0), new(104, 8, 60), 3);                    // its keel
        c.Block(Tomato, new(0, -10, 0), new(100, 9, 56), 3.4f);
        c.Rod(Brass, 1, 1, 0, new(-49, -8, 28.4f), new(49, -8, 28.4f));
        // The profile climbs 3.4 from its foot, so the foot is set 3.4 below Plate: it runs from
        // -13.2 up to -16.6, the height at which a bowl stands.
        c.Turned(Plate + new Vector3(0, 3.4f, 0), Tin, "M0 0L20 0L19 -3.4L0 -3.4Z");
        c.Block(Tomato, new(33, -40, -4), new(27, 62, 36), 8);
        c.Rod(Tomato, 8, (new(-34, -73, 4), 14.6f), (new(-10, -70.6f, 2), 17), (new(30, -70, 0), 18.4f));
        // Taken straight after the rod, so that it means this shape and not the bow cut next. The
        // trim and the name are laid on it further down.
        var hull = c.Last;
        using (c.At(0, 0, 3.6f))                                                          // a sharp bow, and its stem
        {
            c.Cut(Tomato, "M-28 -87L-56 -91.6C-54.4 -79 -48 -66 -38 -59.6L-28 -59Z", 11, 3, join: 8);
            c.Bend(Enamel, 1.5f, 1.5f, 0, new(-57, -93.4f, 0), new(-54.8f, -80, 0), new(-48, -66.6f, 0), new(-38, -59.4f, 0));
        }
        c.Bend(Enamel, 0.9f, 0.9f, 0, [.. Enumerable.Range(0, 10).Select(i => c.Skin(new(-36 + i * 8.7f, -72, 2), new(0, 0.86f, 1), hull))]);
        foreach (var (x, size) in new[] { (-29f, 4.4f), (-11, 5), (28, 5) })
        {
            var at = c.Skin(new(x, -73, 2), new(0, -0.04f, 1));
            c.Ball(Window, at, new Vector3(size, size, 1.4f));
            c.Ring(Brass, at + new Vector3(0, 0, 0.6f), size, 1.1f);
            // Six rivets, 60 degrees apart, on the ring's own radius and 0.8 in front of it. For
            // size 5 the first sits at (0, 5) from the middle and the next at about (4.3, 2.5).
            for (var i = 0; i < 6; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
                c.Ball(Brass.Lit(0.2f), at + new Vector3(sin * size, cos * size, 1.4f), 0.6f);
            }
        }
        c.Turned(Hub + new Vector3(0, 0, 0), Brass, "M0 0L5 0L6 -4L6 -6L0 -6Z");
        // The portholes at -11 and 28 have size 5, which leaves x from -6 to 23 free for the
        // letters, so a longer name needs smaller ones.
        var name = c.Skin(new(9, -72, 2), new(0, -0.02f, 1), hull);
        c.Raise(Enamel, "S.S.", name + new Vector3(0, -2.6f, 0), 6, 1.4f);
        c.Raise(Enamel, "PORRIDGE", name + new Vector3(0, 3.4f, 0), 5, 1.4f);
        Chimney(c);
        Anchor(c, c.Skin(new(-42, -72, 4), new(-0.5f, 0.06f, 1)));
        Dial(c);
        // The front of the column lies at z 14 (-4 plus half of 36), so 15 hangs the belt just
        // before it.
        using (c.At(33, -24, 15, 0, 0, 14, 0.7f))
            c.Put(Finds.Lifebelt);
    });

    /// <summary>The handle of the telegraph. At 0 it's at rest; at 1 it says full.</summary>
    public static Sculpture Lever(float speed) => new(c =>
    {
        // Speed 0 gives -62, 0.5 gives 0 and 1 gives 62, the same three angles as the dots in
        // Dial, so change them together. Nothing clamps the speed: 1.5 would point to 124. The 2.4
        // brings the handle out to the front of the enamel.
        using var there = c.At(Telegraph.X, Telegraph.Y, Telegraph.Z + 2.4f, 0, 0, -62 + speed * 124);
        c.Rod(Brass.Lit(0.1f), 1.2f, 1, 0, default, new(0, -13, 0));
        c.Ball(Tomato, new(0, -14.6f, 0), 2.9f);
        c.Ball(Brass, default, new Vector3(2.4f, 2.4f, 1.6f));
    });

    /// <summary>What hangs from the hub, turned so far.</summary>
    public static void Whisk(Clay c, float turn)
    {
        // The roll of 180 hangs it upside down, and the 2 units push its handle up into the
        // socket, which reaches from -50 to -56.
        using var hangs = c.At(Hub.X, Hub.Y - 2, Hub.Z, turn, 0, 180);
        c.Put(HouseFinds.Whisk);
    }

    /// <summary>Slow, fast, splash.</summary>
    private static void Dial(Clay c)
    {
        using var there = c.At(Telegraph.X, Telegraph.Y, Telegraph.Z);
        c.Ball(Brass.Lit(-0.1f), new(0, 0, -1), new Vector3(12.6f, 12.6f, 3));
        c.Ball(Enamel, new(0, 0, 0), new Vector3(11, 11, 2.4f));
        // Each dot is drawn straight above the axle and then rolled, which keeps all three 7.4
        // from it: at 62 that is about 6.5 to the side and 3.5 up.
        foreach (var (roll, colour) in new[] { (-62f, new SKColor(84, 158, 112)), (0, new(240, 184, 70)), (62, new(214, 66, 52)) })
            using (c.At(0, 0, 0, 0, 0, roll))
                c.Ball(Glaze(colour), new(0, -7.4f, 1.8f), new Vector3(3.1f, 2.4f, 1.3f));
    }

    private static void Chimney(Clay c)
    {
        using var leans = c.At(16, -84, -2, 0, 0, 7, 1.25f);
        c.Turned(Funnel, "M0 2L8.4 2L7.4 -24L0 -24Z", 0.5f);
        // The stack narrows from 8.4 to 7.4, so it is about 8 wide at -9 and 7.7 at -16. The band
        // is 0.3 wider at both ends, or it would sink into the stack.
        c.Turned(Tomato.Lit(0.06f), "M0 -9L8.3 -9L8 -16L0 -16Z", 0.3f);
        c.Turned(Soot, "M0 -21L7.9 -21L7.8 -25.4L0 -25.4Z", 0.4f);
        c.Ball(Soot.Lit(-0.4f), new(0, -25.8f, 0), new Vector3(6.2f, 0.8f, 6.2f));
        c.Heart(Enamel, new(0, -12.4f, 8), 2.2f);
        c.Rod(Brass, 1, 1, 0, new(-11.6f, 0, 3), new(-11.6f, -15, 3));                          // its voice
        c.Turned(new Vector3(-11.6f, -15, 3), Brass.Lit(0.1f), "M0 0L2.6 0L2.6 -6L1 -7.4L0 -7.4Z");
    }

    private static void Anchor(Clay c, Vector3 at)
    {
        using var there = c.At(at.X, at.Y + 1, at.Z, -24, 0, 0, 0.8f);
        c.Rod(Brass, 0.8f, 0.8f, 0, new(0, -5, 0), new(0, 5, 0));
        c.Rod(Brass, 0.7f, 0.7f, 0, new(-2.6f, -3, 0), new(2.6f, -3, 0));
        c.Ring(Brass, new(0, -6.4f, 0), 1.4f, 0.5f);
        c.Bend(Brass, 0.7f, 0.7f, 0, new(-4.6f, 1.6f, 0), new(-3, 4.6f, 0), new(0, 5.6f, 0), new(3, 4.6f, 0), new(4.6f, 1.6f, 0));
    }

    /// <summary>
    /// Turns a profile about a point instead of about the current origin. The shift lasts for this
    /// one call, so what the caller shapes next is not moved.
    /// </summary>
    public static void Turned(this Clay c, Vector3 at, Material m, string outline)
    {
        using (c.At(at.X, at.Y, at.Z))
            c.Turned(m, outline);
    }
}
