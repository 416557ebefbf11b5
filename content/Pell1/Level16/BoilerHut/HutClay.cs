/*
 * Models the furniture of the boiler hut, for the hut itself and for the close-ups that look at
 * single pieces. In these models the floor is at y 0, height runs to negative y, and z comes
 * towards the viewer. Things with two states have a sculpture for each, and share a helper where
 * they must match, as Leaf does for the closet doors and Chest for the toolbox. The loose vectors
 * name places on the models, such as the pocket or the bare pedal axle, and other classes hang
 * things there, so a model and its vectors have to move together.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>What stands in the boiler hut, in true centimetres.</summary>
internal static class HutClay
{
    /// <summary>
    /// Static fields are set from top to bottom, so the materials stand before the sculptures that
    /// use them.
    /// </summary>
    public static readonly Material
        Copper = new(new(206, 118, 72), Grain.Metal, 1.2f, 0.3f, 0.55f), Teal = Glaze(new(52, 124, 126)),
        Boards = new(new(146, 96, 72), Grain.Wood, 1.2f, 0.8f), Grey = new(new(132, 146, 160), Grain.Metal, 1.2f, 0.3f, 0.3f),
        Embers = new(new(255, 132, 48), Grain.None) { Glow = 0.9f }, Blue = new(new(72, 112, 176), Grain.Cloth, 1.2f, 0.8f), Fur = new(new(226, 206, 172), Grain.Cloth, 1, 1.6f),
        Card = new(new(232, 222, 200), Grain.None, 1, 0, 0.2f);

    /// <summary>Three curls over a chimney, as on signs.</summary>
    public static void DrawnSmoke(Clay c, Vector3 chimney, float size)
    {
        // Moves the origin to the chimney's mouth, so the curls start at the given point and rise
        // 6.2 times the size above it.
        using var place = c.At(chimney.X, chimney.Y, chimney.Z, scale: size);
        foreach (var x in new[] { -2.6f, 0, 2.6f })
            c.Bend(Glaze(new(150, 152, 170)), 0.45f, 0.45f, 0, new(x, 0, 0), new(x - 1.3f, -1.8f, 0), new(x + 1.1f, -4, 0), new(x - 0.4f, -6.2f, 0));
    }

    /// <summary>Round as a teapot for giants, with a spout, a mouth, and two pipes that go up.</summary>
    public static Sculpture Boiler { get; } = new(c =>
    {
        // The path is half an outline: x is the distance from the axis and y the height. Spun
        // round, this one makes a plinth 84 in radius and 16 high.
        c.Turned(Teal, "M0 0L84 0L84 -12L76 -16L0 -16Z", 2);
        for (var i = 0; i < 18; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18);
            // Leaves out the bricks at the back. With 20 degrees to a brick, the cut falls just
            // past 100 to either side and 11 of the 18 are made. The 57.3 turns radians into the
            // degrees that At takes.
            if (cos > -0.2f)
                using (c.At(sin * 83, -7, cos * 83, MathF.Atan2(sin, cos) * 57.3f))
                    c.Block(Teal.Lit(i % 2 * 0.16f - 0.02f), default, new(25, 9, 3), 0.8f);
        }
        c.Turned(Copper, "M0 -14L50 -14C84 -30 98 -74 88 -116C78 -150 44 -164 26 -170L0 -170Z", 1.4f);
        // Taken straight after the belly is turned, since Last moves on with the next shape. The
        // eyes need it to find the surface.
        var belly = c.Last;
        // The radii are the belly's own at those two heights; change its outline and the hoops
        // will float or sink. The rivets sit 1.6 further out, and those at the back are left out.
        foreach (var (y, radius) in new[] { (-34f, 77f), (-130f, 83.6f) })
        {
            c.Hoop(Brass, y, radius, 2.4f);
            for (var i = 0; i < 30; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 30);
                if (cos > -0.1f)
                    c.Ball(Brass.Lit(0.1f), new(sin * (radius + 1.6f), y, cos * (radius + 1.6f)), 1.9f);
            }
        }
        // Its mouth: a half-moon, always a little open.
        using (c.At(0, -66, 80, 0, -8))
        {
            c.Cut(Material.Iron.Lit(0.1f), "M-36 18L36 18L36 6C34 -34 -34 -34 -36 6Z", 20, 3);
            c.Cut(Embers, "M-26 12L26 12L26 5C24 -22 -24 -22 -26 5Z", 22, 1);
            // The bars follow the arch of the mouth: the middle one reaches up to -16, its
            // neighbours to -12.8 and the outer two to -3.2.
            for (var i = -2; i <= 2; i++)
                c.Rod(Material.Iron, 1.7f, 1.7f, 0, new(i * 10, 12, 12), new(i * 10, -16 + i * i * 3.2f, 12));
            c.Block(Brass, new(0, 20, 10), new(80, 5, 12), 1.6f);
        }
        // Two eyes that never agree, and a nose that lets off steam.
        foreach (var side in new[] { -1, 1 })
        {
            // Looks from the axis outwards until it meets the belly. A slant of 0.34 to 1 is
            // nearly 19 degrees, so the turn of 18 below sets the dial almost flat on the copper.
            var at = c.Skin(new(0, -112, 0), new(side * 0.34f, 0, 1), belly);
            using (c.At(at.X, at.Y, at.Z, side * 18, -10))
                c.Dial(new(0, 0, 2), 12, Brass, side < 0 ? 0.12f : 0.66f, side < 0 ? 0.8f : 0.22f);
        }
        // The lid, and what goes up from it.
        c.Turned(Copper.Lit(0.08f), "M0 -168L32 -168L34 -173L27 -182L0 -186Z", 1);
        c.Rod(Copper, 13, 13, 0, new(0, -180, 0), new(0, -330, 0));
        foreach (var y in new[] { -194f, -270 })
            c.Hoop(Brass, y, 13.6f, 2.6f);
        c.Bend(Copper.Lit(-0.1f), 7, 7, 0, new(-50, -140, -10), new(-62, -176, -14), new(-62, -220, -14), new(-62, -330, -14));
        // The spout leads to a shelf, as warm as a hand.
        c.Bend(Copper, 12, 8, 4, new(78, -84, 10), new(102, -96, 14), new(112, -120, 16), new(126, -128, 16));
        // The board is 4 thick around -136, so its top is at -138, the height that Shelf gives.
        // Move both together.
        c.Block(Copper.Lit(0.08f), new(124, -136, 16), new(44, 4, 34), 1.4f);
        // A handle, for giants.
        c.Bend(Brass, 5, 5, 0, new(-80, -122, 6), new(-116, -128, 10), new(-122, -86, 10), new(-90, -52, 8));
    });

    /// <summary>Where soup is kept warm on the boiler.</summary>
    public static readonly Vector3 Shelf = new(124, -138, 16);

    /// <summary>Grey steel, as high as a table and a half.</summary>
    public static Sculpture Locker { get; } = new(c =>
    {
        c.Feet(Material.Iron, 56, 40, 4);
        c.Block(Grey, new(0, -60, 0), new(58, 112, 42), 2.4f);
        c.Block(Grey.Lit(0.12f), new(0, -60, 20), new(51, 104, 4), 1.6f);
        for (var i = 0; i < 4; i++)
            c.Rod(Makings.Dark, 0.9f, 0.9f, 0, new(-14, -104 + i * 5, 22.4f), new(14, -104 + i * 5, 22.4f));
        c.Block(Brass, new(0, -62, 22.6f), new(36, 15, 3), 1.6f);
        // Four cards at -12, -4, 4 and 12 reach to 15 on either side and so keep inside the brass
        // plate, which reaches to 18.
        for (var i = 0; i < 4; i++)
            c.Block(Card, new(i * 8 - 12, -62, 24.4f), new(6, 10, 1.6f), 0.6f);
        c.Ball(Brass, new(20, -40, 24), 3);
        // The pattern with var fits in all cases and only gives the colour a name. The test on x
        // decides: the left sticker takes the tint, the right one the blue-green.
        foreach (var (x, roll) in new[] { (-10f, -14f), (10, 8) })
            using (c.At(x, -26, 22, roll: roll))
                c.Block(new SKColor(236, 180, 80) is var tint && x > 0 ? Glaze(new(86, 150, 170)) : Glaze(tint), default, new(14, 10, 1), 0.3f);
    });

    /// <summary>
    /// Repeats the feet and the body of Locker, size for size, so that the one can take the place
    /// of the other without a jump.
    /// </summary>
    public static Sculpture LockerOpen { get; } = new(c =>
    {
        c.Feet(Material.Iron, 56, 40, 4);
        c.Block(Grey, new(0, -60, 0), new(58, 112, 42), 2.4f);
        // Hollows out the body but leaves 6 at the back and 4 at the sides. The shelf and the
        // things come after it, or they would be cut away too.
        c.Block(Grey.Lit(-0.4f), new(0, -60, 6), new(50, 104, 42), 1, cut: true);
        c.Block(Grey.Lit(0.1f), new(0, -62, -2), new(50, 2, 34), 0.6f);
        using (c.At(-10, -8, 4, 20, scale: 0.8f))
            c.Put(Finds.Skate);
        using (c.At(13, -8, 4, -20, scale: 0.8f))
            c.Put(Finds.Scarf);
        // The books stand at -63, the top of the shelf; skate and scarf stand at -8, where the
        // hollow ends.
        using (c.At(-4, -63, 4, 14, scale: 0.8f))
            c.Put(Finds.Books);
        // The origin is the hinge, and the door is pushed out by 25.5, half its width, so it
        // swings about its edge and not its middle.
        using (c.At(-27, -60, 20, -108))
            c.Block(Grey.Lit(0.12f), new(25.5f, 0, 0), new(51, 104, 4), 1.6f);
    });

    /// <summary>Iron bars over dark water.</summary>
    public static Sculpture Grate { get; } = new(c =>
    {
        c.Block(Material.Iron.Lit(0.24f), new(0, -1.4f, 0), new(84, 4, 46), 1.4f);
        // The water's top, at -4.2, is above the frame's at -3.4, or the frame would hide it. The
        // bars reach -5.5 and stand clear of both. FloorGrate sets its gleam and its pedal by
        // these heights.
        c.Block(new(new(20, 44, 64), Grain.None, 1, 0, 0.9f), new(0, -2.2f, 0), new(74, 4, 37), 0.8f);
        // The bars are 8.6 apart and 3.4 wide, which leaves gaps of 5.2 to look through.
        for (var i = 0; i < 9; i++)
            c.Block(Material.Iron.Lit(0.34f), new(i * 8.6f - 34.4f, -4, 0), new(3.4f, 3, 40), 0.9f);
    });

    /// <summary>A closet of oak, built for one guest: a hook, a shelf for his tools, and room to ride.</summary>
    public static Sculpture Closet { get; } = new(c =>
    {
        // Has no doors of its own. ClosetShut and ClosetOpen carry them, so the same case serves
        // for both.
        c.Case(StationLight.Honey, new(0, -100, 0), new(180, 200, 54), 5);
        c.Block(StationLight.Honey.Lit(0.1f), new(0, -203, 2), new(190, 8, 62), 2.4f);
        c.Rod(Brass, 1.6f, 1.6f, 0, new(-84, -178, 4), new(-34, -178, 4));
        c.Block(StationLight.Honey.Lit(-0.2f), new(-30, -98, 0), new(3, 190, 48), 0.8f);
    });

    /// <summary>Four folding doors, and the midnight sun on twelve tiles, out of order.</summary>
    public static Sculpture ClosetShut { get; } = new(c =>
    {
        // Leaf centres run from -64.5 to 64.5 in steps of 43; with leaves 41.6 wide a slit of 1.4
        // stays between them. The tiles are taken from the puzzle's starting order.
        for (var i = 0; i < 4; i++)
            using (c.At(i * 43 - 64.5f, 0, 29))
                Leaf(c, i, TilesBoard.Start);
        c.Ball(Brass, new(-4, -78, 34), 3);
        c.Ball(Brass, new(4, -78, 34), 3);
    });

    /// <summary>In order, and folded to both sides.</summary>
    public static Sculpture ClosetOpen { get; } = new(c =>
    {
        // The outer leaf stands at 90 and the inner at 83, turned to 82 and 98 so that they lean
        // against each other. Columns count inwards from both sides: 0 and 1 on the left, 3 and 2
        // on the right. Here the tiles come from Frames, not Start.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 2; i++)
                using (c.At(side * (90 - i * 7), 0, 48, side * (i == 0 ? 82 : 98)))
                    Leaf(c, side < 0 ? i : 3 - i, TilesBoard.Frames);
    });

    /// <summary>
    /// Draws one leaf with its three tiles. Column must be 0 to 3, and tiles needs twelve signs,
    /// four to a row.
    /// </summary>
    private static void Leaf(Clay c, int column, string tiles)
    {
        c.Block(StationLight.Honey.Lit(0.12f), new(0, -98, 0), new(41.6f, 192, 4), 1.2f);
        c.Block(StationLight.Honey.Lit(-0.1f), new(0, -36, 1.4f), new(32, 52, 3), 1);
        c.Block(StationLight.Honey.Lit(0.18f), new(0, -36, 2), new(26, 46, 3.4f), 1.2f);
        c.Block(StationLight.Honey.Lit(-0.1f), new(0, -180, 1.4f), new(32, 14, 3), 1);
        for (var row = 0; row < 3; row++)
        {
            // Reads row by row: row 2 in column 1 is sign 9. The colour comes from the board, so
            // doors and puzzle cannot differ.
            var colour = TilesBoard.ColourOf(tiles[row * 4 + column]);
            c.Block(Brass, new(0, -152 + row * 36, 2), new(35, 35, 2.4f), 1);
            c.Block(Glaze(colour), new(0, -152 + row * 36, 3), new(30, 30, 3), 1.4f);
            c.Ball(Glaze(colour.Lit(0.3f)), new(0, -152 + row * 36, 4.4f), new Vector3(7, 7, 0.9f));
        }
    }

    /// <summary>Number 48. It smells of clock oil.</summary>
    public static Sculpture Parka { get; } = new(c =>
    {
        c.Bend(Brass, 1, 1, 0, new(0, -114, 0), new(0, -120, 0), new(3, -124, 0), new(0, -127, 0));
        c.Garment(Blue, 1.6f, 0, (new(0, -112, 0), 6, 6), (new(0, -102, 0), 20, 9), (new(0, -60, 0), 21, 11), (new(0, -6, 0), 26, 13));
        // Keeps hold of the coat itself, before the sleeves are added. Zip, toggles and pockets
        // are laid on its surface through this.
        var coat = c.Last;
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Blue.Lit(0.05f), 7, 6, 0, new(side * 17, -98, 0), new(side * 25, -72, 3), new(side * 25, -42, 5));
            c.Rod(Blue.Lit(-0.24f), 6.6f, 6.6f, 0, new(side * 25, -44, 5), new(side * 25, -40, 5));
        }
        // Thirteen tufts round the hood, in an oval 12 to the side and 9 up and down. The first
        // one, at the top, is left without the roughness the others have.
        for (var i = 0; i < 13; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 13);
            c.Ball(Fur.Lit(i % 2 * -0.08f), new(sin * 12, -110 - cos * 9, 5 + cos * 2), 4.4f, i == 0 ? 0 : 1.4f);
        }
        c.Ball(Blue.Lit(-0.4f), new(0, -109, 4), new Vector3(9, 8, 3));
        // Seven points from -94 down to -10, each brought forward to the cloth, so the zip follows
        // the coat's curve instead of cutting through it.
        c.Bend(Card, 0.6f, 0.6f, 0, [.. Enumerable.Range(0, 7).Select(i => c.Skin(new(0, -94 + i * 14, 0), Vector3.UnitZ, coat))]);
        // Both ends start from the same point on the cloth and go 3.4 to either side, raised by
        // 0.6 so that the wood is not buried.
        foreach (var y in new[] { -88f, -66, -44, -22 })
            c.Rod(StationLight.Honey.Lit(0.2f), 1.5f, 1.5f, 0, c.Skin(new(0, y, 0), Vector3.UnitZ, coat) + new Vector3(-3.4f, 0, 0.6f), c.Skin(new(0, y, 0), Vector3.UnitZ, coat) + new Vector3(3.4f, 0, 0.6f));
        foreach (var side in new[] { -1, 1 })
        {
            // The cloth patch ends at -39.5 on top. Pocket, further down, gives -40 for the
            // right-hand one, and the card in the close-up is hung there.
            var pocket = c.Skin(new(side * 11, -32, 0), Vector3.UnitZ, coat);
            c.Block(Blue.Lit(-0.14f), pocket, new(13, 15, 2), 0.8f);
            c.Block(Blue.Lit(0.1f), pocket - new Vector3(0, 6.6f, -0.8f), new(14, 3.4f, 2), 0.8f);
        }
        using (c.At(13, -78, 13.6f, roll: 8))
        {
            c.Block(Oak.Lit(0.3f), default, new(12, 8, 1.2f), 0.8f);
            c.Raise(Makings.Dark, "48", new(0, 0, 0.6f), 5.4f, 0.5f);
            c.Bend(IceClay.Line, 0.4f, 0.4f, 0, new(0, -3.4f, 0.4f), new(-2, -8, 0), new(-6, -12, -1));
        }
    });

    /// <summary>Where his pocket is, for what sticks out of it.</summary>
    public static readonly Vector3 Pocket = new(11, -40, 14.4f);

    /// <summary>Wood, 46 wide. On its front runs a border of triangles.</summary>
    public static Sculpture Toolbox { get; } = new(c =>
    {
        Chest(c);
        // The lid's underside is at -21, one below the chest's top at -22, so no gap shows between
        // them.
        c.Block(StationLight.Honey.Lit(0.14f), new(0, -24, 0), new(48, 6, 28), 1.4f);
        foreach (var x in new[] { -16f, 16 })
            c.Block(Brass, new(x, -24, 0), new(5, 7, 29), 0.8f);
        c.Bend(Brass, 1.3f, 1.3f, 0, new(-9, -27, 0), new(-7, -33, 0), new(7, -33, 0), new(9, -27, 0));
    });

    public static Sculpture ToolboxOpen { get; } = new(c =>
    {
        Chest(c);
        // Hollows the chest down to -16. The felt has to follow the cut, and lies across the
        // bottom of the hollow.
        c.Block(StationLight.Honey.Lit(-0.4f), new(0, -22, 0), new(42, 12, 22), 0.6f, cut: true);
        c.Block(new(new(150, 52, 62), Grain.Cloth, 1, 0.8f), new(0, -15.6f, 0), new(42, 2, 22), 0.5f);
        // The origin is the upper back edge, and the lid lies 14 forward of it, half its depth.
        // Turned by -104 it leans 14 degrees past upright.
        using (c.At(0, -22, -13, 0, -104))
            c.Block(StationLight.Honey.Lit(0.14f), new(0, -3, 14), new(48, 6, 28), 1.4f);
    });

    /// <summary>
    /// Body, border and bands, used by both toolboxes so that opening changes only the lid and the
    /// inside.
    /// </summary>
    private static void Chest(Clay c)
    {
        c.Block(StationLight.Honey, new(0, -11, 0), new(46, 22, 26), 1.6f);
        // The triangles turn by 0, 90 and 180 degrees and begin again, so the eight end on 90.
        // BorderKeypad uses the same rule on its rim; the two borders have to agree.
        for (var i = 0; i < 8; i++)
            using (c.At(i * 5 - 17.5f, -17, 13.4f, roll: i % 3 * 90))
                c.Cut(Makings.Dark, "M0 -1.7L1.7 1.4L-1.7 1.4Z", 1, 0.2f);
        foreach (var x in new[] { -16f, 16 })
            c.Block(Brass, new(x, -11, 0), new(5, 22.6f, 27), 0.8f);
    }

    /// <summary>Forty kilometres, and still in the hut. Its front wheel is a stove-lid, and one pedal is missing.</summary>
    public static Sculpture Bicycle { get; } = new(c =>
    {
        var frame = Glaze(new(222, 92, 64));
        foreach (var x in new[] { -36f, 36 })
            c.Rod(Material.Iron.Lit(0.2f), 2.6f, 2.6f, 0, new(x, -2.6f, -17), new(x, -2.6f, 17));
        c.Rod(frame, 2.8f, 2.8f, 0, new(-36, -3, 0), new(-24, -40, 0), new(8, -36, 0), new(36, -3, 0));
        c.Rod(frame, 2.6f, 2.6f, 0, new(8, -36, 0), new(27, -88, 0));
        c.Rod(frame, 2.6f, 2.6f, 0, new(0, -36, 0), new(-22, -78, 0));
        c.Rod(frame, 2.4f, 2.4f, 0, new(-15, -66, 0), new(20, -70, 0));
        // The front wheel. FittersBicycle lays its blur on this centre, 27, -26, and must follow
        // if it moves.
        using (c.At(27, -26, 0))
        {
            c.Ring(Makings.Dark, default, 20, 2.6f);
            c.Ring(Brass, default, 17, 0.9f);
            for (var i = 0; i < 12; i++)
                using (c.At(0, 0, 0, roll: i * 30))
                    c.Rod(Steel, 0.4f, 0.4f, 0, default, new(0, -18, 0));
            c.Ball(Steel, default, new Vector3(3, 3, 4));
        }
        c.Rod(Steel, 1.4f, 1.4f, 0, new(-22, -76, 0), new(-25, -88, 0));
        c.Ball(Hide, new(-27, -90, 0), new Vector3(12, 3.6f, 7));
        c.Rod(Steel, 1.4f, 1.4f, 0, new(27, -86, 0), new(29, -97, 0));
        c.Bend(Steel, 1.4f, 1.4f, 0, new(20, -97, 19), new(30, -99, 13), new(29, -97, 0), new(30, -99, -13), new(20, -97, -19));
        foreach (var z in new[] { -19f, 19 })
            c.Rod(Makings.Dark, 2, 2, 0, new(21, -97, z), new(13, -96, z));
        // The carrier's top is at -102, which is where BoxAt puts the box.
        c.Block(Material.Iron.Lit(0.3f), new(28, -101, 8), new(20, 2, 11), 0.6f);
        // The chain-wheel, a crank, and a bare axle.
        c.Ring(Brass, new(0, -36, 4.6f), 8, 1.2f);
        using (c.At(0, -36, 4.6f))
            c.Cut(Brass.Lit(-0.1f), Cog(5, 3, 7.4f, 0.1f), 1.2f, 0.3f);
        // This crank ends at 10, -23 in a bare axle, and PedalAt names that spot. The other ends
        // at -10, -49, just opposite across the axle at -36, and has its pedal.
        c.Rod(Steel, 1.5f, 1.3f, 0, new(0, -36, 7), new(10, -23, 8));
        c.Rod(Steel.Lit(0.2f), 0.9f, 0.9f, 0, new(10, -23, 8), new(10, -23, 15));
        c.Rod(Steel, 1.5f, 1.3f, 0, new(0, -36, -7), new(-10, -49, -8));
        c.Block(Makings.Dark, new(-10, -49, -13), new(11, 3.4f, 8), 0.9f);
        // Two empty places on the tube: one for a battery, one for a regulator. Cables know the way.
        using (c.At(-4, -68, 3))
        {
            c.Rod(Material.Iron.Lit(0.3f), 3.6f, 3.6f, 0, new(-8, -2, 1), new(4, -2.8f, 1));
            c.Rod(Material.Iron, 2.9f, 2.9f, 0, new(-7, -2, 3.4f), new(3, -2.8f, 3.4f));
        }
        using (c.At(11, -70, 4))
        {
            // The empty ring lies at 11, -70, the same x and y as RegulatorAt, so the regulator
            // covers it once fitted.
            c.Ring(Material.Iron.Lit(0.3f), default, 4.4f, 1.2f);
            c.Ball(Material.Iron, default, new Vector3(3.6f, 3.6f, 1));
        }
        c.Bend(Glaze(Mustard), 0.6f, 0.6f, 0, new(0, -71, 5), new(5, -78, 7), new(16, -80, 8), new(24, -92, 9), new(26, -100, 9));
    });

    /// <summary>Where things belong on the bicycle.</summary>
    public static readonly Vector3 BoxAt = new(28, -102, 8), BatteryAt = new(-6, -70, 9), RegulatorAt = new(11, -70, 7), PedalAt = new(10, -23, 14);

    /// <summary>Somebody likes it warm.</summary>
    public static Sculpture FirewoodBox { get; } = new(c =>
    {
        c.Case(Boards.Lit(0.1f), new(0, -18, 0), new(66, 36, 40), 3);
        // Five logs below and four above, 9 higher and shifted by 6, half the spacing, so they
        // rest in the hollows. The remainder gives each log a turn between -10 and 8 degrees, the
        // same at each drawing.
        for (var i = 0; i < 9; i++)
            using (c.At(i % 5 * 12 - 25 + i / 5 * 6, -33 - i / 5 * 9, 2, i * 9 % 20 - 10, 90))
            {
                c.Turned(HutFinds.Bark.Lit(i % 3 * 0.08f), "M0 -20L6 -20L5.8 18L0 18Z", 0.6f);
                // A thin, paler disc on the log's upper end. The 90 degrees of nod above lay the
                // log along z, so that its sawn end can be seen.
                c.Turned(new(new(228, 182, 122), Grain.Wood, 1, 0.5f), "M0 -20.8L5.2 -20.8L5.2 -20L0 -20Z", 0.2f);
            }
    });
}
