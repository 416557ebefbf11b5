/*
 * Composes the picture of the cabin and hands out the pieces of it that change during play.
 * Furnish sets the light, then paints the floor, walls and sky, and then puts in the furniture and
 * the bed corner. What is put in with Apart is a piece of its own, which the properties at the top
 * fetch by name through View, so the scene can show, hide or collect it over Ground. Names
 * therefore have to agree in both places, and so do the positions that AtBed uses for its areas.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>The guest's cabin under a slope of glass. Behind the panes lies rose-coloured cloud.</summary>
internal sealed class CabinRoom : Room
{
    /// <summary>
    /// These, like View, stand first because static initialisers run from top to bottom; the
    /// pictures below are made through View.
    /// </summary>
    private static readonly Material Cream = Material.Painted.Of(new(216, 198, 176)),
        Violet = Material.Painted.Of(new(122, 94, 136)), Wood = Material.Mahogany;

    private static readonly CabinRoom View = new();
    public static Painting Ground { get; } = View.Background("cabin");
    /// <summary>Nailed across the locker.</summary>
    public static Painting BoardsOnTheLocker { get; } = View.Part("boards-on-the-locker");
    /// <summary>The ladder behind the bed.</summary>
    public static Painting Ladder { get; } = View.Part("ladder");
    /// <summary>Full of knots, over somebody's books.</summary>
    public static Painting CordOnTheDesk { get; } = View.Part("cord-on-the-desk");
    /// <summary>
    /// The open strongbox and cupboard are pieces to lay over the closed ones, which are part of
    /// Ground.
    /// </summary>
    public static Painting StrongboxOpen { get; } = View.Part("strongbox-open");
    public static Painting CupboardOpen { get; } = View.Part("cupboard-open");
    /// <summary>The lid over the table of rails, behind the bed.</summary>
    public static Painting CourseLid { get; } = View.Part("course-lid");
    /// <summary>Green, for a free engine.</summary>
    public static Painting EngineLamp { get; } = View.Part("course-engine-lamp");
    /// <summary>Green, for the captain's card.</summary>
    public static Painting CardLamp { get; } = View.Part("course-card-lamp");
    public static Painting BallInItsSocket { get; } = View.Part("ball-in-its-socket");
    /// <summary>
    /// Fetched with Detail, not Part: the teapot is put in under a name with Named and not set
    /// apart.
    /// </summary>
    public static Painting Teapot { get; } = View.Detail("teapot-for-one");
    /// <summary>The bed, made up.</summary>
    public static Painting BedDown { get; } = View.Part("bed-down");
    /// <summary>The same, folded into the wall.</summary>
    public static Painting BedUp { get; } = View.Part("bed-up");

    /// <summary>
    /// The edges of the back wall, 1600 wide and 614 high. The eye is level with its middle from
    /// left to right. Paint on the back wall uses these numbers directly, such as the door that
    /// ends at 790.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: 160, Ceiling: 176, Right: 1760, Floor: 790) { Eye = new SKPoint(960, 440) };

    protected override Finish Finish { get; } = new(new SKColor(62, 30, 94), Bloom: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(156, 134, 166), new(136, 116, 150));
        s.Lamp(960, 90, 380, new(255, 178, 168), 0.66f, reach: 820, size: 220);
        s.Lamp(900, 520, 210, new(206, 255, 170), 0.8f, reach: 190, size: 30);
        s.Lamp(1400, 470, 420, new(255, 190, 140), 1.1f, reach: 300, size: 50);         // the sun comes in over the bed

        s.Floor((p, r) => p.Planks(r, Material.Walnut.Of(new(118, 78, 84)), 96, upright: true));
        s.Walls((p, r) =>
        {
            p.Planks(r, Cream, 120, upright: true, length: 1500);
            // The panelling starts at 620, and the brass moulding from 606 to 626 is painted
            // afterwards to cover the seam.
            p.Wainscot(new SKRect(r.Left, 620, r.Right, r.Bottom), Violet, 180);
            p.Moulding(new SKRect(r.Left, 606, r.Right, 626), Material.Brass);
        });
        Sky(s);
        s.OnBack(p =>
        {
            p.Door(new SKRect(214, 340, 392, 790), Material.Painted.Of(new(82, 128, 92)), rise: 40, panels: 2);
            Map(p, new SKRect(684, 214, 930, 384));
        });
        // The patches of sunlight go on the deck before the furniture is put in.
        Panes(s);
        Furniture(s);
        Bed(s);
        s.Motes(new SKRect(300, 160, 1600, 900), 60, new(255, 206, 206));
    }

    /// <summary>Five panes that lean over the room.</summary>
    private static void Sky(Scenery s) => s.On(s.Stage.CeilingPlane, new SKRect(s.Stage.Left, 0, s.Stage.Right, 900), p =>
    {
        var r = new SKRect(s.Stage.Left, 0, s.Stage.Right, 900);
        p.Shape(r, Wood.Lit(-0.1f));
        for (var i = 0; i < 5; i++)
        {
            // Five panes of 288 with bars of 28 between them. The last one ends at 160 + 24 + 4 *
            // 316 + 288 = 1736, which leaves the same 24 at the right as at the left.
            var pane = Paths.Rect(r.Left + 24 + i * 316, 30, 288, 860);
            using var glass = Paths.Box(pane, 6);
            p.Blend(pane, new(246, 176, 166), new(232, 158, 176), new(170, 130, 186));
            // Clouds are held inside the glass, and the pane's number goes into the dice so that
            // the panes do not repeat one sky.
            using (p.Inside(glass))
                p.Clouds(pane, 5, new(255, 214, 200, 190), 300, p.Dice(pane, i));
            p.Shining(glass, 0.95f);
            p.Hollow(pane, 12);
        }
    });

    /// <summary>What two of the panes throw on the deck, round a pair of slippers.</summary>
    private static void Panes(Scenery s)
    {
        // How far from the back wall the light begins and ends, as shares of the room's depth, so
        // the patches keep their place if the depth changes.
        var (back, front) = (s.Stage.Distance * 0.116f, s.Stage.Distance * 0.364f);
        s.On(s.Stage.FloorPlane, new SKRect(1100, back - 20, 1560, front + 20), p => p.Later(q =>
        {
            // Each patch is 149 wide at the back and 116 at the front, and slants to the left.
            // With their soft edges both stay within the strip from 1100 to 1560 that is opened
            // for them.
            foreach (var x in new[] { 1186f, 1365 })
                using (var pane = Paths.Polygon(new(x, back), new(x + 149, back), new(x + 60, front), new(x - 56, front)))
                    q.SoftFill(pane, new SKColor(255, 184, 138).Fade(0.34f), 3);
        }));
    }

    /// <summary>One red line through six places.</summary>
    internal static void Map(Painter p, SKRect r)
    {
        // What follows is measured in shares of the sheet inside the frame, so the map can be
        // drawn at another size without change.
        var sheet = p.Frame(r, Wood, r.Width * 0.04f);
        p.Shape(sheet, Material.Parchment.Of(new(150, 192, 204)));         // the sea
        SKPoint[] places =
            [new(0.12f, 0.74f), new(0.28f, 0.3f), new(0.44f, 0.62f), new(0.6f, 0.24f), new(0.76f, 0.66f), new(0.9f, 0.3f)];
        foreach (var (i, place) in places.Index())
        {
            // Remainders give the islands different shapes: island 5 has a half width of 0.132 and
            // a half height of 0.086 of the sheet's width.
            var (wide, high) = (sheet.Width * (0.1f + i % 3 * 0.016f), sheet.Width * (0.066f + i % 2 * 0.02f));
            using var island = Paths.Oval(Paths.Rect(sheet.Left + sheet.Width * place.X - wide, sheet.Top + sheet.Height * place.Y - high, wide * 2, high * 2));
            using var inside = p.Inside(sheet);
            // Three outlines from the farthest to the nearest. The negative shrink makes the oval
            // grow, and the strength rises from 0.2 over 0.34 to 0.48 towards the coast.
            for (var wave = 3; wave > 0; wave--)
                using (var coast = Paths.Oval(island.Bounds.Shrink(-wave * sheet.Width * 0.009f)))
                    p.Line(coast, new SKColor(244, 250, 246).Fade(0.62f - wave * 0.14f), sheet.Width * 0.0024f);
            p.Sculpt(island, new(i % 2 == 0 ? new(226, 202, 142) : new(166, 186, 118), Grain.Plaster, 1, 0.4f), 5);
        }
        // Drawn after the islands, so the route runs over them, and before the discs, which cover
        // its corners.
        using (var way = Paths.Make(b =>
        {
            for (var i = 0; i < places.Length; i++)
            {
                var at = new SKPoint(sheet.Left + sheet.Width * places[i].X, sheet.Top + sheet.Height * places[i].Y);
                if (i == 0)
                    b.MoveTo(at);
                else
                    b.LineTo(at);
            }
        }))
            p.Line(way, new(178, 52, 46), sheet.Width * 0.012f);
        for (var i = 0; i < places.Length; i++)
        {
            var (x, y) = (sheet.Left + sheet.Width * places[i].X, sheet.Top + sheet.Height * places[i].Y);
            p.Ball(x, y, sheet.Width * 0.054f, PlacesBoard.Stamp);
            PlacesBoard.Souvenir(p, PlacesBoard.Order[i], x, y, sheet.Width * 0.085f);
        }
        p.Hollow(sheet, sheet.Width * 0.012f, 0.3f);
    }

    private static void Furniture(Scenery s)
    {
        s.PutIn(CabinFurniture.Bookshelf, 530, 476, 32, hangs: true);
        s.Furnish(CabinFurniture.Locker, 532, 46);
        // Same spot and depth as the locker, for which the boards are measured, but a piece of its
        // own that can be taken off.
        s.Apart("boards-on-the-locker", () => s.PutIn(CabinFurniture.Boards, 532, s.Stage.Floor, 46));
        s.PutIn(CabinFurniture.Coat, 1036, 566, 28, hangs: true);
        // The closed box belongs to the ground and the open one is set apart, with the same place,
        // depth and turn. Change both lines together, or the door will jump when it opens. The
        // wardrobe below works the same way.
        s.Furnish(CabinFurniture.Strongbox(isOpen: false), 1054, 70, -12);
        s.Apart("strongbox-open", () => s.Furnish(CabinFurniture.Strongbox(isOpen: true), 1054, 70, -12));
        s.Furnish(CabinFurniture.Wardrobe(isOpen: false), 1262, 60);
        s.Apart("cupboard-open", () => s.Furnish(CabinFurniture.Wardrobe(isOpen: true), 1262, 60));
        // On top of the wardrobe: its cornice ends 212.5 above the floor, and 2.25 turns the
        // furniture's measure into that of the stage. The depth has to be the wardrobe's, too.
        s.PutIn(CabinFurniture.Luggage, 1262, s.Stage.Floor - 212 * 2.25f, 60);
        s.Furnish(CabinFurniture.Rug, 930, 400);
        s.Furnish(CabinFurniture.Desk, 826, 130);
        // Stands on the desk: 74.6 * 2.25 is about 168, so the foot of the lamp is at 622. Books
        // and cord use the same height.
        s.PutIn(CabinFurniture.Lamp, 926, s.Stage.Floor - 74.6f * 2.25f, 130);
        // The light of the lamp is painted into the air round its shade: a small bright glow and a
        // wide faint one.
        s.InAir(p =>
        {
            p.Glow(934, 574, 130, new(180, 255, 170), 0.26f);
            p.Glow(900, 600, 300, new(200, 255, 160), 0.14f);
        });
        s.PutIn(Finds.Books, 700, s.Stage.Floor - 74.6f * 2.25f, 120, 2.5f, 14);
        s.Apart("cord-on-the-desk", () => s.PutIn(CabinFurniture.CordOnBooks, 702, s.Stage.Floor - 74.6f * 2.25f, 150));
        s.Furnish(CabinFurniture.Chair, 800, 300, 206);
        s.Lamp(700, 360, 1060, new(255, 206, 190), 0.36f, reach: 330, size: 90);
        // The height of the tabletop, 76.6 above the floor, shared by the things for breakfast.
        var cloth = s.Stage.Floor - 76.6f * 2.25f;
        // The full name is needed because inside this class Furniture means the method, which
        // hides the class of that name.
        s.Furnish(global::BrindleCove.Content.Kit.Furniture.RoundTable, 664, 810);       // breakfast, for one
        s.Named("teapot-for-one", () => s.PutIn(Finds.Teapot, 640, cloth, 776, turned: 24));
        s.PutIn(Finds.Mug, 708, cloth, 800, turned: -20);
        s.PutIn(Finds.Croissant, 668, cloth, 862, turned: 10);
    }

    /// <summary>
    /// The panel on the back wall behind the bed, 186 wide with its middle at 1649, 470. The table,
    /// its lid and its lamps are placed by it, and ladder, curtain and bed stand in front of it at
    /// 1650.
    /// </summary>
    private static readonly SKRect CourseTable = new(1556, 400, 1742, 540);

    /// <summary>A bed that folds into the wall. Behind it hangs a ladder, and behind that a table with rails.</summary>
    private static void Bed(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Plate(CourseTable, Wood, 5, 4);
            // A small copy of the close-up's own plate, scaled so that its full width becomes 221
            // here.
            p.Copy(CourseBoard.Plate, 1538, 393, 221f / CloseUp.Width);
            // The empty socket. Its middle at 1446, 480 is also the middle of the area that AtBed
            // opens for it, from 1404, 438 with sides of 84.
            p.Ball(1446, 480, 34, Material.Brass);
            using var cup = Paths.Circle(1446, 480, 24);
            p.Fill(cup, new(58, 66, 84));
            p.Hollow(cup, 8);
            p.Ball(1446, 480, 7, Material.Brass);
            for (var i = 0; i < 3; i++)
                using (p.At(1446, 480, i * 120 + 30))
                    p.Line(0, -26, 0, -13, Material.Steel.Color.Lit(0.2f), 5);
        });
        s.Apart("course-lid", () => s.OnBack(p =>
        {
            p.Plate(CourseTable.Shrink(6), ShipLight.Petrol.Lit(0.2f), 6, 5);
            foreach (var x in new[] { CourseTable.MidX - 38, CourseTable.MidX + 38 })
            {
                // Red lamps belong to the lid. The green ones below are pieces at the same two
                // points with a radius of 14 instead of 13, so they cover the red when shown.
                p.Ball(x, CourseTable.MidY - 18, 13, new(new(226, 62, 48), Grain.None, Gloss: 0.5f));
                p.Later(q => q.Glow(x, CourseTable.MidY - 18, 40, new(255, 70, 50), 0.7f));
            }
            p.Badge(Sign.Flywheel, CourseTable.MidX - 38, CourseTable.MidY + 26, 34, Makings.Glaze(new(96, 62, 78)));
            p.Badge(Sign.Helm, CourseTable.MidX + 38, CourseTable.MidY + 26, 34, Makings.Glaze(new(96, 62, 78)));
        }));
        // The name in the loop makes course-engine-lamp and course-card-lamp, which EngineLamp and
        // CardLamp ask for.
        foreach (var (name, x) in new[] { ("engine", CourseTable.MidX - 38), ("card", CourseTable.MidX + 38) })
            s.Apart($"course-{name}-lamp", () => s.OnBack(p =>
            {
                p.Ball(x, CourseTable.MidY - 18, 14, new(new(96, 214, 112), Grain.None, Gloss: 0.5f));
                p.Later(q => q.Glow(x, CourseTable.MidY - 18, 40, new(80, 240, 110), 0.7f));
            }));
        // The ball is 48 across and rests on 504, which puts its middle at 480, in the cup.
        s.Apart("ball-in-its-socket", p => p.Put(ShipThings.GlowingBall, 1446, 504, 48, Footing.Lying));
        s.Apart("ladder", () => s.Furnish(CabinFurniture.Ladder, 1650, 60));
        s.Furnish(CabinFurniture.Slipper, 1400, 250, -24, 2.7f);
        s.Furnish(CabinFurniture.Slipper, 1336, 310, -46, 2.7f);
        // Curtain and bed form one piece, so they vanish together when the bed folds up.
        s.Apart("bed-down", () =>
        {
            s.PutIn(CabinFurniture.Curtain, 1650, 660, 22, hangs: true);
            s.Furnish(CabinFurniture.Bed, 1650, 236);
        });
        // Close to the right wall at 1760, at the depth of the lowered bed. It is raised by 46
        // because the folded bed is modelled from the edge that it turns on, not from the floor.
        s.Apart("bed-up", () => s.PutIn(CabinFurniture.BedUp, 1756, s.Stage.Floor - 46 * 2.25f, 236));
    }
}
