/*
 * Models the machines and furniture of the office in clay, and paints the mouth of the post tube.
 * Up is negative y and z grows towards the viewer; most standing pieces have the floor at y 0,
 * while the telegraph is measured from its dial. Slots, lamps and levers that come and go are
 * sculptures of their own in the coordinates of their machine, so both have to be put at the same
 * spot and changed together. A Fitted has a second function for its door, which gets how far it is
 * open.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The machines of the office. Each is drawn once, for its room and for its close-up.</summary>
internal static class OfficeMachines
{
    /// <summary>
    /// Static initialisers run from top to bottom, so these materials are set before the sculptures
    /// below are made. Keep them first.
    /// </summary>
    private static readonly Material Plum = Makings.Glaze(new(150, 100, 138)), Enamel = Makings.Glaze(new(176, 58, 52)),
        Ebony = Makings.Glaze(new(58, 54, 72)),
        Grey = Makings.Glaze(new(112, 122, 132)), Brass = Material.Brass, Steel = Material.Steel;

    /// <summary>A hand press of iron: a bed with paper on it, a plate, a screw and a long lever.</summary>
    public static Sculpture HandPress { get; } = new(c =>
    {
        var iron = Makings.Glaze(new(86, 96, 122));
        c.Block(iron.Lit(-0.1f), new(0, -5, 0), new(84, 10, 42), 1.8f);
        // One outline runs round the outside and back along the inside, which leaves the arch open
        // without a cut. Its feet end at -8, 2 deep in the base, whose top is at -10.
        c.Cut(iron, "M-38 -8L-36 -78C-34 -96 -14 -100 0 -100C14 -100 34 -96 36 -78L38 -8L25 -8L23 -68C22 -80 10 -83 0 -83"
            + "C-10 -83 -22 -80 -23 -68L-25 -8Z", 13, 2.2f);
        // The frame is 13 thick, so its front is at z 6.5 and the anchor lies just before it.
        using (c.At(0, -83.4f, 7, scale: 0.85f))
            c.Put(SteamerPieces.Anchor);
        c.Rod(Steel, 4, 4, 0, new(0, -40, 0), new(0, -88, 0));
        // Seven hoops from -44 to -68 make the thread of the screw; the last is hidden in the
        // brass ball.
        for (var y = -44f; y > -70; y -= 4)
            c.Hoop(Steel.Lit(0.15f), y, 4, 0.9f);
        c.Ball(Brass, new(0, -73, 0), 7.4f);
        c.Rod(Steel, 2, 1.7f, 0, new(0, -73, 4), new(48, -81, 24));
        c.Ball(Enamel, new(50, -81.4f, 25), 4.6f);
        // The plate reaches from -41.5 to -34.5, so the screw, which ends at -40, is fixed in it.
        // Below it 15.5 stay free above the paper.
        c.Block(iron.Lit(0.14f), new(0, -38, 0), new(48, 7, 34), 1.4f);
        c.Block(Material.Oak, new(0, -15, 3), new(106, 6, 48), 1.2f);
        c.Block(Material.Parchment, new(0, -18.6f, 8), new(58, 0.8f, 36), 0.2f);
        c.Block(Makings.Glaze(new(200, 82, 58)), new(-14, -19, 18), new(22, 0.6f, 12), 0.2f);
        c.Block(Makings.Glaze(new(64, 118, 132)), new(12, -19, 18), new(22, 0.6f, 12), 0.2f);
    });

    /// <summary>A clock on the wall that stamps cards, and below it a locker for tools.</summary>
    public static Fitted TimeClock { get; } = new(c =>
    {
        var oak = Material.Oak.Of(new(176, 122, 74));
        c.Block(oak, new(0, -29, 5), new(36, 58, 10), 1.4f);
        // The locker is hollowed from z 1 outwards, which leaves a back 1 thick, where the hooks
        // begin. The door measures 30.6 by 22.4 to cover this opening of 30 by 22 with a narrow
        // edge.
        c.Block(oak.Lit(-0.45f), new(0, -13, 8), new(30, 22, 14), 0.6f, cut: true);
        c.Block(oak.Lit(0.1f), new(0, -59.4f, 6), new(40, 3, 13), 1.2f);
        c.Block(oak.Lit(0.1f), new(0, -0.6f, 6), new(39, 2.6f, 13), 1);
        c.Dial(new(0, -47, 10.4f), 8.4f, Brass, 0.68f, 0.04f);
        foreach (var x in new[] { -8f, 8 })
            c.Bend(Brass, 0.5f, 0.4f, 0, new(x, -22.6f, 1), new(x, -22, 4), new(x, -23, 5));
        c.Rod(Steel, 0.8f, 0.8f, 0, new(17, -36, 6), new(22, -38, 8), new(23, -44, 8));
        c.Ball(Enamel, new(23, -45, 8), 2);
    }, (c, open) => c.Door(QuaySets.Green.Lit(0.1f), new(-15.4f, -2, 10.4f), -1, 30.6f, 22.4f, open));

    /// <summary>Of its door: the edge and the panel.</summary>
    public static readonly Material[] FirstAidPaint = [Makings.Glaze(new(218, 216, 204)), Makings.Glaze(new(206, 204, 192))];

    /// <summary>A white cupboard for first aid. Most of it has been used.</summary>
    public static Fitted FirstAid { get; } = new(c =>
    {
        var tin = Makings.Glaze(new(214, 212, 200));
        c.Case(tin, new(0, -24, 0), new(52, 48, 17), 2.6f, 2);
        // The top of this shelf is at -25.6, the height at which the rolls of gauze and the
        // plaster are put. Move them with it.
        c.Block(tin.Lit(-0.1f), new(0, -24.6f, 0), new(47, 2, 13), 0.6f);
        var gauze = Makings.Cloth(new(226, 224, 212));
        foreach (var (x, r, high) in new[] { (-17f, 4f, 9f), (-8, 3.2f, 7) })
            using (c.At(x, -25.6f, 1))
            {
                // The invariant form keeps the decimal point in every culture. With a decimal
                // comma 3.2 would become 3,2, which path data reads as two numbers.
                c.Turned(gauze, FormattableString.Invariant($"M0 0L{r} 0L{r} {-high}L0 {-high}Z"), 0.4f);
                c.Hoop(gauze.Lit(-0.3f), -high, r * 0.55f, 0.3f);
                c.Block(gauze.Lit(0.05f), new(r * 0.7f, -high * 0.4f, r * 0.7f), new(1, high * 0.8f, 2), 0.3f);
            }
        c.Block(tin.Lit(0.05f), new(9, -30, 0), new(16, 9, 9), 0.8f);
        c.FirstAidSign(new(9, -30, 4.5f), 6.6f);
        using (c.At(18, -25.6f, 3, 10, scale: 0.6f))
            c.Put(Finds.Plaster);
    }, (c, open) =>
    {
        // The origin moves to the left edge, and the door reaches from 0 to 50 from there, so it
        // swings on its edge and not about its middle. Open 0 is shut, 0.5 turns it by -56
        // degrees, 1 by -112. The hinge holds until the end of the function, so sign, handle and
        // knob swing along.
        using var hinge = c.At(-25, -24, 9, -112 * open);
        c.Block(FirstAidPaint[0], new(25, 0, 0), new(50, 46, 2.6f), 1.4f);
        c.Block(FirstAidPaint[1], new(25, 0, 1), new(42, 38, 1.6f), 1);
        c.FirstAidSign(new(25, 0, 1.6f), 29);
        c.Block(Steel, new(47, 0, 2), new(7, 2.4f, 2), 0.7f);
        c.Ball(Steel, new(44.6f, 0, 3.4f), 1.6f);
    });

    /// <summary>The engine telegraph, from the middle of its dial. Its lever is missing.</summary>
    /// <param name="high">From the ground to the middle of the dial.</param>
    public static Sculpture Telegraph(float high = 60) => new(c =>
    {
        // The dial is the origin, so the ground lies at y = high and the column rises from there
        // to 14, just under the rim of 13. high has to be more than 24, or high - 10 passes 14 and
        // the outline folds back on itself.
        c.Turned(Brass, FormattableString.Invariant($"M0 {high}L12 {high}L8 {high - 6}L3.4 {high - 10}L3 14L0 14Z"), 0.5f);
        // A turned shape has its axis upright; the tilt of 90 degrees points it at the viewer.
        // What was -5.6 in the outline becomes the white face at z 5.6, and the coloured fields
        // lie on it at 5.8.
        using (c.At(0, 0, 0, 0, 90))
        {
            c.Turned(Brass, "M0 5L11 5L13 2L13 -4L11.6 -5L0 -5Z", 0.6f);
            c.Turned(Makings.White, "M0 -4L11 -4L11 -5.6L0 -5.6Z", 0.2f);
        }
        // Seven fields, 36 degrees apart from -108 to 108, leave a gap at the bottom. Ink, at i =
        // 3, stands at 0, straight up, and the colours mirror each other on both sides of it.
        foreach (var (i, colour) in new[] { Makings.Red, Makings.Mustard, Makings.Navy, Makings.Ink, Makings.Navy,
            Makings.Mustard, Makings.Red }.Index())
            using (c.At(0, 0, 5.8f, roll: i * 36 - 108))
            {
                c.Cut(Makings.Glaze(colour), "M-1.9 -9.8C-0.8 -10.2 0.8 -10.2 1.9 -9.8L1.2 -6.4L-1.2 -6.4Z", 0.6f, 0.15f);
                c.Rod(Makings.Dark, 0.2f, 0.2f, 0, new(2.9f, -10, 0), new(1.6f, -5.4f, 0));
            }
        c.Ball(Brass, new(0, 0, 5.6f), new Vector3(2.6f, 2.6f, 1.6f));
    });

    /// <summary>It points full ahead.</summary>
    public static Sculpture TelegraphLever { get; } = new(c =>
    {
        // The roll of 32 degrees falls into the field at i = 4, whose middle is at 4 * 36 - 108 =
        // 36. If the fields are spaced anew, this has to change too.
        using (c.At(0, 2.6f, 8, roll: 32, scale: 0.95f))
            c.Put(QuayThings.TelegraphHandle);
    });

    /// <summary>The leaves of the swing door, with portholes.</summary>
    public static Sculpture SwingDoors { get; } = new(c =>
    {
        var green = QuaySets.Green.Lit(0.08f);
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 44.5f, 0, 0))
            {
                // A leaf is 88 wide with its middle at 44.5, so the two leave a gap of 1 between
                // them.
                c.Block(green, new(0, -100, 0), new(88, 200, 7), 2);
                using (c.At(0, -116, 4, 0, 90))
                    c.Turned(green, "M0 4L18 4L18 -12L0 -12Z", 0.4f, cut: true);
                foreach (var (y, high) in new[] { (-180f, 24f), (-27, 36) })
                {
                    c.Block(green.Lit(-0.2f), new(0, y, 3.4f), new(74, high, 1.4f), 0.8f);
                    c.Block(green.Lit(0.08f), new(0, y, 3.8f), new(68, high - 6, 2.4f), 1.2f);
                }
                // The ring goes from 17 to 23 and so hides the edge of the hole, which has a
                // radius of 18. The bolts sit at 20.6, in the middle of the brass.
                using (c.At(0, -116, 4, 0, 90))
                    c.Turned(Brass, "M17 1L23 1L22.4 -2L20 -4L17.4 -3.4Z", 0.5f);
                for (var i = 0; i < 8; i++)
                    using (c.At(0, -116, 6.4f, roll: i * 45 + 22))
                        c.Ball(Steel, new(0, -20.6f, 0.6f), new Vector3(1.2f, 1.2f, 0.8f));
                c.Block(new(new(186, 142, 74), Grain.None, Gloss: 0.35f), new(0, -60, 4.4f), new(72, 15, 2), 1.4f);
                c.Bolts(Steel, new(0, -60, 5.4f), 66, 9, 1);
                Engraved(c, side);
                c.Blush(green, new(116, 152, 122), new(side * 8, -48, 3.5f), 12);
                // side * 44 is the outer edge of a leaf, so the hinges are there. The dark strip
                // has the opposite sign and marks the edge where the leaves meet.
                foreach (var y in new[] { -160f, -78 })
                    c.Rod(Steel, 2, 2, 0, new(side * 44, y - 7, 5), new(side * 44, y + 7, 5));
                c.Rod(green.Lit(-0.35f), 1.2f, 1.2f, 0, new(-side * 43.6f, -198, 2.6f), new(-side * 43.6f, -2, 2.6f));
            }
    });

    /// <summary>The name of the house on one leaf, and what the watchmen think of on the other. Below the glass somebody has pinned up what there is today.</summary>
    private static void Engraved(Clay c, int side)
    {
        var dark = Makings.Glaze(new(104, 70, 46)) with { Gloss = 0.1f };
        // The caller has already moved to the middle of the leaf, so the positions here count from
        // there. The brass plate has its front at z 5.4, and letters and signs start at 5.5 to
        // stand out from it.
        if (side < 0)
        {
            c.Raise(dark, "QUAY 9", new(0, -56.4f, 5.5f), 10.6f, 0.5f);
            foreach (var x in new[] { -25f, 25 })
                c.Sign(dark, "anchor", new(x, -60, 5.5f), 9, 0.5f);
            return;
        }
        for (var i = -1; i < 2; i++)
            c.Sign(dark, "bubbling-bowl", new(i * 17, -60, 5.5f), 10, 0.5f);
        // The paper fits between the ring of the porthole, which ends at -93, and the brass plate,
        // which begins at -67.5. What follows is placed from its middle and leans with it.
        using var paper = c.At(21, -80.4f, 4.4f, roll: 7);
        c.Block(Makings.Paper.Of(new(226, 214, 184)), default, new(17, 19, 0.5f), 0.2f);
        c.Sign(Makings.Glaze(new(190, 78, 60)), "bubbling-bowl", new(0, -3, 0.5f), 9, 0.4f);
        foreach (var (y, half) in new[] { (4.2f, 5.6f), (6.8f, 3.8f) })
            c.Rod(Makings.Dark, 0.3f, 0.3f, 0, new(-half, y, 0.5f), new(half, y - 0.2f, 0.5f));
        c.Ball(Makings.Glaze(Makings.Red), new(0, -8.2f, 0.8f), 0.9f);
    }

    /// <summary>Three brass posts and a red rope: people used to queue here.</summary>
    public static Sculpture Queue { get; } = new(c =>
    {
        var rope = Makings.Cloth(new(170, 46, 52));
        (float X, float Z)[] posts = [(-70, -34), (0, 0), (66, 30)];
        foreach (var (x, z) in posts)
            using (c.At(x, 0, z))
            {
                c.Turned(Brass, "M0 0L15 0L14 -3L4 -6L2.2 -10L2.2 -88L0 -88Z", 0.6f);
                c.Ball(Brass.Lit(0.1f), new(0, -92, 0), 4.6f);
                c.Hoop(Brass.Lit(0.1f), -82, 2.6f, 1.1f);
            }
        // One rope fewer than there are posts, since each runs from post i to i + 1.
        for (var i = 0; i < 2; i++)
        {
            Vector3 from = new(posts[i].X, -81, posts[i].Z), to = new(posts[i + 1].X, -81, posts[i + 1].Z);
            // Positive y is down, so the rope sags by 23 in the middle and by about three quarters
            // of that, 17, at the quarters, like a parabola. The first has its lowest point at
            // -35, -58, -17.
            c.Bend(rope, 2, 2, 0, from, Vector3.Lerp(from, to, 0.25f) + new Vector3(0, 17, 0),
                Vector3.Lerp(from, to, 0.5f) + new Vector3(0, 23, 0),
                Vector3.Lerp(from, to, 0.75f) + new Vector3(0, 17, 0), to);
        }
    });

    /// <summary>A porter's trolley that nobody has come back for.</summary>
    public static Sculpture Trolley { get; } = new(c =>
    {
        c.Block(Material.Mahogany.Lit(0.1f), new(0, -20, 0), new(104, 5, 56), 1.6f);
        foreach (var (x, z) in new[] { (-42, 26), (42, 26), (-42, -26), (42, -26) })
            using (c.At(x, -9, z))
            {
                c.Ring(Makings.Dark, default, 7, 2.4f);
                c.Ball(Brass, default, 2.6f);
            }
        // A bow over each end, from the front edge of the deck up to -134 and down to the back
        // edge. The rail that follows joins their tops.
        foreach (var side in new[] { -1, 1 })
            c.Bend(Brass, 1.8f, 1.8f, 0, new(side * 50, -20, 24), new(side * 52, -110, 22), new(side * 46, -134, 0),
                new(side * 52, -110, -22), new(side * 50, -20, -24));
        c.Rod(Brass, 1.8f, 1.8f, 0, new(-46, -134, 0), new(46, -134, 0));
        using (c.At(-14, -22, 4, 8, scale: 1.6f))
            c.Put(Finds.Suitcase);
        using (c.At(24, -22, -6, -14, scale: 1.35f))
            c.Put(Finds.Suitcase);
        // The hat has a fixed height, 46 above the foot of the suitcases, and isn't measured from
        // the one below it. A new scale for that suitcase needs a new height here.
        using (c.At(-16, -68, 2, -10, scale: 1.2f))
            c.Put(Finds.TopHat);
    });

    /// <summary>A small stove with the watchmen's soup on it.</summary>
    public static Sculpture SoupStove { get; } = new(c =>
    {
        var iron = Material.Iron.Lit(0.12f);
        c.Legs(iron, 46, 38, 10);
        c.Block(iron, new(0, -36, 0), new(48, 56, 40), 2.4f);
        // The plate covers -67 to -63 and sinks 1 into the body, whose top is at -64. The pot is
        // put at -67, on its upper face.
        c.Block(iron.Lit(0.1f), new(0, -65, 0), new(54, 4, 46), 1.4f);
        c.Block(iron.Lit(0.16f), new(0, -38, 20), new(30, 26, 3), 1.6f);
        for (var i = 0; i < 3; i++)
            c.Block(new(new(255, 150, 66), Grain.None) { Glow = 0.6f }, new(i * 8 - 8, -38, 21.4f), new(3, 16, 1.4f), 0.6f);
        c.Ball(Brass, new(18, -38, 21.6f), 2);
        using (c.At(0, -67, 2, 14, scale: 1.15f))
            c.Put(QuayThings.SoupPot);
    });

    /// <summary>Where cards go in.</summary>
    public static Sculpture TimeClockSlot { get; } = new(c =>
    {
        c.Block(Brass, new(0, -30.4f, 12), new(19, 5, 6), 0.9f);
        // The plate has its top at -32.9 and the cut goes down to -31, so the slot is 1.9 deep and
        // takes cards from above.
        c.Block(Makings.Dark, new(0, -33, 12), new(10.4f, 4, 1.6f), 0.1f, cut: true);
        c.Raise(Makings.Dark, "ARR.  DEP.", new(0, -29.4f, 15), 2.4f, 0.2f);
    });

    /// <summary>A paper shredder as high as a table. Its bin is empty.</summary>
    public static Sculpture Shredder { get; } = new(c =>
    {
        c.Block(Grey, new(0, -31, 0), new(60, 62, 40), 2.4f);
        // The bin is open to the front and keeps 7 at each side and 8 at the back. The steel
        // strips below frame this opening of 46 by 44, so they have to follow its size.
        c.Block(Grey.Lit(-0.55f), new(0, -30, 8), new(46, 44, 40), 1.4f, cut: true);
        c.Block(Grey.Lit(-0.2f), new(0, -3, 4), new(64, 6, 44), 1.4f);
        foreach (var side in new[] { -1, 1 })
            c.Block(Steel, new(side * 24.4f, -30, 20), new(2.4f, 46, 2), 0.5f);
        foreach (var y in new[] { -7f, -53 })
            c.Block(Steel, new(0, y, 20), new(51, 2.4f, 2), 0.5f);
        // The outline is the side view of the head. Turned by -90 degrees it runs across the
        // machine, and its 68 stand out 4 beyond the body at each side.
        using (c.At(0, -62, 0, -90))
            c.Cut(Ebony.Lit(0.1f), "M-23 0L-21 -16L-14 -22L12 -22L22 -8L23 0Z", 68, 1.6f);
        c.Block(Makings.Dark, new(0, -82, 0), new(48, 9, 6), 0.6f, cut: true);
        // Fifteen cogs 3.1 apart fill -21.7 to 21.7 inside the slot of 48. Each is 2.2 thick,
        // which leaves 0.9 between them.
        for (var i = 0; i < 15; i++)
            using (c.At(i * 3.1f - 21.7f, -81, 0, 90))
                c.Cut(Steel, Makings.Cog(9, 2.2f, 3), 2.2f, 0.2f);
        // The front of the head slopes from 12, -22 to 22, -8, about 35 degrees off upright, and
        // its middle is at y -77. The panel takes that tilt and height to lie on the slope.
        using (c.At(0, -77, 18.8f, 0, -35))
        {
            c.Ball(new(new(240, 92, 70), Grain.None, 1, 0, 0.6f) { Glow = 0.4f }, new(25, 0, 0.6f), 2);
            c.Block(Enamel, new(-4, 0, 0.2f), new(34, 9, 1), 0.8f);
            c.Raise(Makings.White, "GULP 3", new(-4, 2.6f, 0.7f), 8, 0.5f);
        }
    });

    /// <summary>The same with half the office in its bin.</summary>
    public static Sculpture FullShredder { get; } = new(c =>
    {
        c.Put(Shredder);
        // The shreds go into the hollow of the bin, 2 above its floor at -8.
        using (c.At(0, -10, 6))
            c.Put(QuayThings.Shreds(150, 36, 20, 24));
    });

    /// <summary>A glass ball on a red foot, made for chewing gum, and sold out.</summary>
    public static Sculpture GumMachine { get; } = new(c =>
    {
        c.Block(Enamel, new(0, -17, 0), new(32, 34, 25), 3.6f);
        c.Turned(Enamel.Lit(0.08f), "M0 -33L15 -33L11 -37L0 -37Z", 0.6f);
        c.Turned(Brass, "M0 -36.4L12 -36.4L12 -38L0 -38Z", 0.3f);
        foreach (var side in new[] { -1, 1 })
            c.Block(Brass, new(side * 15.6f, -17, 12), new(1.2f, 30, 1.2f), 0.4f);
        c.Block(Steel, new(8, -22, 12.6f), new(12.6f, 12.6f, 1.4f), 1.2f);
        c.Block(Makings.Dark, new(8, -22, 12), new(9.6f, 9.6f, 8), 0.8f, cut: true);
        c.Block(Makings.Dark, new(8, -22, 12.4f), new(10.4f, 10.4f, 0.8f), 0.4f);
        c.Block(Steel.Lit(0.1f), new(8, -16.6f, 15), new(10, 1.2f, 5), 0.4f);
        c.Turned(Enamel, "M0 -66L8 -66C7 -69 3 -70 0 -70.4Z", 0.5f);
        c.Ball(Brass, new(0, -71.6f, 0), 1.6f);
        // The glass reaches from -68 to -35.2, so it sinks into the cap above and the brass ring
        // below and leaves no gap at either.
        c.Ball(new(new(196, 220, 232), Grain.None, 1, 0, 1) { Clear = 0.86f }, new(0, -51.6f, 0), 16.4f);
    });

    /// <summary>
    /// The plate for the coin with its handle, in the coordinates of GumMachine: left of the chute,
    /// and seated in the front of the body at z 12.5.
    /// </summary>
    public static Sculpture GumSlot { get; } = new(c =>
    {
        c.Block(Brass, new(-7.6f, -22, 12.6f), new(12, 14, 1.6f), 1.2f);
        c.Block(Makings.Dark, new(-7.6f, -26, 13.4f), new(0.9f, 4.6f, 0.6f), 0.2f);
        c.Ball(Brass.Lit(0.1f), new(-7.6f, -19, 13.6f), new Vector3(3, 3, 1.6f));
        using (c.At(-7.6f, -19, 15.4f, roll: 24))
            c.Block(Brass.Lit(0.15f), default, new(8, 1.8f, 2), 0.8f);
    });

    /// <summary>Of black enamel, with a cup for coins that fell through.</summary>
    public static Sculpture WallTelephone { get; } = new(c =>
    {
        c.Block(Ebony, new(0, -23, 4), new(24, 46, 8), 3.4f);
        c.Block(Ebony.Lit(0.1f), new(0, -44, 6), new(20, 4, 8), 1.4f);
        c.Gauge(Steel, Makings.White, new(0, -28, 8), 8.6f, 10);
        using (c.At(0, -28, 10.4f, 0, 90))
            c.Turned(Steel.Lit(0.15f), "M0 0L7.2 0L7 -0.9L0 -1Z", 0.2f);
        for (var i = 0; i < 10; i++)
        {
            // Ten finger holes run clockwise from the lower left, 0.56 radians or about 32 degrees
            // apart, and leave a wider gap at the lower right. The first is at about -4.3, -24.9.
            var (sin, cos) = MathF.SinCos(i * 0.56f - 2.2f);
            c.Ball(Makings.Dark, new(sin * 5.3f, -28 - cos * 5.3f, 11.4f), new Vector3(1.1f, 1.1f, 0.4f));
        }
        c.Ball(Enamel, new(0, -28, 11.2f), new Vector3(2.6f, 2.6f, 0.8f));
        c.Bend(Ebony.Lit(0.12f), 1.9f, 1.9f, 0, new(-16, -43, 8), new(-17.4f, -34, 9.4f),
            new(-17.4f, -22, 9.4f), new(-16, -13, 8));
        foreach (var y in new[] { -45f, -11 })
            c.Ball(Ebony.Lit(0.12f), new(-15, y, 8), new Vector3(4, 3.4f, 4), join: 1);
        c.Block(Brass, new(-13, -34, 4), new(4, 3, 6), 0.8f);
        // The cord winds forward by 1.7 radians a point, about six turns in all, while it moves
        // right and hangs down by up to 9. 23 is the number of points less one, so the sag is back
        // to nothing at the last; change both together.
        c.Bend(Makings.Dark, 0.6f, 0.6f, 0,
            [.. Enumerable.Range(0, 24).Select(i => new Vector3(-15 + i * 0.42f + MathF.Sin(i * 1.7f) * 0.9f,
            -8 + MathF.Sin(i / 23f * MathF.PI) * 9, 8 + MathF.Cos(i * 1.7f) * 0.9f))]);
        c.Block(Brass, new(2, -9, 8), new(13, 10, 2.4f), 1);
        // The cut passes through the brass into the case behind it. The dark plate that follows is
        // a little larger than the hole and closes its back.
        c.Block(Makings.Dark, new(2, -8.4f, 9), new(10, 6.6f, 5), 0.8f, cut: true);
        c.Block(Makings.Dark, new(2, -8.4f, 7.4f), new(10.6f, 7.4f, 0.8f), 0.2f);
        c.Block(Brass.Lit(0.12f), new(2, -5, 10.4f), new(11, 1.2f, 3.6f), 0.5f);
        c.Block(Brass.Lit(0.05f), new(2, -13.4f, 10.6f), new(11, 1, 4), 0.4f);
    });

    /// <summary>It gives cards to those who light its eight lamps.</summary>
    public static Sculpture CardMachine { get; } = new(c =>
    {
        c.Cut(Plum, "M-37 0L-37 -68C-37 -82 -20 -87 0 -87C20 -87 37 -82 37 -68L37 0Z", 30, 2.4f);
        c.Block(Brass.Lit(-0.1f), new(0, -2, 1), new(80, 5, 36), 1.4f);
        c.Bend(Brass, 1, 1, 0, new(-33, -8, 15), new(-33, -66, 15), new(-18, -82, 15), new(0, -83.4f, 15), new(18, -82, 15),
            new(33, -66, 15), new(33, -8, 15));
        using (c.At(0, -54, 14, 0, 90))
        {
            c.Turned(Brass, "M0 0L25 0L24.4 -3L21.6 -4L21 -2L0 -2Z", 0.5f);
            c.Turned(new(new(50, 46, 74), Grain.None, 1, 0, 0.4f), "M0 0L21.6 0L21.6 -2.6L0 -2.6Z", 0.2f);
        }
        for (var i = 0; i < 8; i++)
        {
            var at = Lamp(i);
            c.Ring(Brass.Lit(-0.1f), at, 3.2f, 0.8f);
            c.Ball(new(new(128, 96, 72), Grain.None, 1, 0, 0.9f), at, new Vector3(2.8f, 2.8f, 1.8f));
        }
        c.Rod(Steel, 1.4f, 0.8f, 0, new(0, -54, 18.4f), new(0, -66.6f, 18.4f));
        c.Ball(Brass, new(0, -54, 18), new Vector3(3.6f, 3.6f, 2));
        c.Block(Brass, new(-19, -18, 15), new(25, 13, 2.4f), 1.4f);
        // The holes are at -26.6, -19 and -11.4, so the second is on the middle of the brass
        // plate. Hole also places the buttons, which keeps them in line.
        for (var i = 0; i < 3; i++)
            c.Ball(Makings.Dark, Hole(i), new Vector3(2.9f, 2.9f, 0.8f));
        c.Block(Brass, new(15, -18, 15), new(31, 13, 2.4f), 1.4f);
        c.Block(Makings.Dark, new(15, -18.4f, 17), new(24, 5, 8), 0.8f, cut: true);
        c.Block(Makings.Dark, new(15, -18.4f, 13.6f), new(25, 6, 0.8f), 0.2f);
        c.Block(Brass.Lit(0.1f), new(15, -13.6f, 20), new(27, 1.4f, 9), 0.6f);
    });

    /// <summary>What the player has done to it: eight lamps, three buttons.</summary>
    public static Sculpture CardMachineLights { get; } = new(c =>
    {
        // A lit lamp is slightly larger than the dark one at the same place, 2.9 against 2.8 and 2
        // against 1.8, so it covers it.
        for (var i = 0; i < 8; i++)
            c.Ball(new(new(255, 206, 110), Grain.None, 1, 0, 0.6f) { Glow = 0.7f }, Lamp(i), new Vector3(2.9f, 2.9f, 2));
        for (var i = 0; i < 3; i++)
        {
            // Turns needs an entry for each of the three holes, or the index fails.
            var hole = Hole(i);
            using (c.At(hole.X, hole.Y + 3.1f, hole.Z, scale: 0.7f))
                c.Put(QuayThings.TurnButton(MachinePanel.Turns[i]));
        }
    });

    /// <summary>Where a lamp of the card machine is, clockwise from the top.</summary>
    public static Vector3 Lamp(int number)
    {
        // Steps of 45 degrees; the cosine is subtracted because up is negative. 0 gives 0, -70.4
        // and 2 gives 16.4, -54. 8 comes round to 0 again.
        var (sin, cos) = MathF.SinCos(number * MathF.PI / 4);
        return new(sin * 16.4f, -54 - cos * 16.4f, 17);
    }

    /// <summary>Where its buttons go in.</summary>
    public static Vector3 Hole(int number) => new(-26.6f + number * 7.6f, -18, 16.4f);

    /// <summary>Somebody's winter coat, from the collar to the knees. Its middle button is missing.</summary>
    public static Sculpture Coat { get; } = new(c =>
    {
        var (wool, horn) =
            (new Material(new(84, 106, 142), Grain.Cloth, 0.45f, 0.6f), new Material(new(122, 84, 60), Grain.None, 1, 0, 0.6f));
        c.Rod(Material.Oak, 1.4f, 1.4f, 0, new(-22, -24, 0), new(0, -31, 0), new(22, -24, 0));
        c.Bend(Steel, 0.7f, 0.7f, 0, new(0, -31, 0), new(0, -36, 0), new(3, -38, 0), new(2, -42, 0));
        c.Garment(wool, 2.6f, 0, (new(0, -31, 0), 8, 5), (new(0, -26, 0), 22, 8), (new(0, -4, 0), 23, 9.6f),
            (new(0, 22, 0), 24, 10), (new(0, 66, 0), 31, 13));
        // Taken before sleeves and pockets are added, so that Skin finds its points on the garment
        // itself.
        var body = c.Last;
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(wool, 6.4f, 6, 0, new(side * 20, -21, 0), new(side * 28, 0, 1), new(side * 29, 22, 2), new(side * 27, 42, 3));
            c.Block(wool.Lit(-0.15f), new(side * 27, 37, 3), new(13.4f, 3, 13), 1);
            // A lapel, and half of the collar over it.
            using (c.At(side * 8, -15, 9.4f, side * 15, 4))
            {
                // The two outlines mirror each other, with the sign of each x changed. Change
                // both, here and in the collar, or the coat becomes lopsided.
                c.Cut(wool.Lit(0.12f), side < 0 ? "M3 -12L-6 -8L-9.6 -2L7.4 12Z" : "M-3 -12L6 -8L9.6 -2L-7.4 12Z", 1.6f, 0.6f);
                using (c.At(0, 0, 1.2f))
                    c.Cut(wool.Lit(0.26f), side < 0 ? "M3.6 -15L-7 -14L-10.4 -7L-2.6 -5.4Z" : "M-3.6 -15L7 -14L10.4 -7L2.6 -5.4Z",
                        1.6f, 0.6f);
            }
            using (c.At(side * 14, 24, 9.6f, side * 22, -4, side * 4))
            {
                c.Block(wool.Lit(-0.08f), new(0, 6, 0), new(13, 13, 2), 0.9f);
                c.Block(wool.Lit(0.12f), new(0, -0.4f, 0.8f), new(14, 4.4f, 2), 0.9f);
            }
        }
        c.Bend(wool.Lit(0.1f), 3.4f, 3.4f, 0, new(-9, -27, 6), new(-8, -32, -1), new(0, -33.6f, -4),
            new(8, -32, -1), new(9, -27, 6));
        // The edge of the front is laid through four points on the cloth, so it follows the curve
        // of the body.
        c.Bend(wool.Lit(-0.3f), 0.5f, 0.5f, 0,
            [.. new[] { -6f, 8, 24, 40 }.Select(y => c.Skin(new(-1.4f, y, 0), Vector3.UnitZ, body))]);
        // The gap of 26 between the first two, against 15 between the others, shows where one is
        // missing. deep sinks a button back from the surface of the cloth.
        foreach (var (y, deep) in new[] { (-3f, 2.2f), (23, 1), (38, 1) })
        {
            var at = c.Skin(new(3.4f, y, 0), Vector3.UnitZ, body) - new Vector3(0, 0, deep);
            c.Ball(horn, at, new Vector3(2.5f, 2.5f, 1));
            c.Ring(horn.Lit(0.14f), at + new Vector3(0, 0, 0.6f), 2.1f, 0.4f);
            foreach (var side in new[] { -1, 1 })
                c.Ball(Makings.Dark, at + new Vector3(side * 0.7f, 0, 1), 0.32f);
        }
        using (c.At(-13, -6, 8.4f, -18, 0, -6))
        {
            c.Block(wool.Lit(-0.1f), default, new(9, 2, 1.6f), 0.6f);
            c.Cut(Makings.Cloth(Makings.Mustard), "M-3.6 0L-2 -4.4L0.4 -1.6L2 -4L3.6 0Z", 1, 0.3f);
        }
        using (c.At(20, -14, 9, 16, 0, 6))
            c.Put(QuayThings.Tag);
    });

    /// <summary>The mouth of the post tube that runs round the whole house, with its lever.</summary>
    public static void PostTube(Painter p, SKRect r, Material brass)
    {
        // Nearly all measures are hundredths of the width, so the mouth keeps its shape: at a
        // width of 200 it is 176 by 220. It begins 130 units above the bottom, so r should be
        // higher than 1.3 times its width.
        var (x, unit) = (r.MidX, r.Width / 100);
        p.Pipe(x, r.Top - 40, x, r.Bottom - unit * 60, unit * 46, brass);
        foreach (var y in new[] { r.Top + r.Height * 0.12f, r.Top + r.Height * 0.46f })
            p.Form(Paths.Rect(x - unit * 30, y, unit * 60, unit * 14), brass.Lit(0.06f), 4);
        var mouth = Paths.Rect(x - unit * 44, r.Bottom - unit * 130, unit * 88, unit * 110);
        // Painted after the pipe, whose end 60 units above the bottom is hidden behind this plate.
        p.Plate(mouth, brass.Lit(-0.06f), unit * 12, 4);
        using (var hole = Paths.Circle(mouth.MidX, mouth.MidY - unit * 6, unit * 28))
        {
            p.Fill(hole, Tone.Shade);
            p.Hollow(hole, unit * 8);
            p.Line(hole, brass.Color.Lit(0.2f), unit * 5);
        }
        p.Form(Paths.Rect(mouth.Left - unit * 6, mouth.Bottom - unit * 4, mouth.Width + unit * 12, unit * 14),
            Material.Mahogany, 3);
    }
}
