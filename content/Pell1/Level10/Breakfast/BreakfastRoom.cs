/*
 * Paints the breakfast room and the loose parts that the scene shows or hides as the player
 * changes things. Furnish sets the light first, then floor, ceiling and walls, then calls one
 * helper for each group of furniture. What can change is registered under a name with Apart or
 * ApartBehind, and the static paintings at the top fetch it by that name. Several rectangles and
 * helpers are public, so that touch areas and other views can use the same measures as the
 * picture.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The breakfast room at night. A street lamp shines through lace, and its flowers lie over everything.</summary>
internal sealed class BreakfastRoom : Room
{
    /// <summary>The curtain ends a hand above the floor.</summary>
    private const float Floor = 736, Hem = Floor - 34;

    /// <summary>
    /// One colour for the lamp, its glow in the street, the beam through the lace and the motes, so
    /// that they read as one light.
    /// </summary>
    private static readonly SKColor StreetLamp = new(255, 214, 128);
    /// <summary>
    /// The window, its curtain, its opened state and the holes of the beam are all measured from
    /// here. It must stay above Lace, whose initialiser reads it; below, Lace would still find an
    /// empty rectangle.
    /// </summary>
    private static readonly SKRect Window = new(430, 130, 690, 440);

    /// <summary>The corner behind the sideboard.</summary>
    public static readonly SKRect Sideboard = new(1090, 470, 1370, Floor);

    /// <summary>In the picture: the first drawer of the counter, forks beside it, and linen in the others.</summary>
    public static readonly SKRectI RepairDrawer = SKRectI.Create(396, 516, 164, 54), CutleryDrawer = SKRectI.Create(560, 516, 161, 54),
        LinenDrawers = SKRectI.Create(721, 516, 327, 54);

    /// <summary>
    /// Creating it also runs the initialisers of Stage and Finish, so a static field they come to
    /// read has to stand above this line. Constants such as Floor are not bound by that order.
    /// </summary>
    private static readonly BreakfastRoom View = new();
    public static Painting Ground { get; } = View.Background("breakfast-room");
    public static Painting WindowPushedUp { get; } = View.Part("window-pushed-up");
    public static Painting OfficeDoorOpen { get; } = View.Part("office-door-open");
    public static Painting SideboardOpen { get; } = View.Part("sideboard-open");
    public static Painting BreadOnTheCounter { get; } = View.Part("bread-on-the-counter");
    public static Painting TinOnTheCounter { get; } = View.Part("tin-on-the-counter");
    public static Painting SlicesOnTheCounter { get; } = View.Part("slices-on-the-counter");
    public static Painting JarOnTheCounter { get; } = View.Part("jar-on-the-counter");
    public static Painting ToastInTheSideboard { get; } = View.Part("toast-in-the-sideboard");
    /// <summary>
    /// The name differs from the property: it belongs to the nightcaps over the four eggs, which
    /// Furnish registers as "breakfast-napkin".
    /// </summary>
    public static Painting NapkinOnTheTable { get; } = View.Part("breakfast-napkin");
    public static Painting VelmiraListens { get; } = View.Part("velmira-listens");
    public static Painting CurtainAside { get; } = View.Part("curtain-aside");
    public static Painting StoolInTheNiche { get; } = View.Part("stool-in-the-niche");
    public static Painting FeetBelowTheCurtain { get; } = View.Part("feet-below-the-curtain");

    /// <summary>
    /// The eye is at y = 380, above the worktop and the sideboard, so their tops are seen from
    /// above and nearer edges sink in the picture.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: 270, Ceiling: 46, Right: 1660, Floor: Floor) { Eye = new SKPoint(960, 380) };

    protected override Finish Finish { get; } =
        new(new SKColor(14, 20, 78), Contrast: 0.3f, Bloom: 0.5f, Corners: 0.5f, Grain: 2.4f);

    /// <summary>The holes of the lace.</summary>
    private static Beam Lace { get; } = new(
        [.. Enumerable.Range(16, 72)
            .Select(i => Paths.Rect(Window.Left + 8 + i % 8 * 31 + i / 8 % 2 * 8, Window.Top + 8 + i / 8 * 27.4f,
                i % 3 == 0 ? 22 : 15, i % 4 == 0 ? 19 : 13))],
        System.Numerics.Vector3.Normalize(new(0.62f, 0.68f, 0.56f)), StreetLamp, 0.85f);

    /// <summary>
    /// The order matters inside each painter, where later strokes cover earlier ones. Between
    /// pieces, the depth given to Facing, Stand or Furnish tells how far each stands from the back
    /// wall.
    /// </summary>
    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(82, 96, 152), new(72, 84, 138));
        // Stands at x = 560, the middle of the window, so the warm light seems to come in from the
        // street.
        s.Lamp(560, 270, 90, StreetLamp, 0.95f, reach: 420, size: 120);
        s.Lamp(1000, 240, 800, new(176, 184, 226), 0.8f, reach: 720, size: 120);
        s.Lamp(900, 330, 1060, new(255, 214, 160), 1, reach: 420, size: 100);
        // Lace holds 72 holes, eight in a row. Its count starts at 16, which leaves out rows 0 and
        // 1 at the top of the window. The first, i = 16, is in column 0 of row 2: left 438, top
        // 192.8, 15 wide and 19 high. Odd rows shift by 8.
        s.Beam(Lace);

        s.Floor((p, r) => p.Blocks(r, Material.Tile.Of(new(250, 212, 120)), 96, 96, shift: 0, vary: 0.36f));
        s.Ceiling((p, r) => p.Planks(r, PensionLight.Navy.Lit(-0.1f), 120, upright: true));
        s.Walls((p, r) =>
        {
            p.Shape(r, Material.Plaster.Of(new(240, 204, 118)), depth: 0.4f);
            // The stripes run the full height of the wall; the moulding and the wainscot come
            // after them and cover what lies behind.
            for (var x = r.Left + 20; x < r.Right; x += 58)
                p.Fill(new SKRect(x, r.Top, x + 6, r.Bottom), PensionLight.Navy.Color.Fade(0.45f));
            p.Moulding(new SKRect(r.Left, 96, r.Right, 120), PensionLight.Navy);
            p.Wainscot(new SKRect(r.Left, 590, r.Right, r.Bottom), PensionLight.Navy, 150);
        });
        Stairs(s);
        s.Window(Window, PensionLight.Navy, Street, 2, 2);
        // The area is 40 larger than the window on each side, because the curtain rod reaches 26
        // beyond it.
        s.On(s.Stage.Facing(8), Window.Shrink(-40), LaceCurtain);
        // Lies one step in front of the curtain at depth 8. Painting the street again hides the
        // long lace within the window, and a short piece is then hung at the top.
        s.Apart("window-pushed-up", () => s.On(s.Stage.Facing(9), Window, p =>
        {
            Street(p, Window);
            p.Shining(Paths.Box(Window), 0.9f);
            // Top rail, crossbar and both sides. The bottom gets no bar, so the space below the
            // crossbar looks open.
            foreach (var bar in new[] { Window with { Bottom = Window.Top + 12 }, Window with { Top = Window.Top + 92, Bottom = Window.Top + 106 },
                Window with { Right = Window.Left + 10 }, Window with { Left = Window.Right - 10 } })
                p.Form(bar, PensionLight.Navy.Lit(0.2f), 3);
            // Ends at 76, above the crossbar, which begins at 92. At that height LaceCloth cuts
            // just two rows of flowers.
            LaceCloth(p, Window with { Bottom = Window.Top + 76 });
        }));
        Plates(s);
        Slate(s);
        Counter(s);
        SideboardAndToaster(s);
        OfficeCorner(s);
        Table(s);
        // Registered apart from the table, so the caps can go while the eggs below them stay.
        s.ApartBehind("breakfast-napkin", () => Nightcaps(s));
        Chairs(s);
        s.Furnish(Dog.EmptyBasket, 1240, 600, -20, 2.8f);
        // An ear at the office door.
        s.Apart("velmira-listens", () => s.Stand(Puppets.Velmira.In(Pose.Standing with
        {
            Lean = 13, LeftHand = new(-14, -134, 27), LeftGrip = 0.2f, RightHand = new(16, -128, 26),
            RightGrip = 0.2f, Look = -30, Tilt = 8,
            Face = Expression.Of(Feeling.Glad) with { Lids = 0.8f, Gape = 0 },
        }).Seen(74), 1560, 200, 384));
        // Uses the same beam as the pattern of light above, so the shafts in the air lead to the
        // flowers on the furniture.
        s.Shafts(Lace, 0.13f);
        s.Motes(new SKRect(500, 200, 1400, 800), 70, StreetLamp);
    }

    /// <summary>
    /// Places all things from the left and top of r, so the lamp keeps its place in any area with
    /// the same corner.
    /// </summary>
    private static void Street(Painter p, SKRect r)
    {
        p.Blend(r, new(24, 36, 96), new(58, 74, 136));
        // The post begins at 70 while the lantern reaches down to 86. Painted first, its upper end
        // disappears behind the lantern.
        p.Line(r.Left + 84, r.Top + 70, r.Left + 84, r.Bottom, new(14, 18, 54), 9);
        p.Fill(Paths.Parse("M-22 0L22 0L14 46L-14 46Z", r.Left + 84, r.Top + 40), new(255, 240, 178));
        p.Glow(r.Left + 84, r.Top + 60, 170, StreetLamp, 1);
        p.RainOnGlass(r);
    }

    private static void LaceCurtain(Painter p)
    {
        LaceCloth(p, Window);
        p.Form(new SKRect(Window.Left - 26, Window.Top - 26, Window.Right + 26, Window.Top - 12), Material.Brass, 7);
    }

    /// <summary>One cloth, with flowers cut out of it and a hem of scallops.</summary>
    /// <param name="thick">1 lets nothing of the street through but in the holes.</param>
    public static void LaceCloth(Painter p, SKRect r, float thick = 0.6f)
    {
        // The cloth is drawn opaque on a layer of its own, and this paint makes the whole layer
        // translucent when it is laid down. Overlapping scallops therefore don't grow denser where
        // they meet.
        using var film = new SKPaint { Color = SKColors.White.Fade(thick) };
        // DstOut removes what is already on the layer wherever this paint goes. Without the layer
        // it would cut holes into the room's painting itself.
        using var gone = new SKPaint { BlendMode = SKBlendMode.DstOut, IsAntialias = true };
        p.Canvas.SaveLayer(film);
        // Rounds down to whole columns and stretches them to fill the width: 260 / 42 gives 6
        // columns of 43.3. r must be at least 42 wide, or there are no columns to divide by.
        var (linen, columns) = (new SKColor(255, 248, 230), (int)(r.Width / 42));
        var step = r.Width / columns;
        p.Fill(r with { Bottom = r.Bottom - 16 }, linen);
        // Two scallops for each column. At a step of 43.3 they are 21.7 apart with a radius of
        // 11.7, so neighbours overlap and the hem has no gaps.
        for (var column = 0; column < columns * 2; column++)
            p.Fill(Paths.Circle(r.Left + step * (column + 0.5f) / 2, r.Bottom - 16, step * 0.27f), linen.Lit(-0.05f));
        // Rows count upwards from the hem. Odd rows shift by half a step and have one flower less,
        // which keeps them inside the cloth. At the window's height of 310, row * 42 must stay
        // below 280, so rows 0 to 6 are cut.
        for (var row = 0; row * 42 < r.Height - 30; row++)
            for (var column = 0; column < columns - row % 2; column++)
                using (p.At(r.Left + step * (column + 0.5f + row % 2 * 0.5f), r.Bottom - 42 - row * 42))
                {
                    // Six petals, 60 degrees apart. Each reaches from 3.6 to 16.4 from the middle,
                    // so a dot of linen stays whole at the centre.
                    for (var leaf = 0; leaf < 6; leaf++)
                        using (p.At(0, 0, leaf * 60))
                            p.Canvas.DrawOval(10, 0, 6.4f, 3.6f, gone);
                    // A small hole half a step to the side and half a row down, in the space
                    // between flowers.
                    p.Canvas.DrawCircle(step / 2, 21, 3, gone);
                }
        for (var column = 0; column < columns * 2; column++)
            p.Canvas.DrawCircle(r.Left + step * (column + 0.5f) / 2, r.Bottom - 14, 3, gone);
        // Ends the layer from SaveLayer and lays the cloth on the painting. Leave it out and later
        // strokes would still land on the layer.
        p.Canvas.Restore();
    }

    private static void Stairs(Scenery s) => s.On(s.Stage.LeftWall, new SKRect(40, 120, 400, Floor), p =>
    {
        var opening = new SKRect(110, 236, 330, Floor);
        p.Plate(opening.Shrink(-18), PensionLight.Navy.Lit(0.06f), 4, 4);
        p.Blend(opening, new(20, 20, 54), new(88, 64, 74));
        // Steps rise by 42 and are 36 high, which leaves a dark line of 6 between them. Each is
        // darker than the one below, from 0.24 down to -0.32, so the stairs vanish upwards.
        for (var i = 0; i < 9; i++)
            p.Form(new SKRect(opening.Left, Floor - 44 - i * 42, opening.Right, Floor - 8 - i * 42),
                PensionLight.DarkWood.Lit(0.24f - i * 0.07f), 2);
        p.Hollow(opening, 18);
    });

    private static void Plates(Scenery s) => s.OnBack(p =>
    {
        // The first entry is written with f so that the whole array holds floats. Ring and flower
        // are scaled from size, so a plate can be resized by one number.
        foreach (var (x, y, size) in new[] { (762f, 262f, 44f), (872, 236, 54), (982, 262, 44) })
        {
            p.Ball(x, y, size, PensionLight.China);
            p.Line(Paths.Circle(x, y, size * 0.76f), new(70, 106, 176), 5);
            p.Print("game-icons:flower-emblem", x, y, size * 0.8f, new(70, 106, 176));
        }
    });

    /// <summary>What a guest may take at night: a moon, bread, butter, jam.</summary>
    private static void Slate(Scenery s) => s.OnBack(p =>
    {
        var slate = p.Frame(SlatePlace, PensionLight.Wood, 13);
        p.Shape(slate, new(new(50, 62, 74), Grain.Stone, 0.5f, 0.5f));
        // The moon gets its own line, and the three foods take theirs from TickAt, at y = 218, 274
        // and 330. The signs thus stay level with the ticks when SlatePlace moves.
        ChalkList(p, slate.Left + 50, [slate.Top + 30, .. Enumerable.Range(0, 3).Select(i => TickAt(i).Y)], 1);
    });

    /// <summary>A moon, a slice, a piece, a jar.</summary>
    public static void ChalkList(Painter p, float x, IReadOnlyList<float> lines, float scale)
    {
        // lines needs four heights: the first for the moon, and i + 1 for each of the three foods.
        // scale enlarges the signs only; the caller sets the distance between them.
        var chalk = new SKColor(246, 240, 222);
        using (p.At(x, lines[0], 0, scale))
            p.Fill(Paths.Parse("M8 -20C-20 -14 -20 16 8 22C-3 11 -3 -9 8 -20Z"), new(255, 222, 130));
        foreach (var (outline, i) in new[] { "M-20 18L-22 -6C-28 -20 -12 -22 0 -22C12 -22 28 -20 22 -6L20 18Z",
            "M-24 14L-24 -6L-12 -16L26 -16L26 4L14 14ZM-24 -6L14 -6L26 -16M14 -6L14 14",
            "M-14 -14L-18 -6L-18 20L18 20L18 -6L14 -14ZM-16 -22L16 -22L16 -14L-16 -14ZM-10 2L10 2" }.Select((outline, i) =>
                (outline, i)))
            using (p.At(x, lines[i + 1], 0, scale))
                p.Line(Paths.Parse(outline), chalk, 3.6f);
    }

    /// <summary>
    /// Both the frame and TickAt start from this rectangle. The first tick is at 1124 + 104 = 1228
    /// and 160 + 58 = 218.
    /// </summary>
    public static readonly SKRect SlatePlace = new(1124, 160, 1300, 400);

    /// <summary>Where the slate ticks something off.</summary>
    public static SKPoint TickAt(int entry) => new(SlatePlace.Left + 104, SlatePlace.Top + 58 + entry * 56);

    private static void Counter(Scenery s)
    {
        s.Furnish(BreakfastFurniture.Counter, 737, 52);
        // Height of the worktop in the picture. What stands on it is measured from here, but the
        // counter itself is not: if that is moved or resized, this number has to follow.
        const float top = 517;
        s.On(s.Stage.Facing(60), new SKRect(700, 400, 940, top + 14), p =>
        {
            p.Form(new SKRect(710, top - 12, 886, top), PensionLight.Wood.Lit(0.3f), 4);
        });
        // The cloth ends at top - 12, the upper edge of the bread board, and not on the worktop.
        s.Apart("bread-on-the-counter", () => s.On(s.Stage.Facing(60), new SKRect(700, 400, 880, top - 8), p =>
            p.Drape($"M716 {top - 12}C720 {top - 74} 760 {top - 86} 800 {top - 84}"
                + $"C836 {top - 86} 846 {top - 50} 848 {top - 12}Z",
                PensionLight.Linen.Lit(0.4f), 12, $"M760 {top - 76}L750 {top - 14}", $"M804 {top - 80}L812 {top - 14}")));
        // Stands on the board at x = 786, near the middle of the cloth, which spans 716 to 848, so
        // one takes the place of the other.
        s.Apart("slices-on-the-counter",
            () =>
                s.On(s.Stage.Facing(60), new SKRect(700, 400, 880, top - 8), p => p.Put(PensionThings.Bread, 786, top - 12, 62)));
        s.Apart("jar-on-the-counter",
            () => s.On(s.Stage.Facing(60), new SKRect(860, 400, 950, top + 14), p => p.Put(PensionThings.JamJar, 902, top, 66)));
        // Shares its foot at x = 902 with the jar, beyond the board's end at 886. That is why both
        // stand on top itself.
        s.Apart("tin-on-the-counter",
            () => s.On(s.Stage.Facing(60), new SKRect(860, 400, 950, top + 14), p => p.Put(BreadBoard.JamTin, 902, top, 84)));
        s.Stand(Crockery.Plates(new(238, 236, 228), 7), 1000, 60, 58, top);
        s.Stand(Crockery.Vase(new(84, 128, 190)), 470, 60, 70, top);
    }

    private static void SideboardAndToaster(Scenery s)
    {
        const float z = 110;
        s.Furnish(BreakfastFurniture.Sideboard, Sideboard.MidX, 60);
        // The area grows by 90 to the sides, since the open doors reach from 1040 to 1420 while
        // the sideboard covers only 1090 to 1370.
        s.ApartBehind("sideboard-open", () => s.On(s.Stage.Facing(z + 1), Sideboard.Shrink(-90, -20), p =>
        {
            var inside = Sideboard.Shrink(12, 16);
            p.Fill(inside, new(44, 56, 62), 4);
            p.Hollow(inside, 30);
            p.Form(new SKRect(inside.Left, inside.MidY + 42, inside.Right, inside.MidY + 54), PensionLight.Mint.Lit(-0.1f), 2);
            Toaster(p, inside.MidX - 34, inside.MidY + 43, 120);
            p.Put(Crockery.Plates(new(238, 236, 228), 5), inside.MidX, inside.Bottom - 4, 56);
            // way tells which side the hinge is on: 1 for the left door, -1 for the right. The
            // outer edge is drawn 16 lower at the top and 18 lower at the bottom, as a door looks
            // when it swings towards an eye above it.
            foreach (var (x, way) in new[] { (Sideboard.Left - 50, 1), (Sideboard.Right - 14, -1) })
                p.Form($"M{x} {Sideboard.Top + (way > 0 ? 30 : 14)}L{x + 64} {Sideboard.Top + (way > 0 ? 14 : 30)}"
                    + $"L{x + 64} {Sideboard.Bottom - (way > 0 ? 12 : -6)}L{x} {Sideboard.Bottom - (way > 0 ? -6 : 12)}Z",
                    PensionLight.Mint.Lit(0.16f), 4);
        }));
        // One step in front of the open inside and a part of its own, so toast can appear there
        // later than the opened doors.
        s.ApartBehind("toast-in-the-sideboard", () => s.On(s.Stage.Facing(z + 2), Sideboard, ToastOnItsPlate));
    }

    private static void ToastOnItsPlate(Painter p)
    {
        // The foot is 44 below the middle, at the shelf's upper edge, which is 42 below. With x at
        // 92 to the right, the plate clears the toaster, set 34 to the left.
        var (x, foot) = (Sideboard.MidX + 92, Sideboard.MidY + 44);
        p.Form(Paths.Oval(new SKRect(x - 38, foot - 8, x + 38, foot + 4)), PensionLight.China, 3, 3);
        p.Put(PensionThings.SliceOfToast(SideboardView.Brown), x, foot - 3, 38);
    }

    public static void Toaster(Painter p, float x, float foot, float height) => p.Put(Furnishings.Toaster, x, foot, height);

    private static void OfficeCorner(Scenery s)
    {
        s.On(s.Stage.RightWall, new SKRect(40, 150, 440, Floor),
            p => p.Door(new SKRect(120, 236, 330, Floor), PensionLight.DarkWood.Lit(0.24f), panels: 2, hingesLeft: false));
        // Uses the same wall and the same opening as the shut door above, so that it covers the
        // door fully.
        s.Apart("office-door-open", () => s.On(s.Stage.RightWall, new SKRect(40, 150, 440, Floor), p =>
        {
            var opening = new SKRect(120, 236, 330, Floor);
            p.Blend(opening, new(34, 62, 92), new(126, 192, 204));
            p.Shining(Paths.Box(opening), 0.7f);
            p.Hollow(opening, 16);
            // The leaf hangs from the right edge at 330, where the shut door has its hinges. Its
            // free edge is drawn shorter, from 264 to Floor - 24, and so seems farther away.
            p.Form($"M330 236L286 264L286 {Floor - 24}L330 {Floor}Z", PensionLight.DarkWood.Lit(0.1f), 3);
        }));
        s.On(s.Stage.Facing(40), new SKRect(1390, 120, 1660, Floor + 10), p =>
        {
            var cloth = Material.Velvet.Of(new(226, 164, 66));
            // The lower edge wavers between Hem - 2 and Hem + 12 and leaves a strip of floor free,
            // where the feet can show.
            p.Drape($"M1424 150L1594 150C1600 340 1580 520 1600 {Hem}"
                + $"C1540 {Hem + 12} 1480 {Hem - 2} 1416 {Hem + 6}C1436 520 1416 340 1424 150Z",
                cloth, 24,
                $"M1450 150C1462 340 1440 520 1452 {Hem}", $"M1490 150C1498 340 1482 520 1494 {Hem + 2}",
                $"M1530 150C1538 340 1520 520 1534 {Hem + 4}", $"M1570 150C1576 340 1560 520 1574 {Hem + 2}");
            p.Form(new SKRect(1400, 136, 1618, 154), Material.Brass, 8);
        });
        // Pushed to one side, it shows its niche.
        s.Apart("curtain-aside", () =>
        {
            // Two steps in front of the hanging curtain, whose place the niche covers from 1414 to
            // 1604. The things inside are painted from back to front, and the gathered cloth comes
            // last, over the shadow at the edge.
            s.On(s.Stage.Facing(42), new SKRect(1380, 140, 1640, Floor + 10), p =>
            {
                var niche = new SKRect(1414, 152, 1604, Floor + 2);
                p.Shape(niche, Material.Plaster.Of(new(206, 166, 94)));
                p.Planks(niche with { Top = 590 }, PensionLight.Navy, 30, upright: true);
                p.Form(new SKRect(niche.Left, 330, niche.Right, 342), PensionLight.Wood.Lit(0.1f), 3);
                p.Put(Finds.Teapot, 1456, 331, 44);
                p.Put(Finds.BiscuitJar, 1510, 331, 44);
                // Apron and broom are the sculptures of the close-up, so a change to them shows in
                // both views.
                p.PutAt(CurtainView.Apron, 1506, 352, 2.9f, Footing.Free);
                p.PutAt(CurtainView.Broom, 1440, Floor - 8, 3.2f, Footing.Free);
                p.Hollow(niche, 30);
                p.Drape($"M1542 150L1606 150C1612 340 1600 520 1610 {Floor - 8}C1590 {Floor + 2} 1560 {Floor - 10} 1536 {Floor - 2}C1550 520 1534 340 1542 150Z",
                    Material.Velvet.Of(new(226, 164, 66)), 15, $"M1556 150C1562 340 1552 520 1556 {Floor - 6}",
                    $"M1574 150C1580 340 1570 520 1576 {Floor - 6}", $"M1592 150C1598 340 1588 520 1594 {Floor - 6}");
            });
        });
        // A separate part in front of the niche, because the stool can be taken while the curtain
        // stays aside.
        s.Apart("stool-in-the-niche", () => s.On(s.Stage.Facing(44), new SKRect(1400, 560, 1620, Floor + 14),
            p => p.Put(PensionThings.StepStool, 1490, Floor + 2, 108)));
        // Two yellow feet look out from below.
        s.Apart("feet-below-the-curtain", () => s.On(s.Stage.Facing(44), new SKRect(1440, Floor - 50, 1560, Floor + 14), p =>
        {
            // The upper edge of this clip is the curtain's hem, followed the other way. The legs
            // begin above it, at Floor - 60, and are cut off there. Change the hem's curve and
            // this one must change too.
            using var below = p.Inside(Paths.Parse($"M1416 {Hem + 6}C1480 {Hem - 2} 1540 {Hem + 12} 1600 {Hem}L1600 {Floor + 20}L1416 {Floor + 20}Z"));
            foreach (var x in new[] { 1470f, 1524 })
                p.Form(new SKRect(x, Floor - 60, x + 14, Floor + 4), Material.Painted.Of(new(238, 186, 62)), 3, upright: true);
        }));
    }

    /// <summary>
    /// The table is 62 centimetres high at 2.25 pixels each, so its top is at 736 - 139.5 = 596.5.
    /// Eggs use a larger scale of 3. Between is in pixels and has to be divided by the scale of
    /// whatever sculpture uses it.
    /// </summary>
    private const float TableTop = Floor - 62 * 2.25f, EggCentimetre = 3, Between = 148;

    private static void Table(Scenery s)
    {
        s.Furnish(LongTable, 835, 262);
        // The eggs stand at x = 613, 761, 909 and 1057. LaidTable.Places must have at least four
        // entries.
        for (var i = 0; i < 4; i++)
            s.PutIn(Furnishings.EggInHat(LaidTable.Places[i].Hat), 835 + (i - 1.5f) * Between, TableTop, 262, EggCentimetre);
    }

    /// <summary>It covers four eggs.</summary>
    private static void Nightcaps(Scenery s) =>
        s.PutIn(LaidTable.Nightcaps(Between / EggCentimetre, 0.81f), 835, TableTop, 262, EggCentimetre);

    /// <summary>From the left: rocking chair, stool, armchair, high chair.</summary>
    private static void Chairs(Scenery s)
    {
        // The first number picks the chair from Furnishings.Chairs, and the order here is that of
        // the picture. At depth 540 they stand well in front of the table at 262.
        foreach (var (chair, x, turned) in new[] { (2, 662f, 0f), (3, 800, 0), (0, 921, 8), (1, 1083, -12) })
            s.Furnish(Furnishings.Chairs[chair], x, 540, turned, 2);
    }

    /// <summary>Laid for four. Its cloth hangs in folds, with a blue hem.</summary>
    private static Sculpture LongTable { get; } = new(c =>
    {
        const float wide = 274, deep = 66;
        var (cloth, hem) = (PensionLight.Linen.Lit(0.26f), Makings.Cloth(new(72, 108, 176)));
        foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            using (c.At(x * 124, 0, z * 24))
                c.Turned(PensionLight.Wood.Lit(0.2f), "M0 0L3.4 0L4 -6L3 -10L5.4 -28L4 -36L6 -40L6 -59L0 -59Z", 0.7f);
        // Centred at -60 and 4 thick, so the upper side lies at -62, the height that TableTop
        // counts on.
        c.Block(cloth, new(0, -60, 0), new(wide, 4, deep), 1.8f);
        c.Block(cloth, new(0, -51, deep / 2 - 1), new(wide - 2, 20, 2.4f), 0.8f);
        // 46 rods, about 6 apart, make the folds. Odd ones swing out by 1.4, and the sine lets the
        // lower end waver by 0.8 around -42.
        for (var i = 0; i <= 45; i++)
        {
            var (x, z, foot) = ((i / 45f - 0.5f) * (wide - 3), deep / 2 + i % 2 * 1.4f, -42 + MathF.Sin(i * 1.1f) * 0.8f);
            c.Rod(cloth, 2.2f, 3.6f, 1.6f, new(x, -60, deep / 2 - 1.6f), new(x, foot, z));
        }
        // Works out the same x, z and foot as the loop above, so that each piece of hem sits at
        // the end of its fold. The two formulas must stay alike.
        for (var i = 0; i <= 45; i++)
        {
            var (x, z, foot) = ((i / 45f - 0.5f) * (wide - 3), deep / 2 + i % 2 * 1.4f, -42 + MathF.Sin(i * 1.1f) * 0.8f);
            c.Rod(hem, 4.2f, 4.2f, i == 0 ? 0 : 0.8f, new(x, foot - 0.6f, z), new(x, foot + 0.8f, z));
        }
        // Between / 2.25 turns pixels into the table's centimetres: about 65.8 from plate to
        // plate, so each one lies below its egg.
        for (var i = 0; i < 4; i++)
            using (c.At((i - 1.5f) * Between / 2.25f, -62, 0))
            {
                c.Turned(PensionLight.China, "M0 0L10 0L17 -2L17 -2.8L10 -1.2L0 -1.2Z", 0.3f);
                c.Hoop(Makings.Glaze(new(72, 108, 176)), -2.6f, 16, 0.6f);
            }
    });
}
