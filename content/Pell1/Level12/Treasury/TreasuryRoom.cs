/*
 * Paints the treasury itself: walls, floor, furniture, beams of light, and all the states in which
 * a thing can be seen. Furnish runs from back to front, from the shell of the room to the wall,
 * the floor, the foreground and the light in the air. What never changes goes into the background,
 * and what the scene shows or hides is drawn through Apart under a name. The rectangles and mirror
 * points at the top are shared by several drawings, so that states of one thing cover each other
 * and the beams meet the mirrors.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A square vault, like the inside of a box, and one slanting line of light in which dust turns.</summary>
internal sealed class TreasuryRoom : Room
{
    private static readonly Material Marble = Material.Painted.Of(new(60, 72, 122)) with { Grain = Grain.Stone },
        Silver = LibraryLight.Silver, Gold = Material.Gilt.Lit(0.06f);
    private static readonly SKColor Ray = new(206, 224, 255);

    /// <summary>
    /// Paths.Rect takes width and height, the SKRect constructor right and bottom. So Cabinet
    /// reaches from 528 to 736, and Knight is 144 wide, not 1440.
    /// </summary>
    private static readonly SKRect Cabinet = Paths.Rect(528, 462, 208, 290), Knight = new(1296, 322, 1440, 764);

    private static readonly SKRect Case = Paths.Rect(838, 484, 236, 256), LeftStand = Paths.Rect(364, 450, 132, 304),
        RightStand = Paths.Rect(1128, 450, 132, 304);
    /// <summary>
    /// Each mirror lies on the middle line of its stand: 364 + 132 / 2 = 430 and 1128 + 132 / 2 =
    /// 1194. Both are at height 514. If a stand moves, its mirror point has to move too.
    /// </summary>
    private static readonly SKPoint Slit = new(980, 150), LeftMirror = new(430, 514), RightMirror = new(1194, 514);

    /// <summary>
    /// Has to stand above the paintings, as static initializers run in the order of the text and
    /// each painting below calls View.
    /// </summary>
    private static readonly TreasuryRoom View = new();
    public static Painting Ground { get; } = View.Background("treasury");
    /// <summary>
    /// Each name asked for here returns in an Apart call further down. Rename both or neither.
    /// </summary>
    public static Painting ArmourWithScrewdriver { get; } =
        View.Part("armour-with-screwdriver");
    public static Painting Armour { get; } = View.Part("armour");
    public static Painting FirstStandEmpty { get; } = View.Part("first-stand-empty");
    public static Painting FirstStandMirror { get; } = View.Part("first-stand-mirror");
    public static Painting SecondStandCovered { get; } = View.Part("second-stand-covered");
    public static Painting SecondStandMirror { get; } = View.Part("second-stand-mirror");
    public static Painting CaseShut { get; } = View.Part("case-shut");
    public static Painting CaseOpen { get; } = View.Part("case-open");
    public static Painting BookOnItsCushion { get; } = View.Part("book-on-its-cushion");
    public static Painting SecondBeam { get; } = View.Part("second-beam");
    public static Painting ThirdBeam { get; } = View.Part("third-beam");
    public static Painting BeetleCabinetOpen { get; } = View.Part("beetle-cabinet-open");
    public static Painting OilOnTheWall { get; } = View.Part("oil-on-the-wall");
    public static Painting WindowLit { get; } = View.Part("window-lit");
    public static Painting DarkroomDoorOpen { get; } = View.Part("darkroom-door-open");
    public static Painting GlovesWithCloth { get; } = View.Part("gloves-with-cloth");
    public static Painting Gloves { get; } = View.Part("gloves");
    public static Painting DustyMirror { get; } = View.Part("dusty-mirror");
    public static Painting Gramophone { get; } = View.Part("gramophone");
    public static Painting GramophoneOpen { get; } = View.Part("gramophone-open");
    public static Painting Press { get; } = View.Part("press");
    public static Painting PressWithBar { get; } = View.Part("press-with-bar");
    public static Painting ShowcaseFull { get; } = View.Part("showcase-full");
    public static Painting ShowcaseLongLamp { get; } = View.Part("showcase-long-lamp");
    public static Painting Showcase { get; } = View.Part("showcase");
    public static Painting ChestShut { get; } = View.Part("chest-shut");
    public static Painting ChestOpen { get; } = View.Part("chest-open");
    public static Painting ChestEmpty { get; } = View.Part("chest-empty");

    /// <summary>
    /// The back wall is 1544 - 356 = 1188 wide. The tiles of the floor and the blocks of the
    /// ceiling are cut to divide that width evenly.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: 356, Ceiling: 76, Right: 1544, Floor: 744) { Eye = new SKPoint(956, 420) };

    protected override Finish Finish { get; } = new(new SKColor(24, 28, 84), Contrast: 0.06f, Bloom: 0.5f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(99, 114, 181), new(114, 122, 177));
        // The first three lamps are bluish, for daylight and the mirrors; the four after them are
        // warm.
        s.Lamp(960, 190, 230, new(214, 226, 255), 1.5f, reach: 420, size: 90);
        s.Lamp(470, 540, 160, new(206, 222, 255), 0.5f, reach: 200, size: 50);
        s.Lamp(1194, 520, 200, new(206, 222, 255), 0.5f, reach: 200, size: 50);
        s.Lamp(330, 600, 560, new(255, 158, 78), 1.6f, reach: 320, size: 60);           // the lantern next door
        s.Lamp(430, 470, 980, new(255, 190, 122), 2.2f, reach: 440, size: 70);          // it reaches what stands in front, too
        s.Lamp(1280, 520, 860, new(255, 206, 140), 1.5f, reach: 340);
        s.Lamp(980, 300, 330, new(255, 226, 176), 2.4f, reach: 230, size: 60);          // all the day that comes in falls on the globe

        s.Floor(Floor);
        // Six blocks of 198 fill the 1188 of the wall.
        s.Ceiling((p, r) => p.Blocks(r, Marble.Lit(-0.2f), 198, 198, 6, shift: 0));
        s.Walls((p, r) => p.Bricked(r, Marble.Lit(-0.09f) with { IsMatt = true }, 204, 112, odd: 999));
        s.OnBack(SlitOfLight);
        WayBack(s);
        // The lantern next door reaches far over the tiles.
        s.On(s.Stage.FloorPlane, new SKRect(356, 0, 1544, 900), p => p.Later(q =>
        {
            // Made inside the delayed drawing, because a using outside it would dispose of the
            // path before it is painted.
            using var tongue = Paths.Polygon(new(356, 120), new(356, 420), new(1240, 760), new(1300, 420));
            q.SoftFill(tongue, new SKColor(255, 160, 76).Fade(0.24f), 22);
        }));
        DarkroomDoor(s);
        OnTheWall(s);
        // What nobody has asked for yet stands behind what somebody might.
        s.StandIn(new SKRect(866, 226, 1106, 746), LibraryFurniture.Armillary, -8);
        s.StandIn(new SKRect(1440, 430, 1560, 752), LibraryFurniture.CoveredPedestal, -14);
        s.StandIn(new SKRect(716, 636, 832, 752), Furniture.Crate.Whole(0), 10);
        s.StandIn(new SKRect(730, 566, 806, 640), Finds.Urn, 20);
        s.StandIn(new SKRect(1236, 640, 1318, 752), Finds.Shield, -20);
        s.StandIn(Cabinet, LibraryFurniture.BeetleCabinet, 6);
        // The shut cabinet is part of the background. The open one uses the same rectangle and
        // simply covers it, so there is no part to hide.
        s.Apart("beetle-cabinet-open", () => s.StandIn(Cabinet, LibraryFurniture.BeetleCabinetOpen, 6));
        s.Apart("armour-with-screwdriver", () => s.StandIn(Knight, LibraryFurniture.ArmourWithScrewdriver, -10));
        s.Apart("armour", () => s.StandIn(Knight, LibraryFurniture.Armour, -10));
        s.Apart("first-stand-empty", () => s.StandIn(LeftStand, LibraryFurniture.StandEmpty, 16));
        s.Apart("first-stand-mirror", () => s.StandIn(LeftStand, LibraryFurniture.StandWithMirror, 16));
        s.Apart("second-stand-covered", () => s.StandIn(RightStand, LibraryFurniture.StandCovered, -12));
        // Turned to -16 where the covered stand has -12, so the stand shifts a little when the
        // cloth is gone.
        s.Apart("second-stand-mirror", () => s.StandIn(RightStand, LibraryFurniture.StandWithMirror, -16));
        s.Apart("case-shut", () => s.StandIn(Case, LibraryFurniture.CaseShut));
        s.Apart("case-open", () => s.StandIn(Case, LibraryFurniture.CaseOpen));
        s.Apart("book-on-its-cushion",
            () => s.Fit(Case, 122, 500, p => p.Put(LibraryThings.Book with { Turn = -10 }, 250, 250, 124, Footing.Free)));
        InFront(s);
        s.InAir(p =>
        {
            // Two beams leave the slit. This one narrows on its way to the first stand; the next
            // spreads from 60 to 150 and ends at x 986, the middle of the rectangle in which the
            // globe stands. Both are in the background and are there from the beginning.
            Beam(p, Slit, 66, LeftMirror, 44, 0.64f);
            Beam(p, Slit, 60, new(986, 470), 150, 0.46f);
            p.Glow(986, 350, 200, new(255, 226, 170), 0.2f);
        });
        // The other beams are parts, as they depend on the stands. Later puts them over what is
        // already painted on the back.
        s.Apart("second-beam", () => s.OnBack(p => p.Later(q => Beam(q, LeftMirror, 30, RightMirror, 34, 0.55f))));
        s.Apart("third-beam", () => s.OnBack(p => p.Later(q =>
        {
            // Ends 10 to the right of the middle of the case, at x 966, and takes its place from
            // Case, so it follows if the case is moved.
            Beam(q, RightMirror, 30, new(Case.MidX + 10, 550), 70, 0.6f);
            q.Glow(Case.MidX, 580, 150, new(255, 226, 160), 0.55f);
        })));
        s.Motes(new SKRect(400, 150, 1100, 560), 90, new(226, 236, 255), 1.8f);
    }

    /// <summary>
    /// Draws a beam as a four-cornered shape between two points. The widths are half widths, half
    /// at the start and wide at the end, so a beam can narrow or spread. The two points must
    /// differ: with no distance between them the division by Length gives no direction.
    /// </summary>
    private static void Beam(Painter p, SKPoint from, float half, SKPoint to, float wide, float strength)
    {
        var way = to - from;
        // The direction turned by a right angle and brought to length 1. From (430, 514) to (1194,
        // 514) the way is (764, 0) and across is (0, 1), so half widths of 30 and 34 give a beam
        // from 484 to 544 at one end and from 480 to 548 at the other.
        var across = new SKPoint(-way.Y / way.Length, way.X / way.Length);
        // A broad soft pass, then one half as wide with less blur, which makes a brighter core. At
        // strength 0.55 each pass is laid on with 0.33.
        foreach (var (size, blur) in new[] { (1f, 14f), (0.5f, 6f) })
        {
            // The corners go round the shape: two at the start, then two at the end beginning on
            // the same side. With the last two exchanged the outline would cross itself.
            using var beam = Paths.Polygon(
                new(from.X + across.X * half * size, from.Y + across.Y * half * size),
                new(from.X - across.X * half * size, from.Y - across.Y * half * size),
                new(to.X - across.X * wide * size, to.Y - across.Y * wide * size),
                new(to.X + across.X * wide * size, to.Y + across.Y * wide * size));
            p.SoftFill(beam, Ray.Fade(strength * 0.6f), blur);
        }
    }

    private static void Floor(Painter p, SKRect r)
    {
        // 148.5 is an eighth of the 1188 of the back wall, so eight tiles fit without a cut one.
        p.Chequered(r, 148.5f, Marble.Lit(0.14f), Silver.Of(new(134, 144, 186)) with { Gloss = 0, Grain = Grain.Stone });
        // One way stays free, from door to door.
        var carpet = new SKRect(r.Left - 60, 168, r.Right + 60, 316);
        // The carpet is 60 longer than the floor at either end, so that its ends don't show.
        p.Form(carpet, new(new(132, 44, 62), Grain.Cloth), 3);
        foreach (var y in new[] { carpet.Top + 16, carpet.Bottom - 16 })
            p.Fill(new SKRect(carpet.Left, y - 4, carpet.Right, y + 4), new(214, 168, 92));
        // Squares turned by 45 degrees into diamonds. With a side of 36 they are about 51 across,
        // which leaves some 41 between neighbours at a step of 92.
        for (var x = carpet.Left + 50; x < carpet.Right; x += 92)
            using (p.At(x, carpet.MidY, 45))
                p.Fill(Paths.Rect(-18, -18, 36, 36), new(188, 120, 74));
        // Sailcloth, so that what is heavy doesn't scratch the stone.
        using var sheet = Paths.Parse("M790 336C900 322 1180 344 1424 328C1440 420 1418 520 1436 612C1300 628 1000 600 776 622C792 540 772 430 790 336Z");
        p.Form(sheet, new(new(128, 108, 104), Grain.Cloth), 5, 8);
        // The folds run on to 640, below the hem of the sheet, and the clipping cuts them off
        // there.
        using (p.Inside(sheet))
            foreach (var (x, lean) in new[] { (850f, 30f), (1010, -40), (1130, 24), (1270, -30), (1390, 20) })
            {
                // A fold is a dark line with a thinner light one 14 to its right. For 850 and 30
                // the text becomes M850 330C880 420 820 540 880 640, an S that leans one way and
                // back. Keep the numbers whole: interpolation writes fractions with the separator
                // of the current culture, and a comma would change the path.
                p.SoftLine(Paths.Parse($"M{x} 330C{x + lean} 420 {x - lean} 540 {x + lean} 640"), Tone.Shade.Fade(0.4f), 16, 6);
                p.SoftLine(Paths.Parse($"M{x + 14} 330C{x + lean + 14} 420 {x - lean + 14} 540 {x + lean + 14} 640"), new SKColor(255, 220, 190).Fade(0.16f), 10, 5);
            }
    }

    private static void SlitOfLight(Painter p)
    {
        var slit = Paths.Rect(Slit.X - 84, Slit.Y - 28, 168, 52);
        // A negative shrink makes the rectangle grow, here by 14 on each side, so that the frame
        // looks out from behind the opening.
        p.Plate(slit.Shrink(-14), Silver, 6, 5);
        using var day = Paths.Box(slit);
        p.Blend(day, new(0, slit.Top), new(0, slit.Bottom), new(206, 220, 240), new(150, 176, 220));
        p.Shining(day);
        p.Later(q => q.Glow(Slit.X, Slit.Y, 200, Ray, 0.4f));
    }

    /// <summary>The round door from within: lantern light behind it, and the wall of books beside it.</summary>
    private static void WayBack(Scenery s) => s.LeftWall((p, _) =>
    {
        var r = new SKRect(60, 300, 330, 744);
        using (var frame = Paths.Arch(r.Shrink(-26), 150))
            p.Form(frame, Gold, 7, 8, upright: true);
        using var way = Paths.Arch(r, 130);
        // The picture of the stacks at half size, shifted so that its point (90, 990) falls on the
        // lower left corner of the door: the copy starts at (60 - 45, 744 - 495), which is (15,
        // 249). The arch clips the rest.
        using (p.Inside(way))
            p.Copy(StacksRoom.Ground, r.Left - 90 * 0.5f, r.Bottom - 990 * 0.5f, 0.5f);
        p.Shining(way, 0.75f);
        p.Hollow(way, 26);
        p.Later(q => q.Glow(r.MidX, r.MidY + 60, 260, new(255, 170, 90), 0.35f));
    });

    /// <summary>No handle. Over it a small window stands ajar.</summary>
    private static void DarkroomDoor(Scenery s)
    {
        s.RightWall((p, _) =>
        {
            DoorLeaf(p, new SKRect(70, 330, 370, 744));
            // 220 is the middle of the leaf, which goes from 70 to 370. At 0.32 a knocker 240 wide
            // becomes about 77.
            using (p.At(220, 508, 0, 0.32f))
                Knocker(p);
            // Calls the method of this class, not the set class that has the same name.
            SmallWindow(p, new SKRect(130, 176, 310, 286));
        });
        s.Apart("window-lit", () => s.RightWall((p, _) =>
        {
            // Must fit the opening that SmallWindow leaves between its panes. In a window from 130
            // to 310 they end at 205.6 and begin again at 234.4, so the light fills 206 to 234.
            var gap = new SKRect(206, 176, 234, 286);
            p.Blend(gap, new(60, 110, 96), new(150, 236, 190));
            p.Shining(Paths.Box(gap), 0.8f);
            p.Later(q => q.Glow(gap.MidX, gap.MidY, 110, new(120, 240, 180), 0.45f));
        }));
        s.Apart("darkroom-door-open", () => s.RightWall((p, _) =>
        {
            // The same rectangle as the leaf above, so that the red opening covers the door and
            // the knocker on it.
            var way = new SKRect(70, 330, 370, 744);
            p.Blend(way, new(60, 4, 14), new(190, 26, 30), new(96, 10, 22));
            p.Shining(Paths.Box(way), 0.75f);
            p.Hollow(way, 26);
            p.Later(q => q.Glow(way.MidX, way.MidY, 260, new(255, 50, 40), 0.45f));
        }));
    }

    /// <summary>
    /// Places its fittings by shares of r, so a door of another size keeps its look. Radii go by
    /// the width alone, which keeps the lamp round: a leaf 300 wide gets a rim of radius 45 and a
    /// lamp of radius 30.
    /// </summary>
    public static void DoorLeaf(Painter p, SKRect r)
    {
        var steel = LibraryLight.Midnight.Lit(-0.16f);
        p.Plate(r.Shrink(-20), Silver.Lit(-0.3f), 5, 5);
        p.Form(r, steel, 4, upright: true);
        p.Panel(new SKRect(r.Left + r.Width * 0.12f, r.Top + r.Height * 0.06f,
            r.Right - r.Width * 0.12f, r.Top + r.Height * 0.42f),
            steel.Lit(0.1f), r.Width * 0.03f, upright: true);
        p.Panel(new SKRect(r.Left + r.Width * 0.12f, r.Top + r.Height * 0.56f,
            r.Right - r.Width * 0.12f, r.Bottom - r.Height * 0.05f),
            steel.Lit(0.1f), r.Width * 0.03f, upright: true);
        p.Keyhole(r.Right - r.Width * 0.16f, r.Top + r.Height * 0.49f, r.Width * 0.06f);
        using (var rim = Paths.Circle(r.MidX, r.Top + r.Height * 0.24f, r.Width * 0.15f))
            p.Form(rim, Gold, 4, 5, upright: true);
        using var lamp = Paths.Circle(r.MidX, r.Top + r.Height * 0.24f, r.Width * 0.1f);
        p.Fill(lamp, new(196, 34, 36));
        p.Shining(lamp);
        // For a leaf 300 wide these are three bars of 6, with 18 from one to the next, and 66 high
        // over a lamp of 60, so they stand out by 3 above and below.
        for (var i = -1; i <= 1; i++)         // behind bars, as ships have them
            p.Fill(Paths.Rect(r.MidX + (i * 0.06f - 0.01f) * r.Width, r.Top + r.Height * 0.24f - r.Width * 0.11f, r.Width * 0.02f, r.Width * 0.22f), new(118, 78, 40));
        p.Later(q => q.Glow(r.MidX, r.Top + r.Height * 0.24f, r.Width * 0.34f, new(255, 50, 40), 0.6f));
    }

    /// <summary>Wrapped in felt, so that it is only felt. It hangs from the middle of its plate's upper edge, 240 wide.</summary>
    public static void Knocker(Painter p)
    {
        var felt = new Material(new(72, 132, 166), Grain.Cloth);
        // The brass ring comes first and the wider felt second, so the felt lies over the lower
        // part of the ring.
        foreach (var (way, colour, wide) in new[] { ("M-70 44C-120 250 120 250 70 44", Material.Brass.Color, 24f), ("M-74 150C-44 214 44 214 74 150", felt.Color, 44) })
            using (var ring = Paths.Parse(way))
            {
                // Three strokes make a line look round: a dark one 9 wider for the edge, the
                // colour itself, and a light one about a quarter as wide, moved 5 up and to the
                // left.
                p.Line(ring, colour.Lit(-0.5f), wide + 9);
                p.Line(ring, colour, wide);
                using (p.At(-5, -5))
                    p.Line(ring, colour.Lit(0.3f), wide * 0.24f);
            }
        for (var i = 0; i < 14; i++)                        // a lion: wide, for it is seen from the side
        {
            // The balls go round an oval with its middle at (0, 40). The first is at the top, at
            // (0, -22), and the eighth at the bottom, at (0, 102).
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            p.Ball(sin * 96, 40 - cos * 62, 34, Material.Brass.Lit(-0.25f));
        }
        // Painted after the mane, so that it covers the inner halves of the balls.
        p.Form(Paths.Oval(new SKRect(-86, -14, 86, 96)), Material.Brass, 4, 4);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Paths.Oval(new SKRect(side * 36 - 14, 18, side * 36 + 14, 34)), new(62, 40, 40));
        p.Fill(Paths.Oval(new SKRect(-26, 44, 26, 62)), new(92, 56, 44));
    }

    private static void SmallWindow(Painter p, SKRect r)
    {
        p.Plate(r.Shrink(-14), Silver.Lit(-0.2f), 5, 4);
        // The dark goes in first. Each pane then takes 42 hundredths of the width from its side,
        // and the 16 left between them stay dark as the gap.
        p.Fill(r, new(36, 8, 20));
        p.Form(r with { Right = r.Left + r.Width * 0.42f }, new(new(170, 190, 214), Grain.Plaster, Gloss: 0.2f), 3);
        p.Form(new SKRect(r.Left + r.Width * 0.58f, r.Top, r.Right, r.Bottom),
            new(new(170, 190, 214), Grain.Plaster, Gloss: 0.2f), 3);
    }

    private static void OnTheWall(Scenery s)
    {
        s.OnBack(p =>
        {
            // The board begins at 356, while the lamp and the oil reach down to 358, so they
            // overlap it a little and don't float. The two consoles below do the same with 366 and
            // 368.
            p.Form(Paths.Rect(382, 356, 148, 14), Silver, 4);
            foreach (var (x, width) in new[] { (1128f, 132f), (1440, 100) })
            {
                p.Form(Paths.Rect(x, 366, width, 16), Silver, 3);
                // The x values must stay whole here too, as they are written into a path; an even
                // width keeps its half whole.
                p.Form($"M{x + 14} 382L{x + width - 14} 382L{x + width / 2} 412Z", Silver.Lit(-0.2f), 3);
            }
        });
        s.HangIn(new SKRect(392, 200, 476, 358), LibraryFurniture.ShipsLamp, 24);
        s.Apart("oil-on-the-wall", () => s.HangIn(new SKRect(482, 282, 522, 358), LibraryFinds.LampOil, 26));
        // Gives three pictures in one rectangle: round and long lamp, long lamp only, none. Each
        // turn of a foreach has its own round and both, so a drawing that runs later still sees
        // the right pair.
        foreach (var (round, both) in new[] { (true, true), (false, true), (false, false) })
            s.Apart(round ? "showcase-full" : both ? "showcase-long-lamp" : "showcase",
                () => s.HangIn(new SKRect(590, 192, 770, 332), LibraryFurniture.Showcase(round, both), 30));
        s.HangIn(new SKRect(1136, 198, 1252, 368), LibraryFurniture.General, 30);
        s.HangIn(new SKRect(1446, 242, 1536, 368), LibraryFurniture.Noseless, 30);
    }

    /// <summary>
    /// Things in the foreground, drawn after those on the floor so that they overlap them. States
    /// of one thing share a rectangle.
    /// </summary>
    private static void InFront(Scenery s)
    {
        var (gloves, chest, gramophone, press) = (new SKRect(246, 800, 414, 888), new SKRect(800, 806, 1050, 944),
            new SKRect(1098, 812, 1262, 926), new SKRect(1300, 744, 1496, 924));
        // The click areas in Treasury are separate numbers, such as 450, 790, 92, 92 for this
        // clock. Whoever moves a thing here has to move its area there.
        s.StandIn(new SKRect(446, 788, 546, 884), Finds.MantelClock, 14);
        s.StandIn(new SKRect(1500, 800, 1620, 906), Finds.Suitcase, -24);
        s.Apart("gloves-with-cloth", () => s.StandIn(gloves, LibraryFurniture.GloveBoxWithCloth, 12));
        s.Apart("gloves", () => s.StandIn(gloves, LibraryFurniture.GloveBox, 12));
        s.StandIn(new SKRect(668, 774, 756, 892), LibraryFurniture.StepsAndBooks, 16);
        s.Apart("dusty-mirror", () => s.StandIn(new SKRect(560, 822, 646, 912), LibraryFurniture.LeaningMirror, 14));
        s.Apart("chest-shut", () => s.StandIn(chest, LibraryFurniture.ChestLocked("octopus", "octopus", "octopus"), 6));
        // A raised lid needs room: the top goes from 806 to 752 while the bottom stays at 944, so
        // the chest doesn't leave its place on the floor when it opens.
        s.Apart("chest-open", () => s.StandIn(chest with { Top = 752 }, LibraryFurniture.ChestWithLamp, 6));
        s.Apart("chest-empty", () => s.StandIn(chest with { Top = 752 }, LibraryFurniture.ChestEmpty, 6));
        s.Apart("gramophone", () => s.StandIn(gramophone, LibraryFurniture.GramophoneShut, -8));
        // Grows upwards by 72 for its lid, as the chest does, with the lower edge kept at 926.
        s.Apart("gramophone-open", () => s.StandIn(gramophone with { Top = 740 }, LibraryFurniture.GramophoneOpen, -8));
        s.Apart("press", () => s.StandIn(press, LibraryFurniture.Press, -14));
        s.Apart("press-with-bar", () => s.StandIn(press, LibraryFurniture.PressWithBar, -14));
    }
}
