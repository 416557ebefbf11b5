/*
 * Models the small things for the tasting table, and a few that other sets borrow, such as the
 * bell at the small door. Simple pieces are properties, those that vary are methods, and helpers
 * such as Stamp and Bun draw straight into a Clay so that they can be used inside another shape.
 * Each piece is built around its own origin, mostly standing on it, with height as negative y.
 * Placements opened with At nest, so the order in which they open and close decides what moves
 * with what.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>What the tasting table is laid with. All of it fits Inspector, three times his size, as he is.</summary>
internal static class TableThings
{
    /// <summary>
    /// Shared by the shapes below. A change of colour here reaches all the pieces that use it.
    /// </summary>
    private static readonly Material Raspberry = Glaze(new(206, 52, 98)), Silver = Steel.Lit(0.24f), Gold = Brass.Lit(0.1f), Card = new(new(232, 224, 204), Grain.Paper),
        Velvet = new(new(196, 48, 84), Grain.Cloth, 1, 0.6f);

    public static readonly Material Ink = Glaze(new(58, 40, 60)), Drops = new(new(236, 46, 112), Grain.None, 1, 0, 1) { Glow = 0.6f };

    /// <summary>A round table under its cloth, with a wreath of berries.</summary>
    public static Action<Clay> Cloth(float y) => c =>
    {
        using var table = c.At(0, y, 0);
        var linen = new Material(new(218, 208, 198), Grain.Cloth, 1, 0.5f);
        // The path is half an outline, turned about the upright axis: a flat top out to 104, a
        // rounded edge, and cloth hanging to 70 below.
        c.Turned(linen, "M0 0L104 0L107 2L108 70L0 70Z", 1.4f);
        // Forty spots, 9 degrees apart, on a circle of 94, well inside the flat top. Even ones are
        // berries and odd ones leaves, so the count must stay even or two of a kind would meet
        // where the circle closes. For i = 10 the sine is 1 and a berry lies at x 94.
        for (var i = 0; i < 40; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 40);
            if (i % 2 == 0)
                c.Ball(new(new(196, 52, 92), Grain.Cloth, 1, 0.6f), new(sin * 94, 0, cos * 94), new Vector3(3.6f, 1, 3.6f));
            else
                c.Ball(new(new(96, 150, 96), Grain.Cloth, 1, 0.6f), new(sin * 94, 0, cos * 94), new Vector3(2.4f, 0.7f, 1.6f));
        }
    };

    /// <summary>A very small chair, with arms and a crown of cheese.</summary>
    public static Sculpture Chair { get; } = new(c =>
    {
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
                c.Leg(Gold, new(x * 10, 0, z * 8), 12);
        // The seat reaches from -14.5 to -11.5, so the legs, 12 high, end inside it and no gap
        // shows.
        c.Block(Gold, new(0, -13, 0), new(25, 3, 21), 1);
        c.Ball(Velvet, new(0, -15, 0), new Vector3(11.6f, 2.6f, 9.6f));
        c.Cut(Gold, "M-12 -13L-12 -40C-12 -47 -6 -48 0 -48C6 -48 12 -47 12 -40L12 -13Z", 2.6f, 0.9f);
        using (c.At(0, 0, -8.4f))
            c.Cut(Gold, "M-12.6 -13L-12.6 -40C-12.6 -49 12.6 -49 12.6 -40L12.6 -13Z", 2.6f, 0.9f);
        c.Ball(Velvet, new(0, -31, -6.6f), new Vector3(9.4f, 12, 2));
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Gold, 1.1f, 1.1f, 0, new(side * 12, -26, -7), new(side * 12.6f, -25, 4), new(side * 12, -14, 8));
            c.Ball(Gold, new(side * 12.6f, -48, -8.4f), 1.8f);
        }
        using var crown = c.At(0, -49, -8.4f);
        c.Cut(Glaze(new(240, 196, 72)), "M-7 0L7 0L7 -3L-7 -8Z", 4, 0.7f);
        foreach (var (x, y) in new[] { (-4f, -3.4f), (1, -2.4f), (4.4f, -1.6f) })
            c.Ball(Glaze(new(206, 150, 40)), new(x, y, 2), new Vector3(1.2f, 1, 0.7f));
    });

    private static void Leg(this Clay c, Material m, Vector3 at, float high)
    {
        using var leg = c.At(at.X, at.Y, at.Z);
        // Only the top of the outline follows high; the turned foot is fixed up to -8. A leg must
        // therefore be higher than 8, or the outline would fold back on itself. The chair's 12
        // ends it at -12.
        c.Turned(m, $"M0 0L1.4 0L1 -2L1.9 -5L1.3 -8L1.7 {-high}L0 {-high}Z", 0.3f);
    }

    /// <summary>It hangs in a frame of its own. Nobody tastes before it has rung.</summary>
    public static Sculpture Bell { get; } = new(c =>
    {
        // Frame and BellAlone are initialised below, so they are still null while this property is
        // being set. The lambda reads them when it runs, which must be after that.
        c.Put(Frame!);
        c.Put(BellAlone!);
    });

    public static Sculpture Frame { get; } = new(c =>
    {
        c.Block(Walnut.Lit(0.1f), new(0, -1.4f, 0), new(28, 2.8f, 16), 1);
        foreach (var side in new[] { -1, 1 })
            c.Rod(Gold, 1.1f, 0.9f, 0, new(side * 11, -2, 0), new(side * 10.4f, -30, 0));
        c.Rod(Gold, 1.1f, 1.1f, 0, new(-10.4f, -30, 0), new(10.4f, -30, 0));
        foreach (var side in new[] { -1, 1 })
            c.Ball(Gold, new(side * 10.4f, -31, 0), 1.6f);
    });

    public static Sculpture BellAlone { get; } = new(c =>
    {
        c.Turned(Silver, "M0 -9L8 -9C7.6 -12 6.4 -14 6 -19C5.6 -24 3 -26 0 -26Z", 0.4f);
        c.Hoop(Silver.Lit(0.1f), -9.4f, 7.9f, 0.8f);
        c.Ball(Gold, new(0, -8, 0), 1.9f);
        c.Bend(Raspberry, 0.6f, 0.6f, 0, new(0, -7, 0), new(0.6f, -4, 1), new(0, -2.4f, 3));
        // The ring's top comes to -29.2 and meets the bar that Frame lays at -30. That is why Bell
        // can put both at the same origin.
        c.Ring(Gold, new(0, -27.6f, 0), 1.6f, 0.6f);
    });

    public static Sculpture Spoon { get; } = new(c =>
    {
        c.Ball(Silver, new(0, -1.6f, 8), new Vector3(4, 1.5f, 5.4f));
        // This is taken out of the ball above, not added, and leaves the hollow that FullSpoon
        // fills.
        c.Ball(Silver.Lit(-0.3f), new(0, -3, 8), new Vector3(3.2f, 1.2f, 4.5f), cut: true);
        c.Bend(Silver, 0.8f, 1.1f, 0, new(0, -1.8f, 3), new(0, -3, -4), new(0, -1.4f, -14));
        c.Ball(Silver, new(0, -1.2f, -15), new Vector3(1.7f, 0.8f, 2));
    });

    /// <summary>The same, with a drop of raspberry light in it.</summary>
    public static Sculpture FullSpoon { get; } = new(c =>
    {
        c.Put(Spoon);
        c.Ball(Drops, new(0, -2.6f, 8), new Vector3(3.3f, 1.2f, 4.4f));
    });

    /// <summary>Dorric thinks highly of Velmira: half a ball of silver, on a long handle with a hook.</summary>
    /// <param name="end">Where the handle ends.</param>
    public static Sculpture Ladle(bool isFull, Vector3? end = null) => new(c =>
    {
        // The ball's half height is 11 as well, so the bowl just touches the origin and the ladle
        // rests on it.
        const float rim = -11;
        c.Ball(Silver, new(0, rim, 0), new Vector3(12.6f, 11, 12.6f));
        // The block reaches from -27 to -11 and cuts off all of the ball above the rim. The next
        // ball hollows out what remains and leaves a wall 1.2 thick. Rim and handle come after
        // both cuts, because the handle passes through the space the block clears.
        c.Block(Silver, new(0, rim - 8, 0), new(40, 16, 40), 0.2f, cut: true);
        c.Ball(Silver.Lit(-0.34f), new(0, rim, 0), new Vector3(11.4f, 9.8f, 11.4f), cut: true);
        c.Hoop(Silver.Lit(0.1f), rim, 12.1f, 0.7f);
        // Without an end the handle goes to 24, -52, -16. The hook and the bead are measured from
        // this point, so they follow whatever end is given.
        var (foot, top) = (new Vector3(9, rim, -8), end ?? new Vector3(24, -52, -16));
        // The middle point lies three tenths of the way up and 2 higher, which gives the handle a
        // slight curve: with the default end it is 13.5, -25.3, -10.4.
        c.Bend(Silver, 1.7f, 1.3f, 0, foot, Vector3.Lerp(foot, top, 0.3f) + new Vector3(0, -2, 0), top);
        c.Bend(Silver, 1.3f, 1, 0, top, top + new Vector3(3, -4, 0), top + new Vector3(7, -2, 0), top + new Vector3(6.4f, 2.4f, 0));
        c.Ball(Raspberry, Vector3.Lerp(foot, top, 0.78f), 2.4f);
        // The drink lies at most 10.2 high, below the rim at 11, so it stays inside the bowl.
        if (isFull)
            c.Turned(Drops, "M0 -9L11 -9L11 -10L0 -10.2Z", 0.2f);
    });

    /// <summary>A napkin for rats: a tail is embroidered on it.</summary>
    public static Sculpture Napkin { get; } = new(c =>
    {
        var linen = new Material(new(226, 222, 212), Grain.Cloth, 1, 0.5f);
        c.Cut(linen, "M0 0L-13 -9L-9 -26L0 -30L9 -26L13 -9Z", 2.4f, 1);
        c.Cut(linen.Lit(-0.08f), "M0 0L-8 -6L0 -24L8 -6Z", 4.4f, 1);
        c.Bend(Raspberry, 0.6f, 0.5f, 0, new(-3, -7, 2.6f), new(0, -4.6f, 2.8f), new(3.4f, -8, 2.6f), new(0.6f, -11, 2.6f), new(1, -14.6f, 2.6f));
    });

    /// <param name="who">What is drawn on it; nothing yet, at first.</param>
    public static Sculpture PlaceCard(Action<Clay>? who = null) => new(c =>
    {
        // Two panels share a ridge at -13 and lean apart by 22 degrees. Each hangs 13.4 down its
        // slope, about 12.4 straight down, so the card stands almost on its origin.
        foreach (var side in new[] { -1, 1 })
            using (c.At(0, -13, 0, 0, side * 22))
                c.Block(Card, new(0, 6.6f, 0), new(25, 13.6f, 0.7f), 0.2f);
        // The same lean as the panel for side -1, opened again so that the line and the drawing
        // lie flat on the front.
        using var front = c.At(0, -13, 0, 0, -22);
        c.Block(Gold, new(0, 12.6f, 0.5f), new(24, 0.6f, 0.4f), 0.1f);
        // The origin is moved to the middle of the panel, just off its face. A drawing passed in
        // comes at its own size and must fit within the panel's 25 by 13.6; the sign used without
        // one is doubled.
        using var middle = c.At(0, 6.6f, 0.8f, scale: who is null ? 2 : 1);
        if (who is not null)
            who(c);
        else
            c.Cut(Ink, "M-1.4 -1.4C-1.4 -3.6 1.6 -3.6 1.6 -1.2C1.6 0.4 0.3 0.4 0.3 1.9L-0.6 1.9C-0.6 -0.2 0.7 -0.2 0.7 -1.3C0.7 -2.6 -0.5 -2.6 -0.5 -1.4Z", 0.4f, 0.1f);
    });

    /// <summary>Velmira, to whoever knows her.</summary>
    public static void Bun(Clay c)
    {
        // Drawn around the middle, from about -5.9 to 6.1, so it fits a place card when passed to
        // PlaceCard.
        c.Ball(Ink, new(0, -0.6f, 0), new Vector3(2.6f, 2.9f, 0.4f));
        c.Ball(Ink, new(0, -4.4f, 0), new Vector3(1.7f, 1.5f, 0.4f));
        c.Block(Raspberry, new(0, 3, 0.2f), new(6.4f, 1.7f, 0.6f), 0.4f);
        c.Block(Raspberry, new(2.2f, 4.6f, 0.2f), new(1.7f, 3, 0.6f), 0.4f);
    }

    /// <summary>Nothing leaves the laboratory without it.</summary>
    public static Sculpture Form { get; } = new(c =>
    {
        c.Block(Card, new(0, -0.4f, 0), new(36, 0.8f, 44), 0.2f);
        // Turned flat, so x and y of the drawing run across the sheet. It lies 0.1 above the
        // paper, or the ink would sink into it.
        using var flat = c.At(0, -0.9f, 0, 0, -90);
        // Six lines of writing, 3.4 apart. They end at 13, 11.7, 3, 9.1, 7.8 and 3, so every third
        // one breaks off short like the end of a paragraph.
        for (var i = 0; i < 6; i++)
            c.Rod(Ink, 0.3f, 0.3f, 0, new(-13, -17 + i * 3.4f, 0), new(i % 3 == 2 ? 3 : 13 - i * 1.3f, -17 + i * 3.4f, 0));
        // Four sides of a dashed box, each given as a start and an end. A side has six dashes, and
        // each fills 0.55 of its sixth: on the sides 24 long that is 2.2 of ink and 1.8 of gap.
        // The 6f keeps the division from being rounded down to 0.
        foreach (var (from, to) in new[] { (new Vector2(-10, 5), new Vector2(14, 5)), (new(14, 5), new(14, 19)), (new(14, 19), new(-10, 19)), (new(-10, 19), new(-10, 5)) })
            for (var i = 0; i < 6; i++)
                c.Rod(Raspberry, 0.4f, 0.4f, 0, new(Vector2.Lerp(from, to, i / 6f), 0), new(Vector2.Lerp(from, to, (i + 0.55f) / 6), 0));
    });

    /// <summary>A raspberry paw in a ring, on whatever is near.</summary>
    public static Sculpture Passed { get; } = new(c =>
    {
        using var flat = c.At(0, -0.3f, 0, 0, -90);
        c.Ring(Raspberry, default, 7.4f, 0.7f);
        c.Paw(Raspberry, default, 5.4f);
    });

    /// <summary>
    /// Both zeros matter: z would otherwise be 7, the distance for a stamp that is held out in
    /// front.
    /// </summary>
    public static Sculpture StampAlone { get; } = new(c => Stamp(c, 0, 0));

    /// <summary>As big as he is.</summary>
    /// <param name="foot">How high it is held.</param>
    public static void Stamp(Clay c, float foot, float z = 7)
    {
        // The foot is used as y, so a lifted stamp needs a negative value: -5 raises the foot by 5
        // and the top of the grip to -25.
        using var held = c.At(0, foot, z);
        c.Turned(Raspberry, "M0 0L10 0L10 -2L0 -2Z", 0.5f);
        c.Turned(Walnut.Lit(0.16f), "M0 -2L9 -2L8 -5L0 -5.6Z", 0.6f);
        c.Cut(Walnut.Lit(0.16f), "M-6 -4L6 -4L3.6 -9L3.6 -14L10 -16L10 -20L-10 -20L-10 -16L-3.6 -14L-3.6 -9Z", 4.6f, 0.8f);      // a wide grip, as at the post office
    }

    public static Sculpture Plate { get; } = new(c =>
    {
        c.Turned(Glaze(new(206, 220, 216)), "M0 0L9 0L15 -1.6L15 -2.4L9 -1.2L0 -1.2Z", 0.4f);
        c.Hoop(Raspberry, -2.2f, 14.6f, 0.5f);
    });

    /// <summary>One raspberry blossom in a thimble.</summary>
    public static Sculpture Flower { get; } = new(c =>
    {
        c.Put(TestFurniture.Thimble(isFull: true));
        c.Bend(Green, 0.7f, 0.5f, 0, new(0, -8, 0), new(1, -18, 0), new(-1, -27, 1));
        c.Leaf(Green, new(0.6f, -16, 0), 6, roll: 50);
        c.Blossom(Glaze(new(240, 200, 210)), Glaze(new(240, 190, 60)), new(-1, -28, 2), 6);
    });

    /// <summary>The base runs out of its bulb. The ground is where it lands.</summary>
    public static Sculpture Pouring { get; } = new(c =>
    {
        // The bulb's placement ends with this statement, so the stream below is measured from the
        // ground and ends at the origin. The with makes a dimmer copy and leaves Drops as it is
        // for the others.
        using (c.At(21, -30, 0, roll: -104))
            LabGlass.Round(c, Drops with { Glow = 0.4f });
        c.Bend(Drops, 1.2f, 0.8f, 0, new(5, -27, 0), new(1.4f, -25.4f, 0), new(0, -20, 0), new(0, 0, 0));
    });

    /// <summary>
    /// Shared by the open register and its cover, so that the one fits over the other.
    /// </summary>
    private const float PageWide = 58, PageHigh = 78, Lean = -14;

    /// <summary>His register on its stand: what he tasted, and what his face said. Today he is still in bed.</summary>
    public static Sculpture RegisterOpen { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
            c.Rod(Walnut, 1.6f, 1.3f, 0, new(side * 14, -44, -13), new(side * 17, 0, -26));
        // Opened after the legs are drawn, so only the book and its ledge lean.
        using var leaning = c.At(0, 0, 0, 0, Lean);
        c.Block(Walnut, new(0, -2.4f, 2), new(PageWide - 6, 3, 9), 1);
        c.Block(Leather, new(0, -4 - PageHigh / 2, -2), new(PageWide + 4, PageHigh + 4, 2), 0.8f);
        c.Block(Card, new(0, -4 - PageHigh / 2, 0), new(PageWide, PageHigh, 3), 0.6f);
        // Seven rows of about 11.1. The page spans -82 to -4, so the first row is centred near
        // -76.4 and the last near -9.6.
        var row = PageHigh / 7;
        for (var i = 0; i < 7; i++)
        {
            var y = -4 - PageHigh + row * (i + 0.5f);
            // Each line is drawn at the upper edge of its row; the first row is left out, because
            // its upper edge is the edge of the page.
            if (i > 0)
                c.Rod(Ink, 0.2f, 0.2f, 0, new(-PageWide / 2 + 4, y - row / 2, 1.7f), new(PageWide / 2 - 4, y - row / 2, 1.7f));
            // The register must hold at least six entries, and each Face must be found in
            // Verdicts.Faces. The seventh row has a cradle and no face.
            if (i < 6)
            {
                Flat(Verdicts.Register[i].Thing, -14, y, row * 0.84f);
                Flat(Verdicts.Faces[Verdicts.Register[i].Face], 13, y, row * 0.92f);
            }
            else
                Flat(LabThings.Cradle, -14, y, row * 0.7f);
        }

        // Pressed into the page like a dried flower.
        void Flat(Sculpture thing, float x, float y, float high)
        {
            var box = thing.Seen(0, 0).Bounds;
            // The smaller ratio wins, so the thing fits both the height and a width of 19. With
            // 9.4 to fill, a thing 20 high and 30 wide gets 0.47 by its height; at 60 wide it gets
            // 0.32 by its width.
            var scale = MathF.Min(high / box.Height, 19 / box.Width);
            // A thing's origin is seldom its middle, so the scaled middle of its outline is taken
            // off to centre it on x, y. At 2 it lies just in front of the page, whose face is at
            // 1.5.
            using var there = c.At(x - box.MidX * scale, y - box.MidY * scale, 2, scale: scale);
            c.Put(thing);
        }
    });

    /// <summary>Shut. Whoever wants to know what he thinks must open it.</summary>
    public static Sculpture RegisterCover { get; } = new(c =>
    {
        using var leaning = c.At(0, 0, 0, 0, Lean);
        // With the same lean and origin as RegisterOpen, this lies in front of the open page:
        // paper from 2 to 10, leather from 10 to 12. The spine below reaches from -2 to 12 and
        // joins the back to the front.
        c.Block(Leather, new(0, -4 - PageHigh / 2, 11), new(PageWide + 4, PageHigh + 4, 2), 0.8f);
        c.Block(Card, new(1, -4 - PageHigh / 2, 6), new(PageWide, PageHigh, 8), 0.6f);
        c.Block(Leather.Lit(-0.1f), new(-PageWide / 2 - 1, -4 - PageHigh / 2, 5), new(3, PageHigh + 4, 14), 1);
        // Just off the leather, and 4 above the middle of the cover. At 1.5 the ring of 12 becomes
        // 18, well inside the page's half width of 29.
        using var face = c.At(1, -8 - PageHigh / 2, 12.4f, scale: 1.5f);
        Emblem(c);
    });

    /// <summary>
    /// Made anew at each read, so it does not depend on the order of the initialisers.
    /// </summary>
    private static Material Leather => new(new(40, 112, 112), Grain.Leather, 1, 0.5f, 0.2f);

    /// <summary>His head in gold.</summary>
    private static void Emblem(Clay c)
    {
        c.Ring(Gold, default, 12, 0.7f);
        c.Ball(Gold, new(0, 1, 0.6f), new Vector3(5.8f, 5.2f, 1));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Gold, new(side * 6.4f, -4.6f, 0.6f), new Vector3(3.5f, 3.5f, 0.9f));
            // Eyes and nose lie farther forward than the head, whose front is at 1.6, or the gold
            // would cover them.
            c.Ball(Ink, new(side * 2.2f, 0, 1.6f), new Vector3(0.8f, 1, 0.4f));
        }
        c.Ball(Raspberry, new(0, 3.2f, 1.7f), new Vector3(1.2f, 0.9f, 0.6f));
    }
}
