/*
 * Models the front of the villa and the shutter of its gate as two sculptures. Places on the front
 * are given in pixels of the picture, and Plan turns them into model units; a block under
 * Plan.From works in units from its own origin instead. Walls lays the main face at depth 0 and
 * takes out the openings, after which Door and GateFrame fill or edge them. Roof, Porthole and
 * Arch are shared by several parts.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The front of Oriska's villa, rounded like a small ship: walls as thick as a hand is long, a bridge, a funnel. Its
/// places are those of the picture, four pixels to a unit.</summary>
internal static class Villa
{
    /// <summary>
    /// Foot is the ground line in pixels, from which walls, door and gate are measured. These
    /// constants also feed Plan, so a change moves the whole front.
    /// </summary>
    public const float Unit = 4, Middle = 753, Foot = 660;

    /// <summary>
    /// Walls, frame and shutter take their measures from Gate. From FrontDoor this class reads just
    /// the middle, since the door's width comes from the number given to Arch.
    /// </summary>
    public static readonly SKRect Gate = new(784, 372, 1238, Foot), FrontDoor = new(566, 412, 664, Foot);

    private static readonly Elevation Plan = new(Unit, Middle, Foot);

    private static readonly Material Plaster = SurgeryMaterials.Mint with { Strength = 0.6f, IsMatt = true },
        Trim = SurgeryMaterials.Cream with { Strength = 0.6f }, Rose = SurgeryMaterials.Pink.Lit(-0.1f) with { Strength = 0.6f },
        Chrome = SurgeryMaterials.Chrome, Pane = Makings.Glass(new(138, 132, 186)), Gleam = Makings.Glaze(new(232, 206, 220));

    public static Sculpture Front { get; } = new(c =>
    {
        Bridge(c);
        Funnel(c);
        Walls(c);
        // The roof reaches 26 pixels past the left end of the wall and 13 units out in front of
        // it.
        Roof(c, 170, 1312, 216, 246, 13);
        Railing(c);
        Porthole(c, Plan.At(482, 470, 0.6f), 13);
        FlowerBox(c);
        Door(c);
        GateFrame(c);
        Board(c);
    });

    /// <summary>Five boards that go up one behind the other.</summary>
    public static Sculpture Shutter { get; } = new(c =>
    {
        // The shutter fills the gate: 454 by 288 pixels are 113.5 by 72 units, so each of the five
        // boards is 14.4 high.
        var (wide, high) = (Gate.Width / Unit, Gate.Height / Unit / 5);
        for (var i = 0; i < 5; i++)
        {
            // Height runs upwards into the negative from the foot at 0. The first board lies at
            // -64.8, the last at -7.2.
            var y = -high * (4.5f - i);
            // Two units more than the opening hide the ends behind the frame, and half a unit less
            // in height leaves a seam between boards.
            c.Block(Trim.Lit(0.06f + i % 2 * -0.04f), new(0, y, -1.5f), new(wide + 2, high - 0.5f, 3), 1.4f);
            foreach (var x in new[] { -0.25f, 0.25f })
                c.Block(Trim.Lit(0.1f), new(x * wide, y, 0.6f), new(wide / 2 - 6, high - 5, 2.8f), 1.4f);
        }
        // The lock plate's front is at z 3.4, where the brass disc is set, with the keyhole a
        // little before it. Move them together.
        c.Block(Chrome, new(0, -20, 2.4f), new(17, 7.4f, 2), 1);
        using (c.At(0, -20, 3.4f, nod: 90))
            c.Turned(Material.Brass, "M0 0L2.8 0L2.8 -0.6L0 -0.8Z", 0.2f);
        c.Ball(Makings.Dark, new(0, -20.5f, 4.1f), 0.8f);
        c.Rod(Makings.Dark, 0.35f, 0.5f, 0, new(0, -20.3f, 4.3f), new(0, -18.8f, 4.3f));
        c.Bend(Chrome, 1.2f, 1.2f, 0, new(-13, -10, 1.6f), new(-12, -8.4f, 5), new(0, -7.4f, 6), new(12, -8.4f, 5), new(13, -10, 1.6f));
    });

    private static void Walls(Clay c)
    {
        // The front of this slab is depth 0, the face on which the other parts are set. It goes 8
        // pixels below the foot line.
        Plan.Slab(c, Plaster, new(196, 226, 1260, Foot + 8), -14, 0, 2);
        // Rounds the right corner. A radius of 12 at depth -12 brings the rod's front level with
        // the wall.
        c.Rod(Plaster, 12, 12, 1.4f, Plan.At(1262, 296, -12), Plan.At(1262, Foot - 40, -12));
        // The cut runs from -40 to 20, well past both faces of the wall, so the gate is open right
        // through.
        Plan.Slab(c, Plaster, Gate, -40, 20, 0.4f, cut: true);
        // The opening is 0.6 wider on each side than the door leaf in Door, and the surround there
        // covers the gap.
        using (Plan.From(c, FrontDoor.MidX, Foot))
            c.Cut(Plaster, Arch(12.6f), 12, 0.3f, cut: true);
        // The last point falls back to depth -5, so that the bands follow the rounded corner.
        foreach (var y in new[] { 272f, 286, 300 })
            c.Bend(SurgeryMaterials.PinkEnamel, 0.7f, 0.7f, 0, Plan.At(200, y, 0.3f), Plan.At(1180, y, 0.3f), Plan.At(1262, y, 0.4f), Plan.At(1300, y, -5));
        // Each plinth stops 18 pixels from the gate, and the frame is 20 wide and stands further
        // out, so it hides the ends. The left one crosses the front door's place, where Door cuts
        // its arch later.
        Plan.Slab(c, Rose, new(192, Foot - 32, Gate.Left - 18, Foot), -10, 1.6f, 0.8f);
        Plan.Slab(c, Rose, new(Gate.Right + 18, Foot - 32, 1282, Foot), -10, 1.6f, 0.8f);
        c.Rod(Chrome, 1.3f, 1.3f, 0, Plan.At(1262, 244, 2), Plan.At(1262, Foot - 6, 2));       // from the gutter down
        foreach (var y in new[] { 330f, 470, 600 })
            c.Rod(Chrome.Lit(-0.2f), 1.9f, 1.9f, 0, Plan.At(1262, y, 2), Plan.At(1262, y + 7, 2));
    }

    /// <summary>A flat roof that keeps the rain off the wall, and a gutter below it.</summary>
    private static void Roof(Clay c, float left, float right, float top, float bottom, float front)
    {
        Plan.Slab(c, Trim, new(left, top, right, bottom), -26, front, 2.6f);
        c.Rod(Chrome, 0.9f, 0.9f, 0, Plan.At(left + 14, bottom - 3, front - 0.4f), Plan.At(right - 14, bottom - 3, front - 0.4f));
    }

    private static void Bridge(Clay c)
    {
        // The bridge stands on the wall, its foot at the wall's top edge of 226, and is set back 8
        // units from its face.
        Plan.Slab(c, Plaster, new(330, 100, 730, 226), -30, -8, 3);
        for (var i = 0; i < 5; i++)
        {
            // Windows 60 wide at steps of 68 leave 8 pixels between them. The chrome grows by 4 on
            // each side, so neighbouring frames just meet.
            var pane = Paths.Rect(364 + i * 68, 130, 60, 62);
            Plan.Slab(c, Chrome, pane.Shrink(-4), -9, -6.8f, 1.4f);
            Plan.Slab(c, Pane, pane.Shrink(2), -8, -6.4f, 0.8f);
            c.Rod(Gleam, 0.9f, 0.9f, 0, Plan.At(pane.Left + 14, pane.Bottom - 14, -6.5f), Plan.At(pane.Left + 34, pane.Top + 12, -6.5f));
        }
        Roof(c, 306, 752, 84, 110, -3);
    }

    /// <summary>It leans back, as a steamer's does.</summary>
    private static void Funnel(Clay c)
    {
        using var there = Plan.From(c, 870, 230, -18, roll: -8);
        // These outlines are half profiles, turned about the line x = 0. The band and the dark top
        // have radii of 10.6 and 10.8 against the funnel's 10, so they show around it.
        c.Turned(SurgeryMaterials.PinkEnamel, "M0 0L10 0L10 -37L0 -37Z", 0.6f);
        c.Turned(Trim, "M0 -16L10.6 -16L10.6 -22L0 -22Z", 0.4f);
        c.Turned(Makings.Dark, "M0 -31L10.8 -31L10.8 -37.6L0 -37.6Z", 0.6f);
    }

    private static void Railing(Clay c)
    {
        // Posts from 776 to 1287, eight of them. The top rail, the one above 170, is thicker than
        // the others.
        for (var x = 776f; x <= 1290; x += 73)
            c.Rod(Chrome, 0.6f, 0.6f, 0, Plan.At(x, 220, 4), Plan.At(x, 158, 4));
        foreach (var y in new[] { 158f, 180, 202 })
            c.Rod(Chrome, y < 170 ? 0.9f : 0.5f, y < 170 ? 0.9f : 0.5f, 0, Plan.At(760, y, 4), Plan.At(1296, y, 4));
        using (Plan.From(c, 1142, 212, 5, scale: 0.2f))
            c.Put(Finds.Lifebelt);
    }

    /// <summary>
    /// Takes its place and radius in units of the current frame, not pixels: Front hands it a point
    /// from Plan, and Door one measured from its own foot.
    /// </summary>
    private static void Porthole(Clay c, Vector3 at, float radius)
    {
        c.Ball(Pane, at, new Vector3(radius * 0.9f, radius * 0.9f, 0.8f));
        c.Ring(Chrome, at, radius * 0.92f, radius * 0.14f);
        // Eight screws, 45 degrees apart, on the middle of the ring. The start of 0.4 radians
        // keeps them off the upright and level lines.
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8 + 0.4f);
            c.Ball(Chrome.Lit(-0.3f), at + new Vector3(sin * radius * 0.92f, cos * radius * 0.92f, radius * 0.13f), radius * 0.05f);
        }
        c.Rod(Gleam, radius * 0.05f, radius * 0.05f, 0, at + new Vector3(-radius * 0.5f, radius * 0.1f, 0.8f),
            at + new Vector3(-radius * 0.1f, -radius * 0.5f, 0.8f));
    }

    /// <summary>Geraniums below the round window.</summary>
    private static void FlowerBox(Clay c)
    {
        // As wide as the porthole above, 104 pixels for a radius of 13 units, and centred on the
        // same 482.
        Plan.Slab(c, Trim, new(430, 546, 534, 572), 0.6f, 7, 0.8f);
        foreach (var (i, x) in new[] { 448f, 482, 516 }.Index())
            using (Plan.From(c, x, 548, 4, scale: 0.72f))
                c.Put(MeadowThings.Daisies(i * 7 + 1));
    }

    private static void Door(Clay c)
    {
        // From here on the numbers are units from the middle of the door's foot, with negative y
        // going up.
        using var there = Plan.From(c, FrontDoor.MidX, Foot);
        // The surround comes first, then the cut for the doorway, then the leaf with the same arch
        // as the cut. A cut made after the leaf would have the leaf's own outline. Arch(12) is 24
        // wide and tops out at -62, which is 50 of straight side and a curve of 12.
        c.Cut(Trim, Arch(15.4f), 4, 0.8f);
        c.Cut(Trim, Arch(12), 20, 0.4f, cut: true);
        using (c.At(0, 0, -1.6f))
            c.Cut(SurgeryMaterials.PinkEnamel.Lit(-0.1f), Arch(12), 2, 0.7f);
        Porthole(c, new(0, -45, -0.4f), 6.6f);
        for (var i = 0; i < 3; i++)
            c.Rod(Chrome, 0.6f, 0.6f, 0, new(-8, -31 + i * 3.8f, -0.3f), new(8, -31 + i * 3.8f, -0.3f));
        c.Ball(Chrome, new(9, -17, 0.8f), 1.5f);
        // The step's top is at -2.5, and the mat, from -3.4 to -2.4, rests on it.
        c.Block(Trim.Lit(-0.1f), new(0, -1.2f, 5), new(34, 2.6f, 11), 0.9f);
        c.Block(new(new(150, 112, 84), Grain.Cloth, 1, 1), new(0, -2.9f, 6), new(21, 1, 7), 0.5f);
    }

    /// <summary>The door's arch: half its width, and as high as that makes it.</summary>
    private static string Arch(float half) => FormattableString.Invariant(
        $"M{-half} 1L{-half} -50C{-half} {-50 - half * 0.56f} {-half * 0.56f} {-50 - half} 0 {-50 - half}")
        + FormattableString.Invariant($"C{half * 0.56f} {-50 - half} {half} {-50 - half * 0.56f} {half} -50L{half} 1Z");

    private static void GateFrame(Clay c)
    {
        Plan.Slab(c, Trim, new(Gate.Left - 20, Gate.Top - 20, Gate.Right + 20, Gate.Top), -2, 2.6f, 0.9f);
        // The posts start 4 pixels above the opening, under the lintel, which stands out further
        // and covers the joint.
        Plan.Slab(c, Trim, new(Gate.Left - 20, Gate.Top - 4, Gate.Left, Foot), -2, 2.2f, 0.9f);
        Plan.Slab(c, Trim, new(Gate.Right, Gate.Top - 4, Gate.Right + 20, Foot), -2, 2.2f, 0.9f);
        // 1011 is the middle of the gate, written out here and for the lampshade below, so neither
        // follows a change to Gate.
        c.Bend(Chrome, 0.9f, 0.9f, 0, Plan.At(1011, 310, 0), Plan.At(1011, 300, 5), Plan.At(1011, 304, 9));      // a lamp looks down on it
        using (Plan.From(c, 1011, 304, 9))
        {
            c.Turned(SurgeryMaterials.MintEnamel.Lit(-0.3f), "M0 -2L2 -2C4 0 6 2 8 6L0 6Z", 0.5f);
            c.Ball(Makings.Glaze(new(255, 222, 160)) with { Glow = 0.6f }, new(0, 6, 0), new Vector3(4, 2.4f, 4));
        }
    }

    /// <summary>For the doctor's coat.</summary>
    private static void Board(Clay c)
    {
        // The board's face is at 1.6, the depth that its sign, line and screws use.
        Plan.Slab(c, Trim, new(690, 428, 756, 540), -0.4f, 1.6f, 1);
        c.FirstAidSign(Plan.At(723, 453, 1.6f), 10);
        c.Rod(SurgeryMaterials.PinkEnamel, 0.4f, 0.4f, 0, Plan.At(700, 475, 1.6f), Plan.At(746, 475, 1.6f));
        foreach (var (x, y) in new[] { (696f, 434f), (750, 434), (696, 534), (750, 534) })
            c.Ball(Chrome, Plan.At(x, y, 1.6f), 0.6f);
    }
}
