/*
 * Builds the print room as a stage with depth, and hands out one background and five loose parts
 * for the scene to lay over it. Furnish sets lights, walls, cords, shredder, table and box in one
 * system of coordinates. What it adds directly belongs to the background; what goes through Apart
 * or ApartBehind becomes a part, under a name that must match the one given to View.Part. The page
 * in the shredder and the disk under the leg are parts that show from the start, while the scene
 * hides the other three at first.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>A low vault where posters were printed. The last ones still hang there to dry.</summary>
internal sealed class PrintRoom : Room
{
    /// <summary>
    /// Depth of the table's front. A larger z is nearer to the viewer and a box reaches back from
    /// its z, so the back legs stand at 220 and the front ones at 366.
    /// </summary>
    private const float TableZ = 370;

    private static readonly Material Brick = Material.Brick.Of(new(96, 118, 152)), Wood = Material.Oak.Lit(-0.14f);
    private static readonly SKColor BulbLight = new(255, 222, 166);

    /// <summary>
    /// Static fields are set from top to bottom. This one has to stay above the paintings, which
    /// call it while they are being set; below them it would still be null.
    /// </summary>
    private static readonly PrintRoom View = new();
    public static Painting Ground { get; } = View.Background("print-room");
    public static Painting PageInTheShredder { get; } = View.Part("hanging-page");
    public static Painting EmptyBin { get; } = View.Part("empty-bin");
    public static Painting OpenBox { get; } = View.Part("open-box");
    public static Painting DiskUnderLeg { get; } = View.Part("disk-under-leg");
    public static Painting PageUnderLeg { get; } = View.Part("page-under-leg");

    protected override Stage Stage { get; } = new(Left: 330, Ceiling: 60, Right: 1560, Floor: 770);

    protected override Finish Finish { get; } = new(new SKColor(24, 34, 82));

    /// <summary>
    /// Picture coordinates turned into stage coordinates at the table's depth. The 0 is only a
    /// filler for the lower edge, which the floor replaces, so that the table's full-length legs
    /// end exactly there.
    /// </summary>
    private SKRect Table => Stage.FromPicture(new SKRect(700, 690, 1210, 0), TableZ) with { Bottom = Stage.Floor };

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(102, 112, 146), new(94, 98, 128));
        // Belongs to the bulb painted further down, at the same 1080 across and 440 deep against
        // 470 here. Move them together, or the light no longer comes from the bulb.
        s.Lamp(1080, 240, 470, BulbLight, 1.25f, reach: 620, size: 30);
        s.Lamp(1000, 420, 640, BulbLight, 0.5f, reach: 420, size: 40);
        s.Lamp(1500, 460, 360, new(130, 176, 255), 0.8f, reach: 340, size: 40);
        s.Lamp(690, 560, 800, BulbLight, 1, reach: 330, size: 40);

        s.Floor((p, r) => p.Blocks(r, Material.Granite.Of(new(128, 112, 104)), 150, 90, 4));
        s.Walls((p, r) => p.Blocks(r, Brick, 62, 26, 4));
        s.Ceiling((p, r) => p.Blocks(r, Brick.Lit(-0.25f), 62, 26, 4));
        s.On(s.Stage.RightWall, new SKRect(40, 240, 460, 770), SteelDoor);
        s.On(s.Stage.FloorPlane, new SKRect(560, 300, 1560, 760), InkSteps);
        s.OnBack(TypeCases);
        Line(s, 24, new(380, 196), new(1500, 300), [0, 3, 1, 4, 2, 0, 3], 106);
        Line(s, 130, new(1480, 230), new(420, 372), [2, 4, 0, 1, 3], 104);
        // Only the lower edge of this rect counts: height 96 in the picture, converted for a depth
        // of 250.
        s.CrossArch(250, 70, s.Stage.FromPicture(new SKRect(0, 0, 0, 96), 250).Bottom, 250, Brick.Lit(0.04f));
        Shredder(s);
        Press(s);
        TapedBox(s);
        s.Furnish(LastEdition, 590, 610, 14, 2.6f);
        s.On(s.Stage.Facing(440), new SKRect(940, 60, 1220, 420), p => p.Bulb(1080, 90, 110, BulbLight));
        s.Motes(new SKRect(420, 200, 1500, 900), 60, new(255, 226, 180));
    }

    /// <summary>Posters that nobody has fetched, with the ink that was left over.</summary>
    private static Sculpture LastEdition { get; } = new(c =>
    {
        var (red, sea) = (new Material(new(206, 62, 50), Grain.Paper), new Material(new(62, 124, 136), Grain.Paper));
        // Up is negative: each bundle is 2.2 thick and lies 2.4 above the one before. The turn, i
        // * 31 % 11 - 5, gives -5, 4, 2, 0, -2, -4 and 5, which looks untidy but comes out the
        // same at each painting.
        for (var i = 0; i < 7; i++)
            using (c.At(i % 3 - 1, -1.2f - i * 2.4f, i % 2, i * 31 % 11 - 5))
                c.Block(Makings.Paper.Of(new(236, 222, 196)).Lit(i % 2 * -0.12f), default, new(62, 2.2f, 46), 0.5f);
        // The seventh bundle has its middle at -15.6 and its top at -16.7, so -17.2 lays the
        // finished poster just above it.
        using (c.At(0, -17.2f, 0, 4))
        {
            c.Block(new Material(new(244, 190, 110), Grain.Paper), default, new(56, 0.5f, 40), 0.1f);
            c.Ball(red, new(0, -0.3f, -5), new Vector3(12, 0.5f, 12));
            c.Block(sea, new(0, -0.5f, 11), new(56, 0.7f, 18), 0.1f);
        }
        foreach (var (x, colour) in new[] { (46f, red), (64, sea) })
            using (c.At(x, 0, x / 4 - 6))
            {
                c.Turned(Material.Steel.Lit(-0.1f), "M0 0L8 0L8 -17L0 -17Z", 0.5f);
                c.Wrap(colour, -13, -4);
                // The ink itself: a glossy disc with a radius of 7 on a tin of 8, which leaves the
                // rim showing.
                c.Turned(colour with { Grain = Grain.None, Gloss = 0.6f }, "M0 -17L7 -17L7 -17.8L0 -17.8Z", 0.2f);
            }
    });

    /// <summary>Somebody has stepped into the green, and then walked out.</summary>
    private static void InkSteps(Painter p)
    {
        // Odd steps lie 54 off the even ones, which tells the left foot from the right. The colour
        // fades from 0.85 to 0.29 over the eight steps; with this rate a twelfth would fall below
        // zero.
        for (var i = 0; i < 8; i++)
        {
            using var place = p.At(800 + i * 96, 640 - i * 6 + i % 2 * 54, 94, 2.3f);
            using var shoe = Paths.Parse("M-6 -14C-7 -24 7 -24 7 -14C8 -6 6 0 5 4L-4 4C-6 0 -6 -6 -6 -14ZM-4 8L5 8C6 16 -5 16 -4 8Z");
            p.Fill(shoe, new SKColor(64, 176, 180).Fade(0.85f - i * 0.08f));
        }
    }

    /// <summary>Flat drawers with letters of lead.</summary>
    private static void TypeCases(Painter p)
    {
        // The scene's touch area for the drawers covers the same span, 470 to 1420 and 455 to 770,
        // in figures of its own. Whoever moves the cases must move that too.
        var r = new SKRect(470, 470, 1420, 770);
        p.Shadow(r, 14, 0.7f);
        p.Shape(r, Wood);
        // 42 drawers fill the grid of 6 by 7 that Cell is given, so the three figures change
        // together.
        for (var i = 0; i < 42; i++)
        {
            var drawer = r.Shrink(10).Cell(i, 6, 7, 8);
            p.Plate(drawer, Wood.Lit(0.08f), 2, 2);
            p.Plate(Paths.Rect(drawer.MidX - 16, drawer.MidY - 6, 32, 12), Material.Brass.Lit(-0.15f), 2, 1.4f);
        }
        p.Shape(new SKRect(r.Left - 12, r.Top - 16, r.Right + 12, r.Top + 4), Wood.Lit(0.14f), 3);
        p.Raise(new SKRect(r.Left - 12, r.Top - 16, r.Right + 12, r.Top + 4), 3);
    }

    /// <summary>
    /// Stretches a cord at depth z and hangs one poster for each number in kinds, counted from the
    /// cord's start. If kinds is empty, only the cord is painted.
    /// </summary>
    private static void Line(Scenery s, float z, SKPoint from, SKPoint to, int[] kinds, float width) =>
        s.On(s.Stage.Facing(z), new SKRect(330, 120, 1560, 640), p =>
    {
        p.Line(from.X, from.Y, to.X, to.Y, Material.Linen.Color, 3);
        var slope = MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI;
        // The second cord runs from right to left: 1060 back and 142 down make about 172 degrees,
        // which would hang its posters upside down. Taking off 180 leaves about -8, the same slope
        // read the other way.
        if (MathF.Abs(slope) > 90)
            slope -= 180 * MathF.Sign(slope);
        for (var i = 0; i < kinds.Length; i++)
        {
            // Even spacing with equal room at both ends: seven posters sit from about 0.095 to
            // 0.905 of the cord.
            var t = (i + 0.7f) / (kinds.Length + 0.4f);
            using (p.At(from.X + (to.X - from.X) * t, from.Y + (to.Y - from.Y) * t, slope))
                Posters.Hang(p, kinds[i], width);
        }
    });

    private static void Shredder(Scenery s)
    {
        const float z = 290;
        var r = s.Stage.FromPicture(new SKRect(262, 556, 474, 0), z) with { Bottom = s.Stage.Floor };
        s.Stand(OfficeMachines.FullShredder, r.MidX, z, r.Height);
        // The background has the full machine; this empty one stands in exactly the same place, so
        // that it covers the full one without a jump.
        s.Apart("empty-bin", () => s.Stand(OfficeMachines.Shredder, r.MidX, z, r.Height));
        // Just in front of the machine. The area is 50 wider on each side because the page sticks
        // out above the machine and would be cut off at its top edge.
        s.Apart("hanging-page", () => s.On(s.Stage.Facing(z + 2), r.Shrink(-50),
            p => p.Put(ShredderMouth.LastPage, r.MidX, r.Top + r.Height * 0.09f, r.Height * 0.3f, Footing.Free)));
    }

    /// <summary>The press on a table with one leg too short: a hard disk helps out.</summary>
    private void Press(Scenery s)
    {
        var r = Table;
        // The gap under the short leg, 48 wide and 14 high. Disk, page and the leg's lower end are
        // all measured from it.
        var disk = new SKRect(r.Left + 24, r.Bottom - 14, r.Left + 72, r.Bottom);
        // Three legs reach the floor. The fourth, front left, follows below, since it ends on top
        // of the disk.
        foreach (var (x, z) in new[] { (r.Left + 30, TableZ - 150), (r.Right - 58, TableZ - 150), (r.Right - 58, TableZ - 4) })
            s.Add(new Box(new SKRect(x, r.Top, x + 28, r.Bottom), z, 26, Wood));
        // The disk reaches from 370 back to 334 and the leg from 366 back to 340, so the leg
        // stands well within it.
        s.ApartBehind("disk-under-leg", () => s.Add(new Box(disk, TableZ, 36, Material.Steel.Lit(-0.1f))
        {
            OnFront = p => p.Ball(disk.Right - 8, disk.MidY, 2.4f, new Material(new(90, 220, 210), Grain.None)),
        }));
        s.ApartBehind("page-under-leg",
            () => s.Add(new Box(disk.Shrink(4, 0), TableZ, 30, Material.Parchment.Of(new(240, 232, 212)))
        {
            OnFront = p =>
            {
                // The edges of the folds: a height of 14 gives three lines, at 4, 8 and 12 below
                // the top.
                for (var y = disk.Top + 4; y < disk.Bottom - 1; y += 4)
                    p.Line(disk.Left + 6, y, disk.Right - 6, y, Tone.Shade.Fade(0.5f), 1);
            },
        }));
        s.Add(new Box(new SKRect(r.Left + 30, r.Top, r.Left + 58, disk.Top), TableZ - 4, 26, Wood) { Support = Support.Painted });
        s.Slab(r, TableZ, 190, Wood.Lit(0.1f), 18);
        s.PutIn(OfficeMachines.HandPress, r.MidX, r.Top - 18, TableZ - 95, 2.6f, -18);
    }

    /// <summary>The back of the sliding door with the compasses.</summary>
    private static void SteelDoor(Painter p)
    {
        var (r, steel) = (new SKRect(92, 318, 330, 770), Material.Steel.Of(new(96, 112, 130)));
        // The larger, darker plate goes first and stays visible as a frame of 14 round the door.
        p.Plate(r.Shrink(-14), steel.Lit(-0.3f), 4, 5);
        p.Plate(r, steel.Lit(-0.1f), 4, 5);
        p.Rivets(r, 14, 5, steel);
        p.Form(Paths.Rect(r.Left + 26, 540, 16, 110), Material.Brass, 6, upright: true);
    }

    private static void TapedBox(Scenery s)
    {
        const float z = 380;
        var r = s.Stage.FromPicture(new SKRect(1250, 716, 1500, 0), z) with { Bottom = s.Stage.Floor };
        var card = new Material(new(184, 138, 90), Grain.Paper);
        // Place, depth, size and lettering are those of the closed box below, so that the box
        // seems to open where it stands.
        s.Apart("open-box", () => s.Add(new Box(r, z, 110, card)
        {
            OnTop = p =>
            {
                // On the top face the second axis is depth, hence z instead of a height. The hole
                // keeps 4 from the front edge and 8 from the other three.
                var hole = new SKRect(r.Left + 8, z - 102, r.Right - 8, z - 4);
                p.Fill(hole, new SKColor(52, 32, 34));
                p.Hollow(hole, 16);
            },
            OnFront = p =>
            {
                p.Text("Various", r.MidX, r.Bottom - 24, 34, new(96, 42, 44));
                p.Form(Paths.Polygon(new(r.Left + 2, r.Top), new(r.Right - 2, r.Top), new(r.Right - 12, r.Top + 52),
                    new(r.Left + 12, r.Top + 52)),
                    card.Lit(0.12f), 2, 8);
            },
        }));
        s.Add(new Box(r, z, 110, card)
        {
            OnFront = p =>
            {
                // Three strips of tape, each slightly turned and 4 longer than the box is wide at
                // either end.
                foreach (var (x, y, turn) in new[] { (r.MidX, r.Top + 30, 3f),
                    (r.MidX - 4, r.Top + 46, -5), (r.MidX, r.Top + 62, 2) })
                    using (p.At(x, y, turn))
                        p.Fill(Paths.Rect(-r.Width / 2 - 4, -9, r.Width + 8, 18), new SKColor(226, 200, 146).Fade(0.8f));
                p.Text("Various", r.MidX, r.Bottom - 24, 34, new(96, 42, 44));
                QuayMaterials.Tag(p, r.Right - 26, r.Top + 28, 10);
            },
        });
    }
}
