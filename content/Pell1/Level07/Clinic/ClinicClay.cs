/*
 * Models the furniture of a clinic from blocks, rods, balls and cut outlines. The padded door,
 * sink and booth are fixed sculptures held in static properties, while Locker and EyeDoor build a
 * new one on each call for the state asked for. All stand on y = 0 and rise towards negative y,
 * with larger z nearer the viewer. They share the materials and the pair of sides at the top.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Doors, lockers and a booth of a house in which nobody is to be woken.</summary>
internal static class ClinicClay
{
    /// <summary>
    /// The two signs for mirrored pieces. These shared fields stay above the sculptures, because
    /// static initialisers run in the order of the text.
    /// </summary>
    private static readonly int[] Sides = [-1, 1];

    private static readonly Material Brass = Material.Brass, Steel = Material.Steel, Leather = new(new(92, 150, 130), Grain.Leather, 1, 0.3f, 0.25f),
        Mint = Makings.Glaze(new(122, 150, 142)) with { Gloss = 0.1f }, Bottle = new(new(54, 116, 96), Grain.Wood, 1, 0.4f, 0.1f),
        Watchful = new(new(186, 146, 88), Grain.Metal, 1, 0.5f, 0.3f);

    /// <summary>Cushions with buttons: whoever slams it hears nothing. A swallow has settled on it.</summary>
    public static Sculpture PaddedDoor { get; } = new(c =>
    {
        c.Block(Steel.Lit(-0.1f), new(0, -130, 0), new(112, 260, 6), 2);
        c.Block(Steel.Lit(-0.35f), new(0, -130, 2), new(100, 248, 5), 2);
        // Cushions are 33 by 41.6 but set 32 and 40.6 apart, so neighbours overlap by 1 and leave
        // no gap.
        for (var row = 0; row < 6; row++)
            for (var i = -1; i < 2; i++)
                c.Block(Leather.Lit((row + i) % 2 * 0.05f), new(i * 32, -28 - row * 40.6f, 5), new(33, 41.6f, 13), 6);
        // Starts at 1 because a button sits on the seam below its row. For row 1 that is y =
        // -48.2, halfway between the cushions at -28 and -68.6, and x = 16 lies between two
        // columns.
        for (var row = 1; row < 6; row++)
            foreach (var side in Sides)
                c.Ball(Brass, new(side * 16, -7.6f - row * 40.6f, 9), 3.2f);
        using (c.At(0, -124, 13, scale: 0.3f))
            c.Cut(Brass.Lit(0.1f), Engraving.SwallowOutline, 6, 1);
        c.Rod(Steel.Lit(0.2f), 2.2f, 2.2f, 0, new(43, -140, 9), new(43, -140, 16), new(43, -112, 16), new(43, -112, 9));
    });

    /// <summary>Its basin is as deep as a soup pot.</summary>
    public static Sculpture Sink { get; } = new(c =>
    {
        var stone = (Material.Granite with { Strength = 0.4f }).Of(new(188, 204, 204));
        c.Turned(stone.Lit(-0.1f), "M0 0L20 0L19 -5L13 -10L12 -58L18 -68L0 -70Z", 1);
        c.Block(stone, new(0, -84, 0), new(92, 34, 42), 5);
        // Cuts the basin out of the block above. The hollow reaches from -113 down to -79, past
        // the rim at -101, so it is open at the top and 22 deep. The drain sits on its floor at
        // -79.
        c.Block(stone.Lit(-0.3f), new(0, -96, 1), new(78, 34, 30), 5, cut: true);
        c.Block(stone.Lit(0.06f), new(0, -107, -20), new(92, 15, 4), 1.8f);
        c.Ball(Steel, new(0, -79, 2), new Vector3(4, 0.8f, 4));
    });

    /// <summary>The front of the porter's booth, around his pane.</summary>
    public static Sculpture Booth { get; } = new(c =>
    {
        c.Block(Bottle, new(0, -74, 0), new(141, 148, 7), 1);
        // The posts stand 63.4 out and are 15 wide, which leaves an opening of about 112 for the
        // pane, from the lower front at -148 up to the beam near -263. Changing one of these sizes
        // calls for the brass rods to follow.
        foreach (var side in Sides)
        {
            c.Block(Bottle.Lit(-0.24f), new(side * 32, -74, 2.6f), new(56, 120, 4), 1);
            c.Block(Bottle.Lit(0.1f), new(side * 32, -74, 3.4f), new(48, 112, 5), 2);
            c.Block(Bottle.Lit(0.06f), new(side * 63.4f, -210, 0), new(15, 126, 8), 1.6f);
            c.Rod(Brass, 1, 1, 0, new(side * 56, -156, 4), new(side * 56, -263, 4));
        }
        c.Block(Bottle.Lit(0.06f), new(0, -273, 0), new(141, 19, 8), 1.6f);
        c.Block(Bottle.Lit(0.2f), new(0, -285, 3), new(154, 8, 17), 2);
        c.Rod(Brass, 1, 1, 0, new(-56, -263, 4), new(56, -263, 4));
        c.Block(Material.Oak.Lit(0.1f), new(0, -151, 12), new(156, 6, 30), 2);
        // The flat bracket is turned by 90 so that it points forward. Its top at -148 meets the
        // underside of the counter.
        foreach (var side in Sides)
            using (c.At(side * 50, -148, 4, turn: 90))
                c.Cut(Material.Oak, "M-18 0L0 0L0 22C-4 14 -10 6 -18 4Z", 5, 0.8f);
        using (c.At(52, -154, 14))
            c.Put(Finds.DeskBell);
    });

    /// <summary>Mint green, with four digits and nothing to say.</summary>
    public static Sculpture Locker(bool isOpen) => new(c =>
    {
        c.Feet(Steel, 64, 40, 4);
        c.Case(Mint.Lit(-0.08f), new(0, -106, 0), new(66, 200, 44), 3);
        // The shelf and books are built only for the open locker, since the shut door would hide
        // them.
        if (isOpen)
        {
            c.Block(Mint.Lit(-0.1f), new(0, -178, 2), new(60, 2.4f, 38), 0.6f);
            c.Rod(Steel, 1.2f, 1.2f, 0, new(-29, -168, 4), new(29, -168, 4));
            using (c.At(-10, -179.4f, 4, 12))
                c.Put(Finds.Books);
        }
        // Moves the origin to the hinge at the right edge and holds until the end of the lambda.
        // Everything below is part of the door and swings with it, which is why its x values are
        // negative. Pieces of the case must be added above this line.
        using var leaf = c.At(33, -8, 23, turn: isOpen ? 84 : 0);
        c.Block(Mint, new(-33, -98, 0), new(62, 194, 3.4f), 1.6f);
        c.Block(Mint.Lit(-0.2f), new(-33, -98, 1), new(53, 184, 2), 1);
        c.Block(Mint.Lit(0.06f), new(-33, -98, 1.4f), new(50, 181, 3), 1.4f);
        for (var i = 0; i < 4; i++)
            c.Block(Makings.Dark, new(-33, -176 + i * 7, 3), new(30, 2.6f, 1), 0.8f);
        c.Block(Brass, new(-33, -132, 3), new(40, 20, 2), 1.4f);
        // The four digits stand at -45.9, -37.3, -28.7 and -20.1, centred on the brass plate at
        // -33.
        for (var i = 0; i < 4; i++)
            c.Block(Makings.Glaze(new(232, 220, 190)), new(i * 8.6f - 45.9f, -132, 4.2f), new(7, 12, 1.4f), 0.7f);
        c.Rod(Steel.Lit(0.2f), 1.4f, 1.4f, 0, new(-56, -104, 3), new(-56, -104, 7), new(-56, -90, 7), new(-56, -90, 3));
    });

    /// <summary>A door that looks at whoever comes, or sleeps.</summary>
    public static Sculpture EyeDoor(bool isAsleep) => new(c =>
    {
        c.Block(Watchful, new(0, -130, 0), new(100, 260, 7), 3);
        // The upper panel ends at -225 and the lower one begins at -108, which leaves the space
        // between them for the eye.
        foreach (var (y, high) in new[] { (-238f, 26f), (-60, 96) })
        {
            c.Block(Watchful.Lit(-0.3f), new(0, y, 3), new(82, high, 3), 1.4f);
            c.Block(Watchful.Lit(0.08f), new(0, y, 3.6f), new(76, high - 6, 4), 2.4f);
        }
        const string almond = "M-40 0C-24 -26 24 -26 40 0C24 26 -24 26 -40 0Z";
        using (c.At(0, -178, 3))
        {
            using (c.At(0, 0, 0, scale: 1.1f))
                c.Cut(Brass, almond, 6, 1.6f);
            // One ball serves both states: in the door's own colour it is a closed lid, in pale
            // glaze an eyeball.
            c.Ball(isAsleep ? Watchful.Lit(0.1f) : Makings.Glaze(new(222, 226, 220)), new(0, 0, 0), new Vector3(37, 19, 9));
            if (isAsleep)
            {
                c.Bend(Makings.Dark, 1.2f, 1.2f, 0, new(-35, 2, 5), new(-16, 13, 8), new(0, 16, 8.4f), new(16, 13, 8), new(35, 2, 5));
                // The roots follow the curve of the lid, from y = 15 in the middle to 6.9 at the
                // ends, and the tips spread from 9 to 11 per step.
                for (var i = -3; i <= 3; i++)
                    c.Rod(Makings.Dark, 0.9f, 0.5f, 0, new(i * 9, 15 - i * i * 0.9f, 8), new(i * 11, 23 - i * i * 0.9f, 9));
            }
            else
            {
                // Iris, pupil and glint each reach further forward, to 12, 13 and 14.8, as
                // otherwise the one behind would swallow them.
                c.Ball(Makings.Glaze(new(54, 150, 126)), new(0, 0, 5), new Vector3(17, 17, 7));
                c.Ball(Makings.Dark, new(0, 0, 9), new Vector3(9, 9, 4));
                c.Ball(Makings.White, new(-5, -6, 12), 2.8f);
            }
        }
        c.Block(Makings.Dark, new(0, -132, 4), new(42, 4, 1), 1);
        c.Ball(Brass.Lit(0.1f), new(36, -118, 8), 5.4f);
        // The turned disc is tipped by 90 so that it lies flat against the door behind the knob.
        using (c.At(36, -118, 3, 0, 90))
            c.Turned(Brass, "M0 0L7 0L6 2L0 2Z", 0.4f);
    });
}
