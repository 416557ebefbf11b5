/*
 * Models and paints the ticket hall, and gives the scene its pictures and the rectangles where
 * things lie on the screen. One static view feeds the paintings: Light sets the lamps and paints
 * the glass vault on the backdrop, Build places the sculpted hall and its loose pieces, and Air
 * lays sunbeams and dust over it. Curve gives the outline of the vault to the painted glass as
 * well as to the sculpted wall and ribs, and the Arches table gives the openings to the walls,
 * their wreaths and the recesses behind them. The duck and the reed shadows are flat cutouts,
 * drawn without the view.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>A vault of glass bricks below a marsh. Green day falls through it, and the shadows of reeds; butter-yellow arches wait for travellers.</summary>
internal sealed class TicketHallRoom() : WideSet(Centimetre, above: 0, Far)
{
    /// <summary>
    /// Y grows downwards, so heights are subtracted from Floor. Z grows towards the viewer: Back is
    /// the wall with the arches, and Near is where the painted vault ends.
    /// </summary>
    private const float Centimetre = 2.4f, Far = 600, Floor = 140, Back = -184, Near = 380;

    /// <summary>The vault: half its width, where it begins, and how much higher its middle is. Heights are above the floor.</summary>
    private const float Half = 424, Spring = 128, Rise = 148;

    /// <summary>The middle of each arch, half its width, and where it begins to be round.</summary>
    private static readonly (float X, float Half, float Spring)[] Arches = [(-362, 38, 118), (-98, 64, 122), (38, 50, 122), (196, 32, 126), (316, 68, 106)];

    /// <summary>
    /// Made from the same Centimetre, Above and Far as the base constructor gets. They have to
    /// agree, or the painted vault would no longer meet the sculpted wall.
    /// </summary>
    private static StageLens Lens => new(Centimetre, Above: 0, Far);

    /// <summary>
    /// Stands below Arches and above the paintings on purpose: static members are initialised in
    /// the order of the text, and the paintings need a view that exists.
    /// </summary>
    private static readonly TicketHallRoom View = new();
    public static Painting Ground { get; } = View.Background("ticket-hall");
    public static Painting Poster { get; } = View.Part("poster-in-the-hall");
    public static Painting Lattice { get; } = View.Part("lattice-shut");
    public static Painting FoldedLattice { get; } = View.Part("lattice-folded");
    public static Painting Shutter { get; } = View.Part("office-shutter");
    public static Painting Frog { get; } = View.Part("frog-who-waits");
    public static Painting FrogCroaks { get; } = View.Part("frog-who-croaks");
    public static Painting Coat { get; } = View.Detail("forgotten-coat");
    public static Painting Scales { get; } = View.Detail("scales-in-the-hall");
    public static Painting BroomDoor { get; } = View.Part("cleaners-cupboard");
    public static Painting BroomDoorOpen { get; } = View.Part("cleaners-cupboard-open");

    /// <summary>Where the whole close-up of the fares would lie.</summary>
    public static readonly SKRectI FaresAt = SKRectI.Create(361, 468, 201, 137);

    /// <summary>The same for the ticket office.</summary>
    public static readonly SKRectI OfficeAt = SKRectI.Create(656, 470, 250, 171);

    /// <summary>
    /// StairsAt serves twice, as the way down in the scene and as the anchor of the pink glow in
    /// Air, so moving it moves both.
    /// </summary>
    public static readonly SKRectI StairsAt = SKRectI.Create(1420, 470, 250, 326), WayBackAt = SKRectI.Create(232, 510, 140, 290), GrilleAt = SKRectI.Create(940, 480, 178, 320), ClockAt = SKRectI.Create(985, 290, 130, 130);

    protected override Finish Finish { get; } = new(new SKColor(16, 48, 62), Contrast: 0.22f, Bloom: 0.6f, Corners: 0.34f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(150, 166, 132), new(116, 128, 116));
        s.Lamp(860, 60, 420, new(244, 255, 176), 1.25f, reach: 1500, size: 260);
        // The pink lamp hangs at z -260, behind the wall at -184 and within the bounds of
        // StairsAt, so its light comes up out of the stairwell.
        s.Lamp(1560, 560, -260, new(255, 132, 164), 1.3f, reach: 460, size: 60);
        s.OnBack(p =>
        {
            // The vault goes first and covers the whole backdrop; the outline of the back wall is
            // then filled over its far end. The other way round, glass would cover the wall.
            Vault(p);
            using var wall = OnVault(Back);
            p.Fill(wall, new SKColor(92, 84, 58));
        });
    }

    /// <summary>
    /// Walks over the vault from left to right as share goes from 0 to 1. Share 0 gives (-424, 12),
    /// 0.5 the crown at (0, -136), and 1 gives (424, 12). Share is not clamped, so callers keep it
    /// within that range.
    /// </summary>
    private static Vector2 Curve(float share)
    {
        var (sin, cos) = MathF.SinCos(share * MathF.PI);
        return new(-cos * Half, Floor - Spring - sin * Rise);
    }

    /// <summary>
    /// The outline of the hall at depth z, as seen on the screen: one corner on the floor, 41
    /// points over the vault, the other corner. Dividing by 40 makes the last point land exactly on
    /// share 1. The caller owns the path and disposes of it.
    /// </summary>
    private static SKPath OnVault(float z) => Paths.Polygon([Lens.Seen(-Half, Floor, z), .. Enumerable.Range(0, 41).Select(i => Curve(i / 40f)).Select(at => Lens.Seen(at.X, at.Y, z)), Lens.Seen(Half, Floor, z)]);

    /// <summary>Glass bricks, lit from above; over them stand reeds, and lean in the wind.</summary>
    private static void Vault(Painter p)
    {
        const int rows = 19, bricks = 34;
        // From -184 to 380 are 564, so each of the 19 rows is about 29.7 deep.
        const float deep = (Near - Back) / rows;
        var dice = p.Dice(new(0, 0, 1920, 1080));
        // This dark ground is what shows through the gaps between the bricks, as their joints.
        p.Fill(new SKRect(0, 0, 1920, 1080), new SKColor(40, 72, 58));
        for (var row = 0; row < rows; row++)
            for (var i = 0; i < bricks; i++)
            {
                var (far, near) = (Back + row * deep + 1.6f, Back + (row + 1) * deep - 1.6f);
                var (from, to) = (Curve((i + 0.07f) / bricks), Curve((i + 0.93f) / bricks));
                using var brick = Paths.Polygon(Lens.Seen(from.X, from.Y, far), Lens.Seen(to.X, to.Y, far), Lens.Seen(to.X, to.Y, near), Lens.Seen(from.X, from.Y, near));
                var share = (i + 0.5f) / bricks;
                // A bell curve for the sunlight, strongest a little left of the crown: 1 at share
                // 0.42, about 0.37 at 0.22 or 0.62, and next to nothing at the far right. It mixes
                // the green of the glass with the pale yellow.
                var sun = MathF.Exp(-MathF.Pow((share - 0.42f) / 0.2f, 2));
                var glass = new SKColor(92, 168, 122).Mix(new(232, 246, 164), sun).Lit(dice.Between(-0.1f, 0.08f));
                p.Fill(brick, glass);
                p.Shining(brick, 0.95f);
                // The same four corners, drawn in to 60 percent around the middle of the bounds,
                // for the soft light inside the brick. Take(4) keeps to the corners, whatever else
                // the path lists.
                using var middle = Paths.Polygon([.. brick.Points.Take(4).Select(at => new SKPoint(brick.Bounds.MidX + (at.X - brick.Bounds.MidX) * 0.6f, brick.Bounds.MidY + (at.Y - brick.Bounds.MidY) * 0.6f))]);
                p.SoftFill(middle, glass.Lit(0.3f).Fade(0.7f), 3);
            }
        for (var i = 0; i < 84; i++)
        {
            // Shares stop at 0.06 and 0.94 because the tip multiplies the foot's height by 1.1. At
            // 0.06 the foot is at about -16, so that pushes it up and out of the vault; at share 0
            // it would be 12, and the reed would grow downwards.
            var (share, z) = (dice.Between(0.06f, 0.94f), dice.Between(Back, Near - 120));
            var foot = Curve(share);
            var (from, to) = (Lens.Seen(foot.X, foot.Y, z), Lens.Seen(foot.X * 1.04f + dice.Between(-14, 14), foot.Y * 1.1f, z + dice.Between(70, 150)));
            var lean = dice.Between(-26, 26);
            using var reed = Paths.Make(b =>
            {
                b.MoveTo(from);
                // The bend comes from shifting the control point sideways by lean; foot and tip
                // stay where they are.
                b.QuadTo(new((from.X + to.X) / 2 + lean, (from.Y + to.Y) / 2), to);
            });
            p.SoftLine(reed, new SKColor(22, 74, 56).Fade(0.62f), dice.Between(6, 13), 2);
            // A third of the 84 reeds, 28 of them, carry a head.
            if (i % 3 == 0)
            {
                using var head = Paths.Make(b =>
                {
                    // The head must lie on the bent stalk, not on the straight line between its
                    // ends. A quadratic curve strays by 2t(1 - t) of the lean: about 0.4 at 0.72
                    // of the way and about 0.15 at 0.92, hence the factors here.
                    b.MoveTo(from.X + (to.X - from.X) * 0.72f + lean * 0.4f, from.Y + (to.Y - from.Y) * 0.72f);
                    b.LineTo(from.X + (to.X - from.X) * 0.92f + lean * 0.14f, from.Y + (to.Y - from.Y) * 0.92f);
                });
                p.SoftLine(head, new SKColor(40, 62, 44).Fade(0.66f), 17, 3);
            }
        }
    }

    /// <summary>
    /// Shapes and Put pieces form the hall itself. Pieces set Apart or Named are fetched by the
    /// same names in the properties above, so a name has to change in both places. Pairs that
    /// replace each other, such as the two cupboard doors, the two lattices and the two frogs,
    /// share position and scale, so that nothing jumps when they are swapped.
    /// </summary>
    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Shape(Paving);
        set.Shape(Walls);
        set.Shape(Ribs);
        set.Shape(WayBack);
        set.Shape(Office);
        set.Shape(Shelves);
        set.Shape(Stairs);
        set.Shape(Brooms);
        set.Apart("cleaners-cupboard", HallClay.BroomDoor, Arches[3].X, Floor, Back + 6);
        set.Apart("cleaners-cupboard-open", HallClay.BroomDoorOpen, Arches[3].X, Floor, Back + 6);
        set.Apart("lattice-shut", HallClay.Lattice, Arches[4].X, Floor, Back + 10, scale: 0.9f);
        set.Apart("lattice-folded", HallClay.FoldedLattice, Arches[4].X, Floor, Back + 10, scale: 0.9f);
        // The shutter hangs above the counter: it starts 82 over the floor and fills the 40 that
        // are left below the spring of the arch at 122.
        set.Apart("office-shutter", new(c => HallClay.Shutter(c, Arches[1].Half, Arches[1].Spring - 82)), Arches[1].X, Floor - 82, Back + 8);
        set.Put(HallClay.Counter, Arches[1].X, Floor, Back + 14, scale: 0.9f);

        set.Put(FareBoard.Case, -270, Floor - 142, Back + 3, scale: 1.9f);
        // The poster lies 2 in front of its case, with the same scale and middle; at equal depth
        // the two would fight for the same pixels.
        set.Apart("poster-in-the-hall", FareBoard.Poster, -270, Floor - 142, Back + 5, scale: 1.9f);
        set.Put(Furniture.Bench, -244, Floor, Back + 32);
        set.Named("forgotten-coat", HallClay.Coat, -196, Floor - 136, Back + 14, -6, scale: 0.86f);
        set.Named("scales-in-the-hall", HallClay.Scales, 124, Floor, Back + 62, -12);
        set.Put(HallClay.NoonClock, 40, Floor - 276, -60);
        set.Apart("frog-who-waits", HallClay.Frog, -128, Floor, 112, -14, scale: 1.9f);
        set.Apart("frog-who-croaks", HallClay.FrogCroaks, -128, Floor, 112, -14, scale: 1.9f);
        set.Put(Finds.Suitcase, -72, Floor, 96, -20, scale: 1.3f);
        set.Shape(ReedInTheFloor);
    }

    private static void Paving(Clay c)
    {
        const float size = 62;
        // A chequered floor, whose top is level with Floor because each slab is 12 thick and sits
        // 6 lower. For negative i the remainder may be -1, but only 0 is asked for, so the pattern
        // runs on unbroken across the middle.
        for (var row = 0; row < 8; row++)
            for (var i = -8; i < 8; i++)
                c.Block(((row + i) % 2 == 0 ? HallClay.Milk.Lit(-0.12f) : HallClay.Reed.Lit(-0.04f)) with { IsMatt = true }, new((i + 0.5f) * size, Floor + 6, Back + (row + 0.5f) * size), new(size - 0.8f, 12, size - 0.8f), 1);
    }

    /// <summary>Tiles, with the arches cut out, and a wreath of long ones around each.</summary>
    private static void Walls(Clay c)
    {
        const float wide = 40, high = 20;
        for (var row = 0; row < 14; row++)
            for (var i = -11; i <= 11; i++)
            {
                // The middle of the tile, with up counted from the floor. Odd rows are shifted by
                // half a tile, as in a real wall.
                var (x, up) = ((i + row % 2 * 0.5f) * wide, (row + 0.5f) * high);
                // Leaves out tiles whose middle is outside the vault, less a margin of 4. In the
                // centre the limit is 128 + 148 - 4 = 272, so the top row at 270 just stays; at x
                // 420 it is about 144.
                if (MathF.Abs(x) > Half || up > Spring + Rise * MathF.Sqrt(MathF.Max(0, 1 - x * x / (Half * Half))) - 4)
                    continue;
                // A tile wholly inside the straight part of an arch would be cut away to nothing,
                // so it is not made at all. Those that only touch an arch are kept and trimmed
                // below.
                if (Arches.Any(arch => MathF.Abs(x - arch.X) + wide / 2 < arch.Half && up + high / 2 < arch.Spring))
                    continue;
                var tile = row == 3 ? HallClay.Milk : row < 3 ? HallClay.Reed : HallClay.Butter;
                // The remainder scatters seven shades without any dice. Adding 60 keeps the sum
                // positive, since i * 5 goes down to -55. Above row 5 the wall darkens by 0.035 a
                // row.
                c.Block(tile.Lit((i * 5 + row * 3 + 60) % 7 * 0.022f - 0.08f - MathF.Max(0, row - 5) * 0.035f), new(x, Floor - up, Back - 4), new(wide - 0.9f, high - 0.9f, 10), 1.4f);
                // Only tiles near an arch are cut, since cutting is needless elsewhere. The reach
                // of one tile's width and height around the opening is more than the half tile by
                // which a tile can stick into it.
                foreach (var arch in Arches)
                    if (MathF.Abs(x - arch.X) < arch.Half + wide && up < arch.Spring + arch.Half + high)
                        using (c.At(arch.X, Floor, Back))
                            c.Cut(tile, Opening(arch.Half, arch.Spring), 40, 0.1f, cut: true);
            }
        for (var i = 0; i < 44; i++)            // a wreath for the wall itself
        {
            // Each stone lies along the chord between two points of the vault and takes its roll
            // from that chord. The factor 0.972 and the 7 draw it inwards from the edge, and 0.975
            // of the length leaves a joint.
            var (from, to) = (Curve(i / 44f), Curve((i + 1) / 44f));
            using (c.At((from.X + to.X) / 2 * 0.972f, (from.Y + to.Y) / 2 + 7, Back + 1, roll: MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI))
                c.Block(HallClay.Reed.Lit(i % 2 * 0.08f - 0.02f), default, new(Vector2.Distance(from, to) * 0.975f, 17, 8), 1.6f);
        }
        foreach (var arch in Arches)
            using (c.At(arch.X, Floor, Back + 2))
                Wreath(c, arch.Half, arch.Spring);
        // The side walls up to the spring of the vault: five rows of 26 make 130, just over the
        // 128 needed. Here the tiles are slightly larger than their spacing, so no light shows
        // between them.
        foreach (var side in AnimalParts.Sides)
            for (var z = 0; z < 6; z++)
                for (var row = 0; row < 5; row++)
                    c.Block((row < 2 ? HallClay.Reed : HallClay.Butter).Lit((z * 3 + row * 5) % 5 * 0.02f - 0.08f),
                        new(side * (Half + 6), Floor - (row + 0.5f) * 26, Back + (z + 0.5f) * 60), new(12, 26.4f, 60.2f), 1.4f);
    }

    /// <summary>
    /// The outline of an arch as path data, with its foot in the middle at y 0. It begins 20 below
    /// the floor, so the cut leaves no sill, and its top is at spring + half: 186 for the office
    /// with 122 and 64.
    /// </summary>
    private static string Opening(float half, float spring)
    {
        // The usual factor for drawing a quarter circle with one cubic curve; two such quarters
        // make the round top.
        var bow = half * 0.5523f;
        // Path data needs a decimal point. Invariant formatting keeps a machine with another
        // culture from writing a comma.
        return FormattableString.Invariant($"M{-half} 20L{-half} {-spring}C{-half} {-spring - bow} {-bow} {-spring - half} 0 {-spring - half}C{bow} {-spring - half} {half} {-spring - bow} {half} {-spring}L{half} 20Z");
    }

    /// <summary>
    /// Draws around the current origin, which the caller has to put at the foot of the arch, on the
    /// floor.
    /// </summary>
    private static void Wreath(Clay c, float half, float spring)
    {
        // Rounded down, so a stone covers at least 15 of the inner curve: half 64 gives 13.4, thus
        // 13 stones. Index 6 is then exactly at the crown and gets the green.
        var stones = (int)(half * MathF.PI / 15);
        for (var i = 0; i < stones; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) / stones * MathF.PI);
            using (c.At(-cos * (half + 6), -spring - sin * (half + 6), 0, roll: (i + 0.5f) / stones * 180 - 90))
                c.Block(i == stones / 2 ? HallClay.Reed.Lit(0.1f) : HallClay.Milk.Lit(i % 2 * 0.05f - 0.04f), default, new((half + 6) * MathF.PI / stones - 0.6f, 14, 9), 1.6f);
        }
        // The straight sides below the round part: four stones each, stretched to fit, so for a
        // spring of 122 each is 30.5 less a joint of 0.6.
        foreach (var side in AnimalParts.Sides)
            for (var y = 0; y < 4; y++)
                c.Block(HallClay.Milk.Lit(y % 2 * 0.05f - 0.04f), new(side * (half + 6), -(y + 0.5f) * spring / 4, 0), new(14, spring / 4 - 0.6f, 9), 1.6f);
    }

    /// <summary>Iron, as green as the reeds; the farthest one frames the wall.</summary>
    private static void Ribs(Clay c)
    {
        foreach (var (z, thick) in new[] { (Back + 6, 9f), (-60, 6), (70, 6) })
        {
            // A rib is six rods of seven points. The last point of one is the first of the next,
            // for instance share 1/6 for parts 0 and 1, so the rods meet without a gap.
            for (var part = 0; part < 6; part++)
                c.Rod(HallClay.Pine.Lit(0.14f), thick, thick, 0, [.. Enumerable.Range(0, 7).Select(i => Curve((part + i / 6f) / 6)).Select(at => new Vector3(at.X, at.Y, z))]);
            foreach (var side in AnimalParts.Sides)
            {
                c.Rod(HallClay.Pine.Lit(0.1f), thick, thick, 0, new(side * Half, Floor, z), new(side * Half, Floor - Spring, z));
                // The ball is 1.4 times as thick as the iron and covers the joint between post and
                // curve.
                c.Ball(Makings.Brass, new(side * Half, Floor - Spring, z), thick * 1.4f);
            }
        }
    }

    /// <summary>
    /// Builds the niche behind an arch: a back wall, two sides and a ceiling, but no floor. The
    /// number is an index into Arches, so the order of that table must hold: way back, office, lost
    /// things, brooms, stairs. The sides begin 1 beyond the opening, so their edges stay hidden
    /// behind the wall.
    /// </summary>
    private static void Recess(Clay c, int arch, float deep, Material wall)
    {
        var (x, half, spring) = Arches[arch];
        c.Block(wall, new(x, Floor - (spring + half) / 2, Back - deep - 4), new(half * 2 + 30, spring + half + 30, 6), 1);
        foreach (var side in AnimalParts.Sides)
            c.Block(wall.Lit(0.06f), new(x + side * (half + 6), Floor - (spring + half) / 2, Back - deep / 2 - 6), new(10, spring + half + 20, deep), 1);
        c.Block(wall.Lit(-0.1f), new(x, Floor - spring - half - 8, Back - deep / 2 - 6), new(half * 2, 10, deep), 1);
    }

    /// <summary>Up to the pump house, where it drips.</summary>
    private static void WayBack(Clay c)
    {
        Recess(c, 0, 130, HallClay.Night.Lit(0.12f));
        // Steps rise 15 and go back 15, but the blocks are 18 each way, so they overlap. The last
        // one lies 115 behind the wall, within the recess of 130.
        for (var i = 0; i < 8; i++)
            c.Block(HallClay.Milk.Lit(-0.1f - i * 0.03f), new(Arches[0].X, Floor - i * 15 - 6, Back - 10 - i * 15), new(76, 18, 18), 1.4f);
    }

    private static void Brooms(Clay c)
    {
        Recess(c, 3, 34, HallClay.Reed.Lit(-0.3f));
        var x = Arches[3].X;
        c.Block(HallClay.Wood.Lit(0.1f), new(x, Floor - 84, Back - 22), new(64, 3, 20), 1);
        // Y is the height above the floor: 0 stands on it, and 85.6 just clears the top of the
        // shelf, which is 84 plus half its thickness of 3.
        foreach (var (thing, at, y, turn, size) in new (Sculpture, float, float, float, float)[] { (Finds.Broom, -16, 0, 10, 2), (Finds.Bucket, 12, 0, 12, 1.1f), (Finds.Soap, -14, 85.6f, 20, 0.8f), (Finds.RubberDuck, 14, 85.6f, -24, 0.8f) })
            using (c.At(x + at, Floor - y, Back - 14, turn, scale: size))
                c.Put(thing);
    }

    private static void Office(Clay c)
    {
        Recess(c, 1, 54, HallClay.Wood.Lit(-0.2f));
        // From here to the end of the method, positions count from the top of the desk, 90 above
        // the floor. The frames opened below lie inside this one.
        using var desk = c.At(Arches[1].X, Floor - 90, Back - 20);
        c.Block(HallClay.Wood, new(0, -46, -18), new(140, 4, 18), 1);
        // The same six colours in the same order as the rolls in the close-up of the office;
        // change them in both, or the view changes when the player steps nearer.
        foreach (var (i, colour) in new[] { HallClay.Signal, HallClay.Reed, HallClay.Butter, HallClay.Enamel, HallClay.Sea, Makings.Glaze(new(222, 132, 146)) }.Index())
            using (c.At(-50 + i * 20, -48, -16))
                c.Turned(colour, "M0 0L8 0L8 -12L0 -12Z", 1);
        using (c.At(40, 0, -4, -20, scale: 1))
            c.Put(Furniture.JointedLamp);
        // X is used twice, as place and as turn, so a thing farther from the middle is turned
        // farther: the rubber stamp stands at -38 and is turned by -38.
        foreach (var (thing, x, z) in new[] { (Finds.DeskBell, -4f, 8f), (Finds.Inkwell, 6, -8), (Finds.Apple, 22, 8), (Finds.RubberStamp, -38, 2) })
            using (c.At(x, 0, z, x))
                c.Put(thing);
        using (c.At(14, -24, -22, scale: 0.8f))
            c.Put(Orders.Of("sitting-dog", 17, 13, chalked: Chalked.No, isCrossed: true));
    }

    /// <summary>Behind a grille, by the light of a candle that somebody must have lost as well.</summary>
    private static void Shelves(Clay c)
    {
        Recess(c, 2, 50, HallClay.Wood.Lit(-0.3f));
        var x = Arches[2].X;
        Sculpture[][] rows = [[Finds.Suitcase, Finds.Boot, Finds.Globe], [Finds.Teddy, Finds.Lantern, Finds.TopHat, Finds.Drum], [Finds.Violin, Finds.Umbrella, Finds.Teapot], [Finds.Bowler, Finds.Owl]];
        foreach (var (row, things) in rows.Index())
        {
            // A board is 4 thick with its middle 8 above the floor in the lowest row, so its top
            // is at 10, which is where the things stand.
            c.Block(HallClay.Wood.Lit(0.1f), new(x, Floor - 8 - row * 42, Back - 26), new(114, 4, 44), 1);
            // The things share a width of 108 evenly: three stand at -36, 0 and 36. Each is scaled
            // to a height of 34, to fit below the next board, but never beyond 1.5 times: one 68
            // high is halved, while one 17 high stops at 1.5 instead of 2.
            foreach (var (i, thing) in things.Index())
                using (c.At(x + (i + 0.5f) * 108 / things.Length - 54, Floor - 10 - row * 42, Back - 18, i * 24 - 20, scale: MathF.Min(1.5f, 34 / thing.Bounds.Height)))
                    c.Put(thing);
        }
        using (c.At(x, Floor, Back + 4))
            HallClay.Grille(c, Arches[2].Half, Arches[2].Spring);
    }

    /// <summary>Down to the platform. Something pink glows there.</summary>
    private static void Stairs(Clay c)
    {
        var x = Arches[4].X;
        Recess(c, 4, 150, HallClay.Night);
        // Each step is 12 lower and 20 farther back than the last, and 21 deep to close the joint.
        // These lead below the floor, unlike those of the way back.
        for (var i = 0; i < 7; i++)
            c.Block(HallClay.Milk.Lit(-0.16f - i * 0.04f), new(x, Floor + 4 + i * 12, Back - 12 - i * 20), new(156, 12, 21), 1.4f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(Makings.Brass, 2, 2, 0, new(x + side * 58, Floor - 78, Back - 8), new(x + side * 58, Floor - 10, Back - 140));
            for (var i = 0; i < 4; i++)
                c.Block(HallClay.Milk.Lit(-0.2f), new(x + side * 67, Floor - 62 + i * 18, Back - 24 - i * 34), new(2, 14, 33), 1);
        }
        // The arrow hangs 2 in front of the recess's back wall, whose face is at Back - 151. A
        // deeper or shallower recess has to take the arrow along.
        c.Sign(new(new(255, 150, 184), Grain.None) { Glow = 0.5f }, "plain-arrow", new(x + 52, Floor - 96, Back - 149), 44, 2);
    }

    /// <summary>The marsh has sent somebody to look.</summary>
    private static void ReedInTheFloor(Clay c)
    {
        // Tiles, blades and stalk are placed from this one point on the floor, so the whole clump
        // moves with it.
        using var place = c.At(-236, Floor, 96);
        for (var i = 0; i < 6; i++)
            c.Block(HallClay.Milk.Lit(-0.2f - i % 2 * 0.06f), new(MathF.Sin(i * 1.1f) * 17, -2, MathF.Cos(i * 1.1f) * 12), new(17, 6, 13), 1.6f);
        foreach (var (i, (x, high, lean)) in new[] { (-6f, 92f, -20f), (7, 84, 24), (-2, 66, -34), (4, 58, 36), (0, 104, 8) }.Index())
        {
            using var blade = c.At(x, 0, i % 2 * 3 - 2, i * 34 - 60);
            // The foot of the blade is 6.8 wide and its tip lies at (lean, -high). The green rises
            // by 6 a blade and ends at 182, well within a byte.
            c.Cut(new(new(96, (byte)(158 + i * 6), 84), Grain.Cloth, 1, 0.5f),
                FormattableString.Invariant($"M-3.4 0C-4 {-high * 0.5f} {lean * 0.3f - 3} {-high * 0.8f} {lean} {-high}C{lean * 0.5f + 3} {-high * 0.7f} 4 {-high * 0.4f} 3.4 0Z"), 1.4f, 0.5f);
        }
        c.Bend(new(new(112, 164, 84), Grain.Cloth, 1, 0.5f), 1.5f, 0.5f, 0, new(1, 0, 0), new(3, -70, 2), new(14, -112, 3), new(30, -130, 3));        // it has grown against the glass, and bows
        // The head follows the upper part of the stalk above, so a new bend there needs new points
        // here.
        c.Bend(Makings.Hide.Lit(-0.1f), 3, 2.4f, 0, new(11, -104, 3), new(16, -115, 3), new(23, -124, 3));
    }

    /// <summary>A duck on the ceiling, as the hall sees her: a belly, and two large feet. Two steps.</summary>
    public static Painting[] Duck { get; } = [Step(0), Step(1)];

    /// <summary>
    /// Both steps share one body and differ in which foot is ahead. The number is also part of the
    /// name, so the two cutouts stay distinct.
    /// </summary>
    private static Painting Step(int step) => Cutout.Of($"duck-on-the-ceiling-{step}", 300, 190, p =>
    {
        var shade = new SKColor(16, 66, 52);
        using var body = Paths.Parse("M30 84C44 40 120 30 170 54C196 64 208 76 222 78C226 56 262 50 270 72L296 82L270 90C258 106 236 104 224 98C206 124 150 142 96 130C66 124 46 110 30 84Z");
        p.SoftFill(body, shade.Fade(0.56f), 5);
        // In step 0 the foot with side -1 is ahead, in step 1 the other. The foot ahead moves from
        // x 96 to 158 and is darker, so showing the two in turn makes her walk.
        foreach (var (side, isAhead) in new[] { (-1, step == 0), (1, step == 1) })
            using (p.At(isAhead ? 158 : 96, 92 + side * 30, 90 + side * 8, 1.3f))
            {
                using var foot = Paths.Parse("M0 16C-4 4 -10 -8 -25 -22C-16 -22 -10 -25 -7 -30C-3 -28 3 -28 7 -30C10 -25 16 -22 25 -22C10 -8 4 4 0 16Z");
                p.SoftFill(foot, shade.Lit(-0.3f).Fade(isAhead ? 0.9f : 0.72f), 1.4f);
            }
    }, brightness: 1);

    /// <summary>What the reeds above throw on the floor. It moves.</summary>
    public static Painting ReedShadows { get; } = Cutout.Of("shadows-of-reeds", 1500, 300, p =>
    {
        var dice = p.Dice(new(0, 0, 1500, 300));
        for (var clump = 0; clump < 9; clump++)
        {
            // The ranges keep the shadows on the canvas of 1500 by 300: the last clump begins at
            // 1250 at most, its farthest tip is at 1440, and a head reaches down to 288.
            var (x, y) = (90 + clump * 140 + dice.Between(-40, 40), dice.Between(24, 90));
            for (var i = 0; i < 6; i++)
            {
                var end = new SKPoint(x + 40 + i * 26 + dice.Between(-20, 20), y + dice.Between(90, 176));
                using var blade = Paths.Make(b =>
                {
                    b.MoveTo(x + i * 7, y);
                    // Out to the tip and back again along a second curve, which leaves a blade 13
                    // wide at the foot and pointed at the end.
                    b.QuadTo(x + i * 10 + 6, y + (end.Y - y) * 0.6f, end.X + 5, end.Y);
                    b.QuadTo(x + i * 10 + 20, y + (end.Y - y) * 0.5f, x + i * 7 + 13, y);
                    b.Close();
                });
                p.SoftFill(blade, new SKColor(8, 46, 40).Fade(0.3f), 3);
                // Of the six blades, numbers 1 and 4 bear a head, drawn around the tip.
                if (i % 3 == 1)
                {
                    using var head = Paths.Oval(Paths.Rect(end.X - 12, end.Y - 30, 26, 52));
                    p.SoftFill(head, new SKColor(8, 46, 40).Fade(0.3f), 4);
                }
            }
        }
    }, brightness: 1);

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            // Each beam is a slanted shape from y 40 down to 1010: top and wide give its upper
            // edge, foot and reach its lower one.
            foreach (var (top, wide, foot, reach) in new[] { (640f, 150f, 470f, 250f), (840, 120, 860, 300), (1010, 90, 1210, 210) })
            {
                using var shaft = Paths.Polygon(new(top, 40), new(top + wide, 40), new(foot + reach, 1010), new(foot, 1010));
                p.SoftFill(shaft, new SKColor(240, 255, 176).Fade(0.075f), 26);
            }
            // The pools of light belong to the beams above: their middles at 600, 1010 and 1330
            // lie on or near the middles of the beams' feet at 595, 1010 and 1315. Move a beam and
            // its pool together.
            foreach (var (x, y, wide) in new[] { (600f, 900f, 300f), (1010, 930, 360), (1330, 890, 240) })
            {
                using var pool = Paths.Oval(Paths.Rect(x - wide / 2, y - 42, wide, 84));
                p.SoftFill(pool, new SKColor(250, 255, 180).Fade(0.2f), 24);
            }
            p.Glow(StairsAt.MidX, StairsAt.Bottom - 70, 190, new(255, 120, 168), 0.42f);
        });
        s.Motes(new SKRect(300, 240, 1640, 960), 110, new(236, 255, 190));
    }
}
