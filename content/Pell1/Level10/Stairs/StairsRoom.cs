/*
 * Paints the room with the stairs to the cellar, as one background and a set of loose parts that
 * can be shown or hidden over it. The static properties ask a shared view for each painting by
 * name, and Furnish supplies the parts by passing the same names to Apart, so a name has to be
 * changed in both places. Furnish sets the lights first, then floor, walls and furniture, and
 * hands the larger pieces to helpers such as Corridor and Stairs. Sculptures come from
 * StairsFurniture and WashingView, which model them around their own origins.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The back stairs by the light of one paper lantern: they go down behind a black banister, below wet washing like flags.</summary>
internal sealed class StairsRoom : Room
{
    /// <summary>
    /// Floor is the height where walls, doors and the arch all end. StairsZ is the depth of the
    /// wall side of the stairs, and everything modelled from their head is placed by it.
    /// </summary>
    private const float Floor = 700, StairsZ = 300;

    private static readonly SKColor Lantern = new(255, 128, 70);
    /// <summary>
    /// Head is a point in the finished picture, which Stairs turns into a place on the stage. Bulb
    /// feeds both the lamp in Furnish and the glow in Stairs, so light and glow move together.
    /// </summary>
    private static readonly SKPoint Head = new(700, 777.5f), Bulb = new(126, 920);
    private static readonly Material Wine = new(new(162, 72, 94), Grain.Paper, 1, 0.7f);

    /// <summary>
    /// Has to stay above the paintings: static initialisers run from top to bottom, and each
    /// painting below calls a method on it.
    /// </summary>
    private static readonly StairsRoom View = new();
    public static Painting Ground { get; } = View.Background("back-stairs");
    public static Painting LinenCupboardOpen { get; } = View.Part("linen-cupboard-open");
    public static Painting HangingLantern { get; } = View.Part("paper-lantern");
    public static Painting WashingOnTheLine { get; } = View.Part("washing");
    public static Painting WashingOnTheFloor { get; } = View.Part("washing-on-the-floor");
    public static Painting LineOnItsPeg { get; } = View.Part("line-on-its-peg");
    public static Painting LaundryBag { get; } = View.Part("laundry-bag");
    public static Painting LaundryBagEmpty { get; } = View.Part("laundry-bag-empty");
    public static Painting StickAcrossTheStairs { get; } = View.Part("stick-across-the-stairs");
    public static Painting LineAcrossTheStairs { get; } = View.Part("line-across-the-stairs");
    public static Painting SprungTrap { get; } = View.Part("sprung-trap");
    public static Painting ShadowWithAHat { get; } = View.Part("shadow-with-a-hat");

    protected override Stage Stage { get; } =
        new(Left: 250, Ceiling: 26, Right: 1680, Floor: Floor) { Eye = new SKPoint(960, 390) };

    protected override Finish Finish { get; } =
        new(new SKColor(70, 8, 46), Contrast: 0.3f, Bloom: 0.55f, Corners: 0.5f, Grain: 2.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(226, 180, 204), new(222, 182, 206));
        s.LightAll(new(255, 226, 218), 1.64f);
        // The lantern's light, 50 below the middle of the paper at y 250 and 50 in front of its
        // plane at depth 160. It is set outside the part, so it goes on burning when the lantern
        // is hidden.
        s.Lamp(640, 300, 210, Lantern, 1.5f, reach: 480, size: 60);
        s.Lamp(Bulb.X, Bulb.Y, 330, new(255, 206, 120), 1.9f, reach: 360, size: 40);
        s.Lamp(1000, 260, 860, new(240, 206, 206), 0.95f, reach: 820, size: 120);
        // 1047 is the middle of the corridor's opening, (776 + 1318) / 2, and depth -70 lies
        // inside the recess, which reaches back to -170.
        s.Lamp(1047, 330, -70, new(255, 196, 140), 1.1f, reach: 420, size: 60);         // one burns in the corridor all night

        // The pegs are painted in the same call as the planks and after them, so they lie flat in
        // the floor's perspective and are not covered by the wood.
        s.Floor((p, r) =>
        {
            p.Planks(r, PensionLight.DarkWood.Of(new(190, 118, 96)), 92);
            LostPegs(p);
        });
        s.Rug(new SKRect(760, 24, 1640, 170), new(214, 152, 62), new(122, 34, 50), Prints.Lily);
        s.Ceiling((p, r) => p.Shape(r, Material.Plaster.Of(new(166, 106, 104))));
        // Left, right and top are taken from the wall that is handed in, so one recipe fits walls
        // of different widths. Only the top of the wainscot, 584, is fixed.
        s.Walls((p, r) =>
        {
            p.Papered(r, Wine, 104);
            p.Wainscot(new SKRect(r.Left, 584, r.Right, r.Bottom), PensionLight.Wainscot, 160);
            p.Moulding(new SKRect(r.Left, r.Top, r.Right, r.Top + 22), PensionLight.Mustard);
        });
        s.On(s.Stage.RightWall, new SKRect(40, 140, 440, Floor),
            p => p.Door(new SKRect(130, 220, 340, Floor), PensionLight.DarkWood.Lit(0.24f), panels: 2, hingesLeft: false));
        s.PutIn(StairsFurniture.Portrait, 424, 520, 6, hangs: true);
        // The recess is made first, then the arch that frames it is put at 1047, the middle of the
        // opening. Whoever moves one has to move the other, and the corridor's lamp with them.
        Corridor(s);
        s.Furnish(StairsFurniture.Archway, 1047, 8);
        s.Furnish(StairsFurniture.BroomCupboard, 1386, 40);
        s.Furnish(StairsFurniture.LinenCupboard, 1552, 44, turned: -5);
        s.OnBack(p => p.Later(q => q.Glow(624, 236, 300, Lantern, 0.34f)));      // it stays when the lantern swings
        s.Apart("linen-cupboard-open", () => s.On(s.Stage.Facing(82), new SKRect(1430, Floor - 460, 1680, Floor), p =>
        {
            // Its middle, (1484 + 1620) / 2 = 1552, is where the closed cupboard stands, so the
            // open one covers it.
            var inside = new SKRect(1484, Floor - 440, 1620, Floor - 24);
            using (p.Inside(inside))
            {
                p.Planks(inside, Material.Painted.Of(new(142, 112, 82)), 34, upright: true);
                for (var i = 0; i < 4; i++)
                {
                    // Boards come at 360, 464, 568 and 672. The inside ends at 676, so the last
                    // one is cut off by the clip and makes the bottom.
                    var board = inside.Top + 100 + i * 104;
                    p.Form(new SKRect(inside.Left, board, inside.Right, board + 9), Material.Painted.Of(new(216, 184, 138)), 3);
                    // Two stacks to a board, at 1520 and 1585. The second number runs through 3, 4
                    // and 5, so stacks side by side differ: 3 and 4 on the first board, 5 and 3 on
                    // the third.
                    foreach (var side in new[] { 0, 1 })
                        p.PutAt(LinenCupboard.Towels(i + side * 3, 3 + (i + side) % 3), inside.Left + 36 + side * 65, board + 1, 2.6f, Footing.Free);
                }
            }
            p.Hollow(inside, 16);
            // Each leaf reaches 34 outwards from its hinge, and its outer edge is taller, from 246
            // to 692 against 260 to 676. That makes it swing towards the viewer. The outer edges,
            // 1450 and 1654, must stay within the part's area.
            foreach (var (hinge, way) in new[] { (inside.Left, -1), (inside.Right, 1) })
                p.Form($"M{hinge} {inside.Top}L{hinge + way * 34} {inside.Top - 14}L{hinge + way * 34} {inside.Bottom + 16}L{hinge} {inside.Bottom}Z",
                    Material.Painted.Of(new(226, 196, 150)), 4);
        }));
        s.Apart("paper-lantern", () => PaperLantern(s));
        // The same sculpture hangs in the close-up, so a change to WashingView.OnTheLine is seen
        // in both pictures.
        Washing(s);
        s.Apart("washing-on-the-floor", () => s.Flat(200, new SKRect(860, 660, 1240, 840), p =>
        {
            p.SoftFill(Paths.Oval(new SKRect(880, 800, 1180, 828)), Tone.Shade.Fade(0.6f), 8);
            p.Fill(new SKRect(922, 772, 1152, 816), new(92, 58, 40), 10);
            // The lowest row of wicker ends about 40 units below the sculpture's origin (37.8 plus
            // a radius of 2.1). Raising the origin by 40 times the scale sets the basket down at
            // 818, on its shadow.
            p.PutAt(WashingView.InABasket.Seen(0, 6), 1072, 818 - 40 * 2.4f, 2.4f, Footing.Free);
        }));
        s.Apart("line-on-its-peg", () => s.Flat(200, new SKRect(1300, 60, 1500, 300), p =>
        {
            // The peg's middle is 1396, the x from which the line hangs.
            p.Form(new SKRect(1390, 96, 1402, 122), Material.Brass, 3, upright: true);
            p.Put(PensionThings.WashingLine, 1396, 232, 118, Footing.Hanging);
        }));
        s.Furnish(Furnishings.LaundryCart, 1362, 740, -26);
        s.Apart("laundry-bag", () => Bag(s, isOpen: false));
        s.Apart("laundry-bag-empty", () => Bag(s, isOpen: true));
        // Quick soft steps, and a hat that grows.
        s.Apart("shadow-with-a-hat", () => s.Flat(64, new SKRect(160, 200, 760, 820), p =>
        {
            // The outline below is written in its own small measure: its point 100, 17 comes to
            // 600, 337 in the part.
            using var place = p.At(380, 300, 0, 2.2f);
using var outline = Paths.Parse("M34 70C50 70 56 68 57 66C54 36 70 18 100 17C130 17 144 36 144 63C152 64 160 65 168 69"
    + "C160 78 152 78 146 80C150 110 158 116 148 132C140 150 130 156 116 158C160 176 168 204 172 250L20 250"
    + "C24 204 36 172 68 158C56 130 50 104 52 80C44 79 36 76 34 70Z");
            // The tone goes from 0.78 through 0.74 to nothing at 246, just above the foot of the
            // outline at 250, so the shadow ends without an edge.
            p.Blend(outline, new SKPoint(0, 20), new SKPoint(0, 246), Tone.Shade.Fade(0.78f),
                Tone.Shade.Fade(0.74f), Tone.Shade.Fade(0));
        }));
        Stairs(s);
    }

    /// <summary>Below the line some pegs have let go.</summary>
    private static void LostPegs(Painter p)
    {
        foreach (var (x, z, turn) in new[] { (880f, 450f, 50f), (1010, 500, -70), (1120, 430, 80) })
            using (p.At(x, z, turn, 1.3f))
            {
                // The two halves of a peg, each 5 wide, with a gap of 2 between them around the
                // turning point.
                p.Form(Paths.Rect(-6, -26, 5, 52), Material.Oak.Lit(0.2f), 2);
                p.Form(Paths.Rect(1, -26, 5, 52), Material.Oak.Lit(0.1f), 2);
            }
    }

    /// <summary>One flight, to the cellar, and what is laid across its first step.</summary>
    private static void Stairs(Scenery s)
    {
        // An empty rectangle serves as a point here, carried from the picture to the depth of the
        // stairs. All pieces of the flight have their origin at the head, so this one place fits
        // them together.
        var head = s.Stage.FromPicture(new SKRect(Head.X, Head.Y, Head.X, Head.Y), StairsZ).Location;
        // The banister is modelled at its own z = 0 and has to be moved out to the open side: 146
        // * 2.25 is 328.5, which gives a depth of 628.5.
        var near = StairsZ + StairsFurniture.BanisterZ * 2.25f;
        s.PutIn(StairsFurniture.CellarStairs, head.X, head.Y, StairsZ);
        s.OnBack(p => p.Later(q => q.Glow(Bulb.X, Bulb.Y, 300, new(255, 190, 96), 0.75f)));
        s.PutIn(StairsFurniture.Railing, head.X, head.Y, StairsZ);
        s.PutIn(StairsFurniture.Bell, head.X, head.Y, StairsZ);
        s.Apart("stick-across-the-stairs", () => s.PutIn(StairsFurniture.Stick, head.X, head.Y, StairsZ));
        s.Apart("sprung-trap", () => s.PutIn(StairsFurniture.SprungTrap, head.X, head.Y, StairsZ));
        s.PutIn(StairsFurniture.Banister, head.X, head.Y, near);
        // Goes in at the depth of the wall side although it reaches the banister, because the
        // sculpture itself spans both posts.
        s.Apart("line-across-the-stairs", () => s.PutIn(StairsFurniture.Line, head.X, head.Y, StairsZ));
    }

    /// <summary>Behind an arch the floor goes on, to where the guests sleep.</summary>
    private static void Corridor(Scenery s)
    {
        // How far the corridor goes back. The box, the floor and the far wall are all measured
        // from it, so they stay joined when it changes.
        const float deep = 170;
        var opening = new SKRect(776, 262, 1318, Floor);
        using var arch = Paths.Arch(opening, 46);
        s.Recess(s.Stage.Facing(0), arch, new Solid(new(opening.Left, opening.Top, -deep), new(opening.Right, Floor, 0)), Wine.Lit(0.3f), () =>
        {
            // On the floor plane the second and fourth numbers are depths, from the far wall at
            // -170 to the arch at 0. The runner covers about -95 to -27.
            s.On(s.Stage.FloorPlane, new SKRect(opening.Left, -deep, opening.Right, 0), p =>
            {
                p.Planks(new SKRect(opening.Left, -deep, opening.Right, 0), PensionLight.DarkWood.Of(new(134, 72, 58)), 60);
                p.Shape(new SKRect(opening.Left, -deep * 0.56f, opening.Right, -deep * 0.16f), new Material(new(206, 146, 62), Grain.Cloth));
            });
            s.On(s.Stage.Facing(-deep), opening, p =>
            {
                p.Wainscot(new SKRect(opening.Left, 590, opening.Right, Floor), PensionLight.Wainscot, 100);
                foreach (var (i, (_, _, paint)) in Furnishings.Doors.Index())
                    p.Door(Paths.Rect(DoorAt(i) - 50, 380, 100, Floor - 380), Material.Painted.Of(paint), panels: 2);
            });
            foreach (var (i, (sign, shoes, _)) in Furnishings.Doors.Index())
            {
                s.PutIn(DoorSign(sign), DoorAt(i), 452, -deep + 4, 1.1f, hangs: true);
                // Shoes are centred before their door, 16 apart: two stand at -8 and 8, a single
                // one at 0, and for none the loop doesn't run. The 2f keeps the half. The turns
                // 84, 91, 98 keep them from standing like soldiers.
                for (var shoe = 0; shoe < shoes; shoe++)
                    s.PutIn(Furnishings.Shoe((i + shoe) % 6), DoorAt(i) + (shoe - (shoes - 1) / 2f) * 16, Floor, -deep + 30, 1.05f, 84 + shoe * 7 % 15);
            }
        });

        // Doors 0 to 3 come to 846, 980, 1114 and 1248. Each is 100 wide, so the fourth ends at
        // 1298, and a fifth would lie beyond the opening's edge at 1318.
        static float DoorAt(int number) => 846 + number * 134;
    }

    private static Sculpture DoorSign(HouseSign sign) => new(c =>
    {
        // The disc is turned about an upright axis, so it is tipped by 90 to face the viewer.
        using (c.At(0, 0, 0, nod: 90))
            c.Turned(White, "M0 -1L19 -1L19 1.4L0 2Z", 0.5f);
        c.Ring(Brass, new(0, 0, 1.6f), 19, 1.4f);
        c.Sign(sign, Glaze(new(134, 34, 48)), new(0, 0, 2), 13.5f);
    });

    private static void PaperLantern(Scenery s) => s.On(s.Stage.Facing(160), new SKRect(480, 20, 800, 480), p =>
    {
        // The middle of the paper. Cord, ribs, caps and tassel are measured from it, but the
        // part's area and the lamp in Furnish are not.
        const float x = 640, y = 250;
        p.Line(x, 26, x, y - 82, Tone.Shade, 5);
        using var paper = Paths.Oval(new SKRect(x - 82, y - 78, x + 82, y + 78));
        p.Blend(paper, new SKPoint(0, y - 78), new SKPoint(0, y + 78), new(226, 46, 42), new(255, 142, 92), new(238, 62, 48));
        // The ribs are all 84 long to either side, wider than the paper, and need the clip to end
        // at its edge. Their bend grows from 6 at the top to 18 at the bottom.
        using (p.Inside(paper))
            for (var i = -3; i <= 3; i++)
                p.Line(Paths.Parse($"M-84 0C-50 {12 + i * 2} 50 {12 + i * 2} 84 0", x, y + i * 21), new(146, 20, 34, 190), 3);
        p.Shining(paper);
        foreach (var end in new[] { y - 84, y + 70 })
            p.Form(new SKRect(x - 36, end, x + 36, end + 14), new(new(44, 26, 40), Grain.None), 4);
        // Starts at y + 84, where the lower cap ends, and spreads from 24 to 28 wide.
        for (var i = 0; i < 5; i++)
            p.Line(x - 12 + i * 6, y + 84, x - 14 + i * 7, y + 132, new(232, 176, 82), 3);
    });

    /// <summary>Hangs from wall to wall, until somebody needs the line.</summary>
    private static void Washing(Scenery s) =>
        s.Apart("washing", () => s.PutIn(WashingView.OnTheLine, 1132, 312, 110, 4.6f, hangs: true));

    /// <summary>
    /// Full and empty sack share place, turn and scale, so one can replace the other without a
    /// jump. Of the picture rectangle only the middle is used, carried to depth 600.
    /// </summary>
    private static void Bag(Scenery s, bool isOpen) =>
        s.Furnish(isOpen ? LaundryBagView.OpenSack : LaundryBagView.Sack,
            s.Stage.FromPicture(new SKRect(1250, 690, 1500, 916), 600).MidX, 600, -8, 2.1f);
}
