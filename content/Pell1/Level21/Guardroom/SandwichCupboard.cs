/*
 * Sets up the guardroom cupboard, from the sandwich behind its door to the puzzle of twelve
 * coloured panes. AtCupboard builds the near view from the paintings of SandwichCupboard, adds a
 * PanesBoard riddle to it and ties both to the level's script. PanesBoard lays out the panes and
 * the colour card, and PanesDoor paints the ground beneath them with the help of the same Place
 * and OnTheCard methods, so that touch areas and picture agree. Panes and colours are known by
 * plain indices, which both classes share.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_21;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    /// <summary>
    /// Null until AtCupboard has run, so code that uses it has to come after that method.
    /// </summary>
    private Solving panes = null!;

    private void AtCupboard()
    {
        var white = guardroom.Part(GuardroomRoom.WhitePanes);
        // The picture as it hangs and its view from behind are two groups, which script.FromBehind
        // swaps as wholes. The coloured panes lie in one and the mirrored panes in the other, each
        // hidden by itself, so the first step below can show both at once while the groups still
        // decide which is seen.
        var (asItHangs, fromBehind) = (guardroom.Group("panes as the picture hangs"), guardroom.Group("panes from behind").Hidden());
        var (coloured, mirrored) = (asItHangs.Part(GuardroomRoom.ColouredPanes).Hidden(), fromBehind.Part(GuardroomRoom.MirroredPanes).Hidden());
        script.FromBehind.Hides(asItHangs).Shows(fromBehind);
        var cupboard = ZoomShot(10, guardroom.Area("cupboard", 956, 306, 222, 430), SandwichCupboard.Ground);
        cupboard.Area(SandwichCupboard.Cheese).Says("Pell_L21_Cheese");
        var eat = StepsIn(4, cupboard);
        // The pin is here twice with the same painting: a collectable that starts hidden and a
        // plain part that doesn't. Lifting the cover swaps the part for the collectable.
        var pin = cupboard.Collectable(Pin, SandwichCupboard.Pin).Hidden();
        var below = cupboard.Part(SandwichCupboard.Pin);
        var cover = cupboard.Part(SandwichCupboard.Cover).Hidden();
        eat.Automatic().Sounds(HouseSounds.DoorOpen).Hides(white).Shows(cover, coloured, mirrored);
        // The pins change places as the clip starts. The cover moves until 0.6 and fades from 0.2
        // to 0.6, so it is gone before the clip ends at 0.7.
        eat.Click(cover).Sounds(HouseSounds.GlassClink).Plays(0.7f, clip => clip.Show(pin).Hide(below).Shift(cover, 0, 90, until: 0.6f).Vanish(cover, 0.2f, 0.6f)).Started.Says(Line(18));
        panes = Riddle(1, cupboard, new PanesBoard(), tips: 0);
        panes.Solved.Calls(script.afterCompleted8Symbolsolving);
        script.Panes = panes.Object;
        guardroom.FromAfar(955, 266, width: 321, panes, arePainted: true, stretch: 1.75f);
        // The area runs from 84 to 776 across and from 154 to 686 down, the outer edge of the
        // frame that PanesDoor builds round the panes. Change the two together.
        panes.CoveredBy(cupboard.Area("panes without colours", 84, 154, 692, 532).Says(Line(7)).Refuses(Line(7)));
        panes.Clue(Zoom(5).Opened).KnownAs("eightsymbolsolvingClueViewed_1");        // which panes the mountain fills
        panes.Clue(Zoom(6).Opened).KnownAs("eightsymbolsolvingClueViewed_2");        // and with which colours
    }
}

/// <summary>Behind the panes: cheese, mustard, and a sandwich that is taken seriously.</summary>
internal sealed class SandwichCupboard() : GuardroomView(1060, 480, centimetre: 15, above: 9, far: 150)
{
    /// <summary>
    /// Height of the board that carries the sandwich. Heights grow downwards here, so Board - 2.4
    /// lies above the board, and the shelf at -17 is the upper one.
    /// </summary>
    private const float Board = 15;

    /// <summary>
    /// Static fields are set in the order they are written, so View has to stand before the
    /// paintings that are taken from it; below them it would still be null.
    /// </summary>
    private static readonly SandwichCupboard View = new();
    public static Painting Ground { get; } = View.Background("cupboard-near");
    public static Painting Cheese { get; } = View.Detail("cheese-with-a-mouse");
    public static Painting Cover { get; } = View.Part("cheese-cover");
    public static Painting Pin { get; } = View.Part("pin-in-the-sandwich");

    protected override void Build(Set set)
    {
        var paint = GuardroomClay.Blue.Lit(-0.16f) with { Grain = Grain.Wood, Gloss = 0.2f };
        set.Wall(paint.Lit(-0.2f), 0, 60, -16, 96, 120, 8);
        set.Shape(c =>
        {
            foreach (var side in AnimalParts.Sides)
                c.NearBlock(paint, new(side * 45, 0, -2), new(5, 120, 34), 1);
        });
        set.Boards(GuardroomClay.Wood.Lit(0.1f), 0, Board, 0, 86, 30, 3, 3);
        set.Boards(GuardroomClay.Wood, 0, -17, -6, 86, 18, 3, 2);
        // This name has to match the one passed to View.Detail above, just as the names of the two
        // Apart pieces below match those passed to View.Part.
        set.Named("cheese-with-a-mouse", Finds.Cheese, -28, Board, -4, 16, scale: 1.1f);
        set.Put(Finds.Mug, 30, Board, -6, -20, scale: 1.2f);
        set.Put(Finds.Tomato, 22, Board, 9, 10, scale: 0.8f);
        set.Put(Finds.Butter, -30, Board, 10, -10, scale: 0.7f);
        set.Put(Finds.Honey, -30, -17, -6, 10, scale: 0.9f);
        set.Put(Finds.Salt, -14, -17, -5, 0, scale: 0.9f);
        set.Put(Finds.Teapot, 6, -17, -6, 20, scale: 0.8f);
        set.Put(Finds.Tin, 30, -17, -6, -10, scale: 1);
        set.Shape(c =>
        {
            using var place = c.At(0, Board, 3);
            c.Turned(GuardroomClay.Milk, "M0 0L9 0L15 -1.6L15.4 -2.4L0 -2.4Z", 0.4f);
            c.Hoop(GuardroomClay.Blue, -2.4f, 15, 0.4f);
            Material[] layers = [Crust, Glaze(new(250, 204, 90)), Green.Lit(0.2f), Glaze(new(226, 84, 66)), Glaze(new(240, 150, 150)), Crust];
            // Top of the pile so far, starting on the plate. Each layer is centred half its
            // thickness above it and then raises it: the first slice reaches from -2.4 to -5.4
            // with its middle at -3.9, four fillings bring the top to -11.4, and the last slice
            // ends at -14.4.
            var high = -2.4f;
            foreach (var (i, layer) in layers.Index())
            {
                // Layers 0 and 5 are the crusts, so the 5 depends on the length of the list. Odd
                // layers sit 0.5 aside and are 0.8 narrower, which keeps the edges from lying
                // flush.
                var thick = i is 0 or 5 ? 3 : 1.5f;
                c.Block(layer, new(i % 2 * 0.5f, high - thick / 2, 0), new(17 - i % 2 * 0.8f, thick, 13), thick * 0.4f);
                high -= thick;
            }
        });
        set.Apart("pin-in-the-sandwich", new(c =>
        {
            using (c.At(0, 0, 0, roll: 4))
                c.Put(GuardroomFinds.Pin);
        }), 1, Board - 7, 3);
        // Stands on the plate, hence 2.4 above the board. A radius of 14 and a height of 26 clear
        // the sandwich, which is 17 wide and 12 high.
        set.Apart("cheese-cover", new(c =>
        {
            c.Turned(new(new(196, 222, 232), Grain.None, 1, 0, 1) { Clear = 0.7f }, "M0 0L14 0L14 -14C14 -22 8 -26 0 -26Z", 0.4f);
            c.Hoop(new(new(206, 230, 238), Grain.None, 1, 0, 1), 0, 14, 0.7f);
            c.Ball(Brass, new(0, -28, 0), 2.2f);
            c.Bend(new(new(246, 252, 252), Grain.None, 1, 0, 1), 0.5f, 0.3f, 0, new(-9, -8, 11), new(-9.4f, -15, 10.4f), new(-7, -21, 8));
        }), 0, Board - 2.4f, 3);
    }
}

/// <summary>A cupboard door with twelve panes that change their colour at a touch, and want to be a mountain.</summary>
public sealed class PanesBoard : SolvingDesign
{
    /// <summary>
    /// Size is the step from pane to pane as well as the touch area. The glass is painted at 150,
    /// so 10 remain between neighbours, where PanesDoor sets bars 14 wide.
    /// </summary>
    internal const int Count = 12, Across = 4, Size = 160;

    /// <summary>
    /// Has to stand before Colours, and Colours before Glass, because each is read while the next
    /// is being set. It also means "no colour" in ColourOf and thinner glass in PaneOf.
    /// </summary>
    private static readonly SKColor White = new(240, 234, 216);

    /// <summary>The colours in their order, as on the glazier's card.</summary>
    internal static readonly SKColor[] Colours =
        [White, ColourOf(6), ColourOf(1), ColourOf(8), ColourOf(5), new(84, 82, 92), ColourOf(10)];

    /// <summary>
    /// Runs parallel to Colours: the same index gives the colour, its glass, its look in a pane and
    /// its place on the card.
    /// </summary>
    private static readonly Painting[] Glass = [.. Colours.Select((colour, i) => Cutout.Piece($"pane-{i}", 150, 150, p => PaneOf(p, colour), brightness: 1))];

    private static readonly Painting Taken = Cutout.Piece("colour-taken", 100, 100, p =>
    {
        p.Line(Paths.Box(new SKRect(8, 8, 92, 92), 12), new(96, 74, 96), 13);
        p.Line(Paths.Box(new SKRect(8, 8, 92, 92), 12), new(255, 250, 232), 7);
        p.Shining(Paths.Box(new SKRect(0, 0, 100, 100)));
    }, brightness: 1);

    protected override void Arrange()
    {
        Put(PanesDoor.Ground).TakesHits = true;
        var board = Field.Add<GlassPanes>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_21.PanesBoardSolved, Audio(HouseSounds.GlassClink, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        (board.Across, board.Delay) = (Across, 1);
        // Place fills the rows from the left: pane 5 is the second in the second row, at 190 + 160
        // = 350 and 260 + 160 = 420.
        for (var i = 0; i < Count; i++)
        {
            var pane = Touchable($"pane {i}", Place(i), Size, Size);
            var cell = pane.Add<CycleCell>();
            // One look for each colour, in the order of Colours, centred in the pane. Answer below
            // is an index into the same order, so the looks mustn't be sorted or filtered by
            // themselves.
            cell.Looks = [.. Glass.Select((glass, colour) => Unlit($"colour {colour}", glass, new(Size / 2f, Size / 2f), pane))];
            // A pane that Watercolours doesn't mention gets White, and so answer 0. A painted pane
            // needs a colour that equals an entry of Colours exactly, as IndexOf gives -1 for
            // anything else.
            cell.Answer = Array.IndexOf(Colours, ColourOf(i));
            // The switch gets just the cell of its own pane, so it is not linked to the
            // neighbours.
            pane.Add<CellSwitch>().Cells = [cell];
        }
        for (var i = 0; i < Colours.Length; i++)
        {
            // The glow sits at 45, 40, the middle of the 90 by 80 touch area. Such areas leave a
            // gap of 10, since the card places its colours 90 apart.
            var colour = Touchable($"colour {i} on the card", OnTheCard(i), 90, 80).Add<GlassColour>();
            (colour.Number, colour.Glow) = (i, Unlit("taken", Taken, new(45, 40), colour.Object));
            Put($"picture of colour {i}", Glass[i], OnTheCard(i)).Object.LocalScale = new(0.42f);
        }
    }

    /// <summary>
    /// Takes the first colour listed for the pane. White is appended, so First finds something even
    /// when the pane isn't listed.
    /// </summary>
    private static SKColor ColourOf(int pane) => Watercolours.Panes.Where(one => one.Pane == pane).Select(one => one.Colour).Append(White).First();

    /// <summary>Four panes in each of three rows.</summary>
    internal static SKPoint Place(int i) => new(190 + i % Across * Size, 260 + i / Across * Size);

    internal static SKPoint OnTheCard(int colour) => new(980, 150 + colour * 90);

    /// <summary>Rolled by hand, and set in lead: what stands behind it shows through.</summary>
    private static void PaneOf(Painter p, SKColor colour)
    {
        var dense = colour == White ? 0.5f : 0.8f;
        using (var glass = Paths.Box(new SKRect(6, 6, 144, 144), 5))
        {
            p.Blend(glass, new SKPoint(20, 0), new SKPoint(130, 150), colour.Lit(0.36f).Fade(dense), colour.Fade(dense), colour.Lit(-0.16f).Fade(dense));
            foreach (var (wave, width) in new[] { ("M16 66C44 44 58 52 84 22", 9f), ("M20 90C56 62 74 68 108 26", 4), ("M84 132C104 112 118 108 134 82", 5) })
                using (var shine = Paths.Parse(wave))
                    p.SoftLine(shine, new SKColor(255, 252, 240).Fade(0.5f), width, 2);
            p.Hollow(glass, 9, 0.7f);
        }
        // The centre is at 75 and the glass ends 69 from it on each side, which the lead at 6.9
        // follows. If the glass box changes, the rods and the corner balls have to change too.
        p.Sculpt(75, 75, (c, _) =>
        {
            Material lead = Steel.Of(new(134, 128, 150));
            foreach (var side in AnimalParts.Sides)
            {
                c.Rod(lead, 0.44f, 0.44f, 0, new(side * 6.9f, -6.9f, 0), new(side * 6.9f, 6.9f, 0));
                c.Rod(lead, 0.44f, 0.44f, 0, new(-6.9f, side * 6.9f, 0), new(6.9f, side * 6.9f, 0));
                foreach (var y in AnimalParts.Sides)
                    c.Ball(lead.Lit(0.2f), new(side * 6.9f, y * 6.9f, 0.2f), 0.7f);
            }
        });
    }
}

/// <summary>The door from near, and a glazier's card: which colour follows on which, and after the last the first again.</summary>
internal sealed class PanesDoor() : GuardroomView(1060, 480, centimetre: 10, above: 0, far: 420)
{
    /// <summary>
    /// Set before View and Ground because Build reads it. It lets the picture be laid out in the
    /// coordinates of the board, such as those from PanesBoard.Place.
    /// </summary>
    private static readonly Elevation Plan = new(10);

    private static readonly PanesDoor View = new();
    public static Painting Ground { get; } = View.Background("panes-ground");

    protected override void Build(Set set)
    {
        var paint = GuardroomClay.Blue.Lit(-0.16f) with { Grain = Grain.Wood, Gloss = 0.2f };
        set.Shape(c =>
        {
            Plan.Slab(c, GuardroomClay.Wood.Lit(0.2f), new(90, 150, 770, 690), -30, -27, 0.4f);
            foreach (var y in new[] { 340f, 500, 660 })        // each row has its shelf
                Plan.Slab(c, GuardroomClay.Wood, new(90, y - 8, 770, y + 8), -28, -6, 0.6f);
        });
        foreach (var (i, (thing, size)) in new[]
        {
            (Finds.Teapot, 0.66f), (Finds.Honey, 0.9f), (Finds.Loaf, 0.8f), (Finds.Milk, 0.7f), (Finds.Cheese, 0.8f), (Finds.Tomato, 1.1f), (Finds.Mug, 0.9f), (Finds.Salt, 1),
            (Finds.Onion, 1.1f), (Finds.SugarBowl, 0.8f), (Finds.Sandwich, 0.9f), (Finds.Tin, 0.9f),
        }.Index())
        {
            // Puts each thing behind the pane of the same index, standing on its shelf: 72 below
            // the pane's middle at 260 is 332, the upper edge of the shelf drawn from 332 to 348.
            var at = Plan.At(PanesBoard.Place(i).X, PanesBoard.Place(i).Y + 72, -16);
            // The turn looks random but is the same at each build, and stays between -25 and 24:
            // thing 0 gets -25, thing 1 gets 12, thing 2 gets -1.
            set.Put(thing, at.X, at.Y, at.Z, i * 37 % 50 - 25, scale: size);
        }
        set.Shape(c =>
        {
            Plan.Slab(c, paint.Lit(-0.1f), new(60, -60, 88, 940), -30, -1, 0.6f);
            Plan.Slab(c, paint.Lit(-0.1f), new(772, -60, 800, 940), -30, -1, 0.6f);
            Plan.Slab(c, paint.Lit(-0.16f), new(60, -60, 800, 160), -6, -2, 0.6f);
            Plan.Slab(c, paint.Lit(-0.16f), new(60, 680, 800, 940), -6, -2, 0.6f);
            foreach (var edge in new[] { new SKRect(84, 154, 114, 686), new(746, 154, 776, 686), new(84, 154, 776, 184), new(84, 656, 776, 686) })
                Plan.Slab(c, paint.Lit(0.1f), edge, -3, 0.6f, 1);
            // Each bar is centred on the border between two columns: for i = 1 that is 350 - 80 =
            // 270, so it covers 263 to 277.
            for (var i = 1; i < PanesBoard.Across; i++)
                Plan.Slab(c, paint.Lit(0.06f), Paths.Rect(PanesBoard.Place(i).X - PanesBoard.Size / 2f - 7, 170, 14, 500), -2, 0.3f, 0.5f);
            // These are the borders between the rows, half a Size below the panes' middles at 260
            // and 420. They are written out, so they don't follow a change of Place or Size.
            foreach (var y in new[] { 340f, 500 })
                Plan.Slab(c, paint.Lit(0.06f), Paths.Rect(100, y - 7, 660, 14), -2, 0.3f, 0.5f);
            Plan.Slab(c, Brass, new(336, 34, 524, 134), -3, 0.6f, 1.4f);
            GuardroomClay.Swallow(c, Plan.At(430, 86, 0.8f), 0.084f);
            Plan.Slab(c, paint.Lit(0.1f), new(84, 720, 776, 940), -3, 0.2f, 1.2f);
            using (Plan.From(c, 430, 800, 0.4f))
                c.Sign(GuardroomClay.Milk, "bubbling-bowl", default, 12, 0.6f);
            Plan.Disc(c, Brass, 726, 704, 17, 0, 3, 0.6f);
            GlaziersCard(c);
        });
    }

    private static void GlaziersCard(Clay c)
    {
        var (first, last) = (PanesBoard.OnTheCard(0), PanesBoard.OnTheCard(PanesBoard.Colours.Length - 1));
        Plan.Slab(c, Paper.Lit(0.06f), new(870, 76, 1150, 770), -2, 0, 0.4f);
        Plan.Disc(c, Brass, 1010, 96, 9, 0, 1.6f, 0.3f);
        // Each arrow fits between two neighbours on the card: the first runs from 150 + 34 = 184
        // to 240 - 36 = 204.
        for (var i = 1; i < PanesBoard.Colours.Length; i++)
            Arrow(c, (first.X, PanesBoard.OnTheCard(i - 1).Y + 34), (first.X, PanesBoard.OnTheCard(i).Y - 36));
        // Closes the circle. It leaves the last colour at its right, climbs at x 1092, clear of
        // the colours, and comes back to the first from the right.
        Arrow(c, (last.X + 40, last.Y), (last.X + 104, last.Y - 10), (last.X + 112, last.Y - 60), (last.X + 112, first.Y + 60), (last.X + 104, first.Y + 10), (last.X + 40, first.Y));
    }

    /// <summary>
    /// Needs at least two points, since the last two give the head its direction.
    /// </summary>
    private static void Arrow(Clay c, params (float X, float Y)[] way)
    {
        var ink = Glaze(new(96, 74, 96));
        Plan.Bend(c, ink, 5, [.. way.Select(at => (at.X, at.Y, 0.3f))]);
        // The head is cut pointing right and then rolled to the angle of the last stretch.
        // Straight down gives Atan2(20, 0), which is 90 degrees.
        var ((x, y), (fromX, fromY)) = (way[^1], way[^2]);
        using (Plan.From(c, x, y, 0.3f, roll: MathF.Atan2(y - fromY, x - fromX) * 180 / MathF.PI))
            c.Cut(ink, "M0.6 0L-1.2 -1.1L-1.2 1.1Z", 0.5f, 0.1f);
    }
}
