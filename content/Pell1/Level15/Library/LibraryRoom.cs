/*
 * Builds, lights and paints the captain's library, with everything that can change in it as a
 * separate part. Build places the architecture and the furniture, Light and Air add the lamplight,
 * and the static properties fetch finished paintings by name. Aboard puts a thing into the room
 * itself, while Apart keeps it as a named part; both go through Leaning, which tilts it with the
 * ship. Names in Build and in the properties have to match, and the states of one object share one
 * position.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>The captain's library. It leans with the ship, books and all; only the lamp hangs straight.</summary>
internal sealed class LibraryRoom() : WideSet(centimetre: 3.4f, above: 7, far: 620)
{
    /// <summary>
    /// Degrees of roll that Leaning gives to everything aboard.
    /// </summary>
    public const float Lean = -4;

    /// <summary>
    /// The room in cross-section, with y growing downwards: walls stand 264 either side of the
    /// middle and rise to Springing, where an elliptical vault begins that ends at Crown. HalfAt,
    /// Shell and Rib all reckon from these.
    /// </summary>
    private const float Floor = 100, Back = -110, Half = 264, Springing = -46, Crown = -168;

    /// <summary>
    /// Middle of the stern window. BookWall doesn't read it, but leaves x = 4 to 120 free, which is
    /// 58 either side of 62.
    /// </summary>
    private static readonly Vector2 Window = new(62, -88);

    private static readonly Material Wood = LibraryFurniture.Wood, Gold = LibraryThings.Gold, Leather = LibraryThings.RedLeather;

    /// <summary>
    /// Has to come before the paintings, since static initialisers run in order and all of them
    /// call it.
    /// </summary>
    private static readonly LibraryRoom View = new();
    public static Painting Ground { get; } = View.Background("captains-library");
    public static Painting Boots { get; } = View.Part("boots-between-atlases");
    public static Painting AtlasesFallen { get; } = View.Part("atlases-fallen");
    public static Painting Globe { get; } = View.Part("northern-half");
    public static Painting GlobeOpen { get; } = View.Part("globe-open");
    /// <summary>
    /// The whole room once more, without the object that Build registers under this name. That is
    /// why the stand goes through Named instead of Aboard.
    /// </summary>
    public static Painting WithoutMusicStand { get; } = View.Background("library-without-music-stand", without: "music-stand");
    public static Painting Songbook { get; } = View.Part("songbook-on-its-stand");
    public static Painting Bottle { get; } = View.Part("bottle-on-its-bracket");
    public static Painting CabinetShut { get; } = View.Part("cabinet-shut");
    public static Painting TinLid { get; } = View.Part("lid-on-the-tea-shelf");
    public static Painting LogShut { get; } = View.Part("log-shut");
    public static Painting LogOpen { get; } = View.Part("log-open");
    public static Painting ChartOnTheFlap { get; } = View.Part("chart-on-the-flap");
    public static Painting CabinetOpen { get; } = View.Part("cabinet-open");
    public static Painting ChestShut { get; } = View.Part("chest-shut");
    public static Painting ChestOpen { get; } = View.Part("chest-open");
    public static Painting IronDoor { get; } = View.Part("iron-door");
    public static Painting IronDoorOpen { get; } = View.Part("iron-door-open");

    protected override Finish Finish { get; } = new(new SKColor(18, 34, 66), Contrast: 0.08f, Bloom: 0.55f, Corners: 0.34f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(180, 178, 212), new(164, 154, 180));
        s.LightAll(new(255, 226, 190), 0.35f);
        // Plain numbers, not worked out from where Build hangs the lamp. If it moves, these and
        // the glows in Air must be changed by hand.
        s.Lamp(1010, 300, 330, new(255, 214, 146), 2f, reach: 440, size: 70);
        s.Lamp(1150, 290, 130, new(120, 170, 255), 0.6f, reach: 260, size: 120);
        s.OnBack(p => p.Fill(Whole, new(34, 26, 36)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 16;
        // Shell, BookWall and SternWindow are modelled in the room's own coordinates, so they need
        // no position. The door after them starts from its own foot and does.
        Aboard(set, new(Shell));
        Aboard(set, new(BookWall));
        Aboard(set, new(SternWindow));
        Aboard(set, new(DeckDoor), -212, Floor, Back + 4);
        Aboard(set, LibraryFurniture.AtlasShelf, -138, 24, Back + 14);
        // The middle board of the atlas shelf: 24 - 42 = -18.
        Apart(set, "boots-between-atlases", DivingThings.Boots, -138, -18, Back + 18, scale: 1.25f);
        // One book with the size and colour of the shelf's outer left atlas, rolled by 78 degrees
        // until it nearly lies flat.
        Apart(set, "atlases-fallen", new(c =>
        {
            using (c.At(-2, 0, 3, roll: 78))
                c.Block(new(new(58, 92, 96), Grain.Leather), new(-3, -15, 0), new(5.6f, 30, 18), 0.9f);
        }), -138, -18, Back + 18);
        // The body and its three parts are modelled round one origin, so these four positions must
        // stay equal. The chart lies on the flap and makes sense only with the open cabinet.
        Aboard(set, LibraryFurniture.Cabinet, -28, Floor, Back + 28);
        Apart(set, "cabinet-shut", LibraryFurniture.CabinetFront, -28, Floor, Back + 28);
        Apart(set, "cabinet-open", LibraryFurniture.CabinetFlap, -28, Floor, Back + 28);
        Apart(set, "chart-on-the-flap", LibraryFurniture.ChartOnTheFlap, -28, Floor, Back + 28);
        // A small bracket with its upper face at y = -56, the height given to lighthouse, shell
        // and bottle. BookWall ends its lowest row at x = -58 to leave room for it.
        Aboard(set, new(c =>
        {
            c.Block(Wood, new(0, 1.5f, 0), new(58, 3, 22), 0.9f);
            foreach (var side in new[] { -1, 1 })
                c.Bend(Gold, 1, 0.8f, 0, new(side * 22, 3, 8), new(side * 22, 11, 4), new(side * 22, 15, -9));
        }), -28, -56, Back + 18);
        Aboard(set, Finds.Lighthouse, -5, -56, Back + 20, turn: -10, scale: 0.6f);
        Aboard(set, Finds.Shell, -52, -56, Back + 24, turn: 30, scale: 0.5f);
        Apart(set, "bottle-on-its-bracket", LibraryThings.ShipInABottle, -26, -56, Back + 18, scale: 1.25f);
        Aboard(set, LibraryFurniture.Desk, 128, Floor, Back + 28);
        Aboard(set, LibraryFurniture.TeaShelf, 131, -14, Back + 16);
        Apart(set, "lid-on-the-tea-shelf", LibraryFurniture.TinLid, 131, -14, Back + 16);
        Aboard(set, new(IronFrame), 212, Floor, Back + 3);
        Apart(set, "iron-door", LibraryFurniture.IronDoor, 212, Floor, Back + 7);
        // The inner step brings the door's left edge to the origin, the outer one turns it there
        // and puts it back. The door therefore swings on its hinges at x = -38 and not about its
        // middle.
        Apart(set, "iron-door-open", new(c =>
        {
            using (c.At(-38, 0, 0, turn: -100))
            using (c.At(38, 0, 0))
                c.Put(LibraryFurniture.IronDoor);
        }), 212, Floor, Back + 7);
        Aboard(set, LibraryFurniture.Cage, -88, -62, -20);
        Aboard(set, LibraryFurniture.Lectern, 62, Floor, -46, turn: -6);
        Apart(set, "log-shut", LibraryFurniture.LogOnTheLectern(isOpen: false), 62, Floor, -46, turn: -6);
        Apart(set, "log-open", LibraryFurniture.LogOnTheLectern(isOpen: true), 62, Floor, -46, turn: -6);
        set.Named("music-stand", Leaning(LibraryFurniture.MusicStand, -84, Floor, -34, 10, 1), 0, 0, 0);
        // The stand's position and turn, with the nod of its desk repeated inside, so that the
        // book lies flat against it.
        Apart(set, "songbook-on-its-stand", new(c =>
        {
            using (c.At(0, -97, 6, nod: -14))
                c.Put(LibraryThings.Songbook);
        }), -84, Floor, -34, turn: 10);
        Aboard(set, LibraryFurniture.GlobeStand, -140, Floor, 14);
        Apart(set, "northern-half", LibraryFurniture.GlobeNorth, -140, Floor, 14);
        Apart(set, "globe-open", LibraryFurniture.GlobeNorthOpen, -140, Floor, 14);
        Aboard(set, LibraryFurniture.SlipperChest.Body, 74, Floor, 50, turn: -10, scale: 0.8f);
        Apart(set, "chest-shut", LibraryFurniture.SlipperChest.Shut, 74, Floor, 50, turn: -10, scale: 0.8f);
        Apart(set, "chest-open", LibraryFurniture.SlipperChest.Open, 74, Floor, 50, turn: -10, scale: 0.8f);
        // Three pairs by the deck door, each 0.14 smaller than the last: 1.1, 0.96 and 0.82.
        foreach (var (i, colour) in new SKColor[] { new(196, 84, 70), new(88, 130, 140), new(214, 170, 90) }.Index())
            Aboard(set, LibraryFurniture.Slippers(colour, 1.1f - i * 0.14f), -232 + i * 27, Floor, -62 + i * 3);
        Aboard(set, LibraryFurniture.Armchair, 202, Floor, 84, turn: -30);
        // Put directly and not through Aboard, so it alone escapes the lean and hangs straight.
        set.Put(LibraryFurniture.Lamp, 16, -92, 20);
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            using var cone = Paths.Polygon(new(930, 220), new(1100, 220), new(1500, 980), new(560, 980));
            p.SoftFill(cone, new SKColor(255, 220, 150).Fade(0.14f), 34);
            p.Glow(1014, 232, 210, new(255, 226, 160), 0.5f);
            p.Glow(1014, 180, 250, new(90, 230, 150), 0.22f);
        });
        s.Motes(new SKRect(640, 240, 1400, 900), 40, new(255, 226, 170));
    }

    /// <summary>
    /// The position goes into Leaning and the set gets zeros. Were it given to the set instead,
    /// each thing would tilt about its own foot.
    /// </summary>
    private static void Aboard(Set set, Sculpture thing, float x = 0, float y = 0, float z = 0, float turn = 0, float scale = 1) => set.Put(Leaning(thing, x, y, z, turn, scale), 0, 0, 0);

    private static void Apart(Set set, string name, Sculpture thing, float x, float y, float z, float turn = 0, float scale = 1) =>
        set.Apart(name, Leaning(thing, x, y, z, turn, scale), 0, 0, 0);

    /// <summary>
    /// The roll is outermost and turns about the room's origin, so walls, floor and furniture tilt
    /// as one body and keep touching. At 4 degrees, a wall 264 cm from the middle rises or sinks by
    /// about 18 cm, and a thing placed without this would stand clear of the floor or in it.
    /// </summary>
    private static Sculpture Leaning(Sculpture thing, float x, float y, float z, float turn, float scale) => new(c =>
    {
        using (c.At(0, 0, 0, roll: Lean))
        using (c.At(x, y, z, turn, scale: scale))
            c.Put(thing);
    });

    /// <summary>Half of the room's width at a height.</summary>
    private static float HalfAt(float y)
    {
        // How far up the vault y lies: 0 at Springing, 1 at Crown. Below that range the walls are
        // upright and the full half counts; above it nothing is left. At y = -119 it is 73 / 122 =
        // 0.6, and the half width is about 264 * 0.8 = 211.
        var up = (Springing - y) / (Springing - Crown);
        return up <= 0 ? Half : up >= 1 ? 0 : Half * MathF.Sqrt(1 - up * up);
    }

    /// <summary>Felt on the boards, leather on the walls, and beams like the ribs of a boat that lies keel up.</summary>
    private static void Shell(Clay c)
    {
        for (var i = 0; i < 15; i++)
            c.Block(Wood.Lit(i * 5 % 4 * 0.05f - 0.2f) with { IsMatt = true }, new((i - 7) * 42, Floor + 2, 70), new(41.6f, 4, 380), 0.5f);
        var felt = LibraryThings.Felt with { IsMatt = true };
        // Three layers, each smaller and slightly higher than the one below, so the lower ones
        // show as borders.
        c.Block(felt.Lit(-0.12f), new(-10, Floor - 0.4f, 66), new(300, 1.6f, 190), 0.8f);
        c.Block(Cloth(new(150, 52, 50)), new(-10, Floor - 1, 66), new(282, 1.4f, 174), 0.8f);
        c.Block(felt, new(-10, Floor - 1.6f, 66), new(272, 1.4f, 164), 0.8f);
        // A compass rose laid flat on the carpet: long and short points take turns every 45
        // degrees, each drawn upright and tipped by 90.
        for (var i = 0; i < 8; i++)
            using (c.At(-10, Floor - 2, 66, i * 45, 90))
                c.Cut(Cloth(i % 2 == 0 ? new(220, 186, 116) : new(170, 74, 66)), i % 2 == 0 ? "M0 0L-8 -18L0 -64L8 -18Z" : "M0 0L-6 -14L0 -42L6 -14Z", 1.2f, 0.2f);
        c.Block(Leather.Lit(-0.2f), new(0, -40, Back - 3), new(Half * 2 + 20, 300, 4), 0.4f);
        for (var row = 0; row < 8; row++)                                                                      // quilted, like the inside of a jewel case
            for (var i = 0; i < 12; i++)
                c.Ball(Gold, new(i * 17 - 92 + row % 2 * 8.5f, Floor - 14 - row * 17, Back - 0.6f), new Vector3(1.4f, 1.4f, 0.9f));
        foreach (var side in new[] { -1, 1 })
            c.Block(Leather.Lit(-0.16f), new(side * (Half + 4), 30, 70), new(8, 160, 380), 0.4f);
        const int planks = 17;
        for (var i = 0; i < planks; i++)
        {
            // The half step centres each plank in its share of the arch. With 17 planks the ninth
            // stands exactly at the crown, where the cosine is 0 and the roll comes out as 0.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.PI / planks);
            var (x, y) = (-cos * (Half + 4), Springing - sin * (Springing - Crown + 4));
            // The slope of the ellipse at this point, in degrees, lays the plank along the vault.
            // The first one stands almost upright, at about -79. Near the crown the middles are
            // some 50 cm apart, so planks of 62 overlap and leave no slit.
            var tangent = MathF.Atan2(-cos * (Springing - Crown), sin * Half) * 180 / MathF.PI;
            using (c.At(x, y, 70, roll: tangent))
                c.Block(Wood.Lit(i % 2 * 0.08f - 0.06f), default, new(62, 5, 380), 0.5f);
        }
        foreach (var z in new[] { Back + 8, 34 })
            Rib(c, z);
    }

    private static void Rib(Clay c, float z)
    {
        // Twenty-one points from wall to wall, both ends included, 3 cm inside the vault so that
        // the rib stands out from the planks. The floor points added below turn the arch into a
        // frame with legs.
        var arch = Enumerable.Range(0, 21).Select(i => MathF.SinCos(i * MathF.PI / 20)).Select(at => new Vector3(-at.Cos * (Half - 3), Springing - at.Sin * (Springing - Crown - 3), z));
        c.Rod(Wood.Lit(-0.04f), 7, 7, 0, [new(-Half + 3, Floor, z), .. arch, new(Half - 3, Floor, z)]);
        for (var i = 1; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 12);
            c.Ball(Gold, new(-cos * (Half - 8), Springing - sin * (Springing - Crown - 9), z + 6), new Vector3(2, 2, 1.4f));
        }
    }

    /// <summary>
    /// The same cloth as in Makings, but matt; inside this class the short name means this one.
    /// </summary>
    private static Material Cloth(SKColor colour) => Makings.Cloth(colour) with { IsMatt = true };

    /// <summary>Rows of books up into the arch, around a window.</summary>
    private static void BookWall(Clay c)
    {
        foreach (var (row, foot) in new[] { -58f, -92, -125 }.Index())
        {
            // The width is measured 27 cm above the foot, about where the tallest books end, since
            // the arch is narrower there than at the board. For the top row that gives 124.7, so
            // to the right of the window there is room for a single thin book.
            var reach = HalfAt(foot - 27) - 6;
            // The lowest row stops at 172, before the doors, and at 58 near the middle, beside the
            // bracket. The higher rows run on to the arch and up to the window's post.
            var (doors, near) = (row == 0 ? 172f : reach, row == 0 ? 58f : 1);
            var edge = row == 0 ? 172 : HalfAt(foot) - 3;
            // Two boards, from the left edge to 4 and from 120 to the right edge, with the window
            // between them.
            c.Block(Wood, new((4 - edge) / 2, foot + 1.4f, Back + 8), new(edge + 4, 2.8f, 20), 0.7f);
            c.Block(Wood, new((120 + edge) / 2, foot + 1.4f, Back + 8), new(edge - 120, 2.8f, 20), 0.7f);
            LibraryFurniture.Books(c, -MathF.Min(reach, doors), -near, foot, Back + 8, 28, row * 3);
            LibraryFurniture.Books(c, 121, MathF.Min(reach, doors), foot, Back + 8, 28, row * 5 + 2);
        }
        // The posts beside the window, at 4 and 120, are short and hang between -148 and -56. The
        // others reach down to the floor.
        foreach (var x in new[] { -174f, -101, 4, 120, 172 })
            c.Block(Wood, new(x, x is 4 or 120 ? -102 : (x > -150 && x < 160 ? 20 : 4), Back + 8), new(4, x is 4 or 120 ? 92 : 190, 21), 0.8f);
    }

    /// <summary>Round, as large as a table, and full of rain.</summary>
    private static void SternWindow(Clay c)
    {
        // It goes into the path text below, which is formatted in the current culture. A whole
        // number is the same everywhere, but a fraction might be written with a comma.
        const float radius = 51;
        using var there = c.At(Window.X, Window.Y, Back + 6);
        // A turned shape has an upright axis; the nod makes the disc face the room.
        using (c.At(0, 0, 0, nod: 90))
            c.Turned(new(new(42, 66, 108), Grain.None, 1, 0, 0.4f) { Glow = 0.3f }, $"M0 4L{radius} 4L{radius} 0L0 0Z", 0.1f);
        foreach (var (x, y, wide) in new[] { (-20f, 30f, 26f), (12, 34, 30), (30, 26, 16), (-4, 40, 24) })
            c.Ball(new(new(24, 40, 70), Grain.None), new(x, y, 2), new Vector3(wide * 0.7f, 9, 2));
        c.Rod(new(new(210, 226, 255), Grain.None) { Glow = 1 }, 0.9f, 0.4f, 0, new(24, -40, 2), new(18, -26, 2), new(25, -20, 2), new(16, -4, 2), new(21, 2, 2), new(15, 16, 2));
        var dice = new Dice(new SKRect(3, 1, 4, 1));
        for (var i = 0; i < 46; i++)
        {
            // The square root spreads the drops evenly over the disc. Without it they would crowd
            // in the middle, as a ring twice as far out has twice the area to fill. The 46 keeps
            // their lower ends within the glass.
            var (turn, far) = (dice.Between(0, MathF.Tau), MathF.Sqrt(dice.Between(0, 1)) * 46);
            var (x, y, length) = (MathF.Sin(turn) * far, MathF.Cos(turn) * far, dice.Between(2, 7));
            c.Rod(new(new(150, 186, 226), Grain.None) { Glow = 0.4f }, 0.3f, 0.5f, 0, new(x, y - length, 2.4f), new(x + length * 0.1f, y, 2.4f));
        }
        c.Ring(Gold, new(0, 0, 4), radius + 3, 4.6f);
        c.Rod(Gold, 1.7f, 1.7f, 0, new(-radius, 0, 4), new(radius, 0, 4));
        c.Rod(Gold, 1.7f, 1.7f, 0, new(0, -radius, 4), new(0, radius, 4));
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            c.Ball(Gold.Lit(0.1f), new(sin * (radius + 3), cos * (radius + 3), 8.4f), new Vector3(1.8f, 1.8f, 1));
        }
    }

    /// <summary>Padded, so that it can't be slammed.</summary>
    private static void DeckDoor(Clay c)
    {
        c.Block(Wood, new(0, -92, 0), new(78, 186, 7), 2);
        c.Block(Cloth(new(78, 116, 118)), new(0, -90, 3), new(64, 176, 5), 3);
        // Rows 4 and 5, at heights of 100 and 121 cm, are left out because the round window sits
        // there, at 112.
        for (var row = 0; row < 8; row++)
            for (var i = 0; i < 3; i++)
                if (row is < 4 or > 5)
                    c.Ball(Gold, new(i * 21 - 21, -16 - row * 21, 6), 1.5f);
        using (c.At(0, -112, 5))
        {
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(new(new(46, 70, 112), Grain.None, 1, 0, 0.5f) { Glow = 0.2f }, "M0 1L15 1L15 -1L0 -1Z", 0.1f);
            c.Ring(Gold, new(0, 0, 1), 15, 2.4f);
        }
        c.Ball(Gold, new(26, -78, 8), 3);
    }

    /// <summary>Behind the iron door a stair leads down into the dark.</summary>
    private static void IronFrame(Clay c)
    {
        var iron = new Material(new(86, 96, 108), Grain.Metal, 1, 0.8f, 0.2f);
        c.Block(new(new(20, 34, 42), Grain.None), new(0, -94, 1), new(78, 186, 1), 0.2f);
        // The stair is flat: each step is drawn 9 cm higher, 6 narrower and darker, which reads as
        // distance. The colours are cast to bytes and would wrap round below zero; six steps end
        // at 29, 56 and 63, and a tenth would be too many.
        for (var i = 0; i < 6; i++)                                                                            // down, with felt on each step
            c.Block(new(new((byte)(74 - i * 9), (byte)(116 - i * 12), (byte)(118 - i * 11)), Grain.None) { Glow = 0.1f }, new(0, -5 - i * 9, 2), new(72 - i * 6, 4.6f, 1), 0.4f);
        // Two handrails lean towards each other, from 35 cm to 17 either side of the middle, to
        // match the narrowing steps.
        foreach (var side in new[] { -1, 1 })
            c.Rod(Gold.Lit(-0.2f), 1.4f, 0.8f, 0, new(side * 35, -40, 3), new(side * 17, -76, 2));
        // The posts are 8 wide round 42, so their inner edges are at 38, exactly half the width of
        // the iron door.
        foreach (var side in new[] { -1, 1 })
            c.Block(iron, new(side * 42, -96, 3), new(8, 194, 9), 1.4f);
        c.Block(iron, new(0, -192, 3), new(92, 8, 9), 1.4f);
    }
}
